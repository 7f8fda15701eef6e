"""The player's four phones. The middle is the origin, the screen looks to +z. Large, as the hands are round."""
from catalogue import piece
from forms import disc, rectangle
from looks import CHROME, CORAL, CREAM, INK, PINK, SKY, SUN, TEAL, VIOLET, gloss, light


def lens(p, x, y, back, radius=.008):
    p.sheet(CHROME, disc(radius * 1.4, x, y, 12), (0, 0, -back - .0008), (0, 180, 0))
    p.sheet(INK, disc(radius, x, y, 12), (0, 0, -back - .0016), (0, 180, 0))


@piece
def phone_brick_junior(p):
    """Survives everything, and calls Mom."""
    p.box(gloss('f08a34', .5), (.068, .135, .034), (0, 0, 0), .010)
    p.rod(INK, (.020, .066, 0), (.020, .108, 0), .007, .005, around=8)
    p.sheet(light('c9e8a8', .6), rectangle(.048, .040, 0, .034), (0, 0, .0178))
    for row in range(3):
        for column in (-1, 0, 1):
            p.sheet(CREAM, disc(.006, column * .017, -.010 - .018 * row, 8), (0, 0, .0178))


@piece
def phone_clacker(p):
    """One hears every post being written."""
    p.box(INK, (.088, .135, .020), (0, 0, 0), .009)
    p.sheet(light(SKY, .6), rectangle(.072, .062, 0, .026), (0, 0, .0108))
    for row in range(3):
        for column in range(6):
            p.sheet(gloss(SUN) if (row, column) == (2, 5) else CREAM, rectangle(.009, .010, (column - 2.5) * .012, -.020 - .015 * row), (0, 0, .0108))
    p.sheet(CHROME, rectangle(.030, .008, 0, .035), (0, 0, -.0108), (0, 180, 0))


@piece
def phone_mirrorette(p):
    """A camera on the side where one's face is."""
    p.box(gloss('f4f1ec', .2), (.078, .148, .013), (0, 0, 0), .006)
    p.sheet(light(PINK, .6), rectangle(.064, .106, 0, .003), (0, 0, .0073))
    p.sheet(INK, disc(.0035, 0, .064, 8), (0, 0, .0073))
    p.sheet(CHROME, disc(.0065, 0, -.061, 12), (0, 0, .0073))
    p.sheet(gloss(CORAL), disc(.016, 0, -.005, 16), (0, 0, -.0073), (0, 180, 0))
    lens(p, .020, .054, .0065)


@piece
def phone_slab(p):
    """All screen. Also serves as a tray."""
    p.box(gloss(TEAL, .2), (.094, .178, .010), (0, 0, 0), .0045)
    p.sheet(light(VIOLET, .6), rectangle(.084, .166), (0, 0, .0058))
    p.sheet(INK, rectangle(.024, .006, 0, .076), (0, 0, .0066))
    for i in range(3):
        lens(p, .028, .068 - .024 * i, .005, .007)
