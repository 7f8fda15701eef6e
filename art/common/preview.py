"""Shows .glb files in Blender: loads what the game will load, with its colours, paints and nodes."""
import bpy
import numpy as np
from colours import linear
from glb import back, load
from mathutils import Matrix, Quaternion, Vector

_materials = {}


def material(m):
    """The same look from Blender's nodes: vertex colour times tint, gloss, glow."""
    key = str(m)
    if key not in _materials:
        made = bpy.data.materials.new(m['name'])
        made.use_nodes = True
        n, l = made.node_tree.nodes, made.node_tree.links
        face, colour, mix = n['Principled BSDF'], n.new('ShaderNodeVertexColor'), n.new('ShaderNodeMixRGB')
        colour.layer_name, mix.blend_type = 'Col', 'MULTIPLY'
        mix.inputs[0].default_value = 1
        tint = m.get('extras', {}).get('colour') if m.get('extras', {}).get('tint') else None
        mix.inputs[2].default_value = (*linear(tint or 'ffffff'), 1)
        l.new(colour.outputs[0], mix.inputs[1])
        l.new(mix.outputs[0], face.inputs['Base Color'])
        pbr = m['pbrMetallicRoughness']
        face.inputs['Roughness'].default_value, face.inputs['Specular'].default_value = pbr['roughnessFactor'], .3
        face.inputs['Alpha'].default_value = pbr['baseColorFactor'][3]
        if 'emissiveFactor' in m:
            face.inputs['Emission'].default_value, face.inputs['Emission Strength'].default_value = (*m['emissiveFactor'], 1), 1
        _materials[key] = made
    return _materials[key]


def matrix(node):
    x, y, z, w = node.get('rotation', (0, 0, 0, 1))
    return Matrix.LocRotScale(Vector(node.get('translation', (0, 0, 0))), Quaternion((w, x, y, z)), Vector(node.get('scale', (1, 1, 1))))


UPRIGHT = Matrix(((1, 0, 0, 0), (0, 0, -1, 0), (0, 1, 0, 0), (0, 0, 0, 1)))


def add(name, points, normals, colours, faces, paint):
    """A Blender object from points that are z up already."""
    mesh = bpy.data.meshes.new(name)
    mesh.from_pydata(points.tolist(), [], faces.tolist())
    mesh.materials.append(material(paint))
    mesh.color_attributes.new('Col', 'FLOAT_COLOR', 'POINT').data.foreach_set('color', np.c_[linear(colours), np.ones(len(colours))].astype(np.float32).ravel())
    mesh.polygons.foreach_set('use_smooth', [True] * len(mesh.polygons))
    mesh.use_auto_smooth = True
    mesh.normals_split_custom_set_from_vertices(normals.tolist())
    o = bpy.data.objects.new(name, mesh)
    bpy.context.scene.collection.objects.link(o)
    return o


def place(path, at=(0, 0, 0), turn=0, hide=()):
    """A model without bones, at a place (z up), turned in degrees."""
    j, read = load(path)
    top = bpy.data.objects.new(str(path), None)
    top.location, top.rotation_euler = at, (0, 0, np.radians(turn))
    bpy.context.scene.collection.objects.link(top)

    def walk(index, above):
        node = j['nodes'][index]
        here = above @ matrix(node)
        if node['name'] in hide:
            return
        for p in j['meshes'][node['mesh']]['primitives'] if 'mesh' in node else ():
            a = p['attributes']
            o = add(node['name'], back(read(a['POSITION'])), back(read(a['NORMAL'])), read(a['COLOR_0'])[:, :3], read(p['indices']).reshape(-1, 3), j['materials'][p['material']])
            o.parent, o.matrix_local = top, UPRIGHT @ here @ UPRIGHT.inverted()
        for child in node.get('children', ()):
            walk(child, here)

    for root in j['scenes'][0]['nodes']:
        walk(root, Matrix.Identity(4))
    return top
