// Images that stand in the world, and particles.
uniform vec4 colour;

void main() { show(painted() * vec4(colour.rgb * colour.a, colour.a)); }
