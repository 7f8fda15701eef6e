// A rectangle of the picture; from and to in -1 to 1.
uniform vec2 from, to;
out vec2 place;  // 0 to 1 over the whole picture

void main() {
    vec2 p = mix(from, to, vec2(gl_VertexID & 1, gl_VertexID >> 1));
    place = p * 0.5 + 0.5;
    gl_Position = vec4(p, 0.0, 1.0);
}
