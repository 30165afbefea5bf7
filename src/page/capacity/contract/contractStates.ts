import {textOf} from '../textOf';

/** How far an application to drive under contract is. */
export const switchAuditStatus = textOf({
  0: '待指派',
  1: '待处理',
  2: '已处理',
  3: '审核通过',
  4: '审核驳回',
  5: '待审核',
});

/** Whether a signed contract holds. */
export const switchContractStatus = textOf({
  0: '生效',
  1: '失效到期',
  2: '失效（解约）',
  3: '失效（作废）',
});
