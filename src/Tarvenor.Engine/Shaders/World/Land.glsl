// Light on the map, which is lit in the colours of the display.
#ifdef FRAGMENT
// slow shadows of clouds, 0 to 1
float clouded(vec2 p) { return smoothstep(0.54, 0.70, texture(uNoise, p * 0.018 + _TimeNow * 0.004 + 0.22).x); }

vec3 onLand(vec3 paint, vec3 at, vec3 normal)
{
    float sun = max(dot(normal, uSun.xyz), 0.0) * sunlit(at, normal) * (1.0 - 0.35 * clouded(at.xz));
    return paint * (around(normal) + uSunColor.rgb * sun);
}
#endif
