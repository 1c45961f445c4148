import { counted, listed, plural } from '../../grammar';

type Member = 'adult' | 'child' | 'baby' | 'cat' | 'dog';
type MemberCounts = Record<Member, (count: number) => string>;

const MEMBERS_EN: MemberCounts = {
  adult: (count) => counted(count, 'adult', 'adults'),
  child: (count) => counted(count, 'child', 'children'),
  baby: (count) => counted(count, 'baby', 'babies'),
  cat: (count) => counted(count, 'cat', 'cats'),
  dog: (count) => counted(count, 'dog', 'dogs'),
};

const MEMBERS_EL: MemberCounts = {
  adult: (count) => counted(count, 'ενήλικας', 'ενήλικες'),
  child: (count) => counted(count, 'παιδί', 'παιδιά'),
  baby: (count) => counted(count, 'μωρό', 'μωρά'),
  cat: (count) => counted(count, 'γάτα', 'γάτες'),
  dog: (count) => counted(count, 'σκύλος', 'σκύλοι'),
};

const en = {
  householdPeople: (adults: number, children: number, babies: number) =>
    listed(MEMBERS_EN.adult(adults), children > 0 && MEMBERS_EN.child(children), babies > 0 && MEMBERS_EN.baby(babies)),
  householdPets: (cats: number, dogs: number) =>
    listed(cats > 0 && MEMBERS_EN.cat(cats), dogs > 0 && MEMBERS_EN.dog(dogs)),
  householdPeriod: (days: number) => {
    if (days === 7) return 'one week';
    return days === 30 ? 'one month' : `${days} days`;
  },
  householdItems: (count: number) => `${count} items`,
  householdEstimatedCount: (count: number) => `${counted(count, 'item', 'items')} estimated`,
  householdMakeMine: 'Make it your own basket',
  householdTeaserMore: (shown: number, all: number) =>
    `${shown === all ? 'All' : `${shown} of`} ${all} supermarkets, and make it yours`,

  householdAsk: 'Which household is like yours?',
  householdMonth: 'A month',
  householdDiet: { none: 'None', little: 'Little', usual: 'Usual', lots: 'Lots' },

  householdWhyShare: (count: number, member: Member, amount: string) =>
    `${MEMBERS_EN[member](count)} × ${amount} a week`,
  householdWhyTotal: (days: number, amount: string) =>
    `${days === 7 ? 'For a week' : 'For a month (30 days)'}: ${amount}`,
  householdWhyPerUnit: { kg: 'kilo', l: 'litre', pcs: 'piece' },
  householdWhyPick: (chain: string, unit: string, count: number, packs?: string) => {
    const pick = plural(
      count,
      'the only product that fits',
      `the cheapest per ${unit} of the ${count} products that fit`,
    );
    return `${chain}: ${pick}${packs ? `, in packs a household buys (${packs})` : ''}.`;
  },
};

const el: typeof en = {
  householdPeople: (adults, children, babies) =>
    listed(MEMBERS_EL.adult(adults), children > 0 && MEMBERS_EL.child(children), babies > 0 && MEMBERS_EL.baby(babies)),
  householdPets: (cats, dogs) => listed(cats > 0 && MEMBERS_EL.cat(cats), dogs > 0 && MEMBERS_EL.dog(dogs)),
  householdPeriod: (days) => {
    if (days === 7) return 'μία εβδομάδα';
    return days === 30 ? 'ένας μήνας' : `${days} ημέρες`;
  },
  householdItems: (count) => `${count} είδη`,
  householdEstimatedCount: (count) => `${counted(count, 'είδος', 'είδη')} με εκτίμηση`,
  householdMakeMine: 'Κάν’ το δικό σου καλάθι',
  householdTeaserMore: (shown, all) =>
    `${shown === all ? 'Και τα' : `${shown} από τα`} ${all} σούπερ μάρκετ, και προσαρμογή`,

  householdAsk: 'Ποιο νοικοκυριό σού μοιάζει;',
  householdMonth: 'Έναν μήνα',
  householdDiet: { none: 'Καθόλου', little: 'Λίγο', usual: 'Μέτρια', lots: 'Πολύ' },

  householdWhyShare: (count, member, amount) => `${MEMBERS_EL[member](count)} × ${amount} την εβδομάδα`,
  householdWhyTotal: (days, amount) => `${days === 7 ? 'Για μία εβδομάδα' : 'Για έναν μήνα (30 ημέρες)'}: ${amount}`,
  householdWhyPerUnit: { kg: 'κιλό', l: 'λίτρο', pcs: 'τεμάχιο' },
  householdWhyPick: (chain, unit, count, packs) => {
    const pick = plural(
      count,
      'το μόνο προϊόν που ταιριάζει',
      `το φθηνότερο ανά ${unit} από τα ${count} προϊόντα που ταιριάζουν`,
    );
    return `${chain}: ${pick}${packs ? `, σε συσκευασίες που αγοράζει ένα σπίτι (${packs})` : ''}.`;
  },
};

/** The household simulator. */
export const household = { en, el };
