"""Ends the running game hard while it saves, again and again. Each next game has to go on from what was left.

    scripts/hard_ends.py [ROUNDS [GAMES]]      GAMES play on the same folder at once
"""
import os
import random
import subprocess
import sys
import tempfile
import time
from pathlib import Path

ROOT = Path(__file__).resolve().parent.parent
SAVE = "press Escape\nclick Save\ngone Save 3600\n"
NO_TUTORIALS = f'include "{ROOT}/tests/play/steps/no_tutorials.play"\n'
NEW_GAME = NO_TUTORIALS + "scene characterCreation\n" + "wait 1\nclick Next\n" * 4 + "wait 1\nclick Yes\nuntil Fridge\ngone Cover\n" + SAVE
GO_ON = NO_TUTORIALS + "scene main\nclick Continue\nuntil Fridge\ngone Cover\n"


def start(folder, lines):
    script = folder / f"{abs(hash(lines))}.play"
    if not script.exists():
        script.write_text(lines)
    return subprocess.Popen([ROOT / "build/home-on-air", "--headless", "--size", "640x360", "--script", script,
                             "--data", folder / "data", "--shots", folder],
                            stdout=subprocess.DEVNULL, stderr=subprocess.DEVNULL,
                            env={"SDL_VIDEODRIVER": "offscreen", "ALSOFT_DRIVERS": "null", **os.environ})


def play_to_the_end(folder, lines, purpose):
    if start(folder, lines).wait() != 0:
        sys.exit(f"A game failed to {purpose}")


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


def main(rounds=300, at_once=1):
    with tempfile.TemporaryDirectory() as name:
        folder = Path(name).resolve()
        play_to_the_end(folder, NEW_GAME, "begin and save")
        saves = next(folder.rglob("Saves"))
        for _ in range(rounds):
            end_while_saving([start(folder, GO_ON + SAVE * 2000) for _ in range(at_once)], saves)
        play_to_the_end(folder, GO_ON, "go on from the last save")
        drafts = sum(file.suffix != ".vsg" for file in saves.iterdir())
        print(f"{rounds * at_once} hard ends, {drafts} of them before the new save was swapped in: all went on")


main(*map(int, sys.argv[1:]))
