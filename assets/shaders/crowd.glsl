// rgb: the colour of what stands around this surface; a: how much light it swallows.
uniform sampler3D crowd;
uniform vec3 crowdFrom, crowdSize;  // metres

vec4 crowdNear(vec3 position, vec3 normal) {
    vec4 near = textureLod(crowd, (position + 0.1 * normal - crowdFrom) / crowdSize, 0.0);
    near.a = max(near.a * 1.7 - 0.28, 0.0);  // a surface doesn't darken itself
    return near;
}
