/*
 * Shows title bars in five set-ups, three of UITitleView and two of UITitleWhiteView. They cover a
 * short title, a long title that competes with the right-hand text for room, and an icon on the
 * right without a back button. The white variant appears once on a blue background and once with
 * isBlack and no background. There is no state, and presses lead nowhere.
 */
import {View} from 'react-native';
import {LanguageType} from '../../../../../src/core/language/LanguageType';
import {UIImage} from '../../../../../src/page/widget/picture/UIImage';
import {UITitleView} from '../../../../../src/page/widget/page/UITitleView';
import {UITitleWhiteView} from '../../../../../src/page/widget/page/UITitleWhiteView';
import type {WidgetExample} from '../../WidgetExample';

/**
 * Shared by the bars that take handlers, so a press on back or on the right side leaves the
 * example where it is.
 */
const stay = () => {};

const Example = () => (
  <View style={{gap: 8}}>
    <UITitleView
      clickBack={stay}
      clickRight={stay}
      rightText={LanguageType.getTxt('客服')}
      title={LanguageType.getTxt('违约管理')}
    />
    <UITitleView
      clickBack={stay}
      clickRight={stay}
      rightText="摘单设置"
      title={LanguageType.getTxt('驾驶证姓名需与身份认证为同一人')}
    />
    <UITitleView
      rightIcon={<UIImage source="base_close_x_grey" style={{width: 16, height: 16}} />}
      showBack={false}
      showLine={false}
      title={LanguageType.getTxt('选择结算方式')}
    />
    <View style={{backgroundColor: '#5086FC'}}>
      <UITitleWhiteView
        clickBack={stay}
        clickRight={stay}
        rightText={LanguageType.getTxt('客服')}
        title={LanguageType.getTxt('抢单')}
      />
    </View>
    <UITitleWhiteView
      isBlack
      clickBack={stay}
      clickRight={stay}
      isShowCustomer={false}
      rightText="我的预约"
      title="卡友服务"
    />
  </View>
);

export const example: WidgetExample = {title: 'UITitleView, UITitleWhiteView', render: Example};
