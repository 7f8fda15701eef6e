"""From fields to what a person wears: cloth with trims and rims, and the skin that still shows.

Every piece brings its own skin, so that nothing hidden is ever drawn. The skin is cut at the same seams
(neck, waist, ankle) for all, from one mesh: where two pieces meet, their corners and normals agree."""
from functools import lru_cache

import numpy as np
from body import LOWER
from glb import Paint, Part, triangles as in_threes
from meshes import keep, lighten, onto_line, sculpt, split, surface, untangle
from seated import hangs_for, over_the_knees
from shapes import gradient, settle
from skeleton import JOINTS, NAMES, rise, strongest, weights

NECK, WAIST, ANKLE = 1.150, .790, .055
COLLAR = 1.07  # edges above are collars
SKIN = Paint(.55, tint=1, colour='f7c9a5', name='skin')


def bound(part, body, cloth=True, skirt=False, at=None):
    """at: where the joints pull, if not at the points themselves."""
    part.joints, part.weights = strongest(weights(part.points if at is None else at, body, cloth, skirt))
    return part


@lru_cache
def bare(body):
    """All skin: points, triangles, normals, and the region of each triangle: head, torso, legs, feet."""
    p, f, _ = sculpt(body.skin, (-.46, -.22, -.01), (.46, .21, 1.62), 1800, .0075)
    arm = lambda q: (np.abs(q[..., 0]) > .17) & (q[..., 2] < 1.15)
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


def skin(body, region, garments=(), below=9):
    """The skin of a region that its garments leave bare, a little darker close to the cloth.
    Inside a collar it sinks away from the cloth, or a shoulder would come through when an arm reaches forward."""
    p, f, n, regions = bare(body)
    f = f[regions == region]
    if below < 9:
        p, f, beyond, _ = split(p, f, lambda q: q[:, 2] - below)
        f, n = f[~beyond], gradient(body.skin, p.astype(np.float32), 2e-3)
    q = p.astype(np.float32)
    shade, sunk = np.ones(len(p)), np.zeros(len(p))
    for cloth, edge in garments:
        e, d = edge(q), cloth(q)
        covered = (e < np.where(p[:, 2] > COLLAR, -.036, -.022)) & (d < -.003)  # one sees deep into a collar
        f = f[~covered[f].all(1)]
        sunk = np.maximum(sunk, .016 * rise(-e, .004, .028) * (d < 0))
        shade *= 1 - .22 * np.exp(-np.clip(e, 0, 1) / .016) * (d < .02)
    colours = blush(p) * np.stack([shade ** .7, shade, shade], 1)
    return bound(Part(p - n * sunk[:, None], f, np.clip(colours, 0, 1), SKIN, n), body, cloth=False)


def uncut(cloth, edge, box, triangles, step, rims=None, is_open=False):
    """Light cloth that reaches beyond its edge. With few triangles its border may come to lie inside the edge, which would leave a nick there: then it begins with more cloth.
    is_open: it stands open in front, and more cloth would close that."""
    whole = surface(cloth, *box, step)
    far = edge(whole[0].astype(np.float32))
    for more in (.02,) if is_open else (.02, .03, .04, .05, .06):
        p, f = lighten(*keep(*whole, far < more), triangles)
        p = untangle(cloth, settle(cloth, p.astype(np.float32), 3), f)
        border = p[open_edges(f, rims(p) if rims else np.ones(len(p), bool))]
        if edge(np.concatenate([border[:, 0], border.mean(1)]).astype(np.float32)).min() > -.005:
            break
    return p, f


def garment(body, cloth, edge, box, triangles, paint, trim=None, band=.014, step=.0075, pattern=None, shade=None, rims=None, collar=COLLAR, between=None, is_open=False):
    """Cloth with an exact edge, a raised band of another paint along it, and a rim that turns inwards.
    pattern: (lines, areas): where the cloth is cut, and (test, paint) for what gets another paint.
    shade(points): light on the cloth. rims(points): where an edge is ever seen; the others stay plain.
    collar: edges above this height have a lining down to the shoulders.
    between: a line between two edges that are close together. The cloth is cut there first, so that no triangle reaches from edge to edge and both get a whole trim.
    is_open: it stands open in front."""
    p, f = uncut(cloth, edge, box, triangles, step, rims, is_open)
    kept = np.zeros(len(p), bool)

    def cut(line):
        """Cuts along the line and leaves the lines from before as they are."""
        nonlocal p, f, kept
        value = lambda q: line(q.astype(np.float32))
        p, f, beyond, new = split(p, f, value, .48, np.nonzero(kept)[0])
        kept = np.concatenate([kept, np.zeros(len(p) - len(kept), bool)])
        new &= ~kept
        moved = onto_line(cloth, value, p[new].astype(np.float32))
        strays = np.linalg.norm(moved - p[new], axis=1) > .03  # where the line has no clear side, a point flies off
        p[new] = np.where(strays[:, None], p[new], moved)
        kept |= new
        return beyond

    if between:
        cut(between)
    beyond = cut(edge)
    f = f[~beyond]
    last = kept.copy()
    if trim:
        cut(lambda q: np.where(rims(q), edge(q) + band, -1) if rims else edge(q) + band)
    for line in pattern[0] if pattern else ():
        cut(line)
    last = np.concatenate([last, np.zeros(len(p) - len(last), bool)])
    p = untangle(cloth, p, f, np.nonzero(kept)[0])

    q = p.astype(np.float32)
    n, down = gradient(cloth, q, 2e-3), gradient(edge, q, 2e-3)
    down = unit(down - n * (down * n).sum(1, keepdims=True))
    light = np.clip((shade(p) if shade else np.ones(len(p)))[:, None] * np.ones(3), 0, 1)
    middle = p[f].mean(1)
    which = np.zeros(len(f), int)
    paints = [paint, *([a[1] for a in pattern[1]] if pattern else ())]
    for i, (test, _) in enumerate(pattern[1] if pattern else ()):
        which[test(middle)] = i + 1
    banded = edge(middle.astype(np.float32)) > -band if trim else np.zeros(len(f), bool)
    if rims:
        banded &= rims(middle)
        last &= rims(p)
    made = [Part(p, f[(which == i) & ~banded], light, paints[i], n) for i in range(len(paints))]
    lip = p
    if trim:
        e = np.clip(edge(q) / band + 1, 0, 1)[:, None]
        lip = p + n * (.0035 * e)
        made.append(Part(lip, f[banded], light, trim, unit(n + down * (1.6 * e - .8))))
    ends = open_edges(f, last)
    high = (p[ends][..., 2] >= collar).all(1)
    made += [rim(body, lip, ends[~high], n, down, trim or paint), lining(cloth, edge, lip, ends[high], trim or paint)]
    return [bound(m, body) for m in made if len(m.faces)]


def unit(v):
    return v / np.maximum(np.linalg.norm(v, axis=1), 1e-9)[:, None]


def snug(parts, name, skin, gap, amount):
    """Adds a morph that lays everything `gap` from the skin (a distance function), so that something else fits over it.
    gap depends on the place, amount (0 to 1) on the height."""
    for part in parts:
        p = np.asarray(part.points, np.float32)
        much = amount(p[:, 2]) * np.ones(len(p))
        for _ in range(5):
            p = p - gradient(skin, p, 2e-3) * (np.maximum(skin(p) - gap(p), 0) * .9)[:, None]
        part.morphs = {**(part.morphs or {}), name: part.points + (p - part.points) * much[:, None]}
    return parts


def rim(body, p, ends, n, down, paint):
    """A strip from the edge inwards, dark at its end. It ends inside the skin, which sinks a little under cloth."""
    in_ = np.clip(body.skin(p.astype(np.float32)) + .012, .004, .03)
    inner = p - n * in_[:, None] - down * np.minimum(in_, .012)[:, None]
    return strips([p, inner], [n * .3 + down, down - n * .4], ends, (.92, .55), paint)


def lining(cloth, edge, p, ends, paint):
    """The inside of a collar, which one sees down to the shoulders."""
    rows, q = [p], p.astype(np.float32)
    for length in (.010, .025, .030):
        for _ in range(2):
            n, down = gradient(cloth, q, 2e-3), gradient(edge, q, 2e-3)
            q = q - unit(down - n * (down * n).sum(1, keepdims=True)) * length / 2
            q = q - gradient(cloth, q, 2e-3) * (cloth(q) + .012)[:, None]
        rows.append(q)
    return strips(rows, [-gradient(cloth, r.astype(np.float32), 2e-3) for r in rows], ends, (.85, .72, .58, .45), paint)


def open_edges(f, wanted):
    """Where triangles end, between wanted points."""
    there = {tuple(e) for e in np.concatenate([f[:, [0, 1]], f[:, [1, 2]], f[:, [2, 0]]]).tolist()}
    return np.array([e for e in there if (e[1], e[0]) not in there and wanted[list(e)].all()]).reshape(-1, 2)


def strips(rows, normals, edges, light, paint):
    """Quads from row to row along the edges."""
    count, (a, b) = len(rows[0]), edges.T
    quads = [np.stack([b, a, a + count, b + count], 1) + count * i for i in range(len(rows) - 1)]
    return Part(np.concatenate(rows), np.concatenate(quads), np.repeat(light, count)[:, None] * np.ones(3), paint, unit(np.concatenate(normals)))


def on_the_lap(wanted, hanging, body):
    """Where a short skirt must be so that legs raised to sit take it along as if it were `wanted` round them.
    Its joints turn as far as the thighs, but about other places. Seen from the side, y + iz is a number, and so is that turn."""
    place = lambda name: complex(*JOINTS[name][1:])
    thigh = place('thigh')
    about = {'thigh_l': thigh, 'thigh_r': thigh, 'skirt_front': place('skirt_front'), 'skirt_back': place('skirt_back')}
    joints, pulls = strongest(weights(hanging, body, True, True))
    turns = pulls * np.array([n in about for n in NAMES])[joints]
    raised = np.exp(-1j * np.radians(80))
    off = (turns * np.array([thigh - about.get(n, thigh) for n in NAMES])[joints]).sum(1)
    moved = off * (1 - raised) / (1 - (1 - raised) * turns.sum(1))
    return wanted + np.stack([0 * moved.real, moved.real, moved.imag], 1)


COAT = dict(hem=.39, flare=.080, fall=.79, out=.022, close=3)  # how the skirts of all coats hang: wide, and close to the thighs, or knees would come through in a dance


def coat_room(z):
    """How far from the legs a skirt may hang at this height to stay under a coat, and in its line further down."""
    return COAT['out'] - .008 + (COAT['flare'] - .025) * (max(COAT['fall'] - z, 0) / (COAT['fall'] - COAT['hem'])) ** .8


def in_rings(body, t, rows, **cut):
    """Cloth that hangs in rings, and its shapes for who sits or wears a coat. rows: (height, how far out, pleats)"""
    points = lambda flat=1, **how: np.concatenate([drape(body, t, z, pleats=pleats, out=out * np.interp(z, (.36, .44), (max(flat, .5), flat)), **cut, **how) for z, out, pleats in rows])
    lies = points(.12 if cut['hem'] <= .39 else 1, seated=True)  # on the lap, tiers don't stand out
    return points(), dict(sentada=lies, abrigo=points(covered=True))


def drape(body, t, z, hem, flare, fall=.71, pleats=0, out=0, seated=False, covered=False, close=1):
    """Where cloth hangs that lies on the hips down to `fall` and then stands out by `flare`: points at the height z, one for each angle of t (0 is in front).
    seated: where it must be to lie on the legs of who sits; covered: under a coat; close: how closely its sides follow the thighs."""
    way = np.stack([np.sin(t), -np.cos(t), 0 * t], 1)
    high = max(z, .70)  # below the hips the cloth hangs straight down
    r = np.full(len(t), .05)
    for _ in range(30):
        q = (way * r[:, None] + (0, .004, high)).astype(np.float32)
        r = r - .8 * np.minimum(body.trunk(q), body.legs(q))
    drop = np.clip((fall - z) / (fall - hem), 0, 1)
    far = .009 + flare * drop ** .8 + .008 * drop * np.sin(t * pleats) + out
    if covered:
        far = np.minimum(far, coat_room(z) + .12 * out)
    hangs = way * (r + far)[:, None] + (0, .004, z)
    if not seated:
        return hangs
    if hem <= .39:
        ring = way * (r + .009 + min(flare, .020) * drop ** .8 + out)[:, None] + (0, .004, z)
        return hangs_for(over_the_knees(ring, out), *strongest(weights(hangs, body, True, close)))
    r = r + .009 + min(flare, .014) * drop ** .8 + .003 * drop * np.sin(t * pleats) + out
    lies = way * r[:, None]
    thick = np.full(len(t), .05)  # the thigh there, ahead or behind
    for _ in range(30):
        q = np.stack([0 * t + JOINTS['thigh'][0], np.sign(way[:, 1]) * thick, 0 * t + min(z, .64)], 1)
        thick = thick - .8 * body.legs(q.astype(np.float32))
    close = np.minimum(np.abs(lies[:, 1]), thick + .008 + out)
    lies[:, 1] += (np.sign(lies[:, 1]) * close - lies[:, 1]) * np.clip((fall - z) / .05, 0, 1)
    return on_the_lap(lies + (0, .004, z), hangs, body)


def skirt(body, paint, trim, hem=.46, flare=.042, pleats=0, fall=.71, tiers=False, waist=.835, around=26, band=.016):
    """Rings around the hips: close to the body down to `fall`, then wider. .71 fits under every top.
    The morph `sentada` lays it on the legs of who sits."""
    t = np.arange(around) * 2 * np.pi / around
    heights = [waist, (waist + fall) / 2, fall, fall * .6 + hem * .4, fall * .25 + hem * .75, hem + band]

    def tube(rows, paint, light):
        """rows: (height, how far out)"""
        p, shapes = in_rings(body, t, [(*row, pleats) for row in rows], hem=hem, flare=flare, fall=fall)
        f = np.array([(r * around + i, r * around + (i + 1) % around, (r + 1) * around + (i + 1) % around, (r + 1) * around + i)
                      for r in range(len(rows) - 1) for i in range(around)])[:, ::-1]
        c = np.repeat(light, around)[:, None] * np.ones(3)
        return Part(p, f, c, paint, morphs=shapes)

    rows = [(z, 0) for z in heights]
    pieces = [rows[i:i + 2] for i in range(len(rows) - 1)] if tiers else [rows]
    if hem <= .39:  # more rings where the hips bend
        pieces = [sorted({*piece, *((z, 0) for z in (.745, .655) if piece[0][0] > z > piece[-1][0])}, reverse=True) for piece in pieces]
    cloth = [tube(piece, trim if i % 2 else paint, [1] * len(piece)) for i, piece in enumerate(pieces)]
    parts = [*cloth, tube([rows[-1], (hem, .003)], trim, [1, 1]),
             tube([(hem, .003), *[(z, -.006) for z in (hem, heights[-2])]], paint, [.8, .6, .45])]
    return [bound(part, body, skirt=True) for part in parts]


def flounces(body, paint, edge, many=4, waist=.835, fall=.71, hem=.12, base=.030, flare=.11, step=.030, around=30, pleats=10):
    """A skirt of tiers: each begins under the one above it and stands out further, with a light edge."""
    made, t = [], np.arange(around) * 2 * np.pi / around
    heights = np.linspace(fall, hem, many + 1)
    i = np.arange(around)

    def tube_of(rows, light, paint, inside=False):
        """rows: (height, how far out, pleats)"""
        hangs, shapes = in_rings(body, t, [(z, out, pleats * wavy) for z, out, wavy in rows], hem=hem, flare=flare, fall=fall)
        f = np.concatenate([np.stack([r * around + i, r * around + (i + 1) % around, (r + 1) * around + (i + 1) % around, (r + 1) * around + i], 1) for r in range(len(rows) - 1)])
        return bound(Part(hangs, f if inside else f[:, ::-1], np.repeat(light, around)[:, None] * np.ones(3), paint, morphs=shapes), body, skirt=True)

    if waist > fall:
        made.append(tube_of([(waist, 0, False), (fall, 0, False)], (1, 1), paint))
    for tier, (high, low) in enumerate(zip(heights, heights[1:])):
        start = 0 if tier == 0 else base * .2
        made += [tube_of([(high + .030 * (tier > 0), start, False), ((high + low) / 2, base * .75, True), (low + .020, base + step * .5, True)], (.80 if tier else 1, 1, 1), paint),
                 tube_of([(low + .020, base + step * .5, True), (low, base + step * .5 + .003, True)], (1, 1), edge),
                 tube_of([(low, base + step * .5 + .003, True), (low + .03, base * .5, False)], (.7, .5), paint, True)]
    return made


def tube(path, radius, sides=5, closed=False):
    """Wire along points: its corners and triangles."""
    n = len(path)
    ahead = np.roll(path, -1, 0) - np.roll(path, 1, 0) if closed else np.gradient(path, axis=0)
    a = unit(np.cross(ahead, (0, 1, .01)))
    b = unit(np.cross(a, ahead))
    t = np.arange(sides) * 2 * np.pi / sides
    p = path[:, None] + radius * (np.cos(t)[:, None] * a[:, None] + np.sin(t)[:, None] * b[:, None])
    i, j = np.meshgrid(np.arange(n if closed else n - 1), np.arange(sides), indexing='ij')
    at = lambda u, v: ((u % n) * sides + v % sides).ravel()
    return p.reshape(-1, 3), np.stack([at(i, j), at(i, j + 1), at(i + 1, j + 1), at(i + 1, j)], 1)


def outwards(p, f):
    """Closed solids whose triangles look in are turned round."""
    a, b, c = np.moveaxis(p[in_threes(f)] - p.mean(0), 1, 0)
    return f if (a * np.cross(b, c)).sum() >= -1e-9 else f[:, ::-1]
