// Things as the sun sees them.
#include "thing.glsl"
uniform mat4 sunSpace;
uniform vec3 sunSize;

void main() {
    vec3 p = (sunSpace * (placeOfVertex() * vec4(vertexPosition, 1.0))).xyz / sunSize;
    gl_Position = vec4(p.xy * 2.0 - 1.0, 1.0 - 2.0 * p.z, 1.0);
}
