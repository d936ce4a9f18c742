// The border of a territory. The vertex alpha is 1 on the border and falls to 0 over one tile: a bright line, a dark rim, and a glow inwards.
#pragma queue 2950
#pragma blend alpha
#pragma depth test
#pragma cull none
#include "Inputs"
#include "World/Light"

#ifdef VERTEX
out vec3 vPosition;
out vec4 vColor;
void main()
{
    vec4 at = aPlace * vec4(aPosition, 1.0);
    vPosition = at.xyz;
    vColor = aColor;
    gl_Position = uViewProjection * at;
}
#else
in vec3 vPosition;
in vec4 vColor;
out vec4 result;
void main()
{
    float line = cut(vColor.a - 0.87), rim = 0.6 * cut(vColor.a - 0.83), glow = max(vColor.a - 0.2, 0.0) / 0.8;
    vec3 color = mix(mix(vColor.rgb, vColor.rgb * 0.35, rim * (1.0 - line)), vec3(1.0), 0.3 * line);
    result = vec4(inAir(color, vPosition), max(0.55 * glow * glow, max(line, rim)));
}
#endif
