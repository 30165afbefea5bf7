/*
 * Chooses the wording of the notice with the address choice and leaves drawing, reading time and
 * answers to `AddressNotice`. The language is read on each render and decides the paragraphs, the
 * instruction and the smaller type. The order, the step and both callbacks pass through unchanged
 * in `notice`.
 */
import {LanguageType} from '../../../core/language/LanguageType';
import {TextUtils} from '../../../core/utils/TextUtils';
import {AddressNotice} from './AddressNotice';
import type {RespAntiDraud} from './antiFraudRequests';

interface AntiDraudDialogNewProps {
  orderId?: string;
  selectNode: string;
  goodsSource?: string;
  /**
   * Only its `addressList` is used here. The caller has already settled `goodsSource` between the
   * screen and this reply.
   */
  antiDraud: RespAntiDraud;
  onClose: () => void;
  onFinish: () => void;
}

const SEVERAL_PLACES = '4';

/**
 * Asterisks mark words in pairs, so an edit must keep their number even. Each paragraph also
 * serves as its own key and must differ from the others.
 */
const chinese = [
  '栖木衡远平台货物信息是*唯一真实有效*请您交易后*必须以平台APP上的卸货地为准*，不要轻信在其他渠道获取的运输信息，*承诺给您高额运费疑似诈骗，栖木衡远绝不会以现金或微信转账方式线下结算，谨防货物被骗。*',
  '*谨防诈骗分子冒充货主或收货人进行诈骗，摘单后必须以平台APP上的卸货地为准，若承运人未按平台APP指定地址卸货，造成货物丢失，承运人将按照货值全价赔偿。*您可能多拿了一些 诈骗分子的运费，但会因此承担此车货物的全部损失。运输过程中*不允许异常停留、偏离目的地路线，*特殊情况需与*平台报备。*',
];

/**
 * Has no asterisks, so nothing in these paragraphs takes the `mark` colour.
 */
const uyghur = [
  'چىمۇ خېڭيۈەن سۇپىسىدىكى يۈك ئۇچۇرى بىردىنبىر ھەقىقىي يۈك ئۇچۇرى، ئەي پى پى دىكى يۈك چۈشۈرۈش ئورنىنى ئاساس قىلىڭ. باشقا يوللاردىن ئېرىشكەن توشۇش ئۇچۇرلىرىغا ئاسانلىقچە ئىشەنمەڭ. سىزگە يۇقىرى توشۇش ھەققى ۋەدە قىلىش ئالدامچىلىق بولۇشى مۇمكىن. چىمۇ خېڭيۈەن ھەرگىزمۇ نەق پۇل ياكى ئۈندىدار ئارقىلىق تور سىرتىدا ھېساب قىلمايدۇ، يۈكىڭىزنىڭ ئالدىنىپ كېتىشىدىن ھوشيار بولۇڭ.',
  'ئالدامچىلارنىڭ ئۆزىنى يۈك ئىگىسى ياكى يۈك ئالغۇچى قىلىپ كۆرسىتىپ ئالدامچىلىق قىلىشىدىن ھوشيار بولۇڭ. ئەگەر توشۇغۇچى سۇپا APP سىدا بەلگىلەنگەن ئادرېس بويىچە يۈك چۈشۈرمىسە، نەتىجىدە يۈك يوقاپ كەتسە، توشۇغۇچى شۇڭا بارلىق جاۋابكارلىقنى ئۈستىگە ئالىدۇ. سىز ئالدامچىلاردىن ئازراق ئارتۇق توشۇش ھەققى ئالغان بولۇشىڭىز مۇمكىن، ئەمما شۇنىڭ بەدىلىگە بۇ ماشىنىدىكى يۈكنىڭ بارلىق زىيىنىنى ئۈستىڭىزگە ئېلىشىڭىزغا توغرا كېلىدۇ.',
];

/**
 * The source is tested before the language: "4" gives the same line in either language, and only
 * other sources, or none, depend on `isUyghur`.
 */
const instructionFor = (goodsSource: string | undefined, isUyghur: boolean) => {
  if (TextUtils.equals(goodsSource, SEVERAL_PLACES)) return '请您选择该运单的其中一个实际*卸货地址*';
  return isUyghur
    ? 'بۇ توشۇش تالونىنىڭ ئەمەلىي يۈك چۈشۈرۈش ئادرېسىنى جەزملەشتۈرۈڭ'
    : '请您确认该运单实际*卸货地址*:';
};

/** Before an order is picked, bid for or shipped. */
export const AntiDraudDialogNew = ({goodsSource, antiDraud, ...notice}: AntiDraudDialogNewProps) => {
  const isUyghur = LanguageType.isLanguageWY();
  return (
    <AddressNotice
      {...notice}
      addressList={antiDraud.addressList}
      texts={{
        title: LanguageType.getTxt('防诈骗提示'),
        warning: LanguageType.getTxt('谨防诈骗'),
        paragraphs: isUyghur ? uyghur : chinese,
        mark: '#FF483F',
        choose: LanguageType.getTxt('请选择'),
        instruction: instructionFor(goodsSource, isUyghur),
        small: isUyghur,
      }}
    />
  );
};
