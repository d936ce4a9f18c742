// Darkens the picture.
#pragma cull none
#pragma depth none
#include "Screen/Whole"

uniform sampler2D _MainTex;
uniform float _Alpha = 0.0;

#ifdef VERTEX
void main() { cover(); }
#endif

#ifdef FRAGMENT
void main() { result = vec4(texture(_MainTex, uv).rgb * (1.0 - _Alpha), 1.0); }
#endif
