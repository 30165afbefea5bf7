/*
 * Lets the carrier pick one of his bank cards in a popup, or go on to add another. The cards are
 * loaded when it mounts, and a single state tells apart not answered yet, failed, empty and
 * filled. It keeps no selection itself: a tap hands the card to the caller, which also decides
 * when to close.
 */
import {useEffect, useState} from 'react';
import {ScrollView, StyleSheet, Text} from 'react-native';
import {gScreen_height} from '../../../core/device/screen';
import {colour, look} from '../../widget/look';
import {load} from '../../widget/page/exchange';
import {UIImage} from '../../widget/picture/UIImage';
import {UIButton} from '../../widget/UIButton';
import {UIPopup} from '../../widget/UIPopup';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import {cardKind, cardLogo} from './bankCards';
import {type EBank, ReqQueryOwnerCardList} from './payRequests';

interface BillBankSelectNewDialogProps {
  selectBank?: EBank;
  onSelectBank: (card: EBank) => void;
  /** The carrier has none of these. */
  onSelectAdd: () => void;
  onClose: () => void;
}

const ADD = '没找到银行卡？去添加新卡 >';

/** The bank cards of the carrier. */
export const BillBankSelectNewDialog = ({
  selectBank,
  onSelectBank,
  onSelectAdd,
  onClose,
}: BillBankSelectNewDialogProps) => {
  // Undefined until the first answer, when just the bare popup shows. 'failed' is kept apart from
  // an empty list, so that a lost answer does not tell the carrier he has no card. As a string of
  // length 6 it does not pass the `length === 0` below either.
  const [cards, setCards] = useState<EBank[] | 'failed'>();
  const ask = () => {
    // An answer without `rootArray` counts as an empty list, a missing answer as a failure. During
    // a retry the old message stays, since nothing is reset first.
    load(undefined, new ReqQueryOwnerCardList(), {refused: 'host'}).then(page =>
      setCards(page ? (page.rootArray ?? []) : 'failed'),
    );
  };
  // `ask` has braces so that it returns nothing: React would take a returned promise for a cleanup
  // function.
  useEffect(ask, []);
  return (
    <UIPopup disableScrollView title="请选择银行卡" onClose={onClose}>
      <ScrollView contentContainerStyle={styles.content} style={styles.list}>
        {cards === 'failed' && (
          <Text accessibilityRole="button" style={[look.link, styles.add]} onPress={ask}>
            银行卡加载失败，点击重试
          </Text>
        )}
        {Array.isArray(cards) && cards.length > 0 && (
          <>
            <Text style={look.label}>点击银行卡卡号，即选择对应的银行卡</Text>
            {cards.map(card => (
              <UITouchableOpacity
                key={card.cid || card.bankCardNo}
                style={[styles.card, look.line]}
                onPress={() => onSelectBank(card)}
              >
                <UIImage source={cardLogo(card)} style={styles.logo} />
                <Text style={[look.text, styles.name]}>{`${card.bankName} ${cardKind(card)}`}</Text>
                {card.bankCardNo === selectBank?.bankCardNo ? (
                  <UIImage source="ic_selected" style={styles.mark} />
                ) : (
                  <Text style={look.link}>选择</Text>
                )}
              </UITouchableOpacity>
            ))}
            <Text accessibilityRole="link" style={styles.add} onPress={onSelectAdd}>
              {ADD}
            </Text>
          </>
        )}
        {cards?.length === 0 && (
          <>
            <UIImage source="order_waybill_look_hy" style={styles.empty} />
            <UIButton outlined text={ADD} onPress={onSelectAdd} />
          </>
        )}
      </ScrollView>
    </UIPopup>
  );
};

const styles = StyleSheet.create({
  list: {height: gScreen_height / 2},
  content: {padding: 14},
  card: {minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 10},
  logo: {width: 26, height: 26},
  name: {flex: 1},
  mark: {width: 18, height: 18},
  add: {...look.label, paddingVertical: 16, textAlign: 'center', color: colour.hint},
  empty: {alignSelf: 'center', width: 160, height: 120, marginVertical: 20},
});
