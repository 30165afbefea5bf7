/*
 * Turns a `CommonBody` into a whole screen: title bar at the head, buttons at the bottom and
 * `Body` between them. `Body` picks one of four layouts, tested in a fixed order: the empty page,
 * a list with rows below it, a single row that fills the page, or scrolling rows. The frame is
 * drawn in each case, so an empty page keeps its title and buttons. Nothing is copied into state,
 * so changes made in place show at the next render.
 */
import {ScrollView, StyleSheet, View} from 'react-native';
import {UIFlatListView} from '../list/UIFlatListView';
import {colour} from '../look';
import type {BaseCommPage} from '../page/BaseCommPage';
import {PageFrame} from '../page/PageFrame';
import {UITitleView} from '../page/UITitleView';
import type {CommonBody} from './CommonBody';
import {CommonButton} from './CommonButton';
import {CommonItem} from './CommonItem';
import {WhitePageView} from './WhitePageView';

interface CommonBodyProps<Row extends object> {
  source: CommonBody<Row>;
}

interface CommonPageProps<Row extends object> extends CommonBodyProps<Row> {
  /** The screen whose dialogs are shown above the content. */
  page: BaseCommPage;
}

/** @deprecated Take `PageFrame`. This draws a whole screen from its description. */
export const CommonPage = <Row extends object>({page, source}: CommonPageProps<Row>) => {
  // `titleColor` paints the background of the title bar, not its text.
  const {title, titleColor = colour.card, hasButton, ButtonInfo} = source;
  return (
    <PageFrame
      bottom={hasButton && <CommonButton buttonInfo={ButtonInfo} />}
      head={
        title ? (
          <UITitleView style={{backgroundColor: titleColor}} textStyle={styles.title} title={title} />
        ) : (
          <></>
        )
      }
      page={page}
    >
      <Body source={source} />
    </PageFrame>
  );
};

const Body = <Row extends object>({source}: CommonBodyProps<Row>) => {
  const {data, backgroundColor = colour.page} = source;
  // Serves twice: as the whole body, and as what the list shows when it has no entries.
  const emptyView = (
    <WhitePageView whitePagePicture={source.whitePagePicture} whitePageText={source.whitePageText} />
  );
  // Must come before the list case, or a page marked as empty would still mount the list and send
  // its request.
  if (source.whitePage) return emptyView;

  const rows = <CommonItem data={data} />;
  // The rows are siblings of the list and do not scroll with it.
  if (source.isFlashList) {
    return (
      <View style={[styles.body, {backgroundColor}]}>
        <UIFlatListView
          autoRefresh
          emptyComponentView={emptyView}
          params={source.uiFlashListParams}
          path={source.uiFlashListPath ?? ''}
          ref={source.uiFlashListRef}
          renderItemView={source.renderListItem ?? drawNothing}
        />
        {rows}
      </View>
    );
  }
  // Such a row scrolls by itself, so it gets a plain view that bounds its height instead of a
  // second scroll area around it.
  if (data?.length === 1 && data[0].uniqueAllLabel) {
    return <View style={[styles.body, {backgroundColor}]}>{rows}</View>;
  }
  return (
    <ScrollView keyboardShouldPersistTaps="handled" style={[styles.body, {backgroundColor}]}>
      {rows}
    </ScrollView>
  );
};

/**
 * Kept outside the component so that the list receives the same function on each render.
 */
const drawNothing = () => null;

const styles = StyleSheet.create({
  title: {fontSize: 18},
  body: {flex: 1, paddingTop: 8},
});
