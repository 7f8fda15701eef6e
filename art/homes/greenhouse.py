"""The Greenhouse in Balloon Park: iron and glass, terracotta, palms, and a pond indoors."""
import outdoors as out
from alive import indoors, steam
from decor import goose
from furnishings import bedding, cupboard, desk_top, fronds, mug, pot
from kit import *
from plan import Home
from shell import Style, honeycomb, planks

FRAME, CANE, CLAY = Look('2f7d68', .4, even=True), Look('e0b678', .7), Look('cf7a52', .8)
PANES = Glass('d5f2ec', .1, glow=.4, clear=.16)
PARK = -1.3


def vine(p, points, every=.16):
    pipe(p, GREENS[3], points, .01, 3)
    for i, (a, b) in enumerate(zip(points, points[1:])):
        for n, t in enumerate(np.arange(0, 1, every / np.linalg.norm(np.subtract(b, a)))):
            at, k = np.add(a, np.subtract(b, a) * t), i * 3 + n
            p.plate(plain(PINK if k % 7 == 3 else GREENS[k % 3]), heart(.075, 0, -.05), .004, at + (0, 0, .02), (-25, 40 * (k % 3 - 1), 70 * (k % 3 - 1)), smooth=False)


@model
def bower_bed(p):
    block(p, CANE, (1.1, .18, 1.94), (0, .04, 0), edge=.03)
    corners = [(-.55, -.97), (.55, -.97), (.55, .97), (-.55, .97)]
    for x, z in corners:
        p.rod(CANE, (x, 0, z), (x, 1.8, z), .028, around=6)
    pipe(p, CANE, [(x, 1.76, z) for x, z in corners + corners[:1]], .022)
    for x, z, _ in around(12, 1)[-3:] + around(12, 1)[:4]:
        p.rod(CANE, (0, .3, -.97), (x * .52, .3 + z * .7, -.97), .012, around=4)
    vine(p, [(-.55, .9, -.93), (-.55, 1.78, -.93), (.55, 1.78, -.93), (.55, 1.3, -.93)], .2)
    vine(p, [(-.55, 1.78, -.8), (-.55, 1.78, .97), (-.55, 1.2, .99)], .22)
    bedding(p, '8fcf9a')


@model
def trellis_wardrobe(p):
    def door(leaf, x, side):
        leaf.sheet(plain('bfe3c8'), rectangle(.4, 1.5), (x, .86, .0145))
        leaf.strokes(SNOW, [[(-s * .19, y), (s * .19, y + .3)] for y in np.arange(.12, 1.35, .295) for s in (-1, 1)], (x, 0, .016), .022)
    cupboard(p, Look(SNOW, .6), door)
    pot(p, CLAY, .11, .16, (.25, 1.82, 0))
    fronds(p, (.25, 1.96, 0), .4, 7, .12, 50, 110)


@model
def potting_desk(p):
    desk_top(p, PALE)
    legs(p, FRAME, 1.24, .52, DESK - .04, .024)
    block(p, FRAME, (1.24, .025, .2), (0, .12, -.18))
    for x in (-.4, -.15, .35):
        pot(p, CLAY, .07, .12, (x, .145, -.18))


def wicker(p, wide):
    p.box(CANE, (wide, .2, .72), (0, .14, 0), .06)
    bow = [(np.sin(a) * wide / 2 * min(1, 1 / max(abs(np.sin(a)), .72)), .5 + .42 * np.cos(a * .85) ** 2, .2 - .58 * np.cos(a) ** .4) for a in np.linspace(-1.55, 1.55, int(wide * 9) | 1)]
    pipe(p, CANE, bow, .035, 5)
    for x, y, z in bow:
        p.rod(CANE.dark(.9), (x * .92, .2, z * .85), (x, y, z), .02, around=4, caps='')
    p.box(cloth(SNOW), (wide - .14, .13, .6), (0, SEAT - .06, .04), .05, puff=.2)
    for i, x in enumerate(np.linspace(.4 - wide / 2, wide / 2 - .4, round(wide * 1.4))):
        p.pillow(cloth((CORAL, GREENS[1], SUN)[i % 3]), (.4, .38, .14), (x, .52, -.17), (-18, 0, 6 - 5 * i))


@model
def wicker_sofa(p):
    wicker(p, 2)


@model
def wicker_chair(p):
    wicker(p, .85)


@model
def pond(p):
    """The goldfish has relatives here."""
    p.lathe(Look('e6dfd2', .6), [(1.25, 0), (1.25, .26), (1.22, .3), (1.06, .3), (1.04, .15)], (0, 0, 0), around=20)
    lying(p, Look('4fb8c9', .1, glow=.35), disc(1.06, around=20), .2)
    for i, (x, z, _) in enumerate(around(5, .72, 20)):
        lying(p, plain(GREENS[i % 3]), disc(.14, x, z, 8), .206)
        if i % 2:
            p.lathe(PINK, [(.02, 0), (.08, .07), (0, .04)], (x, .206, z), around=6)
    p.lathe(Look('e6dfd2', .6), [(.18, .15), (.07, .3), (.07, .55), (.36, .68), (.33, .69), (0, .67)], (0, 0, 0), around=12, stripes=('e6dfd2',) * 4 + ('7fd4e0',))


@model
def palm(p):
    pot(p, CLAY, .3, .42)
    for i in range(7):
        p.lathe(Look('a87f52').dark(1 - .1 * (i % 2)), [(.055, 0), (.08, .26)], (.004 * i * i, .4 + .25 * i, 0), around=6)
    fronds(p, (.16, 2.12, 0), .95, 10, .3, 48, 75)


@model
def banana_plant(p):
    pot(p, gloss('3f8fb0', .4), .22, .34)
    fronds(p, (0, .32, 0), 1.1, 8, .36, 12, 42)


@model
def fern(p):
    pot(p, CLAY, .17, .26)
    fronds(p, (0, .25, 0), .5, 10, .16, 30, 70)


@model
def flower_bed(p):
    block(p, CLAY, (1.8, .28, .42), (0, 0, 0), edge=.015)
    for i in range(9):
        x, z = -.76 + .19 * i, .08 * (-1) ** i
        p.ball(plain(GREENS[i % 3]), .15, (x, .33, z * .5), .8, 6, 3)
        p.rod(GREENS[0], (x, .3, z), (x, .52 + .05 * (i % 3), z), .008, around=3)
        p.lathe(plain(BRIGHTS[(i * 5) % 6] if i % 6 != 4 else SNOW), [(0, 0), (.05, .03), (.045, .1), (0, .07)], (x, .5 + .05 * (i % 3), z), around=6)


@model
def garland(p):
    vine(p, [(x, -.2 * np.cos(x * np.pi / 2.2), .04) for x in np.linspace(-1.1, 1.1, 6)], .15)


@model
def team_table(p):
    legs(p, FRAME, 1.7, .6, DESK - .04, .03)
    p.box(PALE, (2, .045, .8), (0, DESK - .022, 0), .015)
    lying(p, cloth(SNOW), rectangle(2, .28), DESK + .002)
    for z in (-.62, .62):
        block(p, FRAME, (1.7, .04, .26), (0, SEAT - .04, z), edge=.01)
        for x in (-.7, .7):
            block(p, FRAME, (.05, SEAT - .04, .22), (x, 0, z))
    for i, x in enumerate((-.65, 0, .65)):
        for z in (-.26, .26):
            drum(p, CHINA, .1, .01, (x, DESK, z), around=8)
        mug(p, BRIGHTS[i], (x + .2, DESK, .2))
    pot(p, gloss(SKY), .07, .14, (-.3, DESK, 0))
    fronds(p, (-.3, DESK + .13, 0), .26, 6, .1)


@model
def flower_lamp(p):
    p.lathe(FRAME, [(.18, 0), (.02, .06), (.018, 1.2)], (0, 0, 0), around=8)
    for i, (x, z, _) in enumerate(around(3, .2)):
        pipe(p, FRAME, [(0, 1.1, 0), (x * .6, 1.5 - .1 * i, z * .6), (x, 1.46 - .1 * i, z)], .012, 4)
        p.lathe(light('ffe2c0'), [(.12, 0), (.08, .05), (.07, .14), (0, .18)], (x, 1.28 - .1 * i, z), around=8)
    p.leaf(GREENS[1], .4, .16, (0, .4, 0), (0, 60, 0))


@model
def leaf_rug(p):
    edge = curve([(-1.6, 0), (-.9, -.9), (.5, -.95), (1.7, 0), (.5, .95), (-.9, .9)], 4)
    lying(p, cloth('5fae78'), edge, .002)
    p.strokes(cloth('a9dc9a'), [[(-1.5, 0), (1.55, 0)]] + [[(x, 0), (x + .5, s * .65)] for x in (-1.2, -.65, -.1) for s in (-1, 1)], (0, .004, 0), .05, turn=FLAT)


def glazed(face):
    face.band(plain('f1ebe0'), 0, .6, 0)
    if face.is_outside:
        return
    face.patch(PANES, 0, face.long, .6, WALL, -2)
    bays = np.linspace(0, face.long, round(face.long / 1.1) + 1)
    for left, right in zip(bays, bays[1:]):
        for l, r, low, high in face.around_openings(left - .025, left + .025, .6, WALL):
            face.p.box(FRAME, (r - l, high - low, .06), ((l + r) / 2, (low + high) / 2, -.035), 0)
        if not any(o.edges()[0] < right and o.edges()[1] > left for o in face.openings):
            pipe(face.p, FRAME, [((left + right) / 2 + (right - left) / 2 * np.cos(a), 2 + .52 * np.sin(a), -.03) for a in np.linspace(0, np.pi, 6)], .018, 4)
    for l, r, _, _ in face.around_openings(0, face.long, .56, .62):
        face.p.box(FRAME, (r - l, .06, .18), ((l + r) / 2, .6, -.07), 0)


def whitewashed(face):
    face.fill(plain('ddd5c6'))
    face.bricks(('f1ebe0', 'e9e2d4'), .5, .22, .28)


def balloon(p, first, second):
    shape = [(.25, 1.1), (.6, 1.55), (1.2, 2.3), (1.4, 3), (1.15, 3.75), (.6, 4.2), (0, 4.3)]
    for i in range(12):
        a = np.radians([30 * i, 30 * i + 30])
        points = np.array([(r * np.sin(t), y, r * np.cos(t)) for r, y in shape for t in a])
        normals = unit(points - (0, 2.9, 0))
        p.add((first, second)[i % 2], points, normals, outward(points, normals, [(2 * k, 2 * k + 1, 2 * k + 3, 2 * k + 2) for k in range(len(shape) - 1)]))
    drum(p, 'b9854f', .26, .38, (0, 0, 0), .32, 8)
    for x, z, _ in around(4, .27):
        p.rod('8a6244', (x, .38, z), (x, 1.12, z), .014, around=3, caps='')
    p.lathe(out.PANE, [(.1, .7), (0, 1.05)], (0, 0, 0), around=5)


def park(o):
    o.cover('93cc7f', disc(130, around=24))
    o.scatter(('86c274', 'a2d68c'), 1, 140, -32, 24, -32, 16, 1)
    o.cover('ecdcb8', disc(12.4, around=28, tall=.78), 2), o.cover('93cc7f', disc(10.9, around=28, tall=.74), 3)
    o.cover('ecdcb8', rectangle(2, 60, -3, -38), 2), o.cover('6fc0e0', curve([(-26, -4), (-16, -9), (-14.5, -1), (-17, 6), (-25, 5)], 3), 3)
    o.scatter((SNOW, 'ffe07a', PINK, CORAL), .07, 420, -16, 16, -16, 12, 4, corners=4)
    prism(o.ground, 'e6dfd2', o.outline * (1.08, 1.12), PARK, -.2)
    for i in range(5):
        block(o.ground, 'e6dfd2', (2.4, 1.08 - .2 * i, .36), (-2.9, PARK, -6.85 - .36 * i))
    block(o.ground, 'e6dfd2', (2.4, 1.08, 1.2), (-2.9, PARK, -6.1))
    for x, z, y, size, tones in ((-12.2, 1.2, 0, .95, (RED, SNOW)), (7.6, -9.2, 0, .95, (SUN, TEAL)), (-12.5, -6, .5, .8, (SKY, SNOW)), (1, -13, 0, 1, (PINK, PLUM)),
                                 (-20, -20, 5, 1.3, (ORANGE, SNOW)), (14, -24, 7, 1.3, (TEAL, SNOW)), (16, 6, 2, 1, (CORAL, SUN)), (6, 40, 5, 1.3, (VIOLET, SUN)), (-26, 4, 8, 1.2, (LIME, SNOW))):
        o.put(made(balloon, *tones), x, z, 0, size, PARK + y, y == 0, 'balloon')
    for i, (x, z, a) in enumerate(around(22, 1, 5)):
        if z > -.8 or x > 0:
            o.put(made(out.bush, GREENS[i % 3], BRIGHTS[i % 6]), x * 9.7, z * 6.9, a, 1.15, shadow=False)
    for i, (x, z, _) in enumerate(around(16, 1, 9)):
        o.tree(x * (18 + i % 2 * 5), z * (17 + i % 3 * 2), i * 40, 1.4, (GREENS[1], 'f5b5c4', GREENS[0])[i % 3])
    o.waves([(-17, -4.5), (-19, 1), (-16.5, 3), (-21, -2)], PARK + .05, .7)
    o.put(made(out.bench), -3.5, 10.2, 180), o.put(made(out.bench, CORAL), 12.8, -1, -90), o.put(goose(), -6.4, 7.6, 60, 2), o.put(made(out.tram_stop, 'BALLOON PARK'), -5, -11)
    o.lamp(-9.4, 5), o.lamp(10.6, -3.4), o.lamp(1, 8.4)
    o.far_hills(('7fb98a', '8fc47a'))


def plan():
    home = Home(4, 'greenhouse', 'The fifth house: the Greenhouse in Balloon Park.', PALE, '2f7d68', 23, (0, .5, 0))
    home.roof, home.railing = [(.85, 1, plain('bfe6e4')), (.55, 1.8, plain('cfeeea')), (0, 2.2, plain('dcf4f0'))], (FRAME, PALE)
    glass, brick = (Style(paint, paint, FRAME, FRAME, plain('e6dfd2')) for paint in (glazed, whitewashed))
    below = home.storey([(-7.6, -2.6), (-5.2, -5), (2.6, -5), (7.45, -2.2), (7.45, 2.4), (4.85, 5), (-5.2, 5), (-7.6, 2.6)], [glass, glass, brick] + [glass] * 5,
                        'e9d6bd', honeycomb(('dd9468', 'd4865c', 'e3a378', 'd98d62'), reach=11))
    nook, back, studio, right, porch, front, far, left = below.walls
    studio.corner(2.8)
    below.computer('homes/potting_desk', *left.behind('homes/potting_desk', 1.5), tint1='EA7762')
    below.computer('homes/potting_desk', *left.behind('homes/potting_desk', 3.75), tint1='55A56D')
    below.fridge('house/fridge', nook, .65, tint1='A9DC9A'), below.sink('house/kitchen_sink', nook, 1.55), nook.stand('house/stove', 2.4, tint1='2F9C8D')
    back.front_door(2.05, SUN, 'e6dfd2'), back.board('network_board', .75)
    below.bookshelf(-2, -3.55, 0), below.put('homes/banana_plant', -.9, -3.3)
    below.put('homes/pond', -1.9, .1, 0, indoors('jet', (0, .68, 0)), *(indoors('pond_fish', (0, .203, 0), a) for a in (0, 95, 190, 260)))
    below.put('homes/palm', -3.5, -1), below.put('homes/fern', -.65, -.9)
    below.put('homes/team_table', -4.3, 2.9, 0, steam((-.45, DESK + .09, .2)), steam((.85, DESK + .09, .2)))
    below.tag.add(indoors('butterfly', (2.4, 1.5, .2), 30, 24)), below.tag.add(indoors('butterfly', (-4, 1.25, .6), 110, 24))
    below.rug('homes/leaf_rug', 3.9, 2.9, 30)
    below.put('homes/wicker_sofa', 3.2, 1.9, 20), below.put('homes/wicker_chair', 5.2, 2.3, -50), below.put('house/coffee_table', 3.7, 3)
    below.lamp('homes/flower_lamp', 1.85, 2.3), below.goldfish(-.45, .9)
    far.stand('homes/flower_bed', 1.7), right.stand('homes/flower_bed', 3), below.put('homes/fern', 6.9, -.75, 200)
    below.put('homes/fern', -2.9, 1.15), below.put('homes/banana_plant', -2.55, -1.3, 80, scale=.8)
    front.sideboard(.3, 3.3), front.sideboard(3.4, 6.4), porch.sideboard(.5, 3.2)
    left.hang('homes/garland', 1.4, 2.5), left.hang('homes/garland', 3.8, 2.5), nook.hang('homes/garland', 1.7, 2.5)
    back.awards(6.9, 1.6), back.flags(6.7), left.flags(2.6)
    below.parcels(-4.3, -2.3, 60), below.seasons(-.1, -3.2)
    home.begin_at(.2, 2.6, 2.2)

    above = home.storey([(-7.6, -2.6), (-5.2, -5), (-2.6, -5), (-2.6, 5), (-5.2, 5), (-7.6, 2.6)], [glass, brick, None, glass, glass, glass], 'd2b384', planks(('ecd3a4', 'e3c692', 'f0dcb4'), .16, 2.4, 8))
    nook, back, edge, front, far, left = above.walls
    home.stairs(edge, .62, PALE, FRAME, FRAME)
    above.wardrobe('homes/trellis_wardrobe', back, .62), above.bed('homes/bower_bed', nook, 1.05, '8fcf9a')
    above.computer('homes/potting_desk', *left.behind('homes/potting_desk', 1.2), tint1='F6BF45')
    above.computer('homes/potting_desk', *left.behind('homes/potting_desk', 3.2), tint1='9A83E2')
    back.board('pinboard', 1.9), left.hang('homes/garland', 2.6, 2.5), edge.sideboard(2.6, 5.6), above.put('homes/banana_plant', -3.2, 4.4)
    home.ceiling_light(-4, 5.8, .6, 20, 'FFDCA8'), home.ceiling_light(3, 4.2, 1, 15, 'FFDCA8')
    home.surround(PARK, park)
    return home
