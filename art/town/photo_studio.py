"""The Slow Shutter: a photo studio in the old depot, where Line 4 sleeps and takes people home. What stands between the
pink paper and the night sky depends on the photo day: see photo_days.py."""
import numpy as np
from building_site import FLAT, flat, model, place, put, slab, speckled, tiles, wall, walls
from catwalks import boxes, rail
from forms import Look, curve, disc, rectangle
from kit import GOLD, board, fizz_bar, high_table, round_rug, set_back, star, truss
from looks import CORAL, CREAM, INK, METAL, MINT, PINK, SUN, TEAL, VIOLET, WHITE, WOOD, cloth, gloss, light

WIDE, DEEP, TRACK = 12, 8, -4.75   # the tram stands along the left wall, at x = TRACK


def brick(p, wide):
    wall(p, wide, [('a4563f', 1.1), ('f3ebdf', 1.18), ('c9745a', 3.9)], top='f3ebdf')
    chance = np.random.default_rng(round(wide))
    for _ in range(round(wide * 7)):
        y = 1.3 + chance.integers(0, 14) * .18
        x = round(chance.uniform(.25 - wide / 2, wide / 2 - .25) / .2) * .2
        p.sheet(flat(('b96449', 'd68a6e')[chance.integers(2)]), rectangle(.36, .13), (x, y, .003))


WINDOWS = -2.6, 0, 2.6


def arch(r, low):
    return [(-r, low), (r, low), *[(r * np.cos(a), 1.1 + r * np.sin(a)) for a in np.linspace(0, np.pi, 11)]]


def arched_window(p):
    p.plate(WHITE, arch(.62, -.07), .07, (0, 0, .03), smooth=False)
    for x in (-.18, .18):
        p.box(WHITE, (.035, 1.55, .02), (x, .78, .075), 0, without='back')
    for y in (.4, .8, 1.2):
        p.box(WHITE, (1.06, .035, .02), (0, y, .075), 0, without='back')


def depot_back(p):
    brick(p, WIDE)
    put(p, board, (-4.8, 3.1, .04), 0, 1, 'SLOW SHUTTER', .16, Look('27508f'), light('fff0c0'), 2.2)


def depot_left(p):
    brick(p, DEEP)
    for x in WINDOWS:
        put(p, arched_window, (x, 2, 0))


@model
def depot_panes(p):
    """Show them unlit, in the colour of the sky."""
    for x in WINDOWS:
        p.sheet(Look('c4e4f4', tint=1, even=True), arch(.53, 0), (x, 2, .067))


# ---------------------------------------------------------------- What one is photographed before, 2.9 m wide, from z = 0

def sweep(p, colour, high=3):
    """Paper that comes down from its roll and runs out over the floor."""
    bend = [(high, .1), (.55, .1), (.3, .14), (.13, .27), (.04, .5), (.012, .8), (.012, 2.1)]
    for (y, z), (v, w) in zip(bend, bend[1:]):
        tilt = np.degrees(np.arctan2(w - z, y - v))
        p.sheet(flat(colour), rectangle(2.7, np.hypot(y - v, w - z) + .004), (0, (y + v) / 2, (z + w) / 2), (-tilt, 0, 0))
    p.rod(flat('f3ebdf'), (-1.42, high, .06), (1.42, high, .06), .07, around=8, caps='ab')
    for x in (-1.42, 1.42):
        p.rod(INK, (x, 0, .04), (x, high + .1, .04), .022, around=5)


def great_cup(p):
    """One sits in it."""
    p.lathe(gloss('f7f1e8'), [(.5, 0), (.86, .06), (.9, .1), (.45, .1), (0, .1)], (0, 0, 0), around=26)
    p.lathe(gloss('8fd3c6'), [(.3, .1), (.42, .2), (.58, .5), (.62, .82), (.62, .82), (.57, .82), (.5, .62), (0, .6)], (0, 0, 0), around=26)
    p.lathe(gloss(GOLD.colour), [(.635, .76), (.635, .83), (.56, .83)], (0, 0, 0), around=26)
    p.ring(gloss('8fd3c6'), .2, .05, (.68, .5, 0), (90, 0, 0), 16, 6)
    for i in range(5):
        p.sheet(flat(CORAL), star(.09), (.585 * np.sin(i * .6 - 1.2), .52, .585 * np.cos(i * .6 - 1.2)), (-6, np.degrees(i * .6 - 1.2), 0))
    for i, (x, z) in enumerate(((-1.02, .35), (-.95, .62), (1.05, .45))):
        p.box(flat('fffaf0'), (.2, .2, .2), (x, .1 + .006 * i, z), .02, (0, 20 * i, 0))


def cloud(p, size):
    for x, y, r in ((-.42, 0, .24), (-.12, .1, .34), (.25, .04, .28), (.5, -.04, .18)):
        p.ball(flat('ffffff'), r * size, (x * size, y * size, 0), .8, 12, 7)


def moon_swing(p):
    """Hangs from the truss; one sits in its lap."""
    a = np.linspace(-np.pi * .92, np.pi * .1, 17)
    outer = [(.72 * np.cos(t), .72 * np.sin(t)) for t in a]
    inner = [(.04 + .58 * np.cos(t), .2 + .62 * np.sin(t)) for t in a[::-1]]
    p.plate(light('ffe9a8', .6), outer + inner, .2, (0, 1.12, 0), smooth=False)
    for x in (-.66, .66):
        p.rod(flat(WHITE), (x, 1.15, 0), (x, 3.5, 0), .01, around=4, caps='')


def night_sky(p):
    put(p, sweep, (0, 0, 0), 0, 1, '4b4fa8', 3)
    chance = np.random.default_rng(5)
    for i in range(13):
        p.sheet(light(('ffe9a8', 'f3ebdf')[i % 2], .8), star(chance.uniform(.05, .12)), (chance.uniform(-1.2, 1.2), chance.uniform(.9, 2.8), .11))


# ---------------------------------------------------------------- Lamps

def softbox(p, high=2):
    """Its light falls along +z."""
    for a in (30, 150, 270):
        x, z = .34 * np.cos(np.radians(a)), .34 * np.sin(np.radians(a))
        p.rod(INK, (0, .36, 0), (x, .01, z), .014, around=5)
    p.rod(INK, (0, .3, 0), (0, high, 0), .018, around=6, caps='')
    p.box(INK, (.18, .18, .16), (0, high, -.06), .02)
    p.box(Look('3a3550', .8), (.86, .66, .12), (0, high, .1), .04, (14, 0, 0))
    p.sheet(light('fff6e2', 1), rectangle(.78, .58), (0, high - .016, .164), (14, 0, 0))


def umbrella_lamp(p):
    put(p, lambda q: q.rod(INK, (0, .01, 0), (0, 1.9, 0), .02, around=6), (0, 0, 0))
    for a in (90, 210, 330):
        p.rod(INK, (0, .36, 0), (.34 * np.cos(np.radians(a)), .01, .34 * np.sin(np.radians(a))), .014, around=5)
    p.lathe(light('fffaf0', .8), [(.5, .0), (.4, .16), (.22, .26), (0, .3)], (0, 1.9, .18), (-78, 0, 0), 10)


@place
def depot(site):
    slab(site.floor, '6d6a78', WIDE, DEEP)
    tiles(site.floor, speckled('b9b4bb', 'b2adb6', 'beb9bf', 'b6b1b8'), WIDE, DEEP, 1, rough=.5)
    walls(site, WIDE, DEEP, depot_back, depot_left)
    p, air = site.things, site.air
    for side in (-1, 1):
        air.box(flat(METAL), (.07, .02, DEEP), (TRACK + side * .62, .008, 0), 0, without='bottom')
    for z in np.arange(-3.6, 4, .8):
        air.sheet(flat('8a6a58'), rectangle(1.75, .26), (TRACK, .004, z), FLAT)

    put(p, great_cup, (-1.9, .012, -2.95), -25)
    put(air, sweep, (-1.9, 0, -3.9), 0, 1, 'f5a5bc')
    put(air, night_sky, (4.45, 0, -3.9))
    put(p, moon_swing, (4.45, 0, -3.1), 8)
    for x, y, z, size in ((3.5, .3, -3.2, .7), (5.35, .24, -2.9, .6), (5.3, 2.3, -3.5, .7)):
        put(p if y < 1 else air, cloud, (x, y, z), 0, 1, size)
    truss(air, (-2.9, 3.6, -2.9), (5.9, 3.6, -2.9))

    # No lamp stands further in front, because there it would hide people who talk before a backdrop.
    put(p, softbox, (-3.35, 0, -2.55), 105)
    put(p, umbrella_lamp, (-.62, 0, -2.35), 275)
    put(p, softbox, (5.75, 0, -2.1), 262)
    put(p, 'ring_light', (5.5, 0, -1.2), 200, 1.2)
    put(p, 'camera_tripod', (1.3, 0, -.75), 180, 1.15)

    put(p, 'fashion_makeup_level_3', (5.5, 0, .7), -90, 1.1)
    put(p, rail, (5.2, 0, 2.6), 80, 1, 1.7, 9, 2)
    put(p, boxes, (3.05, 0, -3.5), 0, 1, 1)
    put(p, 'tailors_dummy', (-3.6, 0, -3.3), 20)
    round_rug(air, (SUN, CREAM.colour, TEAL), 1.15, (-1.2, 0, 1.7))
    for x, z, turn, tint in ((-2.1, 2.3, 130, PINK), (-.2, 2.3, 230, MINT)):
        put(p, 'pouf', (x, 0, z), turn, tint=tint)
    put(p, high_table, (-1.2, 0, 2.4), 0, .7, VIOLET)
    put(p, fizz_bar, (1.3, 0, 1.2), 0, 1, 1.6, '27508f')


@model
def home_tram(p):
    """Line 4, between two runs. Its doors look at +x."""
    put(p, 'line_4', (0, 0, 0), 90, 6.6)
    p.box(flat('f0bb4a'), (.3, .16, 1), (.8, .08, 0), .02, without='bottom')
    put(p, board, (.68, 2.06, 0), 90, 1, 'HOME', .16, Look(INK.colour), light('ffd060'), .9)
