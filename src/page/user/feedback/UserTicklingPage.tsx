/*
 * Lists the user's feedback tickets under two tabs, one for each problemTag, and opens the pages
 * that add, rate or show a ticket. A tap on a tab sets the tag and raises a counter that is the
 * list's key, so React drops the old list and mounts a new one asking with that tag. The rows come
 * from renderTicket. The list also reloads on FEEDBACK_CHANGED, which is how a rating given on
 * another page shows up here.
 */
import {StyleSheet, TouchableOpacity, View} from 'react-native';
import {openPage} from '../../../core/navigation/openPage';
import {CardActions, CardButton} from '../../widget/Card';
import {Empty, NOTHING_FOUND} from '../../widget/list/Empty';
import {UIFlatListView} from '../../widget/list/UIFlatListView';
import {colour} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {UITitleView} from '../../widget/page/UITitleView';
import {UIImage} from '../../widget/picture/UIImage';
import {Section} from '../../widget/Section';
import {
  FEEDBACK_CHANGED,
  FeedbackTicket,
  TICKET_COLOUR,
  problemTags,
  tagOf,
  ticketListPath,
  ticketStates,
} from './feedbackRequests';

/**
 * problemTag is both the value sent to the list service and the key into problemTags, from which a
 * tab takes its accessibility label. color is used for the bar under the chosen tab.
 */
const tabs = [
  {problemTag: '1', picture: 'icon_complaint', color: '#FFA46F'},
  {problemTag: '2', picture: 'icon_recommendation', color: '#8299ec'},
];

interface TicklingState {
  problemTag: string;
  /** How often a tab was tapped: each tap begins a new list, also on the same tab. */
  taps: number;
}

/** What the user has complained of and what he has suggested. */
export class UserTicklingPage extends BaseCommPage<TicklingState> {
  state = {problemTag: '1', taps: 0};

  render() {
    const {problemTag, taps} = this.state;
    return (
      <PageFrame
        head={
          <UITitleView
            clickRight={() => openPage('UserTicklingAddPage')}
            leftIcon={<UIImage source="icon_edit" style={styles.edit} />}
            rightText="新增"
            title="投诉与反馈"
          />
        }
        page={this}
      >
        <View style={styles.tabs}>
          {tabs.map(tab => {
            // Both tabs draw the bar, but only the chosen one colours it, so the height stays the
            // same when the user switches.
            const isChosen = tab.problemTag === problemTag;
            // Tag and counter change in one setState, so the new list mounts with its own tag.
            // From tag '1' and taps 0, a tap on the second tab gives '2' and key 1; tapping it
            // again keeps '2' but gives key 2, and so another new list.
            return (
              <TouchableOpacity
                key={tab.problemTag}
                accessibilityLabel={problemTags[tab.problemTag]}
                accessibilityRole="tab"
                accessibilityState={{selected: isChosen}}
                style={styles.tab}
                onPress={() => this.setState({problemTag: tab.problemTag, taps: taps + 1})}
              >
                <UIImage source={tab.picture} style={[styles.picture, !isChosen && styles.faded]} />
                <View style={[styles.bar, isChosen && {backgroundColor: tab.color}]} />
              </TouchableOpacity>
            );
          })}
        </View>
        <UIFlatListView
          key={taps}
          autoRefresh
          emptyComponentView={<Empty title={NOTHING_FOUND} />}
          itemClass={FeedbackTicket}
          params={{problemTag}}
          path={ticketListPath}
          reloadOn={FEEDBACK_CHANGED}
          renderItemView={renderTicket}
        />
      </PageFrame>
    );
  }
}

/**
 * Stands outside the class, so the list gets the same function at each render. A ticket with an
 * empty problemTag puts false among the rows in place of the label row.
 */
const renderTicket = (ticket: FeedbackTicket) => {
  const {feedbackId, problemId, problemTag} = ticket;
  // '1' leads to the page that shows the stored rating. Any other value, the empty default
  // included, leads to the one that asks for a rating. Both get the same two ids.
  const isRated = ticket.evaluateFlag === '1';
  return (
    <Section
      rows={[
        {label: '姓名：', value1: ticket.contacter},
        {label: '手机号：', value1: ticket.contacterPhone},
        problemTag !== '' && {label: '标签：', value1: tagOf(problemTag)},
      ]}
      state={{text: ticketStates[ticket.state], color: TICKET_COLOUR}}
      title={`问题编号：${problemId}`}
    >
      <CardActions>
        <CardButton
          outlined
          borderColor={TICKET_COLOUR}
          text={isRated ? '评价详情' : '满意度评价'}
          textColor={TICKET_COLOUR}
          onPress={() =>
            openPage(isRated ? 'UserTicklingEvaluateDetailPage' : 'UserTicklingEvaluatePage', {
              feedbackId,
              problemId,
            })
          }
        />
        <CardButton text="查看详情" onPress={() => openPage('UserTicklingDetailPage', {feedbackId})} />
      </CardActions>
    </Section>
  );
};

const styles = StyleSheet.create({
  edit: {width: 16, height: 16, marginRight: 4},
  tabs: {flexDirection: 'row', backgroundColor: colour.card},
  tab: {flex: 1, alignItems: 'center', gap: 6, paddingTop: 10},
  picture: {width: 120, height: 40},
  faded: {opacity: 0.4},
  bar: {width: 36, height: 3, borderRadius: 1.5},
});
