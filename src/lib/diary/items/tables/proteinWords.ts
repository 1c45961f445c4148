/** The first row that a folded name matches decides. */
export const PROTEIN_WORDS = [
  {
    kind: 'complete-dairy',
    words: [
      /yogurt|γιαουρτ|στραγγιστ|giaourti|milk|γαλα|feta|φετα|cheese|τυρ|tzatziki|τζατζικ|whey|casein|kefir|cottage|skyr|ricotta|dairy|quark/,
      /vitaline|δελτα|delta|fage|φαγε|mevgal|μεβγαλ|olympos|ολυμπ|pilos|πιλοσ|kri\s*kri|κρικρι|agno|αγνο|dodoni|δωδων/,
      /go protein|dirollo|ντιρολο|philadelphia|φιλαδελφ|rodopi|ροδοπ/,
    ],
  },
  {
    kind: 'complete',
    words: [
      /egg|αυγ|chicken|κοτοπ|turkey|beef|pork|χοιριν|μοσχ|lamb|αρν|goat|meat|κρεας|souvlaki|gyro|γυρο|ham/,
      /fish|ψαρ|seabream|τσιπουρ|salmon|tuna|τονο|shrimp|γαριδ|octopus|χταποδ|kalamari|καλαμαρ/,
      /tofu|tempeh|edamame|soy\b|quinoa|buckwheat/,
    ],
  },
  {
    kind: 'incomplete',
    words: [
      /bread|ψωμ|pita|πιτα|rice|ρυζ|oat|βρωμ|pasta|μακαρον|granola|corn|καλαμποκ|bean|φασολ|lentil|φακ|chickpea|ρεβιθ|hummus|χουμ/,
      /almond|αμυγδαλ|nut|καρυδ|sesame|tahini|ταχιν|seed|honey|μελι/,
      /banana|μπαναν|apple|μηλ|fruit|horta|χορτα|olive|ελι|potato|πατατ|tomato|ντοματ|cucumber|αγγουρ/,
    ],
  },
] as const;
