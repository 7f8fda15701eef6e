"""Light, camera and pictures."""
import bpy
from mathutils import Vector


def clear():
    bpy.ops.wm.read_factory_settings(use_empty=True)
    import preview
    preview._materials.clear()


def light(kind, at, to, colour, power, size):
    l = bpy.data.lights.new(kind, kind)
    l.color, l.energy = colour, power
    if kind == 'SUN':
        l.angle = size
    else:
        l.size = size
    o = bpy.data.objects.new(kind, l)
    o.location = at
    o.rotation_euler = (Vector(to) - Vector(at)).to_track_quat('-Z', 'Y').to_euler()
    bpy.context.scene.collection.objects.link(o)
    return o


def sky(colour, power=1.):
    w = bpy.data.worlds.new('sky')
    bpy.context.scene.world = w
    w.use_nodes = True
    w.node_tree.nodes['Background'].inputs[0].default_value = (*colour, 1)
    w.node_tree.nodes['Background'].inputs[1].default_value = power


def portrait_light():
    """Warm key from the left, bluish fill from the right, a rim from behind."""
    light('SUN', (-2, -3, 3.4), (0, 0, .8), (1, .93, .83), 1.9, .2)
    light('SUN', (3, -2, 1.5), (0, 0, 1), (.75, .85, 1), .40, .6)
    light('SUN', (1.5, 3, 2.5), (0, 0, 1), (1, .95, .9), .8, .3)
    sky((.80, .79, .82), .52)


def camera(at, to, lens):
    c = bpy.data.cameras.new('camera')
    c.lens = lens
    o = bpy.data.objects.new('camera', c)
    o.location = at
    o.rotation_euler = (Vector(to) - Vector(at)).to_track_quat('-Z', 'Y').to_euler()
    bpy.context.scene.collection.objects.link(o)
    bpy.context.scene.camera = o


def smooth_noise(scene):
    """Blurs grain but no edges."""
    scene.use_nodes = True
    n, l = scene.node_tree.nodes, scene.node_tree.links
    n.clear()
    picture, blur, out = n.new('CompositorNodeRLayers'), n.new('CompositorNodeBilateralblur'), n.new('CompositorNodeComposite')
    blur.iterations, blur.sigma_color, blur.sigma_space = 2, .10, 3
    l.new(picture.outputs['Image'], blur.inputs['Image'])
    l.new(picture.outputs['Image'], blur.inputs['Determinator'])
    l.new(blur.outputs[0], out.inputs['Image'])


def shoot(path, wide, high, samples=64):
    s = bpy.context.scene
    s.render.engine = 'CYCLES'
    s.cycles.samples = samples
    smooth_noise(s)
    s.cycles.use_denoising = False  # Debian builds Blender without the denoiser
    s.cycles.max_bounces = 5
    s.view_settings.view_transform = 'Standard'
    s.render.resolution_x, s.render.resolution_y = wide, high
    s.render.filepath = str(path)
    bpy.ops.render.render(write_still=True)
