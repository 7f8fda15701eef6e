"""Makes the flat pictures of the music channel:   python3 art/music/pictures.py   (needs librsvg2-bin)"""
import sys
from pathlib import Path

ROOT = Path(__file__).resolve().parents[2]
sys.path.append(str(ROOT / 'art/common'))

from halls import HALLS
from motifs import *
from sceneries import SCENERIES

GENRES = dict(  # sign, backing, the name and the pattern of its covers
    Rock=(guitar(SUN), RED, 'rock_00', 'rays'), Pop=(microphone(), '#f076a8', 'pop', 'bubbles'), Metal=(anvil(), '#4b3f6b', 'metal', 'peaks'),
    Punk=(goose(PINK), '#3f9b52', 'punk', 'checks'), Hip_Hop=(boombox(SUN), '#e07a30', 'hip_hop_rap', 'skyline'), Classic=(keys(), '#b9854f', 'classic', 'waves'),
    Jazz=(saxophone(), PLUM, 'jazz', 'skyline'), Blues=(harmonica(), NAVY, 'blues', 'waves'), Dance=(mirror_ball(), '#7a55e0', 'dance', 'rays'),
    Electronic=(robot(), '#1f7f8f', 'electronic', 'bars'), Reggae=(palm(), '#3fa7d6', 'reggae', 'waves'))
STATIONS = dict(
    radio_teaspoon=(teacup(), CORAL), tram_fm=(tram(), SKY), radio_nap=(pillow(), VIOLET), fog_fm=(fog(), '#8496b8'), wake_up_goose=(goose(), RED),
    radio_uncle=(uncle(), LEAF), harbor_hum=(anchor(), NAVY), other_station=(signpost(), TEAL), radio_elbow=(elbow(), PLUM),
    gravel_hour=(pebbles(), '#695e7b'), waffle_wave=(waffle(), '#f076a8'), moon_radio=(moon(), INK))
LICENCES = dict(hum=TEAL, whistle=NAVY, sing=PLUM, sing_loudly=RED)
VIDEO_TYPES = dict(
    cover=(record(CORAL), SKY), originalsong=(page() + placed(pencil(), 22, 4, .8), CORAL), music_lessons=(board(), VIOLET), videoclip=(clapper(), MINT),
    concert=(stage(), NAVY), duet=(placed(microphone(PINK), 15, 2, .8) + placed(microphone(), -15, 2, .8, -44), TEAL))
PATTERNS = dict(  # over 180 x 100
    rays=''.join(placed(shape(WHITE, 'M50 50 L38 -90 H62z'), 40, -10, 1, turn) for turn in range(0, 360, 24)),
    bubbles=''.join(disc(WHITE, i * 47 % 180, i * 31 % 100, 4 + i * 7 % 11) for i in range(22)),
    peaks=shape(WHITE, 'M0 100 ' + ' '.join(f'L{i * 15} {78 if i % 2 else 24 + i * 17 % 30}' for i in range(13)) + ' V100z'),
    checks=''.join(box(WHITE, x * 12.5, y * 12.5, 12.5, 12.5) for x in range(15) for y in range(8) if (x + y) % 2),
    skyline=''.join(box(WHITE, i * 15, 30 + i * 23 % 37, 13, 80, 2) for i in range(12)),
    waves=''.join(line(WHITE, f'M-10 {y}' + ' q10 -9 20 0 t20 0' * 5, 4) for y in range(12, 100, 16)),
    bars=''.join(box(WHITE, i * 10 + 1, 92 - j * 8, 8, 6, 1) for i in range(18) for j in range(4 + i * 5 % 8)))


def tile(sign, backing):
    return box(backing, 0, 0, 100, 100, 24) + placed(sign, size=.9)


def cover(backing, pattern, wide, sign=''):
    """The game puts a song's figures before the disc, the title below, and on a video's picture whoever plays."""
    ground = box(backing, 0, 0, wide, 100) + faint(placed(PATTERNS[pattern], (wide - 180) / 2), .16)
    x = wide - 100 + 16 * (wide > 100)
    sparkles = placed(sparkle(CREAM), x - 36, -32, .12) + placed(sparkle(CREAM), x + 36, 2, .09)
    return ground + faint(disc(INK, x + 52, 41, 32), .2) + faint(disc(WHITE, x + 50, 38, 32), .25) + placed(sign, x, -12, .68) + sparkles


def write(path, drawing, wide=100, pixels=128):
    save(drawing, ROOT / 'assets' / f'{path}.png', wide, 100, pixels)


COVERS = 'CaratulaGen/Backgrounds/Musica/backgr_'
for genre, (sign, backing, *_) in GENRES.items():
    write(f'Generes/MusicStyles/{genre}_icon', tile(sign, backing))
for _, backing, name, pattern in (*GENRES.values(), ('', '#2d5f8f', 'rock_01', 'peaks')):
    write(COVERS + name, cover(backing, pattern, 100), pixels=256)
    write(f'{COVERS}{name}_video', cover(backing, pattern, 178), 178, 456)
write(COVERS + 'lessons_video', cover(VIOLET, 'waves', 178, board()), 178, 456)
for name, look in STATIONS.items():
    write(f'GUI/Musica/MusicStations/{name}', tile(*look), pixels=192)
for waves, (name, backing) in enumerate(LICENCES.items(), 1):
    write(f'GUI/Musica/Licenses/copyright_song_license_{name}', tile(bird(waves), backing))
for name, look in VIDEO_TYPES.items():
    write(f'GUI2.0/VideoTypes/Musica/{name}', tile(*look))
for level, scenery in enumerate(SCENERIES, 1):
    write(f'Musica/Sceneries/scenery_{level}', scenery(), pixels=640)
for size, hall in enumerate(HALLS, 1):
    write(f'CaratulaGen/Backgrounds/Musica/fondo_concierto0{size}', hall(), 200, 512)
