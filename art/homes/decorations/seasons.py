"""What is on sale for a few days of the year."""
from kit import *

from .figures import animal, manikin
from .kinds import on_floor, on_shelf, on_wall


@on_floor
def ghost(p):
    p.lathe(Look(SNOW, .95, glow=.25), [(.24, .04), (.19, .3), (.18, .6), (.12, .74), (0, .79)], (0, 0, 0), around=12)
    for x, z, _ in around(8, .19):
        blob(p, Look(SNOW, .95, glow=.25), .06, (x, .06, z))
    eyes(p, (0, .6, .165), .06, .028)
    block(p, WOOD, (.025, .11, .02), (0, .77, 0), (0, 0, 12))   # its clothespin


@on_floor
def snowman(p):
    for r, y in ((.22, .2), (.165, .5), (.12, .74)):
        p.ball(plain(SNOW), r, (0, y, 0), around=12, rings=7)
    p.ring(cloth(RED), .11, .035, (0, .64, 0), around=10, sides=4)
    p.rod(ORANGE, (0, .74, .11), (0, .73, .22), .022, .003, 5)
    eyes(p, (0, .78, .105), .04, .014)
    drum(p, INK, .1, .12, (0, .84, 0), .08, 10)
    for side in (-1, 1):
        blob(p, cloth(PINK), .07, (side * .09, .04, .19), .6, 1.4)   # slippers


@on_shelf
def rabbit_office(p):
    rabbit = made(animal, cloth(SNOW), .01, PINK)
    for side in (-1, 1):
        rabbit.ball(cloth(SNOW), .022, (side * .028, .32, 0), 3.4, 6, 4)
    stamp(p, rabbit, (0, 0, -.05), scale=.85)
    block(p, PALE, (.26, .09, .1), (0, 0, .08))
    for i in range(3):
        blob(p, BRIGHTS[i + 1], .02, (-.09 + .04 * i, .115, .08), 1.3)
    block(p, INK, (.07, .055, .008), (.08, .09, .1))


@on_wall
def paper_dragon(p):
    for i in range(9):
        blob(p, light((RED, SUN)[i % 2], .3), .075 - .004 * i, (.34 - .095 * i, .09 * np.sin(i * 1.1), .08))
    p.box(light(RED, .3), (.2, .14, .13), (.46, .04, .08), .04)
    blob(p, SNOW, .03, (.46, .08, .14))
    blob(p, INK, .014, (.467, .08, .165))
    for x in (.38, .43):
        p.rod(GOLD, (x, .1, .08), (x - .06, .22, .08), .018, .003, 4)


@on_floor
def flamingo(p):
    pink = gloss('f58fb0', .5)
    drum(p, SAND, .17, .03, (0, 0, 0))
    p.rod(ORANGE, (0, 0, 0), (0, .5, 0), .01, around=4)
    pipe(p, ORANGE, [(0, .5, .03), (.12, .36, .03), (0, .3, .03)], .01, 4)
    blob(p, pink, .1, (0, .57, 0), 1, 1.7, (0, 90, 0))
    pipe(p, pink, [(.12, .6, 0), (.19, .7, 0), (.12, .82, 0), (.15, .92, 0)], .024)
    blob(p, pink, .05, (.17, .93, 0))
    p.rod(INK, (.2, .93, 0), (.27, .87, 0), .022, .004, 5)
    p.box(INK, (.05, .028, .105), (.185, .945, 0), 0)


@on_floor
def scarecrow(p):
    stamp(p, made(manikin, cloth(SKY), cloth(SAND), ((-.055, .19, -.02), (.05, .13, .04)), base=cloth('d9b25f')), scale=3.8)
    p.lathe(Look('e0b860'), [(0, .87), (.25, .86), (.13, .91), (.08, 1.04), (0, 1.05)], (0, 0, 0), around=10)
    drum(p, gloss(ORANGE), .035, .11, (.19, .52, .16), around=6)
    p.box(cloth(RED), (.07, .07, .01), (-.04, .42, .11), 0, (0, 0, 14))


@on_shelf
def frog(p):
    green = gloss('6fbf5a', .4)
    for i, tone in enumerate((CORAL, SKY)):
        block(p, tone, (.2, .035, .16), (0, .035 * i, 0), (0, 12 * i, 0))
    blob(p, green, .07, (0, .125, 0), .85)
    for side in (-1, 1):
        blob(p, green, .032, (side * .065, .09, .01), .7, 1.4)
        blob(p, SNOW, .024, (side * .032, .185, .03))
    eyes(p, (0, .188, .05), .032, .011)
    p.strokes(INK, [[(-.03, .008), (0, 0), (.03, .008)]], (0, .13, .07), .005)
