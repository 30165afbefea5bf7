/*
 * Shows a licence in two versions under two tabs, paper and electronic, and keeps no state of its
 * own: the parent says which tab is chosen and hears of a press. Both versions are rendered at the
 * same time and the one not chosen is merely hidden, so changing tabs does not unmount its picture
 * slots.
 */
import {StyleSheet, Text, TouchableOpacity, View} from 'react-native';
import {LanguageType} from '../../../core/language/LanguageType';
import {colour, look} from '../../widget/look';
import {CredentialsTab} from './LicenceForm';
import {PaperView, type PaperViewProps} from './PaperView';

interface CommonCredentialsTabPannelProps {
  /**
   * Has to come back changed after `onTabPress`; a press alone moves nothing here.
   */
  tabIndex: CredentialsTab;
  /** For the licence on paper, and for the electronic one. */
  tabDatas: PaperViewProps[];
  onTabPress: (tab: CredentialsTab) => void;
}

/**
 * Each value is also the index into `tabDatas`: Paper is 0 and Digital is 1, so the data must come
 * in that order.
 */
const tabs = [
  {label: '纸质版', value: CredentialsTab.Paper},
  {label: '电子版', value: CredentialsTab.Digital},
];

/** A licence that the user has on paper or as an electronic one. Both keep the picture that was uploaded for them. */
export const CommonCredentialsTabPannel = ({
  tabIndex,
  tabDatas,
  onTabPress,
}: CommonCredentialsTabPannelProps) => (
  <View style={styles.panel}>
    <View style={styles.tabs}>
      {tabs.map(({label, value}) => (
        <TouchableOpacity
          key={value}
          accessibilityRole="tab"
          accessibilityState={{selected: value === tabIndex}}
          style={[styles.tab, value === tabIndex && styles.chosen]}
          onPress={() => onTabPress(value)}
        >
          <Text style={value === tabIndex ? styles.chosenLabel : look.label}>
            {LanguageType.getTxt(label)}
          </Text>
        </TouchableOpacity>
      ))}
    </View>
    {tabs.map(({value}) => (
      <View key={value} style={value !== tabIndex && styles.hidden}>
        <PaperView {...tabDatas[value]} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  panel: {backgroundColor: colour.card},
  tabs: {flexDirection: 'row', gap: 12, padding: 14, paddingBottom: 0},
  tab: {
    flex: 1,
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: colour.box,
  },
  chosen: {backgroundColor: colour.chosen},
  chosenLabel: {...look.state, color: colour.action},
  hidden: {display: 'none'},
});
