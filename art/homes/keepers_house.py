"""The Keeper's House on Lighthouse Hill: built like a ship by somebody who missed the sea. Stone, tar, brass and rope."""
import outdoors as out
from alive import indoors, steam
from comfort import seat_group
from furnishings import bedding, cupboard, desk_top, mug, picture
from kit import *
from plan import Home
from shell import Style, chequers, planks
from xml_text import Tag

TEAK, ROPE, HULL = Look('a8683f', .45, grain=.8), cloth('d9bd8a'), Look(NAVY, .5)
HILL, SEA = -.45, -4.2


@model
def boat_bed(p):
    edge = [(-.58, -1), (.58, -1), (.64, 0), (.56, .8), (0, 1.35), (-.56, .8), (-.64, 0)]
    prism(p, gloss(RED, .5), np.array(edge) * (.92, .98), 0, .12)
    prism(p, Look(SNOW, .5), edge, .12, .25)
    pipe(p, TEAK, [(x, .26, z) for x, z in edge + edge[:1]], .025, 4)
    p.rod(TEAK, (-.52, .2, -.95), (-.52, 1.75, -.95), .025, around=6)
    p.plate(cloth(CREAM.colour), [(0, .55), (1, .55), (0, 1.65)], .012, (-.49, 0, -.96), smooth=False)
    p.sheet(RED, [(0, .85), (.72, .85), (.58, 1), (0, 1)], (-.49, 0, -.952))
    bedding(p, NAVY, SNOW)


@model
def sea_locker(p):
    def door(leaf, x, side):
        leaf.strokes(TEAK.dark(.7), [[(dx, .04), (dx, 1.68)] for dx in (-.13, 0, .13)], (x, 0, .0145), .008)
        leaf.ring(BRASS, .12, .022, (x, 1.35, .02), (90, 0, 0), 12, 4)
        leaf.sheet(gloss('9fd0e8'), disc(.12, around=12), (x, 1.35, .017))
    cupboard(p, TEAK, door)


@model
def chart_desk(p):
    desk_top(p, TEAK)
    lying(p, plain('cfe3df'), rectangle(1.1, .5), DESK + .001)
    for x in (-.5, .5):
        p.lathe(TEAK, [(.15, 0), (.19, .14), (.2, .27), (.19, .4), (.15, DESK - .04)], (x, 0, -.06), around=10)
        for y in (.13, .41):
            p.lathe(IRON, [(.194, y - .015), (.194, y + .015)], (x, 0, -.06), around=10)


@model
def sailcloth_sofa(p):
    whole = made(seat_group, 2.3, 3, ((-.75, RED, 0, 12), (.78, SUN, 0, -9)))
    whole.meshes = {(replace(paint, colour='f1ead9') if paint.tint == 1 else paint, even): mesh for (paint, even), mesh in whole.meshes.items()}
    stamp(p, whole)
    for x in np.arange(-.85, .9, .21):
        lying(p, cloth(NAVY), rectangle(.08, .46, x, .09), SEAT + .003)


@model
def sea_chest(p):
    block(p, HULL, (.95, .32, .55), (0, 0, 0), edge=.02)
    for x in (-.3, .3):
        block(p, BRASS, (.06, .325, .556), (x, 0, 0))
    p.box(BRASS, (.1, .12, .02), (0, .2, .28), .008)
    p.plate(PINK, star(.09), .03, (0, .335, .05), FLAT, smooth=False)
    mug(p, SNOW, (.17, .32, -.1))


@model
def iron_stove(p):
    p.lathe(IRON, [(.26, 0), (.2, .12), (.31, .42), (.2, .75), (.27, .8), (0, .82)], (0, 0, 0), around=12)
    p.rod(IRON, (0, .8, -.06), (0, 2.55, -.06), .07, around=8)
    p.box(light('e8612c', .8), (.24, .2, .06), (0, .42, .28), .02)
    p.strokes(IRON, [[(x, -.1), (x, .1)] for x in (-.06, 0, .06)], (0, .42, .313), .018)
    blob(p, gloss(RED), .1, (.08, .89, .12), .8)
    p.rod(gloss(RED), (.15, .88, .14), (.25, .97, .16), .022, .012, 5)


@model
def spare_lens(p):
    """Of the lighthouse. It doesn't keep office hours."""
    p.lathe(BRASS, [(.3, 0), (.28, .08), (.12, .16), (.12, .45), (.26, .52)], (0, 0, 0), around=12)
    heights = np.linspace(.52, 1.3, 10)
    p.lathe(light('ffe9b0', .9), [(.24 + .1 * np.sin((y - .52) * 4) + .02 * (i % 2), y) for i, y in enumerate(heights)], (0, 0, 0), around=12, stripes=('ffe9b0', 'ffd27a') * 4 + ('ffe9b0',))
    p.lathe(BRASS, [(.28, 1.3), (.1, 1.42), (0, 1.55)], (0, 0, 0), around=12)


@model
def ships_wheel(p):
    p.ring(TEAK, .32, .035, (0, 0, .06), (90, 0, 0), 16, 5)
    for x, y, _ in around(8, .46):
        p.rod(TEAK, (0, 0, .06), (x, y, .06), .016, .026, 5)
    drum(p, BRASS, .07, .11, (0, 0, 0), around=8, turn=(90, 0, 0))


@model
def lifebuoy(p):
    for i, (a, b) in enumerate(zip(around(12, .22), around(12, .22, 30))):
        p.rod(gloss(RED if i % 3 == 0 else SNOW, .6), (a[0] * 1.02, a[1] * 1.02, .07), (b[0] * 1.02, b[1] * 1.02, .07), .068, around=6, caps='ab')


@model
def whale_picture(p):
    put = picture(p, 1.2, .7, TEAK, 'cfe6ee')
    put('5f97c8', rectangle(1.11, .24, 0, -.185))
    put(NAVY, curve([(-.42, -.12), (-.36, .08), (-.05, .08), (.22, -.04), (.33, .14), (.46, .16), (.38, .02), (.26, -.16)], 2), 2)
    put(SNOW, disc(.015, -.3, -.01, 6), 3)
    put(SNOW, [(-.22, .1), (-.32, .25), (-.22, .2), (-.12, .25)], 3)


@model
def mess_table(p):
    p.lathe(TEAK, [(.24, 0), (.3, .27), (.24, DESK - .04)], (0, 0, 0), around=12)
    drum(p, TEAK, .6, .04, (0, DESK - .04, 0), around=16)
    lying(p, plain(SNOW), star(.45, rays=4, inner=.25), DESK + .002)
    drum(p, gloss(SKY), .15, .015, (.2, DESK, .25), around=10)
    p.plate(gloss(ORANGE), fish(.26), .02, (.2, DESK + .025, .25), FLAT)
    p.lathe(light('ffd98a', .7), [(.06, 0), (.05, .15), (0, .2)], (-.1, DESK, -.1), around=6, stripes=('ffd98a', RED))


@model
def rope_pouf(p):
    for i in range(4):
        p.ring(ROPE, .17, .046, (0, .045 + .08 * i, 0), around=10, sides=4)
    drum(p, cloth(NAVY), .17, .03, (0, .3, 0), around=10)


@model
def compass_rug(p):
    for i, (tone, outline) in enumerate(((SNOW, disc(1.5, around=28)), (NAVY, disc(1.4, around=28)), (SKY, np.array(star(1, rays=4, inner=.3)) @ [[.7, .7], [-.7, .7]]), (SNOW, star(1.28, rays=4, inner=.2)), (RED, disc(.14)))):
        lying(p, cloth(tone), outline, .002 + .0015 * i)


@model
def hammock(p):
    for side in (-1, 1):
        pipe(p, TEAK, [(0, .04, 0), (side * .75, .06, 0), (side * 1.1, .9, 0)], .04)
        p.rod(TEAK, (side * .6, .03, -.35), (side * .6, .03, .35), .03, caps='ab')
    for i in range(5):
        z = (i - 2) * .11
        pipe(p, cloth((RED, SNOW)[i % 2]), [(x, .85 - .5 * np.cos(x * 1.45) + abs(z) * .4, z * np.cos(x * 1.4) * 1.1) for x in np.linspace(-1.06, 1.06, 7)], .06, 4)


def fieldstone(face):
    face.fill(plain('d9dde2'))
    face.bricks(('f1f0ec', 'e6e8ea', 'f6f3ec'), .56, .3, 1)
    face.band(plain(NAVY), 0, 1)
    face.stripes(plain('2c4476'), .22, .018, 0, 1)
    face.rail(ROPE, 1.02)
    for x in np.linspace(.06, face.long - .06, int(face.long / 2.4) + 2):
        face.patch(TEAK, x - .06, x + .06, 1, WALL, 3)


def cabin(face):
    face.fill(plain('b5cfe0'))
    for i, y in enumerate(np.arange(.28, WALL, .24)):
        face.band(plain(('dbe9f0', 'cfe1ec')[i % 2]), y, y + .22)


def striped(face):
    face.fill(plain(SNOW))
    face.band(plain(RED), 1, 1.8)


def lighthouse(p):
    heights = np.linspace(0, 5.4, 6)
    p.lathe(SNOW, [(1.35 - .085 * y, y) for y in heights], (0, 0, 0), around=14, stripes=(SNOW, RED) * 2 + (SNOW,))
    drum(p, NAVY, 1.3, .14, (0, 5.4, 0), around=14)
    p.ring(NAVY, 1.25, .03, (0, 5.95, 0), around=14, sides=3)
    for x, z, _ in around(10, 1):
        p.rod(NAVY, (x * 1.25, 5.5, z * 1.25), (x * 1.25, 5.95, z * 1.25), .025, around=3, caps='')
        p.rod(NAVY, (x * .7, 5.5, z * .7), (x * .7, 6.5, z * .7), .03, around=3, caps='')
    p.lathe(out.PANE, [(.68, 5.5), (.68, 6.5)], (0, 0, 0), around=10)
    p.lathe(RED, [(.9, 6.5), (.45, 7), (0, 7.2)], (0, 0, 0), around=10)
    for y in (1.6, 3.8):
        p.box(out.PANE, (.3, .45, .1), (0, y, 1.33 - .085 * y), 0)


def sheep(p):
    p.ball(SNOW, .3, (0, .42, 0), .9, 7, 4, deep=1.35)
    p.ball(INK, .13, (0, .42, .44), 1, 6, 4, deep=1.3)
    legs(p, INK, .24, .4, .25, .035)


def hill(o):
    o.cover('3f8fc8', disc(130, around=24), y=SEA)
    o.scatter(('5fa9d8', '8fcdec', SNOW), .7, 260, -42, 26, -42, 22, y=SEA, corners=4, tall=.16)
    coast = curve([(-7.6, -5), (-3, -6.6), (4, -6.8), (12, -6), (40, -12), (60, 10), (30, 30), (6, 12), (-1, 7.4), (-7.2, 6), (-8, 1)], 3)
    prism(o.ground, '9a94a8', coast, SEA, HILL - .25)
    prism(o.ground, '8cc47a', coast * 1.01, HILL - .25, HILL)
    for i, (x, z) in enumerate(coast):
        if abs(x) < 20:
            o.cover('d8eef8', disc(2.3, x, z, 7), 3, SEA)
            o.put(made(out.rock, ('a9a6b4', '948fa6')[i % 2]), x * 1.04, z * 1.04, i * 50, 1.1 + i % 3 * .4, SEA, False)
    o.scatter(('9cd086', '7fb970'), .5, 90, 0, 18, -5, 7, 1)
    o.scatter((SNOW, 'ffe07a', PINK), .06, 200, -5, 16, -5.8, 6, 2, corners=4)
    o.cover('d9cfc0', [(-1.4, -6.3), (40, -7), (40, -5.6), (-1.4, -5.2)], 3)
    prism(o.ground, 'b4aebc', o.outline * 1.05, HILL, -.2)
    o.cover('d8eef8', disc(3.6, 4, -12.2, 10), 4, SEA)
    o.put(made(out.rock), 4, -12.2, 0, 2.2, SEA - .8, False)
    o.put(made(lighthouse), 4, -12.2, 30, .8, SEA + .5, False)
    for spread in (.22, .1):   # its beam
        o.night.plate(Glass('fff0b0', glow=1, clear=.16), [(0, 0), (-30, 30 * spread), (-30, -30 * spread)], .01 + spread, (4, SEA + 5.3, -12.2), (0, -12, 0), smooth=False)
    for x, z, turn in ((8.6, -2.6, 200), (9.6, .4, 60), (8.2, 3, -70), (1.5, 6.2, 100), (11.5, -3.6, 10)):
        o.put(made(sheep), x, z, turn, moves='sheep')
    o.waves([(-10, -6), (-12, -11), (-17, -4), (-11, 5), (-16, 8), (-4, -14), (-2, -20), (9, -16), (-24, -14), (-21, 3), (13, -21), (-9, -25)], SEA, 1.3)
    o.put(made(out.fence, 6), -3.4, 5.7, -8, shadow=False), o.put(made(out.fence, 7), 7, -6.2, 0, shadow=False)
    o.put(made(out.boat, SUN, RED), -8, -19, 30, 1.3, SEA, False, 'boat'), o.put(made(out.boat, TEAL), -14, 1, 170, 1.3, SEA, False, 'boat'), o.put(made(out.boat, CORAL, SNOW), -20, -9, 70, 1.3, SEA, False, 'boat')
    o.put(made(out.gull), -5.4, 5.45, 40, 1.3, HILL + .7, False, 'gull', 12), o.put(made(out.bench, NAVY), -1.6, 5, 0)
    o.put(made(out.tram_stop, 'LIGHTHOUSE'), 10.5, -5, 20), o.tree(14, -2, tone=GREENS[3]), o.lamp(7.2, -4.6), o.lamp(5.6, 5.2)


def plan():
    home = Home(3, 'keepers_house', "The fourth house: the Keeper's House on Lighthouse Hill.", Look(SNOW, .5), NAVY, 20.5, (-.3, .6, 0))
    home.roof, home.railing = [(.55, 1.2, plain(NAVY)), (0, 1.7, plain('46639f'))], (Look(SNOW, .5), TEAK)
    style = lambda inside: Style(inside, striped, plain(SNOW), BRASS, plain(NAVY))
    deck = planks(('b97c4c', 'ad7044', 'c48955', 'a5693f'), .2, 3.2, 7)
    below = home.storey([(-6.2, -4.2), (4, -4.2), (6.6, -1.6), (6.6, 1.6), (4, 4.2), (-6.2, 4.2)], [style(fieldstone)] * 6, '8a5a3a', deck)
    back, bow, right, starboard, front, left = below.walls
    left.corner(2.4)
    below.computer('homes/chart_desk', *left.behind('homes/chart_desk', 6), tint1='D9483B')
    below.computer('homes/chart_desk', -2.5, -2.6, 0, tint1='35508A')
    back.front_door(5.65, RED, 'b4aebc'), back.board('network_board', 7.15)
    below.fridge('house/fridge', back, 8.2, tint1='D9483B'), below.sink('house/kitchen_sink', back, 9.1, tint1='7F9CCB')
    below.inlay([(1.6, -4.18), (3.99, -4.18), (6.58, -1.59), (6.58, -.4), (1.6, -.4)], '9aa3b8', chequers(('e6ecf2', 'b7c8e0', 'e6ecf2', '5f7fb8'), .42, reach=7))
    bow.stand('homes/iron_stove', .9, indoors('embers', (0, .33, .312)), steam((.25, 1, .16))), below.bookshelf(*bow.behind('house/bookshelf', 2.9))
    back.window(9.1, 'round', .85, 1.3, 2.15), left.window(6, 'round', .9, 1.3, 2.2), back.window(1, 'round', .9, 1.5, 2.4), bow.window(1.9, 'round', .9, 1.2, 2.1)
    right.window(1.6, 'round', 1.3, .9, 2.2), starboard.window(1.84, 'round', .9, 1.2, 2.1), front.window(2, 'round', .9, 1.2, 2.1), front.window(7, 'round', .9, 1.2, 2.1)
    left.hang('homes/ships_wheel', 7.6, 2.1, Tag('Animator', controller='homes/alive/ships_wheel', steps=12), scale=.85, castsShadow=False), bow.hang('homes/lifebuoy', 2.9, 1.85)
    below.put('homes/mess_table', 3.9, -1.3)
    for x, z, _ in around(3, .85, 30):
        below.put('homes/rope_pouf', 3.9 + x, -1.3 + z)
    below.rug('homes/compass_rug', -.6, 1.4)
    below.put('homes/sailcloth_sofa', -.7, .3), below.put('homes/sea_chest', -.7, 1.5, 0, steam((.17, .41, -.1)))
    below.lamp('homes/spare_lens', .9, .2, 1.1, 1.1), below.goldfish(-2.2, .3)
    front.sideboard(.2, 3), front.sideboard(3.1, 5.9), starboard.sideboard(.5, 3.2)
    back.flags(8.9), left.flags(6), left.awards(7.6, 1.1)
    below.parcels(.9, -1.9, -70), below.seasons(6.1, 1.1)
    home.begin_at(2.3, 1.7, 2)

    above = home.storey([(-1.5, -4.2), (4, -4.2), (6.6, -1.6), (6.6, 1.2), (-1.5, 1.2)], [style(cabin)] * 3 + [None] * 2, 'cdbda4', planks(('e9dcc4', 'dfcfb2', 'f0e5d0'), .24, 2.6, 7))
    back, bow, right, front, edge = above.walls
    home.stairs(edge, 4.78, TEAK, Look(SNOW, .5), ROPE)
    above.wardrobe('homes/sea_locker', back, 2.35), above.bed('homes/boat_bed', back, 3.85, NAVY)
    above.computer('homes/chart_desk', *bow.behind('homes/chart_desk', 2.3), tint1='F6BF45')
    back.hang('homes/whale_picture', .85, 1.85), back.window(4.7, 'round', .9, 1.3, 2.2), bow.window(2.3, 'round', .9, 1.3, 2.2)
    above.put('homes/hammock', .6, .45), right.board('pinboard', 1.8), front.sideboard(1.4, 4.4)
    home.ceiling_light(-3.8, 3.8, 2, 11), home.ceiling_light(2.8, 5.8, -.4, 17)
    home.surround(HILL, hill)
    return home
