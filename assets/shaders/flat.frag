in vec3 position;
in vec3 normal;
in vec4 colour;
in vec2 place;
out vec4 pixel;
uniform sampler2D picture;
uniform float hasPicture;

#ifdef LIT
#include "light.glsl"
#endif

void main() {
    vec4 surface = colour;
    if (hasPicture > 0.5) surface *= texture(picture, place);
#ifdef LIT
    vec3 n = gl_FrontFacing ? normal : -normal;
    surface.rgb = pow(lightOn(pow(surface.rgb, vec3(2.2)), 0.0, position, n), vec3(1.0 / 2.2));
#endif
    pixel = vec4(surface.rgb * surface.a, surface.a);
}
