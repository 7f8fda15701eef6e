"""Instruments for the music corner, named as their rows. They stand on the floor and look along +z. What one takes in
the hands is the part `hook_extern1`, with its middle where it is held."""
import numpy as np
from catalogue import PIECES
from forms import Look, Piece, curve, disc, rectangle
from looks import CHROME, CORAL, CREAM, DARK_WOOD, INK, PALE, PINK, SKY, SUN, TEAL, VIOLET, WOOD, cloth, gloss, light

BRASS = gloss('f0b83f', .2)


def instrument(name):
    def register(build):
        def make():
            p = Piece(name)
            build(p)
            return p
        PIECES[name] = make
        return build
    return register


def mirrored(half):
    return half + [(-x, y) for x, y in half[::-1] if x]


# ---- strings

GUITAR = mirrored([(0, -.22), (.11, -.205), (.165, -.14), (.170, -.07), (.112, .015), (.098, .05), (.128, .12), (.115, .19), (.045, .225)])
HORNED = mirrored([(0, -.20), (.11, -.19), (.155, -.12), (.145, -.04), (.105, .03), (.120, .12), (.150, .205), (.095, .17), (.050, .10)])
FLYING = [(0, -.05), (.17, -.26), (.235, -.23), (.055, .19), (-.055, .19), (-.235, -.23), (-.17, -.26)]
VIOLIN = mirrored([(0, -.17), (.08, -.16), (.100, -.10), (.062, -.03), (.060, .01), (.085, .07), (.070, .125), (.02, .14)])


def foot(p, high, wide=.11):
    """A stand: two arms hold the body, three legs the rest."""
    p.rod(INK, (0, .02, -.10), (0, high, -.055), .010, around=6)
    for x in (-wide, wide):
        p.rod(INK, (0, .16, -.085), (x * 1.3, 0, .09), .009, around=5, caps='')
        p.rod(INK, (x * .5, .10, -.07), (x * .5, .10, .055), .008, around=5)
    p.rod(INK, (0, .14, -.09), (0, 0, -.20), .009, around=5, caps='')


def strung(p, outline, shell, neck, size=1., deep=.075, hole=True, necks=(0,), smooth=True, strings=3, pegs=3):
    low = -min(y for _, y in outline) * size
    foot(p, low + .34 * size)
    body = p.part('hook_extern1', (0, .10 + low, .012))
    shape = np.array(curve(outline, 2) if smooth else outline, float) * size
    body.plate(shell.dark(.72), shape, deep * size, (0, 0, 0), edge=.004)
    body.plate(shell, shape * .955, .010, (0, 0, deep * size / 2 + .002), edge=.003, back=False)
    face = deep * size / 2 + .0085
    if hole:
        body.sheet(gloss(CREAM.colour), disc(.050 * size, 0, .05 * size, 14), (0, 0, face))
        body.sheet(INK, disc(.040 * size, 0, .05 * size, 14), (0, 0, face + .0008))
    else:
        for y in (-.03, .03):
            body.box(INK, (.085 * size, .016, .008), (0, y * size, face), .002, without='back')
        body.ball(gloss(SUN), .011 * size, (.085 * size, -.11 * size, face), .6, 8, 4)
    top = max(y for _, y in outline) * size
    for x in necks:
        body.box(DARK_WOOD, (.040 * size, neck, .020), (x, top - .05 * size + neck / 2, face + .002), .005)
        body.box(shell.dark(.8), (.062 * size, .11 * size, .018), (x, top + neck + .01 * size, face - .002), .006)
        for side in (-1, 1):
            for i in range(pegs):
                body.ball(gloss(CREAM.colour), .009 * size, (x + side * .040 * size, top + neck - .02 * size + .032 * i * size, face), around=6, rings=3)
        body.box(DARK_WOOD, (.080 * size, .016 * size, .010), (x, -.11 * size, face), .003, without='back')
        for i in range(strings):
            off = (i - (strings - 1) / 2) * .011 * size
            body.sheet(Look('efe4c6', .4), rectangle(.003, neck + top + .08 * size), (x + off, (neck + top) / 2 - .06 * size, face + .0135))


instrument('ukelele')(lambda p: strung(p, GUITAR, Look('f3b04e', .3, grain=.3), .20, .62, strings=2, pegs=2))
instrument('guitaracoustic1')(lambda p: strung(p, GUITAR, Look('ec9c3f', .3, grain=.3), .38, 1))
instrument('guitarelectric1')(lambda p: strung(p, HORNED, gloss(TEAL, .2), .42, .95, .042, hole=False))
instrument('guitargibsonflying')(lambda p: strung(p, FLYING, gloss(CORAL, .18), .40, 1, .042, hole=False, smooth=False))
instrument('guitardoubleneck')(lambda p: strung(p, HORNED, gloss(VIOLET, .18), .40, 1.12, .042, hole=False, necks=(-.045, .045), strings=2))
instrument('bass1')(lambda p: strung(p, HORNED, gloss('d98b4a', .3), .56, 1, .045, hole=False, strings=2, pegs=2))
instrument('bass2')(lambda p: strung(p, HORNED, gloss(SKY, .2), .58, 1.04, .045, hole=False, strings=2, pegs=2))
instrument('bass3')(lambda p: strung(p, FLYING, gloss('4c4670', .15), .58, 1, .045, hole=False, smooth=False, strings=2, pegs=2))


def violin(shell, size):
    def build(p):
        strung(p, VIOLIN, shell, .17, size, .055, hole=False, strings=2, pegs=2)
        bow = p.part('hook_extern2', (.16, .36, -.03))
        bow.rod(DARK_WOOD, (0, -.28, 0), (0, .28, 0), .005, around=5)
        bow.box(gloss(CREAM.colour), (.003, .52, .006), (.016, 0, 0), 0)
    return build


instrument('violin1')(violin(Look('c8713a', .25, grain=.3), 1))
instrument('violin2')(violin(Look('8d4630', .18, grain=.3), 1.05))
instrument('violin3')(violin(gloss(PINK, .15), 1.05))


# ---- keys

def keys(p, wide, y, z, octaves):
    p.box(gloss('fffaf0', .3), (wide, .016, .13), (0, y, z), .002, without='bottom')
    step = wide / (octaves * 7)
    for i in range(octaves * 7 - 1):
        if i % 7 not in (2, 6):
            p.box(INK, (step * .55, .012, .078), (-wide / 2 + step * (i + 1), y + .012, z - .024), .001, without='bottom')


def crossed_legs(p, high):
    for x in (-.30, .30):
        p.rod(INK, (x, 0, -.13), (x, high, .13), .012, around=6)
        p.rod(INK, (x, 0, .13), (x, high, -.13), .012, around=6)
    p.rod(INK, (-.30, high / 2, 0), (.30, high / 2, 0), .012, around=6)


def keyboard(shell, knobs, lamps=()):
    def build(p):
        crossed_legs(p, .70)
        p.box(shell, (.96, .075, .30), (0, .735, 0), .016)
        keys(p, .88, .776, .068, 3)
        for i in range(knobs):
            p.rod(gloss((SUN, CORAL, CREAM.colour)[i % 3]), (-.40 + .80 * i / max(knobs - 1, 1), .77, -.085), (-.40 + .80 * i / max(knobs - 1, 1), .795, -.085), .014, around=8)
        for i, tone in enumerate(lamps):
            p.box(light(tone, .8), (.05, .006, .014), (-.36 + .10 * i, .774, -.040), .001, without='bottom')
    return build


instrument('piano1')(keyboard(gloss('56527e', .35), 2))
instrument('synthanalog1')(keyboard(gloss(CORAL, .35), 7))
instrument('synthanalog2')(keyboard(gloss('f7f4ff', .25), 11, ('7fe0a8', 'ff9a8a', '7fd8f2', 'ffd84f', 'c3adff')))


@instrument('piano2')
def upright(p):
    """Low, so that one sees who plays it."""
    shell = Look('8d4f38', .3, grain=.4)
    p.box(shell, (1.20, .74, .30), (0, .39, -.14), .016)
    p.box(shell, (1.20, .07, .26), (0, .66, .10), .012)
    p.box(shell.dark(.85), (1.24, .030, .32), (0, .775, -.15), .010)
    keys(p, 1.08, .70, .11, 4)
    for x in (-.54, .54):
        p.rod(shell, (x, 0, .17), (x, .63, .17), .024, .030, around=8)
    p.box(gloss('fffaf0', .8), (.26, .19, .006), (0, .812, -.12), 0, (-72, 0, 0))
    for x in (-.06, .06):
        p.box(BRASS, (.035, .012, .07), (x, .04, .04), .003)


@instrument('piano3')
def grand(p):
    shell = gloss('40375a', .12)
    side = [(-.60, .10), (.60, .10), (.60, -.40), (.42, -.72), (.12, -.86), (-.20, -1.10), (-.46, -1.14), (-.60, -.98)]
    shape = curve(side, 2)
    p.plate(shell, [(x, -z) for x, z in shape], .20, (0, .74, 0), (-90, 0, 0), edge=.012)
    p.plate(shell.dark(.85), [(x * 1.03, -z * 1.02) for x, z in shape if z < -.12], .018, (0, .855, 0), (-90, 0, 0), edge=.004)  # closed: one sees who plays
    p.box(shell, (1.20, .07, .26), (0, .67, .20), .012)
    keys(p, 1.08, .715, .21, 4)
    for x, z in ((-.50, .10), (.50, .10), (-.30, -.90)):
        p.rod(shell, (x, .02, z), (x, .66, z), .024, .036, around=8)
        p.ball(BRASS, .024, (x, .024, z), 1, 8, 4)


def rhythm(shell, pads):
    def build(p):
        crossed_legs(p, .62)
        body = p.part('box', (0, .665, 0))
        body.box(shell, (.40, .060, .28), (0, 0, 0), .014)
        tones = ('ff9a8a', '7fd8f2', 'ffd84f', '7fe0a8', 'c3adff', 'ff75a8')
        for i in range(pads):
            row, column = divmod(i, 4)
            body.box(light(tones[(i * 5 + row) % 6], .45), (.062, .012, .046), (-.126 + .084 * column, .034, .09 - .058 * row), .004, without='bottom')
        body.rod(gloss(SUN), (.15, .03, -.105), (.15, .052, -.105), .018, around=10)
    return build


instrument('rithmbox1')(rhythm(gloss('56527e', .4), 8))
instrument('rithmbox2')(rhythm(gloss('f7f4ff', .3), 12))


# ---- wind

def pillar(p, high):
    p.lathe(INK, [(.11, 0), (.11, .012), (.02, .024), (.010, .04), (.010, high)], (0, 0, 0), around=12)


@instrument('harmonica')
def harmonica(p):
    pillar(p, .80)
    p.box(WOOD, (.20, .022, .12), (0, .81, 0), .006)
    body = p.part('hook_extern1', (0, .845, 0))
    body.box(CHROME, (.13, .034, .036), (0, 0, 0), .010)
    body.box(gloss(CORAL), (.118, .012, .040), (0, 0, 0), .002)


def trumpet(metal, bells):
    def build(p):
        pillar(p, .58)
        body = p.part('hook_extern1', (0, .66, 0))
        for i in range(bells):
            y = .0 + .085 * i
            body.rod(metal, (-.22, y, 0), (.14, y, 0), .010, around=8)
            body.rod(metal, (.13, y, 0), (.27, y, 0), .012, .062, around=14, caps='')
            body.lathe(metal.dark(.7), [(.060, .138), (.012, 0)], (.13, y, 0), (90, 90, 0), 14)  # its inside
        body.rod(metal, (-.08, -.055, 0), (.09, -.055, 0), .010, around=8)
        for x in (-.08, .09):
            body.rod(metal, (x, -.055, 0), (x, 0, 0), .010, around=8, caps='')
        for i in range(3):
            body.rod(metal, (-.035 + .035 * i, -.07, 0), (-.035 + .035 * i, .035, 0), .011, around=8)
            body.ball(gloss(CREAM.colour), .011, (-.035 + .035 * i, .04, 0), .7, 6, 4)
        body.ball(metal, .014, (-.225, 0, 0), 1, 8, 4)
    return build


instrument('trumpet1')(trumpet(BRASS, 1))
instrument('trumpet2')(trumpet(gloss('d5d6e0', .12), 2))


def saxophone(metal, size):
    def build(p):
        pillar(p, .34)
        body = p.part('hook_extern1', (0, .62, 0))
        way = [(-.19, .36), (-.12, .345), (-.095, .27), (-.06, 0), (-.03, -.19), (.02, -.25), (.08, -.22), (.11, -.10), (.14, .02)]
        thick = [.008, .009, .011, .018, .025, .030, .034, .040, .072]
        for (a, b), r, s in zip(zip(way, way[1:]), thick, thick[1:]):
            body.rod(metal, (a[0] * size, a[1] * size, 0), (b[0] * size, b[1] * size, 0), r * size, s * size, around=10, caps='')
        body.ball(INK, .058 * size, (.138 * size, .012 * size, 0), .2, 12, 4, (0, 0, -14))
        for i in range(6):
            y = .22 - .065 * i
            body.ball(gloss(CREAM.colour), .013 * size, ((-.085 + .0085 * i) * size, y * size, .024 * size), 1, 6, 4, deep=.6)
    return build


instrument('saxo1')(saxophone(BRASS, 1))
instrument('saxo2')(saxophone(gloss('ff9f8a', .15), 1.12))


# ---- drums

def djembe(shell, band, size):
    def build(p):
        body, foot = p.part('hook_extern1', (0, .56 * size, 0)), (0, -.56 * size, 0)
        body.lathe(shell, [(.13 * size, 0), (.075 * size, .20 * size), (.085 * size, .28 * size), (.17 * size, .48 * size), (.17 * size, .56 * size)], foot, around=18)
        body.lathe(gloss(CREAM.colour, .6), [(.172 * size, .56 * size), (0, .565 * size)], foot, around=18)
        for y in (-.025, -.10):
            body.ring(cloth(band), .172 * size, .010, (0, y * size, 0), around=18, sides=5)
    return build


instrument('djembe1')(djembe(Look('b9743f', .6, grain=.4), CORAL, 1))
instrument('djembe2')(djembe(gloss(TEAL, .4), SUN, 1.2))


def drum(p, shell, radius, high, at, turn=(0, 0, 0)):
    p.lathe(shell, [(radius, 0), (radius, high)], at, turn, 18)
    p.lathe(gloss('fbf4e6', .6), [(radius, high), (0, high + .002)], at, turn, 18)
    p.lathe(gloss('fbf4e6', .6), [(0, -.001), (radius, 0)], at, turn, 18)
    m = np.radians(turn[0])
    for h in (0, high):
        p.ring(CHROME, radius, .009, (at[0], at[1] + h * np.cos(m), at[2] + h * np.sin(m)), turn, 18, 5)


def cymbal(p, x, y, z, radius, metal=BRASS):
    p.rod(CHROME, (x, 0, z), (x, y, z), .008, around=5)
    p.lathe(metal, [(radius, 0), (radius * .3, .022), (0, .034)], (x, y, z), (8, 0, 0), 16)
    p.lathe(metal.dark(.8), [(0, .0), (radius, -.001)], (x, y, z), (8, 0, 0), 16)


def drums(shell, more):
    def build(p):
        drum(p, shell, .27, .36, (0, .28, -.14), (90, 0, 0))
        p.sheet(gloss(SUN), disc(.09, 0, 0, 16), (0, .28, .223))
        for x in (-.16, .16):
            drum(p, shell, .135, .15, (x, .60, -.02), (-12, 0, 0))
        drum(p, shell, .17, .14, (-.42, .46, -.24))
        drum(p, shell, .19, .30, (.44, .16, -.24))
        for x, z, y in ((-.42, -.24, .46), (.44, -.24, .16)):
            for a in range(3):
                p.rod(CHROME, (x + .10 * np.sin(a * 2.1), y, z + .10 * np.cos(a * 2.1)), (x + .17 * np.sin(a * 2.1), 0, z + .17 * np.cos(a * 2.1)), .008, around=5, caps='')
        cymbal(p, -.58, .92, 0, .20)
        cymbal(p, .56, 1.00, .02, .22)
        if more:
            cymbal(p, .0, 1.12, -.02, .17, gloss(PINK, .2))
            drum(p, shell, .15, .22, (.78, .34, -.12))
            for a in range(3):
                p.rod(CHROME, (.78 + .09 * np.sin(a * 2.1), .34, -.12 + .09 * np.cos(a * 2.1)), (.78 + .14 * np.sin(a * 2.1), 0, -.12 + .14 * np.cos(a * 2.1)), .008, around=5, caps='')
        p.rod(CHROME, (0, 0, -.62), (0, .42, -.62), .022, around=8)
        p.lathe(cloth(CORAL), [(0, 0), (.16, .004), (.17, .04), (.15, .065), (0, .07)], (0, .42, -.62), around=16)
        for name, x in (('hook_extern1', -.06), ('hook_extern2', .06)):
            stick = p.part(name, (-.42 + x, .62, -.24))
            stick.rod(PALE, (0, 0, -.14), (0, 0, .14), .007, around=5, caps='ab')
    return build


instrument('drums1')(drums(gloss(SKY, .25), False))
instrument('drums2')(drums(gloss(VIOLET, .2), True))


# ---- voice

def voice(tone, level):
    def build(p):
        p.lathe(INK, [(.14, 0), (.14, .014), (.03, .026), (.012, .05), (.012, 1.26)], (0, 0, 0), around=14)
        head = p.part('hook_extern1', (0, 1.30, .03))
        head.rod(INK, (0, -.05, -.03), (0, .06, .015), .017, .022, around=8)
        head.ball((CHROME, gloss(SUN, .2), light('c3adff', .3))[level], (.034, .038, .046)[level], (0, .088, .028), 1.1, 12, 6)
        if level == 0:
            p.ring(cloth(tone), .020, .010, (0, 1.10, 0), around=10, sides=5)
        else:
            head.ring(gloss(tone), .085, .007, (0, .085, .09), (90, 0, 0), 18, 5)
    return build


instrument('micro1')(voice(CORAL, 0))
instrument('micro2')(voice(TEAL, 1))
instrument('micro3')(voice(VIOLET, 2))

# ---- what stands behind a music video

def green_screen(wide, case):
    def build(p):
        """`screen` rolls up from its case when it is stretched."""
        p.rod(case, (-wide / 2 - .04, .06, 0), (wide / 2 + .04, .06, 0), .055, around=10, caps='ab')
        for x in (-wide / 2, wide / 2):
            p.box(INK, (.04, .02, .24), (x, .01, 0), .004, without='bottom')
        screen = p.part('screen', (0, .1, 0))
        screen.box(Look('4fd06a', .95, even=True), (wide, 1.8, .012), (0, .9, 0), 0)
        screen.box(case, (wide + .04, .04, .04), (0, 1.8, 0), .008)
    return build

instrument('green_screen_0')(green_screen(1.3, gloss(CREAM.colour)))
instrument('green_screen_1')(green_screen(1.6, gloss(TEAL)))
instrument('green_screen_2')(green_screen(1.9, gloss(VIOLET)))
