/** The shelf product whose pack photo shows a built-in food, by the food's external id. */
export const PHOTO_PACKS: Readonly<Record<string, string>> = {
  'delta-vitaline-banana-almond': 'ffcd3f4695d94ee3811fd9922fe3d877',
  'off:5201037712033': 'ffcd3f4695d94ee3811fd9922fe3d877',
  'sm:abp-7089029': 'd7bf5f4c6b804a60a1356e5e7b964d80',
  'sm:abp-7347449': 'd7bf5f4c6b804a60a1356e5e7b964d80',
  'sm:abp-7068844': 'a2e94ce1946d493db42946a78b8b448d',
  'sm:skl-papadopoulou-gemista-biskota-me-geys': 'a2e94ce1946d493db42946a78b8b448d',
};
