export interface Watched {
  /** Told whole per cent, and nothing while the length is unknown. */
  onProgress?: (percent: number) => void;
}

export const reportProgress = ({ onProgress }: Watched, done: number, total: number) => {
  if (total > 0) onProgress?.(Math.min(100, Math.floor((done / total) * 100)));
};
