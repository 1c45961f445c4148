/*
 * Posts a person's feedback, with an optional picture and details of the app, then gives the reply
 * to `requireOk` with the status in its message.
 */
import { cloudFetch, jsonRequest } from '@/lib/cloud/client';
import { requireOk } from '@/lib/cloud/failure';

export const FEEDBACK_MAX_CHARS = 4000;

interface Feedback {
  text: string;
  /** A JPEG data URL. */
  image: string | null;
  app: { platform: string; shell: string; version: string | null };
}

export async function sendFeedback(feedback: Feedback): Promise<void> {
  const reply = await cloudFetch('/api/feedback', jsonRequest('POST', feedback));
  await requireOk(reply, `feedback ${reply.status}`);
}
