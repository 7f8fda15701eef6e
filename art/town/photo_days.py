"""What The Slow Shutter puts up for its photo days, and what onlookers wear on their heads there. The scene is `depot` in
photo_studio.py. Each day has one backdrop in the middle, 2.8 m wide, before which somebody poses at (1.5, 0, -2.3)."""
import numpy as np
from building_site import FLAT, flat, model, place, put, tiles
from discos import CROWN, flower_tub, leafy, on_string
from forms import Look, curve, disc, rectangle
from kit import GOLD, NIGHT, set_back
from looks import CORAL, CREAM, INK, MINT, PINK, SKY, SUN, TEAL, VIOLET, WHITE, WOOD, cloth, gloss, light

MIDDLE = 1.35, 0, -3.95
TRUSS = -2.9   # its z; what hangs there is before the wall, and never before a face
BRIGHT = CORAL, SUN, TEAL, PINK, SKY, VIOLET


@model
def photo_day_sign(p):
    """On it stands the day's name. It is fixed on top of the truss."""
    p.box(flat(GOLD), (5.06, .74, .05), (0, 0, .015), .02, without='back')
    p.box(flat(NIGHT), (4.92, .6, .05), (0, 0, .018), 0, without='back')
    p.box(flat(WOOD), (5.06, .74, .02), (0, 0, -.02), 0, without='front')
    for x in (-2.2, 2.2):
        p.box(flat(INK), (.07, .5, .03), (x, -.45, -.01), 0, without='top')


def framed(p, colour, behind):
    """A backdrop whose front is at z = .088."""
    p.box(WOOD, (2.8, 2.7, .05), (0, 1.4, .06), .01)
    set_back(p, 2.8, 2.75, behind, .035)
    p.sheet(flat(colour), rectangle(2.7, 2.6), (0, 1.4, .088))


def show(p, colour, outline, layer):
    """On a backdrop; higher layers lie before lower ones."""
    p.sheet(colour if isinstance(colour, Look) else flat(colour), outline, (0, 0, .088 + .004 * layer))


# ---------------------------------------------------------------- a day without a look of its own

def seaside(p):
    """Painted by somebody who had been told about the sea."""
    p.box(WOOD, (2.8, 2.7, .05), (0, 1.4, .06), .01)
    set_back(p, 2.8, 2.75, 'SEA BELOW', .035)
    for y, high, colour in ((2.05, 1.3, '9fdcf0'), (1.12, .56, '3fa9c9'), (.62, .44, '62c4d4'), (.22, .36, 'f5dc9a')):
        p.sheet(flat(colour), rectangle(2.7, high), (0, y, .088))
    p.sheet(flat(SUN), disc(.27, .85, 2.2, 16), (0, 0, .091))
    for x, y in ((-.2, 2.35), (.1, 2.05)):
        p.sheet(flat('ffffff'), curve([(-.33, 0), (-.2, .15), (.05, .2), (.3, .12), (.38, 0)], 3), (x, y, .092))
    for x, y in ((-.7, 1.15), (.1, .95), (.75, 1.2), (-.3, .7), (.6, .65)):
        p.sheet(flat('e3f6fb'), [(-.2, 0), (0, -.03), (.2, 0), (0, .045)], (x, y, .091))
    for i in range(4):
        p.sheet(flat((CORAL, 'f3ebdf')[i % 2]), [(-.17 + i * .015, 0), (.17 - i * .015, 0), (.155 - i * .015, .26), (-.155 + i * .015, .26)], (-.95, 1.3 + i * .26, .094))
    p.sheet(flat(INK), [(-.16, 0), (.16, 0), (0, .24)], (-.95, 2.34, .095))
    p.sheet(flat('f3ddA0'.lower()), curve([(-1.4, 0), (1.4, 0), (1.5, .9), (.5, 1.5), (-.6, 1.35), (-1.5, .9)], 4), (0, .008, .1), (90, 0, 0))


def deck_chair(p):
    for x in (-.27, .27):
        p.rod(WOOD, (x, .02, .42), (x, .95, -.42), .02, around=5, caps='ab')
        p.rod(WOOD, (x, .02, -.42), (x, .5, .34), .02, around=5, caps='ab')
    for i in range(5):
        p.box(cloth((CORAL, CREAM.colour)[i % 2]), (.1, 1.02, .015), (i * .1 - .2, .58, -.06), 0, (-41, 0, 0))


def umbrella(p, colours):
    """Open, and as tall as somebody who stands under it."""
    p.rod(WHITE, (0, 0, 0), (.12, 2.05, 0), .022, around=6)
    for i in range(8):
        a, b = i * np.pi / 4, (i + 1) * np.pi / 4
        rim = [(.12 + 1.0 * np.sin(t), 1.8, 1.0 * np.cos(t)) for t in (a, b)]
        top = (.12, 2.2, 0)
        n = np.array((np.sin((a + b) / 2), 1.6, np.cos((a + b) / 2))) / 1.89
        p.add(flat(colours[i % len(colours)]), [rim[0], rim[1], top] * 2, [n] * 3 + [-n] * 3, [(0, 1, 2), (3, 5, 4)])


@place
def photo_seaside(site):
    put(site.air, seaside, MIDDLE)
    put(site.things, deck_chair, (.85, 0, -3.1), 24)
    put(site.things, umbrella, (2.2, 0, -3.2), 0, 1, (SUN, 'f3ebdf'))


# ---------------------------------------------------------------- Button Festival

def button(p, colour, radius):
    """It looks along +z and -z."""
    thick = radius * .2
    p.lathe(gloss(colour), [(0, -thick), (radius * .9, -thick), (radius, 0), (radius * .9, thick), (radius * .72, thick), (radius * .66, thick * .5), (0, thick * .5)], (0, 0, 0), (90, 0, 0), 20)
    for x in (-1, 1):
        for y in (-1, 1):
            for z, turn in ((thick * .52 + .002, 0), (-thick - .002, 180)):
                p.sheet(flat(INK), disc(radius * .11, x * radius * .22, y * radius * .22, 8), (0, 0, z), (0, turn, 0))


def lying_button(p, colour, radius, around=16):
    high = radius * .36
    p.lathe(gloss(colour), [(radius, 0), (radius, high), (radius * .74, high), (radius * .68, high * .8), (0, high * .8)], (0, 0, 0), around=around)
    for x in (-1, 1):
        for z in (-1, 1):
            p.sheet(flat(INK), disc(radius * .12, x * radius * .24, z * radius * .24, 6), (0, high * .8 + .002, 0), FLAT)


def cardigan(p):
    """The largest one in town. It has never been closed."""
    framed(p, 'f5dfb8', 'FOUR HOLES')
    show(p, 'd86a58', [(-1.3, .12), (1.3, .12), (1.3, 1.9), (.95, 2.62), (.5, 2.68), (0, 1.75), (-.5, 2.68), (-.95, 2.62), (-1.3, 1.9)], 1)
    for i in range(22):   # the stitches
        for y in (.6, .95, 1.3, 1.65):
            x = (i - 10.5) * .115
            show(p, 'c5584a', [(x - .04, y), (x, y - .06), (x + .04, y), (x, y - .025)], 2)
    for side in (-1, 1):
        show(p, 'f7efe0', np.array([(0, 1.62), (.5, 2.56), (.5, 2.7), (.4, 2.7), (0, 1.95)])[::side] * (side, 1), 3)
    show(p, 'f7efe0', rectangle(.4, 1.6, 0, .92), 3)
    show(p, 'b94d40', rectangle(2.6, .22, 0, .23), 2)
    for i, colour in enumerate((TEAL, SUN, SKY, VIOLET)):
        put(p, button, (0, .34 + i * .4, .13), 0, 1, colour, .15)


@place
def photo_buttons(site):
    put(site.air, cardigan, MIDDLE)
    for i, x in enumerate((-2.5, -1.9, -1.2, -.55, 2.95, 3.6, 4.3, 5, 5.6)):
        on_string(site.air, button, x, TRUSS, (2.75, 2.35, 2.85, 2.5)[i % 4], BRIGHT[i % 6], (.22, .3, .18, .26)[i % 4], turn=(-1) ** i * 14)
    chance = np.random.default_rng(11)
    for x, z, many in ((.15, -3.25, 7), (2.75, -3.1, 9), (-3.4, 3.3, 6)):   # sorted, so far
        for i in range(many):
            put(site.things, lying_button, (x + chance.uniform(-.03, .03), i * .082, z + chance.uniform(-.03, .03)), i * 40, 1, BRIGHT[(i + many) % 6], .22)
    for i in range(50):   # the rest
        put(site.air, lying_button, (chance.uniform(-3.3, 5.6), .002, chance.uniform(-1.3, 3.8)), i * 40, chance.uniform(.8, 1.3), BRIGHT[i % 6], .07, 8)


def button_hat(p, colour):
    put(p, button, (0, CROWN + .03, -.01), (-84, 0, 6), 1, colour, .19)


@model
def button_hat_teal(p):
    button_hat(p, TEAL)


@model
def button_hat_yellow(p):
    button_hat(p, SUN)


# ---------------------------------------------------------------- Cape Census

def cape(p, colour, lining):
    """On its hanger; the hook is at the origin."""
    p.rod(flat(INK), (0, 0, 0), (0, -.12, 0), .01, around=4, caps='')
    outline = [(-.1, -.1), (-.26, -.2), (-.5, -1.05), (-.34, -1.12), (-.17, -1.04), (0, -1.13), (.17, -1.04), (.34, -1.12), (.5, -1.05), (.26, -.2), (.1, -.1)]
    p.plate(cloth(colour), outline, .05, (0, 0, 0), edge=.012)
    for z, turn in ((.028, 0), (-.028, 180)):
        p.sheet(flat(lining), [(-.1, -.12), (0, -.3), (.1, -.12)], (0, 0, z), (0, turn, 0))
        p.sheet(flat(GOLD), disc(.035, 0, -.3, 8), (0, 0, z * 1.1), (0, turn, 0))
    p.box(flat(CREAM), (.16, .1, .012), (.3, -.95, .04), 0, (0, 0, 8))


def census(p):
    """Every cape is a stroke. The fifth one lies down."""
    framed(p, '3f6a5c', 'COUNT ME TOO')
    chalk = 'e8efe6'
    for row in range(5):
        for group in range(4 if row < 4 else 2):
            x, y = -1.05 + group * .42, 2.3 - row * .42
            for i in range(4):
                show(p, chalk, rectangle(.022, .24, x + i * .07, y), 1)
            show(p, chalk, [(x - .05, y - .09), (x - .03, y - .11), (x + .27, y + .09), (x + .25, y + .11)], 1)
    show(p, 'd9534a', [(.72, 2.2), (.92, 2.2), (1.2, .75), (1, .82), (.82, .72), (.64, .82), (.46, .75)], 1)
    show(p, chalk, disc(.13, .82, 2.36, 14), 1)
    for x, y in ((.62, .5), (.82, .5), (1.02, .5)):
        show(p, SUN, disc(.05, x, y, 5), 1)


@place
def photo_capes(site):
    put(site.air, census, MIDDLE)
    pairs = (CORAL, SUN), ('3f6fc4', CREAM.colour), (VIOLET, MINT), (TEAL, PINK), ('c8404a', '2b2748'), (SUN, CORAL)
    for i, x in enumerate((-2.6, -1.9, -1.2, -.5, 3.1, 3.85, 4.6, 5.35)):
        on_string(site.air, cape, x, TRUSS + .1 * (i % 2), 3.35, *pairs[i % 6], turn=(-1) ** i * 16)
    put(site.things, 'tailors_dummy', (-3.4, 0, 3.35), 40)   # one came without anybody in it
    put(site.things, cape, (-3.48, 1.5, 3.26), 40, 1.05, *pairs[1])


def shoulder_cape(p, colour, lining):
    """Hangs from an onlooker's neck."""
    turns = np.radians(np.linspace(62, 298, 15))
    rings = ((.085, .05), (.15, -.03), (.235, -.14), (.27, -.4), (.32, -.66))
    points, normals = [], []
    for r, y in rings:
        for i, a in enumerate(turns):
            wave = 1 + .06 * (-1) ** i * (r > .25)
            points.append((r * np.sin(a) * wave, y, r * np.cos(a) * wave - .01))
            normals.append((np.sin(a), .35, np.cos(a)))
    k = len(turns)
    faces = [t for j in range(len(rings) - 1) for i in range(k - 1) for t in ((j * k + i, j * k + k + i, j * k + k + i + 1), (j * k + i, j * k + k + i + 1, j * k + i + 1))]
    points, normals = np.array(points), np.array(normals)
    p.add(cloth(colour), points, normals, faces)
    p.add(cloth(lining), points * (.97, 1, .97), -normals, [f[::-1] for f in faces])


@model
def cape_red(p):
    shoulder_cape(p, 'd9534a', SUN)


@model
def cape_blue(p):
    shoulder_cape(p, '3f6fc4', CREAM.colour)


# ---------------------------------------------------------------- Rain Gala

def storm(p):
    framed(p, '7f93b8', 'STILL DRY')
    show(p, '6a7da6', rectangle(2.7, 1, 0, .6), 1)
    for x, y, size in ((-.75, 2.2, 1), (.35, 2.4, 1.2), (.95, 1.95, .8)):
        show(p, 'dfe6f2', curve([(x - .5 * size, y - .12), (x - .3 * size, y + .14), (x, y + .24 * size), (x + .32 * size, y + .12), (x + .5 * size, y - .12)], 3), 2)
    chance = np.random.default_rng(2)
    for _ in range(34):
        x, y = chance.uniform(-1.2, 1.2), chance.uniform(.3, 1.7)
        show(p, 'cfe0f5', [(x, y), (x + .02, y), (x + .07, y + .2), (x + .05, y + .2)], 3)
    show(p, SUN, [(.1, 2.05), (.34, 2.05), (.2, 1.62), (.36, 1.62), (0, .98), (.1, 1.42), (-.06, 1.42)], 4)


def boots(p, colour):
    for x in (-.09, .09):
        p.lathe(gloss(colour), [(.07, .04), (.065, .3), (.075, .34), (.06, .34), (.05, .2)], (x, 0, 0), around=10)
        p.ball(gloss(colour), .075, (x, .05, .08), .75, 8, 5, deep=1.5)


@place
def photo_rain(site):
    put(site.air, storm, MIDDLE)
    colours = (CORAL, 'f3ebdf'), (TEAL, MINT), (SUN, CREAM.colour), (VIOLET, PINK), (SKY, 'f3ebdf')
    for i, (x, y) in enumerate(((-2.4, 2.5), (-1.3, 2.75), (-.4, 2.35), (3.3, 2.6), (4.3, 2.85), (5.2, 2.45))):
        site.air.rod(flat(WHITE), (x, 3.6, TRUSS), (x, y, TRUSS), .005, around=3, caps='')
        put(site.air, umbrella, (x - .07, y - 1.32, TRUSS), i * 25, .62, colours[i % 5])
    put(site.things, umbrella, (.35, 0, -3.15), -20, 1, colours[0])
    put(site.things, umbrella, (2.55, 0, -3.2), 30, 1, colours[2])
    for x, z, size in ((-1.9, -.6, .8), (.9, -.2, 1), (3.2, .9, .9), (.6, 2.9, 1.15), (-2.9, 3.3, .7), (4.4, 3.4, .8)):   # it rains indoors, too
        line = curve([(-.6, 0), (-.3, .28), (.2, .2), (.65, .05), (.35, -.25), (-.2, -.2)], 4) * size
        site.air.sheet(flat('8fc4ea', .15), line, (x, .01, z), FLAT)
        site.air.sheet(flat('d4ebfa', .15), line * .45 + (.1 * size, .03), (x, .013, z), FLAT)
    for i, (x, z) in enumerate(((-3.5, 2.2), (-3.45, 2.65), (-3.5, 3.1))):
        put(site.things, boots, (x, 0, z), 80, 1, (SUN, CORAL, TEAL)[i])


def rain_hat(p, colour):
    """On top of the hair, whatever the hair is like."""
    p.lathe(Look(colour, .35, glow=.1, even=True), [(.25, -.05), (.17, .012), (.15, .05), (.13, .13), (.07, .17), (0, .18)], (0, CROWN - .02, -.02), (-8, 0, 0), 14)
    p.lathe(Look(colour, .35, even=True).dark(.8), [(.14, .008), (.25, -.052)], (0, CROWN - .02, -.02), (-8, 0, 0), 14)


@model
def rain_hat_yellow(p):
    rain_hat(p, SUN)


@model
def rain_hat_teal(p):
    rain_hat(p, TEAL)


# ---------------------------------------------------------------- Sock Summit

SOCK = curve([(-.1, 0), (-.1, -.36), (-.13, -.55), (-.02, -.66), (.2, -.66), (.3, -.58), (.26, -.48), (.1, -.42), (.09, -.3), (.09, 0)], 2)


def sock(p, colour, stripes):
    """Hangs from its upper edge, with the toe at +x."""
    p.plate(cloth(colour), SOCK, .05, (0, 0, 0), edge=.015)
    for z, turn in ((.027, 0), (-.027, 180)):
        side = 1 if z > 0 else -1
        for y in (-.04, -.15, -.26):
            p.sheet(flat(stripes), rectangle(.17, .05, -.005 * side, y), (0, 0, z), (0, turn, 0))
        p.sheet(flat(stripes), np.array([(.18, -.64), (.27, -.6), (.28, -.53), (.2, -.48)])[::side] * (side, 1), (0, 0, z), (0, turn, 0))


def sock_heap(p, pairs):
    """Nobody's."""
    p.lathe(cloth(VIOLET), [(.5, 0), (.36, .22), (.17, .37), (0, .42)], (0, 0, 0), around=14)
    for ring, (radius, high, slope, many) in enumerate(((.3, .25, 38, 9), (.14, .4, 42, 7), (0, .47, 24, 4))):
        for i in range(many):
            a = (i + .37 * ring) * 2 * np.pi / many
            at = radius * np.sin(a), high + .012 * (i % 3), radius * np.cos(a)
            put(p, sock, at, (slope - 90, np.degrees(a) + (-1) ** i * 24, 0), .62, *pairs[(i * 2 + ring) % 7])


def missing_one(p):
    """On the left the sock, on the right where it should be."""
    framed(p, 'bfe6d8', 'ONLY ONE')
    whole = SOCK * 3 + (-.72, 2.4)
    show(p, CORAL, whole, 1)
    for y in (2.3, 1.97, 1.64):
        show(p, 'f7efe0', rectangle(.55, .15, -.735, y), 2)
    other = SOCK * 3 + (.55, 2.4)
    around = np.concatenate([other, other[:1]])
    for i, (a, b) in enumerate(zip(around, around[1:])):
        long = np.linalg.norm(b - a)
        for t in np.arange(.06, long, .17):
            at, way = a + (b - a) * t / long, (b - a) / long * .05
            side = np.array([-way[1], way[0]]) * .35
            show(p, INK, [at - way - side, at + way - side, at + way + side, at - way + side], 1)
    mark = curve([(-.16, .1), (0, .27), (.17, .12), (.02, -.06), (.02, -.17)], 5, closed=False)
    p.strokes(flat(INK), [mark], (.53, 1.55, .095), .06)
    show(p, INK, disc(.045, .55, 1.26, 8), 2)


@place
def photo_socks(site):
    put(site.air, missing_one, MIDDLE)
    pairs = (CORAL, 'f3ebdf'), (TEAL, SUN), (VIOLET, PINK), (SKY, 'f3ebdf'), (SUN, CORAL), (PINK, TEAL), (MINT, VIOLET)
    for z, y, low, high, first in ((TRUSS, 3.3, -2.9, 0, 0), (TRUSS, 3.3, 2.85, 5.9, 3), (-3.5, 2.75, 2.95, 5.9, 1)):
        site.air.rod(flat(WHITE), (low, y, z), (high, y, z), .01, around=4, caps='')
        for i, x in enumerate(np.arange(low + .25, high - .1, .42)):
            put(site.air, sock, (x, y, z), (0, (-1) ** i * 8, (-1) ** i * 4), .9, *pairs[(i * 3 + first) % 7])
    for i, (x, z, size) in enumerate(((.2, -3.2, 1), (2.75, -3.15, 1.15), (-3.4, 3.2, 1))):
        put(site.things, sock_heap, (x, 0, z), i * 70, size, pairs)


def sock_cap(p, colour, stripes):
    """A sock that has given up looking."""
    line = [(0, 0, 0), (.01, .1, -.02), (.05, .19, -.05), (.12, .22, -.09), (.19, .17, -.12), (.22, .07, -.13)]
    for i, (a, b) in enumerate(zip(line, line[1:])):
        thick = (.165, .14, .1, .08, .065, .05)
        p.rod(cloth((colour, stripes)[i % 2]), np.add(a, (0, CROWN - .03, -.01)), np.add(b, (0, CROWN - .03, -.01)), thick[i], thick[i + 1], around=12, caps='b')
    p.ring(cloth(stripes), .165, .03, (0, CROWN - .03, -.01), around=14, sides=5)
    p.ball(cloth(stripes), .055, np.add(line[-1], (0, CROWN - .05, -.01)), 1, 8, 5)


@model
def sock_cap_coral(p):
    sock_cap(p, CORAL, 'f3ebdf')


@model
def sock_cap_teal(p):
    sock_cap(p, TEAL, SUN)


# ---------------------------------------------------------------- Garden Hem

def hedge(p):
    framed(p, 'a8dcf0', 'MIND THE BEES')
    show(p, 'f7f1e8', curve([(-.9, 2.2), (-.7, 2.4), (-.4, 2.42), (-.15, 2.2)], 3), 1)
    show(p, '7cc576', [(-1.35, .1), (1.35, .1), *[(x, 1.15 + .22 * np.cos(x * 2.1)) for x in np.linspace(1.35, -1.35, 14)]], 1)
    chance = np.random.default_rng(6)
    for i in range(46):
        show(p, (PINK, SUN, 'f7f1e8', CORAL)[i % 4], disc(.05 + .015 * (i % 3), chance.uniform(-1.25, 1.25), chance.uniform(.2, .95), 7), 2)
    for x, y in ((.55, 1.9), (.95, 2.2), (.2, 2.25)):
        show(p, SUN, disc(.07, x, y, 10, .75), 2)
        show(p, INK, rectangle(.022, .1, x, y), 3)
        show(p, 'ffffff', disc(.05, x - .01, y + .075, 8, 1.2), 2)


def watering_can(p):
    p.lathe(gloss(CORAL), [(.15, 0), (.17, .02), (.15, .3), (.12, .33)], (0, 0, 0), around=14)
    p.rod(gloss(CORAL), (.12, .08, 0), (.42, .36, 0), .03, .022, around=7)
    p.rod(gloss(CORAL), (.42, .36, 0), (.47, .41, 0), .03, .07, around=9)
    p.ring(gloss(CORAL), .13, .018, (-.13, .22, 0), (90, 0, 0), 12, 5)


@place
def photo_garden(site):
    put(site.air, hedge, MIDDLE)
    lawn = lambda i, j: ('6fbf6a', '7cc976')[i % 2]   # mown in stripes, and measured
    for wide, deep, at in ((2.7, 2.1, (1.45, .012, -2.75)), (2.4, 1.5, (2.3, .012, 2.75))):
        tiles(site.air, lawn, wide, deep, (.3, deep), at)
        x, z = at[0], at[2] + deep / 2 + .07
        site.air.sheet(flat(SUN), rectangle(wide + .5, .1), (x, .012, z), FLAT)
        for i in range(round(wide / .1)):
            site.air.sheet(flat(INK), rectangle(.014, .03 if i % 5 else .07), (x - wide / 2 + i * .1, .015, z), FLAT)
        site.air.lathe(gloss(CORAL), [(.1, 0), (.1, .07), (0, .07)], (x + wide / 2 + .3, .01, z), around=14)
    for low, high in ((-2.9, .05), (2.8, 5.9)):
        leafy(site.air, (low, 3.5, TRUSS), (high, 3.5, TRUSS), .4)
    for x, z, size in ((.2, -3.3, .9), (2.75, -3.25, .9), (-3.45, 2.6, 1), (-3.45, 3.5, 1.1)):
        put(site.things, flower_tub, (x, 0, z), x * 40, size)
    put(site.things, watering_can, (1.5, .01, 2.3), -30, 1.1)


# ---------------------------------------------------------------- Prism Parade

RAINBOW = 'e8505a', 'f59a4a', 'f6cf4f', '5fbf7a', '4f9fe0', '8a63d8'


def bent_light(p):
    """White comes in, and all the others go out."""
    framed(p, NIGHT, 'ALL INSIDE')
    show(p, light('fffaf0', .6), [(-1.35, 1.02), (-1.35, .94), (-.35, 1.42), (-.35, 1.5)], 1)
    for i, colour in enumerate(RAINBOW):
        a, b = 1.72 - i * .1, 1.62 - i * .1
        show(p, light(colour, .6), [(.2, b * .5 + .72), (1.35, 2.5 - (i + 1) * .3), (1.35, 2.5 - i * .3), (.2, a * .5 + .72)], 1)
    show(p, 'c9dcf5', [(-.75, .75), (.75, .75), (0, 2.1)], 2)
    show(p, '8fb4e6', [(-.52, .88), (.52, .88), (0, 1.82)], 3)
    show(p, 'e8f2ff', [(-.52, .88), (-.36, .88), (0, 1.6), (0, 1.82)], 4)


def glass(p, colour):
    """A prism on its string."""
    p.lathe(light(colour, .5), [(0, -.2), (.13, 0), (0, .2)], (0, -.2, 0), around=3)


@place
def photo_prism(site):
    put(site.air, bent_light, MIDDLE)
    for i, colour in enumerate(RAINBOW):   # the light goes on over the floor
        a, b = .25 + i * .42, .25 + (i + 1) * .42
        line = curve([(a, -3.6), (a - .1, -1.6), (a - .9 + i * .05, .6), (a - 1.7 + i * .1, 3.9)], 5, closed=False)
        other = curve([(b, -3.6), (b - .1, -1.6), (b - .9 + (i + 1) * .05, .6), (b - 1.7 + (i + 1) * .1, 3.9)], 5, closed=False)
        site.air.sheet(flat(colour), np.concatenate([line, other[::-1]]) * (1, -1), (0, .01, 0), FLAT)
    for i, x in enumerate(np.r_[np.arange(-2.7, .1, .45), np.arange(2.95, 5.9, .45)]):
        on_string(site.air, glass, x, TRUSS, 2.75 + .28 * (i * 2 % 3), RAINBOW[i % 6], turn=i * 25)


def rainbow_glasses(p, left, right):
    """Before the eyes of an onlooker."""
    for x, colour in ((-.062, left), (.062, right)):
        p.sheet(light(colour, .5), disc(.052, 0, 0, 12), (x, .143, .182))
        p.ring(flat('f7f1e8'), .052, .012, (x, .143, .18), (90, 0, 0), 12, 5)
    p.rod(flat('f7f1e8'), (-.02, .15, .185), (.02, .15, .185), .008, around=4)


@model
def rainbow_glasses_warm(p):
    rainbow_glasses(p, RAINBOW[0], RAINBOW[2])


@model
def rainbow_glasses_cool(p):
    rainbow_glasses(p, RAINBOW[4], RAINBOW[3])
