// For what is locked, dead or out of reach: removes the colours of the picture, and tints it with the colour of its UI element.
void main()
{
    vec4 c = texture(picture, coord);
    float grey = dot(c.rgb, vec3(0.30, 0.55, 0.15)) * 0.82 + 0.06 * c.a;
    show(vec4(vec3(grey), c.a) * paint);
}
