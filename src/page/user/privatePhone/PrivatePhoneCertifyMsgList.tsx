/*
 * Lists the private numbers of the user and leads to the form that adds another. Each load fetches
 * the rows and, beside them, the back end's own count; the larger of the two figures decides
 * whether the button for a new number is enabled. The list reloads on focus, so both figures are
 * renewed when the user comes back from the form.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {MAX_PRIVACY_PHONE_COUNT, ReqCheckReportPrivacyPhoneLimit} from '../../common/waybill/privateNumber';
import {BottomButton} from '../../widget/BottomButton';
import {Card} from '../../widget/Card';
import {UIFlatListView} from '../../widget/list/UIFlatListView';
import {look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {query, quiet} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {UIImage} from '../../widget/picture/UIImage';
import {ReqQueryPrivacyPhoneList, type ReqQueryPrivacyPhoneListData} from './privatePhoneRequests';

const LIMIT = `最多只能添加${MAX_PRIVACY_PHONE_COUNT}个隐私号`;

interface PrivatePhoneState {
  /** How many there are in the list, and how many the back end counts. */
  listed: number;
  counted: number;
}

/** The numbers that the user has registered for private calls. */
export class PrivatePhoneCertifyMsgList extends BaseCommPage<PrivatePhoneState> {
  state: PrivatePhoneState = {listed: 0, counted: 0};

  /**
   * The count is started but not awaited, so a slow or failed one does not hold up the rows. The
   * reply goes back to the list view in any case, a refused one included.
   */
  private loadNumbers = async () => {
    void this.count();
    const reply = await new ReqQueryPrivacyPhoneList().request();
    if (reply.isSuccess()) {
      // The rows may come under either name; with neither, the length is 0. A refused reply does
      // not get here and leaves the earlier length standing.
      const {list, rootArray} = reply.data ?? {};
      this.setState({listed: (list ?? rootArray ?? []).length});
    }
    return reply;
  };

  private async count() {
    const reply = await query(new ReqCheckReportPrivacyPhoneLimit(), quiet);
    // A missing reply or count turns into "undefined", which parses to NaN, and the earlier count
    // stays. "5" gives 5.
    const counted = parseInt(String(reply?.data?.count), 10);
    if (!Number.isNaN(counted)) this.setState({counted});
  }

  render() {
    // Either figure alone can close the button: five rows and a failed count give max(5, 0) = 5,
    // which is not below the limit of five.
    const {listed, counted} = this.state;
    return (
      <PageFrame
        bottom={
          <BottomButton
            enabled={Math.max(listed, counted) < MAX_PRIVACY_PHONE_COUNT}
            text="新增隐私号"
            onPress={() => openPage('PrivatePhoneCertifyUploaded')}
          />
        }
        clickRight={Method.openServerPopWindow}
        page={this}
        rightText="客服"
        title="隐私号列表"
      >
        <UIFlatListView
          reloadOnFocus
          emptyComponentView={<Text style={styles.limit}>{LIMIT}</Text>}
          footer={{noMoreText: LIMIT}}
          load={this.loadNumbers}
          renderItemView={renderNumber}
        />
      </PageFrame>
    );
  }
}

/**
 * Hides the fourth to seventh characters: 15037062418 shows as 150 **** 2418. The pattern needs at
 * least eleven characters; a shorter text is shown as it is.
 */
const renderNumber = ({name, privacyPhone}: ReqQueryPrivacyPhoneListData) => (
  <Card style={styles.number}>
    <UIImage source="ic_privatephone_header" style={styles.picture} />
    <View style={styles.facts}>
      <Text style={look.name}>{name}</Text>
      <Text style={look.text}>{privacyPhone.replace(/^(.{3}).{4}(.{4,})$/, '$1 **** $2')}</Text>
    </View>
    <UIImage source="ic_renzhenged" style={styles.badge} />
  </Card>
);

const styles = StyleSheet.create({
  number: {flexDirection: 'row', alignItems: 'center', gap: 10, padding: 14},
  picture: {width: 40, height: 40},
  facts: {flex: 1, gap: 4},
  badge: {width: 56, height: 20},
  limit: {...look.label, marginTop: 30, textAlign: 'center'},
});
