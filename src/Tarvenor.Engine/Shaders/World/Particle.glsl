// Small pictures that face the eye. Of the texture only the opacity counts. With _Glow = 0 they cover and lie in the light of the day, as smoke does; with 1 they are
// light that is added. Flames stand between the two, for added light is not seen against a bright sky.
#pragma queue 3000
#pragma blend veil
#pragma depth test
#pragma cull none
#include "Inputs"
#include "World/Light"
uniform sampler2D _MainTex;
uniform vec4 _TintColor = vec4(1.0);
uniform float _Glow = 0.0;

#ifdef VERTEX
out vec4 vColor;
out vec2 vUv;
void main()
{
    vec3 centre = aPlace[3].xyz, view = uEye.xyz - centre, right = normalize(cross(vec3(0.0, 1.0, 0.0), view)), up = normalize(cross(view, right));
    vec2 corner = (aPlace * vec4(aPosition.xy, 0.0, 0.0)).xy;
    float covered = smoothstep(uFogRange.x, uFogRange.y, length(view)) * uFogColor.a;
    vec3 light = mix(uAmbientSky.rgb + uSunColor.rgb * 0.4, vec3(mix(1.0, 2.2, _Linear)), min(_Glow * 4.0, 1.0));
    vec3 color = toLight(aTint.rgb * _TintColor.rgb) * light;
    vColor = vec4(mix(color, uFogColor.rgb, covered * (1.0 - _Glow)), aTint.a * _TintColor.a * (1.0 - covered * _Glow));
    vUv = aUv0;
    gl_Position = uViewProjection * vec4(centre + right * corner.x + up * corner.y, 1.0);
}
#else
in vec4 vColor;
in vec2 vUv;
out vec4 result;
void main()
{
    float opacity = texture(_MainTex, vUv).a * vColor.a;
    result = vec4(vColor.rgb * opacity, opacity * (1.0 - _Glow));
}
#endif
