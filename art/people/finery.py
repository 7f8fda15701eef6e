"""Fur, gold and light to sew on: what makes a dear garment of a cut that exists.

From the house's distance only an outline and a light edge are seen, so nearly all of it runs along edges. Gold and
light keep their colour when the cloth is dyed."""
from dataclasses import replace

import numpy as np
import rolls
from details import BADGES, DARK, DETAILS, LIGHT, POCKET, all_over, badge, belt, on_legs, patch, ribbon, ring
from glb import Paint, Part
from meshes import onto_line
from shapes import V, ellipsoid, settle
from skeleton import JOINTS
from tailor import bound, unit

GOLD = Paint(.28, colour='e9b93c', tint=4, name='nocol gold')
LAMP = Paint(.5, colour='8fe8e0', tint=4, glow='4fb8b0', name='nocol lamp')
BADGES['spoon'] = [(-.12, -1.5), (.12, -1.5), (.10, -.45), (.34, -.18), (.42, .14), (.30, .42), (0, .55), (-.30, .42), (-.42, .14), (-.34, -.18), (-.10, -.45)]
BADGES['scale'] = [(0, 1), (.8, -.6), (-.8, -.6)]
LEANING = [[(side * .14, y + .012 * k, .034 + .012 * k) for k in range(4)] for side in (-1, 1) for y in (-.055, -.030, -.005)]  # on the outside of shoes
turn = lambda n: np.arange(n) * 2 * np.pi / n


def fur(paint):
    return replace(paint, rough=.95)


def as_one(parts):
    """Many small parts of one paint."""
    starts = np.cumsum([0, *[len(part.points) for part in parts]])
    all_of = lambda name: np.concatenate([getattr(part, name) for part in parts])
    return Part(all_of('points'), np.concatenate([part.faces + start for part, start in zip(parts, starts)]), 'ffffff', parts[0].paint, all_of('normals'), all_of('joints'), all_of('weights'))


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


def laid(body, cloth, paths, thick, paint, fluffy=False, closed=True, sides=4):
    """Edgings on the cloth, from paths near it."""
    return [edging(body, settle(cloth, np.asarray(path, np.float32), 8), thick, paint, fluffy, closed, sides=sides) for path in paths]


def loop(x, y, z, wide, long, n=12):
    """A level ring."""
    t = turn(n)
    return np.stack([x + np.sin(t) * wide, y - np.cos(t) * long, 0 * t + z], 1)


def both(x, *more):
    """Level rings around both legs."""
    return [loop(side * x, *more) for side in (-1, 1)]


def round_neck(cloth, neck=.082, deep=.086, n=20):
    """Along the collar of a top or a jacket."""
    collar = lambda q: ellipsoid(q, (0, -.018, 1.190), (neck, deep, .080))
    return onto_line(cloth, collar, loop(0, -.018, 1.13, .085, .085, n).astype(np.float32), 8)


def round_wrists(cloth, sleeve, n=10):
    """Along both cuffs."""
    arm, hand = V(*JOINTS['arm']), V(*JOINTS['hand'])
    along = unit((hand - arm)[None])[0]
    across, t = np.cross(along, (0, 1, 0)), turn(n)[:, None]
    left = settle(cloth, (arm + along * sleeve + .06 * (np.cos(t) * across + np.sin(t) * V(0, 1, 0))).astype(np.float32), 8)
    return left, left * (-1, 1, 1)


# ---------------------------------------------------------------- sewn on

def fur_collar(body, cloth, paint):
    return [edging(body, round_neck(cloth, .078, .082), .023, fur(paint))]


def fur_cuffs(body, cloth, paint):
    return [edging(body, path, .017, fur(paint)) for path in round_wrists(cloth, .312)]


def gold_front(body, cloth, paint):
    """Two gold cords with tassels, and a gold seam."""
    made = []
    for side, long in ((-1, .085), (1, .100)):
        z = np.linspace(1.085, 1.085 - long, 5)
        made += [*laid(body, cloth, [np.stack([0 * z + side * .036, 0 * z - .14, z], 1)], .0050, GOLD, closed=False, sides=3), badge(body, cloth, [(-.5, 1), (.5, 1), (1, -1), (-1, -1)], GOLD, (side * .036, z[-1] - .012), .013, .008)]
    return made


def gold_cuffs(body, cloth, paint):
    return [edging(body, path, .0065, GOLD, False, sides=3) for path in round_wrists(cloth, .295)]


def gold_neck(body, cloth, paint):
    """Round the wide neck of a top without sleeves."""
    return laid(body, cloth, [round_neck(cloth, .074, .096)], .0070, GOLD, sides=3)


def cords(body, cloth, paint):
    """Gold across the chest, from button to button."""
    made = []
    for half, z in zip((.078, .072, .064, .054), np.linspace(1.035, .870, 4)):
        x = np.linspace(-half, half, 7)
        path = np.stack([x, 0 * x - .14, z + .006 * np.cos(x / half * np.pi)], 1)
        made += [*laid(body, cloth, [path], .0062, GOLD, closed=False, sides=3), *[badge(body, cloth, ring(6), GOLD, (side * half, z - .006), .012, .009) for side in (-1, 1)]]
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


def studs(body, cloth, x, high, low, many=3):
    """Two rows of gold buttons."""
    i = np.arange(6)
    flat = np.concatenate([np.array(ring(6)) * .0095, [(0, 0)]])
    return as_one([patch(body, cloth, flat + (side * x, z), np.stack([i, (i + 1) % 6, 0 * i + 6], 1), GOLD, .0075) for z in np.linspace(high, low, many) for side in (-1, 1)])


def gold_belt(body, cloth, paint):
    return belt(body, cloth, GOLD, wide=.020, buckle=0, lift=.007)


def sequins(body, cloth, paint):
    """Small gold scales that are denser above."""
    return [as_one(all_over('scale', 80, .012)(body, cloth, GOLD))]


def down_legs(low, paint, wide=.020):
    """A stripe down each leg, far enough ahead to be seen from the front."""
    path = lambda side: [(side * .19, -.085, z) for z in np.linspace(.70, low, 10)]
    return lambda body, cloth, _: [ribbon(body, cloth, path(side), wide, paint, .004) for side in (-1, 1)]


def light_seams(body, cloth, paint):
    """Lines of light round neck and wrists, and down the front. Behind the neck lies the hood."""
    front = np.stack([np.full(9, .012), np.full(9, -.15), np.linspace(1.06, .72, 9)], 1)
    neck = np.roll(round_neck(cloth), 5, 0)[:11]
    return laid(body, cloth, round_wrists(cloth, .318), .0085, LAMP) + laid(body, cloth, [neck], .0085, LAMP, closed=False) + laid(body, cloth, [front], .0075, LAMP, closed=False)


def gold_buttons(body, cloth, paint):
    """Two rows of them, down to the belt."""
    return [studs(body, cloth, .032, 1.035, .800, 4)]


def knobs(places, size=.0095):
    """Gold beads at these places on both sides."""
    def detail(body, cloth, paint):
        at = settle(cloth, np.array([(side * x, y, z) for side in (-1, 1) for x, y, z in places], np.float32), 10)
        return [bound(part, body) for part in rolls.beads(at, size, [GOLD], 6)]
    return detail


def nine_pockets(body, cloth, paint):
    """Each with a gold button."""
    places = [(x, z) for z in (1.005, .920, .835) for x in (-.056, 0, .056)]
    sewn = [badge(body, cloth, POCKET, paint, at, .022, .005) for at in places]
    return [as_one(sewn), as_one([badge(body, cloth, ring(6), GOLD, (x, z + .012), .0065, .0085) for x, z in places])]


def long_pocket(body, cloth, paint):
    """From the collar to the belt, with a gold seam."""
    x, high, low = .050, 1.035, .790
    seam = [(x - .029, -.14, z) for z in np.linspace(high, low, 7)] + [(x + .029, -.14, z) for z in np.linspace(low, high, 7)]
    flap = badge(body, cloth, [(-1, .55), (1, .55), (1, -.45), (0, -.75), (-1, -.45)], GOLD, (x, high - .008), .030, .010)
    return [ribbon(body, cloth, [(x, -.14, z) for z in np.linspace(high, low, 9)], .052, paint, .005), *laid(body, cloth, [seam], .0065, GOLD, closed=False, sides=3), flap]


def tie_pin(body, cloth, paint):
    return [badge(body, cloth, [(-1, .22), (1, .22), (1, -.22), (-1, -.22)], GOLD, (0, 1.000), .024, .012)]


def creases(body, cloth, paint):
    """A gold line down the front of each leg."""
    return laid(body, cloth, [[(side * .074, -.14, z) for z in np.linspace(.69, .10, 10)] for side in (-1, 1)], .0050, GOLD, closed=False, sides=3)


def hedge(body, cloth, paint):
    """Flowers that stayed on the legs."""
    places = (.062, .62, .017), (.092, .50, .022), (.060, .38, .020), (.086, .26, .023), (.064, .15, .018)
    flowers = [badge(body, cloth, BADGES['flower'], LIGHT, (side * x, z - .03 * (side > 0)), size, .006) for side in (-1, 1) for x, z, size in places]
    return [as_one(flowers), as_one([badge(body, cloth, ring(5), GOLD, (side * x, z - .03 * (side > 0)), size * .36, .009) for side in (-1, 1) for x, z, size in places])]


def frog_eyes(body, cloth, paint):
    """Two on each foot, where a rabbit has its ears."""
    parts = []
    for side in (-1, 1):
        eyes = np.array([(side * x, -.070, .082) for x in (.058, .100)])
        parts += rolls.beads(eyes, .020, [LIGHT], 7) + rolls.beads(eyes - (0, .013, -.006), .011, [DARK], 6)
    return [bound(part, body) for part in parts]


def cowl(body, cloth, paint):
    """A thick collar, rolled over."""
    return [edging(body, round_neck(cloth, .060, .066), .024, paint, False)]


def swift(body, cloth, paint):
    """Three gold lines on the outside of each shoe, leaning forwards."""
    return laid(body, cloth, LEANING, .0050, GOLD, closed=False, sides=3)


def racing(body, cloth, paint):
    """The same lines in the second colour."""
    return laid(body, cloth, LEANING, .0065, paint, closed=False, sides=3)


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


def spoon(body, cloth, paint):
    return [badge(body, cloth, BADGES['spoon'], of, (0, 1.0), size, lift) for of, size, lift in ((paint, .100, .004), (GOLD, .086, .008))]


def medal(body, cloth, paint):
    """On a ribbon around the neck."""
    bands = [ribbon(body, cloth, [(side * x, -.13, z) for x, z in ((.064, 1.10), (.040, 1.02), (.006, .925))], .020, paint, .006) for side in (-1, 1)]
    return [*bands, badge(body, cloth, ring(10), GOLD, (0, .900), .036, .011), badge(body, cloth, BADGES['star'], LIGHT, (0, .900), .020, .014)]


def blossoms(body, cloth, paint):
    """A flower on each foot."""
    return [part for side in (-1, 1) for part in (badge(body, cloth, BADGES['flower'], LIGHT, (side * .078, .052), .034, .010), badge(body, cloth, ring(6), GOLD, (side * .078, .052), .012, .014))]


def gold_bars(body, cloth, paint):
    """Across the instep."""
    x = np.linspace(-.05, .05, 5)
    return laid(body, cloth, [np.stack([side * .077 + x, 0 * x - .080, 0 * x + .10], 1) for side in (-1, 1)], .0085, GOLD, closed=False)


def gold_ankles(body, cloth, paint):
    """Straps with buckles."""
    buckles = [badge(body, cloth, [(-1, .8), (1, .8), (1, -.8), (-1, -.8)], GOLD, (side * .074, .105), .017, .010) for side in (-1, 1)]
    return laid(body, cloth, ANKLES, .0075, GOLD) + buckles


# Rings that lie on the cloth: where, how thick, and of what.
ANKLES, SOLES = both(.074, .010, .105, .05, .05), both(.077, -.030, .020, .06, .10, 18)
RINGS = dict(
    short_gold_hems=(both(.074, 0, .430, .068, .068, 16), .0085, GOLD), saturn=(both(.074, .012, .165, .06, .06), .0150, GOLD),
    gold_hoops=([path for z in (.16, .28, .40) for path in both(.074, .006, z, .066, .066, 16)], .0105, GOLD),
    fur_hem=([loop(0, 0, .708, .15, .12, 20)], .018, None), fur_tops=(both(.074, .012, .196, .06, .06), .022, None), gold_knees=(both(.070, 0, .405, .066, .066), .0085, GOLD),
    gold_soles=(SOLES, .0055, GOLD), light_soles=(SOLES, .0075, LAMP), light_ankles=(ANKLES, .0075, LAMP))


def on_own_legs(parts):
    """A ring that reaches over the middle would be pulled along by the other leg."""
    for part in parts:
        side = np.sign(part.points[:, 0].mean())
        part.points[:, 0] = side * np.maximum(side * part.points[:, 0], .003)
    return parts


def rings(paths, thick, of):
    """of: the paint; none: fur of the second colour."""
    def detail(body, cloth, paint):
        parts = laid(body, cloth, paths, thick, of or fur(paint), not of)
        return on_own_legs(parts) if len(paths) > 1 else parts
    return detail


DETAILS.update({name: rings(*how) for name, how in RINGS.items()})
DETAILS.update(
    gold_hems=on_legs(lambda body, cloth, paint, side: ribbon(body, cloth, loop(side * .074, .008, .195, .066, .066, 36), .017, GOLD, .007, closed=True)),
    leg_knobs=knobs([(.17, -.09, .475), (.17, -.09, .435)]), short_knobs=knobs([(.135, -.10, .500), (.135, -.10, .470)], .0110),
    galloon=down_legs(.10, GOLD), short_galloon=down_legs(.43, GOLD), light_stripes=down_legs(.08, LAMP, .024), racing_stripes=lambda body, cloth, paint: down_legs(.14, paint)(body, cloth, paint),
    **{f.__name__: f for f in (fur_collar, fur_cuffs, gold_front, gold_cuffs, gold_belt, gold_bars, gold_ankles, blossoms, light_seams, cords, epaulettes, jabot, medal, spoon, sequins, cowl, swift, wings,
                                 gold_neck, gold_buttons, nine_pockets, long_pocket, tie_pin, creases, hedge, frog_eyes, racing)})
