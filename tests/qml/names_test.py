"""names_test.py QMLLINT MODULES: no .qml file says a name that nothing behind it knows. QML finds out when the line runs,
and then a button does nothing."""

import json
import re
import subprocess
import sys
from pathlib import Path

ROOT = Path(__file__).parents[2]
FILES = sorted(str(file) for folder in ("kits", "app") for file in (ROOT / folder).rglob("*.qml"))
qmllint, modules = sys.argv[1:]

# It doesn't know all of our types, but it is sure of the names that an import brings: types, and what they attach.
found = subprocess.run([qmllint, "-I", modules, "--json", "-", *FILES], stdout=subprocess.PIPE, stderr=subprocess.DEVNULL)
report = json.loads(found.stdout)["files"]
assert len(report) == len(FILES), "Not all files were read"

faults = []
for file in report:
    text = Path(file["filename"]).read_text()
    lines = text.splitlines()
    for warning in file["warnings"]:
        if warning["type"] == "critical":
            faults.append((file["filename"], warning["line"], warning["message"]))
            continue
        if not re.match(r'Unqualified access|Property "[A-Z]\w*" not found', warning["message"]):
            continue
        start = warning["column"] - 1
        name = lines[warning["line"] - 1][start:start + warning["length"]]
        if name[:1].isupper() and name not in ("StandardKey", "DontUseNativeDialog"): # unknown to this qmllint alone
            faults.append((file["filename"], warning["line"], f"{name} needs an import"))
    for match in re.finditer(r"^(?! *//).*Qt\.callLater", text, re.MULTILINE):
        line = text.count("\n", 0, match.start()) + 1
        faults.append((file["filename"], line, "Qt.callLater() also calls what is gone: use Later"))

for name, line, fault in faults:
    print(f"{Path(name).relative_to(ROOT)}:{line}: {fault}")
sys.exit(bool(faults))
