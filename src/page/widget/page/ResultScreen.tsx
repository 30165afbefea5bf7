import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, Text} from 'react-native';
import {type Action, ButtonRow} from '../Card';
import {colour, look} from '../look';
import {UIImage} from '../picture/UIImage';
import {UIButton} from '../UIButton';
import type {BaseCommPage} from './BaseCommPage';
import {PageFrame, type PageFrameProps} from './PageFrame';

interface ResultScreenProps extends Pick<
  PageFrameProps,
  'pageId' | 'pageParams' | 'showBack' | 'rightText' | 'clickRight'
> {
  page: BaseCommPage;
  title: string;
  picture?: string;
  /** Of a square picture that is smaller than the usual one. */
  pictureSize?: number;
  headline?: ReactNode;
  /** What comes next, or what to do about it. */
  help?: ReactNode;
  /** Between the texts and the buttons. */
  details?: ReactNode;
  /** One stands alone, several share a row. */
  buttons?: (Action | false | undefined)[];
  /** In place of closing this screen. */
  onBack?: () => void;
  /** Above the picture, such as `UISteps`. */
  head?: ReactNode;
  /** Under the buttons. */
  children?: ReactNode;
}

/** How something ended. */
export const ResultScreen = ({
  page,
  title,
  picture = 'order_success_icon',
  pictureSize,
  headline,
  help,
  details,
  buttons = [],
  onBack,
  head,
  children,
  ...frame
}: ResultScreenProps) => {
  const shown = buttons.filter(button => !!button);
  return (
    <PageFrame page={page} style={styles.page} title={title} onBack={onBack} {...frame}>
      <ScrollView contentContainerStyle={styles.content}>
        {head}
        <UIImage
          source={picture}
          style={[
            styles.picture,
            !headline && !help && !details && styles.alone,
            pictureSize !== undefined && {width: pictureSize, height: pictureSize},
          ]}
        />
        {headline ? (
          <Text style={[look.heading, styles.headline, !help && !details && styles.alone]}>{headline}</Text>
        ) : null}
        {help ? <Text style={[look.label, styles.help]}>{help}</Text> : null}
        {details}
        {shown.length === 1 && <UIButton fontSize={16} width={260} {...shown[0]} />}
        {shown.length > 1 && <ButtonRow actions={shown} />}
        {children}
      </ScrollView>
    </PageFrame>
  );
};

const styles = StyleSheet.create({
  page: {backgroundColor: colour.card},
  content: {alignItems: 'center', paddingVertical: 20},
  picture: {width: 200, height: 150, marginTop: 20},
  headline: {marginTop: 16, paddingHorizontal: 14, textAlign: 'center'},
  alone: {marginBottom: 24},
  help: {marginTop: 10, marginBottom: 30, paddingHorizontal: 30, lineHeight: 20, textAlign: 'center'},
});
