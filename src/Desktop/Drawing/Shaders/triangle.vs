// Vertex shader for all triangles other than those of models.
layout(location = 0) in vec3 position;
layout(location = 1) in vec2 uv;
layout(location = 2) in vec4 colour;
layout(location = 3) in vec2 extra; // for the UI the position inside the element, for marks the form

out vec2 coord;
out vec4 paint; // premultiplied
out vec2 inside; // position inside the UI element
flat out float form; // for marks: a number that changes the shape

void main()
{
    coord = uv;
    paint = colour;
    inside = extra;
    form = extra.x;
    gl_Position = viewProjection * vec4(leaned(position), 1.0);
}
