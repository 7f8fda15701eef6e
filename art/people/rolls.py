"""Soft rolls along a way, of wool, feathers, fur or ribbon, and round beads."""
import numpy as np
from glb import Paint, Part, smooth, triangles
from tailor import outwards, unit


def even(path, n, closed=False):
    """The same way in n points with equal steps."""
    path = np.concatenate([path, path[:1]]) if closed else path
    far = np.concatenate([[0], np.cumsum(np.linalg.norm(np.diff(path, axis=0), axis=1))])
    at = np.linspace(0, far[-1], n, endpoint=not closed)
    return np.stack([np.interp(at, far, path[:, i]) for i in range(3)], 1)


def roll(path, out, wide, thick, paints, sides=6, closed=False, fluff=1., light=1.):
    """out: the direction off the body, one a point. wide, thick: half of the size, for all or one a point.
    fluff and light: how far each point stands out, and how bright it is, (points, sides). Fluff shines like the smooth roll, so that it looks soft.
    paints: one for all, or one for each piece from point to point."""
    n = len(path)
    along = unit(np.roll(path, -1, 0) - np.roll(path, 1, 0) if closed else np.gradient(path, axis=0))
    out = np.broadcast_to(out, path.shape)
    out = unit(out - along * (out * along).sum(1, keepdims=True))
    turn = (np.arange(sides) + .5) * 2 * np.pi / sides
    wide, thick = (np.broadcast_to(np.reshape(size, (-1, 1)), (n, 1)) for size in (wide, thick))
    from_middle = (np.cos(turn) * wide)[..., None] * np.cross(along, out)[:, None] + (np.sin(turn) * thick)[..., None] * out[:, None]
    plain, p = ((path[:, None] + from_middle * np.reshape(much, (*np.shape(much), 1))).reshape(-1, 3) for much in (1., fluff))
    pieces = n if closed else n - 1
    i, j = np.divmod(np.arange(pieces * sides), sides)
    at = lambda i, j: i % n * sides + j % sides
    f, of = triangles(np.stack([at(i, j), at(i, j + 1), at(i + 1, j + 1), at(i + 1, j)], 1)), np.tile(i, 2)
    if not closed:
        k = np.arange(1, sides - 1)
        ends = np.stack([0 * k, k + 1, k], 1), np.stack([0 * k, k, k + 1], 1) + (n - 1) * sides
        f, of = np.concatenate([f, *ends]), np.concatenate([of, 0 * k, 0 * k + pieces - 1])
    f = outwards(p, f)
    normals, light = smooth(plain, f), np.broadcast_to(light, (n, sides)).reshape(-1, 1) * np.ones(3)
    paints = [paints] * pieces if isinstance(paints, Paint) else paints
    return [Part(p, f[[paints[o] is paint for o in of]], np.clip(light, 0, 1), paint, normals) for paint in dict.fromkeys(paints)]


def uneven(rings, sides, much):
    """Fur and wool: around 1, the same on every run."""
    return 1 + much * np.random.default_rng(3).uniform(-1, 1, (rings, sides))


def shade(sides, inside=.72):
    """The light on a roll: darker towards the body."""
    return inside + (1 - inside) * np.clip(.5 + np.sin((np.arange(sides) + .5) * 2 * np.pi / sides), 0, 1)


def feathers(way, size, paints, many):
    """Three-sided feathers on a roll of this size, one paint after the other. They shine like the roll, so that they look soft."""
    chance, k = np.random.default_rng(3), np.arange(many)
    place = np.linspace(0, len(way) - 1, many)
    at = lambda values: np.stack([np.interp(place, np.arange(len(way)), v) for v in np.reshape(values, (len(way), -1)).T], 1)
    along, r = unit(at(np.gradient(way, axis=0))), at(size)
    a = unit(np.cross(along, (0, 0, 1)) + np.cross(along, (0, 1, 0)) * .2)
    b, turn = np.cross(along, a), (k * np.pi * (3 - 5 ** .5))[:, None]
    out = np.cos(turn) * a + np.sin(turn) * b
    side = np.cross(along, out)
    root, tip = at(way) + out * r * .5, at(way) + (out * chance.uniform(1.25, 1.6, (many, 1)) + along * chance.uniform(-.7, .7, (many, 1))) * r
    corners = [root + (np.cos(t) * along + np.sin(t) * side) * r * .62 for t in np.arange(3) * 2 * np.pi / 3]
    p, normals = np.stack([*corners, tip], 1), np.stack([unit(c - at(way)) for c in (*corners, tip)], 1)
    f = np.array([(1, 0, 3), (2, 1, 3), (0, 2, 3)]) + 4 * k[:, None, None]
    light = np.tile([.74, .74, .74, 1], many)[:, None] * np.ones(3)
    return [Part(p.reshape(-1, 3), f[i::len(paints)].reshape(-1, 3), light, paint, normals.reshape(-1, 3)) for i, paint in enumerate(paints)]


def beads(at, sizes, paints, sides=5):
    """Round beads, one paint after the other."""
    t = np.arange(sides) * 2 * np.pi / sides
    ring = np.stack([np.cos(t), np.sin(t), 0 * t], 1) * .89
    shape = np.concatenate([[(0, 0, 1)], ring + (0, 0, .46), ring - (0, 0, .46), [(0, 0, -1)]])
    i, j, low = np.arange(sides) + 1, (np.arange(sides) + 1) % sides + 1, sides
    f = np.concatenate([np.stack(corners, 1) for corners in ((0 * i, i, j), (i, i + low, j + low), (i, j + low, j), (i + low, 0 * i + 2 * low + 1, j + low))])
    sizes = np.broadcast_to(sizes, len(at))
    parts = []
    for k, paint in enumerate(paints):
        mine, size = at[k::len(paints)], sizes[k::len(paints)]
        p = mine[:, None] + shape * size[:, None, None]
        faces = f + np.arange(len(mine))[:, None, None] * len(shape)
        light = np.tile(.86 + .14 * shape[:, 2], len(mine))[:, None] * np.ones(3)
        parts.append(Part(p.reshape(-1, 3), faces.reshape(-1, 3), light, paint, np.tile(unit(shape), (len(mine), 1))))
    return parts
