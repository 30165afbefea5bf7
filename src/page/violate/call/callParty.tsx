import {callPrivately} from '../../common/waybill/privateNumber';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {CallPhoneModal, type CallPhoneModalProps} from './CallPhoneModal';

type Party = Omit<Parameters<typeof callPrivately>[0], 'mobile'>;
type Options = Pick<CallPhoneModalProps, 'disableEditPhone' | 'isNew'>;

/** Calls the other side of an order, from the number that the user confirms. */
export const callParty = async (page: BaseCommPage, party: Party, options?: Options) => {
  const mobile = await page.askView<string>(give => (
    <CallPhoneModal {...options} onCancel={() => give()} onConfirm={give} />
  ));
  if (mobile) await callPrivately({...party, mobile});
};
