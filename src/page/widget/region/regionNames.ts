import type {CityInfo} from './CityInfo';

const shortNames: Record<string, string> = {
  内蒙古自治区: '内蒙古',
  宁夏回族自治区: '宁夏',
  新疆维吾尔自治区: '新疆',
  香港特别行政区: '香港',
  澳门特别行政区: '澳门',
  西藏自治区: '西藏',
  广西壮族自治区: '广西',
  香港岛中西区: '中西区',
  北京市: '北京',
  天津市: '天津',
  重庆市: '重庆',
  上海市: '上海',
  全省: '全省',
};

export const shortName = (name: string) => shortNames[name] ?? name.replace(/省$/, '');

export const innermostName = ({pro, city, area}: CityInfo) =>
  area?.areaName || city?.areaName || pro?.areaName || '';

/** What a choice is called: by its innermost region. */
export const choiceName = (choice: CityInfo) => shortName(innermostName(choice));

/** What a choice is called outside the panel, where 河北省 keeps its last character. */
export const regionName = (choice: CityInfo) => {
  const name = innermostName(choice);
  return shortNames[name] ?? name;
};
