"""Lists what a translation still needs, as lines to fill in: key, text, English. It fails nothing.
    translations.py de            all files
    translations.py de menu hud   only assets/texts/de/menu.tsv and hud.tsv
"""
import re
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
    keys = {key for file in TEXTS.glob("*.tsv") for key in lines(file, "english")}
    counts = {}
    names = {path.name for folder in (TEXTS, TEXTS / code) for path in folder.glob("*.tsv")}
    for name in sorted(name for name in names if not wanted or Path(name).stem in wanted):
        english, theirs = lines(TEXTS / name, "english"), lines(TEXTS / code / name, code)
        translated = {key: line for key, line in theirs.items() if line.text}
        for what, found in {
            "missing": [(key, "", line.text) for key, line in english.items() if line.text and key not in translated],
            "changed since translated": [(key, line.text, english[key].text) for key, line in translated.items()
                                         if key in english and line.version != english[key].text],
            "gone from the English": [(key, line.text, line.version) for key, line in theirs.items()
                                      if key not in english],
            "with a [key:...] that is gone": [(key, line.text, line.version) for key, line in translated.items()
                                              if not keys.issuperset(re.findall(r"\[key:([^\]]*)", line.text))],
        }.items():
            counts[what] = counts.get(what, 0) + len(found)
            if found:
                print(f"\n# {code}/{name}: {what}", *("\t".join(cells) for cells in found), sep="\n")
    print("\n# " + ", ".join(f"{count} {what}" for what, count in counts.items()))


if __name__ == "__main__":
    if len(sys.argv) < 2 or sys.argv[1] not in codes():
        sys.exit(f"{__doc__}Languages: {', '.join(codes())}")
    report(sys.argv[1], sys.argv[2:])
