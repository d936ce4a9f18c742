// Pictures and texts of the user interface.
#pragma queue 3000
#pragma blend premultiplied
#pragma cull none
#pragma depth none
#include "Ui/Canvas"

uniform sampler2D _MainTex;
uniform vec4 _Color = vec4(1.0, 1.0, 1.0, 1.0);
uniform vec4 _ClipRect = vec4(-1000000.0, -1000000.0, 1000000.0, 1000000.0);

#ifdef VERTEX
void main()
{
    put(aPosition);
    color *= vec4(_Color.rgb * _Color.a, _Color.a);
}
#endif

#ifdef FRAGMENT
void main()
{
    clip(_ClipRect);
    result = texture(_MainTex, uv) * color;
}
#endif
