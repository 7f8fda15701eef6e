// A line of the same width all around what the mask shows in red, but not over what it shows in green.
in vec2 place;
out vec4 pixel;
uniform sampler2D mask;
uniform vec2 pixelSize;
uniform float width;
uniform vec4 colour;

void main() {
    vec2 here = textureLod(mask, place, 0.0).rg;
    float near = 0.0;
    for (int i = 0; i < 12; i++) {
        float angle = float(i) * 0.5236;
        vec2 step = vec2(cos(angle), sin(angle)) * width * pixelSize;
        near += textureLod(mask, place + step, 0.0).r + textureLod(mask, place + step * 0.5, 0.0).r;
    }
    pixel = colour * (clamp(near * 0.35, 0.0, 1.0) * (1.0 - max(here.r, here.g)));
}
