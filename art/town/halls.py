"""The three concert halls, and what one sees from the open one. A stage stands at the back and looks to +z; the
side wall is made once, and stands on both sides."""
import numpy as np
from building_site import FLAT, flat, model, place, put, slab, speckled, tiles, wall, walls
from forms import Look, curve, disc, rectangle
from kit import GOLD, NIGHT, PARTY, bulbs, bunting, carton, drape, lighthouse, speaker, spotlight, star, truss, waves
from looks import CORAL, INK, METAL, PALE, SKY, SUN, TEAL, WHITE, WOOD, cloth, gloss, light
from signs import text


def stage(site, wide, deep, high, z, skirt, boards):
    slab(site.floor, skirt, wide, deep, (0, high, z), high)
    tiles(site.floor, speckled(*boards), wide, deep, (.4, deep), (0, high, z), .5)
    site.air.box(GOLD, (wide + .04, .05, .06), (0, high - .02, z + deep / 2), 0)
    for x in np.arange(-wide / 2 + .25, wide / 2, .5):
        site.air.ball(light('ffe2a0'), .04, (x, high - .14, z + deep / 2), 1, 6, 3)
    for side in (-1, 1):
        site.air.box(INK, (.46, .2, .28), (side * wide * .2, high + .1, z + deep / 2 - .22), .02, (24, 0, 0))


def rig(p, wide, high, z, lamps):
    truss(p, (-wide / 2, high, z), (wide / 2, high, z))
    for i, x in enumerate(np.linspace(-wide * .42, wide * .42, lamps)):
        put(p, spotlight, (x, high - .15, z + .1), 0, 1.2, PARTY[i % 6])


# ---------------------------------------------------------------- The Broom Closet

def broom(p, colour):
    p.rod(PALE, (0, .4, 0), (0, 2, 0), .025, around=6)
    p.lathe(cloth(SUN), [(.24, 0), (.13, .34), (.05, .46)], (0, 0, 0), around=8, squash=.4)
    p.lathe(cloth(colour), [(.16, .27), (.135, .35)], (0, 0, 0), around=8, squash=.45)


def bucket(p, colour):
    p.lathe(gloss(colour), [(.14, 0), (.2, .32), (.18, .32), (.13, .05), (0, .05)], (0, 0, 0), around=10)


def cleaners(p, wide, seed):
    """A shelf of bottles. The cleaner still comes on Mondays."""
    chance = np.random.default_rng(seed)
    p.box(WOOD, (wide, .05, .26), (0, 0, .13), 0)
    for x in np.arange(-wide / 2 + .14, wide / 2 - .08, .21):
        high = chance.uniform(.16, .3)
        p.lathe(gloss(PARTY[chance.integers(6)]), [(.07, 0), (.07, high), (.025, high + .06), (.025, high + .12), (0, high + .12)], (x, .025, .13), around=6)


def bricks(p, wide, high):
    wall(p, wide, [('4a2f4f', .9), ('8a4a52', high)], top='e8c9b0')
    chance = np.random.default_rng(3)
    for row, y in enumerate(np.arange(1.05, high - .1, .2)):
        for x in np.arange(-wide / 2 + .3 + row % 2 * .22, wide / 2 - .25, .45):
            if chance.random() < .45:
                p.sheet(flat(('9a5a58', '7a404c', 'a5655c')[chance.integers(3)]), rectangle(.4, .15), (x, y, .004))


def cupboard_back(p):
    bricks(p, 7, 3.3)
    put(p, drape, (0, .45, .02), 0, 1, 3.4, 1.85, '2f6f7a')
    p.box(flat(NIGHT), (3.7, .52, .1), (0, 2.52, .2), .02)
    text(p, light('ffd98a'), 'BROOM CLOSET', (0, 2.52, .256), .25)
    for side in (-1, 1):
        for y in (1.5, 2.15):
            put(p, cleaners, (side * 2.75, y, 0), 0, 1, 1.1, int(y * 10) + side)
        put(p, broom, (side * 2.1, .45, .25), (-5, 0, side * 7), 1, CORAL if side > 0 else TEAL)


def cupboard_side(p):
    bricks(p, 8, 3.3)
    for i, x in enumerate((-2, -.7, .7, 2)):
        p.sheet(flat(PARTY[i]), rectangle(.7, .95), (x, 1.9, .008), (0, 0, (3, -4)[i % 2]))
        p.sheet(flat(WHITE), star(.24), (x, 1.98, .012))
    p.rod(METAL, (-4, 2.9, .08), (4, 2.9, .08), .05, around=6)


@place
def cupboard(site):
    slab(site.floor, '3a2a44', 7, 8)
    tiles(site.floor, lambda i, j: ('5d4a6e', '7a6488')[(i + j) % 2], 7, 8, .7)
    stage(site, 4.8, 2.5, .45, -2.75, '3a2a44', ('b9814f', 'a9713f', 'c28c58'))
    walls(site, 7, 8, cupboard_back, cupboard_side)
    for side in (-1, 1):
        put(site.things, speaker, (side * 2.8, 0, -1.9), -side * 15, 1.1)
        put(site.things, bucket, (side * 2.8, 1.21, -1.9), 0, 1, CORAL if side < 0 else SKY)
        put(site.things, carton, (side * 3, 0, -3.3), side * 20, 1, .7)
    bulbs(site.air, (-3.4, 3.1, -3.2), (3.4, 3.1, -3.2), .18, ('ffe2a0', 'ff9a8a', '9fe8d0'))


# ---------------------------------------------------------------- Old Fish Hall

FISH = curve([(-1, 0), (-.5, .42), (.2, .34), (.66, .06), (1, .4), (.92, 0), (1, -.4), (.66, -.06), (.2, -.34), (-.5, -.42)], 2)


def fish(p, look, size, at, turn=(0, 0, 0)):
    p.plate(look, FISH * size, .04, at, turn)
    p.sheet(flat(NIGHT), disc(.06 * size, -.6 * size, .1 * size, 8), np.add(at, (0, 0, .024)))


def fish_box(p, colour):
    p.box(Look(colour, .7), (.8, .36, .55), (0, .18, 0), .015, without='bottom')
    for z in (-.12, .12):
        p.plate(gloss('c9d6e8'), FISH * .3, .05, (0, .39, z), FLAT)


def tiled(p, wide):
    wall(p, wide, [('1f5560', 1.5), ('e6dcc2', 1.62), ('2c4468', 5)], top='a9c6d0')
    for x in np.arange(-wide / 2 + .25, wide / 2, .5):
        for y in (.3, .75, 1.2):
            p.sheet(flat('2f7a80'), rectangle(.45, .4), (x, y, .004))


def porthole(p, x, y):
    p.sheet(light('4a78b8', .5), disc(.55, around=16), (x, y, .006))
    p.ring(GOLD, .57, .06, (x, y, .02), (90, 0, 0), 16, 4)


def fish_hall_back(p):
    tiled(p, 12)
    p.sheet(flat(NIGHT), [(-3.7, .6), *[(3.7 * np.cos(a), 1.6 + 2.5 * np.sin(a)) for a in np.linspace(np.pi, 0, 15)], (3.7, .6)], (0, 0, .01))
    fish(p, light('ff8f7a', .7), 1.05, (0, 2.75, .06))
    text(p, light('9fe8e0'), 'OLD FISH HALL', (0, 3.5, .03), .3)
    for side in (-1, 1):
        porthole(p, side * 4.9, 3)
        fish(p, light((SUN, SKY)[side > 0], .6), .42, (side * 2.3, 2.5, .06), (0, 0, side * 14))
    for x, y, r in ((-1.3, 3, .08), (-1.55, 3.15, .05), (-2.9, 2.75, .06), (1.75, 2.85, .06)):
        p.ring(light('cfeaf7'), r, .015, (x, y, .04), (90, 0, 0), 10, 3)


def fish_hall_side(p):
    tiled(p, 11)
    for x in (-3.6, 0, 3.6):
        porthole(p, x, 3)
    for x in (-1.8, 1.8):
        p.box(gloss('24343f'), (.25, 5, .25), (x, 2.5, .12), 0)
        p.ring(gloss(CORAL), .26, .08, (x, 2.1, .3), (90, 0, 0), 12, 5)


@place
def fish_hall(site):
    slab(site.floor, '24343f', 12, 11)
    tiles(site.floor, speckled('4d5f75', '566a80', '46576c'), 12, 11, 1)
    stage(site, 7.4, 3.4, .6, -3.8, '1f3a4a', ('8fa3ad', '7f95a1', '9bb0b8'))
    walls(site, 12, 11, fish_hall_back, fish_hall_side)
    rig(site.air, 9, 4.25, -3, 7)
    for side in (-1, 1):
        for level in range(2):
            put(site.things, speaker, (side * 4.25, level * 1.32, -2.6), -side * 14, 1.2)
        for i, (x, y, z) in enumerate(((5.3, 0, -3.6), (5.35, .42, -3.55), (5.2, 0, -1.4))):
            put(site.things, fish_box, (side * x, y, z), side * 25 * i, 1, PARTY[(i + side) % 6])
        bunting(site.air, (side * 5.9, 4.3, -1), (side * 3.6, 4.2, -5.3), .5, (WHITE.colour, SKY, CORAL))


# ---------------------------------------------------------------- Harbor Bowl

@place
def bowl(site):
    slab(site.floor, '3a3560', 18, 16, thick=.6)
    tiles(site.floor, speckled('6a6390', '746c9a', '615a86'), 18, 16, 2)
    stage(site, 10, 4.6, .9, -5.2, NIGHT, ('e8dcc8', 'dccdb6', 'f0e6d4'))
    half = np.linspace(0, np.pi, 21)
    arch = lambda r: [(r * np.cos(a), r * .82 * np.sin(a)) for a in half]
    site.back.sheet(flat('3d3478'), arch(3.1), (0, .9, -7.45))
    for i, tone in enumerate(('ff8fb0', 'ffb877', 'ffe08a', '8fe0d8')):  # a shell, ring before ring
        r, z = 2.7 + .62 * i, -7.3 + .75 * i
        site.back.plate(flat(('cdbfe6', 'ded2f0', 'ece2f5', 'f5eef5')[i]), arch(r + (.75 if i == 3 else 1.2)) + arch(r)[::-1], .3, (0, .9, z), smooth=False)
        site.back.sheet(light(tone), arch(r + .12) + arch(r)[::-1], (0, .9, z + .16))
    site.back.sheet(light('ffe08a', .7), star(.42), (0, 2.98, -7.43))
    site.back.box(flat(NIGHT), (3.9, .62, .1), (0, 4.9, -4.8), .04)
    text(site.back, [light(c) for c in ('ffe08a', 'ffb0c8', '9fe8e0')], 'HARBOR BOWL', (0, 4.9, -4.74), .34)
    for side in (-1, 1):
        truss(site.air, (side * 5.9, 0, -3.4), (side * 5.9, 5, -3.4))
        for level in range(3):
            put(site.things, speaker, (side * 5.5, level * 1.21, -3), -side * 16, 1.1)
            put(site.air, spotlight, (side * 5.85, 3.9 + level * .45, -3.2), -side * 35, 1.5, PARTY[level + side + 1])
        for step in range(3):
            site.things.box(flat(('8a80b5', '9c92c4', 'aea5d2')[step]), (.9, .35 * (step + 1), 9), (side * (6.7 + .9 * step), .175 * (step + 1), 2.5), 0, without='bottom')
        bulbs(site.air, (side * 5.9, 5, -3.4), (side * 8.9, 3.2, 3), .6, ('ffe2a0', 'ff9a8a', '9fe8d0'))
        site.air.rod(INK, (side * 8.9, 0, 3), (side * 8.9, 3.2, 3), .04, around=5)


def stars(p, count, seed):
    chance = np.random.default_rng(seed)
    for x, y in chance.uniform((-30, 1), (30, 14), (count, 2)):
        p.sheet(light('fff4d0'), star(chance.uniform(.06, .16), points=4), (x, y, -26))


@model
def bowl_harbor(p):
    p.sheet(flat('27508f'), rectangle(70, 44), (0, -.6, -4), FLAT)
    put(p, waves, (0, -.58, -14), 0, 1, 50, 20, 60, 2, '6f9fd8')
    stars(p, 70, 1)
    p.ball(flat('3f6a6a'), 2.6, (11.5, -1.2, -15), .5, 12, 6)
    put(p, lighthouse, (11.5, 0, -15), 0, 1.6)
    chance = np.random.default_rng(5)
    for x in np.arange(-22, -6, 1.5):  # Port Pudding, with its lights on
        high = chance.uniform(1.4, 3)
        p.box(flat(('5a5088', '6a5a92', '4d4880')[chance.integers(3)]), (1.4, high, 1), (x, high / 2 - .6, -18), 0, without='bottom')
        p.plate(flat('7a4a6a'), [(-.78, 0), (.78, 0), (0, .7)], 1.1, (x, high - .6, -18), smooth=False)
        for dx in (-.32, .32):
            p.sheet(light('ffd98a'), rectangle(.26, .36), (x + dx, high - 1.2, -17.49))


@model
def bowl_moon(p):
    p.sheet(flat('a9a2b8'), rectangle(70, 40), (0, -.6, -2), FLAT)
    stars(p, 160, 2)
    chance = np.random.default_rng(7)
    for x, z in chance.uniform((-24, -20), (24, -9.5), (22, 2)):
        r = chance.uniform(.5, 1.6)
        p.lathe(flat('c4bdd0'), [(r * 1.3, 0), (r, r * .26), (r * .8, .02)], (x, -.6, z), around=12)
    for x in np.arange(-28, 29, 7):
        p.ball(flat('8a83a0'), chance.uniform(3, 5), (x, -.8, -22), .36, 10, 6)
    earth = np.array((-11., 3.6, -20))
    p.sheet(light('4a90e2', .8), disc(2.1, around=28), earth)
    for x, y, r in ((-.6, .7, .75), (.1, .9, .5), (.8, -.4, .7), (.6, -1.1, .45), (-1.1, -.7, .4)):
        p.sheet(light('6fc888', .8), disc(r, x, y, 9), earth + (0, 0, .05 + r / 10))
    put(p, 'line_4', (10.5, -.6, -11), -25, 5)


@model
def stage_beam(p):
    """Light in the air, hanging down from its lamp. It is flat, so that two can cross without cutting into each other."""
    p.lathe(Look('ffffff', 1, tint=1, even=True), [(.62, -3.9), (.04, 0)], (0, 0, 0), around=40, squash=.3)
