/*
 * Lists the payments of a period, at first the last month, as cards. RecordList holds the period
 * and the paging and calls load with both; DateRange, drawn inside it, narrows the period. The
 * head leads to the search by waybill and to a dialog on the names payments go by. Those names
 * come from a built-in list until the service has sent its own.
 */
import {StyleSheet, Text, View} from 'react-native';
import {openPage} from '../../../core/navigation/openPage';
import {dateFormat, dateSubMonths} from '../../../core/utils/DateUtils';
import {RecordList} from '../../widget/list/RecordList';
import {shortFooter} from '../../widget/list/UIPagingListView';
import {look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {load, quiet} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {UITitleView} from '../../widget/page/UITitleView';
import {UIImage} from '../../widget/picture/UIImage';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {DateRange} from './DateRange';
import {queryDeposits, queryGovernmentConfigNames, type Release} from './depositRequests';
import {grantNames} from './grantNames';
import {ReleaseCard} from './ReleaseCard';

/**
 * Both ends are days without a time. Where the month before is shorter, its last day is taken:
 * 2024-03-31 gives 2024-02-29 to 2024-03-31.
 */
const lastMonth = (today = new Date()) => ({
  startDate: dateFormat(dateSubMonths(today, 1), 'YYYY-MM-DD'),
  endDate: dateFormat(today, 'YYYY-MM-DD'),
});

/** What the firms of the platform have paid out to the carrier. */
export class MyDeposit extends BaseCommPage {
  /**
   * A plain field and not state: the dialog reads it when it opens, so a late answer needs no new
   * drawing. The cards don't use it; getGrantType looks in grantNames itself.
   */
  private names = grantNames;

  async componentDidMount() {
    super.componentDidMount();
    // Without an answer, or with an empty list, the built-in names stay, so the dialog has
    // something to explain in either case.
    const page = await load(undefined, queryGovernmentConfigNames(), quiet);
    if (page?.rootArray?.length) this.names = page.rootArray;
  }

  /**
   * Builds the text at the press, with one line for each firm known by then. A dialog that is
   * already open keeps the names it was built with.
   */
  explainNames = () =>
    this.ask({
      ok: '我知道了',
      views: (
        <Text style={[look.text, styles.explanation]}>
          您好，您收到的款项，因合规要求在明细中会显示为不同名称，仅是名称展示差异，请放心使用。具体为：
          {this.names.map(({companyName, nameDefinition}) => `\n${companyName}为：【${nameDefinition}】`)}
        </Text>
      ),
    });

  render() {
    return (
      <PageFrame
        head={
          <UITitleView
            rightIcon={
              <View style={styles.buttons}>
                <HeadButton icon="quarro_home_question_mark" label="名称说明" onPress={this.explainNames} />
                <HeadButton
                  icon="icon_search"
                  label="搜索"
                  onPress={() => openPage('MyDepositSearchPage', {orderId: ''})}
                />
              </View>
            }
            showLine={false}
            title="保障金/运力券"
          />
        }
        page={this}
      >
        <RecordList
          footer={shortFooter}
          load={({startDate, endDate, nowPage, pageSize}) =>
            queryDeposits({
              page: nowPage,
              rows: pageSize,
              startTime: `${startDate} 00:00:00`,
              endTime: `${endDate} 23:59:59`,
            })
          }
          renderItemView={renderRelease}
          start={lastMonth()}
        >
          <DateRange />
        </RecordList>
      </PageFrame>
    );
  }
}

/**
 * Stands outside the class so that the list gets the same function at each drawing. Unlike the
 * search page, this one has the card say why a payment failed.
 */
const renderRelease = (release: Release) => <ReleaseCard showsReason release={release} />;

/**
 * The label is not drawn: it names the button for screen readers, as the picture alone says
 * nothing to them.
 */
interface HeadButtonProps {
  icon: string;
  label: string;
  onPress: () => void;
}

const HeadButton = ({icon, label, onPress}: HeadButtonProps) => (
  <UITouchableOpacity accessibilityLabel={label} style={styles.button} onPress={onPress}>
    <UIImage source={icon} style={styles.icon} />
  </UITouchableOpacity>
);

/**
 * The negative margin of the row cancels the last button's padding of 10, so the icon keeps the
 * edge while the area to press stays wide.
 */
const styles = StyleSheet.create({
  explanation: {lineHeight: 22},
  buttons: {flexDirection: 'row', marginRight: -10},
  button: {height: 45, justifyContent: 'center', paddingHorizontal: 10},
  icon: {width: 16, height: 16},
});
