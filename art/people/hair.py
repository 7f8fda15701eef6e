"""Hair: a thick cap with grooves that run from the crown, an opening for the face, and locks."""
import numpy as np
from body import LOWER
from glb import Paint, Part
from meshes import sculpt
from skeleton import NAMES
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
    d = cut(.02, cap(body, p, .019), -opening(p, 1.325, (.20, .178), .022), 1.275 - p[..., 2])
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


STYLES = dict(tousled=tousled, bob=bob, short=short, curls=curls, bun=bun, tails=tails, long=long)


def hair(style, body, colour, triangles=820):
    field = lambda p: STYLES[style](body, p)
    hidden = lambda p: body.skull(p) < -.004
    p, f, _ = sculpt(field, (-.36, -.27, 1.02), (.36, .29, 1.76), triangles, .0075, hidden)
    n = gradient(field, p, 7e-3)  # wide, so that locks shine softly
    # Lighter on top, darker in the grooves and at the ends.
    light = .76 + .22 * np.clip((p[:, 2] - 1.25) / .33, 0, 1) - (0 if style == 'curls' else 26) * grooves(p, 19, .0028)
    joints = np.zeros((len(p), 4), int)
    joints[:, 0] = NAMES.index('head')
    return [Part(p - LOWER, f, np.clip(light, .5, 1)[:, None] * np.ones(3), Paint(.58, tint=1, colour=colour, name='hair'), n,
                 joints, np.tile([1., 0, 0, 0], (len(p), 1)))]
