/*
 * Builds the page for two photos of a vehicle, the driver's face with the plate and the vehicle's
 * body with a plate. The mode steers everything: loadPhotos fetches the vehicle, and where needed
 * its photos, by a different way for each case, and vehiclePhotos lays out the cards from the
 * flags of that vehicle. In mode 0 the check is asked to save, while in the other modes a request
 * of its own sends both photos. A retake skips the check and keeps the photos that the audit did
 * not mark.
 */
import {Text} from 'react-native';
import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';
import {Method} from '../../../core/Method';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {colour, look} from '../../widget/look';
import {quiet} from '../../widget/page/exchange';
import {loadAnyway} from '../../widget/page/loadAnyway';
import {openSamples} from '../help/openSamples';
import {CertificateAssets} from '../licence/CertificateAssets';
import type {Licence, Opening, Stored, StoredVehicle} from '../licence/licence';
import type {CheckName, CheckValues} from '../licence/licenceCheck';
import {licencePage} from '../licence/LicencePage';
import {certifiedVehicle, reasonOf, withoutEmpty} from '../licence/stored';
import {EXPIRED, titleIn} from '../licence/validity';
import {ReqQueryMemberVehicleLicense} from '../records/ReqQueryMemberVehicleLicense';
import {ReqVehicleDetails, VehicleDetailsBean} from '../records/ReqVehicleDetails';
import {TrailerChange} from './TrailerChange';

class ReqAddPersonCar extends service(
  'mms-app/vehicle/addPersonCar',
  {vehicleId: text, personCarUrl1: text, personCarUrl2: text},
  ResultData,
) {}

/** The vehicle with what the audit found of its photos. */
class ReqVehicleDetailsForRefuse extends service(
  'mms-app/vehicle/queryPersonCarDetail',
  {userId: () => Method.getLogin().userId, vehicleId: text},
  VehicleDetailsBean,
) {}

/** The photos that the audit marked are taken anew. */
const RETAKE = 3;

/**
 * A value outside these three, an empty one included, counts as not marked, and the photo may be
 * kept.
 */
const isMarked = (audit: string) => ['-1', '1', '3'].includes(audit);

type Audited = Record<'personCarUrl1AuditContent' | 'personCarUrl2AuditContent', string>;

/**
 * Files each audit text under the name of its photo, so that the reason can be shown at the photo
 * it is about.
 */
const findingsOf = ({personCarUrl1AuditContent, personCarUrl2AuditContent}: Audited): CheckValues => ({
  personCarUrl1: reasonOf(personCarUrl1AuditContent),
  personCarUrl2: reasonOf(personCarUrl2AuditContent),
});

/**
 * Gives undefined when the vehicle could not be fetched. Otherwise the vehicle is part of the
 * result in each mode, because the cards need its flags and plates.
 */
const loadPhotos = async ({mode, from, vehicleId, given: opened}: Opening): Promise<Stored | undefined> => {
  if (mode === RETAKE) {
    const vehicle = await loadAnyway(undefined, new ReqVehicleDetailsForRefuse({vehicleId}), {
      refused: 'toast',
    });
    if (!vehicle) return undefined;
    // Names and addresses are paired with their audit results so that one filter decides on both
    // photos. With audit '1' on the first and '2' on the second, the second is kept if it has an
    // address: it goes into values and unasked, and the user is asked for the first alone. A photo
    // without an address is never kept.
    const photos = [
      {name: 'personCarUrl1', url: vehicle.personCarUrl1, audit: vehicle.personCarUrl1RiskAudit},
      {name: 'personCarUrl2', url: vehicle.personCarUrl2, audit: vehicle.personCarUrl2RiskAudit},
    ] as const;
    // The others are sent again as they are.
    const kept = photos.filter(({url, audit}) => url && !isMarked(audit));
    return {
      values: Object.fromEntries(kept.map(({name, url}) => [name, url])),
      // Where none is marked, he may take either of them.
      unasked: kept.length < photos.length ? kept.map(({name}) => name) : [],
      findings: findingsOf(vehicle),
      vehicle,
    };
  }
  // Modes 1 and 2 end here, since 3 has returned above and 0 is falsy. They bring no photos, so
  // the user starts with empty slots.
  if (mode) {
    const vehicle = await loadAnyway(undefined, new ReqQueryMemberVehicleLicense({vehicleId}), quiet);
    return vehicle && {vehicle};
  }
  // Mode 0: a form names its vehicle by id, while elsewhere the vehicle of the certification is
  // meant.
  const vehicle =
    from === 'form'
      ? await loadAnyway(undefined, new ReqVehicleDetails({vehicleId}), {refused: 'toast'})
      : await certifiedVehicle();
  if (!vehicle) return undefined;
  const {personCarUrl1, personCarUrl2} = vehicle;
  // The backup1 given on opening is spread last and replaces the stored one, so the side and plate
  // asked for follow the opener's answer.
  return {
    values: withoutEmpty({personCarUrl1, personCarUrl2}),
    findings: findingsOf(vehicle),
    vehicle: {...vehicle, backup1: opened.backup1},
  };
};

const Hint = ({
  before,
  plate = '',
  what,
  parts,
}: {
  before: string;
  /**
   * Without a plate the sentence simply reads on with nothing in its place.
   */
  plate?: string;
  what: string;
  parts: string;
}) => {
  const marked = {color: colour.waiting};
  return (
    <Text style={look.label}>
      {before}
      <Text style={marked}>{plate}</Text>
      {what}，需要包含<Text style={marked}>{parts}</Text>
    </Text>
  );
};

/** Where the second photo shows a plate. */
const secondPlate = ({plateNumber, trailerPlateNumber, backup1, vehicleFlag}: StoredVehicle) =>
  backup1 !== '1' && vehicleFlag === '2' ? trailerPlateNumber : plateNumber;

/**
 * The vehicle defaults to an empty object, so the page can be laid out before or without a loaded
 * one; it then shows the samples for a vehicle that is not of type '1'.
 */
const vehiclePhotos = (opening: Opening, {vehicle = {}}: Stored): Licence => {
  const {mode, from, vehicleId, given: opened} = opening;
  const isTruck = vehicle.vehicleFlag === '1';
  // Backup1 of '1' asks for the front plate; anything else, a missing value too, asks for the rear
  // one. The value from the opening is used when the vehicle has none, but not when it has an
  // empty text.
  const side = (vehicle.backup1 ?? opened.backup1) === '1' ? '车头车牌' : '车尾车牌';
  // The title also goes into the message for a missing photo, so the second photo's message names
  // the same side as its card.
  const photo = (name: CheckName, title: string, template: string, wrong: string) => ({
    name,
    template,
    wrong,
    missing: `人车合影照片（${title}）不能为空`,
    isToldInDialog: true,
  });
  const secondTitle = `${side}+车身照片`;
  return {
    title: titleIn(mode === RETAKE ? 1 : mode, '车辆认证'),
    kind: 'vehicle photos',
    scope: '10',
    isGuided: mode === 0 && from !== 'form',
    pageId: 'clrz_rchy',
    notice: mode === 2 ? EXPIRED : undefined,
    plateNumber: mode === 2 ? opened.plateNumber : undefined,
    cards: [
      {
        title: '人脸+车牌号照片',
        description: (
          <Hint
            before="请上传本人与认证车辆"
            parts="人脸，车头车牌"
            plate={vehicle.plateNumber}
            what="的合影"
          />
        ),
        onSample: () => openSamples({backup1: vehicle.backup1 ?? '', vehicleFlag: vehicle.vehicleFlag ?? ''}),
        pictures: [
          photo(
            'personCarUrl1',
            '人脸+车牌号照片',
            isTruck ? CertificateAssets.truckWithDriver : 'certification_driver_license_template_diagram_23',
            CertificateAssets.truckWithDriverWrong,
          ),
        ],
      },
      {
        title: secondTitle,
        description: (
          <Hint
            before="请上传认证车辆"
            parts={`${side}，车身`}
            plate={secondPlate(vehicle)}
            what="的车辆照片"
          />
        ),
        pictures: [
          photo(
            'personCarUrl2',
            secondTitle,
            isTruck ? CertificateAssets.truckBody : 'certification_driver_license_template_diagram_24',
            CertificateAssets.truckBodyWrong,
          ),
        ],
      },
    ],
    // The link for a changed trailer appears during a retake of a vehicle with vehicleFlag '2',
    // the flag that also makes secondPlate turn to the trailer's plate.
    footer: page =>
      mode === RETAKE &&
      vehicle.vehicleFlag === '2' && (
        <TrailerChange
          page={page}
          vehicleId={vehicleId}
          onOpened={() => {
            // This page has to close first, so that the pop after it meets the screen beneath.
            page._goBack();
            // The screen beneath asks for the photos of the old trailer.
            RouterUtils.skipPop();
          }}
        />
      ),
    load: () => loadPhotos(opening),
    check:
      mode === RETAKE
        ? undefined
        : body => ({type: '11', isNeedSave: mode === 0 ? '1' : '0', vehicleId, ...body}),
    // In mode 0 the check has already carried isNeedSave '1', so there is nothing left to send.
    // Otherwise both photos go out together, and a kept one travels unchanged beside the new one.
    save: ({personCarUrl1, personCarUrl2}) =>
      mode === 0 ? undefined : new ReqAddPersonCar({vehicleId, personCarUrl1, personCarUrl2}),
  };
};

/** The driver with his vehicle. */
export const PersonPhotoGroupPage = licencePage(vehiclePhotos);
