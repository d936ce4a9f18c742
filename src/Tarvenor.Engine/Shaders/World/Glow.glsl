// Light that is added to the picture: flames, force fields, the pit.
#pragma queue 3000
#pragma blend add
#pragma depth test
#include "Inputs"
#include "World/Light"
uniform sampler2D _MainTex;
uniform vec4 _TintColor = vec4(1.0);
uniform float _GlowIntensity = 1.0;
uniform float _Alpha = 1.0;

#ifdef VERTEX
out vec3 vPosition;
out vec4 vColor;
out vec2 vUv;
void main()
{
    vec4 at = aPlace * vec4(aPosition, 1.0);
    vPosition = at.xyz;
    vColor = vec4(toLight(paintOf(aColor).rgb * aTint.rgb), 1.0);
    vUv = aUv0;
    gl_Position = uViewProjection * at;
}
#else
in vec3 vPosition;
in vec4 vColor;
in vec2 vUv;
out vec4 result;
void main()
{
    vec4 picture = texture(_MainTex, vUv);
    float clear = 1.0 - smoothstep(uFogRange.x, uFogRange.y, distance(vPosition, uEye.xyz)) * uFogColor.a;
    result = vec4(toLight(picture.rgb * _TintColor.rgb) * vColor.rgb * picture.a * _GlowIntensity * _Alpha * clear, 0.0);
}
#endif
