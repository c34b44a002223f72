"""Turns the names of the source ("Apples, raw, with skin") into what people say ("Apple, with skin")."""

import csv
import re
from dataclasses import dataclass, field
from pathlib import Path

HERE = Path(__file__).parent
METHODS = {"boiled", "roasted", "grilled", "broiled", "baked", "braised", "stewed", "simmered", "fried", "pan-fried",
           "browned", "steamed", "stir-fried", "microwaved", "poached", "scrambled", "rotisserie"}
# Details that hold a figure or name a flavour, and how people say them.
PATTERNS = [(re.compile(pattern, re.IGNORECASE), text, weight) for pattern, text, weight in (
    (r"(\d+) grams protein per 8 ounce", r"\1 g protein per cup", 1),
    (r"([\d.]+)% milkfat", r"\1% fat", 0),
    (r"([\d.]+)% lean(?: meat)? ?/ ?([\d.]+)% fat", r"\2% fat", 0),
    (r"approximately ([\d.]+)% fat", r"\1% fat", 0),
    (r"flavors other than chocolate", "not chocolate", 1),
    (r"(.+)[- ]flavou?r(?:ed)?", r"\1", 0),
    (r"(.+) flavor variety", r"\1", 0),
    (r"with added (vitamins? .*|calcium.*)", r"with \1", 1),
    (r"fortified(?: with .*)?", "fortified", 1),
    (r"ribs \d+- ?\d+", "", 0),
    (r"chocolate covered", "chocolate-coated", 0),
)]
KEEP_CAPITALS = {"BBQ", "BLT", "B.L.T.", "DHA", "ARA", "V8", "TLC", "M&M's", "USA", "USDA", "PB", "J", "II", "AA", "AR",
                 "PM", "G", "K", "O's", "LS", "SPAM", "A", "B6", "B12", "B2", "B3", "D2", "E", "C", "D", "KFC", "NIBS"}


def rows(name):
    """The lines of a table beside this file, without comments."""
    with open(HERE / name, encoding="utf-8", newline="") as file:
        lines = (line for line in file if line.strip() and not line.startswith("#"))
        yield from csv.reader(lines, delimiter="\t", quoting=csv.QUOTE_NONE)


def parts(name):
    """The parts between commas; a comma in parentheses doesn't separate."""
    result, depth, part = [], 0, ""
    for character in name:
        depth += (character == "(") - (character == ")")
        if character == "," and depth <= 0:
            result.append(part)
            part = ""
        else:
            part += character
    return [text for text in (" ".join(part.split()) for part in result + [part]) if text]


def bare(text):
    """Without what stands in parentheses."""
    return " ".join(re.sub(r"\([^()]*\)", " ", text).split())


def natural_case(text):
    """Capitals only where a word has them: "CAP'N CRUNCH" is "Cap'n Crunch"."""
    def word(match):
        found = match.group()
        if found in KEEP_CAPITALS or not re.search(r"[A-Z]{2}", found):
            return found
        if found.startswith("Mc"):
            return found[:3] + found[3:].lower()
        return "-".join(piece.capitalize() for piece in found.split("-"))
    return re.sub(r"[^\s,()/]+", word, text)


def capitalized(text):
    return text[:1].upper() + text[1:]


@dataclass
class Name:
    head: str
    details: list = field(default_factory=list)  # (text, how much it matters)
    brand: str = ""
    also: str = ""  # other words by which people look for it

    def said(self, level=0):
        """The details that matter so much."""
        return list(dict.fromkeys(detail for detail, weight in self.details if weight <= level and detail))

    def text(self, level=0):
        text = ", ".join([self.head, *self.said(level)] + ([self.brand] if self.brand else []))
        text = re.sub(r"\b(canned|frozen), in ", r"\1 in ", text.replace(";", ","))
        return re.sub(r"\b(\w{4,}) \1\b", r"\1", text, flags=re.IGNORECASE)


class Namer:
    def __init__(self):
        self.heads = []
        for beginning, head in rows("heads.tsv"):
            pattern = parts(beginning)
            expressions = [re.compile(re.escape(part).replace(r"\*", "(.+)") + "$") if "*" in part else part
                           for part in pattern]
            plain = sum(len(part.replace("*", "")) for part in pattern)
            self.heads.append((len(pattern), plain, expressions, head))
        self.heads.sort(key=lambda entry: entry[:2], reverse=True)
        self.details = {}
        for row in rows("details.tsv"):
            text = row[1] if len(row) > 1 else ""
            self.details[row[0].lower()] = (text, int(row[2]) if len(row) > 2 and row[2] else 0)
        self.brands = sorted(rows("brands.tsv"), key=lambda row: len(row[0]), reverse=True)

    def without_brand(self, name_parts):
        """Takes makers' names out of the parts. Answers the maker's own spelling and what is left."""
        brand, left = "", []
        for part in name_parts:
            for written, spelled in self.brands:
                if part == written or part.startswith((written + " ", written + ",")):
                    rest = part[len(written):].strip(" ,")
                    # "KELLOGG, KELLOGG'S EGGO": the later, longer name says more.
                    brand = spelled if len(spelled) >= len(brand) else brand
                    part = rest
                    break
            if part:
                left.append(part)
        return (brand, left) if left else ("", name_parts)

    def head(self, name_parts):
        plain = [bare(part) for part in name_parts]
        for length, _, expressions, head in self.heads:
            if length > len(name_parts):
                continue
            captured = []
            for expression, part, bare_part in zip(expressions, name_parts, plain):
                if isinstance(expression, str):
                    if expression not in (part, bare_part):
                        break
                    continue
                match = expression.match(part) or expression.match(bare_part)
                if not match:
                    break
                captured += match.groups()
            else:
                for text in captured:
                    head = head.replace("*", bare(text) or text, 1)
                return head, name_parts[length:]
        return plain[0] or name_parts[0], name_parts[1:]

    def detail(self, text):
        for pattern, said, weight in PATTERNS:
            if pattern.fullmatch(text):
                return pattern.sub(said, text), weight
        return natural_case(text), 0

    def name(self, group, source):
        brand, left = self.without_brand(parts(source.replace("boiled. drained", "boiled, drained")))
        native = "(Alaska Native)" in source
        commodity = left[0] == "USDA Commodity" and len(left) > 1
        if commodity:
            left = [capitalized(left[1]), *left[2:]]
        if brand and len(left) > 1 and not re.search("[a-z]{2}", left[0]):
            left = [" ".join(left[:2]), *left[2:]]  # "EGGO, Waffles"
        head, rest = self.head(left)
        result = Name(capitalized(natural_case(head)), brand=brand)
        for part in rest:
            known = self.details.get(part.lower()) or self.details.get(bare(part).lower())
            text, weight = known if known else self.detail(bare(part))
            if text == "raw" and group == "Fruits and Fruit Juices":
                weight = 1
            if text:
                result.details.append((text, weight))
        said = {text for text, _ in result.details}
        if said & METHODS or any(text.split()[0] in METHODS for text in said):
            result.details = [detail for detail in result.details if detail[0] not in ("cooked", "drained")]
        notes = [text.strip() for text in re.findall(r"\(([^()]*)\)", source)]
        # A figure is no name: "2 toast" isn't French toast made with 2% milk.
        aside = [text for text in notes if not re.search(r"^include|^approx|\b\d", text, re.IGNORECASE)]
        # The source sorts under a word that nobody says with the food, but many look for: "Fish, salmon".
        first = bare(left[0]).lower()
        if len(left) > 1 and first not in result.head.lower() and first != "desserts":  # "an apple for dessert"
            aside.append(first)
        result.also = ", ".join(aside)
        result.details += [("Alaska", 1)] * native + [("commodity", 1)] * commodity
        result.details += [(text, 2) for text in notes if not re.match("include|Alaska|approx", text, re.IGNORECASE)]
        return result


def distinct(names):
    """Texts for all names ({key: Name}), each told apart from the others by as few details as that takes."""
    levels = dict.fromkeys(names, 0)
    while True:
        holders = {}
        for key, name in names.items():
            holders.setdefault(name.text(levels[key]).lower(), []).append(key)
        clashes = [keys for keys in holders.values() if len(keys) > 1]
        moved = False
        for keys in clashes:
            # The plainest one keeps the short name.
            keys.sort(key=lambda key: (levels[key], sum(weight > 0 for _, weight in names[key].details), key))
            for key in keys[1:]:
                if levels[key] < 2:
                    levels[key] += 1
                    moved = True
        if not moved:
            return {key: name.text(levels[key]) for key, name in names.items()}, clashes
