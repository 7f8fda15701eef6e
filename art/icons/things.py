"""The things that always stand on the screen: what the HUD counts, and its menu.

They are shown 15 to 50 pixels high. So each is one bold shape in one or two colours, seen from the front and about a metre
high, and what a smaller picture would lose is left out."""
import numpy as np
from catalogue import piece
from forms import curve, disc, rectangle
from gags import rays, tube
from looks import Look, gloss, light

O, UPRIGHT = (0, 0, 0), (90, 0, 0)
RED, GOLD, AMBER, TEAL, SKY, VIOLET, PINK, LEAF, INK, WHITE, PAPER = (
    gloss(c, .45) for c in ('e5484d', 'ffc02e', 'f08a1e', '17897c', '4d9ff0', '8a66e8', 'f77fae', '3fae62', '3d3358', 'ffffff', 'fdf3df'))
SKIN, DARK_SKIN, HAIR = gloss('f0b183', .6), gloss('b87448', .6), gloss('5b3a34', .6)


def bust(p, x, shirt, skin, hair, size=1., z=0):
    """Head and shoulders, as a peg doll has them."""
    p.lathe(shirt, [(0, -.5), (.34 * size, -.5), (.35 * size, -.32), (.27 * size, -.14), (.1 * size, -.03), (0, -.02)], (x, 0, z), around=32, squash=.7)
    head = -.02 + .22 * size
    p.ball(skin, .25 * size, (x, head, z), 1, 32, 20)
    p.ball(hair, .275 * size, (x, head + .055 * size, z - .05 * size), .98, 32, 20)
    for side in (-1, 1):
        p.ball(INK, .034 * size, (x + side * .09 * size, head - .03 * size, z + .235 * size), 1.4, 12, 8)


@piece
def me(p):
    bust(p, -.06, gloss('ef6f5a', .5), SKIN, HAIR, 1.15)
    p.rod(gloss('ef6f5a', .5), (.2, -.34, .1), (.4, .02, .14), .085, .075, caps='ab')
    p.ball(SKIN, .105, (.42, .12, .15), 1.1, 20, 12)


@piece
def friend(p):
    bust(p, .23, VIOLET, DARK_SKIN, INK, .95, -.2)
    bust(p, -.2, TEAL, SKIN, gloss('e59a3a', .6), 1., .12)


@piece
def talent(p):
    pink, groove = gloss('f58fb0', .5), gloss('c9547f', .6)
    for side in (-1, 1):
        for x, y, r in ((.16, .24, .2), (.33, .1, .19), (.34, -.12, .18), (.17, -.2, .2), (.16, .03, .22)):
            p.ball(pink, r, (side * x, y + .03, 0), 1, 24, 16)
        tube(p, groove, [(side * .14, .34), (side * .25, .2), (side * .13, .12)], .026, .2)
        tube(p, groove, [(side * .42, .06), (side * .27, .0), (side * .31, -.12)], .026, .19)
        tube(p, groove, [(side * .12, -.06), (side * .2, -.17), (side * .12, -.27)], .026, .205)
    tube(p, groove, [(0, .43), (0, .1), (0, -.34)], .032, .13)


def card(p, look, at, turn, sign, shape):
    p.plate(INK, rectangle(.54, .8), .05, at, turn, .02)
    p.plate(look, rectangle(.43, .69), .012, (at[0], at[1], at[2] + .028), turn)
    p.plate(sign, shape, .03, (at[0], at[1], at[2] + .04), turn, .008)


def heart(size):
    return [(x * size, y * size) for x, y in curve([(0, -.42), (.3, -.14), (.46, .16), (.28, .4), (0, .22), (-.28, .4), (-.46, .16), (-.3, -.14)])]


@piece
def cards(p):
    card(p, VIOLET, (-.17, .01, 0), (0, 0, 17), GOLD, rays(5, .075, .16))
    card(p, RED, (.17, -.03, .08), (0, 0, -13), WHITE, heart(.38))


@piece
def channel(p):
    for side in (-1, 1):
        p.rod(INK, (side * .03, .2, 0), (side * .24, .46, 0), .026, caps='ab')
        p.ball(RED, .05, (side * .24, .46, 0), 1, 14, 10)
    p.box(TEAL, (.96, .66, .3), (0, -.1, 0), .09)
    p.box(INK, (.78, .48, .04), (0, -.1, .145), .05)
    p.box(light('a9d8ff', .25), (.7, .4, .04), (0, -.1, .155), .04)
    p.plate(RED, [(-.1, -.13), (.15, 0), (-.1, .13)], .03, (0, -.1, .19), edge=.008)


def coin(p, at, turn=(0, 0, 0), radius=.3):
    p.lathe(GOLD, [(0, -.05), (radius, -.05), (radius, .05), (radius * .84, .05), (radius * .8, .03), (0, .03)], at, turn, 40)


@piece
def money(p):
    for i, x in enumerate((.02, -.02, .03, 0)):
        coin(p, (.17 + x, -.41 + .115 * i, -.1), radius=.29)
        p.ring(AMBER, .292, .016, (.17 + x, -.41 + .115 * i, -.1), around=40)
    p.lathe(AMBER, [(0, -.05), (.34, -.05), (.34, .04), (0, .04)], (-.13, .09, .18), (80, 0, 0), 40)
    coin(p, (-.13, .09, .2), (80, 0, 0), .335)
    p.plate(AMBER, rays(5, .1, .2), .03, (-.13, .095, .25), (-10, 0, 0))


@piece
def goal(p):
    for i, (radius, look) in enumerate(((.47, RED), (.35, WHITE), (.235, RED), (.12, WHITE))):
        p.lathe(look, [(0, 0), (radius, 0), (radius, .05 + .025 * i), (0, .05 + .025 * i)], O, UPRIGHT, 48)
    p.rod(INK, (.02, .02, .12), (.36, .36, .3), .03, caps='ab')
    p.plate(GOLD, [(-.02, 0), (.1, .14), (.24, .14), (.12, 0), (.24, -.14), (.1, -.14)], .04, (.31, .31, .3), (0, 0, 45), .008)


@piece
def phone(p):
    p.box(INK, (.54, .98, .09), O, .05)
    p.box(light('d9ecff', .2), (.45, .8, .02), (0, .02, .045), .008)
    for i, look in enumerate((RED, GOLD, TEAL, VIOLET, SKY, PINK)):
        p.box(look, (.155, .155, .03), (-.1 + .2 * (i % 2), .27 - .205 * (i // 2), .06), .014)
    p.box(WHITE, (.16, .03, .02), (0, -.43, .045), .008)


# ---------------------------------------------------------------- what one has

def sparkle(size, thin=.26):
    return [((size if i % 2 == 0 else size * thin) * np.sin(i * np.pi / 4), (size if i % 2 == 0 else size * thin) * np.cos(i * np.pi / 4)) for i in range(8)]


@piece
def experience(p):
    p.plate(GOLD, sparkle(.46, .4), .12, (-.07, -.04, 0), edge=.03)
    p.plate(VIOLET, sparkle(.2, .36), .1, (.34, .33, .02), edge=.02)


@piece
def inspiration(p):
    bulb = light('ffb91f', .06)
    p.lathe(bulb, [(0, -.2), (.14, -.2), (.19, -.08), (.31, .08), (.34, .2), (.31, .34), (.2, .46), (0, .5)], O, around=40)
    p.lathe(gloss('8a82a0', .4), [(0, -.48), (.1, -.47), (.15, -.41), (.16, -.2), (0, -.2)], O, around=32)
    for y in (-.38, -.28):
        p.ring(INK, .155, .02, (0, y, 0), around=32)
    tube(p, AMBER, [(-.09, .2), (-.05, .06), (0, .16), (.05, .06), (.09, .2)], .024, .33)


@piece
def energy(p):
    p.plate(GOLD, [(-.02, .5), (-.36, -.08), (-.1, -.08), (-.2, -.5), (.38, .13), (.1, .13), (.28, .5)], .14, O, edge=.03)


@piece
def hunger(p):
    for side in (-1, 1):
        p.ball(RED, .3, (side * .15, -.08, 0), 1.13, 32, 20)
        p.ball(RED, .2, (side * .13, -.28, 0), .9, 28, 18)
    p.ball(RED, .28, (0, -.14, .06), 1.1, 32, 20)
    p.rod(HAIR, (0, .16, 0), (.05, .42, 0), .035, caps='ab')
    p.plate(LEAF, curve([(0, 0), (.12, .12), (.3, .13), (.2, -.02)]), .05, (.06, .26, .04), edge=.015)


# ---------------------------------------------------------------- what fans want, and how they are

@piece
def video(p):
    stripes = rectangle(.94, .17)
    p.box(INK, (.94, .6, .1), (0, -.16, 0), .04)
    p.plate(WHITE, [(-.1, -.14), (.16, 0), (-.1, .14)], .03, (0, -.19, .06))
    for y, turn in ((.15, 0), (.37, 13)):
        p.plate(INK, stripes, .1, (0, y, 0), (0, 0, turn), .015)
        for x in (-.36, -.06, .24):
            tilt = np.radians(turn)
            p.plate(WHITE, [(-.08, -.083), (.05, -.083), (.13, .083), (0, .083)], .02, (x * np.cos(tilt), y + x * np.sin(tilt), .052), (0, 0, turn))


@piece
def comment(p):
    p.plate(SKY, [(-.34, -.5), (.04, -.16), (-.32, -.12)], .12, O, edge=.02)
    p.box(SKY, (.98, .66, .16), (0, .1, 0), .075)
    for x in (-.25, 0, .25):
        p.ball(WHITE, .085, (x, .1, .07), 1, 20, 12)


@piece
def ticket(p):
    notch = lambda x, way: [(x + way * .09 * np.cos(a), .09 * np.sin(a)) for a in np.linspace(-np.pi / 2, np.pi / 2, 9)]
    outline = [(-.5, -.3), (.5, -.3), *notch(.5, -1), (.5, .3), (-.5, .3), *reversed(notch(-.5, 1))]
    p.plate(gloss('f0643c', .45), outline, .08, O, (0, 0, 14), .015)
    p.plate(WHITE, rays(5, .085, .18), .03, (.03, .01, .05), (0, 0, 14))


def face(p, skin, mouth, brows=0, eyes=True):
    p.ball(skin, .47, O, 1, 48, 32)
    for side in (-1, 1):
        if eyes:
            p.ball(INK, .065, (side * .17, .08, .42), 1.35, 16, 10, deep=.6)
        if brows:
            tube(p, INK, [(side * .08, .17 if brows > 0 else .3), (side * .28, .3 if brows > 0 else .22)], .03, .4)
    if mouth:
        tube(p, INK, mouth, .034, .42)


SUNNY = gloss('ffc830', .5)


@piece
def happy(p):
    face(p, SUNNY, None)
    p.plate(gloss('8d2f3c', .6), [(.2 * np.cos(a), .2 * np.sin(a)) for a in np.linspace(np.pi, 2 * np.pi, 15)], .03, (0, -.07, .44), edge=.008)


@piece
def calm(p):
    face(p, SUNNY, [(-.14, -.14), (0, -.185), (.14, -.14)])


@piece
def sad(p):
    face(p, gloss('6fb1ef', .5), [(-.15, -.22), (0, -.13), (.15, -.22)], -1)


@piece
def angry(p):
    face(p, gloss('ee5a48', .5), [(-.15, -.22), (0, -.13), (.15, -.22)], 1)


@piece
def love(p):
    p.plate(RED, heart(1.08), .2, O, edge=.06)


# ---------------------------------------------------------------- what one is after

@piece
def award(p):
    for side in (-1, 1):
        p.ring(AMBER, .15, .035, (side * .3, .2, 0), UPRIGHT, 28, 10)
    p.lathe(GOLD, [(0, -.12), (.07, -.12), (.2, -.02), (.3, .16), (.33, .44), (.29, .44), (0, .3)], O, around=40)
    p.rod(AMBER, (0, -.32, 0), (0, -.08, 0), .06, around=20)
    p.lathe(INK, [(0, -.5), (.27, -.5), (.25, -.34), (0, -.34)], O, around=36)
    p.plate(WHITE, rays(5, .055, .12), .03, (0, .19, .31), (-12, 0, 0))


@piece
def story(p):
    p.box(gloss('ffd9a0', .6), (1, .7, .08), O, .035)
    tube(p, AMBER, [(-.47, .31), (-.22, .1), (0, -.06), (.22, .1), (.47, .31)], .024, .05)
    p.plate(RED, heart(.42), .06, (0, -.04, .08), edge=.015)


@piece
def mission(p):
    p.plate(GOLD, rays(5, .25, .52), .16, O, edge=.05)


@piece
def network(p):
    p.ball(SKY, .46, O, 1, 48, 32)
    for x in (0, .27):
        for side in ((1,) if x == 0 else (-1, 1)):
            tube(p, WHITE, [(side * x * np.cos(a), .455 * np.sin(a)) for a in np.linspace(-1.5, 1.5, 7)], .022, .44 - x * .35)
    for y, wide in ((.17, .42), (-.17, .42)):
        tube(p, WHITE, [(-wide, y), (0, y * 1.15), (wide, y)], .022, .38)


@piece
def reputation(p):
    dark, pale = gloss('2f8fd8', .3), gloss('bfe6ff', .3)
    p.plate(SKY, [(-.48, .14), (-.26, .4), (.26, .4), (.48, .14), (0, -.46)], .16, O, edge=.02)
    p.sheet(pale, [(-.2, .13), (-.1, .37), (.1, .37), (.2, .13)], (0, 0, .085))
    p.sheet(dark, [(-.44, .11), (-.2, .11), (-.02, -.4)], (0, 0, .085))
    p.sheet(dark, [(.44, .11), (.2, .11), (.02, -.4)], (0, 0, .085))


@piece
def exam(p):
    p.box(TEAL, (1, .68, .05), (0, -.02, -.05), .02)
    for side in (-1, 1):
        p.box(PAPER, (.46, .6, .08), (side * .235, .01, .02), .035, (0, -side * 12, 0))
        for i in range(3):
            p.box(gloss('b9a98c'), (.3 - .08 * (i == 2), .045, .02), (side * .24, .17 - .15 * i, .075), .005, (0, -side * 12, 0))


# ---------------------------------------------------------------- the year

@piece
def spring(p):
    for i in range(5):
        a = np.pi / 2 + i * 2 * np.pi / 5
        p.ball(PINK, .2, (.27 * np.cos(a), .27 * np.sin(a), 0), 1, 28, 18, deep=.5)
    p.ball(GOLD, .15, (0, 0, .07), 1, 24, 16, deep=.7)


@piece
def summer(p):
    p.plate(AMBER, rays(10, .34, .52), .08, O, edge=.015)
    p.ball(GOLD, .33, (0, 0, .04), 1, 36, 24, deep=.4)


@piece
def autumn(p):
    p.rod(HAIR, (-.2, -.46, 0), (0, -.1, 0), .03, caps='ab')
    half = [(.05, -.24), (.36, -.26), (.29, -.1), (.48, .1), (.3, .12), (.26, .3), (.12, .22)]
    p.plate(gloss('e8662a', .5), [(0, -.2), *half, (0, .5), *((-x, y) for x, y in reversed(half))], .09, (.02, 0, 0), (0, 0, -14), .02)


@piece
def winter(p):
    for i in range(6):
        a = np.pi / 2 + i * np.pi / 3
        along, across = np.array((np.cos(a), np.sin(a), 0)), np.array((-np.sin(a), np.cos(a), 0))
        p.rod(SKY, O, tuple(along * .45), .045, caps='b')
        for side in (-1, 1):
            p.rod(SKY, tuple(along * .26), tuple(along * .37 + side * across * .13), .04, caps='b')
