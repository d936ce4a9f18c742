// Painted ground. The vertex colours are multiplied with the paint: white on flat ground, the cliff's colour on slopes; their alpha says how
// much of the paint shows there. Where the alpha of the paint falls towards one half, lava cracks the ground.
#pragma keywords PLAIN
#pragma tags RenderType
#include "Inputs"
#include "World/Light"
#include "World/Land"
uniform sampler2D _SplatMap;
uniform float _MapSize = 128.0;         // sides of what one paint covers, in tiles

#ifdef VERTEX
out vec3 vPosition;
out vec3 vNormal;
out vec4 vColor;
out vec2 vPaint;
void main()
{
    vec4 at = wandered(aPlace * vec4(aPosition, 1.0));
    vPosition = at.xyz;
    vNormal = mat3(aPlace) * aNormal;
    vColor = aColor;
    vec2 corner = floor((aPlace[3].xz + 0.5) / _MapSize) * _MapSize;    // of the part of the land in which this piece stands
    vPaint = (at.xz + 0.5 - corner) / _MapSize;
    gl_Position = uViewProjection * at;
}
#else
in vec3 vPosition;
in vec3 vNormal;
in vec4 vColor;
in vec2 vPaint;
out vec4 result;
void main()
{
    vec4 paint = texture(_SplatMap, vPaint);
    float coarse = texture(uNoise, vPosition.xz * 0.13).x;
#ifdef PLAIN
    float fine = 0.5;
#else
    float fine = texture(uNoise, vPosition.xz * 0.37 + 0.3).x;
#endif

    // crisp flat patches, cut from a soft noise
    vec3 ground = paint.rgb / paint.a * (1.0 + 0.04 * cut(coarse - 0.56) - 0.04 * cut(0.40 - coarse) + 0.035 * cut(fine - 0.68));
    vec3 cliff = vColor.rgb * (1.0 + 0.07 * cut(fract(vPosition.y * 5.0 + coarse) - 0.5));
    vec3 color = vColor.a > 0.9 ? ground : mix(cliff, ground * mix(vec3(1.0), vColor.rgb, 0.6), vColor.a);
    color = onLand(color, vPosition, normalize(vNormal));

    if (paint.a < 0.99)
    {
        // These edges are softer than one step of the noise picture, or they would look torn. The rock beside them glows.
        float crack = (1.0 - paint.a) * 0.11 - 0.005 - abs(coarse - 0.5 + 0.25 * (fine - 0.5));
        color = mix(color, vec3(0.66, 0.20, 0.09), 0.5 * smoothstep(-0.045, 0.0, crack) * vColor.a);
        vec3 lava = mix(vec3(0.95, 0.30, 0.10), vec3(1.0, 0.80, 0.35), smoothstep(0.004, 0.03, crack));
        color = mix(color, lava, smoothstep(-0.007, 0.007, crack) * vColor.a);
    }
    result = vec4(inAir(color, vPosition), 0.0);
}
#endif
