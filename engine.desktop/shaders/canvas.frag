#version 330
in vec2 local;
in vec2 onCanvas;
in vec2 texturePlace;
flat in vec4 itemRadii;
flat in vec4 itemShape;
flat in vec4 itemClip;
flat in vec4 itemSource;
flat in vec2 itemSize;
flat in vec4 upper;
flat in vec4 lower;
flat in vec4 edge;

uniform sampler2D letters;
uniform sampler2D picture;

out vec4 result; // premultiplied with its alpha

const float picturesFrom = 0.5, lettersFrom = 1.5;

vec4 premultiplied(vec4 color)
{
    return vec4(color.rgb * color.a, color.a);
}

/// The distance of a point from the rounded rectangle; negative inside.
float outside(vec2 fromCenter)
{
    vec2 rounding = fromCenter.x > 0.0 ? itemRadii.wz : itemRadii.xy;
    float radius = fromCenter.y > 0.0 ? rounding.y : rounding.x;
    vec2 beyond = abs(fromCenter) - itemSize * 0.5 + radius;
    return min(max(beyond.x, beyond.y), 0.0) + length(max(beyond, 0.0)) - radius;
}

void main()
{
    // Drawn transparent instead of discarded: next to a discarded pixel, the right level of detail of a texture can't
    // be calculated.
    bool isShown = all(greaterThanEqual(onCanvas, itemClip.xy)) && all(lessThanEqual(onCanvas, itemClip.zw));
    float kind = itemShape.w;
    if (kind > lettersFrom)
    {
        result = premultiplied(upper) * texture(letters, texturePlace).r * (isShown ? 1.0 : 0.0);
        return;
    }

    vec2 fromCenter = local - itemSize * 0.5;
    float pixel = length(vec2(dFdx(local.x), dFdy(local.x)));
    float away = outside(fromCenter);
    float softness = itemShape.y;
    float cover = softness > 0.0 ? 1.0 - smoothstep(-softness, softness, away)
        : softness < 0.0 ? 1.0
        : clamp(0.5 - away / pixel, 0.0, 1.0);
    if (kind > picturesFrom)
    {
        // Half a texel inside, or edges would blend with the neighbouring part of the texture, or with its opposite end.
        vec2 inside = 0.5 / vec2(textureSize(picture, 0));
        result = premultiplied(upper) * texture(picture, clamp(texturePlace, itemSource.xy + inside, itemSource.zw - inside), -0.6);
    }
    else
    {
        // Half a colour step of noise hides the bands in long dark gradients.
        float noise = fract(52.9829189 * fract(dot(gl_FragCoord.xy, vec2(0.06711056, 0.00583715)))) - 0.5;
        result = premultiplied(mix(lower, upper, clamp(local.y / itemSize.y, 0.0, 1.0)));
        result.rgb = max(result.rgb + noise * result.a / 255.0, 0.0);
        float stroke = itemShape.x;
        if (stroke > 0.0)
        {
            vec4 line = premultiplied(edge) * clamp(0.5 + (away + stroke) / pixel, 0.0, 1.0);
            result = line + result * (1.0 - line.a);
        }
    }

#ifdef TURNED
    // Clockwise from the top; both straight edges are smoothed over a pixel.
    float angle = atan(fromCenter.x, fromCenter.y);
    angle = angle < 0.0 ? angle + 6.2831853 : angle;
    float width = pixel / max(length(fromCenter), pixel);
    cover *= clamp(0.5 + (itemShape.z * 6.2831853 - angle) / width, 0.0, 1.0) * clamp(0.5 + angle / width, 0.0, 1.0);
#endif
    result *= isShown ? cover : 0.0;
}
