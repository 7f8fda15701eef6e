"""Beards: hair on the lower face, open where the mouth speaks."""
import numpy as np
from body import LOWER
from glb import Paint, Part
from hair import cap
from hats import on_head
from meshes import sculpt
from shapes import V, cut, ellipsoid, gradient, join, limb, mirrored, strand

LOW, HIGH = (-.24, -.27, .98), (.24, .12, 1.46)


def jaw(body, p, thick, top=1.306, lips=(.064, .036)):
    """All along the jaw, up to the hair in front of the ears."""
    x, z = p[..., 0], p[..., 2]
    cheek = top + .55 * np.maximum(np.abs(x) - .100, 0)  # rises towards the ears
    hole = (np.sqrt((x / lips[0]) ** 2 + ((z - 1.268) / lips[1]) ** 2) - 1) * min(lips)
    return cut(.010, body.skull(p) - thick, z - cheek, p[..., 1] - .005, -np.where(p[..., 1] < 0, hole, 1))


def whiskers(body, p, reach=.058, up=0., size=.0115):
    """From below the nose to both sides."""
    points = [(.004, 1.309), (reach * .55, 1.305), (reach, 1.290 + up)]
    on = [(x, -.158 + x * x * 6.5, z) for x, z in points]
    return strand(mirrored(p), on, [size, size, size * .25])


def stubble(body, p):
    return jaw(body, p, .0035, 1.318, (.060, .034))


def full(body, p):
    return join(.010, join(.05, jaw(body, p, .016), cut(.03, ellipsoid(p, (0, -.080, 1.205), (.100, .072, .052)), p[..., 2] - 1.236)), whiskers(body, p, .070, -.010))


def goatee(body, p):
    return join(.014, whiskers(body, p, .046, -.004, .009), limb(p, (0, -.140, 1.224), (0, -.142, 1.180), .031, .010))


def moustache(body, p):
    return whiskers(body, p, .060, 0, .0145)


def handlebar(body, p):
    curl = strand(mirrored(p), [(.052, -.145, 1.296), (.076, -.140, 1.297), (.086, -.138, 1.316)], [.008, .0065, .0035])
    return join(.006, whiskers(body, p, .056, .002, .013), curl)


def wizard(body, p):
    """Down to the chest."""
    fall = cut(.03, ellipsoid(p, (0, -.098, 1.175), (.112, .058, .165)), p[..., 2] - 1.232)
    return join(.010, join(.02, jaw(body, p, .020), fall), whiskers(body, p, .074, -.016, .014)) + .0035 * np.sin(p[..., 0] * 190) * (p[..., 2] < 1.26)


def chops(body, p):
    """Only at the sides, widest on the jaw."""
    front = .104 + .55 * np.clip(p[..., 2] - 1.275, 0, 1) + .4 * np.clip(1.275 - p[..., 2], 0, 1)
    return cut(.014, body.skull(p) - .012, p[..., 2] - 1.42, 1.232 - p[..., 2], p[..., 1] + .024, front - np.abs(p[..., 0]))


BEARDS = {f.__name__: f for f in (stubble, full, goatee, moustache, handlebar, wizard, chops)}


def beard(body, kind, colour, triangles=360):
    field = lambda p: BEARDS[kind](body, p)
    p, f, _ = sculpt(field, LOW, HIGH, triangles, .0055, lambda p: body.skull(p) < -.002)
    light = .80 + .2 * np.clip((p[:, 2] - 1.16) / .16, 0, 1)
    return [on_head(Part(p - LOWER, f, light[:, None] * np.ones(3), Paint(.62, tint=1, colour=colour, name='hair'), gradient(field, p, 6e-3)))]
