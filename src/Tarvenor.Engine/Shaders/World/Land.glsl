// What ground, water and sea of the map share. The map is lit in the colours of the display.
#ifdef VERTEX
uniform float _Wander = 0.0;

vec2 shiftOf(ivec2 point)
{
    uint hash = uint(point.x) * 374761393u + uint(point.y) * 668265263u;
    hash = (hash ^ (hash >> 13)) * 1274126177u;
    hash ^= hash >> 16;
    return vec2(hash & 0xFFFFu, hash >> 16) / 65535.0 - 0.5;
}

// Each grid point stands a little off its place, and all between them moves along: no shore is straight, and no seam opens between tiles.
// The content tool paints the depth of the water by the same function.
vec4 wandered(vec4 at)
{
    vec2 grid = at.xz + 0.5, part = fract(grid);
    ivec2 point = ivec2(floor(grid));
    vec2 south = mix(shiftOf(point), shiftOf(point + ivec2(1, 0)), part.x), north = mix(shiftOf(point + ivec2(0, 1)), shiftOf(point + 1), part.x);
    at.xz += _Wander * mix(south, north, part.y);
    return at;
}
#else
// slow shadows of clouds, 0 to 1
#ifdef PLAIN
float clouded(vec2 p) { return 0.0; }
#else
float clouded(vec2 p) { return smoothstep(0.54, 0.70, texture(uNoise, p * 0.018 + _TimeNow * 0.004 + 0.22).x); }
#endif

vec3 onLand(vec3 paint, vec3 at, vec3 normal)
{
    float sun = max(dot(normal, uSun.xyz), 0.0) * sunlit(at, normal) * (1.0 - 0.35 * clouded(at.xz));
    return paint * (around(normal) + uSunColor.rgb * sun);
}

// two noises that drift against each other
vec2 waves(vec2 p) { return vec2(texture(uNoise, p * 0.35 + _TimeNow * 0.02).x, texture(uNoise, p * 0.41 - _TimeNow * 0.017).x); }

// Deep water must look the same in a sector and in the sea beside it.
vec3 deepWater(vec3 dark, vec2 wave) { return dark + vec3(0.04, 0.06, 0.045) * (1.5 - wave.x); }

// Adds the net of light, as far as `net` says, and the clouds.
vec3 onWater(vec3 color, vec2 p, vec2 wave, float net, vec4 clouds)
{
    color += 0.10 * net * cut(0.018 - abs(wave.x - wave.y)) * cut(wave.x - 0.5);
    return mix(color, clouds.rgb, clouds.a * 0.25 * clouded(p));
}
#endif
