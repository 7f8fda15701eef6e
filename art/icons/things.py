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


# ---------------------------------------------------------------- what a video needs

@piece
def script(p):
    p.box(LEAF, (.84, 1, .05), (-.05, 0, -.02), .03, (0, 0, 4))
    p.box(PAPER, (.68, .82, .06), (-.055, -.03, 0), .02, (0, 0, 4))
    p.box(INK, (.34, .14, .08), (-.085, .43, .02), .03, (0, 0, 4))
    for i, wide in enumerate((.5, .5, .36)):
        p.box(gloss('8f84a8'), (wide, .055, .02), (-.05 - (.5 - wide) / 2, .17 - .17 * i, .04), .006, (0, 0, 4))
    p.rod(AMBER, (.12, -.22, .12), (.4, .28, .12), .075, caps='ab', around=24)
    p.rod(PAPER, (.12, -.22, .12), (.065, -.32, .12), .07, .02, around=24)
    p.ball(INK, .026, (.055, -.335, .12))


@piece
def acting(p):
    for x, y, z, look, way, tilt in ((.17, .1, -.1, SKY, -1, -10), (-.15, -.08, .1, AMBER, 1, 9)):
        shape = curve([(-.3, .3), (0, .24), (.3, .3), (.3, -.04), (0, -.4), (-.3, -.04)])
        p.plate(look, shape, .09, (x, y, z), (0, 0, tilt), .03)
        for side in (-1, 1):
            p.plate(INK, disc(.062, x + side * .13, y + .07, 16, .8), .02, (0, 0, z + .05))
        bow = [(.15 * np.cos(a), .13 * way * np.sin(a)) for a in np.linspace(np.pi, 2 * np.pi, 13)]
        p.plate(INK, bow, .02, (x, y - (.07 if way > 0 else .2), z + .05))


@piece
def camera(p):
    p.box(INK, (.66, .44, .24), (-.13, -.14, 0), .05)
    p.plate(INK, [(.2, -.1), (.46, .05), (.46, -.33), (.2, -.18)], .2, O, edge=.02)
    for x, r in ((-.3, .17), (.03, .2)):
        p.lathe(gloss('6d6188'), [(0, -.07), (r, -.07), (r, .07), (0, .07)], (x, .26, 0), UPRIGHT, 36)
        p.ball(SKY, r * .42, (x, .26, .06), 1, 20, 12, deep=.4)
    p.ball(RED, .055, (-.36, -.06, .12), 1, 16, 10)


@piece
def sound(p):
    p.plate(INK, [(r * np.cos(a), r * np.sin(a) - .02) for r, sweep in ((.45, (0, np.pi)), (.345, (np.pi, 0))) for a in np.linspace(*sweep, 21)], .1, O, edge=.015)
    for side in (-1, 1):
        p.box(VIOLET, (.2, .42, .26), (side * .36, -.18, .02), .075)
        p.box(INK, (.07, .34, .2), (side * .25, -.18, .02), .03)


@piece
def edit(p):
    for side in (-1, 1):
        p.plate(gloss('b9c3d6', .3), [(-.05, -.12), (.05, -.12), (.045, .34), (0, .5)], .05, (side * .03, 0, side * .02), (0, 0, side * 22), .008)
        p.ring(RED, .125, .046, (side * .17, -.32, 0), UPRIGHT, 32, 12)
        p.rod(RED, (side * .1, -.21, 0), (side * .02, -.06, 0), .045, caps='ab')
    p.ball(INK, .05, (0, -.02, .05), 1, 16, 10)


@piece
def render(p):
    p.box(INK, (.98, .66, .08), O, .03)
    for x in (-.375, -.125, .125, .375):
        for y in (-.25, .25):
            p.box(PAPER, (.12, .085, .02), (x, y, .04), .006)
    for x, look in ((-.235, SKY), (.235, AMBER)):
        p.box(look, (.42, .32, .02), (x, 0, .04), .006)


@piece
def idea(p):
    for x, y, r in ((-.22, .1, .22), (.06, .2, .26), (.28, .06, .2), (.02, -.02, .24)):
        p.ball(gloss('9fc9f5', .7), r, (x, y + .04, 0), .92, 32, 20)
    p.ball(gloss('9fc9f5', .7), .09, (-.24, -.27, 0), 1, 24, 14)
    p.ball(gloss('9fc9f5', .7), .055, (-.36, -.42, 0), 1, 20, 12)


# ---------------------------------------------------------------- news and orders

@piece
def level(p):
    for side in (-1, 1):
        p.plate(SKY if side < 0 else VIOLET, [(-.13, .3), (.13, .3), (.1, -.16), (-.1, -.16)], .05, (side * .13, .2, -.05), (0, 0, -side * 17), .008)
    p.lathe(AMBER, [(0, -.06), (.33, -.06), (.33, .04), (0, .04)], (0, -.17, .02), UPRIGHT, 44)
    p.lathe(GOLD, [(0, 0), (.26, 0), (.26, .07), (0, .07)], (0, -.17, .02), UPRIGHT, 40)
    p.plate(WHITE, rays(5, .08, .17), .02, (0, -.17, .1))


@piece
def box(p):
    p.box(gloss('d9995a', .8), (.9, .68, .5), (0, -.1, 0), .03, (0, 0, 0))
    p.box(gloss('edb878', .8), (.96, .16, .56), (0, .2, 0), .03)
    p.box(TEAL, (.17, .88, .03), (0, -.06, .28), .006)


@piece
def gift(p):
    p.box(VIOLET, (.8, .56, .5), (0, -.2, 0), .03)
    p.box(VIOLET, (.92, .17, .58), (0, .12, 0), .03)
    p.box(GOLD, (.16, .74, .03), (0, -.12, .3), .006)
    for side in (-1, 1):
        p.ring(GOLD, .12, .045, (side * .14, .32, .1), (90, side * 20, 0), 28, 10)


@piece
def clock(p):
    for side in (-1, 1):
        p.ball(RED, .14, (side * .28, .34, -.03), .8, 24, 14, (0, 0, -side * 40))
        p.rod(INK, (side * .2, -.34, 0), (side * .31, -.48, 0), .045, caps='ab')
    p.lathe(RED, [(0, -.1), (.42, -.1), (.42, .06), (0, .06)], (0, -.03, 0), UPRIGHT, 48)
    p.lathe(WHITE, [(0, 0), (.33, 0), (.33, .08), (0, .08)], (0, -.03, 0), UPRIGHT, 48)
    p.rod(INK, (0, -.03, .1), (0, .19, .1), .03, caps='ab')
    p.rod(INK, (0, -.03, .1), (.15, -.1, .1), .03, caps='ab')


@piece
def work(p):
    p.ring(INK, .15, .04, (0, .25, 0), UPRIGHT, 28, 10)
    p.box(gloss('b0683c', .6), (.98, .64, .26), (0, -.09, 0), .06)
    p.box(gloss('8c4d2c', .6), (1, .07, .28), (0, -.04, 0), .01)
    p.box(GOLD, (.15, .15, .05), (0, -.05, .14), .02)


@piece
def contract(p):
    p.box(PAPER, (.62, .84, .05), O, .01)
    for y in (-.41, .41):
        p.rod(gloss('e9c98d'), (-.38, y, .03), (.38, y, .03), .085, caps='ab', around=24)
    for i, wide in enumerate((.44, .44, .26)):
        p.box(gloss('8f84a8'), (wide, .05, .02), ((wide - .44) / 2, .2 - .14 * i, .03), .006)
    p.ball(RED, .1, (.14, -.2, .04), 1, 24, 14, deep=.4)


def thumb(p, way):
    hand = gloss('ffc05a', .5)
    p.box(hand, (.44, .48, .3), (.1, way * -.14, 0), .08)
    p.rod(hand, (0, way * -.02, 0), (.06, way * .36, 0), .12, .095, caps='ab', around=24)
    p.ball(hand, .1, (.065, way * .38, 0), 1, 24, 14)
    for i in range(3):
        p.rod(hand, (.22, way * (.04 - .16 * i), .1), (.38, way * (.04 - .16 * i), .08), .085, caps='ab', around=20)
        p.ball(hand, .085, (.38, way * (.04 - .16 * i), .08), 1, 20, 12)
    p.box(SKY if way > 0 else RED, (.2, .56, .34), (-.24, way * -.16, 0), .04)


@piece
def like(p):
    thumb(p, 1)


@piece
def dislike(p):
    thumb(p, -1)


@piece
def food(p):
    bun = gloss('eba04a', .6)
    p.ball(bun, .46, (0, .04, 0), .86, 40, 24)
    p.box(gloss('6fbf52', .6), (1, .1, .9), (0, .01, 0), .04)
    p.box(gloss('7a4630', .7), (.94, .15, .86), (0, -.1, 0), .06)
    p.box(GOLD, (.98, .05, .9), (0, -.01, .01), .01)
    p.box(bun, (.92, .18, .84), (0, -.26, 0), .07)
    for x, y in ((-.22, .28), (0, .36), (.2, .29), (-.08, .2), (.12, .2)):
        p.ball(PAPER, .03, (x, y + .02, .46 * np.sqrt(max(0, 1 - (x / .46) ** 2 - ((y - .02) / .4) ** 2))), 1, 12, 8)


@piece
def finished(p):
    p.lathe(LEAF, [(0, -.06), (.46, -.06), (.46, .06), (0, .06)], O, UPRIGHT, 48)
    p.plate(WHITE, [(-.27, .0), (-.18, .1), (-.06, -.03), (.19, .23), (.28, .13), (-.06, -.22)], .04, (0, 0, .08), edge=.01)


@piece
def sleep(p):
    p.ball(SUNNY, .47, O, 1, 48, 32)
    for side in (-1, 1):
        tube(p, INK, [(side * .07, .11), (side * .17, .04), (side * .27, .11)], .03, .43)
    p.ball(gloss('8d2f3c', .6), .075, (0, -.17, .43), 1, 16, 10, deep=.5)


@piece
def course(p):
    p.box(INK, (.5, .26, .4), (0, -.14, 0), .06)
    p.plate(INK, [(-.52, .1), (0, .32), (.52, .1), (0, -.12)], .08, (0, 0, .2), edge=.015)
    p.rod(GOLD, (.02, .1, .27), (.36, .0, .27), .022)
    p.rod(GOLD, (.36, .02, .27), (.36, -.26, .27), .022)
    p.rod(GOLD, (.36, -.24, .27), (.36, -.4, .27), .035, .06, caps='ab')


@piece
def save(p):
    p.box(SKY, (.92, .92, .1), O, .04)
    p.box(PAPER, (.62, .42, .03), (0, -.2, .05), .01)
    p.box(INK, (.5, .32, .03), (0, .28, .05), .01)
    p.box(gloss('cfd6e6'), (.13, .22, .03), (.12, .28, .07), .006)


@piece
def book(p):
    for y, look, x, wide in ((-.32, RED, 0, .92), (-.05, TEAL, .05, .8), (.22, GOLD, -.04, .86)):
        p.box(look, (wide, .24, .5), (x, y, 0), .03)
        p.box(PAPER, (wide * .16, .24 + .004, .502), (x - wide * .25, y, .002), .004)


# ---------------------------------------------------------------- what is in the house, and in the phone

@piece
def computer(p):
    p.box(INK, (.98, .68, .08), (0, .12, 0), .04)
    p.box(light('8fd0ff', .2), (.86, .54, .03), (0, .13, .035), .01)
    p.plate(WHITE, [(-.09, -.13), (.15, 0), (-.09, .13)], .02, (0, .13, .06))
    p.rod(INK, (0, -.42, -.02), (0, -.2, -.02), .06, caps='ab')
    p.box(INK, (.46, .07, .3), (0, -.44, 0), .025)


@piece
def console(p):
    p.box(INK, (.86, .26, .5), (0, -.34, 0), .06)
    p.rod(gloss('a9a3b8', .4), (-.12, -.24, .08), (-.12, .16, .08), .055, caps='ab')
    p.ball(RED, .2, (-.12, .28, .08), 1, 32, 20)
    for x, look in ((.14, GOLD), (.3, TEAL)):
        p.ball(look, .075, (x, -.2, .14), .8, 20, 12)


@piece
def gaming(p):
    body = curve([(-.34, .28), (0, .22), (.34, .28), (.5, -.02), (.44, -.34), (.28, -.26), (.14, -.1), (-.14, -.1), (-.28, -.26), (-.44, -.34), (-.5, -.02)])
    p.plate(VIOLET, body, .15, O, edge=.045)
    p.plate(WHITE, [(-.1, -.033), (-.033, -.033), (-.033, -.1), (.033, -.1), (.033, -.033), (.1, -.033), (.1, .033), (.033, .033), (.033, .1), (-.033, .1), (-.033, .033), (-.1, .033)], .04, (-.24, .09, .085))
    for x, y, look in ((.24, .17, GOLD), (.24, .01, RED), (.16, .09, LEAF), (.32, .09, SKY)):
        p.ball(look, .045, (x, y, .08), 1, 16, 10, deep=.7)


@piece
def music(p):
    body = curve([(-.12, .06), (.06, .1), (.2, -.02), (.18, -.2), (.2, -.4), (-.02, -.52), (-.26, -.5), (-.46, -.34), (-.5, -.1), (-.36, .04), (-.24, .02)])
    p.plate(RED, body, .12, O, edge=.035)
    p.lathe(INK, [(0, 0), (.085, 0), (.085, .02), (0, .02)], (-.12, -.22, .065), UPRIGHT, 28)
    p.rod(gloss('e9bd88'), (-.1, -.2, .08), (.34, .36, .06), .05, caps='ab')
    p.box(INK, (.15, .22, .08), (.39, .42, .05), .03, (0, 0, -38))
    for i in (0, 1):
        p.ball(GOLD, .035, (.31 + .1 * i, .48 - .08 * i, .1), 1, 12, 8)


@piece
def cooking(p):
    p.lathe(INK, [(0, -.06), (.34, -.06), (.4, .07), (.35, .07), (.31, -.01), (0, -.01)], (-.12, .05, 0), (78, 0, 0), 48)
    p.rod(AMBER, (.18, -.2, .02), (.46, -.46, .02), .06, caps='ab')
    white = curve([(-.18, .02), (-.06, .2), (.12, .17), (.2, .0), (.08, -.17), (-.1, -.15)])
    p.plate(WHITE, white, .04, (-.13, .05, .08), edge=.015)
    p.ball(GOLD, .1, (-.13, .06, .11), 1, 28, 16, deep=.55)


@piece
def fashion(p):
    p.plate(PINK, [(-.17, .44), (-.1, .44), (0, .3), (.1, .44), (.17, .44), (.15, .1), (.4, -.46), (0, -.5), (-.4, -.46), (-.15, .1)], .12, O, edge=.03)
    p.box(RED, (.34, .09, .15), (0, .09, 0), .02)


@piece
def clothes(p):
    side = [(.13, .38), (.24, .36), (.5, .12), (.36, -.04), (.27, .05), (.27, -.42)]
    p.plate(TEAL, [(0, .27), *side, *((-x, y) for x, y in reversed(side))], .12, O, edge=.03)
    p.plate(GOLD, rays(5, .065, .14), .03, (0, -.02, .07))


@piece
def house(p):
    p.box(gloss('ffe2b0', .6), (.72, .54, .4), (0, -.2, 0), .02)
    p.plate(RED, [(-.52, .03), (0, .48), (.52, .03)], .5, O, edge=.02)
    p.box(TEAL, (.2, .34, .05), (-.13, -.3, .2), .01)
    p.box(SKY, (.18, .18, .05), (.17, -.18, .2), .01)


@piece
def shop(p):
    p.plate(AMBER, [(-.3, .16), (.46, .16), (.36, -.16), (-.22, -.16)], .3, O, edge=.03)
    tube(p, INK, [(-.5, .32), (-.36, .3), (-.2, -.2), (-.12, -.28), (.34, -.28)], .032, .1)
    for x in (-.1, .28):
        p.ball(INK, .075, (x, -.41, .1), 1, 20, 12)
        p.ball(WHITE, .03, (x, -.41, .17), 1, 12, 8)


@piece
def tool(p):
    steel = gloss('a9b4c8', .35)
    p.rod(steel, (-.3, -.34, 0), (.2, .2, 0), .075, caps='ab')
    jaw = [(.2 * np.cos(a), .2 * np.sin(a)) for a in np.linspace(np.radians(80), np.radians(370), 24)]
    p.plate(steel, [*jaw, (.06, -.02), (-.02, .06)], .14, (.27, .27, 0), edge=.02)
    p.lathe(steel, [(0, -.07), (.14, -.07), (.14, .07), (0, .07)], (-.32, -.36, 0), UPRIGHT, 32)
    p.lathe(INK, [(0, 0), (.06, 0), (.06, .02), (0, .02)], (-.32, -.36, .065), UPRIGHT, 24)


@piece
def microphone(p):
    p.ball(gloss('8f97ad', .4), .24, (.16, .24, 0), 1, 36, 22)
    p.rod(INK, (.04, .1, .02), (-.36, -.42, .02), .125, .075, caps='ab', around=28)
    p.rod(GOLD, (.06, .12, .02), (.0, .045, .02), .145, around=28, caps='ab')


@piece
def photo(p):
    p.box(INK, (.34, .16, .2), (-.02, .26, 0), .04)
    p.box(INK, (.98, .6, .26), (0, -.05, 0), .07)
    for radius, look, z in ((.245, gloss('8f97ad', .4), .14), (.185, INK, .17), (.13, SKY, .19)):
        p.lathe(look, [(0, 0), (radius, 0), (radius, .05), (0, .05)], (0, -.06, z), UPRIGHT, 40)
    p.box(GOLD, (.13, .09, .04), (.34, .14, .13), .015)


@piece
def news(p):
    p.lathe(GOLD, [(0, -.3), (.4, -.3), (.4, -.24), (.3, -.1), (.27, .16), (.16, .34), (0, .38)], O, around=40)
    p.ball(GOLD, .065, (0, .41, 0), 1, 20, 12)
    p.ball(AMBER, .1, (0, -.36, .02), 1, 24, 14)


@piece
def agenda(p):
    p.box(WHITE, (.84, .8, .1), (0, -.06, 0), .04)
    p.box(RED, (.86, .22, .13), (0, .27, 0), .04)
    for x in (-.22, .22):
        p.rod(INK, (x, .3, .05), (x, .48, .05), .04, caps='ab')
    for i in range(9):
        p.box(RED if i == 4 else gloss('c9c2d8'), (.14, .12, .03), (-.24 + .24 * (i % 3), .04 - .185 * (i // 3), .05), .01)


@piece
def wall(p):
    p.lathe(RED, [(.09, -.32), (.12, -.1), (.2, .14), (.37, .34), (.33, .34), (0, -.1)], (.06, .04, 0), (0, 0, -72), 40)
    p.box(INK, (.22, .28, .26), (-.33, -.08, 0), .05, (0, 0, 18))
    p.rod(INK, (-.2, -.14, .04), (-.12, -.42, .04), .06, caps='ab')
    for y, x in ((.36, .46), (.12, .53), (-.12, .5)):
        p.ball(GOLD, .04, (x, y, .1), 1, 12, 8)


@piece
def friends(p):
    bust(p, -.22, SKY, DARK_SKIN, HAIR, 1., .05)
    bust(p, .24, PINK, SKIN, gloss('d8542f', .6), .95, -.05)


@piece
def fans(p):
    bust(p, -.27, VIOLET, SKIN, HAIR, .74, -.2)
    bust(p, .27, GOLD, DARK_SKIN, INK, .74, -.2)
    bust(p, 0, RED, SKIN, gloss('e59a3a', .6), .9, .15)


@piece
def views(p):
    for side in (-1, 1):
        p.ball(WHITE, .235, (side * .25, 0, 0), 1.45, 36, 24, deep=.6)
        p.ball(INK, .25, (side * .25, 0, -.08), 1.47, 36, 24, deep=.45)
        p.ball(INK, .11, (side * .25 + .07, -.04, .1), 1.3, 24, 14, deep=.5)


@piece
def party(p):
    p.lathe(VIOLET, [(0, -.42), (.24, .1), (.2, .1), (0, .0)], (-.12, -.06, 0), (0, 0, -38), 36)
    p.lathe(GOLD, [(.135, -.13), (.185, -.02)], (-.12, -.06, 0), (0, 0, -38), 36)
    for x, y, look in ((.1, .42, RED), (.34, .34, SKY), (.45, .1, GOLD), (.2, .2, LEAF), (.43, -.16, PINK), (-.12, .34, AMBER)):
        p.ball(look, .06, (x, y, .05), 1, 16, 10)
    tube(p, RED, [(.14, .12), (.24, .3), (.2, .44)], .028, .08)


@piece
def warning(p):
    p.plate(GOLD, [(-.5, -.4), (.5, -.4), (0, .46)], .12, O, edge=.05)
    p.rod(INK, (0, -.06, .08), (0, .16, .08), .05, .06, caps='ab')
    p.ball(INK, .06, (0, -.22, .08), 1, 16, 10)


@piece
def options(p):
    p.plate(gloss('8f97ad', .4), [(r * np.cos(a + o), r * np.sin(a + o)) for a in np.arange(8) * np.pi / 4 for r, o in ((.36, -.24), (.48, -.15), (.48, .15), (.36, .24))], .14, O, edge=.02)
    p.lathe(INK, [(0, 0), (.16, 0), (.16, .03), (0, .03)], (0, 0, .07), UPRIGHT, 36)


@piece
def sponsor(p):
    p.plate(TEAL, [(-.5, 0), (-.24, .27), (.46, .27), (.46, -.27), (-.24, -.27)], .1, O, (0, 0, 28), .03)
    p.lathe(WHITE, [(0, 0), (.07, 0), (.07, .02), (0, .02)], (-.25, -.13, .055), UPRIGHT, 24)
    p.plate(GOLD, rays(5, .07, .15), .03, (.1, .06, .06), (0, 0, 28))


# ---------------------------------------------------------------- how one feels

@piece
def tired(p):
    face(p, SUNNY, None, eyes=False)
    for side in (-1, 1):
        tube(p, INK, [(side * .07, .11), (side * .17, .16), (side * .27, .1)], .03, .43)
    p.ball(gloss('8d2f3c', .6), .13, (0, -.16, .41), 1.2, 20, 12, deep=.5)


@piece
def exhausted(p):
    face(p, gloss('b9a4ea', .5), [(-.16, -.2), (-.05, -.14), (.05, -.21), (.16, -.15)], eyes=False)
    for side in (-1, 1):
        for way in (-1, 1):
            p.rod(INK, (side * .17 - .07, .1 - way * .07, .43), (side * .17 + .07, .1 + way * .07, .43), .028, caps='ab')


@piece
def shame(p):
    face(p, gloss('ffb28a', .5), [(-.07, -.17), (.07, -.17)])
    for side in (-1, 1):
        p.ball(gloss('f2614f', .6), .09, (side * .28, -.06, .33), .8, 20, 12, deep=.6)


@piece
def flirt(p):
    face(p, SUNNY, [(-.14, -.13), (0, -.2), (.15, -.12)], eyes=False)
    p.ball(INK, .065, (-.17, .08, .42), 1.35, 16, 10, deep=.6)
    tube(p, INK, [(.07, .07), (.17, .12), (.27, .07)], .03, .43)


@piece
def heartbreak(p):
    half = [(0, -.45), (.32, -.15), (.49, .17), (.3, .43), (.1, .34), (.16, .16), (-.02, .04), (.1, -.12)]
    p.plate(RED, half, .18, (.04, 0, 0), (0, 0, -5), .03)
    p.plate(RED, [(-.02, -.44), (.06, -.12), (-.07, .04), (.1, .17), (.02, .32), (-.28, .43), (-.48, .17), (-.33, -.14)], .18, (-.06, 0, 0), (0, 0, 5), .03)


# ---------------------------------------------------------------- greetings, presents, outings

@piece
def hello(p):
    hand = gloss('ffc05a', .5)
    p.box(hand, (.46, .42, .2), (.02, -.2, 0), .095, (0, 0, 14))
    for x, y, long, tilt in ((-.2, .03, .3, 24), (-.08, .09, .37, 17), (.06, .1, .36, 10), (.19, .04, .28, 2)):
        a = np.radians(tilt)
        p.rod(hand, (x, y - .12, .02), (x - long * np.sin(a), y + long * np.cos(a), .02), .066, .06, caps='ab', around=20)
        p.ball(hand, .06, (x - long * np.sin(a), y + long * np.cos(a), .02), 1, 20, 12)
    p.rod(hand, (.16, -.22, .04), (.42, .02, .04), .075, .06, caps='ab', around=20)
    p.ball(hand, .06, (.42, .02, .04), 1, 20, 12)


@piece
def question(p):
    face(p, SUNNY, [(-.12, -.2), (.02, -.17), (.13, -.21)])
    tube(p, INK, [(-.28, .26), (-.17, .3), (-.07, .27)], .028, .38)
    tube(p, INK, [(.07, .32), (.18, .37), (.28, .31)], .028, .32)


@piece
def rose(p):
    p.rod(LEAF, (.06, -.5, 0), (0, .1, 0), .035, caps='ab')
    for side in (-1, 1):
        p.plate(LEAF, curve([(0, 0), (side * .14, .13), (side * .32, .12), (side * .18, -.03)]), .04, (.03, -.26 - .05 * side, .02), edge=.012)
    p.ball(RED, .25, (0, .24, 0), 1.02, 36, 22)
    for radius, z in ((.15, .19), (.075, .235)):
        p.ring(gloss('b92f3e', .5), radius, .022, (0, .27, z), UPRIGHT, 28, 8)


@piece
def ring(p):
    p.ring(GOLD, .3, .05, (0, -.16, 0), UPRIGHT, 44, 14)
    p.plate(SKY, [(-.2, .36), (-.12, .48), (.12, .48), (.2, .36), (0, .1)], .14, O, edge=.02)


@piece
def fridge(p):
    p.box(gloss('7cc4c0', .45), (.6, .96, .4), O, .07)
    p.box(INK, (.6, .025, .41), (0, .16, 0), .004)
    for y, long in ((.29, .12), (-.02, .2)):
        p.rod(PAPER, (-.2, y - long / 2, .24), (-.2, y + long / 2, .24), .025, caps='ab')


@piece
def door(p):
    p.box(gloss('9a6442', .6), (.68, .98, .1), O, .02)
    p.box(TEAL, (.54, .9, .1), (0, -.02, .04), .015)
    for y in (.2, -.22):
        p.box(gloss('126459', .5), (.34, .28, .03), (0, y, .09), .01)
    p.ball(GOLD, .05, (.2, -.02, .12), 1, 16, 10)


@piece
def loupe(p):
    p.ring(INK, .27, .055, (-.11, .13, 0), UPRIGHT, 44, 12)
    p.lathe(gloss('cbe8ff', .2), [(0, 0), (.25, 0), (.25, .02), (0, .02)], (-.11, .13, 0), UPRIGHT, 40)
    p.rod(AMBER, (.11, -.09, 0), (.42, -.42, 0), .065, .075, caps='ab')


@piece
def cinema(p):
    for i, x in enumerate((-.25, -.125, 0, .125, .25)):
        p.plate(RED if i % 2 == 0 else WHITE, [(x * .8 - .05, -.5), (x * .8 + .05, -.5), (x + .063, .08), (x - .063, .08)], .3, O)
    for x, y, r in ((-.24, .14, .13), (-.05, .18, .15), (.16, .15, .14), (.27, .1, .1), (-.13, .32, .12), (.07, .34, .13)):
        p.ball(gloss('ffe08a', .7), r, (x, y, .04), .95, 24, 14)


@piece
def concert(p):
    for x, y in ((-.27, -.32), (.25, -.22)):
        p.ball(VIOLET, .17, (x, y, 0), .8, 28, 18)
        p.rod(VIOLET, (x + .13, y, 0), (x + .13, y + .66, 0), .045, caps='ab', around=16)
    p.box(VIOLET, (.62, .17, .1), (.12, .38, 0), .03, (0, 0, 11))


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
