/*
 * Lists the licences of one vehicle under a head with its plate and status. One reply fills both:
 * the vehicle goes into the state and its licences become the rows. A press reads the owner flag
 * back from that state and leads to a preview, an update screen or, for a driver's proofs, a
 * dialog that explains what is needed. The refresh event loads the list again, and the head with
 * it.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Constant} from '../../../core/Constant';
import {openPage} from '../../../core/navigation/openPage';
import {UserType} from '../../common/login/UserType';
import {UIFlatListView} from '../../widget/list/UIFlatListView';
import {colour, look} from '../../widget/look';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {PageFrame} from '../../widget/page/PageFrame';
import {UIImage} from '../../widget/picture/UIImage';
import {asPage} from './asPage';
import {CertificateHead} from './CertificateHead';
import {LicenceRow, licenceState} from './LicenceRow';
import type {ScreenData} from '../../../core/navigation/ScreenName';
import {showMaterialTipDialog} from '../proof/materialTip';
import type {LicenseList} from '../records/LicenseList';
import {
  ReqQueryMemberVehicleLicense,
  ResQueryMemberVehicleLicense,
} from '../records/ReqQueryMemberVehicleLicense';
import {hasSelfUpdateRecord, skipCarCertificateUpdate, skipSelfUpdateProofPhotoPage} from './licenceRouting';

/**
 * Statuses outside these three get the badge ic_tag_yc, which render falls back to.
 */
const badges: Record<string, string> = {'0': 'ic_tag_zc', '1': 'ic_tag_bf', '2': 'ic_tag_dj'};
/**
 * State '2' has no words here, so such a proof shows no mark although it counts as a self-update
 * record.
 */
const marks: Record<string, string> = {'1': '自主更新审核中', '3': '自主更新审核不通过'};

/** The proofs of a driver that he may use his vehicle. */
const isProof = ({licenseCode}: LicenseList) => UserType.isCarrier() && licenseCode === '213';

/**
 * Adds this screen's parameters to the shared interface by declaration merging, so openPage can
 * check them.
 */
declare module '../../../core/navigation/ScreenName' {
  interface ScreenData {
    VehicleIdCardManagerPage: {vehicleId?: string};
  }
}

/** The licences of one vehicle. */
export class VehicleIdCardManagerPage extends BaseCommPage<{vehicle?: ResQueryMemberVehicleLicense}> {
  params = this.getParams<ScreenData['VehicleIdCardManagerPage']>();
  /**
   * Empty until the first successful answer; the head is not drawn before that.
   */
  state: {vehicle?: ResQueryMemberVehicleLicense} = {};

  /**
   * Fetches the vehicle and hands its licences to the list. On failure the list gets no rows, and
   * the vehicle of an earlier answer stays in the head.
   */
  private load = async () => {
    const reply = await new ReqQueryMemberVehicleLicense({vehicleId: this.params.vehicleId ?? ''}).request();
    if (!reply.isSuccess()) return asPage<object, LicenseList>(reply);
    // The whole reply is kept because open and preview need ownFlag, backup1 and vehicleFlag
    // later. The answer may come after the page has been left, so this is checked first.
    if (this.isUIWorking()) this.setState({vehicle: reply.data});
    return asPage(reply, reply.data.licenseList);
  };

  /**
   * Decides where a press leads. Ordinary licences depend on the status alone, apart from code
   * '204'; proofs of a carrier are first asked for a self-update record.
   */
  private open = (record: LicenseList) => {
    const {licenseCode, licenseStatus} = record;
    // Without a loaded vehicle ownFlag is undefined, which the routing functions accept.
    const {ownFlag} = this.state.vehicle ?? {};
    const status = String(licenseStatus);
    // For a user who is not a carrier, code '213' is handled like an ordinary licence.
    if (!isProof(record)) {
      // Code '204' in status '6' is looked at first, whereas '202' in status '6' goes straight to
      // its update. The code has to match the one renderLicence gives to licenceState.
      if (status === '0' || (status === '6' && licenseCode === '204')) this.preview(record);
      else skipCarCertificateUpdate(record, ownFlag);
    } else if (hasSelfUpdateRecord(record)) {
      // Asked before the status, because a self-update record can itself have status '0' or '7'
      // and would otherwise end in the next branch.
      skipSelfUpdateProofPhotoPage(record, ownFlag);
    } else if (status === '7' || status === '0') {
      // Status '7' leads on to the host's screen for additional material, and '0' to
      // CarProofMaterial.
      skipCarCertificateUpdate(record, ownFlag);
    } else {
      // In the remaining states, such as '2', the driver reads which proofs are wanted before he
      // can go on.
      void showMaterialTipDialog(this, record, ownFlag);
    }
  };

  private preview(record: LicenseList) {
    const {urlList, licenseName: label, licenseCode, licenseStatus, licensePlateNumber} = record;
    if (licenseCode === '210') {
      // Returns without a callback, so this preview offers no way to an update.
      openPage('ProofMaterialsPreViewPage', {urlList, label, licensePlateNumber});
      return;
    }
    // These two choose the headings over the pictures: backup1 names the plate for code '209',
    // vehicleFlag the kind of truck for '212'.
    const {backup1, vehicleFlag} = this.state.vehicle ?? {};
    openPage(
      'CertificateMaterialsPreViewPage',
      {urlList, label, licenseCode, licenseStatus, licensePlateNumber, backup1, vehicleFlag},
      {callBack: () => skipCarCertificateUpdate(record, this.state.vehicle?.ownFlag)},
    );
  }

  /**
   * Mark and prompt belong to the proofs of a carrier. A selfUpdateState that is absent or unknown
   * finds no entry in marks and shows nothing.
   */
  private renderLicence = (record: LicenseList) => (
    <LicenceRow
      icon="ic_cyzgz"
      mark={isProof(record) ? marks[record.selfUpdateState ?? ''] : undefined}
      state={licenceState(record, ['204'])}
      subtitle={record.licensePlateNumber}
      title={record.licenseName}
      onPress={() => this.open(record)}
    >
      {isProof(record) && record.proofPicturePrompt ? (
        <Text style={styles.prompt}>{record.proofPicturePrompt}</Text>
      ) : null}
    </LicenceRow>
  );

  render() {
    // Head and list share one request, so the head appears when the list's first answer arrives.
    const {vehicle} = this.state;
    return (
      <PageFrame head={<CertificateHead />} page={this}>
        {vehicle && (
          <View style={styles.head}>
            <Text style={look.heading}>{vehicle.plateNumber}</Text>
            {vehicle.isRefrigeratedTruck === '1' && <Text style={look.tag}>冷藏车</Text>}
            <UIImage source={badges[vehicle.status] ?? 'ic_tag_yc'} style={styles.badge} />
          </View>
        )}
        <UIFlatListView
          load={this.load}
          reloadOn={Constant.event_certification_refresh}
          renderItemView={this.renderLicence}
        />
      </PageFrame>
    );
  }
}

const styles = StyleSheet.create({
  head: {flexDirection: 'row', alignItems: 'center', gap: 10, padding: 14, backgroundColor: colour.card},
  badge: {width: 48, height: 20},
  prompt: {paddingHorizontal: 14, paddingBottom: 14, fontSize: 12, color: colour.refused},
});
