// Letters with a soft light around them. Each quad is larger than its glyph: UV1 tells by how much, UV2 and UV3 where the glyph's own picture lies.
#pragma queue 3000
#pragma blend premultiplied
#pragma cull none
#pragma depth none
#include "Ui/Canvas"

uniform sampler2D _MainTex;
uniform vec4 _ClipRect = vec4(-1000000.0, -1000000.0, 1000000.0, 1000000.0);

#ifdef VERTEX
out vec4 glow, room;
out vec2 margin;

void main()
{
    put(aPosition);
    glow = vec4(aNormal * aTangent.w, aTangent.w) * aAlpha * aColor.a;
    room = vec4(aUv2, aUv3);
    margin = aUv1;
}
#endif

#ifdef FRAGMENT
in vec4 glow, room;
in vec2 margin;

const int DIRECTIONS = 12, RINGS = 3;

// Beside the glyph lie its neighbours on the page.
float letter(vec2 at)
{
    return all(greaterThan(at, room.xy)) && all(lessThan(at, room.zw)) ? textureLod(_MainTex, at, 0.0).a : 0.0;
}

void main()
{
    clip(_ClipRect);
    vec4 text = letter(uv) > 0.0 ? texture(_MainTex, uv) * color : vec4(0.0);
    float light = letter(uv), sum = 1.0;
    for (int ring = 1; ring <= RINGS; ring++)
        for (int i = 0; i < DIRECTIONS; i++)
        {
            float angle = 6.2832 * (float(i) + 0.5 * float(ring)) / float(DIRECTIONS), weight = 1.0 - float(ring) / float(RINGS + 1);
            light += letter(uv + vec2(cos(angle), sin(angle)) * margin * float(ring) / float(RINGS)) * weight;
            sum += weight;
        }
    result = text + glow * clamp(light / sum * 2.5, 0.0, 1.0) * (1.0 - text.a);
}
#endif
