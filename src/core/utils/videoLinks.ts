const youTube =
  /^(?:https?:\/\/)?(?:[\w-]+\.)*(?:youtu\.be\/|youtube(?:-nocookie)?\.com\/(?:v\/|u\/\w\/|embed\/|watch\?(?:[^#]*&)?v=))([^#&?/]+)/i;
const vimeo = /^(?:https?:\/\/)?(?:[\w-]+\.)*vimeo\.com\/(?:[^?#]*\/)?(\d+)/i;

/** The page that plays a YouTube or Vimeo video inside the application; nothing for other links. */
export const getEmbedVideoLink = (url: string) => {
  const youTubeId = url.match(youTube)?.[1];
  if (youTubeId?.length === 11) return `https://www.youtube.com/embed/${youTubeId}?rel=0&modestbranding=1&controls=2`;
  const vimeoId = url.match(vimeo)?.[1];
  return (
    vimeoId &&
    `https://player.vimeo.com/video/${vimeoId}?controls=1&autoplay=0&quantity=0&responsive=1&title=1&portrait=0&byline=0&loop=0&muted=0&autopause=0`
  );
};
