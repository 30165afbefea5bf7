/** Base of every reply record: what each service answers beside its own fields. */
export class ResultData {
  resultCode?: string;
  resultMsg?: string;
}
