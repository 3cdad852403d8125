#version 330
layout(location = 0) in vec3 position;
layout(location = 1) in vec2 source;
layout(location = 2) in vec4 color;

uniform mat4 viewProjection;
uniform mat4 toMask;

out vec2 place;
out vec2 maskPlace;
out vec4 tint;

void main()
{
    place = source;
    tint = color;
#ifdef MASKED
    maskPlace = (toMask * vec4(position, 1.0)).xy;
#endif
    gl_Position = viewProjection * vec4(position, 1.0);
}
