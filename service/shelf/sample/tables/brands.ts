/*
 * Holds the invented brand names of the sample catalog, grouped by trade. Each group is written as
 * a compact map and turned into a list of Brand objects as the module loads. The product tables
 * import these lists and hand one to each aisle, so a list can serve goods well outside its own
 * name. The only import is a type, which is erased, so this module needs nothing else at run time.
 */
import type { Brand } from '../range';

/** From English spellings to those on the pack. Every name is made up, so that no real product gets a sample price. */
function brands(spellings: Record<string, string>): Brand[] {
  // The key becomes en and the value el, so Chlookampos: 'ΧΛΟΟΚΑΜΠΟΣ' gives { el: 'ΧΛΟΟΚΑΜΠΟΣ',
  // en: 'Chlookampos' }. Object.entries keeps the written order for word keys like these, and an
  // empty map gives an empty list.
  return Object.entries(spellings).map(([en, el]) => ({ el, en }));
}

export const DAIRIES = brands({ Chlookampos: 'ΧΛΟΟΚΑΜΠΟΣ', Asprorachi: 'ΑΣΠΡΟΡΑΧΗ', Koudouneli: 'ΚΟΥΔΟΥΝΕΛΙ', Drosolakka: 'ΔΡΟΣΟΛΑΚΚΑ' });
/**
 * Asprorachi is also in DAIRIES. The two entries are separate objects with equal spellings, so
 * compare them by name and not by identity, and change both together.
 */
export const CHEESEMAKERS = brands({ Petrostani: 'ΠΕΤΡΟΣΤΑΝΗ', Voskorachi: 'ΒΟΣΚΟΡΑΧΗ', Asprorachi: 'ΑΣΠΡΟΡΑΧΗ', Stanorema: 'ΣΤΑΝΟΡΕΜΑ' });
export const FARMS = brands({ Lioftero: 'ΛΙΟΦΤΕΡΟ', Chrysoleiri: 'ΧΡΥΣΟΛΕΙΡΙ', Avlofolia: 'ΑΥΛΟΦΩΛΙΑ' });
export const BUTCHERS = brands({ Dryokapno: 'ΔΡΥΟΚΑΠΝΟ', Thrakopetra: 'ΘΡΑΚΟΠΕΤΡΑ', Kedrofloga: 'ΚΕΔΡΟΦΛΟΓΑ' });
export const FISHERIES = brands({ Kymatousa: 'ΚΥΜΑΤΟΥΣΑ', Armyronisi: 'ΑΡΜΥΡΟΝΗΣΙ', Glarokavos: 'ΓΛΑΡΟΚΑΒΟΣ' });
export const GROWERS = brands({ Drosofylli: 'ΔΡΟΣΟΦΥΛΛΙ', Chlorokipi: 'ΧΛΩΡΟΚΗΠΙ', Pachnokampos: 'ΠΑΧΝΟΚΑΜΠΟΣ' });
export const BAKERIES = brands({ Stachyogonia: 'ΣΤΑΧΥΟΓΩΝΙΑ', Zymotoula: 'ΖΥΜΩΤΟΥΛΑ', Pyroftyaro: 'ΠΥΡΟΦΤΥΑΡΟ' });
/**
 * Some packs carry Latin letters, so el may be Latin too: 'MORNELO' differs from its key only in
 * case.
 */
export const CEREAL_MAKERS = brands({ Mornelo: 'MORNELO', Krispela: 'KRISPELA', Alonaria: 'ΑΛΩΝΑΡΙΑ' });
/**
 * The jam aisle takes this list as well as the honey aisle.
 */
export const BEEKEEPERS = brands({ Anthoplagia: 'ΑΝΘΟΠΛΑΓΙΑ', Kirofolia: 'ΚΗΡΟΦΩΛΙΑ', Reikorachi: 'ΡΕΙΚΟΡΑΧΗ' });
export const PASTA_MAKERS = brands({ Sitarela: 'ΣΙΤΑΡΕΛΑ', Torvellina: 'TORVELLINA', Xanthostachy: 'ΞΑΝΘΟΣΤΑΧΥ' });
export const GRAIN_PACKERS = brands({ Limnospori: 'ΛΙΜΝΟΣΠΟΡΙ', Sporokampia: 'ΣΠΟΡΟΚΑΜΠΙΑ', Dematousa: 'ΔΕΜΑΤΟΥΣΑ' });
/**
 * Xanthostachy is in PASTA_MAKERS too, and its spelling has to stay the same in both. The sugar
 * aisle also takes this list.
 */
export const FLOUR_MILLS = brands({ Rematomylos: 'ΡΕΜΑΤΟΜΥΛΟΣ', Krisarela: 'ΚΡΗΣΑΡΕΛΑ', Xanthostachy: 'ΞΑΝΘΟΣΤΑΧΥ' });
/**
 * Besides the oils in the cupboard table, this list supplies the margarine aisle in the dairy
 * table.
 */
export const OIL_MILLS = brands({ Asimokladi: 'ΑΣΗΜΟΚΛΑΔΙ', Liopezoula: 'ΛΙΟΠΕΖΟΥΛΑ', Gerokormos: 'ΓΕΡΟΚΟΡΜΟΣ' });
export const CANNERIES = brands({ Kokkinokipi: 'ΚΟΚΚΙΝΟΚΗΠΙ', Liogermati: 'ΛΙΟΓΕΡΜΑΤΙ', Pomavella: 'POMAVELLA' });
/**
 * Shared by frozen pies, crêpes, dips and ready meals, so a name added here has to suit all of
 * them.
 */
export const KITCHENS = brands({ Plastiroula: 'ΠΛΑΣΤΗΡΟΥΛΑ', Tapsogonia: 'ΤΑΨΟΓΩΝΙΑ', Chovolitsa: 'ΧΟΒΟΛΙΤΣΑ' });
export const CONFECTIONERS = brands({ Glykofengi: 'ΓΛΥΚΟΦΕΓΓΙ', Dolverina: 'DOLVERINA', Trataroula: 'ΤΡΑΤΑΡΟΥΛΑ' });
export const SNACK_MAKERS = brands({ Kratsolo: 'KRATSOLO', Traganix: 'TRAGANIX' });
export const NUT_ROASTERS = brands({ Tsofleli: 'ΤΣΟΦΛΕΛΙ', Karpofolia: 'ΚΑΡΠΟΦΩΛΙΑ', Psichousa: 'ΨΙΧΟΥΣΑ' });
/**
 * Serves the plant drinks in the dairy table and the plant-based foods in the cupboard table.
 */
export const WHOLEFOOD_MAKERS = brands({ Fytelva: 'FYTELVA', Vlastivo: 'VLASTIVO' });
export const SPRINGS = brands({ Vrachostala: 'ΒΡΑΧΟΣΤΑΛΑ', Chionokrini: 'ΧΙΟΝΟΚΡΗΝΗ', Nefopigi: 'ΝΕΦΟΠΗΓΗ' });
export const BOTTLERS = brands({ Drosogoulia: 'ΔΡΟΣΟΓΟΥΛΙΑ', Afrizelo: 'AFRIZELO', Liostalia: 'ΛΙΟΣΤΑΛΙΑ' });
export const ROASTERS = brands({ Brikogonia: 'ΜΠΡΙΚΟΓΩΝΙΑ', Tostavero: 'TOSTAVERO', Charmaneli: 'ΧΑΡΜΑΝΕΛΙ' });
/**
 * Taken by both the tea aisle and the salt and spice aisle.
 */
export const HERBALISTS = brands({ Votanorachi: 'ΒΟΤΑΝΟΡΑΧΗ', Myroplagia: 'ΜΥΡΟΠΛΑΓΙΑ' });
export const BREWERIES = brands({ Afrokavos: 'ΑΦΡΟΚΑΒΟΣ', Vynaro: 'VYNARO' });
/**
 * The vinegar aisle takes this list as well as the wine aisle.
 */
export const WINERIES = brands({ Klimatorachi: 'ΚΛΗΜΑΤΟΡΑΧΗ', Trygofengaro: 'ΤΡΥΓΟΦΕΓΓΑΡΟ' });
export const PAPER_MILLS = brands({ Apalexa: 'APALEXA', Rollivo: 'ROLLIVO', Poupoulena: 'ΠΟΥΠΟΥΛΕΝΑ' });
export const SOAP_MAKERS = brands({ Lamperix: 'LAMPERIX', Astrafto: 'ASTRAFTO', Pastriva: 'PASTRIVA' });
export const CARE_MAKERS = brands({ Droselva: 'DROSELVA', Myravel: 'MYRAVEL', Freskalia: 'FRESKALIA' });
export const BABY_MAKERS = brands({ Nanourelo: 'NANOURELO', Morolino: 'MOROLINO', Kouniela: 'KOUNIELA' });
export const PET_FOOD_MAKERS = brands({ Patousix: 'PATOUSIX', Ouritso: 'OURITSO', Mousoudelo: 'MOUSOUDELO' });
