/** What has become of orders that share a vehicle: each is accepted or refused by itself. */
interface SharedOutcome {
  successList?: object[];
  failList?: {message?: string}[];
}

export const isAllRefused = ({successList = [], failList = []}: SharedOutcome) =>
  failList.length > 0 && !successList.length;

/** For a user who has left before the answer came. `accepted` is what he hears when all went well. */
export const toldOf = (outcome: SharedOutcome, deed: '发货' | '卸货', accepted: string) => {
  const {failList = []} = outcome;
  if (!failList.length) return accepted;
  const reasons = new Set(failList.map(({message}) => message).filter(Boolean));
  const refused = [`${failList.length}单${deed}失败`, [...reasons].join('；')].filter(Boolean).join('：');
  return isAllRefused(outcome) ? refused : accepted + refused;
};
