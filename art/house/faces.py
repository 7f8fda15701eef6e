"""Faces for things that have a character. They lie on a surface at `at` and look along +z; `size` is the width of an eye."""
import numpy as np
from forms import disc
from looks import INK, gloss

EYE, CHEEK, DARK = gloss('fffaf0'), gloss('f58f86'), gloss(INK.colour)


def eyes(p, at, apart, size, look=(0, 0), white=EYE):
    """Two open eyes; `look` moves the pupils, in parts of an eye."""
    x, y, z = at
    around = 10 if size > .035 else 8
    for side in (-1, 1):
        p.ball(white, size / 2, (x + side * apart / 2, y, z), 1.15, around, 4, deep=.5)
        p.ball(DARK, size * .25, (x + side * apart / 2 + look[0] * size, y + look[1] * size, z + size * .17), 1.1, 8, 3, deep=.6)
        p.ball(EYE, size * .08, (x + side * apart / 2 + (look[0] + .08) * size, y + (look[1] + .1) * size, z + size * .32), 1, 5, 3, deep=.5)


def arch(wide, high, parts=6):
    """A line that bends upwards in its middle, or downwards if `high` is below 0."""
    x = np.linspace(-1, 1, parts + 1)
    return np.stack([x * wide / 2, high * (1 - x * x)], 1)


def line(p, points, at, thick, look=DARK):
    """A line that stands a little out of the surface."""
    x, y, z = at
    for a, b in zip(points, points[1:]):
        p.rod(look, (x + a[0], y + a[1], z), (x + b[0], y + b[1], z), thick / 2, around=5, caps='ab')


def closed_eyes(p, at, apart, size, look=DARK):
    x, y, z = at
    for side in (-1, 1):
        line(p, arch(size, -size * .35, 4), (x + side * apart / 2, y, z), size * .16, look)


def brows(p, at, apart, size, lean, look=DARK):
    """`lean` lifts their outer ends."""
    x, y, z = at
    for side in (-1, 1):
        p.box(look, (size * 1.2, size * .28, size * .25), (x + side * apart / 2, y, z), size * .1, (0, 0, side * lean))


def smile(p, at, wide, high, thick, look=DARK):
    line(p, arch(wide, -high), at, thick, look)


def cheeks(p, at, apart, size, look=CHEEK):
    x, y, z = at
    for side in (-1, 1):
        p.sheet(look, disc(size / 2, 0, 0, 10, .75), (x + side * apart / 2, y, z))


def moustache(p, at, wide, look=DARK):
    """Two curls."""
    x, y, z = at
    half = [(0, .10), (.20, .17), (.36, .06), (.46, .10), (.50, .20), (.46, -.02), (.30, -.13), (.12, -.09), (0, -.02)]
    for side in (-1, 1):
        p.plate(look, [(side * a * wide, b * wide) for a, b in half], wide * .12, at, edge=wide * .02)


def glasses(p, at, apart, size, look):
    x, y, z = at
    for side in (-1, 1):
        p.ring(look, size * .72, size * .10, (x + side * apart / 2, y, z), (90, 0, 0), 14, 5)
    p.box(look, (max(apart - size * 1.3, size * .1), size * .16, size * .16), (x, y, z), 0)


def bowler(p, at, size, look, band, turn=(0, 0, 0)):
    """A hat; its brim is `size` wide."""
    r = size / 2
    p.lathe(look, [(0, 0), (r * .9, 0), (r, r * .10), (r * .66, r * .10), (r * .64, r * .55), (r * .40, r * .92), (0, r)], at, turn, 14)
    p.lathe(band, [(r * .69, r * .13), (r * .68, r * .34)], at, turn, 14)


def top_hat(p, at, size, look, band, turn=(0, 0, 0)):
    r = size / 2
    p.lathe(look, [(0, 0), (r * .9, 0), (r, r * .10), (r * .60, r * .10), (r * .66, r * 1.45), (r * .66, r * 1.45), (0, r * 1.45)], at, turn, 14)
    p.lathe(band, [(r * .64, r * .13), (r * .655, r * .42)], at, turn, 14)


def bow_tie(p, at, wide, look):
    for side in (-1, 1):
        p.plate(look, [(0, -.08 * wide), (side * wide / 2, -.24 * wide), (side * wide / 2, .24 * wide), (0, .08 * wide)], wide * .16, at, edge=wide * .03)
    p.ball(look.dark(.85), wide * .12, np.add(at, (0, 0, wide * .06)), 1.2, 8, 4)


def exclamation(p, look, at, high, turn=(0, 0, 0)):
    """An exclamation mark, printed on a surface; `at` is its middle."""
    p.sheet(look, [(-.12 * high, .50 * high), (-.06 * high, -.20 * high), (.06 * high, -.20 * high), (.12 * high, .50 * high)], at, turn)
    p.sheet(look, disc(.11 * high, 0, -.39 * high, 10), at, turn)
