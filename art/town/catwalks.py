"""Three fashion shows, and the room behind them where the models are dressed.

The three have one plan: one comes out at z = -5, walks to z = 4.4, and poses there before the photographers."""
import numpy as np
from building_site import FLAT, flat, place, put, slab, tiles, wall
from forms import Look, curve, disc, rectangle
from kit import GOLD, PARTY, chair, drape, round_rug, speaker, star
from looks import CHROME, CORAL, INK, METAL, MINT, PALE, PINK, SKY, SUN, TEAL, VIOLET, WHITE, WOOD, cloth, gloss, light
from signs import text

RUNWAY = .3                  # how high it is
BACK, FRONT, WIDE = -5.4, 5.2, 1.7


def runway(site, side, top, lamp):
    """`top` fills the walkway; lamps run along both edges."""
    slab(site.floor, side, WIDE, FRONT - BACK, (0, RUNWAY, (BACK + FRONT) / 2), RUNWAY)
    top(site.floor)
    for x in (-1, 1):
        site.air.box(light(lamp, .8), (.05, .05, FRONT - BACK), (x * (WIDE / 2 + .02), RUNWAY - .05, (BACK + FRONT) / 2), 0, without='bottom')
    site.air.box(light(lamp, .8), (WIDE + .09, .05, .05), (0, RUNWAY - .05, FRONT + .02), 0, without='bottom')


def rows(put_seat, xs=(1.75, 2.65), zs=np.arange(7) * 1.05 - 2.9):
    """Seats along both sides, that look at the runway."""
    for x in xs:
        for z in zs:
            for side in (-1, 1):
                put_seat(side * x, z + (.3 if x == xs[-1] else 0), -side * 90)


def shirt(high):
    return [(-.13, 0), (.13, 0), (.13, high * .62), (.24, high * .5), (.31, high * .66), (.15, high), (.05, high), (0, high * .93), (-.05, high), (-.15, high), (-.31, high * .66), (-.24, high * .5), (-.13, high * .62)]


def dress(high):
    return [(-.28, 0), (.28, 0), (.1, high * .58), (.13, high), (.06, high), (0, high * .84), (-.06, high), (-.13, high), (-.1, high * .58)]


def trousers(high):
    return [(-.17, 0), (-.05, 0), (0, high * .62), (.05, 0), (.17, 0), (.14, high), (-.14, high)]


CUTS = shirt, dress, trousers


def hanging(p, i, high=.62):
    """A garment on its hanger; the hook is at the origin."""
    p.rod(METAL, (0, 0, 0), (0, -.09, 0), .007, around=4, caps='')
    p.plate(cloth((CORAL, SKY, SUN, VIOLET, MINT, PINK, TEAL, 'f3ebdf')[i % 8]), CUTS[i % 3](high), .05, (0, -.1 - high, 0), edge=.012)


def clothes_line(p, a, b, many, first=0):
    a, b = np.array(a, float), np.array(b, float)
    p.rod(flat(WHITE), a, b, .01, around=4, caps='')
    turn = -np.degrees(np.arctan2(b[2] - a[2], b[0] - a[0]))
    for i, t in enumerate((np.arange(many) + .5) / many):
        put(p, hanging, a + (b - a) * t, turn + (-1) ** i * 5, 1, first + i, .5 + .1 * (i % 3))


# ---------------------------------------------------------------- The Quiet Zipper: a laundry, after hours

def washer(p, i):
    p.box(gloss('f7f1e8'), (.72, .92, .6), (0, .46, 0), .025, without='bottom')
    p.box(flat((MINT, 'f5c9b0')[i % 2]), (.66, .12, .02), (0, .82, .305), 0, without='back')
    p.ring(CHROME, .23, .035, (0, .42, .31), (90, 0, 0), 18, 5)
    p.sheet(light('8fd6e8', .5), disc(.22, around=18), (0, .42, .306))
    p.sheet(light(PARTY[i % 6], .5), curve([(-.19, -.06), (-.05, .1), (.08, -.02), (.19, .07), (.12, -.16), (-.1, -.18)], 3), (0, .4, .309))
    p.sheet(light(SUN), disc(.025, .24, 0, 8), (0, .82, .317))


def teeth(p, line, side):
    for x, y in line:
        p.box(GOLD, (.2, .085, .1), (x + side * .07, y, .07), .02, without='back')


def zipper(p):
    """The back wall is a coat, and one walks out of it."""
    p.sheet(flat('3f6fa5'), rectangle(5.6, 4.25, 0, 2.12), (0, 0, .02))
    for x in (-2.65, 2.65):
        for y in np.arange(.12, 4.1, .3):
            p.sheet(flat('f6cf8a'), rectangle(.035, .17), (x, y + .1, .024))
    edge = lambda y: .98 * np.clip((3.05 - y) / 2.5, 0, 1) ** .62
    ys = np.linspace(0, 3.05, 16)
    p.sheet(flat('1e1b3a'), [(edge(y), y) for y in ys] + [(-edge(y), y) for y in ys[-2::-1]], (0, 0, .026))
    for side in (-1, 1):
        p.sheet(flat('2c527f'), [(side * (edge(y) + .26), y) for y in ys] + [(side * (edge(y) + .02), y) for y in ys[::-1]], (0, 0, .029))
        teeth(p, [(side * edge(y), y) for y in np.arange(.1, 3.05, .14)], side)
        teeth(p, [(side * -.015, y + side * .035) for y in np.arange(3.3, 4.15, .14)], side)
    p.plate(gloss('f0bb4a'), [(-.2, -.24), (.2, -.24), (.27, .1), (.14, .24), (-.14, .24), (-.27, .1)], .12, (0, 3.12, .16), edge=.03)
    p.ring(GOLD, .09, .03, (0, 2.86, .26), (90, 0, 0), 12, 5)
    p.plate(gloss('f0bb4a'), [(-.07, 0), (.07, 0), (.13, -.5), (0, -.6), (-.13, -.5)], .05, (0, 2.8, .26), edge=.015)


def laundry_back(p):
    wall(p, 11, [('2f7f83', 1.25), ('f3ebdf', 1.33), ('9ed3cb', 4.6)], top='f3ebdf')
    put(p, zipper, (0, 0, 0))
    for side in (-1, 1):
        for i in range(2):
            put(p, washer, (side * (3.45 + i * .85), 0, .34), 0, 1, i + side + 1)
            put(p, washer, (side * (3.45 + i * .85), .93, .34), 0, 1, i * 2 + side + 2)
    for side, words in ((-1, 'THE QUIET'), (1, 'ZIPPER')):
        text(p, light('fff0c0'), words, (side * 4.1, 3.2, .02), .32)


def laundry_side(p):
    wall(p, 14, [('2f7f83', 1.25), ('f3ebdf', 1.33), ('9ed3cb', 4.6)], top='f3ebdf')
    for i, x in enumerate(np.arange(-5.6, 5.7, .86)):
        put(p, washer, (x, 0, .34), 0, 1, i)
    for x in (-4.2, -1.4, 1.4, 4.2):
        p.sheet(light('ffe9b8', .7), disc(.52, around=20), (x, 2.7, .006))
        p.ring(WHITE, .55, .06, (x, 2.7, .02), (90, 0, 0), 20, 4)


def measuring_tape(p):
    """What a tailor would walk on."""
    tiles(p, lambda i, j: ('f8cf62', 'f6c853')[j % 2], WIDE, FRONT - BACK, (WIDE, 1.06), (0, RUNWAY, (BACK + FRONT) / 2), .5)
    for i, z in enumerate(np.arange(BACK + .13, FRONT, .265)):
        long = (.42, .16, .26, .16)[i % 4]
        for side in (-1, 1):
            p.sheet(flat('4a3a52'), rectangle(long, .035), (side * (WIDE / 2 - long / 2), RUNWAY + .004, z), FLAT)


@place
def laundry(site):
    slab(site.floor, '24565a', 11, 14, (0, 0, 1))
    tiles(site.floor, lambda i, j: ('f1e6d6', '8cc4bd')[(i + j) % 2], 11, 14, 1, (0, 0, 1))
    put(site.back, laundry_back, (0, 0, -6))
    for side in (-1, 1):
        put(site.left, laundry_side, (side * 5.5, 0, 1), -side * 90)
    runway(site, 'e09a3c', measuring_tape, 'fff0c0')
    rows(lambda x, z, turn: put(site.things, chair, (x, 0, z), turn, 1, (CORAL, TEAL)[round(abs(x)) % 2]))
    for side in (-1, 1):
        clothes_line(site.air, (side * 2.2, 3.9, -5.2), (side * 2.9, 3.75, 5.6), 13, side + 3)


# ---------------------------------------------------------------- Big Hat, Small Room

def great_hat(p):
    """One leaves it by the door in its crown."""
    p.lathe(cloth('7a2e58'), [(3.35, .02), (3.3, .12), (1.9, .2), (1.72, .32)], (0, 0, 0), around=36, squash=.42)
    p.lathe(cloth('8f3766'), [(1.72, .3), (1.62, 2.4), (1.66, 3), (1.5, 3.2), (0, 3.1)], (0, 0, 0), around=36, squash=.42)
    p.lathe(gloss('f0bb4a', .5), [(1.765, .32), (1.74, .72)], (0, 0, 0), around=36, squash=.43)
    p.lathe(cloth('f5a5bc'), [(1.67, 2.18), (1.66, 2.62)], (0, 0, 0), around=36, squash=.44)
    door = [(-.68, .2), (.68, .2), *[(.68 * np.cos(a), 1.55 + .62 * np.sin(a)) for a in np.linspace(0, np.pi, 13)]]
    p.plate(gloss('f0bb4a', .5), np.array(door) * (1.14, 1.05), .1, (0, 0, .72), smooth=False)
    p.sheet(flat('2a1030'), door, (0, 0, .775))
    for i, (x, turn) in enumerate(((1.35, 18), (1.62, 34), (1.15, 4))):
        p.leaf(flat((SUN, CORAL, SKY)[i]), 1.25, .5, (x - .1, 2.45, .3), (0, 20 + turn, -turn / 2), 8, 45, 6)


def hat(p, colour, band):
    p.lathe(cloth(colour), [(.27, 0), (.26, .025), (.15, .035), (.14, .17), (.11, .2), (0, .19)], (0, 0, 0), around=14)
    p.lathe(flat(band), [(.153, .035), (.15, .08)], (0, 0, 0), around=14)


def hat_box(p, radius, high, colour):
    p.lathe(Look(colour, .8), [(radius, 0), (radius, high)], (0, 0, 0), around=14)
    p.lathe(Look('fbeed4', .8), [(radius + .015, high - .06), (radius + .015, high), (radius + .015, high), (0, high + .01)], (0, 0, 0), around=14)


def boxes(p, seed=0):
    y = 0
    for i, (radius, high) in enumerate(((.36, .3), (.3, .26), (.24, .22))):
        put(p, hat_box, (.03 * (-1) ** i, y, 0), 0, 1, radius, high, (PINK, MINT, SUN, SKY, CORAL)[(i + seed) % 5])
        y += high
    put(p, hat, (0, y + .01, 0), 20, 1, PARTY[(seed + 1) % 6], 'fbeed4')


def papered(p, wide):
    wall(p, wide, [('7a2e58', .95), ('f0bb4a', 1.01), ('f7cbd0', 3.9)], top='f0bb4a')
    for x in np.arange(-wide / 2 + .3, wide / 2 - .1, .6):
        p.sheet(flat('f2b6c2'), rectangle(.28, 2.86), (x, 2.45, .003))


def hat_room_back(p):
    papered(p, 8.4)
    text(p, light('fff3d0'), 'BIG HAT', (-3.1, 3.25, .02), .3)
    text(p, light('fff3d0'), 'SMALL ROOM', (3.12, 3.25, .02), .2)


def hat_room_side(p):
    papered(p, 13)
    for i, x in enumerate(np.arange(-5, 5.1, 1.25)):
        p.box(WOOD, (.5, .04, .34), (x, 2.05 + i % 2 * .5, .17), .01, without='back')
        put(p, hat, (x, 2.07 + i % 2 * .5, .19), i * 40, 1, PARTY[i % 6], ('fbeed4', '7a2e58')[i % 2])
    for x in (-3.7, 0, 3.7):
        p.box(GOLD, (.1, .1, .16), (x, 1.55, .08), .01)
        p.lathe(light('ffe2a0'), [(.13, 1.55), (.08, 1.78), (0, 1.78)], (x, 0, .17), around=10)


def hats_of_light(p):
    """A chandelier, by somebody who only had hats."""
    p.rod(GOLD, (0, 0, 0), (0, 1.1, 0), .015, around=4, caps='')
    p.ring(GOLD, .75, .03, (0, 0, 0), around=20, sides=5)
    for i in range(6):
        a = i * np.pi / 3
        p.rod(GOLD, (0, .3, 0), (.75 * np.sin(a), 0, .75 * np.cos(a)), .012, around=4, caps='')
        p.lathe(light('ffe2a0', .8), [(.2, -.16), (.11, -.14), (.1, -.02), (0, 0)], (.75 * np.sin(a), 0, .75 * np.cos(a)), around=10)


def parquet(p):
    tiles(p, lambda i, j: ('fbeed4', '5a2446')[(i + j) % 2], WIDE, FRONT - BACK, WIDE / 4, (0, RUNWAY, (BACK + FRONT) / 2), .25)


@place
def hat_room(site):
    slab(site.floor, '5a2446', 8.4, 13, (0, 0, .5))
    tiles(site.floor, lambda i, j: Look(('c98a5c', 'd2946a', 'c08052')[(i * 5 + j * 3) % 3], .5, grain=.8), 8.4, 13, (.35, 3.25), (0, 0, .5))
    put(site.back, hat_room_back, (0, 0, -6))
    for side in (-1, 1):
        put(site.left, hat_room_side, (side * 4.2, 0, .5), -side * 90)
    put(site.things, great_hat, (0, 0, -5.7))
    runway(site, '7a2e58', parquet, 'ffd98a')
    rows(lambda x, z, turn: put(site.things, 'pouf', (x, 0, z), turn, 1, tint=(PINK, SUN, MINT)[round(z * 2) % 3]), (1.65, 2.5))
    for side in (-1, 1):
        for i, z in enumerate((-4.6, 5.9)):
            put(site.things, boxes, (side * 3.5, 0, z), 0, 1, i + side + 1)
    for z in (-2, 2.4):
        put(site.air, hats_of_light, (0, 3.5, z), z * 20)


# ---------------------------------------------------------------- Moonlight Hem, on the Moon itself

def crescent(p):
    a = np.linspace(-np.pi * .18, np.pi * 1.18, 33)
    outer = [(2.9 * np.cos(t), 2.35 + 2.9 * np.sin(t)) for t in a]
    inner = [(2.28 * np.cos(t), 2.12 + 2.42 * np.sin(t)) for t in a[::-1]]
    p.plate(light('fff1c4', .75), outer + inner, .3, (0, 0, 0), smooth=False)
    for x, y, r in ((-2.55, 2.8, .16), (-1.6, 4.45, .12), (.6, 4.82, .14), (2.1, 3.9, .15), (2.6, 2.1, .1)):
        p.sheet(light('f3dc98', .6), disc(r, x, y, 12), (0, 0, .154))


def night_curtain(p):
    """Its hem is what the show is named after."""
    for side in (-1, 1):
        put(p, drape, (side * 1.42, .32, -.1), 0, 1, 1.35, 3.1, '3b3f8f')
        for x in np.linspace(-.6, .6, 6):
            p.sheet(light('ffe9a8'), star(.1), (side * 1.42 + x, .5, .1))
    put(p, drape, (0, 2.95, 0), 0, 1, 3.9, 1.1, '5257b0')
    for i, x in enumerate(np.linspace(-1.75, 1.75, 8)):
        p.rod(flat(GOLD), (x, 2.98, .16), (x, 2.75 - i % 2 * .14, .16), .008, around=4, caps='')
        p.sheet(light('ffe9a8'), star(.1), (x, 2.68 - i % 2 * .14, .17))
    p.sheet(flat('15163a'), rectangle(4.2, 3.9, 0, 1.95), (0, 0, -.2))


def moon_seat(p, colour):
    p.lathe(flat('c9c3d8'), [(.3, 0), (.24, .3), (.27, .34), (.2, .34), (0, .33)], (0, 0, 0), around=12)
    p.lathe(cloth(colour), [(.2, .34), (.19, .37), (0, .38)], (0, 0, 0), around=12)


def starry_glass(p):
    tiles(p, lambda i, j: ('2f3478', '343a84')[(i + j) % 2], WIDE, FRONT - BACK, (WIDE / 2, 1.06), (0, RUNWAY, (BACK + FRONT) / 2), .15)
    chance = np.random.default_rng(4)
    for i, z in enumerate(np.arange(BACK + .4, FRONT - .2, .42)):
        p.sheet(light(('ffe9a8', 'bfe3ff')[i % 2], .8), star(chance.uniform(.05, .13), points=(5, 4)[i % 2]), (chance.uniform(-.6, .6), RUNWAY + .004, z), FLAT)


def lantern(p):
    p.rod(CHROME, (0, 0, 0), (0, 1.9, 0), .025, around=6)
    p.ball(light('fff1c4', .9), .2, (0, 2.05, 0), around=14, rings=8)
    p.lathe(flat('c9c3d8'), [(.22, 0), (.04, .08)], (0, 0, 0), around=10)


@place
def moon_hem(site):
    p = site.floor
    p.lathe(flat('b7b0c8'), [(7.9, -.5), (7.2, 0)], (0, 0, .6), around=40)
    p.lathe(flat('c6c0d4'), [(7.2, 0), (0, .001)], (0, 0, .6), around=40)
    chance = np.random.default_rng(11)
    for _ in range(22):
        r, a, far = chance.uniform(.12, .42), chance.uniform(0, 2 * np.pi), chance.uniform(3.6, 6.6)
        p.sheet(flat(('aca5c0', 'b5aec8')[_ % 2]), disc(r, around=12), (far * np.sin(a), .006, .6 + far * np.cos(a)), FLAT)
    put(site.back, crescent, (0, 0, -5.6))
    put(site.back, night_curtain, (0, 0, -5.75))
    text(site.back, [light(c) for c in ('fff1c4', 'bfe3ff')], 'MOONLIGHT HEM', (0, 5.75, -5.6), .36)
    runway(site, '23265c', starry_glass, '9fd8ff')
    rows(lambda x, z, turn: put(site.things, moon_seat, (x, 0, z), turn, 1, (VIOLET, SKY)[round(abs(x)) % 2]))
    for side in (-1, 1):
        for z in (-4, 0, 4):
            put(site.things, lantern, (side * 3.7, 0, z))
        put(site.things, speaker, (side * 3.2, 0, -5), -side * 14)


# ---------------------------------------------------------------- The dressing room

def big_mirror(p):
    p.box(WHITE, (1.7, 1.75, .06), (0, 0, 0), .03)
    p.sheet(gloss('cfe6f2', .05), rectangle(1.42, 1.48), (0, 0, .032))
    for tilt in (-.32, .2):
        p.sheet(gloss('e2f1f8', .05), [(tilt - .12, -.74), (tilt + .04, -.74), (tilt + .34, .74), (tilt + .18, .74)], (0, 0, .034))
    for x in np.linspace(-.78, .78, 7):
        p.ball(light('fff0c8', 1), .045, (x, .81, .045), around=10, rings=5)
    for side in (-1, 1):
        for y in np.linspace(-.6, .6, 5):
            p.ball(light('fff0c8', 1), .045, (side * .78, y, .045), around=10, rings=5)


def rail(p, wide, many, first=0):
    """Clothes on wheels, seen from the side."""
    for x in (-wide / 2, wide / 2):
        p.rod(CHROME, (x, .08, 0), (x, 1.62, 0), .018, around=6)
        p.rod(CHROME, (x, .1, -.24), (x, .1, .24), .018, around=6, caps='ab')
        for z in (-.22, .22):
            p.ball(INK, .045, (x, .045, z), around=8)
    p.rod(CHROME, (-wide / 2, 1.62, 0), (wide / 2, 1.62, 0), .018, around=6, caps='ab')
    for i, x in enumerate(np.linspace(-wide / 2 + .16, wide / 2 - .16, many)):
        put(p, hanging, (x, 1.62, 0), 62 + 9 * (-1) ** i, 1.15, first + i, .72 + .12 * (i % 3))


def screen(p, colour, edge):
    """Three wings, to change behind."""
    for i, (x, z, turn) in enumerate(((-.62, .12, 25), (0, 0, -18), (.63, .08, 24))):
        part = lambda q: (q.box(cloth(colour), (.68, 1.55, .04), (0, .85, 0), .015), q.box(Look(edge, .5), (.7, .06, .06), (0, 1.64, 0), .015), q.box(Look(edge, .5), (.7, .06, .06), (0, .09, 0), .015),
                          [q.sheet(flat('fbeed4'), star(.09), (u, v, .0215)) for u in (-.18, .18) for v in (.45, .85, 1.25)])
        put(p, part, (x, 0, z), turn)


def shoe_shelf(p):
    for level in range(4):
        p.box(PALE, (1.15, .035, .3), (0, .16 + level * .34, 0), .01)
        for i in range(4):
            x = i * .27 - .4
            for dx in (-.045, .045):
                p.ball(gloss((CORAL, TEAL, SUN, VIOLET, PINK, SKY)[(i + level * 2) % 6]), .05, (x + dx, .205 + level * .34, .04), .8, 8, 5, deep=1.8)
    for x in (-.58, .58):
        p.box(PALE, (.035, 1.3, .3), (x, .65, 0), .01, without='bottom')


def dressing_back(p):
    wall(p, 9, [('c96a86', .1), ('f6d3c6', 3.3)], top='fbeed4')
    for i, x in enumerate(np.arange(-4.2, 4.3, .7)):
        for y in np.arange(.6 + i % 2 * .35, 3.2, .7):
            p.sheet(flat('efbfb4'), disc(.045, around=8), (x, y, .003))
    put(p, big_mirror, (1.9, 1.6, .05))
    for i, (x, name) in enumerate(((-.15, 'poster_goose'), (-.95, 'poster_moon'))):
        put(p, name, (x, 2.25 + i * .1, .006), (0, 0, 3 - 6 * i), 1.2)
    p.box(WOOD, (1.6, .05, .36), (3.75, 2.35, .18), .012)
    for i in range(3):
        put(p, hat, (3.25 + i * .5, 2.375, .18), i * 50, 1, PARTY[i * 2 % 6], 'fbeed4')


def dressing_side(p):
    wall(p, 7, [('c96a86', .1), ('f1c5ba', 3.3)], top='fbeed4')
    put(p, drape, (0, .05, .03), 0, 1, 1.9, 2.55, 'b8446a')
    p.rod(GOLD, (-1.2, 2.64, .14), (1.2, 2.64, .14), .025, around=6, caps='ab')
    put(p, 'on_air_sign', (0, 2.95, .02), 0, 1.2)


@place
def dressing(site):
    slab(site.floor, 'a85a6e', 9, 7)
    tiles(site.floor, lambda i, j: Look(('dba872', 'd29d66', 'e2b47f')[(i * 5 + j * 2) % 3], .5, grain=.8), 9, 7, (.36, 1.75))
    put(site.back, dressing_back, (0, 0, -3.5))
    for side in (-1, 1):
        put(site.left, dressing_side, (side * 4.5, 0, 0), -side * 90)
    p = site.things
    round_rug(site.air, ('f5a5bc', 'fbeed4', 'f5a5bc', 'e8849f'), 1.15, (-1.2, 0, -.2))
    p.lathe(gloss('f7f1e8', .5), [(.62, 0), (.62, .1), (.62, .1), (0, .1)], (-1.2, 0, -.2), around=28)
    site.air.ring(light('ffe2a0', .8), .63, .018, (-1.2, .075, -.2), around=28, sides=4)
    put(p, rail, (-3.1, 0, -2.7), 0, 1, 1.9, 11)
    put(p, rail, (-3.95, 0, -.2), 90, 1, 1.7, 9, 4)
    put(p, 'fashion_makeup_level_3', (1.9, 0, -3.1), 0, 1.15)
    put(p, shoe_shelf, (3.75, 0, -3.2))
    put(p, 'fashion_sewing_slot_3', (3.95, 0, -1.35), -90)
    put(p, 'tailors_dummy', (.35, 0, -2.9), -15)
    put(p, screen, (-.95, 0, -3), 0, 1, '8fb8e0', '7a4a6a')
    put(p, boxes, (3.9, 0, .3), 0, 1, 2)
    put(p, boxes, (-4, 0, 1.3), 0, .9, 4)
    put(p, 'ring_light', (-2.45, 0, .35), 60)
