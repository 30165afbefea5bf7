import {type ReactNode, useEffect, useEffectEvent} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {onBackKey} from '../../../core/device/backKey';
import type {TrackingParams} from '../../../core/tracking/PageParamStore';
import {colour} from '../look';
import type {BaseCommPage} from './BaseCommPage';
import {isShown} from './exchange';
import {UITitleView, type UITitleViewProps} from './UITitleView';
import {useVisit} from './useVisit';

export interface PageFrameProps extends Pick<
  UITitleViewProps,
  'title' | 'showBack' | 'rightText' | 'clickRight'
> {
  page: BaseCommPage;
  /** In place of the plain title bar. */
  head?: ReactNode;
  /** Stays at the bottom edge: as a rule a `BottomButton`. */
  bottom?: ReactNode;
  /** In place of going back, by the arrow and by the phone's back key: for a form that asks before it is left. */
  onBack?: () => void;
  /** Under this name the host counts the visits of the screen, and how long they last. */
  pageId?: string;
  /** What each record of the visit carries. */
  pageParams?: TrackingParams;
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
  onBack,
  pageId,
  pageParams,
  style,
  children,
  title,
  showBack,
  rightText,
  clickRight,
}: PageFrameProps) => {
  useBackKey(page, onBack);
  useVisit(pageId, pageParams);
  return (
    <SafeAreaView edges={['bottom']} style={[styles.page, style]}>
      {head ?? (
        <UITitleView
          clickBack={onBack}
          clickRight={clickRight}
          rightText={rightText}
          showBack={showBack}
          title={title}
        />
      )}
      {children}
      {bottom}
      {page.initCommView()}
    </SafeAreaView>
  );
};

const useBackKey = (page: BaseCommPage, onBack?: () => void) => {
  const isAsked = Boolean(onBack);
  const goBack = useEffectEvent(() => {
    // The key reaches all open screens.
    if (!onBack || !isShown(page)) return false;
    onBack();
    return true;
  });
  useEffect(() => {
    if (!isAsked) return undefined;
    // A swipe would leave the screen without `onBack`.
    page.props.navigation.setOptions({gestureEnabled: false});
    return onBackKey(() => goBack());
  }, [isAsked, page]);
};

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: colour.page}});
