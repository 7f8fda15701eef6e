"""From a distance function to a light mesh. Needs Blender for the decimation."""
import bpy
import numpy as np
from shapes import gradient, settle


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
        p, f = keep(p, f, ~hidden(p))
    p, f = lighten(p, f, triangles)
    p = settle(field, p.astype(np.float32), 3)
    return p, f, gradient(field, p, 2e-3)
