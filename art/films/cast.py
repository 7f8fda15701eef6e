"""All that moves in the films."""
import outdoors as out
from kit import *

FEATHERS, BILL, HAT = 'fffaf0', 'f59a3a', '40375a'


def egg(p, look, radius, at, squash=1., deep=1., turn=(0, 0, 0)):
    p.ball(look, radius, at, squash, 20, 12, turn, deep)


def mayor(p):
    """In hat, chain and sash. His `head` nods, and `eyelids` are shown for a blink."""
    for radius in (.36, .25):
        lying(p, out.SHADOW, disc(radius, -.03, -.05, 20), .006 - radius * .01)
    egg(p, FEATHERS, .25, (0, .45, -.03), .92, 1.4, (-12, 0, 0))
    egg(p, FEATHERS, .19, (0, .53, .14))
    for side in (-1, 0, 1):
        egg(p, FEATHERS, .06, (side * .06, .58, -.39), .6, 2.6, (38, -side * 18, 0))
    for side in (-1, 1):
        p.rod(BILL, (side * .1, .02, .03), (side * .09, .28, 0), .018, .024, 8, '')
        p.ball(BILL, .03, (side * .095, .15, .015), 1, 8, 5)
        web = [(-.025, -.04), (.025, -.04), (.095, .15), (.04, .135), (0, .18), (-.04, .135), (-.095, .15)]
        stamp(p, made(prism, BILL, web, .006, .03), (side * .1, 0, .03), side * 18)
        for i, tone in enumerate(('ece6e4', 'ddd8e0', 'cfcbdc')):
            stamp(p, made(egg, tone, .13 - .025 * i, (0, 0, 0), 1, 1.9 + .4 * i, (8, 0, 0)), (side * (.235 - .008 * i), .5 - .04 * i, -.06 - .04 * i), side * 8, np.array([.4, 1, 1]))
    p.lathe(FEATHERS, [(.15, .58), (.105, .68), (.08, .78), (.07, .9), (.072, 1.02)], (0, 0, .17), around=20)
    for x, z, _ in around(22, 1):
        p.ball(GOLD, .019, (x * .128, .675 - .05 * z, .175 + z * .135), 1, 8, 5)
    for side in (-1, 1):
        p.plate(RED, [(0, 0), (side * .065, -.13), (side * .035, -.12), (side * .015, -.15)], .008, (0, .57, .34), smooth=False)
    drum(p, GOLD, .058, .016, (0, .565, .338), around=20, turn=(90, 0, 0))
    p.sheet('fff0b8', star(.042), (0, .565, .357))

    head = p.part('head', (0, .98, .17))
    egg(head, FEATHERS, .115, (0, .07, .015), .98, 1.1)
    egg(head, BILL, .056, (0, .05, .15), .52, 1.9, (8, 0, 0))
    egg(head, 'dd7c2a', .046, (0, .022, .135), .4, 1.9, (12, 0, 0))
    eyelids = head.part('eyelids')
    for side in (-1, 1):
        egg(head, HAT, .023, (side * .058, .105, .108), 1.25, .8)
        head.ball(Look('ffffff'), .008, (side * .058 + .008, .117, .123), 1, 8, 5)
        egg(head, 'f9c0bc', .026, (side * .08, .048, .082), .7, .8)
        head.ball('b8601e', .005, (side * .018, .073, .175), 1, 6, 4)
        head.rod('a8a0b4', (side * .034, .152, .1), (side * .078, .146, .078), .006, around=6, caps='ab')
        egg(eyelids, FEATHERS, .028, (side * .058, .107, .11), 1.2, .85)
        eyelids.rod(HAT, (side * .038, .1, .131), (side * .078, .1, .128), .004, around=6)
    crown = [(0, 0), (.135, 0), (.14, .014), (.08, .018), (.08, .018), (.082, .06), (.095, .2), (.095, .2), (0, .205)]
    head.lathe(HAT, crown, (.012, .165, 0), (-8, 0, -8), 24)
    head.lathe(RED, [(.084, .018), (.087, .065)], (.012, .165, 0), (-8, 0, -8), 24)


def passenger(p, seed):
    """As one sees them through a window."""
    p.sheet(BRIGHTS[seed % 6], [(-.2, 0), (.2, 0), (.17, .14), (0, .2), (-.17, .14)], (0, 0, 0))
    p.sheet(('6b4430', 'e0a23c', HAT, 'c5543f')[seed % 4], disc(.16, 0, .36), (0, 0, .004))
    p.sheet((SKIN, 'b9794f', 'e0a87c')[seed % 3], disc(.135, 0, .31), (0, 0, .008))
    for x in (-.05, .05):
        p.sheet(HAT, disc(.017, x, .325, 8), (0, 0, .012))
    p.strokes(HAT, [[(-.04, .265), (0, .245), (.04, .265)]], (0, 0, .012), .013)


def tram(p):
    """Line 4 from close by; it runs towards +x."""
    p.box(SUN, (5.4, 1, 1.8), (0, .85, 0), .16)
    p.box(CREAM, (5.3, 1.2, 1.74), (0, 1.8, 0), .14)
    p.box(CORAL, (5.46, .1, 1.86), (0, 1.33, 0), .04)
    p.box(CORAL, (5.6, .3, 1.96), (0, 2.45, 0), .14)
    p.box(CREAM, (3.6, .26, 1.1), (0, 2.66, 0), .1)
    p.box(IRON, (5.7, .14, 1.5), (0, .42, 0), .05)
    flank, end = Piece(''), Piece('')
    for i in range(6):
        x = (i - 2.5) * .8
        flank.box('b5705a', (.72, .82, .04), (x, 1.84, .87), 0)
        flank.sheet(out.PANE, rectangle(.62, .72), (x, 1.84, .895))
        if i != 2:
            stamp(flank, made(passenger, i), (x, 1.48, .905))
    for x in (-1.5, 1.5):
        flank.strokes('d99a2a', [rectangle(1.7, .5) + [(-.85, -.25)]], (x, .88, .905), .035)
    for x in (-1.9, -1.15, 1.15, 1.9):
        drum(flank, IRON, .3, .12, (x, .3, .8), around=20, turn=(90, 0, 0))
        drum(flank, CORAL, .15, .15, (x, .3, .8), around=14, turn=(90, 0, 0))
    flank.sheet(CORAL, disc(.38, around=28), (0, .86, .91)), flank.sheet(SNOW, disc(.32, around=28), (0, .86, .92))
    sign(flank, INK, '4', .36, (0, .86, .93))
    end.box('b5705a', (1.36, .82, .04), (0, 1.84, 2.65), 0)
    end.sheet(out.PANE, rectangle(1.26, .72), (0, 1.84, 2.675))
    stamp(end, made(passenger, 8), (0, 1.48, 2.685))
    drum(end, BRASS, .2, .1, (0, .9, 2.68), around=16, turn=(90, 0, 0))
    end.ball(out.PANE, .15, (0, .9, 2.77), 1, 12, 8, deep=.5)
    for turn in (0, 180):
        stamp(p, flank, turn=turn), stamp(p, end, turn=turn + 90)
    for z in (-.3, .3):
        pipe(p, IRON, [(0, 2.75, z), (-.6, 3.2, z), (0, 3.65, z)], .025)
    p.rod(IRON, (0, 3.65, -.55), (0, 3.65, .55), .035, around=6)
    shadow = p.part('shadow')
    lying(shadow, out.SHADOW, rectangle(5.8, 2.4, -.2, -.2), .03)


def flame(p):
    """Towards -x."""
    for z in (-.45, .45):
        for tone, radius, long, clear in (('fff6c8', .2, 1.8, 1), ('ffc04a', .32, 2.8, .7), ('ff7a4a', .44, 3.8, .4)):
            p.lathe(Glass(tone, glow=1, clear=clear), [(radius * .6, 0), (radius, long * .2), (radius * .7, long * .55), (0, long)], (0, 0, z), (0, 0, 90), 12)


def sailing_boat(p):
    out.boat(p, CORAL, SUN)
    stamp(p, made(out.gull), (-1, .44, 0), 30, 1.3)
    lying(p, Glass('ffffff', clear=.35), [(1.9, 0), (.6, .85), (-3.4, 1), (-1.6, 0), (-3.4, -1), (.6, -.85)], .06)
