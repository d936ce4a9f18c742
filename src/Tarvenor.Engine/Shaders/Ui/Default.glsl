// Pictures and texts of the user interface: texture, colour of the vertex and opacity multiplied, inside a clipping rectangle.
#pragma queue 3000
#pragma blend premultiplied
#pragma cull off
#pragma write off
#pragma test off

uniform sampler2D _MainTex;
uniform vec4 _Color = vec4(1.0, 1.0, 1.0, 1.0);
// Left, bottom, right, top in the space of the outermost canvas.
uniform vec4 _ClipRect = vec4(-1000000.0, -1000000.0, 1000000.0, 1000000.0);

#ifdef VERTEX
uniform mat4 uToPicture;
uniform mat4 uToOutermost;

layout(location = 0) in vec3 aPosition;
layout(location = 3) in vec4 aColor;
layout(location = 4) in vec2 aUv;
layout(location = 10) in float aAlpha;

out vec4 color;
out vec2 uv, place;

void main()
{
    gl_Position = uToPicture * vec4(aPosition, 1.0);
    place = (uToOutermost * vec4(aPosition, 1.0)).xy;
    color = vec4(aColor.rgb * aColor.a, aColor.a) * aAlpha * _Color;
    uv = aUv;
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
