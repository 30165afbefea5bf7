import type {RouteEntry} from '../../core/navigation/RouteEntry';
import {ImagePreViewPage} from '../../page/certification/ImagePreViewPage';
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

export const certification: RouteEntry[] = [
  {title: '图片预览页', name: 'ImagePreViewPage', component: () => ImagePreViewPage},
  {title: '普通货车行驶证', name: 'DrivingLicensePage', component: () => DrivingLicensePage},
  {title: '牵引车/车头行驶证', name: 'DrivingHeadLicensePage', component: () => DrivingHeadLicensePage},
  {title: '挂车/车身行驶证', name: 'DrivingGuaLicensePage', component: () => DrivingGuaLicensePage},
  {
    title: '路运营运输许可证上传',
    name: 'ExpiredTransportUpdatePage',
    component: () => ExpiredTransportUpdatePage,
  },
  {
    title: '冷运挂车车身道路运输证',
    name: 'ExpiredTransportColdUpdatePage',
    component: () => ExpiredTransportColdUpdatePage,
  },
  {
    title: '路运营运输经营许可证上传',
    name: 'ExpiredTransportBusinessUpdatePage',
    component: () => ExpiredTransportBusinessUpdatePage,
  },
  {title: '临时车牌上传-更新-过期', name: 'ProCardPage', component: () => ProCardPage},
  {title: '人车合影上传-更新-过期', name: 'PersonPhotoGroupPage', component: () => PersonPhotoGroupPage},
  {
    title: '从业资格证上传-更新-过期',
    name: 'QualificationCertificatePage',
    component: () => QualificationCertificatePage,
  },
  {
    title: '司机从业资格证风险页面',
    name: 'DriverEmploymentRiskPage',
    component: () => DriverEmploymentRiskPage,
  },
  {title: '驾驶证认证页', name: 'DriverLicenseAuthPage', component: () => DriverLicenseAuthPage},
];
