/*
 * Explains a refusal and offers two ways on: looking at other sources or trying again. The refusal
 * text itself steers the page, since its wording decides what the second button says and does.
 */
import {Method} from '../../../core/Method';
import {closeScreen} from '../../../core/navigation/closeScreen';
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {OrderPickReactExtension} from '../../common/pick/OrderPickReactExtension';
import {look} from '../../widget/look';
import {MarkedText} from '../../widget/MarkedText';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {ResultScreen} from '../../widget/page/ResultScreen';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    OrderPickOfferFailPage: {title?: string; code?: string | number; callBack?: () => void};
  }
}

/** Why a pick or an offer was refused. */
export class OrderPickOfferFailPage extends BaseCommPage {
  private readonly params = this.getParams<ScreenData['OrderPickOfferFailPage']>();
  /**
   * Initialised after params, which it reads. A missing or empty title gives the standard text.
   */
  private readonly text = this.params.title || '议价信息提交失败';

  /**
   * With too little money the caller's callBack runs first, if there is one, and then the recharge
   * opens. The screen closes in both cases.
   */
  private submitAgain = () => {
    if (this.lacksMoney) {
      this.params.callBack?.();
      OrderPickReactExtension.goRecharge();
    }
    closeScreen(this.props);
  };

  /**
   * Judged by wording alone: a text with '衡远宝余额' counts, unless it also has '您关联'. If the wording
   * of the message changes, the button falls back to '重新提交' and no recharge opens.
   */
  private get lacksMoney() {
    return this.text.includes('衡远宝余额') && !this.text.includes('您关联');
  }

  private lookAround = () => {
    OrderPickReactExtension.jumpToOrder();
    Method.finish();
  };

  render() {
    return (
      <ResultScreen
        buttons={[
          {text: '查看其它货源', outlined: true, onPress: this.lookAround},
          {text: this.lacksMoney ? '立即转入' : '重新提交', onPress: this.submitAgain},
        ]}
        help={
          <MarkedText
            markStyle={look.link}
            phrase="联系在线客服"
            text={this.text}
            onPressMark={Method.openLineServer}
          />
        }
        page={this}
        picture="base_list_empty_ic_def"
        title="提交结果"
      />
    );
  }
}
