// The sky behind everything: drawn on a mesh that covers the picture, see Meshes.Backdrop.
#pragma queue 2500
#pragma depth test
#pragma cull none
#include "Inputs"
#include "World/Light"
uniform mat4 uBack;             // from the picture to the world
uniform float _Stars = 0.0;     // how many of them are out

#ifdef VERTEX
out vec3 vWay;
void main()
{
    vec4 far = uBack * vec4(aPosition.xy, 1.0, 1.0);
    vWay = far.xyz / far.w - uEye.xyz;
    gl_Position = vec4(aPosition.xy, 0.999999, 1.0);
}
#else
in vec3 vWay;
out vec4 result;
void main()
{
    vec3 way = normalize(vWay), color = sky(way);
    vec2 field = vec2(atan(way.x, way.z) * 9.0, way.y * 17.0);
    float star = texture(uNoise, field).x * texture(uNoise, field * 1.7 + 0.3).y;
    color += smoothstep(0.52, 0.62, star) * _Stars * clamp(way.y * 3.0, 0.0, 1.0);
    result = vec4(color, 0.0);
}
#endif
