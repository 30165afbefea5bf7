/*
 * Maps route names to the screens where drivers, vehicle owners and logistics companies prove who
 * they are and what they drive. The entries cover vehicle and driver documents, proof of ownership
 * or kinship, forms for adding vehicles, and identity checks with their success and failure
 * screens. Every entry has the same three parts, and its component function hands back an imported
 * page on request. Several imports come from one module that exports sibling pages, so changing
 * such a module can affect more than one route. Which screen follows which is decided outside the
 * table.
 */
import type {RouteEntry} from '../../core/navigation/RouteEntry';
import {CysExpiredCertificateUpdateActivity} from '../../page/certification/member/CysExpiredCertificateUpdateActivity';
import {DriverLicenseAuthPage} from '../../page/certification/member/driverLicence';
import {DriverEmploymentRiskPage} from '../../page/certification/member/employmentRisk';
import {QualificationCertificatePage} from '../../page/certification/member/qualificationCertificate';
import {ExpiredTransportBusinessUpdatePage} from '../../page/certification/vehicle/businessPermit';
import {
  DrivingGuaLicensePage,
  DrivingHeadLicensePage,
  DrivingLicensePage,
} from '../../page/certification/vehicle/drivingLicence';
import {ProCardPage} from '../../page/certification/vehicle/temporaryPlate';
import {
  ExpiredTransportColdUpdatePage,
  ExpiredTransportUpdatePage,
} from '../../page/certification/vehicle/transportCertificate';
import {PersonPhotoGroupPage} from '../../page/certification/vehicle/vehiclePhotos';
import {CyrAuthAllPage} from '../../page/certification/identity/driver/CyrAuthAllPage';
import {
  CertificationAuthenticationPage,
  CertificationAuthenticationPageV1,
} from '../../page/certification/identity/identityPages';
import {
  CertificationSubmitSuccessPage,
  FaceRecognitionFailurePage,
  LoginFaceRecognitionFailureElectorPage,
} from '../../page/certification/identity/outcomes';
import {CertificationAuthenticationNoPassPage} from '../../page/certification/identity/rejectedIdentity';
import {CertificateManagerPage} from '../../page/certification/list/CertificateManagerPage';
import {
  CertificateMaterialsPreViewPage,
  ProofMaterialsPreViewPage,
} from '../../page/certification/list/previews';
import {VehicleIdCardManagerPage} from '../../page/certification/list/VehicleIdCardManagerPage';
import {QueryElectronicDriverPage} from '../../page/certification/member/QueryElectronicDriverPage';
import {AddVehicleCertificationData} from '../../page/certification/proof/AddVehicleCertificationData';
import {CarProofMaterial} from '../../page/certification/proof/CarProofMaterial';
import {KinShipCertPage} from '../../page/certification/proof/KinShipCertPage';
import {KindredMaterialsPage, ProofMaterialsPage} from '../../page/certification/proof/ownership';
import {SelfUpdateProofPhotoPage} from '../../page/certification/proof/SelfUpdateProofPhotoPage';
import {BossCarAddPage} from '../../page/certification/vehicleForm/BossCarAddPage';
import {ColdTruckAddCarPage} from '../../page/certification/vehicleForm/cold/ColdTruckAddCarPage';
import {RefrigeratorInfoPage} from '../../page/certification/vehicleForm/cold/RefrigeratorInfoPage';
import {CyrAuthCarPage} from '../../page/certification/vehicleForm/CyrAuthCarPage';
import {CyrCarAddPage} from '../../page/certification/vehicleForm/CyrCarAddPage';
import {CysCarAddPage} from '../../page/certification/vehicleForm/CysCarAddPage';
import {ImagePreViewPage} from '../../page/widget/picture/ImagePreViewPage';

/**
 * Each name in this array repeats the identifier of its component, and the names are unique.
 * Titles are not: 身份认证 appears twice, so only the name identifies an entry. The first entry is the
 * general image preview, imported from the widget folder and not from the certification pages.
 */
export const certification: RouteEntry[] = [
  {title: '图片预览页', name: 'ImagePreViewPage', component: () => ImagePreViewPage},
  {title: '普通货车行驶证', name: 'DrivingLicensePage', component: () => DrivingLicensePage},
  {title: '牵引车/车头行驶证', name: 'DrivingHeadLicensePage', component: () => DrivingHeadLicensePage},
  {title: '挂车/车身行驶证', name: 'DrivingGuaLicensePage', component: () => DrivingGuaLicensePage},
  {
    title: '路运营运输许可证上传',
    name: 'ExpiredTransportUpdatePage',
    // This title and that of ExpiredTransportBusinessUpdatePage differ only by the two characters
    // 经营. This one is the transport certificate and the other is the business permit, and they
    // come from different modules.
    component: () => ExpiredTransportUpdatePage,
  },
  {
    title: '冷运挂车车身道路运输证',
    name: 'ExpiredTransportColdUpdatePage',
    // Shares the transportCertificate module with ExpiredTransportUpdatePage but has its own
    // route, since the title limits it to the trailer body in cold transport.
    component: () => ExpiredTransportColdUpdatePage,
  },
  {
    title: '路运营运输经营许可证上传',
    name: 'ExpiredTransportBusinessUpdatePage',
    // The operator's permit, not the certificate of a single vehicle, which is why it is imported
    // from businessPermit.
    component: () => ExpiredTransportBusinessUpdatePage,
  },
  {title: '临时车牌上传-更新-过期', name: 'ProCardPage', component: () => ProCardPage},
  {title: '人车合影上传-更新-过期', name: 'PersonPhotoGroupPage', component: () => PersonPhotoGroupPage},
  {
    title: '从业资格证上传-更新-过期',
    name: 'QualificationCertificatePage',
    // One route serves first upload, update and expiry, as the title lists. The entry has no field
    // for the mode, so the page has to learn which case applies in some other way. ProCardPage and
    // PersonPhotoGroupPage have the same three-part title.
    component: () => QualificationCertificatePage,
  },
  {
    title: '司机从业资格证风险页面',
    name: 'DriverEmploymentRiskPage',
    // Concerns the risk around a driver's qualification certificate, whereas
    // QualificationCertificatePage is where the certificate is uploaded. Keep the two names
    // distinct when linking to them.
    component: () => DriverEmploymentRiskPage,
  },
  {title: '驾驶证认证页', name: 'DriverLicenseAuthPage', component: () => DriverLicenseAuthPage},
  {title: '证件管理页', name: 'CertificateManagerPage', component: () => CertificateManagerPage},
  {title: '车辆证件管理页', name: 'VehicleIdCardManagerPage', component: () => VehicleIdCardManagerPage},
  {
    title: '证件材料预览页',
    name: 'CertificateMaterialsPreViewPage',
    // Previews certificates, while ProofMaterialsPreViewPage previews supporting proof. Both come
    // from the previews module, so a change there touches both routes.
    component: () => CertificateMaterialsPreViewPage,
  },
  {title: '证明材料预览页', name: 'ProofMaterialsPreViewPage', component: () => ProofMaterialsPreViewPage},
  {title: '查询电子驾驶证页', name: 'QueryElectronicDriverPage', component: () => QueryElectronicDriverPage},
  {title: '证明材料', name: 'ProofMaterialsPage', component: () => ProofMaterialsPage},
  {title: '亲属关系证明', name: 'KindredMaterialsPage', component: () => KindredMaterialsPage},
  {title: '关系证明', name: 'KinShipCertPage', component: () => KinShipCertPage},
  {
    title: '添加车辆认证资料',
    name: 'AddVehicleCertificationData',
    // The name has no Page suffix, and neither does CarProofMaterial. Names are plain strings used
    // exactly as written, so a suffix must not be assumed when navigating to them.
    component: () => AddVehicleCertificationData,
  },
  {title: '车辆证明材料上传', name: 'CarProofMaterial', component: () => CarProofMaterial},
  {title: '证明材料照片', name: 'SelfUpdateProofPhotoPage', component: () => SelfUpdateProofPhotoPage},
  {title: '个体司机添加车辆', name: 'CyrCarAddPage', component: () => CyrCarAddPage},
  {title: '个体司机车辆认证', name: 'CyrAuthCarPage', component: () => CyrAuthCarPage},
  {title: '物流企业添加车辆', name: 'CysCarAddPage', component: () => CysCarAddPage},
  {title: '车老板添加车辆', name: 'BossCarAddPage', component: () => BossCarAddPage},
  {title: '冷机信息', name: 'RefrigeratorInfoPage', component: () => RefrigeratorInfoPage},
  {title: '冷藏车添加车辆', name: 'ColdTruckAddCarPage', component: () => ColdTruckAddCarPage},
  {
    title: '身份认证',
    name: 'CertificationAuthenticationPage',
    // Has the same title as the V1 entry that follows. A search by title would match both; a
    // search by name matches one.
    component: () => CertificationAuthenticationPage,
  },
  {
    title: '身份认证',
    name: 'CertificationAuthenticationPageV1',
    // V1 is part of the route name, not a setting. Both identity pages stay registered side by
    // side, and the caller decides between them by the name it uses.
    component: () => CertificationAuthenticationPageV1,
  },
  {
    title: '身份认证-驳回',
    name: 'CertificationAuthenticationNoPassPage',
    // The rejected case is a route of its own and not a state of the identity page, so code that
    // handles a rejection has to name this screen explicitly.
    component: () => CertificationAuthenticationNoPassPage,
  },
  {title: '个体司机认证', name: 'CyrAuthAllPage', component: () => CyrAuthAllPage},
  {
    title: '认证信息提交成功',
    name: 'CertificationSubmitSuccessPage',
    // The success screen and both face recognition failure screens are exported by the outcomes
    // module, apart from the forms that lead to them.
    component: () => CertificationSubmitSuccessPage,
  },
  {
    title: '认证人脸识别失败',
    name: 'FaceRecognitionFailurePage',
    // Face recognition failure during certification. The electronic signing case has a separate
    // entry, so pick the name by the process that failed.
    component: () => FaceRecognitionFailurePage,
  },
  {
    title: '电签认证人脸识别失败',
    name: 'LoginFaceRecognitionFailureElectorPage',
    // The title ties this failure to certification for electronic signing, which sets it apart
    // from FaceRecognitionFailurePage.
    component: () => LoginFaceRecognitionFailureElectorPage,
  },
  {
    title: '物流企业认证 -- 营业执照',
    name: 'CysExpiredCertificateUpdateActivity',
    // The title shows this is the business licence of a logistics company, which the name alone
    // does not reveal. The component is imported from the member folder, next to the driver
    // documents.
    component: () => CysExpiredCertificateUpdateActivity,
  },
];
