"""pack.py RCC FOLDER OUTPUT: packs a folder's files as resources under ":/recipes"."""
import subprocess
import sys
from pathlib import Path

rcc, folder, output = sys.argv[1], Path(sys.argv[2]), Path(sys.argv[3]).resolve()
files = sorted(str(path.relative_to(folder)) for path in folder.rglob("*.*") if path.name != "painted.txt")
listing = "".join(f"<file>{name}</file>" for name in files)
collection = f'<RCC><qresource prefix="/recipes">{listing}</qresource></RCC>'
# Pictures are small already; only what becomes much smaller is compressed.
subprocess.run([rcc, "--binary", "--threshold", "50", "-", "-o", str(output)], input=collection.encode(), cwd=folder, check=True)
