/*
 * Renders the wallet home of a user whose account is not open: a card for the state of his
 * application, and under it a fixed card with the guide. The state is picked from the flag and the
 * status in `opening`. Presses go back to the page through the two callbacks, since nothing here
 * sends a request.
 */
import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {http} from '../../../core/http/http';
import {webPage} from '../../../core/http/webPage';
import {Method} from '../../../core/Method';
import {TextUtils} from '../../../core/utils/TextUtils';
import {colour, look} from '../../widget/look';
import {pictures} from '../../widget/picture/serverPictures';
import {UIImage} from '../../widget/picture/UIImage';
import {UIButton} from '../../widget/UIButton';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import type {MerchantRegisterInfo} from './walletRequests';

interface OpeningCardsProps {
  /**
   * Absent as long as the service has given no answer, and then no state card appears, so that a
   * failed load does not tell the user to apply. An empty object is an answer: its flag is not 1,
   * so the card with 立即申请 shows.
   */
  opening?: MerchantRegisterInfo;
  onApply: () => void;
  onApplyAgain: () => void;
}

const openGuide = () => Method.openWeb('查看操作指引', webPage('h5_mobile', 'imageGuide?type=4'));

/** How far a user is who has no supervision account yet, and what comes next. */
export const OpeningCards = ({opening, onApply, onApplyAgain}: OpeningCardsProps) => (
  <>
    {opening && <Progress opening={opening} onApply={onApply} onApplyAgain={onApplyAgain} />}
    <View style={styles.card}>
      <Text style={look.name}>
        监管账户<Text style={styles.marked}>这样开通</Text>
      </Text>
      <Text style={look.label}>又快又便捷</Text>
      <UIImage source={http.imagUrl(pictures.openingGuide)} style={styles.guide} />
      <UITouchableOpacity onPress={openGuide}>
        <Text style={look.link}>查看操作指引 {'>'}</Text>
      </UITouchableOpacity>
    </View>
  </>
);

const Progress = ({opening, onApply, onApplyAgain}: OpeningCardsProps & {opening: MerchantRegisterInfo}) => {
  const {applyRegisterFlag, respMsg} = opening;
  // The status may come as a number or as a string, while the comparisons below are strict: 3
  // becomes '3'. An absent status becomes an empty string, which matches none of the states, and
  // then the flag alone decides.
  const status = String(opening.status ?? '');
  // With flag 1, status '1' gives the review card without a button, and '3', '4' and '5' give the
  // failure card. Of these, '3' shows the service's own reason from `respMsg`, the others a fixed
  // text about the papers. Status '2' has no card, because the page shows the balance then.
  return (
    <>
      {(!TextUtils.equals(applyRegisterFlag, 1) || status === '0') && (
        <StateCard icon="base_info_red" text="您的监管账户尚未开通, 请先申请开通">
          <UIButton text="立即申请" width={200} onPress={onApply} />
        </StateCard>
      )}
      {status === '1' && <StateCard icon="base_order_shipmen_time" text="资料正在审核中,请耐心等待" />}
      {['3', '4', '5'].includes(status) && (
        <StateCard icon="base_warning_red" text="监管账户开通失败">
          {status === '3' ? (
            <Text style={styles.reason}>{respMsg}</Text>
          ) : (
            <Text style={styles.reason}>
              您的监管账户<Text style={styles.refused}>因证照资料上传失败而开通失败</Text>
              ，您可以尝试重新申请
            </Text>
          )}
          <UIButton text="重新申请" width={200} onPress={onApplyAgain} />
        </StateCard>
      )}
    </>
  );
};

/**
 * The children stand under the text. Without them the card only informs, as it does during the
 * review.
 */
const StateCard = ({icon, text, children}: {icon: string; text: string; children?: ReactNode}) => (
  <View style={styles.card}>
    <UIImage source={icon} style={styles.icon} />
    <Text style={[look.name, styles.centred]}>{text}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 10,
    marginBottom: 8,
    padding: 18,
    borderRadius: 8,
    backgroundColor: colour.card,
  },
  centred: {textAlign: 'center'},
  icon: {width: 36, height: 36},
  guide: {width: '100%', height: 90},
  marked: {color: colour.action},
  reason: {...look.text, textAlign: 'center', lineHeight: 20},
  refused: {color: colour.refused},
});
