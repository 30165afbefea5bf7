/*
 * Shows how the freight is paid, with the card or account and the tick for later receipts, and
 * writes them into the form when that is checked. The way shown is the user's choice, or else the
 * default of the current config. Choosing the bank leads on to the cards. One state names the open
 * popup, so the two never show together.
 */
import {useState} from 'react';
import {StyleSheet, Text} from 'react-native';
import {Method} from '../../../core/Method';
import {FormRow, FormValue} from '../../widget/form/FormRow';
import {UICheckBox} from '../../widget/form/UICheckBox';
import {useCheck} from '../../widget/form/useCheck';
import {colour, look} from '../../widget/look';
import {load} from '../../widget/page/exchange';
import type {BillUI} from '../form/BillUI';
import {addBankCard, cardName, mayUseBank} from './bankCards';
import {BillBankSelectNewDialog} from './BillBankSelectNewDialog';
import {BillSelectTypeDialog, openManualSettlement, takeTips} from './BillSelectTypeDialog';
import {type EBank, type PayType, PayTypes, type ReceivePayType, ReqQueryOwnerCardList} from './payRequests';

const {PAY_TYPE_HYB, PAY_TYPE_BANK, PAY_TYPE_ALIPAY} = PayTypes;

interface BillReceiptTypeViewProps {
  /** When another one comes, it takes back what was chosen. */
  payTypeConfig: ReceivePayType;
  orderId?: string;
  /** The number of an order of another system, for which every bank card will do. */
  sourceId?: string;
  /** The chosen way can be made that of all later receipts. */
  keepsDefault?: boolean;
}

/** How the carrier wants the freight to be paid, and to which card. */
export const BillReceiptTypeView = ({
  payTypeConfig: config,
  orderId,
  sourceId = '',
  keepsDefault = false,
}: BillReceiptTypeViewProps) => {
  // Stored with the config it was made for. The comparison below is by identity, so a new config
  // object drops the choice even if its content is equal, and no effect has to reset it.
  const [chosen, setChosen] = useState<{config: ReceivePayType; type: PayType}>();
  const [card, setCard] = useState<EBank>();
  const [isDefault, setDefault] = useState(false);
  const [sheet, setSheet] = useState<'types' | 'cards'>();
  /** The user came from the types, to which the closed cards lead back. */
  const [reopens, setReopens] = useState(false);
  // Passed uncalled, so that React runs it on mounting and not on each render: a second call would
  // find the tips already marked as shown. The list is kept here because the dialog unmounts when
  // it closes.
  const [tips, setTips] = useState(takeTips);

  const type = chosen?.config === config ? chosen.type : config.getDefaultPayType();
  const code = type?.payType ?? '';
  const isSeveral = config.payTypeList.length > 1;
  // With the default '1' the box is offered for the bank '3', but not for '1' itself, which would
  // change nothing, nor for Alipay '4'.
  const mayBeDefault =
    keepsDefault && code !== '' && code !== PAY_TYPE_ALIPAY && code !== config.defaultPayType;
  // `isDefault` outlives a switch to a way without the box, so the tick counts just while the box
  // is offered.
  const isKept = mayBeDefault && isDefault;

  const openCards = (leadsBack: boolean) => {
    setReopens(leadsBack);
    setSheet('cards');
  };

  // The form is written after both refusals, so a refused check leaves it as it was.
  const check = (form: BillUI) => {
    if (!code) {
      Method.showToast('请选择结算方式');
      return false;
    }
    if (code === PAY_TYPE_BANK && !card) {
      Method.showToast('请选择银行卡');
      openCards(true);
      return false;
    }
    form.payType = code;
    form.eBank = card;
    form.cardId = type?.cardId;
    // With the config's default '1' and the bank '3' chosen, a tick gives '3' and no tick gives
    // ''. Where the box is not offered, as for Alipay, the config's '1' goes back unchanged.
    form.defaultPayType = mayBeDefault ? (isDefault ? code : '') : config.defaultPayType;
    return true;
  };
  // Without a choice the freight goes into the ledger anyway.
  useCheck(check, {holds: () => (code !== PAY_TYPE_HYB || isKept) && [code, card, isKept]});

  // `openCards` comes after the sheet is cleared, as the later value wins. Another way drops the
  // card, or `check` would still put it into the form.
  const chooseType = (next: PayType) => {
    setSheet(undefined);
    setChosen({config, type: next});
    if (next.payType === PAY_TYPE_BANK) openCards(true);
    else setCard(undefined);
  };

  // The popup closes before the checks, which ask the back end and may show a dialog. If they
  // refuse, the former card stays.
  const chooseCard = async (next: EBank) => {
    setSheet(undefined);
    if (sourceId || (await mayUseBank(orderId))) setCard(next);
  };

  // With the flag '1' the first card is taken and no list opens. A failed load leaves the card as
  // it was; an empty list is told to the carrier.
  const openBank = async () => {
    if (config.anticorrelationEntryFlag !== '1') {
      openCards(false);
      return;
    }
    const cards = await load(undefined, new ReqQueryOwnerCardList(), {refused: 'host'});
    if (cards?.rootArray?.length) setCard(cards.rootArray[0]);
    else if (cards) Method.showDialogToast(cards.resultMsg || '您还没有银行卡，请先添加');
  };

  return (
    <>
      <FormRow label="结算方式" onPress={isSeveral ? () => setSheet('types') : undefined}>
        <FormValue
          icon={isSeveral ? undefined : null}
          textStyle={!isSeveral && {color: colour.hint}}
          value={type?.name}
        />
      </FormRow>
      {code !== PAY_TYPE_BANK && code !== PAY_TYPE_ALIPAY && (
        <Text accessibilityRole="link" style={[styles.row, look.link]} onPress={openManualSettlement}>
          手动结算流程
        </Text>
      )}
      {!isSeveral && code === PAY_TYPE_HYB && config.carrierSettleShowMsg !== '' && (
        <Text style={[styles.row, styles.warning]}>{config.carrierSettleShowMsg}</Text>
      )}
      {code === PAY_TYPE_BANK && (
        <FormRow label="选择银行卡" onPress={openBank}>
          <FormValue value={card && cardName(card)} />
        </FormRow>
      )}
      {code === PAY_TYPE_ALIPAY && type?.cardName ? (
        <FormRow label="支付宝账号">
          <FormValue icon={null} value={type.cardName} />
        </FormRow>
      ) : null}
      {mayBeDefault && (
        <UICheckBox
          checked={isDefault}
          label="设为默认模式 (后续运单结算方式均默认为所选值)"
          style={[styles.row, styles.tick]}
          onChange={setDefault}
        />
      )}
      {sheet === 'types' && (
        <BillSelectTypeDialog
          payTypeConfig={config}
          selectBank={card}
          selectPayType={type}
          tips={tips}
          onClose={() => setSheet(undefined)}
          onSelectPayType={chooseType}
          onTipRead={read => setTips(tips.filter(each => each !== read))}
        />
      )}
      {sheet === 'cards' && (
        <BillBankSelectNewDialog
          selectBank={card}
          onClose={() => setSheet(reopens ? 'types' : undefined)}
          onSelectAdd={() => {
            setSheet(undefined);
            void addBankCard(orderId, sourceId !== '');
          }}
          onSelectBank={chooseCard}
        />
      )}
    </>
  );
};

const styles = StyleSheet.create({
  row: {paddingHorizontal: 14, paddingVertical: 10, backgroundColor: colour.card},
  tick: {justifyContent: 'flex-start'},
  warning: {...look.hint, color: colour.waiting},
});
