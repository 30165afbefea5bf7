/*
 * Form rows that show values without editing them, and the loader that fetches the relation they
 * can show. VehicleRows builds on Settled, while showRelation sends ReqDriverDetails for a page
 * and hands the data of a successful reply to the caller's show. Refusals are dealt with here, so
 * show never sees them.
 */
import {Text} from 'react-native';
import type {BaseResponse} from '../../../core/http/BaseResponse';
import {FormRow, FormValue} from '../../widget/form/FormRow';
import {colour, look} from '../../widget/look';
import {askAgain} from '../../widget/page/askAgain';
import type {BaseCommPage} from '../../widget/page/BaseCommPage';
import {tellRefusal} from '../../widget/page/exchange';
import {UILabel} from '../../widget/UILabel';
import {type CarOwnerVehicleBean, type DriverDetails, ReqDriverDetails} from './relationRequests';

interface SettledProps {
  label: string;
  value?: string;
  required?: boolean;
  /** Without a value the row asks for one as an input does. */
  asInput?: boolean;
}

/** A value that only shows. */
export const Settled = ({label, value, required, asInput}: SettledProps) => (
  <FormRow label={label} required={required ? 'after' : undefined}>
    <FormValue icon={null} placeholder={asInput ? `请输入${label}` : undefined} value={value} />
  </FormRow>
);

export const SectionTitle = ({title}: {title: string}) => <UILabel style={TITLE} title={title} />;

export const VehicleNote = () => (
  <Text style={NOTE}>注意：添加车辆必须是车老板的车辆，否则将不能认证通过。</Text>
);

/**
 * The type goes before the length, so type "厢式" with length "4.2" reads "厢式4.2米". Without a length
 * the result is empty even when the type is known.
 */
const lengthOf = ({vehicleType, vehicleLength}: Partial<CarOwnerVehicleBean>) =>
  vehicleLength ? `${vehicleType ?? ''}${vehicleLength}米` : '';

interface VehicleRowsProps extends Pick<SettledProps, 'asInput'> {
  vehicle?: Partial<CarOwnerVehicleBean>;
}

/**
 * The empty default lets the rows be drawn before a vehicle is known; each value is then empty or
 * undefined.
 */
export const VehicleRows = ({vehicle = {}, asInput}: VehicleRowsProps) => (
  <>
    <Settled asInput={asInput} label="车长车型" value={lengthOf(vehicle)} />
    <Settled asInput={asInput} label="车宽（米）" value={vehicle.vehicleWidth} />
    <Settled asInput={asInput} label="车高（米）" value={vehicle.vehicleHeight} />
    <Settled required asInput={asInput} label="最大承载运力（吨）" value={vehicle.vehicleLoad} />
  </>
);

/** The relation is gone. */
const GONE = '100';

/** Loads a relation, and asks again as long as no answer comes. */
export const showRelation = (
  page: BaseCommPage,
  relationId: string,
  show: (relation: DriverDetails) => void,
) => {
  const take = async (reply?: BaseResponse<DriverDetails>) => {
    // No answer came at all: nothing is shown or told here, because askAgain handles the repeat.
    if (!reply) return;
    if (reply.isSuccess()) return show(reply.data);
    const msg = reply.getMsg();
    // The code is turned into a string first, so a numeric 100 matches GONE as well. The page goes
    // back on that code alone, and only after the user confirms; any other refusal is a toast and
    // the page stays.
    if (String(reply.getCode()) !== GONE) tellRefusal(page, reply, 'toast');
    else if (await page.ask({title: '温馨提示', msg, cancel: '取消', ok: '确定'})) page._goBack();
  };
  // whenLeft receives what askAgain returns, which ties the repeated asking to the life of the
  // page.
  page.whenLeft(askAgain(new ReqDriverDetails({relationId}), reply => void take(reply), {}));
};

const TITLE = {marginTop: 8, paddingHorizontal: 14};
const NOTE = {...look.label, paddingHorizontal: 14, paddingVertical: 10, backgroundColor: colour.card};
