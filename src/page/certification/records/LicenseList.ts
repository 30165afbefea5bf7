/** A licence as the lists have it, or as the host opens one. */
export class LicenseList {
  licenseCode?: string = '';
  licenseName?: string = '';
  licenseType?: string = '';
  /**
   * "0" valid, "2" and "3" about to expire or expired, "4" under risk review, "5" not passed, "6" open to update, "7" more
   * material wanted. The others are told by `licenseStatusText`.
   */
  licenseStatus?: string | number;
  licenseStatusText?: string = '';
  /** The vehicle that it belongs to. The user's own licences have none. */
  targetId?: string;
  /** The vehicle, where the host opens the licence. */
  vehicleId?: string;
  licensePlateNumber?: string = '';
  plateNumber?: string;
  /** Null: it has no pictures. */
  urlList?: string[] | null;
  /** "1" under review, "3" not passed. */
  selfUpdateState?: string = '';
  proofPicturePrompt?: string;
  carPurchaseProofPictureList?: string[];
  paymentProofPictureList?: string[];
  leaseProofPictureList?: string[];
  commitmentProofPictureList?: string[];
  domesticRelationUrlList?: string[];
  ownRelation?: string;
  proofPictureShowFlag?: string;
}
