/*
 * Turns the table of treaties into the list the app reads, one entry per node. The request's
 * userTypeAlias goes into the content ids and the user type, except that the shipment node reports
 * the carrier.
 */
import type {Replies} from '../../reply';

/** For a shipment every user agrees as a carrier, whatever his role. */
const SHIP = 700017;
/**
 * Also stands in when the request names no userTypeAlias.
 */
const CARRIER = 700007;

const treaties = [
  {node: SHIP, names: ['货物运输协议', '承运人安全运输承诺书']},
  {node: 700018, names: ['运费预付服务协议']},
  {node: 700019, names: ['货物安全保障服务协议', '货物安全保障理赔须知']},
  {node: 700020, names: ['能源消费服务协议']},
  {node: 700021, names: ['平台用户服务协议', '隐私政策']},
  {node: 700022, names: ['信用服务协议']},
  {node: 700023, names: ['货主指定运输要求']},
  {node: 700026, names: ['人身安全保障服务协议']},
  {node: 700042, names: ['运费保障服务协议']},
  {node: 700043, names: ['代开发票服务协议']},
  {node: 700046, names: ['订金服务协议']},
  {node: 700048, names: ['技术服务协议']},
];

/**
 * Node 700019 with alias 700007 gives the contentIds 70001970000701 and 70001970000702, so
 * reordering the names changes their ids.
 */
export const agreementReplies = (): Replies => ({
  'mms-app/plateFormTreaty/queryPlateFormTreatyList4App': ({userTypeAlias = CARRIER}) =>
    treaties.map(({node, names}) => ({
      nodename: node,
      userType: node === SHIP ? CARRIER : Number(userTypeAlias),
      url: 'form_h5/agreement/index.html',
      contentIds: names.map((name, position) => ({
        contentId: `${node}${userTypeAlias}0${position + 1}`,
        contentDescAlias: `《${name}》`,
      })),
    })),
});
