"""What one saves for: coats, tailcoats, mantles and gala clothes, with fur, gold and flounces.

From the house's distance only an outline and a light edge are seen. So every piece here has both, and its gold keeps
its colour when the cloth is dyed."""
from dataclasses import replace

import numpy as np
import rolls
from clothes import jacket as jacket_cut
from clothes import top as top_cut
from details import BADGES, DARK, DETAILS, LIGHT, all_over, badge, bow, lapels, outside, patch, ribbon, ring
from glb import Paint, Part
from meshes import onto_line
from seated import hangs_for
from shapes import V, ellipsoid, settle
from skeleton import JOINTS, strongest, weights
from tailor import COAT, bound, drape, garment, in_rings, unit

GOLD = Paint(.28, colour='e9b93c', tint=4, name='nocol gold')
LAMP = Paint(.5, colour='8fe8e0', tint=4, glow='4fb8b0', name='nocol lamp')
turn = lambda n: np.arange(n) * 2 * np.pi / n


# ---------------------------------------------------------------- along edges

def edging(body, path, thick, paint, fluffy=True, closed=True, seated=None, sides=4, skirt=False, shape='sentada'):
    """Fur, or a smooth cord, along a path. It moves with the cloth below it. seated: the path of who sits."""
    path = np.asarray(path, float)
    tuft = np.add.outer(np.arange(len(path)), np.arange(sides)) % 2 * fluffy
    out = path - path.mean(0) if closed else path * (1, 1, 0)
    part, = rolls.roll(path, out, thick, thick, paint, sides, closed, 1 + .34 * tuft - .12 * fluffy, .90 + .10 * tuft if fluffy else 1)
    if seated is not None:
        part.morphs = {shape: part.points + np.repeat(seated - path, sides, 0)}
    return bound(part, body, skirt=skirt, at=np.repeat(path, sides, 0))


def round_neck(cloth, neck=.082, deep=.086, n=20):
    """Along the collar of a top or a jacket."""
    collar = lambda q: ellipsoid(q, (0, -.018, 1.190), (neck, deep, .080))
    t = turn(n)
    return onto_line(cloth, collar, np.stack([np.sin(t) * .085, -.018 - np.cos(t) * .085, 0 * t + 1.13], 1).astype(np.float32), 8)


def round_wrists(cloth, sleeve, n=10):
    """Along both cuffs."""
    arm, hand = V(*JOINTS['arm']), V(*JOINTS['hand'])
    along = unit((hand - arm)[None])[0]
    across, t = np.cross(along, (0, 1, 0)), turn(n)[:, None]
    left = settle(cloth, (arm + along * sleeve + .06 * (np.cos(t) * across + np.sin(t) * V(0, 1, 0))).astype(np.float32), 8)
    return left, left * (-1, 1, 1)


# ---------------------------------------------------------------- coats

class Skirts:
    """The lower part of a coat, from its front edge round the back to the other one.
    opening: how far the edges are from the middle, in degrees, at the waist and at the hem."""

    heights = .800, .745, .695, .645, .560, .475, COAT['hem']  # closer where the hips bend

    def __init__(self, body, opening=(1, 24), columns=19):
        self.body = body
        self.opening, self.columns = np.radians(opening), columns

    def row(self, z, out=0., seated=False):
        open_ = np.interp(z, (self.heights[-1], self.heights[0]), self.opening[::-1])
        return drape(self.body, np.linspace(open_, 2 * np.pi - open_, self.columns), z, seated=seated, **{**COAT, 'out': COAT['out'] + out})

    def parts(self, paint):
        """Seen from both sides. The inside has every second column only."""
        made = []
        for out, step, light in ((0, 1, 1), (-.005, 2, .62)):
            hangs, lies = (np.concatenate([self.row(z, out, sits)[::step] for z in self.heights]) for sits in (False, True))
            n = len(hangs) // len(self.heights)
            i = (np.arange(len(self.heights) - 1)[:, None] * n + np.arange(n - 1)).ravel()
            f = np.stack([i, i + n, i + n + 1, i + 1], 1)[:, ::3 - 2 * step]
            made.append(bound(Part(hangs, f, np.full((len(hangs), 3), light), paint, morphs=dict(sentada=lies)), self.body, skirt=True))
        return made

    def edge(self):
        """From the waist down, along the hem and up again; and the same for who sits."""
        def path(seated):
            rows = [self.row(z, 0, seated) for z in self.heights]
            return np.concatenate([[r[0] for r in rows[:-1]], rows[-1], [r[-1] for r in rows[-2::-1]]])
        return path(False), path(True)


class Tails(Skirts):
    """Only what hangs behind, narrower below."""

    def __init__(self, body):
        super().__init__(body, opening=(78, 140), columns=13)


def studs(body, cloth, x, high, low, many=3):
    """Two rows of gold buttons."""
    i = np.arange(6)
    flat = np.concatenate([np.array(ring(6)) * .0095, [(0, 0)]])
    return as_one([patch(body, cloth, flat + (side * x, z), np.stack([i, (i + 1) % 6, 0 * i + 6], 1), GOLD, .0075) for z in np.linspace(high, low, many) for side in (-1, 1)])


def bodice(body, main, trim=None, triangles=340, **cut):
    """Of a coat: down to the waist, where a belt or its skirts hide the edge."""
    field = jacket_cut(body, **{'hem': .79, 'loose': .028, 'sleeve': .325, **cut})
    return field, garment(body, *field, ((-.46, -.2, .73), (.46, .24, 1.24)), triangles, main, trim, rims=lambda q: q[..., 2] > .83)


def belt(body, cloth, paint, z=.800, wide=.030, buckle=True):
    t = turn(24)
    made = [ribbon(body, cloth, np.stack([np.sin(t) * .15, -np.cos(t) * .12, 0 * t + z], 1), wide, paint, .007, closed=True)]
    return made + [badge(body, cloth, [(-1, .8), (1, .8), (1, -.8), (-1, -.8)], GOLD, (0, z), .022, .012)] * buckle


def fur_coat(body, colour, trim, rough=.75):
    main, fur = Paint(rough, tint=1, colour=colour, name='cloth'), Paint(.95, tint=2, colour=trim, name='trim')
    field, above = bodice(body, main)
    below = Skirts(body)
    edge, seated = below.edge()
    cuffs = [edging(body, path, .017, fur) for path in round_wrists(field[0], .312)]
    return [*above, *below.parts(main), *cuffs, studs(body, field[0], .034, 1.02, .86, 4), *belt(body, field[0], fur), edging(body, round_neck(field[0]), .024, fur),
            edging(body, edge, .016, fur, closed=False, seated=seated, sides=4, skirt=True)]


def tailcoat(body, colour, trim, rough=.45):
    """Short in front, with a white shirt and a bow tie, and two long tails."""
    main, satin = Paint(rough, tint=1, colour=colour, name='cloth'), Paint(.25, tint=2, colour=trim, name='trim')
    field, above = bodice(body, main, satin, loose=.026)
    tails = Tails(body)
    edge, seated = tails.edge()
    cuffs = [edging(body, path, .0065, GOLD, False, sides=3) for path in round_wrists(field[0], .300)]
    return [*above, *tails.parts(main), *lapels(body, field[0], satin), *bow(body, field[0], satin), studs(body, field[0], .050, .92, .84, 2), *cuffs, *belt(body, field[0], GOLD, .797, .012, False),
            edging(body, edge, .0065, GOLD, False, False, seated, 3, True)]


class Mantle:
    """Cloth that hangs from the shoulders. Who sits has it close to the back, and its lower part lies on the seat around the hips.
    rows: height, half of the width, and how far behind."""
    ROYAL = (1.10, .085, .080), (1.03, .140, .128), (.92, .165, .150), (.80, .180, .165), (.62, .205, .195), (.44, .230, .226), (.27, .255, .256), (.12, .280, .284)
    CAPE = (1.105, .085, .055), (1.00, .125, .125), (.84, .150, .150), (.65, .172, .178), (.54, .184, .192), (.46, .195, .205)

    def __init__(self, body, rows, columns=13):
        self.body, self.rows, self.s = body, rows, np.linspace(-1, 1, columns)

    def row(self, i):
        """As it hangs."""
        z, half, back = self.rows[i]
        folds = .010 * np.sin(self.s * 11) * np.clip((1.05 - z) * 2, 0, 1)
        return np.stack([self.s * half, back - .050 * self.s ** 2 + folds, 0 * self.s + z], 1)

    def seated(self, i):
        """As the hips see it."""
        z, s = self.rows[i][0], self.s
        if z > .9:
            return self.row(i)
        if z > .7:
            return np.stack([s * .160, .142 - .05 * s ** 2, 0 * s + z], 1)
        far, a = (.66 - z) / (.66 - self.rows[-1][0]), s * np.radians(115)  # 0 to 1 along what lies on the seat
        return np.stack([np.sin(a) * (.175 + .045 * far), .010 + np.cos(a) * (.140 + .020 * far), .668 - .045 * far + 0 * s], 1)

    def parts(self, paint, fur=None):
        n, many = len(self.s), len(self.rows)
        i = (np.arange(many - 1)[:, None] * n + np.arange(n - 1)).ravel()
        f = np.stack([i, i + 1, i + n + 1, i + n], 1)
        hangs, lies = (np.concatenate([row(i) for i in range(many)]) for row in (self.row, self.seated))
        seated = hangs_for(lies, *strongest(weights(hangs, self.body, True, True)))
        made = []
        for in_, faces, light in ((0, f, 1), (.006, f[:, ::-1], .80)):
            part = Part(hangs - (0, in_, 0), faces, np.full((len(hangs), 3), light), paint, morphs=dict(asiento=seated - (0, in_, 0)))
            made.append(bound(part, self.body, skirt=True, at=hangs))
        if not fur:
            return made
        left, hem, right = np.arange(many - 1) * n, (many - 1) * n + np.arange(n), np.arange(many - 2, -1, -1) * n + n - 1
        edge = np.concatenate([left, hem, right])[1:-1]
        made.append(edging(self.body, hangs[edge], .022, fur, closed=False, seated=seated[edge], skirt=True, shape='asiento'))
        return made


def mantle(body, colour, trim, rough=.6):
    """With ermine on the shoulders and along its edges."""
    main, fur = Paint(rough, tint=1, colour=colour, name='cloth'), Paint(.95, tint=2, colour=trim, name='trim')
    cloth, edge = top_cut(body, sleeve=.13, hem=.6, neck=.082, deep=.086, loose=.034)
    line = lambda p: np.maximum(edge(p), 1.005 - p[..., 2] - .10 * np.abs(p[..., 0]))
    shoulders = garment(body, cloth, line, ((-.46, -.2, .90), (.46, .24, 1.24)), 300, fur)
    spots = [badge(body, cloth, [(-.5, 1), (.5, 1), (0, -1)], DARK, (x, z), .011, .008) for x, z in ((-.095, 1.06), (-.06, 1.03), (.06, 1.03), (.095, 1.06))]
    clasp = badge(body, cloth, ring(8), GOLD, (0, 1.045), .020, .010)
    return [*shoulders, *spots, clasp, edging(body, round_neck(cloth), .020, fur), *Mantle(body, Mantle.ROYAL).parts(main, fur)]


# ---------------------------------------------------------------- flounces

def flounces(body, paint, edge, many=4, waist=.835, fall=.71, hem=.12, base=.030, flare=.11, step=.030, around=30, pleats=10):
    """A skirt of tiers: each begins under the one above it and stands out further, with a light edge."""
    made, t = [], turn(around)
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


# ---------------------------------------------------------------- sewn on

def fur_collar(body, cloth, paint):
    return [edging(body, round_neck(cloth, .078, .082), .023, fur(paint))]


def fur_cuffs(body, cloth, paint):
    return [edging(body, path, .017, fur(paint)) for path in round_wrists(cloth, .312)]


def fur_hem(body, cloth, paint):
    t = turn(20)
    return [edging(body, settle(cloth, np.stack([np.sin(t) * .15, -np.cos(t) * .12, 0 * t + .708], 1).astype(np.float32), 8), .018, fur(paint))]


def gold_front(body, cloth, paint):
    """Two gold cords with tassels, and a gold seam."""
    made = []
    for side, long in ((-1, .085), (1, .100)):
        z = np.linspace(1.085, 1.085 - long, 5)
        path = settle(cloth, np.stack([0 * z + side * .036, 0 * z - .14, z], 1).astype(np.float32), 8)
        made += [edging(body, path, .0050, GOLD, False, False, sides=3), badge(body, cloth, [(-.5, 1), (.5, 1), (1, -1), (-1, -1)], GOLD, (side * .036, z[-1] - .012), .013, .008)]
    return made


def gold_cuffs(body, cloth, paint):
    return [edging(body, path, .0065, GOLD, False, sides=3) for path in round_wrists(cloth, .295)]


def cords(body, cloth, paint):
    """Gold across the chest, from button to button."""
    made = []
    for half, z in zip((.078, .072, .064, .054), np.linspace(1.035, .870, 4)):
        x = np.linspace(-half, half, 7)
        path = np.stack([x, 0 * x - .14, z + .006 * np.cos(x / half * np.pi)], 1).astype(np.float32)
        made += [edging(body, settle(cloth, path, 8), .0062, GOLD, False, False, sides=3), *[badge(body, cloth, ring(6), GOLD, (side * half, z - .006), .012, .009) for side in (-1, 1)]]
    return made


def epaulettes(body, cloth, paint):
    """A gold plate on each shoulder, with a fringe."""
    made, t = [], turn(10)
    for side in (-1, 1):
        centre = settle(cloth, np.array([(side * .118, .004, 1.20)], np.float32), 12)[0]
        out = np.stack([np.sin(t), np.cos(t), 0 * t], 1)
        rows = [centre + (0, 0, .016) + 0 * out, centre + out * (.034, .040, 0) + (0, 0, .011), centre + out * (.044, .050, 0) - (0, 0, .004), centre + out * (.050, .055, 0) - (0, 0, .040)]
        rows = [r - (0, 0, 1) * (np.abs(r[:, :1] - side * .075) * .35 * (np.abs(r[:, :1]) > .075)) for r in rows]
        i = np.arange(10)
        f = np.concatenate([np.stack([k * 10 + i, k * 10 + (i + 1) % 10, (k + 1) * 10 + (i + 1) % 10, (k + 1) * 10 + i], 1) for k in range(3)])
        light = np.concatenate([np.full(30, 1.), .72 + .28 * (i % 2)])[:, None] * np.ones(3)
        p = np.concatenate(rows)
        made.append(bound(Part(p, f, light, GOLD), body))
    return made


def jabot(body, cloth, paint):
    """Lace that falls from the collar in three steps."""
    fan = [(-1, -.55), (-.66, -.85), (-.33, -.60), (0, -.95), (.33, -.60), (.66, -.85), (1, -.55), (.45, .6), (0, .7), (-.45, .6)]
    return [badge(body, cloth, fan, LIGHT, (0, z), size, lift) for z, size, lift in ((.900, .056, .008), (.968, .050, .014), (1.036, .042, .020))]


def gold_belt(body, cloth, paint):
    return belt(body, cloth, GOLD, .800, .020, False)


def sequins(body, cloth, paint):
    """Small gold scales that are denser above."""
    return [as_one(all_over('scale', 80, .012)(body, cloth, GOLD))]


def as_one(parts):
    """Many small parts of one paint."""
    starts = np.cumsum([0, *[len(part.points) for part in parts]])
    all_of = lambda name: np.concatenate([getattr(part, name) for part in parts])
    return Part(all_of('points'), np.concatenate([part.faces + start for part, start in zip(parts, starts)]), 'ffffff', parts[0].paint, all_of('normals'), all_of('joints'), all_of('weights'))


def down_legs(low, paint, wide=.020):
    """A stripe down each leg, far enough ahead to be seen from the front."""
    path = lambda side: [(side * .19, -.085, z) for z in np.linspace(.70, low, 10)]
    return lambda body, cloth, _: [ribbon(body, cloth, path(side), wide, paint, .004) for side in (-1, 1)]


def gold_knees(body, cloth, paint):
    """Bands below puffed breeches."""
    t = turn(12)
    return [edging(body, settle(cloth, np.stack([side * .070 + np.sin(t) * .07, -np.cos(t) * .07, 0 * t + .405], 1).astype(np.float32), 6), .0085, GOLD, False) for side in (-1, 1)]


def round_soles(paint, thick):
    """A line around each sole."""
    t = turn(18)
    path = lambda side: np.stack([side * .077 + np.sin(t) * .06, -.030 - np.cos(t) * .10, 0 * t + .020], 1).astype(np.float32)
    return lambda body, cloth, _: [edging(body, settle(cloth, path(side), 8), thick, paint, False) for side in (-1, 1)]


def light_seams(body, cloth, paint):
    """Lines of light round neck and wrists, and down the front."""
    front = settle(cloth, np.stack([np.full(9, .012), np.full(9, -.15), np.linspace(1.06, .72, 9)], 1).astype(np.float32), 8)
    return [edging(body, round_neck(cloth), .0085, LAMP, False, sides=4), edging(body, front, .0075, LAMP, False, False, sides=4), *[edging(body, path, .0085, LAMP, False, sides=4) for path in round_wrists(cloth, .318)]]


def cape(body, cloth, paint):
    """From the shoulders to the knees."""
    return Mantle(body, Mantle.CAPE, 9).parts(paint)


def cowl(body, cloth, paint):
    """A thick collar, rolled over."""
    return [edging(body, round_neck(cloth, .060, .066), .024, paint, False)]


def fur_tops(body, cloth, paint):
    """Around the upper edge of boots."""
    t = turn(12)
    return [edging(body, settle(cloth, np.stack([side * .074 + np.sin(t) * .06, .012 - np.cos(t) * .06, 0 * t + .196], 1).astype(np.float32), 6), .022, fur(paint)) for side in (-1, 1)]


def round_ankles(paint, buckled):
    """Straps around both ankles."""
    t = turn(12)
    path = lambda side: np.stack([side * .074 + np.sin(t) * .05, .010 - np.cos(t) * .05, 0 * t + .105], 1).astype(np.float32)
    buckle = lambda body, cloth, side: [badge(body, cloth, [(-1, .8), (1, .8), (1, -.8), (-1, -.8)], paint, (side * .074, .105), .017, .010)] * buckled
    return lambda body, cloth, _: [part for side in (-1, 1) for part in [edging(body, settle(cloth, path(side), 6), .0075, paint, False), *buckle(body, cloth, side)]]


def swift(body, cloth, paint):
    """Three gold lines on the outside of each shoe, leaning forwards."""
    made = []
    for side in (-1, 1):
        for y in (-.055, -.030, -.005):
            path = settle(cloth, np.array([(side * .14, y + .012 * k, .034 + .012 * k) for k in range(4)], np.float32), 8)
            made.append(edging(body, path, .0050, GOLD, False, False, sides=3))
    return made


def wings(body, cloth, paint):
    """On the outside of each shoe, three feathers long."""
    made = []
    for side in (-1, 1):
        for k, (y, z, far) in enumerate(((.150, .215, .012), (.165, .170, .018), (.150, .125, .024))):
            root, tip = np.array([side * .122, .005, .085 + .012 * (2 - k)]), np.array([side * (.135 + far), y, z])
            along = tip - root
            wide = np.cross(unit(along[None])[0], (side, 0, 0))
            rows = [root + along * t + wide * w * s for t, w in ((0, .008), (.35, .020), (.75, .018)) for s in (-1, 1)] + [tip]
            p = np.array(rows)
            f = np.array([(0, 1, 3), (0, 3, 2), (2, 3, 5), (2, 5, 4), (4, 5, 6)])
            light = np.full((7, 3), 1 - .08 * k)
            made += [bound(Part(p + (side * lift, 0, 0), faces, light, LIGHT), body, at=np.tile([side * .074, .012, .06], (7, 1))) for lift, faces in ((.0015, f), (-.0015, f[:, ::-1]))]
    return made


def fur(paint):
    return replace(paint, rough=.95)


def spoon(body, cloth, paint):
    return [badge(body, cloth, BADGES['spoon'], of, (0, 1.0), size, lift) for of, size, lift in ((paint, .100, .004), (GOLD, .086, .008))]


def medal(body, cloth, paint):
    """On a ribbon around the neck."""
    bands = [ribbon(body, cloth, [(side * x, -.13, z) for x, z in ((.064, 1.10), (.040, 1.02), (.006, .925))], .020, paint, .006) for side in (-1, 1)]
    return [*bands, badge(body, cloth, ring(10), GOLD, (0, .900), .036, .011), badge(body, cloth, BADGES['star'], LIGHT, (0, .900), .020, .014)]


def gold_bars(body, cloth, paint):
    """Across the instep."""
    x = np.linspace(-.05, .05, 5)
    return [edging(body, settle(cloth, np.stack([side * .077 + x, 0 * x - .080, 0 * x + .10], 1).astype(np.float32), 8), .0085, GOLD, False, False) for side in (-1, 1)]


BADGES['spoon'] = [(-.12, -1.5), (.12, -1.5), (.10, -.45), (.34, -.18), (.42, .14), (.30, .42), (0, .55), (-.30, .42), (-.42, .14), (-.34, -.18), (-.10, -.45)]
BADGES['scale'] = [(0, 1), (.8, -.6), (-.8, -.6)]
DETAILS.update(
    galloon=down_legs(.10, GOLD), short_galloon=down_legs(.43, GOLD), light_stripes=down_legs(.08, LAMP, .024),
    gold_soles=round_soles(GOLD, .0055), light_soles=round_soles(LAMP, .0075), gold_ankles=round_ankles(GOLD, True), light_ankles=round_ankles(LAMP, False),
    **{f.__name__: f for f in (fur_collar, fur_cuffs, fur_hem, gold_front, gold_cuffs, gold_belt, gold_knees, gold_bars, light_seams, cords, epaulettes, jabot, medal, spoon, sequins, cape, cowl, fur_tops, swift, wings)})
FINERY = dict(fur_coat=fur_coat, tailcoat=tailcoat, mantle=mantle)
