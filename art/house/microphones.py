"""Microphones for the desk, named as in the shop."""
import numpy as np
from computers import GLOWS, series
from edible import sweep
from forms import curve
from looks import CORAL, LEAF, TEAL
from small_things import GOLD, INK, lit, shiny, soft


def foot(p, look, radius=.044):
    p.lathe(look, [(radius, 0), (radius, .007), (radius * .86, .012), (.010, .017)], (0, 0, 0), around=18)


def ear(p, at, size, look, inside, turn=(0, 0, 0)):
    """A right ear that listens to the front."""
    edge = np.array(curve([(-.04, -.50), (.13, -.40), (.20, -.20), (.33, .02), (.38, .26), (.26, .46), (.04, .52), (-.16, .42), (-.24, .20), (-.20, -.06), (-.22, -.24), (-.17, -.42)], 2))
    place = lambda points, z: np.column_stack([np.array(points) * size, np.broadcast_to(z, len(points)) * size])
    p.plate(look, edge * size, .20 * size, at, turn, edge=.05 * size)
    p.sheet(inside, np.array(curve([(.00, -.22), (.13, -.06), (.24, .14), (.20, .32), (.04, .38), (-.09, .28), (-.12, .08), (-.09, -.10)], 3)) * size, np.array(at) + (0, 0, .104 * size), turn)
    rim = curve([(-.16, .10), (-.15, .32), (.02, .44), (.21, .39), (.31, .22), (.25, .00), (.14, -.18), (.08, -.34), (-.05, -.41)], 2, closed=False)
    sweep(p, look, place(rim, .10), size * np.interp(np.linspace(0, 1, len(rim)), (0, .15, .6, 1), (.045, .085, .075, .10)), 7, at, turn)
    fold = curve([(-.02, .27), (.10, .22), (.12, .06), (.04, -.10), (-.04, -.20)], 2, closed=False)
    sweep(p, look, place(fold, .11), size * .045, 5, at, turn)
    return p.ball(look, .070 * size, np.array(at) + np.array((-.13, -.06, .12)) * size, 1.5, 7, 4, turn)


def can(p):
    """Can With a String."""
    p.lathe(soft('d39a62'), [(.042, 0), (.042, .009), (.036, .012), (.007, .014)], (0, 0, 0), around=16)
    p.rod(soft('d39a62'), (0, .01, 0), (0, .135, 0), .0065, around=8, caps='')
    at, turn = np.array((0, .158, -.018)), (76, 0, 0)
    tin = shiny('d5d6e0')
    p.lathe(tin, [(0, -.012), (.030, -.012), (.030, -.012), (.031, -.008), (.030, -.004), (.030, .048), (.032, .051), (.032, .053), (.0285, .053), (.0285, .006)], at, turn, 20)
    p.lathe(INK, [(.0287, .004), (0, .0045)], at, turn, 16)
    p.lathe(soft(CORAL), [(.0306, .006), (.0306, .040)], at, turn, 20)
    p.lathe(soft('fff3df'), [(.0309, .014), (.0309, .032)], at, turn, 20)
    p.plate(soft(CORAL), curve([(0, -.009), (.008, -.002), (.0105, .004), (.006, .009), (0, .006), (-.006, .009), (-.0105, .004), (-.008, -.002)], 2), .002, at + (.0310, .006, .023), (0, 90, 0), smooth=False)
    string = curve([(0, .156, -.030), (.012, .150, -.050), (.040, .090, -.050), (.052, .020, -.030), (.058, .004, .005), (.040, .004, .048), (-.005, .004, .058), (-.045, .004, .040), (-.058, .004, .004)], 3, closed=False)
    sweep(p, soft('fff9ec', even=True), string, .0026, 5)
    p.ball(soft('fff9ec', even=True), .0055, string[-1], around=7, rings=4)


def polite(p):
    """Polite Microphone."""
    foot(p, shiny('f3b8a4'))
    p.rod(shiny('a9a3b8'), (0, .014, 0), (0, .125, 0), .006, around=8, caps='')
    face = shiny('f3b8a4')
    p.lathe(INK, [(.016, .112), (.026, .126), (.027, .134)], (0, 0, 0), around=16)
    p.ball(face, .030, (0, .156, 0), 1.12, 16, 8)
    for side in (-1, 1):
        sweep(p, INK, [(side * .011 + .0048 * np.cos(a), .161 + .0042 * np.sin(a), .0292) for a in np.linspace(.2, np.pi - .2, 6)], .0013, 5)
        sweep(p, soft('7a4a35'), [(side * .001, .1475, .031), (side * .009, .1455, .0310), (side * .0165, .1485, .0265), (side * .020, .154, .024)], (.0036, .0040, .0026, .0008), 7)
        p.plate(soft(TEAL), [(0, 0), (side * .022, .011), (side * .022, -.011)], .008, (0, .123, .027), edge=0, smooth=False)
        p.ball(soft('ff9d8a'), .0045, (side * .0185, .1525, .0235), .7, 8, 4, deep=.5)
    p.box(soft('2d7468'), (.009, .011, .011), (0, .123, .027), .002)
    hat, tilt = np.array((.022, .203, 0)), (0, 0, -24)      # of straw, because it is a cheap one
    p.lathe(soft('ecd092'), [(0, 0), (.030, 0), (.030, .003), (.020, .004), (.020, .004), (.0195, .016), (.0195, .016), (0, .017)], hat, tilt, 18)
    p.lathe(soft(CORAL), [(.0206, .005), (.0202, .011)], hat, tilt, 18)
    sweep(p, INK, [(.024, .128, 0), (.046, .140, .002), (.055, .165, .004), (.048, .186, .006)], .0036, 7)
    p.ball(face, .0070, (.047, .191, .007), around=10, rings=6)


def on_a_stick(p):
    """Ear on a Stick."""
    foot(p, shiny('a9dcd0'))
    p.ring(GOLD, .0405, .0022, (0, .0085, 0), around=18, sides=4)
    bark = soft('9a6442')
    sweep(p, bark, [(0, .010, 0), (.004, .050, 0), (-.003, .090, 0), (.001, .140, 0)], (.0085, .0068, .0072, .0058), 7)
    sweep(p, bark, [(.002, .060, 0), (.014, .074, .004), (.022, .086, .006)], (.0045, .0035, .0020), 6)
    for x, y, turn in ((.029, .094, -35), (.016, .090, 30)):
        p.plate(soft(LEAF), curve([(0, -.013), (.0075, -.002), (.0045, .009), (0, .015), (-.0045, .009), (-.0075, -.002)], 2), .002, (x, y, .006), (-12, 18, turn), smooth=False)
    p.lathe(GOLD, [(.0080, .128), (.0088, .134), (.0080, .140)], (0, 0, 0), around=10)
    ear(p, (-.004, .178, 0), .088, soft('f6bfa2'), soft('dd8f7a'))
    p.ring(GOLD, .0085, .0020, (-.009, .132, .010), (90, 0, 0), 12, 5)


def in_a_sweater(p):
    """Ear in a Sweater, with what it was knitted of."""
    foot(p, soft(TEAL), .052)
    p.ring(GOLD, .0500, .0028, (0, .008, 0), around=18, sides=4)
    p.rod(GOLD, (0, .014, 0), (0, .075, 0), .006, around=8, caps='')
    wool = np.array((.030, .027, .026))
    p.ball(soft('c5543f'), .0155, wool, around=10, rings=5)
    for turn in ((20, 0, 40), (80, 0, -30)):
        p.ring(soft('e58a72'), .0150, .0020, wool, turn, 12, 3)
    for tip, low in (((.058, .064, .030), (.020, .018, .022)), ((.018, .070, .040), (.036, .020, .020))):       # golden needles
        p.rod(GOLD, low, tip, .0020, around=5, caps='')
        p.ball(GOLD, .0046, tip, around=6, rings=4)
    ear(p, (0, .176, 0), .080, soft('f6bfa2'), soft('dd8f7a'))
    stripes = ('f6bf45', 'f6bf45', 'c5543f', 'f6bf45', 'fff3df', '2d7468', 'fff3df', 'f6bf45', 'c5543f', 'f6bf45', 'f6bf45')
    body = [(.030, .066), (.034, .068), (.035, .074), (.034, .080), (.034, .086), (.0335, .091), (.033, .097), (.032, .102), (.031, .108), (.028, .114), (.022, .121), (.015, .126)]
    p.lathe(soft('ffffff'), body, (0, 0, 0), around=16, squash=.72, stripes=stripes)
    p.lathe(soft('c5543f'), [(.030, .066), (.006, .067)][::-1], (0, 0, 0), (0, 0, 0), 16, .72)
    p.ring(GOLD, .0105, .0024, (-.010, .136, .020), (90, 0, 0), 12, 4)       # its earring
    for y, out in ((.126, .0180), (.132, .0188), (.138, .0182)):       # the collar, in folds
        p.ring(soft('f6bf45'), out - .003, .0044, (0, y, 0), around=14, sides=5)
    for side in (-1, 1):
        sweep(p, soft('f6bf45'), [(side * .020, .114, 0), (side * .036, .104, .004), (side * .044, .086, .012)], (.011, .0105, .0095), 7)
        p.ring(soft('c5543f'), .0078, .0040, (side * .0455, .081, .0140), (28, 0, side * 12), 10, 5)
    for side in (-1, 1):        # a pompom on a string at each side
        sweep(p, soft('fff3df'), [(side * .006, .126, .019), (side * .009, .114, .025), (side * .008, .102, .027)], .0013, 5)
        p.ball(soft('fff3df'), .0052, (side * .008, .098, .027), around=8, rings=5)


def forgiving(p):
    """Ear That Forgives."""
    for x, z, size in ((0, 0, .026), (-.024, .006, .019), (.025, .004, .020), (-.010, .020, .018), (.014, .021, .017), (.004, -.021, .020), (-.036, -.004, .012), (.038, -.006, .012)):
        p.ball(soft('fffaff'), size, (x, size * .50, z), .72, 8, 4)
    p.rod(shiny('b9aaf0'), (0, .015, 0), (0, .130, 0), .0055, around=8, caps='')
    ear(p, (0, .164, 0), .082, soft('f6bfa2'), soft('dd8f7a'))
    wing = curve([(0, -.012), (.004, .016), (.022, .036), (.046, .046), (.060, .044), (.056, .030), (.047, .024), (.046, .012), (.036, .008), (.033, -.004), (.022, -.007), (.014, -.017)], 2)
    for side in (-1, 1):
        for i, (size, tone) in enumerate(((1, 'fffaff'), (.66, 'e2d8ff'))):
            p.plate(soft(tone, even=True), np.array(wing) * (side * size, size), .007 - .002 * i, (side * .018, .156, -.010 + .0045 * i), (0, side * 14, 0), edge=.002)
    p.ring(lit('ffd84f'), .021, .0032, (0, .228, 0), (12, 0, -6), 22, 6)


def golden(p):
    """Ear of Gold."""
    stone = shiny('56527e')
    p.box(GOLD, (.078, .008, .078), (0, .004, 0), .002, without='bottom')
    p.box(stone, (.068, .010, .068), (0, .013, 0), .003, without='bottom')
    p.lathe(stone.dark(.92), [(.025, .016), (.022, .024), (.0205, .085), (.024, .092)], (0, 0, 0), around=18)
    for i in range(9):
        a = i * 2 * np.pi / 9
        p.rod(shiny('8480b4'), (.0225 * np.sin(a), .024, .0225 * np.cos(a)), (.0208 * np.sin(a), .086, .0208 * np.cos(a)), .0030, around=5, caps='')
    p.ring(GOLD, .0235, .0030, (0, .022, 0), around=18, sides=5)
    p.ring(GOLD, .0235, .0030, (0, .088, 0), around=18, sides=5)
    p.box(GOLD, (.058, .007, .058), (0, .095, 0), .002)
    p.pillow(soft('c42e70'), (.064, .064, .024), (0, .108, 0), (90, 0, 0), 5)
    for x in (-1, 1):
        for z in (-1, 1):
            p.ball(GOLD, .0042, (x * .031, .108, z * .031), around=7, rings=4)
            p.rod(GOLD, (x * .0315, .106, z * .0315), (x * .033, .092, z * .033), .0018, .0038, 6)
    ear(p, (0, .160, 0), .092, GOLD, shiny('c9821d'))
    for x, y, z, size in ((.050, .196, .006, .013), (-.040, .206, .010, .009), (-.046, .150, .014, .007)):
        spark = [((size if i % 2 == 0 else size * .24) * np.sin(i * np.pi / 4), (size if i % 2 == 0 else size * .24) * np.cos(i * np.pi / 4)) for i in range(8)]
        p.plate(lit('fff0b0'), spark, .002, (x, y, z), smooth=False)


def listener(p):
    """The Good Listener, an elephant."""
    skin, pink = soft('f4f0ff'), soft('ffb3cb')
    p.lathe(shiny('c3adff'), [(.050, 0), (.046, .004), (.046, .022), (.050, .026)], (0, 0, 0), around=20)
    for i in range(8):
        a = (i + .5) * np.pi / 4
        p.ball(lit(GLOWS[6]), .0042, (.0468 * np.sin(a), .013, .0468 * np.cos(a)), around=5, rings=3)
    p.lathe(GOLD, [(.050, .025), (.050, .029), (0, .030)], (0, 0, 0), around=20)
    p.ball(skin, .032, (0, .062, -.008), 1.10, 14, 8)
    for side in (-1, 1):
        sweep(p, skin, [(side * .016, .045, .004), (side * .022, .040, .020), (side * .023, .040, .034)], (.013, .012, .0125), 8)
        for dx in (-.006, 0, .006):
            p.ball(pink, .0030, (side * .023 + dx, .034, .0455), around=6, rings=3, deep=.5)
        sweep(p, skin, [(side * .022, .082, .008), (side * .030, .068, .018), (side * .020, .056, .027)], (.0095, .0085, .0080), 7)
        # the ears: a large soft leaf, pink inside
        leaf = np.array(curve([(0, -.028), (.020, -.046), (.046, -.036), (.060, -.006), (.056, .028), (.034, .044), (.010, .036), (-.002, .010)], 3)) * (side, 1)
        p.plate(skin, leaf, .008, (side * .022, .128, -.002), (0, -side * 20, 0), edge=.003)
        p.plate(pink, (leaf - (side * .028, 0)) * .78 + (side * .029, 0), .002, (side * .0215, .128, .0028), (0, -side * 20, 0), back=False)
        p.ball(INK, .0042, (side * .0135, .134, .0275), 1.25, 8, 5, deep=.6)
        p.ball(shiny('ffffff'), .0013, (side * .0135 - .001, .136, .0300), around=5, rings=3)
        p.ball(pink, .0048, (side * .0205, .124, .0235), .7, 8, 4, deep=.5)
    p.ball(skin, .032, (0, .126, .002), .96, 16, 9)
    sweep(p, skin, [(0, .118, .026), (.002, .102, .040), (.012, .092, .052), (.028, .094, .056), (.038, .108, .054)], (.0120, .0098, .0082, .0072, .0066), 9)
    p.ball(lit(GLOWS[6]), .0075, (.041, .119, .053), around=10, rings=6)
    sweep(p, skin, [(0, .048, -.038), (0, .044, -.050), (.004, .050, -.056)], (.0035, .0028, .0035), 6)


HEARS = can, polite, on_a_stick, in_a_sweater, forgiving, golden, listener


@series
def pc_micro(p, n, shell):
    HEARS[n](p)
