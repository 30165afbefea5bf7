/**
 * Builds the fixed places of the story, each with its address joined from the four parts without
 * separators. Coordinates stay strings in degrees, so the distance converts them first, while the
 * route hands them on unchanged under the wire's names, X being longitude.
 */
const place = (
  province: string,
  city: string,
  district: string,
  street: string,
  longitude: string,
  latitude: string,
) => ({longitude, latitude, address: province + city + district + street, province, city, district, street});

export type Place = ReturnType<typeof place>;

export const places = {
  suzhou: place('江苏省', '苏州市', '工业园区', '唯亭镇葑亭大道668号', '120.745312', '31.366874'),
  nanjing: place('江苏省', '南京市', '江宁区', '秣陵街道将军大道129号', '118.796528', '31.921467'),
  hefei: place('安徽省', '合肥市', '肥东县', '撮镇镇合马路与龙脊山路交叉口', '117.458263', '31.843915'),
  zhengzhou: place('河南省', '郑州市', '中牟县', '郑庵镇物流大道88号', '113.936241', '34.728503'),
  handan: place('河北省', '邯郸市', '永年区', '临洺关镇标准件大道16号', '114.502317', '36.776128'),
  guangzhou: place('广东省', '广州市', '白云区', '太和镇北太路1633号', '113.364809', '23.296417'),
};

/** By road, with the way through the towns. */
export const kilometres = (from: Place, to: Place) => {
  const north = (Number(to.latitude) - Number(from.latitude)) * 111;
  // A degree of longitude shrinks away from the equator; 95 km fits about 31° north, so distances
  // are approximate.
  const east = (Number(to.longitude) - Number(from.longitude)) * 95;
  // Suzhou to Hefei: about 53 km north and 312 km west give 317 straight, times 1.25 plus 6 is
  // 402. Equal places give 6, not 0.
  return Math.round(Math.hypot(north, east) * 1.25 + 6);
};

/** The two ends of an order, by their names on the wire. */
export const route = (from: Place, to: Place) => ({
  despatchPro: from.province,
  despatchCity: from.city,
  despatchDis: from.district,
  despatchPlace: from.street,
  despatchCoordinateX: from.longitude,
  despatchCoordinateY: from.latitude,
  despatchProCityDisPlace: from.address,
  deliverPro: to.province,
  deliverCity: to.city,
  deliverDis: to.district,
  deliverPlace: to.street,
  deliverCoordinateX: to.longitude,
  deliverCoordinateY: to.latitude,
  deliverProCityDisPlace: to.address,
  totalDistance: String(kilometres(from, to)),
});
