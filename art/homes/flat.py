"""The Shared Apartment, above the fish shop on Fishbone Stairs: bare brick, blue boards, and furniture that was found."""
import outdoors as out
from alive import indoors, steam
from comfort import seat_group
from furnishings import bedding, cupboard, desk_top, fronds, mug, pot
from kit import *
from plan import Home
from shell import Style, chequers, planks
from xml_text import Tag

PALLET, PETROL, COPPER = Look('dcb47f', .7, grain=.8), '3f7f8f', Look('d08a5a', .3)
STREET = -2.7


@model
def pallet_bed(p):
    for y in (0, .11):
        for x in (-.48, 0, .48):
            block(p, PALLET.dark(.8), (.1, .08, 1.9), (x, y, 0))
        for z in np.linspace(-.9, .9, 7):
            block(p, PALLET, (1.14, .022, .16), (0, y + .08, z))
    for y in (.4, .58, .76):
        block(p, PALLET, (1.14, .14, .025), (0, y, -.96))
    for x in (-.48, .48):
        block(p, PALLET.dark(.8), (.08, .9, .03), (x, 0, -.985))
    for i in range(7):
        blob(p, light((SUN, PINK, MINT)[i % 3]), .025, (-.48 + .16 * i, .86 - .07 * np.sin(i * np.pi / 3) ** 2, -.93))
    bedding(p, 'e9a93f')


@model
def lockers(p):
    def door(leaf, x, side):
        leaf.strokes(INK, [[(-.13, y), (.13, y)] for y in (1.42, 1.49, 1.56, .16, .23)], (x, 0, .015), .02)
        leaf.sheet(SUN if side < 0 else SNOW, star(.1) if side < 0 else fish(.26), (x, 1.12, .015), (0, 0, 14))
    cupboard(p, Look('d9604c', .4), door)


@model
def door_desk(p):
    """It still has its handle."""
    desk_top(p, Look(MINT, .55))
    p.rod(BRASS, (.5, DESK, .24), (.5, DESK + .03, .24), .02, around=6)
    for x in (-.55, .55):
        for z in (-.27, .27):
            p.rod(PALLET, (x, DESK - .04, 0), (x, 0, z), .028, around=4, caps='')
        p.rod(PALLET, (x, .2, -.18), (x, .2, .18), .02, around=4, caps='')


@model
def patched_sofa(p):
    whole = made(seat_group, 1.72, 2, ((-.5, ORANGE, 0, 12), (.52, PINK, 0, -9)))
    whole.meshes = {(replace(paint, colour='6f9c5a') if paint.tint == 1 else paint, even): mesh for (paint, even), mesh in whole.meshes.items()}
    stamp(p, whole)
    p.sheet(cloth(SUN), rectangle(.16, .14), (.3, SEAT + .003, .18), (-90, 20, 0))
    p.sheet(cloth(CORAL), rectangle(.2, .16), (.862, .3, .1), (0, 90, 0))
    blob(p, cloth(ORANGE), .12, (-.25, SEAT + .07, .1), .65, 1.3, (0, 70, 0))   # the shop's cat
    blob(p, cloth(ORANGE), .07, (-.1, SEAT + .08, .2))
    for x in (-.14, -.06):
        p.rod(cloth(ORANGE), (x, SEAT + .12, .2), (x, SEAT + .19, .2), .025, .002, 4)


@model
def cable_drum(p):
    for y in (0, .3):
        drum(p, PALLET, .4, .045, (0, y, 0), around=16)
    drum(p, PALLET.dark(.7), .2, .3, (0, 0, 0))
    block(p, SAND, (.3, .035, .3), (-.08, .345, 0), (0, 20, 0))
    p.lathe(Look('e8b04f'), [(.13, 0), (.12, .008), (0, .009)], (-.08, .381, 0), around=10, stripes=('c98a4a', 'e8793a'))
    mug(p, SKY, (.22, .345, .12))


@model
def cereal_table(p):
    """Dinner."""
    legs(p, CHROME, .7, .55, DESK - .03, .018, 1.1)
    p.box(gloss('f2c84b', .4), (.9, .035, .72), (0, DESK - .0175, 0), .015)
    for x, tone, turn in ((-.18, RED, 15), (.02, SKY, -10)):
        block(p, tone, (.15, .22, .055), (x, DESK, -.18), (0, turn, 0))
        p.sheet(SNOW, disc(.045, around=8), (x + .005, DESK + .11, -.143), (0, turn, 0))
    for x in (-.2, .22):
        p.lathe(CHINA, [(.04, 0), (.09, .055), (.08, .05), (0, .048)], (x, DESK, .14), around=10, stripes=(SNOW, SNOW, 'e8b04f'))
    block(p, SNOW, (.07, .17, .07), (.26, DESK, -.14))


@model
def bicycle(p):
    for x in (-.45, .45):
        p.ring(INK, .27, .022, (x, .29, 0), (90, 0, 0), 14, 4)
    pipe(p, gloss(CORAL), [(-.45, .29, 0), (-.2, .68, 0), (.33, .7, 0), (-.05, .29, 0), (-.45, .29, 0)], .018, 5)
    pipe(p, gloss(CORAL), [(.45, .29, 0), (.3, .86, 0)], .018, 5)
    pipe(p, gloss(CORAL), [(-.05, .29, 0), (-.23, .78, 0)], .018, 5)
    p.rod(CHROME, (.3, .86, -.16), (.3, .86, .16), .014, caps='ab')
    blob(p, DARK_WOOD, .06, (-.23, .8, 0), .45, 1.7, (0, 90, 0))
    block(p, PALLET, (.2, .15, .24), (.46, .66, 0))


@model
def drying_socks(p):
    line = [(x, -.1 * np.cos(x * np.pi / 1.4)) for x in np.linspace(-.7, .7, 7)]
    p.strokes(SNOW, [line], (0, 0, .04), .012)
    for i, (x, y) in enumerate(line[1:-1]):
        p.part(f'sock_{i + 1}', (x, y, .04)).plate(
            cloth(BRIGHTS[i]), [(-.035, 0), (.035, 0), (.035, -.13), (.09, -.17), (.07, -.22), (-.035, -.18)], .015, (0, 0, 0), smooth=False)


@model
def flatmates_door(p):
    """Nobody has seen them. They leave notes."""
    p.box(WHITE, (1, 2.1, .04), (0, 1.05, .02), .01)
    p.box(Look(PLUM, .55), (.84, 2.0, .05), (0, 1.01, .03), .008)
    blob(p, BRASS, .035, (.32, .93, .08))
    p.sheet(SUN, rectangle(.52, .26), (0, 1.5, .057), (0, 0, -4))
    sign(p, INK, 'SHH', .13, (0, 1.5, .059), (0, 0, -4))
    for x, y, tone in ((-.2, 1.1, PINK), (.04, 1.16, MINT), (-.08, .9, SNOW)):
        p.sheet(tone, rectangle(.13, .13), (x, y, .057), (0, 0, x * 60))


@model
def bucket_plant(p):
    pot(p, METAL, .17, .3)
    fronds(p, (0, .28, 0), .62, 8, .24, 22, 55)


@model
def work_lamp(p):
    for x, z, _ in around(3, .24):
        p.rod(PALLET, (0, 1.1, 0), (x, 0, z), .018, around=5, caps='')
    p.lathe(COPPER, [(0, .22), (.08, .2), (.19, 0)][::-1], (0, 1.17, 0), around=12)
    blob(p, light('ffe2a0'), .1, (0, 1.16, 0))


@model
def rag_rug(p):
    for i in range(13):
        lying(p, cloth((CORAL, SAND, PETROL, SUN, SNOW)[i * 2 % 5]), rectangle(.2, 1.7 + .04 * (i % 2), -1.2 + .2 * i), .002)


def brick(face):
    face.fill(plain('d9b79c'))
    face.bricks(('c9694f', 'd4795a', 'bd5f49', 'db8866'), .42, .17, .28)
    if not face.is_outside:
        face.p.rod(COPPER, (0, 2.5, .06), (face.long, 2.5, .06), .025, around=6, caps='')


def plaster(face):
    face.fill(plain('f3e7d0'))
    face.band(plain(PETROL), 0, 1)
    face.rail(plain(SUN), 1, .04, .012)
    face.bricks(('d4795a', 'db8866'), .42, .17, 1.9, share=.12)


def cladding(face):
    face.fill(plain('8fb8d0'))
    for y in np.arange(.4, WALL, .25):
        face.band(plain('7ba6c2'), y, y + .025)


def fish_shop(p):
    """The storey below: its front is at z = 3.14."""
    p.box('5f97b8', (9.78, -STREET - .2, 6.28), (0, -STREET / 2 - .1, 0), 0, without='top bottom')
    block(p, 'b9b2a8', (9.86, .3, 6.36), (0, 0, 0))
    p.box(SNOW, (9.9, .12, 6.4), (0, 2.44, 0), 0)
    for x in (-3, .2):
        out.facade_window(p, x, 1.05, 3.16, wide=2.3, high=1.1)
    out.awning(p, 6.4, (-1.4, 1.95, 3.14), (RED, SNOW), 1)
    p.box(NAVY, (4.2, .46, .08), (-1.4, 2.2, 3.22), 0)
    sign(p, SNOW, 'FRESH FISH', .28, (-1.4, 2.2, 3.275))
    p.box(SNOW, (1.1, 2, .1), (3.2, 1, 3.16), 0)
    p.sheet(CORAL, rectangle(.86, 1.8), (3.2, .95, 3.225))
    side = Piece('')
    for x in (-1.6, 1.6):
        out.facade_window(side, x, 1.3, 0, shutters=NAVY)
    side.plate(SUN, fish(1.5), .08, (0, 1.5, .06), smooth=False)
    side.sheet(INK, disc(.06, .45, .06, 6), (0, 1.5, .115))
    for turn, at in ((90, (4.9, 0, 0)), (-90, (-4.9, 0, 0)), (180, (2, 0, -3.15))):
        stamp(p, side, at, turn)


def crate(p, tone):
    block(p, 'c99a62', (.8, .4, .55), (0, 0, 0))
    lying(p, 'e4f2f7', rectangle(.72, .47), .412)
    for z in (-.14, 0, .14):
        p.sheet(tone, fish(.55) * (1, .6), (z / 3, .425, z), FLAT)


def quay(o):
    water = STREET - .7
    o.cover('4f9fd0', disc(130, around=24), y=water)
    o.scatter(('6fb8e0', '8fcdec'), .7, 170, -34, 30, -26, 30, y=water, corners=4, tall=.1)
    prism(o.ground, '8f8a9c', [(-8, -70), (70, -70), (70, 6.4), (-8, 6.4)], water, STREET - .01)
    o.cover('c4bcb4', [(-7.6, -70), (70, -70), (70, 6), (-7.6, 6)])
    o.scatter(('b5ada8', 'd0c8bf', 'bab4b8'), .22, 520, -7.2, 16, -9, 5.7)
    stamp(o.ground, made(fish_shop), (0, STREET, 0))
    for i in range(13):   # Fishbone Stairs, down from the door
        block(o.ground, 'cdbfae', (.34, 2.5 - .2 * i, 1.5), (-.95 - .34 * i, STREET, -3.95))
    block(o.ground, 'cdbfae', (2.4, 2.5, 1.7), (.4, STREET, -4))
    for i, x in enumerate((-3.7, -2.8, -.3, .6)):
        o.put(made(crate, (SKY, CORAL, '8d93b8', ORANGE)[i]), x, 4.7, 6 * i - 8)
    o.waves([(-9.4, -1.6), (-12.4, 3.4), (-12, -6.6), (-16, 1.2), (-17, -6), (-13.4, -10), (-9, 5.6), (-4.4, 10), (3, 11.4), (9, 10.6), (-20, -2)], water)
    o.street((-4, -9.5), 0, 6)
    o.street((13, -5), -90, 3, storeys=(2,))
    for x, z, turn, tone, sail in ((-10.2, 1.5, 80, CORAL, None), (-10.6, -4.5, 100, SUN, SKY), (-14.5, -2, 60, TEAL, CORAL), (-1.5, 7.9, 5, NAVY, None), (-15, -11, 20, RED, None), (6, 8.4, 170, PINK, SNOW)):
        o.put(made(out.boat, tone, sail), x, z, turn, y=water, shadow=False, moves='boat')
    for x, z in [(-7.75, z) for z in range(-9, 7, 3)] + [(x, 6.2) for x in range(-4, 16, 4)]:
        drum(o.ground, IRON, .13, .35, (x, STREET, z), .17, 6)
    for x, z, turn in ((-7.75, 0, 60), (-7.75, -3, 120), (0, 6.2, -30)):
        o.put(made(out.gull), x, z, turn, 1.3, STREET + .35, False, 'gull', 12)
    for x, z in ((-6.8, 4.8), (6.6, -1), (-6.6, -6.5)):
        o.lamp(x, z)
    o.put(made(out.bench), 7.4, 1.2, -90)
    o.tree(8.2, -5.2)
    o.put(made(out.tram_stop, 'FISHBONE'), 9, -2.4, 30)
    o.far_hills(('7fb98a', '6fae88'), water, range(60, 200, 20))


def plan():
    home = Home(1, 'flat', 'The second house: the Shared Apartment above the fish shop.', PALLET, PETROL, 16, (.2, .45, 0))
    home.roof = [(.62, 1.3, plain('5f6f9c')), (.3, 1.7, plain('6f7fac')), (0, 1.75, plain('6f7fac'))]
    style = lambda inside: Style(inside, cladding, plain(SNOW), plain('2f4a66', .5), plain('2f5f70'))
    room = home.storey([(-4.75, -3), (4.75, -3), (4.75, 3), (-4.75, 3)], [style(brick), style(plaster), style(plaster), style(plaster)], '83a4ac',
                       planks(('9fc0c4', 'b0ccca', '93b6bf', 'bcd2cc', 'c9c4ac'), .26, 2.2, 5))
    back, right, front, left = room.walls
    back.front_door(4.9, TEAL, 'cdbfae')
    back.window(2.5, 'round', 1.1, 1.15, 2.25)
    back.window(8.05, 'square', 1.1, 1.1, 2.1)
    left.window(4.3, 'square', 1.3, 1.25, 2.25)
    front.window(2.2, 'square', 1.5), front.window(7, 'square', 1.5), right.window(5.25, wide=1)
    left.corner(1.75)
    room.computer('homes/door_desk', *left.behind('homes/door_desk', 4.5), tint1='EA7762')
    room.bed('homes/pallet_bed', back, 2.5, 'e9a93f'), back.tag.add(indoors('twinkle', (2.5, .86, .1))), room.keep_free(-2.8, -.6, 2, .9)
    room.wardrobe('homes/lockers', back, 3.8)
    room.bookshelf(*back.behind('house/bookshelf', 6.35))
    room.fridge('house/fridge', back, 7.15, tint1='F2C84B')
    room.sink('house/kitchen_sink', back, 8, tint1='7FB3BD')
    back.stand('house/stove', 8.82)
    back.hang('house/kitchen_shelf', 7, 1.8), back.hang('house/clock', 6.1, 2, Tag('WallClock'))
    room.inlay([(1.1, -2.98), (4.73, -2.98), (4.73, -.5), (1.1, -.5)], 'b9b2a8', chequers(('f3ebdf', 'd9604c'), .35, reach=5))
    right.hang('homes/flatmates_door', 2.2, 0)
    room.put('homes/cereal_table', 2.75, -.6)
    room.put('house/stool', 2, -.55, tint1='D9604C'), room.put('house/stool', 2.8, .1)
    room.rug('homes/rag_rug', -.2, 1.4)
    room.put('homes/patched_sofa', -.35, .55, 0, indoors('cat_tail', (-.36, SEAT + .04, .1)))
    room.put('homes/cable_drum', -.3, 1.6, 0, steam((.22, .43, .12)))
    room.lamp('homes/work_lamp', .85, .45), room.goldfish(-1.45, .5)
    front.stand('homes/bicycle', .85), room.put('homes/bucket_plant', -4.3, -2.6)
    back.hang('homes/drying_socks', 1.3, 2.36, Tag('Animator', controller='homes/alive/socks', steps=12), castsShadow=False)
    back.awards(.8, 1.5)
    front.sideboard(1.7, 4.1), front.sideboard(4.2, 6.3)
    right.shelf(.2, 1.5, 1.7)
    right.board('pinboard', 3.2)
    back.flags(8.05), left.flags(4.3)
    room.parcels(3.3, 1.3, -70), room.seasons(-2.05, 2.62)
    home.begin_at(1.9, 1.2, 1.4)
    home.ceiling_light(-.3, 3.4, 0, 11.5)
    home.surround(STREET, quay)
    return home
