out vec4 pixel;
uniform vec4 colour;
void main() { pixel = colour; }
