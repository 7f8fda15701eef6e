"""What Thread Emergency sells, named as in the table of its goods. Fronts along +z, about a hand high."""
import numpy as np
from catalogue import piece
from forms import Look, curve, disc, rectangle
from looks import CHROME, CORAL, INK, LEAF, MINT, PALE, PINK, SKY, SUN, TEAL, VIOLET, WHITE, cloth, gloss, light

GOLD = gloss('f0b83f', .2)
GLASS = gloss('d9eef2', .08)
MIRROR = gloss('cfe8f5', .05)
STAR = [((.5, 1)[i % 2] * np.sin(np.pi * (i + 1) / 5), (.5, 1)[i % 2] * np.cos(np.pi * (i + 1) / 5)) for i in range(10)]
HEART = curve([(0, -.9), (.85, 0), (.8, .62), (.35, .75), (0, .4), (-.35, .75), (-.8, .62), (-.85, 0)], 3)
MOON = [(np.cos(a), np.sin(a)) for a in np.linspace(.9, 5.4, 14)] + [(.42 + .72 * np.cos(a), .72 * np.sin(a)) for a in np.linspace(4.5, 1.8, 12)]


def scaled(outline, size, x=0, y=0):
    return np.asarray(outline, float) * size + (x, y)


def pot(p, body, radius, high, at, lid=None):
    """A jar; without a lid one sees `body` up to its rim."""
    x, y, z = at
    p.lathe(body, [(radius * .92, 0), (radius, .006), (radius, high), (radius, high), (radius * .86, high)], at, around=24)
    if lid:
        p.lathe(lid, [(radius * 1.06, 0), (radius * 1.06, high * .42), (radius * 1.06, high * .42), (0, high * .43)], (x, y + high, z), around=24)


def brush(p, handle, hair, at, long, turn):
    p.lathe(handle, [(.0035, 0), (.006, long * .3), (.0045, long * .72)], at, turn, 8)
    p.lathe(CHROME, [(.0062, long * .70), (.0068, long * .80)], at, turn, 8)
    p.lathe(hair, [(.0065, long * .80), (.014, long * .92), (.010, long), (0, long * 1.01)], at, turn, 10)


@piece
def cosmetic_powder(p):
    """Honest Powder: a compact that stands open, and its puff."""
    p.lathe(gloss(PINK), [(.052, 0), (.055, .004), (.055, .016), (.055, .016), (.048, .016)], (0, 0, 0), around=28)
    p.sheet(cloth('f6d7bd'), disc(.049, around=28), (0, .0155, 0), (-90, 0, 0))
    tilt = (-18, 0, 0)
    p.lathe(gloss(PINK), [(0, 0), (.055, 0), (.055, 0), (.055, .010), (.055, .010), (.048, .010)], (0, .070, -.062), (72, 0, 0), 28)
    p.sheet(MIRROR, disc(.048, around=28), (0, .0725, -.0525), tilt)
    p.ball(cloth('fff3e6'), .030, (.040, .026, .040), .42, 18, 8)
    p.box(gloss(CORAL, .6), (.034, .003, .010), (.040, .040, .040), .001, (0, 30, 0))


@piece
def cosmetic_blush(p):
    """Second Blush: two of them, and a brush for each cheek."""
    p.box(gloss('fff3ea'), (.120, .014, .064), (0, .007, 0), .006)
    for x, tone in ((-.029, 'f08a8f'), (.029, 'ea7762')):
        p.lathe(cloth(tone), [(.024, 0), (.024, .003), (.020, .005), (0, .0055)], (x, .013, 0), around=24)
        p.sheet(Look('fff3ea', .9, even=True), scaled(HEART, .009, x, 0), (0, .0192, 0), (-90, 0, 0))
    brush(p, gloss(TEAL), cloth('f6c9b0'), (-.058, .007, .046), .110, (90, 84, 0))
    brush(p, gloss(SUN), cloth('f6c9b0'), (.060, .007, .064), .105, (90, -84, 0))


@piece
def cosmetic_freckles(p):
    """Box of Freckles: they lie in it loose."""
    p.box(gloss(SUN), (.096, .044, .072), (0, .022, 0), .005)
    p.sheet(Look('fff3dc', .9, even=True), rectangle(.082, .058), (0, .0445, 0), (-90, 0, 0))
    chance = np.random.default_rng(4)
    for i in range(26):
        x, z = chance.uniform((-.036, -.024), (.036, .024))
        p.ball(cloth(('b9703f', '9a5a34', 'd39a62')[i % 3]), .0055, (x, .046 + .003 * (i % 2), z), .6, 8, 4)
    p.box(gloss(SUN).dark(.93), (.100, .010, .076), (0, .078, -.054), .004, (66, 0, 0))
    p.sheet(Look('fff3dc', .9, even=True), rectangle(.060, .020), (0, .022, .0365))
    for i in range(5):
        p.sheet(Look('9a5a34', .9, even=True), disc(.0028, -.018 + .009 * i, .003 * (i % 2)), (0, .022, .0370))


@piece
def cosmetic_lip_color(p):
    """Lip Color, Loud: it stands beside its cap."""
    p.lathe(gloss(INK.colour), [(.0165, 0), (.017, .003), (.017, .040), (.017, .040), (.0135, .041)], (-.014, 0, 0), around=20)
    p.lathe(GOLD, [(.0135, .040), (.0135, .060), (.0135, .060), (.0115, .060)], (-.014, 0, 0), around=20)
    p.lathe(gloss('e0283f', .25), [(.0112, .056), (.0112, .080), (.0085, .092), (.003, .097), (0, .0975)], (-.014, 0, 0), around=20)
    p.lathe(gloss('e0283f', .3), [(.0178, 0), (.0178, .050), (.0150, .056), (0, .057)], (.030, 0, .012), around=20)
    p.ring(GOLD, .0178, .0016, (.030, .010, .012), around=20, sides=5)


@piece
def cosmetic_eyeliner(p):
    """Steady Line: a pencil, and the line that it drew."""
    p.box(cloth('fffaf0'), (.120, .003, .080), (0, .0015, 0), .001)
    line = curve([(-.048, .010), (-.020, .022), (.010, .018), (.040, .028)], 4, False)
    p.strokes(Look(INK.colour, .9, even=True), [line], (0, .0034, 0), .0035, 1, (-90, 0, 0))
    p.rod(gloss(VIOLET), (.040, .010, -.026), (-.036, .0095, .030), .0065, around=12, caps='a')
    p.rod(Look('e9bd88', .7), (-.036, .0095, .030), (-.0465, .0085, .0377), .0065, .002, 12)
    p.rod(INK, (-.0465, .0085, .0377), (-.051, .008, .041), .002, .0004, 8)
    p.rod(GOLD, (.040, .010, -.026), (.030, .010, -.0186), .0069, around=12, caps='a')


@piece
def cosmetic_glitter(p):
    """Polite Glitter wears a bow tie."""
    pot(p, gloss('b79be8', .3), .036, .058, (0, 0, 0), gloss('fff3ea'))
    chance = np.random.default_rng(2)
    for i in range(46):
        a, y = chance.uniform(-1.9, 1.9), chance.uniform(.006, .054)
        tone = ('fff0b8', 'ffd1e2', 'd6f3ff', 'ffffff')[i % 4]
        p.sheet(light(tone, .55), scaled(STAR, .0034 + .0016 * (i % 3)), (.0366 * np.sin(a), y, .0366 * np.cos(a)), (0, np.degrees(a), 0))
    for side in (-1, 1):
        p.plate(cloth('e0283f'), [(0, -.003), (side * .022, -.011), (side * .022, .011), (0, .003)], .006, (0, .052, .040))
    p.ball(cloth('b51f35'), .0055, (0, .052, .042), 1, 10, 5)


@piece
def cosmetic_lashes(p):
    """Spare Lashes, on their card."""
    tilt = (-16, 0, 0)
    p.box(gloss(MINT, .7), (.110, .084, .004), (0, .042, 0), .002, tilt)
    for side in (-1, 1):
        lid = [(side * .027 + .0155 * np.cos(a), .004 + .011 * np.sin(a)) for a in np.linspace(np.pi * 1.05, np.pi * 1.95, 9)]
        lines = [lid] + [[(x, y), (x + (x - side * .027) * .36, y - .012 - .003 * (i % 2))] for i, (x, y) in enumerate(lid)]
        p.strokes(Look(INK.colour, .9, even=True), [np.array(one) for one in lines], (0, .046, .0035), .0022, 1, tilt)
    p.sheet(Look('fffaf0', .9, even=True), rectangle(.070, .014), (0, .070, -.0046), tilt)


@piece
def cosmetic_stickers(p):
    """Face Stickers: a sheet of them; one is off already."""
    tilt = (-16, 0, 0)
    p.box(gloss('fffaf0', .6), (.100, .110, .003), (0, .055, 0), .002, tilt)
    shapes = (STAR, HEART, MOON), (CORAL, SUN, VIOLET, SKY, PINK, TEAL)
    for row in range(3):
        for column in range(3):
            n = 3 * row + column
            if n == 5:
                continue
            p.sheet(Look(shapes[1][n % 6], .8, even=True), scaled(shapes[0][(n + row) % 3], .0125, -.030 + .030 * column, .030 - .030 * row), (0, .0552, .0022), tilt)
    p.plate(gloss(SUN, .6), scaled(STAR, .016), .002, (.046, .0016, .046), (-90, 20, 0))


@piece
def cosmetic_paint(p):
    """Washable Paint in three pots, and the brush."""
    for x, z, tone in ((-.034, 0, 'e5484d'), (.004, -.012, 'ffc53d'), (.040, .004, '3f9fe8')):
        pot(p, gloss('f7f4ec'), .019, .030, (x, 0, z))
        p.sheet(gloss(tone, .12), disc(.0165, around=18), (x, .0285, z), (-90, 0, 0))
        p.lathe(Look(tone, .6, even=True), [(.0196, .008), (.0196, .020)], (x, 0, z), around=24)
    p.rod(gloss(LEAF), (-.004, .006, .040), (.062, .008, .030), .003, .0045, 8, 'ab')
    p.rod(CHROME, (-.016, .006, .0418), (-.004, .006, .040), .0042, around=8)
    p.rod(gloss('e5484d', .2), (-.016, .006, .0418), (-.032, .0055, .0442), .0045, .001, 8)


@piece
def cosmetic_gloss(p):
    """Window Gloss, with a little window on it."""
    p.lathe(gloss('ff9fc0', .08), [(.014, 0), (.0155, .004), (.0155, .058), (.0155, .058), (.008, .060)], (-.014, 0, 0), around=20)
    p.lathe(gloss(WHITE.colour), [(.0125, .058), (.0125, .094), (.010, .098), (0, .0985)], (-.014, 0, 0), around=20)
    p.sheet(Look('fffaf0', .9, even=True), rectangle(.016, .020), (-.014, .030, .0160))
    for x in (-.0038, .0038):
        for y in (-.0048, .0048):
            p.sheet(Look('8fd0f5', .3, even=True), rectangle(.0060, .0078), (-.014 + x, .030 + y, .0164))
    p.lathe(gloss('f58ab0', .08), [(0, 0), (.013, 0), (.013, 0), (.0145, .004), (.0145, .048), (.0145, .048), (.008, .050)], (.026, .0146, .018), (0, 0, 90), 20)
    p.lathe(gloss(WHITE.colour), [(.0118, .048), (.0118, .078), (0, .079)], (.026, .0146, .018), (0, 0, 90), 20)


@piece
def cosmetic_shadow(p):
    """Twilight in a Tin: the evening in four steps, and a moon in the lid."""
    p.lathe(CHROME, [(.056, 0), (.058, .003), (.058, .014), (.058, .014), (.053, .014)], (0, 0, 0), around=32)
    for i, tone in enumerate(('f5a27c', 'd9709a', '7b57b8', '33346f')):
        a = np.radians(np.linspace(90 * i + 47, 90 * i + 133, 9))
        p.sheet(cloth(tone), [(.004 * np.cos(a.mean()), .004 * np.sin(a.mean())), *np.stack([.051 * np.cos(a), .051 * np.sin(a)], 1)], (0, .0136, 0), (-90, 0, 0))
    p.lathe(CHROME, [(0, 0), (.058, 0), (.058, 0), (.058, .009), (.058, .009), (.053, .009)], (0, .070, -.066), (72, 0, 0), 32)
    p.sheet(Look('3b3f86', .8, even=True), disc(.053, around=32), (0, .0722, -.0575), (-18, 0, 0))
    p.sheet(light('fff0b8', .6), scaled(MOON, .020, -.008, .006), (0, .0724, -.0569), (-18, 0, 0))
    for x, y in ((.026, .020), (.018, -.022), (.032, -.004)):
        p.sheet(light('ffffff', .6), scaled(STAR, .004, x, y), (0, .0724, -.0569), (-18, 0, 0))


@piece
def cosmetic_moon_dust(p):
    """Moon Dust: silver sand in a bottle with a cork."""
    p.lathe(gloss('dfe6f5', .25), [(0, .001), (.034, .002), (.040, .012), (.040, .036), (.030, .052), (.016, .060), (.016, .072), (.016, .072), (.012, .072)], (0, 0, 0), around=26)
    p.lathe(gloss('aab4d6', .5), [(.0395, .010), (.0406, .014), (.0406, .032)], (0, 0, 0), around=26)
    p.lathe(PALE, [(.0125, .066), (.0140, .088), (.0140, .088), (0, .0885)], (0, 0, 0), around=16)
    p.sheet(light('fff4c8', .65), scaled(MOON, .011, 0, 0), (0, .023, .0412))
    for x, y in ((.016, .034), (-.017, .016), (.019, .014)):
        p.sheet(light('ffffff', .7), scaled(STAR, .0032), (x, y, np.sqrt(.0412 ** 2 - x ** 2)), (0, np.degrees(np.arcsin(x / .0412)), 0))
    p.ring(cloth(VIOLET), .0170, .0022, (0, .062, 0), around=20, sides=6)


@piece
def cosmetic_ribbon(p):
    """Ribbon, Just in Case: a roll, and a bow to show how."""
    p.lathe(PALE, [(.034, 0), (.034, .005), (.034, .005), (.014, .005)], (-.016, 0, -.012), around=24)
    p.lathe(cloth(CORAL), [(.029, .005), (.029, .036)], (-.016, 0, -.012), around=24)
    p.lathe(PALE, [(.014, .036), (.034, .036), (.034, .036), (.034, .041), (.034, .041), (.010, .041)], (-.016, 0, -.012), around=24)
    p.sheet(INK, disc(.0095, around=14), (-.016, .0412, -.012), (-90, 0, 0))
    for side in (-1, 1):
        p.ball(cloth(CORAL), .017, (.030 + side * .018, .018, .034), .62, 14, 7, (0, 0, side * 18), .5)
        p.ball(cloth('c9503f'), .010, (.030 + side * .019, .018, .0395), .55, 12, 6, (0, 0, side * 18), .5)
        p.plate(cloth(CORAL), [(0, 0), (side * .010, .002), (side * .022, -.020), (side * .013, -.019), (side * .010, -.024)], .002, (.030, .014, .036))
    p.ball(cloth('c9503f'), .0075, (.030, .018, .040), 1.1, 12, 6)


@piece
def cosmetic_buttons(p):
    """Emergency Buttons: behind glass, nearly."""
    p.box(gloss('d9484d'), (.104, .060, .030), (0, .030, -.022), .005)
    p.sheet(Look('fff3ea', .9, even=True), rectangle(.088, .044), (0, .030, -.0067))
    places = (-.026, .030, 0, .014, SUN), (0, .030, 0, .014, SKY), (.026, .030, 0, .014, LEAF)
    for x, y, z, radius, tone in places:
        button(p, gloss(tone), radius, (x, y, -.0062), (90, 0, 0))
    button(p, gloss(VIOLET), .017, (-.026, 0, .030), (0, 0, 0))
    button(p, gloss(PINK), .013, (.014, 0, .024), (0, 0, 0))
    button(p, gloss(CORAL), .015, (.034, .001, .042), (14, 0, 8))


def button(p, look, radius, at, turn):
    p.lathe(look, [(radius * .9, 0), (radius, .002), (radius, .0042), (radius * .80, .0052), (radius * .74, .0038), (0, .0038)], at, turn, 22)
    for x in (-.2, .2):
        for z in (-.2, .2):
            m = np.radians(turn[0])
            hole = (at[0] + x * radius, at[1] + .0041 * np.cos(m) - z * radius * np.sin(m), at[2] + .0041 * np.sin(m) + z * radius * np.cos(m))
            p.sheet(Look(INK.colour, .9, even=True), disc(radius * .11, around=8), hole, (turn[0] - 90, 0, 0))


@piece
def cosmetic_gems(p):
    """Paste-On Gems on a velvet card."""
    tilt = (-16, 0, 0)
    p.box(cloth('4a3f74'), (.112, .096, .005), (0, .048, 0), .002, tilt)
    gems = ((-.032, .022, .0125, '58c9f5'), (0, .026, .015, 'ff6f9f'), (.032, .022, .0125, '6fdc9a'), (-.020, -.008, .010, 'ffc53d'), (.020, -.008, .010, 'b58cff'), (0, -.026, .0085, 'ff8f5c'))
    lean = np.radians(tilt[0])
    for x, y, radius, tone in gems:
        at = (x, .048 + y * np.cos(lean) - .003 * np.sin(lean), .003 * np.cos(lean) + y * np.sin(lean))
        profile = [(radius, 0), (radius, .002), (radius, .002), (radius * .62, .0068), (radius * .62, .0068), (0, .0069)]
        p.lathe(gloss(tone, .06), profile, at, (90 + tilt[0], 0, 0), 8)
        p.ring(GOLD, radius * 1.02, .0012, at, (90 + tilt[0], 0, 0), 16, 4)


@piece
def cosmetic_feather(p):
    """One Good Feather, in a stand."""
    p.lathe(GOLD, [(.026, 0), (.027, .003), (.022, .006), (.006, .012), (.0055, .022), (.0055, .022), (0, .022)], (0, 0, 0), around=22)
    spine = curve([(0, .018), (.004, .060), (.014, .100), (.034, .136)], 5, False)
    along = np.gradient(spine, axis=0)
    along /= np.linalg.norm(along, axis=1, keepdims=True)
    side = np.stack([-along[:, 1], along[:, 0]], 1)
    s = np.linspace(0, 1, len(spine))
    wide = .024 * np.interp(s, (0, .16, .30, .65, .9, 1), (.0, .0, .75, 1, .62, .06))[:, None]
    for sign, tone in ((-1, '2f9c8d'), (1, '45b9a8')):
        edge = spine + sign * side * wide * (1, 1)
        for i in range(4, len(spine) - 1):   # barbs that point upwards
            barb = [spine[i - 1], spine[i], edge[min(i + 2, len(edge) - 1)], edge[i] * .92 + edge[min(i + 1, len(edge) - 1)] * .08]
            p.plate(cloth(tone if i % 2 else '3aa896' if sign > 0 else '278677'), barb, .0012, (0, 0, -.0008 * sign * (i % 2)))
    for a, b in zip(spine, spine[1:]):
        p.rod(gloss('fff3dc', .5), (*a, .001), (*b, .001), .0014, around=6)
    p.plate(cloth(SUN), scaled(disc(1, around=16), .0075, *spine[-5]), .0022, (0, 0, 0))
