"""What the browser finds: assets/Store/Buscador/, by the word that one types."""
import sys
from pathlib import Path

sys.path.append(str(Path(__file__).parent.parent / 'common'))
from pen import BROWN, CORAL, CREAM, INK, LEAF, MINT, NAVY, PINK, RED, SAND, SKY, STEEL, SUN, TAN, TEAL, VIOLET, WHITE, box, disc, face, faint, line, placed, ring, save, shape

FOLDER = Path(__file__).parents[2] / 'assets/Store/Buscador'


def scene(sky, ground, drawing):
    return box(sky, 0, 0, 160, 100) + faint(disc(WHITE, 80, 56, 62, 50), .35) + box(ground, 0, 82, 160, 18) + placed(drawing, 30, 5, .86)


def cat():
    ears = shape(CORAL, 'M30 34 L32 14 L46 26 Z') + shape(CORAL, 'M70 34 L68 14 L54 26 Z')
    body = disc(CORAL, 50, 68, 24, 20) + line(CORAL, 'M72 74 q20 2 14 -22', 8)
    whiskers = line(INK, 'M34 42 l-12 -3 M34 46 l-12 2 M66 42 l12 -3 M66 46 l12 2', 1.5)
    return body + ears + disc(CORAL, 50, 40, 23, 19) + whiskers + disc(CREAM, 50, 74, 12, 11) + face(50, 38, 9)


def goose():
    feet = line(SUN, 'M44 80 v8 h-6 M58 80 v8 h-6', 4)
    body = disc(WHITE, 50, 66, 28, 17) + shape(WHITE, 'M72 62 L90 50 L80 74 Z')
    neck = line(WHITE, 'M32 62 q-8 -22 2 -36', 13)
    hat = box(INK, 24, 8, 22, 3, 1) + box(INK, 28, -6, 14, 15, 2) + box(RED, 28, 4, 14, 3)
    return feet + body + neck + disc(WHITE, 35, 22, 11) + shape(SUN, 'M26 20 L12 25 L26 28 Z') + disc(INK, 32, 19, 2.2) + faint(line(STEEL, 'M46 64 q14 10 26 -4', 4), .7) + hat


def moon():
    craters = disc(SAND, 38, 36, 7) + disc(SAND, 62, 62, 9) + disc(SAND, 66, 32, 4)
    flag = line(INK, 'M50 18 v-22', 2) + shape(CORAL, 'M51 -4 h14 l-4 5 l4 5 h-14 Z')
    return flag + disc(CREAM, 50, 50, 33) + craters + face(46, 48, 7)


def sock():
    leg = shape(VIOLET, 'M40 12 H62 V54 Q80 60 82 72 Q82 82 70 82 H50 Q40 82 40 70 Z')
    return leg + box(SUN, 38, 10, 26, 10, 3) + line(SUN, 'M41 34 h20 M41 46 h20', 5) + faint(disc(WHITE, 74, 74, 6), .5)


def tea():
    pot = disc(TEAL, 50, 58, 26, 22) + line(TEAL, 'M74 52 q14 -4 16 -16', 8) + line(TEAL, 'M26 48 q-18 4 -6 22', 6)
    steam = faint(line(WHITE, 'M92 26 q-5 -7 0 -13 q5 -7 0 -13', 4), .9)
    return pot + disc(MINT, 50, 38, 15, 5) + disc(SUN, 50, 31, 4) + face(50, 56, 8, CREAM) + steam


def lighthouse():
    tower = shape(WHITE, 'M38 82 L43 28 H57 L62 82 Z') + box(RED, 41, 40, 18, 11) + box(RED, 39, 62, 22, 11)
    beam = faint(shape(SUN, 'M50 20 L112 4 V36 Z') + shape(SUN, 'M50 20 L-12 4 V36 Z'), .45)
    return beam + tower + box(SUN, 44, 14, 12, 14) + shape(INK, 'M40 14 L50 2 L60 14 Z')


def waffle():
    grid = line(BROWN, 'M34 30 v44 M50 26 v50 M66 30 v44 M26 40 h48 M24 52 h52 M26 64 h48', 3)
    return disc(WHITE, 50, 62, 40, 24) + disc(TAN, 50, 52, 29, 27) + faint(grid, .6) + box(SUN, 42, 42, 16, 12, 3)


def fish():
    tail = shape(CORAL, 'M70 50 L90 34 V66 Z')
    bowl = disc(SKY, 50, 50, 46, 40)
    bubbles = ring(WHITE, 18, 34, 3, 1.5) + ring(WHITE, 24, 24, 2, 1.5)
    return faint(bowl, .6) + tail + disc(CORAL, 48, 50, 25, 16) + face(34, 46, 4) + line(PINK, 'M50 42 q8 8 0 16', 3) + bubbles


PICTURES = {
    'cat': (MINT, LEAF, cat), 'goose': (SKY, LEAF, goose), 'moon': (NAVY, INK, moon),
    'sock': (MINT, TAN, sock), 'tea': (PINK, BROWN, tea), 'lighthouse': (NAVY, TEAL, lighthouse),
    'waffle': (PINK, CORAL, waffle), 'fish': (SAND, TAN, fish),
}

if __name__ == '__main__':
    for word, (sky, ground, draw) in PICTURES.items():
        save(scene(sky, ground, draw()), FOLDER / f'{word}.png', 160, 100, 800)
