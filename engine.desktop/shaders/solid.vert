#version 330
// A mesh that is drawn many times: first the values of the vertex, then those of the instance.
// Faces are flat, so the light is calculated for each vertex; only the shadows are calculated for each pixel.
layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec4 color;
layout(location = 3) in vec2 uv;
layout(location = 4) in vec4 placeX;
layout(location = 5) in vec4 placeY;
layout(location = 6) in vec4 placeZ;
layout(location = 7) in vec4 tint;
layout(location = 8) in vec4 flash; // a colour laid over the surface, as strong as its alpha says
layout(location = 9) in vec4 extra; // glow, texture offset x and y, surface: lit 0, unlit 1, glowing 2

uniform mat4 viewProjection;
uniform mat4 shadowProjection;
uniform float shadowReach; // in metres
uniform vec3 sunDirection;
uniform vec3 sunColor;
uniform vec3 ambient;
uniform vec3 sky;
uniform vec3 eye;
uniform float lift; // how far the depth is moved towards the camera

out vec4 inShade;      // the colour in shadow, and the alpha
out vec3 sunlight;     // what the sun adds
out vec3 shadowPlace;  // the place in the shadow map from 0 to 1, and the depth there
out vec2 texturePlace;
flat out float glowing;

void main()
{
    vec4 corner = vec4(position, 1.0);
    vec3 at = vec3(dot(placeX, corner), dot(placeY, corner), dot(placeZ, corner));
    vec3 toEye = normalize(eye - at);
    gl_Position = viewProjection * vec4(at + toEye * lift, 1.0);
    texturePlace = uv + extra.yz;
    vec4 surface = color * tint;
    inShade = surface;
    sunlight = vec3(0.0);
    shadowPlace = vec3(0.0);
    glowing = extra.w > 1.5 ? 1.0 : 0.0;
    if (extra.w < 0.5)
    {
        // With uneven scales, normals are transformed by the inverse scale.
        vec3 sizes = vec3(
            dot(vec3(placeX.x, placeY.x, placeZ.x), vec3(placeX.x, placeY.x, placeZ.x)),
            dot(vec3(placeX.y, placeY.y, placeZ.y), vec3(placeX.y, placeY.y, placeZ.y)),
            dot(vec3(placeX.z, placeY.z, placeZ.z), vec3(placeX.z, placeY.z, placeZ.z)));
        vec3 straight = normal / max(sizes, vec3(1e-8));
        vec3 facing = normalize(vec3(dot(placeX.xyz, straight), dot(placeY.xyz, straight), dot(placeZ.xyz, straight)));
        float light = clamp(dot(facing, -sunDirection), 0.0, 1.0);
        // The sky lights from above, the ground sends a little of its warmth back.
        vec3 around = ambient * mix(vec3(0.72, 0.66, 0.62), vec3(1.08), facing.y * 0.5 + 0.5);
        float rim = pow(1.0 - clamp(dot(facing, toEye), 0.0, 1.0), 4.0) * 0.22;
        inShade.rgb = surface.rgb * around + sky * rim * 0.35;
        sunlight = surface.rgb * sunColor * light + sky * rim * 0.65 * light;
        // Moved off the surface, farther where the sun is low on it, or it would cast shadows on itself; and towards
        // the sun, or the shadows of ribs finer than the map would be dotted lines.
        vec3 before = at + facing * (shadowReach * sqrt(1.0 - light * light)) - sunDirection * shadowReach;
        shadowPlace = (shadowProjection * vec4(before, 1.0)).xyz * 0.5 + 0.5;
    }

    inShade.rgb += surface.rgb * extra.x;
    inShade.rgb = mix(inShade.rgb, flash.rgb, flash.a);
    sunlight *= 1.0 - flash.a;
}
