import {http} from '../../../core/http/http';
import {optional, service, text} from '../../../core/http/service';
import {UserType} from '../login/UserType';
import {EAgreementType} from './EAgreementType';

/** One agreement. */
export class ContentIds {
  contentId?: string;
  contentDescAlias = '';
  /** Its page, with or without the service base url. */
  url?: string;
  /** The node it belongs to. Only what has one can be shown and hidden by `AgreementHandle`. */
  nodename?: string;
  hookShow = true;
  /** What a tap does in place of opening the page. */
  onPress?: () => void;
}

/** The agreements of one kind for one role. */
export class Integrity {
  nodename = '';
  url = '';
  /** One of `treatyUsers`. */
  userType = '';
  contentIds?: ContentIds[];

  static nested = {contentIds: [ContentIds]};
}

export const treatyUsers = {carrier: '700007', boss: '700008', enterprise: '700009'};

const treatyUser = () => {
  if (UserType.isCarrier()) return treatyUsers.carrier;
  if (UserType.isBoss()) return treatyUsers.boss;
  return UserType.isCys() ? treatyUsers.enterprise : undefined;
};

/** All agreements of the platform for the user's role. The reply is a list, so it never counts as `isSuccess()`. */
export class ReqQueryPlateFormTreatyList4App extends service(
  'mms-app/plateFormTreaty/queryPlateFormTreatyList4App',
  {platform: '700001', businessFormat: '700004', userTypeAlias: optional(text)},
  Integrity,
) {
  constructor() {
    super({userTypeAlias: treatyUser()});
  }
}

/** They belong to services that the user has yet to take. */
const hiddenAtFirst: string[] = [EAgreementType.INSURANCE, EAgreementType.PERSONAL, EAgreementType.FREIGHT];

/** The agreements of the wanted nodes, in the order of the list. */
export const agreementsOf = (nodes: Integrity[], keys: readonly string[], userType?: string): ContentIds[] =>
  nodes
    .filter(node => keys.includes(node.nodename))
    .filter(node => !userType || node.userType === userType)
    .flatMap(({nodename, url, contentIds}) =>
      (contentIds ?? []).map(agreement => ({
        ...agreement,
        hookShow: !hiddenAtFirst.includes(nodename),
        nodename,
        url: `${http.url()}${url}?contentId=${agreement.contentId}`,
      })),
    );
