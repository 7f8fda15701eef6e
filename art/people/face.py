"""Eyes, brows and mouth: flat drawings seen from the front and dropped onto the head.

An expression is the same drawing with other numbers, and becomes a morph. The lids clamp all of an eye, so one
drawing gives every expression. Each of them is a piece of its own, with the same morphs."""
from dataclasses import replace

import numpy as np
from body import LOWER
from colours import srgb
from glb import Paint, Part
from shapes import gradient
from skeleton import NAMES

# The game looks from above, where round heads lift the outer ends of brows: at rest they hang a little.
REST = dict(lid=.06, arc=0, low=0, high=0, brow=.002, tilt=-.0065, curve=.016, wide=.038, open=0, round=0)
EXPRESSIONS = dict(
    blink=dict(lid=1, arc=-.010),
    smile=dict(curve=.023, wide=.050, low=.10, brow=.005),
    laugh=dict(lid=1, arc=.024, curve=.016, wide=.050, open=.038, brow=.009),
    talk=dict(open=.028, wide=.030, curve=.004),
    surprised=dict(lid=0, high=.10, brow=.015, open=.030, wide=.019, curve=-.004, round=1),
    sad=dict(lid=.17, curve=-.013, wide=.030, tilt=-.020, brow=.004),
    angry=dict(lid=.20, low=.08, curve=-.009, wide=.030, tilt=.015, brow=-.008))
EYE, MOUTH, BROW = (.073, 1.372), 1.280, (.076, 1.447)
INK, LASH = '1d1626', '33222b'
PLAIN = Paint(.35, name='nocol')
IRIS = Paint(.35, tint=2, colour='4fc79b', name='iris')
BROWS = Paint(.6, tint=3, colour='8a3a22', name='brows')
LIPS = Paint(.35, tint=1, colour='7c2f38', name='lips')  # the game takes lighter ones on dark skin
CHEEKS = Paint(.55, tint=1, colour='f7c9a5', name='skin cheeks')


def grid(rows, columns, closed):
    """Triangles between rows of points that follow one another."""
    f = []
    for r in range(rows - 1):
        for c in range(columns if closed else columns - 1):
            a, b = r * columns + c, r * columns + (c + 1) % columns
            f += [(a, b, b + columns), (a, b + columns, a + columns)]
    return np.array(f)


def fan(around):
    return np.array([(0, 1 + i, 1 + (i + 1) % around) for i in range(around)])


class Drawing:
    """Layers of flat points (x, z) with their colours and their lift from the skin."""

    def __init__(self):
        self.layers = []

    def add(self, paint, points, faces, colours, lift):
        p = np.asarray(points, float)
        self.layers.append((paint, p, faces, np.broadcast_to(colours, (len(p), 3)), np.broadcast_to(lift, len(p))))


def ring(around, size, at):
    t = np.arange(around) * 2 * np.pi / around
    return np.stack([np.sin(-t) * size[0], np.cos(t) * size[1]], 1) + at


def eyes(size=(.036, .045), lashes=True, iris=1., slant=0., gem=False, **given):
    """iris: its size. slant: how much the outer corners rise. gem: stars instead of shines."""
    e = {**REST, **given}
    d = Drawing()
    wide, tall = size[0], size[1] * (1 + e['high'])

    def lids(u):
        top = tall * np.maximum(1 - np.abs(u / wide) ** 2.5, 0) ** .42
        shut = -.012 + e['arc'] * (1 - (u / wide) ** 2) - .2 * e['arc']
        open_ = e['lid'] < 1
        return np.where(open_, -top * (1 - e['low'] * 2), shut), top + (shut - top) * e['lid']

    def clamped(p, side):
        u = np.clip(p[:, 0], -wide, wide)
        low, high = lids(u)
        return np.stack([side * EYE[0] + u, EYE[1] + u * side * slant + np.clip(p[:, 1], np.minimum(low, high), high)], 1)

    around = 18
    for side in (-1, 1):
        inner = -side * .003
        white, outer, rim, pupil = (ring(around, s, at) for s, at in (
            ((wide, tall), (0, 0)), ((.0322 * iris, .0420 * iris), (inner, .003)), ((.0272 * iris, .0362 * iris), (inner, .002)), ((.0150 * iris, .0205 * iris), (inner, .005))))
        rows = lambda *r: clamped(np.concatenate(r), side)
        up = lambda p, middle, size: np.clip((p[:, 1:] - middle) / size * .5 + .5, 0, 1)
        both = np.concatenate([white, outer])
        t = up(both, .012, .03)
        d.add(PLAIN, rows(white, outer), grid(2, around, True), srgb('fffdf8') * (1 - t) + srgb('cfc8dc') * t, .0012)  # the lid's shadow
        d.add(IRIS, rows(outer, rim), grid(2, around, True), (.40, .42, .50), .0012)
        both = np.concatenate([rim, pupil])
        t = up(both, 0, .030)
        d.add(IRIS, rows(rim, pupil), grid(2, around, True), np.array([1., 1., 1.]) * (1 - t) + np.array([.36, .40, .50]) * t, .0012)
        d.add(PLAIN, rows([(inner, .005)], pupil), fan(around), srgb(INK), .0012)
        # The shines sit on the same side in both eyes, the rest is mirrored.
        for at, size, n in (((inner - .0105, .0185), (.0100, .0120), 12), ((inner + .0110, -.0175), (.0055, .0065), 8)):
            shine = ring(n, np.array(size) * iris, at)
            if gem:
                shine = at + (shine - at) * np.where(np.arange(n) % 3, .55, 1.45)[:, None]
            d.add(PLAIN, rows([at], shine), fan(n), (1, 1, 1), .0026)

        s = np.linspace(-1, 1, 11)
        u = s * (wide + .002)
        _, high = lids(np.clip(u, -wide, wide))
        thick = (.0068 if lashes else .0052) * (1 - .55 * np.abs(s) ** 3)
        flick = np.maximum(s * side, 0) ** 4 * (.008 if lashes else .002) * (1 - .6 * e['lid'])
        line = lambda edge: np.stack([side * EYE[0] + u + flick * side, EYE[1] + u * side * slant + high + flick + edge * thick], 1)
        d.add(PLAIN, np.concatenate([line(-1), line(1)]), grid(2, 11, False), srgb(LASH), .0036)
    return d


def brows(bushy=.0052, long=.031, arch=.007, rise=0., gap=0., taper=.6, **given):
    """arch: how round. rise: outer ends up. gap: how far apart. taper: how thin they end."""
    e = {**REST, **given}
    d = Drawing()
    for side in (-1, 1):
        s = np.linspace(-1, 1, 7)
        inward = -s * side
        z = BROW[1] + e['brow'] - inward * (e['tilt'] + rise) - arch * s ** 2
        half = bushy * (1 - taper * np.maximum(-inward, 0) ** 2)
        line = lambda edge: np.stack([side * (BROW[0] + gap) + s * long, z + edge * half], 1)
        d.add(BROWS, np.concatenate([line(-1), line(1)]), grid(2, 7, False), (1, 1, 1), .0030)
    return d


def mouth(size=1., thick=1., lips_colour='7c2f38', curl=0., skew=0., cat=0., freckles=False, gap_tooth=False, **given):
    """curl: corners up. skew: one corner higher. cat: a dip in the middle of the lips."""
    e = {**REST, **given}
    e['wide'] *= size
    e['curve'] += curl
    d = Drawing()
    for side in (-1, 1):
        at = (side * .108, 1.306)
        p = np.concatenate([[at], ring(12, (.017, .011), at), ring(12, (.032, .021), at)])
        f = np.concatenate([fan(12), grid(2, 12, True)[:, ::-1] + 1])  # from the inner ring outwards
        t = np.repeat([0, .45, 1], (1, 12, 12))[:, None]
        d.add(CHEEKS, p, f, np.array([1, .66, .64]) * (1 - t) + t, .0010 - .0013 * t[:, 0] ** 2)
        for x, z in ((.088, 1.322), (.104, 1.329), (.121, 1.321), (.097, 1.308), (.114, 1.307)) if freckles else ():
            d.add(CHEEKS, np.concatenate([[(side * x, z)], ring(6, (.0031, .0029), (side * x, z))]), fan(6), (.74, .50, .42), .0022)

    def lips(s):
        middle = MOUTH + e['curve'] * (s * s - .45) + skew * s - cat * np.exp(-(s / .16) ** 2)
        line = .0031 * thick * (1 - s ** 4)
        drop = e['open'] * np.maximum(1 - s * s, 0) ** (.6 - .1 * e['round'])
        return middle - line - drop, middle + line + drop * (.12 + .5 * e['round'])

    def strip(n, reach, low, high, colour, lift, rows=2, shown=1, paint=PLAIN):
        s = np.linspace(-1, 1, n) * reach
        a, b = low(s), high(s)
        z = np.concatenate([a + (b - a) * t for t in np.linspace(0, 1, rows)])
        d.add(paint, np.stack([np.tile(s * e['wide'], rows) * shown, z], 1), grid(rows, n, False), srgb(colour), lift)

    strip(13, 1, lambda s: lips(s)[0], lambda s: lips(s)[1], 'ffffff', .0018, 3, paint=replace(LIPS, colour=lips_colour))
    inside = min(e['open'] / .02, 1)  # teeth and tongue grow from the middle, so a mouth just ajar shows none
    gap = lambda s: np.maximum(lips(s)[1] - lips(s)[0] - .0062, 0)
    top = lambda s: lips(s)[1] - .0031
    strip(9, .92, lambda s: top(s) - gap(s), top, '6a2530', .0023, shown=inside)
    strip(9, .80, lambda s: top(s) - gap(s) * .27 * (1 - e['round']), top, 'fff8f0', .0027, shown=inside)
    if gap_tooth:
        strip(3, .055, lambda s: top(s) - gap(s) * .27 * (1 - e['round']), top, INK, .0031, shown=inside)
    bottom = lambda s: lips(s)[0] + .0031
    strip(9, .62, bottom, lambda s: bottom(s) + gap(s) * .36 * np.maximum(1 - (s / .62) ** 2, 0) ** .5, 'ee8a86', .0027, shown=inside)
    return d


def drop(skull, xz, lift):
    """Where a point of the drawing meets the head when it comes from the front."""
    p = np.stack([xz[:, 0], np.full(len(xz), -.4), xz[:, 1]], 1).astype(np.float32)
    for _ in range(40):
        p[:, 1] += skull(p) * .9
    n = gradient(skull, p)
    return p + n * lift[:, None] - LOWER, n


def parts(draw, body, **look):
    """The drawing at rest as triangles, with every expression as a morph."""
    rest, moods = draw(**look), {name: draw(**{**look, **numbers}).layers for name, numbers in EXPRESSIONS.items()}
    by_paint = {}
    for i, (paint, *_) in enumerate(rest.layers):
        by_paint.setdefault(paint, []).append(i)
    made = []
    for paint, layers in by_paint.items():
        def place(all_):
            return drop(body.skull, np.concatenate([all_[i][1] for i in layers]), np.concatenate([all_[i][4] for i in layers]))
        points, normals = place(rest.layers)
        start = np.cumsum([0] + [len(rest.layers[i][1]) for i in layers])
        faces = np.concatenate([rest.layers[i][2] + s for i, s in zip(layers, start)])
        joints = np.zeros((len(points), 4), int)
        joints[:, 0] = NAMES.index('head')
        made.append(Part(points, faces, np.concatenate([rest.layers[i][3] for i in layers]), paint, normals,
                         joints, np.tile([1., 0, 0, 0], (len(points), 1)), {name: place(l)[0] for name, l in moods.items()}))
    return made


def canvas(body, middle=1.36, reach=.135, rings=20, around=40):
    """What make-up is painted on: thin as air, between the skin and what is drawn on the face. The picture on it is a
    square of twice the reach, as one sees the face from the front."""
    at = (0, middle)
    xz = np.concatenate([[at]] + [ring(around, (reach * r / rings,) * 2, at) for r in range(1, rings + 1)])
    points, normals = drop(body.head, xz, np.full(len(xz), .00115))
    faces = np.concatenate([fan(around), grid(rings, around, True)[:, ::-1] + 1])
    joints = np.zeros((len(points), 4), int)
    joints[:, 0] = NAMES.index('head')
    return Part(points, faces, 'ffffff', Paint(.55, clear=.99, picture=True), normals, joints, np.tile([1., 0, 0, 0], (len(points), 1)))
