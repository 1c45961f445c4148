/*
 * Lists one person's uploads page by page from two sources, the photos of meals and those of
 * proposals. Each source is a select of the same columns in the same order, which the union needs,
 * so a column that one side lacks is filled with a typed null or a constant. Counting, sorting and
 * cutting out the page all happen in the database over the union, and only the listed rows are
 * turned into the reply.
 */
import { and, desc, eq, sql } from 'drizzle-orm';
import { unionAll } from 'drizzle-orm/pg-core';
import type { PersonPhoto, PersonPhotosPage } from '@/lib/admin/people/wire';
import type { MealFields } from '@/lib/meal/records';
import type { Db } from '../../db/database';
import { photos } from '../../photos/schema';
import { proposalPhotos, proposals } from '../../proposals/schema';
import { notHidden } from '../../sync/deleted';
import { meals } from '../../sync/schema';
import { pageOf } from '../paging';

const PAGE_SIZE = 24;

/** The photos of a person's meals and of their proposals as one list, the latest upload first. */
export async function personPhotos(db: Db, personId: string, page: number): Promise<PersonPhotosPage> {
  const all = unionAll(mealPhotos(db, personId), labelPhotos(db, personId)).as('uploads');
  const { paging, offset } = pageOf(page, PAGE_SIZE, await db.$count(all));
  // Photos of one proposal share its creation time, so the id and then the position settle their
  // order. Without them a photo could turn up on two pages, or on none.
  const listed = await db.select().from(all).orderBy(desc(all.at), all.id, all.n).limit(PAGE_SIZE).offset(offset);
  return { ...paging, photos: listed.map((photo) => ({ ...photo, at: photo.at.toISOString() })) };
}

/**
 * The field goes in as a parameter, and the cast tells Postgres that it is a key and not an array
 * index. A missing key gives null.
 */
function ofMeal(field: keyof MealFields) {
  return sql<string | null>`${meals.record} ->> ${field}::text`;
}

/**
 * A photo is matched to the meal with the same person and id. The outer join keeps a photo that
 * has no such meal, with day, slot and name null.
 */
function mealPhotos(db: Db, personId: string) {
  return db
    .select({
      kind: sql<PersonPhoto['kind']>`'meal'`.as('kind'),
      id: sql<string>`${photos.id}`.as('id'),
      n: sql<number>`0`.as('n'),
      at: photos.createdAt,
      day: ofMeal('localDate').as('day'),
      slot: ofMeal('mealSlot').as('slot'),
      name: sql<string | null>`coalesce(${ofMeal('dishNameEl')}, ${ofMeal('dishNameEn')})`.as('name'),
      code: sql<string | null>`null`.as('code'),
    })
    .from(photos)
    .leftJoin(meals, and(eq(meals.personId, photos.personId), eq(meals.id, photos.id)))
    .where(and(eq(photos.personId, personId), notHidden('photos')));
}

/**
 * The id is cast to text to fit the other half of the union, and the position tells apart the
 * photos of one proposal, which share that id.
 */
function labelPhotos(db: Db, personId: string) {
  return db
    .select({
      kind: sql<PersonPhoto['kind']>`'label'`.as('kind'),
      id: sql<string>`${proposals.id}::text`.as('id'),
      n: proposalPhotos.position,
      at: proposals.createdAt,
      day: sql<null>`null`.as('day'),
      slot: sql<null>`null`.as('slot'),
      name: proposals.name,
      code: proposals.code,
    })
    .from(proposalPhotos)
    .innerJoin(proposals, eq(proposals.id, proposalPhotos.proposalId))
    .where(eq(proposalPhotos.personId, personId));
}
