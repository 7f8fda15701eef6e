"""What the films show from above: Port Pudding, its only tram, and where that goes on Tuesdays. One metre is a street."""
import numpy as np

from catalogue import piece
from forms import Look, disc, rectangle
from letters import write
from looks import CORAL, CREAM, DARK_WOOD, INK, LEAF, METAL, MINT, PINK, SKY, SUN, TEAL, VIOLET, WHITE, gloss, light

STONE = Look('cfc6b8', .9)


def house(p, x, z, turn=0, wide=.34, high=.30, tone=CORAL, roof='c5543f', lit=False, floor=0.):
    """Three windows, a door, a roof of two halves."""
    a = np.radians(turn)
    place = lambda u, v, w: (x + u * np.cos(a) + w * np.sin(a), floor + v, z - u * np.sin(a) + w * np.cos(a))
    deep = .26
    p.box(Look(tone, .85), (wide, high, deep), place(0, high / 2, 0), 0, (0, turn, 0), without='bottom')
    gable = [(-wide / 2 - .03, 0), (wide / 2 + .03, 0), (0, wide * .42)]
    p.plate(Look(roof, .8), gable, deep + .05, place(0, high - .004, 0), (0, turn, 0), smooth=False)
    glass = light('ffd98a', .8) if lit else gloss('5b6b9a')
    for u, v in ((-wide * .27, high * .66), (wide * .27, high * .66), (-wide * .27, high * .26)):
        p.sheet(glass, rectangle(.075, .085), place(u, v, deep / 2 + .003), (0, turn, 0))
    p.sheet(DARK_WOOD, rectangle(.075, .13), place(wide * .25, .065, deep / 2 + .003), (0, turn, 0))


def tree(p, x, z, size=1., floor=0.):
    p.rod(DARK_WOOD, (x, floor, z), (x, floor + .10 * size, z), .016 * size, around=5, caps='')
    p.ball(Look(LEAF, .9, even=True), .095 * size, (x, floor + .17 * size, z), 1.15, 8, 5)


@piece
def port_pudding(p):
    """A hill, a harbor, a lighthouse with office hours. `boat` and `mayor` are their own parts."""
    p.lathe(Look('6fb7dd', .25), [(6.5, -.06), (6.5, -.05), (6.5, -.05), (0, -.05)], (0, 0, 0), around=40)
    land = [(2.9, -.06), (2.86, .02), (2.7, .05), (2.7, .05), (0, .05)]
    p.lathe(Look('9ccf86', .95), land, (0, 0, 0), around=36, squash=.72)
    p.lathe(Look('8cc47a', .95, even=True), [(1.6, .04), (1.45, .22), (1.25, .34), (0, .36)], (-.55, 0, -.75), around=28, squash=.62)
    # the quay, and the rails of Line 4
    p.box(STONE, (4.2, .05, .42), (.15, .055, 1.02), .01, without='bottom')
    for z in (.95, 1.09):
        p.box(METAL, (4.6, .012, .018), (.15, .088, z), 0, without='bottom left right')
    tones = [CORAL, SUN, SKY, PINK, MINT, CREAM.colour, VIOLET, 'f2b79a', TEAL, SUN, CORAL, SKY]
    for i, x in enumerate(np.linspace(-1.75, 1.75, 9)):
        house(p, x, .52 - .10 * (i % 2), -4 + 3 * (i % 3), .34, .27 + .07 * (i * 5 % 4), tones[i], ('c5543f', '7d5aa6', '2d7468')[i % 3], floor=.05)
    for i, (x, z) in enumerate(((-1.45, -.62), (-1.0, -.50), (-.52, -.42), (-.05, -.50), (.35, -.68))):
        house(p, x, z, 10 - 6 * i, .33, .26 + .05 * (i % 2), tones[(i * 3 + 4) % 12], ('2d7468', 'c5543f')[i % 2], floor=.31)
    for i, (x, z, floor) in enumerate(((-2.1, .2, .05), (2.2, .25, .05), (1.1, -.35, .05), (1.5, -.75, .05), (.95, -1.05, .05), (-1.2, -1.1, .34), (-.3, -1.1, .34), (2.0, -.5, .05), (-2.2, -.35, .05))):
        tree(p, x, z, .9 + .2 * (i % 3), floor)
    # the lighthouse
    p.ball(STONE, .42, (2.75, -.04, 1.25), .45, 12, 5)
    stripes = [(.155, .10), (.145, .28), (.135, .46), (.125, .64), (.115, .82)]
    for i, (low, high) in enumerate(zip(stripes, stripes[1:])):
        p.lathe(gloss(CORAL if i % 2 else 'f7f1e8', .6), [low, high], (2.75, 0, 1.25), around=14)
    p.lathe(INK, [(.15, .82), (.15, .85), (.15, .85), (0, .85)], (2.75, 0, 1.25), around=14)
    p.lathe(light('ffe2a0'), [(.075, .85), (.075, .96)], (2.75, 0, 1.25), around=10)
    p.lathe(gloss(CORAL), [(.12, .96), (.12, .965), (0, 1.08)], (2.75, 0, 1.25), around=12)
    # the mayor, on inspection
    mayor = p.part('mayor', (1.35, .08, 1.42))
    white = Look('fbf4e6', .95, even=True)
    mayor.ball(white, .070, (0, .065, -.01), .82, 10, 5, deep=1.3)
    mayor.rod(white, (0, .08, .045), (0, .175, .062), .026, .020, around=8, caps='')
    mayor.ball(white, .032, (0, .185, .066), 1, 8, 5)
    mayor.lathe(gloss('f0973f', .7), [(.015, 0), (0, .036)], (0, .182, .092), (96, 0, 0), 6)
    mayor.lathe(INK, [(.040, .205), (.040, .210), (.026, .212), (.024, .262), (.024, .262), (0, .262)], (0, 0, .066), around=10)
    # a boat that waves back
    boat = p.part('boat', (-.9, -.045, 2.2), 14)
    boat.plate(gloss(CORAL, .6), [(-.19, .07), (.24, .07), (.15, -.02), (-.15, -.02)], .13, (0, .02, 0), smooth=False)
    boat.rod(DARK_WOOD, (0, .08, 0), (0, .46, 0), .009, around=5)
    boat.plate(Look('fbeed4', .95), [(.015, .13), (.20, .14), (.015, .44)], .006, (0, 0, 0), smooth=False)


@piece
def line_4(p):
    """The tram. Nobody asks about lines 1 to 3."""
    p.box(gloss(SUN), (.56, .15, .19), (0, .115, 0), .022, without='bottom')
    p.box(CREAM, (.565, .085, .194), (0, .225, 0), .024, without='bottom')
    p.box(gloss(CORAL), (.52, .026, .165), (0, .278, 0), .010, without='bottom')
    for side in (-1, 1):
        for i in range(5):
            p.sheet(light('ffe9b0', .45), rectangle(.080, .056), ((i - 2) * .104, .226, side * .0985), (0, 0 if side > 0 else 180, 0))
        p.strokes(INK, write('4'), (-.012, .115, side * .0962), .011, .058, (0, 0 if side > 0 else 180, 0))
        for x in (-.17, .17):
            p.lathe(INK, [(.040, 0), (.040, .012), (.040, .012), (0, .012)], (x, .040, side * .088), (90 * side, 0, 0), around=10)
    p.rod(METAL, (-.06, .29, 0), (.04, .40, 0), .006, around=4, caps='')
    p.ball(light('fff0c0'), .020, (.284, .10, 0), 1, 8, 5)


@piece
def moon(p):
    """Low gravity, high rent. `house` stands on it with its sign lit."""
    ground = Look('f1e3bd', .95, even=True)
    p.ball(ground, 1.6, (0, -1.6, 0), 1, 36, 20)
    rng = np.random.default_rng(4)
    for _ in range(26):
        u, v = rng.uniform(.18, 1.25), rng.uniform(0, 2 * np.pi)
        way = np.array([np.sin(u) * np.cos(v), np.cos(u), np.sin(u) * np.sin(v)])
        size = rng.uniform(.05, .17)
        tilt = np.degrees(np.arctan2(way[2], way[1])), 0, -np.degrees(np.arcsin(way[0]))
        p.lathe(Look('e2d0a4', .95, even=True), [(size, -.02), (size, .012), (size * .8, .016), (size * .7, .002), (0, .001)], way * 1.598 + (0, -1.6, 0), tilt, 12)
    home = p.part('house', (0, 0, 0))
    house(home, 0, 0, 0, .44, .32, 'fbeed4', '9a83e2', lit=True)
    home.rod(INK, (.10, .45, 0), (.10, .64, 0), .006, around=4, caps='')
    home.ball(light('ff7a5c'), .018, (.10, .65, 0), 1, 8, 5)
    p.spot('stop', (.62, -.13, .30))
