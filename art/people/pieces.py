"""How each kind of piece is made. A maker gets the body and the numbers from wardrobe.py, and gives back parts."""
import clothes
import face
import numpy as np
import tailor
from body import LOWER
from glb import Paint, Part
from hair import hair as grow
from skeleton import NAMES

LOW, HIGH, FEET = ((-.28, -.24, .0), (.28, .24, .92)), ((-.46, -.2, .60), (.46, .2, 1.24)), ((-.2, -.2, -.01), (.2, .1, .30))
cloth = lambda colour, rough=.8: Paint(rough, tint=1, colour=colour, name='cloth')
second = lambda colour, rough=.8: Paint(rough, tint=2, colour=colour, name='trim')


def on_head(part):
    part.joints, part.weights = np.zeros((len(part.points), 4), int), np.tile([1., 0, 0, 0], (len(part.points), 1))
    part.joints[:, 0] = NAMES.index('head')
    return part


def head(body):
    return [tailor.skin(body, 'head')]


def eyes(body, iris, brows, look={}):
    from dataclasses import replace
    parts = face.parts(face.eyes, body, **look)
    for part in parts:
        part.paint = replace(part.paint, colour={2: iris, 3: brows}.get(part.paint.tint, part.paint.colour))
    return parts


def mouth(body):
    return face.parts(face.mouth, body)


def hair(body, style, colour):
    return grow(style, body, colour)


def top(body, colour, trim, cut={}, stripes=None, badge=None, pocket=False):
    field = clothes.top(body, **cut)
    pattern = None
    if stripes:
        levels = [.790 + .045 * i for i in range(6)]
        pattern = [lambda q, z=z: q[..., 2] - z for z in levels], [(lambda q: (np.searchsorted(levels, q[:, 2]) % 2 == 1), second(stripes))]
    parts = [tailor.skin(body, 'torso', [field]), *tailor.garment(body, *field, HIGH, 440, cloth(colour), second(trim), pattern=pattern)]
    if badge:
        parts.append(tailor.badge(body, field[0], badge, second(trim)))
    if pocket:
        parts += [tailor.pocket(body, field[0], second(trim)), *tailor.strings(body, field[0], Paint(.7, colour='fff4dc', name='nocol strings'))]
    return parts


def trousers(body, colour, trim, cut={}):
    field = clothes.trousers(body, **cut)
    return [tailor.skin(body, 'legs', [field]), *tailor.garment(body, *field, LOW, 360, cloth(colour), second(trim), rims=lambda q: q[..., 2] < .7)]


def skirt(body, colour, trim, hem=.46, **cut):
    return [tailor.skin(body, 'legs', below=hem + .06), *tailor.skirt(body, cloth(colour), second(trim), hem=hem, **cut)]


def shoes(body, colour, trim, cut={}):
    field = clothes.shoes(body, **cut)
    sole = lambda q: q[..., 2] - .024
    return tailor.garment(body, *field, FEET, 300, cloth(colour, .5), second(trim, .6), band=.010, step=.006, pattern=([sole], [(lambda q: sole(q) < 0, second(trim, .6))]))


def glasses(body, colour, square=False):
    t = np.linspace(0, 2 * np.pi, 20, endpoint=False)
    power = .55 if square else 1
    curve = lambda v: np.sign(v) * np.abs(v) ** power
    made = []
    for side in (-1, 1):
        x, z = side * .075 + .052 * curve(np.cos(t)), 1.368 + .050 * curve(np.sin(t))
        y = face.drop(body.skull, np.array([[side * .075, 1.368]]), np.array([.012]))[0][0, 1]
        made.append(tailor.tube(np.stack([x, y + np.abs(x) * .35 - .030, z], 1), .0042, closed=True))
        made.append(tailor.tube(np.array([(side * .127, y + .018, 1.385), (side * .178, -.06, 1.385), (side * .192, .02, 1.385)]), .0040))
    y = made[0][0][:, 1].min()
    made.append(tailor.tube(np.array([(-.024, y, 1.374), (0, y - .004, 1.380), (.024, y, 1.374)]), .0038))
    return [on_head(Part(p - LOWER, f, 'ffffff', Paint(.3, tint=1, colour=colour, name='frame'))) for p, f in made]


MAKERS = dict(head=head, eyes=eyes, mouth=mouth, hair=hair, top=top, trousers=trousers, skirt=skirt, shoes=shoes, glasses=glasses)
