/*
 * Lists the stored settings page by page and leads to the form for a new one. The list loads anew
 * when a card reports a stop, when SETTINGS_CHANGED is fired after saving, and when the page gets
 * the focus back. The form opens only after a request has confirmed that a setting may be added.
 */
import {createRef} from 'react';
import {gScreen_height} from '../../../core/device/screen';
import {openPage} from '../../../core/navigation/openPage';
import {Empty, NOTHING_FOUND} from '../../widget/list/Empty';
import {type ListHandle, UIFlatListView} from '../../widget/list/UIFlatListView';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {isShown, load} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {PickSettingItemView} from './PickSettingItemView';
import {
  type AutoDelistSetting,
  ReqCheckAutoDelistSettingTotalSwitch,
  ReqQueryAutoDelistSettingList,
} from './recordRequests';

/** Told when there is a new setting. */
export const SETTINGS_CHANGED = 'pick_setting_main_page';

/** The user's settings for automatic picks. */
export class PickSettingMainPage extends BaseCommPage {
  private readonly list = createRef<ListHandle<AutoDelistSetting>>();

  private checkAutoDelistSettingTotalSwitch = async () => {
    const mayAdd = await load(this, new ReqCheckAutoDelistSettingTotalSwitch());
    // The answer can come after the user has gone elsewhere; without isShown the form would then
    // open over another page.
    if (mayAdd && isShown(this)) openPage('PickSettingPage');
  };

  /**
   * Reads the ref at the time of the call, and does nothing while no list is mounted.
   */
  private refresh = () => void this.list.current?.refresh();

  private renderItem = (setting: AutoDelistSetting) => (
    <PickSettingItemView page={this} setting={setting} onStopped={this.refresh} />
  );

  render() {
    return (
      <PageFrame
        clickRight={() => void this.checkAutoDelistSettingTotalSwitch()}
        page={this}
        rightText="摘单设置"
        title="摘单设置记录"
      >
        <UIFlatListView
          emptyComponentView={<Empty picture="icon_pick_setting_empty" style={EMPTY} title={NOTHING_FOUND} />}
          load={nowPage => new ReqQueryAutoDelistSettingList({nowPage})}
          ref={this.list}
          // After a lost answer the user comes back to see whether his setting was saved.
          reloadOnFocus
          reloadOn={SETTINGS_CHANGED}
          renderItemView={this.renderItem}
        />
      </PageFrame>
    );
  }
}

/**
 * May stand below the class because render runs only after the whole module has been evaluated.
 * The height is four fifths of the screen, 640 for a height of 800, and its content is centred in
 * it. as const keeps 'center' a literal, which the style's type asks for.
 */
const EMPTY = {height: gScreen_height * 0.8, justifyContent: 'center', paddingTop: 0} as const;
