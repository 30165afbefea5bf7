/*
 * Asks a driver who seems far from the address for a reason, and lets him go on with or without
 * one. The action picks the words, the picture and the service from one table. Choosing an option
 * may open a field for a time or a text, which then has to be filled. On submit the caller goes on
 * first, and the reason is sent in the background.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {http} from '../../../core/http/http';
import {ResultData} from '../../../core/http/ResultData';
import {service, text} from '../../../core/http/service';
import {ButtonRow} from '../../widget/Card';
import {TextBox} from '../../widget/form/TextBox';
import {TimeRow} from '../../widget/form/TimeRow';
import {look} from '../../widget/look';
import {query, quiet} from '../../widget/page/exchange';
import {pictures} from '../../widget/picture/serverPictures';
import {UIImage} from '../../widget/picture/UIImage';
import {UIPopup} from '../../widget/UIPopup';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

/**
 * Builds the words for one of the two actions; only the verb, the path and the picture differ. The
 * order of the options matters, because FORGOTTEN and OTHER are positions in this list.
 */
const configOf = (verb: '装货' | '卸货', path: string, picture: string) => ({
  service: path,
  found: {picture, words: `您距${verb}地较远`},
  options: [
    '忘记操作，补操作',
    `我在${verb}地，定位不准确`,
    `我在${verb}地，货主要求变更${verb}地址`,
    '其他原因',
  ],
  realTime: {label: `实际${verb}时间`, tips: `请选择实际${verb}时间`},
  button: {continue: `提交反馈，继续${verb}`},
});

/** What the sheet says at a shipment and at a receipt. */
const LoadUnloadConfigs = {
  Load: configOf('装货', 'oms-app/order/deliver/saveFarawayDistanceDeliverReason', pictures.farFromLoading),
  Unload: configOf(
    '卸货',
    'oms-app/order/receive/saveFarawayDistanceReceiveReason',
    pictures.farFromUnloading,
  ),
};

type LoadUnloadCargoActions = keyof typeof LoadUnloadConfigs;

/**
 * The path depends on the action, so the request class is made when it is needed and not once for
 * the module.
 */
const reasonFor = (action: LoadUnloadCargoActions) =>
  service(LoadUnloadConfigs[action].service, {orderId: text, farawayReason: text}, ResultData);

interface LoadUnloadCargoModalProps {
  action: LoadUnloadCargoActions;
  orderId?: string;
  onCancel: () => void;
  /** The user goes on with his shipment or receipt. */
  onConfirm: () => void;
}

/**
 * Both numbers are indexes into the options of configOf and have to move with them.
 */
const FORGOTTEN = 0;
const OTHER = 3;

/** The phone seems to be far from the address: the driver may say why, and goes on all the same. */
export const LoadUnloadCargoModal = ({action, orderId, onCancel, onConfirm}: LoadUnloadCargoModalProps) => {
  const {found, options, realTime, button} = LoadUnloadConfigs[action];
  const [chosen, setChosen] = useState<number>();
  const [time, setTime] = useState('');
  const [reason, setReason] = useState('');

  // Without a choice nothing is missing, so the button is enabled from the start. Options 1 and 2
  // need no more input either.
  const isMissing = (chosen === FORGOTTEN && !time) || (chosen === OTHER && !reason);
  const submit = () => {
    // Going on comes first and does not wait for the reason to be saved.
    onConfirm();
    if (chosen === undefined) return;
    // Only the detail of the chosen option is added, even if the other field was filled before.
    // Option 3 with the reason 堵车 gives 其他原因 堵车; options 1 and 2 find no entry and add nothing.
    const more = {[FORGOTTEN]: `，实际打卡时间：${time}`, [OTHER]: ` ${reason}`}[chosen] ?? '';
    const ReqSaveReason = reasonFor(action);
    void query(new ReqSaveReason({orderId, farawayReason: options[chosen] + more}), quiet);
  };

  // The extra field stands directly below its option and goes away when another is chosen. Its
  // value is kept in the state of the sheet, so it is there again when the driver returns to that
  // option.
  return (
    <UIPopup
      banner={
        <UIImage
          accessibilityLabel={found.words}
          resizeMode="stretch"
          source={http.imagUrl(found.picture)}
          style={styles.banner}
        />
      }
      title="检测有问题，我要反馈:"
      onClose={onCancel}
    >
      {options.map((option, index) => (
        <View key={option}>
          <CommonRow checked={chosen === index} label={option} onPress={() => setChosen(index)} />
          {index === FORGOTTEN && chosen === index && (
            <TimeRow
              error={!time}
              errorText={realTime.tips}
              format="YYYY-MM-DD HH:mm"
              label={realTime.label}
              placeholder="必选项"
              required="before"
              title="请选择"
              value={time}
              onChange={setTime}
            />
          )}
          {index === OTHER && chosen === index && (
            <TextBox
              required
              error={reason ? undefined : '请输入原因'}
              maxLength={100}
              placeholder="请输入原因"
              style={styles.reason}
              text={reason}
              onChangeText={setReason}
            />
          )}
        </View>
      ))}
      <ButtonRow
        actions={[
          {text: '取消', outlined: true, onPress: onCancel},
          {text: button.continue, enabled: !isMissing, onPress: submit},
        ]}
      />
    </UIPopup>
  );
};

interface CommonRowProps {
  checked: boolean;
  label: string;
  onPress: () => void;
}

/**
 * The mark is only a picture, so the role and the checked state tell a screen reader which option
 * is chosen.
 */
const CommonRow = ({checked, label, onPress}: CommonRowProps) => (
  <UITouchableOpacity
    accessibilityRole="radio"
    accessibilityState={{checked}}
    style={[styles.option, look.line]}
    onPress={onPress}
  >
    <Text style={[look.text, styles.label]}>{label}</Text>
    <UIImage source={checked ? 'order_bill_select_yes' : 'order_bill_select_no'} style={styles.mark} />
  </UITouchableOpacity>
);

/**
 * The ratio gives the banner its height before the picture has loaded: 80 at a width of 375, and
 * in proportion on other screens.
 */
const styles = StyleSheet.create({
  banner: {width: '100%', aspectRatio: 375 / 80},
  option: {minHeight: 48, flexDirection: 'row', alignItems: 'center', marginHorizontal: 14},
  label: {flex: 1},
  mark: {width: 18, height: 18},
  reason: {margin: 14},
});
