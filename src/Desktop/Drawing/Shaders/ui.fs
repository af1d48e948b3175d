// Images and text.
void main() { show(painted()); }
