"""What fashion videos need: signs, covers and 24 backdrops.  python3 art/fashion/videos.py  (needs rsvg-convert)"""
import sys
from pathlib import Path

ART = Path(__file__).resolve().parents[1]
sys.path[1:1] = [str(ART / 'common'), str(ART / 'games')]
from backdrops import BACKDROPS
from garments import hanger
from heroes import star
from make import STYLES
from pen import *
from sceneries import BRIGHT, beams, rays, row, sky, strewn
from signs import VIDEOS

ASSETS = ART.parent / 'assets'
COVERS = ASSETS / 'CaratulaGen/Backgrounds/Moda'

# Behind somebody who wears an outfit of that style, 200 x 100; a cover shows the middle half.
COVER_GROUNDS = dict(
    basic=sky('#dcebfd', '#8fc4f7') + row(lambda x, i: faint(disc(WHITE, x, 18 + i % 2 * 30, 9), .4) + faint(disc(WHITE, x + 12, 66 + i % 2 * 18, 6), .4), 26),
    formal=sky('#27508f', '#5c8fd6') + rays(.14) + row(lambda x, i: faint(box(WHITE, x, 0, 2, 100), .14), 12),
    boho=sky('#ffe0b0', '#e89a6a') + ''.join(faint(ring(WHITE, 100, 46, r, 3), .4) for r in range(14, 100, 15)) + strewn(lambda x, y, i: disc(CREAM, x, y, 1.5), 40),
    rock=sky('#33294a', '#8e1b3e') + beams((CORAL, SUN)) + strewn(lambda x, y, i: star('#ffffff55', x, y, 6 + i % 3 * 4), 20),
    sporty=sky('#2f9c8d', '#a5e0cd') + row(lambda x, i: faint(f'<path d="M{x} 100 L{x + 50} 0 h12 L{x + 12} 100Z" fill="{WHITE}"/>', .28), 34, -50),
    psychodelic=sky('#e85fb0', '#ffb36b') + ''.join(f'<ellipse cx="100" cy="48" rx="{r}" ry="{r * .8}" fill="{BRIGHT[i % 5]}" transform="rotate({i * 11} 100 48)"/>' for i, r in enumerate(range(130, 10, -13))),
    costume=sky('#6c4ad9', '#c9a2ff') + rays(.2) + strewn(lambda x, y, i: placed(box(BRIGHT[i % 5], 46, 44, 8, 12, 2), x - 50, y - 50, .6, i * 40), 46),
)


def bagged(sign):
    """An outfit that somebody sent. What is inside is seen when it is worn; its style can be told."""
    bag = 'M50 19 L72 28 Q80 32 80 40 V86 Q80 91 75 91 H25 Q20 91 20 86 V40 Q20 32 28 28Z'
    return (faint(disc(INK, 50, 94, 30, 3), .2) + placed(hanger(), 0, -32, .5) + shape(SAND, bag)
            + line('#d9c7ab', 'M50 22 V88', 2.5) + box(SUN, 47.5, 26, 5, 9, 2) + placed(sign, 0, 11, .44))


for name, sign in VIDEOS.items():
    save(sign, ASSETS / f'GUI2.0/VideoTypes/Moda/icon_128_tipo_{name}.png')
for name, ground in COVER_GROUNDS.items():
    save(f'<g transform="translate(-50 0)">{ground}</g>', COVERS / f'Style_background_{name}.png', pixels=256)
    save(ground, COVERS / f'Style_background_{name}_video.png', 200, 100, 512)
    save(bagged(STYLES[name]), COVERS / f'SpecialOutfitPortrait/Style_background_{name}_mission.png', pixels=256)
for name, backdrop in BACKDROPS.items():
    save(backdrop, ASSETS / f'Moda/Atrezzo/backdrop_{name}.jpg', 200, 100, 1024)
    save(backdrop, ASSETS / f'Moda/Atrezzo/small/backdrop_{name}.jpg', 200, 100, 400)  # for lists
