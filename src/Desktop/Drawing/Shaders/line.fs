#version 330
// The wide dark line around the figures that a window presents.
in vec2 coord;

uniform sampler2D picture;
uniform vec2 lineWidth; // as shares of the picture's width and height

out vec4 result;

const vec3 INK = vec3(0.078, 0.055, 0.2);
const int TAPS = 12; // more would hardly be seen, and take a long time without a graphics card

void main()
{
    // Two rings, one a little narrower, make a soft edge.
    vec2 ink = vec2(0.0);
    for (int i = 0; i < TAPS; i++)
    {
        float angle = 6.2831853 / float(TAPS) * float(i);
        vec2 offset = lineWidth * vec2(cos(angle), sin(angle));
        ink = max(ink, vec2(texture(picture, coord + offset).a, texture(picture, coord + offset * 0.8).a));
    }
    // The line also covers the half transparent edge of the figures, so that there is no gap between the two.
    float outside = texture(picture, coord).a < 0.99 ? 0.5 : 0.0;
    result = vec4(INK, 1.0) * (ink.x + ink.y) * outside;
}
