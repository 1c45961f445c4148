/*
 * Defines the three tables, their indexes and the conditions that queries share with the partial
 * indexes. Each table maps the fields of a row type to column definitions. `SCHEMA_SQL` creates
 * whatever a file lacks, `ADDED_COLUMNS` lists the columns that came later, and `ADDED_INDEX_SQL`
 * depends on one of those, so it has to run last.
 */
import type { FoodRow, ItemRow, MealRow } from './rows';
import { Table } from './table';

// Every version has to read the files of earlier ones: a new column goes here and into `ADDED_COLUMNS`.

export const meals = new Table<MealRow>('meals', {
  id: 'id TEXT PRIMARY KEY NOT NULL',
  userId: 'user_id TEXT NOT NULL',
  loggedAt: 'logged_at TEXT NOT NULL',
  localDate: 'local_date TEXT NOT NULL',
  timezone: 'timezone TEXT NOT NULL',
  mealSlot: 'meal_slot TEXT NOT NULL',
  status: 'status TEXT NOT NULL',
  photoLocalUri: 'photo_local_uri TEXT NOT NULL',
  photoRemotePath: 'photo_remote_path TEXT',
  userPortion: 'user_portion REAL NOT NULL',
  portionSource: 'portion_source TEXT NOT NULL',
  notes: 'notes TEXT',
  modelId: 'model_id TEXT',
  analysisVersion: 'analysis_version INTEGER NOT NULL',
  confidenceOverall: 'confidence_overall REAL',
  autoSaved: 'auto_saved INTEGER NOT NULL',
  userEditedAt: 'user_edited_at TEXT',
  deletedAt: 'deleted_at TEXT',
  createdAt: 'created_at TEXT NOT NULL',
  updatedAt: 'updated_at TEXT NOT NULL',
  dishNameEl: 'dish_name_el TEXT',
  dishNameEn: 'dish_name_en TEXT',
  servingContext: 'serving_context TEXT',
  portionRationale: 'portion_rationale TEXT',
  hiddenCalorieWarnings: 'hidden_calorie_warnings TEXT NOT NULL',
});

/**
 * No foreign key ties `meal_id` to a meal. SQLite therefore won't remove the items along with
 * their meal, and whatever deletes meals has to delete the items too.
 */
export const mealItems = new Table<ItemRow>('meal_items', {
  id: 'id TEXT PRIMARY KEY NOT NULL',
  mealId: 'meal_id TEXT NOT NULL',
  sortOrder: 'sort_order INTEGER NOT NULL',
  label: 'label TEXT NOT NULL',
  labelEl: 'label_el TEXT',
  labelEn: 'label_en TEXT',
  rawModelLabel: 'raw_model_label TEXT',
  foodId: 'food_id TEXT',
  estimatedGramsFull: 'estimated_grams_full REAL NOT NULL',
  userGramsOverride: 'user_grams_override REAL',
  itemPortion: 'item_portion REAL',
  kcalPer100g: 'kcal_per_100g REAL NOT NULL',
  proteinGPer100g: 'protein_g_per_100g REAL NOT NULL',
  carbGPer100g: 'carb_g_per_100g REAL NOT NULL',
  fatGPer100g: 'fat_g_per_100g REAL NOT NULL',
  fiberGPer100g: 'fiber_g_per_100g REAL',
  microsJson: 'micros_json TEXT',
  source: 'source TEXT NOT NULL',
  confidence: 'confidence REAL',
  visible: 'visible INTEGER NOT NULL',
  kind: 'kind TEXT',
  packId: 'pack_id TEXT',
});

/**
 * A food has two keys: `id` is the primary one, while `external_id` has a unique index of its own,
 * which storing and removing a food go by.
 */
export const foods = new Table<FoodRow>('foods', {
  id: 'id TEXT PRIMARY KEY NOT NULL',
  source: 'source TEXT NOT NULL',
  externalId: 'external_id TEXT NOT NULL',
  nameEn: 'name_en TEXT NOT NULL',
  nameEl: 'name_el TEXT',
  aliases: 'aliases TEXT NOT NULL',
  cuisineTags: 'cuisine_tags TEXT NOT NULL',
  kcal100g: 'kcal_100g REAL NOT NULL',
  protein100g: 'protein_100g REAL NOT NULL',
  carb100g: 'carb_100g REAL NOT NULL',
  fat100g: 'fat_100g REAL NOT NULL',
  typicalPlatedGrams: 'typical_plated_grams REAL',
  dataType: 'data_type TEXT NOT NULL',
  microsJson: 'micros_json TEXT',
  kind: 'kind TEXT',
  drink: 'drink INTEGER',
  nova: 'nova INTEGER',
  scoreGroup: 'score_group TEXT',
  vegShare: 'veg_share REAL',
});

// SQLite uses a partial index only for a query that repeats its condition, so both take it from here.
export const DELETED = "deleted_at > ''";
/**
 * An empty remote path counts as none. Inline photos are included, since a data URL isn't empty
 * either.
 */
export const AWAITS_UPLOAD = "photo_local_uri != '' AND (photo_remote_path IS NULL OR photo_remote_path = '')";
/**
 * `IS NOT` also compares null: a meal that was never sent has a null `sent_stamp` and counts as
 * unsent. With `!=` the comparison would give null, and such a meal would never be sent.
 */
export const UNSENT = 'sent_stamp IS NOT updated_at';
export const QUEUED = "status = 'queued'";
/**
 * A date has to begin like '2025-03' to count as dated, whatever follows. '2025-03-14' is dated,
 * while '' and '14/3/2025' are not. The range of a month can miss the undated ones, so `readMonth`
 * asks for them separately.
 */
export const UNDATED = "local_date NOT GLOB '[0-9][0-9][0-9][0-9]-[0-9][0-9]*'";

/**
 * `IF NOT EXISTS` leaves an index alone that is already there, even when its definition here has
 * changed. A changed index therefore needs a new name to reach existing files.
 */
export const SCHEMA_SQL = `
${meals.createSql}
CREATE INDEX IF NOT EXISTS meals_local_date_idx ON meals (local_date, deleted_at);
CREATE INDEX IF NOT EXISTS meals_deleted_idx ON meals (deleted_at) WHERE ${DELETED};
CREATE INDEX IF NOT EXISTS meals_awaiting_upload_idx ON meals (id) WHERE ${AWAITS_UPLOAD};
CREATE INDEX IF NOT EXISTS meals_queued_idx ON meals (id) WHERE ${QUEUED};
CREATE INDEX IF NOT EXISTS meals_undated_idx ON meals (local_date) WHERE ${UNDATED};
CREATE INDEX IF NOT EXISTS meals_logged_idx ON meals (id, deleted_at, logged_at);
${mealItems.createSql}
CREATE INDEX IF NOT EXISTS meal_items_meal_id_idx ON meal_items (meal_id);
CREATE INDEX IF NOT EXISTS meal_items_food_idx ON meal_items (food_id, meal_id);
${foods.createSql}
CREATE UNIQUE INDEX IF NOT EXISTS foods_external_id_idx ON foods (external_id);
`;

/**
 * Each entry is a table, a column and its type. None is `NOT NULL`, because SQLite adds such a
 * column only with a default that isn't null. Rows from before the column hold null, and the row
 * types and conversions have to allow for that.
 */
export const ADDED_COLUMNS = [
  ['foods', 'micros_json', 'TEXT'],
  ['meal_items', 'micros_json', 'TEXT'],
  ['meal_items', 'fiber_g_per_100g', 'REAL'],
  ['meal_items', 'kind', 'TEXT'],
  ['foods', 'kind', 'TEXT'],
  ['foods', 'drink', 'INTEGER'],
  ['foods', 'nova', 'INTEGER'],
  ['meal_items', 'pack_id', 'TEXT'],
  ['foods', 'score_group', 'TEXT'],
  ['foods', 'veg_share', 'REAL'],
  // The `updated_at` that the cloud is known to hold. It is no field of a meal, so only this adds it.
  ['meals', 'sent_stamp', 'TEXT'],
] as const;

/**
 * Kept out of `SCHEMA_SQL`, because the table there has no `sent_stamp`, and creating the index
 * before that column is added would fail.
 */
export const ADDED_INDEX_SQL = `CREATE INDEX IF NOT EXISTS meals_unsent_idx ON meals (id) WHERE ${UNSENT}`;
