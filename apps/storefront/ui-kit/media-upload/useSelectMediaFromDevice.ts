import type { MediaPickerOptions } from '@platform/mediaPicker';
import { useEffect, useRef } from 'react';
import { useToast } from '../feedback/useToast';
import type { MediaFile } from './MediaFile';
import {
  getPickerErrorMessage,
  pickMediaFromGallery,
  pickMediaUsingCamera,
  pickMediaUsingFiles,
} from './pickMedia';

type Options = {
  mediaType?: MediaPickerOptions['mediaType'];
  /** Called with an empty list when nothing was picked, or after a failure, which shows in a toast. */
  onSelect: (files: MediaFile[]) => void;
  limit?: number;
  /** In seconds. */
  videoDurationLimit?: number;
};

/** Returns functions that pick from the gallery, from the camera, and a document, in this order. */
export function useSelectMediaFromDevice({ mediaType, onSelect, limit = 1, videoDurationLimit }: Options) {
  const [showToast] = useToast();
  const isMounted = useRef(false);

  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  const select = async (pick: Promise<MediaFile[]>) => {
    let files: MediaFile[] = [];
    try {
      files = await pick;
    } catch (error) {
      if (isMounted.current && error instanceof Error) {
        showToast(error.message || getPickerErrorMessage('others'));
      }
    }
    if (isMounted.current) onSelect(files);
  };

  return [
    () => void select(pickMediaFromGallery({ mediaType, selectionLimit: Math.max(limit, 1) })),
    () => void select(pickMediaUsingCamera({ mediaType, durationLimit: videoDurationLimit })),
    () => void select(pickMediaUsingFiles()),
  ] as const;
}
