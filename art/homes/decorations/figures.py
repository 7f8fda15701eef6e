"""Figures, statues and animals."""
from kit import *

from .kinds import on_floor, on_shelf

MARBLE = Look('e8e4ee', .35)


def manikin(p, suit, skin=SKIN, arms=((-.06, .09, .01), (.06, .09, .01)), feet=((-.02, 0, 0), (.02, 0, 0)), base=INK):
    """Some 24 cm high. Its head is at .2."""
    if base:
        drum(p, base, .07, .02, (0, 0, 0), around=10)
    for side, hand, foot in zip((-1, 1), arms, feet):
        p.rod(suit, (side * .018, .09, 0), np.add(foot, (0, .02, 0)), .016, around=5)
        p.rod(suit, (side * .03, .145, 0), hand, .012, around=5, caps='')
        blob(p, skin, .014, hand)
    blob(p, suit, .037, (0, .12, 0), 1.25, .8)
    blob(p, skin, .045, (0, .2, 0))
    eyes(p, (0, .205, .041), .016, .006)


def cape(p, look):
    p.plate(look, [(-.03, .16), (.03, .16), (.07, .04), (-.07, .04)], .006, (0, 0, -.055), (10, 0, 0), smooth=False)


def animal(p, fur, ears=.025, snout=None):
    """It sits."""
    blob(p, fur, .075, (0, .08, 0), 1.1)
    blob(p, fur, .062, (0, .2, .005))
    blob(p, snout or fur, .028, (0, .187, .052), .8)
    eyes(p, (0, .215, .058), .024)
    for side in (-1, 1):
        blob(p, fur, ears, (side * .052, .245, 0), deep=.5)
        blob(p, fur, .028, (side * .05, .028, .07), deep=1.4)


@on_shelf
def runner_figure(p):
    manikin(p, ORANGE, arms=((-.06, .17, .04), (.06, .1, -.05)), feet=((-.02, .04, -.06), (.02, 0, .04)))
    block(p, DARK_WOOD, (.015, .04, .055), (.065, .055, -.05))
    blob(p, '7a4a2f', .046, (0, .215, -.01), .8)


@on_shelf
def green_figure(p):
    manikin(p, CHROME, LIME, ((-.06, .09, .01), (.07, .2, .01)))
    for side in (-1, 1):
        p.rod(LIME, (side * .015, .235, 0), (side * .04, .29, 0), .004, around=4)
        blob(p, PINK, .012, (side * .04, .29, 0))


@on_shelf
def wizard_figure(p):
    manikin(p, PLUM)
    p.lathe(PLUM, [(.06, .02), (.03, .15)], (0, 0, 0), around=8)
    p.lathe(NAVY, [(0, .225), (.07, .225), (.04, .24), (0, .33)], (0, 0, 0), around=8)
    p.rod(SNOW, (0, .19, .035), (0, .11, .05), .026, .004, 5)
    p.rod(WOOD, (.065, .02, .015), (.065, .25, .015), .005, around=4)
    blob(p, light(SUN), .015, (.065, .26, .015))


@on_shelf
def polite_figure(p):
    manikin(p, INK, 'd9dce8', ((-.06, .09, .01), (.06, .24, .01)))
    drum(p, INK, .04, .006, (.045, .255, 0), around=8)
    drum(p, INK, .025, .05, (.045, .255, 0), around=8)
    p.box(RED, (.035, .014, .01), (0, .155, .03), 0)


@on_shelf
def hero_figure(p):
    manikin(p, SKY, arms=((-.05, .1, .02), (.05, .25, .02)))
    cape(p, RED)
    block(p, 'd0a06a', (.095, .095, .095), (0, .16, 0))   # a paper bag: nobody knows who it is
    eyes(p, (0, .215, .048), .02)


@on_shelf
def knight_figure(p):
    manikin(p, METAL, CHROME, ((-.06, .11, .03), (.035, .16, .055)))
    p.box(INK, (.055, .014, .02), (0, .205, .038), 0)
    blob(p, RED, .02, (0, .26, -.01), 1.3, 1.6)
    p.plate(SAND, [(-.03, 0), (.03, 0), (0, .045)], .016, (.035, .16, .07), smooth=False)
    p.plate(TEAL, [(-.03, .03), (.03, .03), (.03, -.01), (0, -.045), (-.03, -.01)], .008, (-.06, .1, .05), smooth=False)


@on_shelf
def hedge_figure(p):
    drum(p, 'c9744f', .06, .08, (0, 0, 0), .075, 8)
    p.box(plain(GREENS[0]), (.2, .19, .14), (0, .18, 0), .045)
    for side in (-1, 1):
        blob(p, SNOW, .02, (side * .04, .19, .068))
        p.box(INK, (.055, .012, .01), (side * .04, .218, .08), 0, (0, 0, side * 24))
    eyes(p, (0, .187, .086), .038)


@on_shelf
def cymbal_monkey(p):
    animal(p, cloth('8a5a3a'), snout=SKIN)
    drum(p, RED, .028, .04, (0, .255, 0), .022, 8)
    for side in (-1, 1):
        p.lathe(GOLD, [(0, 0), (.05, 0), (0, .018)], (side * .025, .12, .1), (0, 0, -side * 90), 10)


@on_shelf
def bear(p):
    animal(p, cloth('c98f55'), .028, CREAM)
    drum(p, NAVY, .045, .035, (0, .25, 0), .058, 8)
    p.box(INK, (.07, .006, .04), (0, .253, .05), 0)
    p.sheet(GOLD, star(.022), (.025, .11, .072))


@on_shelf
def piggy_bank(p):
    china = gloss(PINK)
    blob(p, china, .095, (0, .115, 0), .88, 1.15)
    drum(p, gloss('ec8aa6'), .034, .03, (0, .11, .1), around=8, turn=(90, 0, 0))
    legs(p, china, .09, .11, .06, .022)
    eyes(p, (0, .155, .088), .035)
    for side in (-1, 1):
        p.rod(china, (side * .045, .17, .05), (side * .065, .225, .06), .025, .002, 5)
    drum(p, GOLD, .028, .006, (0, .21, -.01), around=8, turn=(0, 0, 90))


@on_shelf
def octopus(p):
    skin = gloss('d977b0', .5)
    blob(p, skin, .075, (0, .14, 0), 1.15)
    eyes(p, (0, .135, .07), .028, .01)
    for i, (x, z, _) in enumerate(around(8, 1)):
        pipe(p, skin, [(x * .04, .08, z * .04), (x * .09, .016, z * .09), (x * .125, .06, z * .125)], .015, 4)
        block(p, (SUN, SKY, SNOW, TEAL)[i % 4], (.024, .035, .024), (x * .125, .06, z * .125))
    p.lathe(SUN, [(.07, .2), (.05, .205), (.04, .24), (0, .25)], (0, 0, 0), around=8)


@on_shelf
def nesting_dolls(p):
    x = -.14
    for i in range(5):
        size = 1 - .16 * i
        p.lathe(gloss(RED), np.array([(.03, 0), (.05, .05), (.034, .11), (.036, .145), (0, .18)]) * size, (x, 0, 0), around=8, stripes=(RED, SUN, BRIGHTS[i + 1], RED))
        blob(p, SKIN, .024 * size, (x, .135 * size, .018 * size))
        x += .095 * size


def statue(p, figure, scale, look=MARBLE, wide=.5, high=.45):
    block(p, look.dark(.82), (wide, .07, .5), (0, 0, 0), edge=.01)
    block(p, look.dark(.92), (wide - .08, high - .07, .42), (0, .07, 0), edge=.01)
    p.sheet(GOLD, rectangle(.2, .08), (0, high * .58, .212))
    stamp(p, figure, (0, high - .02 * scale, 0), scale=scale)


@on_floor
def thinking_statue(p):
    bronze = Look('6fa596', .35)
    statue(p, made(manikin, bronze, bronze, ((-.03, .09, .05), (.015, .16, .045)), base=None), 4)
    for r, y in ((.025, 1.38), (.04, 1.47)):
        blob(p, SNOW, r, (y - 1.25, y, 0))
    p.lathe(SNOW, [(0, 0), (.06, .01), (.11, .09), (0, .08)], (.2, 1.55, 0), around=10, stripes=(SNOW, SNOW, ORANGE))


@on_floor
def finished_statue(p):
    statue(p, made(manikin, MARBLE, MARBLE, ((-.02, .11, .04), (.055, .23, .02)), base=None), 4.4)
    p.lathe(MARBLE, [(.22, .55), (.12, .9)], (0, 0, 0), around=10)
    blob(p, MARBLE, .1, (0, 1.45, -.08))
    p.lathe(GOLD, [(0, .1), (.07, .09), (.12, 0), (0, .08)][::-1], (.25, 1.42, .09), around=10)


@on_floor
def hallway_statue(p):
    hero = made(manikin, GOLD, GOLD, ((-.05, .1, .02), (.045, .26, .01)), base=None)
    cape(hero, gloss(RED))
    drum(hero, light('fff0c0'), .016, .03, (.045, .27, .01), around=6)
    statue(p, hero, 4.6, Look('5b5680', .3))


@on_floor
def horse_statue(p):
    horse = Piece('')
    blob(horse, MARBLE, .06, (0, .17, 0), deep=1.9)
    legs(horse, MARBLE, .06, .15, .15, .016)
    horse.rod(MARBLE, (0, .18, .07), (0, .29, .11), .038, .026, 6)
    horse.rod(MARBLE, (0, .3, .095), (0, .26, .18), .032, .02, 6, 'ab')
    horse.rod(METAL, (0, .2, -.1), (0, .08, -.15), .012, .022, 5)
    horse.rod(RED, (0, .23, .13), (0, .13, .125), .006, .018, 4)
    drum(horse, INK, .026, .03, (0, .325, .1), around=8)
    block(horse, DARK_WOOD, (.02, .05, .07), (-.068, .13, 0))
    standing = Piece('')
    stamp(standing, horse, (0, .02, 0), 90)
    statue(p, standing, 3.1, wide=.9, high=.35)
