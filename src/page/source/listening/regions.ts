import type {CityInfo} from '../../widget/region/CityInfo';

const levels = [
  ['pro', 'Pro'],
  ['city', 'City'],
  ['area', 'Dis'],
] as const;

type Side = 'despatch' | 'deliver';

/** A region as the listening service knows it: the names of its levels, and their codes. */
type RegionInfo<S extends Side> = Partial<Record<`${S}${(typeof levels)[number][1]}${'' | 'Code'}`, string>>;
export type DesPatchInfo = RegionInfo<'despatch'>;
export type DeliverInfo = RegionInfo<'deliver'>;

/** A level that the choice lacks is left out. */
export const regionInfo = <S extends Side>(side: S, choice: CityInfo) => {
  const chosen = levels.filter(([level]) => choice[level]);
  return Object.fromEntries([
    ...chosen.map(([level, field]) => [`${side}${field}`, choice[level]!.areaName]),
    ...chosen.map(([level, field]) => [`${side}${field}Code`, choice[level]!.areaCode]),
  ]) as RegionInfo<S>;
};

export const regionChoice = (side: Side, info: RegionInfo<Side>): CityInfo => {
  const texts = info as Record<string, string | undefined>;
  return Object.fromEntries(
    levels.flatMap(([level, field]) => {
      const areaCode = texts[`${side}${field}Code`] ?? '';
      const areaName = texts[`${side}${field}`] ?? '';
      return areaCode || level === 'pro' ? [[level, {areaCode, areaName}]] : [];
    }),
  );
};
