"""What one stands in front of, each 200 x 100 with its floor from 78 on. The webcam shows all of it; in the room, one sees the middle."""
from heroes import DARK, ORANGE, star
from pen import *
from sceneries import BRIGHT, beams, clouds, crowd, hills, rays, row, sky, skyline, stars, strewn


def shade(name, *stops, flat=False):
    """A gradient to fill with: url(#name)."""
    way = 'x2="1" y2="0"' if flat else 'x2="0" y2="1"'
    return f'<linearGradient id="{name}" {way}>' + ''.join(f'<stop offset="{i / (len(stops) - 1)}" stop-color="{c}"/>' for i, c in enumerate(stops)) + '</linearGradient>'


def floor(top, bottom, y=78):
    return shade('floor', top, bottom) + box('url(#floor)', 0, y, 200, 101 - y) + faint(box(INK, 0, y, 200, 1.4), .16)


def glow(x, y, radius, colour=CREAM, alpha=.5):
    return f'<radialGradient id="g{x}{y}"><stop stop-color="{colour}" stop-opacity="{alpha}"/><stop offset="1" stop-color="{colour}" stop-opacity="0"/></radialGradient>' + disc(f'url(#g{x}{y})', x, y, radius)


def folds(colour, step, low=78, strong=.16):
    """A curtain's."""
    return faint(row(lambda x, i: f'<path d="M{x} 0 h{step * .42} l{(i % 3 - 1) * 1.5} {low} h-{step * .42}Z" fill="{colour}"/>', step), strong)


def boards(colour):
    """Of a floor, towards the middle."""
    return faint(row(lambda x, i: line(colour, f'M{x} 78 L{(x - 100) * 1.9 + 100} 100', .7), 14, 2), .35)


def tiles(colour, y=78):
    return faint(row(lambda x, i: f'<path d="M{x} {y} h10 L{(x - 90) * 1.7 + 100} 100 H{(x - 100) * 1.7 + 100}Z" fill="{colour}"/>' if i % 2 else '', 10), .5)


def leaf(x, y, size, turn, colour):
    return placed(shape(colour, 'M50 96 Q6 66 22 22 Q34 6 50 2 Q66 6 78 22 Q94 66 50 96Z') + line('#ffffff55', 'M50 94 V16 M50 70 L30 50 M50 70 L70 50 M50 50 L34 32 M50 50 L66 32', 3), x - 50, y - 50, size, turn)


def column(x, colour='#fff6ec', dim='#e4d3c6', wide=11, top=10):
    return shade(f'c{x}', dim, colour, dim, flat=True) + box(f'url(#c{x})', x - wide / 2, top, wide, 70 - top + 8) + box(colour, x - wide / 2 - 2, top - 4, wide + 4, 5, 1) + box(colour, x - wide / 2 - 2, 74, wide + 4, 5, 1)


def bricks(colour, dark, mortar, low=78):
    out = box(mortar, 0, 0, 200, low)
    for y in range(0, low, 6):
        out += row(lambda x, i: box((colour, dark, colour)[(i * 7 + y) % 3], x - (y // 6 % 2) * 7, y, 13, 5.1, .6), 14)
    return out


def window(x, y, wide, high, glass, frame=WHITE):
    return box(frame, x - 2, y - 2, wide + 4, high + 4, 2) + box(glass, x, y, wide, high, 1) + line(frame, f'M{x + wide / 2} {y} v{high} M{x} {y + high / 2} h{wide}', 1.4)


def wave(colour, y, high, late=0):
    return f'<path d="M-10 {y}' + ''.join(f' q{10} {-high} 20 0 t20 0' for _ in range(6)) + f' V110 H-10Z" fill="{colour}" transform="translate({late} 0)"/>'


def seats(y, colour, size=1.):
    return row(lambda x, i: box(colour, x, y, 15 * size, 22 * size, 5 * size) + faint(box(WHITE, x + 2 * size, y + 2 * size, 11 * size, 3 * size, 1.5), .22), round(18 * size), -4)


def book(x, shelf, i):
    high = 15 - (i * 3 + shelf) % 5
    return box((CORAL, TEAL, SUN, NAVY, PLUM, LEAF, TAN)[(i * 5 + shelf) % 7], x + .5, shelf - high, 4.8, high, .5)


def lamp(x):
    """On a string that hangs from 12, twice."""
    part = x % 100 / 100
    y = 14 + 32 * part * (1 - part)
    return disc(SUN, x, y, 1.8) + faint(disc(SUN, x, y, 5), .22)


def fish(x, y, colour, way=1):
    return f'<g transform="translate({x} {y}) scale({way} 1)">' + disc(colour, 0, 0, 6, 3.6) + shape(colour, 'M4 0 l6 -4 v8Z') + disc(WHITE, -3, -.8, 1.1) + disc(INK, -3.2, -.8, .6) + '</g>'


BACKDROPS = dict(
    cardboard_moon=sky('#2b3170', '#7466c9') + stars + ''.join(line('#c9b6ff', f'M{x} 0 V{y - 8}', .6) + star(SUN, x, y, 13) for x, y in ((24, 22), (58, 38), (146, 30), (178, 18)))
        + disc('#c99a62', 102, 39, 32) + disc('#ffe29a', 100, 38, 31) + ''.join(faint(disc('#d9a958', x, y, r), .65) for x, y, r in ((86, 26, 6), (113, 46, 8), (90, 52, 4), (116, 22, 3.5)))
        + line('#c99a62', 'M100 0 V7', 1.6) + placed(box('#ffffffaa', 38, 46, 24, 8, 1), 26, -40, .8, 30) + floor('#53489a', '#3a316f') + boards('#8c7fdd'),
    white_sheet=sky('#f3efe6', '#fffdf8') + line(BROWN, 'M0 7 Q100 11 200 7', 1) + folds('#b9ad9c', 23, 84, .22) + faint(f'<path d="M0 84 Q40 76 80 84 T160 84 T240 84 V100 H0Z" fill="{WHITE}"/>', .9)
        + row(lambda x, i: placed(box(TAN, 47, 40, 6, 20, 1.5) + box(BROWN, 47, 48, 6, 2), x - 50, -42, .55), 33, 12) + faint(f'<path d="M0 90 Q60 84 120 91 T240 90" fill="none" stroke="#c9bcaa" stroke-width="1.6"/>', .7),
    painted_sea=sky('#7fd0f2', '#fff3d4') + disc('#fff0c9', 150, 24, 15) + disc(SUN, 150, 24, 11) + clouds() + wave('#6ecbe0', 52, 5) + ''.join(placed(shape(CREAM, 'M50 14 L50 62 18 62Z') + shape(CORAL, 'M54 22 L54 62 80 62Z') + shape(BROWN, 'M14 68 H88 L76 84 H26Z'), x, y, s) for x, y, s in ((-8, 6, .3), (88, 2, .2)))
        + wave('#3fb0cf', 60, 6, -8) + wave('#2a93b8', 69, 6, -3) + faint(row(lambda x, i: line(WHITE, f'M{x} {60 + i % 3 * 7} q3 -2 6 0', .9), 17), .8) + floor('#f7dfa5', '#e8c47f', 81) + ''.join(placed(star(CORAL, 50, 50, 60), x, 40, .12, 20) for x in (-22, 71)) + disc(CREAM, 44, 92, 3.4) + disc(CREAM, 158, 89, 2.6),
    brick_wall=bricks('#c9614d', '#b5523f', '#e2a08a') + faint(box(INK, 0, 0, 200, 14), .14) + line(DARK, 'M36 0 V78', 3.4) + line(DARK, 'M36 26 h8', 2) + window(140, 16, 32, 36, '#ffdf8f', '#5b3a4d')
        + placed(line(MINT, 'M10 62 Q30 10 46 50 T84 34', 9) + line(WHITE, 'M10 62 Q30 10 46 50 T84 34', 2.4), 34, -8, .9) + placed(shape(SUN, 'M50 78 Q10 46 28 26 Q44 16 50 36 Q56 16 72 26 Q90 46 50 78Z'), 62, -6, .34) + floor('#8d7f93', '#6c5f78') + tiles('#9d90a3'),
    garage_door=sky('#d9dcea', '#b9bfd6') + ''.join(faint(box(INK, 14, y, 172, 1.6), .24) + faint(box(WHITE, 14, y + 1.6, 172, 1.2), .7) for y in range(9, 78, 11))
        + box('#8b6f86', 0, 0, 14, 80) + box('#8b6f86', 186, 0, 14, 80) + box('#8b6f86', 0, 0, 200, 6) + box(DARK, 92, 68, 16, 4, 2) + placed(line(CORAL, 'M14 70 L40 24 L52 60 L66 20 L88 72', 8), 22, -12, .62) + box('#f3e9d2', 150, 20, 20, 14, 1) + line(RED, 'M153 27 h14', 2)
        + floor('#9b98a8', '#7d7a8e') + faint(disc('#4b4660', 66, 91, 20, 4), .4),
    rented_jungle=sky('#d6f3b0', '#4fae7c') + rays(.2) + hills('#3a9a6c', 66, 30, 34) + ''.join(line('#7a5a36', f'M{x} 0 Q{x + 8} 40 {x - 2} 80', 5) for x in (28, 171)) + ''.join(line(LEAF, f'M{x} 0 q{(-1) ** x * 7} {y / 2} 0 {y}', 1.6) + disc('#2f8a5e', x, y, 2.4) for x, y in ((52, 34), (83, 18), (121, 24), (148, 40)))
        + ''.join(leaf(x, y, s, t, c) for x, y, s, t, c in ((8, 70, .7, -34, '#1f7d5a'), (40, 80, .56, 20, '#2f9a68'), (190, 72, .72, 30, '#1f7d5a'), (160, 82, .5, -22, '#2f9a68'), (6, 22, .5, -120, '#2a8c60'), (194, 20, .5, 124, '#2a8c60')))
        + placed(disc(CORAL, 50, 40, 14, 18) + disc(SUN, 38, 26, 8) + shape(DARK, 'M28 24 L14 30 28 32Z') + disc(INK, 38, 24, 1.8) + line(SKY, 'M56 56 L62 82', 5), 98, -14, .42) + floor('#5f8f4a', '#3f6b3a', 82),
    library_stairs=sky('#7a4a3a', '#a8704f') + ''.join(box('#5f382d', 0, y, 200, 2.6) + row(lambda x, i: book(x, y, i), 6) for y in (18, 37, 56, 75)) + ''.join(box(('#d9a06a', '#c98e5a')[i % 2], 46 + i * 6, 78 - i * 7, 108 - i * 12, 8, .8) for i in range(7))
        + line('#f0c98c', 'M44 68 L84 18 M156 68 L116 18', 2.2) + glow(100, 14, 40, '#ffe2a0') + line(SUN, 'M100 0 V6', 1) + shape('#ffe2a0', 'M92 12 L96 5 H104 L108 12Z') + floor('#8c5a3d', '#6d432f', 80) + boards('#e0b07c'),
    lemon_stripes=box('#fff7d6', 0, 0, 200, 100) + row(lambda x, i: box('#ffd95a', x, 0, 10, 80), 20) + ''.join(placed(disc('#ffc53d', 50, 50, 34, 25) + disc('#ffe27a', 46, 46, 22, 14) + shape('#ffc53d', 'M82 46 L94 50 82 55Z') + leaf(24, 26, .3, -60, LEAF), x, y, .28, t) for x, y, t in ((-20, -22, -20), (62, -28, 24), (122, -14, -8), (6, 4, 40), (98, 6, -36))) + floor('#ffe9a0', '#f5cf62') + faint(box(WHITE, 0, 78, 200, 2), .9),
    last_row=sky('#3a1b34', '#6b2442') + beams((CREAM, SUN)) + box('#f3f7ff', 44, 8, 112, 34, 2) + faint(box(SKY, 47, 11, 106, 28, 1), .55) + placed(shape(WHITE, 'M8 70 Q30 40 50 60 T94 50 V92 H8Z') + disc(SUN, 70, 30, 9), 50, -27, .5) + seats(52, '#8e1b3e', .8) + seats(66, '#b3284d', 1) + floor('#4a1a35', '#34112a', 90),
    tram_window=sky('#8fd0f5', '#ffe9c4') + clouds() + skyline('#c68fa6', 66) + hills('#8ccf9b', 76, 9) + box('#d9484d', 0, 66, 200, 36) + box('#b8373f', 0, 66, 200, 3) + ''.join(box('#f3dcc0', x, 0, 7, 70) for x in (-2, 63, 130, 195)) + box('#f3dcc0', 0, 0, 200, 7) + line(STEEL, 'M0 13 H200', 1.8) + row(lambda x, i: line('#8b6f86', f'M{x} 13 v6', 1.4) + ring(CREAM, x, 23, 3.6, 1.6), 22, 10)
        + ''.join(box('#2f9c8d', x, 58, 44, 26, 6) + faint(box(WHITE, x + 3, 61, 38, 4, 2), .25) for x in (12, 79, 146)) + floor('#8f7f8c', '#6e6072', 84),
    disco_curtain=sky('#3a1f7a', '#b03a9c') + row(lambda x, i: box(('#f06fc4', '#c9a2ff', '#ffd1ef', '#8f6bf0')[i % 4], x, 0, 3.6, 80, 1.6), 5) + faint(row(lambda x, i: box(WHITE, x + .6, (i * 17) % 60, 1, 14, .5), 5), .8) + beams((CREAM, PINK, MINT)) + strewn(lambda x, y, i: star(WHITE, x, y, 3 + i % 3 * 2) if i % 3 == 0 else disc(WHITE, x, y, .9), 34, 76)
        + disc(STEEL, 100, 12, 10) + faint(''.join(line(WHITE, f'M{90 + i * 4} 3 V21 M90 {4 + i * 4} H110', .5) for i in range(6)), .8) + floor('#5a2a8f', '#3a1a66') + row(lambda x, i: faint(f'<path d="M{x} 78 h20 L{(x - 80) * 1.7 + 100} 100 H{(x - 100) * 1.7 + 100}Z" fill="{BRIGHT[i % 5]}"/>', .38), 20),
    boxing_ring=sky('#24294f', '#4a4f8a') + faint(crowd(40, ('#5b5f9c',)) + crowd(48, ('#474b85',)), .9) + beams((CREAM,)) + ''.join(line(c, f'M8 {y} Q100 {y + 3} 192 {y}', 2.6) for y, c in ((44, RED), (56, WHITE), (68, '#3f9fe8'))) + ''.join(box(c, x, 34, 10, 46, 3) + box(CREAM, x - 1, 32, 12, 5, 2) for x, c in ((3, RED), (187, '#3f9fe8'))) + floor('#e9eefc', '#b9c6ee', 76) + placed(star(SUN, 50, 50, 70), 50, 39, .3),
    greenhouse=sky('#cdeefa', '#eefbe6') + rays(.35) + ''.join(line('#f7fff6', f'M{x} 0 V80', 2) for x in range(0, 201, 25)) + line('#f7fff6', 'M0 24 H200 M0 52 H200', 2) + line('#7fb99a', 'M0 3 Q100 -8 200 3', 3) + ''.join(placed(shape(c, 'M28 56 H72 L66 92 H34Z') + line(LEAF, 'M50 58 V20 M50 44 Q30 40 26 24 M50 40 Q72 36 76 18', 5) + disc(f, 50, 16, 12) + disc(CREAM, 50, 16, 4.5) + disc(f, 25, 22, 8) + disc(f, 77, 16, 8), x, 4, .5) for x, c, f in ((-20, CORAL, PINK), (14, TAN, SUN), (92, TEAL, CORAL), (124, CORAL, VIOLET)))
        + leaf(100, 4, .3, 180, LEAF) + leaf(70, 2, .34, 160, '#3fa067') + leaf(132, 2, .34, 200, '#3fa067') + floor('#d9b48a', '#b98f64', 76) + tiles('#e8c9a4', 76),
    old_stage=sky('#5b1d34', '#8c2f45') + glow(100, 44, 60, '#ffe2a0', .5) + folds('#34101f', 15, 80, .3) + ''.join(f'<path d="M{x} 0 Q{x + w * .4} 40 {x + w * .1} 80 H{e} V0Z" fill="#b3283c"/>' for x, w, e in ((46, -60, 0), (154, 60, 200))) + row(lambda x, i: f'<path d="M{x} 0 h25 q-2 15 -12.5 15 T{x} 0Z" fill="#c9354a"/>' + line(SUN, f'M{x + 1} 3 q11 17 23 0', 1.4), 25)
        + floor('#a8683f', '#7a452a') + boards('#5a2f1c') + row(lambda x, i: shape('#f0b83f', f'M{x} 99 a6 6 0 0 1 12 0Z') + glow(x + 6, 94, 12, '#fff0c9', .6), 26, 10),
    marble_hall=sky('#f0e2e8', '#fff8f2') + faint(''.join(line('#b9a2b5', f'M{x} {y} q14 {d} 26 {d / 2} t22 {d}', .9) for x, y, d in ((6, 16, 8), (60, 40, -9), (120, 20, 10), (150, 56, -6), (30, 60, 6))), .5) + f'<path d="M74 78 V34 Q100 4 126 34 V78Z" fill="#a9cef8"/>' + f'<path d="M74 78 V34 Q100 4 126 34 V78" fill="none" stroke="#e8cfae" stroke-width="4"/>'
        + ''.join(column(x) for x in (22, 58, 142, 178)) + line('#f0b83f', 'M100 0 V12', 1) + ''.join(disc('#fff0c9', 100 + x, 16 + abs(x) * .2, 2.6) for x in (-14, -7, 0, 7, 14)) + line('#f0b83f', 'M84 19 Q100 28 116 19', 1.8) + floor('#f7ede6', '#d9c4c9') + tiles('#c9a9b5'),
    rooftop=sky('#2d2a6b', '#ff9a76') + stars + disc('#ffe9c4', 48, 26, 9) + skyline('#5b3f86', 70) + skyline('#3c2d69', 80) + line(INK, 'M0 12 Q50 28 100 12 Q150 28 200 12', .9) + row(lambda x, i: lamp(x), 12, 4)
        + placed(box('#7a4a6b', 30, 40, 40, 30, 4) + shape('#8f5a7b', 'M26 42 L50 22 74 42Z') + line('#5b3350', 'M36 70 V94 M64 70 V94', 4), 108, 2, .62) + floor('#6e5a8c', '#4d3d70', 80) + box('#8a74a8', 0, 76, 200, 5, 1),
    spinning_tunnel=box('#2b1a5a', 0, 0, 200, 100) + ''.join(f'<ellipse cx="100" cy="42" rx="{r * 1.15}" ry="{r * .8}" fill="{BRIGHT[i % 5] if i % 2 else CREAM}" transform="rotate({i * 9} 100 42)"/>' for i, r in enumerate(range(120, 6, -9))) + disc('#2b1a5a', 100, 42, 6) + star(SUN, 100, 42, 9) + floor('#3d2875', '#2b1a5a', 84) + faint(row(lambda x, i: f'<path d="M{x} 84 h10 L{(x - 90) * 1.6 + 100} 100 H{(x - 100) * 1.6 + 100}Z" fill="{PINK}"/>' if i % 2 else '', 10), .5),
    castle_gate=sky('#6fb6e8', '#ffe9d0') + clouds() + box('#b9b2c9', 22, 22, 156, 60) + row(lambda x, i: box('#b9b2c9', x, 15, 9, 9) if 20 < x < 172 else '', 17, 22) + ''.join(box('#a59db8', x, 8, 30, 74) + shape(c, f'M{x - 4} 10 L{x + 15} -16 {x + 34} 10Z') + box('#4b4364', x + 12, 24, 6, 13, 3) for x, c in ((4, CORAL), (166, CORAL))) + faint(strewn(lambda x, y, i: box('#8d84a3', x, 20 + y * .6, 9, 4.4, .8), 44, 90), .5)
        + '<path d="M70 82 V48 Q100 14 130 48 V82Z" fill="#8a5a3a"/>' + '<path d="M70 82 V48 Q100 14 130 48 V82" fill="none" stroke="#6e6684" stroke-width="5"/>' + ''.join(line('#6a4229', f'M{x} {32 + abs(x - 100) * .32} V82', 1.2) for x in range(78, 126, 9)) + ''.join(line('#4b4364', f'M72 {y} H128', 2) for y in (52, 68)) + ring('#f0b83f', 108, 61, 3.4, 1.6) + placed(shape(SUN, 'M50 10 V64 L34 54 18 64 V10Z'), 6, -12, .36) + placed(shape(SUN, 'M50 10 V64 L34 54 18 64 V10Z'), 114, -12, .36) + floor('#c9a57a', '#9c7a55', 80) + tiles('#b58f66', 80),
    stadium=sky('#3f9fe8', '#cdeafe') + ''.join(box(STEEL, x, 0, 3, 44) + box(WHITE, x - 11, 0, 25, 13, 2) + ''.join(disc(SUN, x - 7 + a * 6, 3.5 + b * 6, 2) for a in range(4) for b in range(2)) for x in (22, 176)) + box('#27508f', 0, 26, 200, 36) + crowd(28, BRIGHT) + crowd(38, (CREAM, CORAL, SKY, SUN)) + crowd(48, BRIGHT[::-1]) + box(CREAM, 0, 58, 200, 10) + row(lambda x, i: box(BRIGHT[i % 5], x + 2, 60, 29, 6, 1), 33) + '<path d="M0 68 H200 V100 H0Z" fill="#d9694a"/>' + ''.join(line(WHITE, f'M{x} 68 L{(x - 100) * 2.2 + 100} 100', 1.2) for x in range(4, 200, 24)),
    desert_road=sky('#f58a5a', '#ffe29a') + disc('#fff0c9', 100, 46, 20) + disc('#ffd36b', 100, 46, 16) + shape('#c9604d', 'M0 62 L14 34 38 34 46 62Z M142 62 L150 28 176 26 190 62Z') + faint(line('#8f3f3f', 'M10 44 H42 M148 38 H180', 1.6), .5) + box('#e8a35c', 0, 61, 200, 40) + f'<path d="M96 61 h8 L168 100 H32Z" fill="#5b4a66"/>' + line(SUN, 'M100 63 v3 M100 70 v6 M100 82 v12', 1.8)
        + ''.join(placed(line('#3f8a5e', 'M50 96 V18 M50 60 H26 V36 M50 50 H74 V26', 13), x, y, s) for x, y, s in ((-24, 4, .52), (118, 10, .42))) + placed(line(BROWN, 'M50 96 V30', 6) + box(TEAL, 14, 14, 74, 26, 3) + line(CREAM, 'M24 27 H70 L62 20 M70 27 L62 34', 4), -2, 22, .3),
    opera_box=sky('#5a1730', '#7d2440') + ''.join(box('#e8c48a', 0, y, 200, 3) + row(lambda x, i: f'<path d="M{x} {y - 2} V{y - 13} Q{x + 11} {y - 23} {x + 22} {y - 13} V{y - 2}Z" fill="#3a0f22"/>' + disc('#f7d9b0', x + 8, y - 6, 2.4) + disc('#e0a97c', x + 15, y - 6, 2.4), 27, -4) + box('#f3e3cf', 0, y - 3, 200, 7, 1) + row(lambda x, i: disc('#f0b83f', x, y + .5, 1.6), 9, 4) for y in (24, 48))
        + '<path d="M0 0 H40 Q30 46 12 78 H0Z M200 0 H160 Q170 46 188 78 H200Z" fill="#b3284d"/>' + line(SUN, 'M40 0 Q30 46 12 78 M160 0 Q170 46 188 78', 1.6) + box('#f3e3cf', 0, 68, 200, 12, 2) + row(lambda x, i: placed(ring('#f0b83f', 50, 50, 30, 9), x - 50, 24, .1), 13, 6) + floor('#a83a55', '#7d2440', 79),
    aquarium=sky('#2a9fc9', '#0f4f86') + faint(''.join(f'<path d="M{x} 0 l-14 80 h20Z" fill="{WHITE}"/>' for x in (40, 84, 120, 170)), .16) + hills('#1b6a97', 86, 16, 36) + ''.join(line(c, f'M{x} 82 q{d} -12 0 -24 t0 -{h}', 3.4) for x, d, h, c in ((12, 8, 18, LEAF), (20, -7, 10, '#3fa067'), (182, 8, 22, LEAF), (192, -6, 10, '#3fa067'), (150, 6, 4, CORAL))) + fish(42, 24, CORAL) + fish(62, 52, SUN) + fish(152, 34, PINK, -1) + fish(128, 16, MINT, -1) + fish(28, 46, VIOLET) + fish(172, 58, ORANGE, -1)
        + placed(disc('#7fb6d9', 50, 50, 44, 22) + disc('#cfe6f5', 46, 58, 34, 12) + shape('#7fb6d9', 'M88 50 L112 30 106 52 114 68Z') + disc(INK, 18, 46, 3) + line('#4f86ad', 'M14 56 Q22 62 30 58', 2.4), 62, -24, .44) + strewn(lambda x, y, i: ring('#dff3ff', x, y, 1 + i % 3 * .7, .6), 34, 76) + floor('#f2dca8', '#cfae74', 83) + ''.join(placed(star(CORAL, 50, 50, 60), x, 41, .1, 12) for x in (-14, 60)),
    door_to_nowhere=sky('#7c8cf0', '#ffd6ec') + faint(clouds(), .9) + ''.join(disc(WHITE, x, y, r, r * .5) for x, y, r in ((20, 84, 26), (60, 88, 30), (104, 86, 34), (150, 88, 30), (186, 84, 26))) + glow(100, 46, 48, '#fff7c9', .9) + box('#7a4a3a', 76, 12, 48, 68, 2) + box('#232a6b', 80, 16, 40, 64) + strewn(lambda x, y, i: disc(CREAM, 81 + x * .19, 17 + y * .75, .6), 30, 80) + disc(SUN, 108, 28, 4) + shape(CORAL, 'M80 16 L60 24 V86 L80 80Z') + disc(SUN, 64, 54, 1.8) + line('#a8463f', 'M64 31 L76 26 V44 L64 49Z M64 60 L76 56 V74 L64 79Z', 1.2)
        + ''.join(disc(WHITE, x, y, r, r * .42) for x, y, r in ((0, 96, 34), (46, 97, 34), (100, 96, 40), (154, 97, 34), (200, 96, 34))),
    real_moon=sky('#0c1030', '#2c2f6b') + stars + disc('#2f7fd0', 148, 28, 17) + ''.join(shape('#6cc681', p) for p in ('M138 20 q6 -6 12 -2 q2 6 -5 8 q-8 1 -7 -6Z', 'M150 34 q8 -4 11 1 q-3 7 -9 6Z')) + faint(disc(WHITE, 144, 24, 10, 4), .4) + disc('#b9b6cf', 30, 108, 70, 40) + disc('#cfccdf', 130, 112, 110, 42) + ''.join(disc('#9c99b8', x, y, r, r * .34) + disc('#e4e1f0', x + 1, y + .8, r * .8, r * .22) for x, y, r in ((24, 80, 9), (62, 88, 7), (126, 84, 12), (172, 90, 9), (94, 95, 6)))
        + line(STEEL, 'M44 76 V38', 1.6) + shape(CORAL, 'M44 38 H68 L62 46 68 54 H44Z') + placed(shape(WHITE, 'M50 4 Q72 30 70 66 H30 Q28 30 50 4Z') + shape(CORAL, 'M30 52 L14 78 30 72Z M70 52 L86 78 70 72Z') + disc(SKY, 50, 36, 9) + ring(STEEL, 50, 36, 10, 3) + box(DARK, 40, 68, 20, 8, 2), -32, 8, .4),
)
