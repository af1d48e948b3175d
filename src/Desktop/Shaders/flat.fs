#version 330
// Pictures in the world and in particles.
in vec2 coord;
in vec4 paint;
uniform sampler2D picture;
uniform float cover;
uniform vec4 colour;
out vec4 result;

void main()
{
    result = texture(picture, coord) * paint * colour * vec4(1.0, 1.0, 1.0, cover);
}
