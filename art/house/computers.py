"""The cases of computers, and what all parts of computers share. Each part has seven models: from the Shoebox to what one has
on the Moon. On the desk: the foot at the origin, the front looks along +z.
"""
import numpy as np
from catalogue import PIECES
from forms import Look, Piece, disc, rectangle
from looks import CHROME, CORAL, GOLD, INK, METAL, SKY, SUN, gloss, light

SHELLS = 'f4ead9', 'f3b8a4', 'a9dcd0', 'fbd37a', 'b9aaf0', '56527e', 'f7f4ff'    # of each model
GLOWS = '7fe0a8', 'ff9a8a', '7fd8f2', 'ffd84f', 'c3adff', 'ff75a8', '9ff0ff'


def series(build):
    """Makes NAME_0 to NAME_6 of a function that gets the piece, the level and the colour of its shell."""
    for level in range(7):
        def make(level=level):
            p = Piece(f'{build.__name__}_{level}')
            build(p, level, SHELLS[level])
            return p
        PIECES[f'{build.__name__}_{level}'] = make
    return build


def cathedral(p, stone):
    """Two towers with golden spires, and windows in all colours."""
    arch = lambda wide, high: [(-wide, 0), (wide, 0), (wide, high * .62), (wide * .6, high * .85), (0, high), (-wide * .6, high * .85), (-wide, high * .62)]
    p.box(stone, (.170, .225, .290), (0, .1125, -.005), .004, without='bottom')
    p.plate(stone.dark(.75), [(-.092, 0), (.092, 0), (0, .085)], .280, (0, .225, -.010), smooth=False)
    trim = p.part('trim')       # as a part of its own it doesn't darken the stone
    trim.rod(GOLD, (0, .312, -.150), (0, .312, .125), .0055, around=6, caps='ab')
    for x in (-.074, .074):
        p.box(stone, (.056, .275, .056), (x, .1375, .128), .003, without='bottom')
        trim.box(GOLD, (.062, .008, .062), (x, .277, .128), .002)
        trim.lathe(GOLD, [(.032, .281), (.014, .325), (.0015, .375)], (x, 0, .128), around=8)
        trim.ball(GOLD, .0065, (x, .376, .128), 1, 7, 4)
        for y, tone in ((.080, GLOWS[2]), (.180, GLOWS[5])):
            trim.sheet(light(tone, .8), arch(.012, .060), (x, y, .1566))
    for i, tone in enumerate((GLOWS[1], GLOWS[3], GLOWS[2], GLOWS[5])):
        for side in (-1, 1):
            trim.sheet(light(tone, .8), arch(.018, .120), (side * .0856, .060, .068 - .058 * i), (0, side * 90, 0))
    for i in range(8):          # the round window, and the door below it
        a = i * np.pi / 4
        trim.sheet(light(GLOWS[(1, 2, 5, 2)[i % 4]], .8), disc(.0085, around=8), (.0185 * np.sin(a), .178 + .0185 * np.cos(a), .1415))
    trim.sheet(light(GLOWS[3], .8), disc(.0085, around=8), (0, .178, .1415))
    trim.ring(GOLD, .032, .0040, (0, .178, .142), (90, 0, 0), 18, 5)
    trim.sheet(light(GLOWS[3], .8), arch(.026, .095), (0, 0, .1415))
    trim.strokes(GOLD, [arch(.029, .101)[1:] + arch(.029, .101)[:1]], (0, 0, .142), .006)


@series
def pc_case(p, n, shell):
    """Shoebox, Breadbox, Garden Shed, Bus Stop, Lighthouse …"""
    shell, lamp = Look(shell, .5), light(GLOWS[n], .8)
    if n == 0:      # a real shoebox, with its lid
        p.box(shell, (.20, .13, .30), (0, .065, 0), .006, without='bottom')
        p.box(Look(CORAL, .8), (.212, .045, .312), (0, .125, 0), .006, without='bottom')
        p.sheet(INK, rectangle(.10, .006), (0, .06, .1508))
        p.ball(lamp, .009, (.07, .035, .151), around=6, rings=3)
    elif n == 1:    # a bread bin
        p.box(shell, (.22, .12, .30), (0, .06, 0), .02, without='bottom')
        p.rod(shell, (-.11, .12, 0), (.11, .12, 0), .115, around=16, caps='ab')
        p.rod(CHROME, (-.05, .10, .145), (.05, .10, .145), .008, around=6)
        p.ball(lamp, .010, (.08, .05, .152), around=6, rings=3)
    elif n == 2:    # a small shed with a double door
        p.box(shell, (.20, .38, .30), (0, .205, 0), .014)
        for x in (-.048, .048):
            p.box(shell.dark(.9), (.086, .33, .008), (x, .205, .151), .003, without='back')
            p.ball(gloss(SUN), .008, (x * .25, .20, .158), around=6, rings=3)
        for x in (-.08, .08):
            p.ball(INK, .016, (x, .012, .12), around=6, rings=3)
            p.ball(INK, .016, (x, .012, -.12), around=6, rings=3)
    elif n == 3:    # a bus stop: one sees the people waiting inside
        p.box(INK, (.20, .03, .30), (0, .015, 0), .006, without='bottom')
        p.box(shell, (.22, .025, .33), (0, .385, 0), .010)
        for x in (-.09, .09):
            for z in (-.135, .135):
                p.rod(METAL, (x, .02, z), (x, .385, z), .008, around=6, caps='')
        for i, tone in enumerate((CORAL, SKY, SUN)):
            p.box(light(tone, .35), (.11, .20 + .04 * i, .05), (0, .13 + .02 * i, -.08 + .085 * i), .012, without='bottom')
        p.box(lamp, (.03, .05, .008), (.09, .30, .145), 0)
    elif n == 4:    # a lighthouse
        p.lathe(shell, [(.095, 0), (.075, .17), (.066, .30)], (0, 0, 0), around=16)
        p.lathe(Look(CORAL, .5), [(.088, .07), (.079, .14)], (0, .002, 0), around=16)
        p.lathe(Look(CORAL, .5), [(.075, .19), (.070, .25)], (0, .002, 0), around=16)
        p.lathe(INK, [(.085, .30), (.085, .312)], (0, 0, 0), around=16)
        p.ball(light('ffe9a0', 1), .040, (0, .35, 0), around=10, rings=5)
        p.lathe(Look(CORAL, .5), [(.056, .385), (.004, .425)], (0, 0, 0), around=12)
    elif n == 5:
        cathedral(p, shell)
    else:           # a piece of the Moon
        p.ball(shell, .135, (0, .14, 0), around=18, rings=10)
        for x, y, r in ((-.05, .19, .030), (.055, .13, .022), (.01, .08, .016)):
            z = np.sqrt(max(.135 ** 2 - x ** 2 - (y - .14) ** 2, 0))
            p.ball(shell.dark(.82), r, (x, y, z - r * .35), around=8, rings=4)
        p.ring(lamp, .17, .008, (0, .14, 0), (12, 0, -12), around=24, sides=5)     # lower towards the monitor, which it would touch
