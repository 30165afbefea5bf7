import {LanguageType} from '../../../core/language/LanguageType';
import {UserType} from '../../common/login/UserType';

export const receivedTitle = () => LanguageType.getTxt(UserType.isCarrier() ? '卸货成功' : '提交结果');
