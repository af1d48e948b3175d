// Vertex shader for all triangles other than those of models.
layout(location = 0) in vec3 at;
layout(location = 1) in vec2 uv;
layout(location = 2) in vec4 tone;
layout(location = 3) in vec2 inside;

out vec2 coord;
out vec4 paint; // premultiplied
out vec2 place; // position inside the UI element
flat out float form; // for marks: a number that changes the shape

void main()
{
    coord = uv;
    paint = tone;
    place = inside;
    form = inside.x;
    gl_Position = seen * vec4(leaned(at), 1.0);
}
