"""The consoles of Port Pudding: each maker repeats one mistake with pride. Foot at the origin, front along +z, at most
.16 high. Old phones, handhelds and tablets lean back and look into the room."""
from catalogue import piece, pieces
from forms import Look, disc, rectangle
from looks import CORAL, DARK_WOOD, INK, METAL, MINT, PALE, PINK, SKY, SUN, TEAL, VIOLET, WHITE, WOOD, cloth, gloss, light

LAMP = light('9fe0c5', .9)
LEAN = -14


def lamp(p, x, y, z):
    p.sheet(LAMP, disc(.008, 0, 0, 8), (x, y, z))


@pieces('console_b1g', 1, 6)
def wobbo(p, n):
    """Wobbo Works: cheerful, with a spare button on top."""
    if n == 6:      # Sideways: the fourth, standing on its side
        p.box(gloss(SKY, .35), (.075, .155, .20), (0, .078, 0), .022)
        p.ring(gloss(SUN), .040, .009, (.040, .08, 0), (0, 0, 90), 12, 5)
        p.box(INK, (.12, .010, .10), (0, .005, 0), .004)
        return lamp(p, 0, .12, .101)
    shell = gloss((VIOLET, CORAL, MINT, MINT, SKY)[n - 1], .4)
    wide = .21 if n == 1 else .25
    p.box(shell, (wide, .070, .20), (0, .040, 0), .022, without='bottom')
    p.ring(gloss(SUN), .042, .009, (-.02, .076, 0), (90, 0, 0), 12, 5)
    p.ball(gloss(CORAL if n != 2 else TEAL), .014, (.08, .076, -.05), .6, 8, 4)      # the spare button
    p.sheet(INK, rectangle(.10, .010), (-.03, .047, .101))
    lamp(p, .07, .047, .101)
    if n == 2:
        p.box(gloss('fbeed4', .4), (wide + .004, .022, .204), (0, .022, 0), .008, without='bottom')
    if n in (3, 4):     # it has a handle now; nobody knows why
        for x in (-.08, .08):
            p.rod(gloss(SUN), (x, .07, -.07), (x, .125, -.07), .009, around=6)
        p.rod(gloss(SUN), (-.085, .125, -.07), (.085, .125, -.07), .011, around=6, caps='ab')
    if n == 4:          # and a bit
        p.box(gloss(VIOLET, .4), (.045, .050, .12), (.150, .028, .01), .010, without='bottom')
    if n == 5:
        for x in (-.09, .09):
            for z in (-.07, .07):
                p.ball(gloss(SUN), .018, (x, .010, z), 1, 8, 4)


@pieces('console_b2g', 1, 5)
def kettle(p, n):
    """Kettle & Niece: formal, whistles when ready."""
    shell = gloss(('d9dbe8', TEAL, CORAL, 'b9aaf0', 'f6d27a')[n - 1], .22)
    p.lathe(shell, [(.075, 0), (.092, .012), (.090, .060), (.052, .100), (.030, .106)], (0, 0, 0), around=18)
    p.ball(INK, .012, (0, .116, 0), 1, 8, 4)
    p.rod(shell, (.07, .045, 0), (.135, .092, 0), .016, .010, around=8)
    p.sheet(INK, rectangle(.060, .008), (0, .030, .0925))
    lamp(p, 0, .048, .0925)
    for x in (-.055, .055):
        p.rod(INK, (x, .085, 0), (x * .8, .142, 0), .006, around=5)
    p.rod(INK, (-.046, .142, 0), (.046, .142, 0), .009, around=6, caps='ab')
    if n == 2:          # a plus on its belly
        p.sheet(gloss('ffffff'), rectangle(.030, .009), (-.045, .045, .083), (0, -30, 0))
        p.sheet(gloss('ffffff'), rectangle(.009, .030), (-.045, .045, .0835), (0, -30, 0))
    if n == 3:          # a horn on the spout
        p.rod(gloss(SUN), (.13, .088, 0), (.165, .118, 0), .010, .030, around=10, caps='')
    if n == 4:          # a cozy that grandmother knitted
        for i in range(3):
            p.ring(cloth((PINK, 'fbeed4', VIOLET)[i]), .090 - .005 * i, .012, (0, .018 + .020 * i, 0), around=18, sides=5)
    if n == 5:          # for ever
        for x in (-.020, .020):
            p.ring(gloss(VIOLET), .018, .005, (x, .060, .090), (78, 0, 0), 12, 5)


@pieces('console_b3g', 1, 5)
def doorstop(p, n):
    """Doorstop: honest about its weight."""
    shell = (Look('8d8aa3', .5), gloss(TEAL, .4), gloss(CORAL, .4), Look('4c4670', .35), gloss(VIOLET, .3))[n - 1]
    high = .045 if n == 2 else .095
    if n == 3:
        p.plate(shell, [(x, max(y, 0)) for x, y in disc(.105, 0, 0, 24) if y > -.001], .17, (0, .004, 0), edge=.008)
    else:
        p.plate(shell, [(-.13, 0), (.13, 0), (.13, high), (-.13, .022)], .17, (0, .004, 0), edge=.006, smooth=False)
    p.sheet(INK, rectangle(.09, .008), (.04, .026, .0857))
    lamp(p, .105, .026, .0857)
    if n == 1:          # its weight stands on it
        p.sheet(gloss('fbeed4'), rectangle(.045, .026), (.08, .060, .0857))
        p.sheet(INK, rectangle(.030, .006), (.08, .060, .0862))
    if n in (4, 5):
        p.box(gloss(SUN, .25), (.262, .007, .174), (0, .010, 0), .002)
    if n == 5:          # a crown
        for i in range(3):
            p.rod(gloss(SUN, .25), (.075 + .022 * i, .090, 0), (.075 + .022 * i, .130, 0), .011, .002, around=6)
        p.box(gloss(SUN, .25), (.070, .014, .024), (.097, .094, 0), .004)


def screen(p, wide, high, y, z, tone='7fd8f2'):
    """A small picture: a hill, a sun, somebody who runs."""
    p.sheet(light(tone, .7), rectangle(wide, high, 0, 0), (0, y, z), (LEAN, 0, 0))
    p.sheet(light('6ccf86', .7), rectangle(wide, high * .34, 0, -high * .33), (0, y, z + .0006), (LEAN, 0, 0))
    p.sheet(light('ffe07a', .8), disc(high * .11, wide * .28, high * .24, 10), (0, y, z + .0006), (LEAN, 0, 0))
    p.sheet(light('ff7f6b', .8), disc(high * .12, -wide * .16, -high * .08, 10), (0, y, z + .0012), (LEAN, 0, 0))


def button(p, tone, x, y, r=.008):
    p.ball(gloss(tone), r, (x, y, .012 + (.06 - y) * .25), .5, 8, 4, (90 + LEAN, 0, 0))


@pieces('portable_b1g', 1, 4)
def tofu(p, n):
    """Tofu Union: a soft white block that says sorry and wins."""
    shell = (gloss('f7f2e6', .5), Look('efe6d2', .7), gloss('ffffff', .15), Look('b98a5e', .55))[n - 1]
    deep = .032 if n == 2 else .022
    p.box(shell, (.19, .100, deep), (0, .052, 0), .012, (LEAN, 0, 0))
    front = deep / 2 + .0022
    screen(p, .095, .066, .0525, front)
    for x, tone in ((-.072, INK.colour), (.066, CORAL), (.080, SUN)):
        p.ball(gloss(tone), .0085, (x, .052 + (x > .07) * .014, front - .002 - (x > .07) * .0035), 1, 8, 4, deep=.5)


@pieces('portable_b2g', 1, 4)
def mitten(p, n):
    """Mitten Machines: knits the cases."""
    size = (1, .92, .78, .66)[n - 1]
    wool = cloth((CORAL, SKY, TEAL, VIOLET)[n - 1])
    hand = [(-.055, 0), (.055, 0), (.060, .050), (.092, .072), (.098, .094), (.080, .102), (.056, .088), (.052, .128), (.028, .150), (-.028, .150), (-.052, .128), (-.060, .050)]
    p.plate(wool, [(x * size, y * size) for x, y in hand], .024, (0, .004, 0), (LEAN, 0, 0), edge=.007)
    p.box(cloth('fbeed4'), (.122 * size, .022 * size, .030), (0, .012 * size, .001), .008, (LEAN, 0, 0))
    screen(p, .078 * size, .058 * size, .095 * size + .004, .0130 - .024 * size)
    for x, tone in ((-.022, INK.colour), (.010, SUN), (.028, PINK)):
        p.ball(gloss(tone), .0075 * size, (x * size, .046 * size, .0125 - .0115 * size), 1, 8, 4, deep=.5)
    if n == 4:
        p.box(cloth('fbeed4'), (.036, .026, .030), (-.020, .030, 0), .004, (LEAN, 0, 0))


@pieces('tablet_b1g', 1, 2)
def tray(p, n):
    """Carpenters make it: a tray that also is a tablet."""
    p.box(WOOD, (.25, .165, .014), (0, .084, 0), .005, (LEAN, 0, 0))
    for x in (-.118, .118):
        p.box(DARK_WOOD, (.014, .165, .024), (x, .084, .002), .004, (LEAN, 0, 0))
    screen(p, .205, .135, .0845, .0090)
    if n == 2:
        for x in (-.045, .045):
            p.rod(METAL, (x, .160, -.018), (x, .190, -.026), .006, around=6)
        p.rod(METAL, (-.050, .190, -.026), (.050, .190, -.026), .007, around=6, caps='ab')


@pieces('tablet_b2g', 1, 2)
def plank(p, n):
    p.box(PALE, (.27, .120, .026 if n == 1 else .009), (0, .062, 0), .004, (LEAN, 0, 0))
    screen(p, .22, .092, .0625, .0155 if n == 1 else .0068, 'ffc9a0')


@pieces('old_phone_', 1, 4)
def brick(p, n):
    """Tin Can began with two cans and a string."""
    shell = gloss((CORAL, TEAL, '56527e', SUN)[n - 1], .45)
    p.box(shell, (.062, .125, .028), (0, .066, 0), .008, (LEAN, 0, 0))
    p.sheet(light('b9e8a0', .6), rectangle(.044, .032), (0, .096, .0072), (LEAN, 0, 0))
    for row in range(3):
        for column in (-1, 0, 1):
            y = .062 - .017 * row
            p.sheet(gloss('fbeed4'), rectangle(.011, .010), (column * .015, y, .0150 + (.066 - y) * .249), (LEAN, 0, 0))
    if n != 4:
        p.rod(INK, (.022, .125, -.014), (.022, .165, -.024), .005, .003, around=6)
    else:               # folded
        p.box(shell, (.062, .030, .050), (0, .018, .022), .008)


@piece
def console_board(p):
    """For a wall: consoles stand on it in a row, from `row` on."""
    p.box(PALE, (1.32, .024, .24), (0, 0, .12), .006)
    for x in (-.50, .50):
        p.plate(WHITE, [(0, 0), (.19, 0), (0, -.15)], .020, (x, -.012, 0), (0, -90, 0), smooth=False)
    p.spot('row', (-.64, .012, .12))
