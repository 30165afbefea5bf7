/*
 * Builds the lists of regions that the panel steps through, and tells a whole region from one that
 * can be opened. Opening a region gives its children, headed by an entry for all of it, and the
 * position that a later choice is built from.
 */
import {TextUtils} from '../../../core/utils/TextUtils';
import type {CityInfo} from './CityInfo';
import type {ECity} from './ECity';

export const NATION = '全国';
export const WHOLE_PROVINCE = '全省';
const WHOLE_CITY = '全市';

/** What the panel offers at one time. */
interface Level {
  /** The regions that the user has opened. */
  position: CityInfo;
  entries: ECity[];
}

export const isWholeRegion = (region?: ECity) => TextUtils.equals(region?.displayType, '-1');

/**
 * The entry for a whole region also has children, yet it is taken, not opened.
 */
export const holdsRegions = (region: ECity) => !isWholeRegion(region) && Boolean(region.childList?.length);

const wholeNation: ECity = {areaCode: '000000', areaName: NATION, displayType: '-1'};

export const topLevel = (cityList: ECity[]): Level => ({position: {}, entries: [wholeNation, ...cityList]});

export const openRegion = (region: ECity, {pro}: CityInfo): Level => {
  const isProvince = TextUtils.equals(region.displayType, '1');
  const {areaCode, areaType, childList = []} = region;
  const areaName = isProvince ? WHOLE_PROVINCE : WHOLE_CITY;
  // The first entry keeps the region's own code, by which a choice of the whole is recognised, and
  // its children, by which narrower choices in it are found.
  return {
    position: pro && !isProvince ? {pro, city: region} : {pro: region},
    entries: [{areaCode, areaName, areaType, displayType: '-1', childList}, ...childList],
  };
};

export const levelAbove = ({pro, city}: CityInfo, cityList: ECity[]) =>
  pro && city ? openRegion(pro, {}) : topLevel(cityList);
