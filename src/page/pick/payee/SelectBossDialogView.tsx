/*
 * Shows the possible payees as one group of radio rows in a popup: owners, then barred owners
 * under their reason, then logistics enterprises. A press on a row only changes local state. The
 * confirm button hands that state to `onChoose`, while the cross goes to `onClose` and drops it.
 * The visit and the presses are recorded under a page id that depends on `source`.
 */
import {useState} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {onEvent} from '../../../core/tracking/Tracking';
import {keysOf} from '../../../core/utils/keysOf';
import type {EBoss} from '../../common/pick/EBoss';
import type {ELogisticsEnterprise} from '../../common/pick/ELogisticsEnterprise';
import {ButtonRow} from '../../widget/Card';
import {CheckMark} from '../../widget/CheckMark';
import {colour, look} from '../../widget/look';
import {Notice} from '../../widget/Notice';
import {UIImage} from '../../widget/picture/UIImage';
import {UIPopup} from '../../widget/UIPopup';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {useVisit} from '../../widget/page/useVisit';
import type {PayeeChoice} from './PayeeChoice';

interface SelectBossDialogViewProps {
  /** The user himself first, if he can have it. */
  dataList: EBoss[];
  /** Owners who cannot be chosen, under the reason. */
  barred?: {reason: string; list: EBoss[]};
  /** What the user has to know before he chooses. */
  notice?: string | false;
  /**
   * A missing list counts as empty, and then the heading of this group is left out, too.
   */
  logisticsEnterpriseList?: ELogisticsEnterprise[];
  /** The payee until now. */
  chosen?: PayeeChoice;
  /**
   * Goes into the usage records only; neither the lists nor the choice depend on it.
   */
  orderId?: string;
  /** 0 a pick, 1 a bid: for the names of the usage records. */
  source?: number;
  onClose: () => void;
  /**
   * Called on confirmation, and only if something is chosen. The confirmation does not call
   * `onClose`, so closing the sheet is left to the receiver.
   */
  onChoose: (choice: PayeeChoice) => void;
}

/** The sheet in which the user says whose account gets the freight. */
export const SelectBossDialogView = ({
  dataList,
  barred,
  notice,
  logisticsEnterpriseList = [],
  chosen,
  orderId,
  source,
  onClose,
  onChoose,
}: SelectBossDialogViewProps) => {
  // `chosen` is only the starting value. If the prop changes while the sheet is mounted, the
  // choice made here stays.
  const [choice, setChoice] = useState(chosen);
  // A source other than 0, or none at all, takes the second id.
  const pageId = source === 0 ? 'qdy_yfskzhtc' : 'yjy_yfskzhtc';
  const track = (element: string) =>
    onEvent({pageId, tableId: `${pageId}_${element}`, requestParam: {orderid: orderId}});

  useVisit(pageId, {orderid: orderId});

  // Replaces the whole choice instead of merging into it. Choosing an enterprise thereby drops the
  // boss and the other way round, which keeps a single row checked across both lists.
  const choose = (next: PayeeChoice) => {
    setChoice(next);
    if (source !== undefined) track('gxzh');
  };
  // Without a choice the sheet stays open and a toast asks for one.
  const confirm = () => {
    track('qd');
    if (choice) onChoose(choice);
    else Method.showToast('请选择');
  };
  // The popup also gets the bare `onClose`; what it closes that way is not recorded here. The
  // element name of the record differs between the sources as well.
  const cross = () => {
    track(source === 0 ? 'gd' : 'gb');
    onClose();
  };

  // Both arrays run parallel to their lists and are read by position below, so the lists must not
  // be filtered or sorted between here and the rows.
  const keys = {
    owners: keysOf(dataList, ({carrierBossId}) => carrierBossId),
    enterprises: keysOf(logisticsEnterpriseList, ({ownerUserId}) => ownerUserId),
  };
  // The heading goes above the first entry that has an id, and entries without one before it stay
  // above the heading. With the ids none, B7, B9 it stands over B7. If no entry has an id, there
  // is no heading.
  const firstOwner = dataList.find(({carrierBossId}) => carrierBossId);
  return (
    <UIPopup
      disableScrollView
      title={LanguageType.getTxt('选择运费收款账户')}
      onClose={onClose}
      onCross={cross}
    >
      <ScrollView style={styles.list}>
        <Notice refused text={notice} />
        {dataList.map((boss, position) => (
          <View key={keys.owners[position]}>
            {boss === firstOwner && <Text style={[look.label, styles.heading]}>车老板承运</Text>}
            <PayeeItem
              isChosen={boss.equalsBoss(choice?.boss ?? {carrierBossId: 'none'})}
              isWarned={isWarned(boss)}
              mobile={boss.carrierBossMobile}
              name={boss.carrierBossName}
              tip={boss.tip}
              onPress={() => choose({boss})}
            />
          </View>
        ))}
        {barred && barred.list.length > 0 && (
          <Text style={[look.label, styles.heading, styles.reason]}>{barred.reason}</Text>
        )}
        {barred?.list.map((boss, position) => (
          <PayeeItem
            key={position}
            isBarred
            isWarned={isWarned(boss)}
            mobile={boss.carrierBossMobile}
            name={boss.carrierBossName}
            tip={boss.tip}
          />
        ))}
        {logisticsEnterpriseList.length > 0 && <Text style={[look.label, styles.heading]}>物流企业承运</Text>}
        {logisticsEnterpriseList.map((enterprise, position) => (
          <PayeeItem
            key={keys.enterprises[position]}
            isChosen={choice?.enterprise?.ownerUserId === enterprise.ownerUserId}
            mobile={enterprise.mobile}
            name={enterprise.ownerName}
            onPress={() => choose({enterprise})}
          />
        ))}
      </ScrollView>
      <ButtonRow actions={[{text: LanguageType.getTxt('确定'), onPress: confirm}]} />
    </UIPopup>
  );
};

/**
 * Either condition is enough. The result only adds the warning picture; the row can still be
 * chosen.
 */
const isWarned = (boss: EBoss) => !boss.isRiskAudit() || boss.isNoExamineType();

/**
 * Serves all three groups. Barred rows come without `onPress`, and enterprises without `tip` and
 * `isWarned`.
 */
interface PayeeItemProps {
  name?: string;
  mobile?: string;
  tip?: string;
  isChosen?: boolean;
  isWarned?: boolean;
  isBarred?: boolean;
  onPress?: () => void;
}

const PayeeItem = ({
  name,
  mobile,
  tip,
  isChosen = false,
  isWarned = false,
  isBarred = false,
  onPress,
}: PayeeItemProps) => {
  // The chosen colour wins over the barred one. If neither applies the value is `false`, which a
  // style array ignores.
  const chosen = (isChosen && {color: colour.action}) || (isBarred && {color: colour.hint});
  return (
    <UITouchableOpacity
      accessibilityRole="radio"
      accessibilityState={{checked: isChosen, disabled: isBarred}}
      disabled={isBarred}
      style={[styles.item, look.line]}
      onPress={onPress}
    >
      {isWarned && <UIImage source="base_yellow_plaint" style={styles.warning} />}
      <Text numberOfLines={1} style={[look.text, styles.name, chosen]}>
        {name}
      </Text>
      <View>
        <Text style={[look.text, chosen]}>{mobile}</Text>
        {tip ? <Text style={look.hint}>{tip}</Text> : null}
      </View>
      <CheckMark checked={isChosen} />
    </UITouchableOpacity>
  );
};

/**
 * The popup's own scrolling is switched off, so the list needs a fixed height to scroll by itself.
 * The confirm button lies outside it and does not scroll away with a long list.
 */
const styles = StyleSheet.create({
  list: {height: 300},
  heading: {paddingHorizontal: 14, paddingVertical: 8, backgroundColor: colour.box},
  reason: {color: colour.refused, textAlign: 'center'},
  item: {minHeight: 50, flexDirection: 'row', alignItems: 'center', gap: 10, marginHorizontal: 14},
  name: {flex: 1},
  warning: {width: 16, height: 16},
});
