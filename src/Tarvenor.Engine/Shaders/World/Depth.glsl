// How far things are from the sun. What glows throws no shadow.
#include "Inputs"
uniform mat4 uViewProjection;
#ifdef VERTEX
void main()
{
    gl_Position = paintOf(aColor).a > 0.9 ? vec4(2.0, 2.0, 2.0, 1.0) : uViewProjection * aPlace * vec4(aPosition, 1.0);
}
#else
void main() { }
#endif
