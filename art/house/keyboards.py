"""Keyboards, named as in the shop. What is under the hands stays below 2.5 cm, what is behind them below the screen."""
import numpy as np
from computers import GLOWS, series
from edible import sweep
from forms import curve, disc, rectangle
from letters import write
from looks import CORAL, LEAF, SUN, TEAL
from small_things import GOLD, INK, drape, lit, shiny, soft

FLAT = (-90, 0, 0)
STEP = .0335, .030     # from key to key
TOP = .018             # of a board under its keys


def board(p, shell, wide=.386, deep=.142):
    p.box(shell, (wide, TOP, deep), (0, TOP / 2, 0), .006, without='bottom')


def place(row, i):
    return (i - 5) * STEP[0], (row - 1.5) * STEP[1]


def keys(p, look, high=.005, round_=False, space=True):
    """`look` says of each row and column what its key looks like; without one, there is none."""
    for row in range(4):
        for i in range(11):
            tone = look(row, i)
            if tone is None or row == 3 and space and i in (3, 4, 6, 7):
                continue
            x, z = place(row, i)
            if row == 3 and i == 5 and space:
                p.box(tone, (STEP[0] * 5 - .005, high, .0250), (x, TOP + high / 2, z), .0015, without='bottom')
            elif round_:
                p.lathe(tone, [(.0136, 0), (.0130, high), (.0130, high), (0, high + .0004)], (x, TOP, z), around=8)
            else:
                p.box(tone, (STEP[0] - .005, high, .0250), (x, TOP + high / 2, z), 0, without='bottom back')


def sticky(p, shell):
    """Keyboard, Sticky E."""
    grey, honey = soft('cfc4d8'), shiny('f0a02e')
    board(p, shell)
    keys(p, lambda row, i: soft(CORAL) if (row, i) == (1, 3) else soft(TEAL) if (row, i) == (2, 10) else grey)
    x, z = place(1, 3)
    p.strokes(soft('fffaf2'), write('E'), (x, TOP + .0098, z), .0036, .0122, FLAT)
    p.box(soft(CORAL), (.0300, .009, .0265), (x, TOP + .0049, z), .0015, without='bottom')
    spill = curve([(-.030, .016), (-.050, .006), (-.046, -.014), (-.030, -.026), (-.030, -.046), (-.020, -.058), (-.010, -.046), (-.006, -.030), (.012, -.028), (.022, -.040), (.032, -.030), (.034, -.008), (.050, .004), (.040, .022), (.018, .024), (.004, .036), (-.014, .030)], 3)
    p.plate(honey, spill, .0075, (x, TOP + .0038, z), FLAT, edge=.003, back=False)
    for dx, far in ((-.020, .0), (.024, .004)):      # honey runs over the edge
        sweep(p, honey, [(x + dx, TOP + .004, .046 + far), (x + dx, TOP + .003, .066), (x + dx + .001, .012, .0735), (x + dx + .001, .004 + far, .0740)], (.0060, .0058, .0050, .0066), 8)
    jar = (-.150, 0, -.104)
    p.lathe(honey, [(.022, 0), (.027, .006), (.028, .030), (.024, .040), (.022, .042)], jar, around=16)
    p.lathe(soft('fff3df'), [(.0285, .014), (.0288, .028)], jar, around=16)
    p.lathe(soft('fff3df'), [(.024, .042), (.0245, .047), (0, .048)], jar, around=16)
    p.rod(soft('d39a62'), (-.150, .046, -.104), (-.132, .088, -.098), .0026, around=6)
    for t in (.62, .74, .86, .98):
        p.ball(soft('d39a62'), .0068 if t < .98 else .0050, np.array((-.150, .046, -.104)) + t * np.array((.018, .042, .006)) + (0, .004, 0), .42, 9, 4, (0, 0, -23))


def horn(p, x, z, side):
    """The horn of a gramophone."""
    p.rod(INK, (x, .012, z), (x, .034, z), .0055, around=8)
    bell = [(.005, 0), (.007, .022), (.012, .040), (.022, .054), (.036, .062)]
    turn = (38, side * -18, 0)
    p.lathe(shiny('ea7762'), [*bell, (.0365, .064)], (x, .034, z), turn, 14)
    p.lathe(shiny('fff3df'), [(.0355, .064), *[(r - .0012, y + .0012) for r, y in bell[::-1]]], (x, .034, z), turn, 14)


def loud(p, shell):
    """Loud Keyboard."""
    board(p, shell)
    p.box(soft('d98a76'), (.386, .010, .020), (0, TOP + .003, -.064), .004, without='bottom')
    red = shiny('c5352f')
    keys(p, lambda row, i: red if (row, i) == (1, 10) else INK if (row + i) % 7 == 3 else shiny('fff6ea'), .0062, True)
    x, z = place(1, 10)
    p.strokes(shiny('fff6ea'), write('!'), (x, TOP + .0070, z), .0038, .0105, FLAT)
    for side in (-1, 1):
        horn(p, side * .158, -.092, side)
    for i in range(-1, 2):      # the bell at the end of a line
        p.ball(GOLD, .0050, (i * .016, TOP + .009, -.064), around=8, rings=5)


def mannered(p, shell):
    """Keyboard With Manners."""
    lace, edge = soft('fffaf2'), []
    wide, deep = .206, .086
    for (ax, az), (bx, bz), count in (((-wide, -deep), (wide, -deep), 13), ((wide, -deep), (wide, deep), 5), ((wide, deep), (-wide, deep), 13), ((-wide, deep), (-wide, -deep), 5)):
        for i in range(count):
            for t, out in ((.10, .0010), (.34, .0080), (.66, .0080), (.90, .0010)):
                s, way = (i + t) / count, np.array((bz - az, ax - bx)) / np.hypot(bx - ax, bz - az)
                at = np.array((ax + (bx - ax) * s, az + (bz - az) * s)) + way * out
                edge.append((at[0], -at[1]))
            s = (i + .5) / count
            at = np.array((ax + (bx - ax) * s, az + (bz - az) * s)) + way * .0030
            p.sheet(soft('c98f7d'), disc(.0022, around=6), (at[0], .0032, at[1]), FLAT)
    p.plate(lace, edge[::-1], .0028, (0, .0016, 0), FLAT, smooth=False, back=False)
    board(p, shell)
    pearl, rose = shiny('fffaf2'), shiny('f5a5bc')
    keys(p, lambda row, i: rose if i in (0, 10) else pearl, .0050, True)
    for x, z, wide, deep in ((0, -.0655, .376, .0040), (0, .0655, .376, .0040), (-.1880, 0, .0040, .135), (.1880, 0, .0040, .135)):
        p.box(GOLD, (wide, .0040, deep), (x, TOP + .0008, z), 0, without='bottom')
    bow, silk = np.array((0, .0160, .0790)), shiny('e2504c')
    for side in (-1, 1):
        wing = curve([(0, -.005), (.018, -.0165), (.040, -.0170), (.043, 0), (.040, .0170), (.018, .0165), (0, .005)], 2)
        p.plate(silk, np.array(wing) * (side, 1), .011, bow, edge=.003)
    p.ball(GOLD, .0085, bow + (0, 0, .005), around=8, rings=4)
    tea, china = np.array((-.150, 0, -.112)), shiny('fffaf2')      # a cup of tea
    p.lathe(china, [(.020, 0), (.042, .006), (.042, .006), (.018, .004), (0, .004)], tea, around=14)
    p.lathe(china, [(.012, .004), (.013, .008), (.024, .020), (.029, .042), (.029, .042), (.027, .042), (.024, .034)], tea, around=14)
    p.lathe(shiny('c9803c'), [(.0255, .037), (0, .0375)], tea, around=12)
    p.ring(GOLD, .0285, .0014, tea + (0, .042, 0), around=14, sides=3)
    p.ring(GOLD, .0110, .0024, tea + (-.034, .028, 0), (90, 0, 0), 9, 4)
    vase = np.array((.150, 0, -.108))
    p.lathe(china, [(.014, 0), (.022, .014), (.019, .030), (.010, .042), (.014, .050)], vase, around=14)
    p.ring(GOLD, .0140, .0014, vase + (0, .050, 0), around=14, sides=3)
    for x, y, z, tone in ((-.026, .078, .004, 'f5a5bc'), (.026, .076, .004, 'f5a5bc'), (0, .090, 0, CORAL)):
        rose = vase + (x, y, z)
        sweep(p, soft(LEAF), [vase + (0, .044, 0), vase + (x * .4, .060, z * .6), rose], .0018, 5)
        p.ball(soft(tone), .0145, rose, .92, 8, 4)
        for i in range(3):
            a = i * 2 * np.pi / 3 + x * 40
            p.ball(soft(tone).dark(.93), .0090, rose + .0072 * np.array((np.cos(a), np.sin(a), 1.1)), 1, 5, 3, deep=.6)


def two_hands(p, shell):
    """Two-Hand Typer."""
    glove, caps = soft('f3b8a4'), ('ea7762', '2f9c8d', '74b1e6', '9a83e2')
    for side in (-1, 1):
        middle, turn = np.array((side * .096, 0, .008)), side * -9
        c, s = np.cos(np.radians(turn)), np.sin(np.radians(turn))
        at = lambda x, y, z: middle + ((side * x) * c + z * s, y, -(side * x) * s + z * c)
        p.box(glove, (.102, TOP, .078), at(0, TOP / 2, .018), .0088, (0, turn, 0), without='bottom')
        for i, (x, long) in enumerate(((-.0385, .048), (-.0130, .062), (.0125, .058), (.0380, .042))):
            a, b = at(x, .0095, -.010), at(x * 1.18, .0095, -.022 - long)
            p.rod(glove, a, b, .0118, .0108, 8, caps='')
            p.ball(glove, .0108, b, 1, 7, 3)
            for t in (.42, .95):
                q = a + (b - a) * t
                p.lathe(shiny(caps[i]), [(.0086, 0), (.0080, .0045), (.0080, .0045), (0, .0048)], q + (0, .0098, 0), around=7)
        a, b = at(-.040, .0095, .030), at(-.069, .0095, -.004)      # the thumb
        p.rod(glove, a, b, .0122, .0108, 8, caps='')
        p.ball(glove, .0108, b, 1, 7, 3)
        p.lathe(shiny('fff6ea'), [(.0092, 0), (.0086, .0045), (.0086, .0045), (0, .0048)], b + (0, .0098, 0), around=10)
        for row in range(2):
            for i in range(4):
                p.box(shiny('fff6ea'), (.0205, .0050, .0200), at((i - 1.5) * .0232, TOP + .0023, .006 + row * .0235), 0, (0, turn, 0), without='bottom')
        p.box(soft('2f9c8d'), (.108, .022, .022), at(0, .011, .063), .006, (0, turn, 0), without='bottom')
        for i in range(3):
            p.ball(shiny(caps[i]), .0062, at((i - 1) * .030, .0115, .0745), around=7, rings=4, deep=.6)
    sweep(p, soft('2f9c8d'), [(-.096, .006, .074), (-.050, .004, .096), (0, .004, .088), (.050, .004, .098), (.096, .006, .074)], .0030, 6)


def piano(p, shell):
    """Piano for Words."""
    wood, deep = shiny('b9aaf0'), shiny('9a83e2')
    p.box(wood, (.392, .014, .150), (0, .007, 0), .004, without='bottom')
    for side in (-1, 1):
        p.box(wood, (.016, .030, .118), (side * .188, .015, .016), .005, without='bottom')
    p.box(wood, (.392, .052, .030), (0, .026, -.060), .006, without='bottom')
    p.box(deep, (.400, .006, .040), (0, .054, -.061), .002)
    p.box(GOLD, (.404, .0035, .044), (0, .0495, -.061), .001)
    p.box(GOLD, (.398, .0040, .156), (0, .0030, 0), .001, without='bottom')
    for side in (-1, 1):
        p.box(GOLD, (.0175, .0040, .119), (side * .188, .0300, .016), .001, without='bottom')
    p.sheet(soft('c42e70'), rectangle(.360, .005), (0, .0142 + .0002, -.0405), FLAT)
    many, pitch = 18, .0200
    ivory, ebony = shiny('fffaf2'), shiny('2d2545')
    for i in range(many):
        x = (i - (many - 1) / 2) * pitch
        p.box(ivory, (pitch - .0014, .0080, .106), (x, .0175, .017), .0008, without='bottom back')
        if i % 7 in (0, 1, 3, 4, 5) and i < many - 1:
            p.box(ebony, (.0108, .0060, .060), (x + pitch / 2, .0242, -.007), .0010, without='bottom back')
    p.box(shiny('fff6ea'), (.118, .066, .0025), (0, .089, -.0640), 0, (-14, 0, 0))
    p.box(GOLD, (.140, .005, .012), (0, .0585, -.054), .0015)
    for row, words in enumerate(('a tram', 'at ten', 'no tea')):
        p.strokes(soft('4a3f78'), write(words), (0, .1085 - .0185 * row, -.0668 + .0045 * row + .0002), .0019, .0072, (-14, 0, 0))
    for side in (-1, 1):        # candles
        x = side * .150
        p.lathe(GOLD, [(.012, 0), (.010, .003), (.0035, .006), (.0035, .012), (.0075, .016), (.0075, .019)], (x, .057, -.062), around=12)
        p.rod(shiny('fff6ea'), (x, .075, -.062), (x, .098, -.062), .0044, around=8)
        p.lathe(lit('ffc04d'), [(.0010, 0), (.0042, .005), (.0030, .010), (.0004, .017)], (x, .099, -.062), around=8)


def city(p, shell):
    """Keys of the City: the space bar is a golden key."""
    night, lamp = shiny('56527e'), lit('ffd45e')
    board(p, night)
    p.sheet(lit('ffb84d'), rectangle(.368, .122), (0, TOP + .0006, 0), FLAT)       # streets between the keys
    roofs = 'd9765a', '7d78b4', '9a83e2', '6a6696', '5fa8a0', 'b9aaf0'
    keys(p, lambda row, i: None if row == 3 and 2 < i < 8 else soft(roofs[(i * 5 + row * 3) % 6]), .0058, space=False)
    for i, (wide, high) in enumerate(((.034, .050), (.026, .078), (.036, .060), (.024, .098), (.034, .070), (.030, .044), (.026, .104), (.034, .064), (.028, .086), (.036, .052), (.024, .072), (.030, .042))):
        x = (i - 5.5) * .0322
        tone = shiny(('56527e', '6a6696', '4a4674', '7d78b4')[i % 4])
        p.box(tone, (wide, high, .026), (x, high / 2, -.088 + .003 * (i % 3)), .0015, without='bottom back')
        front = -.088 + .003 * (i % 3) + .0134
        for row in range(int((high - .022) / .0125)):
            for col in (-1, 0, 1) if wide > .030 else (-.6, .6):
                if (i * 7 + row * 5 + int(col * 2) * 3) % 4:
                    p.sheet(lamp, rectangle(.0054, .0066), (x + col * .0095, high - .010 - row * .0125, front))
        if i in (3, 6):
            p.rod(GOLD, (x, high, -.088), (x, high + .020, -.088), .0016, .0005, 5)
            p.ball(lit('ff7f7f'), .0028, (x, high + .021, -.088), around=6, rings=4)
        if i in (1, 8):
            p.lathe(shiny('d9765a'), [(wide * .62, 0), (.001, .022)], (x, high, -.088 + .003 * (i % 3)), (0, 45, 0), 4)
    x, z = place(3, 5)          # the golden key
    p.rod(GOLD, (-.058, TOP + .0048, z), (.064, TOP + .0048, z), .0050, around=8, caps='ab')
    p.ring(GOLD, .0125, .0045, (-.070, TOP + .0048, z), around=16, sides=7)
    for dx, long in ((.044, .0125), (.053, .0085), (.062, .0125)):
        p.box(GOLD, (.0058, .0066, long), (dx, TOP + .0048, z - long / 2), .001)
    for dx in (-.052, -.045):
        p.ring(GOLD, .0058, .0018, (dx, TOP + .0048, z), (0, 0, 90), 10, 5)


def typing_already(p, shell):
    """It Types Already: `left` and `right` are its own hands."""
    white, chrome = shiny('f7f4ff'), shiny('cfc6e6')
    board(p, white)
    keys(p, lambda row, i: lit(GLOWS[(row + i) % 7]), .0052)
    for side in (-1, 1):
        p.box(white, (.016, .040, .034), (side * .128, .020, -.088), .005, without='bottom')
        p.rod(GOLD, (side * .134, .036, -.088), (side * .152, .036, -.088), .0095, around=12, caps='ab')
    p.rod(INK, (-.122, .036, -.088), (.122, .036, -.088), .0135, around=14, caps='')
    lean = lambda t: (.0365 + .1080 * t, -.0735 - .014 * t - .030 * t * t)      # how high and how far back the paper is
    p_rows = [[(x, *lean(t)) for x in (-.074, 0, .074)] for t in np.linspace(0, 1, 6)]
    drape(p, soft('fffdf6', even=True), p_rows[::-1])
    chance = np.random.default_rng(4)
    for row, t in enumerate(np.linspace(.93, .16, 9)):
        y, z = lean(t)
        tilt = -np.degrees(np.arctan2(.014 + .060 * t, .1080))
        x, end = -.064, .064 if row not in (3, 8) else -.005
        while x < end - .008:
            wide = min(chance.uniform(.009, .026), end - x)
            p.sheet(soft('4a3f78') if row else soft(CORAL), rectangle(wide, .0042 if row else .0062), (x + wide / 2, y, z + .0009), (tilt, 0, 0))
            x += wide + .0045
    for side, name in ((-1, 'left'), (1, 'right')):
        hand = p.part(name, (side * .168, .050, -.060))
        p.rod(chrome, (side * .168, .010, -.066), (side * .168, .050, -.060), .0046, around=8, caps='')
        p.ball(chrome, .0068, (side * .168, .050, -.060), around=10, rings=6)
        sweep(hand, chrome, [(0, 0, 0), (-side * .004, .006, .014), (-side * .008, -.002, .026)], .0040, 7)
        glove = shiny('fffaff')
        hand.ring(lit(GLOWS[6]), .0068, .0026, (-side * .0085, -.003, .027), (70, 0, 0), 12, 5)
        hand.ball(glove, .0125, (-side * .010, -.008, .037), .72, 10, 5, deep=1.1)
        for i in range(3):
            x = -side * .010 + (i - 1) * .0082
            sweep(hand, glove, [(x, -.008, .044), (x * 1.04, -.010, .054), (x * 1.05, -.019, .058)], (.0046, .0044, .0038), 7)
        sweep(hand, glove, [(-side * .018, -.009, .034), (-side * .026, -.013, .041)], (.0046, .0038), 7)


BOARDS = sticky, loud, mannered, two_hands, piano, city, typing_already


@series
def pc_keyboard(p, n, shell):
    """`hand_left` and `hand_right` lie on the keys."""
    BOARDS[n](p, shiny(shell))
    p.spot('hand_left', (-.09, .03, .02), 180).spot('hand_right', (.09, .03, .02), 180)
