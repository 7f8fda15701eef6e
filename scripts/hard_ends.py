"""Ends the running game in every way there is. Each next game has to go on from what was left.

    scripts/hard_ends.py [ROUNDS [GAMES]]      kills it while it saves; GAMES play on the same folder at once

Where it isn't killed, it has to save first: its terminal closes, the session ends, the screen goes. Nobody reading its
output is no reason to end, and one that can't save stays until it is closed again.
"""
import os
import random
import resource
import signal
import subprocess
import sys
import tempfile
import time
from pathlib import Path

ROOT = Path(__file__).resolve().parent.parent
PATIENCE = 240  # seconds; the machine may be busy with the other checks
SAVE = "press Escape\nclick Save\ngone Save 3600\n"
NO_TUTORIALS = f'include "{ROOT}/tests/play/steps/no_tutorials.play"\n'
NEW_GAME = NO_TUTORIALS + "scene characterCreation\n" + "wait 1\nclick Next\n" * 4 + "wait 1\nclick Yes\nuntil Fridge\ngone Cover\n" + SAVE
GO_ON = NO_TUTORIALS + "scene main\nclick Continue\nuntil Fridge\ngone Cover\n"
STAND_STILL = GO_ON + "press Escape\nuntil Save\nshot ready\nwait 1000000\n"


def start(folder, lines, *options, **how):
    script = folder / f"{abs(hash(lines))}.play"
    if not script.exists():
        script.write_text(lines)
    how.setdefault("env", {"SDL_VIDEODRIVER": "offscreen", "ALSOFT_DRIVERS": "null", **os.environ})
    return subprocess.Popen([ROOT / "build/home-on-air", *(options or ["--headless"]), "--size", "640x360", "--script", script,
                             "--data", folder / "data", "--shots", folder],
                            **{"stdout": subprocess.DEVNULL, "stderr": subprocess.DEVNULL, **how})


def play_to_the_end(folder, lines, purpose):
    if start(folder, lines).wait() != 0:
        sys.exit(f"A game failed to {purpose}")


# ---- Killed while it saves

def is_writing(game, saves):
    """Has it a file open for writing among the saves?"""
    for handle in Path(f"/proc/{game.pid}/fd").iterdir():
        try:
            if Path(os.readlink(handle)).parent == saves and handle.lstat().st_mode & 0o200:
                return True
        except OSError:  # closed meanwhile
            pass
    return False


def end_while_saving(games, saves):
    while games:
        for game in list(games):
            if game.poll() is not None:
                for other in games:
                    other.kill()
                sys.exit("A game failed to go on from the save, or to save again")
            if is_writing(game, saves):
                time.sleep(random.choice([0, 0, 0.0005, 0.002]))  # before, at or just after the swap
                game.kill()
                game.wait()
                games.remove(game)
        time.sleep(0.0002)


# ---- All other ends

def wait_for(game, done, what):
    end = time.monotonic() + PATIENCE
    while not done():
        if time.monotonic() > end:
            game.kill()
            sys.exit(f"FAILED: {what}")
        time.sleep(.1)


def pause(folder, saves, *options, **how):
    """A game that stands still, and of which nothing is saved but its own slot."""
    (folder / "ready.png").unlink(missing_ok=True)
    game = start(folder, STAND_STILL, *options, **how)
    wait_for(game, lambda: game.poll() is not None or (folder / "ready.png").exists(), "the game never got ready")
    for old in saves.glob("_auto_*"):
        old.unlink()
    return game


def expect_save(game, saves, end):
    wait_for(game, lambda: game.poll() is not None, f"{end}: the game goes on")
    if not any(saves.glob("_auto_*.vsg")):
        sys.exit(f"FAILED: {end}: the game ended without a save")


def end_in_other_ways(folder, saves):
    for end in (signal.SIGTERM, signal.SIGHUP):
        game = pause(folder, saves)
        game.send_signal(end)
        expect_save(game, saves, end.name)

    game = pause(folder, saves, stdout=subprocess.PIPE, stderr=subprocess.STDOUT)
    game.stdout.close()
    game.send_signal(signal.SIGHUP)  # it says so, to nobody
    expect_save(game, saves, "closed output")

    game = pause(folder, saves)
    resource.prlimit(game.pid, resource.RLIMIT_FSIZE, (1000, 1000))
    game.send_signal(signal.SIGTERM)
    time.sleep(5)
    if game.poll() is not None:
        sys.exit("FAILED: a game that couldn't save ended without asking")
    game.send_signal(signal.SIGTERM)
    wait_for(game, lambda: game.poll() is not None, "a game that can't save can't be left")

    screen = subprocess.Popen(["Xvfb", "-displayfd", "1", "-screen", "0", "1024x600x24"], stdout=subprocess.PIPE,
                              stderr=subprocess.DEVNULL, text=True)
    display = {**os.environ, "DISPLAY": ":" + screen.stdout.readline().strip(), "SDL_VIDEODRIVER": "x11",
               "ALSOFT_DRIVERS": "null"}
    game = pause(folder, saves, "--seed", "1", env=display)
    screen.terminate()
    expect_save(game, saves, "the screen is gone")


def main(rounds=300, at_once=1):
    with tempfile.TemporaryDirectory() as name:
        folder = Path(name).resolve()
        play_to_the_end(folder, NEW_GAME, "begin and save")
        saves = next(folder.rglob("Saves"))
        end_in_other_ways(folder, saves)
        for _ in range(rounds):
            end_while_saving([start(folder, GO_ON + SAVE * 2000) for _ in range(at_once)], saves)
        play_to_the_end(folder, GO_ON, "go on from the last save")
        drafts = sum(file.suffix != ".vsg" for file in saves.iterdir())
        print(f"{rounds * at_once} hard ends, {drafts} of them before the new save was swapped in: all went on")


main(*map(int, sys.argv[1:]))
