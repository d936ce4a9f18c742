// A night sky for Meshes.Backdrop. The stars lie as far away as the camera's far plane, so they shift a little when the camera moves.
#pragma queue 2500
#pragma depth test
#pragma cull none
#include "Inputs"
#include "World/Light"
uniform mat4 _Camera2World;
uniform float _farClipPlane = 1000.0;
uniform mat4 _Rotation;         // global; turns the sky

#ifdef VERTEX
out vec3 vPoint;
void main()
{
    vPoint = (_Camera2World * vec4(vec3(aPosition.xy * vec2(uPixels.x / uPixels.y, 1.0) * 0.5, 1.0) * _farClipPlane, 1.0)).xyz;
    vPoint = mat3(_Rotation) * vPoint;
    gl_Position = vec4(aPosition.xy, 0.999999, 1.0);
}
#else
in vec3 vPoint;
out vec4 result;

vec3 hash(vec3 cell)
{
    cell = fract(cell * vec3(0.1031, 0.1030, 0.0973));
    cell += dot(cell, cell.yxz + 33.33);
    return fract((cell.xxy + cell.yxx) * cell.zyx);
}

void main()
{
    vec3 way = normalize(vPoint), field = way * 45.0, random = hash(floor(field));
    float star = 1.0 - smoothstep(0.03, 0.16, distance(fract(field), 0.2 + 0.6 * random));
    vec3 night = mix(vec3(0.13, 0.16, 0.36), vec3(0.03, 0.05, 0.15), clamp(way.y * 1.5 + 0.5, 0.0, 1.0));
    result = vec4(toLight(night + star * (0.75 + 0.25 * sin(_TimeNow * 3.0 + random.x * 40.0))), 0.0);
}
#endif
