// The icon of an item of phantom quality: its colours drift like oil on water.
void main()
{
    vec4 c = painted();
    float diagonal = (gl_FragCoord.x - gl_FragCoord.y) / 120.0;
    vec3 film = 0.5 + 0.5 * cos(6.2832 * (diagonal + time * 0.22 + vec3(0.0, 0.33, 0.67)));
    float gleam = smoothstep(0.92, 1.0, sin(diagonal * 3.0 - time * 2.0));
    float light = dot(c.rgb, vec3(0.30, 0.55, 0.15));
    show(vec4(mix(c.rgb, film * (0.35 * c.a + light * 0.9), 0.38) + c.a * gleam * 0.45, c.a));
}
