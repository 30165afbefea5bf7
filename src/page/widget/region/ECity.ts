import type {Class} from '../../../core/utils/objectMapper';

/** A node of the region tree that `Method.getCityList` gives. */
export class ECity {
  /** "000000" stands for the whole nation. */
  areaCode = '';
  areaName = '';
  areaType?: string;
  /** "1": a province that holds cities, "2": a city that holds districts, "-1": an entry for a whole region. */
  displayType?: string;
  childList?: ECity[];
  /** "1" once it has been chosen. */
  isSelect?: string;

  static nested: Record<string, Class<ECity>[]> = {childList: [ECity]};
}
