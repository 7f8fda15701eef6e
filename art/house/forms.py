"""The simple forms that everything in the house is made of.

Metres; x to the right, y up, z towards the one who looks at the piece. A form has few triangles:
its normals, not its corners, make an edge look round.
"""
from dataclasses import dataclass, replace

import numpy as np
from colours import srgb
from glb import Paint


@dataclass(frozen=True)
class Look:
    """A colour ('rrggbb', as one sees it) and how the surface takes the light."""
    colour: str
    rough: float = .7
    grain: float = 0   # of wood, 0 to 1; below 0 it runs along z instead of x
    glow: float = 0    # of screens and lamps, 0 to 1
    tint: int = 0      # 1 to 4: a colour that the game can change; `colour` is the usual one
    shade: float = 1   # darkens a part of a tinted surface
    even: bool = False  # takes no darkness from the corners of its piece
    picture: bool = False  # the game puts a picture on it

    def dark(self, shade):
        return replace(self, shade=self.shade * shade)

    def rgb(self):
        """What stands in the vertices, 0 to 1."""
        return np.minimum((np.ones(3) if self.tint else srgb(self.colour)) * self.shade, 1)

    def paint(self):
        glow = '%02x' % round(255 * self.glow ** (1 / 2.2)) * 3 if self.glow else ''
        return Paint(self.rough, glow, self.grain, self.tint, self.colour if self.tint else '', picture=self.picture)


def as_look(colour):
    return Look(colour) if isinstance(colour, str) else colour


def turned(degrees):
    """The matrix that turns round x, then y, then z."""
    x, y, z = np.radians(degrees)
    about_x = np.array([[1, 0, 0], [0, np.cos(x), -np.sin(x)], [0, np.sin(x), np.cos(x)]])
    about_y = np.array([[np.cos(y), 0, np.sin(y)], [0, 1, 0], [-np.sin(y), 0, np.cos(y)]])
    about_z = np.array([[np.cos(z), -np.sin(z), 0], [np.sin(z), np.cos(z), 0], [0, 0, 1]])
    return about_z @ about_y @ about_x


def unit(v):
    return v / np.maximum(np.linalg.norm(v, axis=-1, keepdims=True), 1e-12)


def sides_for(radius):
    return 6 if radius < .018 else 8 if radius < .05 else 12 if radius < .1 else 16 if radius < .2 else 24


SIDES = dict(left=(0, 0), right=(0, 1), bottom=(1, 0), top=(1, 1), back=(2, 0), front=(2, 1))


class Piece:
    """A node of a model: forms, named spots, and further parts that can move by themselves."""

    def __init__(self, name, at=(0, 0, 0), turn=0):
        self.name, self.at, self.turn = name, at, turn  # turn: degrees round the vertical
        self.meshes = {}   # paint and evenness -> lists of positions, normals, colours, triangles
        self.parts = []

    def part(self, name, at=(0, 0, 0), turn=0):
        self.parts.append(Piece(name, at, turn))
        return self.parts[-1]

    def spot(self, name, at, turn=0):
        """An empty node: where a person stands, sits or reaches, and looks along +z."""
        self.part(name, at, turn)
        return self

    def add(self, look, p, n, triangles, at=(0, 0, 0), turn=(0, 0, 0), colour=None):
        """Places a ready form. Everything else ends here."""
        look = as_look(look)
        p, n, triangles = np.asarray(p, float), np.asarray(n, float), np.asarray(triangles, int).reshape(-1, 3)
        corners = p[triangles]
        area = np.linalg.norm(np.cross(corners[:, 1] - corners[:, 0], corners[:, 2] - corners[:, 0]), axis=1)
        triangles = triangles[area > 1e-9]
        used, triangles = np.unique(triangles, return_inverse=True)
        c = np.broadcast_to(look.rgb(), p.shape) if colour is None else colour
        m = turned(turn)
        mesh = self.meshes.setdefault((look.paint(), look.even or look.glow > 0), ([], [], [], []))
        first = sum(map(len, mesh[0]))
        for where, what in zip(mesh, (p[used] @ m.T + at, n[used] @ m.T, np.asarray(c)[used], triangles.reshape(-1, 3) + first)):
            where.append(what)
        return self

    # ---- boxes ----

    def box(self, look, size, at, edge=.008, turn=(0, 0, 0), puff=0, without=''):
        """`at` is the middle. `edge` rounds all edges; `puff` lets the largest sides look like a cushion's.
        `without` names sides that nobody ever sees, as in 'bottom back'."""
        h = np.array(size, float) / 2
        edge = min(edge, h.min() * .999)
        low, high = -h + edge, h - edge
        hidden = [SIDES[s] for s in without.split()]
        for axis, end in hidden:  # the neighbours reach to the very end there
            (high if end else low)[axis] = h[axis] if end else -h[axis]
        if edge < .03 and not puff:
            return self.add(look, *self._chamfered(h, low, high, edge, hidden), at, turn)
        return self.add(look, *self._rounded(h, low, high, edge, hidden, puff), at, turn)

    @staticmethod
    def _chamfered(h, low, high, edge, hidden):
        """One flat cut along each edge: 44 triangles. Its normals run from one side to the next."""
        p, n, index = [], [], {}
        for x in (0, 1):
            for y in (0, 1):
                for z in (0, 1):
                    corner = (x, y, z)
                    core = np.where(corner, high, low)
                    for axis in range(3):
                        index[corner, axis] = len(p)
                        normal = np.zeros(3)
                        normal[axis] = 2 * corner[axis] - 1
                        q = core.copy()
                        q[axis] = normal[axis] * h[axis]
                        p.append(q)
                        n.append(normal)
        faces = []
        for axis in range(3):
            u, v = (axis + 1) % 3, (axis + 2) % 3
            at = lambda a, i, j: tuple({axis: a, u: i, v: j}[k] for k in range(3))
            for end in (0, 1):
                if (axis, end) not in hidden:
                    faces.append([index[at(end, i, j), axis] for i, j in ((0, 0), (1, 0), (1, 1), (0, 1))])
            for i in (0, 1):       # the edges along this axis
                for j in (0, 1):
                    if (u, i) not in hidden and (v, j) not in hidden:
                        faces.append([index[at(0, i, j), u], index[at(1, i, j), u], index[at(1, i, j), v], index[at(0, i, j), v]])
        for corner in {c for c, _ in index}:
            if not any((axis, corner[axis]) in hidden for axis in range(3)):
                faces.append([index[corner, 0], index[corner, 1], index[corner, 2]])
        p, n = np.array(p), np.array(n)
        return p, n, outward(p, n, faces)

    @staticmethod
    def _rounded(h, low, high, edge, hidden, puff):
        """Two cuts along each edge: 108 triangles."""
        p, n, faces = [], [], []
        thin = int(np.argmin(h))
        for axis in range(3):
            u, v = (axis + 1) % 3, (axis + 2) % 3
            for end in (0, 1):
                if (axis, end) in hidden:
                    continue
                first = len(p)
                for i in range(4):
                    for j in range(4):
                        way = np.zeros(3)
                        way[axis], way[u], way[v] = 2 * end - 1, (-1, 0, 0, 1)[i], (-1, 0, 0, 1)[j]
                        core = np.zeros(3)
                        core[axis], core[u], core[v] = (low, high)[end][axis], (low, high)[i > 1][u], (low, high)[j > 1][v]
                        for a, e in hidden:
                            if way[a] == 2 * e - 1:
                                way[a] = 0
                        way = unit(way)
                        normal = way.copy()
                        if puff and axis == thin:
                            normal[u] += puff * (-1 if i < 2 else 1) * (1 if i in (1, 2) else .3)
                            normal[v] += puff * (-1 if j < 2 else 1) * (1 if j in (1, 2) else .3)
                        p.append(core + way * edge)
                        n.append(unit(normal))
                faces += [[first + 4 * i + j, first + 4 * i + j + 4, first + 4 * i + j + 5, first + 4 * i + j + 1] for i in range(3) for j in range(3)]
        p, n = np.array(p), np.array(n)
        return p, n, outward(p, n, faces)

    def hollow(self, look, inner, size, hole, deep, at, edge=0):
        """The open front of a box: a rim as large as `size` round a hole (width, height, how much higher than the
        middle), and the room behind it. Give the box itself `without='front'`; `at` is the middle of its front."""
        (wide, high), (x, y, z) = size, at
        corners = [(-1, -1), (1, -1), (1, 1), (-1, 1)]
        rim, opening = [], []
        for i, (sx, sy) in enumerate(corners):
            for a in np.radians(180 + 90 * i + np.array([0, 45, 90])):
                rim.append((sx * (wide / 2 - edge) + edge * np.cos(a), sy * (high / 2 - edge) + edge * np.sin(a), 0))
                opening.append((sx * hole[0] / 2, sy * hole[1] / 2 + hole[2], 0))
        k = len(rim)
        faces = split([[i, (i + 1) % k, k + (i + 1) % k, k + i] for i in range(k)])
        self.add(look, rim + opening, np.tile((0., 0, 1), (2 * k, 1)), faces, at)
        y, back = y + hole[2], z - deep
        self.sheet(inner, rectangle(hole[0], hole[1]), (x, y, back))
        for side in (-1, 1):
            self.sheet(inner, rectangle(deep, hole[1]), (x + side * hole[0] / 2, y, z - deep / 2), (0, -side * 90, 0))
            self.sheet(inner, rectangle(hole[0], deep), (x, y + side * hole[1] / 2, z - deep / 2), (side * 90, 0, 0))
        return self

    def pillow(self, look, size, at, turn=(0, 0, 0), parts=4, pinch=.10):
        """A cushion with a seam and pointed corners; thin along z."""
        wide, high, thick = np.array(size) / 2
        line = np.sin(np.linspace(-1, 1, parts + 1) * np.pi / 2)
        u, v = (a.ravel() for a in np.meshgrid(line, line, indexing='ij'))
        swell = ((1 - u ** 2) * (1 - v ** 2)) ** .45
        waist = 1 - pinch * (1 - u ** 2) * v ** 2, 1 - pinch * (1 - v ** 2) * u ** 2  # the seam is pulled in between the corners
        p = np.stack([u * wide * waist[1], v * high * waist[0], thick * swell], 1)
        slope = np.stack([u * (.35 + swell * 0) / wide, v * .35 / high, (.30 + swell) / thick * .5], 1)
        k = parts + 1
        faces = [[i * k + j, i * k + k + j, i * k + k + j + 1, i * k + j + 1] for i in range(parts) for j in range(parts)]
        both = np.concatenate([p, p * (1, 1, -1)])
        normals = unit(np.concatenate([slope, slope * (1, 1, -1)]))
        faces += [[a + k * k for a in f] for f in faces]
        return self.add(look, both, normals, outward(both, normals, faces), at, turn)

    # ---- round things ----

    def lathe(self, look, profile, at, turn=(0, 0, 0), around=None, squash=1., stripes=None):
        """Turns (radius, height) points round the vertical; list them from bottom to top for the outside.
        A point that stands twice makes a sharp edge. `squash` flattens along z; `stripes`: a colour for each piece between two points."""
        profile = np.array(profile, float)
        around = around or sides_for(profile[:, 0].max())
        way = np.diff(profile, axis=0)
        out = np.stack([way[:, 1], -way[:, 0]], 1)
        long = np.linalg.norm(out, axis=1, keepdims=True)
        out = np.where(long > 1e-6, out / np.maximum(long, 1e-9), 0)
        none = np.zeros((1, 2))
        normal = unit(np.concatenate([none, out]) + np.concatenate([out, none]))
        a = np.arange(around) * 2 * np.pi / around
        circle = np.stack([np.sin(a), np.zeros(around), np.cos(a)], 1)
        p = profile[:, None, :1] * circle * (1, 1, squash) + profile[:, None, 1:] * (0, 1, 0)
        n = unit(normal[:, None, :1] * circle * (squash, 1, 1) + normal[:, None, 1:] * (0, 1, 0))
        faces = []
        for i in np.flatnonzero(long[:, 0] > 1e-6):
            for j in range(around):
                k = (j + 1) % around
                faces.append([i * around + j, i * around + k, (i + 1) * around + k, (i + 1) * around + j])
        p, n, colour = p.reshape(-1, 3), n.reshape(-1, 3), None
        if stripes:
            rings = np.concatenate([np.arange(i * around, (i + 2) * around) for i in range(len(stripes))])
            faces = [[a + i // around * around for a in face] for i, face in enumerate(faces)]
            p, n, colour = p[rings], n[rings], np.repeat([as_look(c).rgb() for c in stripes], 2 * around, 0)
        return self.add(look, p, n, split(faces), at, turn, colour)

    def rod(self, look, a, b, radius, end=None, around=None, caps='b'):
        """A round bar from a to b, whose radius may change to `end`. `caps` says which ends are closed."""
        a, b = np.array(a, float), np.array(b, float)
        way = b - a
        long = np.linalg.norm(way)
        end = radius if end is None else end
        profile = [(radius, 0), (end, long)]
        if 'a' in caps:
            profile = [(0, 0), (radius, 0)] + profile
        if 'b' in caps:
            profile += [(end, long), (0, long)]
        tilt = np.degrees(np.arccos(np.clip(way[1] / long, -1, 1)))
        return self.lathe(look, profile, a, (tilt, np.degrees(np.arctan2(way[0], way[2])), 0), around)

    def ball(self, look, radius, at, squash=1., around=None, rings=None, turn=(0, 0, 0), deep=1.):
        """`squash` is its height, `deep` its size along z, both in parts of the radius."""
        around = around or sides_for(radius)
        rings = rings or max(3, around // 2)
        t = np.linspace(-np.pi / 2, np.pi / 2, rings + 1)
        return self.lathe(look, np.stack([radius * np.cos(t), radius * squash * np.sin(t)], 1), at, turn, around, deep)

    def ring(self, look, radius, thick, at, turn=(0, 0, 0), around=20, sides=6):
        a, b = np.meshgrid(np.arange(around) * 2 * np.pi / around, np.arange(sides) * 2 * np.pi / sides, indexing='ij')
        n = np.stack([np.cos(b) * np.sin(a), np.sin(b), np.cos(b) * np.cos(a)], -1).reshape(-1, 3)
        middle = np.stack([np.sin(a), np.zeros_like(a), np.cos(a)], -1).reshape(-1, 3) * radius
        step = lambda i, j: i % around * sides + j % sides
        faces = [[step(i, j), step(i + 1, j), step(i + 1, j + 1), step(i, j + 1)] for i in range(around) for j in range(sides)]
        p = middle + n * thick
        return self.add(look, p, n, outward(p, n, faces), at, turn)

    # ---- flat things ----

    def plate(self, look, outline, thick, at, turn=(0, 0, 0), edge=0, smooth=True, back=True):
        """A thick board cut out along an outline of (x, y); its front looks to +z."""
        o = np.array(outline, float)
        if (o[:, 0] * np.roll(o[:, 1], -1) - o[:, 1] * np.roll(o[:, 0], -1)).sum() < 0:
            o = o[::-1]
        k = len(o)
        along = np.roll(o, -1, 0) - o
        out = unit(np.stack([along[:, 1], -along[:, 0]], 1))   # of the piece after each point
        soft = unit(out + np.roll(out, 1, 0))
        zero, up = np.zeros((k, 1)), np.tile((0., 0, 1), (k, 1))
        inner = o - soft * edge
        flat = lambda q, z: np.concatenate([q, np.full((k, 1), z)], 1)
        p, n = [flat(inner, thick / 2)], [up]
        faces = list(ears(inner))
        if thick:
            if smooth:
                rim = np.concatenate([soft, zero], 1)
                p += [flat(o, thick / 2 - edge), flat(o, -thick / 2)]
                n += [rim, rim]
                if edge:
                    faces += split([[i, k + i, k + (i + 1) % k, (i + 1) % k] for i in range(k)])
                faces += split([[k + i, 2 * k + i, 2 * k + (i + 1) % k, k + (i + 1) % k] for i in range(k)])
                count = 3 * k
            else:
                first, second = np.concatenate([out, zero], 1), np.roll(o, -1, 0)
                p += [flat(o, thick / 2), flat(second, thick / 2), flat(o, -thick / 2), flat(second, -thick / 2)]
                n += [first] * 4
                faces += split([[k + i, 3 * k + i, 4 * k + i, 2 * k + i] for i in range(k)])
                count = 5 * k
            if back:
                p.append(flat(o, -thick / 2))
                n.append(-up)
                faces += [[count + a for a in t[::-1]] for t in ears(o)]
        return self.add(look, np.concatenate(p), np.concatenate(n), faces, at, turn)

    def sheet(self, look, outline, at, turn=(0, 0, 0)):
        """A print on a surface: no thickness, one side."""
        return self.plate(look, outline, 0, at, turn)

    def strokes(self, look, lines, at, thick, size=1., turn=(0, 0, 0)):
        """Lines drawn with a broad pen, a sheet for each; for letters and simple drawings."""
        for line in lines:
            line = np.array(line, float) * size
            for a, b in zip(line, line[1:]):
                if np.allclose(a, b):
                    continue
                way = unit(b - a) * thick / 2
                side = np.array([-way[1], way[0]])
                self.sheet(look, [a - way - side, b + way - side, b + way + side, a - way + side], at, turn)
        return self

    def leaf(self, look, long, wide, at, turn, lean=35, droop=45, parts=4):
        """Rises at `lean` degrees from the vertical and bends over by `droop`; thicker in the middle, closed below."""
        s = np.linspace(0, 1, parts + 1)
        width = wide / 2 * np.interp(s, (0, .18, .45, .72, .9, 1), (.10, .34, .88, 1, .62, .0))
        angle = np.radians(lean + droop * s)
        step = np.diff(s, prepend=0) * long
        middle = np.stack([0 * s, np.cumsum(np.cos(angle) * step), np.cumsum(np.sin(angle) * step)], 1)
        up = np.stack([0 * s, np.sin(angle), -np.cos(angle)], 1)
        side = np.array([1., 0, 0])
        rows = [middle - side * width[:, None] + up * width[:, None] * .25, middle, middle + side * width[:, None] + up * width[:, None] * .25]
        normals = [unit(up + side * .45), up, unit(up - side * .45)]
        k = parts + 1
        top = split([[r * k + i, r * k + k + i, r * k + k + i + 1, r * k + i + 1] for r in (0, 1) for i in range(parts)])
        p, n = np.concatenate(rows), np.concatenate(normals)
        top = outward(p, n, top)
        both = np.concatenate([p, p - np.tile(up, (3, 1)) * .002])
        shade = np.array([1.] * k + [.88] * k + [1.] * k)
        look = replace(as_look(look), even=True)   # leaves hide each other too well
        colour = look.rgb() * np.concatenate([shade, shade * .8])[:, None] * np.tile(.62 + .38 * s ** .7, 6)[:, None]
        return self.add(look, both, np.concatenate([n, -n]), np.concatenate([top, top[:, ::-1] + 3 * k]), at, turn, colour)

    def count(self):
        """Triangles, of the further parts too."""
        return sum(len(t) for m in self.meshes.values() for t in m[3]) + sum(p.count() for p in self.parts)


# ---- helpers ----

def split(faces):
    """Quads to triangles."""
    return [t for f in faces for t in ([f] if len(f) == 3 else [[f[0], f[1], f[2]], [f[0], f[2], f[3]]])]


def outward(p, n, faces):
    """Triangles that all show their front where the normals point."""
    t = np.array(split(faces))
    cross = np.cross(p[t[:, 1]] - p[t[:, 0]], p[t[:, 2]] - p[t[:, 0]])
    wrong = (cross * n[t].sum(1)).sum(1) < 0
    t[wrong] = t[wrong][:, ::-1]
    return t


def ears(outline):
    """Cuts a polygon into triangles."""
    o, rest, found = np.asarray(outline, float), list(range(len(outline))), []
    cross = lambda a, b, c: (b[0] - a[0]) * (c[1] - a[1]) - (b[1] - a[1]) * (c[0] - a[0])
    while len(rest) > 3:
        best = None
        for i in range(len(rest)):
            a, b, c = rest[i - 1], rest[i], rest[(i + 1) % len(rest)]
            if cross(o[a], o[b], o[c]) <= 0:
                continue
            if any(cross(o[a], o[b], o[q]) >= 0 and cross(o[b], o[c], o[q]) >= 0 and cross(o[c], o[a], o[q]) >= 0 for q in rest if q not in (a, b, c)):
                continue
            short = np.linalg.norm(o[a] - o[c])  # short cuts give good triangles
            if best is None or short < best[0]:
                best = short, i, (a, b, c)
        if best is None:
            raise ValueError('the outline crosses itself')
        found.append(best[2])
        rest.pop(best[1])
    return found + [tuple(rest)]


def disc(radius, x=0, y=0, around=20, tall=1., start=0):
    a = np.arange(around) * 2 * np.pi / around + np.radians(start)
    return np.stack([x + radius * np.cos(a), y + radius * tall * np.sin(a)], 1)


def rectangle(wide, high, x=0, y=0):
    return [(x - wide / 2, y - high / 2), (x + wide / 2, y - high / 2), (x + wide / 2, y + high / 2), (x - wide / 2, y + high / 2)]


def curve(points, parts=4, closed=True):
    """A smooth line through the points."""
    o = np.array(points, float)
    k, line = len(o), []
    for i in range(k if closed else k - 1):
        a, b, c, d = (o[(i + j) % k] if closed else o[np.clip(i + j, 0, k - 1)] for j in (-1, 0, 1, 2))
        for t in np.arange(parts) / parts:
            line.append(.5 * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t ** 2 + (3 * b - a - 3 * c + d) * t ** 3))
    return np.array(line if closed else line + [o[-1]])
