"""The desk, and all that makes a channel."""
import numpy as np
from catalogue import piece
from forms import Look, curve, disc, rectangle
from looks import CORAL, CREAM, DARK_WOOD, INK, METAL, PALE, SUN, TEAL, VIOLET, WHITE, WOOD, cloth, gloss, light
from measures import DESK, SEAT


@piece
def desk(p):
    """`seat` is where the chair stands, `computer` where the computer goes."""
    wide, deep = 1.36, .64
    p.box(PALE, (wide, .036, deep), (0, DESK - .018, 0), .014)
    p.box(WHITE, (.034, DESK - .036, deep - .07), (-wide / 2 + .05, (DESK - .036) / 2, 0), .008, without='top bottom')
    p.box(WHITE.dark(.96), (wide - .42, .24, .018), (-.16, DESK - .155, -deep / 2 + .06), 0, without='top left right')
    x, w = wide / 2 - .20, .33
    p.box(WHITE, (w, DESK - .076, deep - .07), (x, (DESK + .004) / 2, -.004), .008, without='top')
    for i, tone in enumerate((Look(TEAL, .6, tint=1), WHITE, WHITE)):
        y = .135 + .167 * i
        drawer = p.part(f'drawer_{3 - i}', (x, y, deep / 2 - .036))
        drawer.box(tone, (w - .035, .152, .026), (0, 0, 0), .009)
        drawer.box(PALE.dark(.8), (w - .06, .10, .34), (0, -.01, -.18), 0, without='front bottom')
        drawer.ball(gloss(SUN), .015, (0, 0, .024), around=8, rings=4)
    p.spot('seat', (-.14, 0, .46), 180).spot('computer', (-.14, DESK, -.10)).spot('keyboard', (-.14, DESK, .15)).spot('left', (-.52, DESK, -.06)).spot('right', (.44, DESK, -.06))


@piece
def computer(p):
    """The Shoebox: a friendly old monitor on its own box. `screen` glows and looks along +z."""
    shell = Look('f4ead9', .5)
    p.box(shell, (.40, .085, .33), (0, .0425, -.02), .016, without='bottom')
    p.box(shell.dark(.80), (.115, .012, .006), (-.10, .052, .146), 0, without='back')
    p.ball(light('7fe0a8', .8), .008, (.135, .052, .146), around=6, rings=3)
    for i in range(3):
        p.sheet(INK, rectangle(.045, .005), (.145, .030 - .009 * i + .004, .1455))
    p.lathe(shell.dark(.9), [(.09, .085), (.07, .105)], (0, 0, -.02), around=12)
    p.box(shell, (.52, .40, .10), (0, .305, .045), .035)
    p.box(shell.dark(.95), (.40, .31, .20), (0, .30, -.09), .045)
    p.box(INK, (.455, .325, .010), (0, .318, .092), .004, without='back')
    p.ball(gloss(CORAL), .011, (.215, .128, .096), around=6, rings=3)
    # a note that has been there for weeks
    p.sheet(Look('ffe07a', .9), [(-.034, -.034), (.030, -.037), (.034, .030), (-.032, .034)], (-.205, .155, .0965), (0, 0, 5))
    for i in range(3):
        p.sheet(INK, rectangle(.040 - .012 * (i == 2), .0035), (-.207 - .004 * (i == 2), .164 - .012 * i, .0975), (0, 0, 5))
    screen = p.part('screen', (0, .318, .0980))
    edit = lambda tone, w, h, x, y, z=.0008: screen.sheet(light(tone, .75), rectangle(w, h, x, y), (0, 0, z))
    edit('4a3f78', .425, .295, 0, 0, 0)
    edit('8fd8f2', .245, .150, -.075, .052)
    screen.sheet(light('6fcf95', .75), [(-.1975, -.023), (.0475, -.023), (.0475, .010), (.0, .022), (-.07, .0), (-.14, .014), (-.1975, .004)], (0, 0, .0014))
    screen.sheet(light('ffd84f', .75), disc(.021, -.005, .080, 12), (0, 0, .0014))
    for i, tone in enumerate(('ff8f9f', 'ffd45e', '96e3c2', 'c3adff')):
        edit(tone, .115, .028, .130, .113 - .0405 * i)
    for x, w, tone, row in ((-.150, .09, '9b7dff', 0), (-.035, .13, 'ff9a4d', 0), (.115, .14, '58b0fb', 0), (-.120, .15, '45c67c', 1), (.055, .17, 'ff75a8', 1)):
        edit(tone, w, .024, x, -.062 - .034 * row)
    edit('ffffff', .004, .090, .020, -.083, .0018)


@piece
def monitor(p):
    """A flat screen on a foot, for those who have moved out."""
    p.lathe(WHITE, [(.10, 0), (.10, .008), (.022, .016), (.016, .11)], (0, 0, -.02), around=14)
    p.box(INK, (.62, .38, .028), (0, .29, 0), .012)
    screen = p.part('screen', (0, .292, .0152))
    edit = lambda tone, w, h, x, y, z=.0008: screen.sheet(light(tone, .75), rectangle(w, h, x, y), (0, 0, z))
    edit('3f356b', .585, .345, 0, 0, 0)
    edit('8fd3e8', .34, .19, -.105, .06)
    edit('74c69a', .34, .05, -.105, -.010, .0014)
    for i, tone in enumerate(('ff9aa8', 'ffd45e', '9fe0c5', 'c9b3ff')):
        edit(tone, .16, .036, .185, .137 - .0505 * i)
    for x, w, tone, row in ((-.19, .17, '9b7dff', 0), (.01, .19, 'ff9a4d', 0), (.19, .14, '58a8f5', 0), (-.13, .29, '3db26b', 1), (.13, .19, 'ff75a8', 1)):
        edit(tone, w, .028, x, -.080 - .040 * row)


@piece
def keyboard(p):
    """`hand_left` and `hand_right` lie on the keys."""
    p.box(WHITE, (.40, .018, .145), (0, .009, 0), .007, (2, 0, 0), without='bottom')
    for row in range(4):
        for i in range(11):
            tone = CORAL if (row, i) == (0, 0) else TEAL if (row, i) == (2, 10) else SUN if (row, i) == (3, 1) else 'cfc4d8'
            wide = .030
            if row == 3 and i in range(3, 8):
                if i != 5:
                    continue
                wide = .030 * 5 + .004 * 4
            p.sheet(Look(tone, .6), rectangle(wide, .026), (-.170 + i * .034, .0215 - (row - 1.5) * .0011, -.046 + row * .031), (-88, 0, 0))
    p.spot('hand_left', (-.09, .03, .02), 180).spot('hand_right', (.09, .03, .02), 180)


@piece
def mouse(p):
    """On a mat in the colour of the channel."""
    p.box(cloth(VIOLET, 1), (.22, .006, .19), (0, .003, 0), .0028, without='bottom')
    p.ball(gloss('f4ead9', .4), .030, (.02, .008, .015), .75, 10, 5, deep=1.45)
    p.spot('hand_right', (.02, .03, .03), 180)


@piece
def office_chair(p):
    """Everything above the post turns with `top`."""
    for i in range(5):
        a = 2 * np.pi * i / 5 + .3
        x, z = .235 * np.sin(a), .235 * np.cos(a)
        p.rod(WHITE, (0, .072, 0), (x, .052, z), .022, .014, caps='b', around=6)
        p.ball(INK, .026, (x, .026, z), around=8, rings=4)
    p.rod(METAL, (0, .06, 0), (0, SEAT - .06, 0), .022, caps='')
    top, fabric = p.part('top'), Look('2f9c8d', .95, tint=1, even=True)
    top.box(fabric, (.44, .075, .42), (0, SEAT - .0375, .01), .035, puff=.2)
    top.rod(WHITE, (0, SEAT - .06, -.15), (0, SEAT + .12, -.245), .018, around=6, caps='')
    top.box(fabric, (.40, .46, .065), (0, SEAT + .30, -.235), .031, (-7, 0, 0), puff=.25)
    top.box(cloth(SUN, 2), (.26, .095, .030), (0, SEAT + .425, -.208), .014, (-7, 0, 0), without='back')
    for x in (-.245, .245):
        top.rod(WHITE, (x * .86, SEAT - .05, -.04), (x, SEAT + .135, -.03), .013, around=6, caps='')
        top.box(INK, (.052, .026, .21), (x, SEAT + .145, .0), .012)
    top.spot('seat', (0, SEAT, .02))


@piece
def floor_lamp(p):
    """`bulb` is where its light comes from."""
    p.lathe(WOOD, [(.145, 0), (.145, .014), (.12, .024), (.014, .034), (.012, 1.22)], (0, 0, 0), around=16)
    p.lathe(light('ffdba3', .55), [(.195, 1.13), (.125, 1.40)], (0, 0, 0), around=20)
    p.lathe(light('ffeccb', .8), [(.125, 1.40), (.195, 1.13)], (0, 0, 0), around=20)
    p.ball(light('fff3d6', 1), .045, (0, 1.25, 0), around=8, rings=4)
    p.spot('bulb', (0, 1.25, 0))


@piece
def desk_lamp(p):
    """Two arms and a helmet that looks down at the work."""
    tone = Look(SUN, .45, tint=1)
    p.lathe(tone, [(.075, 0), (.075, .016), (.062, .024), (.010, .030)], (0, 0, 0), around=14)
    p.rod(METAL, (0, .02, 0), (-.10, .22, -.02), .009, around=6, caps='')
    p.ball(tone, .018, (-.10, .22, -.02), around=8, rings=4)
    p.rod(METAL, (-.10, .22, -.02), (.05, .36, .02), .009, around=6, caps='')
    turn = (0, 0, 28)
    p.lathe(tone, [(.080, 0), (.066, .055), (.030, .092), (.026, .11), (.026, .11), (0, .112)], (.085, .275, .025), turn, 14)
    p.lathe(light('ffe7b3', .8), [(.030, .092), (.066, .055), (.080, 0)], (.085, .275, .025), turn, 14)
    p.ball(light('fff3d6', 1), .030, (.095, .300, .025), around=8, rings=4)
    p.spot('bulb', (.095, .290, .025))


@piece
def ring_light(p):
    """A phone in a ring of light: the way every channel starts."""
    for a in (0, 120, 240):
        x, z = .27 * np.sin(np.radians(a)), .27 * np.cos(np.radians(a))
        p.rod(INK, (0, .33, 0), (x, .008, z), .011, around=6)
    p.rod(INK, (0, .28, 0), (0, 1.09, 0), .012, around=6, caps='')
    p.ring(WHITE, .185, .024, (0, 1.27, -.008), (90, 0, 0), 24, 6)
    glow = p.part('light', (0, 1.27, .008))
    glow.ring(light('fff3d6', 1), .185, .017, (0, 0, 0), (90, 0, 0), 24, 5)
    p.box(INK, (.088, .165, .012), (0, 1.27, .0), .005)
    p.sheet(light('7cc3ea', .6), rectangle(.072, .140), (0, 1.27, -.0065), (0, 180, 0))
    p.ball(gloss('8fd3e8', .1), .010, (.022, 1.33, .006), around=6, rings=3)
    p.spot('bulb', (0, 1.27, .05)).spot('stand', (0, 0, 1.1), 180)


@piece
def camera_tripod(p):
    """An old film camera with two reels; it films, somehow."""
    for a in (60, 180, 300):
        x, z = .28 * np.sin(np.radians(a)), .28 * np.cos(np.radians(a))
        p.rod(WOOD, (x * .12, .93, z * .12), (x, .0, z), .017, .011, around=6, caps='')
    p.lathe(INK, [(.05, .90), (.05, .94), (.05, .94), (.02, .95), (.018, .98)], (0, 0, 0), around=10)
    body = p.part('camera', (0, .98, 0))
    body.box(Look(INK.colour, .5), (.12, .15, .24), (0, .075, 0), .012, without='bottom')
    body.box(Look(TEAL, .5, tint=1), (.124, .05, .20), (0, .06, 0), .006)
    for z, r in ((-.065, .062), (.065, .055)):
        body.lathe(INK, [(r, -.017), (r, .017), (r, .017), (r * .45, .017), (r * .45, .017), (r * .4, .010), (0, .010)], (0, .15 + r * .92, z), (0, 0, -90), 14)
        body.lathe(INK, [(0, -.017), (r, -.017)], (0, .15 + r * .92, z), (0, 0, -90), 14)
        body.sheet(gloss(SUN), disc(r * .40, 0, 0, 10), (.0112, .15 + r * .92, z), (0, 90, 0))
    body.lathe(METAL, [(.036, 0), (.036, .045), (.044, .05), (.044, .075), (.044, .075), (.034, .070), (0, .055)], (0, .085, .12), (90, 0, 0), 12)
    body.lathe(gloss('5f78c9', .05), [(.033, 0), (0, .008)], (0, .085, .181), (90, 0, 0), 12)
    body.ball(light('ff5a4d', .9), .010, (.035, .135, .121), around=6, rings=3)
    p.spot('lens', (0, 1.065, .2)).spot('stand', (0, 0, -.45))


@piece
def microphone(p):
    """On a small stand for desks, with a woolly hat against the wind from the harbor."""
    p.lathe(INK, [(.062, 0), (.062, .010), (.050, .018), (.010, .022), (.008, .11)], (0, 0, 0), around=12)
    p.ring(METAL, .052, .006, (0, .165, 0), (90, 0, 0), 12, 4)
    p.lathe(METAL, [(.026, 0), (.030, .012), (.030, .05)], (0, .115, 0), around=12)
    p.lathe(cloth(CORAL, 1), [(.034, .162), (.037, .172), (.037, .195), (.030, .222), (.016, .236), (0, .240)], (0, 0, 0), around=12)
    p.lathe(cloth(CREAM.colour), [(.038, .158), (.042, .166), (.038, .176)], (0, 0, 0), around=12)
    p.ball(cloth(CREAM.colour), .015, (0, .250, 0), around=8, rings=4)
    p.spot('stand', (0, 0, .4), 180)


@piece
def guitar(p):
    """The Porch Guitar on its stand. `hand_left` is on the neck, `hand_right` on the strings."""
    half = [(0, 0), (.10, .012), (.165, .075), (.170, .155), (.115, .235), (.098, .275), (.128, .345), (.118, .415), (.05, .45)]
    outline = curve(half + [(-x, y) for x, y in half[:0:-1]], 2)
    lean = (-13, 0, 0)
    body = p.part('guitar', (0, .075, .07))
    tilt = lambda x, y, z: tuple((0, y * np.cos(np.radians(13)) + z * np.sin(np.radians(13)), -y * np.sin(np.radians(13)) + z * np.cos(np.radians(13))) + np.array([x, 0, 0]))
    honey = Look('ec9c3f', .3, grain=.3, tint=1)
    body.plate(Look('b9672c', .35), outline, .085, tilt(0, 0, -.006), lean)
    body.plate(honey, outline * .97 + (0, .006), .012, tilt(0, 0, .038), lean, edge=.004, back=False)
    body.sheet(gloss('fbeed4'), disc(.054, 0, .275, 14), tilt(0, 0, .0448), lean)
    body.sheet(INK, disc(.044, 0, .275, 14), tilt(0, 0, .0456), lean)
    body.box(DARK_WOOD, (.11, .022, .012), tilt(0, .115, .047), .004, lean, without='back')
    body.box(DARK_WOOD, (.044, .50, .024), tilt(0, .575, .050), .006, lean)
    body.box(DARK_WOOD, (.070, .125, .022), tilt(0, .885, .046), .008, (-20, 0, 0))
    for side in (-1, 1):
        for i in range(3):
            body.ball(gloss(CREAM.colour), .010, tilt(side * .045, .850 + .036 * i, .046 - .006 * i), around=6, rings=3)
    for x in (-.011, 0, .011):      # six strings, seen from where one sits
        body.sheet(Look('e8d9b8', .4), rectangle(.0035, .74), tilt(x, .47, .0628), lean)
    body.spot('hand_left', tilt(0, .70, .06)).spot('hand_right', tilt(0, .25, .06))
    for x in (-.10, .10):
        p.rod(INK, (x * .4, .30, -.07), (x * 1.5, .0, -.16), .010, around=5, caps='')
        p.rod(INK, (x * .4, .30, -.07), (x, .07, .12), .010, around=5, caps='b')
        p.rod(INK, (x, .07, .10), (x * 1.2, 0, .15), .010, around=5, caps='')
    p.spot('stand', (0, 0, .6), 180)


def television_set(p):
    """A low bench with a television and room for a console."""
    p.box(WOOD, (1.20, .036, .40), (0, .36, 0), .012)
    p.box(WOOD, (1.16, .030, .38), (0, .135, 0), .010)
    for x in (-.57, 0, .57):
        p.box(WOOD, (.026, .21, .37), (x, .245, 0), 0, without='top bottom')
    for x in (-.5, .5):
        for z in (-.13, .13):
            p.rod(DARK_WOOD, (x, .12, z), (x * 1.05, 0, z * 1.1), .022, .014, caps='')
    p.box(Look(TEAL, .6, tint=1), (.535, .195, .02), (.288, .248, .175), .007)
    p.ball(gloss(SUN), .014, (.09, .248, .192), around=8, rings=4)
    p.lathe(INK, [(.16, 0), (.16, .010), (.03, .018), (.03, .06)], (0, .378, -.03), around=14, squash=.6)
    p.box(INK, (.98, .58, .045), (0, .73, -.03), .016)
    p.sheet(Look('565080', .15, even=True), rectangle(.92, .515), (0, .735, -.0068))
    for x, wide in ((-.20, .13), (-.06, .04)):   # the window, mirrored in the dark glass
        p.sheet(Look('666093', .15, even=True), [(x - .12, -.2575), (x - .12 + wide, -.2575), (x + .12 + wide, .2575), (x + .12, .2575)], (0, .735, -.006))


@piece
def television(p):
    """On `screen`, up to its `corner`, the game shows what is being played."""
    television_set(p)
    p.part('screen', (0, .735, -.005)).spot('corner', (.46, .2575, 0))
    p.spot('stand', (0, 0, 1.0), 180).spot('console', (-.29, .150, .02)).spot('seat', (0, 0, 1.6), 180)


@piece
def television_on(p):
    """The same at a fair and on a card, where Turbo Snails is in lap two."""
    television_set(p)
    w, h = .92, .515
    screen = p.part('race', (0, .735, -.005))
    put = lambda tone, outline, z: screen.sheet(light(tone, .7), outline, (0, 0, z))
    put('7cc9f2', rectangle(w, h), 0)
    put('6ccf86', rectangle(w, h * .55, 0, -h * .225), .0008)
    put('6b6390', [(-w * .42, -h / 2), (w * .42, -h / 2), (w * .05, h * .05), (-w * .05, h * .05)], .0016)
    put('fff0a8', [(-w * .02, -h / 2), (w * .02, -h / 2), (w * .004, h * .05), (-w * .004, h * .05)], .0022)
    for x, y, r, tone in ((-.11, -.10, .062, 'ff7f6b'), (.13, -.04, .040, 'c59bff')):
        put('ffe2a0', [(x - r * 1.1, y - r), (x + r * 1.7, y - r), (x + r * 1.9, y - r * .2), (x + r * 1.3, y - r * .3), (x + r, y - r * .6)], .0028)
        put(tone, disc(r, x, y, 14), .0034)
        put('fff3d6', disc(r * .5, x, y, 10), .0040)
    put('ffe07a', disc(.035, .33, .17, 12), .0010)


def wobbo(p, at):
    x, y, z = at
    p.box(gloss(VIOLET, .4), (.25, .075, .20), (x, y + .0375, z), .020, without='bottom')
    p.ring(gloss(SUN), .042, .009, (x, y + .078, z), (90, 0, 0), 12, 5)
    p.sheet(light('9fe0c5', .9), disc(.010, 0, 0, 8), (x + .08, y + .038, z + .101))
    p.sheet(INK, rectangle(.10, .010), (x - .03, y + .045, z + .101))


@piece
def game_console(p):
    """The Wobbo alone, with its gamepad."""
    wobbo(p, (0, 0, -.04))
    p.box(gloss(CREAM.colour, .4), (.145, .030, .06), (.02, .020, .14), .014, (0, -12, 0), without='bottom')
    for x, tone in ((-.035, INK.colour), (.065, CORAL)):
        p.ball(gloss(tone), .013, (x, .035, .14 + x * .2), .5, 8, 4)
