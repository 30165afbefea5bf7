import {createRef} from 'react';
import {SafeAreaView} from 'react-native-safe-area-context';
import {gLog} from '../../../core/gLog';
import {isPlatformPage, webPage} from '../../../core/http/webPage';
import {Method} from '../../../core/Method';
import {closeScreen} from '../../../core/navigation/closeScreen';
import {SafeJson} from '../../../core/utils/SafeJson';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {WebPage, type WebPageHandle} from '../../widget/web/WebPage';

interface Message {
  method?: string;
  params?: Record<string, string | undefined>;
}

interface Params {
  /** Goes on with what the signature was for. */
  callBack?: () => void;
  url?: string;
  vehicleId?: string;
  bossUserId?: string;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    OrderPickSignETCPage: Params;
    OrderPickSignAffiliationPage: Params;
    OrderPickSignContractPage: Params;
  }
}

/** A page of the platform on which the user signs something, before his pick or bid can go on. */
abstract class SigningPage extends BaseCommPage {
  protected readonly params = this.getParams<Params>();
  private readonly web = createRef<WebPageHandle>();
  /** It must not change while the screen is open: another address would load the page again. */
  protected abstract readonly url: string;
  /** What the page says once the user has signed. */
  protected abstract readonly signed: string[];
  /** Names the page in the log. */
  protected abstract readonly entry: string;

  private isOver = false;

  componentDidMount() {
    super.componentDidMount();
    gLog(`${this.props.route.name}---进入--${this.entry}`);
  }

  private log = (line: string) => gLog(`${this.props.route.name}----${line}`);

  protected leave = () => {
    this.isOver = true;
    closeScreen(this.props);
  };

  private goOn() {
    this.params.callBack?.();
    this.leave();
  }

  private hear = (text: string, from: string) => {
    // The page may say it twice; what it allows is done once.
    if (this.isOver) return;
    const {method = '', params} = SafeJson.parse<Message>(text) ?? {};
    // A link may have led the user to another site: that one learns nothing of him, and signs nothing.
    if (method !== 'goBack' && !isPlatformPage(from)) return;
    if (method === 'getUserInfo') {
      this.web.current?.answer(JSON.stringify({method, params: Method.getLogin()}), from);
      // The log must not tell who the user is.
      this.log(`向H5消息:${method}`);
    } else if (method === 'goBack') {
      this.leave();
    } else if (this.signed.includes(method)) {
      this.goOn();
    } else {
      this.hearMore(method, params ?? {});
    }
  };

  protected hearMore(_method: string, _params: NonNullable<Message['params']>) {}

  render() {
    return (
      <SafeAreaView style={{flex: 1}}>
        <WebPage log={this.log} ref={this.web} url={this.url} onBack={this.leave} onMessage={this.hear} />
        {this.initCommView()}
      </SafeAreaView>
    );
  }
}

/** The driver lets the platform fetch his toll invoices. */
export class OrderPickSignETCPage extends SigningPage {
  protected readonly url = webPage('contract', 'etcContract?isEnterprises=0&newConsignor=1');
  protected readonly signed = ['etcSuccess'];
  protected readonly entry = 'ETC发票司机增加授权功能页---';
}

/** A vehicle owner takes the vehicle under his name. */
export class OrderPickSignAffiliationPage extends SigningPage {
  protected readonly url = webPage(
    'contract',
    `affiliatedContract?vehicleId=${this.params.vehicleId ?? ''}&bossUserId=${this.params.bossUserId ?? ''}&isEnterprises=0&newConsignor=1`,
  );
  protected readonly signed = ['affiliatedSuccess'];
  protected readonly entry = '挂靠协议功能页---';
}

/** The transport contract of an order. */
export class OrderPickSignContractPage extends SigningPage {
  protected readonly url = this.params.url ?? 'about:blank';
  protected readonly signed = ['signContract', 'signLessContract'];
  protected readonly entry = '摘单合同页----';

  protected override hearMore(method: string, {sourceId, consignorUserId}: NonNullable<Message['params']>) {
    // In place of signing, the user may give the order back.
    if (method === 'waiverCarriage') {
      this._openPageExit2('BreachStartAfter30Mins', {sourceId, consignorUserId});
    }
  }
}
