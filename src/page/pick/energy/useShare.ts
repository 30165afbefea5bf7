import {useState} from 'react';
import type {Share, ShareOffer} from './shareOffer';

type Edit = Partial<Share> & {
  /** Taken by the reminder at the press. */
  isReminded?: boolean;
};

export interface EditedShare extends ShareOffer {
  isReminded?: boolean;
}

/** An offer with what the user has made of it. Another offer starts him over. */
export const useShare = (offer: ShareOffer | undefined) => {
  const key = JSON.stringify(offer);
  const [edited, setEdited] = useState<{key?: string; edit?: Edit}>({});
  const edit = edited.key === key ? edited.edit : undefined;
  const share: EditedShare | undefined = offer && {...offer, ...edit};
  const change = (next: Edit) => setEdited({key, edit: {...edit, ...next}});
  return {share, change};
};
