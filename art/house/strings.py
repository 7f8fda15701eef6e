"""Guitars, basses and violins. The part `hook_extern1` is held at the middle of its body; the neck rises along +y."""
import numpy as np
from catalogue import named
from faces import EYE, arch, bow_tie, bowler, brows, cheeks, closed_eyes, exclamation, eyes, glasses, line, moustache, smile
from forms import Look, curve, disc, rectangle
from looks import CORAL, CREAM, DARK_WOOD, GOLD, INK, PINK, SKY, SUN, gloss, light


def mirrored(half):
    return half + [(-x, y) for x, y in half[::-1] if x]


GUITAR = mirrored([(0, -.22), (.11, -.205), (.165, -.14), (.170, -.07), (.112, .015), (.098, .05), (.128, .12), (.115, .19), (.045, .225)])
HORNED = mirrored([(0, -.20), (.11, -.19), (.155, -.12), (.145, -.04), (.105, .03), (.120, .12), (.150, .205), (.095, .17), (.050, .10)])
PLANK = [(-.125, -.20), (-.06, -.185), (0, -.205), (.06, -.19), (.130, -.20), (.130, .165), (.085, .195), (.055, .165), (.02, .19), (-.04, .17), (-.08, .20), (-.125, .175)]
PAPER_PLANE = [(0, -.12), (.21, -.25), (.225, -.23), (.035, .20), (-.035, .20), (-.225, -.23), (-.21, -.25)]
VIOLIN = mirrored([(0, -.17), (.08, -.16), (.100, -.10), (.062, -.03), (.060, .01), (.085, .07), (.070, .125), (.02, .14)])
WAVY = [(-.02, -.21), (.08, -.20), (.155, -.14), (.150, -.07), (.095, -.01), (.090, .05), (.140, .11), (.135, .165), (.07, .185), (.035, .13),
        (-.02, .14), (-.075, .215), (-.125, .20), (-.135, .13), (-.075, .06), (-.085, .00), (-.150, -.05), (-.160, -.11), (-.10, -.16)]
UNCLE = mirrored([(0, -.205), (.10, -.195), (.165, -.13), (.165, -.05), (.125, .02), (.120, .08), (.125, .14), (.09, .185), (.03, .195)])
WHALE = mirrored([(0, -.215), (.10, -.205), (.165, -.145), (.175, -.06), (.150, .02), (.095, .09), (.045, .135), (.030, .15)])
FLUKES = mirrored([(0, .115), (.05, .12), (.13, .165), (.185, .245), (.12, .235), (.05, .205), (0, .185)])


def foot(p, high, look, wide=.11):
    """A stand: two arms hold the body, three legs the rest."""
    p.rod(look, (0, .02, -.10), (0, high, -.055), .010, around=6)
    for x in (-wide, wide):
        p.rod(look, (0, .16, -.085), (x * 1.3, 0, .09), .009, around=5, caps='')
        p.rod(look, (x * .5, .10, -.07), (x * .5, .10, .055), .008, around=5)
        if look is not INK:
            p.ball(look, .015, (x * 1.3, .012, .09), 1, 8, 4)
    p.rod(look, (0, .14, -.09), (0, 0, -.20), .009, around=5, caps='')


def pickups(body, size, front):
    for y in (-.03, .03):
        body.box(INK, (.085 * size, .016, .008), (0, y * size, front), .002, without='back')
    body.ball(gloss(SUN), .011 * size, (.085 * size, -.11 * size, front), .6, 8, 4)


def sound_hole(body, size, front):
    body.sheet(gloss(CREAM.colour), disc(.050 * size, 0, .05 * size, 14), (0, 0, front))
    body.sheet(INK, disc(.040 * size, 0, .05 * size, 14), (0, 0, front + .0008))


def strung(p, outline, shell, neck, size=1., deep=.075, drawn=pickups, necks=(0,), smooth=True, strings=3, pegs=3, stand=INK, knob=gloss(CREAM.colour), rim=None, head=None):
    """`drawn` puts a face or pickups on the front of the body; `head` puts something on top of the neck."""
    low = -min(y for _, y in outline) * size
    foot(p, low + .34 * size, stand)
    body = p.part('hook_extern1', (0, .10 + low, .012))
    shape = np.array(curve(outline, 2) if smooth else outline, float) * size
    body.plate(rim or shell.dark(.72), shape, deep * size, (0, 0, 0), edge=.004)
    body.plate(shell, shape * .955, .010, (0, 0, deep * size / 2 + .002), edge=.003, back=False)
    front = deep * size / 2 + .0085
    drawn(body, size, front)
    top = max(y for _, y in outline) * size
    for x in necks:
        body.box(DARK_WOOD, (.040 * size, neck + .02, .020), (x, top - .05 * size + neck / 2 + .01, front + .002), .005)
        body.box(shell.dark(.8), (.062 * size, .11 * size, .018), (x, top + neck + .01 * size, front - .002), .006)
        for side in (-1, 1):
            for i in range(pegs):
                body.ball(knob, .009 * size, (x + side * .040 * size, top + neck - .02 * size + .032 * i * size, front), around=6, rings=3)
        body.box(DARK_WOOD, (.080 * size, .016 * size, .010), (x, -.11 * size, front), .003, without='back')
        for i in range(strings):
            off = (i - (strings - 1) / 2) * .011 * size
            body.sheet(Look('efe4c6', .4), rectangle(.003, neck + top + .08 * size), (x + off, (neck + top) / 2 - .06 * size, front + .0135))
    if head:
        head(body, top + neck + .065 * size, front - .002)


# ---- guitars

def loudspeaker(body, size, front):
    """The front of Loud Plank: boards, golden nails and edges, and a loudspeaker that glows."""
    for x in (-.045, .050):
        body.box(Look('b5503f', .3, grain=.2), (.004, .33, .004), (x, -.01, front), 0, without='back')
    for x in (-.105, .105):
        for y in (-.165, .135):
            body.ball(GOLD, .0115, (x, y, front), 1, 8, 4, deep=.6)
    body.lathe(gloss(CORAL), [(.070, 0), (.068, .014), (.056, .014), (.022, .004), (.022, .004), (.014, .016), (0, .018)], (.058, -.055, front - .002), (90, 0, 0), 18,
               stripes=[gloss(CORAL), gloss(CORAL), gloss(INK.colour), gloss(INK.colour), gloss(SUN), gloss(SUN)])
    body.ring(GOLD, .0715, .0055, (.058, -.055, front + .008), (90, 0, 0), 20, 5)
    for y in (.035, .065):
        body.box(GOLD, (.093, .019, .007), (0, y, front), .002, without='back')
        body.box(INK, (.085, .012, .009), (0, y, front), .002, without='back')
    for i, tone in enumerate(('ff9a5a', 'ffd45e', 'ff9a5a')):       # three valves
        body.ball(light(tone), .0085, (-.085, -.115 + .030 * i, front), 1.2, 8, 4, deep=.9)
        body.ring(GOLD, .0090, .0025, (-.085, -.115 + .030 * i, front), (90, 0, 0), 10, 4)


def folds(body, size, front):
    """The front of Paper Plane Guitar: creases, and the striped rim of an airmail letter."""
    for side in (-1, 1):
        body.sheet(gloss('cfdcf0'), [(side * .020, .17), (side * .030, .17), (side * .130, -.175), (side * .060, -.140)], (0, 0, front))
        for i in range(9):
            a, b = np.array((side * .036, .170)), np.array((side * .206, -.222))
            at, way = a + (b - a) * (i + .3) / 9.2, (b - a) / 9.2
            body.sheet(gloss((CORAL, '5b8fd6')[i % 2]), [at, at + way * .62, at + way * .62 - (side * .022, 0), at - (side * .022, 0)], (0, 0, front + .0008))


def crescent(r):
    """A moon that looks to the right."""
    outer = [(r * np.cos(a), r * np.sin(a)) for a in np.radians(np.arange(60, 301, 24))]
    return outer + [(x - r * .72 * (1 - (y / r / .866) ** 2), y) for x, y in [(r / 2, r * .866 * i / 4) for i in range(-3, 4)]]


def two_minds(body, size, front):
    """The front of Guitar for Two Minds: day and awake on the left, night and asleep on the right."""
    half = curve(HORNED, 2) * .955 * size
    body.plate(gloss('6b57c2'), [(max(x, 0), y) for x, y in half if x > -.002], .004, (0, 0, front - .001), back=False)
    for i in range(8):
        a = i * np.pi / 4 + .2
        body.ball(gloss('fffaf0'), .008, (-.104 + .050 * np.sin(a), -.050 + .050 * np.cos(a), front), 1, 6, 3, deep=.6)
    eyes(body, (-.104, -.042, front), .040, .032)
    smile(body, (-.104, -.070, front + .002), .034, .012, .007)
    closed_eyes(body, (.102, -.042, front + .003), .044, .030, EYE)
    smile(body, (.102, -.074, front + .003), .020, .008, .006, EYE)
    for x, y, r in ((.070, .010, .010), (.135, .005, .007), (.120, -.120, .009), (.128, .110, .011), (.152, .170, .007)):
        body.sheet(gloss('ffe39a'), disc(r, 0, 0, 4), (x, y, front + .002))


def thoughts(body, top, front):
    """A sun on one neck and a moon on the other."""
    body.ball(gloss(SUN), .026, (-.045, top + .030, front), 1, 10, 5, deep=.6)
    for i in range(8):
        a = i * np.pi / 4
        body.rod(gloss(SUN), (-.045 + .026 * np.sin(a), top + .030 + .026 * np.cos(a), front), (-.045 + .042 * np.sin(a), top + .030 + .042 * np.cos(a), front), .006, .001, 5)
    body.plate(gloss('ffe39a'), crescent(.036), .016, (.052, top + .036, front), edge=.002)


named('ukelele')(lambda p: strung(p, GUITAR, Look('f3b04e', .3, grain=.3), .20, .62, drawn=sound_hole, strings=2, pegs=2))
named('guitaracoustic1')(lambda p: strung(p, GUITAR, Look('ec9c3f', .3, grain=.3), .38, 1, drawn=sound_hole))
named('guitarelectric1')(lambda p: strung(p, PLANK, Look('e2705a', .2, grain=.2), .42, .95, .042, drawn=loudspeaker, smooth=False, knob=GOLD))
named('guitargibsonflying')(lambda p: strung(p, PAPER_PLANE, gloss('fbf6ea'), .40, 1, .042, drawn=folds, smooth=False, stand=GOLD, knob=GOLD, rim=GOLD))
named('guitardoubleneck')(lambda p: strung(p, HORNED, gloss('ffb84f'), .40, 1.12, .042, drawn=two_minds, necks=(-.045, .045), strings=2, stand=GOLD, knob=GOLD, rim=GOLD, head=thoughts))


# ---- basses

def plaster(body, size, front):
    """The front of Wobbly Bass: pickups and a sticking plaster."""
    pickups(body, size, front)
    for turn in (40, -50):
        body.box(gloss('fbe3c8'), (.075, .020, .004), (-.085, -.115, front), .001, (0, 0, turn), without='back')


def uncle(body, size, front):
    """The front of Deep Uncle: glasses, moustache, bow tie and two buttons."""
    eyes(body, (0, .085, front), .110, .046, (0, -.05))
    glasses(body, (0, .085, front + .012), .110, .046, GOLD)
    moustache(body, (0, .015, front + .018), .190)
    bow_tie(body, (0, -.050, front + .016), .090, gloss(CORAL))
    for y in (-.140, -.170):
        body.ball(GOLD, .008, (.060, y, front), 1, 8, 4, deep=.6)


def whale(body, size, front):
    """The front of Whale on a String. It dives, so its tail holds the neck."""
    belly = gloss('eaf4fb')
    body.plate(belly, [(x * size, y * size) for x, y in curve(mirrored([(0, -.195), (.09, -.185), (.135, -.135), (.120, -.090), (0, -.070)]), 2)], .008, (0, 0, front), edge=.002, back=False)
    for x in (-.075, -.045, -.015, .015, .045, .075):
        body.box(gloss('a9cfe8'), (.004, .060, .004), (x * size, -.145, front + .004), 0, without='back')
    line(body, arch(.26 * size, -.032, 8), (0, -.068 * size, front + .004), .008)
    eyes(body, (0, -.020 * size, front), .230 * size, .034)
    cheeks(body, (0, -.062 * size, front + .0008), .270 * size, .030)
    body.plate(gloss('3f7fc0'), [(x * size, y * size) for x, y in curve(FLUKES, 2)], .030, (0, 0, front - .010), edge=.006)
    for side in (-1, 1):
        body.plate(gloss('3f7fc0'), [(side * x * size, y * size) for x, y in ((.150, -.01), (.215, .040), (.235, .090), (.200, .080), (.135, .040))], .022, (0, 0, 0), edge=.005)
    for x, y, r in ((.085, .030, .010), (.105, .005, .007), (-.080, .040, .008), (-.060, .065, .006)):
        body.sheet(gloss('8cc4ee'), disc(r, x * size, y * size, 8), (0, 0, front))


def spout(body, top, front):
    """The fountain that a whale blows."""
    water = gloss('bfe6fb')
    for side in (-1, 0, 1):
        way = [(0, 0), (side * .010, .055), (side * .040, .090), (side * .068, .070)] if side else [(0, 0), (0, .060), (0, .105)]
        for i, (a, b) in enumerate(zip(way, way[1:])):
            body.rod(water, (a[0], top + a[1] - .01, front), (b[0], top + b[1] - .01, front), .009 - .001 * i, .008 - .001 * i, 6, caps='b')
        body.ball(water, .013, (way[-1][0], top + way[-1][1] - .01, front), 1.2, 8, 4)


named('bass1')(lambda p: strung(p, WAVY, gloss('e0924a'), .56, 1, .045, drawn=plaster, strings=2, pegs=2))
named('bass2')(lambda p: strung(p, UNCLE, gloss(SKY), .58, 1.04, .045, drawn=uncle, strings=2, pegs=2, knob=GOLD, head=lambda body, top, front: bowler(body, (0, top - .008, front), .135, gloss('4c4670'), gloss(CORAL), (0, 0, -6))))
named('bass3')(lambda p: strung(p, WHALE, gloss('4a90d4'), .62, 1.05, .060, drawn=whale, strings=2, pegs=2, stand=GOLD, knob=GOLD, rim=gloss('3f7fc0'), head=spout))


# ---- violins

def f_holes(body, size, front):
    for side in (-1, 1):
        line(body, [(side * a, b) for a, b in ((-.004, .030), (.006, .022), (0, 0), (-.006, -.022), (.004, -.030))], (side * .044 * size, -.030 * size, front), .005)


def nervous(body, size, front):
    """Nervous Violin: wide eyes and a drop of sweat."""
    f_holes(body, size, front)
    eyes(body, (0, .062 * size, front), .076, .046, (0, .05))
    brows(body, (0, .100 * size, front + .003), .080, .026, -22)
    line(body, [(-.036, 0), (-.024, .010), (-.012, 0), (0, .010), (.012, 0), (.024, .010), (.036, 0)], (0, -.138 * size, front + .002), .007)
    body.ball(gloss('8fd4f5'), .011, (.078, .118, front + .002), 1.2, 8, 4)
    body.rod(gloss('8fd4f5'), (.078, .122, front + .002), (.074, .142, front + .002), .009, .001, 6)


def calm(body, size, front):
    f_holes(body, size, front)
    closed_eyes(body, (0, .060 * size, front + .003), .084, .040)
    cheeks(body, (0, .030 * size, front + .0008), .112, .026)
    smile(body, (0, -.132 * size, front + .002), .050, .014, .007)


def nightcap(body, top, front):
    """A striped nightcap, whose bobble hangs down."""
    stripes = [gloss(SKY), gloss('fffaf0'), gloss(SKY), gloss('fffaf0'), gloss(SKY)]
    profile = [(.050, 0), (.047, .018), (.040, .036), (.031, .054), (.021, .072), (.012, .086)]
    body.lathe(stripes[0], profile, (0, top - .040, front), (0, 0, -14), 12, stripes=stripes)
    body.ring(gloss('fffaf0'), .048, .012, (0, top - .038, front), (0, 0, -14), 14, 6)
    body.rod(gloss(SKY), (.020, top + .042, front), (.062, top + .028, front), .013, .009, 8)
    body.rod(gloss(SKY), (.060, top + .030, front), (.074, top - .008, front), .009, .006, 8)
    body.ball(gloss(SUN), .017, (.076, top - .022, front), 1, 10, 5)


def opinions(body, size, front):
    f_holes(body, size, front)
    eyes(body, (0, .060 * size, front), .080, .040, (.08, -.08))
    brows(body, (0, .092 * size, front + .007), .080, .036, 20)
    body.ring(GOLD, .028, .004, (.040, .060 * size, front + .010), (90, 0, 0), 14, 5)
    line(body, [(.064, .045), (.082, .010), (.080, -.040)], (0, 0, front + .006), .004, GOLD)
    moustache(body, (0, -.012 * size, front + .018), .130)
    line(body, [(-.026, -.008), (0, .004), (.026, -.008)], (0, -.134 * size, front + .002), .008)


def speech(body, top, front):
    """A speech bubble with three exclamation marks."""
    bubble = [(x, max(y, -.038)) for x, y in curve([(-.088, 0), (-.070, .036), (0, .046), (.070, .036), (.088, 0), (.070, -.036), (0, -.046), (-.070, -.036)], 3)]
    body.plate(gloss('fffaf0'), bubble, .016, (.030, top + .070, front), edge=.004)
    body.plate(gloss('fffaf0'), [(-.014, .040), (.016, .040), (-.010, 0)], .012, (0, top, front), smooth=False)
    for z, turn in ((.0086, 0), (-.0086, 180)):
        for x in (-.040, 0, .040):
            exclamation(body, gloss(CORAL), (.030 + x, top + .068, front + z), .052, (0, turn, 0))


def violin(shell, size, face, head=None, metal=None):
    def build(p):
        strung(p, VIOLIN, shell, .17, size, .055, drawn=face, strings=2, pegs=2, stand=metal or INK, knob=metal or gloss(CREAM.colour), rim=metal, head=head)
        bow = p.part('hook_extern2', (.16, .36, -.03))
        bow.rod(DARK_WOOD, (0, -.28, 0), (0, .28, 0), .005, around=5)
        bow.box(gloss(CREAM.colour), (.003, .52, .006), (.016, 0, 0), 0)
        if metal:
            for y in (-.26, .26):
                bow.rod(metal, (0, y - .018, 0), (0, y + .018, 0), .008, around=6, caps='ab')
    return build


named('violin1')(violin(Look('d07a3c', .3, grain=.3), 1, nervous))
named('violin2')(violin(Look('a2573a', .3, grain=.3), 1.05, calm, nightcap))
named('violin3')(violin(gloss(PINK), 1.05, opinions, speech, GOLD))
