// The way of a march: a band with arrows that run along it. The first UV goes across the band (0 to 1) and along it; the vertex colours are black
// where the band has faded out.
#pragma keywords PLAIN
#pragma queue 2960
#pragma blend alpha
#pragma depth test
#pragma cull none
#include "Inputs"
#include "World/Light"
uniform vec4 _Color = vec4(1.0);
uniform vec4 _Color2 = vec4(1.0);       // arrows
uniform vec4 _Color3 = vec4(1.0);       // border
uniform float _Speed = 1.5;             // arrows that pass in a second
uniform float _UVScale = 0.4;           // arrows to one unit of the UV; ten units must hold a whole number of them

#ifdef VERTEX
out vec3 vPosition;
out vec3 vBand;
void main()
{
    vec4 at = aPlace * vec4(aPosition, 1.0);
    vPosition = at.xyz;
    vBand = vec3(aUv0, aColor.r);
    gl_Position = uViewProjection * at;
}
#else
in vec3 vPosition;
in vec3 vBand;
out vec4 result;
void main()
{
    float side = abs(vBand.x - 0.5) * 2.0, arrow = fract(vBand.y * _UVScale - _TimeNow * _Speed + side * 0.45);
    vec3 color = mix(_Color.rgb, _Color2.rgb, 0.85 * cut(0.62 - side) * cut(arrow - 0.55));
    color = mix(color, _Color3.rgb, cut(side - 0.80));
    color *= 0.80 + 0.25 * sunlit(vPosition, vec3(0.0, 1.0, 0.0));
    result = vec4(inAir(color, vPosition), vBand.z * 0.94);
}
#endif
