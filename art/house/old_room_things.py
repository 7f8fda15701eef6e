"""What stands in the first room from the first day, and makes it look lived in."""
import numpy as np
from catalogue import piece
from comfort import row_of_books
from forms import Look, disc, rectangle
from looks import CHINA, CORAL, CREAM, DARK_WOOD, INK, LEAF, METAL, MINT, PALE, PINK, SKY, SUN, TEAL, VIOLET, WHITE, WOOD, cloth, gloss, light
from measures import DESK, SEAT

FLAT = (-90, 0, 0)   # lays a sheet down


def legs(p, look, high, radius, count, spread=1.25):
    for a in np.radians(np.arange(count) * 360 / count + 45):
        x, z = radius * np.sin(a), radius * np.cos(a)
        p.rod(look, (x, high, z), (x * spread, 0, z * spread), .024, .015, around=5, caps='')


def round_top(p, look, radius, high):
    p.lathe(look, [(radius - .015, high - .04), (radius, high - .02), (radius - .012, high), (0, high)], (0, 0, 0), around=20)


@piece
def coffee_table(p):
    """A game that nobody is allowed to clear away, and a bowl of waffle crumbs."""
    top = .30
    round_top(p, PALE, .40, top)
    legs(p, DARK_WOOD, top - .03, .24, 4)
    for i in range(4):
        for j in range(4):
            p.sheet(Look(TEAL if (i + j) % 2 else 'fbeed4', .6, even=True), rectangle(.075, .075, (i - 3) * .075, (j - 1.7) * .075), (0, top + .002, 0), (-90, 18, 0))
    for x, z, tone in ((-.16, .09, CORAL), (-.06, -.04, SUN), (-.21, .0, VIOLET)):
        p.lathe(gloss(tone), [(.022, 0), (.008, .04), (.017, .055), (0, .07)], (x, top, z), around=5)
    p.lathe(gloss(CORAL), [(.05, 0), (.10, .07)], (.20, top, -.10), around=10)
    p.lathe(Look('ffe2a0', .9), [(.098, .068), (.05, .095), (0, .10)], (.20, top, -.10), around=10)
    p.box(gloss(VIOLET, .6), (.15, .016, .20), (.16, top + .008, .19), 0, (0, -24, 0), without='bottom')


@piece
def breakfast_table(p):
    """Under a cloth; somebody left the teapot."""
    p.lathe(cloth('fbeed4'), [(.395, DESK - .11), (.392, DESK - .075), (.385, DESK - .012), (.37, DESK), (.27, DESK), (.24, DESK), (0, DESK)], (0, 0, 0), around=20,
            stripes=(CORAL, 'fbeed4', 'fbeed4', 'fbeed4', 'f4b3a2', 'fbeed4'))
    legs(p, WOOD, DESK - .03, .19, 4, 1.45)
    pot, x, z = gloss(TEAL), -.08, -.10
    p.ball(pot, .085, (x, DESK + .066, z), .8, 10, 5)
    p.ball(gloss(SUN), .018, (x, DESK + .145, z), around=5, rings=3)
    p.rod(pot, (x - .06, DESK + .05, z), (x - .145, DESK + .12, z), .020, .011, around=5)
    p.ring(pot, .04, .009, (x + .09, DESK + .075, z), (90, 0, 0), 7, 3)
    p.lathe(CHINA, [(.10, .012), (.06, .004), (0, .004)], (.06, DESK, .17), around=10)
    p.box(Look('e2a458', .9), (.095, .018, .095), (.06, DESK + .015, .17), 0, (0, 25, 0), without='bottom')


@piece
def kitchen_mat(p):
    """Tiles to roll out: 2 by 1.25 m."""
    for i in range(8):
        for j in range(5):
            p.sheet(Look('f0e6d6' if (i + j) % 2 else 'a3d3c6', .35, even=True), rectangle(.25, .25), ((i - 3.5) * .25, .003, (j - 2) * .25), FLAT)


@piece
def doormat(p):
    """Says nothing; it is shy."""
    p.sheet(cloth('c5694f'), rectangle(.78, .46), (0, .003, 0), FLAT)
    p.sheet(cloth('eec88f'), rectangle(.68, .36), (0, .004, 0), FLAT)
    for i in (-1, 0, 1):
        p.sheet(cloth('c5694f'), disc(.07, i * .19, 0, 4), (0, .005, 0), FLAT)


def wall_board(p, wide):
    """The origin is at the wall, in the middle of the board's top."""
    p.box(PALE, (wide, .028, .20), (0, -.014, .10), .008, without='back')
    for side in (-1, 1):
        p.plate(WHITE, [(0, 0), (.15, 0), (0, -.13)], .02, (side * (wide / 2 - .1), -.028, 0), (0, -90, 0), smooth=False)


@piece
def wall_shelf(p):
    """School books at one end; the rest is room for better things."""
    wall_board(p, 1.0)
    row_of_books(p, np.random.default_rng(2), -.47, -.22, 0, .095, .15)


@piece
def kitchen_shelf(p):
    """Jars, and cups on hooks. Its right end is free."""
    wall_board(p, .9)
    for x, high, tone in ((-.35, .17, SUN), (-.21, .13, CORAL), (-.08, .10, MINT)):
        p.lathe(gloss(tone), [(.055, 0), (.055, high), (.058, high), (.058, high + .025), (0, high + .03)], (x, 0, .10), around=8, stripes=(tone, 'fbeed4', 'fbeed4', 'fbeed4'))
    for x, tone in ((-.16, SKY), (0, PINK), (.16, TEAL)):
        p.rod(METAL, (x, -.028, .12), (x, -.08, .12), .004, around=3, caps='')
        p.rod(gloss(tone), (x - .035, -.14, .12), (x + .035, -.10, .12), .036, .042, around=7, caps='ab')


@piece
def toy_chest(p):
    """Closed since one is too old for it. `top` is for who isn't."""
    p.box(Look(SUN, .6), (.62, .25, .32), (0, .125, 0), .012, without='bottom top')
    p.box(WHITE, (.65, .045, .35), (0, .27, 0), .014)
    for x, tone in ((-.17, CORAL), (0, TEAL), (.17, VIOLET)):
        p.sheet(Look(tone, .6), disc(.05, x, .125, 10), (0, 0, .161))
    p.spot('top', (0, .2925, 0))


@piece
def pouf(p):
    """For who plays, and for who says how."""
    look = cloth(VIOLET, 1)
    p.lathe(look, [(.19, 0), (.245, .06), (.26, .17), (.245, SEAT - .06), (.18, SEAT - .008), (.04, SEAT), (0, SEAT - .01)], (0, 0, 0), around=14)
    p.sheet(cloth('fbeed4'), disc(.035, around=8), (0, SEAT + .002, 0), FLAT)


@piece
def rug_square(p):
    """1.5 by 1.9 m, with a border: marks the corner of the channel."""
    for i, (inset, look) in enumerate(((0, cloth('6b8fd0', 1)), (.08, cloth('fbeed4', 2)), (.13, cloth('6b8fd0', 1)))):
        p.sheet(look, rectangle(1.5 - 2 * inset, 1.9 - 2 * inset), (0, .003 + .001 * i, 0), FLAT)


@piece
def bunting(p):
    """Little flags in two bows, 2 m wide; their colours say the season."""
    for bow in (-1, 0):
        x = np.linspace(bow, bow + 1, 6)
        y = .13 * ((x - x.mean()) / .5) ** 2
        p.strokes(CREAM, [list(zip(x, y))], (0, 0, .03), .012)
        for i in range(5):
            tint = (i + 5 * bow) % 3
            flag = [(x[i] + .012, y[i]), ((x[i] + x[i + 1]) / 2, (y[i] + y[i + 1]) / 2 - .2), (x[i + 1] - .012, y[i + 1])]
            p.sheet(Look((CORAL, SUN, TEAL)[tint], .9, tint=tint + 1, even=True), flag, (0, 0, .029))


PARTY = CORAL, SUN, '35b8a6', 'f58fc0', '8f6ef0'


@piece
def party_lights(p):
    """Colored lamps in two bows, 2 m wide. Hangs from y = 0."""
    for bow in (-1, 0):
        x = np.linspace(bow, bow + 1, 7)
        y = .2 * ((x - x.mean()) / .5) ** 2 - .2
        p.strokes(light('4b3a4a'), [list(zip(x, y))], (0, 0, .06), .012)
        for i in range(1, 6):
            p.ball(light(PARTY[(i + 5 * bow) % 5]), .052, (x[i], y[i] - .055, .06), 1.25, 8, 5)


@piece
def party_balloons(p):
    """Hang from y = 0, where two bows of lamps meet."""
    for tone, x, y, z in (('35b8a6', -.1, -.13, .11), (CORAL, .1, -.1, .14), ('8f6ef0', .01, -.29, .17)):
        p.ball(Look(tone, .3, glow=.12), .105, (x, y, z), 1.2, 10, 7)


@piece
def record_crate(p):
    """Songs of other people, to learn from."""
    p.box(WOOD, (.36, .22, .30), (0, .11, 0), .008, without='bottom')
    for i, tone in enumerate((CORAL, INK.colour, SUN, TEAL, PINK)):
        p.box(Look(tone, .6), (.29, .29, .012), (0, .20, -.10 + .045 * i), 0, (-10, 0, 0), without='bottom')
    p.sheet(INK, disc(.045, 0, .075, 10), (0, .20, .087), (-10, 0, 0))


@piece
def sound_panels(p):
    """For a wall, so that Mom hears less. They don't work."""
    for i, tone in enumerate((VIOLET, CORAL, SUN, TEAL, VIOLET)):
        p.plate(cloth(tone), disc(.14, around=6, start=30), .03, ((i - 2) * .26, .05 * (i % 2), .015), smooth=False, back=False)


@piece
def herb_rail(p):
    """For a wall over a stove: a ladle, a pan and what is left of the parsley."""
    p.rod(METAL, (-.45, 0, .04), (.45, 0, .04), .008, around=5, caps='ab')
    for x, long, radius, look in ((-.32, .18, .075, gloss(CORAL)), (-.12, .22, .035, METAL), (.02, .20, .03, WOOD)):
        p.rod(look, (x, 0, .04), (x, -long, .03), .009, around=4, caps='')
        p.plate(look, disc(radius, x, -long - radius * .6, 10), .02, (0, 0, .03), back=False)
    for x in (.20, .34):
        p.lathe(Look(LEAF, .8), [(0, -.22), (.05, -.17), (.008, -.03), (.004, 0)], (x, 0, .05), around=5)


@piece
def tailors_dummy(p):
    """Wears whatever it is given, and has never complained."""
    legs(p, DARK_WOOD, .22, .02, 3, 9)
    p.rod(DARK_WOOD, (0, .2, 0), (0, .55, 0), .018, around=5, caps='')
    dress = [(.23, .42), (.215, .47), (.15, .68), (.095, .78), (.098, .82), (.135, .95), (.14, 1.02), (.05, 1.07), (.035, 1.13), (0, 1.135)]
    p.lathe(cloth(TEAL), dress, (0, 0, 0), around=12, squash=.8, stripes=('fbeed4', TEAL, TEAL, SUN, TEAL, TEAL, 'f3dcc0', 'f3dcc0', 'f3dcc0'))
    p.ball(WOOD, .03, (0, 1.155, 0), around=6, rings=4)
