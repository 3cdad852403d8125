#version 330
in vec4 inShade;
in vec3 sunlight;
in vec3 shadowPlace;
in vec2 texturePlace;
flat in float glowing;

uniform sampler2DShadow shadowMap;
uniform sampler2D picture;
uniform vec3 sky;
uniform vec2 fog; // where it begins; 1 / its depth
uniform float shadowStep; // one texel of the map; 0 draws no shadows

out vec4 result; // premultiplied with its alpha

float lightAt(vec2 place)
{
    return texture(shadowMap, vec3(place, shadowPlace.z));
}

void main()
{
    // There are no shadows beyond the edge of the map; they fade out towards it.
    float rim = smoothstep(0.48, 0.5, max(abs(shadowPlace.x - 0.5), abs(shadowPlace.y - 0.5)));
#ifdef SOFT
    vec2 aside = vec2(shadowStep, -shadowStep) * 0.6;
    float light = 0.25 * (lightAt(shadowPlace.xy + aside.xx) + lightAt(shadowPlace.xy + aside.xy)
        + lightAt(shadowPlace.xy + aside.yx) + lightAt(shadowPlace.xy + aside.yy));
#else
    float light = lightAt(shadowPlace.xy);
#endif
    vec3 color = inShade.rgb + sunlight * (shadowStep > 0.0 ? mix(light, 1.0, rim) : 1.0);
    float alpha = inShade.a;
#ifdef TEXTURED
    vec4 texel = texture(picture, texturePlace); // premultiplied
    color *= texel.rgb / max(texel.a, 0.004);
    alpha *= texel.a;
#endif
    // Glowing surfaces only add light, and fade in fog.
    float far = clamp((1.0 / gl_FragCoord.w - fog.x) * fog.y, 0.0, 1.0);
    color = mix(color, sky * (1.0 - glowing), far * far);
    result = vec4(color * alpha, alpha * (1.0 - glowing));
}
