"""The Last Row: its hall, and a seat. The screen is on the left wall; what it shows stands in films.py."""
import numpy as np
from building_site import FLAT, flat, model, place, put, slab, tiles, wall, walls
from forms import Look, disc, rectangle
from kit import GOLD, NIGHT, RED, board, drape, star
from looks import CREAM, cloth, light
from measures import SEAT
from signs import text

ROWS, STEP = (-1.6, -.3, 1, 2.3, 3.6), .13   # where the seats' origins stand along x; how much higher each row is


def armchair(p, colour):
    """Who sits has the hips over the origin."""
    p.box(cloth(colour), (.48, .16, .42), (0, SEAT - .08, -.03), .028, without='bottom')
    p.box(cloth(colour), (.52, .62, .13), (0, .53, -.27), .06, (-7, 0, 0), without='bottom')
    p.box(Look('5a2438', .8), (.06, .5, .44), (.28, .25, -.08), .02, without='bottom')
    p.box(flat(GOLD), (.065, .02, .3), (.28, .51, -.05), 0, without='bottom')


@model
def cinema_seat(p):
    """Looks along -x; one stands before it at (-.445, 0, -.32)."""
    put(p, armchair, (-.145, 0, -.32), -90, 1, 'd8454f')


def popcorn_cart(p):
    p.box(Look(RED, .5), (.8, .7, .55), (0, .45, 0), .02)
    p.box(light('ffe9a8', .6), (.72, .55, .48), (0, 1.08, 0), 0)
    p.lathe(Look(RED, .5), [(.62, 1.35), (0, 1.65)], (0, 0, 0), (0, 45, 0), 4)
    text(p, flat(CREAM), 'POP', (0, .5, .28), .2)
    for i in range(14):
        p.ball(flat('fbf4e6'), .05, (i % 7 * .1 - .3, .86 + i // 7 * .08 + i % 2 * .03, .24), 1, 5, 3)
    for x in (-.42, .42):
        p.ring(flat(GOLD), .18, .025, (x, .2, 0), (0, 0, 90), 12, 4)


def hall_back(p):
    wall(p, 11, [('4a2040', 1.3), ('e0a850', 1.36), ('6b2c52', 4)], top='e0a850')
    for x in (-2.7, -.7, 1.3):
        p.box(flat('7d3660'), (.36, 2.6, .06), (x, 2.68, .03), 0, without='back')
        p.sheet(light('ffd98a'), [(0, 0), (.2, .34), (.08, .42), (-.08, .42), (-.2, .34)], (x, 2.4, .07))
    for x, name in ((-1.7, 'poster_goose'), (.3, 'poster_moon'), (2.3, 'poster_harbor')):
        put(p, name, (x, 2.4, .004), 0, 1.7)
    p.box(flat(GOLD), (1.4, 2.2, .05), (4.5, 1.62, .025), 0, without='back')
    for x in (4.18, 4.82):
        p.box(cloth(RED), (.6, 2.08, .06), (x, 1.56, .05), .02, without='back')
        p.sheet(light('ffe2a0', .6), disc(.13, x, 2, 12), (0, 0, .082))
    put(p, board, (4.5, 3, .03), 0, 1, 'EXIT', .16, Look(NIGHT), light('7fe0a0'), .8)


def wings(p, colour, outer):
    """Boards behind the edges of the curtains. Without them, what waits there to enter the film is seen from the side."""
    for x in (-outer, -2.63, 2.63, outer):
        p.box(flat(colour), (.03, 2.95, .2), (x, 2.05, .1), 0, without='back')


def hall_left(p):
    """The curtains are as wide as what walks out of the film."""
    wall(p, 8, [('3a1a34', 4)], top='e0a850')
    p.box(flat('5a2438'), (8, .6, .5), (0, .3, .25), .02, without='back bottom')
    p.sheet(flat('d9d2d8'), rectangle(5.2, 2.7), (0, 2.15, .01))
    for x in (-3.27, 3.27):
        put(p, drape, (x, .6, .14), 0, 1, 1.45, 3.3)
    wings(p, '3a1a34', 3.97)
    put(p, drape, (0, 3.45, .26), 0, 1, 8, .55, 'a83040')
    p.box(flat(GOLD), (8, .06, .05), (0, 3.45, .4), 0)
    for x in np.linspace(-3.6, 3.6, 13):
        p.ball(light('ffe2a0'), .045, (x, .45, .51), 1, 6, 3)


@place
def cinema(site):
    carpet = lambda i, j: ('3d3a78', '443f84')[(i + j) % 2]
    edges = [-5.5, *(x - 1 for x in ROWS[1:]), 5.5]
    for row, (low, high) in enumerate(zip(edges, edges[1:])):
        at = ((low + high) / 2, row * STEP, 0)
        slab(site.floor, '2b2748', high - low, 8, at, .16 + row * STEP)
        tiles(site.floor, carpet, high - low, 8, (.65, .66), at)
        if row:
            site.air.box(light('ffc878'), (.04, .02, 8), (low + .02, at[1] + .005, 0), 0, without='bottom')
    for i in range(9):
        site.air.sheet(flat('e0a850'), star(.16), (-4.4 + i % 2 * 1.1, .004, -3.2 + i * .8), FLAT)
    walls(site, 11, 8, hall_back, hall_left)
    for i in range(8):   # the last row itself is booked for years
        put(site.things, armchair, (ROWS[-1] - .145, 4 * STEP, -2.1 + i * .6), -90, 1, '8a55c0')
    put(site.things, popcorn_cart, (.4, 2 * STEP, -3.68), 0)
    put(site.things, 'plant', (-3.9, 0, -3.5), 0, 1.2)
