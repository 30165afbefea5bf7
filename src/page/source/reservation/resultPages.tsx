/*
 * Shows the outcome of a reservation: one page for success, with the steps that still lead to the
 * order, and one for a refusal with its reason. Both live on their navigation params alone and
 * send no request. The button goes back, and the success page can also put the list of
 * reservations in its own place.
 */
import {StyleSheet, Text, View} from 'react-native';
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {ResultScreen} from '../../widget/page/ResultScreen';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

/**
 * The order counts: the first is drawn as done with a tick, the others as the numbers 2 and 3. The
 * titles also serve as keys, so no two may be equal.
 */
const steps = ['预约成功', '提前3天抢单', '抢单成功'];

/**
 * Each step but the first draws the line to the one before it, so three steps have two lines and
 * none sticks out at the start.
 */
const Steps = () => (
  <View style={styles.steps}>
    {steps.map((title, place) => (
      <View key={title} style={styles.step}>
        {place > 0 && <View style={styles.line} />}
        {place ? (
          <Text style={styles.number}>{place + 1}</Text>
        ) : (
          <UIImage source="icon_check_radio_select" style={styles.done} />
        )}
        <Text style={place ? look.label : look.text}>{title}</Text>
      </View>
    ))}
  </View>
);

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    SourceReservationInfoSuccessPage: {dateTime?: string};
    SourceReservationInfoFailPage: {msg?: string};
  }
}

/** The loading day is reserved; the order has yet to be picked. */
export class SourceReservationInfoSuccessPage extends BaseCommPage {
  private readonly params = this.getParams<ScreenData['SourceReservationInfoSuccessPage']>();

  /**
   * The list replaces this page, so going back from it doesn't return to the result.
   */
  private onClickLookList = () => this._openPageExit('SourceReservationInfoListPage');

  render() {
    return (
      <ResultScreen
        buttons={[{text: '返回抢单', onPress: () => this._goBack()}]}
        details={
          <>
            <Steps />
            <Text style={styles.time}>{this.params.dateTime}</Text>
          </>
        }
        headline="预约成功"
        page={this}
        picture="user_regiert_success"
        title="预约结果"
      >
        <UITouchableOpacity style={styles.link} onPress={this.onClickLookList}>
          <Text style={look.link}>查看预约单</Text>
        </UITouchableOpacity>
      </ResultScreen>
    );
  }
}

export class SourceReservationInfoFailPage extends BaseCommPage {
  private readonly params = this.getParams<ScreenData['SourceReservationInfoFailPage']>();

  /**
   * The help text falls back with || and not ??, because the form passes msg on even when it is
   * empty.
   */
  render() {
    return (
      <ResultScreen
        buttons={[{text: '返回抢单', onPress: () => this._goBack()}]}
        headline="预约失败"
        help={this.params.msg || '货源已被货主取消、下架或已过期'}
        page={this}
        picture="evalutate_no_information"
        title="预约结果"
      />
    );
  }
}

/**
 * Width and height of a step's mark, from which the line is placed. With 20 it lies at top 10, the
 * middle of the mark, and its margin of 20 from the centre leaves 10 free beside a mark that
 * reaches out 10.
 */
const MARK = 20;

/**
 * In number, the border of 1 above and below leaves 18 of the 20, which is the lineHeight and
 * centres the digit; the radius of 10 makes the box a circle.
 */
const styles = StyleSheet.create({
  steps: {alignSelf: 'stretch', flexDirection: 'row', marginTop: 24, paddingHorizontal: 14},
  step: {flex: 1, alignItems: 'center', gap: 8},
  // From the mark before to this one.
  line: {
    position: 'absolute',
    top: MARK / 2,
    left: '-50%',
    right: '50%',
    marginHorizontal: MARK,
    borderTopWidth: 1,
    borderStyle: 'dashed',
    borderColor: colour.hint,
  },
  done: {width: MARK, height: MARK},
  number: {
    ...look.hint,
    width: MARK,
    height: MARK,
    borderWidth: 1,
    borderRadius: MARK / 2,
    borderColor: colour.hint,
    lineHeight: MARK - 2,
    textAlign: 'center',
  },
  time: {...look.label, marginVertical: 24, paddingHorizontal: 30, textAlign: 'center'},
  link: {minHeight: 44, justifyContent: 'center', paddingHorizontal: 20},
});
