"""A home as one would describe it: storeys, walls, what stands where. It writes the scene and the models of the shell.

Outlines run clockwise as seen from above, beginning with the back wall. The camera begins at the front right.
"""
from dataclasses import replace

import shell
from alive import alive, indoors
from corners import SIZES
from daylight import Daylight
from kit import *
from outdoors import SIDES, Outdoors, paint_in
from places import IN_SIGHT, KEPT_FREE, RUG, SOLID, Room, Row, bounds, moved
from shell import STAIRS_LONG, STAIRS_WIDE, STOREY, Opening
from xml_text import Tag, fades, name_of, obj, shown, thing, use, words

GUESTS = 2, 3, 5, 8, 10, 15
HEADING, PITCH = 213, 29   # of the camera
PARTY_GLOWS = 'FF4F9A', '38A8FF', 'FFA030'   # at the longest walls; a scene can't have more than eight lamps


def is_seen(turn):
    """Whether the camera begins before what looks this way."""
    return np.cos(np.radians(turn - HEADING + 180)) > .1


class Holder:
    """A wall or a storey: decorations have their places below it."""
    _places = None

    def add_place(self, name, at, turn, scale=1):
        self._places = self._places or self.tag.add(obj('Decoration', Tag('ObjectsLoaderContainer')))
        self._places.add(obj(name, at=at, turn=turn, scale=scale))


def build_porch(p, stone):
    block(p, stone, (2.4, .2, 1.7), (.25, -.201, -.85))
    for i, x in enumerate((-.72, 1.22)):
        drum(p, plain('b5705a'), .15, .26, (x, 0, -1.45), .2, 8)
        p.ball(plain(GREENS[i]), .26, (x, .44, -1.45), .95, 8, 5)
        for dx, dz, _ in around(4, .2, 20):
            p.ball((PINK, SUN)[i], .045, (x + dx, .56, -1.45 + dz), 1, 5, 3)


class Wall(Holder):
    """Places on it are measured from its left end, as seen from the room. Without a style it is a railing."""

    def __init__(self, storey, number, a, b, mitres, style):
        way = np.subtract(b, a)
        self.storey, self.room, self.mitres, self.style = storey, storey.room, mitres, style
        self.at, self.long, self.turn = np.array([a[0], 0, a[1]]), np.linalg.norm(way), np.degrees(np.arctan2(-way[1], way[0]))
        self.openings, self.extras = [], Piece('')
        self.row('floor', 0, self.long)
        if style:
            model = storey.home.model(f'wall_{storey.number}_{number}', self.build)
            self.tag = storey.tag.add(thing(model, self.at, self.turn, *fades('Outdoors'), name=f'Wall{number}', castsShadow=None if is_seen(self.turn) else False))
            for y in (1.25, 2.08, 1.65, .8):
                self.row('wall', 0, self.long, y)

    def build(self, p):
        shell.wall(p, self.long, self.openings, self.mitres, self.style)
        stamp(p, self.extras)

    def place(self, along, away=0., y=0.):
        return moved(self.at, self.turn, (along, y, away))

    def row(self, kind, left, right, y=0., **limits):
        owner = self.storey if kind == 'floor' else self
        self.room.rows.append(Row(kind, self.place(left, 0, y), self.turn, right - left, owner, is_seen(self.turn), **limits))

    def add_place(self, name, at, turn, scale=1):
        super().add_place(name, moved(np.zeros(3), -self.turn, at - self.at), 0, scale)

    def window(self, along, shape='square', wide=1.2, low=.95, high=2.15):
        self.openings.append(Opening(along, wide, low, high, shape))
        self.room.take(SOLID, self.place(along), self.turn, (-wide / 2 - .08, low - .08, -.1), (wide / 2 + .08, high + .06, .04))
        self.room.take(IN_SIGHT, self.place(along), self.turn, (-wide / 2, low + .25, 0), (wide / 2, high, .5))

    def gap(self, along, wide):
        self.openings.append(Opening(along, wide, 0, DOOR, 'door'))
        self.room.take(KEPT_FREE | IN_SIGHT, self.place(along), self.turn, (-wide / 2 - .15, 0, -.1), (wide / 2 + .15, 2.2, 1.5))

    def front_door(self, along, colour, porch):
        """With its sign, its mat, the switch of the ceiling's light, and a porch outside."""
        self.gap(along, .9)
        at = self.place(along)
        self.storey.tag.add(use('house/things/front_door', at=at, turn=self.turn, tint1=colour.upper()))
        step = self.storey.home.model('porch', lambda p: build_porch(p, plain(porch)))
        self.storey.tag.add(thing(step, at, self.turn, Tag('Collider', shape='Mesh'), Tag('WalkableFloor'), castsShadow=False))
        self.storey.rug('house/doormat', *self.place(along, .32)[::2], self.turn)
        self.hang('house/on_air_sign', along, 2.32)
        self.hang('house/light_switch', along + .66, 1.15, Tag('Collider', size=(.2, .2, .1), blocksWay=False), Tag('TLightSwitch', lamps='CeilingGlow', bulbs='Wall0'), scale=1.5)

    def hang(self, model, along, y, *children, scale=1, **looks):
        self.room.take(SOLID, self.place(along, 0, y), self.turn, *(end * scale for end in bounds(model)))
        return self.tag.add(thing(model, (along, y, 0), 0, *children, scale=scale, **looks))

    def board(self, template, along):
        """What hangs there and is used: one stands before it."""
        self.room.take(SOLID, self.place(along, 0, 1.55), self.turn, *bounds('house/pinboard' if template == 'pinboard' else f'homes/{template}'))
        self.room.take(KEPT_FREE, self.place(along), self.turn, (-.4, 0, 0), (.4, 1.5, 1.3))
        self.tag.add(use(f'house/things/{template}', at=(along, 0, 0)))

    def shelf(self, left, right, *heights):
        for y, above in zip(heights, (*heights[1:], WALL + .1)):
            shell.ledge(self.extras, self.storey.home.timber, left, right, y)
            self.room.take(SOLID, self.place(0, 0, y), self.turn, (left, -.036, 0), (right, -.002, .3))
            self.room.take(IN_SIGHT, self.place(0, 0, y), self.turn, (left, -.15, 0), (right, .4, .3))
            self.row('shelf', left, right, y, headroom=above - y - .05, deep=.3)

    def awards(self, along, y=1.5):
        shell.ledge(self.extras, BRASS, along - .6, along + .6, y)
        self.extras.plate(cloth('7a3b5e'), [(-.6, 0), (.6, 0), (.6, .42), (0, .56), (-.6, .42)], .02, (along, y, .014), smooth=False)
        for i in (-1, 0, 1):
            self.extras.sheet(GOLD, star(.05, i * .39, .3), (along, y, .027))
        self.room.take(SOLID, self.place(along, 0, y), self.turn, (-.6, -.18, 0), (.6, .56, .3))
        for name, x in (('silver_gull', -.39), ('diamond_gull', 0), ('gold_gull', .39)):
            Holder.add_place(self, name, (along + x, y, .16), 0)

    def flags(self, along):
        self.tag.add(use('Seasons/Flags', at=(along, 2.4, .03)))

    def party(self, glow):
        """Garlands along the whole wall, and perhaps a colored lamp: only during a party at home."""
        count = max(round(self.long / 2), 1)
        wide = (self.long - .1) / count
        middles = [.05 + wide * (i + .5) for i in range(count)]
        free = [x for x in middles if all(o.low or abs(o.x - x) > .75 for o in self.openings)]   # not before the sign over a door
        self.tag.add(obj('Party', Tag('ShownAtParty'), at=(0, WALL - .04, .02))).children += [
            *(thing('house/party_lights', (x, 0, 0), scale=(wide / 2, 1, 1), castsShadow=False) for x in middles),
            *(thing('house/party_balloons', (x, 0, 0), castsShadow=False) for x in free),
            *([obj('Glow', Tag('Light', colour=glow, power=4, range=4.5, wrap=.5), at=(self.long / 2, -.6, 1.6))] if glow else [])]

    def sideboard(self, left, right):
        home, long = self.storey.home, right - left
        model = home.model(f'sideboard_{round(long * 100)}', lambda p: shell.sideboard(p, long, home.timber, plain(home.accent)))
        self.storey.furniture.add(thing(model, self.place(left + long / 2, .22), self.turn, name='Sideboard'))
        self.room.take(SOLID, self.at, self.turn, (left, 0, 0), (right, .055, .4))
        self.room.take(KEPT_FREE, self.at, self.turn, (left, 0, 0), (right, 1, .85))
        self.room.take(IN_SIGHT, self.at, self.turn, (left, 0, 0), (right, .86, .4))
        self.room.rows.append(Row('shelf', self.place(left + .04, .06, .06), self.turn, long - .08, self.storey, False, .4, .34))
        # What stands on top looks at the camera, also over a wall that has faded.
        at, turn = (self.place(left + .04, .06, .5), self.turn) if is_seen(self.turn) else (self.place(right - .04, .4, .5), self.turn + 180)
        self.room.rows.append(Row('shelf', at, turn, long - .08, self.storey, True, .7, .34))

    def behind(self, model, along, gap=.04):
        """x, z and turn of what stands with its back to it."""
        return *self.place(along, gap - bounds(model)[0][2])[::2], self.turn

    def stand(self, model, along, *children, **more):
        return self.storey.put(model, *self.behind(model, along), *children, **more)

    def corner(self, along):
        """Where the things of the channel come."""
        wide, deep = SIZES[self.storey.home.number]
        self.room.take(SOLID | RUG, self.place(along), self.turn, (-wide / 2, 0, 0), (wide / 2, WALL, deep))
        self.room.take(KEPT_FREE, self.place(along), self.turn, (-wide / 2, 0, deep), (wide / 2, 1.5, deep + .6))
        anchors = {f'{kind}ChannelAnchor': 'ChannelCorner' for kind in ('gaming', 'music', 'cocina', 'moda')}
        self.storey.tag.add(obj('ChannelCorner', Tag('ObjectsLoaderChannel', **anchors), at=self.place(along), turn=self.turn))


class Storey(Holder):
    def __init__(self, home, outline, styles, joints, pattern):
        self.home, self.number, self.outline, self.room = home, len(home.storeys), outline, Room(outline)
        self.tag = obj('Upstairs' if self.number else 'House', Tag('ObjectFloor', floor=1) if self.number else None, at=(0, STOREY * self.number, 0))
        self.inlays = Piece('')

        def boards(p):
            shell.floor(p, outline, joints, pattern)
            stamp(p, self.inlays)
        self.tag.add(thing(home.model(f'floor_{self.number}', boards), (0, 0, 0), 0, Tag('Collider', shape='Mesh'), Tag('WalkableFloor'), Tag('TFloor'), name='UpperFloor' if self.number else 'Floor'))
        self.tag.add(thing(home.model(f'edge_{self.number}', self.build_edge), (0, 0, 0), 0, Tag('Collider', shape='Mesh'), name='Edge'))
        points = np.array(outline, float)
        ways = unit(np.roll(points, -1, 0) - points)
        mitres = np.tan(np.arccos((ways * np.roll(ways, 1, 0)).sum(1)) / 2)
        self.walls = [Wall(self, i, points[i], points[(i + 1) % len(points)], (mitres[i], mitres[(i + 1) % len(points)]), style) for i, style in enumerate(styles)]
        if self.number:
            self.tag.add(thing(home.model('posts', self.build_posts), (0, 0, 0)))
        self.furniture = self.tag.add(obj('Furniture', Tag('ModelColliders')))
        self.rugs = self.tag.add(obj('Rugs'))

    def build_edge(self, p):
        for wall in self.walls:
            part = made(shell.stump, wall.long, wall.openings, wall.mitres, wall.style) if wall.style else made(shell.railing, wall.long, wall.openings, *self.home.railing)
            stamp(p, part, wall.at, wall.turn)

    def build_posts(self, p):
        for wall in self.walls:
            for along in np.linspace(.05, wall.long - .05, int(wall.long / 4) + 2) if not wall.style else ():
                p.rod(self.home.railing[0], wall.place(along, .05, -STOREY), wall.place(along, .05, -.1), .055, around=8, caps='')

    def inlay(self, outline, joints, pattern):
        """Another floor for a part of the room."""
        lying(self.inlays, plain(joints), outline, .002)
        shell.lay(self.inlays, outline, pattern, .004)

    def take(self, model, x, z, turn, scale=1, before=None):
        """`before`: left, right and how far in front of it people need room."""
        low, high = (end * scale for end in bounds(model))
        self.room.take(SOLID, (x, 0, z), turn, low, high)
        if before:
            self.room.take(KEPT_FREE, (x, 0, z), turn, (before[0], 0, 0), (before[1], 1.5, high[2] + before[2]))

    def keep_free(self, x, z, wide, deep, turn=0):
        self.room.take(KEPT_FREE, (x, 0, z), turn, (-wide / 2, 0, -deep / 2), (wide / 2, 1.5, deep / 2))

    def put(self, model, x, z, turn=0, *children, scale=1, y=0, **looks):
        self.take(model, x, z, turn, scale)
        return self.furniture.add(thing(model, (x, y, z), turn, *children, scale=scale, **looks))

    def rug(self, model, x, z, turn=0, scale=1, **looks):
        low, high = (end * scale for end in bounds(model))
        self.room.take(RUG, (x, 0, z), turn, low, (high[0], .02, high[2]))
        self.rugs.add(thing(model, (x, .004, z), turn, scale=scale, castsShadow=False, **looks))

    def useful(self, template, model, x, z, turn, before=(-.55, .55, .95), **looks):
        self.take(model, x, z, turn, before=before)
        return self.furniture.add(use(f'house/things/{template}', at=(x, 0, z), turn=turn, model=model, **looks))

    def bed(self, model, wall, along, blanket):
        self.useful('bed', model, *wall.behind(model, along), (.5, 1.35, .3)).add(obj(
            'Duvet', shown('house/duvet', tint1=blanket.upper()), at=(0, .26, 0), active=False))

    def wardrobe(self, model, wall, along):
        self.useful('wardrobe', model, *wall.behind(model, along), (-.75, .75, 2.1))

    def bookshelf(self, x, z, turn):
        self.useful('bookshelf', 'house/bookshelf', x, z, turn, tint1=self.home.accent.upper())

    def fridge(self, model, wall, along, **looks):
        self.useful('fridge', model, *wall.behind(model, along), **looks)

    def sink(self, model, wall, along, *children, **looks):
        x, z, turn = wall.behind(model, along)
        self.take(model, x, z, turn, before=(-.5, .5, .8))
        self.furniture.add(thing(model, (x, 0, z), turn, obj('SinkSpot', Tag('TCleanable', trStart='SinkSpot'), at=(0, 0, .52), turn=180), *children, name='Sink', **looks))

    def computer(self, desk, x, z, turn, **chair):
        group = self.home.computers
        self.home.computers += 1
        self.take(desk, x, z, turn, before=(-1.1, .8, 1.15))
        self.room.take(SOLID, (x, 0, z), turn, (-.65, 0, -.3), (.6, 1.2, .3))
        number = str(group + 1) if group else ''
        self.furniture.add(thing(desk, (x, 0, z), turn, use('house/things/computer', f'Computer{number}', group=group, floor=self.number), name=f'Desk{number}'))
        self.put('house/office_chair', *moved(np.array([x, 0, z]), turn, (-.86, 0, .72))[::2], turn + 148, Tag('RollingChair'), name=f'OfficeChair{number}', **chair)

    def display(self, model, x, z, turn):
        """A board in the middle of the room, for what one can buy."""
        (left, _, back), (right, top, front) = bounds(model)
        self.put(model, x, z, turn)
        at = moved(np.array([x, top, z]), turn, (left + .04, 0, back + .01))
        self.room.rows.append(Row('shelf', at, turn, right - left - .08, self, True, .7, front - back - .02))

    def lamp(self, model, x, z, y=1.3, power=.9, colour='FFB870', *children):
        name = name_of(model)
        glow = obj(f'{name}Glow', Tag('Light', colour=colour, power=power, range=5, wrap=.5), at=(.15, y, .45))
        self.put(model, x, z, 0, Tag('TLightSwitch', lamps=f'{name}Glow', bulbs=name), glow, *children)

    def goldfish(self, x, z):
        self.put('house/stool', x, z, name='FishStool', tint1=self.home.accent.upper())
        self.furniture.add(thing('house/goldfish', (x, .34, z), 30, Tag('Animator', controller='house/goldfish'), scale=1.35))

    def parcels(self, x, z, turn):
        self.room.take(SOLID, (x, 0, z), turn, (-.35, 0, -.3), (.35, .5, .3))
        self.room.take(KEPT_FREE, (x, 0, z), turn, (-.45, 0, 0), (.45, 1.5, 1.1))
        self.tag.add(use('house/delivery_box', 'DeliveryBox', (x, 0, z), turn))

    def seasons(self, x, z):
        self.room.take(SOLID, (x, 0, z), 0, (-.3, 0, -.3), (.3, 1, .3))
        self.tag.add(use('Seasons/Corner', at=(x, 0, z), turn=25))


class Home:
    def __init__(self, number, name, about, timber, accent, distance, target=(0, .7, 0)):
        self.number, self.name, self.about, self.timber, self.accent, self.distance, self.target = number, name, about, timber, accent, distance, target
        self.storeys, self.models, self.computers, self.lamps, self.tags = [], {}, 0, [], []
        self.first_pitch = 15   # of the flight on arriving
        self.daylight, self.railing, self.roof, self.hatch, self.start = Daylight(), None, None, None, None

    def model(self, name, build):
        def make():
            p = Piece(name)
            build(p)
            return p
        return self.add_model(name, make)

    def add_model(self, name, make):
        self.models[f'homes/{self.name}/{name}'] = make
        return f'homes/{self.name}/{name}'

    def storey(self, outline, styles, joints, pattern):
        self.storeys.append(Storey(self, outline, styles, joints, pattern))
        return self.storeys[-1]

    def stairs(self, edge, along, *looks):
        """They lead up to a gap in the railing `edge`."""
        edge.gap(along, STAIRS_WIDE)
        foot, turn = edge.place(along, -STAIRS_LONG), edge.turn + 180
        self.hatch = foot, turn
        half, slope = STAIRS_WIDE / 2, np.degrees(np.arctan2(STOREY, STAIRS_LONG))
        self.storeys[0].room.take(SOLID, foot, turn, (-half - .03, 0, -STAIRS_LONG), (half + .03, WALL, 0))
        self.storeys[0].room.take(KEPT_FREE, foot, turn, (-half - .2, 0, 0), (half + .2, 1.5, 1.3))
        on_steps = lambda share, above=0: (0, STOREY * share + above, -STAIRS_LONG * share)
        # One walks on a slope through the middle of the steps. It mustn't end above the floor, or its edge is a wall.
        ramp = obj('Ramp', Tag('Collider', centre=(0, -.01, 0), size=(STAIRS_WIDE, .02, np.hypot(STOREY, STAIRS_LONG))), Tag('WalkableFloor'), at=on_steps(.5), turn=(slope, 0, 0))
        for side in (-1, 1):
            ramp.add(obj('Banister', Tag('Collider', centre=(side * half, .25, 0), size=(.05, .7, np.hypot(STOREY, STAIRS_LONG)))))
        # Whoever has passed one of the two is on its floor.
        marks = [obj(name, Tag('Collider', size=(.5, .3, .1), trigger=True), Tag('StairsTrigger', isUp=is_up, stairs='Stairs'), at=on_steps(share, .8))
                 for name, share, is_up in (('LowerMark', .36, False), ('UpperMark', .68, True))]
        ends = obj('StairsTop', at=(0, STOREY, -STAIRS_LONG - .1)), obj('StairsFoot', at=(0, 0, .2))
        wall = 1 if along < edge.long / 2 else -1   # the side on which they stand at one: seen from behind it, they fade like it
        behind = obj('BehindStairs', at=(wall * half, 0, 0), turn=90 * wall)
        model = self.model('stairs', lambda p: shell.stairs(p, *looks))
        self.tags.append(thing(model, foot, turn, Tag('TStairs', trUp='StairsTop', trDown='StairsFoot'), Tag('FadeObject', fadeAlfa=.4, forward='BehindStairs'), ramp, *marks, *ends, behind, name='Stairs'))

    def ceiling_light(self, x, y, z, power, colour='FFD09A'):
        self.lamps.append(obj('Bulb', Tag('Light', colour=colour, power=power, range=y * 3.2, wrap=.45), at=(x, y, z)))

    def begin_at(self, x, z, room=2.2):
        """Where the star stands at first, and guests gather."""
        self.start = np.array([x, 0, z])
        self.storeys[0].keep_free(x, z, room, room)

    def surround(self, level, build):
        """`build` fills an Outdoors whose ground lies at `level`."""
        self.outdoors = surroundings(self, self.storeys[0].outline, level, build)

    def choosing_order(self, item):
        """Own things get the best places, those that are sold first before others; among the rest the large ones choose first, and what is only there for a season last."""
        is_own = item.house == self.number
        sold_from = item.level if is_own and item.kind in ('shelf', 'wall') else 0
        return item.kind not in ('middle', 'floor'), item.kind != 'middle', not (item.is_used and item.house), item.season > 0 and item.kind in ('floor', 'shelf'), not is_own, sold_from, -item.area()

    def furnish(self, decorations):
        """Own things come near to where the camera looks at first, and rarely upstairs, which it doesn't show."""
        for item in sorted(decorations, key=self.choosing_order):
            low, high = item.bounds()
            looked_at, hidden = (self.target, .7) if item.house == self.number else (None, .2)
            offers = [(worth - hidden * s.number, *rest, s.room) for s in self.storeys for worth, *rest in s.room.offers(item.kind, low, high, s, looked_at)]
            if not offers:
                yield item
                continue
            _, at, turn, owner, room = max(offers, key=lambda offer: offer[0])
            room.settle(item.kind, at, turn, low, high)
            owner.add_place(item.name, at + (0, .008 * (item.kind == 'rug'), 0), turn, item.scale)

    def camera_at(self, heading, pitch, distance, rise=0):
        back = np.array([np.sin(np.radians(heading)) * np.cos(np.radians(pitch)), -np.sin(np.radians(pitch)), np.cos(np.radians(heading)) * np.cos(np.radians(pitch))])
        return np.add(self.target, (0, rise, 0)) - back * distance, (pitch, heading, 0)

    def build_roof(self, p):
        """`roof` holds the bands of shell.roof. What a gallery leaves open has a lower one. With the roof goes the gallery's outer wall."""
        for storey in self.storeys:
            squash = 1 if storey is self.storeys[-1] else .15
            stamp(p, made(shell.roof, storey.outline, self.roof), (0, WALL + .04 + STOREY * storey.number, 0), scale=np.array([1, squash, 1]))
            for wall in storey.walls if storey.number else ():
                if not wall.style:
                    self.close(p, storey, wall)
        if self.hatch:
            stamp(p, made(shell.hatch, self.roof[0][2]), *self.hatch)

    def close(self, p, storey, railing):
        """From outside, a gallery has a wall there with two windows."""
        style = next(wall.style for wall in storey.walls if wall.style)
        like = next((o for wall in self.storeys[0].walls for o in wall.openings if o.low), None)
        windows = [replace(like, x=railing.long * share) for share in (.28, .72)] if like else []
        stamp(p, made(shell.wall, railing.long, windows, railing.mitres, style), railing.at + (0, STOREY * storey.number, 0), railing.turn)

    def shown_roof(self):
        if not self.storeys[1:]:
            return shown(self.model('roof', self.build_roof), castsShadow=False)
        # The lamps hang above the lower roof, and would burn it out.
        return shown(self.add_model('roof', lambda: paint_in(made(self.build_roof), of_hour=1)), isLit=False, castsShadow=False)

    def arrival(self, seconds=7):
        """The camera comes in a wide bow, and the roof is taken off like a lid."""
        keys = []
        for t in np.linspace(0, 1, 29):
            left = 1 - t * t * (3 - 2 * t)
            keys.append((t * seconds, *self.camera_at(HEADING - 70 * left, PITCH + (self.first_pitch - PITCH) * left, self.distance * (1 + .75 * left), 2.2 * left)))
        line = lambda i: ',  '.join(f'{words(key[0])} {words(key[i])}' for key in keys)
        return (f'# The flight on moving in. Written by art/homes/{self.name}.py.\nclip intro {seconds}\n    Flight  position  {line(1)}\n    Flight  degrees  {line(2)}\n'
                f'    Roof  active  0 true,  4.6 false\n    Roof  position  0 0 0 0,  2.6 0 0 0,  4.6 0 13 0  InCubic\n'
                'state waiting  plays nothing\nstate intro\n    event 0.999 OnAnimationEnd\n')

    def scene(self):
        ground = self.storeys[0]
        walls = sorted((wall for wall in ground.walls if wall.style), key=lambda wall: -wall.long)
        for wall, glow in zip(walls, PARTY_GLOWS + (None,) * len(walls)):
            wall.party(glow)
        at, degrees = self.camera_at(HEADING, PITCH, self.distance)
        reach = np.abs(ground.outline).max()
        lens = Tag('Camera', fieldOfView=30, nearest=.5, farthest=220)
        any_shape = Tag('CameraAspectFixer', fov_16_9_MOBILE=30, fov_16_10_MOBILE=33, fov_IPAD=39)
        moves = Tag('CameraMove', target='CameraTarget', center=self.target, moveRadius=reach, distanceMin=5, distanceMax=self.distance * 1.25, currentDistance=self.distance, starFills=.2,
                    yMinLimitRotation=16, yMaxLimitRotation=70, storeyHeight=STOREY if self.storeys[1:] else None)
        self.outdoors.add(obj('Arrival', Tag('IntroStartHouseController', daylight='Daylight'), Tag('Animator', controller=f'homes/{self.name}/arrival'), obj('Flight', lens),
                              obj('Roof', self.shown_roof(), active=False)))
        guests = ground.room.standing_room(GUESTS[self.number] + self.computers + 2, self.start)[1:]
        return Tag(
            'Scene',
            obj('Game', Tag('Game'), Tag('ActionPositions', trStartingPlayer='PlayerStart', trDoorEntrance='DoorInside', trDanceFloor='DanceFloor'),
                Tag('CameraControllers', mainCamera='Camera', closetCamera='ClosetCamera')),
            obj('PlayerStart', Tag('PlayerSpawn', isMainPlayer=True), at=self.start, turn=30),
            obj('DanceFloor', *(obj(None, at=place) for place in guests)),
            use('house/things/household'),
            self.daylight.tag(f'homes/{self.name}/daylight', self.outdoors, reach),
            obj('Camera', lens, any_shape, moves, Tag('MousePick', cam='Camera'), at=at, turn=degrees, tag='MainCamera'),
            obj('CameraTarget', at=self.target),
            obj('CeilingGlow', *self.lamps),
            *(storey.tag for storey in self.storeys), *self.tags,
            obj('Ways', Tag('NavMesh')), use('Prefabs/Common'))


def surroundings(home, outline, level, build):
    """Registers the models of what stands around a home, and gives their object."""
    outdoors = Outdoors(outline, level)
    build(outdoors)
    unlit = lambda name, piece: shown(home.add_model(name, lambda: paint_in(piece)), isLit=False, castsShadow=False)
    tag = obj('Surroundings', Tag('LiveTints'), obj('Ground', unlit('ground', outdoors.ground)))
    (east, south), (west, north) = outdoors.outline.max(0), outdoors.outline.min(0)
    holders, known = dict(ground=tag), {}
    for (side, turn), edge in zip(SIDES.items(), ((0, 0, north), (east, 0, 0), (0, 0, south), (west, 0, 0))):
        if outdoors.sides[side].meshes or any(thing[0] == side for thing in outdoors.alive):
            holders[side] = tag.add(obj(side.capitalize(), unlit(side, outdoors.sides[side]) if outdoors.sides[side].meshes else None, Tag('FadeObject', fadeAlfa=0, forward='Outwards'), obj('Outwards', at=edge, turn=turn)))
    for side, movement, piece, at, steps in outdoors.alive:
        looks = movement, looks_of(piece)
        if looks not in known:
            known[looks] = home.add_model(f'{movement}_{1 + sum(name == movement for name, _ in known)}', lambda piece=piece: paint_in(piece))
        holders[side].add(alive(known[looks], movement, at, steps=steps, isLit=False))
    return tag
