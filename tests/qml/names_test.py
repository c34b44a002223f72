"""names_test.py QMLLINT MODULES QT_MODULES: no .qml file says a name that nothing behind it knows. QML finds out
when the line runs, and then a button does nothing."""

import json
import re
import subprocess
import sys
import tempfile
from pathlib import Path

ROOT = Path(__file__).parents[2]
qmllint, modules, qt_modules = sys.argv[1], Path(sys.argv[2]), Path(sys.argv[3])

LITERAL = re.compile(r"""//[^\n]*|/\*.*?\*/|"(?:\\.|[^"\\\n])*"|'(?:\\.|[^'\\\n])*'|^import .*?$""", re.DOTALL | re.MULTILINE)
MEMBER = re.compile(r"(?<![\w.])([A-Za-z_]\w*)((?:\??\.(?!on[A-Z])\w+)+)")
PROPERTY_TYPE = re.compile(r"\bproperty ([A-Z]\w*)()")
DECLARED = re.compile(r'(?:"|\b(?:property [\w.<>]+|function|signal) )(\w+)')
QUESTION = re.compile(r" function ask\d+\(\) { return ([\w.]+) }")
OPEN_QUESTION = re.compile(r".* function ask\d+\(\) { return ([\w.]+)$")


def with_questions(text):
    """qmllint reads a function no further than to the first thing that it can't tell, as an id outside of a Component.
    So what the file asks of its ids, its properties and of singletons is asked again, each in a function of its own
    beside the id or the property. A property's type is asked for, too: there qmllint also knows what isn't imported."""
    questions = {}
    said = LITERAL.sub("''", text)
    for place, (name, members) in enumerate(dict.fromkeys(MEMBER.findall(said) + PROPERTY_TYPE.findall(said))):
        asked = name + members.replace("?", "")
        questions[name] = questions.get(name, "") + f" function ask{place}() {{ return {asked} }}"
    for name, functions in questions.items():
        kinds = set(re.findall(rf"\b(id:|property [\w.]+|const|let) {name}\b", text))
        if name[0].isupper():
            end = text.rindex("}")
            text = f"{text[:end]}{functions} {text[end:]}"
        elif "id:" in kinds:
            text = re.sub(rf"\bid: {name}\b;?", f"id: {name};{functions}", text, count=1)
        elif len(kinds) == 1: # else it depends on the place what the name means
            text = re.sub(rf"^ *((\w+ )*property [\w.]+ {name}\b)", rf"{functions} \1", text, flags=re.MULTILINE)
    return text


class Types:
    """Those of our modules: what each is made from, and the names that it declares. Qt's are taken together."""

    def __init__(self):
        self.bases = {}
        self.members = {"Qt": {*DECLARED.findall("".join(file.read_text() for file in qt_modules.rglob("*.qmltypes")))}}
        assert "width" in self.members["Qt"], "Qt's types were not found"

    def read_cpp(self, text):
        for component in text.split("\n    Component {")[1:]:
            name = re.search(r'^        name: "(.*?)"', component, re.MULTILINE)[1]
            base = re.search(r'^        prototype: "(.*?)"', component, re.MULTILINE)
            # An object made from a template doesn't say from what.
            self.bases[name] = base[1] if base else None if '"value"' in component else "?"
            self.members[name] = {*DECLARED.findall(component)}

    def read_qml(self, name, text):
        self.bases[name] = re.search(r"^([\w.]+) \{", text, re.MULTILINE)[1]
        self.members[name] = {*DECLARED.findall(text)}

    def line(self, name):
        while name:
            yield name
            name = self.bases.get(name)

    def lacks(self, name, member, is_exact):
        """Whether the type hasn't the member. Unless it is exact, none that is made from it may have it either;
        what is made from one of Qt's isn't known, so there it's none at all."""
        if "?" in self.line(name):
            return False
        return is_exact or not any(member in members and (name not in self.bases or {name, "?"} & {*self.line(other)})
                                   for other, members in self.members.items())


def fault_in(warning, line):
    message = warning["message"]
    if warning["type"] == "critical":
        return message
    start = warning["column"] - 1
    name = line[start:start + warning["length"]]
    lacking = re.match(r'Property "(.*)" not found on type "(.*)"', message)
    is_unknown = lacking or message.startswith("Unqualified access") or " was not found." in message
    if is_unknown and name[:1].isupper() and name not in ("StandardKey", "DontUseNativeDialog"): # unknown to qmllint alone
        return f"{name} needs an import, or isn't there"
    asked = OPEN_QUESTION.match(line[:start + warning["length"]])
    # An id is just what stands there; a property may hold something that can do more than its type.
    is_id = bool(asked) and asked[1].count(".") == 1 and f"id: {asked[1].split('.')[0]};" in line
    if lacking and types.lacks(lacking[2], lacking[1], is_id):
        return f"{asked[1].split('.')[0] if is_id else lacking[2]} has no {lacking[1]}"


def place_of(warning, lines):
    """Its line. A question stands beside what is asked, not where the file asks it."""
    line = lines[warning["line"] - 1]
    asked = OPEN_QUESTION.match(line[:warning["column"] - 1 + warning["length"]])
    if not asked:
        return warning["line"]
    said = re.compile(r"(?<![\w.])" + r"\??\.".join(asked[1].split(".")) + r"\b")
    return next(place for place, text in enumerate(lines, 1) if said.search(QUESTION.sub("", text)))


faults = set()
types = Types()
built = [file.parent for file in modules.rglob("*.qmltypes")]
# qmllint must be told where to find what our types in C++ are made from.
sources = ["QtQuick", "QtQuick.Templates", *(".".join(module.relative_to(modules).parts) for module in built)]
with tempfile.TemporaryDirectory() as folder:
    files = {}
    for file in (file for module in built for file in module.rglob("*")):
        if file.suffix not in (".qml", ".qmltypes") and file.name != "qmldir" or not file.exists(): # links may lead nowhere
            continue
        copy = Path(folder) / file.relative_to(modules)
        copy.parent.mkdir(parents=True, exist_ok=True)
        text = file.read_text()
        if file.suffix == ".qml":
            files[str(copy)] = file.resolve().relative_to(ROOT)
            types.read_qml(file.stem, text)
            text = with_questions(text)
        elif file.suffix == ".qmltypes":
            types.read_cpp(text)
        else:
            text += "".join(f"depends {module}\n" for module in sources)
        copy.write_text(text)
    assert len(files) > 300, "Not all files were found"

    found = subprocess.run([qmllint, "-I", folder, "--json", "-", *files], stdout=subprocess.PIPE, stderr=subprocess.DEVNULL)
    report = json.loads(found.stdout)["files"]
    assert len(report) == len(files), "Not all files were read"
    for file in report:
        lines = Path(file["filename"]).read_text().splitlines()
        for warning in file["warnings"]:
            if "line" not in warning: # it's about Qt's own files
                continue
            fault = fault_in(warning, lines[warning["line"] - 1])
            if fault:
                faults.add((files[file["filename"]], place_of(warning, lines), fault))

for file in files.values():
    text = (ROOT / file).read_text()
    for match in re.finditer(r"^(?! *//).*Qt\.callLater", text, re.MULTILINE):
        line = text.count("\n", 0, match.start()) + 1
        faults.add((file, line, "Qt.callLater() also calls what is gone: use Later"))

for file, line, fault in sorted(faults):
    print(f"{file}:{line}: {fault}")
sys.exit(bool(faults))
