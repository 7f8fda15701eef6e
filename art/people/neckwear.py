"""What is worn around the neck. It lies on a shirt; the morph `chaqueta` lifts it onto a jacket."""
import clothes
import numpy as np
import rolls
from details import BADGES, DARK, GOLD, badge, ribbon
from glb import Paint, Part, smooth
from rolls import even, roll, shade, uneven
from shapes import cut, ellipsoid, gradient, join, settle
from tailor import bound, tube, unit

SHIRT, JACKET = .018, .039  # how far the cloth below lies off the body
AHEAD = (0, -1, 0)


def below(body, loose=SHIRT, collar=(.078, .082)):
    """What neckwear lies on: cloth, and inside its collar the bare neck."""
    cloth = clothes.top(body, sleeve=.325, loose=loose)[0]
    inside = lambda p: ellipsoid(p, (0, -.018, 1.190), (*collar, .080))
    return lambda p: join(.02, body.trunk(p), cut(.01, cloth(p), -inside(p)))


def off(field, way, wide=6e-3):
    """The directions off the body along a way."""
    return gradient(field, way.astype(np.float32), wide)


def onto_jackets(body, parts, wool):
    """Everything lies as far off a jacket as it lies off a shirt. Wool lies over the collar, too, even if that is of fur; beads hang inside."""
    shirt, jacket = below(body), below(body, JACKET + .008, (.047, .049)) if wool else below(body, JACKET)
    for part in parts:
        start = p = np.asarray(part.points, np.float32)
        for _ in range(5):
            p = p - off(jacket, p, 2e-3) * (jacket(p) - shirt(start))[:, None]
        part.morphs = dict(chaqueta=p)
    return parts


# ---- Ways along which things lie. lift: how far above the cloth.

def calmed(way, times=1):
    """A closed way without jumps."""
    for _ in range(times):
        way = (np.roll(way, 1, 0) + 2 * way + np.roll(way, -1, 0)) / 4
    return way


def hang(field, lift, x, high, low, n=8):
    """Down the chest; x: at the top and at the bottom."""
    p = np.stack([np.linspace(*x, n), np.full(n, -.16), np.linspace(high, low, n)], 1).astype(np.float32)
    for _ in range(40):
        p[:, 1] += (field(p) - lift) * .8
    return p


def necklace(field, lift, front, n):
    """Close round the neck behind, down to this height in front."""
    t = np.arange(90) * 2 * np.pi / 90
    ahead = ((1 + np.cos(t)) / 2) ** 1.3
    p = np.stack([np.sin(t) * .062, .006 - np.cos(t) * .064, 1.145 + (front - 1.145) * ahead], 1)
    for _ in range(3):  # settling pulls the points apart where shoulders and neck meet
        p = even(calmed(settle(lambda q: field(q) - lift, p.astype(np.float32), 6), 3), 90, True)
    return even(p, n, True)


def around(x, y, front, back, n):
    """A wide way round the neck, and the directions off it. x, y: how wide; front, back: heights."""
    t = np.arange(n) * 2 * np.pi / n
    out = np.stack([np.sin(t), -np.cos(t), 0 * t], 1)
    way = out * (x, y, 1) + (0, .004, back)
    way[:, 2] += (front - back) * ((1 + np.cos(t)) / 2) ** 1.6
    return way, unit(out + (0, 0, .45))


def over_the_neck(field, lift, x, ends, n):
    """From one end up the chest, behind the neck, and down to the other end. x: at the neck and at the ends; ends: heights."""
    t = np.linspace(-.62, .62, 40) * np.pi
    neck = np.stack([np.sin(t) * .075, .006 + np.cos(t) * .070, 0 * t + 1.135], 1)
    neck = settle(lambda q: field(q) - lift, neck.astype(np.float32), 8)
    left, right = (hang(field, lift, (side * x[0], side * x[1]), 1.085, low, 12) for side, low in zip((-1, 1), ends))
    p = even(np.concatenate([left[::-1], neck, right]), 120)
    for _ in range(14):
        p[1:-1] = (p[:-2] + 2 * p[1:-1] + p[2:]) / 4
    return even(p, n)


def round_shoulders(field, lift, front, side, back, n):
    """Over both upper arms, at these heights."""
    t = np.arange(n) * 2 * np.pi / n
    out, r = np.stack([np.sin(t), -np.cos(t), 0 * t], 1), np.full(n, .40)
    z = np.where(np.cos(t) > 0, front, back) * np.cos(t) ** 2 + side * np.sin(t) ** 2
    for _ in range(60):
        p = out * r[:, None] + np.stack([0 * t, 0 * t + .004, z], 1)
        r = r - .6 * (field(p.astype(np.float32)) - lift)
    return even(calmed(p, 2), n, True)


# ---- Things. Each gets the body and two paints.

def scarf(body, wool, trim, thick=.026, ends=(.905, .865), half=.027, stripes=2, pompoms=False):
    """Twice round the neck, and two ends with stripes."""
    field, parts = below(body), []
    for x, y, front, back, size, n in ((.090, .094, 1.092, 1.148, 1, 24), (.078, .080, 1.130, 1.174, .84, 22)):
        way, out = around(x, y, front, back, n)
        folds = thick * size * (1 + .09 * np.sin(np.arange(n) * 2 * np.pi / n * 5 + front * 40))
        parts += roll(way, out, 1.15 * folds, .80 * folds, wool, closed=True, light=shade(6))
    for x, low, lift in (((.020, .046), ends[0], .016), ((-.004, -.034), ends[1], .011)):
        way = hang(field, lift, x, 1.105, low, 10)
        paints = [trim if i in range(8, 8 - 2 * stripes, -2) else wool for i in range(9)]
        parts += roll(way, off(field, way), half * np.interp(np.arange(10), (0, 2, 9), (.72, .95, 1.08)), .0095, paints, light=shade(6))
        if pompoms:
            parts += pompom(way[-1] - (0, .006, .014), .027, trim)
    return parts


def pompom(at, size, paint):
    high, wool = np.linspace(-1, 1, 6), uneven(6, 7, .12)
    way = at + np.stack([0 * high, 0 * high, high * size * .94], 1)
    r = size * np.sqrt(np.maximum(1 - high ** 2, .05))
    return roll(way, AHEAD, r, r, paint, 7, fluff=wool, light=.05 + .85 * wool)


def bow(body, silk, trim, size=1., tails=0., gem=False):
    """A bow tie on a ribbon that shows wherever a collar is open. tails: how long its ends hang down."""
    field = below(body)
    at = hang(field, .013, (0, 0), 1.094, 1.0, 2)[0]
    x = np.array([0, .010, .022, .036, .048, .054]) * size
    crease = np.where(np.arange(8) % 4 < 2, 1, .93) * np.array([.70, .80, .94, 1, 1, .96])[:, None]
    parts = []
    for side in (-1, 1):
        half = at + np.stack([side * x, 1.2 * x ** 1.5, 0 * x], 1)
        parts += roll(half, AHEAD, np.array([.011, .014, .021, .029, .031, .027]) * size, np.array([.008, .009, .012, .014, .012, .006]) * size, silk, 8, light=crease)
        if tails:
            way = hang(field, .007, (side * .008, side * .030), 1.088, 1.088 - tails, 6)
            parts += roll(way, off(field, way), np.linspace(.011, .019, 6), .004, silk, 4, light=.92)
    knot = np.array([(0, 0, -.0135), (0, -.003, -.008), (0, -.004, 0), (0, -.003, .008), (0, 0, .0135)]) * size + at - (0, .006, 0)
    parts += roll(knot, AHEAD, np.array([.008, .011, .0115, .011, .008]) * size, np.array([.006, .010, .011, .010, .006]) * size, trim, 8)
    if gem:
        parts += rolls.beads((at - (0, .020 * size, 0))[None], .0085, [GOLD], 7)
    neck = around(.05, .058, 1.096, 1.134, 18)[0]
    return [*parts, ribbon(body, body.trunk, neck, .016, trim, .004, closed=True)]


def beads(body, first, second, strands=((1.035, 19, .0135),), pendant='', sides=5):
    """strands: height in front, number and size of the beads. Behind the neck one sees the thread."""
    field, parts = below(body), []
    for front, many, size in strands:
        way = np.roll(necklace(field, size * .55, front, 90), 30, 0)[:61]  # from shoulder to shoulder
        sizes = size * (.78 + .22 * np.sin(np.linspace(0, np.pi, many)))
        parts += rolls.beads(even(way, many), sizes, [first] if pendant else [first, second], sides)
    thread = np.roll(necklace(field, .003, strands[0][0], 90), -28, 0)[:36]
    parts.append(Part(*tube(even(thread, 9), .0035, 3), 'ffffff', GOLD))
    if pendant:
        at = hang(field, .008, (0, 0), strands[-1][0] - .024, .8, 2)[0]
        parts += [badge(body, field, BADGES[pendant], GOLD, (0, at[2]), .024, .008), *rolls.beads((at - (0, .006, 0))[None], .0125, [second], 7)]
    return parts


def boa(body, first, second, ends=(.79, .85), thick=.030, n=24, many=200):
    """Feathers of two colours that stand out all round."""
    field = below(body)
    way = over_the_neck(field, thick * .7, (.060, .066), ends, n)
    size = thick * np.minimum(1, .5 + np.minimum(np.arange(n), np.arange(n)[::-1]) * .25)
    return roll(way, off(field, way, 8e-3), size * .72, size * .72, first, 5, light=.74) + rolls.feathers(way, size, (first, first, second), many)


def ermine(way, along, out):
    """Dark tips on white fur, in three rows."""
    n, up = len(way), np.cross(out, along)
    high = np.resize([.018, -.014, .002], n)[:, None]
    middle = way + up * high + out * (.0245 - 4 * high ** 2)
    corners = np.stack([middle + up * .008, middle - along * .0055, middle - up * .016, middle + along * .0055], 1)
    return Part(corners.reshape(-1, 3), np.arange(4 * n).reshape(-1, 4), 'ffffff', DARK, np.repeat(out, 4, 0))


def stole(body, white, trim, n=36):
    """Fur round the shoulders, held by a brooch with a ribbon."""
    shoulders = lambda p: join(.07, body.trunk(p), body.arms(p))
    way, hairs = round_shoulders(shoulders, .034, 1.020, 1.085, 1.080, n), uneven(n, 10, .07)
    out = calmed(off(shoulders, way), 2)
    parts = roll(way, out, .050, .021, white, 10, closed=True, fluff=hairs, light=shade(10, .80) * (.1 + .88 * hairs))
    for side in (-1, 1):
        parts += roll(hang(below(body), .010, (side * .010, side * .034), 1.0, .885, 6), AHEAD, np.linspace(.012, .020, 6), .004, trim, 4, light=.95)
    fur = lambda p: shoulders(p) - .054
    at = hang(fur, .008, (0, 0), 1.022, .9, 2)[0]
    parts.append(ermine(way[1::2], unit(np.roll(way, -1, 0) - np.roll(way, 1, 0))[1::2], out[1::2]))
    return [*parts, badge(body, fur, BADGES['flower'], GOLD, (0, at[2]), .030, .003), *rolls.beads(at[None] + (0, .008, 0), .015, [trim], 7)]


def bandana(body, cotton, trim, low=.955, half=.092):
    """A folded square: a roll round the neck, and in front a corner with a border and dots."""
    field = below(body)
    parts = roll(*around(.074, .080, 1.108, 1.150, 22), .019, .012, cotton, closed=True, light=shade(6))
    x, down = (a.ravel() for a in np.meshgrid(np.linspace(-1, 1, 11), (0, .3, .6, .84, 1)))
    p = np.stack([x * half * (1 - down), 0 * x - .3, (1.112 + .030 * x ** 2) * (1 - down) + low * down], 1).astype(np.float32)
    for _ in range(40):
        p[:, 1] += (field(p) - .010 - .003 * np.cos(x * 9) * (1 - down)) * .8
    row, column = np.divmod(np.arange(40), 10)
    i = row * 11 + column
    f = np.stack([i, i + 11, i + 12, i + 1], 1)
    border = (row == 3) | (column == 0) | (column == 9)
    parts += [Part(p, f[border == at_edge], 'ffffff', paint, smooth(p, f)) for at_edge, paint in ((False, cotton), (True, trim))]
    dots = (0, 1.075), (-.036, 1.083), (.036, 1.083), (-.018, 1.045), (.018, 1.045), (0, 1.015)
    return parts + [badge(body, lambda q: field(q) - .010, BADGES['dot'], trim, at, .0075, .005) for at in dots]


KINDS = dict(scarf=scarf, bow=bow, beads=beads, boa=boa, stole=stole, bandana=bandana)


def neckwear(body, kind, colour, trim, rough=.8, **numbers):
    first, second = (Paint(rough, tint=tint, colour=c, name='neck') for tint, c in ((1, colour), (2, trim)))
    return onto_jackets(body, [bound(part, body) for part in KINDS[kind](body, first, second, **numbers)], kind in ('scarf', 'boa', 'bandana'))
