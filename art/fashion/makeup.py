"""What make-up paints on a face:  python3 art/fashion/makeup.py  (needs rsvg-convert)

100 x 100, as one sees the face: the eyes around (23, 46) and (77, 46), 13 wide and 17 high to each side, the brows at 18,
the cheeks at (14, 70) and (86, 70), the mouth from (36, 76) to (64, 76). A circle of 50 around the middle is on the skin."""
import sys
from pathlib import Path

ART = Path(__file__).resolve().parents[1]
sys.path.append(str(ART / 'common'))
from pen import *

FACES = ART.parent / 'assets/people/makeup'
GOLD, NIGHT, BERRY, ROSE, GREEN, ORANGE = '#f2b632', '#2b2f66', '#b3264b', '#f26d8f', '#3f9b52', '#f08a34'
STAR = 'M0 -10 L2.6 -3.4 9.5 -3.1 4.1 1.2 5.9 8.1 0 4.2 -5.9 8.1 -4.1 1.2 -9.5 -3.1 -2.6 -3.4Z'


def both(drawing):
    """The same on the other side."""
    return drawing + f'<g transform="translate(100 0) scale(-1 1)">{drawing}</g>'


def soft(drawing, much=2):
    return f'<g filter="url(#soft{much})">{drawing}</g>'


def mark(colour, path, x, y, size=1, turn=0):
    return f'<path transform="translate({x} {y}) rotate({turn}) scale({size})" d="{path}" fill="{colour}"/>'


def star(colour, x, y, size=.3, turn=0):
    return mark(colour, STAR, x, y, size, turn)


def blush(colour=ROSE, alpha=.6, x=15, y=69, wide=13, high=9):
    return both(soft(faint(disc(colour, x, y, wide, high), alpha), 4))


def shadow(colour, alpha=.8, reach=7):
    """On the lid and above it; the eye itself stays free."""
    path = f'M{7 - reach / 2} 50 Q{8 - reach / 2} {28 - reach} 24 {28 - reach} Q40 {30 - reach} 39 46 L36 46 Q35 29 23 29 Q10 29 9.5 47Z'
    return both(soft(faint(f'<path d="{path}" fill="{colour}"/>', alpha), 1))


def liner(colour=INK, thick=2.4, wing=5):
    """Along the upper lid, out to a wing."""
    return both(line(colour, f'M36 41 Q33 28.5 23 28.5 Q11 28.5 8.5 42 L{8.5 - wing} {42 - wing * 1.1}', thick))


def lashes(colour=INK):
    return both(''.join(line(colour, path, 1.5) for path in ('M9 40 L3 35', 'M11 34 L6 27', 'M16 30 L13 22', 'M23 28 L23 20')))


def lips(colour, alpha=.9, shine=False):
    shape_ = 'M35 75.5 Q41 74 45 74.5 Q48 74.6 50 76.4 Q52 74.6 55 74.5 Q59 74 65 75.5 Q60 90.5 50 90.5 Q40 90.5 35 75.5Z'
    return faint(f'<path d="{shape_}" fill="{colour}"/>', alpha) + (faint(line(WHITE, 'M45 87 Q50 88.6 54 87', 1.6), .8) if shine else '')


ACROSS_NOSE = ((36, 66), (41, 69), (45, 65), (31, 69), (27, 66), (35, 71), (50, 67.5), (23, 70), (29, 73), (46, 70))
ON_CHEEKS = ((17, 65), (23, 70), (27, 64), (12, 69), (29, 72), (18, 74))


def freckles(colour='#a8613a', alpha=.8, drawn=lambda colour, x, y, i: disc(colour, x, y, .9 + i % 3 * .25), places=ACROSS_NOSE):
    return faint(both(''.join(drawn(colour, x, y, i) for i, (x, y) in enumerate(places))), alpha)


def scales(colour, rim, places):
    return ''.join(disc(rim, x, y, 4.6, 4.2) + disc(colour, x, y - .7, 3.9, 3.5) for x, y in places)


def gems(*places):
    return ''.join(disc(WHITE, x, y, 2.1) + disc(colour, x, y, 1.6) + disc(WHITE, x - .5, y - .5, .5) for x, y, colour in places)


BOLT = 'M4 -18 L-9 2 H-1 L-5 18 9 -4 H1Z'
LEAF_ = 'M0 8 Q-6 0 0 -9 Q6 0 0 8Z'
FEATHER = 'M0 12 Q-7 2 0 -13 Q7 2 0 12Z'
CHEEK_SCALES = [(8 + x * 7 + y % 2 * 3.5, 62 + y * 6) for y in range(3) for x in range(3)]

MAKEUPS = dict(
    sunday_face=soft(faint(disc('#fff3e6', 50, 20, 20, 11), .35), 4) + blush('#f5a07c', .5) + lips('#e58a80', .6),
    good_news=blush('#ff5c8a', .85, 16, 68, 12, 11) + both(disc(WHITE, 12, 63, 2.2)) + lips('#ff86a6', .6),
    peach_alarm=blush('#ff8f5a', .8) + shadow('#ffb184', .7) + lips('#ff7a4f', .95, True),
    small_storm=shadow('#5a5f78', .75, 5) + liner(INK, 3.4, 8) + both(line(INK, 'M10 52 Q14 62 24 62.5', 2)),
    moon_freckles=freckles('#eef4ff', 1, lambda colour, x, y, i: star(colour, x, y, .2 + i % 3 * .06, i * 25), ON_CHEEKS) + shadow('#b9c8f2', .7) + lips('#d9a0c0', .6),
    stage_fright=soft(faint(disc(WHITE, 50, 50, 47), .75), 2) + both(mark(INK, 'M0 -8 L4 0 0 11 -4 0Z', 23, 69)) + lips(RED, 1) + liner(INK, 2.6, 0),
    first_row=liner(INK, 2.2, 6) + lips('#c8102e', 1, True) + disc('#3b2a22', 69, 72, 1.2),
    warm_up=both(''.join(line(colour, f'M6 {64 + i * 5} L24 {68 + i * 5}', 3.6) for i, colour in enumerate((ORANGE, WHITE)))) + lips('#f0967d', .5, True),
    paper_cat=(soft(disc(WHITE, 43, 78, 11, 9) + disc(WHITE, 57, 78, 11, 9), 1) + shape(PINK, 'M46.5 66 H53.5 L50 70.5Z') + line(INK, 'M50 71 V75', 1.3)
               + both(line(INK, 'M33 76 L14 72 M33 80 L13 81 M34 84 L16 90', 1.4)) + liner(INK, 2.6, 7)),
    lemonade=shadow('#ffd93b', .95, 9) + blush('#ff8fb0', .75) + lips('#ff8f7a', .8),
    night_ferry=shadow(NIGHT, .95, 9) + liner(INK, 2.4, 8) + both(star('#ffe9a8', 14, 24, .26) + star('#ffe9a8', 31, 22, .2) + star('#ffe9a8', 22, 19, .16)) + lips('#7d4f86', .7),
    picnic_queen=freckles() + blush('#f0697a', .5) + lips('#d8303f', 1) + both(mark(RED, 'M0 0 L-7 -4 V4Z M0 0 L7 -4 V4Z', 14, 73) + disc(WHITE, 14, 73, 1.6)),
    lightning=mark('#1d8a9b', BOLT, 80, 74, 1.02, 8) + mark(SUN, BOLT, 80, 74, .78, 8) + mark('#1d8a9b', BOLT, 82, 17, .8, 8) + mark(SUN, BOLT, 82, 17, .6, 8) + liner(INK, 2, 4),
    goal=both(''.join(box(colour, 6, 63 + i * 4, 18, 4) for i, colour in enumerate((TEAL, WHITE, TEAL)))) + disc(WHITE, 50, 13, 6) + mark(INK, 'M0 -3 L2.9 -.9 1.8 2.4 -1.8 2.4 -2.9 -.9Z', 50, 13),
    library_rules=liner('#3b2a22', 1.8, 3) + lashes('#3b2a22') + lips('#b56a66', .8) + blush('#dd8f80', .35),
    disco_fish=both(scales('#37c5c0', '#b7fff2', CHEEK_SCALES)) + shadow('#8f7bff', .8) + gems((50, 16, '#ff75a8'), (44, 19, '#58a8f5'), (56, 19, '#58a8f5')) + lips('#5fb8c9', .8, True),
    grand_entrance=shadow(GOLD, .95, 8) + liner(INK, 2.6, 8) + lashes() + lips('#8e1230', 1, True) + gems((50, 15, '#d9484d'), (50, 21, '#ffc53d')),
    forest_secret=(both(mark(GREEN, LEAF_, 6, 56, 1, 20) + mark('#7ab648', LEAF_, 12, 65, 1, -25) + mark(GREEN, LEAF_, 20, 69, 1, -65) + mark('#7ab648', LEAF_, 8, 32, .9, 30))
                   + freckles('#7a4a25', .7) + lips('#9c5a44', .7)),
    encore=star('#8f2fd0', 77, 45, 3.1, 12) + star('#ff5fb0', 77, 45, 2.55, 12) + liner(INK, 2.4, 6) + lashes() + lips('#c02f86', 1, True) + star(GOLD, 14, 72, .4) + star(GOLD, 23, 77, .26),
    zero_gravity=(soft(faint(f'<path d="M0 34 Q50 18 100 34 V62 Q50 74 0 62Z" fill="#5a3fc0"/>', .85), 2) + soft(faint(disc('#e85fc0', 50, 48, 14, 12), .7), 4)
                  + ''.join(star(WHITE, x, y, s) for x, y, s in ((50, 34, .3), (43, 56, .18), (57, 42, .2), (5, 56, .22), (95, 56, .22), (50, 62, .2), (40, 30, .16), (61, 30, .16))) + lips('#9b7dff', .8, True)),
    dragon_tuesday=(both(scales('#3f9b52', '#c6f08a', CHEEK_SCALES)) + scales('#3f9b52', '#c6f08a', ((43, 10), (50, 8), (57, 10), (46.5, 15), (53.5, 15), (50, 20.5)))
                    + shadow('#ff9a3c', .9, 7) + liner(INK, 3, 8) + gems((50, 27, '#ff5a3c'))),
    morning_run=shadow('#8fd3ff', .8, 6) + blush('#ff6f7d', .7, 15, 67, 12, 8) + lashes('#2b3f78') + lips('#ff6f88', .85, True),
    no_makeup=soft(faint(disc(WHITE, 50, 60, 3.4, 9), .35), 2) + blush('#f0a08c', .35) + lips('#d98a80', .45, True),
    the_mayor=(soft(faint(disc(WHITE, 50, 50, 49), .93), 1) + shape('#f59a1b', 'M33 71 Q50 61 67 71 Q62 90 50 91 Q38 90 33 71Z') + line('#b8650a', 'M35 75.5 Q50 86 65 75.5', 1.6)
               + both(disc('#b8650a', 45, 69, .9)) + mark('#c9cbdc', FEATHER, 50, 14, .8) + line(WHITE, 'M50 7 V21', .8)))

SOFT = ''.join(f'<filter id="soft{much}" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="{much * .8}"/></filter>' for much in (1, 2, 4))

# The eyes look out of everything.
EYES = '<mask id="eyes"><rect width="100" height="100" fill="white"/>' + both(disc('black', 23, 46, 12.8, 16.4)) + '</mask>'

if __name__ == '__main__':
    for name, drawing in MAKEUPS.items():
        save(SOFT + EYES + f'<g mask="url(#eyes)">{drawing}</g>', FACES / f'makeup_{name}.png', pixels=512)
