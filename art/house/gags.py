"""What pops up beside a star who plays a card, and stands on the card's picture (assets/Cards/acts.tsv says which).

They are seen from the front and made as large as they are needed, so all are about a metre high here."""
import numpy as np
from catalogue import PIECES, piece
from forms import Look, curve, disc, rectangle, turned
from looks import CHINA, CHROME, CORAL, CREAM, DARK_WOOD, INK, LEAF, METAL, PALE, PINK, SKY, SUN, TEAL, VIOLET, WHITE, cloth, gloss, light

O, UPRIGHT = (0, 0, 0), (90, 0, 0)
RED, GOLD, BLUE, ORANGE = gloss('e2504c'), gloss('f2b233', .25), gloss('4f9be0'), gloss('f08a34')


def ball(p, look, radius, at, squash=1., **more):
    p.ball(look, radius, at, squash, 18, 12, **more)


def tube(p, look, points, radius, depth=0):
    """A soft line through points of (x, y)."""
    line = [(x, y, depth) for x, y in curve(points, 3, False)]
    for a, b in zip(line, line[1:]):
        p.rod(look, a, b, radius, around=10, caps='')
    for at in line:
        p.ball(look, radius, at, 1, 10, 6)


def rays(count, inner, outer):
    return [((outer if i % 2 == 0 else inner) * np.cos(a), (outer if i % 2 == 0 else inner) * np.sin(a))
            for i, a in enumerate(np.pi / 2 + np.arange(2 * count) * np.pi / count)]


def smiley(p, at, size=1., mouth=-1):
    x, y, z = at
    for side in (-1, 1):
        p.ball(INK, .04 * size, (x + side * .12 * size, y + .05 * size, z), 1.3, 10, 6, deep=.5)
    tube(p, INK, [(x - .09 * size, y - .09 * size), (x, y + (.045 * mouth - .09) * size), (x + .09 * size, y - .09 * size)], .016 * size, z)


def puffs(p, look, y=0):
    for x, up, radius in ((-.34, 0, .2), (-.1, .13, .27), (.2, .08, .23), (.4, -.02, .16), (.05, -.04, .22)):
        ball(p, look, radius, (x, y + up, 0))


def open_thing(p, thing, **doors):
    """A thing of the house with doors that stand open by so many degrees, so that one sees what is in it."""
    shut = PIECES[thing]()
    p.meshes = shut.meshes
    p.parts = [part for part in shut.parts if part.meshes]
    for part in p.parts:
        part.turn = doors.get(part.name, 0)


# ---------------------------------------------------------------- signs

@piece
def gag_star(p):
    p.plate(GOLD, rays(5, .26, .52), .16, O, edge=.05)
    smiley(p, (0, 0, .085), .8)


@piece
def gag_heart(p):
    p.plate(RED, curve([(0, -.42), (.3, -.14), (.46, .16), (.28, .4), (0, .22), (-.28, .4), (-.46, .16), (-.3, -.14)]), .2, O, edge=.07)


@piece
def gag_question(p):
    tube(p, gloss(VIOLET), [(-.2, .26), (-.08, .44), (.16, .42), (.21, .2), (.02, .03), (0, -.13)], .085)
    ball(p, gloss(VIOLET), .1, (0, -.4, 0))


@piece
def gag_bang(p):
    p.plate(gloss(SUN), rays(9, .38, .54), .08, O, edge=.02)
    p.rod(RED, (0, -.04, .07), (0, .28, .07), .04, .075, around=12, caps='ab')
    ball(p, RED, .062, (0, -.2, .07))


@piece
def gag_arrow(p):
    p.plate(RED, [(-.5, 0), (-.06, -.38), (-.06, -.15), (.5, -.15), (.5, .15), (-.06, .15), (-.06, .38)], .16, O, (0, 0, 20), .04)


@piece
def gag_bubble(p):
    p.box(WHITE, (1, .64, .16), O, .08)
    p.plate(WHITE, [(-.42, -.54), (-.06, -.26), (-.32, -.26)], .1, O, edge=.02)
    for x, tone in ((-.26, CORAL), (0, SUN), (.26, TEAL)):
        ball(p, gloss(tone), .085, (x, 0, .07))


@piece
def gag_notes(p):
    for x, y in ((-.26, -.32), (.22, -.22)):
        ball(p, gloss(VIOLET), .17, (x, y, 0), .78)
        p.rod(gloss(VIOLET), (x + .13, y, 0), (x + .13, y + .68, 0), .038, around=10)
    p.box(gloss(VIOLET), (.58, .15, .09), (.11, .37, 0), .025, (0, 0, 12))


@piece
def gag_rewind(p):
    for x in (-.44, 0):
        p.plate(gloss(TEAL), [(x, 0), (x + .48, -.34), (x + .48, .34)], .16, O, edge=.04)


@piece
def gag_bulb(p):
    ball(p, light('ffd95e', .5), .33, (0, .18, 0))
    p.rod(light('ffd95e', .5), (0, -.24, 0), (0, 0, 0), .14, .26, around=18)
    p.lathe(METAL, [(0, -.46), (.12, -.42), (.15, -.36), (.13, -.32), (.15, -.28), (.14, -.22)], O, around=16)
    smiley(p, (0, .16, .325), .8)


# ---------------------------------------------------------------- weather

@piece
def gag_sun(p):
    p.plate(ORANGE, rays(12, .38, .54), .06, O, edge=.015)
    ball(p, gloss(SUN), .35, O, deep=.5)
    smiley(p, (0, 0, .172))


@piece
def gag_cloud(p):
    puffs(p, Look('f3f1f8', .9))
    smiley(p, (-.04, .06, .275), .8)


@piece
def gag_thunder(p):
    puffs(p, Look('8d84a3', .9), .24)
    p.plate(gloss(SUN), [(-.1, -.6), (.24, -.14), (.06, -.14), (.18, .12), (-.08, .12), (-.2, -.26), (-.02, -.26)], .08, (0, 0, .16), edge=.02)


@piece
def gag_drop(p):
    p.lathe(gloss(SKY, .15), [(0, -.42), (.16, -.38), (.28, -.26), (.31, -.1), (.25, .08), (.11, .3), (0, .52)], O, around=20)
    smiley(p, (0, -.1, .305), .8, 1)


@piece
def gag_flame(p):
    for look, size, z in ((RED, 1, 0), (ORANGE, .72, .08), (gloss(SUN), .42, .16)):
        shape = [(0, -.45), (.3, -.32), (.36, -.02), (.16, .26), (.04, .56), (-.16, .28), (-.34, .02), (-.3, -.3)]
        p.plate(look, curve([(x * size, (y + .42) * size - .42) for x, y in shape]), .1, (0, 0, z))


@piece
def gag_umbrella(p):
    for i in range(8):
        a, b = i * np.pi / 4, (i + 1) * np.pi / 4
        rim = [(.52, .1), (.46, .26), (.32, .41), (.15, .49), (.001, .51)]
        points = np.array([(r * np.cos(t), y, r * np.sin(t)) for r, y in rim for t in (a, b)])
        faces = [f for k in range(0, 8, 2) for f in ((k, k + 2, k + 1), (k + 1, k + 2, k + 3))]
        normals = points - (0, 0, 0)
        p.add(Look(CORAL if i % 2 else 'fbeed4', .6), points, normals / np.linalg.norm(normals, axis=1, keepdims=True), np.array(faces))
    tube(p, DARK_WOOD, [(0, .58), (0, .1), (0, -.36), (-.08, -.48), (-.18, -.38)], .025)


# ---------------------------------------------------------------- the show

@piece
def gag_clapper(p):
    p.box(INK, (.9, .56, .1), (0, -.16, 0), .03)
    for lift, turn in ((.19, 0), (.46, 17)):
        p.box(INK, (.9, .14, .1), (0, lift, 0), .02, (0, 0, turn))
        for x in (-.3, 0, .3):
            p.sheet(WHITE, [(x - .11, -.06), (x + .03, -.06), (x + .11, .06), (x - .03, .06)], (0, lift, .052), (0, 0, turn))
    for y, wide in ((-.08, .64), (-.26, .4)):
        p.sheet(WHITE, rectangle(wide, .05, wide / 2 - .32, y), (0, 0, .052))


@piece
def gag_horn(p):
    p.lathe(GOLD, [(.04, -.2), (.06, .1), (.13, .32), (.3, .48), (.27, .48), (0, .2)], O, (0, -25, 70), 20)
    ball(p, RED, .17, (.3, -.11, .14))


@piece
def gag_drum(p):
    p.rod(RED, (0, -.3, 0), (0, .1, 0), .42, around=24)
    p.rod(CREAM, (0, .1, 0), (0, .12, 0), .4, around=24)
    for y in (-.3, .1):
        p.ring(GOLD, .425, .035, (0, y, 0), around=24)
    for side in (-1, 1):
        p.rod(PALE, (side * .08, .22, .1), (side * .46, .56, 0), .025)
        ball(p, PALE, .055, (side * .08, .22, .1))


@piece
def gag_bell(p):
    p.lathe(GOLD, [(0, -.28), (.42, -.3), (.4, -.22), (.29, -.08), (.25, .2), (.14, .35), (0, .38)], O, (0, 0, 14), 20)
    p.ring(GOLD, .08, .03, (-.11, .44, 0), UPRIGHT)
    ball(p, DARK_WOOD, .09, (.16, -.34, 0))


@piece
def gag_speaker(p):
    p.box(INK, (.66, 1, .45), O, .05)
    for y, radius in ((-.18, .23), (.28, .12)):
        p.ring(gloss(SUN), radius, .03, (0, y, .225), UPRIGHT)
        ball(p, METAL, radius * .55, (0, y, .21), deep=.5)


@piece
def gag_magnifier(p):
    p.ring(gloss(TEAL), .3, .055, (-.12, .16, 0), UPRIGHT, around=24, sides=8)
    ball(p, gloss('cfe8fa', .1), .29, (-.12, .16, 0), deep=.15)
    p.rod(DARK_WOOD, (.1, -.08, 0), (.42, -.46, 0), .05, .07, caps='ab')


@piece
def gag_hourglass(p):
    p.lathe(gloss(SUN), [(.24, -.42), (.24, -.28), (.14, -.13)], O, around=18)
    p.lathe(gloss('cfe8fa', .1), [(.14, -.13), (.04, 0), (.24, .26), (.24, .42)], O, around=18)
    for y in (-.46, .46):
        p.box(DARK_WOOD, (.7, .08, .56), (0, y, 0), .025)
    for x in (-.3, .3):
        p.rod(DARK_WOOD, (x, -.46, 0), (x, .46, 0), .028)


@piece
def gag_masks(p):
    for look, x, y, z, mouth in ((gloss(SKY), .22, -.1, -.1, 1), (gloss(SUN), -.2, .1, 0, -1)):
        ball(p, look, .3, (x, y, z), 1.22, deep=.35)
        smiley(p, (x, y, z + .1), 1.1, mouth)


@piece
def gag_rocket(p):
    p.rod(PALE, (0, -.6, 0), (0, 0, 0), .018)
    p.lathe(RED, [(0, -.15), (.14, -.15), (.14, 0), (.14, .15), (.14, .3)], O, around=16)
    p.ring(WHITE, .14, .02, (0, .08, 0))
    p.rod(gloss(SUN), (0, .3, 0), (0, .58, 0), .2, .005, 16, 'a')
    for x, y, size, look in ((-.36, .3, .14, GOLD), (.34, -.1, .11, gloss(PINK)), (-.28, -.3, .08, gloss(TEAL))):
        p.plate(look, rays(5, size / 2, size), .04, (x, y, 0))


@piece
def gag_envelope(p):
    p.box(CREAM, (1, .66, .06), O, .02)
    p.plate(Look('ecd6ac', .8), [(0, -.08), (.48, .31), (-.48, .31)], .02, (0, 0, .035))
    ball(p, RED, .09, (0, -.06, .05), deep=.35)


# ---------------------------------------------------------------- animals

@piece
def gag_snail(p):
    tube(p, gloss('b5d67a'), [(.5, -.3), (0, -.3), (-.3, -.24), (-.38, .04)], .1)
    ball(p, ORANGE, .32, (.14, .04, 0), deep=.6)
    tube(p, DARK_WOOD, [(.14 + .028 * a * np.cos(a), .04 + .028 * a * np.sin(a)) for a in np.arange(0, 7.5, .9)], .022, .17)
    for x in (-.48, -.3):
        p.rod(gloss('b5d67a'), (-.38, .08, 0), (x, .3, 0), .022)
        ball(p, WHITE, .06, (x, .32, 0))
        ball(p, INK, .03, (x - .01, .32, .045))


@piece
def gag_fly(p):
    ball(p, INK, .26, (.12, -.06, 0), .8)
    ball(p, INK, .17, (-.22, 0, .04))
    for x, turn in ((.06, 10), (.3, -35)):
        ball(p, gloss('dcefff', .1), .14, (x, .3, 0), 1.8, turn=(0, 0, turn), deep=.2)
    for x in (-.32, -.16):
        ball(p, WHITE, .09, (x, .07, .16))
        ball(p, INK, .04, (x - .02, .07, .235))


@piece
def gag_fish(p):
    ball(p, ORANGE, .38, (-.1, 0, 0), .72, deep=.4)
    p.plate(RED, [(.18, 0), (.56, -.26), (.48, 0), (.56, .26)], .05, O, edge=.015)
    p.plate(RED, [(-.24, .22), (.12, .18), (.04, .42)], .04, O)
    ball(p, WHITE, .075, (-.28, .06, .11))
    ball(p, INK, .04, (-.3, .06, .165))


@piece
def gag_bone(p):
    p.rod(CREAM, (-.32, -.14, 0), (.32, .14, 0), .09, around=14)
    for x, y in ((-.4, -.06), (-.32, -.26), (.4, .06), (.32, .26)):
        ball(p, CREAM, .135, (x, y, 0))


# ---------------------------------------------------------------- games

@piece
def gag_trophy(p):
    p.box(DARK_WOOD, (.46, .16, .4), (0, -.44, 0), .025)
    p.lathe(GOLD, [(.17, -.36), (.05, -.26), (.05, -.1), (.24, .06), (.31, .46), (.27, .46), (0, .2)], O, around=20)
    for x in (-.33, .33):
        p.ring(GOLD, .13, .035, (x, .24, 0), UPRIGHT)


@piece
def gag_crown(p):
    p.lathe(GOLD, [(.38, -.25), (.4, .02), (.36, .02), (.34, -.25)], O, around=20)
    ball(p, cloth('c5543f'), .34, (0, -.02, 0), .7)
    for a in np.arange(6) * np.pi / 3 + np.pi / 2:
        x, z = np.cos(a), np.sin(a)
        p.rod(GOLD, (.34 * x, -.02, .34 * z), (.46 * x, .32, .46 * z), .12, .015, 10)
        ball(p, WHITE, .05, (.46 * x, .34, .46 * z))
        ball(p, gloss(TEAL), .055, (.39 * x, -.12, .39 * z))


@piece
def gag_coins(p):
    for i in range(5):
        p.rod(GOLD, (.2 + .02 * (-1) ** i, -.4 + .13 * i, -.2), (.2 + .02 * (-1) ** i, -.29 + .13 * i, -.2), .27, around=20)
    p.plate(GOLD, disc(.3, around=24), .08, (-.2, -.12, .14), edge=.02)
    p.plate(gloss('ffe08a'), rays(5, .09, .19), .03, (-.2, -.12, .19))


@piece
def gag_battery(p):
    p.rod(gloss(LEAF), (0, -.45, 0), (0, .15, 0), .24, around=20, caps='a')
    p.rod(INK, (0, .15, 0), (0, .42, 0), .24, around=20)
    p.rod(CHROME, (0, .42, 0), (0, .5, 0), .09, around=14)
    p.plate(gloss(SUN), [(-.05, -.36), (.12, -.11), (.03, -.11), (.06, .07), (-.12, -.18), (-.02, -.18)], .05, (0, 0, .23))


@piece
def gag_map(p):
    for i, x in enumerate((-.32, 0, .32)):
        p.box(Look('f3dfae' if i % 2 else 'fbeed4', .9), (.335, .76, .02), (x, 0, 0), 0, (0, 14 * (-1) ** i, 0))
    for x, y in ((-.36, -.24), (-.24, -.1), (-.1, -.12), (.02, -.02), (.1, .1)):
        ball(p, INK, .028, (x, y, .06))
    for turn in (45, -45):
        p.box(RED, (.24, .06, .03), (.29, .2, .07), .008, (0, 0, turn))


@piece
def gag_red_button(p):
    p.box(gloss(SUN), (.9, .26, .9), (0, -.2, 0), .06, (18, 0, 0))
    p.lathe(RED, [(.32, 0), (.32, .2), (.26, .29), (0, .33)], (0, -.1, .03), (18, 0, 0), 24)


@piece
def gag_key(p):
    p.ring(GOLD, .18, .065, (-.3, .2, 0), UPRIGHT, sides=8)
    p.rod(GOLD, (-.16, .08, 0), (.42, -.34, 0), .055)
    for x, y in ((.36, -.3), (.2, -.18)):
        p.rod(GOLD, (x, y, 0), (x - .11, y - .16, 0), .05)


@piece
def gag_disk(p):
    p.box(BLUE, (.86, .9, .08), O, .03)
    p.box(CHROME, (.46, .28, .09), (.02, .3, 0), .01)
    p.sheet(INK, rectangle(.09, .19, .12, .3), (0, 0, .047))
    p.box(WHITE, (.62, .42, .09), (0, -.2, 0), .01)
    for y in (-.12, -.26):
        p.sheet(Look(CORAL), rectangle(.46, .035, 0, y), (0, 0, .047))


@piece
def gag_boat(p):
    p.plate(RED, [(-.32, -.42), (.32, -.42), (.52, -.16), (-.52, -.16)], .26, O, edge=.05)
    p.rod(DARK_WOOD, (0, -.2, 0), (0, .56, 0), .022)
    p.plate(WHITE, [(.04, -.08), (.44, -.08), (.04, .5)], .03, O)
    p.plate(gloss(SUN), [(-.36, -.08), (-.04, -.08), (-.04, .36)], .03, O)


# ---------------------------------------------------------------- the kitchen

@piece
def gag_fridge(p):
    open_thing(p, 'fridge', door=-125)


@piece
def gag_soup(p):
    tipped = (24, 0, 0)  # so that one sees into it
    p.lathe(gloss(TEAL), [(0, -.36), (.24, -.36), (.24, -.3), (.42, -.14), (.5, .1), (.46, .1), (.44, .03)], O, tipped, 24)
    p.lathe(ORANGE, [(.45, .05), (.2, .055), (0, .06)], O, tipped, 24)
    for x, z in ((-.22, -.1), (-.04, .2), (.2, 0)):
        ball(p, CREAM, .08, turned(tipped) @ (x, .07, z), .6)


@piece
def gag_dough(p):
    p.lathe(gloss(CORAL), [(0, -.4), (.24, -.4), (.24, -.34), (.42, -.18), (.5, .06), (.46, .06), (0, -.02)], O, (14, 0, 0), 24)
    ball(p, Look('f0d9a8', .9), .43, (0, .08, .02), .7)


@piece
def gag_spoon(p):
    ball(p, CHROME, .2, (-.14, .28, 0), 1.35, turn=(0, 0, 22), deep=.3)
    p.rod(CHROME, (-.06, .08, 0), (.18, -.52, 0), .03, .055, 12)
    smiley(p, (-.14, .28, .06), .7)


@piece
def gag_cracker(p):
    p.plate(Look('e8b062', .9), rays(16, .45, .5), .09, O, edge=.02)
    for x, y in [(0, 0)] + disc(.25, around=6):
        p.sheet(DARK_WOOD, disc(.03, x, y, 10), (0, 0, .047))


@piece
def gag_potato(p):
    ball(p, Look('c99a5f', .9), .46, O, .72, turn=(0, 0, 18), deep=.65)
    smiley(p, (0, 0, .295))


@piece
def gag_onion(p):
    p.lathe(gloss('c77fb4', .4), [(0, -.42), (.22, -.38), (.38, -.2), (.38, .02), (.22, .2), (.06, .32), (0, .36)], O, around=20)
    for x in (-.14, 0, .16):
        p.rod(Look(LEAF), (0, .3, 0), (x, .6 - abs(x) / 2, 0), .04, .015)
    smiley(p, (0, -.1, .385))


@piece
def gag_eggs(p):
    for look, x, y, turn in ((CHINA, -.22, -.14, 14), (gloss('e9bd88'), .24, .16, -20)):
        p.lathe(look, [(0, -.29), (.14, -.25), (.23, -.1), (.22, .08), (.14, .26), (.07, .32), (0, .34)], (x, y, 0), (0, 0, turn), 18)


@piece
def gag_butter(p):
    p.box(gloss(SKY), (1, .08, .6), (0, -.2, 0), .035)
    p.box(gloss('ffe08a'), (.6, .3, .36), (.08, -.01, 0), .04)
    p.box(gloss('ffe08a'), (.08, .3, .36), (-.33, -.04, 0), .02, (0, 0, -28))


@piece
def gag_salt(p):
    p.lathe(CHINA, [(0, -.3), (.22, -.3), (.2, 0), (.14, .24)], (.1, .14, 0), (0, 0, 130), 16)
    p.lathe(METAL, [(.15, .22), (.15, .32), (.09, .39), (0, .4)], (.1, .14, 0), (0, 0, 130), 16)
    for x, y in ((-.3, -.24), (-.22, -.34), (-.38, -.38), (-.28, -.48)):
        p.box(WHITE, (.05, .05, .05), (x, y, 0), 0, (20, 30, 40))


@piece
def gag_cheese(p):
    p.plate(gloss(SUN, .6), [(-.5, -.26), (.5, -.26), (.5, .36), (-.5, -.06)], .44, O, edge=.03)
    for x, y, radius in ((.26, .04, .1), (-.04, -.1, .07), (.36, -.16, .05), (-.3, -.16, .04)):
        p.sheet(Look('d6960f'), disc(radius, x, y), (0, 0, .222))


@piece
def gag_kettle(p):
    p.lathe(gloss(TEAL), [(0, -.36), (.36, -.36), (.38, -.2), (.3, .06), (.14, .16), (0, .18)], O, around=20)
    p.rod(gloss(TEAL), (-.28, -.18, 0), (-.54, .1, 0), .1, .05, 12)
    tube(p, INK, [(-.2, .1), (-.16, .38), (.16, .38), (.24, .08)], .035)
    ball(p, gloss(SUN), .055, (0, .21, 0))
    smiley(p, (0, -.14, .365), .8)


# ---------------------------------------------------------------- the closet

@piece
def gag_closet(p):
    open_thing(p, 'wardrobe', door_left=-125, door_right=125)


@piece
def gag_hat(p):
    p.lathe(gloss('6c4ad9', .6), [(0, -.3), (.5, -.3), (.5, -.25), (.28, -.24), (.32, .36), (0, .38)], O, (12, 0, -12), 24)
    p.lathe(gloss(SUN), [(.293, -.23), (.303, -.08)], O, (12, 0, -12), 24)


@piece
def gag_sunglasses(p):
    for x in (-.25, .25):
        ball(p, gloss('40375a', .1), .2, (x, 0, 0), deep=.15)
        p.ring(gloss(PINK), .2, .04, (x, 0, 0), UPRIGHT)
        p.rod(gloss(PINK), (x * 1.8, .06, 0), (x * 1.8, .16, -.5), .025)
    p.rod(gloss(PINK), (-.07, .06, 0), (.07, .06, 0), .03)


@piece
def gag_socks(p):
    for tone, trim, x, z in ((CORAL, 'fbeed4', -.14, .1), (TEAL, SUN, .28, -.1)):
        tube(p, cloth(tone), [(x, .3), (x, 0), (x - .02, -.24), (x - .24, -.34)], .125, z)
        for y in (.36, .2):
            p.rod(cloth(trim), (x, y, z), (x, y + .08, z), .132, around=14)


@piece
def gag_button(p):
    p.plate(gloss(CORAL), disc(.46, around=28), .1, O, edge=.02)
    p.ring(gloss(CORAL), .42, .055, (0, 0, .05), UPRIGHT, around=28)
    for x, y in disc(.16, around=4):
        p.sheet(INK, disc(.055, x, y, 12), (0, 0, .052))


@piece
def gag_iron(p):
    p.plate(BLUE, curve([(-.52, -.24), (0, -.26), (.42, -.24), (.4, .04), (-.16, .04)]), .36, O, edge=.05)
    p.box(CHROME, (1, .06, .38), (-.03, -.27, 0), .02)
    tube(p, WHITE, [(-.16, .02), (-.06, .26), (.3, .28), (.36, .02)], .055)


@piece
def gag_scarf(p):
    p.ring(cloth(CORAL), .27, .11, (0, .3, 0), (25, 0, 0), sides=10)
    for x, turn in ((.08, -6), (.26, 16)):
        p.box(cloth(CORAL), (.2, .66, .07), (x, -.14, .3 - x / 4), .03, (0, 0, turn))
        for y in (-.22, -.1):
            p.sheet(cloth('fbeed4'), rectangle(.18, .05, 0, y), (x, -.14, .337 - x / 4), (0, 0, turn))


@piece
def gag_tag(p):
    p.plate(gloss(SUN, .6), [(-.46, 0), (-.24, -.26), (.46, -.26), (.46, .26), (-.24, .26)], .05, O, (0, 0, -25), .015)
    p.ring(RED, .16, .02, (-.42, .22, 0), UPRIGHT)
    for y, wide in ((.08, .44), (-.08, .3)):
        p.sheet(INK, rectangle(wide, .06, .12, y), (0, 0, .027), (0, 0, -25))


@piece
def gag_coat(p):
    tube(p, METAL, [(0, .34), (0, .44), (.07, .52), (0, .58), (-.06, .53)], .018)
    p.plate(cloth(TEAL), [(-.32, -.5), (.32, -.5), (.24, .06), (.4, -.14), (.52, -.04), (.26, .32), (0, .37), (-.26, .32), (-.52, -.04), (-.4, -.14), (-.24, .06)], .12, O, edge=.025)
    p.sheet(CREAM, [(0, .12), (.14, .33), (-.14, .33)], (0, 0, .062))
    for y in (0, -.16, -.32):
        ball(p, GOLD, .04, (0, y, .06))


@piece
def gag_mirror(p):
    p.ring(gloss(PINK), .28, .055, (0, .2, 0), UPRIGHT, around=24, sides=8)
    ball(p, gloss('cfe8fa', .1), .27, (0, .2, 0), deep=.08)
    p.sheet(WHITE, rectangle(.3, .05, 0, .06), (0, .2, .025), (0, 0, 45))
    p.rod(gloss(PINK), (0, -.08, 0), (0, -.52, 0), .045, .065, caps='ab')
