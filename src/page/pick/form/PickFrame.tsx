import {type ReactNode, useEffect, useLayoutEffect, useState} from 'react';
import {LanguageType} from '../../../core/language/LanguageType';
import {Method} from '../../../core/Method';
import type {TrackingParams} from '../../../core/tracking/PageParamStore';
import {OrderPickReactExtension} from '../../common/pick/OrderPickReactExtension';
import {FormPlace} from '../../widget/form/FormPlace';
import {FormScroll} from '../../widget/form/FormScroll';
import {FormSectionsContext} from '../../widget/form/FormSections';
import {useCheck} from '../../widget/form/useCheck';
import {BlueTitle} from '../../widget/page/BlueTitle';
import {PageFrame} from '../../widget/page/PageFrame';
import {UITitleView} from '../../widget/page/UITitleView';
import {whenBack} from '../../widget/page/whenBack';
import {FormContext, usePickCheck, useEvent, useForm} from './FormContext';
import {type Choices, payeeIdOf, type PickForm} from './PickForm';
import {orderParams} from './usage';

interface PickFrameProps {
  form: PickForm;
  title?: string;
  /** The carrier begins as himself, whomever he picked for last. */
  asHimself?: boolean;
  /** The title bar calls customer service. */
  hasService?: boolean;
  /** Under this name the host counts the visits. */
  pageId?: string;
  /** What each record of the visit carries beside the order. */
  pageParams?: TrackingParams;
  /** The bar with the price and the button. */
  foot: ReactNode;
  /** What shows itself when the form opens: notices, agreements to read. */
  opening?: ReactNode;
  /** The sections. */
  children: ReactNode;
}

/** What the forms for picking and bidding have in common. */
export const PickFrame = ({
  form,
  title = '抢单',
  asHimself = false,
  hasService = form.source !== 2,
  pageId = '',
  pageParams,
  foot,
  opening,
  children,
}: PickFrameProps) => {
  const isReady = useOwnRole(asHimself);
  const goBack = () => {
    form.track('back');
    form.page._goBack();
  };
  const callService = () => {
    form.track('service');
    Method.openServerPopWindow();
  };
  return (
    <FormContext value={form}>
      <FormSectionsContext value={form.sections}>
        <PageFrame
          bottom={isReady && foot}
          head={
            hasService ? (
              <BlueTitle
                clickBack={goBack}
                clickRight={callService}
                rightText="客服"
                title={LanguageType.getTxt(title)}
              />
            ) : (
              <UITitleView clickBack={goBack} title={LanguageType.getTxt(title)} />
            )
          }
          page={form.page}
          pageId={pageId}
          pageParams={{...orderParams(pageId, form.record), ...pageParams}}
        >
          {isReady && (
            <>
              <FollowChoices />
              <FormScroll ref={form.scroll}>
                <FormPlace name="top" />
                {children}
                <FormPlace name="end" />
              </FormScroll>
              {opening}
            </>
          )}
        </PageFrame>
      </FormSectionsContext>
    </FormContext>
  );
};

/** Whether the login is that of the user himself. If that fails, the press will tell him. */
const useOwnRole = (isAsked: boolean) => {
  const [isReady, setReady] = useState(!isAsked);
  useEffect(() => {
    if (isAsked) void OrderPickReactExtension.restoreCarrierPickRole().then(() => setReady(true));
  }, [isAsked]);
  return isReady;
};

/** Remembers what the sections tell each other. It listens before any of them speaks. */
const FollowChoices = () => {
  const form = useForm();
  const {choices, page} = form;
  useCheck(() => true, {holds: form.shown});
  usePickCheck('calm', form.settle);
  useLayoutEffect(() => form.open(), [form]);
  // A form above this one may have changed the login to another payee, in whose name this form would go on asking.
  useEffect(() => whenBack(page.props.navigation, () => void form.nameOwnPayee(), true), [form, page]);
  const choosePayee = (payee: Choices['payee']) => {
    const {payee: earlier, vehicle, sharedVehicle} = choices.now;
    // The same payee may be told once more after the vehicle was chosen: then the vehicle stays.
    const isSame = payeeIdOf(payee) === payeeIdOf(earlier);
    choices.put({payee, vehicle: isSame ? vehicle : sharedVehicle});
  };
  useEvent('event_order_boss_select', boss => choosePayee({boss}));
  useEvent('event_order_logistics_enterprise_select', enterprise => choosePayee({enterprise}));
  useEvent('event_order_lingdan_car', sharedVehicle => choices.put({sharedVehicle, vehicle: sharedVehicle}));
  useEvent('event_order_driver_select', driver => choices.put({driver}));
  useEvent('event_order_heavy_change', amount => choices.put({amount}));
  useEvent('event_order_bondmoney', bondMoney => choices.put({bondMoney}));
  useEvent('event_vehicle_management_refresh_overload', overload => choices.put({overload}));
  useEvent('event_platform_selected_plan_status', ({isPlatformSelectedScene, hasSelectedPlan}) =>
    choices.put({isPlanMissing: isPlatformSelectedScene && !hasSelectedPlan}),
  );
  useEvent('event_pay_success_dialog', () => form.resume());
  return null;
};
