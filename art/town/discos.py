"""What Club Aquarium puts up for its kinds of evenings, and what people wear on their heads there. The scene is `club` in parties.py."""
import numpy as np
from building_site import flat, model, place, put
from forms import Look, curve, disc, rectangle
from kit import GOLD, NIGHT, balloons, bunting, drape, heart, rope, sagging, star, wire
from looks import CORAL, CREAM, INK, MINT, PINK, SKY, SUN, VIOLET, WHITE, light

BACK, LEFT = -4, -5.75   # the walls
SHADES = [Look('ffffff', .4, glow=.5, tint=i, even=True) for i in (1, 2, 3)]   # of the color that an evening asks for


@model
def club_sign(p):
    """On it stands the evening's name."""
    p.box(flat(GOLD), (4.46, .54, .05), (0, 0, .015), .02, without='back')
    p.box(Look(NIGHT, even=True), (4.32, .4, .05), (0, 0, .018), 0, without='back')
    for x in np.linspace(-2.1, 2.1, 12):
        for y in (-.235, .235):
            p.ball(light('ffe2a0'), .026, (x, y, .045), 1, 6, 3)


def on_string(p, thing, x, z, y, *options, turn=0):
    p.rod(flat(WHITE), (x, 3.75, z), (x, y, z), .004, around=3, caps='')
    put(p, thing, (x, y, z), turn, 1, *options)


def both_sides(p, look, outline, thick):
    p.plate(look, outline, thick, (0, 0, -thick / 2))


# ---------------------------------------------------------------- slow dance

def paper_moon(p):
    a = np.radians(np.linspace(60, 300, 20))
    outer, inner = np.stack([.95 * np.cos(a), .95 * np.sin(a)], 1), np.stack([.3 + .74 * np.cos(a[::-1]) * .98, .83 * np.sin(a[::-1])], 1)
    both_sides(p, light('ffeab0', .8), np.concatenate([outer, inner]), .1)
    for side in (-1, 1):   # it sleeps, on both sides
        z = side * .056
        p.rod(flat(INK), (-.72, .14, z), (-.58, .1, z), .012, around=4)
        p.rod(flat(INK), (-.58, .1, z), (-.5, .17, z), .012, around=4)
        p.ball(flat(PINK), .05, (-.66, -.08, z), .6, 8, 4)


def cut_out(p, colour, is_heart):
    both_sides(p, light(colour, .7), heart(.13) if is_heart else star(.19), .05)


@place
def disco_slow(site):
    on_string(site.back, paper_moon, 1.9, -2.9, 2.55)
    chance = np.random.default_rng(4)
    for i in range(22):
        x, z, y = -5 + 10.2 * ((i * .618) % 1), -3.2 + 6.2 * ((i * .381) % 1), chance.uniform(2.5, 3.3)
        if abs(x + 1.1) < .7 and abs(z - .5) < .7 or x > .8 and z < -1.9:
            continue
        on_string(site.air, cut_out, x, z, y, (PINK, 'ffeab0', 'bfe0ff')[i % 3], i % 3 == 0, turn=chance.uniform(-40, 40))
    for x, y, z in ((-5.2, .62, 1), (4.5, .85, .2), (3.6, .85, 2.9)):   # a candle on each table
        site.air.lathe(flat(CREAM), [(.035, 0), (.035, .11), (0, .11)], (x, y, z), around=8)
        site.air.ball(light('ffc860'), .022, (x, y + .14, z), 1.7, 6, 4)


# ---------------------------------------------------------------- one color

def pennants(p, a, b, sag):
    points = sagging(a, b, sag, round(np.linalg.norm(np.subtract(b, a)) / .34))
    wire(p, points)
    for i, (u, v) in enumerate(zip(points, points[1:])):
        corners = [u * .9 + v * .1, u * .1 + v * .9, (u + v) / 2 - (0, .3, 0)]
        p.add(SHADES[i % 3], np.array(corners * 2), [(0, .6, .8)] * 6, [(0, 1, 2), (3, 5, 4)])


@place
def disco_one_color(site):
    """Tints 1 to 3 are the color and two shades of it."""
    pennants(site.back, (LEFT + .1, 3.05, -3.5), (5.6, 3, -3.5), .3)
    pennants(site.left, (LEFT + .25, 3.5, 3.8), (LEFT + .25, 3.5, -3.4), .4)
    p = site.air
    for i, (x, z) in enumerate(((-4, -2), (-3, 2.6), (1.9, -2.5), (2.6, 1), (4.6, 1.6), (-4.4, .4))):
        lantern = np.array((x, 2.75 - .15 * (i % 2), z))
        p.rod(flat(WHITE), (x, 3.7, z), lantern, .005, around=3, caps='')
        p.lathe(SHADES[i % 3], [(.08, -.2), (.2, -.12), (.24, 0), (.2, .12), (.08, .2)], lantern, around=12)
    for x, z in ((-5.2, 3.5), (5.4, 1.7), (1.9, -3.45)):
        for i in range(6):
            top = np.array((x + .27 * np.sin(i * 2.4), 1.45 + .26 * (i % 4), z + .27 * np.cos(i * 2.4)))
            p.rod(flat(WHITE), (x, .1, z), top, .005, around=3, caps='')
            p.ball(SHADES[i % 3], .2, top, 1.2, 10, 6)
        p.lathe(SHADES[2], [(.14, 0), (.1, .14), (0, .14)], (x, 0, z), around=8)


# ---------------------------------------------------------------- New Year

def streamer(p, a, b, sag, colour, phase):
    """A curled strip of paper."""
    points = sagging(a, b, sag, round(np.linalg.norm(np.subtract(b, a)) / .13))
    turns = np.arange(len(points)) * .9 + phase
    off = np.stack([0 * turns, np.cos(turns), np.sin(turns)], 1) * .07
    up = np.stack([0 * turns, -np.sin(turns), np.cos(turns)], 1) * .035
    line = points + off
    k = len(line)
    faces = [t for i in range(k - 1) for t in ((i, i + 1, k + i + 1), (i, k + i + 1, k + i))]
    both = np.concatenate([line - up, line + up])
    p.add(light(colour, .5), np.concatenate([both, both]), np.concatenate([np.tile((0., .6, .8), (2 * k, 1)), np.tile((0., .6, -.8), (2 * k, 1))]),
          faces + [(a + 2 * k, c + 2 * k, b + 2 * k) for a, b, c in faces])


def standing_clock(p):
    """Its hands are a part of the evening's model."""
    p.box(Look('8a4f38', .5), (.62, .24, .46), (0, .12, 0), .02, without='bottom')
    p.box(Look('9a5a40', .5), (.44, 1.2, .34), (0, .84, 0), .02, without='bottom')
    p.sheet(light('ffdf9a', .4), rectangle(.28, .8), (0, .88, .172))
    p.rod(flat(GOLD), (0, 1.2, .18), (0, .72, .18), .012, around=5)
    p.lathe(flat(GOLD), [(.08, -.012), (.08, .012), (0, .012)], (0, .7, .185), (90, 0, 0), 12)
    p.lathe(Look('8a4f38', .5), [(.52, -.12), (.56, -.06), (.56, .06), (.5, .1), (0, .1)], (0, 1.92, 0), (90, 0, 0), 24)
    p.sheet(flat('7a4430'), disc(.53, around=24), (0, 1.92, -.12), (0, 180, 0))
    p.sheet(light('fff6dc', .6), disc(.47, around=24), (0, 1.92, .105))
    for i in range(12):
        a = i * np.pi / 6
        p.sheet(flat(INK if i else CORAL), rectangle(.035 if i % 3 else .055, .07 if i % 3 else .1), (.4 * np.sin(a), 1.92 + .4 * np.cos(a), .108), (0, 0, -i * 30))
    p.ball(flat(GOLD), .07, (0, 2.54, 0), 1.2, 8, 5)


@model
def disco_new_year(p):
    """`second` goes round; the other hands stay a minute before twelve."""
    corners = ((LEFT + .1, 3.6, -3.8), (2.7, 3.05, -3.85), (LEFT + .1, 3.6, 3.6), (-1, 3.6, -3.85), (LEFT + .1, 3.6, 0))
    for i, corner in enumerate(corners):
        for j, colour in enumerate((SUN, 'fff4d8')):
            streamer(p, corner, (-1.1 + .1 * j, 3.62, .5), .45 + .16 * j, colour, i + j * 2.2)
    clock = (1.75, 0, -3.55)
    put(p, standing_clock, clock)
    for long, turn, thick in ((.22, .5, .05), (.36, 6, .035)):
        p.sheet(flat(INK), [(-thick / 2, -.05), (thick / 2, -.05), (thick * .3, long), (-thick * .3, long)], (clock[0], 1.92, clock[2] + .112 + long * .01), (0, 0, turn))
    second = p.part('second', (clock[0], 1.92, clock[2] + .12))
    second.sheet(flat(CORAL), rectangle(.014, .46, 0, .14), (0, 0, 0))
    second.sheet(flat(CORAL), disc(.03, around=8), (0, 0, .002))
    for (x, z), colours in (((-5.25, 3.5), (SUN, CREAM, CORAL, SUN, 'ffe2a0')), ((5.4, 1.7), (CREAM, SUN, CORAL, 'ffe2a0')), ((2.5, -3.55), (SUN, CORAL, CREAM))):
        put(p, balloons, (x, 0, z), x * 30, 1.25, colours)
    chance = np.random.default_rng(8)
    for i in range(110):   # what has come down already
        x, z = chance.uniform(-5.4, 5.4), chance.uniform(-3.6, 3.8)
        p.sheet(light((SUN, 'fbeed4', CORAL, PINK, SKY)[i % 5], .4), rectangle(.07, .04), (x, .014, z), (-90, chance.uniform(0, 180), 0))


def hat(p, colour, trim, dots):
    p.lathe(Look(colour, .5, glow=.2, even=True), [(.125, 0), (.085, .12), (.045, .24), (0, .36)], (0, 0, 0), around=12)
    p.ring(flat(trim), .125, .016, (0, .008, 0), around=12, sides=4)
    p.ball(flat(trim), .05, (0, .37, 0), 1, 8, 5)
    for i in range(dots):
        a, y = i * 2.4, .05 + .2 * i / dots
        r = .125 - y * .33 + .004
        p.ball(flat(trim), .016, (r * np.sin(a), y, r * np.cos(a)), 1, 5, 3)


# On heads, the origin is the joint of the neck.
CROWN = .32


@model
def party_hat_gold(p):
    put(p, hat, (.03, CROWN, -.01), (0, 0, -8), 1, 'f0b63c', 'fbf4e6', 8)


@model
def party_hat_pink(p):
    put(p, hat, (-.03, CROWN, -.01), (0, 0, 8), 1, 'ea7762', 'ffd98a', 8)


# ---------------------------------------------------------------- masked ball

def great_mask(p, colour, feathers):
    eyes = [curve([(x - .24, -.02), (x, .12), (x + .26, .06), (x + .08, -.1)], 3) for x in (-.4, .36)]
    for i, x in enumerate(np.linspace(-.62, .62, 9)):
        tall = .95 - abs(x) * .55
        p.plate(light(feathers[i % len(feathers)], .4), curve([(-.02, 0), (-.11, tall * .55), (0, tall), (.11, tall * .55), (.02, 0)], 3), .03, (x, .2, -.03), (0, 0, -x * 42))
    p.plate(light(colour, .4), curve([(-.95, .2), (-.5, .36), (0, .22), (.5, .36), (.95, .2), (.72, -.3), (.3, -.36), (0, -.12), (-.3, -.36), (-.72, -.3)], 3), .09, (0, 0, 0))
    for x in (-.39, .39):
        for z, turn in ((.096, 0), (-.006, 180)):
            p.sheet(flat(GOLD), disc(.25, 0, 0, 16, .72), (x, 0, z), (0, turn, 0))
            p.sheet(light('fffaf0', .6), disc(.2, 0, 0, 16, .7), (x, 0, z + (.002 if z > 0 else -.002)), (0, turn, 0))
            p.sheet(flat(INK), disc(.085, 0, 0, 12), (x + .05, -.01, z + (.004 if z > 0 else -.004)), (0, turn, 0))
    p.plate(flat(GOLD), star(.12), .03, (0, .2, .085))


def pumpkin(p, size=1):
    for i in range(8):
        a = i * np.pi / 4
        p.ball(Look('f07f2c', .6, even=True), .2 * size, (.13 * size * np.sin(a), .2 * size, .13 * size * np.cos(a)), .95, 8, 5)
    p.rod(flat('5f8a3c'), (0, .36 * size, 0), (.05 * size, .5 * size, 0), .035 * size, .02 * size, around=6)
    z = .332 * size
    for x in (-.1, .1):
        p.sheet(light('ffe27a'), np.array([(-.055, -.03), (.055, -.03), (0, .065)]) * size, (x * size, .26 * size, z - .012 * size))
    p.sheet(light('ffe27a'), np.array([(-.15, .04), (-.07, -.02), (-.03, .015), (.03, -.03), (.07, .015), (.15, .04), (.07, -.07), (-.07, -.07)]) * size, (0, .15 * size, z))


@place
def disco_masks(site):
    for on, x, y, z, turn, size, colour, feathers in (
            (site.back, -3.4, 2.4, -3.3, 30, .8, '8a55d8', ('ff9050', 'ffd05a', 'e8659a')), (site.back, 1.7, 2.35, -3.3, 14, .9, 'e8484f', ('ffd05a', '8a55d8', '40c0b0')),
            (site.left, -5.1, 2.5, 1.5, 70, .85, '2fa8a0', ('ffd05a', 'ff7fb0', 'ff9050'))):
        put(on, great_mask, (x, y, z), turn, size, colour, feathers)
        for side in (-.7, .7):
            at = np.array((x + side * size * np.cos(np.radians(turn)), y, z - side * size * np.sin(np.radians(turn))))
            on.rod(flat(INK), at + (0, .2, 0), at * (1, 0, 1) + (0, 3.7, 0), .006, around=3, caps='')
    flags = 'ff8a3c', '5a3a8c', 'ff8a3c', '2b2748'
    bunting(site.back, (LEFT + .1, 3.5, -3.5), (5.6, 3.05, -3.5), .4, flags)
    bunting(site.left, (LEFT + .25, 3.5, 3.8), (LEFT + .25, 3.5, -3.4), .4, flags)
    for x, z, turn, size in ((-5.25, 3.45, 45, 1.35), (-4.7, 3.7, 30, .8), (5.35, 1.9, 20, 1.2), (5.35, -.95, 15, 1.1), (1.6, -3.5, 30, 1.25), (2.1, -3.35, 40, .7)):
        put(site.things, pumpkin, (x, 0, z), turn, size)


def eye_mask(p, colour, trim):
    """Before the eyes of an onlooker."""
    for x in (-.062, .062):
        p.ring(Look(colour, .5, glow=.15, even=True), .05, .026, (x, .143, .168), (90, 0, 0), 12, 5)
        p.plate(flat(trim), [(-.02, 0), (.02, 0), (.05 * np.sign(x), .09)], .012, (x * 1.8, .17, .15), (0, 0, 0))
    p.ball(flat(trim), .02, (0, .165, .19), 1, 6, 4)


@model
def eye_mask_violet(p):
    eye_mask(p, '8a55d8', 'ffd05a')


@model
def eye_mask_orange(p):
    eye_mask(p, 'ff8a3c', '40c0b0')


# ---------------------------------------------------------------- midsummer

def leafy(p, a, b, sag, flowers=(CREAM, SUN, PINK)):
    points = sagging(a, b, sag, round(np.linalg.norm(np.subtract(b, a)) / .16))
    for i, at in enumerate(points):
        p.ball(flat(('5fae5f', '7cc576', '4c9a58')[i % 3]), .1, at, .8, 5, 3)
        if i % 4 == 2:
            p.ball(flat(flowers[i // 4 % 3]), .065, at + (.02, -.03, .08), 1, 5, 3)


def paper_sun(p):
    """It doesn't leave, on either side."""
    for i in range(14):
        p.plate(light(('ffc84a', 'ffb03c')[i % 2], .6), [(-.1, .5), (.1, .5), (0, .82 - .1 * (i % 2))], .05, (0, 0, -.025), (0, 0, i * 360 / 14))
    p.plate(light('ffdf70', .7), disc(.56, around=28), .1, (0, 0, -.05))
    for z, turn in ((.056, 0), (-.056, 180)):
        for x in (-.17, .17):
            p.sheet(flat(INK), disc(.05, x, .06, 10, 1.3), (0, 0, z), (0, turn, 0))
            p.sheet(flat(CORAL), disc(.07, x * 1.75, -.1, 10, .7), (0, 0, z), (0, turn, 0))
        p.sheet(flat(INK), [(-.16, -.1), (0, -.2), (.16, -.1), (.09, -.24), (-.09, -.24)], (0, 0, z), (0, turn, 0))


def flower_tub(p):
    p.lathe(flat('f7efe0'), [(.2, 0), (.28, .34), (.28, .34), (0, .34)], (0, 0, 0), around=12)
    for i in range(13):
        a, r = i * 2.4, .06 * np.sqrt(i)
        at = (r * np.sin(a), .42 + .16 * (1 - r * 3), r * np.cos(a))
        p.ball(flat('5fae5f'), .1, np.subtract(at, (0, .07, 0)), 1, 6, 4)
        p.ball(flat((PINK, SUN, CREAM, CORAL)[i % 4]), .065, np.add(at, (0, .05, 0)), .8, 6, 4)


@place
def disco_midsummer(site):
    pole = np.array((2, 0, -3.3))
    site.things.rod(flat('f7efe0'), pole, pole + (0, 3.5, 0), .055, around=8)
    site.things.lathe(flat('5fae5f'), [(.3, 0), (.22, .2), (0, .2)], pole, around=12)
    for i in range(12):
        site.air.ring(flat('5fae5f'), .062, .02, pole + (0, .35 + i * .24, 0), (0, i * 40, 14), 8, 4)
    site.air.rod(flat('5fae5f'), pole + (-.85, 2.75, 0), pole + (.85, 2.75, 0), .05, around=6)
    for x in (-.62, .62):
        ring_at = pole + (x, 2.4, 0)
        for i in range(14):
            a = i * np.pi / 7
            site.air.ball(flat(('5fae5f', '7cc576', CREAM, '4c9a58', SUN, '7cc576', PINK)[i % 7]), .07, ring_at + (.26 * np.sin(a), .26 * np.cos(a), 0), 1, 6, 4)
    for i, colour in enumerate((CORAL, SUN, SKY, PINK, MINT, VIOLET)):
        a = i * np.pi / 3
        site.air.rod(light(colour, .2), pole + (0, 3.45, 0), pole + (.62 * np.cos(a), .9 + .2 * (i % 2), .45 + .35 * np.sin(a)), .012, .02, around=4, caps='')
    leafy(site.left, (LEFT + .2, 3.05, 3.8), (LEFT + .2, 3.05, -3.8), .35)
    leafy(site.back, (LEFT + .2, 3.05, BACK + .25), (.9, 3.05, BACK + .25), .35)
    leafy(site.back, (2.9, 3, BACK + .25), (5.6, 3, BACK + .25), .2)
    on_string(site.left, paper_sun, -5, 1.6, 2.3, turn=65)
    for x, z in ((-5.25, 3.5), (5.3, 3.5), (5.35, 1.9), (5.35, -.95)):
        put(site.things, flower_tub, (x, 0, z), x * 40, 1.15)


def wreath(p, flowers):
    for i in range(16):
        a = i * np.pi / 8
        at = (.182 * np.sin(a), .268 + .012 * np.cos(a * 3), .192 * np.cos(a) - .012)
        p.ball(flat(('5fae5f', '7cc576')[i % 2]) if i % 2 else flat(flowers[i // 2 % len(flowers)]), .034 if i % 2 else .042, at, .9, 6, 4)


@model
def wreath_white(p):
    wreath(p, (CREAM, SUN, CREAM, PINK))


@model
def wreath_pink(p):
    wreath(p, (PINK, CORAL, CREAM))


# ---------------------------------------------------------------- velvet

def chandelier(p):
    p.rod(flat(GOLD), (0, 1.2, 0), (0, 0, 0), .02, around=5)
    p.lathe(flat(GOLD), [(.04, -.1), (.12, .02), (.05, .2), (.1, .3), (.03, .5)], (0, 0, 0), around=10)
    for radius, y, count in ((.78, 0, 10), (.46, .34, 6)):
        p.ring(flat(GOLD), radius, .028, (0, y, 0), around=24, sides=5)
        for i in range(count):
            a = i * 2 * np.pi / count
            x, z = radius * np.sin(a), radius * np.cos(a)
            p.rod(flat(GOLD), (0, y + .04, 0), (x, y, z), .012, around=4, caps='')
            p.lathe(flat(CREAM), [(.024, 0), (.024, .13), (0, .13)], (x, y + .02, z), around=6)
            p.ball(light('ffd27a'), .032, (x, y + .19, z), 1.6, 6, 4)
            p.ball(light('f3ecff', .5), .032, (x * .98, y - .09, z * .98), 1.4, 5, 3)
            b = a + np.pi / count
            p.ball(light('f3ecff', .5), .026, (radius * np.sin(b), y - .07, radius * np.cos(b)), 1.5, 5, 3)


@place
def disco_velvet(site):
    put(site.air, chandelier, (-1.1, 2.62, .5))
    for x, wide, high in ((-5.35, .7, 3.55), (2.05, 1.5, 3.05)):
        put(site.back, drape, (x, 0, BACK + .02), 0, 1, wide, high, '9c1f35')
        site.back.box(flat(GOLD), (wide + .1, .05, .06), (x, high, BACK + .15), 0)
        site.back.rod(flat(GOLD), (x - wide / 2, 1.25, BACK + .16), (x + wide / 2, 1.25, BACK + .16), .03, around=5)
    for z, wide in ((-3.62, .7), (3.62, .7)):
        put(site.left, drape, (LEFT + .02, 0, z), 90, 1, wide, 3.55, '9c1f35')
        site.left.box(flat(GOLD), (.06, .05, wide + .1), (LEFT + .15, 3.56, z), 0)
        site.left.rod(flat(GOLD), (LEFT + .16, 1.25, z - wide / 2), (LEFT + .16, 1.25, z + wide / 2), .03, around=5)
    rope(site.things, [(-4.9, 3.8), (-3.5, 3.8), (-2.1, 3.8)], 'a8243c')
    rope(site.things, [(5.55, 3.7), (5.55, 2.4), (5.55, 1.1), (5.55, -.2)], 'a8243c')


@model
def top_hat(p):
    p.lathe(Look('33294a', .4, even=True), [(0, -.005), (.21, 0), (.21, .015), (.125, .02), (.12, .22), (.13, .235), (0, .235)], (0, CROWN - .015, -.01), (-6, 0, -5), 14)
    p.lathe(flat('c8404a'), [(.128, .025), (.126, .065)], (0, CROWN - .015, -.01), (-6, 0, -5), 14)


@model
def tiara(p):
    for i in range(9):
        a = np.radians(-64 + i * 16)
        at = np.array((.172 * np.sin(a), .28, .185 * np.cos(a) - .02))
        tall = .095 - abs(i - 4) * .014
        p.rod(flat(GOLD), at, at + (0, tall, 0), .016, .004, around=4)
        p.ball(light('ffe9b8', .4), .018, at + (0, tall, 0), 1, 5, 3)
