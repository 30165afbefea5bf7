/*
 * Describes the page of a road transport permit, which one form serves for showing, first upload,
 * update and renewal. `businessPermit` turns the opening and the stored data into title, card,
 * check and save, and `licencePage` makes a page of it. `loadPermit` chooses by mode and origin
 * between a vehicle record, the address handed over and a request. The state that it returns
 * decides part of the title. `save` picks its request by the same mode and origin, so the two have
 * to change together.
 */
import {Text} from 'react-native';
import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {UserType} from '../../common/login/UserType';
import {colour, look} from '../../widget/look';
import {loadAnyway} from '../../widget/page/loadAnyway';
import type {Licence, Opening, Stored} from '../licence/licence';
import {licencePage} from '../licence/LicencePage';
import {ReqUpdateMemberLicense, ReqUploadExpireDateLicense} from '../licence/licenceRequests';
import {certifiedVehicle, pendingVehicle, storedLicence, withoutEmpty} from '../licence/stored';
import {EXPIRED, UPDATABLE} from '../licence/validity';
import {mayUpdatePermit} from './mayUpdatePermit';

class RspQueryTransportPermissionLicenseDetail extends ResultData {
  /** "2", "4" and "6": what is stored has to be replaced. */
  licenseState = '';
  /**
   * Handed on as the reason only in the states that call for a new picture.
   */
  transportPermissionAuditContent = '';
  transportPermissionLicenseUrl = '';
}

class ReqQueryTransportPermissionLicenseDetail extends service(
  'mms-app/vehicle/queryTransportPermissionLicenseDetail',
  {vehicleId: text},
  RspQueryTransportPermissionLicenseDetail,
) {}

class ReqAddTransportPermissionLicense extends service(
  'mms-app/vehicle/addTransportPermissionLicense',
  {
    // Comes from the login, so `save` passes just the picture and the vehicle.
    memberName: () => Method.getLogin().memberName,
    transportPermissionLicenseUrl: text,
    vehicleId: text,
  },
  ResultData,
) {}

/** The permit of an enterprise itself. The others belong to one of its vehicles. */
const OWN = '400002';

/** An enterprise updates and renews its own permit under these modes. */
const UPDATE = 4;
/**
 * Mode 2 renews as well, but only this one shows `EXPIRED` and goes without a check.
 */
const RENEWAL = 5;

/**
 * The first match wins, so the order counts: state "2" or "6" beats the origin, and the origin
 * beats the mode. Mode 1 from the list gives '道路运输经营许可证' for the enterprise's own permit, but
 * '证件更新上传' for another.
 */
const titleOf = ({mode, from}: Opening, {state}: Stored, isLookedAt: boolean) => {
  if (state === '2' || state === '6') return '道路运输经营许可证完善资料';
  if (from !== 'list') return '车辆认证';
  if (isLookedAt) return '道路运输经营许可证';
  if (mode === 1 || mode === UPDATE) return '证件更新上传';
  return mode === 2 || mode === RENEWAL ? '证件过期上传' : '身份认证';
};

/**
 * A renewal needs no hint, as the page has its notice. Modes other than `UPDATE` and `RENEWAL` ask
 * for a permit in the right name.
 */
const Hint = ({mode}: {mode: number}) => {
  if (mode === RENEWAL || (mode === UPDATE && UserType.isCys())) return null;
  if (mode === UPDATE) {
    return <Text style={look.label}>{UPDATABLE}</Text>;
  }
  const marked = {color: colour.waiting};
  return (
    <Text style={look.label}>
      要求上传与<Text style={marked}>业户名称</Text>一致的<Text style={marked}>道路运输经营许可证</Text>
      ，请确认无误后再上传。
    </Text>
  );
};

const loadPermit = async ({mode, from, vehicleId, given: opened}: Opening, isLookedAt: boolean) => {
  // Below mode 2 a page opened outside the list takes its picture from the vehicle record. Without
  // a record the empty result is passed on as it is.
  if (from !== 'list' && mode < 2) {
    const vehicle = from === 'form' ? await pendingVehicle() : await certifiedVehicle();
    return (
      vehicle && {
        values: withoutEmpty({transportPermissionLicenseUrl: vehicle.transportPermissionLicenseUrl}),
      }
    );
  }
  // The opener has handed over the address, so no request is needed.
  if (isLookedAt) return {values: withoutEmpty({transportPermissionLicenseUrl: opened.url})};
  // These modes want a new picture, so the old one is left out and only the reason is given.
  if (mode === 2 || mode === UPDATE || mode === RENEWAL) {
    const detail = await storedLicence(vehicleId, opened.licenseType ?? '');
    return detail && {reason: detail.licenseReason};
  }
  const detail = await loadAnyway(undefined, new ReqQueryTransportPermissionLicenseDetail({vehicleId}), {
    refused: 'toast',
  });
  if (!detail) return undefined;
  const {licenseState: state, transportPermissionAuditContent, transportPermissionLicenseUrl} = detail;
  // State "4" also drops the picture, though `titleOf` has no title of its own for it.
  return ['2', '4', '6'].includes(state)
    ? {state, reason: transportPermissionAuditContent}
    : {state, values: withoutEmpty({transportPermissionLicenseUrl})};
};

const businessPermit = (opening: Opening, stored: Stored): Licence => {
  const {mode, from, vehicleId, given: opened} = opening;
  // Mode 1 with type "400002" only shows the permit: no submit button, a locked card, and a link
  // to update it.
  const isLookedAt = mode === 1 && opened.licenseType === OWN;
  return {
    title: titleOf(opening, stored, isLookedAt),
    kind: opened.licenseType || '200012',
    scope: '9',
    pageId: 'clrz_dlysjyxkz',
    notice: mode === RENEWAL ? EXPIRED : undefined,
    button: isLookedAt ? null : '确认提交',
    right: isLookedAt
      ? {
          text: '自主更新',
          // Opens the page again under `UPDATE`. As the mode is then 4, `isLookedAt` is false and
          // the card takes a picture.
          onPress: async () => {
            if (!(await mayUpdatePermit())) return;
            openPage('ExpiredTransportBusinessUpdatePage', {mode: UPDATE, status: opened.status});
          },
        }
      : undefined,
    cards: [
      {
        title: '道路运输经营许可证',
        description: !isLookedAt && <Hint mode={mode} />,
        isLocked: () => isLookedAt,
        pictures: [
          {
            name: 'transportPermissionLicenseUrl',
            template: 'certification_driver_license_template_diagram_9',
            size: {width: 345, height: 210},
            missing: '请上传道路运输经营许可证',
          },
        ],
      },
    ],
    load: () => loadPermit(opening, isLookedAt),
    check:
      mode === RENEWAL
        ? undefined
        : body => ({type: '8', isNeedSave: from === 'list' ? '0' : '1', vehicleId, ...body}),
    // `UPDATE` comes before the test of the origin and names the type itself, because the link
    // above passes no `licenseType`. Outside the list there is no request here; the check goes out
    // with `isNeedSave` "1" instead.
    save: ({transportPermissionLicenseUrl: picUrl}) => {
      if (mode === UPDATE) return new ReqUpdateMemberLicense({picUrlList: [{picUrl, type: OWN}]});
      if (from !== 'list') return undefined;
      if (mode === 2 || mode === RENEWAL) {
        const picUrlList = [{picUrl, type: opened.licenseType}];
        return new ReqUploadExpireDateLicense({picUrlList, targetId: vehicleId});
      }
      return new ReqAddTransportPermissionLicense({transportPermissionLicenseUrl: picUrl, vehicleId});
    },
    done: from === 'list' ? undefined : '上传道路运输经营许可证成功',
    leavesAll: mode === UPDATE,
  };
};

/** The permit to carry goods by road, of a vehicle or of an enterprise. */
export const ExpiredTransportBusinessUpdatePage = licencePage(businessPermit);
