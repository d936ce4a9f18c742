// Particles in front of the interface, clipped to a rectangle of the world: left, bottom, right, top.
#pragma queue 3000
#pragma blend premultiplied
#pragma cull none
#pragma depth none
#include "Inputs"

uniform mat4 uViewProjection;
uniform sampler2D _MainTex;
uniform vec4 _TintColor = vec4(1.0, 1.0, 1.0, 1.0);
uniform vec4 _ClipRect = vec4(-1000000.0, -1000000.0, 1000000.0, 1000000.0);

#ifdef VERTEX
out vec4 color;
out vec2 uv, place;

void main()
{
    vec4 at = aPlace * vec4(aPosition, 1.0);
    gl_Position = uViewProjection * at;
    place = at.xy;
    vec4 tint = aColor * aTint * _TintColor;
    color = vec4(tint.rgb * tint.a, tint.a);
    uv = aUv0;
}
#endif

#ifdef FRAGMENT
in vec4 color;
in vec2 uv, place;
out vec4 result;

void main()
{
    if (any(lessThan(place, _ClipRect.xy)) || any(greaterThan(place, _ClipRect.zw))) discard;
    result = texture(_MainTex, uv) * color;
}
#endif
