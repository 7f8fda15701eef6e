"""What stands on the floor, and what lies there."""
from comfort import row_of_books
from kit import *

from .kinds import in_the_middle, on_floor, rug
from .toys import suitcase


def carpet(p, *layers):
    for i, (tone, outline) in enumerate(layers):
        lying(p, cloth(tone), outline, .002 + .0012 * min(i, 4))


@rug
def crumb_carpet(p):
    rng = np.random.default_rng(1)
    toast = curve([(-.55, -.5), (.55, -.5), (.55, .2), (.62, .42), (.3, .56), (-.3, .56), (-.62, .42), (-.55, .2)], 2) * (1, -1)
    carpet(p, ('b9772f', toast), ('f3d9a0', toast * .88), (SUN, disc(.16, .05, 0, 4, start=20)), *[('c98a4a', disc(.025, *rng.uniform(-.4, .4, 2), 5)) for _ in range(12)])


@rug
def small_carpet(p):
    carpet(p, ('e0a526', star(.45, 0, 0, 30, .90)), (CORAL, disc(.40)), ('e0a526', disc(.335)), (CREAM.colour, disc(.315)), (TEAL, disc(.07, -.1, 0, 10, 2.1)), (TEAL, disc(.07, .1, 0, 10, 2.1)))


@rug
def big_carpet(p):
    wave = lambda z: [(x, z + .05 * np.sin(x * 8) + d) for d, xs in ((0, np.linspace(-.85, .85, 16)), (.07, np.linspace(.85, -.85, 16))) for x in xs]
    carpet(p, ('7fb5c9', rectangle(2, 1.4)), ('a9d3df', rectangle(1.84, 1.24)), *[(SNOW, wave(z)) for z in (-.42, -.16, .1, .36)])


@rug
def view_carpet(p):
    carpet(p, (NAVY, rectangle(1.7, 1.2)), ('ffd0a8', rectangle(1.56, 1.06)), (ORANGE, disc(.22, .35, -.2)),
           (PLUM, [(-.78, .3), (-.35, -.35), (0, .1), (.25, -.1), (.78, .3)]), (TEAL, rectangle(1.56, .26, 0, .4)), (SNOW, [(-.35, -.35), (-.22, -.18), (-.46, -.18)]))


@on_floor
def tall_plant(p):
    drum(p, gloss(SUN, .6), .13, .26, (0, 0, 0), .17)
    green = Look(GREENS[1], .6)
    p.lathe(green, [(.08, .25), (.095, .7), (.085, 1.1), (0, 1.2)], (0, 0, 0), around=8)
    for side, y in ((-1, .55), (1, .72)):
        pipe(p, green, [(0, y, 0), (side * .19, y + .05, 0), (side * .2, y + .3, 0)], .05)
        blob(p, green, .052, (side * .2, y + .3, 0))
    drum(p, INK, .15, .015, (0, 1.175, 0), around=14)       # its hat
    drum(p, INK, .088, .13, (0, 1.19, 0), .095, 14)
    drum(p, gloss(CORAL), .092, .030, (0, 1.192, 0), .093, 14)
    eyes(p, (0, .98, .085), .03, .012)


def bag(p, tone, wide):
    p.ball(cloth(tone), wide, (0, .17, 0), .18 / wide, 12, 6)
    p.ball(cloth(tone).dark(.93), wide * .82, (0, .32, -wide * .45), .25 / wide, 12, 6, (-20, 0, 0), .55)


@on_floor
def beanbag(p):
    bag(p, ORANGE, .38)


@on_floor
def second_beanbag(p):
    bag(p, PLUM, .46)
    gold = p.part('gold')       # as a part of its own it doesn't darken the cloth
    gold.ring(GOLD, .452, .014, (0, .17, 0), around=28, sides=5)
    for x, z, _ in around(12, .455):
        gold.rod(GOLD, (x, .165, z), (x * 1.01, .085, z * 1.01), .010, .019, 6)
        blob(gold, GOLD, .016, (x, .165, z))
    p.pillow(cloth(SNOW), (.32, .22, .1), (0, .44, -.02), (-40, 0, 8))
    for x in (-1, 1):
        for y in (-1, 1):
            blob(gold, GOLD, .020, turned((-40, 0, 8)) @ (x * .155, y * .105, 0) + (0, .44, -.02))


@on_floor
def coat_stand(p):
    p.lathe(DARK_WOOD, [(.18, 0), (.17, .03), (.025, .07), (.02, 1.5), (0, 1.53)], (0, 0, 0), around=8)
    for x, z, _ in around(4, .17, 45):
        p.rod(DARK_WOOD, (0, 1.25, 0), (x, 1.42, z), .012, around=4)
    p.plate(cloth(SUN), [(-.04, 0), (.04, 0), (.14, -.1), (.17, -.75), (-.17, -.75), (-.14, -.1)], .08, (.05, 1.36, .12), (0, 20, 0))
    p.lathe(cloth(RED), [(.13, 0), (.08, .02), (.07, .1), (0, .11)], (-.12, 1.4, .02), (0, 0, 20), 8)


@on_floor
def chair_opinions(p):
    legs(p, WOOD, .7, .34, SEAT - .04)
    for x, z, tone in ((-.2, -.19, CORAL), (.2, .19, TEAL)):
        block(p, cloth(tone), (.4, .07, .42), (x, SEAT - .07, 0), edge=.025)
        block(p, cloth(tone), (.4, .38, .06), (x, SEAT, z), edge=.025)


@on_floor
def armchair(p):
    leather = gloss('a8453a', .5)
    block(p, leather, (.56, .22, .58), (0, .12, 0), edge=.05)
    block(p, leather, (.56, .6, .14), (0, .28, -.25), (-10, 0, 0), .06)
    p.box(SNOW, (.08, .56, .145), (0, .59, -.247), 0, (-10, 0, 0))
    block(p, INK, (.7, .025, .14), (0, .9, -.36))
    for side in (-1, 1):
        block(p, leather, (.12, .3, .58), (side * .31, .2, 0), edge=.05)
        for z in (-.2, .2):
            drum(p, INK, .1, .06, (side * .33 - .03, .1, z), around=10, turn=(0, 0, -90))


@on_floor
def box(p):
    card = Look('d3a56f', .9)
    for size, y, turn in ((.46, 0, 0), (.32, .3, 14), (.2, .52, -12), (.1, .66, 25)):
        block(p, card.dark(.85 + size * .3), (size, size * .7, size * .85), (0, y, 0), (0, turn, 0))
        block(p, SAND, (size * .16, size * .7 + .002, size * .85 + .003), (0, y, 0), (0, turn, 0))


@on_floor
def coffee_table(p):
    p.lathe(gloss(MINT), [(.2, 0), (.04, .04), (.035, .36), (.3, .39), (.3, .41), (0, .41)], (0, 0, 0), around=14)
    for i, (x, z, _) in enumerate(around(3, .16)):
        drum(p, CHINA, .06, .008, (x, .41, z), around=8)
        p.lathe(gloss(BRIGHTS[i]), [(.025, 0), (.04, .06), (0, .055)], (x, .418, z), around=8, stripes=(BRIGHTS[i], '6b4632'))


@on_floor
def board_chair(p):
    for x, z, _ in around(5, .27):
        p.rod(GOLD, (0, .1, 0), (x, .025, z), .022, around=4)
    p.rod(GOLD, (0, .08, 0), (0, .3, 0), .03, around=6)
    leather = gloss('3d3555', .4)
    block(p, leather, (.52, .11, .5), (0, .27, 0), edge=.045)
    block(p, leather, (.52, .85, .11), (0, .34, -.25), (-5, 0, 0), .05)
    for side in (-1, 1):
        block(p, leather, (.07, .05, .36), (side * .29, .52, -.03), edge=.02)
    p.plate(GOLD, [(-.1, 0), (.1, 0), (.12, .11), (.05, .06), (0, .13), (-.05, .06), (-.12, .11)], .02, (0, 1.18, -.29), smooth=False)


@on_floor
def returning_suitcase(p):
    suitcase(p, 'c9744f', .58, .42, .2)
    for i, (x, y) in enumerate(((-.06, .28), (.06, .14), (-.24, .12), (.24, .3))):
        p.sheet(BRIGHTS[i + 1], disc(.05, x, y, 4 + 3 * (i % 2), start=20 * i), (0, 0, .105))


@on_floor
def vase(p):
    p.lathe(CHINA, [(.1, 0), (.12, .06), (.2, .36), (.19, .5), (.08, .68), (.13, .82), (0, .74)], (0, 0, 0), around=14, stripes=(NAVY, SNOW, SKY, SNOW, NAVY, '40375a'))
    for x, z, a in around(5, .168):
        p.sheet(NAVY, star(.05, rays=6), (x, .23, z), (15, a, 0))


@on_floor
def water_cooler(p):
    block(p, WHITE, (.3, .72, .3), (0, 0, 0), edge=.025)
    p.sheet('7d86a8', rectangle(.2, .2), (0, .52, .152))
    for x, tone in ((-.05, RED), (.05, SKY)):
        block(p, tone, (.03, .05, .04), (x, .56, .16))
    p.lathe(Look('7fc8f0', .1, glow=.25), [(.04, .72), (.13, .79), (.13, 1.05), (.1, 1.09), (0, 1.09)], (0, 0, 0), around=12)


@on_floor
def song_tower(p):
    drum(p, INK, .17, .03, (0, 0, 0))
    for i in range(22):
        block(p, COVERS[i * 4 % 9], (.19, .046, .16), (0, .03 + .048 * i, 0), (0, i * 13, 0))


@on_floor
def turntable(p):
    legs(p, DARK_WOOD, .44, .3, .2, splay=1.15)
    block(p, WOOD, (.56, .32, .4), (0, .2, 0), edge=.015)
    p.sheet(cloth(SAND), rectangle(.48, .24), (0, .36, .202))
    drum(p, gloss('2a2438'), .15, .012, (-.04, .52, .02), around=14)
    drum(p, RED, .05, .015, (-.04, .52, .02), around=8)
    pipe(p, BRASS, [(.06, .55, .08), (.21, .56, -.12), (.19, .72, -.12)], .014)
    horn = [(.02, 0), (.05, .14), (.18, .26)]
    p.lathe(BRASS, horn + horn[::-1], (.19, .7, -.12), (55, -30, 0), 10)


@on_floor
def telescope(p):
    for x, z, _ in around(3, .28):
        p.rod(DARK_WOOD, (0, .8, 0), (x, 0, z), .018, around=5)
    p.rod(gloss(NAVY), (.22, .74, 0), (-.26, 1.08, 0), .04, .07, 10, 'ab')
    p.rod(BRASS, (-.2, 1.04, 0), (-.3, 1.11, 0), .08, around=10, caps='ab')
    p.rod(BRASS, (.2, .755, 0), (.31, .677, 0), .02, around=6)


@on_floor
def game_seats(p):
    for x, tone in ((-.3, RED), (.3, SKY)):
        p.plate(gloss('2f2a48'), [(-.3, 0), (.32, 0), (.34, .26), (-.12, .24), (-.24, .86), (-.38, .84)], .5, (x, 0, 0), (0, -90, 0), smooth=False)
        p.box(cloth(tone), (.34, .05, .42), (x, .275, .1), .02)
        p.box(cloth(tone), (.34, .52, .05), (x, .56, -.16), .02, (-11, 0, 0))
        for side in (-1, 1):
            blob(p, light(SUN, .4), .055, (x + side * .21, .78, -.2), deep=.6)


@on_floor
def stereo(p):
    for x in (-.36, .36):
        block(p, INK, (.3, .85, .3), (x, 0, 0), edge=.015)
        for y, r in ((.22, .11), (.5, .1), (.73, .05)):
            p.lathe(gloss(ORANGE), [(r, .012), (r * .3, 0), (0, .02)], (x, y, .152), (90, 0, 0), 10)
    for i in range(3):
        block(p, CHROME, (.38, .15, .28), (0, .16 * i, 0), edge=.008)
        for j in range(5):
            p.sheet(light('6fe0c0'), rectangle(.04, .02 + .018 * ((i + j * 2) % 5)), (-.12 + .06 * j, .08 + .16 * i, .142))


@on_floor
def purple_tree(p):
    drum(p, gloss('35508a', .2), .16, .28, (0, 0, 0), .2)
    trim = p.part('trim')       # as a part of its own it doesn't darken the pot
    for y, r in ((.02, .165), (.14, .184), (.27, .203)):
        trim.ring(GOLD, r, .011, (0, y, 0), around=20, sides=5)
    for i in range(14):         # golden fruit
        a, up = i * 2.4, .96 + .035 * i
        r = .27 * np.sqrt(max(1 - ((up - 1.20) / .25) ** 2, .15))
        blob(trim, GOLD, .026, (r * np.sin(a), up, r * np.cos(a)))
    pipe(p, Look('5a8fc9'), [(0, .25, 0), (.05, .6, 0), (-.02, 1, 0)], .03)
    for x, y, z, r, tone in ((0, 1.22, 0, .26, VIOLET), (.17, .98, .05, .18, 'b58ae8'), (-.17, 1.02, -.02, .19, '8468d0')):
        blob(p, plain(tone), r, (x, y, z), .85)


@on_floor
def secret_shelf(p):
    p.sheet(light('ffe07a'), rectangle(.7, 1.5), (0, .75, -.17))
    case, rng = Piece(''), np.random.default_rng(4)
    block(case, DARK_WOOD.dark(.7), (.7, 1.52, .02), (0, 0, -.1))
    for x in (-.35, .35):
        block(case, DARK_WOOD, (.03, 1.55, .22), (x, 0, 0))
    for y in (.02, .4, .78, 1.16, 1.52):
        block(case, DARK_WOOD, (.7, .03, .22), (0, y, 0))
        if y < 1.5:
            row_of_books(case, rng, -.32 + y * .12, .05 + y * .2, y + .03)
    stamp(p, case, (-.04, 0, .04), -13)


@in_the_middle
def pool_table(p):
    legs(p, DARK_WOOD, 1.4, .7, .45, .07)
    block(p, DARK_WOOD, (1.7, .16, 1), (0, .42, 0), edge=.02)
    lying(p, plain('2f9c6d'), rectangle(1.52, .82), .582)
    for x in (-.75, 0, .75):
        for z in (-.41, .41):
            lying(p, INK, disc(.05, x, z, 8), .584)
    for i, (x, z) in enumerate(((.3, 0), (.37, .04), (.37, -.04), (.44, .08), (.44, 0), (.44, -.08))):
        blob(p, gloss(BRIGHTS[i]), .029, (x, .612, z))
    blob(p, SNOW, .029, (-.35, .612, .1))
    p.rod(PALE, (-.85, .6, .3), (-.42, .6, .13), .012, .007, 5)
    p.ring(gloss(CORAL), .09, .035, (-.1, .617, -.2), around=10, sides=4)   # just in case


@in_the_middle
def table_football(p):
    legs(p, INK, .9, .5, .45, .04, 1.1)
    block(p, gloss(RED), (1.1, .12, .64), (0, .42, 0))
    lying(p, plain('5fb86d'), rectangle(1.04, .58), .542)
    for side in (-1, 1):
        block(p, PALE, (1.12, .1, .03), (0, .54, side * .31))
        block(p, PALE, (.03, .1, .62), (side * .545, .54, 0))
    for i in range(6):
        x, side = -.42 + .168 * i, 1 - 2 * (i % 2)
        p.rod(CHROME, (x, .62, -side * .33), (x, .62, side * .4), .008, around=4)
        p.rod(INK, (x, .62, side * .38), (x, .62, side * .46), .018, around=5)
        for z in (-.16, 0, .16):
            block(p, (SKY, SUN)[i % 2], (.03, .11, .035), (x, .555, z))


@on_floor
def coffee_corner(p):
    block(p, gloss(TEAL, .5), (.86, .66, .42), (0, 0, 0), edge=.012)
    block(p, PALE, (.92, .04, .46), (0, .66, 0), edge=.01)
    sign(p, CREAM, 'OPEN', .13, (0, .42, .212))
    block(p, gloss(RED), (.36, .3, .24), (-.18, .7, -.06), edge=.03)
    block(p, CHROME, (.3, .05, .1), (-.18, .86, .08))
    for x in (-.25, -.11, .14, .24):
        drum(p, CHINA, .025, .06, (x, .7, .12), .035, 6)
    p.lathe(Look('6b4632'), [(.06, .7), (.06, .84), (.03, .86), (.08, 1), (0, 1)], (.28, 0, -.08), around=8)


@on_floor
def gym_bench(p):
    legs(p, IRON, .8, .22, .28, splay=1.15)
    block(p, gloss(RED, .5), (1.05, .08, .3), (0, .27, 0), edge=.03)
    block(p, cloth(SNOW), (.2, .24, .32), (.25, .125, 0), edge=.012)
    p.pillow(cloth(SKY), (.26, .24, .1), (-.35, .39, 0), FLAT)


@on_floor
def gym_bar(p):
    for side in (-1, 1):
        block(p, IRON, (.05, .8, .05), (side * .3, 0, 0))
        block(p, IRON, (.06, .03, .4), (side * .3, 0, 0))
        for x, r, tone in ((.42, .19, RED), (.49, .14, SKY)):
            drum(p, gloss(tone, .5), r, .055, (side * x - .027, .82, 0), turn=(0, 0, -90))
    p.rod(CHROME, (-.58, .82, 0), (.58, .82, 0), .016, caps='ab')


@on_floor
def punching_bag(p):
    p.lathe(IRON, [(.24, 0), (.22, .1), (.03, .16), (.03, .5)], (0, 0, 0), around=12)
    p.lathe(gloss(RED, .5), [(0, .48), (.17, .52), (.18, .9), (.17, 1.3), (0, 1.36)], (0, 0, 0), around=12)
    eyes(p, (0, 1.12, .168), .055, .016)
    p.strokes(SNOW, [[(-.05, .02), (-.02, 0), (.02, 0), (.05, .02)]], (0, 1.01, .182), .014)


@on_floor
def rocket(p):
    p.lathe(gloss(SNOW), [(.12, .22), (.24, .5), (.27, .95), (.23, 1.35), (.15, 1.62), (0, 1.9)], (0, 0, 0), around=14, stripes=('7d7890', SNOW, SNOW, RED, RED))
    for _, _, a in around(3, 1, 30):
        p.plate(gloss(RED), [(.2, .8), (.42, .4), (.42, 0), (.33, .25), (.15, .35)], .04, (0, 0, 0), (0, a, 0), smooth=False)
    p.ring(BRASS, .1, .02, (0, 1.12, .25), (85, 0, 0), 10, 4)
    p.sheet(light(SKY, .5), disc(.1, around=10), (0, 1.12, .262), (-5, 0, 0))


@on_floor
def jukebox(p):
    arch = lambda r, low: [(r, low), *[(r * np.cos(a), .85 + r * np.sin(a)) for a in np.linspace(0, np.pi, 9)], (-r, low)]
    p.plate(gloss('8a4a3a'), arch(.36, 0), .42, (0, 0, 0))
    for i, (r, look) in enumerate(((.33, light('ff8f6a')), (.28, light('ffd86a')), (.23, light('6fe0c0')), (.19, INK))):
        p.sheet(look, arch(r, .06), (0, 0, .212 + .0015 * i))
    p.sheet(light('ff8fb8'), heart(.11, 0, .86), (0, 0, .219))
    p.box(CHROME, (.5, .08, .06), (0, .64, .22), .015)
    p.strokes(CHROME, [[(x, .12), (x, .54)] for x in (-.12, -.04, .04, .12)], (0, 0, .219), .025)


def cabinet(p, tone, title, picture):
    p.plate(gloss(tone, .5), [(-.3, 0), (.22, 0), (.22, .62), (.32, .68), (.32, .76), (.1, .82), (.02, 1.22), (.2, 1.27), (.2, 1.45), (-.3, 1.45)], .62, (0, 0, 0), (0, -90, 0), smooth=False)
    p.sheet(light('fff0c0'), rectangle(.56, .15), (0, 1.36, .202))
    sign(p, RED, title, .09, (0, 1.36, .204))
    p.sheet(light('2a2f6a', .8), rectangle(.5, .35), (0, 1.02, .063), (-11.3, 0, 0))
    for look, outline in picture:
        p.sheet(light(look), outline, (0, 1.02, .066), (-11.3, 0, 0))
    p.rod(INK, (-.15, .78, .22), (-.15, .87, .22), .008, around=4)
    for x, y, tone in ((-.15, .88, RED), (.08, .795, SUN), (.17, .795, SKY)):
        blob(p, gloss(tone), .026, (x, y, .22))
    p.sheet(INK, rectangle(.2, .24), (0, .36, .222))
    p.sheet(light(ORANGE), rectangle(.03, .07), (0, .4, .224))


@on_floor
def arcade_machine(p):
    cabinet(p, PLUM, 'COINS', [(LIME, rectangle(.05, .04, x, y)) for x in (-.15, -.05, .05, .15) for y in (.04, .11)] + [(SNOW, [(-.04, -.14), (.04, -.14), (0, -.08)])])


@on_floor
def second_arcade_machine(p):
    cabinet(p, ORANGE, 'MORE', [(MINT, rectangle(.06, .12, x, y)) for x, y in ((0, .11), (0, -.11), (.17, -.11))] + [(SUN, disc(.035, -.13, 0, 8))])


@on_floor
def pinball(p):
    legs(p, CHROME, .5, .85, .5)
    p.box(gloss(TEAL), (.58, .2, .95), (0, .6, 0), .012, (7, 0, 0))
    p.sheet(light('3a3478', .5), rectangle(.5, .86), (0, .702, .012), (-83, 0, 0))
    for i, (x, z) in enumerate(((-.12, -.2), (.12, -.2), (0, -.03), (-.1, .3), (.1, .3))):
        drum(p, light(BRIGHTS[i]), .045, .035, (x, .7 - z * .123, z), around=8)
    block(p, gloss(TEAL), (.58, .56, .12), (0, .72, -.44), edge=.012)
    p.sheet(light('ffd86a'), rectangle(.5, .44), (0, 1.02, -.378))
    p.sheet(CHROME, disc(.14, around=12), (0, 1.02, -.376))
    p.strokes(INK, [[(-.08, .04), (-.03, .06)], [(.08, .04), (.03, .06)], [(-.05, -.06), (0, -.035), (.05, -.06)], [(-.05, .01), (-.05, .0)], [(.05, .01), (.05, 0)]], (0, 1.02, -.374), .016)
