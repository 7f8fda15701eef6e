layout(location = 0) in vec3 vertexPosition;
layout(location = 1) in vec2 vertexPlace;
layout(location = 2) in vec4 vertexColour;
layout(location = 3) in vec3 vertexNormal;
uniform mat4 camera;
out vec3 position;
out vec3 normal;
out vec4 colour;
out vec2 place;

void main() {
    position = vertexPosition;
    normal = vertexNormal;
    colour = vertexColour;
    place = vertexPlace;
    gl_Position = camera * vec4(position, 1.0);
}
