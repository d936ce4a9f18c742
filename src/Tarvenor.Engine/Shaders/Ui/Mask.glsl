// Where a mask's shape covers a pixel by more than a half, the stencil changes. Colours stay.
#pragma queue 3000
#pragma cull none
#pragma depth none
#include "Ui/Canvas"

uniform sampler2D _MainTex;
uniform vec4 _ClipRect = vec4(-1000000.0, -1000000.0, 1000000.0, 1000000.0);

#ifdef VERTEX
void main() { put(aPosition); }
#endif

#ifdef FRAGMENT
void main()
{
    clip(_ClipRect);
    if (texture(_MainTex, uv).a <= 0.5) discard;
    result = vec4(1.0);
}
#endif
