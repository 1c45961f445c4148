import { Share } from 'react-native';
import type { ShareJson, ShareText } from './share.port';

export const shareText: ShareText = async (message) => {
  await Share.share({ message });
  return 'shared';
};

export const shareJson: ShareJson = async (_fileName, json) => {
  await shareText(json);
};
