import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {Constant} from '../../../core/Constant';
import type {BaseCommPage} from './BaseCommPage';
import {UIButton, type UIButtonProps} from '../UIButton';
import {UITitleView, type UITitleViewProps} from './UITitleView';

interface PageFrameProps extends Pick<UITitleViewProps, 'title' | 'rightText' | 'clickRight'> {
  page: BaseCommPage;
  /** In place of the plain title bar. */
  head?: ReactNode;
  /** Stays at the bottom edge: as a rule a `BottomButton`. */
  bottom?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * What nearly every screen has around its content: the title bar, the safe area and the screen's dialogs.
 *
 *   <PageFrame bottom={<BottomButton text="确认提交" onPress={this.submit} />} page={this} title="录入装卸费">
 */
export const PageFrame = ({
  page,
  head,
  bottom,
  style,
  children,
  title,
  rightText,
  clickRight,
}: PageFrameProps) => (
  <SafeAreaView edges={['bottom']} style={[styles.page, style]}>
    {head ?? <UITitleView clickRight={clickRight} rightText={rightText} title={title} />}
    {children}
    {bottom}
    {page.initCommView()}
  </SafeAreaView>
);

interface BottomButtonProps extends UIButtonProps {
  /** Lies over the button, where its style places it, and takes no taps. */
  ornament?: ReactNode;
}

/** The action of the whole screen, across its bottom edge. */
export const BottomButton = ({ornament, ...button}: BottomButtonProps) => (
  <View>
    <UIButton borderRadius={0} fontSize={17} height={55} width="100%" {...button} />
    {ornament && (
      <View pointerEvents="none" style={StyleSheet.absoluteFill}>
        {ornament}
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: Constant.color_eff0f3}});
