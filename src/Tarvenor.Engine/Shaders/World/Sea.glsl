// The endless sea around the map, and lakes.
#pragma keywords PLAIN
#include "Inputs"
#include "World/Light"
#include "World/Land"
uniform vec4 _Color = vec4(0.09, 0.51, 0.63, 1.0);      // dark: there are no shallows here
uniform vec4 _ColorClouds = vec4(1.0, 1.0, 1.0, 0.35);

#ifdef VERTEX
out vec3 vPosition;
void main()
{
    vec4 at = wandered(aPlace * vec4(aPosition, 1.0));
    vPosition = at.xyz;
    gl_Position = uViewProjection * at;
}
#else
in vec3 vPosition;
out vec4 result;
void main()
{
    vec2 wave = waves(vPosition.xz);
    result = vec4(inAir(onWater(deepWater(_Color.rgb, wave), vPosition.xz, wave, 1.0, _ColorClouds), vPosition), 0.0);
}
#endif
