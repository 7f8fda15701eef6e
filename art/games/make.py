"""The flat pictures of games and their videos:  python3 art/games/make.py  (needs rsvg-convert)"""
import sys
from pathlib import Path

ART = Path(__file__).resolve().parents[1]
sys.path.append(str(ART / 'common'))
from heroes import HEROES, sticker
from pen import save
from sceneries import OF_GAMES, PLACES
from signs import GAMING_VIDEOS, GENRES, LOST_CLIP, MAKERS, OTHER_VIDEOS
from song_heroes import SONG_HEROES

ASSETS = ART.parent / 'assets'
BACKGROUNDS = ASSETS / 'CaratulaGen/Backgrounds'

for name, hero in (HEROES | SONG_HEROES).items():
    save(sticker(hero), ASSETS / f'CaratulaGen/Heroes/{name}.png', pixels=192)
for name, scenery in OF_GAMES.items():
    save(f'<g transform="translate(-50 0)">{scenery}</g>', BACKGROUNDS / f'backgr_{name}.png', pixels=256)
    save(scenery, BACKGROUNDS / f'backgr_{name}_video.png', 200, 100, 512)
for name, place in PLACES.items():
    save(place, BACKGROUNDS / f'fondo_{name}.png', 200, 100, 512)
for name, sign in GENRES.items():
    save(sign, ASSETS / f'Generes/Iconos generos/{name}.png', pixels=64)
for folder, signs in (('Gaming', GAMING_VIDEOS), ('Generic', OTHER_VIDEOS)):
    for name, sign in signs.items():
        save(sign, ASSETS / f'GUI2.0/VideoTypes/{folder}/icon_128_tipo_{name}.png')
for row in (ASSETS / 'tables/Gaming_platform.tsv').read_text().splitlines():
    if row[:1].isdigit():
        name = row.split('\t')[7]
        save(next(mark for maker, mark in MAKERS.items() if name.startswith(maker)), ASSETS / f'LogosConsolas/{name}.png', pixels=64)
save(LOST_CLIP, ASSETS / 'ClipsScreenshots/error.png', 200, 100, 256)
