import {goBack, host, openScreen, pages, press, screen} from '../../../../host/testing/openScreen';
import {takePhoto} from '../../../../host/testing/photos';

const ORDER = {orderId: '102506120831045', detailId: '10250612083104501'};

test.each([
  'ShipmentsPage',
  'PrepaidApplyPage',
  'ShipmentsZeroPage',
  'ShipmentsMultiPage',
  'ShipmentsEditPage',
  'ShipmentsReservationPage',
  'ShipmentsAppealPage',
  'BillClockInPage',
])('%s says that its order did not load, and loads it again', async page => {
  host.faults.network = 'rejects';
  await openScreen(page, ORDER);
  host.faults.network = 'up';
  await press('加载失败，点击重试');
  expect(screen.queryByText('加载失败，点击重试')).toBeNull();
  expect(screen.getAllByRole('button').length).toBeGreaterThan(2);
});

test.each(['PrepaidApplyPage', 'ReapplyTerracePayPage', 'ShipmentsEditPage'])(
  'new photos on %s are not lost to a slip of the finger',
  async page => {
    await openScreen(page, ORDER, () => {});
    await takePhoto();
    await goBack();
    await press('取消');
    expect(pages()).toContain(page);
  },
);
