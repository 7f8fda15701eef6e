"""Green screens. The part `screen` is rolled up except while somebody records, so each has something else at its foot that is always seen."""
import numpy as np
from catalogue import named
from faces import DARK, eyes
from forms import Look, curve
from looks import CHROME, CORAL, INK, PALE, PINK, SKY, SUN, VIOLET, cloth, gloss

HIGH = 1.8


def green_screen(p, wide, case, frame):
    p.rod(case, (-wide / 2 - .04, .06, 0), (wide / 2 + .04, .06, 0), .055, around=10, caps='ab')
    for x in (-wide / 2, wide / 2):
        p.box(INK, (.04, .02, .24), (x, .01, 0), .004, without='bottom')
    screen = p.part('screen', (0, .1, 0))
    screen.box(Look('4fd06a', .95, even=True), (wide, HIGH, .012), (0, HIGH / 2, 0), 0)
    screen.box(frame, (wide + .04, .04, .04), (0, HIGH, 0), .008)
    return screen


@named('green_screen_0')
def bedsheet(p):
    """Green Bedsheet: pegs on a line, and two pillows."""
    wide = 1.3
    screen = green_screen(p, wide, PALE, PALE)
    for i, tone in enumerate((CORAL, SUN, SKY, PINK, VIOLET)):
        screen.box(gloss(tone), (.022, .085, .050), (-.56 + .28 * i, HIGH - .01, 0), .004)
    p.box(cloth('fffaf0'), (.40, .11, .22), (.40, .165, .02), .05, (0, 8, 3), puff=.3)
    p.box(cloth('9fd0f0'), (.34, .10, .20), (.42, .262, .01), .045, (0, -10, -4), puff=.3)


@named('green_screen_1')
def ironed_wall(p):
    """Green Wall, Ironed: a rim of bricks, a low wall and an iron."""
    wide, brick = 1.6, gloss('2f9c8d', .6)
    screen = green_screen(p, wide, brick, brick)
    for side in (-1, 1):
        for i in range(9):
            screen.box(brick.dark((1, .86)[i % 2]), (.095 if i % 2 else .070, .188, .050), (side * (wide / 2 + (.010 if i % 2 else 0)), .10 + .200 * i, 0), .008)
    for i in range(8):
        screen.box(brick.dark((.86, 1)[i % 2]), (.196, .080 if i % 2 else .060, .050), (-.70 + .200 * i, HIGH + .012, 0), .008)
    for row in range(2):
        for i in range(8 - row):
            p.box(brick.dark((1, .88, .94)[(i + row) % 3]), (.198, .058, .130), (-.70 + .100 * row + .202 * i, .030 + .062 * row, 0), .008)
    at = np.array((.56, .126, .02))
    p.plate(CHROME, curve([(-.12, -.055), (.02, -.055), (.13, 0), (.02, .055), (-.12, .055)], 2), .012, at + (0, .006, 0), (-90, 0, 0), edge=.003)
    p.plate(gloss(CORAL), curve([(-.11, -.045), (.015, -.045), (.100, 0), (.015, .045), (-.11, .045)], 2), .045, at + (0, .034, 0), (-90, 0, 0), edge=.012)
    p.rod(gloss('fffaf0'), at + (-.085, .095, 0), at + (.045, .095, 0), .012, around=8, caps='ab')
    for x in (-.080, .040):
        p.rod(gloss('fffaf0'), at + (x, .045, 0), at + (x, .095, 0), .010, around=8)


def flower(p, x, y, z, high, tone, stem=gloss('3fa35c', .7)):
    p.rod(stem, (x, y, z), (x, y + high, z), .006, around=5, caps='')
    blossom = [((.026 + .012 * np.cos(5 * a)) * np.sin(a), (.026 + .012 * np.cos(5 * a)) * np.cos(a)) for a in np.arange(0, 2 * np.pi, np.pi / 10)]
    p.plate(gloss(tone), blossom, .012, (x, y + high, z))
    p.ball(gloss(SUN if tone != SUN else 'fffaf0'), .013, (x, y + high, z), 1, 7, 4, deep=.9)


def grass(p, wide, y, z, high, look, blades):
    for i in range(blades):
        x = (i + .5 - blades / 2) * wide / blades
        tall = high * (.65, 1, .8, .92)[i % 4]
        p.plate(look.dark((1, .88)[i % 2]), [(x - .022, 0), (x + .022, 0), (x + .010 * (-1) ** i, tall)], .012, (0, y, z), smooth=False)


@named('green_screen_2')
def meadow(p):
    """Meadow on a Stand: grass, flowers and a sheep."""
    wide, green = 1.9, gloss('3fa35c', .7)
    screen = green_screen(p, wide, green, green)
    for i, tone in enumerate((CORAL, 'fffaf0', PINK, SUN, VIOLET, 'fffaf0', CORAL, PINK, SUN)):
        flower(screen, -.84 + .21 * i, HIGH, 0, (.075, .115, .090)[i % 3], tone)
    grass(screen, wide + .02, HIGH + .015, 0, .05, green, 30)
    for z in (-.05, .05):
        grass(p, wide + .10, .05, z, .13, green, 28)
    for x, tone, high in ((-.90, SUN, .17), (-.70, PINK, .13), (-.50, 'fffaf0', .16), (-.10, CORAL, .14), (.18, SUN, .13)):
        flower(p, x, .06, .065, high, tone)
    wool, at = cloth('fffaf0'), np.array((.64, .150, .13))
    for x, y, z, r in ((0, 0, 0, .088), (-.065, .016, 0, .068), (.055, .020, 0, .068), (-.020, .055, .010, .066), (.030, -.006, .036, .068), (-.045, -.012, .034, .062)):
        p.ball(wool, r, at + (x, y, z), .92, 10, 6)
    for x in (-.060, .050):
        for z in (-.030, .040):
            p.rod(DARK, (at[0] + x, 0, at[2] + z), (at[0] + x, .095, at[2] + z), .012, around=6)
    head = at + (-.115, .055, .050)
    p.ball(DARK, .040, head, 1.15, 10, 6)
    p.ball(wool, .033, head + (.008, .040, -.005), .7, 8, 5)
    for side in (-1, 1):
        p.ball(DARK, .018, head + (side * .042, .010, -.010), .55, 8, 4, (0, 0, -side * 25))
    eyes(p, head + (0, .008, .036), .034, .020)
