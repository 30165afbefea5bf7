import {LanguageType} from '../../../core/language/LanguageType';
import {BottomButton} from '../../widget/BottomButton';
import {useForm} from '../../pick/form/FormContext';

/** Submits the bid. */
export const BidButton = () => {
  const form = useForm();
  return <BottomButton text={LanguageType.getTxt('提交期望运价')} onPress={() => void form.submit()} />;
};
