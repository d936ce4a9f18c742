// Smooths the steps of slanting edges, by mixing colours along an edge but not across it.
#pragma cull none
#pragma depth none
#include "Screen/Whole"

uniform sampler2D _MainTex;

#ifdef VERTEX
void main() { cover(); }
#endif

#ifdef FRAGMENT
vec3 pixel(ivec2 at) { return texelFetch(_MainTex, at, 0).rgb; }
float light(ivec2 at) { return dot(pixel(at), vec3(0.3, 0.59, 0.11)); }

void main()
{
    ivec2 size = textureSize(_MainTex, 0), here = ivec2(uv * vec2(size)), low = max(here - 1, 0), high = min(here + 1, size - 1);
    vec2 slope = vec2(light(ivec2(high.x, here.y)) - light(ivec2(low.x, here.y)), light(ivec2(here.x, high.y)) - light(ivec2(here.x, low.y)));
    float steep = length(slope);
    result = vec4(pixel(here), 1.0);
    if (steep < 0.06) return;
    vec2 along = vec2(-slope.y, slope.x) / (steep * vec2(size));
    vec3 beside = (texture(_MainTex, uv + along).rgb + texture(_MainTex, uv - along).rgb) * 0.5;
    result.rgb = mix(result.rgb, beside, smoothstep(0.06, 0.2, steep) * 0.6);       // more would blur small things, such as the numbers on flags
}
#endif
