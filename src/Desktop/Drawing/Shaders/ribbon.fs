// Lines, trails, lightning: one cell of a sheet, or a picture that repeats along the way. The offset counts from the bottom of the picture.
uniform vec4 texScale;
uniform vec4 texOffset;

void main()
{
    vec2 at = vec2(coord.x, 1.0 - coord.y) * texScale.xy + texOffset.xy;
    show(texture(picture, vec2(at.x, 1.0 - at.y)) * paint);
}
