/*
 * Takes feedback from a signed-in person, stores it and forwards it by mail if there is somebody
 * to send it to. The order matters: the caller is known before the body is read, a body that fails
 * its check spends nothing of the daily allowance, and the row is written before the mail goes
 * out.
 */
import { Hono } from 'hono';
import * as v from 'valibot';
import { DAY_MS } from '@/lib/time/instant';
import { dotted } from '@/lib/values/text/dotted';
import { requireCaller } from '../auth/caller';
import { Id, Jpeg, PHOTO_BODY_BYTES, textUpTo } from '../http/fields';
import { readBody } from '../http/input';
import { type Limit, spend } from '../limits/limits';
import type { Mail } from '../outside/mail';
import type { Person } from '../people/schema';
import type { Services } from '../services';
import { feedback } from './schema';

const MESSAGES_A_DAY: Limit = { name: 'feedback', max: 20, windowMs: DAY_MS };

/**
 * The 4000 characters are counted before trimming. A text of nothing but spaces is trimmed to an
 * empty one and refused.
 */
const Message = v.object({
  text: v.pipe(textUpTo(4000), v.trim(), v.nonEmpty()),
  image: v.nullish(Jpeg),
  app: v.object({ platform: Id, shell: Id, version: v.nullish(textUpTo(64)) }),
});

export function feedbackRoutes({ db, settings, sendMail }: Services): Hono {
  // With neither address set, feedback is stored and no mail is sent.
  const operator = settings.FEEDBACK_EMAIL ?? settings.FIRST_USER_EMAIL;
  return new Hono().post('/feedback', async (c) => {
    const person = await requireCaller(c, db);
    const message = await readBody(c, Message, PHOTO_BODY_BYTES);
    await spend(db, MESSAGES_A_DAY, person.email);
    // The keys of `app` are named like the table's columns, so they can be spread into the row.
    await db.insert(feedback).values({ personId: person.id, text: message.text, image: message.image, ...message.app });
    // The message is stored and a failed mail is logged. Sending it again would only store it twice.
    if (operator) await sendMail(forwarded(message, person, operator)).catch(() => {});
    return c.json({ ok: true });
  });
}

function forwarded({ text, image, app }: v.InferOutput<typeof Message>, sender: Person, to: string): Mail {
  return {
    to,
    replyTo: sender.email,
    subject: `Velmaris feedback from ${sender.name}`,
    paragraphs: [text, dotted(sender.email, app.platform, app.shell, app.version)],
    picture: image ?? undefined,
  };
}
