// The distance of things from the sun, for the shadow map. Glowing faces cast no shadow.
#pragma keywords SKINNED
#include "Inputs"
uniform mat4 uViewProjection;
#ifdef VERTEX
#ifdef SKINNED
#include "World/Skin"
#endif
void main()
{
#ifdef SKINNED
    vec3 position = skinned(vec4(aPosition, 1.0));
#else
    vec3 position = aPosition;
#endif
    gl_Position = paintOf(aColor).a > 0.9 ? vec4(2.0, 2.0, 2.0, 1.0) : uViewProjection * aPlace * vec4(position, 1.0);
}
#else
void main() { }
#endif
