// Locked, dead or out of reach: the picture loses its colours, and takes on that of its element.
void main()
{
    vec4 c = texture(picture, coord);
    float grey = dot(c.rgb, vec3(0.30, 0.55, 0.15)) * 0.82 + 0.06 * c.a;
    show(vec4(vec3(grey), c.a) * paint);
}
