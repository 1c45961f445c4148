/** The tables as the first version made them, holding one meal. People still have such files, so this never changes. */
export const FIRST_VERSION_SQL = `
CREATE TABLE meals (
  id TEXT PRIMARY KEY NOT NULL,
  user_id TEXT NOT NULL,
  logged_at TEXT NOT NULL,
  local_date TEXT NOT NULL,
  timezone TEXT NOT NULL,
  meal_slot TEXT NOT NULL,
  status TEXT NOT NULL,
  photo_local_uri TEXT NOT NULL,
  photo_remote_path TEXT,
  user_portion REAL NOT NULL,
  portion_source TEXT NOT NULL,
  notes TEXT,
  model_id TEXT,
  analysis_version INTEGER NOT NULL,
  confidence_overall REAL,
  auto_saved INTEGER NOT NULL,
  user_edited_at TEXT,
  deleted_at TEXT,
  created_at TEXT NOT NULL,
  updated_at TEXT NOT NULL,
  dish_name_el TEXT,
  dish_name_en TEXT,
  serving_context TEXT,
  portion_rationale TEXT,
  hidden_calorie_warnings TEXT NOT NULL
);
CREATE TABLE meal_items (
  id TEXT PRIMARY KEY NOT NULL,
  meal_id TEXT NOT NULL,
  sort_order INTEGER NOT NULL,
  label TEXT NOT NULL,
  label_el TEXT,
  label_en TEXT,
  raw_model_label TEXT,
  food_id TEXT,
  estimated_grams_full REAL NOT NULL,
  user_grams_override REAL,
  item_portion REAL,
  kcal_per_100g REAL NOT NULL,
  protein_g_per_100g REAL NOT NULL,
  carb_g_per_100g REAL NOT NULL,
  fat_g_per_100g REAL NOT NULL,
  source TEXT NOT NULL,
  confidence REAL,
  visible INTEGER NOT NULL
);
CREATE TABLE foods (
  id TEXT PRIMARY KEY NOT NULL,
  source TEXT NOT NULL,
  external_id TEXT NOT NULL,
  name_en TEXT NOT NULL,
  name_el TEXT,
  aliases TEXT NOT NULL,
  cuisine_tags TEXT NOT NULL,
  kcal_100g REAL NOT NULL,
  protein_100g REAL NOT NULL,
  carb_100g REAL NOT NULL,
  fat_100g REAL NOT NULL,
  typical_plated_grams REAL,
  data_type TEXT NOT NULL
);
INSERT INTO meals VALUES (
  'lunch', 'local', '2025-03-14T11:00:00.000Z', '2025-03-14', 'Europe/Athens', 'lunch', 'logged', '', NULL,
  1, 'assumed_full', NULL, NULL, 0, NULL, 0, NULL, NULL, '2025-03-14T11:00:00.000Z', '2025-03-14T11:00:00.000Z',
  'Φέτα', 'Feta', NULL, NULL, '["oil"]'
);
INSERT INTO meal_items VALUES (
  'feta', 'lunch', 0, 'Φέτα', 'Φέτα', 'Feta', NULL, 'feta', 50, NULL, NULL, 264, 14, 4, 21, 'greek_catalog', NULL, 1
);
`;
