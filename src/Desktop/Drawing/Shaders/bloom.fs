#version 330
// One step of the bloom. The first keeps only what is bright, the others blur it across and along.
in vec2 coord;

uniform sampler2D picture;
uniform vec2 texel;      // size of a texel of the result; 0 for the axis that is not blurred
uniform float threshold; // only what is brighter than this glows; below 0 for the blurs

out vec4 result;

void main()
{
    vec3 sum = vec3(0.0);
    if (threshold >= 0.0)
    {
        for (int x = -1; x <= 1; x += 2)
            for (int y = -1; y <= 1; y += 2)
            {
                vec3 c = texture(picture, coord + texel * vec2(x, y) * 0.5).rgb;
                float brightest = max(c.r, max(c.g, c.b));
                float colour = clamp((brightest - min(c.r, min(c.g, c.b))) * 1.8, 0.0, 1.0); // only strong colours count: fire glows, snow does not
                sum += c * smoothstep(threshold, 1.0, brightest) * colour * 0.25;
            }
    }
    else
    {
        const float WEIGHTS[4] = float[](0.204, 0.180, 0.124, 0.094);
        sum = texture(picture, coord).rgb * WEIGHTS[0];
        for (int i = 1; i < 4; i++)
            sum += (texture(picture, coord + texel * float(i)).rgb + texture(picture, coord - texel * float(i)).rgb) * WEIGHTS[i];
    }
    result = vec4(sum, 1.0);
}
