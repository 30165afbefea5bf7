/*
 * Lists a config's ways of payment as radio cards with a picture and an explanation, and reports a
 * tap to the caller. It holds no state: the chosen way, the card and the unread tips come in as
 * props. `takeTips` draws the names of the tips from the same table as the cards, so the two
 * match.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {webPage} from '../../../core/http/webPage';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {colour, look} from '../../widget/look';
import {UIImage} from '../../widget/picture/UIImage';
import {UIPopup} from '../../widget/UIPopup';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {cardKind, cardLogo} from './bankCards';
import {type EBank, type PayType, PayTypes, type ReceivePayType} from './payRequests';

/** Tells how a carrier asks for his money himself. */
export const openManualSettlement = () =>
  Method.openWebNoTitle(webPage('h5_inner', 'manualSettlement', undefined, new Date().getDate()));

interface Description {
  icon: string;
  text?: string;
  /** Explains it to a user who sees it for the first time. */
  tip?: string;
}

/**
 * For a code without an entry below, such as '2': the way can still be chosen, with a picture and
 * its name but no explanation.
 */
const UNKNOWN: Description = {icon: 'order_bill_sz'};

/**
 * Keyed by `payType` as the back end sends it. An entry without `tip`, like that of Alipay, gets
 * no picture under its card.
 */
const descriptions: Record<string, Description> = {
  [PayTypes.PAY_TYPE_HYB]: {
    icon: 'order_bill_sz',
    text: '由承运人在衡远账本发起运费对账后，主动进行运费结算申请',
    tip: 'bill_jssf_hyb_icon',
  },
  [PayTypes.PAY_TYPE_BANK]: {
    icon: 'order_bill_auto',
    text: '由栖木平台自动进行对账确认，并直接将运费结算至承运方选定的收款银行卡中',
    tip: 'bill_jssf_yhk_icon',
  },
  [PayTypes.PAY_TYPE_ALIPAY]: {
    icon: 'bill_alipay_zsd',
    text: '由栖木平台自动进行对账确认，并直接将运费结算至承运方绑定的支付宝账户中',
  },
};

/** The tips still to be shown: all of them on the first receipt of this phone, and none after that. */
export const takeTips = () => {
  if (Method.getStringExtra(Constant.kShowBillTypeTip) === '1') return [];
  // The flag is set as the tips are handed out, not when one is tapped away. The caller has to
  // keep the result, as the next call returns an empty list.
  Method.putStringExtra(Constant.kShowBillTypeTip, '1');
  // The `?? []` makes `flatMap` skip an entry without a tip, which leaves 'bill_jssf_hyb_icon' and
  // 'bill_jssf_yhk_icon'.
  return Object.values(descriptions).flatMap(({tip}) => tip ?? []);
};

interface BillSelectTypeDialogProps {
  payTypeConfig: ReceivePayType;
  selectPayType?: PayType;
  selectBank?: EBank;
  /**
   * Picture names, matched against the `tip` of a description. The caller must take one out on
   * `onTipRead`, or it stays on the screen.
   */
  tips: string[];
  onTipRead: (tip: string) => void;
  onSelectPayType: (type: PayType) => void;
  onClose: () => void;
}

/** The ways in which the freight can be paid. */
export const BillSelectTypeDialog = ({
  payTypeConfig,
  selectPayType,
  selectBank,
  tips,
  onTipRead,
  onSelectPayType,
  onClose,
}: BillSelectTypeDialogProps) => (
  <UIPopup
    showSubTitle
    subTitle="手动结算流程"
    title={LanguageType.getTxt('选择结算方式')}
    onClose={onClose}
    onSubCallBack={openManualSettlement}
  >
    {payTypeConfig.payTypeList.map(type => {
      // The empty default matches nothing, since `takeTips` hands out no empty name. So a way
      // without a tip shows none.
      const {icon, text, tip = ''} = descriptions[type.payType] ?? UNKNOWN;
      // Compared by code and not by object, so the mark survives a list of new objects. With
      // nothing chosen the right side is undefined and no radio is checked.
      const isChosen = type.payType === selectPayType?.payType;
      return (
        <View key={type.payType}>
          <UITouchableOpacity
            accessibilityRole="radio"
            accessibilityState={{checked: isChosen}}
            style={[styles.type, isChosen && styles.chosen]}
            onPress={() => onSelectPayType(type)}
          >
            <View style={styles.row}>
              <UIImage source={icon} style={styles.icon} />
              <Text style={[look.name, styles.name]}>{type.name}</Text>
              <UIImage
                source={isChosen ? 'order_bill_select_yes' : 'order_bill_select_no'}
                style={styles.mark}
              />
            </View>
            {text && <Text style={[look.label, styles.text]}>{text}</Text>}
            {type.payType === PayTypes.PAY_TYPE_BANK && selectBank && (
              <View style={styles.row}>
                <UIImage source={cardLogo(selectBank)} style={styles.icon} />
                <Text style={[look.text, styles.name]}>{selectBank.bankName}</Text>
                <Text style={look.label}>{cardKind(selectBank)}</Text>
              </View>
            )}
          </UITouchableOpacity>
          {tips.includes(tip) && (
            <UITouchableOpacity accessibilityLabel="知道了" style={styles.tip} onPress={() => onTipRead(tip)}>
              <UIImage source={tip} style={styles.tipPicture} />
            </UITouchableOpacity>
          )}
        </View>
      );
    })}
  </UIPopup>
);

const styles = StyleSheet.create({
  type: {
    gap: 8,
    marginHorizontal: 14,
    marginTop: 10,
    padding: 14,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colour.line,
  },
  chosen: {borderColor: colour.action, backgroundColor: colour.chosen},
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
  icon: {width: 22, height: 22},
  name: {flex: 1},
  mark: {width: 18, height: 18},
  text: {lineHeight: 20},
  tip: {marginLeft: 14},
  tipPicture: {width: 220, height: 50},
});
