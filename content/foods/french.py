"""French names for the foods that nobody named by hand, put together from known words."""

import re

from names import rows

ENDINGS = {"m": "", "f": "e", "mp": "s", "fp": "es"}


def agreeing(text, number):
    """The detail in the form that the food needs."""
    forms = re.sub(r"\|([^|]*)\|([^|]*)\|([^|]*)\|([^|]*)\|",
                   lambda found: found.group(1 + list(ENDINGS).index(number)), text)
    return forms.replace("~", ENDINGS[number]).replace("^", "s" if number.endswith("p") else "")


class French:
    def __init__(self):
        self.heads, self.patterns = {}, []
        for english, french, number in rows("french_heads.tsv"):
            if "*" in english:
                self.patterns.append((re.compile(re.escape(english).replace(r"\*", "(.+)")), french, number))
            else:
                self.heads[english] = (french, number)
        self.details = dict(rows("french_details.tsv"))

    def head(self, english):
        if english in self.heads:
            return self.heads[english]
        for pattern, french, number in self.patterns:
            if found := pattern.fullmatch(english):
                return french.replace("*", found.group(1)), number
        return None

    def detail(self, english, number):
        if found := re.fullmatch(r"([\d.]+)% fat", english):
            return found.group(1).replace(".", ",") + " % de matières grasses"
        known = self.details.get(english)
        return known and agreeing(known, number)

    def name(self, name, text):
        """The French name of a food whose English one reads `text`; none unless each part of it is known."""
        head = self.head(name.head)
        if not head:
            return None
        said = next(name.said(level) for level in range(3) if name.text(level) == text)
        details = [self.detail(detail, head[1]) for detail in said]
        return None if None in details else ", ".join([head[0], *details] + ([name.brand] if name.brand else []))
