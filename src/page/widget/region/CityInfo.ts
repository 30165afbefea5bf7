import {ECity} from './ECity';

/** A chosen region with those above it. Stored by the host and exchanged with it in this form. */
export class CityInfo {
  /** The province, a city that belongs to none, or the whole nation. */
  pro?: ECity;
  city?: ECity;
  /** The district, or whatever region has none below it. */
  area?: ECity;

  static nested = {pro: ECity, city: ECity, area: ECity};
}
