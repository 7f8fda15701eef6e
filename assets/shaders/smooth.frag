// FXAA, the short form: finds the direction of an edge and blurs along it.
in vec2 place;
out vec4 pixel;
uniform sampler2D picture;
uniform vec2 pixelSize;
uniform int reads;  // 5
uniform vec2 used;  // the part of `picture` that was drawn into

vec4 read(vec2 p) { return textureLod(picture, min(p, used - 0.5 * pixelSize), 0.0); }
float brightness(vec3 c) { return dot(c, vec3(0.3, 0.6, 0.1)); }

float brightnessAt(ivec2 texel) {  // exact reads are cheaper than smooth ones
    return brightness(texelFetch(picture, clamp(texel, ivec2(0), ivec2(used / pixelSize) - 1), 0).rgb);
}

void main() {
    vec2 p = place * used;
#ifdef HASTY  // nobody sees a single edge while all of them rush by: only the size is mended
    pixel = read(p);
    return;
#endif
    ivec2 texel = ivec2(p / pixelSize);
    float nw = brightnessAt(texel + ivec2(-1, 1)), ne = brightnessAt(texel + ivec2(1, 1));
    float sw = brightnessAt(texel + ivec2(-1, -1)), se = brightnessAt(texel + ivec2(1, -1));
    float low = min(min(nw, ne), min(sw, se)), high = max(max(nw, ne), max(sw, se));

    vec2 along = vec2((nw + ne) - (sw + se), (nw + sw) - (ne + se));
    along = clamp(along / (min(abs(along.x), abs(along.y)) + 0.01), -6.0, 6.0) * pixelSize;

    // The pixel itself, then two pairs along the edge. Where there is no edge the loop ends at once: a software
    // renderer skips nothing else.
    vec4 centre = vec4(0.0), inner = vec4(0.0), outer = vec4(0.0);
    for (int i = 0; i < reads; i++) {
        vec4 there = read(p + along * (i == 0 ? 0.0 : (i < 3 ? 1.0 / 6.0 : 0.5) * float(i % 2 * 2 - 1)));
        if (i == 0) {
            centre = there;
            float c = brightness(there.rgb);
            low = min(low, c), high = max(high, c);
            if (high - low < 0.04) break;
        } else if (i < 3) inner += 0.5 * there;
        else outer += 0.25 * there;
    }
    if (high - low >= 0.04) {
        outer += 0.5 * inner;
        float b = brightness(outer.rgb);
        centre = b < low || b > high ? inner : outer;
    }
    pixel = centre;
}
