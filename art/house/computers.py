"""The parts of computers, in seven models each: from the Shoebox to what one has on the Moon.
On the desk: the foot at the origin, the front looks along +z. A webcam sits on top of any monitor, .50 above the desk.
"""
import numpy as np
from catalogue import PIECES
from forms import Look, Piece, disc, rectangle
from looks import CHROME, CORAL, INK, METAL, MINT, PINK, SKY, SUN, TEAL, VIOLET, WHITE, cloth, gloss, light
from work import keys_on

TOP = .50
SHELLS = 'f4ead9', 'f3b8a4', 'a9dcd0', 'fbd37a', 'b9aaf0', '56527e', 'f7f4ff'    # of each model
GLOWS = '7fe0a8', 'ff9a8a', '7fd8f2', 'ffd84f', 'c3adff', 'ff75a8', '9ff0ff'


def series(build):
    """Makes NAME_0 to NAME_6 of a function that gets the piece, the level and its shell."""
    for level in range(7):
        def make(level=level):
            p = Piece(f'{build.__name__}_{level}')
            build(p, level, Look(SHELLS[level], .5))
            return p
        PIECES[f'{build.__name__}_{level}'] = make
    return build


def editing(screen, w, h):
    """A video that is being cut."""
    def strip(tone, wide, high, x, y, z=.0008):
        screen.sheet(light(tone, .75), rectangle(wide * w, high * h, x * w, y * h), (0, 0, z))
    strip('4a3f78', 1, 1, 0, 0, 0)
    strip('8fd8f2', .56, .50, -.17, .19)
    strip('6fcf95', .56, .14, -.17, .01, .0014)
    for i, tone in enumerate(('ff8f9f', 'ffd45e', '96e3c2', 'c3adff')):
        strip(tone, .27, .09, .31, .38 - .137 * i)
    for x, wide, tone, row in ((-.33, .27, '9b7dff', 0), (0, .31, 'ff9a4d', 0), (.31, .23, '58b0fb', 0), (-.22, .46, '45c67c', 1), (.22, .30, 'ff75a8', 1)):
        strip(tone, wide, .075, x, -.22 - .115 * row)


@series
def pc_case(p, n, shell):
    """Shoebox, Breadbox, Wardrobe, Bus Stop, Lighthouse …"""
    lamp = light(GLOWS[n], .8)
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
    elif n == 2:    # a small wardrobe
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
    elif n == 5:    # a night train
        p.box(shell, (.20, .34, .32), (0, .18, 0), .05)
        for i in range(4):
            p.box(light(GLOWS[i], .7), (.008, .05, .05), (.101, .27, -.10 + .066 * i), .002)
            p.box(light(GLOWS[i], .7), (.12, .016, .008), (0, .30 - .035 * i, .161), 0)
    else:           # a piece of the Moon
        p.ball(shell, .135, (0, .14, 0), around=18, rings=10)
        for x, y, r in ((-.05, .19, .030), (.055, .13, .022), (.01, .08, .016)):
            z = np.sqrt(max(.135 ** 2 - x ** 2 - (y - .14) ** 2, 0))
            p.ball(shell.dark(.82), r, (x, y, z - r * .35), around=8, rings=4)
        p.ring(lamp, .17, .008, (0, .14, 0), (12, 0, 0), around=24, sides=5)


@series
def pc_monitor(p, n, shell):
    """All glass is 16:9, for one sees the shop and the editor on it from near by."""
    wide = (.46, .48, .52, .56, .62, .70, .76)[n]
    rim = .016 if n == 0 else .010
    glass = wide - 2 * rim
    deep = glass * 9 / 16
    middle = TOP - rim - deep / 2
    if n == 0:      # the old one, deep as a cupboard
        p.lathe(shell.dark(.9), [(.10, 0), (.085, .03), (.06, .08)], (0, 0, -.05), around=12)
        p.box(shell, (wide, .42, .10), (0, TOP - .21, .0), .012)
        p.box(shell.dark(.95), (.36, .32, .22), (0, TOP - .21, -.14), .045)
        p.box(INK, (glass + .008, deep + .008, .010), (0, middle, .047), .002, without='back')
        screen = p.part('screen', (0, middle, .0528))
        editing(screen, glass, deep)
        screen.spot('corner', (glass / 2, deep / 2, 0))
        for i in range(5):      # it hums
            p.sheet(shell.dark(.6), rectangle(.12, .005), (-.12, .135 + .014 * i, .0508))
        for x, tone in ((.10, CORAL), (.15, shell.dark(.8))):
            p.ball(tone if tone is not CORAL else Look(CORAL, .5), .013, (x, .155, .05), around=8, rings=4)
        p.sheet(Look('ffe07a', .9), [(-.034, -.034), (.030, -.037), (.034, .030), (-.032, .034)], (0, .165, .0515), (0, 0, 5))
        return
    high = deep + 2 * rim
    p.lathe(shell, [(.11, 0), (.11, .010), (.026, .020), (.018, TOP - high)], (0, 0, -.03), around=14)
    p.box(shell, (wide, high, .030), (0, middle, 0), .008)
    p.box(INK, (glass + .006, deep + .006, .006), (0, middle, .0145), 0, without='back')
    if n >= 5:
        p.box(light(GLOWS[n], .8), (wide * .7, .010, .010), (0, TOP - high, .014), 0)
    screen = p.part('screen', (0, middle, .0182))
    editing(screen, glass, deep)
    screen.spot('corner', (glass / 2, deep / 2, 0))


@series
def pc_keyboard(p, n, shell):
    """From the fifth on, its keys glow."""
    keys = 'cfc4d8' if n < 5 else '8f88b8'
    keys_on(p, shell, keys, lambda tone, place: light(GLOWS[place % 7], .5) if n >= 4 and tone == keys else Look(tone, .6))


@series
def pc_mouse(p, n, shell):
    mats = VIOLET, CORAL, TEAL, SKY, PINK, '6c5ce0', MINT
    p.box(cloth(mats[n], 1), (.22, .006, .19), (0, .003, 0), .0028, without='bottom')
    p.ball(shell, .030, (.02, .008, .015), .75, 10, 5, deep=1.45)
    if n >= 2:
        p.box(light(GLOWS[n], .7), (.006, .006, .020), (.02, .031, -.008), 0)
    p.spot('hand_right', (.02, .03, .03), 180)


@series
def pc_webcam(p, n, shell):
    """Its foot grips the edge of the monitor."""
    p.box(INK, (.030, .020, .034), (0, .004, 0), .004)
    size = .022 + .0025 * n
    p.ball(shell, size, (0, .014 + size, .004), around=12, rings=6)
    eye = .014 + size
    p.ball(gloss('40375a', .15), size * .55, (0, eye, .004 + size * .72), around=10, rings=5)
    p.ball(light('ff5a5a', .9), .0035, (size * .6, eye + size * .55, .004 + size * .6), around=5, rings=3)
    if n >= 3:      # ears hear better
        for x in (-1, 1):
            p.ball(shell.dark(.9), size * .4, (x * size * .8, eye + size * .85, .002), around=8, rings=4)


@series
def pc_micro(p, n, shell):
    p.lathe(INK, [(.045, 0), (.045, .010), (.010, .016)], (0, 0, 0), around=14)
    high = .13 + .012 * n
    p.rod(METAL, (0, .01, 0), (0, high, 0), .006, around=6, caps='')
    p.ball(shell, .024 + .002 * n, (0, high + .022, 0), 1.25, 12, 7)
    p.ring(gloss(SUN), .025 + .002 * n, .004, (0, high + .014, 0), (90, 0, 0), around=14, sides=5)
    if n >= 3:      # a screen against spit
        p.plate(INK, disc(.042, around=14), .004, (0, high + .026, .075))


@series
def pc_headphones(p, n, shell):
    """On a stand, until somebody wears them."""
    p.part('stand').lathe(WHITE, [(.045, 0), (.045, .008), (.008, .014), (.008, .17)], (0, 0, 0), around=12)
    points = [(.078 * np.cos(a), .115 + .078 * np.sin(a), 0) for a in np.linspace(0, np.pi, 9)]
    for a, b in zip(points, points[1:]):
        p.rod(shell, a, b, .009, around=6, caps='')
    for x in (-1, 1):
        p.rod(shell, (x * .070, .10, 0), (x * .096, .10, 0), .033, around=12, caps='ab')
        p.rod(cloth(CORAL if n % 2 else TEAL), (x * .052, .10, 0), (x * .071, .10, 0), .029, around=12, caps='ab')
