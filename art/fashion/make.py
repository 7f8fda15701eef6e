"""The flat pictures of fashion: its styles and seasons.  python3 art/fashion/make.py  (needs rsvg-convert)"""
import sys
from pathlib import Path

ART = Path(__file__).resolve().parents[1]
sys.path.append(str(ART / 'common'))
from clotheslines import CLOTHESLINES
from pen import *

PICTURES = ART.parent / 'assets/GUI2.0/Moda'


def tile(colour, drawing, size=.8):
    return box(colour, 2, 2, 96, 96, 26) + placed(drawing, size=size)


def around(drawing, times):
    return ''.join(placed(drawing, turn=360 / times * i) for i in range(times))



SHIRT = 'M34 12 Q50 26 66 12 L94 30 84 50 72 44 V90 H28 V44 L16 50 6 30Z'
STYLES = dict(
    basic=tile('#a9cef8', shape(WHITE, SHIRT) + line(SKY, 'M36 14 Q50 28 64 14', 4)),
    formal=tile(NAVY, shape(WHITE, 'M8 26 L44 42 V58 L8 74 Q16 50 8 26Z M92 26 L56 42 V58 L92 74 Q84 50 92 26Z') + box(SUN, 40, 38, 20, 24, 6)),
    boho=tile('#e0a567', around(disc(CREAM, 50, 20, 12, 17), 8) + disc(CORAL, 50, 50, 17) + around(disc(SUN, 50, 42, 3), 6)),
    rock=tile(INK, shape(SUN, 'M60 4 L20 56 H46 L38 96 82 40 H54Z')),
    sporty=tile(TEAL, shape(WHITE, 'M8 34 Q20 44 34 32 L60 58 Q90 60 94 76 H8Z') + box(CORAL, 6, 74, 90, 12, 6) + line(CORAL, 'M36 46 L46 38 M46 56 L56 48', 5)),
    psychodelic=tile(PLUM, disc(PINK, 50, 50, 46) + around(shape(SUN, 'M50 50 Q58 26 42 6 Q62 6 70 14 Q72 36 50 50Z'), 5) + disc(PLUM, 50, 50, 10)),
    costume=tile(CORAL, shape(INK, 'M4 34 Q26 22 50 36 Q74 22 96 34 Q94 72 70 72 Q56 70 50 58 Q44 70 30 72 Q6 72 4 34Z') + disc(CREAM, 28, 50, 11, 8) + disc(CREAM, 72, 50, 11, 8)
                 + shape(SUN, 'M76 26 Q78 4 94 2 Q98 18 84 30Z')),
    none=tile('#ede6db', line(STEEL, 'M26 50 H74', 12)),
    unknown=tile('#ede6db', line('#a79cb5', 'M34 34 Q36 16 52 16 Q68 17 67 33 Q65 45 50 52 v12', 10) + disc('#a79cb5', 50, 84, 7)))
SEASONS = dict(
    winter=tile('#58a8f5', around(line(WHITE, 'M50 50 V6 M50 22 L38 12 M50 22 L62 12', 7), 6)),
    midseason=tile('#55b56d', shape(SUN, 'M50 50 Q10 52 8 8 Q52 10 50 50Z') + shape(CORAL, 'M50 62 Q54 24 94 26 Q92 66 50 62Z') + line(BROWN, 'M24 24 Q48 44 50 94 M80 38 Q56 50 50 74', 5)),
    summer=tile('#ff9a4d', around(line(CREAM, 'M50 4 V16', 9), 8) + disc(SUN, 50, 50, 25) + face(50, 48, 9, BROWN)))

if __name__ == '__main__':
    for name, sign in STYLES.items():
        save(sign, PICTURES / f'Styles/Style_{name}.png')
    for name, sign in SEASONS.items():
        save(sign, PICTURES / f'Seasons/Season_{name}.png')
    for name, scenery in CLOTHESLINES.items():
        save(scenery(), ART.parent / f'assets/New_GUI/Moda/seasons/{name}.jpg', 560, 240, 840)
