// The size of triangles on screen, estimated from their vertex numbers. By default blue is 100 pixels across, green 10, red 1.
#pragma keywords SKINNED
#include "Debug/Surface"
uniform float _PolygonDensityScale = -1.0;
uniform float _PolygonDensityOffset = 0.5;

#ifdef VERTEX
void main() { pass(); }
#else
void main()
{
    vec3 change = fwidth(vCorner);
    float pixels = 1.0 / max(max(change.x, max(change.y, change.z)), 0.001);
    show(heat(log(pixels / 10.0) / log(100.0) * _PolygonDensityScale + _PolygonDensityOffset) * relief());
}
#endif
