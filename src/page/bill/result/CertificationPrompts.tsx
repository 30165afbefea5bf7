/*
 * Draws the two calls to action that follow from the user's certification, a button for the
 * licence and a link for incomplete papers. Both take the hook's result as props and draw nothing
 * while their flag is false.
 */
import {StyleSheet, Text} from 'react-native';
import {openPage} from '../../../core/navigation/openPage';
import {RouterUrl} from '../../../core/navigation/RouterUrl';
import {RouterUtils} from '../../../core/navigation/RouterUtils';
import {look} from '../../widget/look';
import {UIButton} from '../../widget/UIButton';
import type {useCertification} from './certification';

/**
 * Derived from the hook, so a renamed or dropped flag shows up here as a type error.
 */
type Certification = ReturnType<typeof useCertification>;

export const LicencePrompt = ({needsLicence}: Certification) =>
  needsLicence && (
    <UIButton
      outlined
      style={styles.button}
      text="上传从业资格证"
      width={260}
      onPress={() => openPage('DriverEmploymentRiskPage')}
    />
  );

export const CompletionPrompt = ({isUnfinished, isRejected}: Certification) => {
  // A final rejection has a page of its own; the other unfinished states lead to the page for
  // additional papers.
  const complete = () =>
    RouterUtils.skipRouter(
      isRejected
        ? RouterUrl.CertificationAuthenticationFinalJudgmentNoPass
        : RouterUrl.DriverCertificationAddtional,
    );
  return (
    isUnfinished && (
      <Text accessibilityRole="link" style={look.link} onPress={complete}>
        {'请完善资料，以免不能及时提现 >'}
      </Text>
    )
  );
};

const styles = StyleSheet.create({button: {alignSelf: 'center'}});
