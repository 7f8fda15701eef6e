"""What people take in their hands. The hand is at the origin, what one holds stands along +y."""
import numpy as np
from catalogue import piece
from forms import Look, disc, rectangle
from looks import CHINA, CORAL, INK, LEAF, METAL, PINK, SKY, SUN, TEAL, VIOLET, WHITE, cloth, gloss, light


@piece
def prop_glass(p):
    """Fizz, with a straw."""
    p.lathe(gloss('ffd07a', .15), [(.026, -.045), (.033, .065)], (0, 0, 0), around=12)
    p.sheet(gloss('ffe9b8', .2), disc(.032, around=12), (0, .060, 0), (-90, 0, 0))
    p.rod(Look(CORAL, .5), (.008, -.03, 0), (.022, .125, 0), .0042, around=5)


@piece
def prop_microphone(p):
    p.rod(INK, (0, -.06, 0), (0, .075, 0), .014, .018, around=8)
    p.ball(METAL, .029, (0, .098, 0), 1.1, 10, 6)
    p.ring(gloss(SUN), .022, .004, (0, .078, 0), (90, 0, 0), around=12, sides=4)


@piece
def prop_gamepad(p):
    p.box(Look(TEAL, .45), (.15, .028, .075), (0, 0, 0), .012)
    for x in (-1, 1):
        p.rod(Look(TEAL, .45), (x * .058, 0, .01), (x * .072, -.012, .062), .022, .017, around=8)
    for x, tone in ((-.045, INK), (.045, INK)):
        p.ball(tone, .010, (x, .017, .014), .7, 8, 4)
    for x, z, tone in ((.052, -.02, CORAL), (.036, -.008, SUN), (.066, -.008, SKY)):
        p.ball(gloss(tone), .006, (x, .015, z), .6, 6, 3)


@piece
def prop_notebook(p):
    p.box(Look(VIOLET, .7), (.12, .014, .16), (0, 0, 0), .003)
    p.box(Look('fbeed4', .9), (.112, .010, .150), (.005, 0, .002), 0)
    p.sheet(Look(SUN, .8), rectangle(.05, .03), (0, .0075, -.02), (-90, 0, 0))


@piece
def prop_book(p):
    """Lies open at the page with the picture."""
    for side in (-1, 1):
        tilt = (0, 0, side * 12)
        p.box(Look(CORAL, .7), (.135, .008, .19), (side * .066, .014, 0), 0, tilt)
        p.box(Look('fbeed4', .9, even=True), (.122, .014, .174), (side * .060, .024, 0), 0, tilt, without='bottom')
        on_page = lambda look, outline: p.sheet(look, outline, (side * .0585, .0318, 0), (-90, 0, side * 12))
        for line in range(5 if side < 0 else 2):
            on_page(Look('8d84a3', .9), rectangle(.085, .007, 0, .056 - .028 * line))
    on_page(Look(TEAL, .9), rectangle(.085, .065, 0, -.03))


@piece
def prop_screwdriver(p):
    p.rod(gloss(SUN), (0, -.045, 0), (0, .045, 0), .017, .014, around=6, caps='ab')
    p.rod(METAL, (0, .045, 0), (0, .17, 0), .005, around=4)


@piece
def prop_pen(p):
    p.rod(Look(CORAL, .4), (0, -.05, 0), (0, .07, 0), .0048, around=6)
    p.rod(INK, (0, -.066, 0), (0, -.05, 0), .001, .0046, around=6)


@piece
def prop_flowers(p):
    p.rod(Look('fbeed4', .9), (0, -.10, 0), (0, .06, 0), .012, .055, around=10)
    for i, tone in enumerate((CORAL, SUN, PINK, VIOLET, CORAL)):
        a = i * 2 * np.pi / 5
        p.ball(Look(tone, .8), .026, (.034 * np.cos(a), .085 + .012 * (i % 2), .034 * np.sin(a)), .8, 8, 5)
    p.ball(Look(SUN, .8), .026, (0, .105, 0), .8, 8, 5)


@piece
def prop_purse(p):
    p.box(cloth(CORAL, 1), (.17, .11, .055), (0, -.13, 0), .018)
    p.ring(cloth(CORAL, 1), .060, .006, (0, -.075, 0), around=16, sides=5)
    p.ball(gloss(SUN), .009, (0, -.105, .030), around=6, rings=3)


@piece
def prop_plate(p):
    p.lathe(CHINA, [(0, 0), (.045, 0), (.098, .017), (.098, .017), (.055, .006), (0, .006)], (0, 0, 0), around=14)
    p.ring(gloss(TEAL), .088, .0022, (0, .0155, 0), around=20, sides=4)


@piece
def prop_dishcloth(p):
    """Bunched up in a hand."""
    p.ball(cloth('f7f1e8'), .040, (0, -.010, 0), .55, 10, 5)
    p.box(cloth(CORAL), (.075, .010, .050), (.012, -.034, .004), .004, (12, 20, 18))
    p.box(cloth('f7f1e8'), (.080, .008, .070), (-.010, -.040, -.006), .003, (-10, -15, -22))


@piece
def prop_spoon(p):
    """It goes on where the fingers point."""
    p.rod(gloss(SUN, .2), (0, .055, 0), (0, -.085, 0), .0075, .0060, around=6, caps='ab')
    p.ball(gloss(SUN, .2), .024, (0, -.108, 0), 1.35, 10, 6, deep=.4)


@piece
def prop_fork(p):
    """It goes on where the fingers point."""
    steel = gloss('c9cede', .2)
    p.rod(steel, (0, .050, 0), (0, -.060, 0), .0055, .0045, around=6, caps='ab')
    p.box(steel, (.030, .012, .005), (0, -.064, 0), 0)
    for x in (-.012, 0, .012):
        p.rod(steel, (x, -.068, 0), (x, -.100, 0), .0032, .0020, around=5, caps='b')


@piece
def prop_sandwich(p):
    for y in (0, .026):
        p.box(Look('eab676', .85), (.09, .016, .075), (0, y, 0), .006)
    p.box(Look(LEAF, .8), (.098, .005, .083), (0, .011, 0), 0)
    p.box(Look(CORAL, .7), (.086, .007, .072), (0, .017, 0), 0)


@piece
def prop_sponge(p):
    p.box(Look(SUN, .95), (.10, .030, .065), (0, 0, 0), .008)
    p.box(Look(LEAF, .95), (.10, .010, .065), (0, -.019, 0), .003)


@piece
def prop_alert(p):
    """Turns above somebody who has something to say."""
    p.rod(light(SUN, .8), (0, .08, 0), (0, .26, 0), .026, .042, around=10, caps='ab')
    p.ball(light(SUN, .8), .032, (0, .025, 0), around=10, rings=6)


@piece
def speech_sign(p):
    """Over the head of somebody who has something to say; its tip points at them."""
    corners = [(.17 * x + .06 * np.cos(a), .27 + .13 * y + .06 * np.sin(a)) for x, y, start in ((1, -1, -90), (1, 1, 0), (-1, 1, 90), (-1, -1, 180)) for a in np.radians(np.arange(start, start + 91, 30))]
    p.plate(light(SUN, .8), [*corners, (-.08, .08), (0, 0), (.08, .08)], .03, (0, 0, 0), edge=.008)
    p.sheet(INK, [(-.026, .235), (.026, .235), (.04, .4), (-.04, .4)], (0, 0, .017))
    p.sheet(INK, disc(.032, 0, .175, 10), (0, 0, .017))


@piece
def light_switch(p):
    """For a wall, beside a door. The `rocker` tips."""
    p.box(Look(CORAL, .4), (.088, .088, .010), (0, 0, .005), .004, without='back')
    rocker = p.part('rocker', (0, 0, .011))
    rocker.box(gloss('ffffff', .35), (.050, .058, .010), (0, 0, .002), .003, without='back')
    rocker.box(gloss(SUN), (.016, .005, .002), (0, .019, .0075), 0, without='back')


@piece
def prop_ring(p):
    """In its open box, on a palm that looks up: the palm of a right hand is +x."""
    p.box(cloth(CORAL, 1), (.030, .060, .060), (.030, 0, 0), .008)
    p.box(cloth(CORAL, 1), (.060, .060, .014), (.070, 0, -.034), .006)
    p.ring(gloss(SUN), .017, .0045, (.060, 0, 0), around=12, sides=5)
    p.ball(light('ffffff', .6), .011, (.083, 0, 0), around=6, rings=4)


@piece
def prop_bow(p):
    bend = [(0, .36 * s, .10 * (1 - s * s) - .10) for s in np.linspace(-1, 1, 9)]
    for a, b in zip(bend, bend[1:]):
        p.rod(Look('a8623f', .5), a, b, .011, around=6)
    p.rod(Look(CORAL, .8), (0, -.05, 0), (0, .05, 0), .016, around=6)
    p.rod(WHITE, bend[0], bend[-1], .003, around=4)
