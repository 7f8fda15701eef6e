"""Glasses and what hangs on ears and noses: wire and small solids, on the head."""
import face
import numpy as np
from body import LOWER
from details import BADGES, GOLD
from glb import Paint, Part
from hats import on_head
from tailor import outwards, tube

EYE, EAR = (.075, 1.368), (.203, .012, 1.338)
HANGS = .014  # Earrings hang this much closer to the neck than the ear's outside, so that long hair covers them.


def oval(t, power=1., size=(.052, .050)):
    curve = lambda v: np.sign(v) * np.abs(v) ** power
    return np.stack([size[0] * curve(np.cos(t)), size[1] * curve(np.sin(t))], 1)


def sign(name, size):
    """An outline of details.BADGES."""
    return lambda t: np.array(BADGES[name]) * size


# Outlines of the right glass (x, z) seen from the front; outwards is positive.
FRAMES = dict(
    round=oval,
    square=lambda t: oval(t, .55),
    cat=lambda t: oval(t, .8, (.054, .040)) + np.stack([0 * t, np.clip(np.cos(t), 0, 1) ** 2 * np.clip(np.sin(t) + .3, 0, 1) * .026], 1),
    aviator=lambda t: oval(t, .8, (.054, .047)) * np.stack([1 + .12 * np.sin(t), 1 + 0 * t], 1),
    small=lambda t: oval(t, .9, (.034, .030)) - (0, .014),
    heart=sign('heart', (.060, .055)),
    star=sign('star', (.064, .064)),
    visor=lambda t: oval(t, .35, (.074, .030)))


def glasses(body, colour, frame='round', glass=None, wire=.0042, gems=None, gilt=False):
    """glass: the colour of what one can't look through; gems: of stones at the outer corners. gilt: temples, bridge and the upper half of the rims are of gold."""
    around = FRAMES[frame](np.linspace(0, 2 * np.pi, 20, endpoint=False))
    corners = ((0, .0080), (2, .0115), (4, .0080)) if frame == 'star' else ((1, .0085), (3, .0120), (5, .0085))
    made, panes, stones, gold = [], [], [], []
    for side in (-1, 1):
        x, z = side * (EYE[0] + around[:, 0]), EYE[1] + around[:, 1]
        y = face.drop(body.skull, np.array([[side * EYE[0], EYE[1]]]), np.array([.012]))[0][0, 1]
        rim = np.stack([x, y + np.abs(x) * .35 - .030, z], 1)
        made.append(tube(rim, wire, closed=True))
        (gold if gilt else made).append(tube(np.array([(side * .127, y + .018, 1.385), (side * .178, -.06, 1.385), (side * .192, .02, 1.385)]), wire * .95))
        if gems:
            stones += [ball(rim[k] - (0, .004, 0), r) for k, r in corners]
        if gilt:
            gold += [ball(rim[k] - (0, .003, 0), r * .80) for k, r in corners[1:2]]
            if len(rim) == 20:  # the upper half, from corner to corner
                gold.append(tube(rim[1:10] - (0, .003, 0), wire * 1.25))
        if glass:
            n, i = len(rim), np.arange(len(rim))
            f = np.stack([0 * i + n, (i + 1) % n, i], 1)
            is_mirrored = np.cross(rim, np.roll(rim, -1, 0)).sum(0)[1] > 0
            panes.append((np.concatenate([rim, [rim.mean(0)]]), f if is_mirrored else f[:, ::-1]))
    y = made[0][0][:, 1].min()
    (gold if gilt else made).append(tube(np.array([(-.024, y, 1.374), (0, y - .004, 1.380), (.024, y, 1.374)]), wire * .9))
    stone = Paint(.1, tint=4, colour=gems, name='nocol gem') if glass else Paint(.1, tint=2, colour=gems, name='gem')  # in the colour of the glass, they would look like gaps in the rim
    return solids(made, Paint(.3, tint=1, colour=colour, name='frame')) + solids(panes, Paint(.12, tint=2, colour=glass, name='glass')) + solids(stones, stone) + solids(gold, GOLD)


def ball(at, r, tall=1.):
    t = np.arange(6) * np.pi / 3
    ring = np.stack([np.cos(t), np.sin(t), 0 * t], 1)
    p = np.concatenate([[(0, 0, 1)], ring * .87 + (0, 0, .5), ring * .87 - (0, 0, .5), [(0, 0, -1)]]) * (r, r, r * tall) + at
    i, j = np.arange(6), (np.arange(6) + 1) % 6
    return p, np.concatenate([np.stack([0 * i, 1 + i, 1 + j], 1), np.stack([1 + i, 7 + i, 7 + j], 1), np.stack([1 + i, 7 + j, 1 + j], 1), np.stack([7 + i, 0 * i + 13, 7 + j], 1)])


def hoop(at, r, wire=.0042):
    t = np.linspace(0, 2 * np.pi, 12, endpoint=False)
    return tube(np.stack([0 * t, np.sin(t) * r, np.cos(t) * r], 1) + at, wire, 4, closed=True)


def flat(at, side, shape, size, thick=.004):
    """A sign that hangs beside the ear and looks ahead; one sees it from behind too."""
    outline = np.array(BADGES[shape]) * size
    n = len(outline)
    i, j = np.arange(n), (np.arange(n) + 1) % n
    p = np.concatenate([np.stack([outline[:, 0], 0 * i + y, outline[:, 1]], 1) for y in (-thick, thick)] + [[(0, -thick, 0), (0, thick, 0)]]) + at
    return p, np.concatenate([np.stack([0 * i + 2 * n, i, j], 1), np.stack([0 * i + 2 * n + 1, j + n, i + n], 1), np.stack([i, i + n, j], 1), np.stack([j, i + n, j + n], 1)])


def on_ears(make):
    return lambda: [piece for side in (-1, 1) for piece in make(np.array(EAR) * (side, 1, 1), side)]


JEWELS = dict(
    studs=on_ears(lambda at, side: [ball(at, .0095)]),
    hoops=on_ears(lambda at, side: [hoop(at - (side * HANGS, 0, .028), .021, .0034)]),
    drops=on_ears(lambda at, side: [ball(at, .0065), ball(at - (side * HANGS, 0, .034), .0115, 1.8)]),
    stars=on_ears(lambda at, side: [ball(at, .0055), flat(at - (side * (HANGS + .004), 0, .030), side, 'star', .022)]),
    nose=lambda: [hoop(np.array((.0155, -.186, 1.322)), .0085, .0026)],
    brow=lambda: [ball(np.array((.104, -.148, 1.462)), .0072), ball(np.array((.108, -.146, 1.437)), .0072)])


def jewel(body, kind, colour):
    return solids(JEWELS[kind](), Paint(.22, tint=1, colour=colour, name='metal'))


def solids(pieces, paint):
    return [on_head(Part(p - LOWER, outwards(p, f), 'ffffff', paint)) for p, f in pieces]
