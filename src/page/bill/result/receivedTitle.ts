/*
 * Picks the title of a receipt's result by user type and outcome.
 */
import {LanguageType} from '../../../core/language/LanguageType';
import {UserType} from '../../common/login/UserType';

export const receivedTitle = (isReceived = true) =>
  LanguageType.getTxt(UserType.isCarrier() && isReceived ? '卸货成功' : '提交结果');
