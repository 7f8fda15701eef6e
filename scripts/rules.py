"""What can be seen in the files alone: includes against the plan, states that nobody reaches, texts that are missing.
Prints each fault with its file, and fails if there is one."""
import re
import sys
from pathlib import Path

ROOT = Path(__file__).resolve().parent.parent
GAME = ("simulation", "characters", "world")
FRONT = ("ui", "minigames", "tools")
# What the files of a folder may include; docs/map.md says why.
MAY_INCLUDE = {
    "platform": ("platform",),
    "data": ("platform", "data"),
    "services": ("platform", "data", "services"),
    **{folder: ("platform", "data", "services", *GAME, "minigames", "ui/input") for folder in GAME},
    **{folder: ("platform", "data", "services", *GAME, *FRONT) for folder in FRONT},
}


def files(folders, *patterns):
    for folder in folders:
        for pattern in patterns:
            for path in sorted((ROOT / folder).rglob(pattern)):
                yield path.relative_to(ROOT), path.read_text(encoding="utf-8")


def includes_against_the_plan():
    for path, code in files(MAY_INCLUDE, "*.cpp", "*.h"):
        is_service_source = path.parts[0] == "services" and path.suffix == ".cpp"
        allowed = MAY_INCLUDE["ui" if is_service_source else path.parts[0]]
        for header in re.findall(r'^#include "([^"]+)"', code, re.M):
            if not header.startswith(tuple(folder + "/" for folder in allowed)):
                yield f"{path}: may not include {header} (see docs/map.md)"


def broadcast_cancel():
    for path, code in files(MAY_INCLUDE, "*.cpp"):
        if "InputEventManager::OnCancel" in code.replace("OnCancelContextual", "") and path.parent != Path("ui/input"):
            yield f"{path}: only the top panel hears Escape: override OnCancel, or say GamepadGUIController::Open"


def dead_states():
    """A class of state that is built, that no other derives from, and that isn't in the table."""
    base_of = {name: base for _, code in files(["characters"], "*.h", "*.cpp")
               for name, base in re.findall(r"^class (\w+)(?: final)?\s*:\s*public (\w+)", code, re.M)}
    sources = {path.stem: code for path, code in files(["characters"], "*.cpp")}
    entered = {name for code in sources.values() for name in re.findall(r"^STATE\((\w+),", code, re.M)}

    def is_state(name):
        return name == "BasePlayerState" or name in base_of and is_state(base_of[name])

    for name in base_of.keys() - base_of.values() - entered:
        if is_state(name) and not name.startswith("Base"):
            yield f"{name} is built, but no STATE({name}, ...) enters it into the table"


def missing_texts():
    """Keys that the code or a template asks for by name and no text has: players would read the bare key."""
    known = {line.split("\t")[0] for _, table in files(["assets/texts"], "*.tsv") for line in table.splitlines()}
    asks = [(files(MAY_INCLUDE, "*.cpp"), r'getLiteral\(\s*"([^"]+)"\s*[,)]()'),
            (files(["assets"], "*.xml"), r'key_label="([^"]+)"|text="([^"]+)"[^>]*>\s*<LocaleTextReplacer')]
    for sources, ask in asks:
        for path, text in sources:
            keys = {key for match in re.findall(ask, text) for key in match if key}
            yield from (f"{path}: no text is called {key}" for key in sorted(keys - known))


def outdated_examples():
    """Code that a README shows as "from" a file, and that isn't there any more. Only blanks may differ."""
    for path in sorted(ROOT.rglob("*.md")):
        for source, example in re.findall(r"^```\w+\n\W*from (\S+).*\n([^`]*)```", path.read_text(encoding="utf-8"), re.M):
            file = ROOT / source
            if "".join(example.split()) not in ("".join(file.read_text(encoding="utf-8").split()) if file.exists() else ""):
                yield f"{path.relative_to(ROOT)}: this doesn't stand in {source} any more:\n{example}"


if __name__ == "__main__":
    faults = [*includes_against_the_plan(), *broadcast_cancel(), *dead_states(), *missing_texts(), *outdated_examples()]
    sys.exit("\n".join(faults) or 0)
