"""Runs the unit tests and every scripted run of the game, and counts what isn't built yet."""
import os
import re
import subprocess
import sys
import time
from collections import Counter
from pathlib import Path

ROOT = Path(__file__).resolve().parent.parent
SHOTS = ROOT / "build" / "shots"


def run(name, command):
    began = time.monotonic()
    done = subprocess.run(command, cwd=ROOT, stdout=subprocess.PIPE, stderr=subprocess.STDOUT, text=True,
                          errors="replace")
    passed = done.returncode == 0
    print(f"{'ok    ' if passed else 'FAILED'}  {name}  ({time.monotonic() - began:.1f} s)", flush=True)
    if not passed:
        print("\n".join(done.stdout.splitlines()[-60:]), flush=True)
    return passed


def unbuilt():
    """How many functions of each folder still wait for their body."""
    count = Counter()
    for path in ROOT.rglob("*.cpp"):
        place = path.relative_to(ROOT)
        if not place.parts[0].startswith(("build", "tests")):
            count[place.parts[0]] += len(re.findall(r"\bUNBUILT;", path.read_text(encoding="utf-8")))
    return {folder: n for folder, n in sorted(count.items()) if n}


def main():
    wanted = sys.argv[1:]
    os.environ.setdefault("SDL_VIDEODRIVER", "offscreen")
    os.environ.setdefault("ALSOFT_DRIVERS", "null")
    results = []
    if not wanted:
        results.append(run("unit tests", ["build/unit-tests"]))
    for script in sorted((ROOT / "tests" / "play").glob("*.play")):
        if wanted and script.stem not in wanted:
            continue
        shots = SHOTS / script.stem
        shots.mkdir(parents=True, exist_ok=True)
        results.append(run(f"play {script.stem}", [
            "build/home-on-air", "--headless", "--script", str(script), "--shots", str(shots)]))
    waiting = unbuilt()
    print("Not built yet: " + (", ".join(f"{folder} {n}" for folder, n in waiting.items()) or "nothing"))
    print(f"{sum(results)} passed, {len(results) - sum(results)} failed")
    sys.exit(0 if results and all(results) else 1)


main()
