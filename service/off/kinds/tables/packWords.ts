import type { PictureKind } from '@/lib/catalog/kinds/pictureKind';
import { KIND_WORDS, words } from '@/lib/catalog/kinds/tables/kindWords';

/**
 * The words for dishes put a filling above its wrapping. On a pack the filling is only a flavour, so the forms in
 * which food is sold come first: butter biscuits are biscuits, and pasta sauce is a sauce.
 */
export const PACK_WORDS: readonly (readonly [kind: PictureKind, pattern: RegExp])[] = [
  ['chips', words('crisps, potato chips', 'πατατακ, τσιπσ')],
  ['sauce', words('sauce, dressing, ketchup, mayonnaise, mustard, vinegar, pesto', 'σαλτσ, σωσ, κετσαπ, μαγιονεζ, μουσταρδ, ξιδ, ξυδ, βαλσαμικ, τοματοπολτ, ντοματοπολτ')],
  ['wine', words('lager, pilsner, pils, pale ale, ipa, stout, radler, cider, rum, brandy, tequila, vermouth, liqueur', 'οινοσ, μπιρ, μηλιτη, λικερ, ουισκ, βοτκ, τσικουδι, κονιακ')],
  ['frozen', words('pizza', 'πιτσα')],
  ['sweets', words('ice cream, sorbet, mousse, cheesecake, cake, brownie, brownies', 'παγωτ, σορμπε, κεικ, χαλβ')],
  ['rusk', words('cracker, crackers, rusk, rusks, breadsticks, rice cakes, corn cakes', 'κρακερ, κριτσιν, φρυγανι, παξιμαδ, ρυζογκοφρετ')],
  ['cereal', words('cereal, cereals, cornflakes, corn flakes, granola, muesli, protein bar, energy bar, oat bar, nut bar', 'δημητριακα, μπαρα, μπαρεσ')],
  ['biscuits', words('biscuit, biscuits, cookie, cookies, digestive, digestives, shortbread, wafer, wafers, oreo', 'μπισκοτ, πτι μπερ, γκοφρετ, κουλουρακ, μουστοκουλουρ, πουρακ, βουτηματ')],
  ['pastry', words('croissant, croissants, brioche, muffin, muffins, donut, donuts', 'κρουασαν, τσουρεκ')],
  ['yogurt', words('yogurt, yoghurt, yogurts, yoghurts, yaourt, ayran', 'γιαουρτ, αριανι, αιρανι')],
  ['spread', words('spread, peanut butter, almond butter, nut butter, jam', 'αλειμμ, επαλειψ, πραλινα(?!σ), ταχιν, μαρμελαδ, φιστικοβουτυρ, αμυγδαλοβουτυρ, βουτυρο αμυγδαλ, τυρι κρεμα')],
  ['plant-drink', words('coconut milk, rice milk, cashew milk, hazelnut milk', 'γαλα αμυγδαλ, γαλα βρωμ, γαλα καρυδ, γαλα ρυζ')],
  ['milk', words('chocolate milk, milkshake', 'γαλα(?!\\p{L}), σοκολατουχ')],
  ['chocolate', words('chocolate, chocolates, chocolat', 'σοκολατα, σοκολατεσ, σοκοφρετ, κουβερτουρ')],
  ['sweets', words('candy, candies, sweets, gum, gummies, jelly, marshmallows', 'καραμελεσ, τσιχλ, ζελε, λουκουμ, παστελι, επιδορπι')],
  ['soda', words('ice tea, iced tea, ginger ale, soda', 'ενεργειακ, βυσσιναδ')],
  ['bread', words('bread, buns, tortillas, wraps', 'ψωμ, πιτεσ, τορτιγ, αρτοσ')],
  ['pasta', words('pasta, macaroni, noodles, tortellini, ravioli, rigatoni, linguine, farfalle', 'ζυμαρικ, πενεσ, βιδεσ, ταλιατελ, λιγκουιν, τορτελιν, κοφτο')],
  ['cheese', words('toast cheese', 'τυρι τοστ')],
  ['deli', words('ham, salami', 'ζαμπον, σαλαμ, παριζ')],
  ['olives', words('olives', 'ελιεσ')],
  ['pantry', words('flour, powder, cubes, sweetener, stevia', 'αλευρ, αλατι θαλασσ, θαλασσινο αλατι$, σιμιγδαλ, σκονη, κυβο, γλυκαντικ, στεβια')],
  ['nuts', words('nuts, peanuts, almonds, cashews, pecans', 'φυστικια, αραχιδ')],
  ...KIND_WORDS,
  ['bread', words('toast', 'τοστ')],
  ['cheese', words('emmental, brie, camembert, pecorino, parmigiano, grana, fromage', 'μυζηθρ, κεφαλογραβιερ, παρμεζ, ενταμ, εμενταλ, μετσοβον, ροκφορ')],
  ['chicken', words('nuggets', 'κοτομπουκ')],
  ['olive-oil', words('huile, olio', 'αραβοσιτελαι, καλαμποκελαι, σπορελαι, σογιελαι, πυρηνελαι')],
  // What is too dense to be the drink that it names is what that drink is made from.
  ['pantry', words('coffee, espresso, nescafe, tea, cocoa, milk, cream', 'καφε, τσαι, κακαο, ροφημα, γαλα, κρεμα γαλακτ')],
];
