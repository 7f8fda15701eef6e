"""The three ways to promote a video, 240 x 130 each."""
from emblems import *
from pen import *


def ground(colour):
    return box(colour, 0, 0, 240, 130) + ''.join(faint(disc(WHITE, 120, 110, r), .2) for r in (120, 86, 52))


def video(x, y, size):
    return placed(box(WHITE, 10, 22, 80, 56, 12) + box(TEAL, 15, 27, 70, 46, 8) + shape(WHITE, 'M43 39 V61 L62 50z'), x, y, size)


friends = (ground('#bfe8dc') + placed(bust(VIOLET), 6, 42, 1.05) + placed(bust(SUN, '#b9805a'), 134, 42, 1.05) + placed(bust(TEAL, '#eab48c'), 70, 54, .9)
           + video(70, -14, .72) + placed(heart(RED), 4, -22, .32, -14) + placed(heart(RED), 138, -20, .26, 14))
hashtag = (ground('#bcdcfb') + placed(phone(INK) + line(VIOLET, 'M47 35 L43 61 M57 35 L53 61 M40 43 H61 M39 53 H60', 3.6), 70, 18, 1.55, -6)
           + video(-2, -4, .56) + video(144, 34, .56) + placed(heart(RED), 134, -22, .34, 12) + placed(heart(PINK), 4, 48, .3, -12))
word_of_mouth = (ground('#ffe2a3') + line(INK, 'M62 76 v26', 13) + shape(CORAL, 'M34 52 H58 L112 22 V108 L58 80 H34z') + disc(RED, 113, 65, 9, 44)
                 + line(WHITE, 'M134 44 l12 -8 M136 65 h15 M134 86 l12 8', 5) + video(136, -22, .48) + video(152, 15, .56) + video(136, 52, .48))
PROMOTIONS = [friends, hashtag, word_of_mouth]
