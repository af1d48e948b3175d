#version 330
// Beginning of all fragment shaders that draw triangles other than those of models.
in vec2 coord;
in vec4 paint;
in vec2 inside;

uniform sampler2D picture;
uniform float cover; // 1 covers what is behind, 0 only adds light to it
uniform float time;

out vec4 result;

vec4 painted() { return texture(picture, coord) * paint; }

void show(vec4 colour) { result = colour * vec4(1.0, 1.0, 1.0, cover); }
