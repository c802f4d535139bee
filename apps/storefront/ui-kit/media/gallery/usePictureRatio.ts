import { useEffect, useState } from 'react';
import { Image } from 'react-native';

type PictureSize = { width: number; height: number; ratio: number };

/** Kept while the app runs, so that a picture seen before opens at once. */
const sizes = new Map<string, PictureSize>();

/** The height of a picture divided by its width; 0 until it is known, 1 if it can't be determined. */
export function usePictureRatio(url: string) {
  const [found, setFound] = useState({ url: '', ratio: 0 });
  const ratio = sizes.get(url)?.ratio ?? (found.url === url ? found.ratio : 0);

  useEffect(() => {
    if (sizes.has(url)) return;
    let isCurrent = true;
    const use = (newRatio: number) => {
      if (isCurrent) setFound({ url, ratio: newRatio });
    };
    Image.getSize(
      url,
      (width, height) => {
        if (!width || !height) return use(1);
        sizes.set(url, { width, height, ratio: height / width });
        use(height / width);
      },
      () => use(1),
    );
    return () => {
      isCurrent = false;
    };
  }, [url]);

  return ratio;
}
