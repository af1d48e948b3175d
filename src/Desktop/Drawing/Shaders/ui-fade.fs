// A card's cover crumbles away from the bottom up, with a burning edge.
uniform vec4 fade; // 0 covered, 1 gone

float speck(vec2 position) { return fract(sin(dot(floor(position), vec2(12.9898, 78.233))) * 43758.5453); }

void main()
{
    vec4 c = painted();
    vec2 grain = inside * vec2(22.0, 30.0);
    float ragged = speck(grain) * 0.6 + speck(grain * 0.37 + 7.0) * 0.4;
    float left = inside.y * 0.72 + ragged * 0.28 - fade.x; // below 0: gone
    float edge = 1.0 - smoothstep(0.0, 0.07, left);
    c.rgb = mix(c.rgb, vec3(1.0, 0.78, 0.32) * c.a, edge * smoothstep(0.0, 0.05, fade.x));
    show(c * step(0.001, left));
}
