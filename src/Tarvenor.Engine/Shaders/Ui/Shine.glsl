// Light that plays on a picture. By default the picture twinkles, with the x of UV1 as its phase; a graphic without a texture (keyword STAR)
// becomes a four-pointed star. With STRIPES, UV1 is the place within the graphic, and a band of light wanders across it.
// With RINGS, the tangent is the position in the graphic's own space, and rings of light spread from its pivot.
#pragma keywords STAR STRIPES RINGS
#pragma queue 3000
#pragma blend premultiplied
#pragma cull none
#pragma depth none
#include "Ui/Canvas"

uniform sampler2D _MainTex;
uniform vec4 _ClipRect = vec4(-1000000.0, -1000000.0, 1000000.0, 1000000.0);
uniform float _Speed = 0.5;     // cycles per second
uniform float _TimeNow = 0.0;

#ifdef VERTEX
out vec2 data;
void main()
{
    put(aPosition);
#ifdef RINGS
    data = aTangent.xy;
#else
    data = aUv1;
#endif
}
#endif

#ifdef FRAGMENT
in vec2 data;
void main()
{
    clip(_ClipRect);
    result = texture(_MainTex, uv) * color;
#ifdef STRIPES
    float along = (data.x + data.y * 0.4) / 1.4, band = fract(_TimeNow * _Speed) * 1.6 - 0.3;
    result.rgb += result.a * 0.6 * (1.0 - smoothstep(0.0, 0.12, abs(along - band)));
#elif defined(RINGS)
    result.rgb += result.a * 0.4 * smoothstep(0.6, 1.0, sin((length(data) / 50.0 - _TimeNow * _Speed) * 6.2832));
#else
    float pulse = 0.6 + 0.4 * sin((_TimeNow * _Speed + data.x) * 6.2832);
#ifdef STAR
    vec2 arms = sqrt(abs(uv * 2.0 - 1.0) / pulse);
    result *= 1.0 - smoothstep(0.7, 1.0, arms.x + arms.y);
#else
    result *= pulse;
#endif
#endif
}
#endif
