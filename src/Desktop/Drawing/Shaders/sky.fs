#version 330
// The picture behind the world.
in vec2 coord;

uniform sampler2D picture;
uniform vec4 area; // part of the picture that is seen, as shares of its size: {left, top, width, height}

out vec4 result;

void main()
{
    result = texture(picture, area.xy + vec2(coord.x, 1.0 - coord.y) * area.zw);
}
