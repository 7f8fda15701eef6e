"""Two halls with a stage: for launch parties, and for awards night."""
import numpy as np
from building_site import FLAT, flat, model, place, put, slab, tiles, wall, walls
from forms import Look, rectangle
from kit import GOLD, NIGHT, PARTY, RED, balloons, bush, chair, drape, glass, speaker, star
from looks import CORAL, INK, PINK, SKY, SUN, WHITE, cloth, light
from signs import text

STAGE = .45


def lectern(p, colour):
    p.box(Look(colour, .5), (.5, .82, .34), (0, .41, 0), .025, without='bottom')
    p.box(WHITE, (.6, .04, .42), (0, .85, 0), .015, (-12, 0, 0))
    p.sheet(flat(SUN), star(.15), (0, .52, .173))
    p.rod(INK, (.15, .86, .08), (.08, 1.08, -.06), .008, around=4)
    p.ball(INK, .03, (.08, 1.09, -.065), around=6)


def rays(p, colours, radius, at, glow=.6):
    for i in range(14):
        a, b = np.pi * i / 14, np.pi * (i + 1) / 14
        p.sheet(light(colours[i % 2], glow), [(0, 0), (radius * np.cos(a), radius * np.sin(a)), (radius * np.cos(b), radius * np.sin(b))], at)


def footlights(p, left, right, z):
    for x in np.arange(left, right + .01, .5):
        p.ball(light('ffe2a0'), .045, (x, STAGE - .12, z), 1, 6, 3)


# ---------------------------------------------------------------- The launch party

def launch_back(p):
    wall(p, 11, [('2b2f60', 4.2)], top='8f9be0')
    rays(p, ('4a58c0', '5f72dc'), 3.2, (0, STAGE, .004))
    text(p, light('fff0c0'), 'SOMETHING NEW', (0, 3.85, .01), .36)
    for x in (-4.6, 4.6):
        put(p, drape, (x, STAGE, 0), 0, 1, 1.8, 3.75, '2f8c9d')


def launch_left(p):
    wall(p, 10, [('232750', 1), ('343a78', 4.2)], top='8f9be0')
    for i, x in enumerate((-3.4, -1.7, 0, 1.7)):
        p.sheet(light(PARTY[i], .6), [(-.45, 0), (0, -.3), (.45, 0), (.45, 1.8), (-.45, 1.8)], (x, 1.9, .004))
        p.sheet(light('fff0c0'), star(.28), (x, 2.9, .007))


@place
def launch(site):
    slab(site.floor, '232750', 11, 10)
    tiles(site.floor, lambda i, j: ('5a64a8', '555fa0')[(i + j) % 2], 11, 7, 1, (0, 0, 1.5))
    slab(site.floor, '232750', 11, 3, (0, STAGE, -3.5), STAGE)
    tiles(site.floor, lambda i, j: Look(('dba872', 'd29d66', 'e2b47f')[i * 5 % 3], .5, grain=.8), 11, 3, (.34, 3), (0, STAGE, -3.5))
    walls(site, 11, 10, launch_back, launch_left)
    p = site.things
    footlights(site.air, -5, 5, -1.98)
    put(p, lectern, (-3.2, STAGE, -2.6), 15, 1, '6c4ad9')
    for x, radius, high in ((.2, .85, .55), (2.7, .42, .8)):
        p.lathe(flat(WHITE), [(radius, 0), (radius, high), (radius, high), (0, high)], (x, STAGE, -3.4), around=24)
        p.ring(light(SKY), radius, .03, (x, STAGE + high - .04, -3.4), around=24, sides=4)
    for x in (-5, 5):
        put(p, speaker, (x, STAGE, -2.6), -x * 4)
    put(p, balloons, (3.9, STAGE, -4.2))
    for z in (-.4, .9, 2.2, 3.5):
        for x in np.arange(8) * .7 - 2.45:
            put(site.air, chair, (x, 0, z), 180, 1, CORAL, INK)


@model
def launch_cloth(p):
    """Over what nobody may see yet."""
    a = np.arange(24) * np.pi / 12
    rings = [(.98, 0, .07), (.9, .7, .05), (.74, 1.4, .02), (.4, 1.68, 0), (0, 1.74, 0)]
    fold = np.where(np.arange(24) % 2, 1, -1)
    points = np.concatenate([np.stack([(r + f * fold) * np.sin(a), np.full(24, y), (r + f * fold) * np.cos(a)], 1) for r, y, f in rings])
    normals = points - (0, .6, 0)
    faces = [t for j in range(0, 96, 24) for i in range(24) for t in ((j + i, j + (i + 1) % 24, j + 24 + (i + 1) % 24), (j + i, j + 24 + (i + 1) % 24, j + 24 + i))]
    p.add(flat(RED), points, normals / np.linalg.norm(normals, axis=1)[:, None], faces, colour=Look(RED).rgb() * np.tile(.9 + .1 * fold, 5)[:, None])
    p.rod(flat(GOLD), (0, 1.7, 0), (0, 6, 0), .012, around=4)


# ---------------------------------------------------------------- Awards night

def gala_table(p):
    p.lathe(cloth('f3ebdf'), [(.62, .05), (.58, .58), (.58, .585), (0, .585)], (0, 0, 0), around=16)
    p.rod(flat(GOLD), (0, .585, 0), (0, .74, 0), .015, around=4)
    p.lathe(light('ffc878'), [(.11, .72), (.06, .87), (0, .87)], (0, 0, 0), around=8)
    for i in range(4):
        glass(p, (.38 * np.sin(i * 1.5 + .6), .585, .38 * np.cos(i * 1.5 + .6)), (SUN, PINK)[i % 2])
    for x, z, turn in ((-.85, .25, 140), (0, .9, 180), (.85, .25, -140)):
        put(p, chair, (x, 0, z), turn, 1, RED, GOLD)


@place
def gala(site):
    tiles(site.floor, lambda i, j: ('5a2438', '632a40')[(i + j) % 2], 20, 12, 1, (0, 0, 4))
    slab(site.floor, NIGHT, 20, 4, (0, STAGE, -4), STAGE)
    tiles(site.floor, lambda i, j: ('3b3470', '443c7e')[(i + j) % 2], 20, 4, 1, (0, STAGE, -4), .3)
    p = site.things
    p.sheet(flat('2a1f4a'), rectangle(20, 9), (0, 4.5, -6))
    rays(p, ('d8963a', 'f0bb4a'), 2.9, (0, STAGE, -5.9))
    for i, radius in enumerate((3, 3.5)):
        p.ring(flat(GOLD), radius, .07, (0, STAGE, -5.8), (90, 0, 0), 40, 4)
        for a in np.linspace(0, np.pi, 23):
            p.ball(light('fff0c0'), .06, ((radius + .25) * np.cos(a), STAGE + (radius + .25) * np.sin(a), -5.8), 1, 6, 3)
    text(p, light('fff0c0'), 'GULL AWARDS', (0, 4.75, -5.7), .5)
    for side in (-1, 1):
        put(p, drape, (side * 7, STAGE, -5), 0, 1, 6, 7)
        p.lathe(flat(WHITE), [(.55, 0), (.55, .5), (.55, .5), (0, .5)], (side * 3.3, STAGE, -4), around=16)
        for x in (2.4, 3.6, 4.8):
            put(p, bush, (side * x, 0, -1.6), x * 50, .8, (PINK, 'f3ebdf', SUN))
        for i in range(5):
            p.sheet(light('ffe2a0'), star(.12 + i % 2 * .06), (side * (2.7 + i * .3), 4.2 + i * 3 % 5 * .3, -5.9))
    put(p, drape, (0, 5.4, -4.7), 0, 1, 16, 2, 'a83040')
    footlights(p, -7, 7, -1.98)
    p.lathe(flat(RED), [(1.5, .006), (1.38, .006), (0, .006)], (0, STAGE, -3.5), around=28, stripes=('f0bb4a', RED))
    p.box(flat(RED), (1.6, STAGE / 2, .4), (0, STAGE / 4, -1.8), 0)
    p.sheet(flat(RED), rectangle(1.6, 10), (0, .005, 3.4), FLAT)
    put(p, lectern, (-1.75, STAGE, -2.9), 15, 1, 'a83040')
    for x, z in ((-2.2, .2), (2.2, .2), (-4.8, .6), (4.8, .6), (-2.6, 2.8), (2.6, 2.8)):
        put(p, gala_table, (x, 0, z))
