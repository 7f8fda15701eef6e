"""The Corner House on Lemon Square: parquet, panelling, tall windows, a fireplace, and a cake that somebody brought."""
import outdoors as out
from alive import indoors, steam
from tram import line_4
from decor import goose
from furnishings import bedding, cupboard, desk_top, mug, picture, pot
from kit import *
from plan import Home
from shell import Style, chequers, chevrons, rings
from xml_text import Tag, sinks

LEMON, SAGE, VELVET, WALNUT = 'f7df7a', '9dbf9a', '2f7f78', Look('8f5f3f', .4, grain=.7)
SQUARE = -.55


@model
def brass_bed(p):
    for z, high in ((-.97, .95), (.96, .6)):
        for x in (-.54, .54):
            p.rod(BRASS, (x, 0, z), (x, high, z), .024, around=6)
            blob(p, BRASS, .045, (x, high + .03, z))
        bow = [(x, high - .14 + .14 * np.cos(x * 2.9), z) for x in np.linspace(-.54, .54, 7)]
        pipe(p, BRASS, bow, .016)
        for top in bow[1:-1]:
            p.rod(BRASS, (top[0], .2, z), top, .01, around=4, caps='')
    block(p, cloth(SNOW), (1.04, .14, 1.88), (0, .1, 0))
    bedding(p, 'e8879c')


@model
def painted_wardrobe(p):
    def door(leaf, x, side):
        leaf.sheet(plain(CREAM.colour), curve([(-.17, .5), (.17, .5), (.17, 1.4), (0, 1.58), (-.17, 1.4)], 1), (x, 0, .015))
        leaf.sheet(plain(SAGE).dark(.88), rectangle(.34, .26), (x, .25, .015))
        leaf.strokes(GREENS[0], [[(0, .6), (side * .04, .95), (-side * .03, 1.35)]], (x, 0, .017), .014)
        for i, y in enumerate((.8, 1.02, 1.24)):
            leaf.sheet(SUN, disc(.045, .07 * (-1) ** i, y, 8, 1.3), (x, 0, .019))
    cupboard(p, Look(SAGE, .6), door)
    p.plate(Look(SAGE, .6), [(-.56, 0), (.56, 0), (.56, .06), (.2, .1), (0, .19), (-.2, .1), (-.56, .06)], .54, (0, 1.82, 0), smooth=False)


@model
def writing_desk(p):
    desk_top(p, WALNUT)
    lying(p, plain(VELVET), rectangle(1.16, .48), DESK + .001)
    block(p, WALNUT.dark(.9), (1.24, .07, .54), (0, DESK - .11, 0))
    for x in (-.58, .58):
        for z in (-.24, .24):
            p.lathe(WALNUT, [(.015, 0), (.04, .3), (.022, .34), (.035, .48)], (x, 0, z), around=6)
        blob(p, BRASS, .016, (x * .7, DESK - .075, .28))


def buttoned(p, wide, tone):
    velvet = cloth(tone)
    legs(p, WALNUT, wide - .2, .56, .12, .035)
    block(p, velvet.dark(.9), (wide - .1, .14, .72), (0, .1, 0), edge=.03)
    p.box(velvet, (wide - .36, .13, .6), (0, SEAT - .06, .08), .05, puff=.2)
    block(p, velvet, (wide - .1, .42, .16), (0, .2, -.29), edge=.03)
    p.rod(velvet, (.05 - wide / 2, .64, -.31), (wide / 2 - .05, .64, -.31), .11, around=10, caps='ab')
    for side in (-1, 1):
        block(p, velvet, (.15, .34, .7), (side * (wide / 2 - .12), .2, 0), edge=.03)
        p.rod(velvet, (side * (wide / 2 - .1), .56, -.33), (side * (wide / 2 - .1), .56, .37), .11, around=10, caps='ab')
    for x in np.arange(.3 - wide / 2, wide / 2 - .25, .2):
        blob(p, velvet.dark(.6), .016, (x, .46, -.205))
    p.pillow(cloth(LEMON), (.32, .32, .12), (wide / 2 - .42, .48, -.1), (-20, -20, 0))


@model
def velvet_sofa(p):
    buttoned(p, 1.9, VELVET)


@model
def velvet_chair(p):
    buttoned(p, 1, 'd9765a')


@model
def fireplace(p):
    stone = Look('ece6dc', .4)
    block(p, stone.dark(.85), (1.4, .05, .55), (0, 0, .08))
    block(p, plain('3a3048'), (.9, .85, .06), (0, 0, -.15))
    for x in (-.52, .52):
        block(p, stone, (.22, .85, .32), (x, 0, -.02), edge=.015)
    block(p, stone, (1.26, .2, .32), (0, .75, -.02), edge=.015)
    block(p, stone, (1.42, .06, .4), (0, .95, .01), edge=.015)
    for z, turn in ((0, 12), (.06, -14)):
        drum(p, DARK_WOOD, .05, .5, (-.25, .1, z + turn / 250), around=6, turn=(0, turn, -90))
    for x in (-.55, .55):
        p.lathe(BRASS, [(.045, 0), (.012, .03), (.02, .14)], (x, 1.01, 0), around=6)
        p.rod(SNOW, (x, 1.14, 0), (x, 1.28, 0), .012, around=5)


@model
def mayors_portrait(p):
    put = picture(p, .72, .9, GOLD, '3f6a66')
    put(SNOW, [(-.22, -.4), (.2, -.4), (.12, -.2), (.05, -.1), (.07, .12), (-.07, .12), (-.09, -.15), (-.2, -.25)])
    put(SNOW, disc(.1, 0, .15, 12))
    put(ORANGE, [(.07, .17), (.22, .12), (.07, .09)], 2)
    put('40375a', disc(.014, .03, .18, 6), 2)
    put('40375a', [(-.12, .22), (.12, .22), (.12, .245), (.07, .245), (.07, .37), (-.07, .37), (-.07, .245), (-.12, .245)], 2)
    put(RED, [(-.14, -.2), (-.09, -.16), (.17, -.36), (.12, -.4)], 2)


@model
def cake_table(p):
    p.lathe(WALNUT, [(.3, 0), (.06, .08), (.06, .4)], (0, 0, 0), around=8)
    p.lathe(plain(SNOW), [(.63, DESK - .2), (.6, DESK - .01), (.58, DESK), (0, DESK)], (0, 0, 0), around=18)
    for r, y, tone in ((.2, 0, LEMON), (.135, .1, PINK), (.075, .19, LEMON)):
        p.lathe(Look(tone), [(r, 0), (r, .075), (r + .008, .08), (r, .1), (0, .1)], (0, DESK + y, 0), around=12, stripes=(tone, SNOW, SNOW, SNOW))
    blob(p, gloss(RED), .025, (0, DESK + .31, 0))
    for i, (x, z, _) in enumerate(around(4, .43, 45)):
        drum(p, gloss(SKY), .09, .01, (x, DESK, z), around=10)
        mug(p, BRIGHTS[i], (x * .7 + z * .35, DESK, z * .7 - x * .35))


@model
def bentwood_chair(p):
    legs(p, WALNUT, .26, .26, SEAT - .03, .016, 1.2)
    drum(p, cloth(LEMON), .19, .04, (0, SEAT - .04, 0))
    for r in (.16, .08):
        pipe(p, WALNUT, [(r, SEAT, -.14), *[(r * np.cos(a), .6 + r * np.sin(a), -.19) for a in np.linspace(0, np.pi, 5)], (-r, SEAT, -.14)], .014, 4)


@model
def potted_lemon(p):
    pot(p, gloss('5f8fc9', .4), .19, .32)
    stamp(p, made(out.tree, GREENS[0], SUN), (0, .25, 0), scale=np.array([.36, .45, .36]))


@model
def tall_clock(p):
    block(p, WALNUT, (.42, .4, .28), (0, 0, 0), edge=.015)
    block(p, WALNUT, (.32, 1, .24), (0, .4, 0), edge=.012)
    block(p, WALNUT, (.44, .48, .28), (0, 1.38, 0), edge=.05)
    p.sheet(plain('3a3048'), rectangle(.18, .8), (0, .9, .122))
    p.sheet(plain(CREAM.colour), disc(.16, around=16), (0, 1.62, .142))
    for name, long, z in (('hour', .08, .144), ('minute', .13, .146)):
        p.part(name, (0, 1.62, z)).sheet(INK, [(-.01, -.02), (.01, -.02), (0, long)], (0, 0, 0))


@model
def fringed_lamp(p):
    p.lathe(BRASS, [(.17, 0), (.03, .05), (.016, .6), (.03, .66), (.014, 1.2)], (0, 0, 0), around=8)
    p.lathe(light('ffd9a0', .8), [(.25, 1.08), (.25, 1.15), (.16, 1.28), (.1, 1.45), (0, 1.45)], (0, 0, 0), around=10, stripes=('e8a05a', 'ffd9a0', 'ffd9a0', 'ffd9a0'))


@model
def lemon_rug(p):
    for i, (tone, radius) in enumerate((('e9b93f', 1.3), (SNOW, 1.2))):
        lying(p, cloth(tone), disc(radius, around=28), .002 + .0015 * i)
    for i in range(9):
        a = (i + np.linspace(.06, .94, 4)) * 2 * np.pi / 9
        lying(p, cloth(LEMON), [(.1 * np.cos(a.mean()), .1 * np.sin(a.mean())), *zip(1.1 * np.cos(a), 1.1 * np.sin(a))], .005)


@model
def folding_screen(p):
    for i in range(4):
        panel = Piece('')
        block(panel, WALNUT, (.46, 1.05, .025), (0, .04, 0))
        for turn, z in ((0, .014), (180, -.014)):
            panel.sheet(plain('f7e6c8'), rectangle(.38, .92), (0, .57, z), (0, turn, 0))
            panel.sheet(SUN, disc(.07, 0, .1 * (i % 2), 8, 1.3), (0, .66, z * 1.15), (0, turn, 0))
        stamp(p, panel, (-.63 + .42 * i, -.04, 0), 22 * (-1) ** i)


def panelled(paper):
    def paint(face):
        face.fill(plain(paper))
        for i, x in enumerate(np.arange(.2, face.long - .1, .36)):
            for y in np.arange(1.15 + .18 * (i % 2), 2.35, .36):
                if len(face.around_openings(x - .05, x + .05, y - .07, y + .07)) == 1 and not any(abs(x - o.x) < o.wide / 2 + .05 for o in face.openings):
                    face.print(plain(SNOW), disc(.035, x, y, 4, 1.6), 1)
        face.band(plain(SNOW), 0, .92)
        face.stripes(plain('e6dfd2'), .6, .44, .38, .8)
        face.rail(plain(SNOW), .92), face.rail(plain(SNOW), 2.47, .1, .04)
    return paint


def stucco(face):
    face.fill(plain('f7d97a'))
    face.bricks(('f3e7d0',), .7, .26, .28, .8)
    face.rail(plain(SNOW), 2.45, .14, .06)


def fountain(p):
    p.lathe('ddd5c8', [(1.7, 0), (1.7, .42), (1.45, .42), (1.45, .2)], (0, 0, 0), around=14)
    lying(p, '6fc0e8', disc(1.5, around=14), .3)
    p.lathe('ddd5c8', [(.3, .3), (.16, .9), (.7, 1.1), (.6, 1.12), (0, 1.1)], (0, 0, 0), around=10, stripes=('ddd5c8', 'ddd5c8', SNOW, '6fc0e8'))
    p.lathe('ffd93f', [(0, 1.1), (.1, 1.2), (.36, 1.45), (.36, 1.7), (.1, 1.98), (0, 2.08)], (0, 0, 0), around=10)


def falling_water(p):
    for i, (x, z, _) in enumerate(around(6, 1)):
        pipe(p.part(f'stream_{i + 1}'), 'cdeefc', [(x * .6, 1.1, z * .6), (x * .9, .9, z * .9), (x * 1.05, .3, z * 1.05)], .035, 4)


def stall(p):
    block(p, 'c99a62', (1.9, .65, .8), (0, 0, 0))
    for x in (-.9, .9):
        block(p, SNOW, (.06, 1.9, .06), (x, 0, -.35))
    out.awning(p, 2, (0, 1.95, -.4), (SUN, SNOW))
    for i in range(12):
        p.ball('ffd93f', .11, (-.75 + .3 * (i % 6), .72, -.15 + .3 * (i // 6)), 1, 5, 3)


def square(o):
    o.cover('9ccf86', disc(130, around=24), -2)
    o.cover('dccdb4', rectangle(46, 40, 0, 0))
    o.scatter(('cfbfa6', 'e6d9c2', 'd4c0b0'), .26, 520, -17, 13, -14, 9, 1, corners=4)
    for shape, look in rings([(1.9, 2.5, 16, ('f2cf5f', SNOW)), (2.55, 2.8, 16, ('c98a6a',))], (-9.6, -.2)):
        o.cover(look, shape, 3)
    prism(o.ground, 'cdc4b8', [(-6.2, -5.7), (6.3, -5.7), (6.3, 2.6), (4.3, 4.5), (-6.2, 4.5)], SQUARE, -.2)
    o.put(made(fountain), -9.6, -.2), o.put(made(falling_water), -9.6, -.2, shadow=False, moves='falling_water')
    o.rails(-8.2)
    o.put(line_4(), 4.6, -8.2, 0, 8.5, shadow=False, moves='tram', steps=0)
    o.put(made(out.tram_stop, 'LEMON SQ'), .4, -6.9, 10)
    o.street((-18, -12), 0, 10), o.street((-16.5, 9), 90, 5), o.street((14, -8), -90, 5), o.street((12, 13), 180, 7)
    for x, z in ((-8, -4.8), (-12.8, 3), (-7.4, 4.2), (-3.5, -6.6), (8.3, -4.6), (-13, -5.6), (9.5, 6), (-1, 9)):
        o.tree(x, z, x * 40, .9, GREENS[1], 'ffd93f')
        drum(o.ground, 'c98a6a', .5, .2, (x, SQUARE, z), around=8)
    for x, z in ((-4.6, 5.2), (-2.9, 5.2), (-1.2, 5.2), (.5, 5.2), (7, -1.8), (7, -.1), (7, 1.6)):
        o.put(made(out.bush, GREENS[2], (PINK, SNOW, SUN)[int(x + z + 9) % 3]), x, z, 90 * (x > 6), .9)
    o.put(made(stall), -12.6, -2.6, 60), o.put(made(out.bench), 2.8, 6), o.put(made(out.bench, CORAL), -9.4, -4, 0)
    o.put(goose(), -7.3, 1.7, 70, 2)
    for x, z in ((-6.9, -2.4), (7.2, -3), (-6.6, 6)):
        o.lamp(x, z)


def plan():
    home = Home(2, 'corner_house', 'The third house: the Corner House on Lemon Square.', WALNUT, SAGE, 18.5, (.1, .55, 0))
    home.roof = [(.75, 1.3, plain('c5543f')), (.3, 2, plain('d9765a')), (0, 2.1, plain('d9765a'))]
    home.first_pitch = 42   # over the roofs of the square
    style = lambda paper: Style(panelled(paper), stucco, plain(SNOW), plain(SNOW, .5), plain('e6dfd2'))
    room = home.storey([(-5.6, -3.8), (5.6, -3.8), (5.6, 2.2), (4, 3.8), (-5.6, 3.8)], [style(LEMON), style(LEMON), style(LEMON), style(SAGE), style(SAGE)], 'b5834f',
                       chevrons(('d9a366', 'cf965a', 'e0b078'), reach=6.2))
    back, right, bay, front, left = room.walls
    left.corner(2.05)
    room.computer('homes/writing_desk', *left.behind('homes/writing_desk', 5.05), tint1='D9765A')
    room.computer('homes/writing_desk', *back.behind('homes/writing_desk', 1.9), tint1='2F7F78')
    left.window(5.05, 'arch', 1.1, 1.2, 2.35), back.window(1.9, 'arch', 1.1, 1.2, 2.35), back.window(9.95, 'arch', 1.1, 1.05, 2.35)
    bay.window(1.13, 'arch', 1.4, .6, 2.35), front.window(2, 'arch', 1.1, .8, 2.35), front.window(7.6, 'arch', 1.1, .8, 2.35), right.window(1.6, 'arch', 1.1, 1, 2.35)
    room.put('homes/potted_lemon', -5.15, -3.35)
    room.bookshelf(-2.4, -3.6, 0)
    back.stand('homes/fireplace', 4.5, *sinks(), indoors('flames', (0, .12, .0)), *(indoors('candle_flame', (x, 1.28, 0)) for x in (-.55, .55))), back.hang('homes/mayors_portrait', 4.5, 1.75)
    back.stand('homes/tall_clock', 5.55, *sinks(), Tag('WallClock'), indoors('pendulum', (0, 1.28, .125)))
    back.front_door(6.45, VELVET, 'cdc4b8')
    room.wardrobe('homes/painted_wardrobe', back, 7.85)
    room.inlay([(2.9, -3.78), (5.58, -3.78), (5.58, -.2), (2.9, -.2)], 'b9b2a8', chequers((SNOW, '7fa8c9'), .38, reach=6))
    room.fridge('house/fridge', back, 8.95, tint1='F3E7D0')
    room.sink('house/kitchen_sink', back, 9.85, tint1='9DBF9A'), back.stand('house/stove', 10.7, tint1='F2C84B')
    room.put('homes/cake_table', 4.2, -1.25, 0, *(steam((x, DESK + .09, z)) for x, z in ((.319, .106), (-.319, -.106))))
    for x, z, turn in around(3, .8, 20):
        room.put('homes/bentwood_chair', 4.2 + x, -1.25 + z, turn + 180)
    room.put('homes/folding_screen', 4.6, .3)
    room.bed('homes/brass_bed', right, 4.95, 'e8879c')
    room.rug('homes/lemon_rug', -1, -.9)
    room.put('homes/velvet_sofa', -2.15, -.9, 90), room.put('homes/velvet_chair', -.3, -1.75, -35), room.put('house/coffee_table', -1, -.7)
    room.lamp('homes/fringed_lamp', -2.2, -2.1), room.goldfish(-2.2, .35)
    left.awards(6.5, 1.6), front.board('pinboard', 3.3)
    back.shelf(2.6, 3.9, 1.6, 2.1)
    front.sideboard(.2, 2.8), front.sideboard(3.8, 5.9), right.shelf(2.6, 4.4, 1.9)
    back.flags(1.9), back.flags(9.95), left.flags(5.05)
    room.parcels(2.3, .3, -60), room.seasons(4.1, 2.95)
    home.begin_at(.3, 1.3, 1.8)
    home.ceiling_light(-2, 3.4, .6, 9), home.ceiling_light(3, 3.4, .2, 7)
    home.surround(SQUARE, square)
    return home
