/*
 * Opens the dialogs of BaseCommPage, one kind per button. They are methods of the page class, so
 * the example has to be a subclass rather than a function. Simple dialogs take their text
 * directly; the others are described by a builder object that is filled in first and then handed
 * to the matching show method. The render method also includes what initCommView returns, next to
 * the buttons.
 */
import {Text, View} from 'react-native';
import {LanguageType} from '../../../../../src/core/language/LanguageType';
import type {ScreenProps} from '../../../../../src/core/navigation/RouteEntry';
import {BaseCommPage} from '../../../../../src/page/widget/page/BaseCommPage';
import {DialogBuilder} from '../../../../../src/page/widget/page/DialogBuilder';
import {DialogViewBuilder} from '../../../../../src/page/widget/page/DialogViewBuilder';
import {UIButton} from '../../../../../src/page/widget/UIButton';
import type {WidgetExample} from '../../WidgetExample';

/**
 * Used once at normal length and, for _showMsgDialog, repeated 20 times to see how a very long
 * message is laid out.
 */
const notice = LanguageType.getTxt(
  '实际承运人须承担安全运输责任，为了降低货物赔偿风险，您需要购买此服务，费用将从运费中扣除。',
);

class Dialogs extends BaseCommPage {
  /**
   * An arrow field, like the two below, so that this still means the page when onPress gets the
   * method bare.
   */
  confirm = async () => {
    const title = LanguageType.getTxt('是否需要自主摘单');
    // Waits here until the user has answered; the follow-up message appears only on a truthy
    // answer, and a refusal ends without a word.
    const goesOn = await this.ask({
      title,
      msg: notice,
      ok: LanguageType.getTxt('确认抢单'),
      cancel: LanguageType.getTxt('取消'),
    });
    if (goesOn) this._showMsgDialog(LanguageType.getTxt('等待货主确认'));
  };

  /**
   * The price goes in as views, a ready element, where the other dialogs pass a message string.
   */
  showViews = () => {
    const dialog = new DialogBuilder();
    dialog.title = LanguageType.getTxt('温馨提示');
    dialog.showCloseIcon = true;
    dialog.views = <Text style={{fontSize: 30, color: '#FF602E'}}>¥4032.00</Text>;
    this._showDialog(dialog);
  };

  /**
   * The panel brings its own background, padding and corners, as well as a button to close it,
   * since canBack is off. The button looks up onDismiss at the moment of the press, so a handler
   * set on the builder after the views were made is still the one called.
   */
  showPanel = () => {
    const dialog = new DialogViewBuilder();
    dialog.canBack = false;
    dialog.views = (
      <View style={{gap: 20, padding: 20, borderRadius: 12, backgroundColor: '#fff'}}>
        <Text>DialogViewBuilder</Text>
        <UIButton text="我知道了" onPress={() => dialog.onDismiss()} />
      </View>
    );
    this._showViewDialog(dialog);
  };

  render() {
    return (
      <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: 10, paddingHorizontal: 15}}>
        <UIButton text="ask" width="48%" onPress={this.confirm} />
        <UIButton text="_showDialog" width="48%" onPress={this.showViews} />
        <UIButton text="_showMsgDialog" width="48%" onPress={() => this._showMsgDialog(notice.repeat(20))} />
        <UIButton text="_showViewDialog" width="48%" onPress={this.showPanel} />
        <UIButton
          text="showTarvoPrivacyDialog"
          width="100%"
          onPress={() => this.showTarvoPrivacyDialog(notice, () => this._showToast('OK'))}
        />
        {this.initCommView()}
      </View>
    );
  }
}

export const example: WidgetExample = {
  title: 'BaseCommPage',
  // The dialogs need nothing of what the navigator gives.
  render: () => <Dialogs {...({} as ScreenProps)} />,
};
