#version 330
in vec2 place;
in vec4 tint;

uniform sampler2D picture;
uniform float isDot; // without a picture: a soft round dot

out vec4 result;

void main()
{
    if (isDot > 0.5)
    {
        float away = length(place * 2.0 - 1.0);
        result = vec4(tint.rgb, tint.a * smoothstep(1.0, 0.25, away));
    }
    else
    {
        result = tint * texture(picture, place);
    }
    if (result.a < 0.004)
        discard;
}
