"""Finds a place for each decoration: on a wall, on a shelf, at the side of the room or in its middle.

What was bought for one house moves along into all later ones, so the last has to hold them all.
"""
import json
import struct
from dataclasses import dataclass
from functools import cache
from pathlib import Path

import numpy as np

ASSETS = Path(__file__).resolve().parents[2] / 'assets'
SOLID, KEPT_FREE, RUG, IN_SIGHT = 1, 2, 4, 8   # what takes room: a thing, where somebody stands, what lies flat, what no picture may cover
WAY = .62                          # metres that somebody needs to pass


@cache
def bounds(model):
    data = (ASSETS / f'{model}.glb').read_bytes()
    file = json.loads(data[20:20 + struct.unpack_from('<I', data, 12)[0]])

    def corners(index, at):
        node = file['nodes'][index]
        at = at + node.get('translation', 0)
        for part in file['meshes'][node['mesh']]['primitives'] if 'mesh' in node else ():
            yield from (at + file['accessors'][part['attributes']['POSITION']][end] for end in ('min', 'max'))
        for child in node.get('children', ()):
            yield from corners(child, at)
    found = np.array(list(corners(file['scenes'][0]['nodes'][0], np.zeros(3))))
    return found.min(0), found.max(0)


def moved(at, turn, by):
    """The place `by` as seen from `at`, in the house. Takes arrays of them, too."""
    c, s = np.cos(np.radians(turn)), np.sin(np.radians(turn))
    return at + np.stack([by[0] * c + by[2] * s, by[1] + 0 * c, by[2] * c - by[0] * s], -1)


def boxes(at, turn, low, high):
    """Upright boxes, a row each: middle, half size, turn."""
    low, high, turn = np.array(low, float), np.array(high, float), np.atleast_1d(turn)
    return np.c_[moved(np.atleast_2d(at), turn, (low + high) / 2), np.tile((high - low) / 2, (len(turn), 1)), np.radians(turn)]


def gaps(these, others):
    """How far each of these is from the nearest of the others; below 0 it is in one."""
    if not len(others):
        return np.full(len(these), 9.)
    a, b = these[:, None], others[None]
    way = a[..., :3] - b[..., :3]
    c, s = np.abs(np.cos(a[..., 6] - b[..., 6])), np.abs(np.sin(a[..., 6] - b[..., 6]))
    apart = [np.abs(way[..., 1]) - a[..., 4] - b[..., 4]]
    apart[0] = np.where(apart[0] > -.005, apart[0] + .3, apart[0])   # what is above or below isn't in the way
    for one, other in ((a, b), (b, a)):
        cos, sin = np.cos(one[..., 6]), np.sin(one[..., 6])
        apart += [np.abs(way[..., 0] * cos - way[..., 2] * sin) - one[..., 3] - other[..., 3] * c - other[..., 5] * s,
                  np.abs(way[..., 0] * sin + way[..., 2] * cos) - one[..., 5] - other[..., 3] * s - other[..., 5] * c]
    return np.max(apart, 0).min(1)


@dataclass
class Row:
    """A line along which things of a kind may be. They look along its +z, and have their backs on it."""
    kind: str
    at: np.ndarray
    turn: float
    long: float
    owner: object        # the wall or storey that gets them
    seen: bool           # from where the camera begins
    headroom: float = 9
    deep: float = 9


class Room:
    """What is taken on one storey."""

    def __init__(self, outline):
        self.outline, self.rows, self.taken, self.kinds = np.array(outline, float), [], np.zeros((0, 7)), np.zeros(0, int)

    def take(self, kind, at, turn, low, high):
        self.taken, self.kinds = np.r_[self.taken, boxes(at, turn, low, high)], np.r_[self.kinds, kind]

    def gaps(self, these, kinds):
        return gaps(these, self.taken[self.kinds & kinds > 0])

    def from_walls(self, these):
        a, b = self.outline, np.roll(self.outline, -1, 0)
        turn = np.arctan2(-(b - a)[:, 1], (b - a)[:, 0])
        inside = (these[:, :1] - a[:, 0]) * np.sin(turn) + (these[:, 2:3] - a[:, 1]) * np.cos(turn)
        return (inside - these[:, 3:4] * np.abs(np.sin(these[:, 6:] - turn)) - these[:, 5:6] * np.abs(np.cos(these[:, 6:] - turn))).min(1)

    def grid(self, step=.2):
        (left, back), (right, front) = self.outline.min(0), self.outline.max(0)
        return np.array([(x, 0, z) for x in np.arange(left, right, step) for z in np.arange(back, front, step)])

    def along_rows(self, kind, low, high, looked_at):
        """Yields (worth, place, turn, owner) of the best place on each row, if possible near to a point that one looks at."""
        size = high - low
        for row in self.rows:
            if row.kind != kind or size[1] > row.headroom or size[2] > row.deep + .06 or size[0] > row.long:
                continue
            x = np.arange(-low[0] + .02, row.long - high[0] + .001, .04)
            y = -(low[1] + high[1]) / 2 if kind == 'wall' else 0
            z = max(0, -low[2]) if kind == 'wall' else row.deep / 2 - (low[2] + high[2]) / 2 if kind == 'shelf' else .05 - low[2]
            turn = np.full(len(x), row.turn)
            at = moved(row.at, turn, (x, y, z))
            if not len(at):
                continue
            these = boxes(at, turn, low, high)
            gap = self.gaps(these, SOLID | dict(shelf=0, wall=IN_SIGHT, floor=IN_SIGHT | KEPT_FREE)[kind])
            fits = (gap > .03) & (self.from_walls(these) > -.07)
            if kind == 'wall':
                fits &= (at[:, 1] + high[1] < 2.54) & (self.gaps(boxes(at, turn, low, high + (0, 0, .2)), SOLID) > 0)
            if kind == 'floor':
                before = boxes(at, turn, (low[0], 0, high[2]), (high[0], 1, high[2] + WAY))
                fits &= self.gaps(before, SOLID) > 0
            # Near its neighbour, so that no gap is left that is too small for anything; tall things where they hide nothing.
            worth = -np.abs(gap - (.16 if kind == 'wall' else .07)).clip(0, .4) + ((row.seen - .5) * (size[1] - .7) * 3 if kind == 'floor' else row.seen)
            worth += -.3 * abs(row.at[1] - 1.7) if kind == 'wall' else .3 * min(row.headroom, 1)
            far = 0 * gap if looked_at is None else np.linalg.norm(at - looked_at, axis=1)
            if fits.any():
                best = np.argmax(np.where(fits, worth - .4 * far, -99))
                yield worth[best] - .08 * far[best], at[best], row.turn, row.owner

    def in_the_open(self, kind, low, high, owner):
        at = self.grid()
        for turn in (0, 90):
            these = boxes(at, np.full(len(at), turn), low, np.maximum(high, (-9, .2, -9)))
            walls, things = self.from_walls(these), self.gaps(these, SOLID)
            if kind == 'rug':
                fits, worth = (walls > .1) & (self.gaps(these, RUG) > .1) & (things > -.35), np.minimum(things, .5)
            else:   # what isn't walked round keeps a piece of furniture company
                fits = (walls > WAY) & (things > (WAY if kind == 'middle' else .04)) & (self.gaps(these, KEPT_FREE) > -.02)
                worth = -things - 3 - .05 * (at[:, 0] + at[:, 2]) * high[1]
            for best in np.flatnonzero(fits)[np.argsort(-worth[fits], kind='stable')][:40]:
                if kind != 'floor' or self.leaves_ways(these[best]):
                    yield worth[best] - turn / 900, at[best], turn, owner
                    break

    def leaves_ways(self, box):
        """Whether one gets round it in a few steps, from wherever one could stand beside it."""
        steps = np.arange(-1.5, 1.51, .1)
        at = np.array([(box[0] + x, 0, box[2] + z) for x in steps for z in steps])
        people = boxes(at, np.zeros(len(at)), (0, .1, 0), (0, 1.5, 0))
        was_free = ((self.gaps(people, SOLID) > WAY / 2) & (self.from_walls(people) > WAY / 2)).reshape(len(steps), -1)
        from_it = gaps(people, box[None]).reshape(was_free.shape)
        free = was_free & (from_it > WAY / 2)
        beside = free & (from_it < WAY / 2 + .15)
        reached = beside & (np.cumsum(beside).reshape(free.shape) == 1)
        for _ in range(45):
            wide = np.pad(reached, 1)
            reached = free & (reached | wide[2:, 1:-1] | wide[:-2, 1:-1] | wide[1:-1, 2:] | wide[1:-1, :-2])
        return beside.any() and reached[beside].all()

    def offers(self, kind, low, high, owner, looked_at=None):
        in_rows = list(self.along_rows(kind, low, high, looked_at))
        return in_rows if in_rows or kind in ('wall', 'shelf') else self.in_the_open(kind, low, high, owner)

    def settle(self, kind, at, turn, low, high):
        self.take(RUG if kind == 'rug' else SOLID, at, turn, low, np.maximum(high, (-9, .02, -9)))
        if kind == 'floor':
            self.take(KEPT_FREE, at, turn, (low[0] / 2, 0, high[2]), (high[0] / 2, 1, high[2] + WAY))

    def standing_room(self, count, near):
        """Places for guests, as near to a point as there is room."""
        at = self.grid()
        these = boxes(at, np.zeros(len(at)), (0, .1, 0), (0, 1.6, 0))
        at = at[(self.from_walls(these) > .7) & (self.gaps(these, SOLID) > .42)]
        found = []
        for place in at[np.argsort(np.linalg.norm(at - near, axis=1), kind='stable')]:
            if len(found) < count and all(np.linalg.norm(place - other) > .95 for other in found):
                found.append(place)
        if len(found) < count:
            raise ValueError(f'there is only room for {len(found)} of {count} guests')
        return found
