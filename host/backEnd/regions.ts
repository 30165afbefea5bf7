/**
 * Builds a tree of provinces, cities and districts in which each level has the same shape, so that
 * one routine can walk them all. `city` turns a record of codes and names into its districts, and
 * `province` wraps finished cities.
 */
interface Region {
  areaCode: string;
  areaName: string;
  areaType: string;
  /** "1": holds cities, "2": holds districts. */
  displayType?: string;
  /**
   * Empty for a district, not left out, so a walk down the tree ends without a check for
   * undefined.
   */
  childList: Region[];
}

type Districts = Record<string, string>;

/**
 * Object.entries gives the codes back as texts, in ascending order however they were written,
 * because they are integer keys. A city may also stand at the top of the tree, as 110000 does with
 * areaType "2", so the depth does not tell the level.
 */
const city = (areaCode: string, areaName: string, districts: Districts): Region => ({
  areaCode,
  areaName,
  areaType: '2',
  displayType: '2',
  childList: Object.entries(districts).map(([code, name]) => ({
    areaCode: code,
    areaName: name,
    areaType: '3',
    childList: [],
  })),
});

/**
 * Takes its cities as further arguments and keeps their order.
 */
const province = (areaCode: string, areaName: string, ...childList: Region[]): Region => ({
  areaCode,
  areaName,
  areaType: '1',
  displayType: '1',
  childList,
});

/** A part of the region tree that the host gives the app. */
export const regions: Region[] = [
  city('110000', '北京市', {110105: '朝阳区', 110106: '丰台区', 110112: '通州区', 110115: '大兴区'}),
  city('310000', '上海市', {310112: '闵行区', 310113: '宝山区', 310114: '嘉定区', 310115: '浦东新区'}),
  province(
    '130000',
    '河北省',
    city('130100', '石家庄市', {130102: '长安区', 130109: '藁城区', 130110: '鹿泉区'}),
    city('130400', '邯郸市', {130403: '丛台区', 130408: '永年区', 130481: '武安市'}),
  ),
  province(
    '320000',
    '江苏省',
    city('320100', '南京市', {320111: '浦口区', 320114: '雨花台区', 320115: '江宁区'}),
    city('320500', '苏州市', {320506: '吴中区', 320509: '吴江区', 320582: '张家港市', 320583: '昆山市'}),
  ),
  province(
    '340000',
    '安徽省',
    city('340100', '合肥市', {340111: '包河区', 340122: '肥东县', 340123: '肥西县'}),
    city('340200', '芜湖市', {340207: '鸠江区', 340210: '湾沚区'}),
  ),
  province(
    '410000',
    '河南省',
    city('410100', '郑州市', {410104: '管城回族区', 410122: '中牟县', 410184: '新郑市'}),
    city('411400', '商丘市', {411402: '梁园区', 411403: '睢阳区', 411423: '宁陵县'}),
  ),
  province(
    '440000',
    '广东省',
    city('440100', '广州市', {440111: '白云区', 440112: '黄埔区', 440113: '番禺区'}),
    city('440600', '佛山市', {440604: '禅城区', 440605: '南海区', 440606: '顺德区'}),
  ),
  province(
    '650000',
    '新疆维吾尔自治区',
    city('650100', '乌鲁木齐市', {650104: '新市区', 650106: '头屯河区'}),
  ),
];
