// What the user reads where the back end says nothing itself.

export const DONE = '操作成功';
export const REFUSED = '操作失败，请稍后重试！';
export const GOES_ON = '请确认是否继续';
export const NO_NETWORK = '网络异常，请稍后重试！';
