// What a vertex shader may take in. A mesh that lacks one of them gives 0, 0, 0, 1.
#ifdef VERTEX
layout(location = 0) in vec3 aPosition;
layout(location = 1) in vec3 aNormal;
layout(location = 2) in vec4 aTangent;
layout(location = 3) in vec4 aColor;
layout(location = 4) in vec2 aUv0;
layout(location = 5) in vec2 aUv1;
layout(location = 6) in vec2 aUv2;
layout(location = 7) in vec2 aUv3;
layout(location = 10) in float aAlpha;
// of the instance
layout(location = 11) in vec4 aTint;
layout(location = 12) in mat4 aPlace;

// Light that is black is no light: such a mesh has no colours, and is plain white.
vec4 paintOf(vec4 color) { return color == vec4(0.0, 0.0, 0.0, 1.0) ? vec4(1.0, 1.0, 1.0, 0.0) : color; }
#endif
