// What the window shows: the scene, and the interface over it.
in vec2 place;
out vec4 pixel;
uniform sampler2D scene;
#ifdef OVER
uniform sampler2D over;
#endif

void main() {
    ivec2 texel = ivec2(place * vec2(textureSize(scene, 0)));
    pixel = texelFetch(scene, texel, 0);
#ifdef OVER
    vec4 top = texelFetch(over, texel, 0);
    pixel = top + pixel * (1.0 - top.a);
#endif
}
