"""The tools of a restaurant kitchen, larger than at home. The food lies in the middle, at the height that `FOOD` says."""
from forms import disc, rectangle
from looks import CHROME, CORAL, DARK_WOOD, INK, MINT, SKY, SUN, TEAL, VIOLET, WHITE, WOOD, gloss, light

TOOLS = {}
IRON = gloss('4f4a72', .35)


def tool(build):
    TOOLS[f'Tools/{build.__name__}'] = build
    return build


def burner(p, colour):
    """What a pan or pot stands on."""
    p.box(gloss(colour, .4), (.54, .08, .46), (0, .04, 0), .02, without='bottom')
    for i in range(3):
        p.rod(gloss((SUN, WHITE.colour, WHITE.colour)[i]), (-.14 + .14 * i, .042, .225), (-.14 + .14 * i, .042, .245), .024, around=10)
    p.lathe(light('ff9a4d', .8), [(.16, .082), (.1, .083)], (0, 0, -.01), around=18)
    p.ring(IRON, .17, .014, (0, .09, -.01), around=18, sides=5)


@tool
def pan(p):
    burner(p, CORAL)
    p.lathe(gloss('3f3a60', .3), [(0, .1), (.16, .1), (.215, .16), (.215, .16), (.2, .16), (.15, .118), (0, .116)], (0, 0, -.01), around=22)
    p.rod(DARK_WOOD, (.2, .15, .02), (.42, .19, .1), .022, .026, around=8, caps='ab')


@tool
def grill(p):
    p.box(gloss('3f3a60', .4), (.54, .12, .44), (0, .07, 0), .025, without='bottom')
    p.sheet(light('ff7a3c', .8), rectangle(.46, .36), (0, .132, 0), (-90, 0, 0))
    for i in range(10):
        p.rod(CHROME, (-.21 + .0467 * i, .145, -.19), (-.21 + .0467 * i, .145, .19), .009, around=5)
    for z in (-.19, .19):
        p.rod(CHROME, (-.23, .145, z), (.23, .145, z), .012, around=6, caps='ab')
    for x in (-.15, 0, .15):
        p.rod(gloss(CORAL), (x, .07, .215), (x, .07, .24), .026, around=10)


@tool
def board(p):
    """And a knife that works by itself."""
    p.box(WOOD, (.52, .045, .4), (0, .025, 0), .016, without='bottom')
    p.box(DARK_WOOD, (.04, .05, .4), (.24, .026, 0), .01, without='bottom')
    knife = p.part('knife', (-.17, .05, -.02))
    knife.plate(CHROME, [(0, 0), (0, .1), (-.02, .115), (-.25, .07), (-.27, .02), (-.25, 0)], .012, (.25, 0, 0), (0, 90, 0), .003, smooth=False)
    knife.rod(gloss(CORAL), (.25, .07, 0), (.25, .075, .15), .02, .024, around=8, caps='ab')


@tool
def pot(p):
    burner(p, TEAL)
    metal = gloss('c9d0e2', .2)
    p.lathe(metal, [(0, .1), (.185, .1), (.195, .115), (.195, .3), (.205, .305), (.205, .315), (.185, .31), (.183, .26)], (0, 0, -.01), around=22)
    p.lathe(gloss('a9dcf0', .1), [(.184, .262), (0, .262)], (0, 0, -.01), around=20)
    for side in (-1, 1):
        p.ring(gloss(CORAL), .04, .013, (side * .225, .26, -.01), around=10, sides=5)


@tool
def mixer(p):
    p.box(gloss(VIOLET, .3), (.4, .06, .42), (0, .03, 0), .025, without='bottom')
    p.box(gloss(VIOLET, .3), (.11, .36, .1), (0, .2, -.17), .03)
    p.lathe(CHROME, [(0, .06), (.11, .06), (.185, .19), (.19, .19), (.178, .19), (.105, .08), (0, .078)], (0, 0, .03), around=22)
    head = p.part('head', (0, .4, -.17))
    head.box(gloss(VIOLET, .3), (.15, .12, .36), (0, .02, .14), .05)
    head.ball(gloss(SUN), .03, (.08, .02, .1), 1, 10, 5)
    whisk = p.part('whisk', (0, .33, .03))
    whisk.rod(CHROME, (0, .04, 0), (0, -.06, 0), .01, around=6)
    for turn in (0, 60, 120):
        whisk.ring(CHROME, .05, .005, (0, -.11, 0), (90, turn, 0), 12, 4)


@tool
def cloud(p):
    """Turns juice into clouds. It came without a manual, and with a spare button."""
    p.box(gloss(MINT, .25), (.5, .1, .42), (0, .05, 0), .03, without='bottom')
    p.lathe(gloss('dff3fb', .08), [(0, .1), (.17, .1), (.2, .14), (.2, .17), (.19, .17), (.165, .115), (0, .113)], (0, 0, .0), around=22)
    for x, tone in ((-.19, CORAL), (.19, SKY)):
        p.lathe(gloss(tone, .15), [(.045, .1), (.05, .12), (.05, .32), (.03, .37), (.014, .4)], (x, 0, -.14), around=12)
        p.rod(CHROME, (x, .4, -.14), (x * .45, .36, -.04), .011, around=6, caps='b')
    for i in range(4):
        p.ball(light((SUN, CORAL, TEAL, VIOLET)[i]), .018, (-.13 + .087 * i, .055, .212), 1, 8, 4)


@tool
def fountain(p):
    """Fizz, as long as one holds the cow's tail … the lever."""
    p.box(gloss(SUN, .3), (.4, .62, .3), (0, .31, -.06), .05, without='bottom')
    p.box(WHITE, (.3, .24, .02), (0, .43, .09), .015)
    p.sheet(light('ff9a4d', .5), disc(.08, 0, 0, 18), (0, .43, .1015))
    p.box(CHROME, (.3, .03, .2), (0, .02, .14), .008)
    p.rod(CHROME, (0, .27, .09), (0, .27, .15), .02, around=8)
    p.rod(CHROME, (0, .275, .15), (0, .235, .15), .018, around=8)
    lever = p.part('lever', (0, .29, .12))
    lever.rod(INK, (0, 0, 0), (0, .1, .05), .012, around=6)
    lever.ball(gloss(CORAL), .032, (0, .11, .055), 1, 10, 6)


@tool
def bin(p):
    """Its mouth is open. It has no opinion."""
    p.lathe(gloss('6f8fb0', .4), [(0, 0), (.19, 0), (.24, .56), (.25, .57), (.25, .6), (.225, .6), (.2, .5), (0, .48)], (0, 0, 0), around=20)
    p.ring(gloss(TEAL, .3), .245, .02, (0, .59, 0), around=20, sides=6)
    for side in (-1, 1):
        p.ball(WHITE, .035, (side * .075, .4, .205), 1, 10, 5)
        p.ball(INK, .018, (side * .075, .405, .236), 1, 8, 4)


TOOLS['Trash'] = TOOLS.pop('Tools/bin')
