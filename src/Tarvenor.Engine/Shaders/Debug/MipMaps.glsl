// How well the texture fits its size on screen: blue is magnified, green fits, red has more texels than are needed.
#pragma keywords SKINNED
#include "Debug/Surface"
uniform sampler2D _MainTex;

#ifdef VERTEX
void main() { pass(); }
#else
void main()
{
    vec2 texels = fwidth(vUv * vec2(textureSize(_MainTex, 0)));
    show(heat(0.5 + log2(max(max(texels.x, texels.y), 0.001)) / 4.0) * relief());
}
#endif
