// Every light of the scene. All values are linear.
#include "shadow.glsl"
#include "contact.glsl"
uniform vec3 eye;
uniform vec3 toSun, sunColour;
uniform vec3 skyColour, floorBounce;
#if LAMPS > 0
uniform vec4 lamps[LAMPS * 3];  // place and reach, colour and softness, aim and cosine
#endif

vec3 lightOn(vec3 surface, float gloss, vec3 position, vec3 normal) {
    vec3 toEye = normalize(eye - position);
    float sun = sunReaching(position, normal);
    vec4 near = contactNear(position, normal);
    float open = exp2(-2.0 * near.a);
    vec3 soft = skyColour + floorBounce * max(-normal.y, 0.0);
#if LAMPS > 0
    for (int i = 0; i < LAMPS; i++) {
        vec4 place = lamps[i * 3], colour = lamps[i * 3 + 1], aim = lamps[i * 3 + 2];
        vec3 toLamp = place.xyz - position;
        float square = dot(toLamp, toLamp);
        float far = square / (place.w * place.w);
        float fade = max(1.0 - far * far, 0.0);
        toLamp *= inversesqrt(square + 0.01);
        float facing = max(dot(normal, toLamp) + colour.w, 0.0);
        float cone = clamp((-dot(toLamp, aim.xyz) - aim.w) * 8.0, 0.0, 1.0);
        soft += colour.rgb * (facing * fade * cone / (0.2 + square));
    }
#endif
    // Part of the swallowed light comes back in the colour of the neighbours.
    vec3 light = soft * (open + (1.0 - open) * 0.45 * near.rgb);
    light += sunColour * (sun * max(dot(normal, toSun), 0.0));

    float rim = 1.0 - max(dot(normal, toEye), 0.0);
    light += skyColour * (0.9 * rim * rim * rim * open);

    float mirror = max(dot(normal, normalize(toSun + toEye)), 0.0);
    mirror *= mirror;
    mirror *= mirror;
    mirror *= mirror;  // to the power of 8, then 40
    mirror *= mirror * mirror * mirror * mirror;
    return surface * light + gloss * mirror * (0.25 * sun * sunColour + 0.2 * skyColour);
}
