"""The fashion corner, named as in ModaShopDAO. Feet at the origin, fronts along +z, at most .95 wide."""
import numpy as np
from catalogue import piece, pieces
from forms import Look, curve, disc, rectangle
from looks import CHINA, CHROME, CORAL, DARK_WOOD, INK, METAL, MINT, PALE, PINK, SKY, SUN, TEAL, VIOLET, WHITE, WOOD, cloth, gloss, light
from measures import DESK

GOLD = gloss('f0b83f', .2)
HIGH = 'high'   # what stands at the wall as high as a face: whoever works there is filmed without it
SILKS = CORAL, TEAL, SUN, VIOLET, PINK, SKY


def small_table(p, wide=.80, deep=.46, top=PALE, legs=WHITE):
    p.box(top, (wide, .034, deep), (0, DESK - .017, 0), .010)
    for x in (-wide / 2 + .05, wide / 2 - .05):
        for z in (-deep / 2 + .05, deep / 2 - .05):
            p.rod(legs, (x, DESK - .03, z), (x * 1.03, 0, z * 1.05), .024, .016, around=8, caps='')


def drawers(p, look, x, count=3, wide=.26):
    """Hang below the top of a table."""
    high = DESK - .20
    p.box(look, (wide, high, .38), (x, DESK - .03 - high / 2, .01), .008)
    for i in range(count):
        y = DESK - .045 - high * (i + .5) / count
        p.box(look.dark(1.08), (wide - .035, high / count - .022, .012), (x, y, .203), .004)
        p.ball(GOLD, .011, (x, y, .216), around=8, rings=4)


def rolls(p, count, x, y, z, long=.26, step=.05):
    """Cloth on rolls, side by side."""
    for i in range(count):
        p.lathe(cloth(SILKS[(i + 2) % 6]), [(0, 0), (.022, 0), (.022, 0), (.022, long), (.022, long), (0, long)], (x + long / 2, y + .022, z + step * i), (0, 0, 90), 10)


def doll(p, n, x, z):
    """Without a head for business."""
    p.lathe(METAL, [(.05, 0), (.05, .006), (.008, .012), (.008, .12)], (x, DESK, z), around=12)
    p.lathe(cloth('f3ddc2'), [(.030, .10), (.058, .15), (.040, .205), (.056, .26), (.050, .30), (.018, .315), (.018, .335), (0, .336)], (x, DESK, z), around=14)
    p.ring(cloth(SILKS[n]), .044, .007, (x, DESK + .205, z), around=14, sides=5)


@pieces('fashion_desk_slot_', 0, 3)
def desk(p, n):
    """Small Desk, Desk With Drawers, Desk With Ambition, Desk of the House."""
    top = (PALE, WOOD, gloss(MINT, .4), gloss(VIOLET, .3))[n]
    small_table(p, .95, .50, top, GOLD if n == 3 else WHITE)
    for i, (x, z, turn) in enumerate(((-.16, .06, 8), (.06, .09, -6), (-.02, -.10, 20))):
        p.sheet(gloss('fffaf0', .9), rectangle(.17, .22), (x, DESK + .0012 + .0009 * i, z), (-90, turn, 0))
        p.sheet(gloss(SILKS[i + n], .9), [(-.022, .05), (.022, .05), (.018, .01), (.045, -.07), (-.045, -.07), (-.018, .01)], (x, DESK + .0016 + .0009 * i, z), (-90, turn, 0))
    p.box(gloss(SUN), (.30, .005, .030), (.22, DESK + .003, -.08), .001, (0, 35, 0))
    p.lathe(gloss(CORAL), [(.030, 0), (.030, .08), (.030, .08), (.026, .08), (.026, .02)], (-.38, DESK, -.12), around=12)
    for i in range(4):
        p.rod(gloss(SILKS[i]), (-.38, DESK + .02, -.12), (-.395 + .011 * i, DESK + .14, -.125 + .008 * (i % 2)), .004, around=5)
    doll(p, n, .36, -.12)
    if n > 0:
        drawers(p, (None, DARK_WOOD, gloss('f7f2e6', .5), gloss('f7f2e6', .4))[n], .28)
    if n == 3:
        drawers(p, gloss('f7f2e6', .4), -.28)
    if n > 1:   # ideas need a wall
        p.box(PALE, (.93, .46, .024), (0, DESK + .50, -.235), .010)
        p.box(cloth('f3c9a0'), (.87, .40, .010), (0, DESK + .50, -.222), .002)
        for x in (-.42, .42):
            p.rod(WHITE if n == 2 else GOLD, (x, DESK - .02, -.235), (x, DESK + .30, -.235), .012, around=6)
        for i in range(4 + 2 * (n - 2)):
            x, y = -.33 + .165 * (i % 5), DESK + (.58 if i < 5 else .40)
            p.box(gloss('fffaf0', .9), (.12, .16, .002), (x, y, -.2155), 0, (0, 0, (i % 3 - 1) * 5))
            p.sheet(gloss(SILKS[i % 6], .9), [(-.018, .05), (.018, .05), (.015, .01), (.04, -.055), (-.04, -.055), (-.015, .01)], (x, y, -.2140))
            p.ball(gloss(CORAL), .006, (x, y + .068, -.212), around=6, rings=3)
        rolls(p, 2, -.10, DESK, -.18, step=.045)


@pieces('fashion_sewing_slot_', 1, 4)
def sewing(p, n):
    """Needle and Hope, Patient Machine, Machine With Opinions, The Golden Stitch."""
    small_table(p, .80, .44, gloss('f7f2e6', .4) if n == 4 else PALE, GOLD if n == 4 else WHITE)
    shell = (gloss(INK.colour, .25), gloss(CORAL, .3), gloss(TEAL, .25), gloss('f0b83f', .15))[n - 1]
    y = DESK
    if n == 1:   # one turns it by hand
        p.box(WOOD, (.38, .030, .17), (0, y + .015, -.02), .008)
        p.rod(PALE, (.205, y + .245, -.02), (.255, y + .245, -.02), .008, around=8, caps='ab')
        p.ball(gloss('e5484d'), .034, (-.30, y + .026, .12), .75, 12, 6)
        for i in range(5):
            p.rod(CHROME, (-.30, y + .04, .12), (-.30 + .02 * np.cos(i * 2.1), y + .085, .12 + .02 * np.sin(i * 2.1)), .0018, around=4)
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
    if n > 1:
        drawers(p, DARK_WOOD if n == 2 else gloss('f7f2e6', .4), .24, n, .22)
    if n == 3:   # it frowns at crooked seams
        p.sheet(light('9fe0ff', .8), rectangle(.058, .050), (.135, y + .150, .0360))
        for x in (-.013, .013):
            p.sheet(INK, disc(.0045, x, 0, 8), (.135, y + .148, .0364))
            p.strokes(INK, [[(x * 1.5, .013 + .003 * (x > 0)), (x * .45, .008)]], (.135, y + .150, .0364), .003)
        p.strokes(INK, [[(-.010, -.014), (.010, -.011)]], (.135, y + .150, .0364), .003)
    if n > 2:
        thread = p.part(HIGH)   # on a rack
        thread.box(PALE, (.74, .30, .018), (0, y + .50, -.205), .008)
        for x in (-.33, .33):
            thread.rod(PALE, (x, y - .02, -.205), (x, y + .38, -.205), .011, around=6)
        for row in range(n - 1):
            for i in range(8):
                thread.rod(cloth(SILKS[(i + 2 * row) % 6]), (-.305 + .087 * i, y + .40 + .088 * row, -.180), (-.305 + .087 * i, y + .455 + .088 * row, -.180), .020, around=9, caps='ab')


def washing_line(p, count, high=1.05):
    for x in (-.42, .42):
        p.rod(DARK_WOOD, (x, 0, -.16), (x, high, -.16), .012, around=6)
    p.rod(PALE, (-.44, high - .01, -.16), (.44, high - .01, -.16), .009, around=6, caps='ab')
    for i in range(count):
        p.box(cloth(SILKS[i]), (.13, .42 - .05 * (i % 2), .012), (.155 * (i - (count - 1) / 2), high - .22 + .025 * (i % 2), -.16), .005)


def bucket(p, tone, x, z, r=.11, high=.25):
    p.lathe(WOOD, [(r * .8, 0), (r, high), (r, high), (r - .012, high), (r - .014, high - .04)], (x, 0, z), around=16)
    for y in (.06, high - .06):
        p.ring(METAL, r * (.8 + .2 * y / high) + .002, .004, (x, y, z), around=16, sides=4)
    p.lathe(gloss(tone, .12), [(r - .013, high - .035), (0, high - .034)], (x, 0, z), around=16)


def bathtub(p, tone, x, z, wide=.34):
    """On golden feet."""
    r, squash = wide / 2, .55
    for side in (-1, 1):
        for front in (-1, 1):
            p.ball(GOLD, .020, (x + side * r * .62, .018, z + front * r * .32), 1, 8, 4)
    p.lathe(CHINA, [(r * .62, .03), (r * .86, .10), (r * .94, .27), (r * 1.04, .285), (r * 1.04, .295), (r * .92, .295), (r * .90, .24)], (x, 0, z), around=24, squash=squash)
    p.lathe(gloss(tone, .10), [(r * .905, .262), (0, .263)], (x, 0, z), around=24, squash=squash)
    p.rod(CHROME, (x + r * .94, .29, z - .03), (x + r * .94, .37, z - .03), .008, around=6)
    p.rod(CHROME, (x + r * .94, .365, z - .03), (x + r * .66, .355, z - .03), .008, around=6, caps='ab')


@pieces('fashion_dyeing_slot_', 1, 4)
def dyeing(p, n):
    """Bucket of Color, Bathtub of Color, Two Bathtubs, Rainbow Works. And cloth that dries."""
    if n == 1:
        bucket(p, SILKS[0], -.16, .06)
        bucket(p, SILKS[1], .14, .02, .09, .20)
        p.rod(PALE, (-.20, .12, .05), (-.10, .48, .10), .010, around=6)
    if n == 2:
        bathtub(p, SILKS[3], -.08, .06, .56)
        bucket(p, SILKS[2], .34, .12, .075, .18)
        p.box(cloth(SILKS[0]), (.12, .15, .012), (-.10, .235, .225), .005, (-8, 0, 0))
    if n == 3:
        bathtub(p, SILKS[0], -.22, .06, .40)
        bathtub(p, SILKS[1], .22, .06, .40)
        p.box(cloth(SILKS[2]), (.10, .14, .012), (-.24, .235, .180), .005, (-8, 0, 0))
    if n < 4:
        return washing_line(p, n + 1)
    for i in range(5):   # each glass has its color, and all run into one cloth
        x = -.34 + .17 * i
        p.lathe(METAL, [(.070, 0), (.070, .05), (.070, .05), (0, .051)], (x, 0, .02), around=14)
        p.lathe(gloss(SILKS[i], .08), [(.060, .05), (.060, .44), (.060, .44), (0, .441)], (x, 0, .02), around=14)
        p.lathe(gloss('e9f3f7', .08), [(.060, .44), (.060, .56)], (x, 0, .02), around=14)
        p.lathe(CHROME, [(.066, .55), (.066, .58), (.020, .60), (.014, .60), (.014, .72)], (x, 0, .02), around=14)
    p.rod(CHROME, (-.40, .72, .02), (.40, .72, .02), .018, around=8, caps='ab')
    for x in (-.42, .42):
        p.rod(GOLD, (x, 0, -.14), (x, 1.12, -.14), .014, around=8, caps='b')
    p.rod(PALE, (-.42, 1.05, -.14), (.42, 1.05, -.14), .035, around=12, caps='ab')
    for i in range(6):
        p.box(cloth(SILKS[i]), (.125, .34, .012), (-.3125 + .125 * i, .90, -.105), .002)


def hand_things(p, count, z=.10):
    """Pots and sticks of color, in a row on the table."""
    for i in range(count):
        x = (i - (count - 1) / 2) * .095
        if i % 2:
            p.lathe(gloss(SILKS[i % 6]), [(.024, 0), (.024, .020), (.024, .020), (0, .021)], (x, DESK, z), around=12)
        else:
            p.rod(INK, (x, DESK, z - .02), (x, DESK + .035, z - .02), .010, around=8)
            p.rod(gloss(SILKS[(i + 1) % 6]), (x, DESK + .035, z - .02), (x, DESK + .062, z - .02), .008, .004, around=8)


def lamps(p, count, wide, high, y, z):
    """All round a mirror."""
    for i in range(count):
        a = 2 * np.pi * (i + .5) / count
        x, up = np.clip(wide * .8 * np.sin(a), -wide / 2, wide / 2), np.clip(high * .8 * np.cos(a), -high / 2, high / 2)
        p.ball(light('fff0c8', 1), .014, (x, y + up, z), around=8, rings=4)


@pieces('fashion_makeup_level_', 1, 4)
def makeup(p, n):
    """Hand Mirror, Wise Mirror, Mirror With Lamps, Wall of Faces."""
    glass, back = gloss('c9e4f2', .05), -.15
    small_table(p, .76, .42, (PALE, gloss(PINK, .35), gloss(MINT, .3), gloss(VIOLET, .25))[n - 1], GOLD if n == 4 else WHITE)
    hand_things(p, 3 + n)
    p.lathe(cloth(SILKS[n]), [(.13, 0), (.14, .03), (.13, .33), (.13, .33), (0, .345)], (0, 0, .15), around=16)  # under the table: who makes up stands
    mirror = p.part(HIGH)
    if n == 1:
        mirror.lathe(gloss(CORAL), [(.06, 0), (.055, .012), (.010, .020), (.010, .13)], (0, DESK, back), around=16)
        mirror.lathe(gloss(CORAL), [(0, 0), (.125, 0), (.132, .010), (.125, .020), (.108, .020)], (0, DESK + .245, back - .012), (90, 0, 0), 24)
        mirror.sheet(glass, disc(.110, around=24), (0, DESK + .245, back + .006))
    if n == 2:   # it has seen a lot
        y = DESK + .31
        mirror.lathe(WOOD, [(0, 0), (.20, 0), (.215, .016), (.20, .032), (.170, .032)], (0, y, back - .016), (90, 0, 0), 28, 1.32)
        mirror.sheet(glass, disc(.172, around=28, tall=1.32), (0, y, back + .010))
        for x in (-.20, .20):
            mirror.rod(WOOD, (x, DESK, back), (x * 1.06, y, back), .016, .012, 8)
            mirror.ball(GOLD, .018, (x * 1.06, y, back), 1, 8, 4)
        for x, turn in ((-.05, 20), (.05, -20)):
            mirror.leaf(gloss('f0b83f', .3), .13, .05, (x, y + .24, back), (0, 0, turn), 0, 10)
        mirror.ball(gloss(CORAL), .022, (0, y + .285, back + .01), 1, 10, 5)
    if n > 2:
        y = DESK + .28
        mirror.box(WHITE, (.50, .46, .024), (0, y, back), .012)
        mirror.sheet(glass, rectangle(.40, .36), (0, y, back + .0128))
        lamps(mirror, 12, .45, .41, y, back + .018)
    if n == 4:   # two wings, and the faces that one could have
        for side in (-1, 1):
            turn = (0, -side * 32, 0)
            mirror.box(WHITE, (.19, .46, .020), (side * .335, DESK + .28, back + .052), .010, turn)
            mirror.sheet(glass, rectangle(.145, .36), (side * .329, DESK + .28, back + .0640), turn)
        mirror.box(gloss(VIOLET, .4), (.80, .24, .020), (0, DESK + .66, back - .01), .010)
        for i in range(4):
            x, skin = -.285 + .19 * i, ('f7c9a5', 'a96c44', 'eeb68c', '8f5636')[i]
            mirror.sheet(Look(skin, .8), disc(.078, x, 0, 20, 1.1), (0, DESK + .66, back + .0005))
            for eye in (-.028, .028):
                mirror.sheet(Look(SILKS[(i + 2) % 6], .8), disc(.017, x + eye, .018, 12, .8), (0, DESK + .66, back + .0012))
                mirror.sheet(INK, disc(.008, x + eye, .012, 8), (0, DESK + .66, back + .0018))
                mirror.sheet(Look('f58a8f', .8), disc(.013, x + eye * 1.7, -.018, 10, .7), (0, DESK + .66, back + .0012))
            mirror.sheet(Look('d33a4f', .8), [(x - .020, -.036), (x - .007, -.031), (x, -.034), (x + .007, -.031), (x + .020, -.036), (x, -.050)], (0, DESK + .66, back + .0012))


def hood(p, look, x=.02, y=1.10, z=-.12):
    """On its own foot, over the one who sits."""
    p.rod(CHROME, (.30, 0, -.26), (.30, 1.28, -.26), .012, around=8)
    p.lathe(METAL, [(.10, 0), (.10, .010), (.02, .02)], (.30, 0, -.26), around=12)
    p.rod(CHROME, (.30, 1.27, -.26), (x + .04, y + .17, z - .06), .010, around=6)
    p.lathe(look, [(.155, 0), (.160, .05), (.135, .15), (.07, .21), (0, .225)], (x, y, z), around=18)
    p.lathe(INK, [(0, .002), (.150, .001)], (x, y, z), around=18)


def arms(p, look):
    for x in (-.23, .23):
        p.rod(CHROME, (x, .34, -.12), (x, .47, -.12), .009, around=6)
        p.box(look, (.045, .030, .28), (x, .48, -.02), .012)


@pieces('fashion_hairdress_level_', 1, 4)
def hairdress(p, n):
    """Chair and Scissors, Spinning Chair, Chair That Hums, Throne of Curls."""
    fabric = cloth(SILKS[n])
    if n == 1:
        for x in (-.16, .16):
            for z in (-.16, .16):
                p.rod(WOOD, (x, .32, z), (x * 1.15, 0, z * 1.15), .018, .013, 8, '')
            p.rod(WOOD, (x, .30, -.17), (x, .80, -.21), .016, around=8, caps='b')
        p.box(WOOD, (.40, .035, .40), (0, .325, 0), .012)
        p.box(fabric, (.36, .04, .36), (0, .355, 0), .018)
        for y in (.56, .72):
            p.box(WOOD, (.36, .07, .020), (0, y, -.195 - .04 * (y - .5)), .008, (-5, 0, 0))
        p.box(WHITE, (.20, .022, .26), (.38, .50, .02), .008)   # the trolley
        for x in (.30, .46):
            for z in (-.08, .12):
                p.rod(METAL, (x, 0, z), (x, .50, z), .007, around=5)
        for side in (-1, 1):
            p.ring(gloss(CORAL), .020, .005, (.37 + side * .020, .518, .09), (0, 0, 0), 12, 5)
            p.rod(CHROME, (.37 + side * .012, .517, .07), (.37 - side * .010, .517, -.05), .006, .002, 6)
        p.lathe(gloss(SKY), [(.024, 0), (.024, .09), (.010, .11), (.010, .13), (0, .131)], (.44, .51, -.05), around=10)
        return
    p.lathe(CHROME if n < 4 else GOLD, [(.18, 0), (.18, .014), (.03, .026), (.03, .28)], (0, 0, 0), around=18)
    if n == 2:   # round, so that it doesn't matter how it stops
        p.lathe(fabric, [(0, .27), (.20, .27), (.225, .30), (.225, .345), (.20, .37), (0, .372)], (0, 0, 0), around=24)
        p.lathe(fabric, [(0, 0), (.17, 0), (.19, .02), (.19, .05), (.17, .07), (0, .07)], (0, .62, -.235), (84, 0, 0), 22)
        p.rod(CHROME, (0, .33, -.20), (0, .60, -.25), .016, around=8)
        arms(p, INK)
        p.ring(CHROME, .17, .010, (0, .13, 0), around=20, sides=6)
        return
    p.box(fabric, (.42, .08, .40), (0, .32, 0), .030)
    if n == 3:
        p.box(fabric, (.42, .42, .08), (0, .56, -.20), .030, (-6, 0, 0))
        arms(p, INK)
        high = p.part(HIGH)
        hood(high, gloss(SUN, .3))
        for i in range(5):
            a = 2 * np.pi * i / 5
            high.ball(light('bff3ff', .9), .014, (.02 + .150 * np.sin(a), 1.16, -.12 + .150 * np.cos(a)), around=8, rings=4)
        return
    high = p.part(HIGH)
    back = curve([(-.23, 0), (-.25, .45), (-.20, .66), (0, .76), (.20, .66), (.25, .45), (.23, 0)], 4, closed=False)
    high.plate(GOLD, back * 1.08, .045, (0, .30, -.215), (-5, 0, 0), .012)
    high.plate(fabric, back * .92 + (0, .02), .030, (0, .32, -.185), (-5, 0, 0), .012)
    arms(p, GOLD)
    for side in (-1, 1):   # the curls
        turns = np.linspace(0, 3.6 * np.pi, 26)
        curl = np.stack([side * (.235 + (.085 - .0062 * turns) * np.cos(turns)), 1.00 + (.085 - .0062 * turns) * np.sin(turns)], 1)
        for a, b in zip(curl, curl[1:]):
            high.rod(GOLD, (*a, -.245), (*b, -.245), .0125, around=6, caps='ab')
    high.ball(gloss(CORAL, .1), .030, (0, 1.115, -.255), 1.1, 12, 6)
    hood(high, gloss(VIOLET, .2), y=1.16)


def cloth_on_a_stand(p, look):
    for x in (-.46, .46):
        p.rod(INK, (x, 0, 0), (x, 1.96, 0), .012, around=6)
        p.box(INK, (.03, .02, .30), (x, .010, .06), .006)
    p.rod(PALE, (-.50, 1.95, 0), (.50, 1.95, 0), .022, around=10, caps='ab')
    p.part('canvas', (0, 0, .012)).sheet(look, rectangle(.86, 1.88, 0, .99), (0, 0, 0))


@piece
def backdrop(p):
    """What one stands in front of. `canvas` takes a picture."""
    cloth_on_a_stand(p, Look('f7c9b8', .9, tint=1, even=True, picture=True))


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
def prop_paddle(p):
    """To stir dye with, held near its upper end."""
    p.rod(PALE, (0, .14, 0), (0, -.48, 0), .010, around=8, caps='ab')
    p.box(PALE, (.062, .13, .012), (0, -.53, 0), .005)
    p.box(gloss(CORAL, .2), (.064, .06, .014), (0, -.57, 0), .005)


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
