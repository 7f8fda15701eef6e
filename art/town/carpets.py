"""The two carpets: on the street before The Last Row, and in the foyer of the launch party.

Both have one plan. One arrives on the left, poses at x = 0, and the guard opens the rope at x = 2.2 to the door behind it."""
import numpy as np
from building_site import FLAT, flat, model, place, put, slab, speckled, tiles, wall, walls
from forms import Look, rectangle
from kit import GOLD, NIGHT, RED, balloons, board, cake, game_picture, high_table, lamp_post, rope, round_rug, set_back, star, table, topiary
from looks import CHROME, CORAL, INK, SKY, SUN, TEAL, WHITE, gloss, light
from measures import COUNTER
from signs import text

WIDE, DEEP = 15, 9


def carpet(site, colour, edge):
    p = site.air
    p.sheet(flat(edge), rectangle(13.1, 2.7), (-.95, .004, -2.3), FLAT)
    p.sheet(flat(colour), rectangle(13, 2.5), (-1, .007, -2.3), FLAT)
    p.sheet(flat(colour), rectangle(2.2, 1.1), (4.4, .008, -3.95), FLAT)
    rope(site.things, [(x, -.85) for x in np.linspace(-2.6, 6, 8)] + [(6, -2.1), (6, -3.3), (6, -4.3)], colour)
    rope(site.things, [(2.2, -4.3), (2.2, -3.3)], colour)
    rope(site.things, [(2.2, -1.7), (2.3, -.85)], colour)


def logo_wall(p, back, ink, word):
    p.box(flat(back), (4.4, 2.5, .08), (0, 1.25, 0), .02, without='bottom')
    set_back(p, 4.4, 2.5, 'NOT THIS SIDE', -.04, ink)
    for row in range(5):
        for i in range(6):
            at = (i * .7 - 1.75, .4 + row * .45, .043)
            if (i + row) % 2:
                p.sheet(flat(GOLD), star(.13), at)
            else:
                text(p, flat(ink), word, at, .13)


def doors(p, colour):
    p.box(flat(GOLD), (2, 2.35, .06), (0, 1.175, .03), 0, without='back')
    for x in (-.47, .47):
        p.box(gloss(colour), (.88, 2.2, .06), (x, 1.1, .07), .02, without='back')
        p.sheet(light('ffe2a0'), rectangle(.56, 1.1), (x, 1.45, .103))
        p.rod(flat(GOLD), (x * .2, .8, .14), (x * .2, 1.25, .14), .02, around=5)


@model
def cinema_doors(p):
    doors(p, RED)


@model
def foyer_doors(p):
    doors(p, TEAL)
    put(p, board, (0, 2.62, .04), 0, 1, 'EXIT', .2, Look(NIGHT), light('7fe0a0'), 1)


@model
def pose_spot(p):
    round_rug(p, (SUN, 'fbeed4'), .62, (0, .008, 0))
    p.sheet(flat(SUN), star(.46), (0, .018, 0), FLAT)


@model
def gate_rope(p):
    rope(p, [(0, -.75), (0, .75)], SUN)


def facade(p):
    wall(p, WIDE, [('5a3a5e', .5), ('8c5a7c', 4.4)], top='e0a850')
    for x in (-7.2, -2.7, 2.75, 7.2):
        p.box(flat('a87090'), (.45, 4.4, .14), (x, 2.2, .07), 0, without='back')
    for x, name in ((-6.1, 'poster_goose'), (-4.95, 'poster_moon'), (-3.8, 'poster_harbor')):
        p.box(light('ffe2a0', .6), (1, 1.3, .04), (x, 1.6, .02), 0)
        put(p, name, (x, 1.6, .044), 0, 1.8)
    p.box(light('fbeed4', .6), (6.6, .75, .7), (3.4, 3.05, .35), .02)
    for y in (2.66, 3.44):
        p.box(flat(RED), (6.7, .1, .76), (3.4, y, .38), 0)
        for x in np.linspace(.2, 6.6, 22):
            p.ball(light('ffd070'), .045, (x, y, .78), 1, 5, 3)
    text(p, light('ff8a9c'), 'THE LAST ROW', (3.4, 3.92, .2), .58, bold=.17)
    for x in (-6.1, -4.95, -3.8, -1.7):
        p.sheet(light('ffd98a', .6) if x != -4.95 else flat('4a4a80'), rectangle(.6, .8), (x, 3.5, .004))


@place
def premiere(site):
    slab(site.floor, '4a4660', WIDE, DEEP)
    tiles(site.floor, speckled('a49cae', '9d95a8', 'aaa2b3'), WIDE, 6.75, .75, (0, 0, -1.125))
    tiles(site.floor, speckled('5e5a78', '5a5674'), WIDE, 2.25, (1.5, .75), (0, 0, 3.375))
    put(site.back, facade, (0, 0, -DEEP / 2))
    carpet(site, RED, 'e0a850')
    p = site.things
    put(p, logo_wall, (-.1, 0, -4.2), 0, 1, 'f3ebdf', RED, 'ROW')
    for x in (2.95, 5.7, -2.75):
        put(p, topiary, (x, 0, -4.05))
    for x, z in ((-7, 1.9), (7, -.4)):
        put(p, lamp_post, (x, 0, z))
    for z in (3, 3.75):
        site.air.box(flat(CHROME), (WIDE, .015, .05), (0, .008, z), 0, without='bottom')
    put(p, 'line_4', (-8.6, -.02, 3.4), 0, 6.5)   # tonight it is a limousine


def foyer_back(p):
    wall(p, WIDE, [('2d7468', .9), ('f3ebdf', .96), ('bfe0d6', 3.6)])
    text(p, [flat(c) for c in ('2d7468', 'c5543f')], 'LAUNCH PARTY', (-.1, 3.05, .004), .44)
    for i, x in enumerate((-6.2, -4.3)):
        p.box(INK, (1.66, 1.06, .06), (x, 2, .03), .02)
        game_picture(p, 2 + i, 1.54, .94, (x, 2, .063))


def foyer_left(p):
    wall(p, DEEP, [('2d7468', .9), ('f3ebdf', .96), ('b2d8cc', 3.6)])
    for x in (-2.8, -.6):
        p.box(flat(WHITE), (1.7, 1.9, .04), (x, 2.15, .02), 0)
        for i in range(4):
            p.sheet(light('ffd98a'), rectangle(.08, .1), (x - .58 + i * .385, 1.5, .049))
    put(p, doors, (2.3, 0, 0), 0, 1, '6c4ad9')


@model
def foyer_panes(p):
    """The town behind the left wall. Show it unlit, in the colour of the sky."""
    sky = Look('c4e4f4', tint=1, even=True)
    for x in (-2.8, -.6):
        p.sheet(sky, rectangle(1.54, 1.74), (x, 2.15, .043))
        for i in range(4):
            p.sheet(sky.dark(.72), rectangle(.36, .4 + i * 3 % 4 * .18), (x - .58 + i * .385, 1.48 + i * 3 % 4 * .09, .046))


@place
def foyer(site):
    slab(site.floor, 'b8a890', WIDE, DEEP)
    tiles(site.floor, lambda i, j: ('e6dccb', 'd3c5b0')[(i + j) % 2], WIDE, DEEP, .75, rough=.3)
    walls(site, WIDE, DEEP, foyer_back, foyer_left)
    carpet(site, '3f6fc4', 'f3ebdf')
    p = site.things
    put(p, logo_wall, (-.1, 0, -4.2), 0, 1, '27508f', 'f3ebdf', 'NEW')
    put(p, table, (-6.9, 0, 1.5), 90, 1, 2.4, CORAL)
    put(p, cake, (-6.9, COUNTER, 1.5), 90, .9, 2)
    for z in (.6, .9, 2.1, 2.4):
        put(p, 'prop_sandwich', (-6.85, COUNTER + .03, z), z * 90, 1.3)
    for x, z, colour in ((-4.4, 2.6, TEAL), (-2, 3.3, SUN), (5.4, 2.4, CORAL)):
        put(p, high_table, (x, 0, z), 0, 1, colour)
    for x in (-2.75, 2.9, 6.8):
        put(p, balloons, (x, 0, -4), x * 30, 1, (SKY, 'f3ebdf', SUN, SKY))
    put(p, 'plant', (-7, 0, -4), 0, 1.3)
