#include "thing.glsl"
uniform mat4 camera;

// centroid: at edges, MSAA would otherwise read outside the triangle and sparkle.
centroid out vec3 position;
centroid out vec3 normal;
centroid out vec4 colour;    // linear; a = glow
centroid out vec4 material;  // gloss, wood grain, place along and across the grain
#ifdef SEE_THROUGH
centroid out float opacity;
#endif
#ifdef PICTURES
layout(location = 6) in vec2 vertexPlace;
centroid out vec2 surfacePlace;
uniform vec4 placing;
#endif

invariant gl_Position;  // the same with each fragment shader

void main() {
    mat4 place = placeOfVertex();
    position = (place * vec4(vertexPosition, 1.0)).xyz;
    normal = mat3(place) * vertexNormal;
    gl_Position = camera * vec4(position, 1.0);

    int look = int(vertexNames.x) * 3;
    vec4 tint = looks[look], glow = looks[look + 1], surface = looks[look + 2];
    colour.rgb = pow(vertexColour.rgb, vec3(2.2)) * tint.rgb;
    colour.rgb *= mix(vec3(1.0), glow.rgb, glow.a) * (1.0 - 0.35 * surface.z);
    colour.a = glow.a;
    vec2 along = surface.y < 0.0 ? vertexPosition.zx : vertexPosition.xz;
    material = vec4(max(surface.x, surface.z), abs(surface.y), along.x, along.y + 0.7 * vertexPosition.y);
#ifdef SEE_THROUGH
    opacity = tint.a;
#endif
#ifdef PICTURES
    surfacePlace = vertexPlace * placing.xy + placing.zw;
#endif
}
