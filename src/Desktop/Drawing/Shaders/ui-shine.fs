// A gloss that runs over a picture once, while the value goes from 1 to 0.
uniform vec4 shine;

void main()
{
    vec4 c = painted();
    float way = place.x * 0.75 + place.y * 0.25;
    float at = (1.0 - shine.x) * 1.6 - 0.3;
    float gloss = 1.0 - smoothstep(0.0, 0.13, abs(way - at));
    float thin = 1.0 - smoothstep(0.0, 0.03, abs(way - at + 0.19));
    show(vec4(c.rgb + c.a * (gloss * 0.65 + thin * 0.4), c.a));
}
