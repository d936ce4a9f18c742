// The last pass of a picture that was lit in linear colour: light spills over, bright parts end softly, and colours become those of the display.
#pragma depth none
#pragma cull none
#pragma keywords PLAIN
#include "Screen/Whole"
uniform sampler2D _MainTex;             // with mip-maps; its alpha marks what is chosen
uniform float _Exposure = 0.66;
uniform float _Saturation = 1.08;
uniform float _DarkCorners = 0.32;
uniform vec4 _HaloColor = vec4(0.18, 0.79, 0.75, 1.0);

#ifdef VERTEX
void main() { cover(); }
#else
void main()
{
    vec4 scene = texture(_MainTex, uv);
    vec3 color = scene.rgb;
#ifndef PLAIN
    for (int i = 2; i < 7; i++) color += max(textureLod(_MainTex, uv, float(i)).rgb - 0.85, 0.0) * 0.22;

    float halo = (textureLod(_MainTex, uv, 4.0).a + textureLod(_MainTex, uv, 5.0).a) / 2.0, line = smoothstep(0.02, 0.35, textureLod(_MainTex, uv, 2.3).a);
    color += pow(_HaloColor.rgb, vec3(2.2)) * (halo * 1.1 + line * 1.6) * (1.0 - scene.a);
#endif

    color *= _Exposure;
    color = color * (2.51 * color + 0.08) / (color * (2.43 * color + 0.59) + 0.15);
    float light = dot(color, vec3(0.3, 0.59, 0.11));
    color = mix(vec3(light), color, _Saturation);
    vec2 corner = uv - 0.5;
    color *= 1.0 - dot(corner, corner) * _DarkCorners;
    result = vec4(pow(clamp(color, 0.0, 1.0), vec3(1.0 / 2.2)), 1.0);
}
#endif
