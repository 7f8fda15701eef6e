"""Hats: fields on top of the head, one for each paint. The hair of whoever wears one is pressed to the head below it
(`hair.under_hat`), so a hat ends no lower than that: see `sits`."""
import numpy as np
from body import LOWER
from glb import Paint, Part
from meshes import sculpt
from shapes import V, cut, ellipsoid, gradient, join, length, limb, mirrored
from skeleton import NAMES

LOW, HIGH = (-.36, -.40, 1.28), (.36, .36, 1.98)


def sits(front, back):
    """A slanted line round the head, at its height on the forehead and on the neck."""
    return lambda p: (front + back) / 2 + (back - front) / .36 * np.clip(p[..., 1], -.3, .3) - p[..., 2]


def dome(p, thick):
    return ellipsoid(p, (0, .02, 1.425), (.183, .180, .178)) - thick


def band(p, line, wide, thick):
    """A strip along the lower edge."""
    return cut(.012, dome(p, thick), line(p), -line(p) - wide)


def brim(p, z, reach, drop=0., curl=0., thick=.008):
    """A flat ring; drop: lower outside; curl: up at the sides."""
    r = length(p[..., :2] - V(0, .02))
    out = np.clip(r - .17, 0, 1)
    high = z - drop * out + curl * np.maximum(np.abs(p[..., 0]) - .16, 0) ** 2
    return cut(.008, np.abs(p[..., 2] - high) * .8 - thick, r - reach, .155 - r)


def post(p, low, high, below, above):
    """Upright, with another radius at each end."""
    q = p - V(0, .02, 0)
    t = np.clip((q[..., 2] - low) / (high - low), 0, 1)
    return cut(.014, (length(q[..., :2]) - below - (above - below) * t) * .95, low - q[..., 2], q[..., 2] - high)


def beanie(p):
    line = sits(1.500, 1.385)
    ribs = .0030 * np.sin(np.arctan2(p[..., 0], p[..., 1] - .02) * 26)
    pom = p - V(0, .03, 1.675)
    bobble = length(pom) - .056 + .005 * np.sin(pom[..., 0] * 130) * np.sin(pom[..., 1] * 130) * np.sin(pom[..., 2] * 130)
    return [(cut(.01, dome(p, .034) + ribs, line(p)), 1, 420), (np.minimum(band(p, line, .050, .043), bobble), 2, 430)]


def beret(p):
    line = sits(1.515, 1.420)
    q = p - V(.030, .045, 1.600)
    tilted = np.stack([q[..., 0] * .97 - q[..., 2] * .24, q[..., 1], q[..., 2] * .97 + q[..., 0] * .24], -1)
    plate = cut(.012, join(.05, ellipsoid(tilted, (0, 0, 0), (.232, .215, .066)), dome(p, .030)), line(p))
    return [(join(.01, plate, limb(p, (.045, .045, 1.655), (.055, .045, 1.692), .010, .007)), 1, 520), (band(p, line, .020, .046), 2, 240)]


def cap(p):
    line = sits(1.515, 1.430)
    q = p - V(0, -.165, 1.515)
    peak = cut(.01, np.abs(q[..., 2] + .25 * q[..., 1] * -1 + 1.6 * q[..., 0] ** 2 + .004) * .8 - .008, length(q[..., :2] / V(.150, .155)) * .15 - .15, -dome(p, .012))
    return [(join(.006, cut(.01, dome(p, .034), line(p)), ellipsoid(p, (0, .02, 1.640), (.016, .016, .012))), 1, 420), (peak, 2, 260)]


def sunhat(p):
    line = sits(1.500, 1.455)
    return [(np.minimum(cut(.01, dome(p, .034), line(p)), brim(p, 1.500, .315, .30)), 1, 640), (band(p, sits(1.520, 1.490), .042, .039), 2, 260)]


def cowboy(p):
    crown = cut(.02, post(p, 1.46, 1.715, .198, .128), -ellipsoid(p, (0, .02, 1.755), (.045, .15, .055)))
    return [(np.minimum(crown, brim(p, 1.500, .325, .12, 5.0)), 1, 680), (post(p, 1.515, 1.550, .200, .194), 2, 200)]


def tophat(p):
    return [(np.minimum(post(p, 1.48, 1.790, .192, .178), brim(p, 1.510, .262, 0, 4.0)), 1, 560), (post(p, 1.525, 1.570, .196, .193), 2, 200)]


def crown(p):
    """Sits on top of the hair."""
    q = p - V(0, .02, 0)
    a, r = np.arctan2(q[..., 0], -q[..., 1]), length(q[..., :2])
    tops = 1.640 + .045 * np.abs(np.cos(a * 3.5)) ** 1.5
    ring = cut(.006, np.abs(r - .148 - .16 * (p[..., 2] - 1.56)) - .011, p[..., 2] - tops, 1.535 - p[..., 2])
    gems = [length(p - V(np.sin(i * 2 * np.pi / 7) * .163, .02 - np.cos(i * 2 * np.pi / 7) * .163, 1.582)) - .017 for i in range(7)]
    return [(ring, 1, 620), (np.minimum.reduce(gems), 2, 240)]


def wizard(p):
    line = sits(1.500, 1.455)
    cone = strand_of(p, [(0, .02, 1.50), (0, .03, 1.66), (.015, .06, 1.80), (.055, .10, 1.90)], [.190, .115, .058, .014])
    return [(np.minimum(cut(.01, cone, line(p)), brim(p, 1.505, .300, .15, 1.5)), 1, 640), (cut(.008, cone - .006, 1.520 - p[..., 2], p[..., 2] - 1.560), 2, 200)]


def strand_of(p, points, radii):
    return join(.05, *[limb(p, a, b, ra, rb) for a, b, ra, rb in zip(points, points[1:], radii, radii[1:])])


def chef(p, taller=0.):
    line = sits(1.510, 1.445)
    folds = .010 * np.sin(np.arctan2(p[..., 0], p[..., 1] - .02) * 9)
    puff = join(.04, ellipsoid(p, (0, .03, 1.715 + taller), (.215, .205, .085)) + folds, post(p, 1.50, 1.68 + taller, .192, .186))
    return [(cut(.01, puff, line(p)), 1, 520), (post(p, 1.490, 1.560, .201, .196), 2, 240)]


def tall_chef(p):
    """Higher than that of other cooks."""
    return chef(p, .085)


def cat(p):
    """A headband with ears."""
    q = mirrored(p)
    hoop = cut(.008, np.abs(dome(p, .020)) - .010, np.abs(p[..., 1] - .012) - .013, 1.40 - p[..., 2])
    ear = cut(.01, limb(q, (.108, .012, 1.580), (.146, .012, 1.695), .056, .006), np.abs(q[..., 1] - .012) - .020)
    inner = cut(.006, limb(q, (.110, .012, 1.590), (.142, .012, 1.680), .034, .004), np.abs(q[..., 1] + .010) - .005)
    return [(join(.01, hoop, ear), 1, 520), (inner, 2, 120)]


def helmet(p):
    line = sits(1.505, 1.350)
    shell = cut(.016, dome(p, .044), line(p))
    stripe = cut(.006, dome(p, .049), line(p) + .03, np.abs(p[..., 0]) - .030)
    return [(shell, 1, 420), (stripe, 2, 220)]


HATS = {f.__name__: f for f in (beanie, beret, cap, sunhat, cowboy, tophat, crown, wizard, chef, tall_chef, cat, helmet)}


def hat(body, kind, colour, trim, rough=.75):
    parts = []
    for i, (_, tint, triangles) in enumerate(HATS[kind](np.zeros((1, 3), np.float32))):
        field = lambda p: HATS[kind](p)[i][0]
        p, f, _ = sculpt(field, LOW, HIGH, triangles, .0075, lambda p: body.skull(p) < .004)
        light = .82 + .18 * np.clip((p[:, 2] - 1.45) / .12, 0, 1)
        parts.append(on_head(Part(p - LOWER, f, light[:, None] * np.ones(3), Paint(rough, tint=tint, colour=(colour, trim)[tint - 1], name='hat'), gradient(field, p, 6e-3))))
    return parts


def on_head(part):
    """Moves with the head alone."""
    part.joints, part.weights = np.zeros((len(part.points), 4), int), np.tile([1., 0, 0, 0], (len(part.points), 1))
    part.joints[:, 0] = NAMES.index('head')
    return part
