"""Shows a dressed person in Blender, posed by a clip: reads the same files as the game."""
import bpy
import numpy as np
from glb import back, load
from preview import add


def matrices(j, turns, places):
    """From each node to the model, y up."""
    made = {}

    def walk(index, above):
        node = j['nodes'][index]
        x, y, z, w = turns.get(node['name'], node.get('rotation', (0, 0, 0, 1)))
        m = np.eye(4)
        m[:3, :3] = [[1 - 2 * (y * y + z * z), 2 * (x * y - z * w), 2 * (x * z + y * w)],
                     [2 * (x * y + z * w), 1 - 2 * (x * x + z * z), 2 * (y * z - x * w)],
                     [2 * (x * z - y * w), 2 * (y * z + x * w), 1 - 2 * (x * x + y * y)]]
        m[:3, 3] = places.get(node['name'], node.get('translation', (0, 0, 0)))
        made[index] = above @ m
        for child in node.get('children', ()):
            walk(child, made[index])

    for root in j['scenes'][0]['nodes']:
        walk(root, np.eye(4))
    return made


def sample(clips, name, time):
    """Turns and places of the joints, `time` 0 to 1 through the clip."""
    j, read = clips
    clip = next(a for a in j['animations'] if a['name'] == name)
    end = max(read(s['input']).max() for s in clip['samplers'])
    found = dict(rotation={}, translation={})
    for channel in clip['channels']:
        s = clip['samplers'][channel['sampler']]
        times, values = read(s['input'])[:, 0], read(s['output'])
        v = np.array([np.interp(time * end, times, values[:, i]) for i in range(values.shape[1])])
        found[channel['target']['path']][j['nodes'][channel['target']['node']]['name']] = v / np.linalg.norm(v) if len(v) == 4 else v
    return found['rotation'], found['translation']


def person(pieces, clips, clip='idle', time=0, at=(0, 0, 0), turn=0, **morphs):
    """pieces: paths of .glb files; smile=1 gives a face."""
    top = bpy.data.objects.new('person', None)
    top.location, top.rotation_euler = at, (0, 0, np.radians(turn))
    bpy.context.scene.collection.objects.link(top)
    turns, places = sample(clips, clip, time)
    for path in pieces:
        j, read = load(path)
        nodes = matrices(j, turns, places)
        skin = j['skins'][0]
        inverse = read(skin['inverseBindMatrices']).reshape(-1, 4, 4).transpose(0, 2, 1)
        bones = np.array([nodes[n] for n in skin['joints']]) @ inverse
        for mesh in j['meshes']:
            names = mesh.get('extras', {}).get('targetNames', [])
            for p in mesh['primitives']:
                a = p['attributes']
                points = read(a['POSITION']).astype(float)
                for name, weight in morphs.items():
                    if name in names:
                        points = points + weight * read(p['targets'][names.index(name)]['POSITION'])
                m = np.einsum('ij,ijkl->ikl', read(a['WEIGHTS_0']), bones[read(a['JOINTS_0'])])
                posed = np.einsum('ikl,il->ik', m[:, :3, :3], points) + m[:, :3, 3]
                normals = np.einsum('ikl,il->ik', m[:, :3, :3], read(a['NORMAL']))
                o = add(mesh['name'], back(posed), back(normals), read(a['COLOR_0'])[:, :3], read(p['indices']).reshape(-1, 3), j['materials'][p['material']])
                o.parent = top
    return top
