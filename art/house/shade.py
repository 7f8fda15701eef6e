"""Darkens the corners of a piece where little light reaches, in its vertex colours."""
import numpy as np

REACH = .28      # metres; the game adds the darkness between pieces itself
DARKEST = .60
RAYS = 64


def directions(count):
    """Evenly over a half ball, more of them near its top."""
    i = np.arange(count) + .5
    r, a = np.sqrt(i / count), i * 2.39996
    return np.stack([r * np.cos(a), r * np.sin(a), np.sqrt(1 - r * r)], 1)


def free(start, ways, corners):
    """How far rays get from one point: 0 not at all, 1 to REACH."""
    a, ab, ac = corners[:, 0], corners[:, 1] - corners[:, 0], corners[:, 2] - corners[:, 0]
    h = np.cross(ways[:, None], ac)
    to = start - a
    q = np.cross(to, ab)
    with np.errstate(divide='ignore', invalid='ignore'):
        part = 1 / (ab * h).sum(-1)
        u, v, t = (to * h).sum(-1) * part, ways @ q.T * part, (ac * q).sum(-1) * part
        good = (u >= 0) & (v >= 0) & (u + v <= 1) & (t > 1e-4)
    return np.minimum(np.where(good, t, REACH).min(1) / REACH, 1)


def light_at(points, normals, corners):
    """0.5 to 1 for each point, by what the same part keeps from it."""
    if not len(points):
        return np.ones(0)
    rays = directions(RAYS)
    helper = np.where(np.abs(normals[:, 1:2]) < .9, (0., 1, 0), (1., 0, 0))
    u = np.cross(helper, normals)
    u /= np.linalg.norm(u, axis=1)[:, None]
    v = np.cross(normals, u)
    ways = rays[:, 0, None] * u[:, None] + rays[:, 1, None] * v[:, None] + rays[:, 2, None] * normals[:, None]
    low, high = corners.min(1), corners.max(1)
    light = np.ones(len(points))
    for i, start in enumerate(points + normals * .004):
        beside = (low < start + REACH).all(1) & (high > start - REACH).all(1)
        above = ((corners[beside] - start) @ normals[i] > 1e-4).any(1)   # what lies behind the surface takes no light
        if above.any():
            light[i] = free(start, ways[i], corners[beside][above]).mean()
    return DARKEST + (1 - DARKEST) * np.clip(light * 1.12, 0, 1)


def bake(piece):
    """Shades each part by itself, so it stays right when a door opens."""
    meshes = [[np.concatenate(a) for a in mesh] for mesh in piece.meshes.values()]
    if meshes:
        corners = np.concatenate([p[t] for p, n, c, t in meshes])
        for (paint, even), (p, n, c, t) in zip(list(piece.meshes), meshes):
            if not even:
                c = c * light_at(p, n, corners)[:, None]
            piece.meshes[paint, even] = [p], [n], [c], [t]
    for part in piece.parts:
        bake(part)
