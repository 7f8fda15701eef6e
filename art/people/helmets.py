"""Helmets. They are closed all round and reach down to the neck, because the game hides hair, beard and jewels under them."""
import numpy as np
from body import LOWER
from finery import GOLD
from glb import Paint, Part
from hats import on_head
from meshes import sculpt
from rolls import even, feathers, roll
from shapes import V, cut, ellipsoid, gradient, join, length, limb, mirrored, settle

LOW, HIGH = (-.30, -.30, 1.14), (.30, .30, 1.82)
GLASS, SHINE, LAMP = (Paint(rough, tint=4, colour=colour, glow=glow, name='nocol ' + name) for name, colour, rough, glow in (
    ('glass', '1f2238', .08, ''), ('shine', 'c9d6f2', .2, '5a6a94'), ('lamp', 'ffd964', .2, '7a5a18')))


def box(p, centre, half, r):
    q = np.abs(p - V(*centre)) - V(*half) + r
    return length(np.maximum(q, 0)) + np.minimum(q.max(-1), 0) - r


def disc(p, centre, r, thick, axis=1):
    """A flat cylinder; axis: 0 looks sideways, 1 ahead."""
    q = p - V(*centre)
    return cut(.006, length(np.delete(q, axis, -1)) - r, np.abs(q[..., axis]) - thick)


def collar(p, z, r, thick):
    q = p - V(0, 0, z)
    return length(np.stack([length(q[..., :2]) - r, q[..., 2]], -1)) - thick


def astronaut(main, trim):
    """A ball with a dark window in which light shines, lamps at the ears, and an aerial."""
    ball = lambda p: cut(.02, ellipsoid(p, (0, .006, 1.428), (.238, .234, .240)), 1.196 - p[..., 2])
    window = lambda p, more: ellipsoid(p, (0, -.215, 1.425), (.160 + more, .10, .122 + more))
    slant = lambda p: p[..., 0] * .5 + p[..., 2] * .866
    shine = lambda p: cut(.003, ball(p) - .0235, np.minimum(np.abs(slant(p) - 1.255) - .012, np.abs(slant(p) - 1.223) - .005), window(p, -.026), p[..., 0] - .02)
    aerial = lambda p: np.minimum(limb(p, (.250, .03, 1.43), (.252, .05, 1.64), .0075, .0060), length(p - V(.252, .05, 1.645)) - .016)
    fittings = lambda p: np.minimum.reduce([collar(p, 1.205, .150, .022), disc(mirrored(p), (.236, .015, 1.425), .046, .022, 0), aerial(p)])
    frame, glass = lambda p: cut(.008, ball(p) - .014, window(p, .016)), lambda p: cut(.008, ball(p) - .021, window(p, 0))
    return [(ball, main, 380), (frame, trim, 180), (glass, GLASS, 150), (shine, SHINE, 70), (fittings, trim, 400)]


def pot(p):
    """Of steel, wide enough for ears."""
    round_ = join(.04, ellipsoid(p, (0, .010, 1.445), (.216, .224, .222)), ellipsoid(p, (0, -.03, 1.345), (.216, .200, .16)))
    return cut(.015, round_, 1.200 - p[..., 2] - .10 * np.abs(p[..., 1]))


def knight(main, trim):
    """With a slit to look through and air slots; `edges` and `plume` are on it."""
    slit = lambda p: cut(.004, pot(p) - .004, np.abs(p[..., 2] - 1.405) - .020, p[..., 1] - .02)
    air = lambda p: cut(.003, pot(p) - .004, p[..., 1], np.abs(p[..., 2] - 1.315) - .034, np.minimum.reduce([np.abs(np.abs(p[..., 0]) - x) - .0075 for x in (.045, .078, .111)]))
    return [(pot, main, 420), (slit, GLASS, 100), (air, GLASS, 120)]


def edges():
    """Golden bands: over the top, above and below the slit, and round the neck."""
    parts = []
    for start, end, n, wide, place in (
            (-130, 130, 18, .015, lambda a: (0 * a, .010 + .22 * np.sin(a), 1.42 + .22 * np.cos(a))),
            (-84, 84, 11, .008, lambda a: (.216 * np.sin(a), .01 - .22 * np.cos(a), 0 * a + 1.434)),
            (-84, 84, 11, .008, lambda a: (.216 * np.sin(a), .01 - .22 * np.cos(a), 0 * a + 1.376)),
            (-180, 180, 20, .012, lambda a: (.19 * np.sin(a), -.01 - .19 * np.cos(a), 1.222 + .02 * np.abs(np.cos(a))))):
        way = settle(pot, np.stack(place(np.radians(np.linspace(start, end, n))), 1).astype(np.float32), 6)
        parts += roll(way, gradient(pot, way, 8e-3), wide, .0085, GOLD, 4)
    return parts


def plume(trim):
    """Feathers from the top to the neck."""
    way = even(np.array([(0, .00, 1.655), (0, -.005, 1.715), (0, .040, 1.775), (0, .120, 1.795), (0, .205, 1.755), (0, .262, 1.675), (0, .285, 1.580), (0, .278, 1.480)]), 12)
    size = np.interp(np.arange(12), (0, 2, 6, 9, 11), (.016, .040, .056, .044, .018))
    return roll(way, (0, 1, 1e-3), size * .75, size * .75, trim, 6, light=.74) + feathers(way, size, [trim], 100)


def robot(main, trim):
    """A tin box with lamps for eyes, a grille, screws at the ears and an aerial."""
    tin = lambda p: box(p, (0, 0, 1.418), (.213, .208, .214), .045)
    rims = lambda p: np.minimum.reduce([disc(mirrored(p), (.088, -.208, 1.465), .062, .016), disc(mirrored(p), (.215, 0, 1.43), .045, .030, 0),
                                        collar(p, 1.206, .118, .022), limb(p, (0, 0, 1.62), (0, 0, 1.745), .011, .007), box(p, (0, -.208, 1.315), (.094, .010, .034), .008)])
    lamps = lambda p: np.minimum(disc(mirrored(p), (.088, -.214, 1.465), .044, .020), length(p - V(0, 0, 1.765)) - .027)
    grille = lambda p: cut(.002, box(p, (0, -.211, 1.315), (.082, .011, .022), .004), np.abs(np.mod(p[..., 0] + .0135, .027) - .0135) - .0085)
    screws = lambda p: np.minimum.reduce([length(mirrored(p) - V(.170, -.206, z)) - .019 for z in (1.255, 1.580)] + [disc(mirrored(p), (.225, 0, 1.43), .026, .030, 0)])
    bands = lambda p: cut(.004, tin(p) - .007, np.minimum.reduce([np.abs(p[..., 2] - z) - .010 for z in (1.225, 1.608)]))
    return [(tin, main, 260), (rims, trim, 500), (lamps, LAMP, 220), (grille, LAMP, 90), (screws, GOLD, 200), (bands, GOLD, 320)]


KINDS = dict(astronaut=astronaut, knight=knight, robot=robot)


def helmet(body, kind, colour, trim, rough=.25):
    """Each kind gives fields with a paint and a number of triangles."""
    main, second = Paint(rough, tint=1, colour=colour, name='helmet'), Paint(rough + .2, tint=2, colour=trim, name='helmet')
    parts = edges() + plume(second) if kind == 'knight' else []
    for field, paint, triangles in KINDS[kind](main, second):
        p, f, _ = sculpt(field, LOW, HIGH, triangles, .006)
        light = .84 + .16 * np.clip((p[:, 2] - 1.20) / .25, 0, 1)
        parts.append(Part(p, f, light[:, None] * np.ones(3), paint, gradient(field, p.astype(np.float32), 3e-3)))
    for part in parts:
        part.points = part.points - LOWER
    return [on_head(part) for part in parts]
