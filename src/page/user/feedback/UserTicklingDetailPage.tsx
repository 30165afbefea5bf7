/*
 * Shows one filed ticket, read-only, with its state, its contact data, its photos and the problem
 * as described. The ticket is fetched once after mounting, and until it is there the page consists
 * of its title alone.
 */
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {http} from '../../../core/http/http';
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {load} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {UIImageSelectView} from '../../widget/picture/UIImageSelectView';
import {Section} from '../../widget/Section';
import {
  TICKET_COLOUR,
  tagOf,
  ReqProblemFeedbackDetail,
  type TicketDetail,
  ticketStates,
} from './feedbackRequests';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    /**
     * Optional, so the page falls back to an empty string, which the request then carries.
     */
    UserTicklingDetailPage: {feedbackId?: string};
  }
}

/** A complaint or suggestion as it was filed. */
export class UserTicklingDetailPage extends BaseCommPage<{ticket?: TicketDetail}> {
  params = this.getParams<ScreenData['UserTicklingDetailPage']>();
  /**
   * The type is repeated because the field would otherwise be inferred as an empty object, and
   * reading `ticket` from it would not compile.
   */
  state: {ticket?: TicketDetail} = {};

  async componentDidMount() {
    super.componentDidMount();
    const {feedbackId = ''} = this.params;
    const ticket = await load(this, new ReqProblemFeedbackDetail({feedbackId}));
    // A failed load leaves the state untouched, and the body stays empty.
    if (ticket) this.setState({ticket});
  }

  render() {
    // The photos arrive as one string, "a.jpg,b.jpg" for two of them. The check for an empty
    // string matters because splitting one still yields an array with a single empty entry, which
    // would be passed on as a picture.
    const {ticket} = this.state;
    return (
      <PageFrame page={this} title="反馈详情">
        {ticket && (
          <ScrollView>
            <Section
              rows={[
                {label: '姓名：', value1: ticket.contacter},
                {label: '手机号：', value1: ticket.contacterPhone},
                {label: '关联运单号：', value1: ticket.orderId},
                {label: '标签：', value1: tagOf(ticket.problemTag)},
              ]}
              state={{text: ticketStates[ticket.state], color: TICKET_COLOUR}}
              title={`问题编号：${ticket.feedbackId}`}
            >
              {ticket.pfUrls !== '' && (
                <View style={styles.photos}>
                  <UIImageSelectView
                    imgs={ticket.pfUrls.split(',')}
                    max={10}
                    rowSize={4}
                    transformUrl={http.imagUrl}
                  />
                </View>
              )}
              <View style={styles.problem}>
                <Text style={look.label}>问题描述：</Text>
                <Text style={look.text}>{ticket.problemDescription}</Text>
              </View>
            </Section>
          </ScrollView>
        )}
      </PageFrame>
    );
  }
}

const styles = StyleSheet.create({
  // With the margin of the pictures as far from the edge as the texts.
  photos: {paddingHorizontal: 7},
  problem: {gap: 6, paddingHorizontal: 14, paddingVertical: 8},
});
