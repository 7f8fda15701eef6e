"""Small things for a shelf: games, souvenirs, machines."""
from comfort import row_of_books
from kit import *

from .kinds import on_shelf

BOTTLE = Glass('9fe0d0', .1, clear=.45)


def game_box(p, tone):
    """It stands open, its lid behind it. Gives the pen for the lid."""
    block(p, CREAM, (.26, .035, .17), (0, 0, .02))
    p.box(tone, (.27, .2, .025), (0, .1, -.085), .004)
    return lambda look, outline, step=0: p.sheet(look, outline, (0, .11, -.071 + .001 * step))


def pawn(p, tone, x, z, y=.035, high=.05):
    p.lathe(gloss(tone), [(.013, 0), (.005, high * .6), (.011, high * .8), (0, high)], (x, y, z), around=5)


def die(p, at, turn, size=.05):
    cube = Piece('')
    block(cube, SNOW, (size, size, size), (0, 0, 0))
    for x in (-.25, 0, .25):
        cube.sheet(INK, disc(size * .09, x * size, x * size, 5), (0, size / 2, size / 2 + .001))
    cube.sheet(RED, disc(size * .14, around=5), (0, size + .001, 0), FLAT)
    stamp(p, cube, at, turn)


@on_shelf
def family_game(p):
    put = game_box(p, TEAL)
    put(SNOW, disc(.065, around=12))
    put(RED, [(0, 0), (0, .06), (.04, .045), (.06, 0), (.05, -.03)], 1)
    for i in range(4):
        pawn(p, BRIGHTS[i], -.09 + .06 * i, .03 * (i % 2))


@on_shelf
def mud_game(p):
    game_box(p, LIME)('7a5236', star(.075, rays=7, inner=.6))
    blob(p, gloss('7a5236'), .08, (0, .035, .02), .3)
    block(p, gloss(SUN), (.03, .07, .03), (.02, .04, .02), (0, 0, 14))
    pawn(p, RED, -.09, .05)


@on_shelf
def dice_game(p):
    drum(p, gloss(RED, .6), .05, .13, (-.07, 0, 0), .06, 10)
    for at, turn in (((.04, 0, .03), 20), ((.105, 0, -.01), -15), ((.065, .05, .01), 5)):
        die(p, at, turn)


@on_shelf
def knot_game(p):
    put = game_box(p, SNOW)
    for i in range(8):
        put(BRIGHTS[i % 4], disc(.024, (i % 4 - 1.5) * .06, (i // 4 - .5) * .07, 8))
    for x, tone, turn in ((-.03, CORAL, (60, 30, 0)), (.03, NAVY, (70, -50, 0))):
        p.ring(tone, .042, .011, (x, .085, .03), turn, 10, 4)


@on_shelf
def letter_game(p):
    for i, letter in enumerate('QZKVHPWGF'):
        x, y = (i % 3 - 1) * .075, i // 3 * .072
        block(p, BRIGHTS[i % 6], (.07, .07, .07), (x, y, 0))
        sign(p, SNOW, letter, .04, (x, y + .035, .036))


@on_shelf
def chess(p):
    block(p, DARK_WOOD, (.26, .02, .26), (0, 0, 0))
    for i, j in ((i, j) for i in range(6) for j in range(6) if (i + j) % 2):
        lying(p, CREAM, rectangle(.04, .04, (i - 2.5) * .04, (j - 2.5) * .04), .021)
    for i in range(6):
        for z, tone in ((-.1, '40375a'), (.1 - .04 * (i == 3), SNOW)):
            pawn(p, tone, (i - 2.5) * .04, z, .02, .11 - .022 * abs(i - 2.5))


@on_shelf
def card_trick(p):
    drum(p, INK, .06, .11, (0, 0, 0), around=10)
    p.lathe(INK, [(.06, .1), (.095, .115), (0, .116)], (0, 0, 0), around=10)
    for i in (-1, 0, 1):
        p.plate(SNOW, rectangle(.065, .11, 0, .07), .002, (0, .09, .004 * i), (0, 0, -25 * i), smooth=False)
        p.sheet(RED if i else INK, heart(.018, 0, .09), (0, .09, .004 * i + .002), (0, 0, -25 * i))


@on_shelf
def cube(p):
    block(p, INK, (.15, .15, .15), (0, 0, 0))
    for i in range(9):
        u, v = (i % 3 - 1) * .049, (i // 3 - 1) * .049
        for n, (at, turn) in enumerate((((u, .075 + v, .076), (0, 0, 0)), ((.076, .075 + v, u), (0, 90, 0)), ((-.076, .075 + v, u), (0, -90, 0)), ((u, .151, v), FLAT))):
            p.sheet(gloss(BRIGHTS[(i * i + n * 2) % 6]), disc(.022, around=8), at, turn)


@on_shelf
def square_tower(p):
    for i in range(6):
        block(p, Look(SAND).dark(1 - .08 * (i % 2)), (.11 - .008 * i, .05, .11 - .008 * i), (0, .05 * i, 0), (0, 9 * i, 0))
    p.lathe(gloss(TEAL), [(.06, .3), (0, .38)], (0, 0, 0), around=4)


@on_shelf
def leaning_tower(p):
    drum(p, GREENS[2], .08, .02, (0, 0, 0), around=10)
    for i in range(5):
        at = (-.02 + .018 * i, .012 + .06 * i, 0)
        drum(p, SNOW, .045, .05, at, around=8, turn=(0, 0, -16))
        drum(p, SAND, .056, .012, np.add(at, (.014, .048, 0)), around=8, turn=(0, 0, -16))
    p.strokes(SKY, [[(-.12 + y * .2, y), (-.07 + y * .2, y)] for y in (.14, .2, .26)], (0, 0, 0), .008)


@on_shelf
def someones_trophy(p):
    block(p, DARK_WOOD, (.11, .05, .11), (0, 0, 0))
    p.lathe(GOLD, [(.04, .05), (.012, .08), (.012, .12), (.06, .17), (.07, .26), (.06, .26), (0, .18)], (0, 0, 0), around=10)
    for side in (-1, 1):
        p.ring(GOLD, .035, .007, (side * .078, .21, 0), (90, 0, 0), 8, 4)
    sign(p, SNOW, '?', .03, (0, .025, .056))


@on_shelf
def thumb_trophy(p):
    drum(p, INK, .07, .06, (0, 0, 0), around=10)
    p.box(GOLD, (.1, .13, .07), (-.01, .125, 0), .025)
    for y in (.08, .11, .14, .17):
        blob(p, GOLD, .028, (.04, y, .01), .62, 1.4)
    p.rod(GOLD, (-.03, .17, 0), (-.035, .26, 0), .026, .022, 8)
    blob(p, GOLD, .023, (-.035, .26, 0))


@on_shelf
def basketball(p):
    p.ball(Look('e8823a', .8), .11, (0, .11, 0), around=12, rings=8)
    for turn in ((20, 0, 0), (90, 30, 0), (90, 120, 0)):
        p.ring(INK, .108, .004, (0, .11, 0), turn, 12, 3)


@on_shelf
def football(p):
    p.ball(SNOW, .105, (0, .105, 0), around=12, rings=8)
    for up, start in ((-26, 0), (26, 36), (90, 0)):
        for x, z, a in around(5 if up < 90 else 1, .106 * np.cos(np.radians(up)), start):
            p.sheet(INK, disc(.033, around=5), (x, .105 + .106 * np.sin(np.radians(up)), z), (-up, a, 0))


@on_shelf
def paper_plane(p):
    drum(p, PALE, .05, .015, (0, 0, 0), around=8)
    p.rod(METAL, (0, 0, 0), (0, .13, 0), .004, around=4)
    for side in (-1, 1):
        p.plate(plain(SNOW), [(.15, 0), (-.12, side * .1), (-.1, 0)], .003, (0, .16, 0), (-60 - side * 12, 0, 12), smooth=False)
    p.plate(SKY, [(.15, 0), (-.1, 0), (-.1, -.04)], .003, (0, .16, 0), (0, 0, 12), smooth=False)


@on_shelf
def truck(p):
    block(p, gloss(RED), (.09, .1, .1), (.1, .03, 0), edge=.012)
    p.box(SKY, (.06, .035, .104), (.118, .1, 0), 0)
    block(p, gloss(SUN), (.19, .06, .11), (-.05, .04, 0))
    p.plate(light('fff0c0', .4), star(.06), .02, (-.05, .15, 0), smooth=False)
    for x in (-.09, .1):
        drum(p, INK, .03, .124, (x, .03, -.062), around=8, turn=(90, 0, 0))


@on_shelf
def blinking_camera(p):
    block(p, INK, (.2, .12, .08), (0, 0, 0), edge=.012)
    block(p, CHROME, (.2, .03, .08), (0, .12, 0), edge=.008)
    drum(p, CHROME, .052, .04, (0, .07, .04), turn=(90, 0, 0))
    p.sheet(SNOW, disc(.043, around=12), (0, .07, .081))
    p.sheet(TEAL, disc(.022, around=8), (0, .062, .082))
    p.sheet(PINK, [(.044 * np.cos(a), .044 * np.sin(a)) for a in np.linspace(0, np.pi, 6)], (0, .072, .083))
    drum(p, RED, .014, .015, (.07, .15, 0), around=6)


def helmet(p, look):
    drum(p, PALE, .06, .02, (0, 0, 0), around=8)
    p.rod(PALE, (0, 0, 0), (0, .08, 0), .015, around=5)
    blob(p, look, .1, (0, .16, 0))


@on_shelf
def work_helmet(p):
    helmet(p, gloss(SUN))
    p.box(INK, (.13, .05, .04), (0, .15, .08), .015)
    p.rod(WOOD, (0, .25, 0), (0, .3, 0), .008, around=4)
    block(p, cloth(CORAL), (.035, .05, .16), (0, .28, 0))


@on_shelf
def nap_helmet(p):
    helmet(p, gloss(SKY))
    p.box(cloth(PLUM), (.15, .055, .04), (0, .16, .08), .018)
    for side in (-1, 1):
        p.pillow(cloth(SNOW), (.15, .15, .06), (side * .11, .15, 0), (0, 90, 0), 2)
    blob(p, cloth(SNOW), .025, (0, .275, 0))


@on_shelf
def moon_globe(p):
    p.lathe(BRASS, [(.07, 0), (.015, .03), (.012, .08)], (0, 0, 0), around=10)
    p.ball(light('f7e7bd', .3), .105, (0, .19, 0), around=12, rings=8)
    p.ring(BRASS, .122, .006, (0, .19, 0), (90, 0, 0), 14, 3)
    for up, a, r in ((20, -20, .026), (-15, 25, .02), (35, 50, .016), (-10, -50, .015)):
        p.sheet('d9c490', disc(r, around=7), turned((-up, a, 0)) @ (0, 0, .106) + (0, .19, 0), (-up, a, 0))


@on_shelf
def third_vase(p):
    """Mended with gold, as somebody does who breaks a third one."""
    profile = np.array([(.045, 0), (.085, .1), (.08, .16), (.03, .25), (.05, .31)])
    p.lathe(CHINA, [*profile, (0, .27)], (0, 0, 0), around=16, stripes=(TEAL, SNOW, TEAL, SNOW, '40375a'))
    seams = p.part('seams')     # as a part of its own it doesn't darken the china
    for line in (((-50, .03), (-20, .07), (5, .12), (-8, .16), (12, .21)), ((5, .12), (35, .10), (60, .06)), ((5, .12), (38, .15), (62, .19)), ((-20, .07), (-45, .12), (-75, .15))):
        steps = np.linspace(0, len(line) - 1, 3 * len(line) - 2)
        turn, high = (np.interp(steps, np.arange(len(line)), values) for values in zip(*line))
        r = np.interp(high, profile[:, 1], profile[:, 0])
        pipe(seams, GOLD, np.column_stack([r * np.sin(np.radians(turn)), high, r * np.cos(np.radians(turn))]), .0042, 4)
    for y, r in ((.001, .046), (.309, .051)):
        seams.ring(GOLD, r, .004, (0, y + .003 * (y < .1), 0), around=16, sides=4)


@on_shelf
def candles(p):
    drum(p, BRASS, .115, .012, (0, 0, 0))
    for x, z, high, tone in ((-.055, .01, .1, PINK), (.0, -.04, .18, SNOW), (.055, .025, .13, MINT)):
        drum(p, tone, .03, high, (x, .012, z), around=8)
        p.lathe(light('ffc65a'), [(0, 0), (.012, .015), (0, .05)], (x, high + .015, z), around=5)


@on_shelf
def boat_in_bottle(p):
    block(p, DARK_WOOD, (.16, .025, .08), (0, 0, 0))
    p.plate(RED, [(-.07, .07), (.06, .07), (.04, .04), (-.05, .04)], .03, (0, 0, 0), smooth=False)
    p.plate(SNOW, [(-.05, .075), (.045, .075), (0, .135)], .005, (0, 0, 0), smooth=False)
    p.lathe(BOTTLE, [(0, -.11), (.06, -.11), (.06, .07), (.02, .12), (.02, .16)], (0, .085, 0), (0, 0, -90), 10)
    drum(p, WOOD, .018, .03, (.15, .085, 0), around=6, turn=(0, 0, -90))


@on_shelf
def bottle_in_boat(p):
    p.plate(gloss(NAVY), [(-.15, .08), (.17, .09), (.11, 0), (-.11, 0)], .1, (0, 0, 0), smooth=False)
    p.lathe(gloss(GREENS[1]), [(.035, .07), (.035, .18), (.013, .22), (.013, .27), (0, .27)], (0, 0, 0), around=8)
    drum(p, SNOW, .026, .02, (0, .27, 0), .032, 8)
    p.rod(WOOD, (0, .13, .03), (-.1, .02, .1), .006, .014, 4)


@on_shelf
def records(p):
    for i in range(6):
        p.box(BRIGHTS[i], (.22, .22, .01), (-.03, .11, -.06 + .018 * i), 0, (-8, 0, 0))
    drum(p, gloss('2a2438'), .105, .004, (.04, .106, .06), around=16, turn=(82, 0, 0))
    p.sheet(RED, disc(.035, around=8), (.04, .107, .066), (-8, 0, 0))


@on_shelf
def zen_garden(p):
    block(p, DARK_WOOD, (.32, .035, .22), (0, 0, 0))
    lying(p, plain(SAND), rectangle(.29, .19), .036)
    p.strokes('cdb888', [[(-.13, y), (-.04, y + .01), (.04, y - .01), (.13, y)] for y in (-.07, -.04, -.01)], (0, .037, 0), .006, turn=FLAT)
    for r, y in ((.042, .05), (.03, .085), (.02, .11)):
        blob(p, '8d8aa0', r, (-.07, y, -.04), .55)
    drum(p, RED, .022, .045, (.08, .036, -.04), .03, 8)


@on_shelf
def mouse_house(p):
    block(p, 'f7d9a8', (.22, .2, .18), (0, 0, 0))
    p.plate(RED, [(-.14, 0), (.14, 0), (0, .12)], .21, (0, .2, 0), smooth=False)
    p.sheet(INK, [(-.035, 0), (.035, 0), (.035, .06), (0, .09), (-.035, .06)], (0, 0, .091))
    for x in (-.06, .06):
        p.sheet(light('ffd98a'), rectangle(.045, .05), (x, .145, .091))
    blob(p, 'b4b8cc', .024, (.07, .024, .115))
    for x in (.055, .085):
        blob(p, PINK, .013, (x, .052, .115), deep=.4)


@on_shelf
def books_endings(p):
    row_of_books(p, np.random.default_rng(9), -.12, .12, 0)
    for side in (-1, 1):
        p.plate(BRASS, [(0, 0), (side * .07, 0), (0, .15)], .1, (side * .125, 0, 0), smooth=False)


@on_shelf
def flower(p):
    drum(p, gloss(SKY), .04, .08, (0, 0, 0), .055, 8)
    p.rod(GREENS[0], (0, .08, 0), (0, .26, 0), .006, around=4)
    p.leaf(GREENS[1], .1, .05, (0, .1, 0), (0, 70, 0), parts=3)
    for x, y, _ in around(7, .042):
        p.ball(PINK, .026, (x, .28 + y, .008), around=6, rings=3, deep=.3)
    blob(p, SUN, .024, (0, .28, .012), deep=.6)


def suitcase(p, tone, wide, high, deep):
    block(p, gloss(tone, .6), (wide, high, deep), (0, 0, 0), edge=.025)
    for x in (-wide * .3, wide * .3):
        block(p, DARK_WOOD, (.025, high + .004, deep + .006), (x, 0, 0))
    pipe(p, DARK_WOOD, [(-.05, high, 0), (-.04, high + .04, 0), (.04, high + .04, 0), (.05, high, 0)], .009, 4)


@on_shelf
def small_suitcase(p):
    suitcase(p, MINT, .24, .16, .09)
    p.plate(cloth(CORAL), [(0, 0), (.035, 0), (.035, -.06), (.06, -.09), (0, -.09)], .008, (-.02, .15, .05), smooth=False)


@on_shelf
def weights(p):
    block(p, SNOW, (.24, .012, .2), (0, 0, 0), (0, 8, 0))
    p.rod(CHROME, (-.13, .075, 0), (.13, .075, 0), .013, caps='ab')
    for x in (-.12, .07):
        drum(p, IRON, .066, .05, (x, .075, 0), around=8, turn=(0, 0, -90))
