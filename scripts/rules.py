"""What can be seen in the files alone: includes against the plan, screens that pay or change what somebody does,
states that nobody reaches, recipes that nobody builds, components without a place, texts that are missing,
translations with other tags, constants that nothing uses. Prints each fault with its file, and fails if there is one."""
import functools
import re
import sys
from pathlib import Path

import translations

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
        if path.parts[0] in GAME and path.suffix == ".h":
            allowed = (*MAY_INCLUDE["services"], *GAME)
        for header in re.findall(r'^#include "([^"]+)"', code, re.M):
            if not header.startswith(tuple(folder + "/" for folder in allowed)):
                yield f"{path}: may not include {header} (see docs/map.md)"


def screens_that_act():
    """Screens and minigames that pay, earn or change what somebody does, though they shall only ask for it."""
    acts = (r"\b(AddMoney|SpendMoney|SpendWithoutCheck|PayConcertCreation|IncreaseChannelSubscribers"
            r"|BeginNow|JoinIn|GoOnAs|EndAction)\(")
    for path, code in files(["ui", "minigames"], "*.cpp", "*.h"):
        for act in sorted(set(re.findall(acts, code))):
            yield f"{path}: let a function of simulation/ or characters/ call {act} (see docs/map.md)"


def broadcast_cancel():
    for path, code in files(MAY_INCLUDE, "*.cpp"):
        if "InputEventManager::OnCancel" in code.replace("OnCancelContextual", "") and path.parent != Path("ui/input"):
            yield f"{path}: only the top panel hears Escape: override OnCancel, or say GamepadGUIController::Open"


def dead_states():
    """A class of state that is built, that no other derives from or has as a part, and that isn't in the table."""
    base_of = {name: base for _, code in files(["characters"], "*.h", "*.cpp")
               for name, base in re.findall(r"^class (\w+)(?: final)?\s*:\s*public (\w+)", code, re.M)}
    sources = {path.stem: code for path, code in files(["characters"], "*.cpp")}
    parts = {name for _, code in files(["characters"], "*.h") for name in re.findall(r"^    (\w+) \w+_;", code, re.M)}
    entered = {name for code in sources.values() for name in re.findall(r"^STATE\((\w+),", code, re.M)}

    def is_state(name):
        return name == "BasePlayerState" or name in base_of and is_state(base_of[name])

    for name in base_of.keys() - base_of.values() - entered - parts:
        if is_state(name) and not name.startswith("Base"):
            yield f"{name} is built, but no STATE({name}, ...) enters it into the table"


def recipes_that_nobody_builds():
    """Code shown in a README, of which some line isn't in the file that its first line names ("// from FILE"),
    or in no file of tests/examples/, in this order."""
    def lines_of(code):
        return [line for text in code.splitlines() if (line := re.sub(r"\s*//.*", "", text).strip())]

    examples = [lines_of(code) for _, code in files(["tests/examples"], "*.cpp")]
    for path, text in files([*MAY_INCLUDE, "docs"], "*.md"):
        for source, block in re.findall(r"^```cpp\n(?:// from (\S+)\n)?(.*?)^```", text, re.M | re.S):
            shown = lines_of(block)
            built = [lines_of((ROOT / source).read_text(encoding="utf-8"))] if source else examples
            if not any(all(line in rest for line in shown) for rest in map(iter, built)):
                yield f"{path}: {source or 'tests/examples/'} doesn't have the code that begins with: {shown[0]}"


def components_without_a_place():
    """A component that stands in no template and no controller, that no code adds or names, and that has no heirs."""
    code = list(files(MAY_INCLUDE, "*.cpp", "*.h"))
    asset = "".join(text for _, text in files(["assets"], "*.xml", "*.controller"))
    made = set(re.findall(r"<(\w+)|\bhook (\w+)", asset))
    made |= {found for _, text in code
             for found in re.findall(r'(?:AddComponent<|: public |using \w+ = )(?:\w+::)*(\w+)|"(\w+)"', text)}
    named = {name for found in made for name in found}
    for path, text in code:
        for name in re.findall(r"^COMPONENT(?:_FROM)?\((\w+)", text, re.M):
            if name not in named:
                yield f"{path}: nothing has or makes a {name}"


@functools.cache
def english_texts():
    return {key for file in translations.TEXTS.glob("*.tsv") for key in translations.lines(file, "english")}


def missing_texts():
    """Keys that the code or a template asks for by name and no text has: players would read the bare key."""
    asks = [(files(MAY_INCLUDE, "*.cpp"), r'getLiteral\(\s*"([^"]+)"\s*[,)]()'),
            (files(["assets"], "*.xml"), r'key_label="([^"]+)"|text="([^"]+)"[^>]*>\s*<LocaleTextReplacer')]
    for sources, ask in asks:
        for path, text in sources:
            keys = {key for match in re.findall(ask, text) for key in match if key}
            yield from (f"{path}: no text is called {key}" for key in sorted(keys - english_texts()))


def translations_with_other_tags():
    """A translation needs the tags of the English in its column "version", whatever the English says now.
    It may put in other texts where it likes."""

    def tags(text):
        return sorted(re.findall(r"\[(?!key:)[^\]]*\]|<[^>]*>", text))

    for code in translations.codes():
        for file in sorted((translations.TEXTS / code).glob("*.tsv")):
            for key, line in translations.lines(file, code).items():
                if line.text and tags(line.text) != tags(line.version):
                    yield f"{line.place}: {key} has other tags than the English in \"version\""


def unused_constants():
    """The compiler warns of them only in a source that is compiled alone."""
    for path, code in files(MAY_INCLUDE, "*.cpp"):
        for constants in re.findall(r"^(?:static )?constexpr [^;]+;", code, re.M):
            for name in re.findall(r"(?<![.:\w])(\w+)(?:\[\w*\])* ?(?:=(?!=)|\{)", constants):
                if len(re.findall(rf"\b{name}\b", code)) == 1:
                    yield f"{path}: nothing uses {name}"


if __name__ == "__main__":
    faults = [*includes_against_the_plan(), *screens_that_act(), *broadcast_cancel(), *dead_states(),
              *recipes_that_nobody_builds(), *components_without_a_place(), *missing_texts(),
              *translations_with_other_tags(), *unused_constants()]
    sys.exit("\n".join(faults) or 0)
