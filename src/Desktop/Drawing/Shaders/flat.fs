// Pictures in the world and in particles.
uniform vec4 colour;

void main() { show(painted() * vec4(colour.rgb * colour.a, colour.a)); }
