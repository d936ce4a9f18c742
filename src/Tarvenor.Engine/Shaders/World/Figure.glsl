// A skinned figure. As in World/Lit, the alpha of the vertex colours names the surface. Both sides are drawn, because wings are single sheets.
#pragma keywords PLAIN
#pragma cull none
#pragma tags RenderType
#include "Inputs"
#include "World/Light"
#include "World/Skin"
uniform float _Dissolve = 0.0;          // 0 is whole, 1 is gone
uniform float _Emissive = 0.0;          // how much the figure shines in its own colours
uniform float _Alpha = 1.0;             // less than 1 leaves out pixels in a fine pattern, so the figure needs no blending
uniform float _GlowIntensity = 0.0;     // an outline of light in the figure's own colours
uniform vec4 _ColorA = vec4(0.0);       // replaces the paint by its alpha, keeping the brightness: stone, ash, ghosts
uniform vec4 _ColorB = vec4(0.0);       // light around the outline, as strong as its alpha

#ifdef VERTEX
out vec3 vPosition;
out vec3 vRest;
out vec3 vNormal;
out vec4 vColor;
out float vHalo;
void main()
{
    vec4 at = aPlace * vec4(skinned(vec4(aPosition, 1.0)), 1.0);
    vec4 paint = paintOf(aColor);
    if (abs(paint.a - 0.75) < 0.1) paint.rgb *= aTint.rgb;
    float brightness = dot(paint.rgb, vec3(0.3, 0.5, 0.2)) * 0.7 + 0.45;
    vColor = vec4(toLight(mix(paint.rgb, _ColorA.rgb * brightness, _ColorA.a)), paint.a);
    vPosition = at.xyz;
    vRest = aPosition;
    vNormal = mat3(aPlace) * skinned(vec4(aNormal, 0.0));
    vHalo = aTint.a;
    gl_Position = uViewProjection * at;
}
#else
in vec3 vPosition;
in vec3 vRest;
in vec3 vNormal;
in vec4 vColor;
in float vHalo;
out vec4 result;

// In which order the pixels of a square of four by four go out.
const float PATTERN[16] = float[](0.0, 8.0, 2.0, 10.0, 12.0, 4.0, 14.0, 6.0, 3.0, 11.0, 1.0, 9.0, 15.0, 7.0, 13.0, 5.0);

bool isMade(float quarter) { return abs(vColor.a * 4.0 - quarter) < 0.5; }

void main()
{
    float left = texture(uNoise, vRest.xy * 0.4 + vRest.z * 0.23).r * 0.98 + 0.01 - _Dissolve;
    if (left < 0.0 || _Alpha < 0.999 && PATTERN[(int(gl_FragCoord.x) & 3) * 4 + (int(gl_FragCoord.y) & 3)] >= _Alpha * 16.0) discard;

    vec3 view = normalize(uEye.xyz - vPosition), normal = normalize(gl_FrontFacing ? vNormal : -vNormal), paint = vColor.rgb;
    float facing = max(dot(normal, uSun.xyz), 0.0), sun = facing > 0.0 ? facing * sunlit(vPosition, normal) : 0.0;
    float edge = pow(max(1.0 - abs(dot(normal, view)), 0.0), 2.0);
    vec3 ambient = around(normal), color = paint * (ambient + uSunColor.rgb * sun + lamplight(vPosition, normal));
    color += ambient * edge * edge * 0.10;
    if (_Linear < 0.5) color *= 1.15;   // stands out from the map's ground, which faces the sun more than a figure's front does

    vec3 own = color;
    if (isMade(1.0)) own = color + paint * uSunColor.rgb * pow(max(dot(reflect(-view, normal), uSun.xyz), 0.0), 12.0) * step(0.001, sun) * 0.7;
    if (isMade(4.0)) own = paint * (0.95 + 0.45 * abs(dot(normal, view))) * mix(0.9, 1.3, _Linear);
    color = mix(own, color, _ColorA.a);

    color += paint * _Emissive * 0.2 + toLight(_ColorB.rgb) * _ColorB.a * (0.2 + edge);
    color += (paint * 0.5 + 0.15) * edge * _GlowIntensity * 1.6;
    color += vec3(1.0, 0.6, 0.2) * step(0.001, _Dissolve) * (1.0 - smoothstep(0.0, 0.06, left));
    result = vec4(inAir(color, vPosition), vHalo);
}
#endif
