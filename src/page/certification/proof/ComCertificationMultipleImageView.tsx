import type {ReactNode, Ref} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {http} from '../../../core/http/http';
import {HelpMark} from '../../widget/HelpMark';
import {colour, look} from '../../widget/look';
import {PictureGroup, type PictureGroupHandle} from '../../widget/picture/PictureGroup';
import {UIImage} from '../../widget/picture/UIImage';

interface ComCertificationMultipleImageViewProps {
  title: string;
  max: number;
  imgs?: string[];
  edit?: boolean;
  /** The audit has found fault with it. */
  isMarked?: boolean;
  isHidden?: boolean;
  /** For a user who doesn't know what to upload. */
  onHelp?: () => void;
  /** The help stands in words under the title, not as a mark behind it. */
  helpInWords?: boolean;
  /** Beside the help. */
  children?: ReactNode;
  onChange?: (list: string[]) => void;
  ref?: Ref<PictureGroupHandle<string>>;
}

/** The pictures of one proof. */
export const ComCertificationMultipleImageView = ({
  title,
  max,
  imgs = [],
  edit = true,
  isMarked = false,
  isHidden = false,
  onHelp,
  helpInWords = false,
  children,
  onChange,
  ref,
}: ComCertificationMultipleImageViewProps) => (
  <PictureGroup<string>
    followImgs
    before={isMarked && <UIImage source="base_warning_red" style={styles.warning} />}
    behind={onHelp && !helpInWords && <HelpMark about={title} onPress={onHelp} />}
    edit={edit}
    imgs={imgs}
    max={max}
    // Whether it may be empty depends on other answers.
    messages={{none: '', tooMany: `${title}最多${max}张，请删除多余的照片`}}
    ref={ref}
    required="after"
    style={[styles.block, isMarked && styles.marked, isHidden && styles.hidden]}
    title={title}
    toast={`(≤${max}张照片)`}
    transformData={({url}) => url}
    transformUrl={http.imagUrl}
    onChange={onChange}
  >
    {((onHelp && helpInWords) || children) && (
      <View style={styles.help}>
        {onHelp && helpInWords && (
          <Text style={look.label}>
            不清楚上传什么？
            <Text
              accessibilityLabel={`${title}说明`}
              accessibilityRole="link"
              style={look.link}
              onPress={onHelp}
            >
              {'查看完整说明>'}
            </Text>
          </Text>
        )}
        {children}
      </View>
    )}
  </PictureGroup>
);

const styles = StyleSheet.create({
  block: {padding: 7, backgroundColor: colour.card},
  marked: {backgroundColor: colour.warned},
  hidden: {display: 'none'},
  warning: {width: 16, height: 16},
  help: {flexDirection: 'row', flexWrap: 'wrap', gap: 14, margin: 7, marginBottom: 0},
});
