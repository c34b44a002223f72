#!/usr/bin/python3
"""fonts.py IN OUT: a copy of a typeface whose digits are all equally wide.

Qt 6.4 can't ask a typeface for its equally wide digits, so the copy has them in the place of the usual ones. It gets
a family name of its own, or a typeface of the old name that is installed might be taken instead.
"""
import sys

from fontTools.ttLib import TTFont

FAMILY = "Nomivo Sans"

font = TTFont(sys.argv[1])
substitutions = font["GSUB"].table
lookups = next(r.Feature.LookupListIndex for r in substitutions.FeatureList.FeatureRecord if r.FeatureTag == "tnum")
equal = {}
for index in lookups:
    for table in substitutions.LookupList.Lookup[index].SubTable:
        equal.update(getattr(table, "ExtSubTable", table).mapping)
for table in font["cmap"].tables:
    table.cmap.update({code: equal[glyph] for code, glyph in table.cmap.items() if chr(code).isdigit() and glyph in equal})

for record in font["name"].names:
    if record.nameID in (1, 3, 4, 6, 16):
        text = record.toUnicode()
        name = FAMILY.replace(" ", "") if record.nameID == 6 else FAMILY
        record.string = text.replace("Manrope", name)
font.save(sys.argv[2])
