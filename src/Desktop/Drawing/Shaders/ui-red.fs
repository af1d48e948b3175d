// The icon of an item of red quality: embers glow through it, and a gleam runs over it.
void main()
{
    vec4 c = painted();
    float diagonal = (gl_FragCoord.x + gl_FragCoord.y) / 90.0;
    float ember = 0.5 + 0.5 * sin(time * 2.2 + diagonal);
    float gleam = smoothstep(0.93, 1.0, sin(diagonal * 0.55 - time * 2.6));
    c.rgb = mix(c.rgb, c.rgb * vec3(1.25, 0.85, 0.80) + c.a * vec3(0.10, 0.0, 0.0), 0.35 + 0.35 * ember);
    show(vec4(c.rgb + c.a * gleam * vec3(0.55, 0.35, 0.25), c.a));
}
