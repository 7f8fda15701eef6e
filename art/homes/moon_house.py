"""The Moon House, at the end of Line 4: round, white and glowing, and some of its furniture has stopped touching the floor."""
import outdoors as out
from alive import indoors, steam
from tram import line_4
from daylight import Daylight, Hour
from furnishings import bedding, cupboard, desk_top, fronds, mug
from kit import *
from plan import HEADING, Home
from shell import Style, rings

SHELL = Look('eceaf4', .3)
CYAN, MAGENTA, AMBER = light('6fe8ff', 1), light('ff8fd0', 1), light('ffc65a', 1)
RADIUS, GROUND = 34, -.5   # of the Moon; its top


def hover(p, radius, at=(0, 0, 0), look=CYAN):
    """What keeps a thing in the air."""
    p.ring(look, radius, .018, np.add(at, (0, .02, 0)), around=14, sides=3)


@model
def pod_bed(p):
    p.box(SHELL, (1.24, .18, 2.1), (0, .17, 0), .085)
    hover(p, .42)
    hood = [(.66 * np.cos(a), .2 + .85 * np.sin(a)) for a in np.linspace(0, np.pi, 11)]
    p.plate(SHELL, hood, .08, (0, 0, -1.02))
    p.sheet(light('3a3a8a', .6), np.array(hood) * .9 + (0, .03), (0, 0, -.978))
    pipe(p, MAGENTA, [(x, y, -.96) for x, y in hood], .022, 4)
    for x, y in ((-.3, .7), (.05, .88), (.32, .66), (-.08, .62)):
        p.sheet(light('fff0c0'), star(.045, x, y), (0, 0, -.975))
    bedding(p, '8f7fe8', 'd9f4ff')


@model
def suit_locker(p):
    def door(leaf, x, side):
        leaf.sheet(light('39407e', .5), curve([(-.13, .7), (.13, .7), (.13, 1.5), (-.13, 1.5)], 3), (x, 0, .015))
        leaf.sheet(CYAN, rectangle(.3, .025), (x, .4, .015))
        leaf.sheet(ORANGE, rectangle(.3, .08), (x, .25, .015))
    cupboard(p, SHELL, door, .028)


@model
def hover_desk(p):
    desk_top(p, SHELL, .019)
    p.box(CYAN, (1.2, .014, .01), (0, DESK - .02, .322), 0)
    p.lathe(SHELL.dark(.85), [(.03, .25), (.2, DESK - .04)], (0, 0, -.1), around=10)
    hover(p, .2, (0, 0, -.1))


@model
def food_printer(p):
    p.box(SHELL, (.66, 1.5, .5), (0, .76, -.02), .09, without='front')
    p.hollow(SHELL, light('c9f0ff', .6), (.66, 1.5), (.48, 1.1, 0), .35, (0, .76, .23), .09)
    for i in range(6):
        p.rod(gloss(BRIGHTS[i]), (-.14 + .14 * (i % 3), .4 + .45 * (i // 3), .1), (-.14 + .14 * (i % 3), .66 + .45 * (i // 3), .1), .05, .015, 6)
    door = p.part('door', (-.3, .16, .235))
    door.box(Look(ORANGE, .35), (.6, 1.2, .05), (.3, .6, .02), .024)
    door.sheet(light('39407e', .6), disc(.17, around=12), (.3, .85, .047))
    door.plate(AMBER, [(-.09, -.06), (.09, -.06), (0, .09)], .004, (.3, .85, .05), smooth=False)


@model
def bubble_sink(p):
    p.box(SHELL, (1, COUNTER, .56), (0, COUNTER / 2, 0), .08)
    lying(p, light('4fb8e8', .6), disc(.2, 0, .04, 12), COUNTER + .003)
    p.box(CYAN, (.8, .02, .01), (0, .5, .283), 0)


@model
def ring_sofa(p):
    for i, (x, z, a) in enumerate(around(12, 1.45, 15)):
        if 3 <= i <= 9:
            seat = Piece('')
            seat.box(SHELL, (.9, .16, .72), (0, .13, .02), .06)
            seat.box(cloth('f0879f' if i % 2 else 'e8709a'), (.72, .14, .58), (0, SEAT - .07, -.03), .06, puff=.2)
            seat.box(cloth('f0879f' if i % 2 else 'e8709a'), (.86, .4, .18), (0, .48, .3), .08, (10, 0, 0))
            stamp(p, seat, (x, 0, z), a)


@model
def earth_table(p):
    """It shows where your old room is."""
    p.lathe(SHELL, [(.2, 0), (.15, .15), (.5, .3), (.5, .34), (0, .34)], (0, 0, 0), around=16)
    p.ring(CYAN, .36, .016, (0, .345, 0), around=16, sides=3)
    p.ring(MAGENTA, .42, .008, (0, .85, 0), (18, 0, 10), 18, 3)
    mug(p, ORANGE, (.55, .62, .2))


@model
def hover_board(p):
    """It holds what one has bought up to the camera, over the back of the sofa."""
    p.box(SHELL, (2.6, .07, .4), (0, .565, 0), .03)
    p.box(CYAN, (2.4, .012, .01), (0, .565, .202), 0)
    for x in (-.85, .85):
        p.lathe(SHELL.dark(.85), [(.03, .3), (.16, .53)], (x, 0, 0), around=10)
        hover(p, .16, (x, 0, 0))


@model
def globe(p):
    stamp(p.part('globe'), made(earth, .7), scale=.3)


@model
def egg_chair(p):
    hover(p, .25, look=MAGENTA)
    cup = [(0, -.42), (.28, -.33), (.43, -.1), (.44, .12)]
    p.lathe(SHELL, cup, (0, .62, 0), (50, 0, 0), 12)
    p.lathe(cloth(ORANGE), [(.44, .12), *[(r * .88, y * .85) for r, y in cup[::-1]]], (0, .62, 0), (50, 0, 0), 12)


@model
def garden_tube(p):
    for y in (0, 1.7):
        drum(p, SHELL, .3, .22, (0, y, 0))
    p.lathe(light('d98ae8', .55), [(.27, 1.7), (.27, .22)], (0, 0, 0), around=12)   # the far wall of its glass
    for y in (.3, .75, 1.2):
        fronds(p, (0, y, 0), .33, 6, .14, 35, 50)
        blob(p, gloss(RED), .045, (.08, y + .2, .1))


@model
def planet_lamp(p):
    hover(p, .16, look=AMBER)
    p.ball(light('ffd9a0'), .2, (0, 1.25, 0), around=12, rings=7)
    p.ring(MAGENTA, .32, .014, (0, 1.25, 0), (20, 0, 14), 16, 3)


@model
def space_suit(p):
    suit = Look(SNOW, .8)
    for side in (-1, 1):
        p.rod(suit, (side * .11, .08, 0), (side * .09, .6, 0), .085, around=8)
        blob(p, ORANGE, .1, (side * .11, .07, .03), .75, 1.3)
        p.rod(suit, (side * .2, .92, 0), (side * .31, .9 + side * .28, .05), .065, around=8)
        blob(p, ORANGE, .075, (side * .31, .9 + side * .3, .05))
    p.box(suit, (.4, .48, .28), (0, .78, 0), .1)
    p.box(ORANGE, (.2, .14, .04), (0, .82, .14), .015)
    blob(p, SHELL, .26, (0, 1.26, 0))
    blob(p, GOLD, .2, (0, 1.27, .1), .85)


def panels(tone):
    def paint(face):
        face.fill(plain('aaa8cc'))
        bays = np.linspace(0, face.long, round(face.long / 1.3) + 1)
        for left, right in zip(bays, bays[1:]):
            face.patch(plain(tone, .3), left + .015, right - .015, .8, 2.36)
        face.band(plain('4a4a94'), 0, .7)
        face.band(CYAN, .72, .77, 2), face.band(MAGENTA, 2.42, 2.46, 2)
    return paint


def hull(face):
    face.fill(plain('e4e2ee'))
    face.band(plain(ORANGE), .5, .8), face.stripes(plain('c4c2d8'), 1.3, .03, 0, WALL)


def deck(first, second):
    dark, pale = [plain(tone, .3) for tone in first], [plain(tone, .3) for tone in second]
    return rings([(0, 2.3, 24, pale), (2.3, 2.38, 24, [CYAN]), (2.42, 4.2, 24, dark), (4.23, 5.9, 24, dark[::-1]), (5.94, 6.0, 24, [MAGENTA]), (6.04, 9, 24, pale)])


def earth(p, glow=0.):
    rng = np.random.default_rng(3)
    p.ball(Look('4f9fe8', glow=glow, even=True), 1, (0, 0, 0), around=20, rings=12)
    for i, (up, a) in enumerate(((40, -50), (-15, -25), (30, 45), (-35, 80), (20, 150), (-10, 230), (60, 0), (5, 10), (-45, 20), (15, 100))):
        is_cloud = i > 5
        for _ in range(6):   # patches that grow together
            cap = [(np.sin(t), np.cos(t)) for t in np.linspace(rng.uniform(.06, .11) if is_cloud else rng.uniform(.14, .26), 0, 3)]
            turn = 90 - up + rng.uniform(-1, 1) * (2 if is_cloud else 17), a + rng.uniform(-17, 17), 0
            p.lathe(Look(SNOW if is_cloud else '74c47c', glow=glow, even=True), np.array(cap) * (1.03 if is_cloud else 1.012), (0, 0, 0), turn, 8)


def crater(p):
    p.lathe('ddd8e0', [(1.25, -.12), (1, .16), (.85, .14), (.68, .03), (0, .03)], (0, 0, 0), around=12, stripes=('d2cddb', 'e9e5ec', '9f9ab8', 'aea9c4'))


def rover(p):
    block(p, SNOW, (1.5, .3, .9), (0, .3, 0))
    block(p, ORANGE, (.45, .45, .8), (-.2, .6, 0))
    p.rod(METAL, (-.65, .6, 0), (-.65, 1.3, 0), .02, around=4)
    p.lathe(GOLD, [(0, 0), (.3, .14), (0, .05)], (-.65, 1.3, 0), (30, 0, 0), 8)
    for x in (-.5, .5):
        drum(p, IRON, .26, 1.2, (x, .26, -.6), around=8, turn=(90, 0, 0))


def flag(p):
    p.rod(METAL, (0, 0, 0), (0, 1.9, 0), .025, around=4)
    p.plate(RED, rectangle(1.1, .6, .55, 1.58), .02, (0, 0, 0), smooth=False)
    sign(p, SNOW, 'ON AIR', .17, (.55, 1.58, .025))


def solar_panel(p):
    p.rod(METAL, (0, 0, 0), (0, .7, 0), .05, around=4)
    panel = Piece('')
    panel.box(SNOW, (1.7, 1, .04), (0, 0, 0), 0)
    for i in range(8):
        panel.sheet('3f5fb8', rectangle(.37, .43, (i % 4 - 1.5) * .41, (i // 4 - .5) * .47), (0, 0, .035))
    stamp(p, panel, (0, .8, 0), (-55, 0, 0))


def surface(o):
    def stand(piece, x, z, turn=0, scale=1., **moves):
        up = np.array([x, np.sqrt(RADIUS ** 2 - x * x - z * z), z]) / RADIUS
        upright, leaning = Piece(''), Piece('')
        stamp(upright, piece, turn=turn)
        stamp(leaning, upright, turn=(np.degrees(np.arcsin(up[2])), 0, -np.degrees(np.arctan2(up[0], up[1]))))
        o.put(leaning, x, z, 0, scale, GROUND - RADIUS * (1 - up[1]), False, **moves)

    o.ground.lathe('c9c4d6', [(RADIUS * np.sin(a), RADIUS * np.cos(a)) for a in np.radians([180, 140, 110, 90, *range(76, -1, -4)])], (0, GROUND - RADIUS, 0), around=56)
    prism(o.ground, '8f8cb4', o.outline * 1.035, -1.8, -.2)
    prism(o.ground, out.PANE, o.outline * 1.04, -.55, -.45)
    block(o.ground, '8f8cb4', (2.4, 1.8, 1.7), (.25, -2.01, o.outline[0][1] - .85))
    for i in range(70):
        far, a = o.rng.uniform(10, 30), o.rng.uniform(0, 2 * np.pi)
        stand(made(crater) if i % 3 else made(out.rock, 'b4afc8'), far * np.sin(a), far * np.cos(a), i * 40, o.rng.uniform(.3, .55) * (far / 8 if i % 3 else 1))
    for x in np.arange(-22, 18, .8):
        tie = Piece('')
        block(tie, '8f8cb4', (.2, .06, 1.5), (0, 0, 0))
        for z in (-.5, .5):
            block(tie, '6f6c94', (.9, .1, .08), (0, .04, z))
        stand(tie, 11 + x * .819, -7.2 + x * .574, -35)
    stand(line_4(), 11, -7.2, -35, 6.5), stand(made(out.tram_stop, 'TUESDAYS'), 11.6, -4.4, 30), stand(made(rover), -7.6, 7.6, 70, moves='rover'), stand(made(flag), -10.3, 3.6, 30)
    for x, z in ((10, -1.6), (9.9, .8), (9.3, 3.2)):
        stand(made(solar_panel), x, z, 60)
    for radius in (10.6, 9.4):
        o.night.lathe(Glass('8fe0ff', glow=1, clear=.1), [(r, GROUND + .12 - RADIUS + np.sqrt(RADIUS ** 2 - r * r)) for r in (radius, 8)], (0, 0, 0), around=24)
    sky = o.ground.part('sky')
    o.put(made(earth), -6, -65, 40, 7, -20.5, False, 'earth')
    for i in range(1500):
        up, a = np.degrees(np.arcsin(o.rng.uniform(-.8, .35))), o.rng.uniform(0, 360)
        sky.sheet(light((SNOW, 'ffe9a8', 'b9d8ff')[i % 3]), disc(o.rng.uniform(.12, .3), around=4), turned((up, a, 0)) @ (0, 0, -140), (up, a, 0))


def outline():
    """Twelve walls, short and long in turn."""
    ways = np.array([(np.cos(a), np.sin(a)) for a in np.radians(np.arange(12) * 30)]) * np.tile((2.4, 5.6), 6)[:, None]
    points = np.cumsum(ways, 0) - ways
    return [tuple(q) for q in np.round(points - points.mean(0), 4)]


def plan():
    home = Home(5, 'moon_house', 'The sixth house: the Moon House.', SHELL, '8f7fe8', 25, (0, .5, .2))
    home.roof = [(.93, 1.1, plain('dcdaec')), (.72, 2.2, plain('8fb8f0')), (.4, 2.9, plain('dcdaec')), (0, 3.1, plain(ORANGE))]
    home.railing = SHELL, CYAN, Glass('9fdcff', .1, glow=.4, clear=.2)
    home.daylight = Daylight(Hour('FFFAF0', .74, 'DCE4FF', .9, 'A8A8B8', '0D1030', '23245A', 'F8F6F4', '6FE8FF'), Hour('FFC8E0', .4, 'C8B8F8', .55, '8C88AC', '0D1030', '2D2460', 'CDB4DC', '6FE8FF'),
                             Hour('FFC8E0', 0, '8FB4FF', .42, '7478A8', '080A22', '1A1C48', '6C7CC8', 'FF8FD0'))
    style = lambda tone: Style(panels(tone), hull, SHELL, Look(ORANGE, .35), plain('c4c2d8'))
    points = outline()
    below = home.storey(points, [style('eceaf4')] * 12, '23234f', deck(('3f4088', '484a98'), ('c9c8e4', 'd8d7ee')))
    back, studio, *others, left, galley, office = below.walls
    studio.corner(2.8)
    back.front_door(1.1, ORANGE, '8f8cb4')
    below.computer('homes/hover_desk', *office.behind('homes/hover_desk', 1.4), tint1='F0973F')
    below.computer('homes/hover_desk', -5.75, -1.5, 90, tint1='8F7FE8'), below.computer('homes/hover_desk', -5.75, .5, 90, tint1='F0879F')
    office.window(1.4, 'pill', 2, 1.25, 2.25), office.board('network_board', 3.3), below.bookshelf(*office.behind('house/bookshelf', 4.75)), office.awards(4.75, 1.55)
    below.fridge('homes/food_printer', galley, .6), below.sink('homes/bubble_sink', galley, 1.6, indoors('bubbles', (0, 0, 0)))
    left.window(1.3, 'round', 1.4, .9, 2.3)
    for wall in others[1::2]:
        wall.window(2.8, 'pill', 2, 1.1, 2.2)
        wall.sideboard(1.2, 4.4)
    below.put('homes/ring_sofa', 0, 0, 20), below.put('homes/earth_table', 0, 0, 0, indoors('globe', (0, .85, 0)), steam((.55, .71, .2)))
    below.lamp('homes/planet_lamp', -2.2, -.6, 1.3, .9, 'FFC8A0', indoors('small_planets', (0, 0, 0))), below.goldfish(-2, 1.1)
    below.display('homes/hover_board', -1.1, -2.15, HEADING - 180)
    below.put('homes/egg_chair', 3.2, 2.6, -40)
    others[-1].stand('homes/garden_tube', 1.9), below.put('homes/space_suit', -4.4, 4.4, 140)
    office.flags(3.3), galley.flags(1.2)
    below.parcels(-1.7, -4.4, 70), below.seasons(-2.3, -2.9)
    home.begin_at(.9, 4, 2.4)

    above = home.storey(points[10:] + points[:4], [style('dcd6f4')] * 5 + [None], '8f8cb4', deck(('d8d7ee', 'e4e3f4'), ('9fd8e8', 'b0e0ee')))
    galley, bedroom, back, study, right, edge = above.walls
    home.stairs(edge, edge.long - .68, SHELL, Look('8f7fe8', .3), CYAN)
    above.bed('homes/pod_bed', bedroom, 2.1, '8f7fe8'), above.wardrobe('homes/suit_locker', bedroom, 4.4)
    above.computer('homes/hover_desk', *study.behind('homes/hover_desk', 1.6), tint1='6FD0E8'), above.computer('homes/hover_desk', *study.behind('homes/hover_desk', 3.8), tint1='F6BF45')
    back.window(1.2, 'round', 1.5, .8, 2.3), bedroom.window(2.1, 'pill', 2, 1.3, 2.25), right.board('pinboard', 1), galley.shelf(.2, 2.2, 1.3, 1.85), edge.sideboard(4.5, 7.5)
    home.ceiling_light(-2.4, 6, -1.6, 22, 'FFD8C0'), home.ceiling_light(2.4, 4.6, 2.6, 15, 'F0C8FF')
    home.surround(GROUND, surface)
    return home
