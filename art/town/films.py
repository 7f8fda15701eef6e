"""What The Last Row shows: each film is 5.2 by 2.7 m around the origin, unlit. Its parts move as FILM.controller says.
Tint 1 is the sky, 2 the hills. What comes into the picture waits behind the curtains, up to 4 m from the middle."""
import numpy as np
from building_site import flat, model
from forms import Look, curve, disc, rectangle
from kit import heart, star
from looks import CORAL, CREAM, PINK, SUN, TEAL, VIOLET
from signs import text

INK, NIGHT = '33294a', '2b2748'
WIDE, HIGH = 5.2, 2.7


def show(on, colour, outline, layer):
    """Higher layers lie before lower ones."""
    on.sheet(colour if isinstance(colour, Look) else flat(colour), outline, (0, 0, .006 * layer))


def backdrop(p, sky='8fd0f5', hills='7cc576', path='ecd3a4'):
    sky, hills = Look(sky, tint=1, even=True), Look(hills, tint=2, even=True)
    show(p, sky, rectangle(WIDE, HIGH), 0)
    show(p, hills.dark(.85), [(-2.6, -1.35), (2.6, -1.35), *[(x, -.25 + .25 * np.sin(x * 1.5)) for x in np.linspace(2.6, -2.6, 16)]], 2)
    show(p, hills, rectangle(WIDE, .7, 0, -1), 3)
    if path:
        show(p, path, rectangle(WIDE, .22, 0, -.95), 4)


def cloud(p, name='cloud'):
    part = p.part(name, (0, .85, 0))
    for x, r in ((-.28, .16), (0, .24), (.3, .17)):
        show(part, 'f7f1e8', disc(r * 1.2, x, r - .2, 12, .75), 2)


def town(p, name='town'):
    part = p.part(name, (0, -.82, 0))
    for x, tall, colour, roof in ((-.36, .6, 'f7d9a8', CORAL), (0, .85, 'f5b5c4', '7a6bb8'), (.36, .55, 'fbf1dd', TEAL)):
        show(part, colour, rectangle(.36, tall, x, tall / 2), 5)
        show(part, roof, [(x - .2, tall), (x + .2, tall), (x, tall + .26)], 5)
        show(part, '6d7fb0', rectangle(.12, .14, x, tall - .2), 6)


def tree(p, name='tree', leaves='3f9460'):
    part = p.part(name, (0, -.82, 0))
    show(part, '9a6442', rectangle(.12, .6, 0, .3), 5)
    show(part, leaves, disc(.42, 0, .85, 14), 6)


def goat(p, name, coat='f7f1e8', luggage=None, looks=1, y=-.98):
    """`looks` is 1 to the right and -1 to the left."""
    part = p.part(name, (0, y, .01 if luggage else 0))

    def draw(colour, outline, layer):
        show(part, colour, np.array(outline)[::looks] * (looks, 1), layer)
    for x in (-.24, -.13, .13, .24):
        draw('6d5f78', rectangle(.055, .3, x, .15), 7)
    draw('8a6a48', [(.3, .85), (.4, .85), (.2, 1.12)], 7)
    for outline in (disc(.36, 0, .42, 14, .56), disc(.19, .42, .76, 12, .75), [(.15, .45), (.36, .45), (.44, .75), (.27, .75)], [(.46, .66), (.56, .68), (.5, .48)], [(-.3, .5), (-.46, .68), (-.34, .4)]):
        draw(coat, outline, 8)
    draw(INK, disc(.028, .46, .8, 6), 9)
    if luggage:
        draw(luggage, rectangle(.36, .24, -.06, .73), 9)
    return draw


def the_end(p):
    end = p.part('end')
    show(end, INK, rectangle(WIDE, HIGH), 12)
    text(end, flat(SUN), 'THE', (0, .4, .08), .62)
    text(end, flat(CREAM), 'END', (0, -.45, .08), .4)


@model
def film(p):
    """A goat leaves town."""
    backdrop(p)
    show(p.part('sun', (1.5, .7, 0)), 'ffe9a8', disc(.34), 1)
    cloud(p)
    town(p)
    tree(p)
    goat(p, 'goat', luggage=CORAL)
    goat(p, 'other_goat', 'b98a5e')
    the_end(p)


@model
def film_return(p):
    """The goat comes back, by tram, and finds a cake."""
    backdrop(p, 'ffc79a', '9aa868')
    show(p.part('sun', (0, 0, 0)), 'fff0b8', disc(.4), 1)
    cloud(p)
    town(p)
    for x in np.linspace(-2.55, 2.55, 18):
        show(p, '8a7a6a', rectangle(.16, .045, x, -1.07), 4)
    show(p, '6d5f78', rectangle(WIDE, .03, 0, -1.03), 5)
    tram = p.part('tram', (0, -1, 0))
    show(tram, INK, [(-.08, 1.05), (.08, 1.05), (.2, 1.25), (0, 1.38), (-.2, 1.25)], 4)
    show(tram, SUN, curve([(-.66, .1), (.66, .1), (.68, 1), (-.68, 1)], 3), 5)
    show(tram, TEAL, rectangle(1.3, .2, 0, .3), 6)
    for x in (-.46, 0, .46):
        show(tram, 'dcebfd', rectangle(.34, .34, x, .7), 6)
    show(tram, 'f7f1e8', disc(.13, .44, .66, 12, .75), 7)   # the driver, on his only working day
    show(tram, CORAL, [(.32, .66), (.32, .6), (.2, .62)], 7)
    show(tram, INK, disc(.02, .4, .69, 6), 8)
    for x in (-.42, .42):
        show(tram, INK, disc(.13, x, .08, 12), 6)
        show(tram, 'c9cbdc', disc(.05, x, .08, 8), 7)
    goat(p, 'goat', luggage=CORAL, looks=-1)
    goat(p, 'other_goat', 'b98a5e')
    cake = p.part('cake', (0, -.98, .012))
    show(cake, 'c9cbdc', rectangle(.56, .04, 0, .02), 9)
    show(cake, 'f5d9b0', rectangle(.46, .24, 0, .16), 9)
    show(cake, PINK, rectangle(.48, .09, 0, .28), 10)
    for x in (-.14, 0, .14):
        show(cake, TEAL, rectangle(.03, .14, x, .39), 9)
        show(cake, SUN, disc(.03, x, .49, 6, 1.5), 10)
    the_end(p)


@model
def film_gala(p):
    """The same goat, better dressed: a night of steps, lamps and one bow."""
    show(p, Look(NIGHT, tint=1, even=True), rectangle(WIDE, HIGH), 0)
    for i in range(16):
        p.sheet(flat('fff0c0'), star(.03 + .015 * (i % 3)), ((i * .618 % 1 - .5) * 5, .35 + .9 * (i * .381 % 1), .006))
    for name, x in (('beam1', -1.9), ('beam2', 1.9)):
        show(p.part(name, (x, -.9, 0)), '5a5490', [(-.05, 0), (.05, 0), (.36, 2.4), (-.36, 2.4)], 2)
    show(p, '6b2c52', rectangle(2.5, 1.6, 0, -.15), 3)
    show(p, 'f0bb4a', [(-1.4, .62), (1.4, .62), (0, 1.15)], 4)
    for x in (-1.1, -.55, .55, 1.1):
        show(p, 'fbeed4', rectangle(.14, 1.45, x, -.12), 4)
    show(p, 'ffe9a8', rectangle(.72, 1.1, 0, -.3), 4)
    p.sheet(flat('c8404a'), heart(.16), (0, .78, .03))
    show(p, '3d3a78', rectangle(WIDE, .55, 0, -1.08), 5)
    show(p, 'c8404a', [(-.36, -.82), (.36, -.82), (.5, -.98), (2.6, -.98), (2.6, -1.2), (-2.6, -1.2), (-2.6, -.98), (-.5, -.98)], 6)
    for x in (-2.2, -1.2, 1.2, 2.2):
        show(p, 'f0bb4a', rectangle(.05, .42, x, -1.12), 10)
        show(p, 'f0bb4a', disc(.05, x, -.89, 8), 10)
    for a, b in ((-2.2, -1.2), (1.2, 2.2)):
        line = [(x, -.95 - .1 * np.sin((x - a) / (b - a) * np.pi)) for x in np.linspace(a, b, 8)]
        show(p, 'a8243c', [*line, *[(x, y - .045) for x, y in line[::-1]]], 10)
    dressed = goat(p, 'goat')
    dressed(INK, rectangle(.26, .05, .4, .9), 10)
    dressed(INK, rectangle(.17, .2, .4, 1.01), 10)
    dressed('c8404a', rectangle(.175, .045, .4, .945), 11)
    for side in (-1, 1):
        dressed('c8404a', [(.34, .54), (.34 + side * .1, .6), (.34 + side * .1, .48)][::side], 10)
    dressed = goat(p, 'other_goat', 'b98a5e', looks=-1)
    for i, x in enumerate((.31, .37, .43, .49)):
        dressed('f0bb4a', [(x - .03, .89), (x + .03, .89), (x, 1.0 + .03 * (i in (1, 2)))], 10)
    for i in range(5):
        dressed('fffaf2', disc(.026, .2 + i * .045, .55 - .02 * np.sin(i * .8), 8), 10)
    for i, (x, y) in enumerate(((-2.1, -1), (-1.45, -1.12), (1.5, -1.05), (2.15, -1.1))):
        flash = p.part(f'flash{i + 1}', (x, y, .068))
        flash.sheet(flat('fffaf2'), star(.36, points=8), (0, 0, 0))
    the_end(p)


@model
def film_for_two(p):
    """Two in a boat, and one popcorn."""
    show(p, Look('f7a8a0', tint=1, even=True), rectangle(WIDE, HIGH), 0)
    show(p.part('moon', (0, 0, 0)), 'fff4d0', disc(.42), 1)
    show(p, Look('4a68a8', tint=2, even=True), rectangle(WIDE, 1.05, 0, -.825), 3)
    glitter = p.part('glitter', (0, -.75, 0))
    for i in range(7):
        show(glitter, 'fff0c8', disc(.26 - .02 * i, .08 * np.sin(i * 2.3), .28 - i * .13, 10, .07), 4)
    show(p, '8a6fa8', [(-2.6, -.3), (-1.2, -.3), (-1.5, -.12), (-2, .02), (-2.6, -.02)], 2)
    show(p, 'fbf1dd', [(-2.06, 0), (-1.9, 0), (-1.93, .42), (-2.03, .42)], 2)
    show(p, CORAL, [(-2.06, .42), (-1.9, .42), (-1.98, .54)], 2)
    boat = p.part('boat', (0, -.82, 0))
    inside = boat.part('left_goat', (-.45, .06, 0)), boat.part('right_goat', (.45, .06, 0))
    for part, coat, looks in zip(inside, ('f7f1e8', 'b98a5e'), (1, -1)):
        for colour, outline, layer in (('8a6a48', [(.02, .68), (.12, .68), (-.08, .95)], 5), (coat, disc(.25, -.05, .2, 14, 1), 6), (coat, [(-.12, .25), (.1, .25), (.16, .58), (-.02, .58)], 6),
                                       (coat, disc(.19, .14, .6, 12, .75), 6), (coat, [(.18, .5), (.28, .52), (.22, .32)], 6), (INK, disc(.028, .18, .64, 6), 7)):
            show(part, colour, np.array(outline)[::looks] * (looks, 1), layer)
    show(boat, 'c8404a', [(-.13, .3), (.13, .3), (.1, .02), (-.1, .02)], 7)
    for i in range(7):
        show(boat, 'fff3c4', disc(.05, -.11 + .037 * i, .33 + .035 * (i % 2), 8), 8)
    show(boat, '9a5a40', [(-1.05, .14), (1.05, .14), (.78, -.26), (-.78, -.26)], 8)
    show(boat, 'fbeed4', rectangle(2.12, .06, 0, .12), 9)
    for i in range(3):
        part = p.part(f'heart{i + 1}', (0, 0, .05))
        part.sheet(flat((PINK, CORAL, 'fff0c8')[i]), heart(.13 + .03 * (i % 2)), (0, 0, 0))
    for i in range(9):
        show(p, '7f9ad0', disc(.3, (i * .618 % 1 - .5) * 4.6, -.55 - .085 * i, 8, .035), 10 if i > 4 else 4)
    the_end(p)


@model
def film_marathon(p):
    """Nine times round the hill. A snail does it, too."""
    backdrop(p)
    show(p.part('sun', (0, 0, 0)), 'ffe9a8', disc(.3), 1)
    show(p.part('moon', (0, 0, 0)), 'fff4d0', curve([(.1, .3), (-.26, .16), (-.26, -.16), (.1, -.3), (-.06, 0)], 4), 1)
    cloud(p)
    town(p)
    tree(p)
    tree(p, 'cherry', 'f5a5bc')
    runner = goat(p, 'goat')
    runner(CORAL, [(.25, .84), (.6, .84), (.58, .9), (.27, .9)], 10)
    runner(CORAL, [(.27, .9), (.25, .84), (.08, .98), (.12, 1.02)], 10)
    runner('fbf4e6', rectangle(.24, .2, 0, .44), 10)
    runner(VIOLET, star(.08, 0, .44), 11)
    snail = p.part('snail', (0, -1.14, .012))
    show(snail, SUN, [(-.24, 0), (.3, 0), (.34, .2), (.24, .22), (.18, .08), (-.2, .08)], 9)
    show(snail, VIOLET, disc(.17, -.02, .2, 14), 10)
    show(snail, 'cfc1fb', disc(.09, -.02, .2, 10), 11)
    show(snail, CORAL, rectangle(.13, .035, .3, .215), 11)
    show(snail, INK, disc(.018, .31, .17, 6), 11)
    ribbon = p.part('ribbon', (0, -1.05, .005))
    for x in (-.03, .5):
        show(ribbon, 'fbf4e6', rectangle(.05, 1.5, x, .75), 5 if x < 0 else 6)
    for i in range(8):
        show(ribbon, (INK, 'fbf4e6')[i % 2], rectangle(.075, .16, -.02 + i * .075, 1.46), 6)
    the_end(p)
