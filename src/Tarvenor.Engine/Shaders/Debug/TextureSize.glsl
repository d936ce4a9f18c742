// The longer side of the texture: blue is 32 texels or fewer, green 256, red 2048 or more.
#pragma keywords SKINNED
#include "Debug/Surface"
uniform sampler2D _MainTex;

#ifdef VERTEX
void main() { pass(); }
#else
void main()
{
    ivec2 size = textureSize(_MainTex, 0);
    show(heat((log2(float(max(size.x, size.y))) - 5.0) / 6.0) * relief());
}
#endif
