/*
 * Shows repair appointments in three tabs, each a list that asks the back end for one state.
 * Cancelling on a booked card puts that appointment into the page's state, which opens the single
 * cancellation sheet; opening a card leads to the detail page, where it can be cancelled as well.
 * Both ways end in the same callback, which loads the booked and the cancelled list again, so that
 * the row moves from one tab to the other.
 */
import {createRef, type Ref} from 'react';
import {Method} from '../../../core/Method';
import {openPage} from '../../../core/navigation/openPage';
import {BaseCommPage} from '../../widget/page/BaseCommPage';
import {WhitePageView} from '../../widget/commonPage/WhitePageView';
import {type ListHandle, UIFlatListView} from '../../widget/list/UIFlatListView';
import {PageFrame} from '../../widget/page/PageFrame';
import {TabView} from '../../widget/tabs/TabView';
import {AppointmentCard} from './AppointmentCard';
import {CancelSheet} from './CancelSheet';
import {type Appointment, appointmentListPath} from './maintenanceRequests';

interface ListState {
  /** The appointment that the cancellation sheet is open for. */
  cancelling?: Appointment;
}

/** The driver's repair appointments by their state. */
export class MaintenanceManagementListPage extends BaseCommPage<ListState> {
  state: ListState = {};
  booked = createRef<ListHandle<Appointment>>();
  cancelled = createRef<ListHandle<Appointment>>();

  /**
   * Goes to the sheet and to the detail page as a bare function, so it must stay an arrow function
   * to keep its `this`. A list that is not mounted has an empty ref and is skipped. The completed
   * list has no ref, as a cancellation does not change it.
   */
  onCancelled = () => {
    void this.booked.current?.refresh();
    void this.cancelled.current?.refresh();
  };

  renderBooked = (appointment: Appointment) => {
    const {appointmentId = ''} = appointment;
    const onOpen = () =>
      openPage('MaintenanceManagementDetailPage', {appointmentId}, {callBack: this.onCancelled});
    return (
      <AppointmentCard
        actions={{onCancel: () => this.setState({cancelling: appointment}), onOpen}}
        appointment={appointment}
      />
    );
  };

  render() {
    const {userId} = Method.getLogin();
    // The sheet gets an undefined id only while nothing is being cancelled; a row without an id
    // still gives it a string.
    const {cancelling} = this.state;
    return (
      <PageFrame page={this} title="我的预约">
        <TabView
          tabs={[
            {
              title: '预约中',
              page: (
                <AppointmentList
                  driverUserId={userId}
                  ref={this.booked}
                  renderItemView={this.renderBooked}
                  state={1}
                />
              ),
            },
            {title: '已完成', page: <AppointmentList state={2} />},
            {title: '已取消', page: <AppointmentList ref={this.cancelled} state={3} />},
          ]}
        />
        <CancelSheet
          appointmentId={cancelling && (cancelling.appointmentId ?? '')}
          page={this}
          row={cancelling}
          onCancelled={this.onCancelled}
          onClose={() => this.setState({cancelling: undefined})}
          onRefused={message => this._showToast(message)}
        />
      </PageFrame>
    );
  }
}

/**
 * Completed and cancelled appointments get no actions, so their cards are given neither a cancel
 * nor an open handler.
 */
const renderPast = (appointment: Appointment) => <AppointmentCard appointment={appointment} />;

interface AppointmentListProps {
  driverUserId?: string;
  /**
   * 1 for 预约中, 2 for 已完成, 3 for 已取消.
   */
  state: number;
  renderItemView?: typeof renderPast;
  ref?: Ref<ListHandle<Appointment>>;
}

const AppointmentList = ({
  driverUserId = '',
  state,
  renderItemView = renderPast,
  ref,
}: AppointmentListProps) => (
  <UIFlatListView
    autoRefresh
    emptyComponentView={
      <WhitePageView whitePageText="您暂时无预约单，如有需要请在卡友服务上查找支持预约维修的服务站" />
    }
    params={{driverUserId, state}}
    path={appointmentListPath}
    ref={ref}
    renderItemView={renderItemView}
  />
);
