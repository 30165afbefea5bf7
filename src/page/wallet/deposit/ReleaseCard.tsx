/*
 * Draws one payment as a section: the waybill as the title, the amount as the state, and rows for
 * firm, type, progress and bank card. Both deposit screens use it, and only one asks for the
 * reason of a failure. Rows without a text show '--', whether it is absent or empty.
 */
import {StyleSheet, Text} from 'react-native';
import {colour, look} from '../../widget/look';
import {Section} from '../../widget/Section';
import {tailOf} from '../cards/bankCards';
import type {Release} from './depositRequests';
import {getGrantType} from './grantNames';

/**
 * Keyed by ffState, whose text '2' finds the key 2. An absent or other state falls back to the
 * label colour.
 */
const stateColours: Partial<Record<string, string>> = {1: '#5086FC', 2: '#05A84A', 3: '#F85A00'};

interface ReleaseCardProps {
  release: Release;
  /** Says why a payment has failed. */
  showsReason?: boolean;
}

export const ReleaseCard = ({release, showsReason = false}: ReleaseCardProps) => (
  <Section
    rows={[
      {label: '承运人结算主体公司：', value1: release.subsidiaryName || '--'},
      {label: '发放类型：', value1: getGrantType(release)},
      {
        label: '发放状态：',
        value1: release.ffStateStr || '--',
        color: stateColours[release.ffState ?? ''] ?? colour.label,
      },
      showsReason &&
        release.failReson && {
          // Reached only if the reason is wanted and not empty; otherwise the entry is a falsy
          // value instead of a row.
          uniqueAllLabel: () => <Text style={styles.reason}>发放失败原因：{release.failReson}</Text>,
        },
      {label: '收款银行卡号：', value1: cardOf(release)},
      {label: '银行流水号：', value1: release.bankSn || '--'},
    ]}
    state={{text: `${release.bzjAmount ?? ''}元`, color: colour.text}}
    title={`运单号：${release.orderId ?? ''}`}
  />
);

/** Only the end of the number: the user knows his card by it. */
const cardOf = ({shortPayeeBankName, payeeBankName, payeeBankNo}: Release) =>
  `${shortPayeeBankName || payeeBankName || '--'}（${tailOf(payeeBankNo) || '--'}）`;

const styles = StyleSheet.create({
  reason: {
    ...look.state,
    marginHorizontal: 14,
    marginVertical: 4,
    padding: 8,
    borderRadius: 6,
    color: colour.waiting,
    backgroundColor: colour.warned,
  },
});
