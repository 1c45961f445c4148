/** Seasonings, which have no amount and count for nothing. */
export const PINCHES = {
  saltPepper: { el: 'Αλάτι, πιπέρι', en: 'Salt, pepper' },
  saltPepperOregano: { el: 'Αλάτι, πιπέρι, ρίγανη', en: 'Salt, pepper, oregano' },
  cinnamon: { el: 'Κανέλα', en: 'Cinnamon' },
  oregano: { el: 'Ρίγανη', en: 'Oregano' },
  bayVinegar: { el: 'Δάφνη, ξίδι, αλάτι', en: 'Bay leaf, vinegar, salt' },
  bayOregano: { el: 'Δάφνη, ρίγανη, αλάτι', en: 'Bay leaf, oregano, salt' },
  bayAllspice: { el: 'Δάφνη, μπαχάρι, αλάτι, πιπέρι', en: 'Bay leaf, allspice, salt, pepper' },
  cinnamonBay: { el: 'Κανέλα, δάφνη, αλάτι, πιπέρι', en: 'Cinnamon, bay leaf, salt, pepper' },
  pepperOregano: { el: 'Πιπέρι, ρίγανη', en: 'Pepper, oregano' },
  saltPepperThyme: { el: 'Αλάτι, πιπέρι, θυμάρι', en: 'Salt, pepper, thyme' },
  cinnamonLemon: { el: 'Κανέλα, φλούδα λεμονιού', en: 'Cinnamon, lemon peel' },
  cinnamonClove: { el: 'Κανέλα, γαρίφαλο, φλούδα πορτοκαλιού', en: 'Cinnamon, clove, orange peel' },
} as const;
