"""Wind instruments, drums and microphones, each on its stand. The part `hook_extern1` goes into the hands, with its middle
where it is held."""
import numpy as np
from catalogue import named
from faces import eyes, smile, top_hat
from forms import Look, curve, disc
from looks import CHROME, CORAL, CREAM, GOLD, INK, PALE, SKY, SUN, TEAL, VIOLET, WOOD, cloth, gloss


def pillar(p, high, look=INK):
    p.lathe(look, [(.11, 0), (.11, .012), (.02, .024), (.010, .04), (.010, high)], (0, 0, 0), around=12)


# ---- wind

@named('harmonica')
def harmonica(p):
    pillar(p, .80)
    p.box(WOOD, (.20, .022, .12), (0, .81, 0), .006)
    body = p.part('hook_extern1', (0, .845, 0))
    body.box(CHROME, (.13, .034, .036), (0, 0, 0), .010)
    body.box(gloss(CORAL), (.118, .012, .040), (0, 0, 0), .002)


def trumpet(p, metal, bells, inside):
    body = p.part('hook_extern1', (0, .66, 0))
    for i in range(bells):
        y = .085 * i
        body.rod(metal, (-.22, y, 0), (.14, y, 0), .010, around=8)
        body.rod(metal, (.13, y, 0), (.27, y, 0), .012, .062, around=14, caps='')
        body.lathe(inside, [(.060, .138), (.012, 0)], (.13, y, 0), (90, 90, 0), 14)
    body.rod(metal, (-.08, -.055, 0), (.09, -.055, 0), .010, around=8)
    for x in (-.08, .09):
        body.rod(metal, (x, -.055, 0), (x, 0, 0), .010, around=8, caps='')
    for i in range(3):
        body.rod(metal, (-.035 + .035 * i, -.07, 0), (-.035 + .035 * i, .035, 0), .011, around=8)
        body.ball(gloss(CREAM.colour), .011, (-.035 + .035 * i, .04, 0), .7, 6, 4)
    body.ball(metal, .014, (-.225, 0, 0), 1, 8, 4)
    return body


@named('trumpet1')
def brass_cousin(p):
    pillar(p, .58)
    trumpet(p, GOLD, 1, GOLD.dark(.7))


@named('trumpet2')
def brass_mayor(p):
    """Brass Mayor: two bells and a chain of office. Its stand is a goose in a top hat."""
    silver, feathers = gloss('dfe0ea', .2), Look('fffaf0', .3, even=True)
    pillar(p, .58, GOLD)
    p.lathe(gloss(CORAL), [(.15, 0), (.15, .030), (.14, .036), (0, .036)], (0, 0, .03), around=18)
    p.ring(GOLD, .150, .007, (0, .018, .03), around=20, sides=5)
    p.ball(feathers, .085, (0, .120, .045), .95, 14, 8, deep=1.1)
    for side in (-1, 1):
        p.ball(feathers.dark(.9), .060, (side * .058, .125, .035), .75, 10, 6, (0, 0, side * 12), deep=1.3)
        p.ball(gloss('ff9f3f'), .026, (side * .035, .042, .105), .4, 8, 4, deep=1.4)
    p.rod(feathers, (0, .160, .080), (0, .290, .088), .036, .027, 10)
    p.ball(feathers, .042, (0, .305, .094), .95, 12, 7)
    p.rod(gloss('ff9f3f'), (0, .298, .122), (0, .290, .175), .018, .006, 8)
    eyes(p, (0, .318, .126), .044, .018)
    top_hat(p, (0, .334, .090), .104, gloss(INK.colour), GOLD, (0, 0, -7))
    p.ring(GOLD, .046, .006, (0, .205, .086), (24, 0, 0), 14, 5)
    p.rod(GOLD, (0, .158, .134), (0, .158, .142), .020, around=12)
    body = trumpet(p, silver, 2, GOLD.dark(.85))
    for x, y in ((.130, -.012), (.140, -.040), (.156, -.062), (.176, -.072), (.196, -.062), (.212, -.040)):
        body.ball(GOLD, .0085, (x, y, .034 + .02 * (x > .15)), 1, 8, 4)
    body.rod(GOLD, (.176, -.098, .048), (.176, -.098, .060), .026, around=14, caps='ab')
    body.sheet(gloss(CORAL), star(.016), (.176, -.098, .0608))
    for y in (0, .085):
        body.ring(GOLD, .062, .006, (.270, y, 0), (0, 0, 90), 16, 5)


def star(size, points=5):
    return [(size * (1 if i % 2 == 0 else .45) * np.sin(i * np.pi / points), size * (1 if i % 2 == 0 else .45) * np.cos(i * np.pi / points)) for i in range(2 * points)]


SAXOPHONE = [(-.19, .36), (-.12, .345), (-.095, .27), (-.06, 0), (-.03, -.19), (.02, -.25), (.08, -.22), (.11, -.10), (.14, .02)]


def tube(body, metal, thick, size=1.):
    way = np.array(SAXOPHONE) * size
    for a, b, r, s in zip(way, way[1:], thick, thick[1:]):
        body.rod(metal, (*a, 0), (*b, 0), r * size, s * size, around=10, caps='')
        if s < .04:      # a joint; the bell has none
            body.ball(metal, s * size, (*b, 0), 1, 10, 5)
    for i in range(6):
        y = .22 - .065 * i
        body.ball(gloss(CREAM.colour), .013 * size, ((-.085 + .0085 * i) * size, y * size, .024 * size), 1, 6, 4, deep=.6)


@named('saxo1')
def bent_whisper(p):
    pillar(p, .34)
    body = p.part('hook_extern1', (0, .62, 0))
    tube(body, GOLD, [.008, .009, .011, .018, .025, .030, .034, .040, .072])
    body.ball(INK, .058, (.138, .012, 0), .2, 12, 4, (0, 0, -14))


@named('saxo2')
def golden_elbow(p):
    """Golden Elbow: an arm with a patch on its elbow; its open hand is the bell."""
    pillar(p, .34, GOLD)
    p.ring(gloss(TEAL), .106, .008, (0, .012, 0), around=18, sides=5)
    body = p.part('hook_extern1', (0, .62, 0))
    tube(body, GOLD, [.008, .009, .012, .021, .031, .038, .041, .036, .034], 1.08)
    patch = gloss('b5573f')
    body.ball(patch, .050, (.020, -.266, 0), .92, 12, 6, deep=1.0)
    for i in range(7):     # its stitches
        a = np.radians(-80 + 27 * i)
        body.box(gloss('fbeed4'), (.004, .012, .004), (.020 + .038 * np.sin(a), -.264 - .034 * np.cos(a), .030), 0, (0, 0, np.degrees(a)))
    cuff, palm = np.array((.132, -.045)), np.array((.168, .075))
    axis = (palm - cuff) / np.linalg.norm(palm - cuff)
    body.rod(gloss('fffaf0'), (*cuff, 0), (*(cuff + (palm - cuff) * .28), 0), .044, .047, 14, caps='ab')
    body.ball(gloss(TEAL), .010, (*(cuff + (palm - cuff) * .14), .046), 1, 8, 4, deep=.6)
    # The palm is turned halfway to the front, so that both the shop and the webcam see the fingers.
    along, across = np.array((*axis, 0)), np.array((axis[1] * .8, -axis[0] * .8, .6))
    middle = np.array((*palm, 0))
    body.ball(GOLD, .046, middle, 1.05, 12, 7)
    for spread, start, long, thick in ((-34, .030, .080, .0165), (-12, .030, .098, .0165), (9, .030, .096, .0165), (30, .030, .080, .0165), (-80, .026, .066, .0180)):
        way = along * np.cos(np.radians(spread)) + across * np.sin(np.radians(spread))
        tip = middle + way * (start + long)
        body.rod(GOLD, middle + way * start, tip, thick, .0150, 8, caps='')
        body.ball(GOLD, .0150, tip, 1, 8, 5)


# ---- drums

def djembe(p, shell, band, size):
    body, foot = p.part('hook_extern1', (0, .56 * size, 0)), (0, -.56 * size, 0)
    goblet(body, shell, band, size, foot)
    return body


def goblet(p, shell, band, size, at):
    skin, around = gloss(CREAM.colour, .6), 18 if size >= 1 else 12
    p.lathe(shell, [(.13 * size, 0), (.075 * size, .20 * size), (.085 * size, .28 * size), (.17 * size, .48 * size), (.17 * size, .56 * size)], at, around=around)
    p.lathe(skin, [(.172 * size, .56 * size), (0, .565 * size)], at, around=around)
    for y in (-.025, -.10):
        p.ring(cloth(band), .172 * size, .010 * min(size, 1), np.add(at, (0, (.56 + y) * size, 0)), around=around, sides=5 if size >= 1 else 4)


def countenance(p, size, at, look=(0, 0)):
    """Eyes and a smile on a drum that stands at `at`."""
    x, y, z = at
    eyes(p, (x, y + .395 * size, z + .128 * size), .105 * size, .062 * size, look)
    smile(p, (x, y + .322 * size, z + .104 * size), .070 * size, .020 * size, .011 * size)


@named('djembe1')
def humble_bongo(p):
    djembe(p, Look('b9743f', .6, grain=.4), CORAL, 1)


@named('djembe2')
def bongo_with_family(p):
    """Bongo With Family: only the large drum goes into the hands; the three small ones stay at its place."""
    body = djembe(p, gloss(TEAL), SUN, 1.2)
    countenance(body, 1.2, (0, -.56 * 1.2, 0), (0, -.10))
    for x, z, size, tone, band, look in ((-.30, .06, .66, VIOLET, SUN, (.12, .05)), (.30, .08, .56, CORAL, 'fbeed4', (-.12, .08)), (.09, .27, .40, SUN, CORAL, (-.05, .14))):
        goblet(p, gloss(tone), band, size, (x, 0, z))
        countenance(p, size, (x, 0, z), look)


def drum(p, shell, radius, high, at, turn=(0, 0, 0), rim=CHROME):
    p.lathe(shell, [(radius, 0), (radius, high)], at, turn, 18)
    p.lathe(gloss('fbf4e6', .6), [(radius, high), (0, high + .002)], at, turn, 18)
    p.lathe(gloss('fbf4e6', .6), [(0, -.001), (radius, 0)], at, turn, 18)
    m = np.radians(turn[0])
    for h in (0, high):
        p.ring(rim, radius, .009, (at[0], at[1] + h * np.cos(m), at[2] + h * np.sin(m)), turn, 18, 5)


def cymbal(p, x, y, z, radius, metal=GOLD, pole=CHROME):
    p.rod(pole, (x, 0, z), (x, y, z), .008, around=5)
    p.lathe(metal, [(radius, 0), (radius * .3, .022), (0, .034)], (x, y, z), (8, 0, 0), 16)
    p.lathe(metal.dark(.8), [(0, .0), (radius, -.001)], (x, y, z), (8, 0, 0), 16)


def legs(p, x, y, z, radius, metal=CHROME):
    for a in range(3):
        p.rod(metal, (x + radius * np.sin(a * 2.1), y, z + radius * np.cos(a * 2.1)), (x + radius * 1.6 * np.sin(a * 2.1), 0, z + radius * 1.6 * np.cos(a * 2.1)), .008, around=5, caps='')


def stool(p, look):
    p.rod(CHROME, (0, 0, -.62), (0, .42, -.62), .022, around=8)
    p.lathe(look, [(0, 0), (.16, .004), (.17, .04), (.15, .065), (0, .07)], (0, .42, -.62), around=16)


def sticks(p):
    """The two drumsticks."""
    return [p.part(name, (-.42 + x, .62, -.24)) for name, x in (('hook_extern1', -.06), ('hook_extern2', .06))]


@named('drums1')
def kitchen_drum_kit(p):
    """Kitchen Drum Kit: pots for drums, lids for cymbals, wooden spoons for sticks."""
    steel, enamel = gloss('c3c8d8', .2), gloss(SKY)
    drum(p, enamel, .27, .36, (0, .28, -.14), (90, 0, 0))
    egg = [((.122 + .016 * np.sin(3 * a + 1) + .010 * np.sin(5 * a)) * np.cos(a), (.112 + .016 * np.sin(3 * a + 1)) * np.sin(a)) for a in np.arange(0, 2 * np.pi, np.pi / 14)]
    p.sheet(gloss(CORAL), disc(.200, 0, 0, 20), (0, .28, .2228))
    p.sheet(gloss('fffdf5'), egg, (0, .28, .2236))
    p.ball(gloss(SUN), .052, (.010, .290, .224), 1, 12, 5, deep=.35)
    for side in (-1, 1):
        p.ring(gloss(CORAL), .055, .012, (side * .290, .30, .04), (0, 0, 90), 14, 6)
        drum(p, steel, .135, .15, (side * .16, .60, -.02), (-12, 0, 0))
        p.rod(gloss(INK.colour), (side * .285, .665, -.010), (side * .470, .700, .020), .015, .018, 8, caps='ab')
    drum(p, enamel, .17, .14, (-.42, .46, -.24))
    drum(p, enamel, .19, .30, (.44, .16, -.24))
    for side in (-1, 1):
        p.ring(gloss(CORAL), .035, .009, (.44 + side * .205, .38, -.24), around=12, sides=5)
    legs(p, -.42, .46, -.24, .10)
    legs(p, .44, .16, -.24, .10)
    for x, y, z, r, tone in ((-.58, .92, 0, .20, steel), (.56, 1.00, .02, .22, GOLD)):      # lids
        cymbal(p, x, y, z, r, tone)
        p.ball(gloss(CORAL), .026, (x, y + .052, z + .006), .9, 10, 6)
    stool(p, cloth(CORAL))
    for stick in sticks(p):
        stick.rod(PALE, (0, 0, -.14), (0, 0, .11), .007, around=6, caps='ab')
        stick.ball(PALE, .020, (0, 0, .125), .45, 8, 4, deep=1.5)


def cloud(p, x, y, z, size, look):
    for dx, dy, r in ((-.10, 0, .070), (-.035, .045, .085), (.055, .030, .078), (.115, -.005, .060), (.01, -.015, .080)):
        p.ball(look, r * size, (x + dx * size, y + dy * size, z), 1, 9, 5, deep=.75)


@named('drums2')
def weather_machine(p):
    """Weather Machine: a rain cloud, a storm cloud, a sun, and a rainbow on the bass drum."""
    shell = gloss('6b57c2', .2)
    drum(p, shell, .27, .36, (0, .28, -.14), (90, 0, 0), GOLD)
    p.sheet(gloss('a9dcf5'), disc(.258, 0, 0, 24), (0, .28, .2228))
    for i, tone in enumerate((CORAL, 'ffa24f', SUN, '6ccf86', SKY, VIOLET)):
        p.sheet(gloss(tone), [(x, max(y, 0)) for x, y in disc(.215 - .024 * i, 0, 0, 28) if y > -.001], (0, .225, .2236 + .0007 * i))
    p.sheet(gloss('a9dcf5'), [(x, max(y, 0)) for x, y in disc(.071, 0, 0, 20) if y > -.001], (0, .225, .2280))
    for x in (-.145, .145):
        cloud(p, x, .222, .222, .62, gloss('fffaf0'))
    for x in (-.16, .16):
        drum(p, shell, .135, .15, (x, .60, -.02), (-12, 0, 0), GOLD)
    for x, y, z, r, high in ((-.42, .46, -.24, .17, .14), (.44, .16, -.24, .19, .30), (.78, .34, -.12, .15, .22)):
        drum(p, shell, r, high, (x, y, z), rim=GOLD)
        legs(p, x, y, z, .10, GOLD)
        for i in range(5):       # drops
            a = np.radians(-80 + 40 * i)
            p.ball(gloss('8fd4f5'), .015, (x + r * np.sin(a), y + high * (.36 + .28 * (i % 2)), z + r * np.cos(a)), 1.5, 6, 3)
    cymbal(p, -.58, .92, 0, .20, GOLD, GOLD)
    cymbal(p, .56, .96, .02, .22, GOLD, GOLD)
    # The clouds are at the sides and the sun is low, so that nothing hides the drummer's face.
    p.rod(GOLD, (-.58, .92, 0), (-.58, 1.17, 0), .007, around=5)
    cloud(p, -.58, 1.22, 0, 1.05, gloss('fffaf0'))
    for i in range(4):
        p.ball(gloss('8fd4f5'), .013, (-.685 + .070 * i, 1.10 - .035 * (i % 2), .02), 1.6, 6, 4)
    p.rod(GOLD, (.56, .96, .02), (.56, 1.23, .02), .007, around=5)
    cloud(p, .56, 1.28, .02, 1.15, gloss('5d5a86'))
    p.plate(GOLD, [(.020, .085), (-.036, -.012), (-.004, -.008), (-.030, -.095), (.044, .014), (.010, .012), (.046, .085)], .016, (.62, 1.135, .05), edge=.003, smooth=False)
    p.rod(GOLD, (0, .60, .10), (0, .78, .10), .008, around=5)
    p.ball(gloss(SUN), .066, (0, .830, .10), 1, 12, 6, deep=.5)
    for i in range(12):
        a = i * np.pi / 6
        p.rod(gloss(SUN), (.070 * np.sin(a), .830 + .070 * np.cos(a), .10), ((.105 + .012 * (i % 2)) * np.sin(a), .830 + (.105 + .012 * (i % 2)) * np.cos(a), .10), .013, .002, 6)
    eyes(p, (0, .840, .128), .050, .024)
    smile(p, (0, .812, .131), .036, .010, .006)
    stool(p, cloth(SUN))
    for stick in sticks(p):
        stick.rod(GOLD, (0, 0, -.14), (0, 0, .14), .007, around=6, caps='ab')
        stick.ball(gloss('8fd4f5'), .014, (0, 0, .145), 1, 8, 5)


# ---- voice. The head is at most 14 cm high, or it hides the face.

def heart(wide):
    half = [(0, .24), (.08, .38), (.20, .455), (.34, .44), (.455, .33), (.49, .17), (.44, 0), (.30, -.20), (.14, -.36), (0, -.48)]
    return [(x * wide, y * wide) for x, y in half + [(-x, y) for x, y in half[-2:0:-1]]]


def handle(p, look):
    """The part that the singer holds. The head belongs at (0, .088, .028)."""
    head = p.part('hook_extern1', (0, 1.30, .03))
    head.rod(look, (0, -.05, -.03), (0, .06, .015), .017, .022, around=8)
    return head


@named('micro1')
def kitchen_microphone(p):
    """Kitchen Microphone: a whisk on a stand in a pot, with a dishcloth."""
    p.lathe(gloss(CORAL), [(.105, 0), (.120, .020), (.120, .085), (.112, .085), (.108, .070), (0, .070)], (0, 0, 0), around=18)
    p.ring(gloss(CORAL).dark(.85), .120, .005, (0, .085, 0), around=18, sides=5)
    for side in (-1, 1):
        p.ring(gloss(INK.colour), .022, .007, (side * .136, .062, 0), around=10, sides=5)
    p.rod(INK, (0, .06, 0), (0, 1.26, 0), .012, around=8)
    towel = cloth('fffaf0')
    p.box(towel, (.100, .220, .012), (0, .98, .016), .004)
    p.box(towel, (.100, .160, .012), (0, 1.01, -.016), .004)
    for y in (.890, .908, 1.060):
        p.box(cloth(CORAL), (.1015, .009, .0135), (0, y, .016), .001)
    head = handle(p, gloss(CORAL))
    for turn in range(0, 180, 45):
        a = np.radians(turn)
        loop = [(.010, .045), (.030, .070), (.040, .100), (.030, .128), (0, .138)]
        both = [(r * np.cos(a), y, .010 + (y - .045) * .25 + r * np.sin(a)) for r, y in loop] + [(-r * np.cos(a), y, .010 + (y - .045) * .25 - r * np.sin(a)) for r, y in loop[-2::-1]]
        for one, two in zip(both, both[1:]):
            head.rod(CHROME, one, two, .0026, around=4, caps='')
    head.ball(INK, .020, (0, .088, .020), 1, 8, 5)


@named('micro2')
def sincere_microphone(p):
    """Sincere Microphone: a heart with a bow."""
    red = gloss('e8505b')
    p.plate(red, heart(.30), .028, (0, .014, .005), (-90, 0, 0), edge=.006)
    p.rod(INK, (0, .02, 0), (0, 1.26, 0), .012, around=8)
    for side in (-1, 1):
        p.plate(red, [(0, -.012), (side * .075, -.045), (side * .082, .040), (0, .012)], .022, (0, 1.13, .016), edge=.005)
        p.plate(red.dark(.9), [(0, 0), (side * .030, -.125), (side * .062, -.105)], .010, (0, 1.13, .012), edge=.002)
    p.ball(red.dark(.9), .019, (0, 1.13, .024), 1, 10, 5)
    head = handle(p, INK)
    head.plate(red, heart(.094), .046, (0, .100, .030), edge=.014)
    for side in (1, -1):
        head.ball(gloss('ffd5d8'), .008, (-.022, .118, .030 + side * .022), 1.5, 8, 4, (0, 0, -30), deep=.4)


@named('micro3')
def velvet_ear(p):
    """Velvet Ear: a golden ear on a golden stand, which has a velvet cord round it and a cushion below."""
    velvet = Look('8a4ab5', .95, even=True)
    p.box(velvet, (.270, .060, .270), (0, .034, 0), .028, puff=.25)
    for x in (-.125, .125):
        for z in (-.125, .125):
            p.ball(GOLD, .017, (x, .034, z), 1, 8, 5)
            p.rod(GOLD, (x * 1.06, .030, z * 1.06), (x * 1.22, .004, z * 1.22), .007, .014, 6)
    p.lathe(GOLD, [(.050, .060), (.046, .070), (.016, .084), (.011, .11), (.011, 1.26)], (0, 0, 0), around=10)
    turns = [(.024 * np.cos(a), .10 + .0455 * a / (2 * np.pi) * 3.4, .024 * np.sin(a)) for a in np.arange(0, 7 * 2 * np.pi, np.pi / 4)]
    for a, b in zip(np.array(turns), np.array(turns[1:])):
        p.rod(velvet, a - (b - a) * .12, b + (b - a) * .12, .011, around=6, caps='')
    p.ball(GOLD, .022, (0, 1.225, 0), .8, 10, 5)
    head = handle(p, GOLD)
    outer = curve([(-.004, -.052), (.024, -.044), (.030, -.012), (.046, .020), (.040, .052), (.008, .064), (-.026, .052), (-.036, .018), (-.026, -.018), (-.020, -.046)], 2)
    head.plate(gloss('f6cf72', .2), outer, .020, (0, .106, .024), edge=.006)
    ridge = curve([(-.020, -.004), (-.022, .030), (.004, .048), (.030, .036), (.030, .008), (.014, -.020), (.008, -.038)], 3, closed=False)
    fold = curve([(-.010, .016), (.006, .028), (.016, .014), (.004, -.004)], 3, closed=False)
    for z in (.036, .012):
        for way, r in ((ridge, .0068), (fold, .0055)):
            for a, b in zip(way, way[1:]):
                head.rod(GOLD, (a[0], .106 + a[1], z), (b[0], .106 + b[1], z), r, around=6, caps='ab')
    head.ball(gloss('9a5fd0', .2), .0085, (-.008, .054, .040), 1.3, 8, 5)     # an earring
