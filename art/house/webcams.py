"""Webcams, named as in the shop: eyes that sit on top of any monitor, .50 above the desk, and grip its edge."""
import numpy as np
from computers import series
from edible import sweep
from forms import curve, turned
from letters import write
from looks import CORAL
from small_things import GOLD, INK, shiny, soft

OPEN = -38      # how far a lid that blinks is turned back


def cap(p, look, radius, width, at, turn, around=14):
    """The part of a ball that lies within `width` degrees of where it looks."""
    a = np.radians(np.linspace(width, 0, 4))
    p.lathe(look, np.stack([radius * np.sin(a), radius * np.cos(a)], 1), at, turn, around)


def eye(p, at, size, iris, shine=.30):
    """It looks at whoever sits at the desk; `shine` is how high the light on it is."""
    turn = (94, 0, 0)
    p.ball(shiny('fbf7f0'), size, at, around=13, rings=7)
    cap(p, shiny(iris), size * 1.02, 38, at, turn, 18)
    cap(p, shiny('2d2545'), size * 1.035, 21, at, turn)
    p.ball(shiny('ffffff'), size * .15, np.array(at) + np.array((-.30, shine, .93)) * size, around=6, rings=4)


def toast(p):
    """Eye of Toast."""
    slice_ = lambda size: np.array(curve([(-.036, -.038), (.036, -.038), (.037, .010), (.047, .024), (.031, .040), (0, .038), (-.031, .040), (-.047, .024), (-.037, .010)], 3)) * size
    p.plate(soft('b9743c'), slice_(1), .022, (0, .052, 0), edge=.004)
    p.plate(soft('f6d79b'), slice_(.86), .006, (0, .052, .010), edge=.002, back=False)
    eye(p, (0, .050, .008), .021, '8a5a34')
    p.box(shiny('ffe27a'), (.017, .004, .015), (.024, .080, .013), .0015, (60, 0, -18))
    sweep(p, shiny('ffe27a'), [(.027, .074, .0135), (.028, .064, .014), (.028, .057, .014)], (.003, .0026, .0036), 6)


def shop(p):
    """Eye, Open Now."""
    wall = soft('f3b8a4')
    p.box(wall, (.082, .062, .020), (0, .044, -.004), .004)
    eye(p, (0, .038, .006), .020, '3f9c8f')
    p.box(soft('c5543f'), (.088, .007, .030), (0, .0195, .002), .002)
    for i in range(6):
        tone = soft(CORAL if i % 2 else 'fff6ea')
        x = (i - 2.5) * .0152
        p.box(tone, (.0152, .0035, .036), (x, .064, .020), 0, (24, 0, 0))
        p.rod(tone, (x, .0560, .0345), (x, .0560, .0375), .0076, around=10, caps='b')
    p.box(soft('fff6ea'), (.074, .024, .007), (0, .085, .004), .003)
    p.strokes(soft('c5543f'), write('open'), (0, .0865, .0080), .0028, .0102)


def blinking(p):
    """Eye That Blinks: `lid` closes when it turns by 66 degrees."""
    at, size, shell = (0, .046, .004), .027, shiny('a9dcd0')
    eye(p, at, size, '4f9be0')
    a, rim = np.linspace(-np.pi / 2, 0, 6), size * 1.12
    p.lathe(shell, [*np.stack([size * 1.09 * np.cos(a), size * 1.09 * np.sin(a)], 1), (size * 1.09, 0), (size, 0)], at, (30, 0, 0), 18)
    p.ring(GOLD, size * 1.10, .0018, at, (30, 0, 0), 20, 4)
    lid = p.part('lid', at)
    lid.ring(GOLD, rim, .0018, (0, 0, 0), (OPEN, 0, 0), 20, 4)
    lid.lathe(shiny('8fcabd'), [(size, 0), (rim, 0), (rim, 0), *[(rim * np.cos(b), rim * np.sin(b)) for b in np.linspace(.2, np.pi / 2, 5)]], (0, 0, 0), (OPEN, 0, 0), 18)
    for x in np.linspace(-1, 1, 7):
        way = np.array((np.sin(x * 1.1), 0, np.cos(x * 1.1)))
        foot, tip = turned((OPEN, 0, 0)) @ (way * rim * .97 + (0, .002, 0)), turned((OPEN, 0, 0)) @ (way * rim * 1.36 + (0, .004, 0))
        lid.rod(INK, foot, tip, .0019, .0005, 5)


def sheriff(p):
    """Honest Eye."""
    star = [((.050 if i % 2 == 0 else .027) * np.sin(i * np.pi / 5), (.050 if i % 2 == 0 else .027) * np.cos(i * np.pi / 5)) for i in range(10)]
    tin, worn = soft('aab0c8'), soft('cfd4e4')
    p.plate(tin, star, .013, (0, .054, 0), edge=.003)
    p.plate(worn, np.array(star) * .74, .003, (0, .054, .0070), edge=.001, back=False)
    for x, y in star[::2]:
        p.ball(tin, .0068, (x, .054 + y, 0), around=8, rings=5)
    p.ring(GOLD, .0225, .0030, (0, .054, .008), (90, 0, 0), 18, 6)
    eye(p, (0, .054, .006), .021, '4f9be0')


def kind(p):
    """Kind Eye."""
    heart = lambda size: np.array(curve([(0, -.042), (.030, -.014), (.046, .014), (.034, .036), (.013, .036), (0, .024), (-.013, .036), (-.034, .036), (-.046, .014), (-.030, -.014)], 3)) * size
    p.plate(GOLD, heart(1.17), .012, (0, .055, -.004), edge=.003)
    p.plate(shiny('ff8fb1'), heart(1.04), .024, (0, .056, 0), edge=.007)
    eye(p, (0, .058, .008), .021, '9a83e2')
    for side in (-1, 1):        # cheeks
        p.ball(soft('ff6f96'), .0058, (side * .027, .046, .0125), .7, 8, 4, deep=.25)
    sweep(p, shiny('ff8fb1'), [(.0225 * np.sin(a), .058 - .0225 * np.cos(a), .0185 - .006 * abs(np.sin(a))) for a in np.linspace(-1.05, 1.05, 9)], .0042, 7)
    for x, y, size in ((.046, .094, .20), (-.050, .086, .15)):
        p.plate(shiny('e2504c'), heart(size), .004, (x, y, .002), (0, 0, -12 if x > 0 else 14))


def made_up(p):
    """Eye With Makeup."""
    at, size, lean = np.array((0, .050, .002)), .030, turned((-17, 0, 0))
    eye(p, at, size, '8a63d8', .08)
    around = lambda x, high, out: at + lean @ np.array((np.sin(x) * np.cos(high), np.sin(high), np.cos(x) * np.cos(high))) * size * out
    for tone, low, high in ((shiny('ff75a8'), .02, .56), (shiny('8f6fe0'), .54, np.pi / 2)):
        p.lathe(tone, [(size * 1.09 * np.cos(b), size * 1.09 * np.sin(b)) for b in np.linspace(low, high, 4)], at, (-17, 0, 0), 20)
    p.lathe(shiny('f3c9b4'), [(size * 1.07 * np.cos(b), size * 1.07 * np.sin(b)) for b in np.linspace(-np.pi / 2, -.62, 5)], at, (-4, 0, 0), 18)
    p.ring(INK, size * 1.08, .0021, at, (-17, 0, 0), 20, 5)
    for x in np.linspace(-1.25, 1.25, 9):
        sweep(p, INK, [around(x, 0, 1.05), around(x, .04, 1.40), around(x * 1.1, .30, 1.75)], (.0020, .0016, .0005), 5)
    for side in (-1, 1):        # a golden line that ends in a wing, and pearls
        sweep(p, GOLD, [around(side * 1.15, .10, 1.10), around(side * 1.45, .16, 1.30), around(side * 1.6, .42, 1.85)], (.0026, .0024, .0006), 6)
        for y, big in ((.034, .0050), (.023, .0062)):
            p.ball(shiny('fff6ee'), big, (side * .0335, y, .004), around=8, rings=5)
    for x in (-.9, -.45, 0, .45, .9):
        p.ball(GOLD, .0030, around(x, .56, 1.10), around=6, rings=4)
    p.ball(INK, .0018, (.013, .024, .0235), around=6, rings=3)


def owl(p):
    """Eye of the Owl, which turns its `head`. It sits on a golden branch and wears a medal and a crown."""
    down, grey = soft('fbf7ff'), soft('cfc6e6')
    perch = p.part('perch')     # as a part of its own it doesn't darken the owl
    perch.rod(GOLD, (-.050, .0035, .014), (.050, .0035, .014), .0045, around=8, caps='ab')
    for side in (-1, 1):
        perch.ball(GOLD, .0075, (side * .052, .0035, .014), around=7, rings=4)
        for x, y in ((.044, .013), (.055, .012)):
            perch.ball(GOLD, .0058, (side * x, y, .014), 1.5, 6, 3, (0, 0, side * -30), .45)
    sweep(perch, GOLD, [(.0255 * np.sin(a), .054 - .019 * np.cos(a), .004 + .0265 * np.cos(a)) for a in np.linspace(-1.5, 1.5, 9)], .0016, 3)
    perch.ball(GOLD, .0068, (0, .032, .0325), 1, 8, 4, deep=.5)
    perch.ball(shiny('e2504c'), .0036, (0, .032, .0362), around=7, rings=4)
    p.ball(down, .030, (0, .032, -.002), 1.05, 14, 7)
    for side in (-1, 1):
        p.ball(grey, .016, (side * .026, .034, -.004), 1.7, 10, 7, (0, 0, side * 12), 1.5)
        for dx in (-.005, 0, .005):
            p.ball(shiny('f0973f'), .0036, (side * .012 + dx, .0045, .021), around=6, rings=4, deep=1.8)
    for row, count in enumerate((3, 4, 3)):
        for i in range(count):
            x = (i - (count - 1) / 2) * .0105
            p.ball(grey, .0036, (x, .040 - .0095 * row, -.002 + .0305 * np.cos(x * 34) * np.cos(.22 - .3 * row)), .8, 6, 3, deep=.5)
    head = p.part('head', (0, .066, 0))
    head.ball(down, .036, (0, 0, 0), .88, 16, 8)
    for side in (-1, 1):
        head.rod(grey, (side * .019, .020, -.002), (side * .031, .044, -.004), .0105, .0008, 8, caps='')
        head.lathe(grey, [(.0205, 0), (.0185, .004), (.0150, .005)], (side * .0155, .002, .0235), (90, side * 16, 0), 16)
        at = np.array((side * .0150, .002, .0205))
        head.ball(shiny('ffb42e'), .0150, at, around=12, rings=7)
        cap(head, shiny('2d2545'), .0156, 36, at, (92, side * 10, 0), 14)
        head.ball(shiny('ffffff'), .0028, at + (-.004, .0050, .0142), around=6, rings=4)
        head.ring(GOLD, .0180, .0022, at + (side * .0012, 0, .0048), (90, side * 16, 0), 14, 3)
    head.lathe(GOLD, [(.0140, .0270), (.0165, .0370), (.0165, .0370), (.0140, .0370)], (0, 0, -.002), around=12)
    for i in range(6):
        a = i * np.pi / 3
        foot = np.array((.0155 * np.sin(a), .036, -.002 + .0155 * np.cos(a)))
        head.rod(GOLD, foot, foot + (0, .0095, 0), .0056, .0008, 4)
        head.ball(shiny(('e2504c', '7fd8f2')[i % 2]), .0022, foot + (0, .0105, 0), around=5, rings=3)
    head.lathe(shiny('f0973f'), [(.0062, 0), (.0050, .006), (.0004, .015)], (0, -.004, .033), (128, 0, 0), 8)


EYES = toast, shop, blinking, sheriff, kind, made_up, owl


@series
def pc_webcam(p, n, shell):
    if n < 6:
        p.box(INK, (.030, .024, .034), (0, .006, 0), .004)
    EYES[n](p)
