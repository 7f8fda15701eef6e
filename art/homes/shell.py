"""Floors, walls with their openings, stairs and railings. A wall runs from x = 0 along +x, and its room lies towards +z."""
from dataclasses import dataclass

from kit import *

THICK, STUMP, STOREY = .14, .28, 2.8   # what stays of a wall that fades; from one floor to the next
STEPS, TREAD, STAIRS_WIDE = 14, .24, 1.1
STAIRS_LONG = STEPS * TREAD


# ---- Floors. A pattern gives (outline, look) for the square round the floor.

def cut_to(shape, outline):
    """What lies within an outline that has no dents."""
    shape, outline = [np.array(q, float) for q in shape], np.array(outline, float)
    for a, b in zip(outline, np.roll(outline, -1, 0)):
        inside = [(b - a)[0] * (q - a)[1] - (b - a)[1] * (q - a)[0] for q in shape]
        kept = []
        for i, q in enumerate(shape):
            if (inside[i] > 0) != (inside[i - 1] > 0):
                kept.append(q + (shape[i - 1] - q) * inside[i] / (inside[i] - inside[i - 1]))
            if inside[i] > 0:
                kept.append(q)
        shape = kept
    return shape


def lay(p, outline, pattern, y=0.):
    for shape, look in pattern:
        shape = cut_to(shape, outline)
        if len(shape) > 2:
            points, up = np.array([(x, y, z) for x, z in shape]), np.tile((0., 1, 0), (len(shape), 1))
            p.add(look, points, up, outward(points, up, [(0, i, i + 1) for i in range(1, len(shape) - 1)]))


def floor(p, outline, joints, pattern, thick=.2):
    prism(p, plain(joints), outline, -thick, -.003)
    lay(p, outline, pattern)


def wood(tones):
    return [Look(tone, .45, grain=1, even=True) for tone in tones]


def planks(tones, wide=.22, long=1.8, reach=9):
    rng, looks = np.random.default_rng(3), wood(tones)
    return [(rectangle(long - .012, wide - .012, x + shift, z), looks[rng.integers(len(looks))])
            for z in np.arange(-reach, reach, wide) for shift in [rng.random() * long] for x in np.arange(-reach - long, reach, long)]


def chevrons(tones, wide=.62, step=.26, reach=7):
    rng, looks = np.random.default_rng(5), wood(tones)
    return [([(x + .005, z + a), (x + wide - .005, z + b), (x + wide - .005, z + b + step - .014), (x + .005, z + a + step - .014)], looks[rng.integers(len(looks))].dark(1 - .05 * (i % 2)))
            for i, x in enumerate(np.arange(-reach, reach, wide)) for a, b in [(0, .45) if i % 2 else (.45, 0)] for z in np.arange(-reach, reach, step)]


def chequers(tones, size=.4, gap=.012, reach=9):
    cells = range(-int(reach / size), int(reach / size) + 1)
    return [(rectangle(size - gap, size - gap, i * size, j * size), plain(tones[(i + j) % len(tones)], .35)) for i in cells for j in cells]


def honeycomb(tones, radius=.42, reach=9):
    rng, n = np.random.default_rng(2), int(reach / radius)
    return [(disc(radius - .015, i * radius * 1.5, (j + i % 2 / 2) * radius * 3 ** .5, 6), plain(tones[rng.integers(len(tones))], .6)) for i in range(-n, n) for j in range(-n, n)]


def rings(bands, centre=(0, 0)):
    """Bands of (inner radius, outer radius, pieces, looks in turn)."""
    at = lambda r, a: (centre[0] + r * np.cos(a), centre[1] + r * np.sin(a))
    return [([at(inner, a), at(outer, a), at(outer, b), at(inner, b)], looks[i % len(looks)])
            for inner, outer, count, looks in bands for i in range(count) for a, b in [(2 * np.pi * i / count, 2 * np.pi * (i + 1) / count)]]


# ---- Walls.

@dataclass
class Opening:
    x: float
    wide: float
    low: float
    high: float
    shape: str   # square, arch, round, pill; door has its frame in its own model

    def edges(self):
        return self.x - self.wide / 2, self.x + self.wide / 2, self.low, self.high

    def corners(self):
        """For each corner of the box around it, the line that cuts it off."""
        left, right, low, high = self.edges()
        whole = min(self.wide, high - low) / 2
        below, above = dict(arch=(0, whole), round=(whole, whole), pill=(whole * .7, whole * .7)).get(self.shape, (0, 0))
        for i, (x, y, r) in enumerate(((right, high, above), (left, high, above), (left, low, below), (right, low, below))):
            a = np.radians(90 * i + np.linspace(0, 90, 5 if r else 1))
            yield (x, y), [(x - np.sign(x - self.x) * r + r * np.cos(t), y - (r if y == high else -r) + r * np.sin(t)) for t in a]

    def outline(self):
        points = np.array([q for _, line in self.corners() for q in line])
        return points[np.linalg.norm(points - np.roll(points, 1, 0), axis=1) > 1e-5]


def within(box, outline):
    """The part of a convex outline that lies in the box (left, right, low, high)."""
    left, right, low, high = box
    for axis, edge, side in ((0, left, 1), (0, right, -1), (1, low, 1), (1, high, -1)):
        depths, kept = [side * (point[axis] - edge) for point in outline], []
        for i, (point, depth) in enumerate(zip(outline, depths)):
            if (depth > 0) != (depths[i - 1] > 0):
                share = depths[i - 1] / (depths[i - 1] - depth)
                kept.append(tuple(a + share * (b - a) for a, b in zip(outline[i - 1], point)))
            if depth > 0:
                kept.append(point)
        outline = kept
    return outline


class Face:
    """One side of a wall, to paint on. Whatever is painted leaves the openings out."""

    def __init__(self, p, long, openings, is_outside=False, high=WALL):
        self.p, self.long, self.openings, self.is_outside, self.high = p, long, openings, is_outside, high

    def print(self, look, outline, layer=0):
        if self.is_outside:
            self.p.sheet(look, [(-x, y) for x, y in outline], (0, 0, -THICK - .003 * layer), BEHIND)
        else:
            self.p.sheet(look, outline, (0, 0, .002 * layer))

    def around_openings(self, left, right, low, high):
        boxes = [(max(left, 0), min(right, self.long), low, min(high, self.high))]
        for a, b, c, d in (o.edges() for o in self.openings):
            boxes = [part for l, r, lo, hi in boxes for part in (
                [(l, r, lo, hi)] if r <= a or l >= b or hi <= c or lo >= d else
                [(l, a, lo, hi), (b, r, lo, hi), (max(l, a), min(r, b), lo, c), (max(l, a), min(r, b), d, hi)])]
        return [(l, r, lo, hi) for l, r, lo, hi in boxes if r - l > 1e-3 and hi - lo > 1e-3]

    def beside_round_windows(self, *box):
        """Triangles of what lies in the box, between round windows and the boxes around them; `around_openings` leaves that out."""
        for opening in self.openings:
            for corner, line in opening.corners():
                for a, b in zip(line, line[1:]):
                    outline = within(box, [corner, a, b])
                    for c, d in zip(outline[1:], outline[2:]):
                        if abs(np.cross(np.subtract(c, outline[0]), np.subtract(d, outline[0]))) > 1e-6:
                            yield [outline[0], c, d]

    def patch(self, look, left, right, low, high, layer=1):
        for l, r, lo, hi in self.around_openings(left, right, low, high):
            self.print(look, [(l, lo), (r, lo), (r, hi), (l, hi)], layer)
        for triangle in self.beside_round_windows(left, right, low, high):
            self.print(look, triangle, layer)

    def fill(self, look):
        self.patch(look, 0, self.long, 0, self.high, 0)

    def band(self, look, low, high, layer=1):
        self.patch(look, 0, self.long, low, high, layer)

    def rail(self, look, y, tall=.05, deep=.02):   # so that it stays behind the panels of a corner
        for l, r, lo, hi in self.around_openings(0, self.long, y - tall / 2, y + tall / 2):
            self.p.box(look, (r - l, hi - lo, deep), ((l + r) / 2, (lo + hi) / 2, -THICK - deep / 2 if self.is_outside else deep / 2), 0, without='' if self.is_outside else 'top')
            if not self.is_outside:
                shaded_ledge(self.p, look, l, r, hi, deep)

    def stripes(self, look, step, wide, low, high, layer=2):
        for x in np.arange(step / 2, self.long, step):
            self.patch(look, x - wide / 2, x + wide / 2, low, high, layer)

    def bricks(self, tones, wide, tall, low=0., high=WALL, share=1., layer=1):
        rng = np.random.default_rng(int(self.long * 10))
        for row, y in enumerate(np.arange(low, high - tall / 2, tall)):
            for x in np.arange(-wide / 2 * (row % 2), self.long, wide):
                if rng.random() < share:
                    self.patch(plain(tones[rng.integers(len(tones))]), x + .01, x + wide - .01, y + .01, y + tall - .01, layer)


def shaded_ledge(p, look, left, right, y, deep, front=None):
    """Takes the light of its wall. In the sun, from which no faded wall protects it, it would be a row of white dashes."""
    points = [(left, y, 0), (right, y, 0), (right, front or y, deep), (left, front or y, deep)]
    up = np.tile((0., 1, 0), (4, 1))
    p.add(look, points, np.tile((0., 0, 1), (4, 1)), outward(np.array(points), up, [(0, 1, 2), (0, 2, 3)]))


@dataclass
class Style:
    """How the walls of a room look. `inside` and `outside` paint a Face; a glass house paints them clear."""
    inside: callable
    outside: callable
    trim: Look
    frames: Look
    stump: Look


def window(p, opening, look):
    line = opening.outline()
    for a, b in zip(line, np.roll(line, -1, 0)):
        way = b - a
        p.box(look, (np.linalg.norm(way) + .035, .075, THICK + .06), (*(a + b) / 2, -THICK / 2), 0, (0, 0, np.degrees(np.arctan2(way[1], way[0]))))
    left, right, low, high = opening.edges()
    if opening.shape in ('square', 'arch'):
        p.box(look, (.04, high - low, .04), (opening.x, (low + high) / 2, -THICK / 2), 0)
        p.box(look, (opening.wide, .04, .036), (opening.x, high - min(opening.wide / 2, .45), -THICK / 2), 0)
        p.box(look, (opening.wide + .2, .045, THICK + .16), (opening.x, low - .05, -THICK / 2), 0)
    p.sheet(Glass('cfeaf7', .1, glow=.5, clear=.22), line, (0, 0, -THICK / 2))


def footprint(left, right, long, mitres, grown=0.):
    """Of a stretch of wall; at the wall's ends it meets its neighbours at an angle."""
    first, last = mitres[0] * (left == 0), mitres[1] * (right == long)
    return [(left + grown * first, grown), (right - grown * last, grown), (right + (THICK + grown) * last, -THICK - grown), (left - (THICK + grown) * first, -THICK - grown)]


def wall(p, long, openings, mitres, style):
    inside = Face(p, long, openings)
    style.inside(inside)
    style.outside(Face(p, long, openings, True))
    for left, right, _, _ in inside.around_openings(0, long, STUMP, STUMP + .01):
        shaded_ledge(p, style.trim, left, right, STUMP + .02, .029, STUMP - .001)
    prism(p, style.trim, footprint(0, long, long, mitres, .02), WALL - .05, WALL + .03)
    for x, mitre in ((0, -mitres[0]), (long, mitres[1])):
        inwards = .05 if x == 0 else -.05
        inside.patch(style.trim, min(x, x + inwards), max(x, x + inwards), STUMP, WALL - .05, 4)
        prism(p, style.trim, [(x, -.001), (x + inwards, -.001), (x + inwards, -THICK - .012), (x + (THICK + .012) * mitre, -THICK - .012)], STUMP, WALL - .05)
    for opening in openings:
        if opening.shape != 'door':
            window(p, opening, style.frames)


def stump(p, long, openings, mitres, style):
    for left, right, _, _ in Face(p, long, [o for o in openings if o.low == 0]).around_openings(0, long, 0, STUMP):
        prism(p, style.stump, footprint(left, right, long, mitres, .018), -.2, STUMP - .03)
        prism(p, style.trim, footprint(left, right, long, mitres, .026), STUMP - .03, STUMP)


def ledge(p, look, left, right, y, deep=.3):
    p.box(look, (right - left, .035, deep), ((left + right) / 2, y - .0175, deep / 2), .008)
    for x in np.linspace(left + .15, right - .15, max(2, int(right - left) + 1)):
        p.plate(look.dark(.85), [(0, 0), (deep * .7, 0), (0, -.14)], .025, (x, y - .035, 0), (0, -90, 0), smooth=False)


def sideboard(p, long, body, ends, deep=.36):
    """Open to both sides, and low enough to look over. Things stand at .06 and at .5."""
    for y in (.045, .485):
        p.box(body, (long, .03, deep), (0, y, 0), .008)
    for x in (-long / 2 + .016, long / 2 - .016):
        block(p, ends, (.028, .47, deep - .01), (x, 0, 0))


def railing(p, long, gaps, posts, rail, pane=None):
    for left, right, _, _ in Face(p, long, gaps).around_openings(0, long, 0, 1):
        p.rod(rail, (left, .8, .04), (right, .8, .04), .032, around=6, caps='ab')
        p.box(posts, (right - left, .22, .05), ((left + right) / 2, -.09, -.012), 0)
        for x in np.linspace(left + .03, right - .03, max(2, int((right - left) / (1.1 if pane else .24)) + 1)):
            p.rod(posts, (x, 0, .04), (x, .8, .04), .025 if pane else .016, around=4, caps='')
        if pane:
            p.box(pane, (right - left, .6, .01), ((left + right) / 2, .42, .04), 0)


def stairs(p, treads, sides, rail):
    """They rise from z = 0 towards -z."""
    rise = STOREY / STEPS
    for i in range(STEPS):
        p.box(treads, (STAIRS_WIDE + .08, .05, TREAD + .04), (0, rise * (i + .65) - .028, -TREAD * (i + .5)), .01)
        block(p, sides, (STAIRS_WIDE, rise - .04, TREAD - .02), (0, rise * (i - .35) - .01, -TREAD * (i + .5) - .01))   # no light gets through
    for x in (-STAIRS_WIDE / 2, STAIRS_WIDE / 2):
        p.plate(sides, [(.1, 0), (.4, 0), (STAIRS_LONG, STOREY - .34), (STAIRS_LONG, STOREY - .1)], .05, (x, 0, 0), (0, 90, 0), smooth=False)
        p.rod(rail, (x, .9, -.1), (x, STOREY + .8, .1 - STAIRS_LONG), .028, around=6, caps='ab')
        for t in np.linspace(0, 1, 8):
            foot = np.array([x, .12 + t * (STOREY - .2), -.1 - t * (STAIRS_LONG - .2)])
            p.rod(sides, foot, foot + (0, .78 + .1 * t, 0), .016, around=4, caps='')


def hatch(p, look):
    """Covers the upper end of the stairs, which reaches through the lower roof."""
    p.plate(look, [(STAIRS_LONG - 1.6, WALL - .1), (STAIRS_LONG + .05, WALL - .1), (STAIRS_LONG + .05, STOREY + 1.1)], STAIRS_WIDE + .2, (0, 0, 0), (0, 90, 0), smooth=False)


def roof(p, outline, bands, eaves=.35):
    """Narrows in bands of (share of its width, height, look); it is only seen on arriving."""
    outline = np.array(outline, float)
    centre = outline.mean(0)
    rim = outline - centre + unit(outline - centre) * eaves
    last = 1, 0
    for share, y, look in bands:
        for i in range(len(rim)):
            q = np.array([(centre[0] + rim[j][0] * s, h, centre[1] + rim[j][1] * s) for j, (s, h) in ((i - 1, last), (i, last), (i, (share, y)), (i - 1, (share, y)))])
            n = unit(np.cross(q[2] - q[0], q[1] - q[0]))
            n = np.tile(n * np.sign(n[1]), (4, 1))
            p.add(look, q, n, outward(q, n, [(0, 1, 2, 3)]))
            if share:
                pipe(p, plain(SNOW), [q[1], q[2], q[3]], .05, 4)
        last = share, y
