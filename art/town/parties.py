"""Club Aquarium, and The Slow Swan."""
import numpy as np
from building_site import FLAT, flat, model, place, put, slab, tiles, wall, walls
from edible import sweep
from forms import Look, curve, disc, rectangle
from kit import GOLD, PARTY, board, bulbs, bunting, cake, fizz_bar, glass, high_table, speaker, table, waves
from looks import CHROME, CORAL, CREAM, INK, MINT, PINK, SKY, SUN, VIOLET, WHITE, gloss, light
from measures import COUNTER
from signs import stroke, text


@model
def night_stall(p):
    """Things that fell off the tram. The seller stands at (0, 0, -.75)."""
    table(p, 1.5, '6c4ad9', .6)
    put(p, 'lava_lamp', (-.55, COUNTER, 0), 0, 1.3)
    put(p, 'dragon_figure', (-.12, COUNTER, .05), 15, 1.2)
    put(p, 'shoes', (.4, COUNTER, 0), -20)
    text(p, light(SUN), 'PSST', (0, .42, .304), .2)
    put(p, 'tailors_dummy', (1.05, 0, -.3), -20)


@model
def sea(p):
    """Show it unlit, in the colours of the hour. `waves` drift by 40 m and begin again."""
    p.lathe(Look('ffffff', tint=1, even=True), [(120, 0), (0, 0)], (0, 0, 0), around=24)
    drifting, foam = p.part('waves'), Look('cfeaf7', tint=2, even=True)
    for x in (-40, 0, 40):
        waves(drifting, 40, 44, 170, colour=foam, at=x)


# ---------------------------------------------------------------- Club Aquarium

def fish(p, colour):
    p.sheet(light(colour), curve([(.22, 0), (.05, .12), (-.16, 0), (.05, -.12)], 3), (0, 0, 0))
    p.sheet(light(colour), [(-.12, 0), (-.3, .12), (-.25, 0), (-.3, -.12)], (0, 0, 0))
    p.sheet(light('fbf4e6'), rectangle(.04, .2, .02), (0, 0, .001))
    p.sheet(flat(INK), disc(.018, .13, .025, 6), (0, 0, .001))


def tank(p, wide, x):
    """A window into the water, from 1 to 3 m."""
    chance = np.random.default_rng(round(wide * 10 + x + 9))
    for i, tone in enumerate(('1668a8', '1a7cba', '2192c8', '2fa8d4', '49bfe0')):
        p.sheet(light(tone), rectangle(wide, .4), (x, 1.2 + i * .4, .004))
    p.sheet(light('d9c58c', .6), [(-wide / 2, 0), (wide / 2, 0), *[(u, .16 + .07 * np.sin(u * 3)) for u in np.linspace(wide / 2, -wide / 2, 12)]], (x, 1, .008))
    for u in np.linspace(.25 - wide / 2, wide / 2 - .25, round(wide * 2.2)):
        tall = chance.uniform(.35, 1)
        stroke(p, light(chance.choice(('2fb58a', '63d19a', 'f58aa8')), .6), [(.06 * np.sin(v * 9 + u), v) for v in np.linspace(0, tall, 6)], .075, (x + u, 1.1, .006))
        p.sheet(light('bfeaf7'), disc(chance.uniform(.02, .045), 0, 0, 6), (x + u + .15, chance.uniform(1.9, 2.9), .006))
    for y in (1, 3):
        p.box(flat(GOLD), (wide + .2, .1, .12), (x, y, .06), .02, without='back')
    for side in (-1, 1):
        p.box(flat(GOLD), (.1, 2, .12), (x + side * (wide / 2 + .05), 2, .06), .02, without='back')


def club_back(p):
    wall(p, 11.5, [('1f2a52', .9), ('27366a', 3.7)], top='5a78c8')
    tank(p, 7.6, -1.2)
    text(p, light('ff9fd0'), 'CLUB AQUARIUM', (-1.2, 3.37, .004), .36, bold=.16)
    for y in (1.35, 1.85):
        p.box(light(MINT, .6), (2.3, .04, .22), (4.3, y, .11), 0)
        for i in range(8):
            p.lathe(light(PARTY[(i + round(y * 2)) % 6], .6), [(.055, 0), (.055, .18), (.02, .24), (.02, .32)], (3.35 + i * .27, y + .02, .12), around=6)
    put(p, fish, (4.3, 2.75, .004), 0, 2.4, SUN)


def club_left(p):
    wall(p, 8, [('1f2a52', .9), ('233160', 3.7)], top='5a78c8')
    tank(p, 6.4, 0)


def jellyfish(p, colour):
    p.lathe(light(colour), [(.26, 0), (.25, .12), (.15, .24), (0, .28)], (0, 0, 0), around=10)
    for i in range(5):
        x, z = .15 * np.sin(i * 1.26), .15 * np.cos(i * 1.26)
        p.rod(light(colour, .6), (x * 1.3, -.35 - i % 2 * .15, z * 1.3), (x, 0, z), .008, .025, around=4, caps='')


def turntables(p):
    p.box(Look('3b2f78', .5), (2, .86, .6), (0, .43, 0), .025, without='bottom')
    for x in (-.55, .55):
        p.lathe(INK, [(.22, .86), (.22, .89), (.07, .89), (0, .89)], (x, 0, 0), around=14, stripes=('d5d6e0', '40375a', CORAL))
    p.box(CHROME, (.34, .05, .36), (0, .88, 0), .01)
    for i in range(13):
        tall = .14 + i * 5 % 7 * .07
        p.sheet(light(PARTY[i % 6]), rectangle(.09, tall), (i * .135 - .81, .12 + tall / 2, .302))


@place
def club(site):
    slab(site.floor, '1f2a52', 11.5, 8)
    tiles(site.floor, lambda i, j: ('3a4a8c', '354483')[(i + j) % 2], 11.5, 8, (.82, .8), rough=.3)
    walls(site, 11.5, 8, club_back, club_left)
    p = site.things
    put(p, turntables, (-1.2, 0, -2.7))
    for x in (-2.75, .35):
        put(p, speaker, (x, 0, -3.1), -x * 6, 1.15)
    put(p, fizz_bar, (4.2, 0, -2.6), 0, 1, 2.6, '1f6f8a', gloss('e6e8f0'))
    for z, tint in ((-.2, 'e8659a'), (2.2, '2fb5a8')):
        put(p, 'sofa', (-5.2, 0, z), 90, 1, tint=tint)
    put(p, high_table, (-5.2, 0, 1), 0, .7, VIOLET)
    for x, z, colour in ((4.5, .2, PINK), (3.6, 2.9, MINT)):
        put(p, high_table, (x, 0, z), 0, 1, colour)
    for x, y, z, colour in ((-5, 3.3, 3.4, PINK), (-4.9, 3.5, -3.2, VIOLET), (2.9, 3.2, -3.3, 'ff9fd0'), (5.4, 3.3, -3.4, SKY)):
        put(site.air, jellyfish, (x, y, z), 0, 1, colour)


@model
def dance_floor(p):
    """The game cycles its four tints. `ball` turns above it."""
    for i in range(7):
        for j in range(6):
            ring = round(np.hypot(i - 3, j - 2.5) + .3 * ((i + j) % 2))
            p.sheet(Look('ffffff', .3, glow=.6, tint=1 + ring % 4, even=True), rectangle(.64, .64), ((i - 3) * .7, .008, (j - 2.5) * .7), FLAT)
    ball, chance = p.part('ball', (0, 3.3, 0)), np.random.default_rng(3)
    for up in range(-72, 73, 24):
        for round_ in np.linspace(0, 360, max(4, round(14 * np.cos(np.radians(up)))), endpoint=False):
            u, r = np.radians((up, round_))
            at = .3 * np.array((np.cos(u) * np.sin(r), np.sin(u), np.cos(u) * np.cos(r)))
            ball.sheet(light(chance.choice(('f3ebdf', 'a9c4f0', '8d8fd0', 'f5c5e0')), .6), rectangle(.14, .13), at, (-up, round_, 0))


@model
def shoal(p):
    """Each of `fish1` and `fish2` swims as one."""
    for name, colours, y in (('fish1', (SUN, 'ff9050', SUN), 2.35), ('fish2', (PINK, MINT), 1.8)):
        group = p.part(name, (0, y, 0))
        for i, colour in enumerate(colours):
            put(group, fish, (i * .55 - .5, .22 * (-1) ** i, .002 * i), 0, 1.15 - .15 * i, colour)


# ---------------------------------------------------------------- The Slow Swan, heading for -x

DECK = curve([(-7.2, 0), (-5.8, 2.3), (-2.5, 3.3), (2.5, 3.3), (5.6, 2.6), (6.9, 0), (5.6, -2.6), (2.5, -3.3), (-2.5, -3.3), (-5.8, -2.3)], 4)
FEATHERS = flat('f5f0e8', .5)


def half_width(x):
    side = DECK[DECK[:, 1] >= 0]
    side = side[np.argsort(side[:, 0])]
    return np.interp(x, side[:, 0], side[:, 1])


def hull(p):
    rings = [(1.02, .06), (1.05, -.3), (1.045, -.42), (1.03, -.55), (.95, -1.1)]
    for (a, top), (b, low), look in zip(rings, rings[1:], (FEATHERS, flat(CORAL, .5), FEATHERS, FEATHERS)):
        k = len(DECK)
        points = np.concatenate([np.c_[DECK[:, 0] * s, np.full(k, y), DECK[:, 1] * s] for s, y in ((a, top), (b, low))])
        normals = points * (1 / 49, 0, 1 / 11) + (0, .05, 0)
        faces = [t for i in range(k) for t in ((i, k + i, k + (i + 1) % k), (i, k + (i + 1) % k, (i + 1) % k))]
        p.add(look, points, normals / np.linalg.norm(normals, axis=1)[:, None], faces)
    p.sheet(flat('e4f3fa'), DECK * (1.04, 1.12) + (.35, 0), (0, -.97, 0), FLAT)


def swan_neck(p):
    line = curve([(-6.9, -.3), (-7.7, .8), (-7.3, 2), (-7, 3), (-7.5, 3.7)], 3, closed=False)
    radii = np.linspace(.85, .3, len(line))
    sweep(p, FEATHERS, np.c_[line, np.zeros(len(line))], radii, around=20)
    p.ball(FEATHERS, .5, (-7.7, 3.7, 0), .9, 14, 8)
    p.rod(gloss('f0973f'), (-8.05, 3.62, 0), (-8.85, 3.4, 0), .24, .06, around=10)
    for z in (-1, 1):
        p.ball(gloss('33294a'), .08, (-7.85, 3.8, z * .43), around=8)
    p.lathe(WHITE, [(.33, 0), (.33, .12), (.42, .24), (0, .3)], (-7.65, 4.06, 0), (0, 0, -8), 14, stripes=('27508f', 'f3ebdf', 'f3ebdf'))


def wing(p, high):
    for i in range(8):
        long = high * (.55 + .07 * i)
        p.plate(flat(('f5f0e8', 'e9e4e2')[i % 2], .5), curve([(-.3, 0), (-.42, long * .6), (0, long), (.42, long * .6), (.3, 0)], 3), .08, (i * .72 - 2.6, -.3, .02 * i), (0, 0, -24 - 3 * i), .03)


@place
def swan(site):
    tones = [Look(c, .6, grain=-.8) for c in ('dba872', 'd29d66', 'e2b47f')]
    for i, x in enumerate(np.arange(-7.2, 6.9, .3)):
        a, b = (max(half_width(u), .05) * 1.03 for u in (x, x + .3))
        site.floor.sheet(flat(tones[i * 5 % 3]), [(x, -a), (x + .3, -b), (x + .3, b), (x, a)], (0, 0, 0), FLAT)
    p = site.things
    hull(site.air)
    swan_neck(site.air)
    put(site.air, wing, (0, 0, -3.55), 0, 1, 2.6)
    put(site.air, wing, (0, -.35, 3.5), 0, 1, 1.15)
    for turn in (-25, 0, 25):
        site.air.plate(FEATHERS, curve([(0, -.4), (1, .1), (1.6, 1.2), (.5, .7), (-.2, .3)], 3), .3, (6.8, -.1, -turn / 45), (0, turn, 0), .1)
    for (x, z), (u, w) in zip(DECK, np.roll(DECK, 1, 0)):
        p.rod(flat(WHITE), (x, 0, z), (x, .85, z), .03, around=5, caps='')
        p.rod(flat(GOLD), (x, .85, z), (u, .85, w), .04, around=5, caps='')
        p.rod(flat(WHITE), (x, .45, z), (u, .45, w), .018, around=4, caps='')
    for x in (-4.2, 4.2):
        site.air.ring(flat(CORAL), .24, .075, (x, .45, half_width(x) + .09), (90, x * 4, 0), 12, 5)
    put(p, table, (-1.6, 0, -2.6), 0, 1, 2.2, PINK)
    put(p, cake, (-1.6, COUNTER, -2.6), 0, 1.1)
    for i, x in enumerate((-2.4, -2.15, -1, -.75)):
        glass(p, (x, COUNTER, -2.5), PARTY[i])
    put(p, fizz_bar, (1.4, 0, -2.2), 0, 1, 1.8, '27508f')
    put(p, high_table, (-3.6, 0, 1.5), 0, 1, CREAM.colour)
    put(p, speaker, (5.9, 0, .9), -70, .9)
    p.rod(Look('9a6442'), (-6, 0, 0), (-6, .95, 0), .08, around=6)
    p.ring(Look('9a6442'), .32, .035, (-5.88, 1, 0), (0, 0, 90), 12, 4)
    for i in range(4):
        way = np.array((0, np.cos(i * np.pi / 4), np.sin(i * np.pi / 4))) * .42
        p.rod(flat(GOLD), (-5.88, 1, 0) - way, (-5.88, 1, 0) + way, .018, around=4)
    masts = (-2.9, -3.05), (3, -3.05), (6.3, -1)
    for x, z in masts:
        p.rod(flat(WHITE), (x, 0, z), (x, 3.3, z), .05, around=6)
    tops = [(-7, 3, 0)] + [(x, 3.25, z) for x, z in masts]
    for a, b in zip(tops, tops[1:]):
        bulbs(site.air, a, b, .35, ('ffe2a0', 'ffb0c8', 'b0e8ff'))
    bunting(site.air, (-2.9, 2.7, -3.05), (3, 2.7, -3.05), .25)
    put(site.air, board, (0, 3.3, -3.05), 0, 1, 'THE SLOW SWAN', .24, Look('27508f'), light('fff0c0'), 3.2)
