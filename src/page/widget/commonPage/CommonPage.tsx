import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Constant} from '../../../core/Constant';
import {UIFlatListView} from '../list/UIFlatListView';
import {UITitleView} from '../page/UITitleView';
import type {CommonBody} from './CommonBody';
import {CommonButton} from './CommonButton';
import {CommonItem} from './CommonItem';
import {WhitePageView} from './WhitePageView';

interface CommonPageProps<Row extends object> {
  source: CommonBody<Row>;
}

/** A whole screen from its description. */
export const CommonPage = <Row extends object>({source}: CommonPageProps<Row>) => {
  const {bottom} = useSafeAreaInsets();
  const {title, titleColor = Constant.color_white, hasButton, ButtonInfo} = source;
  return (
    <View style={[styles.page, {paddingBottom: bottom}]}>
      {title ? (
        <UITitleView style={{backgroundColor: titleColor}} textStyle={styles.title} title={title} />
      ) : null}
      <Body source={source} />
      {hasButton && <CommonButton buttonInfo={ButtonInfo} />}
    </View>
  );
};

const Body = <Row extends object>({source}: CommonPageProps<Row>) => {
  const {data, backgroundColor = Constant.color_eff0f3} = source;
  const emptyView = (
    <WhitePageView whitePagePicture={source.whitePagePicture} whitePageText={source.whitePageText} />
  );
  if (source.whitePage) return emptyView;

  const rows = <CommonItem data={data} />;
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
  if (data?.length === 1 && data[0].uniqueAllLabel) {
    return <View style={[styles.body, {backgroundColor}]}>{rows}</View>;
  }
  return (
    <ScrollView keyboardShouldPersistTaps="handled" style={[styles.body, {backgroundColor}]}>
      {rows}
    </ScrollView>
  );
};

const drawNothing = () => null;

const styles = StyleSheet.create({
  page: {flex: 1},
  title: {fontSize: 18},
  body: {flex: 1, paddingTop: 8},
});
