"""From fields to what a person wears: cloth with trims and rims, and the skin that still shows.

Every piece brings its own skin, so that nothing hidden is ever drawn. The skin is cut at the same seams
(neck, waist, ankle) for all, from one mesh: where two pieces meet, their corners and normals agree."""
from functools import lru_cache

import numpy as np
from body import LOWER
from glb import Paint, Part
from meshes import keep, lighten, onto_line, sculpt, split, surface
from shapes import gradient, settle
from skeleton import strongest, weights

NECK, WAIST, ANKLE = 1.150, .790, .055
SKIN = Paint(.55, tint=1, colour='f7c9a5', name='skin')


def bound(part, body, skirt=False):
    part.joints, part.weights = strongest(weights(part.points, body, skirt))
    return part


@lru_cache
def bare(body):
    """All skin: points, triangles, normals, and the region of each triangle: head, torso, legs, feet."""
    p, f, _ = sculpt(body.skin, (-.46, -.22, -.01), (.46, .21, 1.62), 2000, .0075)
    arm = lambda q: np.abs(q[..., 0]) > .17
    for level in (NECK, WAIST, ANKLE):
        p, f, _, _ = split(p, f, lambda q: np.where(arm(q), 1, q[..., 2] - level))
    middle = p[f].mean(1)
    z = np.where(arm(middle), 1, middle[:, 2])
    region = np.select([z > NECK, z > WAIST, z > ANKLE], ['head', 'torso', 'legs'], 'feet')
    return p, f, gradient(body.skin, p.astype(np.float32), 2e-3), region


def blush(p):
    """A little red on nose, ears and fingers; darker below the chin."""
    q = p + LOWER
    near = lambda c, r: np.exp(-(((np.abs(q) * (1, 0, 1) - c) / r) ** 2).sum(1))
    t = .55 * near((0, 0, 1.332), (.03, 1, .022)) * (q[:, 1] < -.1) + .5 * near((.195, 0, 1.365), (.02, 1, .05)) + .4 * near((.42, 0, .80), (.05, 1, .05))
    under = np.exp(-((p[:, 2] - 1.165) / .035) ** 2) * (np.hypot(p[:, 0], p[:, 1]) < .09)
    return (1 - t[:, None] * (0, .16, .17)) * (1 - under[:, None] * (.14, .22, .22))


def skin(body, region, garments=()):
    """The skin of a region that its garments leave bare, a little darker close to the cloth."""
    p, f, n, regions = bare(body)
    f = f[regions == region]
    q = p.astype(np.float32)
    shade = np.ones(len(p))
    for cloth, edge in garments:
        e, d = edge(q), cloth(q)
        covered = (e < -.022) & (d < -.003)
        f = f[~covered[f].all(1)]
        shade *= 1 - .22 * np.exp(-np.clip(e, 0, 1) / .016) * (d < .02)
    colours = blush(p) * np.stack([shade ** .7, shade, shade], 1)
    return bound(Part(p, f, np.clip(colours, 0, 1), SKIN, n), body)


def garment(body, cloth, edge, box, triangles, paint, trim=None, band=.014, step=.0075, depth=None, shade=None):
    """Cloth with an exact edge, a raised band of another paint along it, and a rim that turns inwards.
    depth: how far in the rim goes (by itself to the skin). shade(points): light on the cloth."""
    p, f = surface(cloth, *box, step)
    p, f = keep(p, f, edge(p.astype(np.float32)) < .02)
    p, f = lighten(p, f, triangles)
    p = settle(cloth, p.astype(np.float32), 3)

    def cut(p, f, level, pinned=()):
        value = lambda q: edge(q.astype(np.float32)) + level
        p, f, beyond, line = split(p, f, value, .48, pinned)
        p[line] = onto_line(cloth, value, p[line].astype(np.float32))
        return p, f, beyond, line

    p, f, beyond, last = cut(p, f, 0)
    f, banded = f[~beyond], np.zeros((~beyond).sum(), bool)
    if trim:
        count = len(p)
        p, f, banded, _ = cut(p, f, band, np.nonzero(last)[0])
        last = np.concatenate([last, np.zeros(len(p) - count, bool)])
    n = gradient(cloth, p.astype(np.float32), 2e-3)
    down = gradient(edge, p.astype(np.float32), 2e-3)
    down = down - n * (down * n).sum(1, keepdims=True)
    down /= np.maximum(np.linalg.norm(down, axis=1), 1e-6)[:, None]
    light = shade(p) if shade else np.ones(len(p))
    tone = lambda v: np.clip(np.asarray(v)[:, None] * np.ones(3), 0, 1)

    made = [Part(p, f[~banded], tone(light), paint, n)]
    lip = p
    if trim:
        e = np.clip(edge(p.astype(np.float32)) / band + 1, 0, 1)[:, None]
        lip = p + n * (.0035 * e)
        made.append(Part(lip, f[banded], tone(light), trim, unit(n + down * (1.6 * e - .8))))
    made.append(rim(body, lip, f, n, down, last, depth, trim or paint))
    return [bound(m, body) for m in made]


def unit(v):
    return v / np.maximum(np.linalg.norm(v, axis=1), 1e-9)[:, None]


def rim(body, p, f, n, down, last, depth, paint):
    """A strip from the edge inwards, to the skin or `depth` deep, dark at its end."""
    edges = np.concatenate([f[:, [0, 1]], f[:, [1, 2]], f[:, [2, 0]]])
    there = {tuple(e) for e in edges.tolist()}
    open_ = np.array([e for e in there if (e[1], e[0]) not in there and last[list(e)].all()])
    in_ = np.clip(body.skin(p.astype(np.float32)) + .004, .004, .03) if depth is None else np.full(len(p), depth)
    inner = p - n * in_[:, None] - down * np.minimum(in_, .012)[:, None]
    count = len(p)
    quads = np.stack([open_[:, 1], open_[:, 0], open_[:, 0] + count, open_[:, 1] + count], 1)
    colours = np.concatenate([np.full((count, 3), .92), np.full((count, 3), .55)])
    return Part(np.concatenate([p, inner]), quads, colours, paint, np.concatenate([unit(down + n * .3), unit(down - n * .4)]))
