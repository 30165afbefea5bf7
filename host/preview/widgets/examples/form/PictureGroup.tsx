/*
 * Shows four picture widgets with different limits and ways of holding their pictures.
 * PictureGroup works on the caller's own Picture type, so two functions translate at its edges:
 * transformData builds a Picture from a taken one, and transformUrl turns a Picture into an
 * address to display. The single-file view is driven by Example, which stores what an upload
 * reports and clears it on deletion.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {http} from '../../../../../src/core/http/http';
import {LanguageType} from '../../../../../src/core/language/LanguageType';
import {PictureGroup} from '../../../../../src/page/widget/picture/PictureGroup';
import {severalPictures} from '../../../../../src/page/widget/picture/cameraAndAlbum';
import {UIImageMultipleFileView} from '../../../../../src/page/widget/picture/UIImageMultipleFileView';
import {UIImageSelectView} from '../../../../../src/page/widget/picture/UIImageSelectView';
import {UIImageSingleFileView} from '../../../../../src/page/widget/picture/UIImageSingleFileView';
import {photo} from '../../../../backEnd/story/photos';
import type {WidgetExample} from '../../WidgetExample';

/**
 * The optional field covers a picture that comes without an original: original?.url is then
 * undefined.
 */
interface Picture {
  picUrl: string;
  picOrgUrl?: string;
}

const Example = () => {
  // Goes back to the view as its url, so a successful upload shows up only because onPostSuccess
  // stores it here.
  const [licence, setLicence] = useState('');
  // The group starts with one picture against a min of 2 and a max of 5, so it is one short and
  // has room for four. The select view starts full, with two pictures out of two.
  return (
    <View style={{gap: 10, backgroundColor: '#fff'}}>
      <PictureGroup<Picture>
        required
        imgs={[{picUrl: photo('receipt')}]}
        max={5}
        min={2}
        source={severalPictures({waterMarkFlag: '1', orderId: '102506120831045'})}
        title={LanguageType.getTxt('发货单据照片')}
        toast="最少上传2张，最多可上传5张照片"
        transformData={({url, original}) => ({picUrl: url, picOrgUrl: original?.url})}
        transformUrl={({picUrl}) => http.imagUrl(picUrl)}
        warning={LanguageType.getTxt('证件清晰、完整、原件拍摄')}
      />
      <UIImageMultipleFileView
        edit
        exampleIcon="apply_photo_template"
        exampleToastIcon="apply_photo_template"
        max={4}
      />
      <UIImageSelectView
        imgs={[photo('receipt'), photo('cargo')]}
        max={2}
        rowSize={5}
        transformUrl={http.imagUrl}
      />
      <View style={{alignItems: 'center'}}>
        <UIImageSingleFileView
          imgStyle={{width: 240}}
          url={licence}
          onDelPic={() => setLicence('')}
          onPostSuccess={setLicence}
        />
      </View>
    </View>
  );
};

export const example: WidgetExample = {
  title: 'PictureGroup, UIImageMultipleFileView, UIImageSelectView, UIImageSingleFileView',
  render: Example,
};
