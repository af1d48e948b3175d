// Pictures in the world and in particles. PLAIN ones are neither tinted nor see-through as a whole: nothing is computed for each pixel.
uniform vec4 colour;

#ifdef PLAIN
void main() { result = texture(picture, coord); }
#else
void main() { show(painted() * vec4(colour.rgb * colour.a, colour.a)); }
#endif
