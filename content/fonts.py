#!/usr/bin/python3
"""fonts.py FAMILY IN OUT [own-digits]: a copy of a typeface under a family name of our own.

Under its old name an installed typeface might be taken instead, and both be kept in memory. Where the digits can be
equally wide, they are, unless they are to keep their own widths: Qt 6.4 can't ask a typeface for either.
"""
import sys

from fontTools.ttLib import TTFont

family, source, target, *own_digits = sys.argv[1:]
font = TTFont(source)

features = font["GSUB"].table.FeatureList.FeatureRecord
lookups = next((record.Feature.LookupListIndex for record in features if record.FeatureTag == "tnum" and not own_digits), [])
equal = {}
for index in lookups:
    for table in font["GSUB"].table.LookupList.Lookup[index].SubTable:
        equal.update(getattr(table, "ExtSubTable", table).mapping)
for table in font["cmap"].tables:
    table.cmap.update({code: equal[glyph] for code, glyph in table.cmap.items() if chr(code).isdigit() and glyph in equal})

old = font["name"].getBestFamilyName()
for record in font["name"].names:
    if record.nameID == 6:  # has no blanks
        record.string = record.toUnicode().replace(old.replace(" ", ""), family.replace(" ", ""))
    elif record.nameID in (1, 3, 4, 16):
        record.string = record.toUnicode().replace(old, family)
font.save(target)
