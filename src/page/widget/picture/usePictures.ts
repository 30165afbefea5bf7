import {useLayoutEffect, useState, useSyncExternalStore} from 'react';
import {Method} from '../../../core/Method';
import {type PickedPicture, readPicked, type UploadedPicture, uploadPicture} from './pictureAnswers';
import type {PictureSource} from './pictureSources';

/** What an owner keeps of a picture: its address, or a record that holds it. */
export interface PictureEntries<Entry> {
  /** The address to show. */
  transformUrl: (entry: Entry) => string;
  /** Without it nothing can be added. */
  transformData?: (picture: UploadedPicture) => Entry;
}

export interface PicturesOptions<Entry> extends PictureEntries<Entry> {
  imgs?: Entry[] | null;
  /** Takes over `imgs` whenever it names other pictures than before. Else only the first `imgs` counts. */
  followImgs?: boolean;
  max: number;
  source: PictureSource;
  /** Uploads one picture after the other, so that they keep the order in which they were chosen. */
  inTurn?: boolean;
  /** Gets the whole list after each picture that was added or deleted. */
  onChange?: (list: Entry[]) => void;
  /** Asked to show that uploads are under way, and that all have ended. */
  showLoading?: (show: boolean) => void;
  /** What the user is told when the answer of the camera can't be read. */
  unreadable?: string;
  /** Sends failures to the host's error report under this name, an unreadable answer with `faultCode`. */
  reportAs?: string;
  faultCode?: string;
}

/** How long the host's camera may take to cover the screen. */
const OPENING_MS = 2000;

class PictureList<Entry> {
  entries: Entry[];

  private given: string;
  private opening = false;
  private batches = 0;
  /** Absent once the widget is gone: then uploads that end change nothing and say nothing. */
  private draw?: () => void;

  constructor(private options: PicturesOptions<Entry>) {
    this.entries = options.imgs ?? [];
    this.given = this.addresses(this.entries);
  }

  workWith(options: PicturesOptions<Entry>) {
    this.options = options;
    const {imgs, followImgs} = options;
    // Owners may make a new list of the same pictures at each drawing.
    if (!followImgs || !imgs || this.addresses(imgs) === this.given) return;
    this.given = this.addresses(imgs);
    this.show(imgs);
  }

  follow = (draw: () => void) => {
    this.draw = draw;
    return () => {
      this.draw = undefined;
    };
  };

  /** Has the user take or choose pictures, and uploads them. */
  add = () => {
    if (!this.draw || this.opening) return;
    this.opening = true;
    // A camera that the user left may never answer.
    const opened = setTimeout(() => (this.opening = false), OPENING_MS);
    const {source, max, unreadable, faultCode} = this.options;
    const room = Math.max(max - this.entries.length, 1);
    source.pick(Math.min(room, source.most ?? room), (code, text) => {
      clearTimeout(opened);
      this.opening = false;
      if (!this.draw) return;
      const picked = readPicked(code, text, unreadable, faultCode);
      if (Array.isArray(picked)) {
        void this.upload(picked.slice(0, source.most));
      } else {
        this.report(picked.failure);
        if (picked.told) Method.showToast(picked.told);
      }
    });
  };

  deleteOne = (deleted: Entry) => {
    const place = this.entries.indexOf(deleted);
    this.keep((_entry, position) => position !== place);
  };

  /** Deletes all entries that show the same picture. */
  deleteSame = (deleted: Entry) => {
    const {transformUrl} = this.options;
    this.keep(entry => transformUrl(entry) !== transformUrl(deleted));
  };

  clear = () => this.show([]);

  isUploading = () => this.batches > 0;

  private keep(stays: (entry: Entry, position: number) => boolean) {
    if (!this.draw) return;
    Method.showToast('已删除图片');
    this.change(this.entries.filter(stays));
  }

  private async upload(files: PickedPicture[]) {
    const failures: string[] = [];
    let refused = this.isFull();

    const uploadOne = async (file: PickedPicture) => {
      if (!this.draw) return;
      const uploaded = await uploadPicture(this.options.source, file);
      if (!this.draw) return;
      if ('failure' in uploaded) {
        this.report(uploaded.failure);
        failures.push(uploaded.told || '上传失败，请重试');
      } else if (this.isFull()) {
        refused = true;
      } else if (this.options.transformData) {
        this.change([...this.entries, this.options.transformData(uploaded)]);
      }
    };

    if (!refused && files.length) {
      this.batches += 1;
      this.options.showLoading?.(true);
      try {
        if (this.options.inTurn) for (const file of files) await uploadOne(file);
        else await Promise.all(files.map(uploadOne));
      } finally {
        this.batches -= 1;
        if (!this.batches) this.options.showLoading?.(false);
      }
    }
    if (!this.draw) return;
    if (refused) Method.showToast('图片数量已达上限！');
    if (failures.length) {
      Method.showToast(files.length === 1 ? failures[0] : `${failures.length}张图片上传失败，请重试`);
    }
  }

  private isFull = () => this.entries.length >= this.options.max;

  private change(entries: Entry[]) {
    this.show(entries);
    this.options.onChange?.(entries);
  }

  private show(entries: Entry[]) {
    this.entries = entries;
    this.draw?.();
  }

  private addresses = (entries: Entry[]) => entries.map(this.options.transformUrl).join('\n');

  private report(failure: string) {
    const {reportAs} = this.options;
    if (reportAs) Method.postException(`${reportAs} ${failure}`);
  }
}

/** The pictures of a widget, which the user adds to and deletes from. */
export const usePictures = <Entry>(options: PicturesOptions<Entry>) => {
  const [list] = useState(() => new PictureList(options));
  // Uploads take long: they end with what the owner hands in by then.
  useLayoutEffect(() => list.workWith(options));
  return {list, entries: useSyncExternalStore(list.follow, () => list.entries)};
};
