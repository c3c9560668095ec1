import type { FillingPictureProps } from './types';

/** A plain element: long lists hold many, and the shared component draws each one three times. */
export function FillingPicture({ url, top, onSettled }: FillingPictureProps) {
  return (
    <img
      key={url} // the old picture would stay until the new one has loaded
      src={url}
      alt=""
      draggable={false} // a mouse that pulls turns the page
      loading="lazy"
      onLoad={onSettled}
      onError={onSettled}
      style={{
        position: 'absolute',
        inset: 0,
        width: '100%',
        height: '100%',
        objectFit: 'cover',
        objectPosition: `50% ${top}`,
      }}
    />
  );
}
