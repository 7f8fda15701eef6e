"""Plays in a real window, with real events: begins a game, closes the window, starts again and finds the game."""
import os
import subprocess
import sys
import tempfile
import time
from pathlib import Path

ROOT = Path(__file__).resolve().parent.parent
PATIENCE = 240  # seconds; the machine may be busy with the other checks
SCREEN = 1024, 600


class Game:
    def __init__(self, folder, *options):
        self.log = folder / "log.txt"
        self.process = subprocess.Popen([ROOT / "build/home-on-air", "--data", folder, "--size", "960x540", "--language", "en", *options],
                                        stdout=self.log.open("w"), stderr=subprocess.STDOUT)
        self.window = xdotool("search", "--sync", "--onlyvisible", "--name", "Home On Air").split()[0]

    def repeat_until_it_says(self, words, *events):
        """Events take no time: press and release reach the game within one frame."""
        deadline = time.monotonic() + PATIENCE
        while words not in self.log.read_text(errors="replace"):
            if time.monotonic() > deadline or self.process.poll() is not None:
                self.process.kill()
                sys.exit(f"{self.log.read_text(errors='replace')}\nFAILED: the game never said: {words}")
            if events:
                xdotool("windowfocus", self.window, *events)
            time.sleep(.5)

    def expect_window_within_screen(self):
        place = dict(line.split("=") for line in xdotool("getwindowgeometry", "--shell", self.window).split())
        x, y, width, height = (int(place[key]) for key in ("X", "Y", "WIDTH", "HEIGHT"))
        if x < 0 or y <= 0 or width > SCREEN[0] or height >= SCREEN[1]:  # above the window is its title bar
            self.process.kill()
            sys.exit(f"FAILED: the window doesn't fit the screen: {place}")

    def close_window(self):
        subprocess.run(["wmctrl", "-i", "-c", self.window], check=True)
        if self.process.wait(PATIENCE) != 0 or "ERROR" in self.log.read_text(errors="replace"):
            sys.exit(f"{self.log.read_text(errors='replace')}\nFAILED: the game didn't end well")


def xdotool(*words):
    return subprocess.run(["xdotool", *words], check=True, stdout=subprocess.PIPE, text=True, timeout=PATIENCE).stdout


def click(game, x, y):
    return "mousemove", "--window", game.window, str(x), str(y), "click", "--delay", "0", "1"


def play(folder):
    (folder / "settings.txt").write_text("GRAPHICS_FS\t0\nGRAPHICS_QUALITY\t0\n")
    game = Game(folder, "--scene", "characterCreation")
    # "Next", and "All right" where the question will be; beside it there is only the star.
    game.repeat_until_it_says("Create New Game", *click(game, 860, 498), "sleep", "1.5", *click(game, 542, 308))
    game.repeat_until_it_says("The scene is set up")
    game.close_window()

    with (folder / "settings.txt").open("a") as settings:
        settings.write("GRAPHICS_RES_W\t1920\nGRAPHICS_RES_H\t1080\n")  # chosen on a larger screen
    game = Game(folder)
    game.repeat_until_it_says("ProcessLoadedGame OK", "key", "--delay", "0", "Return")
    game.repeat_until_it_says("The scene is set up")
    game.expect_window_within_screen()
    game.close_window()


def main():
    screen = subprocess.Popen(["Xvfb", "-displayfd", "1", "-screen", "0", "{}x{}x24".format(*SCREEN)],
                              stdout=subprocess.PIPE, stderr=subprocess.DEVNULL, text=True)
    os.environ.update(DISPLAY=":" + screen.stdout.readline().strip(), SDL_VIDEODRIVER="x11", ALSOFT_DRIVERS="null")
    frames = subprocess.Popen(["openbox"], stdout=subprocess.DEVNULL, stderr=subprocess.DEVNULL)
    try:
        # A window that comes while the window manager begins is never shown.
        while subprocess.run(["wmctrl", "-m"], capture_output=True).returncode != 0:
            time.sleep(.1)
        with tempfile.TemporaryDirectory() as folder:
            play(Path(folder))
    finally:
        for process in (frames, screen):
            process.terminate()


main()
