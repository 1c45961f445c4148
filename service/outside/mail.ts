import { createTransport } from 'nodemailer';
import { Failure } from '../http/failure';
import { logProblem } from '../log';

const TIMEOUT_MS = 15_000;

export interface MailText {
  subject: string;
  paragraphs: string[];
}

export interface Mail extends MailText {
  to: string;
  replyTo?: string;
  /** A JPEG to attach. */
  picture?: Buffer;
}

export type SendMail = (mail: Mail) => Promise<void>;

export function bodyOf({ paragraphs }: MailText): string {
  return `${paragraphs.join('\n\n')}\n`;
}

/** A mail that the server does not take is logged and fails with a 503. */
export function smtpMail(url: string, from: string): SendMail {
  const transport = createTransport({
    url,
    dnsTimeout: TIMEOUT_MS,
    connectionTimeout: TIMEOUT_MS,
    greetingTimeout: TIMEOUT_MS,
    socketTimeout: TIMEOUT_MS,
  });

  return async (mail) => {
    const { to, replyTo, subject, picture } = mail;
    const attachments = picture ? [{ filename: 'picture.jpg', content: picture }] : [];
    await transport.sendMail({ from, to, replyTo, subject, text: bodyOf(mail), attachments }).catch((error: Error) => {
      logProblem(`A mail could not be sent: ${error.message}`);
      throw new Failure(503, 'The email could not be sent');
    });
  };
}
