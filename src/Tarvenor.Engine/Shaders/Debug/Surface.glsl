// What the diagnostic shaders share. Their vertex stage calls pass(), their fragment stage show() with a display colour.
#include "Inputs"
#include "World/Light"

#ifdef VERTEX
#ifdef SKINNED
#include "World/Skin"
#else
vec3 skinned(vec4 v) { return v.xyz; }
#endif
out vec3 vNormal, vPaint, vCorner;
out vec2 vUv;
void pass()
{
    vNormal = mat3(aPlace) * skinned(vec4(aNormal, 0.0));
    vPaint = paintOf(aColor).rgb;
    vCorner = vec3(equal(ivec3(gl_VertexID % 3), ivec3(0, 1, 2)));
    vUv = aUv0;
    gl_Position = uViewProjection * aPlace * vec4(skinned(vec4(aPosition, 1.0)), 1.0);
}
#else
in vec3 vNormal, vPaint, vCorner;
in vec2 vUv;
out vec4 result;

vec3 facing() { return vNormal / max(length(vNormal), 0.000001); }
// Enough shading to make out shapes.
float relief() { return 0.7 + 0.3 * dot(facing(), uSun.xyz); }
// Blue at 0, green at 0.5, red at 1.
vec3 heat(float value) { return clamp(vec3(2.0 * value - 1.0, 1.0 - abs(2.0 * value - 1.0), 1.0 - 2.0 * value) + 0.1, 0.1, 1.0); }
void show(vec3 color) { result = vec4(toLight(color), 0.0); }
#endif
