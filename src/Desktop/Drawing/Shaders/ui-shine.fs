// A gloss that runs over a picture once, while the value goes from 1 to 0.
uniform vec4 shine;

void main()
{
    vec4 c = painted();
    float across = inside.x * 0.75 + inside.y * 0.25;
    float middle = (1.0 - shine.x) * 1.6 - 0.3;
    float gloss = 1.0 - smoothstep(0.0, 0.13, abs(across - middle));
    float thin = 1.0 - smoothstep(0.0, 0.03, abs(across - middle + 0.19));
    show(vec4(c.rgb + c.a * (gloss * 0.65 + thin * 0.4), c.a));
}
