// Drifting clouds that close in from the edges of the picture: none at intensity 0, no gap at 1.
#pragma queue 3000
#pragma blend premultiplied
#pragma cull none
#pragma depth none
#include "Ui/Canvas"

uniform float _FogIntensity = 0.0;
uniform float _Ratio = 1.78;
uniform float _TimeNow;

#ifdef VERTEX
void main() { put(aPosition); }
#endif

#ifdef FRAGMENT
float corner(vec2 p) { return fract(sin(dot(p, vec2(127.1, 311.7))) * 43758.5453); }

float valueNoise(vec2 p)
{
    vec2 cell = floor(p), f = smoothstep(0.0, 1.0, fract(p));
    return mix(mix(corner(cell), corner(cell + vec2(1.0, 0.0)), f.x), mix(corner(cell + vec2(0.0, 1.0)), corner(cell + 1.0), f.x), f.y);
}

void main()
{
    vec2 fromMiddle = uv - 0.5;
    vec2 p = fromMiddle * vec2(_Ratio, 1.0) * 4.0 + vec2(mod(_TimeNow, 1000.0) * 0.15, 0.0);
    float clouds = 0.65 * valueNoise(p) + 0.35 * valueNoise(p * 2.7 + 5.0);
    float thickness = 0.5 * clouds + 0.7 * length(fromMiddle);
    float cover = smoothstep(1.0, 1.35, thickness + 1.35 * _FogIntensity);
    result = vec4(mix(vec3(0.80, 0.86, 0.95), vec3(1.0), clouds), 1.0) * cover * color.a;
}
#endif
