"""Lists what a translation still needs, as lines to fill in: key, text, English. It fails nothing.
    translations.py de            all files
    translations.py de menu hud   only assets/texts/de/menu.tsv and hud.tsv
"""
import sys
from pathlib import Path
from typing import NamedTuple

TEXTS = Path(__file__).resolve().parent.parent / "assets" / "texts"


class Line(NamedTuple):
    place: str  # file and line
    text: str
    version: str  # the English that was translated


def lines(file, code):
    """The lines of a file by their keys."""
    if not file.exists():
        return {}
    head, *rows = (row.split("\t") for row in file.read_text(encoding="utf-8").split("\n"))
    found = {}
    for number, row in enumerate(rows, 2):
        cells = dict(zip(head, row))
        if cells.get("key"):
            place = f"{file.relative_to(TEXTS.parent.parent)}:{number}"
            found.setdefault(cells["key"], Line(place, cells.get(code, ""), cells.get("version", "")))
    return found


def codes():
    return sorted(folder.name for folder in TEXTS.iterdir() if folder.is_dir())


def report(code, wanted):
    counts = dict.fromkeys(("missing", "changed since it was translated", "gone from the English"), 0)
    names = {path.name for folder in (TEXTS, TEXTS / code) for path in folder.glob("*.tsv")}
    for name in sorted(name for name in names if not wanted or Path(name).stem in wanted):
        english, theirs = lines(TEXTS / name, "english"), lines(TEXTS / code / name, code)
        for what, found in zip(counts, (
                [(key, "", line.text) for key, line in english.items()
                 if line.text and not (key in theirs and theirs[key].text)],
                [(key, theirs[key].text, line.text) for key, line in english.items()
                 if key in theirs and theirs[key].text and theirs[key].version != line.text],
                [(key, *line[1:]) for key, line in theirs.items() if key not in english])):
            counts[what] += len(found)
            if found:
                print(f"\n# {code}/{name}: {what}", *("\t".join(cells) for cells in found), sep="\n")
    print("\n# " + ", ".join(f"{count} {what}" for what, count in counts.items()))


if __name__ == "__main__":
    if len(sys.argv) < 2 or sys.argv[1] not in codes():
        sys.exit(f"{__doc__}Languages: {', '.join(codes())}")
    report(sys.argv[1], sys.argv[2:])
