"""Beards: hair along the jaw, in locks like the hair on top and of its colour."""
import numpy as np
from body import LOWER
from glb import Paint, Part
from hats import on_head
from meshes import sculpt
from shapes import cut, gradient, join, limb, mirrored, strand

LOW, HIGH = (-.24, -.27, .98), (.24, .12, 1.46)


def jaw(body, p, thick, wide=0.):
    """From the sideburns round the chin; cheeks and mouth stay free. It grows thinner towards its upper edge."""
    x, z = np.abs(p[..., 0]), p[..., 2]
    edge = np.interp(x, (0, .035, .075, .115, .150, .168, .180), (1.243, 1.240, 1.256, 1.278, 1.315, 1.375, 1.440)) + wide
    return cut(.008, body.skull(p) - thick * np.clip((edge - z) / .035 + .35, 0, 1), z - edge, p[..., 1] + .002)


def tufts(p, long, size):
    """Locks that hang from the jaw, longest on the chin."""
    q = mirrored(p)
    roots = [(0, -.128, 1.228, 1), (.042, -.120, 1.232, .85), (.082, -.098, 1.243, .62), (.116, -.066, 1.264, .45), (.143, -.036, 1.298, .34)]
    return join(.010, *[limb(q, (x, y + .012, z), (x * .86, y - .010, z - long * k - .012), size * (.6 + .4 * k), .008) for x, y, z, k in roots])


def whiskers(body, p, reach=.058, up=0., size=.0115):
    """Two locks, parted below the nose."""
    points = [(.010, 1.311), (reach * .50, 1.307), (reach, 1.294 + up)]
    on = [(x, -.160 + x * x * 6.5, z) for x, z in points]
    return strand(mirrored(p), on, [size * .75, size, size * .25])


def stubble(body, p):
    return jaw(body, p, .0060), whiskers(body, p, .042, .004, .0070)


def full(body, p):
    return join(.016, jaw(body, p, .018, .004), tufts(p, .050, .034)), whiskers(body, p, .066, -.006, .013)


def goatee(body, p):
    return limb(p, (0, -.130, 1.232), (0, -.142, 1.185), .028, .008), whiskers(body, p, .050, -.004, .011)


def moustache(body, p):
    return whiskers(body, p, .060, 0, .0145)


def handlebar(body, p):
    curl = strand(mirrored(p), [(.052, -.145, 1.296), (.076, -.140, 1.297), (.086, -.138, 1.316)], [.008, .0065, .0035])
    return join(.006, whiskers(body, p, .056, .002, .013), curl)


def wizard(body, p):
    """Down to the chest."""
    return join(.018, jaw(body, p, .020, .004), tufts(p, .185, .040)), whiskers(body, p, .078, -.018, .015)


def chops(body, p):
    """Only at the sides, widest on the jaw."""
    front = .104 + .55 * np.clip(p[..., 2] - 1.275, 0, 1) + .4 * np.clip(1.275 - p[..., 2], 0, 1)
    return cut(.014, body.skull(p) - .012, p[..., 2] - 1.42, 1.232 - p[..., 2], p[..., 1] + .024, front - np.abs(p[..., 0]))


BEARDS = {f.__name__: f for f in (stubble, full, goatee, moustache, handlebar, wizard, chops)}


def beard(body, kind, colour, triangles=520):
    """A kind gives one field, or two where the moustache doesn't touch the rest."""
    fields = lambda p: np.reshape(BEARDS[kind](body, p), (-1, *p.shape[:-1]))
    parts = []
    for i in range(len(fields(np.zeros((1, 3), np.float32)))):
        field = lambda p: fields(p)[i]
        p, f, _ = sculpt(field, LOW, HIGH, triangles // (1 + 3 * i), .0055, lambda p: body.skull(p) < -.002)
        light = .80 + .14 * np.clip((p[:, 2] - 1.16) / .16, 0, 1) + .06 * np.sin(p[:, 0] * 150)
        parts.append(on_head(Part(p - LOWER, f, light[:, None] * np.ones(3), Paint(.62, tint=1, colour=colour, name='hair'), gradient(field, p, 6e-3))))
    return parts
