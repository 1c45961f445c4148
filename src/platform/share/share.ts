/*
 * Opens the phone's share sheet, with a text as a message or with JSON as a file that is first
 * written to the cache.
 */
import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';
import { writeExport } from '../storage/temporaryFiles';
import type { ShareJson, ShareText } from './share.port';

export const shareText: ShareText = async (message) => {
  // The result isn't looked at, so a dismissed sheet that resolves counts as shared too.
  await Share.share({ message });
  return 'shared';
};

// Android limits a message to 1 MB.
export const shareJson: ShareJson = async (fileName, json) => {
  await shareAsync(writeExport(fileName, json).uri, { mimeType: 'application/json' });
};
