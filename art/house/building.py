"""Floor, walls, doors and windows.

Walls stand in steps of 1 m: the origin is the middle of the inner foot, the body reaches back to -THICK, and a
`wall_corner` fills the outer corner between two walls. Windows and doors fit the holes of their walls when
they stand at the same place.
"""
import numpy as np
from catalogue import piece
from forms import Look, outward, rectangle
from looks import CLOTH, DARK_WOOD, SUN, WHITE, gloss
from measures import DOOR, WALL

THICK = .12
PAINTED = Look('f2dcc0', .9, tint=1, even=True)    # the colour of a room
TOP = Look('fbf3e6', .9, even=True)
DOOR_WIDE = .90
WINDOW_WIDE, WINDOW_LOW, WINDOW_HIGH = 1.50, .95, 2.15


def slab(p, left, right, low, high, without='', skirting=True):
    """A stretch of wall with its skirting board."""
    wide, x = right - left, (left + right) / 2
    p.box(PAINTED, (wide, high - low, THICK), (x, (low + high) / 2, -THICK / 2), 0, without=f'bottom {without}' + (' top' if high == WALL else ''))
    if high == WALL:
        p.sheet(TOP, rectangle(wide, THICK), (x, WALL, -THICK / 2), (-90, 0, 0))
    if low == 0 and skirting:
        p.box(WHITE, (wide, .10, .022), (x, .05, .011), .006, without='bottom back left right')


@piece
def wall(p):
    slab(p, -.5, .5, 0, WALL)


@piece
def wall_window(p):
    """2 m wide, with a hole for `window`."""
    half = WINDOW_WIDE / 2
    slab(p, -1, -half, 0, WALL)
    slab(p, half, 1, 0, WALL)
    slab(p, -half, half, 0, WINDOW_LOW)
    p.sheet(TOP, rectangle(WINDOW_WIDE, THICK), (0, WINDOW_LOW, -THICK / 2), (-90, 0, 0))
    p.box(PAINTED, (WINDOW_WIDE, WALL - WINDOW_HIGH, THICK), (0, (WALL + WINDOW_HIGH) / 2, -THICK / 2), 0, without='top')
    p.sheet(TOP, rectangle(WINDOW_WIDE, THICK), (0, WALL, -THICK / 2), (-90, 0, 0))


@piece
def wall_door(p):
    """1 m wide, with a hole for `door`."""
    half = DOOR_WIDE / 2
    slab(p, -.5, -half, 0, WALL, skirting=False)
    slab(p, half, .5, 0, WALL, skirting=False)
    p.box(PAINTED, (DOOR_WIDE, WALL - DOOR, THICK), (0, (WALL + DOOR) / 2, -THICK / 2), 0, without='top')
    p.sheet(TOP, rectangle(DOOR_WIDE, THICK), (0, WALL, -THICK / 2), (-90, 0, 0))
    p.box(DARK_WOOD, (DOOR_WIDE, .10, THICK + .01), (0, -.049, -THICK / 2 - .005), 0, without='bottom left right')


@piece
def wall_corner(p):
    """Stands where the inner faces of two walls meet."""
    p.box(PAINTED, (THICK, WALL, THICK), (-THICK / 2, WALL / 2, -THICK / 2), 0, without='bottom right front top')
    p.sheet(TOP, rectangle(THICK, THICK), (-THICK / 2, WALL, -THICK / 2), (-90, 0, 0))


@piece
def window(p):
    """Frame, cross bars and a sill with room for a cup."""
    middle, high, z = (WINDOW_LOW + WINDOW_HIGH) / 2, WINDOW_HIGH - WINDOW_LOW, -.05
    for side in (-1, 1):
        p.box(WHITE, (.075, high + .075, .135), (side * WINDOW_WIDE / 2, middle, z), .012)
    for y in (WINDOW_LOW, WINDOW_HIGH):
        p.box(WHITE, (WINDOW_WIDE - .06, .075, .131), (0, y, z), .012, without='left right')
    p.box(WHITE, (.05, high, .05), (0, middle, z), .010, without='top bottom')
    p.box(WHITE, (WINDOW_WIDE, .045, .042), (0, middle + .18, z), .010, without='left right')
    p.box(WHITE, (WINDOW_WIDE + .16, .04, .13), (0, WINDOW_LOW - .045, .025), .012)
    p.ball(gloss(SUN), .018, (.045, middle - .1, -.02), around=8, rings=4)


@piece
def door(p):
    """The leaf turns round its own node; `stand` is in front of it."""
    for side in (-1, 1):
        p.box(WHITE, (.08, DOOR + .04, THICK + .04), (side * (DOOR_WIDE / 2 + .003), DOOR / 2 + .02, -THICK / 2), .012, without='bottom')
    p.box(WHITE, (DOOR_WIDE + .16, .11, THICK + .065), (0, DOOR + .03, -THICK / 2), .014)
    wide, high, thick = DOOR_WIDE - .085, DOOR - .035, .045
    leaf = p.part('leaf', (-wide / 2, 0, -.045))
    green, x = Look('6fbfa4', .55, tint=1), wide / 2
    leaf.box(green, (wide, high, thick), (x, high / 2 + .004, 0), .006)
    for side in (-1, 1):
        for low, tall in ((.16, .72), (1.02, .84)):
            leaf.box(green.dark(.93), (wide - .24, tall, .02), (x, low + tall / 2, side * (thick / 2 + .002)), .012, without='front' if side < 0 else 'back')
        leaf.rod(gloss(SUN), (wide - .075, .93, side * .02), (wide - .075, .93, side * .07), .012, caps='')
        leaf.rod(gloss(SUN), (wide - .062, .93, side * .07), (wide - .19, .93, side * .07), .012, .010, caps='ab')
    p.spot('stand', (0, 0, .55), 180)


BOARD = .2


def boards(p, wide, deep, seed=3):
    """Planks of three lengths and five browns, as flat prints over a dark ground that shows in the gaps."""
    rng, tones = np.random.default_rng(seed), ('dba872', 'd29d66', 'e2b47f', 'd7a46c', 'ca935d')
    p.box(Look('b37d4c', .6), (wide, .10, deep), (0, -.0525, 0), 0, without='bottom')
    last = None
    for row in range(round(deep / BOARD)):
        x, z = -wide / 2 - rng.choice((0, .35, .6, .85)), -deep / 2 + (row + .5) * BOARD
        while x < wide / 2 - .01:
            long = rng.choice((1.0, 1.25, 1.5))
            left, right = max(x, -wide / 2), min(x + long, wide / 2)
            if wide / 2 - right < .2:
                right = wide / 2
            if right - left > .02:
                last = rng.choice([t for t in tones if t != last])
                p.sheet(Look(last, .45, grain=1), rectangle(right - left - .008, BOARD - .008), ((left + right) / 2, 0, z), (-90, 0, 0))
            x = right if right == wide / 2 else x + long


@piece
def floor(p):
    """The boards of the first room, 5 by 4 m. Its top is at y = 0."""
    boards(p, 5, 4)


@piece
def floor_house_1(p):
    """Of the whole first house, 8 by 5 m."""
    boards(p, 8, 5)


@piece
def floor_tiles(p):
    """1 m square, for kitchens and baths; fits itself on every side."""
    p.box(Look('cfc4b8', .6), (1, .10, 1), (0, -.0525, 0), 0, without='bottom')
    for i in range(4):
        for j in range(4):
            tone = Look('f0e9df' if (i + j) % 2 else 'a9d3cb', .3, tint=2 if (i + j) % 2 else 1)
            p.sheet(tone, rectangle(.242, .242), (i * .25 - .375, 0, j * .25 - .375), (-90, 0, 0))


@piece
def curtain(p):
    """Hangs over a `window`; both halves can be drawn (scale them along x)."""
    y, z = WINDOW_HIGH + .17, .13
    p.rod(DARK_WOOD, (-1.02, y, z), (1.02, y, z), .014, caps='')
    for side in (-1, 1):
        p.ball(DARK_WOOD, .032, (side * 1.04, y, z), around=8, rings=4)
        p.rod(DARK_WOOD, (side * .93, y, 0), (side * .93, y, z), .010, around=5, caps='')
        half = p.part('left' if side < 0 else 'right', (side * 1.0, y, z))
        folds(half, -side * .36, 1.62, 5)


def folds(p, wide, high, waves):
    """Cloth that hangs from y = 0 in soft waves, from x = 0 to `wide`."""
    k = waves * 4 + 1
    t = np.linspace(0, 1, k)
    wave = np.sin(t * waves * 2 * np.pi)
    slope = np.cos(t * waves * 2 * np.pi) * .9
    rows, normals, shades = [], [], []
    for y, deep, width in ((-.012, .018, .96), (-high * .55, .026, .90), (-high, .034, 1.06)):
        rows.append(np.stack([wide * t * width, np.full(k, y), deep * wave], 1))
        n = np.stack([-slope * np.sign(wide), 0 * t, np.ones(k)], 1)
        normals.append(n / np.linalg.norm(n, axis=1)[:, None])
        shades.append(.90 + .10 * wave)
    front = [[r * k + i, r * k + i + 1, r * k + k + i + 1, r * k + k + i] for r in (0, 1) for i in range(k - 1)]
    q, n = np.concatenate(rows), np.concatenate(normals)
    front = outward(q, n, front)
    look = Look('ffa48e', CLOTH, tint=1, even=True)
    colour = np.repeat(np.concatenate(shades)[:, None], 3, 1)
    p.add(look, q, n, front, colour=colour)
    p.add(look, q - n * .003, -n, front[:, ::-1], colour=colour * .9)
