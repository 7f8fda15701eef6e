// Everything in the interface: a picture, tinted, where its mark covers the pixel.
uniform sampler2D picture;
uniform sampler2D marks;
uniform float isMultiplied;  // is the picture's colour already multiplied by its alpha?
in vec2 pictureAt;
in vec2 markAt;
in vec4 colour;
in float grey;
in vec2 at;
out vec4 result;

#ifdef MASKED
uniform vec4 maskBox;  // nothing shows outside it; pixels
uniform float maskRadius;

float mask() {
    vec2 middle = (maskBox.xy + maskBox.zw) / 2, inner = (maskBox.zw - maskBox.xy) / 2 - maskRadius;
    return clamp(maskRadius - length(max(abs(at - middle) - inner, 0.0)) + 0.5, 0.0, 1.0);
}
#endif

void main() {
    vec4 texel = texture(picture, pictureAt);
    texel.rgb *= mix(texel.a, 1.0, isMultiplied);
    texel.rgb = mix(texel.rgb, vec3(dot(texel.rgb, vec3(0.3, 0.59, 0.11))), grey);
    result = texel * vec4(colour.rgb, 1) * (colour.a * texture(marks, markAt).r);
#ifdef MASKED
    result *= mask();
#endif
}
