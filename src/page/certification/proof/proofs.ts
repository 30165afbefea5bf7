import type {CheckName, CheckValues} from '../licence/licenceCheck';
import type {LicenseList} from '../records/LicenseList';

export interface Proof {
  /** Under this name a check sends its pictures. */
  name: CheckName;
  title: string;
  max: number;
  /** What it must show. */
  help?: string;
}

/** Whom the proofs are about. */
type Holder = '车老板' | '司机';

const SEALED = '若为公司出具的材料需加盖公章，若为个人出具的材料需签字并按手印';

const contents = (holder: Holder) =>
  `车辆的车架号、车牌号、发动机号，${holder}姓名及身份证号，双方权利义务等信息，${SEALED}`;

export const proofs = (holder: Holder) =>
  ({
    affiliation: {
      name: 'proofPictureUrl',
      title: '挂靠证明',
      max: 5,
      help: `证明中必须包括挂靠日期起止、${contents(holder)}；`,
    },
    purchase: {
      name: 'carPurchaseProofPictureUrl',
      title: '购车证明',
      max: 5,
      help: `${holder}购车合同（如：购车贷款合同、买卖合同、融资租赁合同、售后回租合同），合同中必须包括日期、${contents(holder)}；`,
    },
    payment: {
      name: 'paymentProofPictureUrl',
      title: '支付证明',
      max: 10,
      help:
        `${holder}支付全款的转账记录，或首付款及至少最近连续三个月分期款的转账记录；\n` +
        '自行驶证发证日期起算，购车不满三个月的，需提供首付款及发证日期以来的分期款转账记录。',
    },
    lease: {
      name: 'leaseProofPictureUrl',
      title: '租赁证明',
      max: 5,
      help: `证明中必须包括租赁起止日期、${contents(holder)}。`,
    },
    rent: {
      name: 'paymentProofPictureUrl',
      title: '支付证明',
      max: 10,
      help:
        '自合同约定的租赁开始日期起，租赁期内连续三个月的租金支付记录或发票；' +
        '租赁期不满三个月的，需提供租赁期内连续的租金支付证明。',
    },
    commitment: {name: 'commitmentProofPictureUrl', title: '承诺函', max: 5},
    kinship: {name: 'domesticRelationUrl', title: '亲属关系证明', max: 5},
  }) satisfies Record<string, Proof>;

/** Why a driver may use a vehicle that is not his own. */
export const relations = {affiliation: '1', lease: '2', selfOperated: '4'} as const;

export const relationNames: Record<string, string> = {'1': '挂靠关系', '2': '租赁关系', '4': '自主经营'};

/** "3", a purchase, counts as an affiliation here, and so does whatever else is stored. */
export const relationOf = (stored?: string | null) =>
  stored === relations.lease || stored === relations.selfOperated ? stored : relations.affiliation;

/** The proofs that a driver has to give for a vehicle that is not his own. */
export const proofsOfRelation = (relation: string, rentHelp?: string): Proof[] => {
  const {affiliation, purchase, payment, lease, rent, commitment} = proofs('司机');
  if (relation === relations.lease) return [lease, rentHelp ? {...rent, help: rentHelp} : rent];
  if (relation === relations.selfOperated) return [commitment];
  return [affiliation, purchase, payment];
};

/** The pictures of all proofs as a record has them, which names the first one in its own way. */
export const storedProofs = (
  proofPictureUrl: string,
  {
    carPurchaseProofPictureUrl,
    paymentProofPictureUrl,
    leaseProofPictureUrl,
    commitmentProofPictureUrl,
    domesticRelationUrl,
  }: CheckValues,
) => ({
  proofPictureUrl,
  carPurchaseProofPictureUrl,
  paymentProofPictureUrl,
  leaseProofPictureUrl,
  commitmentProofPictureUrl,
  domesticRelationUrl,
});

export const listedProofs = (item: LicenseList) => ({
  proofPictureUrl: item.urlList,
  carPurchaseProofPictureUrl: item.carPurchaseProofPictureList,
  paymentProofPictureUrl: item.paymentProofPictureList,
  leaseProofPictureUrl: item.leaseProofPictureList,
  commitmentProofPictureUrl: item.commitmentProofPictureList,
  domesticRelationUrl: item.domesticRelationUrlList,
});

/** The pictures of a stored proof. Records have them as a list or joined by ",". */
export const toImageList = (stored?: string | string[] | null) =>
  [stored ?? []]
    .flat()
    .flatMap(text => text.split(','))
    .map(address => address.trim())
    .filter(Boolean);
