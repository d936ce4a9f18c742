// The brighter a pixel, the more surfaces cover it.
#pragma keywords SKINNED
#pragma blend add
#pragma depth none
#include "Debug/Surface"

#ifdef VERTEX
void main() { pass(); }
#else
void main() { show(vec3(0.2, 0.1, 0.05)); }
#endif
