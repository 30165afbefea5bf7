import {useLayoutEffect, useReducer, useState} from 'react';
import {Method} from '../../../core/Method';
import type {UploadedPicture} from './pickedPictures';
import {type UploadOptions, useUploads} from './PictureUploads';

/** What an owner keeps of a picture: its address, or a record that holds it. */
interface PictureEntries<Entry> {
  /** The address to show. */
  transformUrl: (entry: Entry) => string;
  /** Without it nothing can be added. */
  transformData?: (picture: UploadedPicture) => Entry;
}

export interface PicturesOptions<Entry> extends PictureEntries<Entry>, UploadOptions {
  imgs?: Entry[] | null;
  /** Takes over `imgs` whenever it names other pictures than before. Otherwise only the first `imgs` counts. */
  followImgs?: boolean;
  max: number;
  /** Gets the whole list after each picture that was added or deleted. */
  onChange?: (list: Entry[]) => void;
}

class PictureList<Entry> {
  entries: Entry[];

  private given: string;

  constructor(
    private options: PicturesOptions<Entry>,
    private readonly draw: () => void,
  ) {
    this.entries = options.imgs ?? [];
    this.given = this.addresses(this.entries);
  }

  workWith(options: PicturesOptions<Entry>) {
    this.options = options;
    const {imgs, followImgs} = options;
    // Owners may make a new list of the same pictures on each render.
    if (!followImgs || !imgs || this.addresses(imgs) === this.given) return;
    this.given = this.addresses(imgs);
    this.show(imgs);
  }

  room = () => this.options.max - this.entries.length;

  add = (uploaded: UploadedPicture) => {
    if (this.options.transformData) this.change([...this.entries, this.options.transformData(uploaded)]);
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

  private keep(stays: (entry: Entry, position: number) => boolean) {
    Method.showToast('已删除图片');
    this.change(this.entries.filter(stays));
  }

  private change(entries: Entry[]) {
    this.show(entries);
    this.options.onChange?.(entries);
  }

  private show(entries: Entry[]) {
    this.entries = entries;
    this.draw();
  }

  private addresses = (entries: Entry[]) => entries.map(this.options.transformUrl).join('\n');
}

/** The pictures of a widget, which the user adds to and deletes from. */
export const usePictures = <Entry>(options: PicturesOptions<Entry>) => {
  const [, draw] = useReducer((drawings: number) => drawings + 1, 0);
  const [list] = useState(() => new PictureList(options, draw));
  useLayoutEffect(() => list.workWith(options));
  return {list, entries: list.entries, ...useUploads({...options, room: list.room, onStored: list.add})};
};
