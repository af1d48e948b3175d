// Lines, trails, lightning: one cell of a sheet, or a picture that repeats along the ribbon. The offset counts from the bottom of the picture.
uniform vec4 texScale;
uniform vec4 texOffset;

void main()
{
    vec2 cell = vec2(coord.x, 1.0 - coord.y) * texScale.xy + texOffset.xy;
    show(texture(picture, vec2(cell.x, 1.0 - cell.y)) * paint);
}
