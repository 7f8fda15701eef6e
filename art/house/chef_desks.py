"""The cook's own place on a worktop, each with spices in a row. One cooks at +z; a camera looks from behind, so the
middle stays free, and all that is high stands at the sides."""
import numpy as np
from catalogue import piece
from forms import Look, disc, rectangle
from looks import CHROME, CORAL, DARK_WOOD, GOLD, LEAF, PALE, SKY, SUN, TEAL, VIOLET, WOOD, gloss, light


HILLS = (([(-.110, -.020), (-.065, .040), (-.020, -.005), (.040, .028), (.110, -.030)], '8fa6d8'),
         ([(-.110, -.060), (-.050, -.022), (.020, -.050), (.070, -.030), (.110, -.045)], '6fc08a'),
         ([(-.110, -.085), (-.030, -.095), (.050, -.070), (.110, -.090)], '4aa376'))


def board(p, look, wide, deep, turn=0):
    p.box(look, (wide, .024, deep), (0, .012, .02), .008, (0, turn, 0), without='bottom')


def spices(p, count, lid=PALE):
    for i in range(count):
        x, high = -.20 + .082 * i, .095 - .012 * (i % 3)
        p.lathe(gloss((TEAL, CORAL, SUN, VIOLET, SKY)[i], .4), [(.034, 0), (.034, high), (.034, high), (0, high)], (x, 0, -.17), around=12)
        p.lathe(lid, [(.037, high), (.037, high + .016), (.037, high + .016), (0, high + .018)], (x, 0, -.17), around=12)


@piece
def chefdesk1(p):
    """Wobbly Desk, with a spoon under one corner."""
    board(p, DARK_WOOD, .38, .26, 5)
    p.ball(CHROME, .018, (.17, .006, .12), .4, 8, 4)
    spices(p, 2)


@piece
def chefdesk2(p):
    """Steady Desk, with a rolling pin and a spirit level."""
    board(p, WOOD, .42, .28)
    spices(p, 3)
    p.rod(PALE, (-.02, .046, -.055), (.10, .046, -.075), .020, around=12, caps='ab')
    p.rod(gloss(CORAL), (-.050, .046, -.050), (.130, .046, -.080), .008, around=8, caps='ab')
    p.box(gloss(SUN), (.110, .020, .024), (-.125, .034, .125), .004, without='bottom')
    p.rod(gloss('b9e8a0', .2), (-.147, .044, .125), (-.103, .044, .125), .006, around=8, caps='ab')
    p.ball(gloss('fffaf0'), .005, (-.125, .0475, .125), 1, 6, 4)


@piece
def chefdesk3(p):
    """Desk With a View: a window with hills stands beside the board."""
    board(p, gloss('eef0f4', .2), .46, .30)
    spices(p, 4)
    x, turn = -.320, (0, 38, 0)
    a = np.radians(turn[1])
    clear = lambda tone: light(tone, .25)
    at = lambda dx, dy, dz: (x + dx * np.cos(a) + dz * np.sin(a), dy, -.060 - dx * np.sin(a) + dz * np.cos(a))
    wide, high, foot = .220, .250, .030
    middle = foot + high / 2
    for side in (1, -1):         # to be seen from both sides
        way, z = (turn[0], turn[1] + (0 if side > 0 else 180), turn[2]), .0050 * side
        step = .0008 * side
        p.sheet(clear('a9dcf5'), rectangle(wide, high), at(0, middle, z), way)
        p.sheet(clear(SUN), disc(.028, .045 * side, .055, 14), at(0, middle, z + step), way)
        for i, (hill, tone) in enumerate(HILLS):
            p.sheet(clear(tone), [(-.110, -.125), (.110, -.125), *hill[::-1]], at(0, middle, z + step * (2 + i)), way)
    frame = gloss('fffaf0')
    for dy in (foot, foot + high):
        p.box(frame, (wide + .040, .022, .030), at(0, dy, 0), .005, turn)
    for dx in (-wide / 2 - .008, wide / 2 + .008):
        p.box(frame, (.022, high + .020, .030), at(dx, middle, 0), .005, turn)
    p.box(frame, (.010, high, .018), at(0, middle, 0), .002, turn)
    p.box(frame, (wide, .010, .018), at(0, middle + .010, 0), .002, turn)
    p.box(WOOD, (wide + .060, .016, .070), at(0, foot - .018, 0), .004, turn)
    for dx, tone in ((-.070, CORAL), (.0, SUN), (.070, VIOLET)):     # a window box
        for dz in (-.028, .028):
            p.ball(gloss(LEAF, .7), .019, at(dx, foot + .012, dz), .8, 7, 4)
            p.ball(gloss(tone), .013, at(dx + .006, foot + .030, dz), 1, 7, 4)


@piece
def chefdesk4(p):
    """Chef's Ship: a deck, a bow with a golden spoon on it, and a sail that is a tablecloth. The spices travel as barrels."""
    hull, deck = gloss(TEAL, .25), Look('d9a066', .5, grain=.6)
    outline = [(-.250, -.130), (.190, -.130), (.262, -.090), (.325, .020), (.262, .130), (.190, .170), (-.250, .170)]
    p.plate(hull, [(x, -z) for x, z in outline], .021, (0, .0105, 0), (-90, 0, 0), edge=.004)
    inner = [(x * .94 - .004, .020 + (z - .020) * .88) for x, z in outline]
    p.plate(deck, [(x, -z) for x, z in inner], .004, (0, .0220, 0), (-90, 0, 0), edge=.001, back=False)
    p.plate(GOLD, [(x * 1.012, -(.020 + (z - .020) * 1.02)) for x, z in outline], .006, (0, .0130, 0), (-90, 0, 0), edge=.002)
    bow = [(.200, -.128), (.262, -.090), (.325, .020), (.262, .130), (.200, .168)]
    p.plate(hull, [(x, -z) for x, z in bow], .062, (0, .036, 0), (-90, 0, 0), edge=.008)
    p.ring(GOLD, .036, .006, (.236, .124, .020), (90, 0, 0), 14, 5)      # the wheel
    for i in range(4):
        a = i * np.pi / 4
        way = np.array((np.sin(a), np.cos(a), 0)) * .052
        p.rod(GOLD, (.236, .124, .020) - way, (.236, .124, .020) + way, .0045, around=5, caps='ab')
    p.rod(DARK_WOOD, (.236, .060, .020), (.236, .124, .020), .010, around=6)
    p.rod(GOLD, (.300, .050, .020), (.385, .095, .020), .007, around=6, caps='b')
    p.ball(GOLD, .022, (.402, .104, .020), .5, 10, 5, (0, 0, 28), deep=.8)
    for i in range(5):           # barrels
        x, high = -.150 + .078 * i, .086
        p.lathe(gloss((TEAL, CORAL, SUN, VIOLET, SKY)[i], .4), [(.026, 0), (.034, high * .5), (.027, high), (.027, high), (0, high)], (x, 0, -.165), around=12)
        for y in (.022, .064):
            p.ring(GOLD, .032, .0035, (x, y, -.165), around=12, sides=4)
    # The mast stands at the stern.
    p.rod(DARK_WOOD, (-.300, 0, -.120), (-.300, .400, -.120), .010, .007, 8)
    mast, yard, wind = np.array((-.300, 0, -.120)), np.array((.766, 0, .643)), np.array((-.643, 0, .766))
    for y in (.120, .345):
        p.rod(DARK_WOOD, mast + (0, y, 0) - yard * .105, mast + (0, y, 0) + yard * .105, .006, around=6, caps='ab')
    sail = lambda u, v: mast + (0, .2325 + .108 * v, 0) + yard * .095 * u + wind * (.008 + .045 * (1 - u * u) * (1 - v * v))
    for i in range(5):           # a checked tablecloth, full of wind
        for j in range(5):
            corners = [sail((i + a) / 2.5 - 1, (j + b) / 2.5 - 1) for a, b in ((0, 0), (1, 0), (1, 1), (0, 1))]
            out = np.cross(corners[1] - corners[0], corners[3] - corners[0])
            out /= np.linalg.norm(out)
            look = Look(('fffaf0', CORAL)[(i + j) % 2], .95, even=True)
            p.add(look, corners, [out] * 4, [(0, 1, 2), (0, 2, 3)])
            p.add(look, corners, [-out] * 4, [(0, 2, 1), (0, 3, 2)])
    p.plate(gloss(SUN), [(0, -.020), (.060, 0), (0, .020)], .004, (-.300, .385, -.120), (0, -40, 0), smooth=False)
    p.ball(GOLD, .012, (-.300, .405, -.120), 1, 8, 5)
