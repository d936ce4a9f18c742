// Pictures without their colours: what is locked.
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
    vec4 picture = texture(_MainTex, uv) * color;
    result = vec4(vec3(dot(picture.rgb, vec3(0.3, 0.59, 0.11))), picture.a);
}
#endif
