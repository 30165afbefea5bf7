/*
 * Shows the vehicles of a user in a popup, in two groups: plates that can be tapped and abnormal
 * ones that can't. From ten selectable vehicles on, a search is offered that takes the place of
 * the whole list until it is closed. The sheet keeps only the search text and the state of the
 * help. A tap is tracked and handed to the caller, which also has to close the sheet, since
 * nothing in here hides it.
 */
import {useEffect, useState} from 'react';
import {FlatList, ScrollView, StyleSheet, Text, View} from 'react-native';
import {http} from '../../../core/http/http';
import {onEvent} from '../../../core/tracking/Tracking';
import {keysOf} from '../../../core/utils/keysOf';
import {OrderPickReactExtension} from '../../common/pick/OrderPickReactExtension';
import type {EVehicle} from '../../common/pick/EVehicle';
import {HelpMark} from '../../widget/HelpMark';
import {UISearchView} from '../../widget/list/UISearchView';
import {colour, look} from '../../widget/look';
import {pictures} from '../../widget/picture/serverPictures';
import {UIImage} from '../../widget/picture/UIImage';
import {UIButton} from '../../widget/UIButton';
import {UIPopup} from '../../widget/UIPopup';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';
import type {EResList} from './vehicleRequests';

interface VehicleSheetProps {
  /**
   * rootArray1 holds those that can be chosen and rootArray2 the abnormal ones. Both must be
   * arrays, as their lengths are read without a check.
   */
  vehicles: EResList;
  /**
   * Only marks a plate. The sheet opens without a mark if it is absent or its plate is not in the
   * list.
   */
  chosen?: EVehicle;
  orderId?: string;
  onClose: () => void;
  onChoose: (vehicle: EVehicle) => void;
}

/** With fewer vehicles one sees the right one at once. */
const SEARCH_FROM = 10;

/** The vehicles that can be chosen, with a search among many, and those that can't. */
export const VehicleSheet = ({vehicles, chosen, orderId, onClose, onChoose}: VehicleSheetProps) => {
  const {rootArray1: selectable, rootArray2: abnormal} = vehicles;
  // Undefined means that the list is shown, and an empty string that the search is open with
  // nothing typed. The two must stay apart: clearing the field sets '' and so does not close the
  // search.
  const [search, setSearch] = useState<string>();
  const [isHelpOpen, setHelpOpen] = useState(false);
  const track = (tableId: string) =>
    onEvent({pageId: 'qdy_xzwdcltc', tableId, requestParam: {orderid: orderId}});

  // Records that the sheet was shown, once on opening and again only if the order changes. Typing
  // or opening the help does not repeat it.
  useEffect(() => {
    onEvent({pageId: 'qdy_xzwdcltc', tableId: 'qdy_xzwdcltc', requestParam: {orderid: orderId}});
  }, [orderId]);

  // Serves the grid and the search results alike, so both are tracked in the same way. Abnormal
  // plates never get here, as they have no onPress.
  const choose = (vehicle: EVehicle) => {
    track('qdy_xzwdcltc_gxcl');
    onChoose(vehicle);
  };
  const manage = () => {
    // The sheet is given up before the user leaves for the vehicle management, so the caller sees
    // it end without a choice.
    onClose();
    OrderPickReactExtension.gotoVehicleManagement();
  };

  // Closing the popup in this branch only leads back to the list. The onClose of the caller is not
  // called, so the sheet as a whole stays open.
  if (search !== undefined) {
    // Both sides are put in lower case, so typing "苏e7" finds 苏E7K931.
    const words = search.toLowerCase();
    // Abnormal vehicles are not searched, as the placeholder says. The default keeps a vehicle
    // without a plate from breaking the search: it matches only the empty text, for which a prompt
    // is shown in place of results.
    const found = selectable.filter(({plateNumber = ''}) => plateNumber.toLowerCase().includes(words));
    return (
      <UIPopup disableScrollView title="选择车辆" onClose={() => setSearch(undefined)}>
        <UISearchView
          clear
          placeholder="仅支持搜索可选车辆"
          value={search}
          onChangeText={text => setSearch(text ?? '')}
        />
        {search === '' || !found.length ? (
          <Text style={[look.label, styles.note]}>
            {search ? '未搜索到可选择的车辆' : '请输入车牌号进行搜索'}
          </Text>
        ) : (
          <FlatList
            data={found}
            keyboardShouldPersistTaps="handled"
            keyExtractor={({vehicleId}, position) => `${vehicleId} ${position}`}
            renderItem={({item}) => (
              <Plate isChosen={isSame(item, chosen)} vehicle={item} onPress={() => choose(item)} />
            )}
            style={styles.results}
          />
        )}
      </UIPopup>
    );
  }

  // Made once for the whole array and read by position below, so the grid must map over selectable
  // in this same order.
  const keys = keysOf(selectable, ({vehicleId}) => vehicleId);
  return (
    <UIPopup disableScrollView title="选择车辆" onClose={onClose}>
      {selectable.length >= SEARCH_FROM && (
        <UITouchableOpacity style={styles.search} onPress={() => setSearch('')}>
          <Text style={look.label}>仅支持搜索可选车辆</Text>
        </UITouchableOpacity>
      )}
      <ScrollView style={styles.groups}>
        <Group count={selectable.length} title="可选车辆">
          {selectable.length > 0 && (
            <Text accessibilityRole="link" style={look.link} onPress={manage}>
              添加或更改车辆
            </Text>
          )}
        </Group>
        {selectable.length ? (
          <View style={styles.grid}>
            {selectable.map((vehicle, position) => (
              <Plate
                key={keys[position]}
                inGrid
                isChosen={isSame(vehicle, chosen)}
                vehicle={vehicle}
                onPress={() => choose(vehicle)}
              />
            ))}
          </View>
        ) : (
          <View style={styles.none}>
            <Text style={look.label}>暂无可用车辆，添加新车并审核通过后可直接选择</Text>
            <UIButton text="去添加车辆" width={160} onPress={OrderPickReactExtension.gotoVehicleManagement} />
          </View>
        )}
        {abnormal.length > 0 && (
          <>
            {isHelpOpen && (
              <Text style={[look.box, look.label, styles.help]} onPress={() => setHelpOpen(false)}>
                报废、冻结、临牌过期车辆不可选择，可至车辆管理查看。 ×
              </Text>
            )}
            <Group count={abnormal.length} title="异常车辆">
              <HelpMark about="异常车辆" onPress={() => setHelpOpen(!isHelpOpen)} />
              <Text accessibilityRole="link" style={look.link} onPress={manage}>
                去查看
              </Text>
            </Group>
            <View style={styles.grid}>
              {abnormal.map((vehicle, position) => (
                <Plate key={position} inGrid vehicle={vehicle} />
              ))}
            </View>
          </>
        )}
      </ScrollView>
    </UIPopup>
  );
};

/**
 * Compares plates and not objects, because the list is loaded afresh each time and the chosen
 * vehicle may be an older copy. Without a chosen vehicle the result is false, even for one that
 * has no plate, where two undefined values would otherwise be equal.
 */
const isSame = (vehicle: EVehicle, chosen?: EVehicle) =>
  Boolean(chosen) && vehicle.plateNumber === chosen?.plateNumber;

/**
 * The count stands right behind the title, so three vehicles give "可选车辆(3)". The title takes the
 * free width and pushes the children, links or a help mark, to the right.
 */
const Group = ({title, count, children}: {title: string; count: number; children?: React.ReactNode}) => (
  <View style={styles.head}>
    <Text style={[look.name, styles.title]}>{`${title}(${count})`}</Text>
    {children}
  </View>
);

/**
 * The same plate serves three places: the grid of selectable vehicles, the grid of abnormal ones
 * and the rows of the search.
 */
interface PlateProps {
  vehicle: EVehicle;
  isChosen?: boolean;
  inGrid?: boolean;
  /** Without it the vehicle can't be chosen. */
  onPress?: () => void;
}

/**
 * Keyed by vehicleChooseState. A state that is not listed gets the waiting colour.
 */
const stateColours: Record<string, string> = {'0': colour.done, '5': colour.hint};

const Plate = ({vehicle, isChosen = false, inGrid = false, onPress}: PlateProps) => {
  const {plateNumber, vehicleChooseState, vehicleChooseStateText, backup5} = vehicle;
  // The badge needs a grid cell that can be tapped. Search results and abnormal plates go without
  // it, even if backup5 is '2'.
  const hasBadge = inGrid && Boolean(onPress) && backup5 === '2';
  return (
    <UITouchableOpacity
      accessibilityRole="radio"
      accessibilityState={{checked: isChosen, disabled: !onPress}}
      disabled={!onPress}
      style={[
        styles.plate,
        inGrid ? styles.cell : styles.result,
        isChosen && styles.chosen,
        hasBadge && styles.withBadge,
        !onPress && styles.abnormal,
      ]}
      onPress={onPress}
    >
      <Text style={[look.text, isChosen && styles.chosenText, !onPress && look.label]}>{plateNumber}</Text>
      {vehicleChooseStateText ? (
        <Text style={[styles.state, {color: stateColours[vehicleChooseState] ?? colour.waiting}]}>
          {vehicleChooseStateText}
        </Text>
      ) : null}
      {hasBadge && <UIImage source={http.imagUrl(pictures.vehicleBadge)} style={styles.badge} />}
    </UITouchableOpacity>
  );
};

/**
 * Three cells of 31.5% fill 94.5% of a line, and the other 5.5% must hold two gaps of 8, which
 * works from a width of about 291. Wider cells or gaps would leave two plates to a line. The badge
 * lies over the top corner with a height of 14, so withBadge moves the text down by 13 to keep the
 * plate readable. The groups may shrink, so a long list scrolls inside the popup.
 */
const styles = StyleSheet.create({
  search: {margin: 14, marginTop: 0, padding: 10, borderRadius: 16, backgroundColor: colour.box},
  groups: {flexGrow: 0, flexShrink: 1},
  head: {flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 14, paddingVertical: 10},
  title: {flex: 1},
  grid: {flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 14},
  none: {alignItems: 'center', gap: 12, padding: 14},
  help: {marginHorizontal: 14},
  results: {maxHeight: 400, marginTop: 10},
  note: {padding: 30, textAlign: 'center'},
  plate: {
    minHeight: 44,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colour.line,
    backgroundColor: colour.card,
  },
  cell: {width: '31.5%', alignItems: 'center'},
  result: {marginHorizontal: 14, marginBottom: 8, paddingHorizontal: 14},
  chosen: {borderColor: colour.action, backgroundColor: colour.chosen},
  chosenText: {fontWeight: 'bold', color: colour.action},
  abnormal: {backgroundColor: colour.box},
  state: {fontSize: 11},
  withBadge: {paddingTop: 13},
  badge: {position: 'absolute', top: 0, left: 0, width: 30, height: 14},
});
