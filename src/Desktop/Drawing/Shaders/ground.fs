// The ground. It fills the screen, so this only reads the texture and computes nothing.
void main() { result = texture(picture, coord); }
