#version 330
// One element of an interface: a rectangle, drawn as two triangles with six corners.
layout(location = 0) in vec4 originRight; // the lower left corner and the lower edge, on the canvas
layout(location = 1) in vec4 upSize;      // the left edge; how long both edges are
layout(location = 2) in vec4 radii;       // lower left, upper left, upper right, lower right
layout(location = 3) in vec4 shape;       // stroke, softness (below 0: the edge is not smoothed), turn; kind: box 0, picture 1, letter 2
layout(location = 4) in vec4 source;      // lower left and upper right corner in the texture
layout(location = 5) in vec4 clip;        // left, bottom, right, top
layout(location = 6) in vec4 color;
layout(location = 7) in vec4 colorBelow;
layout(location = 8) in vec4 strokeColor;
layout(location = 9) in vec4 planeOrigin; // the canvas's position; w: how far the rectangle is drawn beyond its edges
layout(location = 10) in vec3 planeRight;
layout(location = 11) in vec3 planeUp;

uniform mat4 viewProjection;

out vec2 local;
out vec2 onCanvas;
out vec2 texturePlace;
flat out vec4 itemRadii;
flat out vec4 itemShape;
flat out vec4 itemClip;
flat out vec4 itemSource;
flat out vec2 itemSize;
flat out vec4 upper;
flat out vec4 lower;
flat out vec4 edge;

const vec2 corners[6] = vec2[](vec2(0, 0), vec2(0, 1), vec2(1, 1), vec2(0, 0), vec2(1, 1), vec2(1, 0));

void main()
{
    vec2 size = upSize.zw;
    vec2 corner = corners[gl_VertexID];
    float around = planeOrigin.w;
    local = corner * (size + 2.0 * around) - around;
    vec2 part = local / max(size, vec2(1e-6));
    onCanvas = originRight.xy + originRight.zw * part.x + upSize.xy * part.y;
    texturePlace = mix(source.xy, source.zw, part);
    itemRadii = radii;
    itemShape = shape;
    itemClip = clip;
    itemSource = source;
    itemSize = size;
    upper = color;
    lower = colorBelow;
    edge = strokeColor;
    gl_Position = viewProjection * vec4(planeOrigin.xyz + planeRight * onCanvas.x + planeUp * onCanvas.y, 1.0);
}
