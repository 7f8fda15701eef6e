"""Masks for a ball. They are worn like glasses, so hair, beard and jewels stay as they are."""
import numpy as np
import rolls
from details import GOLD
from face import drop
from glb import Paint, Part, smooth
from hats import on_head
from jewels import EYE, oval
from rolls import roll
from tailor import tube

# Half an outline (x, z) from the nose's top, over the brow and the temple, back to the nose.
SHAPES = dict(
    plain=[(0, 1.398), (.022, 1.416), (.055, 1.431), (.095, 1.433), (.132, 1.424), (.156, 1.398), (.158, 1.362),
           (.142, 1.328), (.108, 1.308), (.070, 1.306), (.038, 1.318), (.016, 1.340), (0, 1.352)],
    winged=[(0, 1.394), (.020, 1.414), (.052, 1.430), (.092, 1.434), (.130, 1.448), (.163, 1.482), (.162, 1.430),
            (.156, 1.375), (.138, 1.330), (.102, 1.306), (.064, 1.306), (.034, 1.320), (.014, 1.340), (0, 1.350)])


def on_face(body, side, xz, lift):
    """Points of the drawing on the head, and the directions off it. The nose lifts the mask a little."""
    nose = .012 * np.exp(-(xz[:, 0] / .022) ** 2) * np.clip((1.400 - xz[:, 1]) / .05, 0, 1)
    return drop(body.skull, xz * (side, 1), lift + nose)


def fan(root, many, paints):
    """Feathers that spread upwards and outwards, held by a golden bead."""
    t, wide = np.linspace(0, 1, 7), np.array([.003, .014, .021, .024, .022, .015, .003])
    parts = rolls.beads(root[None] - (0, .014, 0), .0145, [GOLD], 7)
    for i in range(many):
        lean, long = np.radians(8 + 26 * i) * (.6 + .5 * t), .175 - .022 * i
        way = root + np.stack([-np.sin(lean) * t * long, -.012 * i - .055 * np.sin(t * 2.2), np.cos(lean) * t * long], 1)
        parts += roll(way, (0, -1, 0), wide, .0035, paints[i % 2], 4, light=.7 + .3 * np.minimum(1, t * 2)[:, None])
    return parts


def mask(body, colour, trim, shape='plain', feathers=0, gems=0, rough=.5):
    """feathers: a fan at one temple. gems: along each brow."""
    main, second = (Paint(rough, tint=tint, colour=c, name='mask') for tint, c in ((1, colour), (2, trim)))
    edge = rolls.even(np.c_[np.array(SHAPES[shape]), np.zeros(len(SHAPES[shape]))], 26)[:, :2]
    around = np.arctan2(edge[:, 1] - EYE[1], edge[:, 0] - EYE[0])
    hole = EYE + oval(around, .95, (.0435, .0490))
    n, parts = len(edge), []
    for side in (-1, 1):
        rows = [on_face(body, side, xz, lift)[0] for xz, lift in ((hole, .003), (hole * .97 + edge * .03, .0095), ((hole + edge) / 2, .0115), (edge, .0095))]
        p, (row, i) = np.concatenate(rows), np.divmod(np.arange(3 * n), n)
        i, j = row * n + i, row * n + (i + 1) % n  # from the nose's lower end to its upper one, too
        f = np.stack([i, j, j + n, i + n], 1)[:, ::side]
        parts.append(Part(p, f, np.repeat([.55, .95, 1, 1], n)[:, None] * np.ones(3), main, smooth(p, f)))
        way, out = on_face(body, side, edge, .0105)
        parts += roll(way, out, .0048, .0045, second, 4)
        temple = on_face(body, side, np.array([(.155, 1.375)]), .004)[0][0]
        parts.append(Part(*tube(np.array([temple, (side * .184, -.06, 1.350), (side * .194, .02, 1.345)]), .0045, 4), 'ffffff', second))
        if gems:
            parts += rolls.beads(on_face(body, side, edge[2:2 + 2 * gems:2] * .93 + hole[2:2 + 2 * gems:2] * .07, .0155)[0], np.linspace(.0085, .0060, gems), [GOLD])
    if feathers:
        parts += fan(on_face(body, -1, np.array([(.140, 1.430)]), .010)[0][0], feathers, (second, main))
    return [on_head(part) for part in parts]
