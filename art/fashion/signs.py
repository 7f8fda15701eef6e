"""The kinds of fashion videos, 100 x 100."""
from garments import OUTFITS, dress, shirt, trousers
from heroes import DARK, star
from pen import *


def tile(colour, drawing, size=.78):
    return box(colour, 2, 2, 96, 96, 26) + placed(drawing, size=size)


BUBBLE = shape(WHITE, 'M8 14 H70 Q82 14 82 26 V48 Q82 60 70 60 H34 L18 76 V60 H14 Q4 60 4 48 V26 Q4 14 14 14Z')

VIDEOS = dict(
    outfit=tile('#ffb6cf', placed(OUTFITS['formal'], 0, 4, .98)),
    totalcolorlook=tile('#fff0c9', ''.join(placed(shape(c, 'M50 6 Q84 50 76 70 Q66 92 50 92 Q34 92 24 70 Q16 50 50 6Z') + faint(disc(WHITE, 38, 66, 7, 10), .5), x, y, s) for c, x, y, s in ((CORAL, -24, 12, .62), ('#58a8f5', 24, 12, .62), (SUN, 0, -14, .66)))),
    haul=tile('#a5e0cd', placed(line(DARK, 'M34 36 Q34 8 50 8 Q66 8 66 36', 6) + box(CORAL, 18, 32, 64, 62, 6) + star(WHITE, 50, 64, 34), -16, 4, .78, -8) + placed(line(DARK, 'M34 36 Q34 8 50 8 Q66 8 66 36', 6) + box(VIOLET, 18, 32, 64, 62, 6) + disc(WHITE, 50, 62, 13), 20, 10, .66, 9)),
    doityourself=tile('#cfc1fb', line('#6f7fb5', 'M34 62 L74 8 M66 62 L26 8', 9) + ring(CORAL, 27, 78, 14, 9) + ring(CORAL, 73, 78, 14, 9) + disc(DARK, 50, 40, 4)),
    brandinfluencer=tile('#ffe38a', placed(shape('#c42e70', 'M8 48 L48 8 H90 V52 L50 92Z') + disc(WHITE, 74, 25, 7) + star(WHITE, 48, 52, 38), 0, 0, .96)),
    modashow=tile('#3a2a6b', shape('#ffe9b0', 'M50 -4 L12 100 H88Z') + placed(dress(CORAL), 0, 8, .8)),
    talkaboutmoda=tile('#a9cef8', placed(BUBBLE + placed(shirt(CORAL), -7, -13, .42), -4, -6, .82) + placed(shape(SUN, 'M18 20 H82 V64 H70 L72 82 54 64 H18Z') + placed(trousers(NAVY), 0, -8, .36), 24, 28, .62)),
)
