"""Remakes the phone's display font in assets/fonts: Fraunces, with Literata's Greek letters.

A browser mixes the two by unicode range. Android cannot, and would set Greek headings in its
sans-serif, so the phone gets one merged file a weight.

Literata hangs a capital's accent to the left of the letter's origin, where Android clips it and where
it fills the space before the word. So those capitals are first moved right, in the browser's file.

    pip install fonttools brotli && python3 scripts/assets/displayFont.py
"""

from math import floor
from pathlib import Path
from tempfile import TemporaryDirectory

from fontTools.merge import Merger, Options
from fontTools.pens.boundsPen import BoundsPen
from fontTools.subset import Options as SubsetOptions, Subsetter
from fontTools.ttLib import TTFont
from fontTools.ttLib.scaleUpem import scale_upem
from fontTools.ttLib.tables._g_l_y_f import USE_MY_METRICS
from fontTools.varLib.instancer import instantiateVariableFont

WEIGHTS = {600: "600SemiBold", 700: "700Bold"}
LITERATA = "public/fonts/literata-normal-greek.woff2"
GREEK = range(0x0370, 0x0400)
ACCENTED_CAPITALS = "ΆΈΉΊΌΎΏ"
GREEK_SIZE = 0.94  # as in the browser's font face
LINE_METRICS = {
    "hhea": ["ascent", "descent", "lineGap"],
    "OS/2": ["sTypoAscender", "sTypoDescender", "sTypoLineGap", "usWinAscent", "usWinDescent"],
}


def left_edge(font, name, weight):
    glyphs = font.getGlyphSet(location={"wght": weight})
    pen = BoundsPen(glyphs)
    glyphs[name].draw(pen)
    return floor(pen.bounds[0])


def make_room_for_accents():
    font = TTFont(LITERATA, recalcTimestamp=False)
    for letter in ACCENTED_CAPITALS:
        name = font.getBestCmap()[ord(letter)]
        overhang = -min(left_edge(font, name, weight) for weight in [500, *WEIGHTS])
        if overhang <= 0:
            continue
        glyph = font["glyf"][name]
        if glyph.isComposite():
            for component in glyph.components:
                component.x += overhang
                component.flags &= ~USE_MY_METRICS
        else:
            glyph.coordinates.translate((overhang, 0))
        advance, bearing = font["hmtx"][name]
        font["hmtx"][name] = (advance + overhang, bearing + overhang)
    font.save(LITERATA)


def greek_letters(weight, fraunces):
    font = instantiateVariableFont(TTFont(LITERATA), {"wght": weight})
    font.flavor = None
    subsetter = Subsetter(SubsetOptions(hinting=False))
    subsetter.populate(unicodes=GREEK)
    subsetter.subset(font)

    em = fraunces["head"].unitsPerEm
    scale_upem(font, round(em * GREEK_SIZE))
    font["head"].unitsPerEm = em
    # A merge takes the larger of each line metric; lines must stay as tall as Fraunces makes them.
    for table, fields in LINE_METRICS.items():
        for field in fields:
            setattr(font[table], field, getattr(fraunces[table], field))
    return font


make_room_for_accents()
for weight, name in WEIGHTS.items():
    fraunces = f"node_modules/@expo-google-fonts/fraunces/{name}/Fraunces_{name}.ttf"
    with TemporaryDirectory() as folder:
        greek = str(Path(folder, "greek.ttf"))
        greek_letters(weight, TTFont(fraunces)).save(greek)
        merged = Merger(Options(drop_tables=["STAT", "vhea", "vmtx"])).merge([fraunces, greek])
        merged.save(f"assets/fonts/FrauncesGreek_{name}.ttf")
