#version 330
in vec4 facing;
in vec4 colour;
flat in vec4 rim;

uniform vec3 toEye; // direction to the camera, as upright figures see it

out vec4 result;

const vec3 SUN = vec3(-0.45, 0.78, 0.44);
const vec3 WARM = vec3(1.10, 1.05, 0.96);   // full light
const vec3 HALF = vec3(0.93, 0.87, 0.90);   // half light
const vec3 COOL = vec3(0.72, 0.60, 0.78);   // shadow: violet, never grey
const vec3 SKY = vec3(0.05, 0.08, 0.14);    // from above
const vec3 GROUND = vec3(0.10, 0.05, 0.06); // from below

void main()
{
    vec3 n = normalize(facing.xyz);
    vec3 base = colour.rgb;
    float shine = colour.a < 0.5 ? colour.a * 2.0 : 0.0;
    float glow = colour.a < 0.5 ? 0.0 : colour.a * 2.0 - 1.0;

    // Two soft steps of light.
    float light = dot(n, SUN);
    vec3 lit = mix(COOL, HALF, smoothstep(-0.15, 0.05, light));
    lit = mix(lit, WARM, smoothstep(0.38, 0.58, light));
    vec3 c = base * (lit + mix(GROUND, SKY, n.y * 0.5 + 0.5));

    // A glint on metal, and a rim of light from above.
    float glint = dot(n, normalize(SUN + toEye));
    c += shine * (smoothstep(0.90, 0.94, glint) * 0.55 + smoothstep(0.70, 0.80, glint) * 0.10);
    float edge = 1.0 - max(dot(n, toEye), 0.0);
    c += rim.rgb * (rim.a * smoothstep(0.55, 0.80, edge) * smoothstep(-0.3, 0.6, n.y)) * (0.35 + base);

    c = min(mix(c, base * 1.08, glow), 1.0);
    c = mix(c, c * c * (3.0 - 2.0 * c), 0.22); // a little more contrast

    // The ink line is a darker and warmer shade of the colour beside it. Around glowing parts it glows, too.
    vec3 line = mix(base * base * vec3(0.34, 0.26, 0.36), vec3(0.09, 0.05, 0.14), 0.45);
    c = mix(c, mix(line, base * vec3(0.75, 0.35, 0.35), glow * 0.8), facing.w);
    result = vec4(c, 1.0);
}
