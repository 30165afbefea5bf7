/** A truck that a carrier is adding, as the back end has it once all its papers are there. */
export const truck = {
  vehicleId: 'V1',
  plateNumber: '苏E8M207',
  vehicleFlag: '1',
  backup2: '0',
  triverPermitUrl: 'licence.jpg',
  personCarUrl1: 'photo.jpg',
  ownFlag: '0',
};
