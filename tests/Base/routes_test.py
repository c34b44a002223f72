"""routes_test.py FOLDER: the ways of tests/Stage/Ways.cpp open every screen that has a route. A screen that they pass by
is in no test that walks through the application and in no ./look. FOLDER holds what was seen on each way."""

import re
import sys
from pathlib import Path
from posixpath import normpath

ROOT = Path(__file__).parents[2]
ways = list(Path(sys.argv[1]).iterdir())
seen = {line for way in ways for line in way.read_text().splitlines()}
for way in ways: # the next time they may have other names
    way.unlink()

missed = []
count = 0
for file in sorted((ROOT / "app").rglob("*.qml")):
    text = re.sub(r"^ *//.*", "", file.read_text(), flags=re.MULTILINE)
    for name, source in re.findall(r'\bRouteDestination \{\s*name: "(.*?)";?\s*source: "(.*?)"', text):
        count += 1
        if normpath(f"/Nomivo/{source}") not in seen:
            missed.append(f'{file.relative_to(ROOT)}: no way of tests/Stage/Ways.cpp opens "{name}" ({source})')

assert count > 50, "The routes are declared in another way"
print(*missed, sep="\n")
sys.exit(bool(missed))
