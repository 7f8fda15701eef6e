"""What several places are furnished with. Each stands on its origin and looks along +z."""
import numpy as np
from building_site import FLAT, flat, model, put
from forms import Look, curve, disc, rectangle
from looks import CHROME, CORAL, COVERS, CREAM, DARK_WOOD, INK, METAL, MINT, PALE, PINK, SKY, SUN, TEAL, VIOLET, WHITE, WOOD, cloth, gloss, light
from measures import COUNTER, SEAT
from signs import text

GOLD, RED, NIGHT = gloss('f0bb4a'), 'c8404a', '2b2748'
PARTY = CORAL, SUN, TEAL, PINK, SKY, VIOLET


def star(radius, x=0, y=0, points=5):
    a = np.arange(2 * points) * np.pi / points
    r = np.where(np.arange(2 * points) % 2, .45, 1) * radius
    return np.stack([x + r * np.sin(a), y + r * np.cos(a)], 1)


def heart(size):
    return curve([(0, -1), (.75, -.2), (1, .45), (.55, .9), (0, .5), (-.55, .9), (-1, .45), (-.75, -.2)], 2) * size


def board(p, words, high, back, ink, wide):
    """A sign, with its middle at the origin."""
    p.box(back, (wide, high * 1.9, .05), (0, 0, 0), .02)
    text(p, ink, words, (0, 0, .028), high)


def set_back(p, wide, high, words, z=0, ink=INK):
    """What one sees of a set from behind: its struts, and a word from whoever built it."""
    for x in (-wide / 2 + .12, 0, wide / 2 - .12):
        p.box(WOOD, (.1, high - .1, .05), (x, high / 2, z - .025), 0, without='front bottom')
    for y in (.2, high - .25):
        p.box(PALE, (wide - .1, .1, .04), (0, y, z - .07), 0, without='front')
    text(p, flat(ink), words, (0, high * .55, z - .055), .24, (0, 180, 0))


def sagging(a, b, sag, count):
    t = np.linspace(0, 1, count)[:, None]
    return np.array(a) * (1 - t) + np.array(b) * t - (0, sag, 0) * (4 * t * (1 - t))


def wire(p, points):
    for a, b in zip(points, points[1:]):
        p.rod(flat(INK), a, b, .007, around=3, caps='')


def bunting(p, a, b, sag=.3, colours=PARTY):
    points = sagging(a, b, sag, round(np.linalg.norm(np.subtract(b, a)) / .32))
    wire(p, points)
    for i, (u, v) in enumerate(zip(points, points[1:])):
        corners = [u * .92 + v * .08, u * .08 + v * .92, (u + v) / 2 - (0, .27, 0)]
        p.add(Look(colours[i % len(colours)], .8, glow=.3), corners * 2, [(0, 1, 0)] * 6, [(0, 1, 2), (3, 5, 4)])


def bulbs(p, a, b, sag=.3, colours=('ffe2a0',)):
    points = sagging(a, b, sag, round(np.linalg.norm(np.subtract(b, a)) / .45))
    wire(p, points)
    for i, at in enumerate(points[1:-1]):
        p.ball(light(colours[i % len(colours)]), .05, at - (0, .05, 0), 1.1, 6, 3)


def balloons(p, colours=PARTY[:4]):
    p.box(GOLD, (.1, .08, .1), (0, .04, 0), 0, without='bottom')
    for i, colour in enumerate(colours):
        top = (.2 * np.sin(i * 2.1), 1.75 + .2 * (i % 3), .2 * np.cos(i * 2.1))
        p.rod(flat(WHITE), (0, .08, 0), top, .005, around=3, caps='')
        p.ball(flat(colour, .3), .17, top, 1.2, 10, 6)


def rope(p, points, colour=RED):
    """Posts at (x, z), and velvet between them."""
    for x, z in points:
        p.lathe(flat(GOLD), [(.13, 0), (.03, .05), (.022, .72), (.05, .77), (.04, .82), (0, .84)], (x, 0, z), around=8)
    for (x, z), (u, w) in zip(points, points[1:]):
        line = sagging((x, .7, z), (u, .7, w), .2, 6)
        for a, b in zip(line, line[1:]):
            p.rod(flat(colour), a, b, .025, around=5, caps='')


def drape(p, wide, high, colour=RED):
    """A curtain in deep folds, hanging before z = 0."""
    x = np.linspace(-wide / 2, wide / 2, round(wide / .09) // 4 * 4 + 1)
    wave = np.arange(len(x)) * np.pi / 2
    low, normal = np.stack([x, 0 * x, .08 + .06 * np.sin(wave)], 1), np.stack([-.6 * np.cos(wave), 0 * x, 1 - .2 * np.abs(np.cos(wave))], 1)
    k, tone = len(x), Look(colour).rgb() * (.84 + .16 * np.sin(wave))[:, None]
    faces = [t for i in range(k - 1) for t in ((i, i + 1, k + i + 1), (i, k + i + 1, k + i))]
    p.add(flat(colour), np.concatenate([low, low + (0, high, 0)]), np.tile(normal, (2, 1)), faces, colour=np.concatenate([tone, tone * .85]))


def table(p, wide, colour, deep=.7):
    p.box(cloth(colour), (wide, COUNTER - .08, deep), (0, COUNTER / 2 + .04, 0), .025, without='bottom')
    p.box(cloth(CREAM.colour), (wide + .01, .07, deep + .01), (0, .13, 0), 0, without='top bottom')
    for x in (-1, 1):
        p.box(METAL, (.04, .1, deep - .1), (x * (wide / 2 - .1), .05, 0), 0, without='top bottom')


def high_table(p, colour):
    p.lathe(cloth(colour), [(.27, 0), (.1, .42), (.33, .82), (.33, .85), (.33, .85), (0, .85)], (0, 0, 0), around=12)
    for i in range(3):
        glass(p, (.17 * np.sin(i * 2.3), .85, .17 * np.cos(i * 2.3)), PARTY[i])


def glass(p, at, colour):
    p.rod(light(colour, .3), at, np.add(at, (0, .12, 0)), .03, .042, around=6)


def crate(p, seed=0):
    """Games, sorted by color or not at all."""
    p.box(PALE, (.46, .17, .34), (0, .085, 0), 0, without='bottom')
    for i in range(7):
        p.box(Look(COVERS[(i * 2 + seed) % len(COVERS)]), (.045, .2, .26), (i * .058 - .174, .15 + .012 * (i * seed % 3), 0), 0, (0, 0, 7 - 2 * i), without='bottom')


def carton(p, size=.5):
    p.box(Look('d2a36e', .9), (size, size * .75, size * .8), (0, size * .375, 0), .01, without='bottom')
    p.box(Look('ecd3a4', .6), (.07, size * .3, size * .8 + .004), (0, size * .6 + .002, 0), 0, without='bottom')


def stall(p, words, colour):
    """The seller stands at (0, 0, -.75); what is sold tonight goes to the middle of the table."""
    table(p, 1.9, colour)
    put(p, crate, (-.66, COUNTER, 0), 8, 1, 1)
    put(p, crate, (.66, COUNTER, .02), -6, 1, 4)
    for x in (-1, 1):
        p.box(WOOD, (.06, 2.6, .06), (x * .98, 1.3, -1.2), 0, without='bottom')
    for i in range(8):
        tone = cloth(colour if i % 2 else CREAM.colour)
        p.box(tone, (.26, .02, .3), (i * .26 - .91, 2.3, -1.08), 0, (24, 0, 0))
        p.sheet(tone, [(-.13, 0), (-.13, -.07), (-.06, -.13), (.06, -.13), (.13, -.07), (.13, 0)], (i * .26 - .91, 2.245, -.94))
    put(p, board, (0, 2.56, -1.15), 0, 1, words, .18, CREAM, flat(INK), 1.8)


def game_picture(p, kind, wide, high, at):
    """What a screen shows: 0 visitors from space, 1 a landing on the Moon, 2 snails at a race, 3 goats at a goal."""
    def show(colour, outline, layer):
        p.sheet(light(colour), np.array(outline) * (wide, high), np.add(at, (0, 0, .002 * layer)))
    show(('2a2560', '1f3566', '8fd0f5', '6fc27a')[kind], rectangle(1, 1), 0)
    if kind == 0:
        for i in range(10):
            show(PARTY[i // 5 * 3 + 1], disc(.06, i % 5 * .18 - .36, .32 - i // 5 * .2, 6), 1)
        show(MINT, [(-.1, -.42), (.1, -.42), (0, -.22)], 1)
    elif kind == 1:
        show('f1e3bd', [(-.5, -.5), (.5, -.5), (.5, -.15), (.3, -.32), (0, -.32), (-.2, -.1), (-.5, -.3)], 1)
        show(CORAL, [(.04, .05), (.26, .05), (.15, .36)], 1)
        show(SUN, [(.1, .04), (.15, -.14), (.2, .04)], 1)
    elif kind == 2:
        show('7cc576', rectangle(1, .45, 0, -.275), 1)
        for x, y, colour in ((-.22, -.08, CORAL), (.18, -.22, VIOLET)):
            show('fbeed4', [(x - .15, y - .14), (x + .2, y - .14), (x + .2, y + .06), (x + .12, y - .05)], 2)
            show(colour, disc(.1, x, y, 8, 1.4), 3)
    else:
        show('f7f1e8', rectangle(.015, 1), 1)
        for x, y, colour in ((-.3, .2, CORAL), (-.2, -.25, CORAL), (.3, 0, SKY), (.08, .12, 'f7f1e8')):
            show(colour, disc(.05, x, y, 8, 1.4), 2)


def cabinet(p, words, colour, kind):
    """One plays it from (0, 0, .68)."""
    side = [(-.32, 0), (.28, 0), (.28, .7), (.42, .78), (.42, .88), (.1, .98), (.04, 1.42), (.26, 1.5), (.26, 1.72), (-.32, 1.72)]
    p.plate(INK, np.array(side) - (.015, .008), .6, (0, 0, 0), (0, -90, 0), smooth=False)
    for x in (-1, 1):
        p.plate(gloss(colour), side, .04, (x * .32, 0, 0), (0, -90, 0), smooth=False)
        p.sheet(flat(SUN), star(.17), (x * .343, .55, 0), (0, x * 90, 0))
        p.sheet(light(SUN), rectangle(.05, .08), (x * .07, .48, .27))
    game_picture(p, kind, .5, .38, (0, 1.2, .095))
    p.sheet(light('fbeed4'), rectangle(.58, .19), (0, 1.605, .25))
    text(p, light(colour), words, (0, 1.605, .253), .1)
    p.rod(CHROME, (-.12, .9, .32), (-.12, .97, .32), .008, around=5)
    p.ball(gloss(CORAL), .028, (-.12, .985, .32), around=8)
    for i in range(3):
        p.ball(gloss(PARTY[i + 1]), .024, (.05 + i * .07, .905, .32), .6, 6, 3)


@model
def arcade_space(p):
    cabinet(p, 'ZAP', '6c4ad9', 0)


@model
def arcade_moon(p):
    cabinet(p, 'MOON', TEAL, 1)


def kiosk(p, colour, kind):
    """A console to try, standing at (0, 0, .68)."""
    p.box(Look(colour, .6), (.8, .82, .6), (0, .41, .08), .025, without='bottom')
    p.box(WHITE, (.86, .05, .68), (0, .84, .08), .015)
    p.box(INK, (.86, .56, .08), (0, 1.3, -.1), .02)
    p.box(INK, (.1, .2, .06), (0, .95, -.12), 0)
    game_picture(p, kind, .78, .48, (0, 1.3, -.058))
    put(p, f'console_b{1 + kind % 2}g{2 + kind}', (.2, .865, .1), -12, .8)


def speaker(p):
    p.box(INK, (.55, 1.1, .45), (0, .55, 0), .025, without='bottom')
    for y, r in ((.33, .2), (.8, .13)):
        p.sheet(flat('9a8fb8'), disc(r, 0, y, 14), (0, 0, .227))
        p.sheet(flat(NIGHT), disc(r * .82, 0, y, 14), (0, 0, .229))
        p.sheet(flat(SUN), disc(r * .25, 0, y, 8), (0, 0, .231))


def truss(p, a, b):
    a, b = np.array(a, float), np.array(b, float)
    across = np.array((.16, 0, 0) if abs(b[1] - a[1]) > 1 else (0, .16, 0))
    for side in (-1, 1):
        p.rod(flat(CHROME), a + side * across, b + side * across, .028, around=5, caps='')
    steps = np.linspace(a, b, round(np.linalg.norm(b - a) / .36))
    for i, (u, v) in enumerate(zip(steps, steps[1:])):
        p.rod(flat(CHROME), u + across * (-1) ** i, v - across * (-1) ** i, .014, around=3, caps='')


def spotlight(p, colour):
    p.rod(INK, (0, 0, -.1), (0, -.16, .14), .08, .12, around=8, caps='a')
    p.ball(light(colour), .11, (0, -.15, .125), around=8, rings=4)


def chair(p, colour, frame=WHITE):
    """Who sits has the hips over the origin."""
    p.box(cloth(colour), (.44, .07, .42), (0, SEAT - .035, -.02), .025)
    p.box(cloth(colour), (.44, .28, .05), (0, .66, -.24), .02, (-6, 0, 0))
    for x in (-.19, .19):
        p.rod(frame, (x, 0, .15), (x, SEAT - .05, .14), .018, around=4, caps='')
        p.rod(frame, (x, 0, -.23), (x, .6, -.24), .018, around=4, caps='')


def lamp_post(p):
    p.lathe(gloss('2d5a58'), [(.12, 0), (.1, .3), (.045, .42), (.035, 2.6), (.12, 2.66)], (0, 0, 0), around=8)
    p.lathe(light('ffe2a0'), [(.11, 2.66), (.17, 2.98)], (0, 0, 0), around=6)
    p.lathe(gloss('2d5a58'), [(.23, 2.98), (0, 3.16)], (0, 0, 0), around=6)


def bollard(p, x, z):
    p.lathe(gloss('40375a'), [(.15, 0), (.11, .25), (.19, .32), (.17, .4), (0, .43)], (x, 0, z), around=10)


def bush(p, blossoms=None, radius=.42):
    p.ball(flat('55a56d'), radius, (0, radius * .8, 0), .9, 9, 5)
    for i in range(9 if blossoms else 0):
        up = .15 + i % 3 * .42
        p.ball(flat(blossoms[i % len(blossoms)]), .07, (radius * np.cos(up) * np.sin(i * 2.4), radius * (.8 + .9 * np.sin(up)), radius * np.cos(up) * np.cos(i * 2.4)), 1, 5, 3)


def topiary(p):
    p.lathe(WHITE, [(.18, 0), (.25, .42), (.25, .42), (0, .42)], (0, 0, 0), around=10)
    p.rod(DARK_WOOD, (0, .4, 0), (0, 1, 0), .03, around=5)
    put(p, bush, (0, .85, 0), 0, .9)


def lighthouse(p):
    for i in range(5):
        p.lathe(flat(CORAL if i % 2 else 'f3ebdf'), [(.85 - i * .07, i * .9), (.78 - i * .07, i * .9 + .9)], (0, 0, 0), around=16)
    p.lathe(flat(INK), [(.5, 4.4), (.78, 4.55), (.78, 4.65), (.78, 4.65), (0, 4.65)], (0, 0, 0), around=16)
    p.lathe(light('ffe2a0'), [(.4, 4.65), (.4, 5.25)], (0, 0, 0), around=10)
    p.lathe(flat(CORAL), [(.62, 5.25), (0, 5.9)], (0, 0, 0), around=12)
    p.box(flat(TEAL), (.5, .9, .2), (0, .45, .76), .02)


def fizz_bar(p, wide, colour, top=PALE):
    p.box(Look(colour, .6), (wide, .8, .5), (0, .4, 0), .02, without='bottom')
    p.box(top, (wide + .12, .06, .64), (0, .83, 0), .02)
    text(p, light('fbeed4'), 'FIZZ', (0, .44, .253), .26)
    p.lathe(light(SUN, .4), [(.13, 0), (.16, .1), (.16, .3), (.1, .36), (0, .38)], (.25 - wide / 2, .86, 0), around=10)
    for i in range(round(wide * 2.5)):
        glass(p, (.6 - wide / 2 + i * .21, .86, .12 * (-1) ** i), PARTY[i % 6])


def cake(p, floors=3):
    for i in range(floors):
        r = .1 + .085 * (floors - i)
        p.lathe(Look('f7ecdc', .8), [(r, i * .17), (r, i * .17 + .15), (r - .02, i * .17 + .17), (0, i * .17 + .17)], (0, 0, 0), around=14)
        p.ring(flat(PINK), r, .022, (0, i * .17 + .025, 0), around=14, sides=4)
    p.plate(gloss(CORAL), heart(.08), .03, (0, floors * .17 + .08, 0))


def round_rug(p, colours, radius, at):
    """Rings side by side."""
    edges = np.r_[radius * (1 - .13 * np.arange(len(colours))), 0]
    p.lathe(flat(colours[0]), [(r, .006) for r in edges], at, around=28, stripes=colours)


def waves(p, wide, deep, count, seed=2, colour='cfeaf7', at=0):
    chance = np.random.default_rng(seed)
    for _ in range(count):
        long = chance.uniform(.3, .8)
        p.sheet(flat(colour), [(-long, 0), (0, -.035), (long, 0), (0, .06)], (at + chance.uniform(-.5, .5) * wide, .01, chance.uniform(-.5, .5) * deep), FLAT)


@model
def prop_camera(p):
    """Lies in a right hand."""
    p.box(INK, (.1, .16, .07), (.05, .02, .03), .01)
    p.ball(gloss(CHROME.colour), .055, (.06, .03, .03), around=8, rings=4)


@model
def prop_popcorn(p):
    p.lathe(flat(RED), [(.04, -.06), (.06, .07)], (0, 0, 0), (90, 0, 0), 8)
    p.ball(flat('fbeec4'), .06, (0, 0, .075), 1, 6, 3)
