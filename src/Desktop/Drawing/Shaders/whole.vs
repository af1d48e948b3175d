#version 330
// One triangle that covers the whole picture.
out vec2 coord;

void main()
{
    coord = vec2(gl_VertexID & 1, gl_VertexID >> 1) * 2.0;
    gl_Position = vec4(coord * 2.0 - 1.0, 0.0, 1.0);
}
