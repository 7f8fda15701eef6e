"""Runs all checks side by side: the rules, the format, the unit tests, every scripted run and four whole games.
    check.py [NAME ...]     only the scripts and files of tests with these names, or "rules", "format", "coroutines"
    check.py careless       plays twenty games badly, then well, which takes hours; only on request
"""
import os
import re
import shutil
import subprocess
import sys
import time
from concurrent.futures import ThreadPoolExecutor
from dataclasses import dataclass
from itertools import chain
from pathlib import Path
from typing import Callable

import rules

ROOT = rules.ROOT
SHOTS = ROOT / "build" / "shots"
SCRIPTS = ROOT / "tests" / "play"
SAVES = ROOT / "tests" / "simulation" / "saves"
KINDS = ("Gaming", "Music", "Cocina", "Moda")
SAME_END = [("four_days_loaded", "four_days"), ("rich_day", "unbroken/rich_day")]  # folders of shots
OVERWRITES_FREED_MEMORY = {"games_in_a_row": ["env", "MALLOC_PERTURB_=165"]}
COROUTINE_FAULTS = ("-*,cppcoreguidelines-avoid-capturing-lambda-coroutines,"
                    "cppcoreguidelines-avoid-reference-coroutine-parameters")


@dataclass
class Check:
    kind: str
    name: str
    command: list
    prepare: Callable = lambda: None
    limit: int = 1800  # seconds of processor time; only what hangs comes near it
    on_request: bool = False

    def run(self):
        began = time.monotonic()
        self.prepare()
        with subprocess.Popen(self.command, cwd=ROOT, stdout=subprocess.PIPE, stderr=subprocess.STDOUT) as process:
            said = output_unless_it_hangs(process, self.limit)
        passed = process.returncode == 0
        report = [f"{'ok    ' if passed else 'FAILED'}  {self.kind} {self.name}  ({time.monotonic() - began:.1f} s)"]
        report += ["        " + line for line in said.decode(errors="replace").splitlines() if line.startswith("HOUSE")]
        if not passed:
            report += telling_lines(said.decode(errors="replace").splitlines())
        print("\n".join(report), flush=True)
        return passed


def output_unless_it_hangs(process, limit):
    """Whoever runs in a circle uses up the limit, whoever waits for ever uses nothing; a slow machine is no fault."""
    used, since = 0, time.monotonic()
    while True:
        try:
            return process.communicate(timeout=20)[0]
        except subprocess.TimeoutExpired as late:
            before, used = used, processor_time(process.pid)
            if used > before:
                since = time.monotonic()
            if used > limit or time.monotonic() - since > 900:
                process.kill()  # what it has started may live on and talk, so nobody waits for the rest
                return (late.output or b"") + f"\nstopped after {used:.0f} seconds of processor time".encode()


def processor_time(pid):
    """Also that of ended children."""
    fields = Path(f"/proc/{pid}/stat").read_text().rpartition(")")[2].split()
    return sum(map(int, fields[11:15])) / os.sysconf("SC_CLK_TCK")


def telling_lines(lines):
    """The first errors with what follows them, and the end."""
    errors = [at for at, line in enumerate(lines) if "ERROR" in line or "FAILED" in line or "error:" in line][:10]
    wanted = {at + after for at in errors for after in range(3)} | set(range(len(lines) - 15, len(lines)))
    return ["        " + line for at, line in enumerate(lines) if at in wanted]


def play(script):
    """A run that has the word "reload" is played a second time without it: leaving and coming back changes nothing."""
    yield play_once("play", script, SHOTS / script.stem)
    if re.search(r"^reload$", script.read_text(), re.MULTILINE):
        yield play_once("play unbroken", script, SHOTS / "unbroken" / script.stem, "--never-reload")


def play_once(kind, script, shots, *options):
    def prepare():
        """tests/play/data/menu holds the settings and saves that the runs called menu_… begin with."""
        shutil.rmtree(shots, ignore_errors=True)
        (shots / "data").mkdir(parents=True)
        for name in (script.stem, script.stem.split("_")[0]):
            if (SCRIPTS / "data" / name).exists():
                shutil.copytree(SCRIPTS / "data" / name, shots / "data", dirs_exist_ok=True)
                break

    command = ["build/home-on-air", "--headless", "--script", script, "--shots", shots, "--data", shots / "data",
               *options]
    return Check(kind, script.stem, [*OVERWRITES_FREED_MEMORY.get(script.stem, []), *command], prepare)


def careless_games():
    """Every fifth begins in a kept save. Whatever was done in them, the story must go on."""
    for seed in range(1, 21):
        kind = KINDS[seed % 4]
        shots = SHOTS / "careless" / f"{kind}_{seed}"

        def prepare(shots=shots, kept=SAVES / f"{kind}.vsg" if seed % 5 == 0 else None):
            shutil.rmtree(shots, ignore_errors=True)
            saves = shots / "data" / "Harbor Light" / "Home On Air" / "Saves"
            saves.mkdir(parents=True)
            if kept:
                shutil.copy(kept, saves)

        yield Check(kind, "careless", ["build/whole-game", kind, "--careless", "1.5", "--seed", str(seed),
                                       "--shots", shots, "--data", shots / "data"], prepare, 8 * 3600, True)


def whole_games():
    """From "New game" to the end of each story. They leave a picture of each step and a save from each house."""
    for kind in KINDS:
        shots = SHOTS / "whole_game" / kind

        def prepare(shots=shots):
            shutil.rmtree(shots, ignore_errors=True)
            shots.mkdir(parents=True)

        yield Check(kind, "whole_game", ["build/whole-game", kind, "--shots", shots, "--data", shots / "data"],
                    prepare, 2 * 3600)


def tours():
    """The gamepad reaches everything on every screen."""
    for kind in KINDS:
        yield Check(kind, "screens", ["build/screen-tour", kind], limit=2 * 3600)


def unit_tests():
    for path, code in rules.files(["tests"], "*.cpp"):
        if "TEST_CASE" in code and path.parts[1] != "bench":
            yield Check("test", path.stem, ["build/unit-tests", f"--source-file=*{path}"])


def code_checks():
    sources = list(rules.files([*rules.MAY_INCLUDE, "app", "tests"], "*.cpp", "*.h"))
    yield Check("code", "rules", [sys.executable, "scripts/rules.py"])
    yield Check("code", "format", ["clang-format-19", "--dry-run", "--Werror", *(path for path, _ in sources)])
    routines = [path for path, code in sources if path.suffix == ".cpp" and ("co_await" in code or "co_return" in code)]
    for share in range(8):
        yield Check("code", "coroutines", ["clang-tidy-19", "-p", "build", "--quiet", f"--checks={COROUTINE_FAULTS}",
                                           *routines[share::8]])


def main(wanted):
    if wanted & {"-h", "--help"}:
        return print(__doc__.strip())
    os.environ.setdefault("SDL_VIDEODRIVER", "offscreen")
    os.environ.setdefault("ALSOFT_DRIVERS", "null")
    if len(wanted) != 1:
        os.environ.setdefault("LP_NUM_THREADS", "2")  # the software renderer would take every core for each run
    checks = [*whole_games(), *chain.from_iterable(map(play, sorted(SCRIPTS.glob("*.play")))), *tours(), *unit_tests(), *code_checks(),
              Check("play", "starts", [sys.executable, "scripts/starts.py"]),
              Check("play", "hard_ends", [sys.executable, "scripts/hard_ends.py", "2"]),
              Check("play", "real_window", [sys.executable, "scripts/real_window.py"]), *careless_games()]
    comparisons = [Check("same end", " and ".join(pair),
                         [sys.executable, "scripts/compare_saves.py", *(SHOTS / name / "data" for name in pair)])
                   for pair in SAME_END if not wanted or {Path(name).name for name in pair} <= wanted]
    if unknown := wanted - {check.name for check in checks}:
        sys.exit(f"No check is called {', '.join(sorted(unknown))}")
    with ThreadPoolExecutor(int(os.environ.get("CHECK_JOBS", os.cpu_count()))) as pool:
        results = list(pool.map(Check.run, [check for check in checks
                                           if check.name in wanted or not (wanted or check.on_request)]))
    results += map(Check.run, comparisons)
    print(f"{sum(results)} passed, {len(results) - sum(results)} failed")
    sys.exit(0 if all(results) else 1)


main(set(sys.argv[1:]))
