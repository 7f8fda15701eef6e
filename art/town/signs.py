"""Capital letters for signs, drawn with a round pen on a box of 0.7 by 1."""
import numpy as np
from forms import unit


def arc(x, y, wide, high, start, end):
    a = np.radians(np.linspace(start, end, max(3, round(abs(end - start) / 36) + 1)))
    return list(zip(x + wide * np.cos(a), y + high * np.sin(a)))


STEM, RING = [(0, 0), (0, 1)], arc(.38, .5, .38, .5, 90, 450)
BOW = [(0, 1), *arc(.34, .72, .28, .28, 90, -90), (0, .44)]
CAPITALS = {
    'A': [[(0, 0), (.36, 1)], [(.36, 1), (.72, 0)], [(.13, .3), (.59, .3)]],
    'B': [STEM, [(0, 1), *arc(.32, .77, .25, .23, 90, -90), (0, .54)], [*arc(.34, .27, .29, .27, 90, -90), (0, 0)]],
    'C': [arc(.4, .5, .4, .5, 50, 310)], 'D': [STEM, [(0, 1), *arc(.24, .5, .44, .5, 90, -90), (0, 0)]],
    'E': [STEM, [(0, 1), (.54, 1)], [(0, .52), (.44, .52)], [(0, 0), (.54, 0)]], 'F': [STEM, [(0, 1), (.54, 1)], [(0, .5), (.44, .5)]],
    'G': [arc(.4, .5, .4, .5, 55, 350), [(.79, .44), (.46, .44)]], 'H': [STEM, [(.66, 0), (.66, 1)], [(0, .5), (.66, .5)]], 'I': [STEM],
    'J': [[(.5, 1), *arc(.25, .27, .25, .27, 0, -170)]], 'K': [STEM, [(.6, 1), (.04, .46)], [(.2, .58), (.64, 0)]], 'L': [STEM, [(0, 0), (.52, 0)]],
    'M': [STEM, [(0, 1), (.42, .36)], [(.42, .36), (.84, 1)], [(.84, 1), (.84, 0)]], 'N': [STEM, [(0, 1), (.68, 0)], [(.68, 0), (.68, 1)]],
    'O': [RING], 'P': [STEM, BOW], 'Q': [RING, [(.48, .26), (.8, -.06)]], 'R': [STEM, BOW, [(.3, .44), (.64, 0)]],
    'S': [[*arc(.31, .755, .29, .245, 30, 260), *arc(.31, .255, .31, .255, 80, -150)]], 'T': [[(0, 1), (.7, 1)], [(.35, 1), (.35, 0)]],
    'U': [[(0, 1), *arc(.34, .34, .34, .34, 180, 360), (.68, 1)]], 'V': [[(0, 1), (.36, 0)], [(.36, 0), (.72, 1)]],
    'W': [[(0, 1), (.25, 0)], [(.25, 0), (.52, .8)], [(.52, .8), (.79, 0)], [(.79, 0), (1.04, 1)]],
    'X': [[(0, 0), (.66, 1)], [(0, 1), (.66, 0)]], 'Y': [[(0, 1), (.34, .46)], [(.68, 1), (.34, .46)], [(.34, .46), (.34, 0)]],
    'Z': [[(0, 1), (.62, 1)], [(.62, 1), (0, 0)], [(0, 0), (.62, 0)]], ' ': []}
GAP, SPACE = .34, .25


def stroke(p, look, line, thick, at, turn=(0, 0, 0)):
    """One strip along the points, with pointed ends that read as round."""
    line = np.array(line, float)
    way = unit(np.diff(line, axis=0))
    along = unit(np.concatenate([way[:1], way]) + np.concatenate([way, way[-1:]]))
    side = along[:, ::-1] * (-1, 1) * thick / 2
    line = np.concatenate([line[:1] - along[:1] * thick * .45, line, line[-1:] + along[-1:] * thick * .45])
    side = np.concatenate([side[:1] * .5, side, side[-1:] * .5])
    k = len(line)
    points = np.c_[np.concatenate([line + side, line - side]), np.zeros(2 * k)]
    faces = [t for i in range(k - 1) for t in ((i, k + i, k + i + 1), (i, k + i + 1, i + 1))]
    p.add(look, points, np.tile((0., 0, 1), (2 * k, 1)), faces, at, turn)


def text(p, looks, words, at, high, turn=(0, 0, 0), bold=.2):
    """Centred on `at`. Several looks take turns, letter by letter."""
    looks = looks if isinstance(looks, (list, tuple)) else [looks]
    widths = [max((x for line in CAPITALS[c] for x, _ in line), default=SPACE) for c in words]
    x = -(sum(widths) + GAP * (len(words) - 1)) / 2
    for i, (c, wide) in enumerate(zip(words, widths)):
        for line in CAPITALS[c]:
            stroke(p, looks[i % len(looks)], (np.array(line) + (x, -.5)) * high, bold * high, at, turn)
        x += wide + GAP
