// A round opening in the dark: at 1 all of the picture is seen, at minus the width of its soft edge nothing.
#pragma cull none
#pragma depth none
#include "Screen/Whole"

uniform sampler2D _MainTex;
uniform float _RadiusInverted = 1.0;
uniform float _SmoothnessInverted = 4.0;
uniform float _AspectRatio = 1.777;

#ifdef VERTEX
void main() { cover(); }
#endif

#ifdef FRAGMENT
void main()
{
    vec2 fromMiddle = (uv * 2.0 - 1.0) * vec2(_AspectRatio, 1.0);
    float distance = length(fromMiddle) / length(vec2(_AspectRatio, 1.0));          // 1 in the corners
    float seen = clamp((_RadiusInverted - distance) * _SmoothnessInverted + 1.0, 0.0, 1.0);
    result = vec4(texture(_MainTex, uv).rgb * seen, 1.0);
}
#endif
