// An unlit sprite in a 3D scene. Sprites have premultiplied alpha.
#pragma queue 3000
#pragma blend veil
#pragma depth test
#pragma cull none
#include "Inputs"
#include "World/Light"
uniform sampler2D _MainTex;

#ifdef VERTEX
out vec4 vColor;
out vec2 vUv;
void main()
{
    vColor = aTint;
    vUv = aUv0;
    gl_Position = uViewProjection * aPlace * vec4(aPosition, 1.0);
}
#else
in vec4 vColor;
in vec2 vUv;
out vec4 result;
void main()
{
    vec4 picture = texture(_MainTex, vUv);
    result = vec4(toLight(picture.rgb / max(picture.a, 0.001) * vColor.rgb), 1.0) * picture.a * vColor.a;
}
#endif
