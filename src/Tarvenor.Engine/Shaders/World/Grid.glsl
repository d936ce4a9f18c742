// Marks on the ground while the place of a building is chosen. FRAME: the first UV is 0 on the outer edge and 1 on the inner one. CELL: vertex red is 1
// on top of a tile and 0 on its sides. Without either: an outline of a tile, whose UV runs from corner to corner; it is strongest at the corners.
#pragma keywords FRAME CELL
#pragma queue 2955
#pragma blend alpha
#pragma depth test
#pragma cull none
#include "Inputs"
#include "World/Light"
uniform vec4 _Color = vec4(1.0);

#ifdef VERTEX
out vec3 vPosition;
out vec2 vUv;
out float vTop;
void main()
{
    vec4 at = aPlace * vec4(aPosition, 1.0);
    at.y += 0.03;                                                       // above the ground that it marks
    vPosition = at.xyz;
    vUv = aUv0;
    vTop = aColor.r;
    gl_Position = uViewProjection * at;
}
#else
in vec3 vPosition;
in vec2 vUv;
in float vTop;
out vec4 result;
void main()
{
#if defined(FRAME)
    float strength = 1.0 - 0.6 * vUv.x;
#elif defined(CELL)
    float strength = mix(0.6, 1.0, vTop);
#else
    vec2 fromMiddle = abs(vUv - 0.5);
    float strength = mix(0.25, 1.0, smoothstep(0.3, 0.36, min(fromMiddle.x, fromMiddle.y)));
#endif
    result = vec4(inAir(_Color.rgb, vPosition), _Color.a * strength);
}
#endif
