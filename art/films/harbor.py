"""Port Pudding from the water: the quay with Line 4, three streets up the hill, the lighthouse, and the sky above."""
import outdoors as out
from keepers_house import lighthouse
from kit import *
from teapot_lane import teapot

SEA, QUAY_EDGE, QUAY_END, RAILS = -1.1, 7, 24, 1.2
STONES = 'cdbfae', 'c2b3a4', 'd9cdbc'


def stone_wall(o, left, right, z, low, high):
    """The face of a terrace, with a pale stone on top."""
    o.ground.box(SNOW, (right - left + .2, .18, .5), ((left + right) / 2, high, z - .15), 0)
    for row, y in enumerate(np.arange(high - .36, low, -.55)):
        for x in np.arange(max(left, -44) + .7 + row % 2 * .6, right - .6, 1.25):
            o.ground.sheet(STONES[o.rng.integers(3)], rectangle(1.15, .46), (x, y, z + .02))


def terrace(o, right, z, high, top):
    block(o.ground, 'b3a496', (right + 110, high - SEA, z + 44), ((right - 110) / 2, SEA, (z - 44) / 2))
    o.cover(top, rectangle(right + 110, z + 44, (right - 110) / 2, (z - 44) / 2), 1, high)
    stone_wall(o, -110, right, z, max(SEA, high - 4), high)


def clock_tower(p):
    block(p, 'fbf1dd', (3.4, 10, 3.4), (0, 0, 0))
    for y in (6.4, 9.9):
        block(p, CORAL, (3.8, .3, 3.8), (0, y, 0))
    p.lathe(TEAL, [(2.8, 10.2), (1, 11.8), (0, 14.4)], (0, 0, 0), (0, 45, 0), 4)
    p.ball(GOLD, .3, (0, 14.5, 0), 1, 8, 5)
    p.sheet(NAVY, disc(1.25), (0, 8.3, 1.72)), p.sheet(out.PANE, disc(1.05), (0, 8.3, 1.75))
    p.strokes(INK, [[(-.45, .35), (0, 0), (.3, .8)]], (0, 8.3, 1.78), .13)
    out.facade_window(p, 0, 4.6, 1.72)


def podium(p):
    """Two steps, a carpet, and a plate that says who stands there."""
    block(p, SNOW, (1.7, .16, 1.5), (0, 0, 0), edge=.02)
    block(p, 'fbf1dd', (1.25, .3, 1.1), (0, .16, 0), edge=.02)
    block(p, RED, (1.3, .04, 1.15), (0, .46, 0), edge=.015)
    p.box(GOLD, (.78, .2, .02), (0, .31, .555), 0)
    sign(p, INK, 'MAYOR', .115, (0, .31, .57))


def flower_tub(p, flowers):
    drum(p, 'b5705a', .26, .36, (0, 0, 0), .33, 14)
    p.ball(GREENS[1], .34, (0, .48, 0), .8, 14, 8)
    for i, (x, z, _) in enumerate(around(11, 1)):
        up = (.15, .6, 1)[i % 3]
        p.ball(flowers, .055, (x * .34 * np.cos(up), .48 + .28 * np.sin(up), z * .34 * np.cos(up)), 1, 8, 5)


def bollard(p):
    p.lathe(IRON, [(.14, 0), (.1, .3), (.18, .38), (.12, .47), (0, .49)], (0, 0, 0), around=10)


def bunting(p, left, right, z):
    line = [(x, 2.4 - .45 * np.sin(np.pi * (x - left) / (right - left)), z) for x in np.linspace(left, right, 18)]
    pipe(p, SNOW, line, .012, 3)
    for i, at in enumerate(line[1:-1]):
        p.sheet(BRIGHTS[i % 6], [(-.14, 0), (0, -.32), (.14, 0)], at)


def water(o):
    o.cover('58aedd', disc(420, around=32), y=SEA - .1)
    o.cover('6cc0e2', rectangle(140, 5, QUAY_END - 67, QUAY_EDGE + 1), y=SEA - .05)
    o.scatter(('7cc6ea', '9fd8f2', '4fa2d6', 'dff2fa'), .7, 900, -50, 70, -40, 46, y=SEA, corners=6, tall=.14)
    for x, z, turn, tone, sail in ((-17, 9, 4, TEAL, None), (-10.5, 9.2, 176, VIOLET, PINK), (15, 9, 0, NAVY, None), (20, 12, 200, SUN, SKY), (44, -8, 20, RED, SNOW)):
        o.put(made(out.boat, tone, sail), x, z, turn, 1.3, SEA, False)
    drum(o.ground, STONES[0], 3.4, 1.5, (30, SEA, 4), 3.1, 18)
    block(o.ground, STONES[2], (5, 1.1, 2.4), (26, SEA, 4))
    o.put(made(lighthouse), 30, 4, -15, 1.7, .4, False)
    for x, z, turn in around(11, 3.8):
        o.put(made(out.rock), 30 + x, 4 + z, turn * 2, .9, SEA, False)


def quay(o):
    terrace(o, QUAY_END, QUAY_EDGE, 0, 'e6dac6')
    o.scatter(('dbcdb8', 'efe5d4'), .17, 1300, -30, QUAY_END - .5, 2.8, 6.4, corners=7)
    o.cover('bdb4b8', rectangle(133, 2.6, QUAY_END - 67, RAILS), 2)
    for x in np.arange(-44, QUAY_END - 1, .7):
        o.cover('a08c84', rectangle(.22, 2, x, RAILS), 3)
    for side in (-.8, .8):
        block(o.ground, '77738c', (132, .08, .09), (QUAY_END - 67, 0, RAILS + side))
    o.street((-46.8, -3), 0, 17, storeys=(2, 3, 2, 2, 3))
    for x, name, tone in ((-13.2, 'FISH', SKY), (-4.8, 'HATS', VIOLET), (3.6, 'WAFFLES', CORAL), (7.8, 'TEA', TEAL), (16.2, 'SOCKS', PLUM)):
        out.awning(o.ground, 3.7, (x, 2.4, -2.9), (tone, SNOW))
        o.ground.box(tone, (2.5, .5, .12), (x, 2.68, -2.85), 0)
        sign(o.ground, SNOW, name, .3, (x, 2.68, -2.77))
    lamps = np.arange(-34.5, 23, 8)
    for x in lamps:
        o.lamp(x, -1.1)
    for left, right in zip(lamps, lamps[1:]):
        bunting(o.ground, left, right, -1.1)
    for i, x in enumerate(np.arange(-39, 23, 4.3)):
        o.put(made(bollard), x, 6.3)
        if i % 3 == 0:
            o.put(made(out.gull), x, 6.3, i * 50, 1.2, .48, False)
    for x in (-21, -8.5, 1, 13):
        o.put(made(out.bench, (TEAL, CORAL)[x > 0]), x, 3.8)
    o.put(made(out.tram_stop, 'HARBOR'), 11, 3.1)
    o.put(made(podium), 7, 4.6), o.put(made(flower_tub, PINK), 5.6, 4.2), o.put(made(flower_tub, SUN), 8.4, 4.2)
    o.lamp(4.2, 3.4)


def hill(o):
    for right, z, high, first, count in ((20, -10, 4.4, -44, 14), (11, -21, 9, -39, 11)):
        terrace(o, right, z, high, '9ccf86')
        for i in range(count):
            x = first + i * 4.6
            if i % 4 == 2:
                o.put(made(out.tree, GREENS[i % 3], RED if i > 7 else None), x, z - 3, i * 40, 1.9, high)
            else:
                o.put(made(out.town_house, 4.3, 2, out.PASTELS[(i * 5 + count) % 8], out.ROOFS[i * 2 % 5], i + count), x, z - 2, y=high)
    o.put(made(clock_tower), -11.4, -21, y=5.6, shadow=False), o.put(made(teapot), 9.5, -22.5, 0, 1.6, 9)
    for x, z, y in ((22, -12, 0), (22, -18, 0), (18.5, -22, 4.4), (14, -25, 4.4), (17, -31, 4.4)):
        o.put(made(out.tree, GREENS[int(x) % 3]), x, z, x * 30, 1.8, y)
    for x, z, radius, squash, tone in ((-22, -62, 38, .56, '8fc98a'), (-75, -66, 48, .5, '7fbd8c'), (12, -66, 26, .42, '9fd294'), (120, -230, 50, .2, '9cc8c0'), (175, -220, 36, .2, 'a8cfd0')):
        o.ground.ball(tone, radius, (x, SEA, z), squash, 32, 18)


def harbor(p):
    o = out.Outdoors([(0, 0)], 0)
    o.ground, o.night, o.sides = p, p.part('night'), dict.fromkeys(out.SIDES, p)   # nothing has to fade here
    water(o), quay(o), hill(o)


def clouds(p):
    for x, y, z, size in ((-70, 44, -170, 8), (-5, 46, -190, 7), (48, 26, -170, 8), (100, 38, -170, 9), (140, 18, -140, 6), (190, 34, -120, 8), (-150, 40, -140, 9)):
        for dx, dy, r in ((-1.7, 0, .6), (-.8, .3, .9), (.3, .55, 1.1), (1.3, .15, .8), (2.1, -.05, .5)):
            p.sheet(light('ffffff'), [(u, max(v, -.4 * size)) for u, v in disc(r * size, dx * size, dy * size, 24)], (x, y, z))


def stars(p, lowest):
    rng = np.random.default_rng(2)
    for i in range(1700):
        turn = np.degrees(np.arcsin(rng.uniform(lowest, .9))), rng.uniform(-110, 110), 0
        shape = star(rng.uniform(1.3, 2.2), rays=4, inner=.3) if i % 14 == 0 else disc(rng.uniform(.25, .55), around=5)
        p.sheet(light((SNOW, 'ffe9a8', 'b9d8ff')[i % 3]), shape, turned(turn) @ (0, 0, -330), turn)


def night_sky(p):
    stars(p, .02)
    full = Piece('')
    for i, radius in enumerate((30, 25)):
        full.sheet(Glass('cfd6ff', glow=1, clear=.1), disc(radius, around=48), (0, 0, i - 3))
    full.sheet(light('f6eed6'), disc(21, around=48), (0, 0, 0))
    for x, y, r in ((-8, 7, 4.5), (7, -8, 5.5), (9, 9, 2.6), (-9, -9, 2.4), (0, 0, 1.8), (-1, 15, 1.8), (15, 0, 2)):
        full.sheet(light('e0d5bc'), disc(r, x, y), (0, 0, 1))
    stamp(p, full, (150, 105, -170), (24, -40, 0))
