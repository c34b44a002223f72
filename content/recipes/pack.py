"""pack.py RCC FOLDER OUTPUT: packs a folder's files as resources under ":/recipes"."""
import subprocess
import sys
from pathlib import Path

rcc, folder, output = sys.argv[1], Path(sys.argv[2]), Path(sys.argv[3]).resolve()
files = sorted(str(path.relative_to(folder)) for path in folder.rglob("*.*") if path.name != "painted.txt")
# Pictures are small already, and the catalogue is opened while somebody waits.
listing = "".join(f"<file threshold='{100 if name.endswith('.realm') else 50}'>{name}</file>" for name in files)
collection = f"<RCC><qresource prefix='/recipes'>{listing}</qresource></RCC>"
subprocess.run([rcc, "--binary", "-", "-o", str(output)], input=collection.encode(), cwd=folder, check=True)
