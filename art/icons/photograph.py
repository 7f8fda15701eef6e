"""Takes the pictures of things.py for the interface: assets/ui/things/NAME.png. From the repository's root:

    blender -b --factory-startup --python art/icons/photograph.py [-- names]
"""
import sys
import tempfile
from pathlib import Path

HERE = Path(__file__).resolve().parent
sys.path[:0] = [str(HERE), str(HERE.parent / 'common'), str(HERE.parent / 'house')]

import bpy
import glb
import preview
import studio
from catalogue import PIECES
from make import write

PIECES.clear()  # the furniture
import things  # noqa: F401,E402  (fills them anew)

SIZE = 144
OUT = HERE.parents[1] / 'assets/ui/things'


def frame(top):
    """As large as the thing is, from a little above."""
    bpy.context.view_layer.update()
    corners = [o.matrix_world @ v.co for o in top.children_recursive if o.type == 'MESH' for v in o.data.vertices]
    middle = [(min(c[i] for c in corners) + max(c[i] for c in corners)) / 2 for i in range(3)]
    wide, high = (max(c[i] for c in corners) - min(c[i] for c in corners) for i in (0, 2))
    studio.camera((middle[0], middle[1] - 5, middle[2] + .6), middle, 50)
    lens = bpy.context.scene.camera.data
    lens.type, lens.ortho_scale = 'ORTHO', max(wide, high) * 1.07


for name in sys.argv[sys.argv.index('--') + 1:] if '--' in sys.argv else PIECES:
    studio.clear()
    file = glb.Glb()
    write(PIECES[name](), file)
    with tempfile.TemporaryDirectory() as folder:
        file.save(Path(folder) / 'thing.glb')
        frame(preview.place(Path(folder) / 'thing.glb'))
    # Even light from the front: a thumbnail has no room for deep shadows.
    studio.light('SUN', (-1.5, -4, 3), (0, 0, 0), (1, .97, .92), 1.7, .4)
    studio.sky((1, 1, 1), .75)
    bpy.context.scene.render.film_transparent = True
    OUT.mkdir(exist_ok=True)
    studio.shoot(OUT / f'{name}.png', SIZE, SIZE, 48)
