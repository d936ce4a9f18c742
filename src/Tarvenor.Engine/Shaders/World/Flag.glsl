// Cloth that hangs from a pole and waves, with a number on it. It is seen from both sides, and the number can be read on each.
#pragma cull none
#pragma keywords PLAIN
#pragma tags RenderType
#include "Inputs"
#include "World/Light"
uniform sampler2D _NumberTex;
uniform vec4 _NumberTex_ST = vec4(1.0, 1.0, 0.0, 0.0);
uniform vec4 _Color = vec4(1.0);
uniform vec4 _Color2 = vec4(0.88, 0.56, 0.11, 1.0);     // hem
uniform float _Bend = 0.0;

#ifdef VERTEX
out vec3 vPosition;
out vec3 vNormal;
out vec2 vUv;
void main()
{
    vec3 origin = aPlace[3].xyz, cloth = aPosition;
    float off = -aPosition.z, phase = off * 1.5 - _TimeNow * 3.0 + dot(origin, vec3(0.7, 0.0, 0.3));
    float swing = 0.06 * off;                                                              // it is held at the pole
    cloth.x += sin(phase) * swing + _Bend * off * off * 0.02;
    float slope = cos(phase) * 1.5 * swing + _Bend * off * 0.04;
    vec4 at = aPlace * vec4(cloth, 1.0);
    vPosition = at.xyz;
    vNormal = mat3(aPlace) * normalize(vec3(-1.0, 0.0, -slope));
    vUv = aUv0;
    gl_Position = uViewProjection * at;
}
#else
in vec3 vPosition;
in vec3 vNormal;
in vec2 vUv;
out vec4 result;
void main()
{
    vec3 view = normalize(uEye.xyz - vPosition), normal = normalize(vNormal);
    bool isBack = dot(normal, view) < 0.0;
    if (isBack) normal = -normal;
    vec2 cell = isBack ? vec2(1.0 - vUv.x, vUv.y) : vUv;
    vec4 number = cell == clamp(cell, 0.02, 0.98) ? texture(_NumberTex, cell * _NumberTex_ST.xy + _NumberTex_ST.zw) : vec4(0.0);
    vec3 paint = mix(toLight(vUv.y < 0.09 ? _Color2.rgb : _Color.rgb), toLight(mix(vec3(0.06, 0.1, 0.27), vec3(1.0, 0.97, 0.91), number.r)), number.a);
    float sun = max(dot(normal, uSun.xyz), 0.0) * 0.7 + 0.3;                               // the sun shines through
    result = vec4(inAir(paint * (around(normal) + uSunColor.rgb * sun * sunlit(vPosition, normal)), vPosition), 0.0);
}
#endif
