"""Shows where two saves differ:  compare_saves.py ONE OTHER  (.vsg files, or folders that hold one).

When they were written doesn't count, nor does what lies beyond the digits that a save keeps. NO_MATTER and NEARLY name
what else may differ in a game that was left in between."""
import base64
import gzip
import math
import sys
from itertools import zip_longest
from pathlib import Path

NO_MATTER = {("Savegame", "Save_date"), ("Savegame", "Name"),  # the time of writing
             ("Agenda", "Id"), ("Player_data", "Id"), ("Notificaciones", "Id")}  # no row refers to them; deleted ones are given anew
NEARLY = {("Vidstar", "Hunger"): 1, ("Vidstar", "Energy"): 1}  # of teammates: where they stand isn't saved, so they eat later
ONCE_REACHED = {("Life_objective_count", "Progress"): "Complete"}  # how far beyond it one was when somebody looked
PLAYER = "1"


def values(place):
    """What a save holds, value by value: where it stands, how far it may be off, and itself."""
    file = place if place.is_file() else next(f for f in place.rglob("*.vsg") if not f.name.startswith("_auto_"))
    for section in gzip.decompress(base64.b64decode(file.read_bytes())).decode().split("###")[1:]:
        table, *lines = section.splitlines()
        for row, line in enumerate(lines[1:], 1):
            cells = line.split("\t")
            whole = dict(zip(lines[0].split("\t"), cells))
            for column, value in whole.items():
                if (table, column) not in NO_MATTER and whole.get(ONCE_REACHED.get((table, column))) != "1":
                    yield f"{table} {row} {column}", 0 if cells[0] == PLAYER else NEARLY.get((table, column), 0), value


def is_same(one, other):
    try:
        return one == other or one[:2] == other[:2] and math.isclose(float(one[2]), float(other[2]), rel_tol=2e-6,
                                                                     abs_tol=one[1])
    except (ValueError, TypeError):
        return False


pairs = list(zip_longest(values(Path(sys.argv[1])), values(Path(sys.argv[2]))))
different = [pair for pair in pairs if not is_same(*pair)]
for one, other in different[:20]:
    print(one, other)
print(f"{len(different)} of {len(pairs)} values differ")
sys.exit(1 if different or not pairs else 0)
