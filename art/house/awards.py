"""Gull's awards for subscribers: heavy, proud, slightly cross-eyed."""
from catalogue import piece
from forms import Look, rectangle
from looks import CORAL, DARK_WOOD, INK, gloss


def gull(p, metal, steps):
    """On a foot with as many steps as the award is high."""
    for step in range(steps):
        p.box(DARK_WOOD if steps < 3 else INK, (.20 - .03 * step, .034, .17 - .03 * step), (0, .017 + .034 * step, 0), .005, without='bottom')
    p.sheet(metal, rectangle(.09, .018), (0, .017, .0858))
    y = .034 * steps
    for side in (-1, 1):
        p.rod(metal, (side * .024, y, .005), (side * .024, y + .075, 0), .007, around=6)
        p.ball(metal, .019, (side * .024, y + .004, .016), .3, 8, 3, deep=1.3)
        p.ball(metal.dark(.88), .056, (side * .062, y + .142, -.020), .36, 10, 5, turn=(14, 0, side * 62), deep=1.45)
        p.ball(Look('fffaf2', .3), .0135, (side * .017, y + .238, .068), around=8, rings=5)
        p.ball(INK, .0062, (side * .0125, y + .238 + side * .002, .0785), around=6, rings=4)
    p.ball(metal, .066, (0, y + .130, 0), .98, 14, 8, turn=(-18, 0, 0), deep=1.25)
    p.rod(metal, (0, y + .128, -.055), (0, y + .178, -.125), .034, .007, around=8)
    p.ball(metal, .044, (0, y + .222, .034), 1.05, 12, 7)
    p.rod(gloss(CORAL), (0, y + .214, .070), (0, y + .202, .125), .015, .003, around=8)


@piece
def silver_gull(p):
    gull(p, gloss('d5d9e6', .15), 1)


@piece
def gold_gull(p):
    gull(p, gloss('f2b93b', .15), 2)


@piece
def diamond_gull(p):
    gull(p, Look('a8e4f2', .08, glow=.18), 3)
