// Everything solid. The alpha of the vertex colours names what a face is made of, in quarters: plain, metal, lamp, colour of the instance, glow.
#pragma keywords PLAIN
#pragma tags RenderType
#include "Inputs"
#include "World/Light"
uniform sampler2D _MainTex;
uniform vec4 _Color = vec4(1.0);
uniform vec4 _TintColor = vec4(1.0);
uniform float _SweepOnOff = 0.0;        // a stripe of light runs over boosted buildings
uniform float _SweepSpeed = 3.0;
uniform float _Offset = 0.0;            // 0 to 1: where the stripe is
uniform float _PulseSpeed = 0.0;        // 0 rests

#ifdef VERTEX
out vec3 vPosition;
out vec3 vNormal;
out vec4 vColor;
out vec4 vTint;
out vec2 vUv;
out float vUp;
void main()
{
    vec4 at = aPlace * vec4(aPosition, 1.0);
    vPosition = at.xyz;
    vNormal = mat3(aPlace) * aNormal;
    vec4 paint = paintOf(aColor);
    vColor = vec4(toLight(paint.rgb), paint.a);
    vTint = vec4(toLight(aTint.rgb), aTint.a);
    vUv = aUv0;
    vUp = aPosition.y;
    gl_Position = uViewProjection * at;
}
#else
in vec3 vPosition;
in vec3 vNormal;
in vec4 vColor;
in vec4 vTint;
in vec2 vUv;
in float vUp;
out vec4 result;

bool isMade(float quarter) { return abs(vColor.a * 4.0 - quarter) < 0.5; }

void main()
{
    vec3 view = normalize(uEye.xyz - vPosition), normal = normalize(vNormal);
    vec3 paint = vColor.rgb * toLight(_Color.rgb * _TintColor.rgb) * toLight(texture(_MainTex, vUv).rgb);
    if (isMade(3.0)) paint *= vTint.rgb;

    float facing = max(dot(normal, uSun.xyz), 0.0), sun = facing > 0.0 ? facing * sunlit(vPosition, normal) : 0.0;
    vec3 ambient = around(normal), color = paint * (ambient + uSunColor.rgb * sun + lamplight(vPosition, normal));
    if (_Linear > 0.5)
        color += ambient * pow(max(1.0 - dot(normal, view), 0.0), 4.0) * 0.10;             // light round the edges
    else
        color *= mix(0.74, 1.0, smoothstep(0.0, 0.14, vUp));                               // small things stand on the ground by their dark foot

#ifdef PLAIN
    if (isMade(1.0)) color *= 1.15;
    color = mix(color, vec3(0.0, 0.7, 0.65), vTint.a * 0.6);                               // in place of the halo, which the plain picture lacks
#else
    if (isMade(1.0))
    {
        vec3 mirrored = reflect(-view, normal);
        float spark = sun > 0.0 ? pow(max(dot(mirrored, uSun.xyz), 0.0), 12.0) * 1.3 : 0.0;
        color = color * 0.8 + paint * (sky(mirrored) * 0.25 + uSunColor.rgb * spark);
    }
#endif
    if (isMade(2.0)) color = mix(paint * 0.12, paint * 3.2, _LampGlow);
    if (isMade(4.0)) color = paint * mix(1.15, 1.9 + 0.9 * _LampGlow, _Linear);

    float stripe = fract((vPosition.x + vPosition.y + vPosition.z) * 0.03 - _Offset);
    color += paint * _SweepOnOff * (1.0 - smoothstep(0.0, 0.10, abs(stripe - 0.5))) * 0.9;
    color *= 1.0 + 0.25 * (0.5 - 0.5 * cos(_TimeNow * _PulseSpeed)) * step(0.001, _PulseSpeed);

    result = vec4(inAir(color, vPosition), vTint.a);                                       // alpha marks what is chosen, for the last pass
}
#endif
