#version 330
// A mesh that is drawn many times: the corner's own values, then those of the one drawn.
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
uniform vec3 eye;
uniform float lift; // how much nearer to the eye it counts than it is

out vec3 worldPosition;
out vec3 worldNormal;
out vec4 surface;
out vec2 texturePlace;
out vec3 shadowPlace;
flat out vec4 overlay;
flat out vec2 look; // glow, surface

void main()
{
    vec4 corner = vec4(position, 1.0);
    worldPosition = vec3(dot(placeX, corner), dot(placeY, corner), dot(placeZ, corner));
    // Uneven scales bend a normal the other way round.
    vec3 sizes = vec3(
        dot(vec3(placeX.x, placeY.x, placeZ.x), vec3(placeX.x, placeY.x, placeZ.x)),
        dot(vec3(placeX.y, placeY.y, placeZ.y), vec3(placeX.y, placeY.y, placeZ.y)),
        dot(vec3(placeX.z, placeY.z, placeZ.z), vec3(placeX.z, placeY.z, placeZ.z)));
    vec3 straight = normal / max(sizes, vec3(1e-8));
    worldNormal = vec3(dot(placeX.xyz, straight), dot(placeY.xyz, straight), dot(placeZ.xyz, straight));
    surface = color * tint;
    texturePlace = uv + extra.yz;
    overlay = flash;
    look = extra.xw;
    vec4 shadow = shadowProjection * vec4(worldPosition, 1.0);
    shadowPlace = shadow.xyz;
    gl_Position = viewProjection * vec4(worldPosition + normalize(eye - worldPosition) * lift, 1.0);
}
