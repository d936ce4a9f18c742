// Animated effects that read extra vertex data. A material switches a feature on with its float property; the graphic then sets the keyword.
//   USE_NORMALIZEDUV       a band of light wanders along UV1
//   USE_VERTEXCOLOR2       the tint swings between the vertex colour and the colour in the tangent
//   USE_UNIQUEOFFSET       each graphic has a phase of its own
//   USE_CENTERPOS          the graphic waves like a flag, by the local position in the normal
//   USE_ATLASCENTERUV      a round mask; the tangent holds its centre in the texture, its radius in texels and its hardness from 0 to 1
//   USE_IMPORTEDMESHCOLOR  only changes which colours the graphic sends
#pragma keywords USE_NORMALIZEDUV USE_VERTEXCOLOR2 USE_UNIQUEOFFSET USE_CENTERPOS USE_ATLASCENTERUV USE_IMPORTEDMESHCOLOR
#pragma queue 3000
#pragma blend premultiplied
#pragma cull none
#pragma depth none
#include "Ui/Canvas"

uniform sampler2D _MainTex;
uniform vec4 _ClipRect = vec4(-1000000.0, -1000000.0, 1000000.0, 1000000.0);
uniform float _USE_NORMALIZEDUV = 0.0;
uniform float _USE_VERTEXCOLOR2 = 0.0;
uniform float _USE_UNIQUEOFFSET = 0.0;
uniform float _USE_CENTERPOS = 0.0;
uniform float _USE_ATLASCENTERUV = 0.0;
uniform float _USE_IMPORTEDMESHCOLOR = 0.0;
uniform float _Speed = 0.5;         // cycles per second
uniform float _WaveHeight = 6.0;    // canvas units
uniform float _TimeNow = 0.0;

#ifdef VERTEX
out vec2 share;
flat out vec4 mask;
flat out float phase;
void main()
{
    phase = _TimeNow * _Speed;
#if defined(USE_UNIQUEOFFSET) && defined(USE_CENTERPOS)
    phase += aNormal.z;
#elif defined(USE_UNIQUEOFFSET)
    phase += aNormal.x;
#endif
    vec3 position = vec3(aPosition.xy, 0.0);    // z only marks vertices that carry data
#ifdef USE_CENTERPOS
    position.y += sin(aNormal.x * 0.06 - phase * 6.2832) * _WaveHeight;
#endif
    put(position);
#ifdef USE_VERTEXCOLOR2
    color = mix(color, vec4(aTangent.rgb * aTangent.a, aTangent.a) * aAlpha, 0.5 + 0.5 * sin(phase * 6.2832));
#endif
    share = aUv1;
    mask = aTangent;
}
#endif

#ifdef FRAGMENT
in vec2 share;
flat in vec4 mask;
flat in float phase;
void main()
{
    clip(_ClipRect);
    result = texture(_MainTex, uv) * color;
#ifdef USE_NORMALIZEDUV
    result.rgb += result.a * 0.6 * (1.0 - smoothstep(0.0, 0.12, abs((share.x + share.y) * 0.5 - fract(phase) * 1.6 + 0.3)));
#endif
#if defined(USE_ATLASCENTERUV) && !defined(USE_VERTEXCOLOR2)
    result *= 1.0 - smoothstep(mask.z * mask.w - 1.0, mask.z, length((uv - mask.xy) * vec2(textureSize(_MainTex, 0))));
#endif
}
#endif
