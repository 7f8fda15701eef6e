// A corner of a shape of the interface; places are pixels from the upper left.
layout(location = 0) in vec2 position;
layout(location = 1) in vec2 inPicture;
layout(location = 2) in vec2 inMark;
layout(location = 3) in vec4 inColour;
layout(location = 4) in vec4 inEffects;
uniform vec2 size;
out vec2 pictureAt;
out vec2 markAt;
out vec4 colour;
out float grey;
out vec2 at;

void main() {
    gl_Position = vec4(position.x / size.x * 2 - 1, 1 - position.y / size.y * 2, 0, 1);
    pictureAt = inPicture;
    markAt = inMark;
    colour = inColour;
    grey = inEffects.x;
    at = position;
}
