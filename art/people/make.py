"""Makes assets/people. From the repository's root:

    blender -b --factory-startup --python art/people/make.py                        everything
    blender -b --factory-startup --python art/people/make.py -- woman/hair clips    only what starts so
"""
import sys
from pathlib import Path

HERE = Path(__file__).resolve().parent
sys.path[:0] = [str(HERE), str(HERE.parent / 'common')]
OUT = HERE.parents[1] / 'assets/people'

import acts
import cast
import clips
import cooking
import fashion
import music
import reactions
import gaming
import skeleton
import stances
import together
import visitors
from glb import Glb
from pieces import MAKERS
from wardrobe import BODIES, PIECES


def piece(path, make, **numbers):
    sex, slot, name = path.split('/')
    g = Glb()
    skin = skeleton.skin(g)
    g.mesh(g.node(f'{slot}_{name}'), MAKERS[make](BODIES[sex], **numbers), skin)
    g.save(OUT / f'{path}.glb')
    print(f'{path:28}{g.triangles():6} triangles{(OUT / f"{path}.glb").stat().st_size / 1024:8.0f} KB', flush=True)


def member(name, **look):
    """The face has morphs and nothing else has: two meshes."""
    g = Glb()
    skin = skeleton.skin(g)
    parts = cast.member(**look)
    g.mesh(g.node('face'), [part for part in parts if part.morphs], skin)
    g.mesh(g.node('body'), [part for part in parts if not part.morphs], skin)
    g.save(OUT / f'cast/{name}.glb')


def bones():
    g = Glb()
    skeleton.build(g)
    g.save(OUT / 'skeleton.glb')


if __name__ == '__main__':
    asked = sys.argv[sys.argv.index('--') + 1:] if '--' in sys.argv else ['']
    wanted = lambda path: any(path.startswith(a) for a in asked)
    if wanted('skeleton'):
        bones()
    if wanted('clips'):
        clips.record(OUT / 'clips.glb')
    if wanted('acts'):
        clips.record(OUT / 'acts.glb', acts.ACTS)
    for name, movements in (('together', together.TOGETHER), ('visitors', visitors.VISITORS), ('stances', stances.STANCES), ('reactions', reactions.REACTIONS), ('fashion', fashion.FASHION)):
        if wanted(name):
            clips.record(OUT / f'{name}.glb', movements)
    if wanted('gaming'):
        clips.record(OUT / 'gaming.glb', gaming.GAMING)
    for name, look in cast.CAST.items():
        if wanted(f'cast/{name}'):
            member(name, **look)
    if wanted('music'):
        clips.record(OUT / 'music.glb', music.CLIPS)
        music.write_holds(OUT.parent / 'Musica/Holds')
    if wanted('cooking'):
        clips.record(OUT / 'cooking.glb', cooking.CLIPS)
        cooking.write_holds(OUT.parent / 'Cocina/Holds')
    for path, how in PIECES.items():
        if wanted(path):
            piece(path, **how)
