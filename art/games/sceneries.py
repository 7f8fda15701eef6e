"""What lies behind heroes and stars: each 200 x 100; a cover shows the middle half."""
from random import Random

from heroes import DARK, GREY, LIME, ORANGE, dots, star
from pen import *


def sky(top, bottom):
    return (f'<linearGradient id="sky" x2="0" y2="1"><stop stop-color="{top}"/><stop offset="1" stop-color="{bottom}"/></linearGradient>'
            + box('url(#sky)', 0, 0, 200, 100))


def rays(alpha=.16):
    return faint(''.join(f'<path d="M100 46 l-16 -130 h32Z" fill="{WHITE}" transform="rotate({turn} 100 46)"/>' for turn in range(0, 360, 30)), alpha)


def row(draw, step, start=0):
    return ''.join(draw(x, i) for i, x in enumerate(range(start, 215, step)))


def strewn(draw, count, low=100):
    luck = Random(count)
    return ''.join(draw(luck.uniform(0, 200), luck.uniform(0, low), i) for i in range(count))


def hills(colour, y, high, step=50, start=0):
    return row(lambda x, i: disc(colour, x, y, step * .75, high * (1, .7, .85)[i % 3]), step, start) + box(colour, 0, y, 200, 100)


def peaks(colour, y, high, step=44):
    return row(lambda x, i: shape(colour, f'M{x - step * .8} {y} l{step * .8} {-high * (1, .65)[i % 2]} L{x + step * .8} {y}Z'), step, 14) + box(colour, 0, y, 200, 100)


def clouds():
    return faint(row(lambda x, i: box(WHITE, x - 14, 22 + i % 2 * 12, 28, 8, 4) + disc(WHITE, x - 2, 22 + i % 2 * 12, 7), 41, 20), .85)


def skyline(colour, y):
    return row(lambda x, i: box(colour, x, y - (34, 20, 44, 26)[i % 4], 15, 100, 1) + faint(box(SUN, x + 3, y - (28, 15, 38, 20)[i % 4], 3, 4) + box(SUN, x + 9, y - (20, 8, 24, 12)[i % 4], 3, 4), .8), 17)


def crowd(y, colours=(DARK,)):
    return row(lambda x, i: disc(colours[i % len(colours)], x, y + i % 3 * 2, 4.5) + box(colours[i % len(colours)], x - 7, y + 4 + i % 3 * 2, 14, 30, 6), 12)


def bunting(y):
    return line(WHITE, f'M0 {y} H200', .8) + row(lambda x, i: f'<path d="M{x} {y} h10 l-5 9Z" fill="{BRIGHT[i % 5]}"/>', 12)


def beams(colours):
    return faint(row(lambda x, i: f'<path d="M{x} 0 l{-40 + i % 2 * 50} 100 h34Z" fill="{colours[i % len(colours)]}"/>', 36, 10), .3)


def stalls(y):
    return row(lambda x, i: box(CREAM, x + 2, y, 36, 40) + box(DARK, x + 9, y + 10, 22, 14, 2) + box(MINT, x + 11, y + 12, 18, 10, 1) + box(BRIGHT[i % 5], x, y - 6, 40, 11, 4), 46, -8)


BRIGHT = (CORAL, SUN, MINT, VIOLET, PINK)
stars = strewn(lambda x, y, i: star(CREAM, x, y, 3 + i % 3 * 1.5) if i % 4 == 0 else disc(CREAM, x, y, .6), 70, 80)

OF_GAMES = dict(
    militar=sky('#ff7a59', '#ffd36b') + rays(.22) + skyline('#b5475a', 84) + box('#6d2f52', 0, 86, 200, 20),
    dungeons=sky('#2f9c8d', '#d7f3b5') + rays() + peaks('#4fae8e', 74, 40) + row(lambda x, i: box('#1f6f66', x - 2, 30, 4, 70) + dots('#23806f', 11, x, 26, x - 9, 36, x + 9, 36), 48, 4) + hills('#1b5e58', 92, 12),
    piratas=sky('#6c4ad9', '#ffb38a') + stars + disc('#fff0c9', 128, 58, 18) + peaks('#7a4aa8', 76, 30) + box('#3c58a8', 0, 76, 200, 30) + row(lambda x, i: line('#8fb6f5', f'M{x} {82 + i % 3 * 6} q4 -3 8 0 t8 0', 1.2), 17),
    space=sky('#232a6b', '#7a5ae0') + stars + disc(CORAL, 140, 28, 10) + f'<ellipse cx="140" cy="28" rx="17" ry="4" fill="none" stroke="{SUN}" stroke-width="2" transform="rotate(-20 140 28)"/>' + disc(MINT, 60, 36, 6) + disc('#b9b2e6', 100, 190, 170, 112) + dots('#9c93d4', 5, 66, 92, 134, 90, 30, 98),
    estadio=sky('#3f9fe8', '#cdeafe') + rays() + box(NAVY, 0, 46, 200, 24) + crowd(48, BRIGHT) + box(CREAM, 0, 62, 200, 6) + box(LEAF, 0, 68, 200, 40) + row(lambda x, i: f'<path d="M{x} 68 h12 L{(x + 12 - 100) * 1.8 + 100} 100 H{(x - 100) * 1.8 + 100}Z" fill="#6cc681"/>', 24) + bunting(14),
    ejercitos=sky('#e86a7a', '#ffe0b0') + rays() + hills('#c9607a', 70, 18) + row(lambda x, i: box('#8f4468', x, 42, 12, 40) + shape('#8f4468', f'M{x - 1} 42 l7 -11 7 11Z'), 42, 10) + box(CREAM, 0, 76, 200, 30) + row(lambda x, i: box('#5a3a68', x, 76 + i % 2 * 12, 12, 12), 12),
    plataformas=sky('#48b4f5', '#d9f4ff') + clouds() + hills('#8fdca0', 78, 26, 40) + row(lambda x, i: box(TAN, x, 44 + i % 2 * 14, 22, 7, 2) + box(LEAF, x - 1, 42 + i % 2 * 14, 24, 4, 2) + disc(SUN, x + 11, 35 + i % 2 * 14, 3), 38, 10) + box(BROWN, 0, 84, 200, 20) + box(LEAF, 0, 80, 200, 6),
    sandbox=sky('#59c9d8', '#fff3c4') + clouds() + row(lambda x, i: box(TAN, x, 60 + (0, 10, 20, 10, 20, 0, 10)[i % 7], 14, 50) + box(LIME, x, 60 + (0, 10, 20, 10, 20, 0, 10)[i % 7], 14, 5), 14) + line(ORANGE, 'M142 62 V18 H108 M142 18 h10', 3) + line(DARK, 'M112 19 v10', .8),
    carreras=sky('#ff8a4d', '#ffe38a') + rays(.22) + peaks('#e0705a', 64, 22) + box('#f2c078', 0, 64, 200, 40) + f'<path d="M90 64 h20 L190 100 H10Z" fill="{DARK}"/>' + line(WHITE, 'M100 68 v3 M100 77 v6 M100 90 v10', 2) + box(WHITE, 0, 11, 200, 8) + row(lambda x, i: box(INK, x, 11 + i % 2 * 4, 4, 4), 4),
    candy=sky('#ff8fc0', '#ffe9d6') + rays(.25) + row(lambda x, i: line(WHITE, f'M{x} 90 V{44 + i % 2 * 12}', 2) + disc(BRIGHT[i % 5], x, 44 + i % 2 * 12, 9) + ring(WHITE, x, 44 + i % 2 * 12, 4.5, 1.6), 40, 20) + hills('#f070a8', 90, 14, 30) + strewn(lambda x, y, i: disc(BRIGHT[i % 5], x, y, 1.3), 40),
    tetris=sky('#4a3fb5', '#8fd3f4') + rays(.1) + faint(strewn(lambda x, y, i: placed(box(BRIGHT[i % 5], 44, 44, 12, 12, 3) + disc(BRIGHT[i % 5], 50, 42, 3), x - 50, y - 50, 1, i * 37), 30), .85),
    zombie=sky('#2f2548', '#6f9f7a') + stars + disc('#eaf7c8', 130, 32, 16) + hills('#3d4a5c', 80, 16) + row(lambda x, i: box(GREY, x, 62 + i % 2 * 6, 11, 24, 5), 36, 20) + box('#2f2548', 0, 84, 200, 20),
)
PLACES = dict(
    feria1=sky('#e8c9a0', '#fff0d9') + stalls(46) + bunting(10) + crowd(80, (BROWN, DARK)),
    feria2=sky('#58a8f5', '#dff3ff') + clouds() + stalls(48) + bunting(6) + crowd(78, (NAVY, DARK)),
    feria3=sky('#3b2a80', '#9b7dff') + beams(BRIGHT) + stalls(42) + bunting(6) + crowd(70, (PLUM,)) + crowd(82),
    photoCine=sky('#8e1b3e', '#d9484d') + row(lambda x, i: faint(box(INK, x, 0, 6, 80), .18), 14) + row(lambda x, i: disc(SUN, x, 8, 2.4), 10, 5) + box('#7a1630', 0, 80, 200, 20) + beams((CREAM,)),
    photoPresenta=sky('#dcebfd', '#a9cef8') + ''.join(row(lambda x, i: star((SKY, VIOLET)[i % 2], x + y % 36 * .7, y, 11), 26) for y in range(10, 80, 18)) + box(NAVY, 0, 82, 200, 20),
    estudioFoto=sky('#ffe2ec', '#ffb6cf') + beams((WHITE,)) + box('#f59ab9', 0, 80, 200, 20) + row(lambda x, i: line(DARK, f'M{x} 34 V80 l-8 12 M{x} 80 l8 12', 1.5) + disc(DARK, x, 28, 13) + disc(CREAM, x, 28, 11), 84, 96),
    disco=sky('#232a6b', '#2f9c8d') + beams(BRIGHT) + strewn(lambda x, y, i: ring(MINT, x, y, 1 + i % 3, .6), 30) + disc(STEEL, 140, 16, 12) + crowd(78),
    harbor=sky('#7cc4f5', '#fff0d9') + clouds() + hills('#8fdca0', 68, 14) + row(lambda x, i: box(BRIGHT[i % 5], x, 52, 14, 20) + shape(RED, f'M{x} 52 l7 -7 7 7Z') + box(CREAM, x + 4, 57, 6, 6, 1), 19) + box('#3f9fe8', 0, 72, 200, 30),
)
