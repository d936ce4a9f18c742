// The endless sea around the map.
#include "Inputs"
#include "World/Light"
#include "World/Land"
uniform sampler2D _MainTex;
uniform vec4 _Color = vec4(0.09, 0.51, 0.63, 1.0);      // dark: there are no shallows here
uniform vec4 _ColorClouds = vec4(1.0, 1.0, 1.0, 0.35);

#ifdef VERTEX
out vec3 vPosition;
void main()
{
    vec4 at = aPlace * vec4(aPosition, 1.0);
    vPosition = at.xyz;
    gl_Position = uViewProjection * at;
}
#else
in vec3 vPosition;
out vec4 result;
void main()
{
    float a = texture(uNoise, vPosition.xz * 0.35 + _TimeNow * 0.02).x, b = texture(uNoise, vPosition.xz * 0.41 - _TimeNow * 0.017).x;
    vec3 color = _Color.rgb * texture(_MainTex, vPosition.xz).rgb + 0.10 * cut(0.018 - abs(a - b)) * cut(a - 0.5);
    result = vec4(inAir(mix(color, _ColorClouds.rgb, _ColorClouds.a * 0.25 * clouded(vPosition.xz)), vPosition), 0.0);
}
#endif
