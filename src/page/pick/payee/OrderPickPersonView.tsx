import {LanguageType} from '../../../core/language/LanguageType';
import {PayeeRow, type PayeeRowProps} from './PayeeRow';

/** Who takes the order and gets its freight, on the forms of a carrier. */
export const OrderPickPersonView = (row: Partial<PayeeRowProps>) => (
  <PayeeRow label={LanguageType.getTxt('摘牌人')} tracked={[{pageId: 'qdy', tableId: 'qdy_zpr'}]} {...row} />
);
