// rgb: the colour of what stands around this surface; a: how much light it swallows.
uniform sampler3D contact;
uniform vec3 contactFrom, contactSize;  // metres

vec4 contactNear(vec3 position, vec3 normal) {
    vec4 near = textureLod(contact, (position + 0.1 * normal - contactFrom) / contactSize, 0.0);
    near.a = max(near.a * 1.7 - 0.28, 0.0);  // a surface doesn't darken itself
    return near;
}
