in vec2 place;
out vec4 pixel;
uniform vec4 topColour, bottomColour;

void main() { pixel = mix(bottomColour, topColour, place.y); }
