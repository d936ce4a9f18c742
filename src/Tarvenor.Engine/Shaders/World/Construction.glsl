// An alliance building that shows its progress. The part above _BuildValue is a blueprint while the building is placed or built, and charred
// while it is damaged. The "Ongoing" keywords add a moving line at that height.
#pragma keywords PLAIN IsEnemy Placing ConstructionOngoing Construction DestructionOngoing Destruction RepairingOngoing Repairing
#pragma tags RenderType
#include "Inputs"
#include "World/Light"
uniform float _BuildValue = 1.0;
uniform float _Height = 2.0;            // the height above the foot that a build value of 1 stands for

#ifdef VERTEX
out vec3 vPosition;
out vec3 vNormal;
out vec4 vColor;
out float vUp;
void main()
{
    vec4 at = aPlace * vec4(aPosition, 1.0);
    vec4 paint = paintOf(aColor);
    if (abs(paint.a - 0.75) < 0.1) paint.rgb *= aTint.rgb;
    vColor = vec4(toLight(paint.rgb), paint.a);
    vPosition = at.xyz;
    vNormal = mat3(aPlace) * aNormal;
    vUp = aPosition.y;
    gl_Position = uViewProjection * at;
}
#else
in vec3 vPosition;
in vec3 vNormal;
in vec4 vColor;
in float vUp;
out vec4 result;
void main()
{
    vec3 normal = normalize(vNormal);
    vec3 light = around(normal) + uSunColor.rgb * max(dot(normal, uSun.xyz), 0.0) * sunlit(vPosition, normal);
    vec3 color = vColor.rgb * (vColor.a > 0.9 ? vec3(1.15) : light * mix(0.74, 1.0, smoothstep(0.0, 0.14, vUp)));
    float above = vUp - _BuildValue * _Height;
#ifdef IsEnemy
    vec3 blueprint = toLight(vec3(1.0, 0.55, 0.48));
#else
    vec3 blueprint = toLight(vec3(0.5, 0.85, 1.0));
#endif

#if defined(Placing) || defined(Construction) || defined(ConstructionOngoing)
    if (above >= 0.0) color = blueprint * (light * 0.7 + 0.15 + 0.15 * step(0.8, fract(vUp * 12.0)));
#elif defined(Destruction) || defined(DestructionOngoing) || defined(Repairing) || defined(RepairingOngoing)
    if (above >= 0.0) color *= 0.4;
#endif
    float line = (1.0 - smoothstep(0.0, 0.04, abs(above))) * (0.6 + 0.4 * sin(_TimeNow * 4.0));
#if defined(DestructionOngoing)
    color += vec3(1.0, 0.4, 0.1) * line;
#elif defined(ConstructionOngoing) || defined(RepairingOngoing)
    color += blueprint * line;
#endif
    result = vec4(inAir(color, vPosition), 0.0);
}
#endif
