"""What the star makes of each ingredient, named as it. Together they are the dish, on its cover and on the plate, so each
shows nothing but itself, and a green leaf."""
import numpy as np
from catalogue import piece
from dishes import CHEESE, HERB, LEMON, NOODLE, TOAST, bits, half_egg, leaves, noodles, shrimp, slice_of_lemon
from edible import arc, grains, lump, sweep, turned_smooth, wavy
from forms import curve
from ingredients import BONE, CRISP, FAT, GOLD, INK, chicken, nest, penne
from looks import CORAL, TEAL, gloss

FLAT = (-90, 0, 0)
BUTTER, CHAR, WHITE, PEPPER = gloss('fbe08a', .3), gloss('4a261c', .4), gloss('f7f1e8', .3), gloss('2f2630', .5)


def drop(p, look, radius, y=.002, at=(0, 0)):
    """Of sauce, below the rest."""
    a = np.linspace(0, 2 * np.pi, 49)[:-1]
    p.plate(look, np.stack([np.cos(a), np.sin(a)], 1) * (radius * (1 + .07 * np.sin(3 * a + 1) + .05 * np.sin(5 * a)))[:, None], .004, (at[0], y, at[1]), FLAT, edge=.0015)


def coin(p, look, inside, r, at, turn=(0, 0, 0), thick=.010):
    """A round slice with its skin."""
    p.lathe(look, [(0, 0), (r, 0), (r * 1.04, thick * .4), (r, thick), (0, thick)], at, turn, 20)
    p.lathe(inside, [(r * .88, thick + .0004), (0, thick + .0008)], at, turn, 18)


def fan(count, spread, radius):
    """Places side by side, each with its turn: how slices are laid."""
    for i in range(count):
        a = np.radians(spread * (i / (count - 1) - .5))
        yield i, radius * np.sin(a), radius * (np.cos(a) - 1), np.degrees(a)


# ---- beef

@piece
def served_patient_beef(p):
    line = curve([(-.090, -.022), (-.050, -.058), (.050, -.054), (.092, -.012), (.074, .044), (.010, .050), (-.060, .056), (-.094, .024)], 5)
    p.plate(gloss('8a4a30', .3), line, .030, (0, .018, 0), FLAT, edge=.010)
    for i in range(5):     # from the grill
        x = -.054 + .026 * i
        p.strokes(CHAR, [[(x - .018, -.032), (x + .018, .034)]], (0, .0336, 0), .0062, turn=FLAT)
    leaves(p, (-.052, .034, .020), 4, .034)


@piece
def served_minced_opinion(p):
    """Meatballs."""
    drop(p, gloss('9a4a2c', .12), .080)
    for i, (x, y, z) in enumerate(((-.044, .026, .012), (.002, .026, .040), (.046, .026, .008), (-.022, .026, -.034), (.028, .026, -.034), (.002, .058, -.002))):
        lump(p, gloss('8a4529', .35), (.028, .026, .028), (x, y, z), .05, 7, i, dark=.62, around=20, rings=11)
    leaves(p, (.002, .082, -.002), 4, .034)


@piece
def served_sunday_roast(p):
    """Slices, pink inside."""
    drop(p, gloss('7a3f28', .1), .084)
    for i in range(5):
        x = -.060 + .030 * i
        p.plate(gloss('7a4028', .35), curve([(-.044, 0), (-.034, .044), (0, .058), (.034, .044), (.044, 0), (.020, -.008), (-.020, -.008)], 3), .013, (x, .026, -.004 * i), (-38, -62, 0), edge=.003)
        p.plate(gloss('d87f72', .35), curve([(-.034, .004), (-.026, .036), (0, .047), (.026, .036), (.034, .004)], 3), .0145, (x, .026, -.004 * i), (-38, -62, 0), edge=.001)
    leaves(p, (.056, .030, .050), 4, .036)


@piece
def served_beef_with_a_diploma(p):
    drop(p, gloss('5c2e27', .08), .080)
    p.lathe(gloss('8d3f35', .35), [(0, .004), (.052, .004), (.060, .014), (.060, .040), (.050, .050), (0, .053)], (0, 0, 0), around=28)
    p.lathe(CHAR, [(.0604, .018), (.0625, .027), (.0604, .036)], (0, 0, 0), around=28)
    p.lathe(INK, [(.026, 0), (.026, .014)], (0, .052, 0), around=16)
    p.box(INK, (.074, .005, .074), (0, .069, 0), .002, (4, 30, -5))      # it keeps its hat on
    sweep(p, GOLD, [(0, .072, 0), (.032, .073, .020), (.038, .058, .026), (.038, .046, .026)], .0026, 6)


# ---- pork

@piece
def served_cheerful_bacon(p):
    stripes = [(gloss('a83c33', .35), 3), (FAT, 2), (gloss('c5564a', .35), 3), (FAT, 1.4)]
    for i, (z, turn) in enumerate(((-.046, 82), (-.014, 97), (.018, 84), (.050, 95))):
        wavy(p, stripes[::(-1) ** i], .034, .165, (0, .014 + .006 * (i % 2), z), (-82, turn, 0), .007, 3.4, .004)
    leaves(p, (.050, .026, .004), 4, .032)


@piece
def served_quiet_ham(p):
    """Slices, each folded once."""
    for i, x, z, turn in fan(4, 62, .120):
        round_ = np.array([(np.cos(a), np.sin(a)) for a in np.linspace(0, np.pi, 15)])
        p.plate(FAT, round_ * .048, .010, (x, .012 + .006 * i, z + .006), (-68, -turn, 0), edge=.003)
        p.plate(gloss('ea948c', .35), round_ * .043 + (0, .001), .0125, (x, .012 + .006 * i, z + .006), (-68, -turn, 0), edge=.003)
    leaves(p, (0, .020, .030), 5, .034)


@piece
def served_long_distance_sausage(p):
    for i, (x, z, turn) in enumerate(((-.004, -.042, 8), (.010, .002, -6), (-.006, .046, 10))):
        line = arc(.120, 62, 118, 12) - (0, .112, 0)
        sweep(p, (gloss('b5583c', .22), gloss('a64c33', .22), gloss('bf6342', .22))[i], line, .021 * np.sin(np.linspace(.45, np.pi - .45, 12)) ** .35, 16, (x, .022, z), (-90, turn, 0))
        for k in (-.030, 0, .030):
            p.rod(gloss('6f2f22', .3), (x + k - .006, .0425, z - .006), (x + k + .006, .0425, z + .008), .0026, around=6, caps='ab')
    leaves(p, (.052, .036, .030), 4, .034)


@piece
def served_the_duke_of_pork(p):
    """Chops, with a ruff on each bone."""
    for i, (x, turn) in enumerate(((-.040, 16), (.006, 4), (.052, -10))):
        lump(p, gloss('b9683f', .3), (.026, .020, .038), (x, .022, .022), .05, 5, i, (0, turn, 0), dark=.65, around=22, rings=12)
        p.plate(gloss('f0b8a2', .35), curve([(-.018, -.022), (-.020, .014), (0, .026), (.020, .014), (.018, -.022)], 3), .003, (x, .0425, .020), (-90, turn, 0), edge=.001)
        lean = -np.sin(np.radians(turn)) * .6
        p.rod(BONE, (x, .024, -.006), (x + .060 * lean, .054, -.052), .0066, around=10)
        p.lathe(gloss('f7f1e8', .8), [(.007, 0), (.013, .008), (.007, .014), (.012, .021), (0, .023)], (x + .060 * lean, .052, -.050), (-54, 0, 0), 12)
    leaves(p, (.022, .044, .036), 4, .030)


# ---- chicken

@piece
def served_everyday_chicken(p):
    chicken(p, CRISP)
    leaves(p, (0, .110, .010), 4, .034)


@piece
def served_hopeful_drumstick(p):
    for x, z, turn in ((-.026, -.020, 24), (.024, .034, 200)):
        a = np.radians(turn)
        way = np.array([np.cos(a), 0, -np.sin(a)])
        at = lambda t, y: np.array([x, y, z]) + way * t
        sweep(p, CRISP, [at(-.060, .026), at(-.036, .036), at(-.006, .038), at(.030, .030), at(.056, .026)], (.016, .034, .038, .024, .011), 20)
        p.rod(BONE, at(.052, .026), at(.088, .026), .008, around=10)
        for side in (-1, 1):
            p.ball(BONE, .010, at(.090, .026) + np.array([way[2], 0, -way[0]]) * side * .008, 1, 10, 6)
    leaves(p, (-.010, .066, -.004), 4, .036)


@piece
def served_sunday_chicken(p):
    """The breast, in slices."""
    for i, x, z, turn in fan(6, 70, .120):
        slice_ = curve([(-.026, 0), (-.020, .030), (0, .040), (.020, .030), (.026, 0)], 4)
        p.plate(CRISP, slice_ * (1.5 - .06 * i), .011, (x, .012, z + .016), (-42, 70 - turn, 0), edge=.003)
        p.plate(gloss('fbe9d0', .5), slice_ * (1.30 - .06 * i) + (0, .002), .0128, (x, .012, z + .016), (-42, 70 - turn, 0), edge=.001)
    leaves(p, (.010, .018, .054), 5, .034)


@piece
def served_chicken_that_saw_paris(p):
    chicken(p, gloss('c27a34', .25))
    p.lathe(gloss('2f3f78', .8), [(.030, 0), (.052, .012), (.050, .022), (.020, .030), (0, .031)], (.012, .106, .010), (14, 0, -14), 22)
    p.rod(gloss('2f3f78', .8), (.019, .134, .017), (.023, .147, .020), .004, around=6)


# ---- fish

@piece
def served_punctual_sardine(p):
    """Still in a row."""
    t = np.linspace(0, 1, 13)
    r = np.interp(t, (0, .06, .22, .45, .72, .92, 1), (.004, .011, .018, .019, .013, .006, .005))
    for i, z in enumerate((-.040, 0, .040)):
        sweep(p, gloss(('a9b6bd', 'b9c0bf', 'a3b1ba')[i], .18), np.stack([(t - .5) * .150 - .008, .018 + 0 * t, z + 0 * t], 1), r, 16, flat=.75)
        for side in (-1, 1):
            p.leaf(gloss('c9853f', .3), .034, .020, (.062, .016, z), (0, 90 + side * 26, 0), 84, 4, 3)
        for k in range(4):
            p.rod(gloss('c9782a', .3), (-.038 + .022 * k, .0330 - .0016 * k, z - .008), (-.030 + .022 * k, .0330 - .0016 * k, z + .009), .0024, around=6, caps='ab')
        p.ball(INK, .0032, (-.068, .026, z + .008), 1, 8, 5)
    leaves(p, (-.006, .034, .020), 3, .028)


@piece
def served_left_handed_shrimp(p):
    for x, z, turn in ((-.040, -.018, 30), (.038, -.026, 150), (.002, .034, 270)):
        shrimp(p, (x, .020, z), (-76, turn, 0), 1.02)
        a = np.radians(turn)
        for k in (-24, 24):
            p.leaf(gloss('f58a62', .25), .026, .018, (x + .038 * np.cos(a) - .020 * np.sin(a), .018, z - .038 * np.sin(a) - .020 * np.cos(a)), (0, turn + 90 + k, 0), 84, 4, 3)
    leaves(p, (.002, .030, -.004), 4, .034)


@piece
def served_salmon_in_a_hurry(p):
    p.box(gloss('f58d5c', .3), (.150, .034, .076), (0, .020, 0), .011, (0, -12, 0))
    for i in range(6):
        x = -.056 + .022 * i
        sweep(p, gloss('fbd3b8', .4), [(x - .010, .0366, -.030 + x * .2), (x + .008, .0378, x * .2), (x - .004, .0366, .030 + x * .2)], .0026, 6)
    p.box(gloss('8fa3b8', .2), (.150, .006, .077), (0, .004, 0), .002, (0, -12, 0))
    leaves(p, (.034, .038, .006), 4, .034)


@piece
def served_tuna_retired_admiral(p):
    """Barely seared, as he wished."""
    slice_ = curve([(-.046, 0), (-.030, .036), (0, .046), (.030, .036), (.046, 0), (.026, -.010), (-.026, -.010)], 3)
    for i in range(5):
        at = (-.060 + .030 * i, .026, -.004 * i)
        p.plate(gloss('a3988c', .4), slice_, .014, at, (-38, -62, 0), edge=.003)
        p.plate(gloss('b8344c', .2), slice_ * .84 + (0, .003), .0156, at, (-38, -62, 0), edge=.001)
    leaves(p, (.056, .030, .050), 4, .036)


# ---- vegetables

@piece
def served_shy_tomato(p):
    """Halves from the oven."""
    for i, (x, y, z) in enumerate(((-.042, 0, -.022), (.040, 0, -.028), (.002, 0, .034))):
        tilt = ((8, 0, 8), (10, 0, -8), (14, 0, 0))[i]
        p.lathe(gloss('dd4034', .12), [(0, 0), (.026, .003), (.038, .016), (.040, .027), (.036, .031)], (x, y, z), tilt, 26)
        p.lathe(gloss('f0634e', .2), [(.037, .031), (.030, .0325), (0, .033)], (x, y, z), tilt, 26)
        up = np.array([x, y + .034, z]) + np.array([-np.sin(np.radians(tilt[2])), 0, np.sin(np.radians(tilt[0]))]) * .033
        for k in range(5):
            a = k * 1.2566 + i
            p.ball(gloss('f9dd9a', .3), .0040, up + (.021 * np.sin(a), -.0030 * np.cos(a), .021 * np.cos(a)), .6, 8, 5)
        leaves(p, up, 3, .024, i * 40)


@piece
def served_worried_leek(p):
    """Rings, fried in butter, and one long piece."""
    for i, (x, y, z) in enumerate(((-.050, 0, .020), (-.014, 0, .046), (.028, 0, .044), (.058, 0, .014), (-.024, .016, .020), (.018, .016, .018))):
        turn = (8 * (-1) ** i, 40 * i, 10 * np.sin(i))
        p.lathe(gloss('a5cf82', .35), [(0, 0), (.0205, 0), (.0215, .008), (.0205, .016), (.0165, .016)], (x, y, z), turn, 22)
        for r, look in ((.0190, 'f4f3e0'), (.0140, 'd3e6ae'), (.0100, 'f7f6e6'), (.0050, 'd3e6ae')):
            p.lathe(gloss(look, .4), [(r, .0165 + (.019 - r) * .08), (0, .0170 + (.019 - r) * .08)], (x, y, z), turn, 20)
    for z, tones in ((-.026, ('f4f3e0', 'e3edb8', '8cc06a', '5fa04e')), (-.050, ('5fa04e', '8cc06a', 'e3edb8', 'f4f3e0'))):
        for k, tone in enumerate(tones):
            p.rod(gloss(tone, .35), (-.072 + .036 * k, .016, z), (-.036 + .036 * k, .016, z), .0150, around=16, caps='ab')
        for k in range(5):
            p.rod(gloss('a86a34', .4), (-.056 + .028 * k, .0305, z - .006), (-.050 + .028 * k, .0305, z + .007), .0024, around=6, caps='ab')


@piece
def served_carrot_with_plans(p):
    for i, (x, z, turn) in enumerate(((-.046, -.020, 62), (-.016, -.006, 78), (.016, -.006, 98), (.046, -.018, 114))):
        t = np.linspace(0, 1, 10)
        a = np.radians(turn)
        line = np.stack([x - (t - .5) * .130 * np.cos(a), .017 + 0 * t, z + (t - .5) * .130 * np.sin(a)], 1)
        sweep(p, gloss(('f0822e', 'f4923e')[i % 2], .15), line, np.interp(t, (0, .1, .4, 1), (.011, .017, .015, .004)), 14)
        for k in range(3):
            p.leaf(HERB, .034, .013, line[0], (0, turn - 90 + 180 + (k - 1) * 34, 0), 70, 12, 3)
        for k in (3, 5):
            p.ball(gloss('a8501c', .3), .0042, line[k] + (0, .0150 - .001 * k, 0), .4, 8, 5)


@piece
def served_artichoke_of_honor(p):
    """Fried until it opens like a flower."""
    for ring, (count, lean, radius, high) in enumerate(((11, 78, .016, .004), (10, 60, .014, .008), (8, 40, .010, .012), (6, 20, .006, .014))):
        for i in range(count):
            a = (i + ring % 2 / 2) * 360 / count
            x, z = radius * np.sin(np.radians(a)), radius * np.cos(np.radians(a))
            p.leaf(gloss(('6f8a48', '86a052', '9fb864', 'c3c884')[ring], .35), .066 - .006 * ring, .036, (x, high, z), (0, a, 0), lean, -20, 4)


# ---- fruit

@piece
def served_plain_apple(p):
    """Baked, in slices."""
    drop(p, gloss('c98a3c', .1), .070)
    for row, (count, radius, z0) in enumerate(((7, .056, .004), (4, .030, .022))):
        for i in range(count):
            a = np.radians(-84 + 168 * i / (count - 1))
            line = arc(.036, 20, 160, 12) - (0, .012, 0)
            at, turn = (radius * np.sin(a), .018 + .010 * row, z0 - radius * np.cos(a) * .9 + .014), (-62, 180 - np.degrees(a), 0)
            sweep(p, gloss(('f8e3a4', 'f4d68c')[i % 2], .25), line, .0125 * np.sin(np.linspace(.35, np.pi - .35, 12)), 12, at, turn, flat=.7)
            sweep(p, gloss('8cc04a', .2), line * 1.16 + (0, .002, 0), .0052 * np.sin(np.linspace(.3, np.pi - .3, 12)), 8, at, turn)
    leaves(p, (0, .030, .040), 3, .034)


@piece
def served_lemon_not_sorry(p):
    for i, x, z, turn in fan(5, 80, .090):
        slice_of_lemon(p, (x, .012 + .005 * i, z + .002), (24, -turn, -16), .033)
        for k in range(6):
            a = k * np.pi / 3 + i
            c, s = np.cos(np.radians(24)), np.sin(np.radians(24))
            way = np.array([np.sin(a), -np.cos(a) * s, np.cos(a) * c]) * .026
            p.rod(gloss('f9d94a', .3), np.array([x, .0195 + .005 * i, z + .004]) + way * .2, np.array([x, .0195 + .005 * i, z + .004]) + way, .0011, around=4, caps='')
    p.lathe(LEMON, [(0, 0), (.020, .004), (.034, .018), (.036, .030)], (.006, 0, .042), around=24)
    p.lathe(gloss('fdf3b8', .3), [(.036, .030), (.032, .032), (0, .032)], (.006, 0, .042), around=24)
    leaves(p, (.006, .032, .042), 3, .030)


@piece
def served_midnight_plum(p):
    drop(p, gloss('6b1f4a', .08), .078)
    for x, z, tilt in ((-.040, -.020, 10), (.040, -.026, -10)):
        turned_smooth(p, gloss('4b2f78', .12), [(.034, 0), (.037, .012), (.028, .030), (.012, .037), (0, .036)], (x, .003, z), (0, 0, tilt), 26)
    p.lathe(gloss('4b2f78', .15), [(0, 0), (.026, .003), (.038, .015), (.040, .026), (.036, .029)], (.002, .003, .034), (16, 0, 0), 26)
    p.lathe(gloss('f0b45a', .2), [(.036, .029), (.014, .030)], (.002, .003, .034), (16, 0, 0), 26)
    p.ball(gloss('9a5a34', .4), .013, (.002, .032, .043), .7, 14, 8)
    leaves(p, (.0, .034, -.010), 3, .032)


@piece
def served_pear_of_the_realm(p):
    """Poached in something red, and still crowned."""
    drop(p, gloss('9c2440', .08), .076)
    turned_smooth(p, gloss('d8566a', .12), [(0, .004), (.024, .002), (.046, .016), (.052, .036), (.042, .064), (.026, .086), (.018, .100), (0, .104)], (0, 0, 0))
    p.lathe(GOLD, [(.020, 0), (.022, .009), (.019, .010)], (0, .092, 0), around=22)
    for i in range(6):
        a = i * np.pi / 3
        x, z = .021 * np.sin(a), .021 * np.cos(a)
        p.rod(GOLD, (x, .098, z), (x * 1.18, .118, z * 1.18), .0048, .001, around=6)
        p.ball(gloss((CORAL, TEAL)[i % 2], .15), .0038, (x * 1.2, .120, z * 1.2), 1, 8, 5)


# ---- mushrooms

def sliced_mushrooms(p, caps, stalk, count, size):
    chance = np.random.default_rng(7)
    cap = curve(np.array([(-.009, -.001), (-.027, -.004), (-.021, .015), (0, .023), (.021, .015), (.027, -.004), (.009, -.001)]) * size, 2)
    foot = curve(np.array([(-.008, -.018), (-.007, .008), (.007, .008), (.008, -.018)]) * size, 2)
    for i in range(count):
        r, a = np.sqrt((i + .5) / count) * .056, i * 2.39996
        at = (r * np.sin(a), .014 + .024 * (1 - r / .06), r * np.cos(a))
        turn = (-74 + chance.uniform(-14, 14), i * 47, chance.uniform(-10, 10))
        p.plate(gloss(caps[i % len(caps)], .35), cap, .009, at, turn, edge=.0025)
        p.plate(gloss(stalk, .5), foot, .0096, at, turn, edge=.002)


@piece
def served_small_gray_mushroom(p):
    sliced_mushrooms(p, ('8f8a99', 'a59fae', '7d7888'), 'e3dcd4', 11, 1.4)
    leaves(p, (0, .046, 0), 3, .032)


@piece
def served_button_mushroom_lost(p):
    sliced_mushrooms(p, ('f1dcb8', 'f7ead2', 'e9cd9c'), 'fbf3e6', 9, 1.6)
    leaves(p, (0, .050, 0), 3, .032)


@piece
def served_forest_secret(p):
    chance = np.random.default_rng(3)
    drop(p, gloss('c9822c', .1), .074)
    horn = np.array([(.008, 0), (.010, .022), (.018, .040), (.036, .056), (.041, .060), (.039, .063), (.022, .053), (0, .040)])
    for i in range(7):
        a = i * 2.39996
        r = .042 * (i > 0)
        p.lathe(gloss(('f0a83a', 'e79a2c')[i % 2], .3), horn * (.86 - .05 * (i % 3)), (r * np.sin(a), .012 + .012 * (i == 0), r * np.cos(a)), (chance.uniform(-12, 52), i * 137, chance.uniform(-20, 20)), 18)
    leaves(p, (.004, .050, .024), 4, .032)


@piece
def served_truffle_please_sit_down(p):
    """Shavings, so thin that one can count the cost."""
    chance = np.random.default_rng(5)
    for i in range(15):
        r, a = np.sqrt((i + .5) / 15) * .058, i * 2.39996
        at = (r * np.sin(a), .010 + .030 * (1 - r / .06), r * np.cos(a))
        coin(p, gloss('33262a', .5), gloss('8a6a58', .5), .0195, at, tuple(chance.uniform(-26, 26, 3)), .003)
    lump(p, gloss('4a3a3c', .5), (.024, .021, .022), (0, .056, 0), .09, 7, 6, dark=.45, around=24, rings=14)


# ---- grain

@piece
def served_humble_oats(p):
    """Porridge."""
    p.lathe(gloss('b98a5a', .5), [(0, 0), (.034, 0), (.038, .005), (.066, .032), (.072, .044), (.067, .045)], (0, 0, 0), around=34)
    p.lathe(gloss('efdcb4', .45), [(.067, .040), (.050, .047), (0, .050)], (0, 0, 0), around=30)
    grains(p, None, 46, (.056, .056), (0, .046, 0), (.0058, .0066), 3, .005, [gloss('e9cf9f', .7), gloss('dcb981', .7), gloss('f6e8c8', .7)])


@piece
def served_morning_bread(p):
    outline = curve([(-.044, -.050), (.044, -.050), (.047, .014), (.057, .034), (.036, .054), (0, .051), (-.036, .054), (-.057, .034), (-.047, .014)], 4)
    for x, y, z, turn, lean in ((-.022, .012, -.012, 16, 0), (.026, .030, .012, -20, 8)):
        p.plate(gloss('b9773a', .5), outline, .020, (x, y, z), (-90 + lean, turn, 0), edge=.004)
        p.plate(TOAST, outline * .88, .003, (x, y + .0105, z), (-90 + lean, turn, 0), edge=.001)


@piece
def served_crunchy_flour(p):
    """Flat bread."""
    for i, (x, z, r) in enumerate(((-.008, -.004, .078), (.006, .004, .074), (-.002, .0, .070))):
        lump(p, gloss(('e9c48a', 'f0d09a', 'f3d8a6')[i], .6), (r, .009, r), (x, .010 + .013 * i, z), .03, 6, i, dark=.86, around=34, rings=10)
    chance = np.random.default_rng(8)
    for i in range(13):    # where the pan was hottest
        r, a = np.sqrt((i + .5) / 13) * .056, i * 2.39996
        p.ball(gloss('a8662e', .6), chance.uniform(.004, .009), (r * np.sin(a), .0442 - .006 * (r / .06) ** 2, r * np.cos(a)), .18, 10, 5)


@piece
def served_grain_of_the_ancients(p):
    """Each grain stands for a century."""
    lump(p, gloss('9a6a34', .6), (.068, .034, .068), (0, .010, 0), .03, 6, 2, dark=.7)
    grains(p, None, 120, (.066, .066), (0, .014, 0), (.0052, .0072), 6, .034, [gloss('d9a04a', .5), gloss('b97b34', .5), gloss('e8bb6c', .5)])
    leaves(p, (0, .050, 0), 4, .032)


# ---- pasta

@piece
def served_serious_pasta(p):
    noodles(p, NOODLE, .074, (0, .004, 0), .044, 15, .0052, 2)
    leaves(p, (0, .054, 0), 5, .036)


@piece
def served_short_noodle(p):
    chance = np.random.default_rng(5)
    for i in range(26):
        r, a = np.sqrt(i / 26), i * 2.4
        penne(p, (.066 * r * np.sin(a), .012 + .040 * (1 - r), .060 * r * np.cos(a)), (90 + chance.normal(0, 14), chance.uniform(0, 180), 0), .92)
    leaves(p, (0, .062, 0), 4, .034)


@piece
def served_spiral_of_doubt(p):
    chance = np.random.default_rng(9)
    t = np.linspace(0, 1, 13)
    for i in range(13):
        r, b = np.sqrt(i / 13), i * 2.4
        at, turn = (.052 * r * np.sin(b), .014 + .034 * (1 - r), .052 * r * np.cos(b)), (90 + chance.normal(0, 12), chance.uniform(0, 180), 0)
        for k in range(3):
            a = t * 3.4 * np.pi + k * 2 * np.pi / 3
            sweep(p, gloss(('f4cf78', 'e9a45c', '9cc06c')[i % 3], .4), np.stack([.0115 * np.cos(a), (t - .5) * .062, .0115 * np.sin(a)], 1), .0055, 5, at, turn)


@piece
def served_pasta_by_grandmother(p):
    for i, (x, z) in enumerate(((-.040, -.018), (.040, -.022), (.002, .036))):
        nest(p, (x, .002, z), .040, i + 1, (NOODLE, gloss('f7dc94', .4), gloss('ecc063', .4))[i], 8)
        leaves(p, (x, .036, z), 3, .024, i * 50)


# ---- rice

def rice_dome(p, body, tones, seed=0):
    dome = np.array([(.060, 0), (.066, .010), (.062, .028), (.046, .046), (.022, .055), (0, .057)])
    turned_smooth(p, gloss(body, .5), dome, (0, 0, 0), around=34)
    for i in range(130):
        r, a = np.sqrt((i + .5) / 130) * .065, i * 2.39996
        y = np.interp(r, dome[:0:-1, 0], dome[:0:-1, 1])
        grains(p, gloss(tones[i % len(tones)], .5), 1, (0, 0), (r * np.sin(a), y, r * np.cos(a)), (.0042, .0085), i + seed)


@piece
def served_cloud_rice(p):
    rice_dome(p, 'efe6d2', ('f9f3e8', 'f4ecdc'))
    leaves(p, (0, .058, 0), 4, .034)


@piece
def served_rice_slightly_bent(p):
    rice_dome(p, 'a87242', ('d2a26b', 'bd8a54'), 200)
    leaves(p, (0, .058, 0), 4, .034)


@piece
def served_night_rice(p):
    rice_dome(p, '32263f', ('54406a', '43335a'), 400)
    moon = curve([(.004, .026), (-.020, .016), (-.024, -.006), (-.010, -.024), (.012, -.024), (-.004, -.010), (-.006, .010)], 4)
    p.plate(gloss('f8e7a8', .4), moon, .006, (.008, .064, .012), (-40, 14, 0), edge=.002)


@piece
def served_rice_counted_by_hand(p):
    """Rolled into balls of exactly ninety."""
    for i, (x, y, z) in enumerate(((-.038, .024, .020), (.038, .024, .020), (0, .024, -.036), (0, .062, .002))):
        p.ball(gloss('efe6d2', .5), .0260, (x, y, z), 1, 20, 12)
        for k in range(44):
            up = 1 - 1.7 * (k + .5) / 44
            side, a = np.sqrt(1 - up * up), k * 2.39996
            grains(p, gloss(('f9f3e8', 'f4ecdc')[k % 2], .5), 1, (0, 0), (x + .0262 * side * np.sin(a), y + .0262 * up, z + .0262 * side * np.cos(a)), (.0036, .0068), k + 50 * i)
        p.box(gloss('2f4a3a', .5), (.026, .034, .014), (x, y - .008, z + .0215), .003, (14, 0, 0))


# ---- milk

@piece
def served_milk_of_today(p):
    """A cream that trembles."""
    turned_smooth(p, gloss('fbf4e4', .2), [(.056, 0), (.058, .006), (.046, .044), (.038, .052), (0, .053)], (0, 0, 0), around=34)
    p.lathe(gloss('c9782a', .08), [(.041, .0515), (.030, .0550), (0, .0555)], (0, 0, 0), around=30)
    for turn, long in ((14, .030), (80, .020), (150, .034), (230, .022), (300, .030)):
        x, z = np.sin(np.radians(turn)), np.cos(np.radians(turn))
        sweep(p, gloss('c9782a', .08), [(.034 * x, .054, .034 * z), (.043 * x, .050, .043 * z), ((.046 + long * .25) * x, .048 - long, (.046 + long * .25) * z)], (.006, .006, .0072), 8, flat=.7)
    drop(p, gloss('d98a3a', .08), .076)


@piece
def served_old_friend_cheese(p):
    """Cheese that has been in the oven, in its crust."""
    p.lathe(gloss('f6e3b4', .5), [(0, 0), (.066, 0), (.072, .008), (.072, .032), (.064, .040), (.050, .041)], (0, 0, 0), around=36)
    a = np.linspace(0, 2 * np.pi, 61)[:-1]
    p.plate(CHEESE, np.stack([np.cos(a), np.sin(a)], 1) * (.054 + .006 * np.sin(4 * a) + .003 * np.sin(7 * a))[:, None], .006, (0, .041, 0), FLAT, edge=.0025)
    for turn, long in ((10, .030), (48, .020), (300, .026)):     # it runs
        x, z = np.sin(np.radians(turn)), np.cos(np.radians(turn))
        sweep(p, CHEESE, [(.048 * x, .042, .048 * z), (.067 * x, .040, .067 * z), (.0745 * x, .030, .0745 * z), (.0755 * x, .038 - long, .0755 * z)], (.009, .009, .0075, .0095), 8, flat=.6)
    bits(p, [gloss('c9782a', .4), gloss('e0a050', .5)], 16, .044, (0, .045, 0), .0034, 0, 3)
    leaves(p, (0, .046, 0), 3, .032)


@piece
def served_butter_with_manners(p):
    """Melting, but slowly."""
    drop(p, gloss('f7cf52', .06), .078)
    for i, (x, y, z, turn) in enumerate(((-.022, .018, .004, 18), (.026, .018, .008, -24), (.002, .044, .002, 8))):
        p.box(BUTTER, (.050, .026, .046), (x, y, z), .007, (0, turn, 0))
    for side in (-1, 1):   # it has dressed for dinner
        p.plate(gloss(CORAL, .6), [(0, -.004), (side * .018, -.011), (side * .018, .011), (0, .004)], .006, (.005, .044, .0275), (0, 8, 0), edge=.002)
    p.ball(gloss(CORAL, .6), .0055, (.005, .044, .030), 1, 8, 6)


@piece
def served_cheese_older_than_you(p):
    chance = np.random.default_rng(4)
    for x, z, turn in ((-.034, -.014, 24), (.036, -.018, -32), (.002, .036, 4)):
        wedge = [(-.036, -.022), (.040, 0), (-.036, .022)]
        p.plate(gloss('f3e6c2', .45), wedge, .034, (x, .018, z), (-90, turn, 0), edge=.003, smooth=False)
        p.plate(gloss('8a7a66', .8), [(-.042, -.023), (-.032, -.021), (-.032, .021), (-.042, .023)], .035, (x, .018, z), (-90, turn, 0), edge=.001)
        a = np.radians(turn)
        for _ in range(13):
            u = chance.uniform(-.026, .018)
            v = chance.uniform(-1, 1) * .017 * (1 - (u + .036) / .080)
            p.ball(gloss('6c8fa8', .5), chance.uniform(.0025, .0050), (x + u * np.cos(a) - v * np.sin(a), .0352, z - u * np.sin(a) - v * np.cos(a)), .35, 9, 5)
    leaves(p, (.002, .038, .004), 3, .030)


# ---- eggs

def fried_egg(p, yolks, white=1.):
    line = curve([(-.074, .006), (-.050, .052), (0, .044), (.044, .058), (.074, .004), (.046, -.048), (.002, -.040), (-.048, -.056)], 5) * white
    p.plate(gloss('d9a85c', .4), line * 1.03, .004, (0, .002, 0), (-90, 10, 0), edge=.0015)
    p.plate(gloss('f7f1e8', .25), line, .008, (0, .006, 0), (-90, 10, 0), edge=.003)
    for x, z in yolks:
        p.ball(gloss('f9a92a', .1), .021, (x, .010, z), .66, 20, 10)
    bits(p, [PEPPER, HERB], 18, .056, (0, .011, 0), .0019, 0, 2, 'ball')


@piece
def served_everyday_egg(p):
    fried_egg(p, [(.002, .002)])


@piece
def served_brown_egg(p):
    """Boiled, in halves."""
    for i, (x, z, turn) in enumerate(((-.040, -.026, 30), (.036, -.030, 100), (-.030, .030, 160), (.040, .026, -30))):
        half_egg(p, (x, .014, z), (0, turn, 0), 1.15)
        p.ball(gloss('f7f1e8', .25), .025, (x, .012, z), .42, 16, 8)
    bits(p, [HERB], 14, .056, (0, .024, 0), .0022, 0, 4)
    leaves(p, (0, .018, .002), 4, .030)


@piece
def served_double_yolk(p):
    fried_egg(p, [(-.024, -.004), (.026, .008)], 1.06)


@piece
def served_egg_on_a_cushion(p):
    """A golden one. The cushion is toast."""
    p.box(gloss('b9773a', .5), (.104, .020, .104), (0, .011, 0), .009, (0, 18, 0))
    p.box(TOAST, (.092, .006, .092), (0, .020, 0), .002, (0, 18, 0))
    turned_smooth(p, gloss('f3c552', .12), [(0, 0), (.016, .002), (.034, .018), (.040, .040), (.034, .066), (.018, .086), (0, .092)], (0, .020, 0), size=.9)
    p.ring(gloss(CORAL, .2), .0352, .0022, (0, .054, 0), around=28, sides=5)


# ---- spices

@piece
def served_bold_garlic(p):
    """Cloves, roasted until they are sweet."""
    for i in range(9):
        r, a = np.sqrt((i + .5) / 9) * .052, i * 2.39996
        t = np.linspace(0, 1, 9)
        line = np.stack([.010 * np.sin(t * np.pi), (t - .5) * .058, 0 * t], 1)
        sweep(p, gloss(('f3dfb0', 'eccf94', 'f6e7c4')[i % 3], .2), line, np.interp(t, (0, .15, .4, .8, 1), (.006, .015, .017, .007, .002)), 12, (r * np.sin(a), .015 + .014 * (r < .02), r * np.cos(a)), (-90, i * 80, 0))
        p.ball(gloss('c07f36', .3), .0055, (r * np.sin(a), .0305 + .014 * (r < .02), r * np.cos(a)), .3, 9, 5)
    leaves(p, (.010, .036, .006), 3, .030)


def small_bowl(p, look, sauce):
    turned_smooth(p, gloss(look, .25), [(0, 0), (.030, .001), (.046, .014), (.052, .036), (.048, .037)], (0, 0, 0), around=32)
    p.lathe(gloss(sauce, .12), [(.047, .031), (.040, .033), (0, .034)], (0, 0, 0), around=32)


@piece
def served_loud_pepper(p):
    small_bowl(p, 'f4f1ec', '6a5248')
    bits(p, [gloss('2f2630', .4), gloss('5b4038', .5), gloss('a8433a', .4)], 46, .040, (0, .034, 0), .0052, .014, 2, 'ball')


@piece
def served_ginger_late(p):
    chance = np.random.default_rng(2)
    for i in range(11):
        r, a = np.sqrt((i + .5) / 11) * .050, i * 2.39996
        coin(p, gloss('c79a5c', .6), gloss('f8e6a6', .35), .0200 + .003 * np.sin(i * 2), (r * np.sin(a), .008 + .022 * (1 - r / .052), r * np.cos(a)), tuple(chance.uniform(-20, 20, 3)), .005)
    leaves(p, (0, .038, 0), 3, .030)


@piece
def served_saffron_one_thread(p):
    small_bowl(p, '56527e', 'f7b52a')
    t = np.linspace(0, 1, 16)
    sweep(p, gloss('c8281c', .3), np.stack([.026 * (2 * t - 1), .0355 + 0 * t, .009 * np.sin(t * 8)], 1), .0018 + .0018 * t ** 3, 7)
