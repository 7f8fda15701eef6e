"""Pianos, keyboards and rhythm boxes. They stand on the floor and are played from +z; the webcam sees them from behind."""
from catalogue import named
from forms import Look, curve, rectangle
from looks import CORAL, CREAM, DARK_WOOD, GOLD, INK, PINK, SKY, SUN, TEAL, VIOLET, WOOD, gloss, light

KNOBS = CORAL, SUN, TEAL, PINK, SKY, VIOLET


def keys(p, wide, y, z, octaves):
    p.box(gloss('fffaf0', .3), (wide, .016, .13), (0, y, z), .002, without='bottom')
    step = wide / (octaves * 7)
    for i in range(octaves * 7 - 1):
        if i % 7 not in (2, 6):
            p.box(INK, (step * .55, .012, .078), (-wide / 2 + step * (i + 1), y + .012, z - .024), .001, without='bottom')


def crossed_legs(p, high):
    for x in (-.30, .30):
        p.rod(INK, (x, 0, -.13), (x, high, .13), .012, around=6)
        p.rod(INK, (x, 0, .13), (x, high, -.13), .012, around=6)
    p.rod(INK, (-.30, high / 2, 0), (.30, high / 2, 0), .012, around=6)


@named('piano1')
def bus_piano(p):
    """Bus Piano: the keyboard is a bus with windows and wheels on both sides."""
    crossed_legs(p, .70)
    shell = gloss('ffc23f')
    p.box(shell, (.96, .090, .30), (0, .730, 0), .018)
    keys(p, .88, .780, .068, 3)
    for side in (-1, 1):
        turn = (0, 0 if side > 0 else 180, 0)
        for i in range(7):
            p.sheet(light('bfe6fb', .25), rectangle(.088, .036), (-.375 + .110 * i, .744, side * .1508), turn)
        p.sheet(gloss(CORAL), rectangle(.90, .010), (0, .712, side * .1508), turn)
        for x in (-.31, .31):
            p.rod(INK, (x, .692, side * .120), (x, .692, side * .164), .034, around=14, caps='ab')
            p.rod(gloss('fbeed4'), (x, .692, side * .160), (x, .692, side * .167), .015, around=10)
    for x in (-.060, .060):
        p.ball(light('fff0b8', .7), .016, (.482, .722, x), 1, 8, 4)


@named('synthanalog1')
def box_of_knobs(p):
    crossed_legs(p, .70)
    p.box(gloss(CORAL), (.96, .075, .30), (0, .735, 0), .016)
    keys(p, .88, .776, .068, 3)
    for i in range(7):
        x = -.40 + .80 * i / 6
        p.rod(gloss((SUN, CORAL, CREAM.colour)[i % 3]), (x, .77, -.085), (x, .795, -.085), .014, around=8)


@named('synthanalog2')
def sideboard_of_knobs(p):
    """Sideboard of Dials: a chest of drawers, with dials on both sides because the webcam sees its back."""
    wood, front = Look('c98850', .5, grain=.6), Look('e3ab6e', .5, grain=.6)
    p.box(wood, (1.00, .56, .27), (0, .455, 0), .014)
    p.box(wood.dark(.86), (1.05, .040, .33), (0, .750, 0), .012)
    p.box(front, (.98, .020, .30), (0, .730, 0), .006)
    keys(p, .90, .778, .085, 3)
    for x in (-.44, .44):
        for z in (-.10, .10):
            p.rod(GOLD, (x * 1.03, 0, z * 1.15), (x, .18, z), .012, .022, around=8, caps='')
    p.box(wood.dark(.86), (1.00, .070, .050), (0, .800, -.120), .012)
    for i in range(9):
        x = -.42 + .105 * i
        for z, turn in ((-.092, 1), (-.148, -1)):
            p.rod(gloss(KNOBS[i % 6]), (x, .803, z), (x, .803, z + .016 * turn), .016, around=10)
    for side in (-1, 1):
        for row in range(3):
            for column in range(3):
                x, y = -.325 + .325 * column, .265 + .180 * row
                p.box(front, (.300, .155, .016), (x, y, side * .137), .006, without='back' if side > 0 else 'front')
                for i in (-1, 1):
                    tone = KNOBS[(row * 2 + column * 3 + i) % 6]
                    p.rod(gloss(tone), (x + i * .070, y, side * .140), (x + i * .070, y, side * .172), .030, .026, around=9)


@named('piano2')
def upright(p):
    """Low, so that one sees who plays it."""
    shell = Look('8d4f38', .3, grain=.4)
    p.box(shell, (1.20, .74, .30), (0, .39, -.14), .016)
    p.box(shell, (1.20, .07, .26), (0, .66, .10), .012)
    p.box(shell.dark(.85), (1.24, .030, .32), (0, .775, -.15), .010)
    keys(p, 1.08, .70, .11, 4)
    for x in (-.54, .54):
        p.rod(shell, (x, 0, .17), (x, .63, .17), .024, .030, around=8)
        p.lathe(GOLD, [(.034, 0), (.034, .008), (.008, .014), (.008, .050), (.022, .060), (.022, .066)], (x, .790, -.17), around=10)   # candles
        p.rod(gloss('fffaf0'), (x, .850, -.17), (x, .930, -.17), .012, around=8)
        p.ball(light('ffd27a', .9), .011, (x, .946, -.17), 1.7, 8, 5)
    p.box(gloss('fffaf0', .8), (.26, .19, .006), (0, .812, -.12), 0, (-72, 0, 0))
    for side in (-1, 1):     # carved, before and behind
        p.box(shell.dark(.85), (.80, .30, .012), (0, .36, -.14 + side * .152), .005)
        p.ring(GOLD, .060, .006, (0, .36, -.14 + side * .160), (90, 0, 0), 16, 5)
    for x in (-.06, .06):
        p.box(GOLD, (.035, .012, .07), (x, .04, .04), .003)


def fir(p, x, y, z, high):
    p.rod(DARK_WOOD, (x, y, z), (x, y + high * .25, z), high * .07, around=5, caps='')
    for i in range(3):
        p.rod(gloss(('2f7d5a', '3a8f66', '4aa376')[i], .7), (x, y + high * (.2 + .22 * i), z), (x, y + high * (.58 + .21 * i), z), high * (.27 - .055 * i), .002, 7, caps='a')


@named('piano3')
def grand(p):
    """Piano With a Lake View: its lid is a lake. All that stands on it is low, because the webcam looks over it."""
    shell = gloss('40375a', .12)
    side = [(-.60, .10), (.60, .10), (.60, -.40), (.42, -.72), (.12, -.86), (-.20, -1.10), (-.46, -1.14), (-.60, -.98)]
    shape = curve(side, 2)
    lying = lambda look, scale, thick, y, edge=0: p.plate(look, [(x * scale - .01 * (1 - scale), -z * scale + .5 * (1 - scale)) for x, z in shape if z < -.02], thick, (0, y, 0), (-90, 0, 0), edge=edge)
    p.plate(shell, [(x, -z) for x, z in shape], .20, (0, .74, 0), (-90, 0, 0), edge=.012)
    p.plate(GOLD, [(x * 1.015, -z * 1.01 + .002) for x, z in shape], .016, (0, .648, 0), (-90, 0, 0), edge=.004)
    lying(shell.dark(.85), 1.02, .022, .852, .004)
    lying(gloss('7cc47f', .8), .95, .020, .866, .006)
    lying(gloss('f3dfae', .8), .80, .006, .877)
    lake = gloss('5fb9e8', .08)
    lying(lake, .74, .004, .8815)
    p.box(shell, (1.20, .07, .26), (0, .67, .20), .012)
    keys(p, 1.08, .715, .21, 4)
    for x, z in ((-.50, .10), (.50, .10), (-.30, -.90)):
        p.rod(shell, (x, .02, z), (x, .66, z), .024, .036, around=8)
        p.ring(GOLD, .030, .007, (x, .10, z), around=12, sides=5)
        p.ball(GOLD, .024, (x, .024, z), 1, 8, 4)
    for x, z, high in ((-.53, -.13, .13), (-.545, -.28, .17), (-.54, -.45, .14), (-.545, -.62, .18), (-.545, -.78, .15), (-.52, -.94, .19), (-.40, -1.05, .16), (.30, -.735, .16), (.43, -.62, .13), (.54, -.36, .15), (.545, -.18, .12), (-.13, -.985, .12)):
        fir(p, x, .874, z, high)
    for x, z, long in ((-.30, -.40, .10), (.22, -.24, .13), (-.05, -.72, .09), (.30, -.50, .08)):     # waves
        p.sheet(gloss('d5f0fb'), rectangle(long, .008), (x, .8845, z), (-90, 0, 0))
    # A sailing boat and a goose.
    hull = [(-.075, .028), (.075, .028), (.050, 0), (-.045, 0)]
    p.plate(gloss(CORAL), hull, .044, (.08, .884, -.42), edge=.004, smooth=False)
    p.rod(WOOD, (.075, .90, -.42), (.075, 1.055, -.42), .005, around=5)
    for sail, tone in (([(.008, .030), (.074, .030), (.008, .160)], 'fffaf0'), ([(-.006, .036), (-.052, .036), (-.006, .130)], SUN)):
        p.plate(gloss(tone), sail, .004, (.075, .890, -.42), smooth=False)
    goose = gloss('fffaf0')
    p.ball(goose, .036, (-.24, .898, -.56), .7, 10, 5, deep=.75)
    p.rod(goose, (-.215, .905, -.56), (-.200, .952, -.56), .010, .008, 8)
    p.ball(goose, .014, (-.196, .958, -.56), 1, 8, 5)
    p.rod(gloss('ff9f3f'), (-.186, .957, -.56), (-.164, .953, -.56), .006, .001, 6)
    p.box(WOOD, (.060, .008, .16), (.30, .892, -.10), .002)     # a jetty
    for z in (-.03, -.17):
        for x in (-.026, .026):
            p.rod(WOOD, (.30 + x, .874, z), (.30 + x, .912, z), .006, around=5)


def rhythm(p, shell, pads):
    crossed_legs(p, .62)
    body = p.part('box', (0, .665, 0))
    body.box(shell, (.40, .060, .28), (0, 0, 0), .014)
    tones = ('ff9a8a', '7fd8f2', 'ffd84f', '7fe0a8', 'c3adff', 'ff75a8')
    for i in range(pads):
        row, column = divmod(i, 4)
        body.box(light(tones[(i * 5 + row) % 6], .45), (.062, .012, .046), (-.126 + .084 * column, .034, .09 - .058 * row), .004, without='bottom')
    return body


@named('rithmbox1')
def loud_box(p):
    """Loud Box: pads and two loudspeakers."""
    body = rhythm(p, gloss('56527e'), 8)
    body.rod(gloss(SUN), (.15, .03, -.105), (.15, .052, -.105), .018, around=10)
    for x in (-.100, .0):
        body.lathe(gloss('9fd8e8'), [(.042, 0), (.036, .010), (.014, .002), (0, .008)], (x, .030, -.088), around=12)


@named('rithmbox2')
def box_that_counts(p):
    """Box That Counts: numbered pads and an abacus. The abacus is low, because the webcam looks over it at the hands."""
    body = rhythm(p, gloss('34459c', .2), 8)
    numbers = ([[(-.3, .35), (.05, .6), (.05, -.6)]], [[(-.35, .35), (-.05, .6), (.3, .4), (.25, .05), (-.35, -.6), (.35, -.6)]],
               [[(-.3, .55), (.3, .55), (-.02, .1), (.3, -.15), (.2, -.52), (-.3, -.55)]], [[(.2, -.6), (.2, .6), (-.35, -.2), (.4, -.2)]])
    for i, lines in enumerate(numbers * 2):
        row, column = divmod(i, 4)
        body.strokes(gloss(INK.colour), lines, (-.126 + .084 * column, .0408, .09 - .058 * row), .006, .026, (-90, 0, 0))
    for z in (-.142, .142):         # golden edges
        body.rod(GOLD, (-.195, -.028, z), (.195, -.028, z), .007, around=6, caps='ab')
    for x in (-.202, .202):
        body.rod(GOLD, (x, -.028, -.135), (x, -.028, .135), .007, around=6, caps='ab')
    for x in (-.205, .205):
        body.box(GOLD, (.020, .110, .030), (x, .065, -.105), .005)
        body.ball(gloss(CORAL, .15), .016, (x, .130, -.105), 1, 8, 5)
    for y in (.042, .114):
        body.box(GOLD, (.400, .012, .024), (0, y, -.105), .004)
    for row, left in enumerate((1, 4)):
        y = .065 + .028 * row
        body.rod(GOLD, (-.2, y, -.105), (.2, y, -.105), .003, around=5, caps='')
        for i in range(7):
            x = -.175 + .027 * i if i < left else .175 - .027 * (6 - i)
            body.ball(gloss((TEAL, CORAL)[row]), .0135, (x, y, -.105), 1, 8, 5)
