"""Shows where two saves differ:  compare_saves.py ONE OTHER  (.vsg files, or folders that hold one).

When they were written doesn't count, nor does what lies beyond the digits that a save keeps."""
import base64
import gzip
import math
import sys
from itertools import zip_longest
from pathlib import Path

TIME_OF_WRITING = {("Savegame", "Save_date"), ("Savegame", "Name")}


def values(place):
    """Table, row, column and value of all that a save holds."""
    file = place if place.is_file() else next(f for f in place.rglob("*.vsg") if not f.name.startswith("_auto_"))
    for section in gzip.decompress(base64.b64decode(file.read_bytes())).decode().split("###")[1:]:
        table, *lines = section.splitlines()
        for line in lines[1:]:
            cells = line.split("\t")
            for column, value in zip(lines[0].split("\t"), cells):
                if (table, column) not in TIME_OF_WRITING:
                    yield f"{table} {cells[0]} {column}", value


def is_same(one, other):
    try:
        return one == other or one[0] == other[0] and math.isclose(float(one[1]), float(other[1]), rel_tol=2e-6)
    except (ValueError, TypeError):
        return False


pairs = list(zip_longest(values(Path(sys.argv[1])), values(Path(sys.argv[2]))))
different = [pair for pair in pairs if not is_same(*pair)]
for one, other in different[:20]:
    print(one, other)
print(f"{len(different)} of {len(pairs)} values differ")
sys.exit(1 if different or not pairs else 0)
