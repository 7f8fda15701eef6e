"""What stands around a house. It is shown unlit: its light is painted in, and tinted by the hour."""
from kit import *
from glb import Paint

TO_SUN = unit(np.array([.35, .8, .5]))
PANE = light('ffffff')   # dark by day, lit at night
SHADOW = Glass('1c2450', clear=.2)
SIDES = dict(north=180, east=90, south=0, west=-90)   # the way each looks, away from the house
ROOFS = 'c5543f', '7d6bb0', '3f8a80', 'd9765a', '5f6f9c'
PASTELS = 'f7d9a8', 'f5b5c4', 'fbf1dd', 'ffd98a', 'b9e0d2', 'b7cdf0', 'f2b79a', 'd6c6f0'


def paint_in(piece, keeps_its_light=False, of_hour=3):
    """Tint 3 is the light of the hour (1 on the house itself), tint 4 that of windows. What is Glass and glows has its own."""
    old, piece.meshes = piece.meshes, {}
    for (paint, _), mesh in old.items():
        points, normals, colours, triangles = (np.concatenate(a) for a in mesh)
        tint = 0 if keeps_its_light or (paint.glow and paint.clear < 1) else 4 if paint.glow else of_hour
        if not paint.glow:
            sun = np.clip(normals @ TO_SUN / TO_SUN[1], 0, 1)[:, None]
            colours = colours * (np.array([.70, .71, .82]) * (1 - sun) + sun)
        new = piece.meshes.setdefault((Paint(tint=tint, colour='ffffff' if tint else '', clear=paint.clear), True), ([], [], [], []))
        for where, what in zip(new, (points, normals, colours, triangles + sum(map(len, new[0])))):
            where.append(what)
    for part in piece.parts:
        paint_in(part, part.name in ('night', 'sky', 'earth'))
    return piece


def hull(points):
    points = sorted(set(map(tuple, np.round(points, 1))))

    def half(points):
        line = []
        for q in points:
            while len(line) > 1 and np.cross(np.subtract(line[-1], line[-2]), np.subtract(q, line[-2])) <= 1e-6:
                line.pop()
            line.append(q)
        return line[:-1]
    return half(points) + half(points[::-1])


class Outdoors:
    """The ground with all that is low, and four sides whose tall things fade when they would hide the house."""

    def __init__(self, outline, level):
        self.outline, self.level, self.rng = np.array(outline, float), level, np.random.default_rng(1)
        self.ground, self.sides = Piece('ground'), {side: Piece(side) for side in SIDES}
        self.night = self.ground.part('night')
        self.shadows = 0
        self.alive = []   # side or 'ground', movement, its model, where, steps a second

    def side_of(self, x, z):
        beyond = np.maximum(np.abs((x, z)) - np.abs(self.outline).max(0), 0)
        return ('east' if x > 0 else 'west') if beyond[0] > beyond[1] else 'south' if z > 0 else 'north'

    def cover(self, look, outline, layer=0, y=None):
        lying(self.ground, look, outline, (self.level if y is None else y) + .012 * layer)

    def put(self, piece, x, z, turn=0, scale=1., y=None, shadow=True, moves=None, steps=6, part_of=None):
        """`moves` names a movement of assets/homes/alive/: then it is a model of its own. A part fades with the whole."""
        y, one = self.level if y is None else y, Piece('')
        stamp(one, piece, (x, y, z), turn, scale)
        points = points_of(one)
        far = np.linalg.norm(np.maximum(np.abs((x, z)) - np.abs(self.outline).max(0), 0))
        top = y + scale * points_of(part_of)[:, 1].max() if part_of else points[:, 1].max()
        side = self.side_of(x, z) if top > .6 + .3 * far else 'ground'
        into = self.sides.get(side, self.ground)
        if moves:
            self.alive.append((side, moves, self.hinged(moves, piece, turn, scale), (x, y, z), steps))
        else:
            stamp(into, one)
        edge = hull(points[:, ::2] - (points[:, 1:2] - y) * TO_SUN[::2] / TO_SUN[1] * .7) if shadow else ()
        if len(edge) > 2:
            self.shadows += 1   # none lies in another's plane, or both would flicker
            lying(into, SHADOW, edge, y + .07 + .003 * (self.shadows % 16))

    def hinged(self, name, piece, turn, scale):
        """Its parts move by themselves; without any it moves as a whole, round its origin."""
        whole = Piece(name)
        for part in piece.parts or [piece]:
            stamp(whole.part(part.name if piece.parts else name, turned((0, turn, 0)) @ part.at * scale), part, turn=turn, scale=scale)
        return whole

    def tree(self, x, z, turn=0, scale=1., tone=GREENS[1], fruit=None):
        """Its crown sways."""
        whole = made(tree, tone, fruit)
        self.put(made(trunk), x, z, turn, scale, shadow=False, part_of=whole)
        self.put(made(crown, tone, fruit), x, z, turn, scale, moves='crown', part_of=whole)

    def waves(self, places, y, size=1.):
        """That catch the light now and then."""
        for x, z in places:
            self.put(made(glint, size), x, z, y=y + .05, shadow=False, moves='glint')

    def scatter(self, looks, size, count, left, right, back, front, layer=2, y=None, corners=6, tall=1.):
        """Cobbles, daisies, ripples. Where two lie on each other, one is a little higher."""
        for i in range(count):
            spot = disc(size * self.rng.uniform(.6, 1.2), self.rng.uniform(left, right), self.rng.uniform(back, front), corners, tall)
            self.cover(looks[self.rng.integers(len(looks))], spot, layer + .1 * (i % 9), y)

    def lamp(self, x, z, y=None):
        y = self.level if y is None else y
        self.put(made(street_lamp), x, z, y=y, shadow=False)
        for i, radius in enumerate((1.7, 1.0)):
            lying(self.night, Glass('ffd27a', glow=1, clear=.13), disc(radius, x, z, 16), y + .085 + .01 * i)

    def street(self, start, turn, count, wide=4.2, storeys=(2, 3, 2), y=None):
        """A row of houses from `start` on, to the right of who stands before them."""
        for i in range(count):
            a, n = np.radians(turn), int(self.rng.integers(99))
            house = made(town_house, wide - .05, storeys[i % len(storeys)], PASTELS[(i * 3 + turn // 90) % 8], ROOFS[n % 5], n)
            x, z = start[0] + i * wide * np.cos(a), start[1] - i * wide * np.sin(a)
            self.put(house, x, z, turn, y=y)
            if i % 3 == 1:
                (dx, _, dz), high = turned((0, turn, 0)) @ (wide / 4, 0, -3), storeys[i % len(storeys)] * 2.2 + 2.15
                self.put(made(smoke), x + dx, z + dz, y=(self.level if y is None else y) + high, shadow=False, moves='smoke')

    def rails(self, z, left=-60, right=60):
        for side in (-.5, .5):
            self.cover('77738c', rectangle(right - left, .09, (left + right) / 2, z + side), 4)

    def far_hills(self, tones, y=None, degrees=range(0, 360, 20)):
        for i, a in enumerate(np.radians(degrees)):
            self.ground.ball(tones[i % len(tones)], 22, (85 * np.sin(a), self.level if y is None else y, 85 * np.cos(a)), .25 + .08 * (i * 7 % 4), 10, 6)


def facade_window(p, x, y, z, lit=True, shutters=None, wide=.75, high=1.05):
    p.box(SNOW, (wide + .14, high + .14, .05), (x, y, z), 0, without='back bottom')
    p.sheet(PANE if lit else '6d7fb0', rectangle(wide, high), (x, y, z + .035))
    p.strokes(SNOW, [[(0, -high / 2), (0, high / 2)], [(-wide / 2, high * .15), (wide / 2, high * .15)]], (x, y, z + .05), .05)
    for side in (-1, 1) if shutters else ():
        p.sheet(shutters, rectangle(.26, high + .1), (x + side * (wide / 2 + .22), y, z + .02))


def town_house(p, wide, storeys, tone, roof, seed=0):
    """Its front is at z = 0."""
    high, deep = storeys * 2.2 + .3, 5
    p.box(tone, (wide, high, deep), (0, high / 2, -deep / 2), 0, without='bottom top')
    block(p, 'cdbfae', (wide + .04, .4, deep + .06), (0, 0, -deep / 2))
    p.plate(tone, [(-wide / 2, 0), (wide / 2, 0), (0, 1.5)], deep, (0, high, -deep / 2), smooth=False)
    slope = np.degrees(np.arctan2(1.5, wide / 2))
    for side in (-1, 1):
        p.box(roof, (np.hypot(wide / 2, 1.5) + .2, .14, deep + .4), (side * wide / 4, high + .8, -deep / 2), 0, (0, 0, -side * slope))
    block(p, 'b5705a', (.45, 1.3, .45), (wide / 4, high + .5, -deep * .6))
    for storey in range(storeys):
        for i, x in enumerate((-wide / 4, wide / 4)):
            if storey == 0 and i == seed % 2:
                p.box(SNOW, (1.05, 1.95, .1), (x, .98, .01), 0)
                p.sheet(BRIGHTS[seed % 6], rectangle(.82, 1.8), (x, .92, .075))
                block(p, 'cdbfae', (1.3, .14, .5), (x, 0, .25))
            else:
                facade_window(p, x, 1.45 + storey * 2.2, .02, (seed + storey + i) % 4 > 0, roof if seed % 3 else None)


def awning(p, wide, at, tones, deep=1.1):
    count = int(wide / .4)
    for i in range(count):
        x, tone = at[0] + (i + .5 - count / 2) * wide / count, tones[i % 2]
        p.box(tone, (wide / count, .03, deep), (x, at[1] - deep * .2, at[2] + deep * .46), 0, (23, 0, 0))
        p.sheet(tone, [(-.2, 0), (-.2, -.1), (-.1, -.18), (.1, -.18), (.2, -.1), (.2, 0)], (x, at[1] - deep * .39, at[2] + deep * .925))


def tree(p, tone=GREENS[1], fruit=None):
    trunk(p), crown(p, tone, fruit)


def trunk(p):
    p.rod('8a6244', (0, 0, 0), (0, 1.3, 0), .14, .1, 6, '')


def crown(p, tone, fruit=None):
    crowns = ((0, 2.05, 0, .95), (.55, 1.6, .25, .62), (-.55, 1.65, -.1, .66))
    for i, (x, y, z, r) in enumerate(crowns):
        p.ball(Look(tone).dark(1 - .06 * i), r, (x, y, z), .9, 8, 5)
    for i, (x, z, _) in enumerate(around(11, 1) if fruit else ()):
        up = (-.25, .3, .65)[i % 3]
        p.ball(fruit, .11, (x * .95 * np.cos(up), 2.05 + .85 * np.sin(up), z * .95 * np.cos(up)), 1.2, 5, 3)


def glint(p, size):
    lying(p, 'e8f7ff', [(-.8 * size, 0), (0, -.07 * size), (.8 * size, 0), (0, .07 * size)], 0)


def smoke(p):
    for i in range(3):
        puff = p.part(f'puff_{i + 1}')
        puff.ball('f3eee8', .34, (0, 0, 0), .9, 7, 4)
        puff.ball('f3eee8', .24, (.24, .1, .05), .9, 6, 4)


def bush(p, tone=GREENS[2], flowers=None):
    for x, z, r in ((0, 0, .42), (.42, .1, .3), (-.38, .06, .32)):
        p.ball(tone, r, (x, r * .55, z), .85, 7, 4)
        for dx, dz, _ in around(3, r * .6, x * 200) if flowers else ():
            p.ball(flowers, .07, (x + dx, r * 1.2, z + dz), 1, 4, 2)


def rock(p, tone='a9a6b4'):
    for x, z, r, turn in ((0, 0, 1, 10), (.9, .3, .6, 40)):
        p.ball(tone, r, (x, r * .2, z), .75, 5, 3, (12, turn, 8))


def street_lamp(p):
    p.lathe(IRON, [(.12, 0), (.05, .3), (.035, 2.1)], (0, 0, 0), around=6)
    p.lathe(PANE, [(.09, 2.1), (.17, 2.42)], (0, 0, 0), around=6)
    p.lathe(IRON, [(.23, 2.42), (0, 2.62)], (0, 0, 0), around=6)


def bench(p, tone=TEAL):
    block(p, tone, (1.4, .05, .42), (0, .32, 0))
    block(p, tone, (1.4, .26, .05), (0, .46, -.2))
    for x in (-.6, .6):
        block(p, IRON, (.06, .32, .4), (x, 0, 0))
        block(p, IRON, (.06, .7, .05), (x, 0, -.24))


def fence(p, long, tone=SNOW):
    for y in (.22, .48):
        block(p, tone, (long, .06, .03), (0, y, 0))
    for x in np.arange(-long / 2, long / 2 + .01, .3):
        p.plate(tone, [(-.06, 0), (.06, 0), (.06, .6), (0, .7), (-.06, .6)], .03, (x, 0, .03), smooth=False)


def boat(p, tone=CORAL, sail=None):
    edge = [(-1.3, -.45), (.3, -.58), (1, -.4), (1.6, 0), (1, .4), (.3, .58), (-1.3, .45)]
    prism(p, tone, edge, -.05, .36)
    prism(p, SNOW, np.array(edge) * 1.04, .36, .43)
    lying(p, 'b98a5a', np.array(edge) * .86, .445)
    if sail:
        p.rod('8a6244', (.3, .4, 0), (.3, 3.1, 0), .04, around=5)
        p.plate(sail, [(.22, .8), (-1.2, .8), (.22, 3)], .03, (0, 0, 0), smooth=False)
        p.plate(SNOW, [(.4, .7), (1.45, .6), (.4, 2.6)], .03, (0, 0, 0), smooth=False)
    else:
        block(p, SNOW, (.9, .7, .7), (-.4, .44, 0))
        block(p, tone, (1.05, .08, .85), (-.4, 1.14, 0))
        p.box(PANE, (.6, .26, .72), (-.4, .88, 0), 0)


def gull(p):
    blob(p, SNOW, .11, (0, .2, 0), .8, 1.6)
    blob(p, SNOW, .065, (0, .34, .11))
    blob(p, 'b4b8cc', .1, (0, .235, -.06), .6, 1.7)
    p.rod(ORANGE, (0, .335, .16), (0, .32, .26), .022, .004, 4)
    for x in (-.04, .04):
        p.rod(ORANGE, (x, 0, 0), (x, .14, 0), .01, around=3, caps='')


def tram_stop(p, name):
    p.rod(IRON, (0, 0, 0), (0, 2.2, 0), .04, around=5)
    drum(p, SUN, .3, .1, (0, 2.1, -.05), turn=(90, 0, 0))
    sign(p, INK, '4', .3, (0, 2.1, .065))
    p.box(SNOW, (.13 * len(name) + .15, .26, .1), (0, 1.6, 0), 0)
    sign(p, INK, name, .13, (0, 1.6, .065))
