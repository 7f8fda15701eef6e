centroid in vec3 position;
centroid in vec3 normal;
centroid in vec4 colour;
centroid in vec4 material;
out vec4 pixel;

#ifdef PICTURES
centroid in vec2 surfacePlace;
uniform sampler2D surfacePicture, glowPicture;
#endif
#ifdef SEE_THROUGH
centroid in float opacity;
#endif

#include "light.glsl"
#include "wood.glsl"

void main() {
    vec3 n = normalize(gl_FrontFacing ? normal : -normal);
    vec3 surface = colour.rgb;
    float glow = colour.a;
#ifdef PICTURES
    vec4 print = texture(surfacePicture, surfacePlace);
#ifdef SEE_THROUGH  // its colours come multiplied by its alpha
    print.rgb /= max(print.a, 0.004);
#endif
    surface *= pow(print.rgb, vec3(2.2));
    glow *= dot(texture(glowPicture, surfacePlace).rgb, vec3(0.3, 0.6, 0.1));
#endif
#ifdef UNLIT
    vec3 lit = surface;
#else
    for (int i = 0; i < 1 && material.y > 0.0; i++)  // a software renderer skips loops, but never an `if`
        surface *= mix(1.0, woodGrain(material.zw), material.y);
    vec3 lit = mix(lightOn(surface, material.x, position, n), surface * 1.15, glow);
#endif
    pixel = vec4(pow(lit, vec3(1.0 / 2.2)), 1.0);
#ifdef SEE_THROUGH
    pixel *= opacity;
#ifdef PICTURES
    pixel *= print.a;
#endif
#endif
}
