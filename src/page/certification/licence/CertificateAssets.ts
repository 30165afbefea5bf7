/**
 * The sample pictures of licences that the image host has to hold, as file names. After a rejection an empty place shows
 * the one whose name ends in "Wrong".
 */
export const CertificateAssets = {
  idCardFrontWrong: 'id_card_front_wrong.png',
  idCardBackWrong: 'id_card_back_wrong.png',
  driverLicenceWrong: 'driver_licence_wrong.png',
  driverLicenceDigitalWrong: 'driver_licence_digital_wrong.png',
  qualification: 'qualification.png',
  qualificationWrong: 'qualification_wrong.png',
  qualificationDigital: 'qualification_digital.png',
  qualificationDigitalWrong: 'qualification_digital_wrong.png',
  annualPage: 'driving_annual.png',
  annualPageDigital: 'driving_annual_digital.png',
  annualPageWrong: 'driving_annual_wrong.png',
  annualPageDigitalWrong: 'driving_annual_digital_wrong.png',
  trailerMainPage: 'trailer_driving_main.png',
  trailerAnnualPage: 'trailer_driving_annual.png',
  trailerAnnualPageDigital: 'trailer_driving_annual_digital.png',
  transportWrong: 'transport_wrong.png',
  transportDigital: 'transport_digital.png',
  transportDigitalWrong: 'transport_digital_wrong.png',
  temporaryPlateFrontWrong: 'temporary_plate_front_wrong.png',
  temporaryPlateBackWrong: 'temporary_plate_back_wrong.png',
  truckWithDriver: 'truck_person.png',
  truckWithDriverWrong: 'truck_person_wrong.png',
  truckBody: 'truck_body.png',
  truckBodyWrong: 'truck_body_wrong.png',
  coldTruck: 'cold_truck_head.png',
  coldTractor: 'cold_truck_trailer_head.png',
  coldTrailer: 'cold_truck_trailer_body.png',
  commitmentLetter: 'commitment_letter.png',
};
