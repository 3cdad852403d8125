#version 330
in vec3 direction;

uniform vec3 horizon;
uniform vec3 zenith;
uniform vec3 sunDirection;

out vec4 result;

void main()
{
    vec3 way = normalize(direction);
    vec3 color = mix(horizon, zenith, smoothstep(0.0, 0.7, way.y));
    float nearSun = max(dot(way, -sunDirection), 0.0);
    color += vec3(1.0, 0.85, 0.6) * (pow(nearSun, 24.0) * 0.22);
    float noise = fract(52.9829189 * fract(dot(gl_FragCoord.xy, vec2(0.06711056, 0.00583715)))) - 0.5;
    result = vec4(color + noise / 255.0, 1.0);
}
