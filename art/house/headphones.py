"""Headphones, named as in the shop. The game stretches them to a head, 2.5 times as wide and high and twice as deep, so what is at an ear stays small."""
import numpy as np
from computers import GLOWS, series
from edible import arc, sweep
from forms import rectangle
from looks import CORAL, LEAF, PINK, SKY, SUN, TEAL
from small_things import GOLD, INK, IVORY, lit, shiny, soft

EAR = .10       # how high the cups are
PAINTED = shiny('d9604f')
COCOA, TEA = shiny('7a4a35'), shiny('d98a3c')


def mug_of_cocoa(p, side, shell):
    """Two Warm Cups."""
    x = side * .101
    p.lathe(shell, [(.026, 0), (.030, .004), (.031, .052), (.031, .052), (.027, .052), (.027, .046)], (x, EAR - .030, 0), around=13)
    p.lathe(soft(CORAL), [(.0315, .014), (.0318, .034)], (x, EAR - .030, 0), around=13)
    p.lathe(COCOA, [(.028, 0), (0, .001)], (x, EAR + .017, 0), around=12)
    p.ring(shell, .014, .0045, (x + side * .037, EAR - .003, 0), (90, 0, 0), 10, 4)
    for dx, dz, tone in ((-.010, .008, 'fff6ea'), (.010, .006, 'ffd9dc'), (.001, -.011, 'fff6ea')):
        p.box(soft(tone), (.012, .010, .012), (x + dx, EAR + .021, dz), 0, (8, 30, 10), without='bottom')
    sweep(p, soft('fffaf2', even=True), [(x + .005 * np.sin(t * 5), EAR + .030 + .036 * t, 0) for t in np.linspace(0, 1, 8)], .0034 * np.sin(np.linspace(.5, 3, 8)), 4)


def cup_and_saucer(p, side, shell):
    """Two Better Cups."""
    x, low = side * .108, EAR - .028
    p.lathe(shiny('f4f1ec'), [(0, .004), (.018, .004), (.040, .010), (.040, .012), (.020, .008), (0, .008)], (x, low - .006, 0), around=14)
    p.ring(PAINTED, .040, .0016, (x, low + .0055, 0), around=14, sides=4)
    p.lathe(shell, [(.012, 0), (.014, .004), (.026, .018), (.031, .040), (.031, .040), (.028, .040), (.026, .032)], (x, low, 0), around=13)
    p.ring(PAINTED, .030, .0018, (x, low + .040, 0), around=13, sides=4)
    p.lathe(TEA, [(.0275, 0), (0, .001)], (x, low + .033, 0), around=12)
    p.ring(PAINTED, .011, .0028, (x + side * .036, low + .023, 0), (90, 0, 0), 10, 5)
    for turn in range(5):       # a painted rose
        a = turn * 2 * np.pi / 5
        p.ball(soft(CORAL), .0048, (x + .0055 * np.cos(a), low + .021 + .0055 * np.sin(a), .0275), 1, 5, 3, deep=.5)
    p.ball(PAINTED, .0035, (x, low + .021, .030), around=6, rings=3)
    sweep(p, IVORY, [(x - side * .010, low + .042, .027), (x - side * .011, low + .032, .034), (x - side * .011, low + .022, .034)], .0009, 4)
    p.box(soft(SUN), (.012, .013, .002), (x - side * .011, low + .016, .034), 0)


def pillow(p, side, shell):
    """Ear Pillows."""
    x, tones = side * .088, (soft('a9dcd0'), soft('fbf3e4'))
    p.pillow(tones[0], (.084, .084, .040), (x, EAR, 0), (0, 90, 0), 5)
    p.pillow(tones[1], (.060, .060, .026), (x + side * .015, EAR, 0), (0, 90, 0), 5)
    p.ball(GOLD, .0065, (x + side * .028, EAR, 0), around=8, rings=4)
    for y in (-1, 1):
        for z in (-1, 1):
            at = np.array((x, EAR + y * .043, z * .043))
            p.ball(GOLD, .0055, at, around=6, rings=4)
            p.rod(GOLD, at, at + (side * .003, -.017, z * .004), .003, .006, around=6)


def sofa(p, side, shell):
    """Ear Sofas."""
    x, seat = side * .106, EAR - .014
    plush, piping = soft('fbd37a'), soft('e9a93f')
    p.box(plush, (.064, .018, .056), (x, seat - .012, .004), .006, without='bottom')
    p.box(plush, (.064, .058, .016), (x, EAR + .002, -.024), .007)
    for dx in (-.016, .016):
        p.box(plush, (.031, .012, .044), (x + dx, seat + .002, .008), .005, puff=.2)
        for dy in (.016, .030):
            p.ball(piping, .0026, (x + dx, seat + dy, -.0158), around=6, rings=3, deep=.6)
    for dx in (-.034, .034):
        p.box(plush, (.013, .030, .056), (x + dx, seat - .002, .004), .005)
        p.rod(plush, (x + dx, seat + .014, -.022), (x + dx, seat + .014, .034), .009, around=8, caps='ab')
        p.ball(piping, .0042, (x + dx, seat + .014, .0345), around=8, rings=3, deep=.5)
        for z in (-.018, .026):
            p.rod(shiny('9a6442'), (x + dx * .85, seat - .020, z), (x + dx * .85, seat - .032, z), .0042, .0028, 6)
    p.pillow(soft(TEAL), (.024, .024, .011), (x - side * .016, seat + .021, -.008), (-16, 0, 12))
    p.pillow(soft(CORAL), (.022, .022, .011), (x + side * .016, seat + .020, -.008), (-16, 0, -9))


def balcony(p, side, shell):
    """Ear Balcony."""
    x, floor = side * .107, EAR - .028
    wall, iron = soft('b9aaf0'), shiny('fbf7f0')
    p.plate(wall, [(-.034, -.034), (.034, -.034), (.034, .034), *[(.034 * np.cos(a), .034 + .018 * np.sin(a)) for a in np.linspace(.3, np.pi - .3, 6)], (-.034, .034)], .010, (x, EAR, -.022))
    door = [(-.014, -.026), (.014, -.026), (.014, .014), *[(.014 * np.cos(a), .014 + .014 * np.sin(a)) for a in np.linspace(.3, np.pi - .3, 5)], (-.014, .014)]
    p.plate(iron, np.array(door) * (1.28, 1.1), .004, (x, EAR, -.016))
    p.sheet(lit('ffe0a0'), door, (x, EAR, -.0136))
    p.sheet(iron, rectangle(.0024, .052), (x, EAR - .001, -.0130))
    p.sheet(iron, rectangle(.028, .0024), (x, EAR + .002, -.0130))
    for dx in (-1, 1):
        p.box(soft(TEAL), (.011, .040, .004), (x + dx * .0245, EAR - .004, -.014), 0)
    p.plate(iron, [(-.038, 0), (.038, 0), (.038, .026), (.026, .040), (-.026, .040), (-.038, .026)], .006, (x, floor, -.018), (90, 0, 0))
    edge = [(-.036, -.016), (-.036, .006), (-.025, .019), (0, .019), (.025, .019), (.036, .006), (.036, -.016)]
    for a, b in zip(edge, edge[1:]):
        p.rod(GOLD, (x + a[0], floor + .026, a[1]), (x + b[0], floor + .026, b[1]), .0022, around=5)
        for t in (0, .5):
            c = np.array(a) + (np.array(b) - a) * t
            p.rod(iron, (x + c[0], floor, c[1]), (x + c[0], floor + .026, c[1]), .0014, around=4, caps='')
    p.box(soft('d9765a'), (.046, .012, .012), (x, floor + .012, .026), .002)
    for i, tone in enumerate((CORAL, SUN, PINK, 'fff3df', CORAL)):
        at = (x + (i - 2) * .0105, floor + .024 + .004 * (i % 2), .027)
        p.ball(soft(LEAF), .0065, (at[0], at[1] - .006, at[2] - .001), around=6, rings=3)
        p.ball(soft(tone), .0058, at, around=6, rings=3)


def ballroom(p, side, shell):
    """Ear Ballroom."""
    x, floor = side * .109, EAR - .036
    marble = shiny('fbf3e4')
    p.lathe(GOLD, [(.040, 0), (.040, .004), (.036, .008)], (x, floor, 0), around=14)
    p.lathe(lit('ffd98a'), [(.024, .006), (.024, .040)], (x, floor, 0), around=12)
    for i in range(8):
        a = (i + .5) * np.pi / 4
        p.rod(marble, (x + .032 * np.sin(a), floor + .006, .032 * np.cos(a)), (x + .032 * np.sin(a), floor + .040, .032 * np.cos(a)), .0036, around=5, caps='')
    for i, tone in enumerate((CORAL, SKY, PINK)):       # dancers
        a = -.9 + i * .9
        p.lathe(soft(tone), [(.0062, 0), (.0016, .014)], (x + .0275 * np.sin(a), floor + .008, .0275 * np.cos(a)), around=7)
        p.ball(soft('ffdcc0'), .0034, (x + .0275 * np.sin(a), floor + .0245, .0275 * np.cos(a)), around=6, rings=4)
    p.lathe(GOLD, [(.038, .039), (.039, .043), (.037, .047)], (x, floor, 0), around=14)
    p.lathe(shiny('56527e'), [(.036, .046), (.034, .058), (.026, .070), (.013, .078), (.004, .081)], (x, floor, 0), around=14)
    for i in range(9):
        a = i * 2 * np.pi / 9
        p.ball(GOLD, .0026, (x + .031 * np.sin(a), floor + .064, .031 * np.cos(a)), around=5, rings=3)
    p.rod(GOLD, (x, floor + .079, 0), (x, floor + .090, 0), .003, .0012, 6)
    p.ball(lit('ffe9a0'), .0055, (x, floor + .094, 0), around=8, rings=4)


def planet(p, side, shell):
    """Nobody Else Exists."""
    x, tilt = side * .108, (0, 0, side * -24)
    tones = ('f7f4ff', 'e6dcff', 'cdbbff', 'f7f4ff', 'ffd0e4', 'f7f4ff', 'b9e9ff') if side < 0 else ('ffe9c9', 'ffd9a0', 'fff3df', 'ffc0a8', 'ffe9c9', 'fff3df', 'ffc98a')
    t = np.linspace(-np.pi / 2, np.pi / 2, 8)
    p.lathe(shiny('ffffff'), np.stack([.033 * np.cos(t), .033 * np.sin(t)], 1), (x, EAR, 0), tilt, 18, stripes=tones)
    ring = lit(GLOWS[6])
    p.ring(ring, .045, .0024, (x, EAR, 0), (14, 0, side * -24), 20, 4)
    p.ring(shiny('cdbbff'), .051, .0014, (x, EAR, 0), (14, 0, side * -24), 20, 4)
    p.ball(shiny(PINK), .006, (x + side * .026, EAR + .027, .020), around=8, rings=4)
    if side > 0:        # a flag
        p.rod(INK, (x, EAR + .032, .004), (x, EAR + .058, .004), .0012, around=4)
        p.plate(soft(CORAL), [(0, 0), (.019, -.006), (0, -.012)], .0016, (x + .001, EAR + .057, .004), smooth=False)


CUPS = mug_of_cocoa, cup_and_saucer, pillow, sofa, balcony, ballroom, planet


def band(p, n, shell):
    """The band over the head. What is on it stands up, because hair hides the rest."""
    line = arc(.078, 0, 180, 12) + (0, .115, 0)
    sweep(p, shell, line, .0085, 7)
    top = .115 + .078
    around = lambda degrees, r=.078: (r * np.cos(np.radians(degrees)), .115 + r * np.sin(np.radians(degrees)), 0)
    if n in (0, 2, 3):      # a padded band
        tone = (soft(CORAL), soft('fbf3e4'), soft('e9a93f'))[(0, 2, 3).index(n)]
        sweep(p, tone, arc(.078, 48, 132, 8) + (0, .115, 0), .013, 7)
    if n == 4:              # ivy
        for i, a in enumerate(range(20, 161, 14)):
            p.ball(soft(LEAF), .0075, np.array(around(a, .083)) + (0, 0, .005 * (-1) ** i), .7, 5, 3)
            if i % 3 == 1:
                p.ball(soft(PINK), .0058, np.array(around(a, .088)) + (0, 0, .004), around=6, rings=4)
    if n == 5:
        for a in range(20, 161, 14):
            p.ball(lit('ffe9a0'), .0058, around(a, .087), around=6, rings=3)
    if n == 6:
        for i, a in enumerate((22, 38, 52, 68, 112, 128, 142, 158)):
            p.ball(lit(GLOWS[6]), .0034 + .0012 * (i % 2), np.array(around(a, .0835)) + (0, 0, .006 * (-1) ** i), around=6, rings=3)
        star = [((.020 if i % 2 == 0 else .0095) * np.sin(i * np.pi / 5), (.020 if i % 2 == 0 else .0095) * np.cos(i * np.pi / 5)) for i in range(10)]
        p.rod(GOLD, (0, top, 0), (0, top + .022, 0), .002, around=5)
        p.plate(lit('ffd84f'), star, .009, (0, top + .036, 0), edge=.002)


@series
def pc_headphones(p, n, shell):
    """On a stand, until somebody wears them."""
    p.part('stand').lathe(IVORY, [(.045, 0), (.045, .008), (.008, .014), (.008, .178)], (0, 0, 0), around=12)
    shell = shiny(shell)
    band(p, n, shell)
    pad = soft(('2f9c8d', 'ea7762')[n % 2])
    for side in (-1, 1):
        p.rod(pad, (side * .052, EAR, 0), (side * .071, EAR, 0), .029, around=12, caps='ab')
        CUPS[n](p, side, shell)
