/*
 * Describes the page for the front and back pictures of a temporary plate. `loadPlate` takes
 * stored pictures and findings from the vehicle's details or from the certified vehicle, depending
 * on where the page was opened. The check asks for saving unless it is a renewal, and only a
 * renewal gets a request from `save`.
 */
import {quiet} from '../../widget/page/exchange';
import {loadAnyway} from '../../widget/page/loadAnyway';
import {CertificateAssets} from '../licence/CertificateAssets';
import type {Licence, Opening, Stored} from '../licence/licence';
import {licencePage} from '../licence/LicencePage';
import {ReqUploadExpireDateLicense} from '../licence/licenceRequests';
import {certifiedVehicle, reasonOf, withoutEmpty} from '../licence/stored';
import {EXPIRED, titleIn} from '../licence/validity';
import {ReqVehicleDetails} from '../records/ReqVehicleDetails';
import {TrailerChange} from './TrailerChange';

/**
 * Both sources yield the same two value names, but the findings have other names in each record,
 * so the branches cannot share them.
 */
const loadPlate = async ({mode, from, vehicleId}: Opening): Promise<Stored | undefined> => {
  if (from === 'form') {
    // `refused` stands after the spread, so that 'toast' holds whatever `quiet` says of it.
    const vehicle = await loadAnyway(undefined, new ReqVehicleDetails({vehicleId}), {
      ...quiet,
      refused: 'toast',
    });
    if (!vehicle) return undefined;
    const {overloadPlateFrontUrl, overloadPlateBackUrl} = vehicle;
    return {
      values: withoutEmpty({overloadPlateFrontUrl, overloadPlateBackUrl}),
      findings: {
        overloadPlateFrontUrl: reasonOf(vehicle.overloadPlateFrontAuditText),
        overloadPlateBackUrl: reasonOf(vehicle.overloadPlateBackAuditText),
      },
    };
  }
  const vehicle = await certifiedVehicle();
  // From the list any vehicle may have been chosen.
  if (!vehicle) return undefined;
  // The pictures of another vehicle must not appear here: with "7" certified and "9" chosen the
  // page starts empty. `{}` means nothing stored, unlike undefined for a missing record. If either
  // id is empty, the certified vehicle is taken.
  if (vehicleId && vehicle.vehicleId && vehicle.vehicleId !== vehicleId) return {};
  const {overloadPlateFrontUrl, overloadPlateBackUrl} = vehicle;
  // A renewal wants new pictures, so the old ones are left out, but their findings are still
  // given.
  return {
    values: mode === 2 ? {} : withoutEmpty({overloadPlateFrontUrl, overloadPlateBackUrl}),
    findings: {
      overloadPlateFrontUrl: reasonOf(vehicle.overloadFrontRiskAuditContent),
      overloadPlateBackUrl: reasonOf(vehicle.overloadBackRiskAuditContent),
    },
  };
};

const temporaryPlate = (opening: Opening): Licence => {
  const {mode, from, vehicleId, given: opened} = opening;
  const isRenewal = mode === 2;
  return {
    title: titleIn(mode, '车辆认证'),
    kind: 'temporary plate',
    scope: '8',
    isGuided: from !== 'form',
    pageId: 'clrz_cxlp',
    notice: isRenewal ? EXPIRED : undefined,
    plateNumber: isRenewal ? opened.plateNumber : undefined,
    cards: [
      {
        title: '超限临牌',
        pictures: [
          {
            name: 'overloadPlateFrontUrl',
            template: 'certification_driver_license_template_diagram_13',
            wrong: CertificateAssets.temporaryPlateFrontWrong,
            missing: '临时牌照正面不能为空',
            isToldInDialog: true,
          },
          {
            name: 'overloadPlateBackUrl',
            template: 'certification_driver_license_template_diagram_12',
            wrong: CertificateAssets.temporaryPlateBackWrong,
            missing: '临时牌照反面不能为空',
            isToldInDialog: true,
          },
        ],
      },
    ],
    // Without a flag the vehicle counts as 2, with trailer; "1" hides the link. Once the host's
    // screen has opened, this page closes.
    footer: page =>
      isRenewal &&
      Number(opened.vehicleFlag ?? 2) === 2 && (
        <TrailerChange page={page} vehicleId={vehicleId} onOpened={() => page._goBack()} />
      ),
    load: () => loadPlate(opening),
    // `backup1` "1" says that the vehicle has a temporary plate.
    check: body => ({type: '10', isNeedSave: isRenewal ? '0' : '1', vehicleId, backup1: '1', ...body}),
    // Both pictures go into one entry, front first, joined by a comma: "a.jpg,b.jpg".
    save: ({overloadPlateFrontUrl, overloadPlateBackUrl}) =>
      isRenewal
        ? new ReqUploadExpireDateLicense({
            picUrlList: [
              {picUrl: [overloadPlateFrontUrl, overloadPlateBackUrl].join(','), type: opened.licenseType},
            ],
            targetId: vehicleId,
          })
        : undefined,
  };
};

/** The temporary plate of a trailer. */
export const ProCardPage = licencePage(temporaryPlate);
