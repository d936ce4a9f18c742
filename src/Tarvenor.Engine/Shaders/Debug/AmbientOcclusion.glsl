// The brightness of the vertex colours, into which the shade of corners is baked.
#pragma keywords SKINNED
#include "Debug/Surface"

#ifdef VERTEX
void main() { pass(); }
#else
void main() { show(vec3(max(vPaint.r, max(vPaint.g, vPaint.b)))); }
#endif
