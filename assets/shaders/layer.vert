// A part of the interface's picture, laid over the scene's at the same place.
uniform vec4 area;
out vec2 at;

void main() {
    at = vec2((gl_VertexID & 1) == 0 ? area.x : area.z, (gl_VertexID & 2) == 0 ? area.y : area.w);
    gl_Position = vec4(at * 2 - 1, 0, 1);
}
