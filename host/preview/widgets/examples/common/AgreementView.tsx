/*
 * Shows an agreement row that is steered through its ref once it is drawn. The check box tells it
 * to show or hide the insurance agreement, and the button calls its `check`.
 */
import {useRef, useState} from 'react';
import {View} from 'react-native';
import {AgreementView, type AgreementHandle} from '../../../../../src/page/common/agreement/AgreementView';
import {EAgreementType} from '../../../../../src/page/common/agreement/EAgreementType';
import {UIButton} from '../../../../../src/page/widget/UIButton';
import {UICheckBox} from '../../../../../src/page/widget/form/UICheckBox';
import type {WidgetExample} from '../../WidgetExample';

const {SHIP, INSURANCE, INTEGRITY} = EAgreementType;

const prePayData = {
  preRatio: '60',
  freightType: '1',
  pbCarrierUnitMoney: '128',
  weight: '31.5',
  serviceMoney: '36.29',
};

/**
 * This and `prePayData` are made once outside the component, so each draw passes the same objects,
 * though the arrays around the keys and this entry are new.
 */
const explanation = {contentId: INTEGRITY, contentDescAlias: '预付服务说明', hookShow: true};

const Example = () => {
  const row = useRef<AgreementHandle>(null);
  const [isProtected, setProtected] = useState(false);

  // The box and the row are told separately, so both calls are needed to keep them in step. While
  // the row is not mounted, the ref is null and the call is skipped.
  const turn = (value: boolean) => {
    setProtected(value);
    if (value) row.current?.showKey(INSURANCE);
    else row.current?.hiddenKey(INSURANCE);
  };

  return (
    <View style={{gap: 10, paddingHorizontal: 15}}>
      <UICheckBox
        checked={isProtected}
        label="货物安全保障"
        style={{alignSelf: 'flex-start'}}
        onChange={turn}
      />
      <AgreementView
        extraContentIds={[explanation]}
        keys={[SHIP, INSURANCE]}
        prePayData={prePayData}
        ref={row}
      />
      <UIButton text="确认抢单" onPress={() => row.current?.check()} />
    </View>
  );
};

export const example: WidgetExample = {title: 'AgreementView', render: Example};
