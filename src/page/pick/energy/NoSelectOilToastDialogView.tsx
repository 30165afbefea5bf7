/*
 * Slides up a sheet which warns that part of the freight will be settled in oil or gas, and says
 * how many others have set this up. The count is requested here, while the title comes from the
 * caller. The view keeps no open state: both buttons only call back, so the caller has to take the
 * sheet away.
 */
import {StyleSheet, Text, View} from 'react-native';
import {UserType} from '../../common/login/UserType';
import {ButtonRow} from '../../widget/Card';
import {colour, look} from '../../widget/look';
import {useAnswer} from '../../widget/page/useAnswer';
import {ModalFrame} from '../../../core/overlay/ModalFrame';
import {ReqQueryPayOilCount} from './energyRequests';

interface NoSelectOilToastDialogViewProps {
  title: string;
  onClose: () => void;
  onConfig: () => void;
}

/**
 * The first role that fits wins, so the order of the checks matters. For other users the sentence
 * goes on without a role.
 */
const roleName = () => {
  if (UserType.isBoss()) return '车老板';
  if (UserType.isCys()) return '承运商';
  return UserType.isCarrier() ? '司机' : '';
};

/** Reminds a user who has not taken the share what it would earn him. He has to answer. */
export const NoSelectOilToastDialogView = ({title, onClose, onConfig}: NoSelectOilToastDialogViewProps) => {
  // Until the answer comes the number stays blank; an answer without a number shows 0.
  const count = useAnswer(new ReqQueryPayOilCount());
  return (
    <ModalFrame animation="slideUp" position="bottom">
      <View style={styles.sheet}>
        <Text style={[look.name, styles.title]}>{title}</Text>
        <Text style={look.text}>此运单部分运费将以油品 / 气品金额结算，无法撤回，请确认</Text>
        <Text style={look.label}>
          截至昨天，已有 <Text style={styles.count}>{count && (count.driverNum || '0')}</Text>位{roleName()}
          配置油/气品
        </Text>
        <ButtonRow
          actions={[
            {text: '暂不考虑', outlined: true, onPress: onClose},
            {text: '一键配置', onPress: onConfig},
          ]}
        />
      </View>
    </ModalFrame>
  );
};

const styles = StyleSheet.create({
  sheet: {...look.sheet, gap: 12, paddingHorizontal: 14, paddingVertical: 20},
  title: {lineHeight: 22},
  count: {color: colour.waiting},
});
