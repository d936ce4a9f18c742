// A half-clear dome with a bright rim. The mesh is part of a unit sphere around its origin, so its positions serve as smooth normals.
#pragma queue 3000
#pragma blend veil
#pragma depth test
#include "Inputs"
#include "World/Light"
uniform vec4 _ColorTint = vec4(0.31, 0.9, 0.84, 0.06);
uniform vec4 _RimColor = vec4(0.62, 1.0, 0.96, 0.6);
// 1 shows the dome, 0 hides it.
uniform float _Transparency = 1.0;

#ifdef VERTEX
out vec3 vNormal;
out vec3 vView;
out float vHeight;
void main()
{
    vec4 at = aPlace * vec4(aPosition, 1.0);
    vNormal = transpose(inverse(mat3(aPlace))) * aPosition;
    vView = uEye.xyz - at.xyz;
    vHeight = aPosition.y;
    gl_Position = uViewProjection * at;
}
#else
in vec3 vNormal;
in vec3 vView;
in float vHeight;
out vec4 result;
void main()
{
    float edge = 1.0 - abs(dot(normalize(vNormal), normalize(vView)));
    // A ring of light rises from the foot to the top.
    float wave = max(0.0, 1.0 - 14.0 * abs(fract(_TimeNow * 0.08) * 1.6 - 0.1 - vHeight));
    vec4 color = mix(_ColorTint, _RimColor, min(1.0, edge * edge * edge + 0.1 * wave));
    float opacity = color.a * _Transparency;
    result = vec4(toLight(color.rgb) * opacity, opacity * 0.7);
}
#endif
