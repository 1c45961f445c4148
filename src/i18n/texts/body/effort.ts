import { counted, plural } from '../../grammar';

const weeksEn = (weeks: number) => plural(weeks, 'about a week', `about ${weeks} weeks`);
const weeksEl = (weeks: number) => plural(weeks, 'γύρω στη μία εβδομάδα', `γύρω στις ${weeks} εβδομάδες`);
const monthsEn = (months: number) => plural(months, 'about a month', `about ${months} months`);
const monthsEl = (months: number) => plural(months, 'γύρω στον έναν μήνα', `γύρω στους ${months} μήνες`);

const en = {
  optionWeeks: weeksEn,
  aboutMonths: (fewest: number, most: number) => (fewest < most ? `${fewest} to ${most} months` : monthsEn(most)),

  effortLead: (amount: string, unit: string, weekly: string, weeks: number) =>
    `You have ${amount} ${unit} to lose. At ${weekly} ${unit} a week that is about ${counted(weeks, 'week', 'weeks')}.`,
  effortLeadGain: (amount: string, unit: string, weekly: string, weeks: number) =>
    `You have ${amount} ${unit} to put on. At ${weekly} ${unit} a week that takes ${weeksEn(weeks)} on the scale.`,
  effortGainMonths: (months: number) =>
    `With steady training muscle comes at about half a kilo a month, so count on ${monthsEn(months)}. Gaining faster than that adds fat, not muscle.`,

  effortFoodValue: (kcal: string) => `${kcal} kcal`,
  effortProteinValue: (grams: number) => `${grams} g`,
  effortStrengthValue: { keep: '2 times', shape: '2–3 times', build: '3–4 times' },
  effortTimeValue: (weeks: number) => counted(weeks, 'week', 'weeks'),
  effortTimeMonths: (months: number) => counted(months, 'month', 'months'),
};

const el: typeof en = {
  optionWeeks: weeksEl,
  aboutMonths: (fewest, most) => (fewest < most ? `από ${fewest} έως ${most} μήνες` : monthsEl(most)),

  effortLead: (amount, unit, weekly, weeks) =>
    `Έχεις να χάσεις ${amount} ${unit}. Με ${weekly} ${unit} την εβδομάδα θέλει ${weeksEl(weeks)}.`,
  effortLeadGain: (amount, unit, weekly, weeks) =>
    `Έχεις να πάρεις ${amount} ${unit}. Με ${weekly} ${unit} την εβδομάδα, στη ζυγαριά θέλει ${weeksEl(weeks)}.`,
  effortGainMonths: (months) =>
    `Με σταθερή προπόνηση οι μύες αυξάνονται περίπου μισό κιλό τον μήνα, άρα υπολόγισε ${monthsEl(months)}. Πιο γρήγορη άνοδος προσθέτει λίπος, όχι μυς.`,

  effortFoodValue: (kcal) => `${kcal} kcal`,
  effortProteinValue: (grams) => `${grams} g`,
  effortStrengthValue: { keep: '2 φορές', shape: '2–3 φορές', build: '3–4 φορές' },
  effortTimeValue: (weeks) => counted(weeks, 'εβδομάδα', 'εβδομάδες'),
  effortTimeMonths: (months) => counted(months, 'μήνας', 'μήνες'),
};

/** What a goal takes. */
export const effort = { en, el };
