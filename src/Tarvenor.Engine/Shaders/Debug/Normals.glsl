// The normal in world space as a colour.
#pragma keywords SKINNED
#include "Debug/Surface"

#ifdef VERTEX
void main() { pass(); }
#else
void main() { show(facing() * 0.5 + 0.5); }
#endif
