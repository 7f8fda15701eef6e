// Where the parts of a thing are, and how its materials look. A vertex names its material and its node.
layout(location = 0) in vec3 vertexPosition;
layout(location = 1) in vec3 vertexNormal;
layout(location = 2) in vec4 vertexColour;
layout(location = 3) in uvec2 vertexNames;  // material, node
#ifdef BENDS
layout(location = 4) in uvec4 vertexJoints;
layout(location = 5) in vec4 vertexWeights;
#endif

layout(std140) uniform Thing {
    vec4 looks[96];  // three for each material
    mat4 places[PLACES];
};

mat4 placeOfVertex() {
#ifdef BENDS
    return places[vertexJoints.x] * vertexWeights.x + places[vertexJoints.y] * vertexWeights.y +
           places[vertexJoints.z] * vertexWeights.z + places[vertexJoints.w] * vertexWeights.w;
#else
    return places[vertexNames.y];
#endif
}
