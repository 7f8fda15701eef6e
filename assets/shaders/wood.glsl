// Soft streaks, made of sums of sines: arithmetic is nearly free, textures are not.
float woodGrain(vec2 p) {
    float board = floor(p.y / 0.2) * 17.0;
    float bend = 0.6 * sin(p.x * 2.1 + board) + 0.3 * sin(p.x * 5.3 + board * 1.7);
    float streaks = sin(p.y * 90.0 + bend * 3.0) + 0.6 * sin(p.y * 170.0 + bend * 5.0 + p.x * 3.0);
    return 1.0 + 0.035 * streaks;
}
