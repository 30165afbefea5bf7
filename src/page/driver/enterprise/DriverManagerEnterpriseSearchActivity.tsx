/*
 * Lists an enterprise's drivers with a search, and lets the user remove one or switch whether he
 * may pick orders. What a row's switch shows comes from two places: `switched` holds what the user
 * has just done and wins over the loaded driver, until a fresh first page clears it. Removing and
 * switching both run under a key with the driver's id, so different drivers don't block each
 * other. The second page changes nothing but the protected fields, which the shared methods read
 * when they run.
 */
import {createRef} from 'react';
import {StyleSheet, Switch, Text, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {openPage} from '../../../core/navigation/openPage';
import {Card, CardActions} from '../../widget/Card';
import {SearchedList} from '../../widget/list/SearchedList';
import {type ListHandle, UIFlatListView} from '../../widget/list/UIFlatListView';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {tellRefusal} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {Run, type Step, submit} from '../../widget/page/Run';
import {
  type EnterpriseDriver,
  ReqAddDriver1,
  ReqEnterPriseDriver,
  ReqUpdateAllowAgentPickOrder,
} from './enterpriseRequests';

/**
 * Keyed by `userId`. A missing key means that the loaded driver decides, so it is not the same as
 * false.
 */
interface DriversState {
  /** What the user has switched, until the list has loaded again. */
  switched: Record<string, boolean>;
}

/** The drivers of a logistics enterprise. */
export class DriverManagerEnterpriseSearchActivity extends BaseCommPage<DriversState> {
  state: DriversState = {switched: {}};
  /**
   * False leaves out the row with the switch. A subclass sets its own values only after this class
   * has set up its fields, so no initialiser here may read these.
   */
  protected mayPick = true;
  /** Told of a driver who has been removed. */
  protected removed?: string;
  /** The field that tells whether a driver is certified. The service sends both. */
  protected level: 'userType' | 'memberType' = 'userType';
  protected question = {title: '提示', msg: '确认删除吗?'};
  /** Stands before the time at which the driver was added. */
  protected since = '添加时间 ';
  /**
   * Empty until the list is mounted, hence the `?.` at each use.
   */
  private list = createRef<ListHandle<EnterpriseDriver>>();

  /**
   * `submit` puts the question, sends the request, tells a refusal and reloads the list. The id is
   * checked first, because the request and the key of the run both depend on it.
   */
  private remove = async (driver: EnterpriseDriver) => {
    const {id: driverIds} = driver;
    if (!driverIds) {
      this._showToast('司机信息不完整，无法删除');
      return;
    }
    const request = new ReqAddDriver1({driverIds, operateType: '2'});
    const done = await submit(this, `driver ${driverIds}`, request, {
      asked: run => run.ask({...this.question, cancel: '取消', ok: '确定'}),
      refused: 'toast',
      row: driver,
      reload: () => this.list.current?.refresh(),
    });
    // `removed` is unset on the first page, which therefore says nothing; there the reloaded list
    // has to do.
    if (done && this.removed) this._showToast(this.removed);
  };

  /**
   * Shows the new position at once, sends it, and then settles it by the outcome. Switching off a
   * driver who was on gives false at first, and true again after a refusal.
   */
  private allow = async ({userId}: EnterpriseDriver, isAllowed: boolean) => {
    if (!userId) {
      this._showToast('司机信息不完整，无法设置');
      return;
    }
    // The switch shows only the value it is given, so without this it would jump back until the
    // answer came.
    this.turn(userId, isAllowed);
    const request = new ReqUpdateAllowAgentPickOrder({
      driverUserId: userId,
      allowAgentPickOrder: isAllowed ? 1 : 0,
    });
    // `done` is false both for a refusal and for a lost answer. Only the step can tell them apart,
    // and it leaves word here.
    let isLost = false;
    const sent: Step = async run => {
      const reply = await run.send(request);
      isLost = !reply;
      if (reply?.isSuccess()) this._showToast('设置成功');
      else if (reply) tellRefusal(this, reply, 'toast');
      return Boolean(reply?.isSuccess());
    };
    const done = await Run.start(this as BaseCommPage, `agent pick ${userId}`, [sent]);
    // The user may have left the page during the request, and then there is no state or list to
    // update.
    if (!this.isUIWorking()) return;
    // The list may have loaded in between. A second switch goes back at once, as long as the first is being sent.
    this.turn(userId, done ? isAllowed : !isAllowed);
    // After a lost answer only the list knows.
    if (isLost) await this.list.current?.refresh();
  };

  /**
   * Builds on the state as it is when the update is applied, so that switches of several drivers
   * in quick succession don't overwrite each other.
   */
  private turn(userId: string, isOn: boolean) {
    this.setState(({switched}) => ({switched: {...switched, [userId]: isOn}}));
  }

  private load = async (nowPage: number, text: string) => {
    const request = new ReqEnterPriseDriver({nowPage: String(nowPage), mobileOrDriverName: text.trim()});
    const reply = await request.request();
    // Only a new first page clears the switches. If page 2 did so, the rows of page 1 would fall
    // back to what they held before the user switched them.
    if (nowPage === 1 && reply.isSuccess() && this.isUIWorking()) this.setState({switched: {}});
    return reply;
  };

  private renderDriver = (driver: EnterpriseDriver) => {
    const {userId, driverName, driverMobile, createdTimeStr} = driver;
    const isCertified = driver[this.level] === '2';
    // `??` lets a stored false win: with {"2": false} and a loaded "1", driver 2 is shown as off.
    // `||` would show him as on.
    const isAllowed = this.state.switched[userId] ?? driver.allowAgentPickOrder === '1';
    return (
      <Card>
        <View style={styles.driver}>
          <View style={styles.line}>
            <Text style={[look.name, styles.name]}>{driverName}</Text>
            <Text style={look.text}>{driverMobile}</Text>
            <Text style={[look.tag, isCertified && styles.certified]}>
              {isCertified ? '高级会员' : '初级会员'}
            </Text>
          </View>
          <Text style={look.label}>{`${this.since}${createdTimeStr}`}</Text>
          {this.mayPick && (
            <View style={styles.line}>
              <Text style={styles.question}>是否允许个体司机代摘单</Text>
              <Switch
                accessibilityLabel={`${driverName}代摘单`}
                thumbColor={colour.card}
                trackColor={{true: colour.action, false: colour.line}}
                value={isAllowed}
                onValueChange={isOn => void this.allow(driver, isOn)}
              />
            </View>
          )}
        </View>
        <CardActions actions={[{text: '删除', outlined: true, onPress: () => void this.remove(driver)}]} />
      </Card>
    );
  };

  /**
   * `extraData` hands `switched` to the list, so that rows are drawn again although the loaded
   * drivers are the same objects.
   */
  render() {
    return (
      <PageFrame
        clickRight={() => openPage('EnterPriseAddDriverActivity')}
        page={this}
        rightText="添加"
        title="司机管理"
      >
        <SearchedList clear placeholder="请输入司机姓名或手机号">
          {(text = '') => (
            <UIFlatListView
              reloadOnFocus
              extraData={this.state.switched}
              load={nowPage => this.load(nowPage, text)}
              ref={this.list}
              reloadOn={Constant.event_driver_management_refresh}
              renderItemView={this.renderDriver}
            />
          )}
        </SearchedList>
      </PageFrame>
    );
  }
}

/** The drivers of an enterprise whose drivers don't pick orders for it. */
export class CysDriverManagementPage extends DriverManagerEnterpriseSearchActivity {
  protected mayPick = false;
  protected removed = '取消申请成功';
  /**
   * Without `as const` the type would widen to string, which the field of the parent class doesn't
   * allow.
   */
  protected level = 'memberType' as const;
  protected question = {title: '温馨提示', msg: '确认删除吗？'};
  protected since = '';
}

const styles = StyleSheet.create({
  driver: {gap: 6, padding: 14, paddingBottom: 4},
  line: {flexDirection: 'row', alignItems: 'center', gap: 10},
  // A long name must not push the number off the card.
  name: {flexShrink: 1},
  certified: {color: '#8A5A00', backgroundColor: '#FFF1D6'},
  question: {...look.text, flex: 1, color: colour.label},
});
