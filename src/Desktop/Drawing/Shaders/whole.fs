#version 330
// The finished 3D picture, shrunk into the window: dusk at its edges, and light that spills over from what is brightest.
in vec2 coord;

uniform sampler2D picture;
uniform sampler2D spill;
uniform vec3 vignette; // {intensity, smoothness, height for each unit of width}
uniform vec3 dusk;     // the light of its corners
uniform float bloom;

out vec4 result;

void main()
{
    result = texture(picture, coord);
    if (bloom > 0.0) result.rgb += texture(spill, coord).rgb * bloom;
    if (vignette.x > 0.0)
    {
        float start = 0.55 - 0.5 * vignette.y;
        float away = length((coord - vec2(0.5, 0.672)) * vec2(1.0, vignette.z)) / 1.472;
        result.rgb *= pow(dusk, vec3(clamp((away - start) / (1.0 - start), 0.0, 1.0) * vignette.x / 0.4));
    }
}
