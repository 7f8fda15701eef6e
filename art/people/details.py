"""What is sewn on: signs, pockets, buttons, ribbons. All of it lies on the cloth and moves with it.

A detail is a function of the body, the cloth's distance function and the second paint; it gives back parts."""
import numpy as np
from glb import Paint, Part
from shapes import V, gradient, settle
from tailor import bound, outwards, tube, unit

LIGHT, DARK, GOLD = (Paint(.6, colour=c, tint=4, name='nocol ' + n) for c, n in (('fff4dc', 'light'), ('3b3350', 'dark'), ('e9b93c', 'gold')))
ring = lambda n, r=1.: [(np.sin(i * 2 * np.pi / n) * r, np.cos(i * 2 * np.pi / n) * r) for i in range(n)]
BADGES = dict(
    star=[(np.sin(i * np.pi / 5) * r, np.cos(i * np.pi / 5) * r) for i in range(10) for r in [(1, .5)[i % 2]]],
    play=[(-.62, .85), (-.45, .92), (.05, .60), (.80, .15), (.88, 0), (.80, -.15), (.05, -.60), (-.45, -.92), (-.62, -.85), (-.62, 0)],
    heart=[(0, .55), (.25, .85), (.62, .85), (.90, .50), (.80, .05), (0, -.85), (-.80, .05), (-.90, .50), (-.62, .85), (-.25, .85)],
    bolt=[(.25, 1), (-.50, -.10), (-.05, -.10), (-.25, -1), (.50, .15), (.08, .15)],
    note=[(-.15, .95), (.65, .70), (.65, .35), (.08, .50), (.08, -.55), (-.10, -.85), (-.45, -.85), (-.55, -.55), (-.35, -.30), (-.15, -.30)],
    flower=[(np.sin(i * 2 * np.pi / 15) * r, np.cos(i * 2 * np.pi / 15) * r) for i in range(15) for r in [(1, 1, .5)[i % 3]]],
    dot=ring(7))


def patch(body, cloth, points, faces, paint, lift=.004):
    """A flat drawing (x, z) laid on the front of the cloth."""
    p = np.stack([points[:, 0], np.full(len(points), -.3), points[:, 1]], 1).astype(np.float32)
    for _ in range(40):
        p[:, 1] += cloth(p) * .9
    normals = gradient(cloth, p, 2e-3)
    a, b, c = p[faces[0][:3]]
    return bound(Part(p + normals * lift, faces if np.cross(b - a, c - a)[1] < 0 else faces[:, ::-1], 'ffffff', paint, normals), body)


def badge(body, cloth, outline, paint, at=(0, 1.0), size=.046, lift=.004):
    """A small sign on the chest."""
    outline = np.array(outline)
    n = len(outline)
    i = np.arange(n)
    j = (i + 1) % n
    f = np.concatenate([np.stack([i, j, j + n], 1), np.stack([i, j + n, i + n], 1), np.stack([i + n, j + n, 0 * i + 2 * n], 1)])
    return patch(body, cloth, np.concatenate([outline, outline * .5, [(0, 0)]]) * size + at, f, paint, lift)


def ribbon(body, cloth, path, wide, paint, lift=.004, closed=False):
    """A strip that follows the cloth along points near it."""
    p = settle(cloth, np.array(path, np.float32), 8)
    n = gradient(cloth, p, 2e-3)
    along = np.roll(p, -1, 0) - np.roll(p, 1, 0) if closed else np.gradient(p, axis=0)
    across = unit(np.cross(n, along))
    rows = [settle(cloth, (p + across * wide * s).astype(np.float32), 3) for s in (-.5, .5)]
    normals = np.concatenate([gradient(cloth, r, 2e-3) for r in rows])
    i = np.arange(len(p) if closed else len(p) - 1)
    j, k = (i + 1) % len(p), len(p)
    return bound(Part(np.concatenate(rows) + normals * lift, np.stack([i, j, j + k, i + k], 1), 'ffffff', paint, normals), body)


def down(x, high, low, n=7):
    return [(x, -.13, z) for z in np.linspace(high, low, n)]


def around(z, n=24):
    return [(np.sin(t) * .13, -np.cos(t) * .10, z) for t in np.arange(n) * 2 * np.pi / n]


def pocket(body, cloth, paint):
    """For both hands, on the belly."""
    x, z = np.meshgrid(np.linspace(-1, 1, 6), np.linspace(0, 1, 4))
    half = np.interp(z, (0, .45, 1), (.074, .074, .046))
    i = (np.arange(3)[:, None] * 6 + np.arange(5)).ravel()
    return [patch(body, cloth, np.stack([(x * half).ravel(), (.772 + .085 * z).ravel()], 1), np.stack([i, i + 1, i + 7, i + 6], 1), paint, .006)]


def strings(body, cloth, paint):
    """Of a hood, one a little longer."""
    made = []
    for side, long in ((-1, .075), (1, .088)):
        z = np.linspace(1.098, 1.098 - long, 4)
        line = np.stack([side * np.linspace(.034, .040, 4), np.full(4, -.3), z], 1).astype(np.float32)
        for _ in range(40):
            line[:, 1] += (cloth(line) - .004) * .9
        made.append(bound(Part(*tube(line, .0042, 4), 'ffffff', LIGHT), body))
    return made


def buttons(body, cloth, paint, x=0., high=1.065, low=.775, of=LIGHT):
    return [badge(body, cloth, ring(6), of, (x, z), .0085, .0065) for z in np.linspace(high, low, 5)]


def straps(body, cloth, paint):
    """Of a bib, from behind its upper corners over the shoulders to the waist. Many short pieces, or the shirt would come through."""
    over = np.array([(.060, -.13, 1.002), (.061, -.12, 1.03), (.062, -.09, 1.07), (.062, -.02, 1.125), (.062, .05, 1.10), (.060, .10, 1.02), (.050, .11, .90), (.046, .11, .790)])
    at = np.linspace(0, len(over) - 1, 22)
    path = np.stack([np.interp(at, np.arange(len(over)), along) for along in over.T], 1)
    return [ribbon(body, cloth, path * (side, 1, 1), .020, paint, .0065) for side in (-1, 1)]


def bib(body, cloth, paint):
    """Of dungarees: a bib with a pocket, straps and two brass buttons."""
    x, z = np.meshgrid(np.linspace(-1, 1, 6), np.linspace(0, 1, 5))
    i = (np.arange(4)[:, None] * 6 + np.arange(5)).ravel()
    front = patch(body, cloth, np.stack([(x * (.092 - .020 * z)).ravel(), (.789 + .231 * z).ravel()], 1), np.stack([i, i + 1, i + 7, i + 6], 1), paint, .008)
    flap = badge(body, cloth, [(-1, .8), (0, .8), (1, .8), (1, 0), (.75, -.8), (0, -.9), (-.75, -.8), (-1, 0)], LIGHT, (0, .915), .034, .0125)
    return [front, flap, *straps(body, cloth, paint), *[badge(body, cloth, ring(8), GOLD, (x, 1.003), .013, .0125) for x in (-.060, .060)]]


def tie(body, cloth, paint):
    return [badge(body, cloth, [(-.011, .034), (.011, .034), (.015, .012), (.010, 0), (.021, -.085), (0, -.112), (-.021, -.085), (-.010, 0), (-.015, .012)], paint, (0, 1.055), 1, .007)]


def bow(body, cloth, paint):
    return [badge(body, cloth, [(0, .10), (.35, .32), (1, .62), (1, -.62), (.35, -.32), (0, -.10), (-.35, -.32), (-1, -.62), (-1, .62), (-.35, .32)], paint, (0, 1.078), .036, .010)]


def lapels(body, cloth, paint):
    """With a white shirt between them."""
    shirt = badge(body, cloth, [(-.046, .062), (0, .058), (.046, .062), (.036, 0), (0, -.125), (-.036, 0)], LIGHT, (0, 1.035), 1, .003)
    side, middle = np.array([(.046, .066), (.072, .040), (.056, .022), (.066, .010), (.004, -.145), (0, -.125), (.036, 0)]), np.array((.047, -.010))
    return [shirt, *[badge(body, cloth, (side - middle) * (s, 1), paint, middle * (s, 1) + (0, 1.035), 1, .006) for s in (-1, 1)]]


def belt(body, cloth, paint, z=.800, wide=.026, buckle=.019, lift=.004):
    """buckle: its size; 0 for none."""
    band = ribbon(body, cloth, around(z), wide, paint, lift, closed=True)
    return [band, badge(body, cloth, [(-1, .8), (1, .8), (1, -.8), (-1, -.8)], GOLD, (0, z), buckle, lift + .005)] if buckle else [band]


def sash(body, cloth, paint):
    """A karate belt: the knot and two ends."""
    ends = [badge(body, cloth, [(-.010, 0), (.010, 0), (.010 + s * .022, -.095), (-.010 + s * .022, -.095)], paint, (s * .012, .795), 1, .010) for s in (-1, 1)]
    return [ribbon(body, cloth, around(.800), .030, paint, .005, closed=True), *ends, badge(body, cloth, ring(6), paint, (0, .800), .019, .013)]


def all_over(shape, many, size):
    """Small signs on all sides of the trunk."""
    def detail(body, cloth, paint):
        made, golden = [], np.pi * (3 - 5 ** .5)
        outline = np.array(BADGES[shape]) * size
        n = len(outline)
        for i in range(many):
            a, z = i * golden, .755 + .315 * (i + .5) / many
            way = V(np.sin(a), -np.cos(a), 0)
            c = settle(cloth, (way * .12 + V(0, 0, z))[None], 8)
            if body.arms(c)[0] < .030:
                continue
            side = V(np.cos(a), np.sin(a), 0)
            p = np.concatenate([c, c + outline[:, :1] * side + outline[:, 1:] * V(0, 0, 1)]).astype(np.float32)
            p = settle(cloth, p, 3)
            normals = gradient(cloth, p, 2e-3)
            k = np.arange(n)
            f = np.stack([0 * k, 1 + k, 1 + (k + 1) % n], 1)
            turned = np.cross(p[f[0, 1]] - p[0], p[f[0, 2]] - p[0]) @ normals[0] < 0
            made.append(bound(Part(p + normals * .0035, f[:, ::-1] if turned else f, 'ffffff', paint, normals), body))
        return made
    return detail


def spines(body, cloth, paint):
    """Along the back of a dinosaur, and its tail."""
    made = []
    for z, r in ((1.165, .030), (1.085, .036), (.995, .036), (.905, .034), (.820, .030)):
        c = settle(cloth, np.array([(0, .14, z)], np.float32), 8)[0]
        p, f = cone(c - (0, .010, 0), c + (0, .050 * r / .034, .016), r, .35)
        made.append(bound(Part(p, outwards(p, f), 'ffffff', paint), body))
    p, f = tube(np.array([(0, .07, .77), (0, .15, .72), (0, .22, .66), (0, .27, .61), (0, .30, .595)]), 1, 8)
    middles = np.repeat([(0, .07, .77), (0, .15, .72), (0, .22, .66), (0, .27, .61), (0, .30, .595)], 8, 0)
    p = middles + (p - middles) * np.repeat([.075, .062, .044, .024, .004], 8)[:, None]
    tail = bound(Part(p, outwards(p, f), 'ffffff', paint), body)
    tail.joints, tail.weights = np.zeros_like(tail.joints), np.tile([1., 0, 0, 0], (len(p), 1))  # it hangs on the hips
    return [*made, tail]


def ribs(body, cloth, paint):
    """Across the belly of a dinosaur."""
    return [ribbon(body, cloth, [(x, -.14, z - 2 * x * x) for x in np.linspace(-.036, .036, 5)], .010, LIGHT, .005) for z in np.linspace(1.03, .83, 5)]


def claws(body, cloth, paint):
    """Three on each foot, over whatever shoe one wears."""
    made = []
    for side in (-1, 1):
        for x in (.046, .076, .106):
            start = settle(cloth, np.array([(side * x, -.06, .085)], np.float32), 8)[0]
            p, f = cone(start + (0, .008, .006), start + (0, -.042, -.026), .017)
            made.append(bound(Part(p, outwards(p, f), 'ffffff', LIGHT), body))
    return made


def cone(a, b, r, thin=1.):
    t = np.arange(6) * np.pi / 3
    p = np.concatenate([np.stack([np.cos(t) * r * thin, 0 * t, np.sin(t) * r], 1) + a, [b]])
    i = np.arange(6)
    return p, np.stack([(i + 1) % 6, i, 0 * i + 6], 1)


def on_legs(make):
    """One on each leg. All of it stays on its leg's side of the middle, or the other leg would pull a part of it into the other boot."""
    def both(body, cloth, paint):
        made = [make(body, cloth, paint, side) for side in (-1, 1)]
        for part, side in zip(made, (-1, 1)):
            part.points[:, 0] = side * np.maximum(side * part.points[:, 0], .003)
        return made
    return both


def outside(z, side):
    return [(side * .19, .004, h) for h in z]


POCKET = [(-1, 1), (1, 1), (1, -.7), (0, -1.1), (-1, -.7)]
DETAILS = dict(
    pocket=pocket, strings=strings, buttons=buttons, bib=bib, tie=tie, bow=bow, lapels=lapels, belt=belt, sash=sash, spines=spines, ribs=ribs, claws=claws,
    zip=lambda *a: [ribbon(*a[:2], down(0, 1.085, .735), .011, LIGHT, .0045)],
    double=lambda *a: [button for x in (-.030, .030) for button in buttons(*a, x, 1.03, .80, of=a[2])],
    chest_pocket=lambda *a: [badge(*a[:2], POCKET, a[2], (.052, .985), .022, .0045)],
    dots=all_over('dot', 34, .0150), stars=all_over('star', 22, .025), flowers=all_over('flower', 16, .027),
    side_stripes=on_legs(lambda body, cloth, paint, s: ribbon(body, cloth, outside(np.linspace(.70, .10, 10), s), .016, paint, .0035)),
    cargo=on_legs(lambda body, cloth, paint, s: ribbon(body, cloth, outside(np.linspace(.51, .41, 3), s), .078, paint, .010)),
    turnups=on_legs(lambda body, cloth, paint, s: ribbon(body, cloth, [(s * .075 + np.sin(t) * .07, .010 - np.cos(t) * .07, .200) for t in np.arange(14) * np.pi / 7], .046, paint, .008, closed=True)),
    knees=on_legs(lambda body, cloth, paint, s: badge(body, cloth, [(-1, 1), (0, 1.1), (1, 1), (1.1, 0), (1, -1), (0, -1.1), (-1, -1), (-1.1, 0)], paint, (s * .072, .375), .028, .0045)),
    **{name: lambda body, cloth, paint, outline=outline: [badge(body, cloth, outline, paint)] for name, outline in BADGES.items()})


def sew(body, field, names, paint):
    """names: of DETAILS, with blanks between them. What is strewn all over ends before the edge."""
    cloth, edge = field
    parts = [(name, part) for name in names.split() for part in DETAILS[name](body, cloth, paint)]
    return [part for name, part in parts if name not in ('dots', 'stars', 'flowers') or edge(part.points.astype(np.float32)).max() < -.016]
