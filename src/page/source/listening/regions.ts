/*
 * Translates regions between the region widget's nested choice and the flat fields of the
 * listening service. Both directions and the request types are derived from one table, so a
 * renamed field is changed only there.
 */
import type {CityInfo} from '../../widget/region/CityInfo';

/** A region as the listening service knows it: the names of its levels, and their codes. */
const fields = {
  despatch: [
    ['pro', 'despatchPro', 'despatchProCode'],
    ['city', 'despatchCity', 'despatchCityCode'],
    ['area', 'despatchDis', 'despatchDisCode'],
  ],
  deliver: [
    ['pro', 'deliverPro', 'deliverProCode'],
    ['city', 'deliverCity', 'deliverCityCode'],
    ['area', 'deliverDis', 'deliverDisCode'],
  ],
} as const;

type Side = keyof typeof fields;
/**
 * Columns 1 and 2 of the table are the field names. All are optional, since a region may lack its
 * lower levels.
 */
type RegionInfo<S extends Side> = Partial<Record<(typeof fields)[S][number][1 | 2], string>>;
export type DesPatchInfo = RegionInfo<'despatch'>;
export type DeliverInfo = RegionInfo<'deliver'>;

/** A level that the choice lacks is left out. */
export const regionInfo = <S extends Side>(side: S, choice: CityInfo) => {
  // A despatch choice with only `pro` gives `despatchPro` and `despatchProCode`, and no keys for
  // city or area.
  const chosen = fields[side].filter(([level]) => choice[level]);
  return Object.fromEntries([
    ...chosen.map(([level, name]) => [name, choice[level]!.areaName]),
    ...chosen.map(([level, , code]) => [code, choice[level]!.areaCode]),
  ]) as RegionInfo<S>;
};

export const regionChoice = (side: Side, info: RegionInfo<Side>): CityInfo => {
  const texts = info as Record<string, string | undefined>;
  return Object.fromEntries(
    fields[side].flatMap(([level, name, code]) => {
      // An empty code means that the level was not chosen, even if a name is there. `pro` is kept
      // regardless, so empty info still gives a choice with a blank province.
      const {[code]: areaCode = '', [name]: areaName = ''} = texts;
      return areaCode || level === 'pro' ? [[level, {areaCode, areaName}]] : [];
    }),
  );
};
