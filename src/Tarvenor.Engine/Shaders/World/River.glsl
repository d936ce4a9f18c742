// Water that mirrors the land, for places lit in linear colour. The red of the vertex colours is its depth: 0 at the shore, 1 deep.
#pragma keywords PLAIN
#include "Inputs"
#include "World/Light"
uniform vec4 _Color = vec4(0.21, 0.85, 0.80, 1.0);      // shallow
uniform vec4 _Color2 = vec4(0.05, 0.49, 0.62, 1.0);     // deep
uniform float _Shelf = 0.5;                              // shallow water reaches farther out the higher it is
uniform sampler2D uMirror;                              // the land upside down; w of uMirrorPlane: whether there is one
uniform vec4 uMirrorPlane = vec4(0.0);

#ifdef VERTEX
out vec3 vPosition;
out float vDepth;
void main()
{
    vec4 at = aPlace * vec4(aPosition, 1.0);
    vPosition = at.xyz;
    vDepth = pow(aColor.r, _Shelf);
    gl_Position = uViewProjection * at;
}
#else
in vec3 vPosition;
in float vDepth;
out vec4 result;

void main()
{
    vec2 p = vPosition.xz;
    float far = length(uEye.xyz - vPosition), calm = 1.0 / (1.0 + far * far * 0.00003), t = _TimeNow;
    vec4 slow = texture(uNoise, p * 0.045 + vec2(0.05, 0.03) * t), slower = texture(uNoise, p * 0.045 + vec2(0.4, 0.1) - 0.04 * t), fast = texture(uNoise, p * 0.16 + 0.11 * t);
    vec2 waves = slow.xy - slower.xy + (fast.xy - 0.5) * 0.5;
    vec3 normal = normalize(vec3(waves.x * 0.16 * calm, 1.0, waves.y * 0.16 * calm)), view = normalize(uEye.xyz - vPosition);
    float lit = sunlit(vPosition, vec3(0.0, 1.0, 0.0)), fresnel = 0.04 + 0.96 * pow(max(1.0 - dot(normal, view), 0.0), 4.0);

    float deep = smoothstep(0.05, 0.85, vDepth + (texture(uNoise, p * 0.0062).z - 0.5) * 0.25);
    vec3 color = mix(toLight(_Color.rgb), toLight(_Color2.rgb), deep) * (uAmbientSky.rgb * 0.55 + uSunColor.rgb * (0.22 + 0.33 * lit));

    vec3 land = sky(reflect(-view, normal));
    if (uMirrorPlane.w > 0.5) land = texture(uMirror, gl_FragCoord.xy / uPixels.xy + vec2(waves.x, waves.y * 2.0) * 0.016 * calm).rgb;
    color = mix(color, land, clamp(fresnel * 1.2 + 0.06, 0.0, 0.6));

    vec3 sand = vec3(0.62, 0.72, 0.50) * (uAmbientSky.rgb * 0.5 + uSunColor.rgb * 0.5 * lit);
    color = mix(color, sand, (1.0 - smoothstep(0.08, 0.27, vDepth)) * 0.5);
    float edge = vDepth + (texture(uNoise, p * 0.0875 + 0.025 * t).w - 0.5) * 0.16;
    float line = 0.6 * (1.0 - smoothstep(0.0, 0.03, abs(edge - 0.27))) * smoothstep(0.3, 0.6, texture(uNoise, p * 0.016).x);
    float foam = 1.0 - smoothstep(0.09, 0.13, edge) + line;
    vec3 white = vec3(0.95, 0.98, 0.96) * (uAmbientSky.rgb * 0.7 + uSunColor.rgb * 0.5 * lit);
    color = mix(color, white, clamp(foam, 0.0, 1.0) * 0.7 * (1.0 - smoothstep(200.0, 480.0, far)));
    color += uSunColor.rgb * pow(max(dot(normal, normalize(uSun.xyz + view)), 0.0), 500.0) * 2.5 * lit;
    result = vec4(inAir(color, vPosition), 0.0);
}
#endif
