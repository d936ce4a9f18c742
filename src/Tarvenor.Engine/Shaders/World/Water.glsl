// Water over a part of the map: from shallow to deep by a picture of its depth, with foam at the shore and a net of light.
#pragma keywords PLAIN
#pragma queue 2900
#pragma blend alpha
#pragma depth test
#include "Inputs"
#include "World/Light"
#include "World/Land"
uniform sampler2D _DepthTex;            // 0 is 0.1 above the water, 1 is 0.95 below
uniform vec4 _Color = vec4(0.31, 0.83, 0.85, 1.0);
uniform vec4 _Color2 = vec4(0.09, 0.51, 0.63, 1.0);
uniform vec4 _ColorClouds = vec4(1.0, 1.0, 1.0, 0.35);
uniform float _MapSize = 128.0;

#ifdef VERTEX
out vec3 vPosition;
out vec2 vPlace;
void main()
{
    vec4 at = aPlace * vec4(aPosition, 1.0);
    vPosition = at.xyz;
    vec2 corner = floor((aPlace[3].xz + 0.5) / _MapSize) * _MapSize;
    vPlace = (at.xz + 0.5 - corner) / _MapSize;
    gl_Position = uViewProjection * at;
}
#else
in vec3 vPosition;
in vec2 vPlace;
out vec4 result;
void main()
{
    float depth = texture(_DepthTex, vPlace).r * 1.05 - 0.1;
    vec2 wave = waves(vPosition.xz);
    float a = wave.x, b = wave.y;
    vec3 color = mix(_Color.rgb * 1.08, deepWater(_Color2.rgb, wave), 0.5 * smoothstep(0.1, 0.65, depth) + 0.5 * smoothstep(0.6, 0.95, depth));
    color = onWater(color, vPosition.xz, wave, smoothstep(0.15, 0.5, depth), _ColorClouds);

    float foam = max(cut(0.035 + 0.05 * (b - 0.4) - depth), 0.55 * cut(0.014 - abs(depth - 0.15 - 0.09 * (a - 0.5))) * cut(b - 0.38));
    float lit = 0.72 + 0.28 * sunlit(vPosition, vec3(0.0, 1.0, 0.0));
    result = vec4(inAir(mix(color, vec3(1.0), foam) * lit, vPosition), max(foam, mix(0.50, 1.0, smoothstep(0.0, 0.45, depth))));
}
#endif
