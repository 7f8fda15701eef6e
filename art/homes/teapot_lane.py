"""Around Your Old Room: Mom's storey below, the garden, Teapot Lane. The room's scene is written by hand."""
import outdoors as out
import shell
from furnishings import picture
from kit import *
from tram import line_4
from plan import PARTY_GLOWS, Home
from xml_text import obj

OUTLINE = (-4, -2.5), (4, -2.5), (4, 2.5), (-4, 2.5)
GARDEN = -2.6


def papered(paper):
    def paint(face):
        face.fill(plain(paper))
        face.band(plain('f5e9d6'), 0, .86)
        face.stripes(plain('e6dac6'), .25, .016, 0, .86)
        face.rail(plain('f3ebdf'), .86)
    return paint


def plastered(face):
    face.fill(plain('f7e3c4'))


@model
def height_marks(p):
    """Mom has measured every birthday."""
    put = picture(p, .3, 1.5, PALE, 'fbeed4')
    for i in range(8):
        put(BRIGHTS[i % 6], rectangle(.16, .025, 0, -.6 + .17 * i))


def downstairs(p):
    p.box('f7e3c4', (8.26, -GARDEN - .1, 5.26), (0, -GARDEN / 2 - .05, 0), 0, without='top bottom')
    block(p, 'f2d8b4', (2.2, -GARDEN - .11, 1.4), (1.75, 0, -3.25))
    block(p, 'c9a58a', (8.34, .35, 5.34), (0, 0, 0))
    p.box(SNOW, (8.4, .1, 5.4), (0, 2.35, 0), 0)
    face = Piece('')
    out.facade_window(face, 0, 1.4, 0, shutters=TEAL)
    block(face, 'b5705a', (.95, .16, .2), (0, .68, .1))
    for i in range(5):
        face.ball((CORAL, PINK, SUN)[i % 3], .09, (-.36 + .18 * i, .88, .12), 1, 5, 3)
    for x, z, turn in ((-2.6, 2.64, 0), (2.6, 2.64, 0), (4.14, -1.2, 90), (4.14, 1.2, 90), (-4.14, -1.2, -90), (-4.14, 1.2, -90), (-2, -2.64, 180)):
        stamp(p, face, (x, 0, z), turn)
    p.box(SNOW, (1.1, 1.95, .1), (0, .98, 2.65), 0)
    p.sheet(CORAL, rectangle(.86, 1.8), (0, .92, 2.715))
    out.awning(p, 1.6, (0, 2.15, 2.63), (TEAL, SNOW), .7)


def porch(p):
    """Before the old room's door: a fence, Mom's flowers, and the stairs to the garden."""
    high, rise, steps = -GARDEN, -GARDEN / 11, 10
    stamp(p, made(out.fence, 2.1), (1.75, high, -3.9)), stamp(p, made(out.fence, 1.2), (.69, high, -3.3), 90)
    for x, wide in ((1.2, .8), (2.3, .8)):
        block(p, 'b5705a', (wide, .17, .2), (x, high + .34, -4.04))
        for i in range(5):
            p.ball((CORAL, PINK, SUN)[i % 3], .1, (x + .16 * (i - 2), high + .55, -4.06), 1, 5, 3)
    for i in range(steps):
        p.box('c99a6a', (.3, .06, .9), (3 + .28 * i, high - rise * (i + 1) - .03, -3.35), 0)
    for z in (-3.82, -2.88):
        p.plate(SNOW, [(0, 0), (0, -.36), (.28 * steps - .4, -high), (.28 * steps, -high)], .05, (2.85, high, z + .025), smooth=False)
    for i in (0, 5, 10):
        p.rod(SNOW, (2.9 + .28 * i, high - rise * i - .2, -3.82), (2.9 + .28 * i, high - rise * i + .75, -3.82), .035, around=5)
    p.rod(SNOW, (2.9, high + .72, -3.82), (2.9 + .28 * steps, high - rise * steps + .72, -3.82), .035, around=5)
    for x in (1.1, 1.5, 1.9, 2.3):   # roses on their way up
        p.rod(SNOW, (x, 0, -3.98), (x, high - .3, -3.98), .02, around=3)
    for i, (x, y) in enumerate(((1.1, .4), (1.5, .9), (1.2, 1.3), (1.9, .5), (2.3, .9), (1.9, 1.5), (1.5, 1.9), (2.3, .3))):
        p.ball(GREENS[i % 3], .27, (x, y, -3.98), 1.1, 6, 4, deep=.5)
        p.ball((PINK, CORAL)[i % 2], .08, (x + .1, y + .1, -4.12), 1, 5, 3)


def teapot(p):
    """The lane was named after it, or the other way round."""
    block(p, 'cdc4b8', (1.1, .7, 1.1), (0, 0, 0))
    p.ball(TEAL, .6, (0, 1.2, 0), .85, 10, 6)
    p.rod(TEAL, (.45, 1.1, 0), (.95, 1.6, 0), .15, .07, 6)
    p.ring(TEAL, .3, .06, (-.65, 1.25, 0), (90, 0, 0), 10, 4)
    p.ball(SUN, .12, (0, 1.78, 0), 1, 6, 4)


def target(p):
    """Of the Archery Club."""
    for x in (-.3, .3):
        p.rod('8a6244', (x, 0, -.1), (0, 1.3, -.1), .03, around=4)
    for i, (r, tone) in enumerate(((.5, SNOW), (.38, SKY), (.25, RED), (.12, SUN))):
        drum(p, tone, r, .04 + .015 * i, (0, 1, 0), turn=(90, 0, 0))


def lane(o):
    o.cover('9ccf86', disc(130, around=24))
    o.scatter(('8fc47a', 'a9d690'), .7, 120, -24, 20, -22, 16, 1)
    o.scatter((SNOW, 'ffe07a'), .06, 220, -14, 12, -12, 5.4, 2, corners=4)
    o.cover('d9cfc0', rectangle(140, 5, 0, 8.2), 2), o.cover('b5adb4', rectangle(140, 3, 0, 8.2), 3)
    o.cover('d9cfc0', rectangle(3.4, 60, -10.2, -24.3), 2)
    o.rails(8.2)
    for z in (3.2, 4, 4.8):
        o.cover('e6dccb', disc(.36, .1 * (z % 2), z, 7), 3)
    stamp(o.ground, made(downstairs), (0, GARDEN, 0)), stamp(o.ground, made(porch), (0, GARDEN, 0))
    for x, z, turn, long in ((-4.2, 5.5, 0, 7.2), (4.2, 5.5, 0, 7.2), (-7.8, -.8, 90, 12.6), (7.8, -.8, 90, 12.6), (0, -7.1, 0, 15.6)):
        o.put(made(out.fence, long), x, z, turn, shadow=False)
    for x, z, tone, fruit in ((-6.3, .4, 1, RED), (6.3, -5, 2, None), (-5, -5.6, 0, None), (10, -1, 1, None), (2, -9, 0, RED), (-13.5, 5, 2, None)):
        o.tree(x, z, x * 30, tone=GREENS[tone], fruit=fruit)
    for x, z in ((-3, 3.4), (3, 3.4), (5, .6), (5, -1.2), (-6.6, 4.2), (6.7, 4.3)):
        o.put(made(out.bush, GREENS[2], (PINK, SNOW)[x > 0]), x, z, z * 40)
    o.put(made(teapot), -10.2, -1.5, 20), o.put(made(out.smoke), -9.2, -1.9, scale=.5, y=GARDEN + 1.6, shadow=False, moves='smoke')
    o.put(made(target), 10, -6, -20), o.put(made(out.bench, CORAL), -5.4, 2.6, 40)
    o.street((-12.2, 2), 90, 5, storeys=(2,)), o.street((-6, -11), 0, 6, storeys=(2,)), o.street((14, 11), 180, 8, storeys=(2,)), o.street((14, -8), -90, 3, storeys=(2,))
    o.put(made(out.tram_stop, 'TEAPOT'), -3, 6.2), o.put(line_4(), .8, 8.2, 0, 8.5, shadow=False, moves='tram', steps=0)
    o.lamp(-8.5, 2.5), o.lamp(5, 6.1), o.lamp(8.5, -3.5)
    o.far_hills(('7fb98a', '8fc47a'))


def plan():
    home = Home(0, 'teapot_lane', 'What stands around the first house.', PALE, MINT, 12.8)
    style = lambda paper: shell.Style(papered(paper), plastered, plain('fbf3e6'), plain('f3ebdf'), plain('f5e9d6'))
    room = home.storey(OUTLINE, [style('f6cfa4'), style('a0dac6'), style('f6cfa4'), style('a0dac6')], 'b37d4c', [])
    back, right, front, left = room.walls
    back.gap(5.5, .9)
    right.window(2.6), front.window(2), front.window(6)
    front.awards(4), right.hang('homes/height_marks', 4, 1), right.hang('house/photos', 1, 1.9), front.hang('house/poster_rings', 7.3, 1.6)
    right.party(None), front.party(PARTY_GLOWS[1])
    home.tags.append(obj('OtherWalls', right.tag, front.tag))
    home.models = {path: make for path, make in home.models.items() if path.endswith(('wall_0_1', 'wall_0_2'))}
    home.model('edge', room.build_edge)
    home.surround(GARDEN, lane)
    return home
