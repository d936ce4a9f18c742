// Light, air and noise that all shaders of the world share. With _Linear = 1 light is added up in linear colour, and a last pass makes the
// picture; with 0 colours are those of the display. The engine sets the colours of sun, sky and fog fitting to it.
uniform mat4 uViewProjection;
uniform vec4 uEye;
uniform vec4 uPixels;           // width and height of the picture
uniform vec4 uSun;              // towards it; w: how much of it a shadow takes
uniform vec4 uSunColor;
uniform vec4 uAmbientSky;
uniform vec4 uAmbientEquator;
uniform vec4 uAmbientGround;
uniform vec4 uFogColor;         // w: the most that it covers
uniform vec4 uFogRange;         // start, end
uniform vec4 uLamp;             // the nearest point light; w: its range
uniform vec4 uLampColor;
uniform mat4 uShadowPlace;
uniform vec4 uShadowEdge;       // softness in shares of the map, depth to keep off, length to keep off, 1 for soft shadows
uniform sampler2DShadow uShadowMap;
uniform sampler2D uNoise;       // four soft noises that repeat
uniform float _Linear = 0.0;
uniform float _TimeNow = 0.0;
uniform float _LampGlow = 0.0;  // of windows and lanterns: 0 by day, 1 in the evening
uniform vec4 _Horizon = vec4(0.64, 0.88, 0.99, 1.0);
uniform vec4 _Zenith = vec4(0.11, 0.45, 0.88, 1.0);

vec3 toLight(vec3 color) { return _Linear > 0.5 ? pow(color, vec3(2.2)) : color; }

#ifdef FRAGMENT
// With the keyword PLAIN there are no shadows, lamps and reflections. Processors that draw by themselves work out every branch, taken or not.
#ifdef PLAIN
float sunlit(vec3 at, vec3 normal) { return 1.0; }
vec3 lamplight(vec3 at, vec3 normal) { return vec3(0.0); }
#else
const vec2 DISC[8] = vec2[](vec2(-.33, .87), vec2(.91, .36), vec2(-.88, -.14), vec2(.32, -.88), vec2(.18, .35), vec2(-.31, .15), vec2(.44, -.26), vec2(-.46, -.66));

// 1 in the sun, less in shadow
float sunlit(vec3 at, vec3 normal)
{
    vec3 s = (uShadowPlace * vec4(at + normal * uShadowEdge.z, 1.0)).xyz * 0.5 + 0.5;
    if (s.z > 1.0 || clamp(s.xy, 0.0, 1.0) != s.xy) return 1.0;
    float sum = 0.0, depth = s.z - uShadowEdge.y;
    if (uShadowEdge.w > 0.5)
    {
        // the disc is turned for each pixel, which looks like a soft edge and not like eight hard ones
        float turn = fract(52.98 * fract(dot(floor(gl_FragCoord.xy), vec2(0.0671, 0.00584)))) * 6.283;
        mat2 m = mat2(cos(turn), sin(turn), -sin(turn), cos(turn)) * uShadowEdge.x;
        for (int i = 0; i < 8; i++) sum += texture(uShadowMap, vec3(s.xy + m * DISC[i], depth)) / 8.0;
    }
    else
        for (int i = 0; i < 4; i++) sum += texture(uShadowMap, vec3(s.xy + (vec2(i & 1, i >> 1) - 0.5) * uShadowEdge.x, depth)) / 4.0;
    vec2 rim = 1.0 - smoothstep(0.46, 0.5, abs(s.xy - 0.5));
    return 1.0 - (1.0 - sum) * rim.x * rim.y * uSun.w;
}

vec3 lamplight(vec3 at, vec3 normal)
{
    vec3 way = uLamp.xyz - at;
    float near = max(1.0 - length(way) / uLamp.w, 0.0);
    return uLampColor.rgb * near * near * max(dot(normal, normalize(way)) * 0.7 + 0.3, 0.0);
}
#endif

vec3 around(vec3 normal) { return mix(uAmbientEquator.rgb, normal.y > 0.0 ? uAmbientSky.rgb : uAmbientGround.rgb, abs(normal.y)); }

vec3 sky(vec3 direction)
{
    float up = clamp(direction.y, 0.0, 1.0), sun = max(dot(direction, uSun.xyz), 0.0);
    return mix(toLight(_Horizon.rgb), toLight(_Zenith.rgb), 1.0 - exp(-up * 9.0)) * 1.25 + uSunColor.rgb * (pow(sun, 300.0) * 2.0 + pow(sun, 12.0) * 0.10);
}

vec3 inAir(vec3 color, vec3 at)
{
    vec3 way = at - uEye.xyz;
    float far = length(way), covered = smoothstep(uFogRange.x, uFogRange.y, far) * uFogColor.a;
#ifdef PLAIN
    return mix(color, uFogColor.rgb, covered);
#else
    vec3 bright = uSunColor.rgb * 0.12 * _Linear * pow(max(dot(way / far, uSun.xyz), 0.0), 4.0);
    return mix(color, uFogColor.rgb + bright, covered);
#endif
}

// 0 or 1 with an edge one pixel wide, however near it is
float cut(float value)
{
    float width = max(fwidth(value), 0.0001);
    return smoothstep(-width, width, value);
}
#endif
