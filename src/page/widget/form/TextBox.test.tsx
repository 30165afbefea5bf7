/*
 * Checks that `TextBox` and `PictureGroup` hold their own contents, and how the box cuts and
 * filters text. The first test uses a whole page that counts its drawings; the table after it
 * renders the box alone, with the filter from `without`.
 */
import {fireEvent, render} from '@testing-library/react-native';
import {createRef} from 'react';
import {View} from 'react-native';
import {host, openScreen, press, screen, type} from '../../../../host/testing/openScreen';
import {http} from '../../../core/http/http';
import {TextUtils} from '../../../core/utils/TextUtils';
import {BaseCommPage} from '../page/BaseCommPage';
import {ChoiceSheet} from './ChoiceSheet';
import {PictureGroup, type PictureGroupHandle} from '../picture/PictureGroup';
import {TextBox, without} from './TextBox';
import {UIButton} from '../UIButton';

let drawings = 0;

/**
 * Only `kind` and `choosing` are state. The remark goes into a plain field and the pictures are
 * read through a ref at submit, so neither causes a render.
 */
class ClaimPage extends BaseCommPage<{kind?: string; choosing: boolean}> {
  state = {kind: '压车费', choosing: false};
  remark = '';
  photos = createRef<PictureGroupHandle<string>>();

  submit = () => this._showToast([this.state.kind, this.remark, this.photos.current?.getImages().length]);

  render() {
    drawings += 1;
    return (
      <View>
        <TextBox maxLength={50} placeholder="备注" onChangeText={text => (this.remark = text)} />
        <PictureGroup
          max={3}
          ref={this.photos}
          title="照片"
          transformData={({url}) => url}
          transformUrl={http.imagUrl}
        />
        <UIButton text="类型" onPress={() => this.setState({choosing: true})} />
        {this.state.choosing && (
          <ChoiceSheet
            options={[{value: '装卸费', label: '装卸费'}]}
            onChoose={kind => this.setState({kind})}
            onClose={() => this.setState({choosing: false})}
          />
        )}
        <UIButton text="提交" onPress={this.submit} />
      </View>
    );
  }
}

const mockPage = () => ClaimPage;
jest.mock('../../../app/RouteTable', () => ({
  RouteTable: [{title: '', name: 'ClaimPage', component: () => mockPage()}],
}));

test('typing and adding pictures do not draw the screen anew, and a new drawing keeps both', async () => {
  await openScreen('ClaimPage');
  // Opening the screen has drawn it already, so the count starts here.
  drawings = 0;
  await type('备注', '等');
  await type('等', '等待3小时');
  await press('添加图片');
  await host.surface('album').choose(2);
  expect(drawings).toBe(0);

  // Opening the sheet and choosing both set state, which draws the page anew. The box is given no
  // `text`, so nothing replaces what was typed.
  await press('类型');
  await press('装卸费');
  screen.getByDisplayValue('等待3小时');
  await press('提交');
  expect(host.toasts).toEqual(['装卸费,等待3小时,2']);
});

const told = '不允许输入特殊字符或表情';

// The limit of 10 counts UTF-16 units, of which an emoji takes two. In the second row nine
// characters and half an emoji fit; the half is dropped before the filter sees it, hence 9/10 and
// no toast. In the last row the text shrinks from 4 units to 3 and was forbidden before, so it is
// taken.
test.each([
  ['a longer text', '', '货主临时改了装货时间和地点', '货主临时改了装货时间', []],
  ['an emoji at the cut', '', '货主临时改了装货时😀', '货主临时改了装货时', []],
  ['a forbidden sign', '等待', '等待😀', '等待', [told]],
  ['deleting in an old text with a forbidden sign', '等😀待', '等😀', '等😀', []],
])('%s', async (_name, text, typed, expected, toasts) => {
  const filter = without(TextUtils.containsIllegalCharacters, told);
  render(<TextBox filter={filter} maxLength={10} text={text} />);
  // This hands the whole string to the box's handler, so its own cut has to shorten it.
  fireEvent.changeText(screen.getByDisplayValue(text), typed);
  screen.getByDisplayValue(expected);
  screen.getByText(`${expected.length}/10`);
  expect(host.toasts).toEqual(toasts);
});
