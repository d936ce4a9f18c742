// Pictures in two colours: what the picture shows in red or white takes the colour of the vertex, what it shows in green the second one.
// With BANDS, which suits white pictures such as glyphs, the two colours alternate in slanted bands instead.
#pragma keywords BANDS
#pragma queue 3000
#pragma blend premultiplied
#pragma cull none
#pragma depth none
#include "Ui/Canvas"

uniform sampler2D _MainTex;
uniform vec4 _ClipRect = vec4(-1000000.0, -1000000.0, 1000000.0, 1000000.0);

#ifdef VERTEX
out vec4 second;

// Two channels of 0 to 255 stand in one number.
vec2 unpack(float pair) { return vec2(floor(pair / 256.0), mod(pair, 256.0)) / 255.0; }

void main()
{
    put(aPosition);
    second = vec4(unpack(aUv1.x), unpack(aUv1.y));
    second = vec4(second.rgb * second.a, second.a) * aAlpha;
}
#endif

#ifdef FRAGMENT
in vec4 second;

void main()
{
    clip(_ClipRect);
    vec4 picture = texture(_MainTex, uv);
#ifdef BANDS
    picture.r *= 0.5 + 0.5 * sin((place.x + place.y) * 0.08);
#endif
    float green = max(picture.g - picture.r, 0.0);
    result = color * picture.r + second * green;
    // What is neither red nor green is a dark line.
    result.a += (picture.a - picture.r - green) * color.a;
}
#endif
