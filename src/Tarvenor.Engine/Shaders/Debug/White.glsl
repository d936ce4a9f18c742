// Shapes without their paint.
#pragma keywords SKINNED
#include "Debug/Surface"

#ifdef VERTEX
void main() { pass(); }
#else
void main() { show(vec3(relief())); }
#endif
