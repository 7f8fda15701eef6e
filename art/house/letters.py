"""A few letters and figures, drawn as lines for Piece.strokes(). Small letters are 1 high, tall ones 1.5."""
import numpy as np


def arc(x, y, r, start, end, parts=7):
    a = np.radians(np.linspace(start, end, parts))
    return [(x + r * np.cos(t), y + r * np.sin(t)) for t in a]


ROUND = arc(.5, .5, .5, 0, 360, 11)
ARCH = [*arc(.45, .55, .45, 180, 0), (.9, 0)]
LETTERS = {  # lines, width
    'a': ([ROUND, [(1, 1), (1, 0)]], 1),
    'e': ([[(.02, .5), (.98, .5), *arc(.5, .5, .5, 0, 315, 9)]], 1),
    'g': ([ROUND, [(1, 1), (1, -.1), *arc(.55, -.1, .45, 0, -140, 5)]], 1),
    'i': ([[(0, 0), (0, 1)], [(0, 1.32), (0, 1.5)]], 0),
    'm': ([[(0, 0), (0, 1)], [*arc(.32, .65, .32, 180, 0, 5), (.64, 0)], [*arc(.96, .65, .32, 180, 0, 5), (1.28, 0)]], 1.28),
    'n': ([[(0, 0), (0, 1)], ARCH], .9),
    'o': ([ROUND], 1),
    'p': ([ROUND, [(0, 1), (0, -.5)]], 1),
    'r': ([[(0, 0), (0, 1)], arc(.45, .55, .45, 180, 70, 5)], .55),
    't': ([[(.25, 1.4), (.25, 0)], [(0, 1), (.55, 1)]], .5),
    'x': ([[(0, 0), (.8, 1)], [(0, 1), (.8, 0)]], .8),
    'E': ([[(1, 1.5), (0, 1.5), (0, 0), (1, 0)], [(0, .78), (.8, .78)]], 1),
    'G': ([[*arc(.7, .75, .72, 45, 330, 10), (1.36, .72), (.85, .72)]], 1.36),
    'L': ([[(0, 1.5), (0, 0), (.8, 0)]], .8),
    'M': ([[(0, 0), (0, 1.5), (.6, .6), (1.2, 1.5), (1.2, 0)]], 1.2),
    'N': ([[(0, 0), (0, 1.5), (1, 0), (1, 1.5)]], 1),
    'O': ([arc(.75, .75, .75, 0, 360, 14)], 1.5),
    '1': ([[(0, 1.1), (.4, 1.5), (.4, 0)]], .45),
    '4': ([[(.75, 0), (.75, 1.5), (0, .45), (1.05, .45)]], 1.05),
    '!': ([[(0, 1.5), (0, .45)], [(0, .17), (0, 0)]], 0),
    ' ': ([], .45),
}


def write(text, gap=.42):
    """The lines of a text, centred at (0, 0)."""
    lines, x = [], 0
    for letter in text:
        drawn, wide = LETTERS[letter]
        lines += [[(x + px, py) for px, py in line] for line in drawn]
        x += wide + gap
    middle = (x - gap) / 2
    high = .75 if any(c in 'EGLMNO14!ti' for c in text) else .5
    return [[(px - middle, py - high) for px, py in line] for line in lines]
