/*
 * Shows the two consents that an employment contract needs, with links to the contract and to the
 * notice. The section keeps no state: the form owns the `Consents`, passes them in and gets a new
 * object through `onChange` with each tick. Before it submits, a form can ask `consentMissing`
 * which message to show.
 */
import {StyleSheet, Text, View} from 'react-native';
import {http} from '../../../core/http/http';
import {Method} from '../../../core/Method';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {FormPlace} from '../../widget/form/FormPlace';
import {UICheckBox} from '../../widget/form/UICheckBox';
import {colour, look} from '../../widget/look';
import {UIImage} from '../../widget/picture/UIImage';
import {UILabel} from '../../widget/UILabel';
import {UITouchableOpacity} from '../../widget/UITouchableOpacity';

/** What a person agrees to when he employs a driver, or is employed. */
export interface Consents {
  toContract: boolean;
  toNotice: boolean;
}

/**
 * One object shared by all who start from it, so replace it with a copy and never change it in
 * place.
 */
export const noConsents: Consents = {toContract: false, toNotice: false};

/** What is said when one of them is missing. */
export const consentMissing = (
  {toContract, toNotice}: Consents,
  [contract, notice]: readonly [string, string],
) => {
  // The contract comes first: if both are missing, only its message is given. {toContract: true,
  // toNotice: false} gives the notice's message, and undefined means that both consents are there.
  if (!toContract) return contract;
  return toNotice ? undefined : notice;
};

/** The title of the section, by which a form leads to it. */
export const CONTRACT = '电子合同信息';

/**
 * `consents` is the sole source of what the boxes show, so a form that ignores `onChange` will see
 * no tick appear.
 */
interface ContractSectionProps {
  consents: Consents;
  /** Without it they can't be changed. */
  onChange?: (consents: Consents) => void;
  note?: string;
  /** Opens the text of the contract. */
  link?: string;
}

const openContractText = () =>
  void RouterUtils.skipRouter(RouterUrl.EmploymentContractWebActivity, {signType: '1'});

/**
 * The base address is asked for at each press and not once at loading. The path is appended as it
 * stands, with no slash put in between.
 */
const openNotice = () => Method.openWebNoTitle(`${http.webUrl()}mms-app/contract/contractNotice`);

/** The employment contract between the owner of a vehicle and its driver. */
export const ContractSection = ({
  consents,
  onChange,
  note = '关联司机将会与司机生成电子雇佣合同，请确认是否同意生成电子合同。',
  link = '合同详情',
}: ContractSectionProps) => {
  const {toContract, toNotice} = consents;
  // Shared by both boxes, so that they look alike and are locked together when `onChange` is
  // absent.
  const tick = {
    enable: Boolean(onChange),
    size: 18,
    style: styles.consent,
    textStyle: look.text,
  };
  // Each box copies `consents` and replaces its own field. Passing on that field alone would lose
  // the other consent.
  return (
    <FormPlace name={CONTRACT} style={styles.section}>
      <UILabel title={CONTRACT} />
      <UITouchableOpacity accessibilityRole="link" style={styles.contract} onPress={openContractText}>
        <UIImage resizeMode="stretch" source="regitster_addcarowner_contract_bg" style={styles.picture} />
        <Text style={styles.details}>{link}</Text>
      </UITouchableOpacity>
      <UICheckBox
        {...tick}
        checked={toContract}
        label="同意生成电子合同"
        onChange={checked => onChange?.({...consents, toContract: checked})}
      />
      <View style={styles.row}>
        <UICheckBox
          {...tick}
          checked={toNotice}
          label="已阅读"
          onChange={checked => onChange?.({...consents, toNotice: checked})}
        />
        <Text accessibilityRole="link" style={look.link} onPress={openNotice}>
          《合同须知》
        </Text>
      </View>
      <Text style={look.label}>{note}</Text>
    </FormPlace>
  );
};

/**
 * `details` is taken out of the flow, so the link lies on top of the picture near its right edge,
 * and `contract` centres it vertically.
 */
const styles = StyleSheet.create({
  section: {gap: 6, paddingHorizontal: 14, paddingBottom: 14, backgroundColor: colour.card},
  contract: {justifyContent: 'center'},
  picture: {width: '100%', height: 90},
  details: {...look.link, position: 'absolute', right: 20},
  row: {flexDirection: 'row', alignItems: 'center'},
  consent: {minHeight: 40, justifyContent: 'flex-start'},
});
