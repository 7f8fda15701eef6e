"""The travelling cinema on the quay: a canvas between two masts, planks for the seats, and a wagon that sells popcorn.
Seats and films are those of The Last Row, so they stand in the same places."""
import numpy as np
from building_site import FLAT, flat, model, place, put, slab, speckled, tiles
from cinema import ROWS, STEP, armchair, wings
from fairs import tugboat
from forms import Look, disc, rectangle
from kit import CORAL, GOLD, NIGHT, RED, bollard, bulbs, drape, lamp_post, lighthouse, sagging, speaker, wire
from looks import CREAM, INK, METAL, WOOD, cloth, gloss, light

MAST, TOP = 4.15, 4.4        # how far from the middle the masts stand, and their height
LAMPS = (-1.9, -4.9), (6.7, -4.7)
PLANKS = [Look(c, .6, grain=.8) for c in ('b98a5e', 'c4946a', 'ad8058')]


def paving(site, low, high, near, far):
    tiles(site.floor, speckled('9c93a8', '948b9f', 'a49bb0', '8d8599'), high - low, far - near, (.8, .62), ((low + high) / 2, 0, (near + far) / 2))


def canvas(p):
    """Built along x like a wall, looking to +z. What leaves the film waits behind the curtains."""
    for x in (-MAST, MAST):
        p.rod(WOOD, (x, 0, -.05), (x, TOP, -.05), .085, .06, around=8)
        p.ball(GOLD, .1, (x, TOP + .05, -.05), around=8)
        for z, far in ((-1, .5), (1.3, .9)):   # stays, as on a ship
            wire(p, [(x, TOP - .1, -.05), (x + np.sign(x) * far, .02, z)])
    p.rod(WOOD, (-MAST - .3, 3.72, -.02), (MAST + .3, 3.72, -.02), .06, around=8, caps='ab')
    p.box(cloth('2b2748'), (8.1, 3.1, .03), (0, 2.1, -.03), 0)
    p.sheet(flat('e4dde6'), rectangle(5.2, 2.7), (0, 2.15, .01))
    for side in (-1, 1):
        put(p, drape, (side * 3.33, .55, .14), 0, 1, 1.56, 3.12, '2f5aa8')
    put(p, drape, (0, 3.42, .24), 0, 1, 8.1, .34, '27508f')
    wings(p, '2b2748', 4.09)
    for x in np.linspace(-3.9, 3.9, 14):   # the canvas is laced to its beam
        p.rod(flat(CREAM), (x, 3.62, .08), (x + .09, 3.8, .05), .014, around=3, caps='')


def wheel(p, radius=.36):
    p.ring(INK, radius, .05, (0, radius + .05, 0), (90, 0, 0), 18, 6)
    p.ball(GOLD, .09, (0, radius + .05, 0), 1, 8, 5)
    for i in range(4):
        way = np.array((np.cos(i * np.pi / 4), np.sin(i * np.pi / 4), 0)) * radius
        p.rod(gloss(CORAL), (0, radius + .05, 0) - way, (0, radius + .05, 0) + way, .022, around=5, caps='')


def popcorn_wagon(p):
    """Whoever sells stands at (0, .5, -.45), behind the counter; guests at (0, 0, 1.2)."""
    blue, high = gloss('2f5aa8', .5), 2.25
    p.box(blue, (3.2, .62, 1.5), (0, .8, 0), .03)
    p.box(blue, (3.2, high - 1.1, .08), (0, 1.1 + (high - 1.1) / 2, -.71), 0)
    for x in (-1, 1):
        p.box(blue, (.5, high - 1.1, 1.5), (x * 1.35, 1.1 + (high - 1.1) / 2, 0), .02)
        p.sheet(light('ffe2a0', .6), disc(.15, x * 1.35, 1.55, 14), (0, 0, .756))
    p.sheet(light('ffdf9a', .5), rectangle(2.2, 1.1), (0, 1.66, -.665))
    p.box(gloss(RED), (3.5, .1, 1.75), (0, high + .05, 0), .03)
    p.box(WOOD, (2.4, .06, .5), (0, 1.12, .85), .015)
    for i in range(9):   # the awning
        tone = cloth((RED, CREAM.colour)[i % 2])
        p.box(tone, (.27, .02, .5), (i * .27 - 1.08, high - .08, .93), 0, (18, 0, 0))
        p.sheet(tone, [(-.135, 0), (-.135, -.08), (-.06, -.15), (.06, -.15), (.135, -.08), (.135, 0)], (i * .27 - 1.08, high - .155, 1.17))
    p.box(light('fff0c0', .4), (.7, .5, .36), (.72, 1.4, .55), .01)   # popcorn, behind glass
    for i in range(15):
        p.ball(flat('fbf4e6'), .06, (.44 + i % 5 * .14, 1.2 + i // 5 * .1 + i % 2 * .03, .72), 1, 5, 3)
    for i in range(4):
        p.rod(flat((RED, CREAM.colour)[i % 2]), (-.95 + i * .17, 1.15, .9), (-.95 + i * .17, 1.33, .9), .045, .062, around=8)
    for x in (-1, 1):
        for z in (-.78, .78):
            put(p, wheel, (x * 1, 0, z))
    p.rod(METAL, (-1.6, .55, 0), (-2.3, .42, 0), .04, around=6)
    p.rod(METAL, (-2.25, .42, 0), (-2.25, .02, 0), .03, around=6)


@model
def quay_blank(p):
    """Hangs before the canvas until the film begins, and when it is over."""
    p.sheet(flat('e4dde6'), rectangle(5.24, 2.74), (0, 0, 0))


@model
def quay_sign(p):
    """On it stands what the wagon is called."""
    p.box(flat(GOLD), (2.96, .5, .05), (0, 0, .015), .02, without='back')
    p.box(flat(NIGHT), (2.84, .38, .05), (0, 0, .018), 0, without='back')
    for x in np.linspace(-1.4, 1.4, 9):
        for y in (-.215, .215):
            p.ball(light('ffe2a0'), .026, (x, y, .045), 1, 6, 3)


def lanterns(p, glows):
    """The large ones go out for the film."""
    for x, z in LAMPS:
        p.lathe(light('ffe2a0') if glows else flat('6a6680'), [(.112, 2.66), (.172, 2.98)], (x, 0, z), around=6)
    for i, at in enumerate(sagging((-5.5, 4.2, -MAST), (LAMPS[0][0], 3.1, LAMPS[0][1]), .3, 5)[1:-1]):
        colour = ('ffb46a', 'ff8f7a', 'ffd98a')[i]
        p.lathe(light(colour, .8) if glows else flat(Look(colour).dark(.45)), [(.07, -.2), (.17, -.13), (.2, 0), (.17, .13), (.07, .2)], at - (0, .27, 0), around=12)


@model
def quay_lanterns(p):
    lanterns(p, True)


@model
def quay_lanterns_out(p):
    lanterns(p, False)


@place
def quay(site):
    edges = [*(x - 1 for x in ROWS[1:]), 5.5]
    for low, high, near, far in ((-7.2, edges[0], -5.6, 5), (edges[0], 7.4, -5.6, -4), (edges[0], 7.4, 4, 5), (5.5, 7.4, -4, 4)):
        paving(site, low, high, near, far)
    slab(site.floor, '5d5670', 14.6, 10.6, (.1, 0, -.3), 1.3)
    for row, (low, high) in enumerate(zip(edges, edges[1:]), 1):
        at = ((low + high) / 2, row * STEP, 0)
        slab(site.floor, '8a6244', high - low, 8, at, row * STEP)
        tiles(site.floor, speckled(*PLANKS, seed=row), high - low, 8, (high - low, .25), at)
        site.air.box(light('ffc878', .5), (.04, .02, 8), (low + .02, at[1] + .005, 0), 0, without='bottom')
    put(site.left, canvas, (-5.5, 0, 0), 90)
    p = site.things
    for i in range(8):
        put(p, armchair, (ROWS[-1] - .145, 4 * STEP, -2.1 + i * .6), -90, 1, 'f0b83f')
    for z in (-3.7, 3.7):
        put(p, speaker, (-4.6, 0, z), 90, 1.1)
    for i in range(3):   # the way up
        p.box(WOOD, (1.2, (3 - i) * STEP, .3), (4.6, (3 - i) * STEP / 2, -4.15 - i * .3), 0, without='bottom')
    put(site.back, popcorn_wagon, (1.6, 0, -4.95))
    for x, z in LAMPS:
        put(site.back if z < 0 else p, lamp_post, (x, 0, z))
    for x, z in ((-6.8, 4.6), (-3.8, 4.6), (-.8, 4.6), (2.2, 4.6), (5.2, 4.6), (-6.8, -5.2), (-3.9, -5.2)):
        bollard(p, x, z)
    put(p, 'goose', (-.8, .42, 4.6), -120)
    posts = [(-5.5, TOP - .2, -MAST), *[(x, 3.1, z) for x, z in LAMPS]]
    for a, b in zip(posts, posts[1:]):
        bulbs(site.back, a, b, .35, ('ffe2a0', 'ffb0c8', 'b0e8ff'))
    put(site.air, tugboat, (-2.2, -1.25, 6.3), 4, 1)
    site.air.ball(flat('6f6880'), 2.4, (-5.6, -1.7, -15), .5, 12, 5)
    put(site.air, lighthouse, (-5.6, -.9, -15), 20, .72)
