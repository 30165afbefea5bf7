import {photo} from '../../story/photos';

/** What the stored pictures show, by the type of the licence. */
const names: Record<string, string[]> = {
  '100001': ['id-card', 'id-card-back'],
  '100011': ['qualification-certificate'],
  '200001': ['transport-certificate'],
  '200004': ['driver-licence'],
  '200013': ['affiliation-contract'],
  '200014': ['transport-certificate'],
  '200015': ['affiliation-contract'],
  '400001': ['business-licence'],
  '400002': ['transport-permit'],
};

export const licencePictures = (licenseType: string) =>
  (names[licenseType] ?? ['driving-licence']).map(photo);
