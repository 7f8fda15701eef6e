"""What all models of this folder are made with, beyond the forms of art/house."""
from dataclasses import dataclass, replace

import numpy as np
from colours import srgb
from forms import Look, Piece, as_look, curve, disc, outward, rectangle, turned, unit  # noqa: F401
from looks import *  # noqa: F401,F403
from measures import BED, COUNTER, DESK, DOOR, SEAT, WALL  # noqa: F401

MODELS = {}   # path below assets/ -> what makes its Piece
FLAT, BEHIND = (-90, 0, 0), (0, 180, 0)   # turns of a sheet: lying, and seen from the back
BRASS, GOLD, IRON = Look('dba94f', .3), Look('f2c14e', .2), Look('4a4560', .45)
NAVY, RED, SAND, SNOW, LIME, PLUM, ORANGE, SKIN = '35508a', 'd9483b', 'ecd9ae', 'f6f1e8', '9ccf6a', '6b57c2', 'f0973f', 'f3c5a5'
GREENS = '3f8f5a', '55a56d', '74bd7c', '2f7d56'
BRIGHTS = CORAL, SUN, TEAL, VIOLET, SKY, PINK


@dataclass(frozen=True)
class Glass(Look):
    clear: float = .3

    def paint(self):
        return replace(super().paint(), clear=self.clear)


def plain(colour, rough=.9):
    """For large surfaces with few corners, which would turn dark all over."""
    return Look(colour, rough, even=True)


def made(build, *more, **named):
    p = Piece(build.__name__)
    build(p, *more, **named)
    return p


def model(build, folder='homes'):
    """Marks a function that fills the piece homes/NAME."""
    MODELS[f'{folder}/{build.__name__}'] = lambda: made(build)
    return build


def stamp(p, piece, at=(0, 0, 0), turn=0, scale=1.):
    """Copies a whole piece into another one. Its tints become plain colours, and its parts stand still."""
    m = turned(turn if np.ndim(turn) else (0, turn, 0))
    for (paint, even), (points, normals, colours, triangles) in piece.meshes.items():
        colours = np.concatenate(colours) * (srgb(paint.colour) if paint.tint else 1)
        mesh = p.meshes.setdefault((replace(paint, tint=0, colour='', picture=False), even), ([], [], [], []))
        first = sum(map(len, mesh[0]))
        new = (np.concatenate(points) * scale) @ m.T + at, unit(np.concatenate(normals) / scale) @ m.T, colours, np.concatenate(triangles) + first
        for where, what in zip(mesh, new):
            where.append(what)
    for part in piece.parts:
        inner = Piece('')
        stamp(inner, part, part.at, part.turn)
        stamp(p, inner, at, turn, scale)


def points_of(piece):
    return np.concatenate([a for mesh in piece.meshes.values() for a in mesh[0]])


def looks_of(piece):
    """The same for pieces that look the same."""
    return b''.join(np.concatenate(a).tobytes() for part in (piece, *piece.parts) for mesh in part.meshes.values() for a in mesh[::2])


def block(p, look, size, at, turn=(0, 0, 0), edge=0):
    """A box that stands on `at`."""
    p.box(look, size, (at[0], at[1] + size[1] / 2, at[2]), edge, turn)


def drum(p, look, radius, high, at, top=None, around=12, turn=(0, 0, 0)):
    """A closed cylinder that stands on `at`; `top` is another radius up there."""
    top = radius if top is None else top
    p.lathe(look, [(0, 0), (radius, 0), (radius, 0), (top, high), (top, high), (0, high)], at, turn, around)


def blob(p, look, radius, at, squash=1., deep=1., turn=(0, 0, 0)):
    """A ball of few triangles."""
    around = 6 if radius < .03 else 8 if radius < .13 else 12
    p.ball(look, radius, at, squash, around, around // 2 + (around < 12), turn, deep)


def pipe(p, look, points, radius, around=6):
    for a, b in zip(points, points[1:]):
        p.rod(look, a, b, radius, around=around, caps='')


def legs(p, look, wide, deep, high, radius=.025, splay=1.):
    for x in (-wide / 2, wide / 2):
        for z in (-deep / 2, deep / 2):
            p.rod(look, (x, high, z), (x * splay, 0, z * splay), radius, radius * .75, 6, '')


def eyes(p, at, apart, radius=.008):
    for side in (-1, 1):
        p.ball(INK, radius, (at[0] + side * apart, at[1], at[2]), around=5, rings=3)


def lying(p, look, outline, y):
    """A sheet on the ground; the outline is of (x, z)."""
    p.sheet(look, [(x, -z) for x, z in outline], (0, y, 0), FLAT)


def prism(p, look, outline, low, high):
    """Upright on an outline of (x, z)."""
    p.plate(look, [(x, -z) for x, z in outline], high - low, (0, (low + high) / 2, 0), FLAT, smooth=False)


def around(count, radius, start=0):
    """Places on a circle: x, z, and the degrees of who looks outwards."""
    return [(radius * np.sin(np.radians(a)), radius * np.cos(np.radians(a)), a) for a in start + np.arange(count) * 360 / count]


def star(radius, x=0, y=0, rays=5, inner=.45):
    return [(x + r * np.sin(a), y + r * np.cos(a)) for a, r in zip(np.arange(2 * rays) * np.pi / rays, [radius, radius * inner] * rays)]


def heart(size, x=0, y=0):
    return np.array([(0, -1), (.9, .1), (.95, .55), (.55, .85), (.2, .75), (0, .45), (-.2, .75), (-.55, .85), (-.95, .55), (-.9, .1)]) * size + (x, y)


def fish(long, x=0, y=0):
    return np.array([(.5, 0), (.32, .15), (.05, .19), (-.28, .05), (-.5, .19), (-.44, 0), (-.5, -.19), (-.28, -.05), (.05, -.19), (.32, -.15)]) * long + (x, y)


# Capitals as lines through the points of a grid, 2 wide and 4 high: each pair of figures is a point.
CAPITALS = dict(
    A='0003142320 0222', B='00041423122110 0010 0212', C='2314030110 1021', D='00041423211000', E='24040020 0212', F='240400 0212',
    G='2314030110202212', H='0004 2024 0222', I='1014', K='0004 240220', L='040020', M='0004122420', N='00042024', O='100103142321 2110',
    P='000414231202', Q='100103142321 2110 1120', R='000414231202 1220', S='231403211001', T='0424 1410', U='0401102124', V='041024',
    W='0400122024', Y='041224 1210', Z='04240020', **{'4': '20240121', '?': '0314231211', ' ': ''})


def sign(p, look, text, high, at, turn=(0, 0, 0)):
    """Capitals on a surface, centred on `at`."""
    lines = [[(int(word[i]) * 1.15 + 3.5 * (n - len(text) / 2) + .6, int(word[i + 1]) - 2) for i in range(0, len(word), 2)]
             for n, letter in enumerate(text) for word in CAPITALS[letter].split()]
    p.strokes(look, lines, at, high * .17, high / 4, turn)
