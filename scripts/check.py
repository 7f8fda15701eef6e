"""Runs the unit tests and every scripted run of the game, and counts what isn't built yet."""
import os
import re
import shutil
import subprocess
import sys
import time
from collections import Counter
from pathlib import Path

ROOT = Path(__file__).resolve().parent.parent
SHOTS = ROOT / "build" / "shots"
SCRIPTS = ROOT / "tests" / "play"
SAME_END = [("four_days_loaded", "four_days")]


def run(name, command):
    began = time.monotonic()
    done = subprocess.run(command, cwd=ROOT, stdout=subprocess.PIPE, stderr=subprocess.STDOUT, text=True,
                          errors="replace")
    passed = done.returncode == 0
    print(f"{'ok    ' if passed else 'FAILED'}  {name}  ({time.monotonic() - began:.1f} s)", flush=True)
    if not passed:
        print("\n".join(done.stdout.splitlines()[-60:]), flush=True)
    return passed


def play(script):
    """tests/play/data/menu holds the settings and saves that the runs called menu_… begin with."""
    shots = SHOTS / script.stem
    shutil.rmtree(shots, ignore_errors=True)
    (shots / "data").mkdir(parents=True)
    for name in (script.stem, script.stem.split("_")[0]):
        if (SCRIPTS / "data" / name).exists():
            shutil.copytree(SCRIPTS / "data" / name, shots / "data", dirs_exist_ok=True)
            break
    return run(f"play {script.stem}", ["build/home-on-air", "--headless", "--script", str(script),
                                       "--shots", str(shots), "--data", str(shots / "data")])


def same_end(one, other):
    """Two runs must have saved the same game at their end."""
    return run(f"{one} ends as {other}", [sys.executable, "scripts/compare_saves.py",
                                          str(SHOTS / one / "data"), str(SHOTS / other / "data")])


def unbuilt():
    """How many functions of each folder still wait for their body."""
    count = Counter()
    for path in ROOT.rglob("*.cpp"):
        place = path.relative_to(ROOT)
        if not place.parts[0].startswith(("build", "tests")):
            count[place.parts[0]] += len(re.findall(r"\bUNBUILT;", path.read_text(encoding="utf-8")))
    return {folder: n for folder, n in sorted(count.items()) if n}


def missing_texts():
    """Keys that the code or a template asks for by name and no text has: players would read the bare key."""
    known = {line.split("\t")[0] for path in (ROOT / "assets/texts").rglob("*.tsv")
             for line in path.read_text(encoding="utf-8").splitlines()}
    asks = {"*.cpp": r'getLiteral\(\s*"([^"]+)"\s*[,)]',
            "*.xml": r'key_label="([^"]+)"|text="([^"]+)"[^>]*>\s*<LocaleTextReplacer'}
    missing = []
    for pattern, ask in asks.items():
        for path in sorted(ROOT.rglob(pattern)):
            if path.relative_to(ROOT).parts[0].startswith(("build", "tests")):
                continue
            found = re.findall(ask, path.read_text(encoding="utf-8"))
            keys = {key for match in found for key in ([match] if isinstance(match, str) else match) if key}
            missing += [f"{path.relative_to(ROOT)}: no text is called {key}" for key in sorted(keys - known)]
    return missing


def main():
    wanted = sys.argv[1:]
    os.environ.setdefault("SDL_VIDEODRIVER", "offscreen")
    os.environ.setdefault("ALSOFT_DRIVERS", "null")
    results = []
    if not wanted:
        results.append(run("unit tests", ["build/unit-tests"]))
        results.append(run("hard ends while saving", [sys.executable, "scripts/hard_ends.py", "2"]))
        missing = missing_texts()
        print("\n".join([f"{'FAILED' if missing else 'ok    '}  texts", *missing]), flush=True)
        results.append(not missing)
    results += [play(script) for script in sorted(SCRIPTS.glob("*.play")) if not wanted or script.stem in wanted]
    results += [same_end(*pair) for pair in SAME_END if not wanted or set(pair) <= set(wanted)]
    waiting = unbuilt()
    print("Not built yet: " + (", ".join(f"{folder} {n}" for folder, n in waiting.items()) or "nothing"))
    print(f"{sum(results)} passed, {len(results) - sum(results)} failed")
    sys.exit(0 if results and all(results) else 1)


main()
