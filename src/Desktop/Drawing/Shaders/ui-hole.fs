// Dims everything but a round hole. "inside" is in canvas units.
uniform vec4 radius;
uniform vec4 centre;

void main()
{
    float outside = length(inside - centre.xy) - radius.x;
    vec4 dim = painted() * (radius.x <= 0.0 ? 1.0 : smoothstep(-6.0, 6.0, outside));
    float ring = smoothstep(0.0, 4.0, outside) * (1.0 - smoothstep(8.0, 16.0, outside)) * step(1.0, radius.x);
    show(mix(dim, vec4(1.0, 0.90, 0.55, 1.0), ring * 0.9));
}
