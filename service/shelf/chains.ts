/** The chains that the app has an English name or a web shop for, by id. A catalog file need not name these. */
export const CHAIN_NAMES = {
  sklavenitis: 'Σκλαβενίτης',
  ab_vasilopoulos: 'ΑΒ Βασιλόπουλος',
  masoutis: 'Μασούτης',
  mymarket: 'My market',
  kritikos: 'Κρητικός',
  galaxias: 'Γαλαξίας',
  market_in: 'Market In',
  bazaar: 'Bazaar',
  synka: 'ΣΥΝ.ΚΑ',
  halkiadakis: 'Χαλκιαδάκης',
};
