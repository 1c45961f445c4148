import * as v from 'valibot';
import type { Food } from '@/lib/catalog/food';
import { postOrThrow } from './request';

interface LinkProposal {
  code: string;
  /** Null reports that the code is not the product that it opens. */
  food: Food | null;
  /** The front of the pack as a JPEG data URL, and the token of its reading. */
  photo: string | null;
  token: string | null;
}

/** Any status but "applied" means that the proposal waits to be checked. */
const LinkReply = v.object({ status: v.string(), id: v.nullish(v.string()) });

export type LinkReply = v.InferOutput<typeof LinkReply>;

export async function sendLink({ code, food, photo, token }: LinkProposal): Promise<LinkReply> {
  const reply = await postOrThrow('link', '/api/proposals', {
    kind: 'link',
    code,
    target: food?.externalId ?? null,
    name: food && (food.nameEl || food.nameEn),
    photos: photo ? [photo] : [],
    pack: token,
  });
  return v.parse(LinkReply, await reply.json());
}

export async function withdrawLink(code: string): Promise<void> {
  await postOrThrow('withdraw', '/api/proposals/withdraw', { code });
}
