#version 330
// Images and text.
in vec2 coord;
in vec4 paint;
uniform sampler2D picture;
uniform float cover;
out vec4 result;

void main()
{
    result = texture(picture, coord) * paint * vec4(1.0, 1.0, 1.0, cover);
}
