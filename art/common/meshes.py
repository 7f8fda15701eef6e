"""From a distance function to a light mesh. Needs Blender for the decimation."""
import bpy
import numpy as np
from shapes import gradient, settle


def onto_line(field, value, p, steps=5):
    """Moves points along a surface until value(points) = 0."""
    for _ in range(steps):
        n, g = gradient(field, p), gradient(value, p, 2e-3)
        g = g - n * (g * n).sum(-1, keepdims=True)
        p = p - g * (value(p) / np.maximum((g * g).sum(-1), .2))[:, None]
        p = p - n * field(p)[:, None]
    return p


def surface(field, low, high, step):
    """Surface nets: one vertex in every cell that the surface crosses."""
    axes = [np.arange(l, h + step, step, dtype=np.float32) for l, h in zip(low, high)]
    d = field(np.stack(np.meshgrid(*axes, indexing='ij'), -1))
    inside = d < 0
    n = np.array(d.shape) - 1
    corner = lambda a, c: a[c[0]:c[0] + n[0], c[1]:c[1] + n[1], c[2]:c[2] + n[2]]
    corners = [(i, j, k) for i in (0, 1) for j in (0, 1) for k in (0, 1)]
    count = sum(corner(inside, c).astype(np.int8) for c in corners)
    mixed = (count > 0) & (count < 8)
    index = np.full(mixed.shape, -1)
    index[mixed] = np.arange(mixed.sum())
    total, hits = np.zeros((mixed.sum(), 3)), np.zeros(mixed.sum())
    for a in corners:
        for axis in range(3):
            if a[axis]:
                continue
            b = list(a)
            b[axis] = 1
            da, db = corner(d, a)[mixed], corner(d, b)[mixed]
            cross = (da < 0) != (db < 0)
            at = np.tile(np.array(a, float), (len(da), 1))
            at[:, axis] = da / np.where(cross, da - db, 1)
            total += at * cross[:, None]
            hits += cross
    points = np.array(low) + (np.argwhere(mixed) + total / hits[:, None]) * step
    quads = []
    for x, u, v in ((0, 1, 2), (1, 2, 0), (2, 0, 1)):
        first = np.take(inside, range(n[x]), x)
        change = first != np.take(inside, range(1, n[x] + 1), x)
        e = np.argwhere(change)
        e = e[(e[:, u] > 0) & (e[:, v] > 0) & (e[:, u] < n[u]) & (e[:, v] < n[v])]
        ring = []
        for du, dv in ((1, 1), (0, 1), (0, 0), (1, 0)):
            c = e.copy()
            c[:, u] -= du
            c[:, v] -= dv
            ring.append(index[tuple(c.T)])
        q = np.stack(ring, 1)
        outward = first[tuple(e.T)]
        quads += [q[outward], q[~outward][:, ::-1]]
    return points, np.concatenate(quads)


def untangle(field, points, faces, pinned=(), rounds=6):
    """Smooths the surface where triangles fold over."""
    p = points.copy()
    free = np.ones(len(p), bool)
    free[list(pinned)] = False
    pairs = np.concatenate([faces[:, [0, 1]], faces[:, [1, 2]], faces[:, [2, 0]]])
    for _ in range(rounds):
        out = gradient(field, p[faces].mean(1).astype(np.float32), 2e-3)
        across = np.cross(p[faces[:, 1]] - p[faces[:, 0]], p[faces[:, 2]] - p[faces[:, 0]])
        folded = (across * out).sum(1) < .25 * np.linalg.norm(across, axis=1)
        move = np.zeros(len(p), bool)
        move[faces[folded]] = True
        move &= free
        if not move.any():
            break
        total, count = np.zeros_like(p), np.zeros(len(p))
        for a, b in (pairs.T, pairs.T[::-1]):
            np.add.at(total, a, p[b])
            np.add.at(count, a, 1)
        p[move] = settle(field, (total / np.maximum(count, 1)[:, None])[move].astype(np.float32), 3)
    return p


def main_parts(points, faces, share=.05):
    """Without crumbs: drops what hangs together in less than this share of the faces."""
    group = np.arange(len(points))
    while True:  # every point takes the lowest number around it
        low = group[faces].min(1)
        new = group.copy()
        for i in range(faces.shape[1]):
            np.minimum.at(new, faces[:, i], low)
        if (new == group).all():
            break
        group = new[new]
    of = group[faces[:, 0]]
    size = np.bincount(of, minlength=len(points))
    return keep(points, faces, size[group] > share * len(faces))


def keep(points, faces, wanted):
    """Drops the faces of which no corner is wanted."""
    faces = faces[wanted[faces].any(1)]
    used = np.unique(faces)
    new = np.full(len(points), -1)
    new[used] = np.arange(len(used))
    return points[used], new[faces]


def lighten(points, faces, triangles):
    """Decimate to about this many triangles."""
    mesh = bpy.data.meshes.new('tmp')
    mesh.from_pydata(points.tolist(), [], faces.tolist())
    o = bpy.data.objects.new('tmp', mesh)
    bpy.context.scene.collection.objects.link(o)
    m = o.modifiers.new('less', 'DECIMATE')
    m.ratio = min(1, triangles / ((faces.shape[1] - 2) * len(faces)))
    m.use_collapse_triangulate = True
    less = o.evaluated_get(bpy.context.evaluated_depsgraph_get()).to_mesh()
    p = np.empty(len(less.vertices) * 3)
    less.vertices.foreach_get('co', p)
    f = np.array([list(t.vertices) for t in less.polygons])
    bpy.data.objects.remove(o)
    bpy.data.meshes.remove(mesh)
    return p.reshape(-1, 3), f


def sculpt(field, low, high, triangles, step=.008, hidden=None):
    """Points, triangles and normals of a distance function. hidden(points): what nobody can see."""
    p, f = surface(field, low, high, step)
    if hidden:
        p, f = main_parts(*keep(p, f, ~hidden(p)))
    p, f = lighten(p, f, triangles)
    p = untangle(field, settle(field, p.astype(np.float32), 3), f)
    return p, f, gradient(field, p, 2e-3)


def crossing(value, a, b, at_a, at_b, steps=8):
    """Where value is 0 on the way from a to b, as a share of that way. The value may rise unevenly, but its sign differs at a and b."""
    low, high = np.zeros(len(a)), np.ones(len(a))
    t = at_a / (at_a - at_b)
    for _ in range(steps):
        v = value(a + (b - a) * t[:, None])
        exact = np.abs(v) < 1e-5
        before = v * at_a > 0
        low, high = np.where(before, t, low), np.where(before, high, t)
        t = np.where(exact, t, (low + high) / 2)
    return t


def split(points, faces, value, near=.3, pinned=(), reach=.022):
    """Cuts triangles along value(points) = 0. Points close to the line move onto it, so no slivers stay;
    all but the pinned ones.
    Gives back points, triangles, for each triangle whether it lies on the positive side, and which points are on the line."""
    p, s = points.copy(), value(points)
    free = np.ones(len(p), bool)
    free[list(pinned)] = False
    edges = np.unique(np.sort(np.concatenate([faces[:, [0, 1]], faces[:, [1, 2]], faces[:, [2, 0]]]), 1), axis=0)
    a, b = edges[s[edges[:, 0]] * s[edges[:, 1]] < 0].T
    t = crossing(value, points[a], points[b], s[a], s[b])
    places = {(i, j): x for i, j, x in zip(a.tolist(), b.tolist(), t)}
    for end, other, far in sorted([*zip(a, b, t), *zip(b, a, 1 - t)], key=lambda e: e[2]):
        if far < near and free[end] and s[end] and s[other] and far * np.linalg.norm(points[end] - points[other]) < reach:
            p[end] = points[end] + (points[other] - points[end]) * far
            s[end] = 0
    new, made, out = list(p), {}, []

    def between(i, j):
        key = (min(i, j), max(i, j))
        if key not in made:
            made[key] = len(new)
            new.append(p[key[0]] + (p[key[1]] - p[key[0]]) * places[key])
        return made[key]

    for f in faces.tolist():
        for turn in range(3):
            i, j, k = f[turn:] + f[:turn]
            if s[i] == 0 and s[j] * s[k] < 0:  # from a corner to the far side
                m = between(j, k)
                out += [(i, j, m), (i, m, k)]
                break
            if s[i] * s[j] < 0 and s[i] * s[k] < 0:  # one corner lies alone
                m, n = between(i, j), between(i, k)
                out += [(i, m, n), (m, j, k), (m, k, n)]
                break
        else:
            out.append(f)
    new, out = np.array(new), np.array(out)
    s = np.concatenate([s, np.zeros(len(new) - len(s))])
    beyond = s[out].sum(1)
    flat = beyond == 0
    beyond[flat] = value(new[out[flat]].mean(1))
    return new, out, beyond > 0, s == 0
