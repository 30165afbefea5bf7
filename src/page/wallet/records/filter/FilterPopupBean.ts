/** A choice, and what the service knows it by. In a date range: how many days back from today, 30 unless it says so. */
interface Child {
  label: string;
  value?: number;
}

/** One filter of the pop-up. */
export interface FilterPopupBean {
  title: string;
  /** The field of the query that holds what the user enters. */
  field: string;
  /** A free text or a range of days; anything else offers the `children`. */
  filterType?: 'input' | 'time';
  placeholder?: string;
  /** One of the `children` at most. */
  isSingle?: boolean;
  children?: Child[];
}

/** What the user has entered, by field. What he has not touched is absent. */
export type Entered = Partial<Record<string, unknown>>;

export const textFilter = (title: string, field: string): FilterPopupBean => ({
  title,
  field,
  filterType: 'input',
  placeholder: `请输入${title}`,
});

/** `choiceFilter('支付状态', 'paymentState', {支付中: 1, 已关闭: 4})` */
export const choiceFilter = (
  title: string,
  field: string,
  choices: Record<string, number>,
): FilterPopupBean => ({
  title,
  field,
  isSingle: true,
  children: Object.entries(choices).map(([label, value]) => ({label, value})),
});
