// Each figure is one instance. Its texels in "poses" are: tint, flash, rim, then 3 for each bone.
layout(location = 0) in vec3 restPosition; // in the pose in which the mesh was made
layout(location = 1) in vec3 restNormal;
layout(location = 2) in vec4 tone;         // alpha: lower half shine, upper half glow
layout(location = 3) in vec2 boneAndLine;  // {bone, width of the ink line}; a fraction mixes in the next bone, and numbers below zero belong to the ink line

uniform sampler2D poses;
uniform int first;   // texel of the first figure
uniform int texels;  // number of texels for each figure

out vec4 facing; // normal as the camera sees it; w is 1 on the ink line
out vec4 colour;
flat out vec4 rim;

const float LINE = 0.02;
const float BEHIND = 0.07; // how far lines are moved back: else they would show in spots where parts lie close together, like hair on a face

vec4 texel(int at) { return texelFetch(poses, ivec2(at & 1023, at >> 10), 0); }

void main()
{
    int firstTexel = first + gl_InstanceID * texels;
    float ink = boneAndLine.x < 0.0 ? 1.0 : 0.0;
    float boneNumber = ink > 0.5 ? -1.0 - boneAndLine.x : boneAndLine.x;
    int bone = int(boneNumber + 0.0001);
    float blend = boneNumber - float(bone);
    int at = firstTexel + 3 + bone * 3;
    vec4 a = texel(at);
    vec4 b = texel(at + 1);
    vec4 c = texel(at + 2);
    if (blend > 0.001)
    {
        a = mix(a, texel(at + 3), blend);
        b = mix(b, texel(at + 4), blend);
        c = mix(c, texel(at + 5), blend);
    }
    vec4 p = vec4(restPosition, 1.0);
    vec3 position = vec3(dot(a, p), dot(b, p), dot(c, p));
    vec3 normal = normalize(vec3(dot(a.xyz, restNormal), dot(b.xyz, restNormal), dot(c.xyz, restNormal)));
    float size = length(vec3(a.x, b.x, c.x));
    if (ink > 0.5) position += normal * (LINE * boneAndLine.y * size); // a large figure has a wide line
    position = leaned(position);
    gl_Position = viewProjection * vec4(position, 1.0);
    if (ink > 0.5)
    {
        vec4 behind = viewProjection * vec4(position + normalize(position - eye) * (BEHIND * size), 1.0);
        gl_Position.z = behind.z / behind.w * gl_Position.w;
    }

    vec4 tint = texel(firstTexel);
    vec4 flash = texel(firstTexel + 1);
    rim = texel(firstTexel + 2);
    colour = tone;
    if (flash.a < 0.0)
    {
        // Scenery: the leaves change with the season, and everything that does not glow takes on the light of the day.
        colour.rgb += flash.rgb * (colour.g - 0.5 * (colour.r + colour.b));
        colour.rgb *= mix(tint.rgb, vec3(1.0), max(colour.a * 2.0 - 1.0, 0.0));
        tint.a = flash.a = 0.0;
    }
    float light = dot(colour.rgb, vec3(0.35, 0.5, 0.15));
    colour.rgb = mix(colour.rgb, tint.rgb * (0.35 + light), tint.a); // a tint changes the hue and keeps light and dark
    colour.rgb = mix(colour.rgb, flash.rgb, flash.a);
    colour.a = max(colour.a, flash.a); // a flash glows, so light cannot dull it
    // The normal as the camera sees it, x to the right and z towards the camera: light always comes from the same side of the screen.
    facing = vec4(dot(normal.xz, vec2(look.y, -look.x)), normal.y, -dot(normal.xz, look.xy), ink * (1.0 - flash.a));
}
