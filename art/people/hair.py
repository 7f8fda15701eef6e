"""Hair: a thick cap with grooves that run from the crown, an opening for the face, and locks."""
import numpy as np
from body import LOWER
from glb import Paint, Part
from meshes import sculpt
from skeleton import NAMES, rise
from shapes import V, cut, ellipsoid, gradient, join, limb, mirrored, settle, strand

CROWN = (.0, .045)


def grooves(p, many, depth):
    """Waves round the crown, fading out at the top."""
    x, y = p[..., 0] - CROWN[0], p[..., 1] - CROWN[1]
    far = np.clip(np.hypot(x, y) / .09, 0, 1)
    a = np.arctan2(x, -y)
    return depth * far * (np.sin(a * many + 4 * p[..., 2]) + .5 * np.sin(a * many * 1.7 + 1))


def opening(p, centre, half, back):
    """The part in front of the face: an oval seen from the front, from y = back on."""
    x, z = p[..., 0], p[..., 2] - centre
    oval = (np.sqrt((x / half[0]) ** 2 + (z / half[1]) ** 2) - 1) * min(half)
    return cut(.03, oval, p[..., 1] - back)


def shell(body, p, thick=.020, face=(1.32, (.20, .178), .022), low=1.275):
    """Hair all over the head, open at the face and cut off at the neck."""
    return cut(.02, cap(body, p, thick), -opening(p, *face), low - p[..., 2])


def cap(body, p, thick=.022):
    return np.minimum(body.skull(p), ellipsoid(p, (0, .02, 1.425), (.181, .178, .176))) - thick


def fringe(body, p, tips, root=(.02, -.10, 1.565), size=.040):
    """Locks that lie on the head, from the parting to points (x, z) on the forehead."""
    points = [(x * .5 + root[0] * .5, -.12, z * .45 + root[2] * .55 + .012) for x, z in tips] + [(x, -.17, z) for x, z in tips] + [root]
    points = settle(lambda q: body.skull(q) - .014, np.array(points, np.float32), 8)
    d = None
    for mid, tip in zip(points, points[len(tips):]):
        lock = strand(p, [points[-1], mid, tip], [size * .62, size * .68, size * .30])
        d = lock if d is None else join(.012, d, lock)
    return d


def bob(body, p):
    d = join(.05, cap(body, p, .026), ellipsoid(p, (0, .026, 1.335), (.212, .176, .150)))
    d = cut(.03, d, 1.225 + .10 * np.clip(p[..., 1], -.1, .1) - p[..., 2])
    d = cut(.02, d, -opening(p, 1.335, (.150, .150), .0))
    return join(.014, d, fringe(body, p, [(-.138, 1.445), (-.088, 1.486), (-.030, 1.500), (.042, 1.498), (.105, 1.480), (.148, 1.430)], (.045, -.08, 1.570))) + grooves(p, 19, .0028)


def short(body, p):
    d = cut(.02, cap(body, p, .022), -opening(p, 1.31, (.235, .185), .030), 1.285 - p[..., 2])
    sides = limb(mirrored(p), (.176, -.012, 1.46), (.180, -.004, 1.385), .022, .009)
    top = fringe(body, p, [(-.145, 1.475), (-.10, 1.50), (-.045, 1.505), (.02, 1.515), (.09, 1.52), (.14, 1.49)], (.075, -.045, 1.560), .040)
    return join(.016, d, sides, top) + grooves(p, 15, .0035)


def curls(body, p):
    d = 9 * np.ones(p.shape[:-1], np.float32)
    golden = np.pi * (3 - 5 ** .5)
    for i in range(75):
        z = 1 - 2 * (i + .5) / 75
        r = np.sqrt(1 - z * z)
        c = V(r * np.cos(i * golden) * .188, .038 + r * np.sin(i * golden) * .178, 1.445 + z * .180)
        if c[1] < -.02 and c[2] < 1.50 - .25 * max(0, abs(c[0]) - .10) or c[2] < 1.30 or abs(c[0]) > .13 and c[1] < .03 and c[2] < 1.43:
            continue
        d = join(.010, d, np.sqrt(((p - c) ** 2).sum(-1)) - .047)
    return join(.01, d, cut(.02, cap(body, p, .015), -opening(p, 1.325, (.22, .180), .02), 1.30 - p[..., 2]))


def bun(body, p):
    d = shell(body, p, .019, (1.325, (.20, .178), .022))
    q = p - V(0, .055, 1.655)
    swirl = .004 * np.sin(3 * np.arctan2(q[..., 0], q[..., 1]) + 60 * q[..., 2])
    knot = ellipsoid(p, (0, .055, 1.655), (.078, .076, .062)) + swirl
    locks = strand(mirrored(p), [(.150, -.080, 1.49), (.181, -.058, 1.40), (.174, -.060, 1.30)], [.020, .014, .005])
    sweep = fringe(body, p, [(-.15, 1.45), (-.10, 1.49), (-.04, 1.51), (.13, 1.46), (.09, 1.495)], (.035, -.07, 1.570), .040)
    return join(.012, join(.014, d, locks, sweep) + grooves(p, 17, .0028), knot)


def tails(body, p):
    q = mirrored(p)
    d = cut(.02, cap(body, p, .020), -opening(p, 1.32, (.19, .175), .02), 1.275 - p[..., 2])
    tail = strand(q, [(.185, .055, 1.46), (.252, .065, 1.45), (.278, .062, 1.34), (.262, .050, 1.20), (.240, .035, 1.115)], [.030, .046, .056, .040, .008])
    bangs = fringe(body, p, [(-.145, 1.440), (-.098, 1.476), (-.035, 1.488), (.035, 1.488), (.098, 1.476), (.145, 1.440)], (0, -.08, 1.572))
    return join(.010, join(.014, d, bangs) + grooves(p, 19, .0028), tail + .003 * np.sin(q[..., 0] * 190 + p[..., 2] * 30))


def long(body, p):
    d = join(.06, cap(body, p, .024), ellipsoid(p, (0, .070, 1.27), (.190, .115, .235)), ellipsoid(p, (0, .030, 1.370), (.217, .165, .150)))
    d = cut(.03, d, 1.065 + .25 * np.abs(p[..., 0]) - p[..., 2], np.where(p[..., 2] < 1.25, .012 - p[..., 1], -.1))
    d = cut(.02, d, -opening(p, 1.335, (.155, .160), .0))
    side = strand(mirrored(p), [(.135, -.085, 1.50), (.176, -.055, 1.39), (.165, -.050, 1.26), (.140, -.060, 1.15)], [.026, .024, .024, .006])
    bangs = fringe(body, p, [(-.14, 1.42), (-.095, 1.45), (-.04, 1.478), (.12, 1.45), (.08, 1.482)], (.035, -.08, 1.572))
    return join(.014, d, side, bangs) + grooves(p, 21, .0026)


def tousled(body, p):
    """Short at the sides, longer and swept to one side on top."""
    d = cut(.02, cap(body, p, .020), -opening(p, 1.31, (.235, .185), .030), 1.30 - p[..., 2])
    swept = [(-.150, 1.490), (-.118, 1.462), (-.070, 1.488), (-.020, 1.502), (.040, 1.515), (.100, 1.512), (.145, 1.490)]
    d = join(.016, d, fringe(body, p, swept, (.085, -.03, 1.58), .060))
    return d + grooves(p, 13, .004)


def pixie(body, p):
    d = shell(body, p, .021, (1.31, (.215, .185), .012), 1.285)
    sides = strand(mirrored(p), [(.160, -.07, 1.49), (.184, -.040, 1.41), (.178, -.052, 1.335)], [.024, .018, .005])
    sweep = fringe(body, p, [(-.152, 1.415), (-.118, 1.432), (-.075, 1.452), (-.025, 1.475), (.035, 1.495), (.10, 1.50)], (.095, -.03, 1.575), .050)
    return join(.014, d, sides, sweep) + grooves(p, 15, .0035)


def ponytail(body, p):
    d = shell(body, p, .019)
    sweep = fringe(body, p, [(-.15, 1.45), (-.105, 1.475), (-.05, 1.50), (.02, 1.515), (.14, 1.47)], (.06, -.06, 1.572), .042)
    locks = strand(mirrored(p), [(.150, -.080, 1.49), (.181, -.058, 1.40), (.174, -.060, 1.31)], [.018, .013, .005])
    tail = strand(p, [(0, .14, 1.575), (0, .235, 1.585), (0, .285, 1.47), (.01, .265, 1.31), (.02, .235, 1.17)], [.028, .052, .062, .050, .008])
    return join(.012, join(.014, d, sweep, locks) + grooves(p, 17, .0028), tail + .004 * np.sin(p[..., 0] * 150 + p[..., 2] * 14))


def braids(body, p):
    q = mirrored(p)
    d = join(.014, shell(body, p, .020), fringe(body, p, [(-.145, 1.44), (-.09, 1.485), (-.03, 1.515), (.03, 1.515), (.09, 1.485), (.145, 1.44)], (0, -.07, 1.575)))
    for i in range(8):  # one over the other
        z = 1.335 - .037 * i
        d = join(.006, d, ellipsoid(q, (.186 - .004 * i + .007 * (-1) ** i, -.010 - .012 * min(i, 4), z), (.034 - .001 * i, .030, .027)))
    return join(.010, d, limb(q, (.156, -.06, 1.050), (.152, -.062, 1.005), .017, .026)) + grooves(p, 17, .0022)


def afro(body, p):
    d = cut(.03, ellipsoid(p, (0, .040, 1.475), (.262, .225, .222)), -opening(p, 1.325, (.186, .176), -.01))
    a, b, c = np.moveaxis(p * 44, -1, 0)
    return d + .0100 * np.sin(a) * np.sin(b) * np.sin(c)


def waves(body, p):
    below = np.clip((1.50 - p[..., 2]) / .15, 0, 1)
    return long(body, p) + below * .009 * np.sin(p[..., 2] * 62 + 3 * np.abs(p[..., 0]))


def spacebuns(body, p):
    q = mirrored(p)
    d = join(.014, shell(body, p), fringe(body, p, [(-.145, 1.44), (-.098, 1.476), (-.035, 1.488), (.035, 1.488), (.098, 1.476), (.145, 1.44)], (0, -.08, 1.572)))
    b = q - V(.128, .030, 1.610)
    knot = ellipsoid(q, (.128, .030, 1.610), (.066, .064, .060)) + .004 * np.sin(3 * np.arctan2(b[..., 0], b[..., 1]) + 70 * b[..., 2])
    return join(.010, d + grooves(p, 19, .0028), knot)


def locs(body, p):
    """Thick ropes all round, some of them over the forehead."""
    d = shell(body, p, .018)
    for i in range(15):
        a = -1.95 + i * 3.90 / 14  # from one temple round the back to the other
        x, y = np.sin(a), np.cos(a)
        low = 1.20 + .035 * (i % 3) - .03 * y
        rope = [(x * .09, .03 + y * .09, 1.600), (x * .186, .025 + y * .175, 1.50), (x * .213, .022 + y * .185, 1.38), (x * .205, .030 + y * .165, low)]
        d = join(.008, d, strand(p, rope, [.026, .031, .029, .020]))
    return join(.012, d, fringe(body, p, [(-.13, 1.455), (-.07, 1.48), (0, 1.50), (.075, 1.49)], (.05, -.07, 1.58), .036))


def straight(body, p):
    """Long, with a fringe as if cut along a ruler."""
    d = join(.05, cap(body, p, .025), ellipsoid(p, (0, .060, 1.30), (.200, .125, .21)), ellipsoid(p, (0, .030, 1.370), (.212, .160, .150)))
    d = cut(.012, d, 1.115 - p[..., 2], np.where(p[..., 2] < 1.25, -.015 - p[..., 1], -.1))
    return cut(.012, d, -box(p, 1.442, .146, .0)) + grooves(p, 25, .0026)


def bowl(body, p):
    d = cut(.012, cap(body, p, .026), 1.385 - .2 * np.clip(p[..., 1], 0, .2) - p[..., 2])
    return join(.01, cut(.012, d, -box(p, 1.452, .160, .015)), shell(body, p, .010, (1.31, (.235, .185), .05), 1.30)) + grooves(p, 25, .0026)


def box(p, top, half, back):
    """An opening for the face with a straight upper edge."""
    return cut(.03, p[..., 2] - top, np.abs(p[..., 0]) - half, p[..., 1] - back)


def quiff(body, p):
    """Short at the sides, a wave on top."""
    d = shell(body, p, .015, (1.31, (.235, .190), .030), 1.295)
    sides = limb(mirrored(p), (.178, -.010, 1.46), (.181, -.002, 1.385), .016, .008)
    wave = ellipsoid(p, (.010, -.095, 1.615), (.125, .080, .052))
    back_ = ellipsoid(p, (0, .010, 1.600), (.128, .125, .038))
    q = p - V(0, -.095, 1.615)
    return join(.016, d, sides, join(.03, wave, back_) + .005 * np.sin(p[..., 0] * 95 + q[..., 2] * 30))


def slick(body, p):
    """Combed straight back."""
    d = shell(body, p, .020, (1.30, (.225, .215), .018), 1.27)
    return join(.03, d, ellipsoid(p, (0, -.035, 1.575), (.135, .115, .045))) + .0034 * np.sin(p[..., 0] * 130) * np.clip((p[..., 2] - 1.35) / .1, 0, 1)


def buzz(body, p):
    return join(.012, shell(body, p, .0085, (1.31, (.225, .200), .030), 1.31), limb(mirrored(p), (.172, -.012, 1.45), (.176, -.006, 1.385), .013, .007))


def spikes(body, p):
    d = shell(body, p, .016, (1.31, (.235, .185), .030), 1.295)
    for x, y, z in ((0, -.15, 1.70), (-.10, -.12, 1.685), (.10, -.12, 1.69), (-.19, -.03, 1.63), (.19, -.03, 1.635), (-.07, 0, 1.735), (.075, .01, 1.735),
                    (0, .13, 1.705), (-.16, .10, 1.64), (.16, .10, 1.64), (0, .235, 1.60), (-.13, .20, 1.54), (.13, .20, 1.54), (0, .245, 1.45)):
        root = V(x, y + .02, z) * V(.50, .50, .35) + V(0, .01, 1.47 * .65)
        d = join(.018, d, limb(p, root, (x, y, z), .058, .006))
    return d


def mohawk(body, p):
    d = buzz(body, p)
    for i in range(8):
        a = -.95 + i * .40  # from the forehead over the top to the neck
        way = V(0, np.sin(a), np.cos(a))
        d = join(.010, d, limb(p, V(0, .02, 1.43) + way * .155, V(0, .03, 1.43) + way * (.285 - .010 * abs(i - 2)), .034, .012))
    return d


def mullet(body, p):
    """Business in front, a party behind."""
    tail = cut(.02, ellipsoid(p, (0, .115, 1.275), (.150, .085, .155)), 1.135 - p[..., 2])
    return join(.03, short(body, p), tail + grooves(p, 21, .004))


def curtains(body, p):
    """Parted in the middle, down to the cheeks."""
    d = shell(body, p, .024, (1.31, (.200, .185), .010), 1.285)
    side = strand(mirrored(p), [(.012, -.105, 1.592), (.078, -.160, 1.535), (.146, -.115, 1.470), (.180, -.065, 1.385)], [.026, .034, .032, .008])
    return join(.014, d, side) + grooves(p, 17, .0032)


def shoulder(body, p):
    """Down to the shoulders, behind the ears."""
    d = shell(body, p, .021, (1.32, (.205, .185), .035), 1.16)
    fall = cut(.02, ellipsoid(p, (0, .060, 1.33), (.196, .130, .20)), 1.150 + .1 * np.abs(p[..., 0]) - p[..., 2], .012 - p[..., 1])
    return join(.02, d, fall, fringe(body, p, [(-.15, 1.475), (-.10, 1.50), (-.04, 1.52), (.10, 1.505), (.145, 1.48)], (.05, -.04, 1.58), .046)) + grooves(p, 17, .0036)


STYLES = {f.__name__: f for f in (bob, short, curls, bun, tails, long, tousled, pixie, ponytail, braids, afro, waves, spacebuns, locs, straight, bowl,
                                  quiff, slick, buzz, spikes, mohawk, mullet, curtains, shoulder)}


def under_hat(body, p):
    """The same points when a hat presses them to the head, from the forehead round to the neck."""
    q = p.astype(np.float32)
    for _ in range(8):
        q = q - gradient(body.skull, q, 4e-3) * np.maximum(body.skull(q) - .014, 0)[:, None]
    edge = 1.438 - .33 * np.clip(p[:, 1], -.18, .18)
    return p + (q - p) * rise(p[:, 2] - edge, -.040, .0)[:, None]


def over_the_back(body, p):
    """Long hair lies on whatever one wears, hoods too."""
    apart = body.trunk(p.astype(np.float32))
    room = .042 * np.clip(1 - apart / .10, 0, 1) * rise(1.22 - p[:, 2], 0, .09) * rise(p[:, 1], .0, .05)
    return p + room[:, None] * (0, 1, 0)


def hair(body, style, colour, triangles=820):
    field = lambda p: STYLES[style](body, p)
    hidden = lambda p: body.skull(p) < -.004
    p, f, _ = sculpt(field, (-.36, -.27, .97), (.36, .38, 1.78), triangles * (1.25 if style == 'locs' else 1), .0080, hidden)
    n = gradient(field, p, 7e-3)  # wide, so that locks shine softly
    # Lighter on top, darker in the grooves and at the ends.
    light = .76 + .22 * np.clip((p[:, 2] - 1.25) / .33, 0, 1) - (0 if style in ('curls', 'afro', 'locs', 'spikes') else 26) * grooves(p, 19, .0028)
    lying = over_the_back(body, p - LOWER)
    joints, weights = np.zeros((len(p), 4), int), np.zeros((len(p), 4))
    joints[:, :2] = NAMES.index('head'), NAMES.index('chest')
    weights[:, 1] = .9 * rise(1.22 - lying[:, 2], 0, .16)  # what hangs down follows the back
    weights[:, 0] = 1 - weights[:, 1]
    joints[weights == 0] = 0
    return [Part(lying, f, np.clip(light, .5, 1)[:, None] * np.ones(3), Paint(.58, tint=1, colour=colour, name='hair'), n,
                 joints, weights, dict(sombrero=under_hat(body, p) - LOWER))]
