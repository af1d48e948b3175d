#version 330
// The finished 3D picture, shrunk into the window: dusk at its edges, and light that spills over from what is brightest.
in vec2 coord;

uniform sampler2D picture;
uniform sampler2D spill;
uniform vec3 vignette; // {intensity, smoothness, height for each unit of width}
uniform vec3 dusk;     // the light of its corners
uniform float bloom;
uniform float time;

out vec4 result;

void main()
{
    result = texture(picture, coord);
    if (bloom > 0.0) result.rgb += texture(spill, coord).rgb * bloom;
    if (vignette.x > 0.0)
    {
        // Evening sun: it warms what is neither dark nor white.
        result.rgb += result.rgb * (1.0 - min(result.rgb, 1.0)) * vec3(0.30, 0.19, 0.10);

        float away = length((coord - vec2(0.5, 0.672)) * vec2(1.0, vignette.z)) / 1.472;
        result.rgb *= pow(dusk, vec3(clamp((away - 0.45) / 0.55, 0.0, 1.0) * min(vignette.x / 0.4, 1.0)));

        // Beyond dusk there is fog: pale banks that drift in from the edges.
        float fog = clamp((vignette.x - 0.4) / 0.45, 0.0, 1.0);
        if (fog > 0.0)
        {
            vec2 at = coord * vec2(1.0, vignette.z) * 4.0;
            float drift = sin(at.x + time * 0.5 + 2.0 * sin(at.y * 0.7 - time * 0.3)) * sin(at.y + sin(at.x * 1.7 + time * 0.4));
            float deep = length((coord - vec2(0.5, 0.54)) * vec2(1.2, 1.0)) + 0.06 * drift;
            result.rgb = mix(result.rgb, vec3(0.78, 0.83, 0.92), smoothstep(0.62 - 0.4 * vignette.y, 0.75, deep) * fog * 0.9);
        }
    }
}
