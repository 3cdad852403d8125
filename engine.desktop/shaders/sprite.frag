#version 330
in vec2 place;
in vec2 maskPlace;
in vec4 tint; // premultiplied with its alpha

uniform sampler2D picture;
uniform sampler2D mask;
uniform vec4 maskArea;  // lower left and upper right corner in its texture
uniform float masking;  // no 0, only inside 1, only outside 2
uniform float isDot;    // without a picture: a soft round dot

out vec4 result;

void main()
{
    result = isDot > 0.5 ? tint * smoothstep(1.0, 0.25, length(place * 2.0 - 1.0)) : tint * texture(picture, place);
    if (masking > 0.5)
    {
        bool isWithin = all(greaterThan(maskPlace, vec2(0.0))) && all(lessThan(maskPlace, vec2(1.0)));
        float inside = isWithin ? texture(mask, mix(maskArea.xy, maskArea.zw, maskPlace)).a : 0.0;
        result *= masking < 1.5 ? inside : 1.0 - inside;
    }
}
