// An emblem that shimmers and dissolves. The texture has premultiplied alpha.
#pragma queue 3000
#pragma blend veil
#pragma depth test
#pragma cull none
#include "Inputs"
#include "World/Light"
uniform sampler2D _MainTex;
uniform float _StealthStrength = 0.0;   // how much the picture is distorted
uniform float _StealthBlend = 0.0;      // 0 is whole, 1 is gone

#ifdef VERTEX
out vec2 vUv, vPlace;
void main()
{
    vec4 at = aPlace * vec4(aPosition, 1.0);
    vUv = aUv0;
    vPlace = at.xy * 0.1;
    gl_Position = uViewProjection * at;
}
#else
in vec2 vUv, vPlace;
out vec4 result;
void main()
{
    vec3 noise = texture(uNoise, vPlace + vec2(0.0, _TimeNow * 0.05)).xyz;
    vec2 uvPerPlace = fwidth(vUv) / max(fwidth(vPlace), 0.000001);
    vec4 picture = texture(_MainTex, vUv + (noise.xy - 0.5) * uvPerPlace * _StealthStrength * 0.06);
    float visible = smoothstep(0.0, 0.1, noise.z + 0.1 - _StealthBlend * 1.1);
    vec3 color = mix(vec3(0.3, 0.9, 1.0), picture.rgb / max(picture.a, 0.001), visible * visible);
    result = vec4(toLight(color), 1.0) * picture.a * visible;
}
#endif
