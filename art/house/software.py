"""Video editors in their boxes: Scissors, Scissors 2, Scissors 3 (Sharper), Scissors 4 and a Half, Scissors 5."""
import numpy as np
from catalogue import pieces
from forms import Look, disc, rectangle
from looks import CHROME, CORAL, INK, SUN, TEAL, VIOLET, gloss, light

COLOURS = SUN, CORAL, VIOLET, TEAL, INK.colour
HANDLES = CORAL, TEAL, SUN, 'fbeed4', SUN


def scissors(p, at, size, turn, handle, open_=18, half=False):
    """On the front of the box. Half of them is half of them."""
    for side in (-1, 1)[:1 if half else 2]:
        m = np.radians(turn + side * open_)
        on = lambda x, y: (at[0] + size * (x * np.cos(m) - y * np.sin(m)), at[1] + size * (x * np.sin(m) + y * np.cos(m)), at[2])
        p.plate(CHROME, np.array([(-.055, -.10), (.055, -.10), (.035, .55), (0, .78)]) * size, .003, at, (0, 0, turn + side * open_), .0006)
        p.ring(gloss(handle, .3), size * .19, size * .062, on(side * .12, -.42), (90, 0, 0), 18, 6)
        p.plate(gloss(handle, .3), np.array([(-.07, -.28), (.07, -.28), (.055, -.04), (-.055, -.04)]) * size, .004, at, (0, 0, turn + side * open_), .0006)
    p.ball(gloss('f0b83f', .2), size * .055, (at[0], at[1], at[2] + .002), 1, 10, 5)


@pieces('software_', 1, 5)
def software(p, n):
    """It stands on its edge; the disc looks out of the newest ones."""
    colour = COLOURS[n - 1]
    p.box(gloss(colour, .35), (.135, .185, .036), (0, .0925, 0), .003)
    p.box(gloss('fffaf2', .6), (.1365, .030, .0375), (0, .026, 0), .001)
    for i, wide in enumerate((.070, .046)):
        p.sheet(Look(colour, .6, even=True), rectangle(wide, .006), (-.050 + wide / 2, .031 - .011 * i, .0191))
    spots = {1: [(0, .112, .062, 0)], 2: [(-.026, .125, .044, 14), (.026, .090, .044, -160)], 3: [(0, .140, .036, 0), (-.034, .088, .036, 35), (.034, .088, .036, -35)],
             4: [(-.033, .142, .031, 20), (.030, .142, .031, -20), (-.033, .082, .031, 160), (.030, .082, .031, -160)], 5: [(.037 * np.sin(a), .110 + .037 * np.cos(a), .031, -np.degrees(a)) for a in np.arange(5) * 1.2566]}[n]
    for x, y, size, turn in spots:
        scissors(p, (x, y, .0200), size, turn, HANDLES[n - 1])
    if n == 4:
        scissors(p, (0, .110, .0215), .026, 0, HANDLES[3], half=True)
    if n == 5:
        p.plate(light('ffe08a', .6), disc(.012, around=18), .002, (0, .110, .0200))
