"""Lighthouse Hill, an hour before sunset. The couple stands at the origin, and the guests sit towards +z."""
import numpy as np
from building_site import FLAT, flat, model, place, put
from forms import disc, rectangle
from kit import GOLD, balloons, bulbs, bunting, bush, cake, chair, heart, lighthouse, round_rug, table
from looks import CORAL, DARK_WOOD, INK, PINK, SUN, WHITE, gloss
from measures import COUNTER

BLOSSOMS = PINK, 'f7f1e8', CORAL, 'ffd9e2', SUN


def flower_arch(p):
    chance = np.random.default_rng(5)
    line = [(-1.35, y) for y in np.arange(0, 1.5, .22)] + [(-1.35 * np.cos(a), 1.5 + 1.15 * np.sin(a)) for a in np.linspace(0, np.pi, 19)] + [(1.35, y) for y in np.arange(1.32, -.1, -.22)]
    for i, (x, y) in enumerate(line):
        p.ball(flat(('55a56d', '6dbb7c')[i % 2]), .17, (x, y, 0), 1, 10, 5)
        for j in range(3):
            p.ball(flat(BLOSSOMS[(i + j * 2) % 5]), chance.uniform(.055, .09), (x + chance.uniform(-.15, .15), y + chance.uniform(-.12, .12), .13), 1, 9, 5)
    p.plate(gloss(CORAL), heart(.2), .06, (0, 2.3, .05), edge=.02)


def cherry_tree(p):
    p.rod(DARK_WOOD, (0, 0, 0), (.1, 1.9, 0), .17, .1, around=7)
    for i, (x, y, z, r) in enumerate(((0, 2.7, 0, 1), (-.8, 2.2, .2, .7), (.85, 2.25, -.1, .75), (.1, 2.1, .75, .6))):
        p.ball(flat(('f5b5c8', 'f9c9d6')[i % 2]), r, (x, y, z), .82, 20, 10)


def sailboat(p):
    p.plate(flat(CORAL), [(-1, .4), (1.2, .4), (.8, 0), (-.8, 0)], .5, (0, 0, 0), smooth=False)
    p.plate(flat('fbeed4'), [(0, .55), (1, .6), (0, 2.4)], .03, (0, 0, 0), smooth=False)
    p.plate(flat('fbeed4'), [(-.1, .55), (-.1, 2), (-.85, .55)], .03, (0, 0, 0), smooth=False)


@place
def wedding(site):
    site.floor.lathe(flat('8cc47a'), [(10.4, -3), (9.6, -.7), (9.3, -.1), (8.8, 0), (0, 0)], (0, 0, 5), around=36, stripes=('b3a08c', '7ab56c', '8cc47a', '93ca7e'))
    p, chance = site.things, np.random.default_rng(8)
    round_rug(p, ('f5b5c8', 'f7eee0'), 1.6, (0, .004, -.1))
    p.sheet(flat('f7eee0'), rectangle(1.1, 8), (0, .005, 5.2), FLAT)
    for _ in range(90):
        p.sheet(flat(BLOSSOMS[chance.integers(3) * 3 % 5]), disc(.035, 0, 0, 5, .7), (chance.normal(0, .55), .014, chance.uniform(-.8, 7)), (-90, chance.uniform(0, 180), 0))
    put(p, flower_arch, (0, 0, -1.2))
    for z, shift in ((2.3, 0), (3.3, .33), (4.3, 0), (5.3, .33)):   # one looks between the heads in front
        for side in (-1, 1):
            for x in (1.15, 1.8):
                put(p, chair, (side * (x + shift), 0, z), 180, 1, 'f7eee0')
            put(p, bush, (side * .72, 0, z + .3), z * 70, .42, BLOSSOMS)
    for side in (-1, 1):
        put(p, cherry_tree, (side * 4.4, 0, -.3 + side * .4), side * 70, 1.1)
        put(p, balloons, (side * 2.1, 0, -1), side * 40, 1, (PINK, 'f7f1e8', CORAL))
        for x, z in ((1.75, -1.7), (2.7, -1.9), (5.6, 1.6), (3.6, -2)):
            put(p, bush, (side * x, 0, z), x * 90, 1, BLOSSOMS)
        for z in (2, 6.5):
            p.rod(flat(WHITE), (side * 3.4, 0, z), (side * 3.4, 2.7, z), .04, around=6)
        bulbs(site.air, (side * 1.1, 2.3, -1.2), (side * 3.4, 2.7, 2), .3)
        bunting(site.air, (side * 3.4, 2.7, 2), (side * 3.4, 2.7, 6.5), .35, (PINK, 'f7f1e8', SUN))
    put(p, table, (3.1, 0, .7), -35, 1, 1.2, 'f5b5c8')
    put(p, cake, (3.1, COUNTER, .7), -35, 1.1, 4)
    site.air.ball(flat('a8988c'), 3.4, (-9, -3.2, -17), .6, 12, 5)
    put(site.air, lighthouse, (-9, -1.3, -17), 20, 1.1)
    for x, z, size in ((7, -24, 1.2), (13, -34, 1.4), (-2.5, -40, 1.2)):
        put(site.air, sailboat, (x, -3, z), x * 3, size)


@model
def mayor(p):
    """In office: with hat and chain."""
    put(p, 'goose', (0, 0, 0), 0, 1)
    top = np.concatenate([points for mesh in p.meshes.values() for points in mesh[0]])
    x, y, z = top[top[:, 1].argmax()]
    p.lathe(INK, [(.065, 0), (.065, .008), (.04, .01), (.044, .1), (.044, .1), (0, .1)], (0, y - .012, z), around=12)
    p.ring(flat(GOLD), .05, .009, (0, y * .62, z - .005), (25, 0, 0), 12, 4)


@model
def mayors_stand(p):
    """It isn't there while the couple kisses before it."""
    p.lathe(flat(WHITE), [(.26, 0), (.16, .12), (.14, .72), (.27, .82), (.27, .86), (.27, .86), (0, .86)], (0, 0, 0), around=12)


@model
def evening_sun(p):
    """Far away; show it unlit."""
    p.sheet(flat('ffe9b0'), disc(6, 0, 0, 32), (0, 0, 0))
    for x, y, r in ((-24, 9, 2.6), (-19.5, 9.6, 3.4), (-15, 9, 2.4), (16, 13, 2.4), (20, 13.5, 3.2), (24.5, 13, 2.2)):
        p.sheet(flat('ffe0d0'), disc(r * 1.3, x, y, 16, .42), (0, 0, .1))
