// A small globe, drawn without a texture. `_SecondaryTex_ST` chooses its land: more of it for a larger scale, other coasts for another offset.
// It turns slowly, or with USE_FIXED_POSITION stands at a fixed angle.
#pragma keywords USE_FIXED_POSITION
#pragma queue 3000
#pragma blend premultiplied
#pragma cull none
#pragma depth none
#include "Ui/Canvas"

uniform vec4 _ClipRect = vec4(-1000000.0, -1000000.0, 1000000.0, 1000000.0);
uniform vec4 _SecondaryTex_ST = vec4(1.0, 1.0, 0.0, 0.0);
uniform float _FixedAngle = 0.0;        // radians
uniform float _TimeNow = 0.0;

#ifdef VERTEX
void main() { put(aPosition); }
#endif

#ifdef FRAGMENT
float corner(vec3 p) { return fract(sin(dot(p, vec3(127.1, 311.7, 74.7))) * 43758.5453); }

float valueNoise(vec3 p)
{
    vec3 cell = floor(p), f = smoothstep(0.0, 1.0, fract(p));
    vec4 near = vec4(corner(cell), corner(cell + vec3(1.0, 0.0, 0.0)), corner(cell + vec3(0.0, 1.0, 0.0)), corner(cell + vec3(1.0, 1.0, 0.0)));
    cell.z += 1.0;
    vec4 far = vec4(corner(cell), corner(cell + vec3(1.0, 0.0, 0.0)), corner(cell + vec3(0.0, 1.0, 0.0)), corner(cell + vec3(1.0, 1.0, 0.0)));
    vec4 layer = mix(near, far, f.z);
    return mix(mix(layer.x, layer.y, f.x), mix(layer.z, layer.w, f.x), f.y);
}

void main()
{
    clip(_ClipRect);
    vec2 fromMiddle = uv * 2.0 - 1.0;
    float r = length(fromMiddle), edge = fwidth(r);
    vec3 surface = vec3(fromMiddle, sqrt(max(0.0, 1.0 - r * r)));
#ifdef USE_FIXED_POSITION
    float angle = _FixedAngle;
#else
    float angle = mod(_TimeNow, 1000.0) * 0.4;
#endif
    vec3 turned = vec3(cos(angle) * surface.x + sin(angle) * surface.z, surface.y, cos(angle) * surface.z - sin(angle) * surface.x);
    vec3 p = turned * 1.6 * _SecondaryTex_ST.x + vec3(_SecondaryTex_ST.zw * 40.0, 7.0);
    float height = 0.65 * valueNoise(p) + 0.35 * valueNoise(p * 2.7 + 5.0);
    vec3 land = mix(vec3(0.42, 0.60, 0.30), vec3(0.86, 0.74, 0.48), smoothstep(0.55, 0.7, height));
    vec3 ground = mix(vec3(0.10, 0.42, 0.60), land, smoothstep(0.49, 0.52, height));
    float light = 0.35 + 0.75 * max(0.0, dot(surface, normalize(vec3(-0.4, 0.5, 0.8))));
    result = vec4(ground * light, 1.0) * (1.0 - smoothstep(1.0 - 2.0 * edge, 1.0, r)) * color;
}
#endif
