import type {RefObject} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import {
  type AgreementHandle,
  AgreementView,
  type AgreementViewProps,
} from '../../common/agreement/AgreementView';
import {EAgreementType} from '../../common/agreement/EAgreementType';
import {treatyUsers} from '../../common/agreement/treaties';
import {FormPlace} from '../../widget/form/FormPlace';

interface ShipmentAgreementsProps extends Pick<AgreementViewProps, 'extraContentIds' | 'ref'> {
  keys?: readonly string[];
}

/** The tick that every shipment needs, with what a carrier agrees to by it. */
export const ShipmentAgreements = ({keys = [EAgreementType.SHIP], ...row}: ShipmentAgreementsProps) => (
  <FormPlace name="协议">
    <AgreementView
      alwaysAsk
      plainNames
      bubble={false}
      keys={keys}
      style={ROW}
      tracked={false}
      unticked="必须勾选我已阅读，才能确认发货"
      userType={treatyUsers.carrier}
      {...row}
    />
  </FormPlace>
);

/** For an order of another system. */
export const ShowTrnIntegrityView = ShipmentAgreements;

/** For one stop of several. */
export const ShowMultiIntegrityView = ShipmentAgreements;

/** The agreements of a protection show as long as it is chosen. */
export const agreeTo =
  (agreements: RefObject<AgreementHandle | null>, node: string) =>
  (isChosen: boolean): void =>
    isChosen ? agreements.current?.showKey(node) : agreements.current?.hiddenKey(node);

const ROW: StyleProp<ViewStyle> = {paddingHorizontal: 14, paddingVertical: 10};
