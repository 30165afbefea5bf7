/** What differs between the two ways of a repair. `value` is the code that the service knows. */
export const repairTypes = [
  {
    value: '1',
    label: '到店维修',
    description: '您开车前往服务站维修',
    dayLabel: '选择预约时间',
    dayTitle: '前往服务站时间',
    hasPlace: false,
  },
  {
    value: '2',
    label: '外派维修',
    description: '服务站派人到您现场维修',
    dayLabel: '希望维修时间',
    dayTitle: '希望维修时间',
    hasPlace: true,
  },
];

export type RepairType = (typeof repairTypes)[number];
