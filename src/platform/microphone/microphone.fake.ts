import type { Clip, Microphone } from './microphone.port';

export const CLIP: Clip = { audio: 'c3BlZWNo', mime: 'audio/mp4' };

/** A test sets how loud the room is, and sees how many recordings hold the microphone. */
export const room = { amplitude: 0, holders: 0 };

export const microphone: Microphone = {
  canRecord: () => true,
  async record() {
    room.holders++;
    return {
      amplitude: () => room.amplitude,
      stop: async () => {},
      read: async () => CLIP,
      async release() {
        room.holders--;
      },
    };
  },
};
