/*
 * Plays the calling dialog from the contact button up to the request for the call, and checks the
 * toasts and what was sent. The cases go through dial, which sets the replies before the screen
 * opens.
 */
import {refuse} from '../../../../host/backEnd/reply';
import {host, openScreen, press, type} from '../../../../host/testing/openScreen';

describe('the number that the shipper is called from', () => {
  const STATUS = 'wo-app/privateNumber/queryReportStatus';
  const CALL = '确认并呼出(衡远安全号加密)';
  const dial = async (reportStatus: unknown) => {
    host.backEnd.reply(STATUS, {reportStatus});
    host.backEnd.reply('wo-app/order/toBreachAddFor', {
      person: {breachUserName: '恒润钢材', breachUserMobile: '13912640583'},
    });
    await openScreen('BreachStartAfter30Mins', {sourceId: '20'});
    await press('联系货主');
    await press(CALL);
  };
  const called = () => host.sent('/oms-app/display/carrierCallVirtualTelephone');

  // The status goes through Number, so the string '3' counts like 3, while undefined becomes NaN
  // and is taken as unreported.
  test.each([
    [-1, '请先完成报备'],
    ['3', '请先完成报备'],
    [undefined, '请先完成报备'],
    [0, '号码正在报备中，请30秒后再试'],
  ])('with status %s cannot call yet', async (status, reason) => {
    await dial(status);
    expect(host.toasts).toEqual([reason]);
    expect(called()).toEqual([]);
  });

  test('calls once it is reported, or another one does', async () => {
    await dial(3);
    await press('请确认是否为当前手机号，不是请修改 >');
    await type('当前手机号', '1386247190');
    await press(CALL);
    // The one request is that for the first number: 10 digits don't start a lookup.
    expect(host.sent(STATUS)).toHaveLength(1);
    // The refusal carries an empty message, so it brings no toast of its own, and the button's
    // NOT_KNOWN is the only one for this number.
    host.backEnd.reply(STATUS, refuse('1111', ''));
    await type('当前手机号', '13862471905');
    await press(CALL);
    expect(host.toasts.slice(1)).toEqual(['请输入11位手机号码', '暂未查到该号码的报备状态，请稍后重新输入']);
    host.backEnd.reply(STATUS, {reportStatus: 1});
    await type('当前手机号', '13862471906');
    await press(CALL);
    expect(called()).toEqual([
      {
        orderId: '20',
        mobile: '13862471906',
        consultType: 5,
        consultMobile: '13912640583',
        consultName: '恒润钢材',
      },
    ]);
  });

  // Number(undefined) is NaN, and NaN < 5 is false, so a missing count stops the user just as 5
  // does.
  test.each([5, undefined])('cannot be reported with %s others before it', async count => {
    host.backEnd.reply('mms-app/privacyPhone/checkReportPrivacyPhoneLimit', {count});
    await dial(-1);
    await press('去报备');
    expect(host.toasts.at(-1)).toBe('最多只能添加5个隐私号');
  });
});
