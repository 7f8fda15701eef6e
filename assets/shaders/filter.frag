in vec2 place;
out vec4 pixel;
uniform sampler2D picture;
uniform vec2 size;
uniform float time;

void main() {
    pixel = textureLod(picture, place, 0.0);
    float bright = dot(pixel.rgb, vec3(0.3, 0.59, 0.11));
    vec2 beside = place - 0.5;
#if FILTER == 1  // Grey
    pixel.rgb = vec3(bright);
#elif FILTER == 2  // Sepia
    pixel.rgb = min(bright * vec3(1.12, 0.95, 0.74) + 0.02, 1.0);
#elif FILTER == 3  // Night
    pixel.rgb = mix(vec3(bright), pixel.rgb, 0.5) * vec3(0.45, 0.55, 0.85);
#elif FILTER == 4  // Vivid
    pixel.rgb = clamp(mix(vec3(bright), pixel.rgb, 1.45) * (1.08 - 0.55 * dot(beside, beside)), 0.0, 1.0);
#elif FILTER == 5  // Webcam
    float line = 0.94 + 0.06 * sin(place.y * size.y * 1.6 + time * 9.0);
    float noise = fract(sin(dot(floor(place * size / 2.0) + floor(time * 12.0), vec2(12.99, 78.23))) * 43758.5) - 0.5;
    pixel.rgb = clamp(mix(vec3(bright), pixel.rgb, 0.75) * line + noise * 0.05, 0.0, 1.0);
#elif FILTER == 6  // Dream
    vec3 soft = vec3(0.0);
    for (int i = 0; i < 12; i++) {
        float angle = float(i) * 2.4, far = sqrt(float(i) + 0.5) * 2.5;
        soft += textureLod(picture, place + vec2(cos(angle), sin(angle)) * far / size, 0.0).rgb;
    }
    soft /= 12.0;
    pixel.rgb = min(mix(pixel.rgb, 1.0 - (1.0 - pixel.rgb) * (1.0 - soft * vec3(0.75, 0.6, 0.65)), 0.55), 1.0);
#endif
}
