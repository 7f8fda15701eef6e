"""Writes and reads the game's models. No Blender needed.

The scripts think like Blender (z up, fronts look to -y); the file holds y up, fronts look to +z.

    g = Glb()
    top = g.node('desk', extras={'about': 'free'})
    g.mesh(top, [Part(points, faces, colours, Paint(rough=.5, grain=.6))])
    g.node('seat', top, at=(0, -.6, 0))
    g.save('assets/house/desk.glb')
"""
import json
import struct
from dataclasses import dataclass, field
from pathlib import Path

import numpy as np
from colours import linear, srgb

FLOAT, USHORT, UBYTE, UINT = 5126, 5123, 5121, 5125
KINDS = {FLOAT: np.float32, USHORT: np.uint16, UBYTE: np.uint8, UINT: np.uint32}
WIDTH = {'SCALAR': 1, 'VEC2': 2, 'VEC3': 3, 'VEC4': 4, 'MAT4': 16}


def turned(p):
    """z up to y up; the same for points and directions."""
    p = np.asarray(p, float)
    return np.stack([p[..., 0], p[..., 2], -p[..., 1]], -1)


def back(p):
    """y up to z up."""
    p = np.asarray(p, float)
    return np.stack([p[..., 0], -p[..., 2], p[..., 1]], -1)


@dataclass(frozen=True)
class Paint:
    """How a surface looks. tint 1 to 4 multiplies the colours by the material's _Color to _Color4,
    whose default is `colour`; paint such surfaces near white."""
    rough: float = .65
    glow: str = ''       # colour of its own light
    grain: float = 0     # wood, 0 to 1; below 0 it runs along z instead of x
    tint: int = 0
    colour: str = ''     # what the tint is at first
    clear: float = 1     # below 1 one sees through
    name: str = ''
    picture: bool = False   # the game puts a picture on it, as one sees it from the front

    def material(self):
        m = {'name': 'picture' if self.picture else self.name or f'paint{self.tint or ""}',
             'pbrMetallicRoughness': {'baseColorFactor': [1, 1, 1, self.clear], 'metallicFactor': 0, 'roughnessFactor': self.rough},
             'extras': {'grain': self.grain, 'tint': self.tint}}
        if self.glow:
            m['emissiveFactor'] = [round(float(c), 4) for c in linear(self.glow)]
        if self.colour:
            m['extras']['colour'] = self.colour
        if self.clear < 1:
            m['alphaMode'] = 'BLEND'
        return m


@dataclass
class Part:
    """Triangles with one paint. faces may be triangles or quads; colours: 'rrggbb' or sRGB, one a point.
    joints: (points, 4) indices into the skin; morphs: name -> moved points."""
    points: np.ndarray
    faces: np.ndarray
    colours: object = 'ffffff'
    paint: Paint = field(default_factory=Paint)
    normals: np.ndarray = None
    joints: np.ndarray = None
    weights: np.ndarray = None
    morphs: dict = None


def triangles(faces):
    f = np.asarray(faces)
    if f.ndim == 2 and f.shape[1] == 4:
        f = np.concatenate([f[:, [0, 1, 2]], f[:, [0, 2, 3]]])
    return f


def smooth(points, faces):
    """A normal for each point, larger faces count more."""
    f = triangles(faces)
    p = np.asarray(points, float)
    across = np.cross(p[f[:, 1]] - p[f[:, 0]], p[f[:, 2]] - p[f[:, 0]])
    n = np.zeros_like(p)
    for i in range(3):
        np.add.at(n, f[:, i], across)
    return n / np.maximum(np.linalg.norm(n, axis=1), 1e-12)[:, None]


def whole(part):
    """The part without unused points and triangles that have no area (in any morph)."""
    f, p = triangles(part.faces), np.asarray(part.points, float)
    area = lambda q: np.linalg.norm(np.cross(q[f[:, 1]] - q[f[:, 0]], q[f[:, 2]] - q[f[:, 0]]), axis=1)
    f = f[np.max([area(np.asarray(q)) for q in [p, *(part.morphs or {}).values()]], 0) > 1e-9]
    used, f = np.unique(f, return_inverse=True)
    take = lambda a: None if a is None else np.asarray(a)[used]
    colours = srgb(part.colours)
    colours = np.tile(colours, (len(used), 1)) if colours.ndim == 1 else colours[used]
    normals = smooth(p, triangles(part.faces)) if part.normals is None else part.normals
    return Part(p[used], f.reshape(-1, 3), colours, part.paint, take(normals), take(part.joints), take(part.weights),
                {k: take(m) for k, m in part.morphs.items()} if part.morphs else None)


class Glb:
    def __init__(self, **extras):
        self.json = {'asset': {'version': '2.0', 'generator': 'art/common/glb.py', **({'extras': extras} if extras else {})},
                     'scene': 0, 'scenes': [{'nodes': []}], 'nodes': [], 'meshes': [], 'materials': [], 'accessors': [], 'bufferViews': []}
        self.bytes = bytearray()
        self.paints = {}

    def node(self, name, parent=None, at=(0, 0, 0), turn=None, extras=None):
        """An empty node; at is seen from its parent; turn: quaternion (x, y, z, w) in the file's axes."""
        n = {'name': name}
        if np.any(at):
            n['translation'] = [round(float(a), 6) for a in turned(at)]
        if turn is not None:
            n['rotation'] = [float(t) for t in turn]
        if extras:
            n['extras'] = extras
        self.json['nodes'].append(n)
        index = len(self.json['nodes']) - 1
        if parent is None:
            self.json['scenes'][0]['nodes'].append(index)
        else:
            self.json['nodes'][parent].setdefault('children', []).append(index)
        return index

    def mesh(self, node, parts, skin=None):
        """Gives a node its triangles. Parts with equal paint become one."""
        made, parts = [], [part for part in map(whole, parts) if len(part.faces)]
        names = list(dict.fromkeys(name for part in parts for name in part.morphs or ()))
        for part in parts:
            a = {'POSITION': self.store(turned(part.points), FLOAT, 'VEC3', 34962, True),
                 'NORMAL': self.store(turned(part.normals), FLOAT, 'VEC3', 34962),
                 'COLOR_0': self.store(np.c_[np.clip(np.round(part.colours * 255), 0, 255), np.full(len(part.points), 255)], UBYTE, 'VEC4', 34962, False, True)}
            if part.paint.picture:
                low, high = part.points.min(0), part.points.max(0)
                seen = (part.points - low) / np.maximum(high - low, 1e-9)
                a['TEXCOORD_0'] = self.store(np.stack([seen[:, 0], 1 - seen[:, 2]], -1), FLOAT, 'VEC2', 34962)
            if part.joints is not None:
                a['JOINTS_0'] = self.store(part.joints, UBYTE, 'VEC4', 34962)
                a['WEIGHTS_0'] = self.store(bytes_that_sum(part.weights), UBYTE, 'VEC4', 34962, False, True)
            kind = USHORT if len(part.points) < 65536 else UINT
            p = {'attributes': a, 'indices': self.store(part.faces.ravel(), kind, 'SCALAR', 34963), 'material': self.material(part.paint)}
            if part.morphs:
                known = names[:1 + max(map(names.index, part.morphs))]  # found by their number
                p['targets'] = [{'POSITION': self.store(turned(part.morphs.get(n, part.points) - part.points), FLOAT, 'VEC3', 34962, True)} for n in known]
            made.append(p)
        m = {'name': self.json['nodes'][node]['name'], 'primitives': made}
        if names:
            m['extras'], m['weights'] = {'targetNames': names}, [0] * len(names)
        self.json['meshes'].append(m)
        self.json['nodes'][node]['mesh'] = len(self.json['meshes']) - 1
        if skin is not None:
            self.json['nodes'][node]['skin'] = skin

    def skin(self, joints, inverse):
        """joints: nodes; inverse: their inverse bind matrices in the file's axes, (n, 4, 4)."""
        matrices = np.transpose(inverse, (0, 2, 1)).reshape(len(joints), 16)
        self.json.setdefault('skins', []).append({'joints': list(joints), 'skeleton': joints[0], 'inverseBindMatrices': self.store(matrices, FLOAT, 'MAT4')})
        return len(self.json['skins']) - 1

    def clip(self, name, tracks, extras=None):
        """tracks: (node, 'rotation' or 'translation', times, values in the file's axes)."""
        a = {'name': name, 'samplers': [], 'channels': []}
        if extras:
            a['extras'] = extras
        stored = {}
        for node, path, times, values in tracks:
            key = tuple(np.round(times, 6))
            if key not in stored:
                stored[key] = self.store(np.asarray(times), FLOAT, 'SCALAR', None, True)
            a['samplers'].append({'input': stored[key], 'interpolation': 'LINEAR', 'output': self.store(np.asarray(values), FLOAT, f'VEC{np.shape(values)[1]}')})
            a['channels'].append({'sampler': len(a['samplers']) - 1, 'target': {'node': node, 'path': path}})
        self.json.setdefault('animations', []).append(a)

    def material(self, paint):
        if paint not in self.paints:
            self.paints[paint] = len(self.json['materials'])
            self.json['materials'].append(paint.material())
        return self.paints[paint]

    def store(self, values, kind, shape, target=None, bounds=False, normalized=False):
        a = np.ascontiguousarray(np.asarray(values).astype(KINDS[kind]))
        while len(self.bytes) % 4:
            self.bytes.append(0)
        view = {'buffer': 0, 'byteOffset': len(self.bytes), 'byteLength': a.nbytes}
        if target:
            view['target'] = target
        self.bytes += a.tobytes()
        self.json['bufferViews'].append(view)
        accessor = {'bufferView': len(self.json['bufferViews']) - 1, 'componentType': kind, 'count': a.size // WIDTH[shape], 'type': shape}
        if normalized:
            accessor['normalized'] = True
        if bounds:
            flat = a.reshape(-1, WIDTH[shape])
            accessor['min'], accessor['max'] = flat.min(0).tolist(), flat.max(0).tolist()
        self.json['accessors'].append(accessor)
        return len(self.json['accessors']) - 1

    def triangles(self):
        return sum(self.json['accessors'][p['indices']]['count'] for m in self.json['meshes'] for p in m['primitives']) // 3

    def save(self, path):
        self.json['buffers'] = [{'byteLength': len(self.bytes)}]
        text = json.dumps({k: v for k, v in self.json.items() if v != []}, separators=(',', ':')).encode()
        text += b' ' * (-len(text) % 4)
        data = bytes(self.bytes) + b'\0' * (-len(self.bytes) % 4)
        path = Path(path)
        path.parent.mkdir(parents=True, exist_ok=True)
        path.write_bytes(struct.pack('<4sII', b'glTF', 2, 28 + len(text) + len(data)) + struct.pack('<I4s', len(text), b'JSON') + text
                         + struct.pack('<I4s', len(data), b'BIN\0') + data)


def bytes_that_sum(weights):
    """Weights as bytes that add up to exactly 255."""
    w = np.asarray(weights, float)
    b = np.floor(w / np.maximum(w.sum(1, keepdims=True), 1e-9) * 255).astype(int)
    b[np.arange(len(b)), w.argmax(1)] += 255 - b.sum(1)
    return b


def load(path):
    """The JSON of a .glb and a function that gives an accessor's values (in the file's axes)."""
    data = Path(path).read_bytes()
    size = struct.unpack_from('<I', data, 12)[0]
    j, rest = json.loads(data[20:20 + size]), data[28 + size:]

    def read(index):
        a = j['accessors'][index]
        kind, wide = KINDS[a['componentType']], WIDTH[a['type']]
        v = np.frombuffer(rest, kind, a['count'] * wide, j['bufferViews'][a['bufferView']]['byteOffset']).reshape(-1, wide)
        return v / np.iinfo(kind).max if a.get('normalized') else v

    return j, read
