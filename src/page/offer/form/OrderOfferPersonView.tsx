import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import {PayeeRow} from '../../pick/payee/PayeeRow';

/** For whom a carrier bids: himself, or one of the vehicle owners for whom he drives. */
export const OrderOfferPersonView = ({pageId}: {pageId: string}) => (
  <PayeeRow
    mustChoose
    label={LanguageType.getTxt('报价人')}
    ownName={Method.getLogin().memberName}
    tracked={[
      {pageId, tableId: 'join_detail_joiner'},
      {pageId: 'yjy', tableId: 'yjy_xzbjr'},
    ]}
  />
);
