import {useState} from 'react';
import {FlatList, Image, Text, TextInput, TouchableOpacity} from 'react-native';
import {http} from '../../src/core/http/http';
import {NativeHttpRequest} from '../../src/core/http/NativeHttpRequest';
import {Method} from '../../src/core/Method';
import {ModalFrame} from '../../src/core/overlay/ModalFrame';
import {RouterUrl} from '../../src/core/navigation/RouterUrl';
import {RouterUtils} from '../../src/core/navigation/RouterUtils';
import {FormInput, FormRow} from '../../src/page/widget/form/FormRow';
import {
  goBack,
  host,
  isWaiting,
  openScreen,
  pageData,
  pages,
  picture,
  press,
  screen,
  scrollToEnd,
  type,
  typeCode,
  wait,
} from './openScreen';

/**
 * The delay equals the 300 ms that press lets pass after its tap, so the handler has run when
 * press returns. With a longer one the tests would look too early.
 */
const Button = ({words, onPress}: {words: string; onPress: () => void}) => (
  <TouchableOpacity onPress={() => setTimeout(onPress, 300)}>
    <Text>{words}</Text>
  </TouchableOpacity>
);

const FormPage = () => {
  const [remark, setRemark] = useState('');
  const [photo, setPhoto] = useState('');
  const [open, setOpen] = useState(false);
  const send = async () => {
    Method.showWaitDialog();
    // The host knows this path as oms-app/remark/save, without the leading and the doubled slash:
    // under that name the test sets the reply and finds the request.
    const reply = await new NativeHttpRequest('/oms-app//remark/save')
      .addParams('remark', remark)
      .sendRequest();
    Method.hideWaitDialog();
    Method.showToast(http.success(reply) ? '提交成功' : http.msg(reply));
  };
  // 提交 stands here twice, first as plain text. Nothing around that text listens for a press, so
  // press('提交') finds one button and needs no place.
  return (
    <>
      <Text>提交</Text>
      <TextInput placeholder="请输入备注" maxLength={4} value={remark} onChangeText={setRemark} />
      <Button words="提交" onPress={() => Method.showDialog({message: '确定提交吗？', okAction: send})} />
      <TouchableOpacity onPress={() => Method.openCamera((_code, paths) => setPhoto(JSON.parse(paths)[0]))}>
        <Image source={{uri: photo || 'icon_add'}} />
      </TouchableOpacity>
      <Button words="说明" onPress={() => setOpen(true)} />
      <Button
        words="列表"
        onPress={() => RouterUtils.skipRouter(RouterUrl.ReactPage, {page: 'ListPage', data: {from: 'form'}})}
      />
      {open && (
        <ModalFrame onRequestClose={() => setOpen(false)}>
          <Text>请如实填写</Text>
        </ModalFrame>
      )}
    </>
  );
};

/**
 * It starts with one row and gains one each time its end is reached, so 第2条 shows that scrolling
 * has loaded more.
 */
const ListPage = () => {
  const [count, setCount] = useState(1);
  return (
    <FlatList
      data={Array.from({length: count}, (_, index) => `第${index + 1}条`)}
      renderItem={({item}) => <Text>{item}</Text>}
      onEndReached={() => setCount(count + 1)}
    />
  );
};

/** Nothing tells its fields apart but their labels. */
const AlikePage = () => {
  const [pressed, setPressed] = useState(-1);
  // Each change builds on the code of the last drawing, so a digit must be drawn before the next
  // is typed.
  const [code, setCode] = useState(['', '', '']);
  return (
    <>
      <FormRow label="单价(不含税)">
        <FormInput />
      </FormRow>
      <FormRow label="运费">
        <FormInput />
      </FormRow>
      {code.map((value, place) => (
        <TextInput
          key={place}
          accessibilityLabel={`第${place + 1}位`}
          value={value}
          onChangeText={typed => setCode(code.map((digit, at) => (at === place ? typed : digit)))}
        />
      ))}
      <Text>{`验证码${code.join('')}`}</Text>
      {[0, 1].map(place => (
        <Button key={place} words="删除" onPress={() => setPressed(place)} />
      ))}
      <Text>{`已删除${pressed}`}</Text>
    </>
  );
};

const PicturePage = () => <Image source={{uri: 'icon_of_nobody'}} />;

const mockPages = {AlikePage, FormPage, ListPage, PicturePage};

// Jest lifts this call above the imports, when mockPages has no value yet. The getter reads it
// only once the app asks for its routes, and Jest lets a factory use an outer variable only if its
// name begins with "mock".
jest.mock('../../src/app/RouteTable', () => ({
  get RouteTable() {
    return Object.entries(mockPages).map(([name, Page]) => ({title: name, name, component: () => Page}));
  },
}));

test('a form from typing to its answer', async () => {
  host.backEnd.reply('oms-app/remark/save', ({remark}) => ({
    resultCode: '1111',
    resultMsg: `已有备注${remark}`,
  }));
  // The reply has to be late, or the wait overlay would be gone before the test can look for it.
  host.faults.late = 2000;
  await openScreen('FormPage');
  await type('请输入备注', '等待卸货');
  await press('提交');
  expect(String(host.surface('dialog'))).toBe('dialog "提示: 确定提交吗？" [取消, 确定]');
  await press('确定');
  expect(isWaiting()).toBe(true);
  await wait(2000);
  expect(isWaiting()).toBe(false);
  expect(host.sent('oms-app/remark/save')).toEqual([{remark: '等待卸货'}]);
  expect(host.toasts).toEqual(['已有备注等待卸货']);
});

test('a photo from the camera', async () => {
  await openScreen('FormPage');
  await press(picture('icon_add'));
  await host.surface('album').choose(1);
  // No expect is needed: picture throws if the screen does not show it.
  picture(host.platform.album[0]);
});

test('a picture that the host lacks, where a phone would show nothing', () =>
  expect(openScreen('PicturePage')).rejects.toThrow('The host carries no picture "icon_of_nobody"'));

test('a modal covers the page until the back key closes it', async () => {
  await openScreen('FormPage');
  await press('说明');
  // The button is still mounted, but press searches only the modal on top, and so does the list of
  // words in its message.
  await expect(press('列表')).rejects.toThrow('The user sees: 请如实填写');
  await goBack();
  await press('列表');
  expect(pages()).toEqual(['FormPage', 'ListPage']);
  expect(pageData()).toEqual({from: 'form'});
  await scrollToEnd();
  screen.getByText('第2条');
  await goBack();
  expect(pages()).toEqual(['FormPage']);
  await goBack();
  expect(pages()).toEqual([]);
});

test('fields are known by their labels, equal buttons by their place', async () => {
  await openScreen('AlikePage');
  await type('单价(不含税)', '126');
  expect(screen.getByLabelText('单价(不含税)').props.value).toBe('126');
  expect(screen.getByLabelText('运费').props.value).toBe('');
  // No label says this, so the search goes on to placeholders and values, where both form inputs
  // match.
  await expect(type('请输入', '126')).rejects.toThrow('2 text fields say "请输入"');

  await typeCode('730');
  screen.getByText('验证码730');

  await expect(press('删除')).rejects.toThrow('2 buttons say "删除"');
  await press('删除', 1);
  screen.getByText('已删除1');
  // Places count from 0, so two buttons have the places 0 and 1.
  await expect(press('删除', 2)).rejects.toThrow('Only 2 buttons');
});
