// Swings a mesh into its blend shape and back. UV1 and the normal's x hold the shape's offset. The vertex colour is data, not a tint:
// red is the phase, green and blue are the place within the mesh, by which the movement travels, and alpha is the vertex's weight.
#pragma queue 3000
#pragma blend premultiplied
#pragma cull none
#pragma depth none
#include "Ui/Canvas"

uniform sampler2D _MainTex;
uniform vec4 _Color = vec4(1.0, 1.0, 1.0, 1.0);
uniform vec4 _ClipRect = vec4(-1000000.0, -1000000.0, 1000000.0, 1000000.0);
uniform float _MorphScale = 100.0;  // canvas units per unit of the mesh
uniform float _Speed = 0.5;         // cycles per second
uniform float _TimeNow = 0.0;

#ifdef VERTEX
void main()
{
    float amount = aColor.a * (0.5 + 0.5 * sin((_TimeNow * _Speed + aColor.r - (aColor.g + aColor.b) * 0.25) * 6.2832));
    put(vec3(aPosition.xy + aUv1 * amount * _MorphScale, 0.0));
    // The canvas is flat, so an offset in depth shows as shade.
    color = vec4(_Color.rgb * _Color.a * clamp(1.0 - aNormal.x * amount, 0.0, 1.0), _Color.a) * aAlpha;
}
#endif

#ifdef FRAGMENT
void main()
{
    clip(_ClipRect);
    result = texture(_MainTex, uv) * color;
}
#endif
