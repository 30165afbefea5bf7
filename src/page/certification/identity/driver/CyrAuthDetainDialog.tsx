/*
 * Tries to keep a driver from leaving his certification, and records his reasons if he insists. A
 * first card offers to stay or to leave; leaving loads the list of reasons, and once that is in
 * state the card gives way to a sheet where he ticks some of them. The dialog doesn't close
 * itself: it reports the outcome through onStay or onLeave and leaves the rest to its parent.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {ResultData} from '../../../../core/http/ResultData';
import {service, text} from '../../../../core/http/service';
import {Method} from '../../../../core/Method';
import {ModalFrame} from '../../../../core/overlay/ModalFrame';
import {ReqQueryDictConfig} from '../../../common/dictConfig';
import {ButtonRow} from '../../../widget/Card';
import {ChoiceSheet} from '../../../widget/form/ChoiceSheet';
import {colour, look} from '../../../widget/look';
import {load} from '../../../widget/page/exchange';
import {submit} from '../../../widget/page/Run';
import {UIImage} from '../../../widget/picture/UIImage';
import {UIButton} from '../../../widget/UIButton';

class ReqSaveUserWithdrawReason extends service(
  '/mms-app/userWithdraw/saveUserWithdrawReason',
  {reason: text, mobile: () => Method.getLogin().mobile},
  ResultData,
) {}

interface CyrAuthDetainDialogProps {
  /**
   * Also called for a tap on the backdrop, a close request, the closing of the sheet, and when the
   * reasons can't be loaded.
   */
  onStay: () => void;
  onLeave: () => void;
}

/** Asks a driver who leaves his certification why he does. */
export const CyrAuthDetainDialog = ({onStay, onLeave}: CyrAuthDetainDialogProps) => {
  // Undefined means that the first card is shown. An empty list counts as loaded and opens the
  // sheet without options.
  const [reasons, setReasons] = useState<string[]>();
  const [chosen, setChosen] = useState<string[]>([]);
  // Drawn in the initialiser, so the number stays the same when the dialog renders again: 100 plus
  // 0 to 899 gives 100 to 999.
  const [others] = useState(() => 100 + Math.floor(Math.random() * 900));

  const askWhy = async () => {
    const config = await load(undefined, new ReqQueryDictConfig({dictCode: 'USER_WITHDRAW_REASON'}));
    if (config) setReasons(config.records.map(({value}) => value));
    else onStay();
  };
  const toggle = (reason: string) =>
    setChosen(chosen.includes(reason) ? chosen.filter(each => each !== reason) : [...chosen, reason]);
  // With 'a' and 'b' chosen the request carries "a,b". With nothing chosen no request goes out and
  // he leaves at once. A submission that fails keeps the sheet open with his choice.
  const save = async () => {
    const reason = new ReqSaveUserWithdrawReason({reason: chosen.join(',')});
    if (!chosen.length || (await submit(undefined, 'withdraw reason', reason, {refused: 'toast'}))) onLeave();
  };

  if (reasons) {
    return (
      <ChoiceSheet
        staysOpen
        chosen={chosen}
        options={reasons.map(reason => ({value: reason, label: reason}))}
        title="请选择退出原因"
        onChoose={toggle}
        onClose={onStay}
      >
        <ButtonRow
          actions={[
            {text: '保存并退出', outlined: true, onPress: save},
            {text: '继续认证', onPress: onStay},
          ]}
        />
      </ChoiceSheet>
    );
  }
  return (
    <ModalFrame onBackdropPress={onStay} onRequestClose={onStay}>
      <View style={styles.card}>
        <UIImage source="com_certification_id_card_v1" style={styles.picture} />
        <Text style={look.heading}>确定要退出认证吗？</Text>
        <Text style={styles.others}>{`当前${others}名司机正在认证 完成认证立享优质资源`}</Text>
        <UIButton text="继续认证" width="100%" onPress={onStay} />
        <Text accessibilityRole="button" style={styles.leave} onPress={askWhy}>
          仍要退出
        </Text>
      </View>
    </ModalFrame>
  );
};

const styles = StyleSheet.create({
  card: {
    width: 310,
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderRadius: 8,
    backgroundColor: colour.card,
  },
  picture: {width: 72, height: 72},
  others: {...look.label, textAlign: 'center'},
  leave: {...look.label, padding: 10},
});
