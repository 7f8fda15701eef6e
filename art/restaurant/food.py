"""What is cooked on restaurant night: each main raw and done, each topping. They lie on the origin and fill a circle of 30 cm:
one has to tell them apart from across the kitchen."""
import numpy as np
from forms import Look, curve, disc, rectangle
from looks import CHINA, CORAL, CREAM, LEAF, PALE, PINK, SKY, SUN, TEAL, VIOLET, WHITE, gloss

MAINS = {}      # name: (raw, done), in the order of their numbers
TOPPINGS = {}   # name: a heap of it
BUN, CRUST, RED, BATTER, LIME = 'e0a04c', 'b9743a', 'd0473c', 'f6dfa6', '9ccf5a'


def main(raw):
    """Marks what a main is before it is cooked; `raw.done` marks the other half."""
    def done(cooked):
        MAINS[raw.__name__] = raw, cooked
        return cooked
    raw.done = done
    return raw


def topping(build):
    TOPPINGS[build.__name__] = build
    return build


def ring_of(count, radius, turn=0):
    return [(radius * np.sin(a), radius * np.cos(a), np.degrees(a)) for a in np.radians(turn + np.arange(count) * 360 / count)]


def drum(p, look, radius, high, at, turn=(0, 0, 0), around=16, edge=.01):
    p.lathe(look, [(0, 0), (radius - edge, 0), (radius, edge), (radius, high - edge), (radius - edge, high), (0, high)], at, turn, around)


def stripes(p, colour, count, wide, y, turn):
    for i in range(count):
        x = (i - (count - 1) / 2) * wide / count
        p.box(Look(colour), (.012, .006, np.sqrt(max(0, .105 ** 2 - x ** 2)) * 1.7), (x * np.cos(np.radians(turn)), y, -x * np.sin(np.radians(turn))), 0, (0, turn, 0), without='bottom')


# ---------------------------------------------------------------- mains

@main
def burger(p):
    for x, z, y in ((-.06, .02, 0), (.065, -.03, 0), (.01, .02, .035)):
        drum(p, gloss('e5868a', .6), .085, .036, (x, y, z))
        for a, b, _ in ring_of(5, .045, x * 900):
            p.ball(Look('f6c3c0'), .011, (x + a, y + .036, z + b), .4, 6, 3)


@burger.done
def _(p):
    p.lathe(gloss(BUN, .5), [(0, 0), (.115, 0), (.128, .02), (.12, .04), (0, .04)], (0, 0, 0), around=20)
    drum(p, gloss('7a4630', .6), .13, .034, (0, .042, 0), around=20)
    p.plate(gloss(SUN, .4), rectangle(.2, .2), .012, (0, .083, 0), (-90, 22, 0))
    p.lathe(gloss(BUN, .4), [(.125, .09), (.133, .11), (.115, .155), (.07, .185), (0, .195)], (0, 0, 0), around=20)
    for i in range(14):
        r = .026 * np.sqrt(i + .6)
        p.ball(CREAM, .008, (r * np.sin(i * 2.4), .193 - r * r * 2.7, r * np.cos(i * 2.4)), .6, 6, 3)


STEAK = curve([(-.14, -.02), (-.08, -.1), (.04, -.1), (.14, -.05), (.145, .04), (.06, .1), (-.03, .07), (-.11, .08)], 3)


@main
def steak(p):
    p.plate(gloss('f6e3d4', .6), STEAK * 1.06, .034, (0, .018, 0), (-90, 0, 0), .01)
    p.plate(gloss(RED, .45), STEAK * .93, .042, (0, .023, 0), (-90, 0, 0), .01)
    for line in ([(-.09, 0), (-.02, .02), (.05, -.01), (.1, .01)], [(-.04, -.05), (.02, -.035), (.07, -.05)]):
        p.strokes(Look('f6d2cc'), [line], (0, .0455, 0), .01, 1, (-90, 0, 0))


@steak.done
def _(p):
    p.plate(gloss('a8663c', .45), STEAK * 1.04, .034, (0, .018, 0), (-90, 0, 0), .01)
    p.plate(gloss('8a4a2c', .4), STEAK * .96, .046, (0, .024, 0), (-90, 0, 0), .01)
    for x in (-.08, -.035, .01, .055, .1):
        p.box(Look('4a2a22'), (.013, .006, .125), (x, .049, 0), 0, (0, 24, 0), without='bottom')


def drumstick(p, meat, at, turn, rough=.5):
    lean = np.radians(turn)
    way = np.array((np.sin(lean), .16, np.cos(lean)))
    p.ball(gloss(meat, rough), .06, np.add(at, (0, .052, 0)), .85, 12, 7)
    p.rod(gloss(meat, rough), np.add(at, (0, .05, 0)), np.add(at, way * .1 + (0, .05, 0)), .044, .018, around=10)
    p.rod(CREAM, np.add(at, way * .09 + (0, .05, 0)), np.add(at, way * .15 + (0, .05, 0)), .011, around=8)
    for side in (-1, 1):
        p.ball(CREAM, .015, np.add(at, way * .15 + (side * .011 * np.cos(lean), .05, -side * .011 * np.sin(lean))), 1, 8, 4)


@main
def chicken(p):
    for at, turn in (((-.06, 0, -.03), 35), ((.07, 0, -.02), 80), ((0, .05, -.05), 5)):
        drumstick(p, 'f7b9a8', at, turn)


@chicken.done
def _(p):
    for at, turn in (((-.06, 0, -.03), 35), ((.07, 0, -.02), 80), ((0, .05, -.05), 5)):
        drumstick(p, 'c8772c', at, turn, .3)


def whole_fish(p, body, fin, belly):
    p.ball(gloss(body, .25), .105, (-.02, .038, 0), .36, 16, 7, deep=.62)
    p.ball(gloss(belly, .3), .09, (-.02, .028, .022), .3, 14, 6, deep=.6)
    p.plate(gloss(fin, .3), [(.07, 0), (.15, .065), (.125, 0), (.15, -.065)], .018, (0, .035, 0), (-90, 0, 0), .004)
    p.plate(gloss(fin, .3), [(-.05, .05), (.03, .055), (.02, .095), (-.02, .085)], .012, (0, .035, 0), (-90, 0, 0), .003)
    p.ball(WHITE, .015, (-.088, .062, .02), .7, 8, 4)
    p.ball(Look('40375a'), .008, (-.09, .072, .022), .7, 6, 3)


@main
def fish(p):
    whole_fish(p, '5a9fd8', '7a6ad0', 'd3e9f5')


@fish.done
def _(p):
    whole_fish(p, 'd9923f', 'a8622c', 'efc27a')
    for x in (-.05, -.015, .02):
        p.box(Look('7a4424'), (.009, .01, .07), (x, .073 - abs(x + .02) * .12, 0), .002, (0, 25, 0))


@main
def potato(p):
    for x, z, y, turn in ((-.065, .03, .045, 20), (.07, .02, .045, -30), (.0, -.06, .045, 80), (.005, .005, .105, 50)):
        p.ball(Look('b98a52', .8), .062, (x, y, z), .75, 12, 6, (0, turn, 0), .78)
        for a, b, _ in ring_of(3, .035, turn):
            p.ball(Look('7a5434'), .008, (x + a, y + .036, z + b), .5, 6, 3)


@potato.done
def _(p):
    for side in (-1, 1):
        p.ball(Look('a06a38', .8), .088, (side * .05, .05, 0), .62, 14, 7, (0, 0, -side * 16), 1.25)
        p.ball(gloss('f9dc7a', .6), .08, (side * .044, .062, 0), .6, 14, 7, (0, 0, -side * 16), 1.22)
    p.box(gloss('fff0a8', .3), (.05, .028, .05), (0, .118, 0), .008, (0, 25, 6))


@main
def roll(p):
    for i, (colour, x) in enumerate(((LEAF, -.09), ('f08a34', -.045), (LIME, 0), (PINK, .045), ('f08a34', .09))):
        p.rod(gloss(colour, .5), (x, .024 + i % 2 * .006, -.11), (x, .024, .1), .022, .012, around=8, caps='ab')
    for x in (-.06, .06):
        p.leaf(Look(LEAF), .15, .12, (x, .05, -.05), (0, 10, 0), 80, 18, 4)


@roll.done
def _(p):
    for x, z, y, turn in ((-.085, .02, 0, 0), (.0, .045, 0, 0), (.085, .015, 0, 0), (-.04, -.065, 0, 0), (.05, -.07, 0, 0)):
        drum(p, gloss('3f8a4e', .5), .048, .066, (x, y, z), around=12)
        p.sheet(Look('fbf4e6'), disc(.041, 0, 0, 12), (x, y + .067, z), (-90, 0, 0))
        for i, (a, b, _) in enumerate(ring_of(3, .017, x * 900)):
            p.sheet(Look(('f08a34', RED, LIME)[i]), disc(.013, 0, 0, 8), (x + a, y + .068, z + b), (-90, 0, 0))


def elbows(p, colour, count, seed):
    chance = np.random.default_rng(seed)
    for i in range(count):
        r, a = .118 * np.sqrt((i % 18 + .5) / 18) * (1 - i // 18 * .3), i * 2.4
        at = np.array((r * np.sin(a), .018 + i // 18 * .032, r * np.cos(a)))
        t = np.radians(chance.uniform(0, 360))
        one, two = np.array((np.sin(t), .1, np.cos(t))) * .028, np.array((np.sin(t + 1.1), .25, np.cos(t + 1.1))) * .028
        p.rod(gloss(colour, .4), at - one, at, .0135, around=6, caps='a')
        p.rod(gloss(colour, .4), at, at + two, .0135, around=6)


@main
def macaroni(p):
    p.box(gloss(TEAL, .5), (.17, .12, .1), (0, .06, -.04), .008)
    p.sheet(Look('fbf4e6'), disc(.042, 0, 0, 16), (0, .06, .0115))
    p.ring(gloss(SUN, .5), .02, .008, (0, .06, .014), (90, 0, 0), 12, 5)
    elbows(p, 'f3dfa8', 9, 1)


@macaroni.done
def _(p):
    elbows(p, 'f5b93a', 42, 2)


@main
def spaghetti(p):
    for i in range(24):
        a, r = i * 2.4, .0085 * np.sqrt(i)
        p.rod(gloss('f3dfa0', .5), (r * np.sin(a) * 1.9, .045 + r * np.cos(a), -.14), (r * np.sin(a) * 1.9, .045 + r * np.cos(a), .14), .006, around=4, caps='ab')
    p.ring(gloss(CORAL), .046, .012, (0, .044, 0), (90, 0, 0), 14, 6)


@spaghetti.done
def _(p):
    for i in range(15):
        r = .118 - .0065 * i
        p.ring(gloss('f6cf62' if i % 2 else 'efbe4a', .4), r, .0125, (.006 * np.sin(i * 2), .014 + .0085 * i, .006 * np.cos(i * 2)), (5 * np.sin(i * 1.7), 0, 5 * np.cos(i * 2.3)), 18, 5)


def jar(p, juice, lid):
    p.lathe(gloss(juice, .15), [(0, 0), (.075, 0), (.085, .02), (.085, .11), (.06, .14), (.06, .155)], (0, 0, 0), around=16)
    drum(p, gloss(lid, .4), .066, .03, (0, .15, 0))


@main
def cloud(p):
    """Air with taste. Nobody knows how many go into a bottle."""
    jar(p, 'bfe0f7', VIOLET)
    for x, y, r in ((-.02, .07, .026), (.016, .078, .032), (.045, .066, .02)):
        p.ball(WHITE, r, (x, y, .076), 1, 8, 5, deep=.5)


@cloud.done
def _(p):
    for x, y, z, r in ((0, .08, 0, .085), (-.085, .06, .01, .06), (.085, .06, .0, .062), (-.04, .06, .06, .055), (.045, .06, .055, .05), (.02, .135, -.01, .05), (-.045, .115, 0, .05)):
        p.ball(gloss('eef3ff' if y < .1 else 'ffffff', .9), r, (x, y, z), .95, 12, 7)


@main
def jelly(p):
    for x, z, y, colour in ((-.06, .03, 0, PINK), (.06, .035, 0, SUN), (.0, -.055, 0, VIOLET), (.0, .005, .078, CORAL)):
        p.box(gloss(colour, .1), (.085, .076, .085), (x, y + .038, z), .014, (0, x * 300, 0))


@jelly.done
def _(p):
    look = gloss('f0588a', .08)
    p.lathe(look, [(.125, 0), (.13, .02), (.105, .07), (.1, .075)], (0, 0, 0), around=16)
    p.lathe(gloss('f77fa8', .08), [(.1, .075), (.1, .09), (.08, .14), (.05, .155), (0, .155)], (0, 0, 0), around=16)
    for a, b, _ in ring_of(8, .116):
        p.ball(look, .024, (a, .035, b), 1.3, 8, 5)
    p.ball(gloss(RED, .2), .022, (0, .17, 0), 1, 10, 6)


@main
def cake(p):
    p.lathe(gloss(SKY, .3), [(0, 0), (.075, 0), (.13, .095), (.135, .095), (.125, .095), (.118, .075)], (0, 0, 0), around=20)
    p.lathe(gloss(BATTER, .5), [(.12, .078), (.05, .084), (0, .09)], (0, 0, 0), around=18)
    p.ball(gloss(SUN, .3), .03, (-.02, .09, .03), .6, 10, 5)
    p.rod(PALE, (.03, .08, -.02), (.14, .2, -.07), .01, around=6, caps='b')


@cake.done
def _(p):
    for y, colour in ((0, 'e8b46a'), (.048, 'fff3e0'), (.06, 'e8b46a'), (.108, 'fff3e0')):
        drum(p, gloss(colour, .7), .118, .05 if colour == 'e8b46a' else .018, (0, y, 0), around=20, edge=.006)
    p.lathe(gloss('f7a6c0', .35), [(.121, .112), (.124, .135), (.11, .146), (0, .146)], (0, 0, 0), around=20)
    for i, (a, b, _) in enumerate(ring_of(9, .119)):
        p.ball(gloss('f7a6c0', .35), .016, (a, .112 - i % 3 * .012, b), 1.6, 6, 4)
    for a, b, _ in ring_of(5, .07):
        p.ball(gloss(RED, .25), .02, (a, .16, b), 1, 8, 5)


def muffins(p, build):
    for x, z in ((-.07, .035), (.07, .04), (0, -.06)):
        p.lathe(Look('f08a9a', .7), [(.042, 0), (.06, .062)], (x, 0, z), around=12, stripes=[CORAL])
        build(p, x, z)


@main
def muffin(p):
    muffins(p, lambda p, x, z: p.lathe(gloss(BATTER, .5), [(.057, .052), (0, .06)], (x, 0, z), around=12))


@muffin.done
def _(p):
    def dome(p, x, z):
        p.lathe(gloss('c98440', .6), [(.058, .06), (.074, .074), (.066, .1), (.035, .122), (0, .126)], (x, 0, z), around=14)
        for i in range(5):
            p.ball(Look('4a3a78'), .01, (x + .035 * np.sin(i * 2.4), .117 - i % 2 * .012, z + .035 * np.cos(i * 2.4)), .7, 6, 3)
    muffins(p, dome)


# ---------------------------------------------------------------- toppings: a heap of 20 cm

@topping
def salad(p):
    for i in range(9):
        p.leaf(Look((LEAF, '7cc462', '3f8f5a')[i % 3], .6), .1, .075, (.02 * np.sin(i * 2.4), .006, .02 * np.cos(i * 2.4)), (0, i * 40 + i // 5 * 20, 0), 64 - i // 5 * 30, 30, 3)


@topping
def fries(p):
    for i in range(13):
        a, r = i * 2.4, .017 * np.sqrt(i)
        lean = r * .5
        p.box(gloss('f6c544' if i % 2 else 'eeb436', .5), (.017, .12 - .01 * (i % 3), .017), (r * np.sin(a), .058, r * np.cos(a)), .003, (np.degrees(lean) * np.cos(a) * 14, i * 20, -np.degrees(lean) * np.sin(a) * 14))


@topping
def mushrooms(p):
    for i, (x, z) in enumerate(((-.045, .02), (.04, .03), (0, -.045), (.005, .005))):
        y = .04 if i == 3 else 0
        p.rod(CREAM, (x, y, z), (x, y + .04, z), .017, .013, around=8)
        p.lathe(gloss('b97c4a', .4), [(0, .035), (.042, .036), (.038, .058), (.018, .072), (0, .074)], (x, y, z), around=12)


@topping
def tomato(p):
    for i in range(5):
        x, z, y = .042 * np.sin(i * 1.26), .042 * np.cos(i * 1.26), .004 + i * .007
        drum(p, gloss(RED, .25), .048, .016, (x, y, z), (6, 0, 6), 14, .003)
        for a, b, _ in ring_of(4, .024, i * 30):
            p.ball(gloss('f7b08a', .3), .011, (x + a, y + .017, z + b), .3, 6, 3)


@topping
def peppers(p):
    for i in range(7):
        a = i * 2.4
        p.ring(gloss((RED, SUN, LEAF)[i % 3], .25), .036, .011, (.018 * np.sqrt(i) * np.sin(a), .014 + i * .009, .018 * np.sqrt(i) * np.cos(a)), (20 * np.sin(a), 0, 20 * np.cos(a)), 12, 5)


@topping
def tofu(p):
    for i, (x, y, z) in enumerate(((-.045, 0, .03), (.04, 0, .035), (0, 0, -.04), (0, .046, .005))):
        p.box(gloss('f9f0dc', .7), (.052, .046, .052), (x, y + .023, z), .007, (0, i * 33, 0))
        p.box(gloss('d9a45a', .6), (.05, .004, .05), (x, y + .047, z), .001, (0, i * 33, 0))


def sauce(colour, spots):
    def build(p):
        p.lathe(gloss(colour, .15), [(.095, 0), (.1, .01), (.082, .026), (.04, .034), (0, .036)], (0, 0, 0), around=18)
        for i in range(8):
            a = i * 2.4
            p.ball(Look(spots), .009, (.024 * np.sqrt(i + .5) * np.sin(a), .035 - .0015 * i, .024 * np.sqrt(i + .5) * np.cos(a)), .6, 6, 3)
    return build


for name, colour, spots in (('tomatosauce', 'd8432f', '6a2a1c'), ('creamsauce', 'fff0cf', 'e88a80'), ('bluesauce', '4a78e0', 'bcd3ff'), ('greensauce', '6fbf3f', '2f7a3a')):
    TOPPINGS[name] = sauce(colour, spots)


@topping
def chocolate(p):
    chance = np.random.default_rng(4)
    for i in range(22):
        a, r = i * 2.4, .018 * np.sqrt(i)
        p.box(gloss('5a3324' if i % 2 else '7a4a30', .4), (.05, .008, .014), (r * np.sin(a), .012 + .045 * (1 - r / .09) + .004 * (i % 3), r * np.cos(a)), .001, (chance.uniform(-25, 25), chance.uniform(0, 180), chance.uniform(-25, 25)))


@topping
def cream(p):
    for i in range(5):
        p.ring(gloss('fffaf2', .5), .066 - .014 * i, .021 - .001 * i, (0, .02 + .024 * i, 0), around=16, sides=6)
    p.lathe(gloss('fffaf2', .5), [(.022, .12), (0, .165)], (0, 0, 0), around=10)


# ---------------------------------------------------------------- what it comes in

def plate(p):
    p.lathe(CHINA, [(0, 0), (.11, 0), (.19, .022), (.19, .026), (.12, .008), (0, .007)], (0, 0, 0), around=28)
    p.ring(gloss(TEAL, .3), .186, .004, (0, .025, 0), around=28, sides=4)


def glass(p):
    p.lathe(gloss('ffb13b', .1), [(0, 0), (.05, 0), (.068, .17)], (0, 0, 0), around=16)
    p.lathe(gloss('ffd27a', .1), [(.068, .17), (0, .172)], (0, 0, 0), around=16)
    p.lathe(gloss('eaf6ff', .05), [(.068, .17), (.073, .2), (.07, .2), (.066, .17)], (0, 0, 0), around=16)
    for x, z, t in ((-.02, .02, 20), (.025, -.01, 50)):
        p.box(gloss('f2fbff', .05), (.038, .038, .038), (x, .178, z), .007, (18, t, 10))
    p.rod(gloss(CORAL), (-.02, .1, 0), (.065, .3, -.01), .008, around=7)


def bowl(p, heap=None):
    """For toppings: full, or empty."""
    p.lathe(gloss(WHITE.colour, .25), [(0, 0), (.08, 0), (.125, .07), (.13, .07), (.118, .068), (.078, .016), (0, .014)], (0, 0, 0), around=20)
    p.ring(gloss(SKY, .3), .127, .006, (0, .07, 0), around=20, sides=4)
    if heap:
        inner = type(p)('heap')
        heap(inner)
        for (paint, even), (points, normals, colours, triangles) in inner.meshes.items():
            mesh, first = p.meshes.setdefault((paint, even), ([], [], [], [])), 0
            first = sum(map(len, mesh[0]))
            for where, what in zip(mesh, (np.concatenate(points) * 1.12 + (0, .05, 0), np.concatenate(normals), np.concatenate(colours), np.concatenate(triangles) + first)):
                where.append(what)


def tray(p):
    """Raw food lies in it, on ice."""
    p.box(gloss('b9c4d8', .3), (.5, .045, .42), (0, .0225, 0), .014, without='bottom')
    p.sheet(gloss('e4f2fa', .15), rectangle(.45, .37), (0, .0458, 0), (-90, 0, 0))
    for i in range(22):
        x, z = .2 * np.sin(i * 2.4) * np.sqrt((i + 9) / 31), .165 * np.cos(i * 2.4) * np.sqrt((i + 9) / 31)
        p.box(gloss('f4fbff', .1), (.045, .02, .04), (x, .05, z), .006, (i * 7 % 20 - 10, i * 40, i * 11 % 20 - 10), without='bottom')
