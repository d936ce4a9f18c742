// Softens a picture: pass 0 from side to side, pass 1 up and down.
#pragma passes 2
#pragma cull none
#pragma depth none
#include "Screen/Whole"

uniform sampler2D _MainTex;

#ifdef VERTEX
void main() { cover(); }
#endif

#ifdef FRAGMENT
const float WEIGHTS[5] = float[](0.2270, 0.1946, 0.1216, 0.0541, 0.0162);

void main()
{
    vec2 size = vec2(textureSize(_MainTex, 0)), step = PASS == 0 ? vec2(1.0 / size.x, 0.0) : vec2(0.0, 1.0 / size.y);
    result = texture(_MainTex, uv) * WEIGHTS[0];
    for (int i = 1; i < 5; i++) result += (texture(_MainTex, uv + step * float(i)) + texture(_MainTex, uv - step * float(i))) * WEIGHTS[i];
}
#endif
