// Flat shapes that are computed instead of read from a picture, which makes them sharp at any size. Each is compiled as a program of
// its own, in which MARK is its number in the C# enum "Mark": otherwise all of them would be computed for every pixel, which is slow
// without a graphics card.
// The texture coordinates of a vertex are its position {x, y} on the shape, from -1 to 1.
// A colour with alpha 0 only adds light.

flat in float form;

const float PI = 3.14159265;

float band(float x, float from, float to, float soft)
{
    return smoothstep(from - soft, from, x) * (1.0 - smoothstep(to, to + soft, x));
}

void main()
{
    vec2 position = coord;
    float a = form;           // the form: a number that changes some of the shapes
    float r = length(position);
    float angle = atan(position.y, position.x);
    float soft = fwidth(r) * 1.2 + 0.002;
    float beside = abs(position.x); // for bands: 0 in the middle, 1 at the edge
    float cover = 0.0;        // how much of the colour
    float white = 0.0;        // how much of it turns white-hot
    float dark = 0.0;         // how much of it turns black
    switch (MARK)
    {
    case 0: // glow
        cover = pow(max(1.0 - r * r, 0.0), 2.0);
        break;
    case 1: // shadow
        cover = 1.0 - smoothstep(0.45, 1.0, r);
        break;
    case 2: // warning, filling up to a
        float full = 1.0 - smoothstep(a - soft, a, r);
        cover = (1.0 - smoothstep(0.95, 0.98, r)) * (0.30 + 0.12 * r * r + 0.28 * full);
        cover = max(cover, max(band(r, 0.92, 0.985, soft), band(r, a - 0.03, a, soft)));
        white = band(r, 0.935, 0.955, soft) * 0.8 + band(r, a - 0.025, a, soft) * 0.6;
        break;
    case 3: // shock ring
        cover = pow(smoothstep(0.45, 0.93, r), 2.0) * (1.0 - smoothstep(0.94, 0.97, r));
        white = smoothstep(0.86, 0.93, r) * 0.7;
        break;
    case 4: // slash: a sickle around what is ahead, bright at its head, its tail fading
        float direction = atan(-position.x, position.y) / PI; // from -1 to 1: 0 is ahead, 0.5 on the left
        float head = smoothstep(-0.75, 0.45, direction) * (1.0 - smoothstep(0.45, 0.52, direction));
        float inner = 0.97 - 0.42 * head;
        cover = smoothstep(inner - 0.05, 0.97, r) * (1.0 - smoothstep(0.97, 0.99, r)) * head;
        white = band(r, 0.90, 0.97, 0.03) * head * head;
        break;
    case 5: // star
        float s = sqrt(abs(position.x)) + sqrt(abs(position.y));
        cover = 1.0 - smoothstep(0.90, 1.0, s);
        white = 1.0 - smoothstep(0.3, 0.8, s);
        break;
    case 6: // bolt
        cover = max(pow(max(1.0 - beside, 0.0), 2.0) * 0.8, 1.0 - smoothstep(0.40, 0.52, beside));
        white = 1.0 - smoothstep(0.16, 0.26, beside);
        break;
    case 7: // puff
        cover = 1.0 - smoothstep(0.88, 0.92, r + 0.03 * sin(angle * 5.0));
        white = (1.0 - smoothstep(0.5, 0.56, length(position - vec2(-0.22, 0.26)))) * 0.4;
        break;
    case 8: // splash on the ground: jagged frost at a = 0, round drops at a = 1
        float jag = 0.13 * sin(angle * 5.0) + 0.09 * sin(angle * 11.0 + 1.3) + 0.05 * sin(angle * 17.0);
        float drop = 0.09 * sin(angle * 3.0) + 0.08 * sin(angle * 7.0 + 0.6) + 0.03 * sin(angle * 12.0);
        float rim = 0.74 + mix(jag, drop, a);
        cover = (1.0 - smoothstep(rim - soft, rim + soft, r)) * (0.60 + 0.40 * smoothstep(rim - 0.30, rim, r));
        white = band(r, rim - 0.07, rim - 0.02, 0.02) * 0.6;
        break;
    case 9: // the ring at a hero's feet, with an arrow ahead
        cover = band(r, 0.64, 0.76, soft) + (1.0 - smoothstep(0.64, 0.66, r)) * 0.28;
        cover = max(cover, step(0.80, position.y) * (1.0 - smoothstep(0.0, soft, abs(position.x) - (0.98 - position.y) * 0.9)));
        white = band(r, 0.68, 0.72, soft) * 0.5;
        break;
    case 10: // trail, its head at y = 1
        cover = smoothstep(0.0, 0.7, 1.0 - beside) * pow(position.y * 0.5 + 0.5, 1.6);
        white = smoothstep(0.6, 1.0, 1.0 - beside) * (position.y * 0.5 + 0.5) * 0.8;
        break;
    case 11: // soft band
        cover = pow(1.0 - beside, 2.0);
        break;
    case 12: // disc, or a sector of it. The fraction of a is the radius of the hole, its whole part half the angle, where 1024 is PI
        float halfAngle = floor(a) * PI / 1024.0;
        float hole = fract(a);
        float beyond = abs(atan(position.x, position.y)) - halfAngle; // the middle of the sector is at the top
        float cut = halfAngle > PI - 0.002 ? 1.0 : 1.0 - smoothstep(-soft, soft, beyond * r);
        cover = band(r, hole, 1.0 - soft, soft) * cut;
        white = hole > 0.0 ? 0.0 : band(r, 0.955, 0.98, soft) * 0.55;
        break;
    case 13: // outline of a disc or sector on darkened ground. Bright with a dark edge, for players who cannot tell red from green; a as above
        float halfOpening = floor(a) * PI / 1024.0;
        float inwards = 0.985 - r; // from the nearest edge
        if (halfOpening < PI - 0.002) inwards = min(inwards, (halfOpening - abs(atan(position.x, position.y))) * r);
        cover = smoothstep(-soft, 0.0, inwards) * max(0.45 + 0.12 * r * r, 1.0 - smoothstep(0.075, 0.075 + soft, inwards));
        white = band(inwards, 0.025, 0.052, soft) * 0.9;
        dark = max((1.0 - smoothstep(0.012, 0.012 + soft, inwards)) * 0.7, smoothstep(0.075, 0.075 + soft, inwards) * 0.42);
        break;
    case 14: // strip, its front edge at y = 1
        cover = 1.0 - smoothstep(0.97, 1.0, beside);
        white = smoothstep(1.0 - 0.05 / max(a, 0.05), 1.0, position.y) * 0.5;
        break;
    case 15: // outline of a strip, like that of a disc; a is its length divided by its width
        vec2 fromEdges = vec2(1.0 - beside, (1.0 - abs(position.y)) * a);
        float border = min(fromEdges.x, fromEdges.y);
        cover = max(0.50, 1.0 - smoothstep(0.16, 0.16 + soft, border));
        white = band(border, 0.055, 0.115, soft) * 0.9;
        dark = max((1.0 - smoothstep(0.025, 0.025 + soft, border)) * 0.7, smoothstep(0.16, 0.16 + soft, border) * 0.42);
        break;
    case 16: // spark, thickest near its head at y = 1
        float along = position.y * 0.5 + 0.5;
        float width = 2.6 * pow(along, 1.2) * sqrt(max(1.0 - along, 0.0)) + 0.001;
        cover = 1.0 - smoothstep(width * 0.5, width, beside);
        white = 1.0 - smoothstep(0.0, width * 0.6, beside);
        break;
    case 17: // heart
        float size = length(vec2(position.x, position.y * 1.25 + 0.2 - 0.75 * sqrt(beside)));
        cover = 1.0 - smoothstep(0.86, 0.92, size);
        white = (1.0 - smoothstep(0.1, 0.2, length(position - vec2(-0.4, 0.35)))) * 0.6;
        break;
    }
    float strength = max(max(paint.r, paint.g), max(paint.b, paint.a));
    result = vec4(mix(paint.rgb, vec3(strength), white) * (1.0 - dark), paint.a) * cover;
}
