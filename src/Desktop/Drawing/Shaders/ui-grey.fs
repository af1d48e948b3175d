// Locked, dead or out of reach.
void main()
{
    vec4 c = painted();
    float grey = dot(c.rgb, vec3(0.30, 0.55, 0.15)) * 0.82 + 0.06 * c.a;
    show(vec4(vec3(grey), c.a));
}
