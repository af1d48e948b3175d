// The ground, as it was painted: nothing is computed for each pixel.
void main() { result = texture(picture, coord); }
