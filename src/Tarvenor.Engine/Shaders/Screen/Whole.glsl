// The corners of a pass over the whole picture.
#include "Inputs"
#ifdef VERTEX
out vec2 uv;

void cover()
{
    gl_Position = vec4(aPosition.xy, 0.0, 1.0);
    uv = aPosition.xy * 0.5 + 0.5;
}
#endif
#ifdef FRAGMENT
in vec2 uv;
out vec4 result;
#endif
