// What the shaders of the user interface share. Colours are multiplied with their opacity, as the pictures are.
#include "Inputs"
uniform mat4 uToPicture;
uniform mat4 uToOutermost;

#ifdef VERTEX
out vec4 color;
out vec2 uv, place;

void put(vec3 position)
{
    gl_Position = uToPicture * vec4(position, 1.0);
    place = (uToOutermost * vec4(position, 1.0)).xy;
    color = vec4(aColor.rgb * aColor.a, aColor.a) * aAlpha;
    uv = aUv0;
}
#endif

#ifdef FRAGMENT
in vec4 color;
in vec2 uv, place;
out vec4 result;

// The clipping rectangle: left, bottom, right, top in the space of the outermost canvas.
void clip(vec4 to)
{
    if (any(lessThan(place, to.xy)) || any(greaterThan(place, to.zw))) discard;
}
#endif
