import {Fragment, type ComponentType, type ReactNode, type Ref, useImperativeHandle, useRef} from 'react';
import {http} from '../../../core/http/http';
import {FormPlace} from '../../widget/form/FormPlace';
import type {PictureGroupHandle} from '../../widget/picture/PictureGroup';
import type {EWater, ShipmentsImgObj} from '../form/ShipmentsEGoodInfoRsp';
import type {PhotoBlockProps} from './photoBlocks';

/** What holds for the photos of a kind unless the platform's rule says otherwise. */
interface PhotoKind {
  title: string;
  /** What they should show, as files on the image host; the second one once they were found missing. */
  examples: readonly [string, string];
  most: number;
  /** The fewest photos, for a kind of which one alone is no use. */
  fewest?: number;
  warning?: string;
}

export interface WantedPhotos<Kind extends string = string> {
  kind: Kind;
  rule?: Partial<ShipmentsImgObj>;
  /** Those that are stored. */
  photos: EWater[];
  /** The fewest, in place of the rule's own. 0: there is no such number. */
  min?: string | number;
  /** Shown whatever the rule says. */
  isAlwaysShown?: boolean;
  edit?: boolean;
  /** False: the user can do without them, so nothing warns of it. */
  hasWarning?: boolean;
  /** Stands under them. */
  after?: ReactNode;
}

export interface PhotosHandle<Kind extends string> {
  clear: (...kinds: Kind[]) => void;
}

export interface PhotosProps<Wanted extends WantedPhotos> {
  orderId?: string;
  wanted: Wanted[];
  onChange?: (kind: Wanted['kind'], photos: EWater[]) => void;
  ref?: Ref<PhotosHandle<Wanted['kind']>>;
}

interface PhotoGroupsProps<Form, Wanted extends WantedPhotos> extends PhotosProps<Wanted> {
  kinds: Record<Wanted['kind'], PhotoKind>;
  /** Writes the photos of a kind into the form. */
  keep: (form: Form, kind: Wanted['kind'], photos: EWater[]) => void;
  /** Draws one group. */
  Block: ComponentType<PhotoBlockProps & {wanted: Wanted}>;
}

/** Never more than can be taken, whatever the platform's rule says. */
const fewestOf = ({min, rule}: WantedPhotos, {fewest}: PhotoKind, max: number) => {
  const wanted = min === 0 ? undefined : Number(min ?? (fewest && rule?.minLimitCount)) || fewest;
  return wanted && Math.min(wanted, max);
};

/** The photos of a form, of all kinds that the platform wants. */
export const PhotoGroups = <Form, Wanted extends WantedPhotos>({
  kinds,
  keep,
  Block,
  orderId,
  wanted,
  onChange,
  ref,
}: PhotoGroupsProps<Form, Wanted>) => {
  type Kind = Wanted['kind'];
  const groups = useRef(new Map<Kind, PictureGroupHandle<EWater>>()).current;

  useImperativeHandle(ref, () => ({
    clear: (...cleared) => cleared.forEach(kind => groups.get(kind)?.clear()),
  }));

  return wanted.map(each => {
    const {
      kind,
      rule = {},
      photos,
      isAlwaysShown,
      edit,
      hasWarning = edit !== false,
      after,
    }: WantedPhotos<Kind> = each;
    const {title, examples, most, warning} = kinds[kind];
    const max = Number(rule.limitCount) || most;
    const isWanted = isAlwaysShown || rule.showUploadFlag === '1';
    return (
      <Fragment key={kind}>
        {isWanted && (edit !== false || photos.length > 0) && (
          <FormPlace name={title}>
            <Block
              edit={edit}
              exampleIcon={http.imagUrl(examples[0])}
              exampleToastIcon={http.imagUrl(examples[1])}
              imgs={photos}
              keep={(form: Form, list) => keep(form, kind, list)}
              max={max}
              min={fewestOf(each, kinds[kind], max)}
              orderId={orderId}
              ref={group => {
                if (group) groups.set(kind, group);
                else groups.delete(kind);
              }}
              showReadToastIcon={rule.uploadFlag === '1'}
              takePhoto={rule.takePhotoFlag === '1'}
              title={rule.title || title}
              wanted={each}
              warning={hasWarning ? rule.warningMsg || warning : undefined}
              waterMarkFlag={rule.waterMarkFlag}
              onChange={list => onChange?.(kind, list)}
            />
          </FormPlace>
        )}
        {after}
      </Fragment>
    );
  });
};
