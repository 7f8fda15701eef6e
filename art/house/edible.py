"""Forms that food is made of: sausages, lumps, heaps of grains, wavy slices."""
import numpy as np
from forms import Look, as_look, curve, outward, unit
from looks import gloss


def soft_normals(p, triangles):
    """For a closed surface: each corner looks where the triangles around it look. Corners in one place share it."""
    corners = p[triangles]
    face = np.cross(corners[:, 1] - corners[:, 0], corners[:, 2] - corners[:, 0])
    _, same = np.unique(np.round(p, 6), axis=0, return_inverse=True)
    total = np.zeros((same.max() + 1, 3))
    for i in range(3):
        np.add.at(total, same.ravel()[triangles[:, i]], face)
    return unit(total[same.ravel()])


def grid(rows, columns):
    """The triangles of a net of points."""
    at = lambda i, j: i * columns + j
    return np.array([t for i in range(rows - 1) for j in range(columns - 1)
                     for t in ((at(i, j), at(i, j + 1), at(i + 1, j + 1)), (at(i, j), at(i + 1, j + 1), at(i + 1, j)))])


def lump(p, look, size, at, bumps=.06, waves=3, seed=0, turn=(0, 0, 0), dark=.75, around=24, rings=14):
    """A ball that nobody has polished; `size` is half its width, height and depth. Its hollows are darker."""
    chance = np.random.default_rng(seed)
    a, b = np.meshgrid(np.linspace(-np.pi / 2, np.pi / 2, rings), np.linspace(0, 2 * np.pi, around + 1), indexing='ij')
    way = np.stack([np.cos(a) * np.sin(b), np.sin(a), np.cos(a) * np.cos(b)], -1).reshape(-1, 3)
    height = sum(np.sin(way @ chance.normal(0, waves, 3) + chance.uniform(0, 6)) for _ in range(5)) / 3
    points = way * (1 + bumps * height)[:, None] * size
    triangles = outward(points, way, grid(rings, around + 1))
    shade = dark + (1 - dark) * np.clip(.6 + .5 * height, 0, 1)
    return p.add(look, points, soft_normals(points, triangles), triangles, at, turn, as_look(look).rgb() * shade[:, None])


def sweep(p, look, line, radius, around=10, at=(0, 0, 0), turn=(0, 0, 0), flat=1., stripes=None):
    """A sausage along a line; `radius` is one number or one for each point. `stripes`: colours that take turns along it."""
    line = np.array(line, float)
    radius = np.broadcast_to(np.asarray(radius, float), len(line))
    if 2 < len(line) < 8 and radius.max() > .008:    # a few points say where it goes; what is thick must not show corners
        fine = curve(np.column_stack([line, radius]), 4, closed=False)
        line, radius = fine[:, :3], np.maximum(fine[:, 3], .0005)
    k = len(line)
    along = unit(np.gradient(line, axis=0))
    side = np.cross(along[0], (.3, .2, 1))
    p_, n_ = [], []
    a = np.linspace(0, 2 * np.pi, around + 1)
    for i in range(k):
        side = unit(side - along[i] * (side @ along[i]))
        up = np.cross(along[i], side)
        ring = np.cos(a)[:, None] * side + np.sin(a)[:, None] * up * flat
        p_.append(line[i] + ring * radius[i])
        n_.append(unit(np.cos(a)[:, None] * side * flat + np.sin(a)[:, None] * up))
    for end, i in ((0, 0), (k - 1, k - 1)):   # round ends
        way = -along[i] if end == 0 else along[i]
        cap = [line[i] + way * radius[i] * .7 + (p_[i] - line[i]) * .01]
        p_ = cap + p_ if end == 0 else p_ + cap
        n_ = [np.tile(way, (around + 1, 1))] + n_ if end == 0 else n_ + [np.tile(way, (around + 1, 1))]
    points, normals = np.concatenate(p_), np.concatenate(n_)
    colour = None
    if stripes:
        tones = np.array([as_look(c).rgb() for c in stripes])
        colour = np.repeat(tones[np.arange(k + 2) % len(tones)], around + 1, 0)
    return p.add(look, points, normals, outward(points, normals, grid(k + 2, around + 1)), at, turn, colour)


def turned_smooth(p, look, profile, at, turn=(0, 0, 0), around=28, size=1., **more):
    """A lathe's work without corners: an apple, an egg."""
    line = curve(np.array(profile, float) * size, 4, closed=False)
    line[:, 0] = np.maximum(line[:, 0], 0)
    return p.lathe(look, line, at, turn, around, **more)


def arc(radius, start, end, parts=12, tall=1., rise=0.):
    """A piece of a circle in the x-y plane; it may climb along z."""
    a = np.radians(np.linspace(start, end, parts))
    return np.stack([radius * np.cos(a), radius * tall * np.sin(a), np.linspace(0, rise, parts)], 1)


def grains(p, look, count, spread, at, size=(.004, .009), seed=0, heap=0., looks=None):
    """Rice, mince, oats: short rods in a heap. `spread` is its half width and depth, `heap` its height in the middle."""
    chance = np.random.default_rng(seed)
    for i in range(count):
        r, a = np.sqrt((i + .5) / count), i * 2.39996
        x, z = r * spread[0] * np.sin(a), r * spread[1] * np.cos(a)
        y = heap * (1 - r * r)
        way = unit(np.array([*chance.normal(0, 1, 1), chance.normal(0, .35), *chance.normal(0, 1, 1)])) * size[1]
        middle = np.array(at) + (x, y, z)
        tone = looks[i % len(looks)] if looks else look
        sweep(p, tone, [middle - way, middle, middle + way], (size[0] * .7, size[0], size[0] * .7), 5)


def wavy(p, looks, wide, long, at, turn=(0, 0, 0), wave=.012, times=3., thick=.004):
    """A slice that has seen a pan. `looks` are its stripes from left to right, each with its part of the width."""
    rows = 22
    t = np.linspace(0, 1, rows)
    total, x = sum(part for _, part in looks), -wide / 2
    for i, (look, part) in enumerate(looks):
        next_ = x + wide * part / total
        wobble = lambda e: .05 * wide * np.sin(7 * t + 2 * e)
        for way in (1, -1):
            z = wave * np.sin(t * times * 2 * np.pi) + way * thick / 2
            left = np.stack([x + (wobble(i) if i else 0 * t), (t - .5) * long, z], 1)
            right = np.stack([next_ + (wobble(i + 1) if i + 1 < len(looks) else 0 * t), (t - .5) * long, z], 1)
            points = np.stack([left, right], 1).reshape(-1, 3)
            slope = -wave * times * 2 * np.pi * np.cos(t * times * 2 * np.pi) / long
            normals = unit(np.repeat(np.stack([0 * t, slope, 1 + 0 * t], 1), 2, 0)) * way
            p.add(look, points, normals, outward(points, normals, grid(rows, 2)), at, turn)
        x = next_


def dish(p, radius=.13, look=gloss('f4f1ec', .2), rim='2f9c8d'):
    """A flat plate with a coloured line."""
    p.lathe(look, [(0, 0), (radius * .55, 0), (radius * .62, .004), (radius, .016), (radius, .019), (radius * .97, .020), (radius * .62, .009), (0, .008)], (0, 0, 0), around=36)
    p.ring(gloss(rim, .3), radius * .985, .0022, (0, .0185, 0), around=36, sides=5)


def bowl(p, radius=.10, high=.07, look=gloss('2f9c8d', .25), inside=None):
    """Open at the top; what is in it begins at three quarters of its height."""
    inside = inside or gloss('f4f1ec', .25)
    p.lathe(look, [(0, 0), (radius * .45, 0), (radius * .5, .006), (radius * .85, high * .45), (radius, high), (radius * .96, high + .003)], (0, 0, 0), around=32)
    p.lathe(inside, [(radius * .96, high + .003), (radius * .92, high), (radius * .78, high * .5), (0, high * .2)], (0, 0, 0), around=32)


def board(p, wide=.26, deep=.17, look=Look('d39a62', .5, grain=.8)):
    p.box(look, (wide, .014, deep), (0, .007, 0), .006)


def sprig(p, at, turn=(0, 0, 0), size=.05, look=gloss('4f9a54', .6), leaves=5):
    """Something green on top."""
    for i in range(leaves):
        p.leaf(look, size, size * .45, at, (turn[0], turn[1] + i * 360 / leaves, turn[2]), 50, 30, 3)
