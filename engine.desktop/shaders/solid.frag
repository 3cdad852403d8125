#version 330
in vec3 worldPosition;
in vec3 worldNormal;
in vec4 surface;
in vec2 texturePlace;
in vec3 shadowPlace;
flat in vec4 overlay;
flat in vec2 look;

uniform sampler2D picture;
uniform sampler2D shadowMap;
uniform vec3 sunDirection;
uniform vec3 sunColor;
uniform vec3 ambient;
uniform vec3 sky;
uniform vec2 fog;
uniform vec3 eye;
uniform float shadowStep; // 0 draws no shadows
uniform float softness;   // taps to each side

out vec4 result; // premultiplied with its alpha

float sunlight(vec3 normal)
{
    vec3 place = shadowPlace * 0.5 + 0.5;
    if (shadowStep == 0.0 || any(lessThan(place, vec3(0.0))) || any(greaterThan(place, vec3(1.0))))
        return 1.0;
    float depth = place.z - max(0.0035 * (1.0 - dot(normal, -sunDirection)), 0.0012);
    float light = 0.0;
    float taps = 0.0;
    for (float x = -softness; x <= softness; x += 1.0)
    {
        for (float y = -softness; y <= softness; y += 1.0)
        {
            light += depth > texture(shadowMap, place.xy + vec2(x, y) * shadowStep).r ? 0.0 : 1.0;
            taps += 1.0;
        }
    }
    // Shadows end softly at the rim of the map.
    float rim = smoothstep(0.42, 0.5, max(abs(place.x - 0.5), abs(place.y - 0.5)));
    return mix(light / taps, 1.0, rim);
}

void main()
{
    vec4 texel = texture(picture, texturePlace); // premultiplied
    vec3 color = surface.rgb * texel.rgb / max(texel.a, 0.004);
    float alpha = surface.a * texel.a;
    vec3 lit = color;
    if (look.y < 0.5)
    {
        vec3 normal = normalize(worldNormal);
        float facing = max(dot(normal, -sunDirection), 0.0);
        float light = facing > 0.0 ? facing * sunlight(normal) : 0.0;
        // The sky lights from above, the ground sends a little of its warmth back.
        vec3 around = ambient * mix(vec3(0.72, 0.66, 0.62), vec3(1.08), normal.y * 0.5 + 0.5);
        vec3 toEye = normalize(eye - worldPosition);
        float rim = pow(1.0 - max(dot(normal, toEye), 0.0), 4.0) * 0.22;
        lit = color * (around + sunColor * light) + sky * rim * (0.35 + 0.65 * light);
    }
    lit += color * look.x;
    lit = mix(lit, overlay.rgb, overlay.a);
    float far = clamp((distance(eye, worldPosition) - fog.x) / max(fog.y - fog.x, 0.001), 0.0, 1.0);
    far *= far;
    // What glows adds its light and hides nothing; fog swallows it.
    bool glows = look.y > 1.5;
    result = vec4(mix(lit, glows ? vec3(0.0) : sky, far) * alpha, glows ? 0.0 : alpha);
}
