import {useState} from 'react';
import type {EOilInfo} from './EOilInfo';
import {percentsFor, type Share, type ShareOffer} from './shareOffer';

type Edit = Partial<Share> & {
  /** How it was taken at the press: after the reminder, or in the trial. */
  takenAtPress?: 'reminded' | 'trial';
};

export type EditedShare = ShareOffer & Pick<Edit, 'takenAtPress'>;

/** What the user has decided stays, as long as the order still leaves it to him. The rest follows the offer. */
const decide = (offer: ShareOffer, edit: Edit, isRatioGone: boolean): EditedShare => {
  const {state, mode, ratio, kind = offer.kind, amount, takenAtPress} = edit;
  const {opens} = offer;
  return {
    ...offer,
    takenAtPress,
    ...(offer.state !== 'fixed' && state && {state}),
    ...(opens.mode && mode && {mode}),
    ...(opens.ratio && ratio !== undefined && !isRatioGone && {ratio, kind}),
    ...(opens.amount && amount !== undefined && {amount}),
  };
};

/**
 * An offer with what the user has made of it. For another kind of energy, or for somebody else, he starts over. `lastEdit`
 * is what he decided last, be it for an offer that is gone.
 */
export const useShare = (info: EOilInfo | undefined, offer: ShareOffer | undefined, payee = '') => {
  const basis = offer && `${offer.kind} ${payee}`;
  const percents = info && offer ? percentsFor(info, offer.kind).percents : [];
  const [edited, setEdited] = useState<{basis?: string; percents: string[]; edit: Edit}>({
    percents: [],
    edit: {},
  });
  const edit = edited.basis === basis ? edited.edit : {};
  const isGone = ({ratio = ''}: Edit) => edited.percents.includes(ratio) && !percents.includes(ratio);
  const change = (next: Edit) => setEdited({basis, percents, edit: {...edit, ...next}});
  return {share: offer && decide(offer, edit, isGone(edit)), lastEdit: edited.edit, change};
};
