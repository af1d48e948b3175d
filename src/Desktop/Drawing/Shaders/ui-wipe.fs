// A banner that is wiped away by two slanting edges, one from each side.
uniform vec4 wipeA; // from the left, 0 shown, 1 wiped away
uniform vec4 wipeB; // from the right

void main()
{
    const float SLANT = 0.18, SOFT = 0.04;
    float across = (inside.x + inside.y * SLANT) / (1.0 + SLANT);
    float left = smoothstep(0.0, SOFT, across - wipeA.x * (1.0 + SOFT) + SOFT);
    float right = smoothstep(0.0, SOFT, 1.0 - across - wipeB.x * (1.0 + SOFT) + SOFT);
    show(painted() * left * right);
}
