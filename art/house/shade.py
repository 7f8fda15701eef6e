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


def light_by_maps(points, normals, corners, cells=150):
    """As light_at, for pieces of thousands of triangles: looks at all of them from 90 sides, as the sun does for shadows."""
    low, high = corners.reshape(-1, 3).min(0), corners.reshape(-1, 3).max(0)
    cell = np.linalg.norm(high - low) / cells
    chance = np.random.default_rng(0)
    ab, ac = corners[:, 1] - corners[:, 0], corners[:, 2] - corners[:, 0]
    count = np.ceil(np.linalg.norm(np.cross(ab, ac), axis=1) / 2 / cell ** 2 * 3).astype(int) + 3
    of = np.repeat(np.arange(len(corners)), count)
    u, v = chance.uniform(size=(2, len(of), 1))
    u, v = np.where(u + v > 1, 1 - u, u), np.where(u + v > 1, 1 - v, v)
    dust = corners[of, 0] + ab[of] * u + ac[of] * v       # points on all surfaces
    start = points + normals * cell * 1.6
    i = np.arange(90) + .5
    y, a = 1 - i / 45, i * 2.39996
    free, whole = np.zeros(len(points)), np.zeros(len(points))
    for way in np.stack([np.sqrt(1 - y * y) * np.cos(a), y, np.sqrt(1 - y * y) * np.sin(a)], 1):
        side = np.cross(way, (0, 1., 0) if abs(way[1]) < .9 else (1., 0, 0))
        side /= np.linalg.norm(side)
        axes = np.stack([side, np.cross(way, side)], 1) / cell
        where = lambda p: np.clip(((p - (low + high) / 2) @ axes + cells * .6).astype(int), 0, int(cells * 1.2) - 1) @ (int(cells * 1.2), 1)
        nearest = np.full(int(cells * 1.2) ** 2, -np.inf)
        np.maximum.at(nearest, where(dust), dust @ way)
        above = nearest[where(start)] - start @ way
        weight = np.maximum(normals @ way, 0)
        free += weight * np.where(above > cell * 1.5, np.minimum(above / REACH, 1) * .5, 1)
        whole += weight
    return DARKEST + (1 - DARKEST) * np.clip(free / np.maximum(whole, 1e-9) * 1.12, 0, 1)


def bake(piece):
    """Shades each part by itself, so it stays right when a door opens."""
    meshes = [[np.concatenate(a) for a in mesh] for mesh in piece.meshes.values()]
    if meshes:
        corners = np.concatenate([p[t] for p, n, c, t in meshes])
        light = light_at if len(corners) < 3000 else light_by_maps
        for (paint, even), (p, n, c, t) in zip(list(piece.meshes), meshes):
            if not even:
                c = c * light(p, n, corners)[:, None]
            piece.meshes[paint, even] = [p], [n], [c], [t]
    for part in piece.parts:
        bake(part)
