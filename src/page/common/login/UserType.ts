import {Method} from '../../../core/Method';

/** The role codes of the login record. A primary member has registered; a senior member is certified as well. */
const roles = {
  /** Sales user. */
  ROLE_TYPE_0: '-1',
  /** Shipper, senior. */
  ROLE_TYPE_1: '1',
  /** Carrier, senior. */
  ROLE_TYPE_2: '2',
  /** Logistics enterprise, senior. */
  ROLE_TYPE_3: '3',
  ROLE_TYPE_4: '4',
  ROLE_TYPE_5: '5',
  /** Shipper, primary. */
  ROLE_TYPE_6: '6',
  /** Carrier, primary. */
  ROLE_TYPE_7: '7',
  ROLE_TYPE_8: '8',
  ROLE_TYPE_9: '9',
  /** Vehicle owner, senior. */
  ROLE_TYPE_10: '10',
  /** Logistics enterprise, primary. */
  ROLE_TYPE_11: '11',
  /** Vehicle owner, primary. */
  ROLE_TYPE_12: '12',
  /** Franchisee, senior. */
  ROLE_TYPE_13: '13',
  /** Franchisee, primary. */
  ROLE_TYPE_14: '14',
  ROLE_TYPE_15: '-2',
} as const;

const seniorRoles = [
  roles.ROLE_TYPE_1,
  roles.ROLE_TYPE_2,
  roles.ROLE_TYPE_3,
  roles.ROLE_TYPE_4,
  roles.ROLE_TYPE_5,
  roles.ROLE_TYPE_9,
  roles.ROLE_TYPE_10,
  roles.ROLE_TYPE_13,
  roles.ROLE_TYPE_15,
];

// The record is read at each call: the host may switch the role between two of them.
const isOneOf = (codes: readonly string[]) => codes.includes(Method.getLogin().userType ?? '');

/** Who the user is at this moment. */
export const UserType = {
  ...roles,
  /** `examineType` of somebody who has passed the examination. */
  EXAMINE_TYPE: '1',
  VIP_TYPE_PRIMARY: 1,
  VIP_TYPE_SENIOR: 2,

  isCarrier: () => isOneOf([roles.ROLE_TYPE_2, roles.ROLE_TYPE_7]),
  isBoss: () => isOneOf([roles.ROLE_TYPE_10, roles.ROLE_TYPE_12]),
  isCys: () => isOneOf([roles.ROLE_TYPE_3, roles.ROLE_TYPE_11]),
  isShipper: () => isOneOf([roles.ROLE_TYPE_1, roles.ROLE_TYPE_6]),
  isFran: () => isOneOf([roles.ROLE_TYPE_13, roles.ROLE_TYPE_14]),
  isSaleUser: () => isOneOf([roles.ROLE_TYPE_0]),

  isPrimaryCarrier: () => isOneOf([roles.ROLE_TYPE_7]),
  isSeniorCarrier: () => isOneOf([roles.ROLE_TYPE_2]),
  isPrimaryBoss: () => isOneOf([roles.ROLE_TYPE_12]),
  isSeniorBoss: () => isOneOf([roles.ROLE_TYPE_10]),
  isPrimaryCys: () => isOneOf([roles.ROLE_TYPE_11]),
  isSeniorCYS: () => isOneOf([roles.ROLE_TYPE_3]),
  isSeniorVip: () => isOneOf(seniorRoles),

  /** A driver who picks for a vehicle owner at the moment; he stays a carrier. */
  relevanceBoss: () => Boolean(Method.getLogin().carrierBossId),
};
