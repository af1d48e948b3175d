#version 330
// Scales the finished 3D picture down into the window. Its effects are compiled in only where they are needed: without a graphics card each of
// them costs time at every pixel, even if it is switched off.
in vec2 coord;

uniform sampler2D picture;
uniform sampler2D bloom;
uniform float heightRatio; // height of the picture divided by its width
uniform vec3 dusk;         // brightness of the corners, for each colour as a power of two
uniform vec2 fog;          // {how thick it is, how far it reaches inwards}
uniform float time;

out vec4 result;

void main()
{
    result = texture(picture, coord);
#ifdef BLOOM
    // Bloom: light around the brightest parts.
    result.rgb += texture(bloom, coord).rgb * 0.35;
#endif
#ifdef DUSK
    // Dusk: an evening sun warms everything that is neither dark nor white, and the corners get darker.
    result.rgb += result.rgb * (1.0 - min(result.rgb, 1.0)) * vec3(0.30, 0.19, 0.10);
    float fromCentre = length((coord - vec2(0.5, 0.672)) * vec2(1.0, heightRatio)) / 1.472;
    result.rgb *= exp2(dusk * clamp((fromCentre - 0.45) / 0.55, 0.0, 1.0));
#endif
#ifdef FOG
    // Fog: pale banks that drift in from the edges.
    vec2 position = coord * vec2(1.0, heightRatio) * 4.0;
    float drift = sin(position.x + time * 0.5 + 2.0 * sin(position.y * 0.7 - time * 0.3)) * sin(position.y + sin(position.x * 1.7 + time * 0.4));
    float fromMiddle = length((coord - vec2(0.5, 0.54)) * vec2(1.2, 1.0)) + 0.06 * drift;
    result.rgb = mix(result.rgb, vec3(0.78, 0.83, 0.92), smoothstep(0.62 - 0.4 * fog.y, 0.75, fromMiddle) * fog.x * 0.9);
#endif
}
