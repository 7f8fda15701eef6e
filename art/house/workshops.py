"""The fashion corner, named as in ModaShopDAO. Feet at the origin, fronts along +z, at most .95 wide."""
import numpy as np
from catalogue import piece, pieces
from forms import Look, disc, rectangle
from looks import CHINA, CHROME, CORAL, CREAM, DARK_WOOD, INK, METAL, MINT, PALE, PINK, SKY, SUN, TEAL, VIOLET, WHITE, WOOD, cloth, gloss, light
from measures import DESK

GOLD = gloss('f0b83f', .2)
SILKS = CORAL, TEAL, SUN, VIOLET, PINK, SKY


def small_table(p, wide=.80, deep=.46, top=PALE):
    p.box(top, (wide, .034, deep), (0, DESK - .017, 0), .010)
    for x in (-wide / 2 + .05, wide / 2 - .05):
        for z in (-deep / 2 + .05, deep / 2 - .05):
            p.rod(WHITE, (x, DESK - .03, z), (x * 1.03, 0, z * 1.05), .024, .016, around=8, caps='')


@pieces('fashion_desk_slot_', 0, 3)
def desk(p, n):
    """Small Desk, Desk With Ambition …: drawings, a ruler, pencils, a doll without a head for business."""
    small_table(p, .95, .50, (PALE, WOOD, gloss(MINT, .4), gloss(VIOLET, .3))[n])
    for i, (x, z, turn) in enumerate(((-.16, .06, 8), (.06, .09, -6), (-.02, -.10, 20))):
        p.sheet(gloss('fffaf0', .9), rectangle(.17, .22), (x, DESK + .0012 + .0009 * i, z), (-90, turn, 0))
        p.sheet(gloss(SILKS[i + n], .9), [(-.022, .05), (.022, .05), (.018, .01), (.045, -.07), (-.045, -.07), (-.018, .01)], (x, DESK + .0016 + .0009 * i, z), (-90, turn, 0))
    p.box(gloss(SUN), (.30, .005, .030), (.22, DESK + .003, -.08), .001, (0, 35, 0))
    p.lathe(gloss(CORAL), [(.030, 0), (.030, .08), (.030, .08), (.026, .08), (.026, .02)], (-.38, DESK, -.12), around=12)
    for i in range(4):
        p.rod(gloss(SILKS[i]), (-.38, DESK + .02, -.12), (-.395 + .011 * i, DESK + .14, -.125 + .008 * (i % 2)), .004, around=5)
    x = .36
    p.lathe(METAL, [(.05, 0), (.05, .006), (.008, .012), (.008, .12)], (x, DESK, -.12), around=12)
    p.lathe(cloth('f3ddc2'), [(.030, .10), (.058, .15), (.040, .205), (.056, .26), (.050, .30), (.018, .315), (.018, .335), (0, .336)], (x, DESK, -.12), around=14)
    p.ring(cloth(SILKS[n]), .044, .007, (x, DESK + .205, -.12), around=14, sides=5)
    for i in range(n):
        p.lathe(cloth(SILKS[(i + 2) % 6]), [(.022, 0), (.022, .26), (.022, .26), (0, .26)], (.14 - .05 * i, DESK + .022, -.19), (0, 0, 90), 10)


@pieces('fashion_sewing_slot_', 1, 4)
def sewing(p, n):
    """A sewing machine on a table of its own. What it makes lies beside it."""
    small_table(p, .80, .44)
    shell = (gloss(INK.colour, .25), gloss(CORAL, .3), gloss(TEAL, .25), gloss('f7f4ff', .15))[n - 1]
    y = DESK
    p.box(shell, (.36, .045, .15), (0, y + .0225, -.02), .012)
    p.box(shell, (.075, .22, .11), (.135, y + .14, -.02), .020)
    p.box(shell, (.31, .070, .095), (.015, y + .230, -.02), .022)
    p.box(shell, (.060, .070, .080), (-.115, y + .180, -.02), .012)
    p.rod(CHROME, (-.115, y + .05, -.02), (-.115, y + .15, -.02), .004, around=5)
    p.lathe(CHROME, [(.045, 0), (.045, .016), (.045, .016), (0, .016)], (.175, y + .20, -.02), (0, 0, -90), 14)
    for i in range(min(n, 3)):
        p.rod(cloth(SILKS[(i + n) % 6]), (-.03 + .055 * i, y + .265, -.03), (-.03 + .055 * i, y + .315, -.03), .017, around=10)
    p.box(cloth(SILKS[n]), (.30, .010, .22), (-.14, y + .050, .06), .004, (6, 8, 0))
    p.box(cloth(SILKS[n]), (.26, .16, .010), (-.14, y - .05, .205), .004, (-6, 8, 0))
    if n == 4:
        p.sheet(light('9fe0ff', .8), rectangle(.055, .035), (.135, y + .15, .0360))


@pieces('fashion_dyeing_slot_', 1, 4)
def dyeing(p, n):
    """Bathtub of Color: tubs, and cloth that dries."""
    for i in range(min(n + 1, 4)):
        x, r = -.30 + .20 * i, .10
        p.lathe(WOOD if n < 3 else CHROME, [(r * .8, 0), (r, .26), (r, .26), (r - .012, .26), (r - .014, .22)], (x, 0, .08 * (i % 2)), around=14)
        p.lathe(gloss(SILKS[i], .12), [(r - .013, .225), (0, .226)], (x, 0, .08 * (i % 2)), around=14)
    for x in (-.42, .42):
        p.rod(DARK_WOOD, (x, 0, -.16), (x, 1.05, -.16), .012, around=6)
    p.rod(PALE, (-.44, 1.04, -.16), (.44, 1.04, -.16), .009, around=6, caps='ab')
    for i in range(n + 1):
        p.box(cloth(SILKS[i]), (.13, .42 - .05 * (i % 2), .012), (-.30 + .155 * i, .83 + .025 * (i % 2), -.16), .005)


@pieces('fashion_makeup_level_', 1, 4)
def makeup(p, n):
    """Wise Mirror, with lamps all round."""
    small_table(p, .76, .42, (PALE, gloss(PINK, .35), gloss(MINT, .3), gloss(VIOLET, .25))[n - 1])
    y = DESK + .28
    p.box(WHITE, (.50, .46, .024), (0, y, -.15), .012)
    p.sheet(gloss('c9e4f2', .05), rectangle(.40, .36), (0, y, -.1372))
    for i in range(4 + 2 * n):
        a = 2 * np.pi * (i + .5) / (4 + 2 * n)
        x, z = np.clip(.40 * np.sin(a), -.225, .225), np.clip(.36 * np.cos(a), -.205, .205)
        p.ball(light('fff0c8', 1), .013, (x, y + z, -.132), around=8, rings=4)
    for i in range(3 + n):
        x = -.28 + .095 * i
        if i % 2:
            p.lathe(gloss(SILKS[i % 6]), [(.024, 0), (.024, .020), (.024, .020), (0, .021)], (x, DESK, .08), around=12)
        else:
            p.rod(INK, (x, DESK, .06), (x, DESK + .035, .06), .010, around=8)
            p.rod(gloss(SILKS[(i + 1) % 6]), (x, DESK + .035, .06), (x, DESK + .062, .06), .008, .004, around=8)
    p.lathe(cloth(SILKS[n]), [(.13, 0), (.14, .03), (.13, .33), (.13, .33), (0, .345)], (0, 0, .38), around=16)


@pieces('fashion_hairdress_level_', 1, 4)
def hairdress(p, n):
    """A chair that goes up and down, and a hood that hums."""
    tone = SILKS[n]
    p.lathe(CHROME, [(.17, 0), (.17, .014), (.03, .026), (.03, .28)], (0, 0, 0), around=16)
    p.box(cloth(tone), (.42, .08, .40), (0, .32, 0), .030)
    p.box(cloth(tone), (.42, .42, .08), (0, .56, -.20), .030, (-6, 0, 0))
    for x in (-.23, .23):
        p.rod(CHROME, (x, .34, -.12), (x, .47, -.12), .009, around=6)
        p.box(INK, (.045, .030, .28), (x, .48, -.02), .012)
    p.rod(CHROME, (.30, 0, -.26), (.30, 1.28, -.26), .012, around=8)
    p.lathe(METAL, [(.10, 0), (.10, .010), (.02, .02)], (.30, 0, -.26), around=12)
    p.rod(CHROME, (.30, 1.27, -.26), (.06, 1.27, -.18), .010, around=6)
    hood = (gloss('f7f2e6', .3), gloss(SUN, .3), gloss(SKY, .25), gloss(VIOLET, .2))[n - 1]
    p.lathe(hood, [(.155, 0), (.160, .05), (.135, .15), (.07, .21), (0, .225)], (.02, 1.10, -.12), around=18)
    p.lathe(INK, [(0, .002), (.150, .001)], (.02, 1.10, -.12), around=18)


def cloth_on_a_stand(p, look):
    for x in (-.46, .46):
        p.rod(INK, (x, 0, 0), (x, 1.96, 0), .012, around=6)
        p.box(INK, (.03, .02, .30), (x, .010, .06), .006)
    p.rod(PALE, (-.50, 1.95, 0), (.50, 1.95, 0), .022, around=10, caps='ab')
    p.part('canvas', (0, 0, .012)).sheet(look, rectangle(.86, 1.88, 0, .99), (0, 0, 0))


@piece
def backdrop(p):
    """What one stands in front of. `canvas` takes a picture."""
    cloth_on_a_stand(p, Look('f7c9b8', .9, even=True, picture=True))


@piece
def green_screen(p):
    """Its green is the first tint."""
    cloth_on_a_stand(p, Look('6fcf7f', .9, tint=1))


@piece
def prop_scissors(p):
    for side in (-1, 1):
        p.ring(gloss(CORAL), .017, .005, (side * .018, -.035, 0), (90, 0, 0), 12, 5)
        p.rod(CHROME, (side * .010, -.018, 0), (-side * .006, .085, 0), .005, .001, around=6)


@piece
def prop_brush(p):
    p.rod(gloss(VIOLET), (0, -.06, 0), (0, .04, 0), .005, .007, around=8)
    p.rod(CHROME, (0, .04, 0), (0, .058, 0), .009, around=8)
    p.rod(cloth('f3ddc2'), (0, .058, 0), (0, .095, 0), .009, .016, around=10)


@piece
def rubber_arrow(p):
    """Its cup is at the origin; it flies towards +z. A note hangs from it."""
    p.rod(gloss('e5484d'), (0, 0, -.04), (0, 0, 0), .012, .042, around=14, caps='ab')
    p.rod(gloss('ffc53d'), (0, 0, -.46), (0, 0, -.04), .008, around=8)
    p.box(gloss(TEAL), (.085, .004, .09), (0, 0, -.41), 0)
    p.box(gloss(TEAL), (.004, .085, .09), (0, 0, -.41), 0)
    p.box(cloth('fffaf2'), (.003, .11, .085), (0, -.06, -.22), 0)


@piece
def prop_comb(p):
    p.box(gloss(TEAL), (.022, .15, .007), (0, .02, 0), .003)
    for i in range(9):
        p.box(gloss(TEAL), (.026, .004, .004), (.022, -.02 + .013 * i, 0), 0)


@piece
def prop_dryer(p):
    p.rod(gloss(PINK), (0, -.05, 0), (0, .04, 0), .014, .017, around=10)
    p.rod(gloss(PINK), (0, .06, -.05), (0, .06, .07), .034, .026, around=14, caps='ab')
    p.sheet(light('ffb45c', .6), disc(.019, 0, 0, 12), (0, .06, .0705))


@piece
def prop_powder(p):
    p.lathe(gloss(CORAL), [(.030, -.010), (.030, .008)], (0, 0, 0), around=14)
    p.lathe(gloss('f3c0a0', .8), [(.027, .008), (0, .009)], (0, 0, 0), around=14)
    p.lathe(gloss(CORAL), [(0, -.010), (.030, -.010)], (0, 0, 0), around=14)
