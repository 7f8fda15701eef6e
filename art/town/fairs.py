"""The three games fairs: in somebody's garage, on the quay, and in the largest hall of the city."""
import numpy as np
from building_site import FLAT, flat, place, put, slab, speckled, tiles, wall, walls
from forms import Look, curve, disc, rectangle
from kit import (GOLD, NIGHT, PARTY, RED, balloons, board, bollard, bulbs, bunting, carton, chair, crate, fizz_bar, game_picture, kiosk, lamp_post, lighthouse,
                 rope, round_rug, set_back, speaker, spotlight, stall, star, table, truss)
from looks import CHROME, CORAL, CREAM, INK, METAL, PALE, PINK, SKY, SUN, TEAL, VIOLET, WHITE, WOOD, cloth, gloss, light
from measures import COUNTER
from signs import text


def jumble(p, colour):
    """A table of old consoles, for looking only."""
    table(p, 1.9, colour, .85)
    for name, x, z, turn in (('console_b1g1', -.62, .14, 10), ('console_b2g1', -.1, .16, -8), ('portable_b1g1', .3, .25, 20), ('prop_gamepad', -.45, -.22, 160), ('dragon_figure', .1, -.2, 20)):
        put(p, name, (x, COUNTER, z), turn)
    put(p, crate, (.64, COUNTER, -.05), 80, 1, 2)


def interview_corner(site, x, z):
    """Two chairs, turned a little towards those who listen."""
    round_rug(site.air, (CREAM.colour, TEAL), .95, (x, 0, z))
    for side in (-1, 1):
        put(site.things, chair, (x + side * .52, 0, z), -side * 60, 1, SUN, INK)


def star_corner(site, x, z, colour):
    """The star stands at (x, z), before a wall of stars."""
    round_rug(site.air, (SUN, colour), 1.05, (x, 0, z))
    site.things.box(flat(colour), (1.9, 2.5, .08), (x, 1.25, z - 1), .02, without='bottom')
    put(site.things, set_back, (x, 0, z - 1.04), 0, 1, 1.9, 2.5, 'RATS', 0, CREAM)
    for i in range(12):
        site.things.sheet(flat(SUN if i % 2 else CREAM), star(.13), (x - .66 + i % 4 * .44, .5 + i // 4 * .42 + i % 2 * .12, z - .955))
    text(site.things, light('fff0c0'), 'STAR', (x, 2.2, z - .955), .28)
    rope(site.things, [(x + 1.05, z - .7), (x + 1.1, z + .4), (x + .55, z + 1.15)])


# ---------------------------------------------------------------- Garage Fair

def small_car(p):
    """Was going to be moved. Its nose is at +x."""
    p.box(gloss(SKY), (2.5, .55, 1.25), (0, .5, 0), .24)
    p.box(gloss('f3ebdf'), (1.45, .7, 1.1), (-.15, .98, 0), .26, without='bottom')
    for x in (-.44, .14):
        p.box(gloss('4a5788'), (.46, .3, 1.115), (x, 1, 0), .025)
    p.box(gloss('4a5788'), (1.465, .28, .62), (-.15, 1, 0), .025)
    for x in (-.78, .78):
        for z in (-1, 1):
            p.lathe(INK, [(.27, -.08), (.28, .06), (.17, .09), (.17, .09), (0, .11)], (x, .28, z * .58), (z * 90, 0, 0), 14)
            p.ball(CHROME, .15, (x, .28, z * .67), 1, 10, 4, deep=.3)
        p.box(CHROME, (.1, .09, 1.1), (x * 1.62, .33, 0), .028)
    for z in (-.38, .38):
        p.ball(light('fff0c0'), .11, (1.2, .6, z), around=8)
    put(p, 'goose', (-.15, 1.33, 0), 50, 1.1)
    put(p, crate, (.86, .77, 0), 70, 1, 3)


def garage_back(p):
    wall(p, 11, [('7fbfae', 1.0), ('f3ebdf', 1.06), ('f4dcb4', 3)])
    for i in range(26):   # a few blocks show through the paint
        p.sheet(flat('ebcd9e'), rectangle(.42, .18), (-5.2 + i * 37 % 26 * .41, 1.3 + i * 7 % 8 * .21, .002))
    p.box(flat(WHITE), (3.3, 2.6, .06), (1.55, 1.3, .03), 0, without='back bottom')
    for i in range(8):
        p.box(Look(CORAL, .5), (3.1, .3, .05), (1.55, .16 + i * .31, .07), .015, without='back')
    p.box(cloth(CREAM.colour), (2.9, .95, .02), (1.55, 2.1, .11), 0, (0, 0, 1.5))
    text(p, [flat(c) for c in (TEAL, 'c5543f', '6c4ad9', 'e09a20')], 'GARAGE', (1.55, 2.3, .125), .36, (0, 0, 1.5))
    text(p, flat(INK), 'FAIR', (1.55, 1.86, .125), .25, (0, 0, 1.5))
    for x, name in ((-4.1, 'poster_goose'), (-3.2, 'poster_rings'), (-1.9, 'poster_moon'), (-1.05, 'poster_harbor')):
        put(p, name, (x, 1.5, .004))


def bicycle(p):
    for x in (-.42, .42):
        p.ring(INK, .28, .025, (x, 0, 0), (90, 0, 0), 14, 4)
    for a, b in (((-.42, 0), (-.15, .4)), ((-.15, .4), (.3, .42)), ((.42, 0), (.27, .56)), ((-.42, 0), (0, 0)), ((0, 0), (.3, .42)), ((0, 0), (-.19, .52))):
        p.rod(gloss(CORAL), (*a, .02), (*b, .02), .02, around=5)
    p.box(INK, (.2, .05, .1), (-.2, .54, .02), .015)
    p.rod(CHROME, (.27, .56, -.06), (.27, .56, .22), .015, around=5)


def garage_left(p):
    wall(p, 7.5, [('7fbfae', 1.0), ('f3ebdf', 1.06), ('ecd0a6', 3)])
    p.box(PALE, (1.5, .95, .03), (2.7, 1.75, .02), 0, without='back')
    for i in range(6):   # every tool in its place, but for the one that is needed
        x = 2.12 + i * .23
        if i != 4:
            p.box(gloss(PARTY[i]), (.05, .26 + i % 3 * .06, .03), (x, 1.62, .05), 0)
            p.box(METAL, (.14 if i % 2 else .035, .08 if i % 2 else .26, .035), (x, 1.84 + i % 3 * .03, .055), 0)
    put(p, bicycle, (-1.9, 2.2, .09))
    put(p, board, (.45, 2.2, .03), 0, 1, 'ARCADE', .2, Look(NIGHT), light(PINK), 1.5)
    p.box(WOOD, (1.7, .04, .3), (2.7, 2.42, .15), 0)
    for i in range(5):
        p.rod(gloss(PARTY[i]), (2.05 + i * .32, 2.44, .15), (2.05 + i * .32, 2.66, .15), .1, around=8)


@place
def garage(site):
    slab(site.floor, 'a89c90', 11, 7.5)
    tiles(site.floor, speckled('b5a797', 'aea090', 'baad9d', 'b1a494'), 11, 7.5, .75)
    walls(site, 11, 7.5, garage_back, garage_left)
    p = site.things
    put(p, stall, (-3.7, 0, -2.35), 0, 1, 'CONSOLES', TEAL)
    put(p, stall, (-1.45, 0, -2.35), 0, 1, 'OLD GAMES', CORAL)
    put(p, small_car, (1.5, 0, -2.75), -4)
    star_corner(site, 4.3, -2.5, '6c4ad9')
    interview_corner(site, 3.1, .2)
    put(p, kiosk, (-5.05, 0, 1.45), 90, 1, SUN, 2)
    put(p, kiosk, (-5.05, 0, 2.55), 90, 1, CORAL, 3)
    put(p, jumble, (-.4, 0, .3), 0, 1, VIOLET)
    put(p, fizz_bar, (4.7, 0, 1.3), -90, 1, 1.5, TEAL)
    put(p, 'television_on', (-2.9, 0, 3.05), 90, .9)
    for z, tint in ((2.7, SUN), (3.35, VIOLET)):
        put(p, 'pouf', (-1.55, 0, z), tint=tint)
    for x, y, z, turn, size in ((-5.1, 0, -3.3, 5, .6), (-5.1, .45, -3.3, -12, .48), (-5.1, 0, -2.5, 80, .5), (5.05, 0, 3.25, 20, .55), (-5.1, 0, 3.4, 90, .5)):
        put(p, carton, (x, y, z), turn, 1, size)
    put(p, 'plant', (-5.1, .375, -2.5), 0, .7)
    put(p, balloons, (-2.55, 0, -3.4))
    put(site.air, 'rug', (-2, .002, 2.9), 0, .8, tint='ea7762')
    site.air.sheet(flat('978a7c'), curve([(0, .3), (.4, .15), (.55, -.2), (.1, -.3), (-.35, -.15), (-.45, .15)], 3), (1.9, .004, -1.4), FLAT)
    for i in range(5):   # chalk, for those who wait
        site.air.strokes(flat(PARTY[i]), [[*rectangle(.42, .42), (-.21, -.21)]], (1.1 + i * .47, .004, 3.1), .035, turn=FLAT)
    bunting(site.back, (-5.5, 3, -3.6), (0, 3, -3.65), .25)
    bunting(site.back, (0, 3, -3.65), (5.5, 3, -3.6), .3)
    bulbs(site.left, (-5.35, 3, -3.7), (-5.35, 3, 0), .22)
    bulbs(site.left, (-5.35, 3, 0), (-5.35, 3, 3.7), .22)


# ---------------------------------------------------------------- Harbor Fair

def container(p, colour, long):
    p.box(flat(colour), (long, 1.6, 1.6), (0, .8, 0), .02, without='bottom')
    for x in np.arange(.25 - long / 2, long / 2 - .1, .28):
        p.box(flat(Look(colour).dark(.86)), (.1, 1.36, .03), (x, .8, .81), 0, without='back top bottom')


def tugboat(p):
    p.plate(gloss(RED), curve([(-1.7, .6), (.6, .7), (2, 0), (.6, -.7), (-1.7, -.6)], 3), .8, (0, .3, 0), FLAT, .06)
    p.box(WHITE, (1.3, .9, .9), (-.1, 1.15, 0), .08)
    p.box(gloss(TEAL), (1.5, .08, 1.05), (-.1, 1.62, 0), .025)
    for x in (-.45, -.1, .25):
        p.sheet(gloss('4a5788'), disc(.12, x, 1.25, 10), (0, 0, .455))
    p.lathe(gloss(SUN), [(.19, 1.6), (.19, 2.05), (.19, 2.25)], (-.35, 0, 0), around=10, stripes=(SUN, '40375a'))


def crane(p):
    """Has been asked to hold the sign."""
    truss(p, (0, 0, 0), (0, 4.3, 0))
    p.box(gloss(SUN), (.8, .7, .7), (0, 4.2, 0), .06)
    p.box(gloss(SUN), (5.6, .2, .2), (2, 4.6, 0), .02)
    p.box(INK, (.9, .4, .9), (0, .2, 0), .03)
    for x in (1.3, 4.3):
        p.rod(INK, (x, 4.5, 0), (x, 3.6, 0), .015, around=4)
    put(p, board, (2.8, 3.3, 0), 0, 1, 'HARBOR FAIR', .38, CREAM, (flat('27508f'),), 4)


@place
def harbor(site):
    slab(site.floor, '9c9288', 14, 9, thick=.7)
    tiles(site.floor, speckled('c2b49e', 'b9aa92', 'c9bca7', 'bdac96', 'b3a592'), 14, 7.5, (.7, .5), (0, 0, -.75))
    tiles(site.floor, speckled(*(Look(c, .6, grain=.8) for c in ('c99560', 'd6a46e', 'bf8a56'))), 14, 1.5, (.28, 1.5), (0, 0, 3.75))
    p = site.things
    for z, y, colour, long in ((-2.3, 0, CORAL, 4.2), (2.1, 0, '3f86c4', 4.4), (1.2, 1.6, SUN, 4)):
        put(site.left, container, (-7.8, y, z), 90, 1, colour, long)
    slab(site.left, '9c9288', 1.7, 9, (-7.85, 0, 0), .7)
    tiles(site.left, speckled('d8cab4'), 1.7, 9, (1.7, 9), (-7.85, 0, 0))
    put(site.left, board, (-6.94, 2.4, 1.2), 90, 1, 'ARCADE', .36, Look(NIGHT), light(PINK), 2.6)
    put(site.air, crane, (-6.5, 0, -4.1))
    for x, words, colour in ((-4.6, 'CONSOLES', '3f86c4'), (-2.2, 'OLD GAMES', CORAL), (.2, 'BOTH', TEAL)):
        put(p, stall, (x, 0, -3.05), 0, 1, words, colour)
    star_corner(site, 4.6, -3.1, '27508f')
    interview_corner(site, 3.4, 0)
    put(p, speaker, (3.2, 0, -3.9), 15)
    for i, z in enumerate((1.5, 2.6, 3.7)):
        put(p, kiosk, (-6.55, 0, z), 90, 1, PARTY[i], 2 + i % 2)
    put(p, jumble, (-2.4, 0, .5), 0, 1, SUN)
    put(p, jumble, (.6, 0, .2), 180, 1, VIOLET)
    put(p, fizz_bar, (6, 0, .6), -90, 1, 1.8, CORAL)
    for x, z in ((2, -4.2), (6.7, -4.2)):
        put(p, lamp_post, (x, 0, z))
    for x, z in ((-4, 4.25), (-1, 4.25), (2, 4.25), (5, 4.25), (6.75, -1.8)):
        bollard(p, x, z)
    put(p, 'goose', (2, .42, 4.25), 30)
    for x, z, turn in ((-6.4, -2.6, 10), (-6.4, -1.95, -8)):
        put(p, carton, (x, 0, z), turn, 1, .6)
    bunting(site.air, (2, 3, -4.2), (6.7, 3, -4.2), .35)
    bunting(site.air, (-6.5, 3.3, -4.3), (2, 3, -4.2), .25)
    put(site.air, tugboat, (3.2, -.75, -6.2), 8, 1.15)
    site.air.ball(flat('b3a99c'), 1.7, (-3.5, -.8, -9.5), .5, 12, 5)
    put(site.air, lighthouse, (-3.5, -.1, -9.5), 20, .62)


# ---------------------------------------------------------------- Everything Expo

def big_screen(p, kind, wide):
    p.box(INK, (wide + .16, wide * .56 + .16, .1), (0, 0, .05), .02)
    game_picture(p, kind, wide, wide * .56, (0, 0, .103))


def expo_back(p):
    wall(p, 18, [('3b3470', .25), ('564c9c', 4.2)], top='cfc1fb')
    for x in np.arange(-9, 9.1, 2):
        p.sheet(light('9b7dff', .6), rectangle(.05, 2.7), (np.clip(x, -8.9, 8.9), 1.6, .003))
    text(p, [light(c) for c in PARTY], 'EVERYTHING EXPO', (-3.2, 3.55, .01), .62)
    put(p, big_screen, (5.6, 3.15, 0), 0, 1, 2, 2.9)


def expo_left(p):
    wall(p, 11, [('3b3470', .25), ('4d4590', 4.2)], top='cfc1fb')
    put(p, big_screen, (-2.6, 2.9, 0), 0, 1, 3, 3)
    put(p, board, (1.9, 2.5, .03), 0, 1, 'ARCADE', .42, Look(NIGHT), light(PINK), 3)
    for i in range(7):
        p.sheet(light(PARTY[i % 6]), star(.16), (.3 + i * .55, 3.4 + i % 2 * .25, .004))


def giant_wobbo(p):
    """Six hundred times the console. It has a handle now."""
    p.lathe(WHITE, [(1.15, 0), (1.15, .22), (1.15, .22), (0, .22)], (0, 0, 0), around=24)
    p.ring(light(SUN), 1.15, .03, (0, .2, 0), around=24, sides=4)
    p.box(gloss(CORAL), (1.5, 1.1, .8), (0, 1.05, 0), .22)
    p.ring(gloss(SUN), .4, .07, (0, 1.58, 0), (90, 0, 0), 14, 6)
    for x in (-1, 1):
        p.ball(INK, .17, (x * .4, .36, .08), .9, 10, 5, deep=1.4)
        p.ball(WHITE, .19, (x * .3, 1.2, .38), 1.15, 12, 6, deep=.4)
        p.ball(INK, .09, (x * .27, 1.19, .45), 1.15, 8, 4, deep=.4)
        p.rod(gloss(CORAL), (x * .7, 1, 0), (x * 1.05, 1.15 + .3 * x, .1), .08, around=8)
    p.strokes(INK, [[(-.25, .05), (-.12, -.04), (.12, -.04), (.25, .05)]], (0, .86, .404), .05)


def giant_kettle(p):
    p.lathe(flat('27508f'), [(.95, 0), (.95, .3), (.95, .3), (0, .3)], (0, 0, 0), around=20)
    p.lathe(gloss('e6e8f0'), [(.62, .3), (.7, .55), (.6, 1.05), (.3, 1.3), (.08, 1.34), (.11, 1.45), (0, 1.5)], (0, 0, 0), around=18)
    p.rod(gloss('e6e8f0'), (.55, .7, 0), (1.05, 1.25, 0), .16, .08, around=10)
    p.ring(GOLD, .48, .05, (0, 1.3, 0), (90, 0, 0), 16, 5)
    p.ring(light(SKY), .69, .025, (0, .62, 0), around=18, sides=4)


@place
def expo(site):
    def carpet(i, j):
        if j in (4, 5) or i in (11, 12):
            return 'cf5560' if (i + j) % 2 else 'c94e5a'
        return ('8fa6dc', '889fd7')[(i + j) % 2] if j < 4 else ('72bfb2', '6bb8ab')[(i + j) % 2] if i < 11 else ('e8bf6c', 'e3b862')[(i + j) % 2]
    slab(site.floor, '3b3470', 18, 11)
    tiles(site.floor, carpet, 18, 11, 1)
    walls(site, 18, 11, expo_back, expo_left)
    p = site.things
    for x, words, colour in ((-6.3, 'DOORSTOP', 'e09a20'), (-3.6, 'WOBBO', CORAL), (-.9, 'KETTLE', '27508f')):
        put(p, stall, (x, 0, -4.05), 0, 1, words, colour)
    star_corner(site, 5.6, -4.1, RED)
    interview_corner(site, 5, .7)
    for x in (3.6, 7.9):
        truss(site.air, (x, 0, -4.9), (x, 4.1, -4.9))
        put(p, speaker, (x, 0, -4.4), 0, 1.15)
        put(site.air, spotlight, (x, 3.6, -4.7), 0, 1.4, 'fff0c0')
    for i, z in enumerate((1.2, 2.3, 3.4, 4.5)):
        put(p, kiosk, (-8.55, 0, z), 90, 1, PARTY[i], 2 + i % 2)
    put(p, giant_wobbo, (-4.2, 0, 2.3), 30, 1.1)
    put(p, giant_kettle, (1.6, 0, -3.9), -20, 1.15)
    put(p, jumble, (-.3, 0, 2.2), 0, 1, VIOLET)
    put(p, fizz_bar, (7.9, 0, 1.6), -90, 1, 2, TEAL)
    for x, z, tint in ((5.3, 4.5, CORAL), (6.1, 4.7, VIOLET), (6.9, 4.4, TEAL)):
        put(p, 'pouf', (x, 0, z), tint=tint)
    for x, z in ((-8.4, -4.9), (8.5, 5), (-2.2, -5)):
        put(p, balloons, (x, 0, z), x * 20)
    for x, z in ((8.5, -2), (-7.8, -5), (1.6, 5)):
        put(p, 'plant', (x, 0, z), 0, 1.2)
