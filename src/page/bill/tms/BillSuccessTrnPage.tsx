/*
 * Tells the user that an order of another system is unloaded, and what may be left for him to do.
 * The page passes its parameters straight on to `Reminders`, which looks up the certification by
 * the vehicle's load and fetches a notice for the order. The prompts do not wait for that notice;
 * its card joins them when an answer with data arrives. The back arrow is hidden, so the screen
 * offers 完成 as its way out.
 */
import {StyleSheet, Text, View} from 'react-native';
import {http} from '../../../core/http/http';
import {service, text} from '../../../core/http/service';
import {onEvent} from '../../../core/tracking/Tracking';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {ResultScreen} from '../../widget/page/ResultScreen';
import {useAnswer} from '../../widget/page/useAnswer';
import {pictures} from '../../widget/picture/serverPictures';
import {UIImageBackGround} from '../../widget/picture/UIImageBackGround';
import {useCertification} from '../result/certification';
import {CompletionPrompt, LicencePrompt} from '../result/CertificationPrompts';
import {receivedTitle} from '../result/receivedTitle';

class ETmsFrontNotice {
  displayTitle = '';
  displayText = '';
}

class EFrontNotice {
  data?: ETmsFrontNotice;

  /**
   * Pairs `data` with its class. The declared type of the field is gone at run time and could not
   * tell which class belongs to it.
   */
  static nested = {data: ETmsFrontNotice};
}

/** What the platform wants to tell the carriers of such orders. */
class ReqQueryTmsFrontNotice extends service(
  'oms-app/display/queryTmsFrontNotice',
  {orderId: text, type: text},
  EFrontNotice,
) {}

/**
 * Serves as the page's parameters and as the props of `Reminders`, so a field added here reaches
 * both.
 */
interface TrnOutcome {
  orderId?: string;
  vehicleLoad?: string;
  modeType?: string;
}

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    BillSuccessTrnPage: TrnOutcome;
  }
}

/** An order of another system is unloaded. */
export class BillSuccessTrnPage extends BaseCommPage {
  params = this.getParams<TrnOutcome>();

  componentDidMount() {
    // This method replaces the one of the base class, whose own work on mounting still has to run.
    super.componentDidMount();
    onEvent({pageId: 'com.kovo.plugin.order.bill.BillNewSuccessPage', tableId: 'BillSuccessActivity'});
  }

  /**
   * The event carries fixed ids and needs nothing from the screen, so it can follow the step back.
   */
  done = () => {
    this._goBack();
    onEvent({pageId: 'BillNewSuccessPage', tableId: 'UnloadResult_back'});
  };

  render() {
    return (
      <ResultScreen
        clickRight={this.done}
        headline="卸货成功!"
        page={this}
        rightText="完成"
        showBack={false}
        title={receivedTitle()}
      >
        <Reminders {...this.params} />
      </ResultScreen>
    );
  }
}

/**
 * Both prompts get the same `certification`, so they rest on one lookup and cannot contradict each
 * other.
 */
const Reminders = ({orderId = '', vehicleLoad, modeType}: TrnOutcome) => {
  const certification = useCertification(vehicleLoad);
  // `modeType` "1" asks for the notice of type "9". Any other value, or none, asks for "10".
  const type = modeType === '1' ? '9' : '10';
  // `?.data` covers the time before the answer as well as an answer without a notice. In both
  // cases the card below is left out.
  const notice = useAnswer(new ReqQueryTmsFrontNotice({orderId, type}))?.data;
  return (
    <View style={styles.reminders}>
      <LicencePrompt {...certification} />
      <CompletionPrompt {...certification} />
      {notice && (
        <View style={styles.notice}>
          <UIImageBackGround
            resizeMode="stretch"
            source={http.imagUrl(pictures.unloadedBanner)}
            style={styles.banner}
          >
            <Text style={styles.title}>{notice.displayTitle}</Text>
          </UIImageBackGround>
          <Text style={styles.text}>{notice.displayText}</Text>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  reminders: {alignSelf: 'stretch', alignItems: 'center', gap: 16, marginTop: 20},
  notice: {alignSelf: 'stretch', marginHorizontal: 14, borderRadius: 8, backgroundColor: colour.warned},
  banner: {height: 40, justifyContent: 'center', alignItems: 'flex-end', paddingRight: 14},
  title: {...look.name, color: colour.waiting},
  text: {...look.text, padding: 14, lineHeight: 20, color: colour.waiting},
});
