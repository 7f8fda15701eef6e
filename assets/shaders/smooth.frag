// FXAA, the short form: finds the direction of an edge and blurs along it.
in vec2 place;
out vec4 pixel;
uniform sampler2D picture;
uniform vec2 pixelSize;
uniform vec2 used;  // the part of `picture` that was drawn into

vec4 read(vec2 p) { return textureLod(picture, min(p, used - 0.5 * pixelSize), 0.0); }
float brightness(vec3 c) { return dot(c, vec3(0.3, 0.6, 0.1)); }

float brightnessAt(ivec2 texel) {  // exact reads are cheaper than smooth ones
    return brightness(texelFetch(picture, clamp(texel, ivec2(0), ivec2(used / pixelSize) - 1), 0).rgb);
}

void main() {
    vec2 p = place * used;
    vec4 centre = read(p);
    float c = brightness(centre.rgb);
    ivec2 texel = ivec2(p / pixelSize);
    float nw = brightnessAt(texel + ivec2(-1, 1)), ne = brightnessAt(texel + ivec2(1, 1));
    float sw = brightnessAt(texel + ivec2(-1, -1)), se = brightnessAt(texel + ivec2(1, -1));
    float low = min(c, min(min(nw, ne), min(sw, se))), high = max(c, max(max(nw, ne), max(sw, se)));

    vec2 along = vec2((nw + ne) - (sw + se), (nw + sw) - (ne + se));
    along = clamp(along / (min(abs(along.x), abs(along.y)) + 0.01), -6.0, 6.0) * pixelSize;
    if (high - low > 0.04) {
        vec4 inner = 0.5 * (read(p - along / 6.0) + read(p + along / 6.0));
        vec4 outer = 0.5 * inner + 0.25 * (read(p - along / 2.0) + read(p + along / 2.0));
        float b = brightness(outer.rgb);
        centre = b < low || b > high ? inner : outer;
    }
    pixel = centre;
}
