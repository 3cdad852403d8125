#version 330
in vec2 place;
in vec2 maskPlace;
in vec4 tint; // premultiplied with its alpha

uniform sampler2D picture;
uniform sampler2D mask;
uniform vec4 maskArea; // lower left and upper right corner in its texture
uniform float isOutside;

out vec4 result;

void main()
{
#ifdef DOT
    // Without a picture: a soft round dot.
    vec2 away = place * 2.0 - 1.0;
    result = tint * clamp(1.33 - 1.33 * dot(away, away), 0.0, 1.0);
#else
    result = tint * texture(picture, place);
#endif
#ifdef MASKED
    bool isWithin = all(greaterThan(maskPlace, vec2(0.0))) && all(lessThan(maskPlace, vec2(1.0)));
    // Sampled in every pixel: if only some of four neighbours did, the level of detail would be undefined.
    float covered = texture(mask, mix(maskArea.xy, maskArea.zw, maskPlace)).a;
    result *= abs(isOutside - (isWithin ? covered : 0.0));
#endif
}
