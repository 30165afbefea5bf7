import {gOpenNativeModule} from '../host/gOpenNativeModule';
import {LanguageType} from './LanguageType';

jest.mock('../host/gOpenNativeModule', () => ({gOpenNativeModule: {getStringExtra: jest.fn()}}));

const getStringExtra = jest.mocked(gOpenNativeModule.getStringExtra);

/** The host keeps this choice, and the root mounts. */
const openWith = (language?: string) => {
  getStringExtra.mockImplementation(key => (key === 'kovo_language' ? language : '_wy') as string);
  LanguageType.init();
};

it('asks the host at the first text, and then only when the root mounts', () => {
  getStringExtra.mockReturnValue('_wy');
  expect(LanguageType.getTxt('确定')).toBe('بەلگىلەش');

  getStringExtra.mockReturnValue('');
  expect(LanguageType.getTxt('确定')).toBe('بەلگىلەش');
  expect(getStringExtra).toHaveBeenCalledTimes(1);

  LanguageType.init();
  expect(LanguageType.getTxt('确定')).toBe('确定');
});

it('shows Uyghur texts and web pages to a user who chose Uyghur', () => {
  openWith('_wy');
  expect(LanguageType.getTxt('申请单号：')).toBe('ئىلتىماس نومۇرى:');
  expect(LanguageType.isLanguageWY()).toBe(true);
  expect(LanguageType.getWebUl()).toBe('?lang=ul');
});

it.each(['申请单号', '有效期止', ''])('leaves "%s", which has no Uyghur text, as it is', text => {
  openWith('_wy');
  expect(LanguageType.getTxt(text)).toBe(text);
});

it.each(['_WY', 'wy', '', undefined])('stays Chinese when the host keeps %p', language => {
  openWith(language);
  expect(LanguageType.getTxt('确定')).toBe('确定');
  expect(LanguageType.isLanguageWY()).toBe(false);
  expect(LanguageType.getWebUl()).toBe('');
});
