"""How a place is put together. All that stands still is merged into a few models, which is what keeps a full hall cheap."""
from dataclasses import replace
from functools import cache
from types import SimpleNamespace

import numpy as np
from catalogue import PIECES
from colours import srgb
from forms import Look, Piece, rectangle, turned
from glb import Paint
from shade import bake

MODELS = {}
FLAT = (-90, 0, 0)   # lays a sheet on the floor
LAYERS = 'floor', 'back', 'left', 'things', 'air'


def place(build):
    """Marks a function that fills the models NAME_floor, _back and _left (walls), _things (in the way) and _air (not)."""
    def make():
        layers = {layer: Piece(f'{build.__name__}_{layer}') for layer in LAYERS}
        build(SimpleNamespace(**layers))
        return [p for p in layers.values() if p.count()]
    MODELS[build.__name__] = make
    return build


def model(build):
    """Marks a function that fills a model of its own: something that moves, or that one clicks."""
    def make():
        p = Piece(build.__name__)
        build(p)
        return [p]
    MODELS[build.__name__] = make
    return build


@cache
def made(thing, *options):
    if isinstance(thing, str):
        p = PIECES[thing]()
    else:
        p = Piece('thing')
        thing(p, *options)
    bake(p)
    return p


def put(into, thing, at, turn=0, size=1., *options, tint=None):
    """Merges a piece of the house (by name) or what a function builds (with its options). `tint` replaces its first colour."""
    merge(into, made(thing, *options), turned(turn if np.ndim(turn) else (0, turn, 0)) * size, np.array(at, float), tint)


def merge(into, piece, matrix, at, tint):
    crosses = abs(matrix[2][0]) > abs(matrix[0][0])   # then what ran along x runs along z
    for (paint, _), (points, normals, colours, triangles) in piece.meshes.items():
        dye = srgb(tint if tint and paint.tint == 1 else paint.colour) if paint.tint else 1
        glow = round(srgb(paint.glow)[0] ** 2.2 * 3) / 3 if paint.glow else 0   # few kinds of paint: a model has 32 at most
        look = Look('ffffff', .3 if paint.rough < .45 else .8, (-.8 if crosses != (paint.grain < 0) else .8) if paint.grain else 0, glow * .9, even=True)
        turned_normals = normals[0] @ matrix.T
        turned_normals /= np.maximum(np.linalg.norm(turned_normals, axis=1, keepdims=True), 1e-9)
        into.add(look, points[0] @ matrix.T, turned_normals, triangles[0], at, colour=colours[0] * dye)
    for part in piece.parts:
        merge(into, part, matrix @ turned((0, part.turn, 0)), at + matrix @ part.at, tint)


def of_the_hour(p):
    """What lies behind windows: shown unlit, it keeps its colours and takes the hour's light, `tint3`."""
    old, p.meshes = p.meshes, {}
    for points, normals, colours, triangles in old.values():
        new = p.meshes.setdefault((Paint(tint=3, colour='ffffff'), True), ([], [], [], []))
        start = sum(map(len, new[0]))
        for where, what in zip(new, (points, normals, colours, [t + start for t in triangles])):
            where.extend(what)


def flat(colour, rough=.8):
    """For large surfaces, which take no darkness from corners."""
    return replace(colour, even=True) if isinstance(colour, Look) else Look(colour, rough, even=True)


def slab(p, side, wide, deep, at=(0, 0, 0), thick=.16):
    """The cut edge of a floor; its top comes from `tiles`."""
    p.box(flat(side), (wide, thick, deep), (at[0], at[1] - thick / 2, at[2]), 0, without='top bottom')


def tiles(p, colour_of, wide, deep, size, at=(0, 0, 0), rough=.8):
    """Side by side and never above each other: every layer of floor costs its pixels again."""
    across, along = (size, size) if np.ndim(size) == 0 else size
    columns, rows = round(wide / across), round(deep / along)
    for i in range(columns):
        for j in range(rows):
            x, z = (i + .5) * wide / columns - wide / 2, (j + .5) * deep / rows - deep / 2
            look = flat(colour_of(i, j), rough)
            if along > across:
                look = replace(look, grain=-look.grain)
            p.sheet(look, rectangle(wide / columns, deep / rows), (at[0] + x, at[1], at[2] + z), FLAT)


def speckled(*tones, seed=1):
    chance = np.random.default_rng(seed)
    return lambda i, j: tones[chance.integers(len(tones))]


def wall(p, wide, bands, top='fbf3e6', thick=.14):
    """Along x, with its face at z = 0. `bands` are (colour, up to which height), from the floor."""
    low = 0
    for colour, high in bands:
        p.box(flat(colour), (wide, high - low, thick), (0, (low + high) / 2, -thick / 2), 0, without='top bottom')
        low = high
    p.box(flat(top), (wide + .02, .08, thick + .05), (0, low + .04, -thick / 2), 0, without='bottom')


def walls(site, wide, deep, back, left):
    """Both are built along x; the left one is turned, so that its x runs towards the back."""
    put(site.back, back, (0, 0, -deep / 2))
    put(site.left, left, (-wide / 2, 0, 0), 90)
