/*
 * Shows one breach of a contract: its count, time, sum and reason, followed by the recordings and
 * pictures attached as proof. The parameters identify the breach, the details are loaded once
 * after mounting, and the body appears when they are in state. The attached files arrive as one
 * mixed list and are sorted by type while rendering.
 */
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {Method} from '../../../core/Method';
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {load} from '../../widget/page/exchange';
import {PageFrame} from '../../widget/page/PageFrame';
import {UIImageSelectView} from '../../widget/picture/UIImageSelectView';
import {Section} from '../../widget/Section';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {
  type DefaultFileDto,
  type DefaultMoneyDetailDto,
  QueryDefaultMoneyListDetailInfo,
} from './signedContractRequests';

declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    ContractDetailsOfDefaultPage: {
      userId?: string;
      documentId?: string;
      defaultId?: string;
      contractNo?: string;
    };
  }
}

/**
 * File types are compared strictly with these strings. A file of some other type would appear in
 * neither group.
 */
const PICTURE = '1';
const RECORDING = '2';

/** One breach of a contract, with what proves it. */
export class ContractDetailsOfDefaultPage extends BaseCommPage<{breach?: DefaultMoneyDetailDto}> {
  /**
   * Read once and used twice: userId and defaultId go into the request, while contractNo is shown
   * directly from here and not taken from the answer.
   */
  params = this.getParams<ScreenData['ContractDetailsOfDefaultPage']>();
  state: {breach?: DefaultMoneyDetailDto} = {};

  async componentDidMount() {
    super.componentDidMount();
    const {userId, defaultId} = this.params;
    const reply = await load(this, new QueryDefaultMoneyListDetailInfo({userId, defaultId}));
    // The breach sits in the reply's data, so that is what gets unwrapped into state. If no reply
    // came, the state stays empty and only the title shows.
    if (reply) this.setState({breach: reply.data});
  }

  render() {
    const {breach} = this.state;
    return (
      <PageFrame page={this} title="违约详情">
        {breach && (
          <ScrollView>
            <Section
              rows={[
                {label: '签约合同编号', value1: this.params.contractNo},
                {label: '违约次数', value1: breach.numberOfDefaults},
                {label: '违约时间', value1: breach.defaultTime},
                {label: '违约金额', value1: breach.defaultMoney, bold: true},
                {label: '违约原因', value1: breach.defaultReason},
              ]}
            />
            <Section title="上传附件">
              <Proofs files={breach.defaultFileDtos} />
            </Section>
          </ScrollView>
        )}
      </PageFrame>
    );
  }
}

/**
 * Filters the same list twice, recordings first and pictures after, keeping the order within each
 * group. files must be an array: an empty one leaves just the two headings, but a missing one
 * would throw at filter. Tapping a recording's name hands its address to the host to play.
 */
const Proofs = ({files}: {files: DefaultFileDto[]}) => (
  <View style={styles.proofs}>
    <Text style={look.label}>录音</Text>
    {files
      .filter(({fileType}) => fileType === RECORDING)
      .map(({fileUrl, recordName}, index) => (
        <UITouchableOpacity
          key={index}
          style={styles.recording}
          onPress={() => Method.onPlayAudioFile(fileUrl)}
        >
          <Text style={look.link}>{recordName}</Text>
        </UITouchableOpacity>
      ))}
    <Text style={look.label}>图片</Text>
    <View style={styles.pictures}>
      <UIImageSelectView
        imgs={files.filter(({fileType}) => fileType === PICTURE)}
        rowSize={4}
        transformUrl={({fileUrl}) => fileUrl}
      />
    </View>
  </View>
);

/**
 * The block is padded by 14 and the picture grid pulled back by 7, so the grid starts 7 from the
 * edge and the pictures' own margin adds to that. Change the two values together to keep pictures
 * and text aligned.
 */
const styles = StyleSheet.create({
  proofs: {gap: 8, padding: 14},
  // The pictures have a margin of their own.
  pictures: {margin: -7},
  recording: {paddingVertical: 6},
});
