import * as v from 'valibot';
import type { Food } from '@/lib/catalog/food';
import { packName } from '../../packName';
import { noteListChanged } from '../listChanges';
import { postOrThrow } from '../request';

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
    name: food && packName(food),
    photos: photo ? [photo] : [],
    pack: token,
  });
  noteListChanged();
  return v.parse(LinkReply, await reply.json());
}

export async function withdrawLink(code: string): Promise<void> {
  await postOrThrow('withdraw', '/api/proposals/withdraw', { code });
  noteListChanged();
}
