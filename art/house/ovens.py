"""Ovens, which take the place of the stove in a row of kitchen furniture, and microwaves. Fronts look along +z."""
import numpy as np
from catalogue import piece, pieces
from faces import cheeks, closed_eyes, smile
from forms import Look, disc, rectangle, turned
from kitchen import DEEP, hob
from looks import CORAL, GOLD, INK, PINK, SUN, TEAL, VIOLET, WHITE, gloss, light
from measures import COUNTER

FRONT = DEEP / 2 - .010
WARM = light('ffb45c', .7)


def body(p, shell, rings):
    """The box and its rings. The cook's pan and pot stand on the first two."""
    p.box(shell, (.60, COUNTER - .020, DEEP - .02), (0, COUNTER / 2 - .010, 0), .014)
    hob(p, rings)


def knobs(p, tones, y, wide=.36):
    for i, tone in enumerate(tones):
        x = wide * (i / (len(tones) - 1) - .5)
        p.rod(gloss(tone), (x, y, FRONT), (x, y, FRONT + .022), .018, around=10)


@piece
def oven1(p):
    """Calm Oven: its window is a sleeping face."""
    body(p, WHITE, 4)
    knobs(p, (CORAL, SUN, TEAL, VIOLET), COUNTER - .065)
    p.box(INK, (.50, .40, .012), (0, .37, FRONT), .010, without='back')
    p.sheet(WARM, rectangle(.42, .27), (0, .345, FRONT + .0068))
    face = FRONT + .010
    closed_eyes(p, (0, .375, face), .190, .075)
    smile(p, (0, .300, face), .085, .022, .012)
    cheeks(p, (0, .318, FRONT + .0078), .290, .050)
    p.rod(gloss('d5d6e0'), (-.20, .535, FRONT + .035), (.20, .535, FRONT + .035), .010, around=8, caps='ab')


@piece
def oven2(p):
    """Cinema Oven: its window is a stage with curtains; two film reels and popcorn stand on top."""
    red, wine = gloss('d8434e', .6), gloss('8e2f45')
    body(p, wine, 2)
    knobs(p, (SUN, CORAL, SUN, TEAL, SUN), COUNTER - .060, .40)
    p.box(INK, (.52, .40, .012), (0, .345, FRONT), .006, without='back')
    p.sheet(WARM, rectangle(.44, .28), (0, .345, FRONT + .0068))
    loaf = [(x, max(y, 0)) for x, y in disc(.095, 0, 0, 20, .85) if y > -.001]
    p.plate(gloss('b9703a'), loaf, .014, (0, .207, FRONT + .010), edge=.004)
    for x in (-.045, 0, .045):
        p.box(gloss('ffe6b3'), (.010, .034, .004), (x, .258 - abs(x) * .2, FRONT + .018), .001, (0, 0, -24))
    for side in (-1, 1):
        for i in range(4):       # a curtain, drawn to the side
            x = side * (.215 - .030 * i)
            p.rod(red.dark((1, .82)[i % 2]), (x, .500, FRONT + .014), (side * (.222 - .012 * i), .300, FRONT + .014), .018, .011, 7, caps='')
            p.rod(red.dark((1, .82)[i % 2]), (side * (.222 - .012 * i), .300, FRONT + .014), (side * (.225 - .020 * i), .190, FRONT + .014), .011, .017, 7, caps='a')
        p.ring(GOLD, .026, .006, (side * .205, .300, FRONT + .014), (0, 0, 0), 10, 5)
    for i in range(6):
        p.lathe(red, [(0, -.028), (.030, -.014), (.040, .010)], (-.200 + .080 * i, .505, FRONT + .010), around=9, squash=.45)
    p.rod(GOLD, (-.24, .522, FRONT + .024), (.24, .522, FRONT + .024), .009, around=8, caps='ab')
    for i in range(9):           # bulbs, as over the entrance
        for y in (.562, .115):
            p.ball(light('fff0b8', .9), .011, (-.240 + .060 * i, y, FRONT + .006), 1, 6, 4)
    # On top, behind the pans: two reels and popcorn.
    for x, y, r in ((-.130, .115, .085), (.050, .135, .100)):
        at = np.array((x, COUNTER + y, -.170))
        p.rod(gloss('56527e'), at - (0, 0, .016), at + (0, 0, .016), r, around=18, caps='ab')
        p.ring(gloss('d5d6e0'), r, .008, at + (0, 0, .016), (90, 0, 0), 18, 5)
        for i in range(5):
            a = i * 2 * np.pi / 5
            p.sheet(gloss('d5d6e0'), disc(r * .24, r * .56 * np.sin(a), r * .56 * np.cos(a), 10), at + (0, 0, .0168))
        p.ball(GOLD, r * .14, at + (0, 0, .016), 1, 8, 4)
    p.box(gloss('56527e'), (.270, .050, .090), (-.040, COUNTER + .028, -.180), .010)
    stripes = [gloss('fffaf0'), gloss('d8434e')]
    for i in range(8):
        a, b = (np.radians(45 * i + d) for d in (0, 45))
        p.add(stripes[i % 2], [(.042 * np.sin(a), 0, .042 * np.cos(a)), (.042 * np.sin(b), 0, .042 * np.cos(b)), (.058 * np.sin(b), .115, .058 * np.cos(b)), (.058 * np.sin(a), .115, .058 * np.cos(a))],
              [(np.sin(t), 0, np.cos(t)) for t in (a, b, b, a)], [(0, 1, 2), (0, 2, 3)], (.215, COUNTER + .004, -.170))
    for i in range(11):
        a, r = i * 2.4, .017 * np.sqrt(i)
        p.ball(gloss(('fff3c9', 'ffe08a')[i % 2], .8), .020, (.215 + r * np.sin(a), COUNTER + .135 - r * .5, -.170 + r * np.cos(a)), .9, 7, 4)


def pointed(wide, high, parts=4):
    """The outline of a church window, its foot at (0, 0)."""
    t = np.linspace(0, 1, parts + 1)[1:]
    side = [(wide / 2 * np.cos(a * np.pi / 2) ** .8, high * .55 + high * .45 * np.sin(a * np.pi / 2)) for a in t]
    return [(-wide / 2, 0), (wide / 2, 0), (wide / 2, high * .55), *side[:-1], (0, high), *[(-x, y) for x, y in side[-2::-1]], (-wide / 2, high * .55)]


def baguette(p, x, z, high, crust, lean=0):
    p.lathe(crust, [(.040, 0), (.046, high * .35), (.040, high * .75), (.020, high * .95), (0, high)], (x, COUNTER, z), (0, 0, lean), 10)
    for i in range(4):
        y = high * (.22 + .17 * i)
        p.box(gloss('ffe6b3', .8), (.052, .010, .012), (x - y * np.sin(np.radians(lean)), COUNTER + y, z + .043 - .004 * i), .003, (0, 0, 24))


@piece
def oven3(p):
    """Cathedral of Bread: two pointed doors, a rose window, and towers of bread on top."""
    stone, crust = Look('e6b877', .5), gloss('c97f3d', .6)
    body(p, stone, 2)
    knobs(p, (CORAL, TEAL, VIOLET, SUN), COUNTER - .052, .46)
    for side in (-1, 1):         # buttresses
        p.box(stone.dark(.92), (.060, .54, .050), (side * .272, .270, FRONT + .012), .008)
        p.box(GOLD, (.066, .016, .056), (side * .272, .545, FRONT + .012), .004)
        x = side * .125
        p.plate(stone.dark(.80), pointed(.235, .330), .016, (x, .040, FRONT + .004), edge=.004)
        p.plate(GOLD, pointed(.200, .300), .012, (x, .046, FRONT + .012), edge=.003)
        p.sheet(WARM, pointed(.172, .276), (x, .054, FRONT + .0190))
        for dx in (-.043, .0, .043):
            p.box(GOLD, (.007, .200, .008), (x + dx, .160, FRONT + .020), 0, without='back')
        for y in (.130, .205):
            p.box(GOLD, (.165, .007, .008), (x, y, FRONT + .020), 0, without='back')
        p.ball(gloss('fffaf0'), .013, (x - side * .070, .165, FRONT + .030), 1, 8, 4)
    rose = np.array((0, .472, FRONT + .006))
    p.ring(GOLD, .088, .010, rose + (0, 0, .004), (90, 0, 0), 20, 5)
    p.sheet(light('fff0b8', .7), disc(.084, around=20), rose + (0, 0, .0045))
    for i in range(8):
        a = i * np.pi / 4
        p.sheet(light((CORAL, '5fc8e8', SUN, 'a48bf0')[i % 4], .6), disc(.0205, .052 * np.sin(a), .052 * np.cos(a), 8), rose + (0, 0, .0056))
    p.sheet(light(CORAL, .6), disc(.022, around=10), rose + (0, 0, .0056))
    # Towers and a dome, behind the pans.
    baguette(p, -.235, -.190, .400, crust)
    baguette(p, .235, -.190, .400, crust)
    baguette(p, -.150, -.200, .300, crust.dark(.94), 3)
    baguette(p, .150, -.200, .300, crust.dark(.94), -3)
    p.ball(crust, .105, (0, COUNTER + .070, -.180), 1.15, 14, 7, deep=.62)
    for lean in (-28, 0, 28):
        p.box(gloss('ffe6b3', .8), (.012, .080, .010), (np.sin(np.radians(lean)) * .080, COUNTER + .110 - abs(lean) * .0006, -.118), .003, (-18, 0, -lean))
    p.rod(GOLD, (0, COUNTER + .180, -.180), (0, COUNTER + .250, -.180), .006, around=6)
    p.ball(GOLD, .018, (0, COUNTER + .255, -.180), 1, 8, 5)


def horn(p, x, z, size, turn):
    """A gramophone's, open towards +z."""
    petals = [(.016, 0), (.022, .060), (.040, .100), (.075, .130), (.098, .140)]
    profile = [(r * size, y * size) for r, y in petals]
    at = (x, .265 + .070 * size, z)
    p.rod(GOLD, (x, .262, z), at, .012, around=8)
    p.lathe(GOLD, profile, at, turn, 14)
    p.lathe(GOLD.dark(.72), [(r * .97, y) for r, y in profile[::-1]], at, turn, 14)
    p.ball(INK, .026 * size, at + turned(turn) @ (0, .020 * size, 0), 1, 8, 4)
    p.ring(GOLD, profile[-1][0], .005, at + turned(turn) @ (0, profile[-1][1], 0), turn, 14, 5)


@pieces('microwave', 1, 2)
def microwave(p, n):
    """Humming Box, and a louder one with two horns."""
    shell = (gloss('f7f2e6', .35), gloss(CORAL, .25))[n - 1]
    p.box(shell, (.44, .26, .32), (0, .137, 0), .022)
    p.box(INK, (.28, .18, .010), (-.055, .140, .160), .010, without='back')
    p.sheet(light('ffcf7a', .45), rectangle(.23, .13), (-.055, .140, .1655))
    p.sheet(light('9fe0c5', .8), rectangle(.075, .028), (.150, .205, .1605))
    for i in range(2 + n):
        p.rod(gloss((SUN, PINK, TEAL, VIOLET)[i]), (.150, .158 - .036 * i, .155), (.150, .158 - .036 * i, .176), .013, around=10)
    if n == 1:      # a humming face
        closed_eyes(p, (-.055, .165, .170), .100, .040)
        smile(p, (-.055, .118, .170), .040, .012, .008)
    else:
        horn(p, -.105, -.030, 1.25, (62, -16, 0))
        horn(p, .120, -.020, .85, (60, 18, 0))
    for x in (-.17, .17):
        p.box(INK, (.05, .012, .24), (x, .005, 0), .003)
