#version 330
// Beginning of all vertex shaders that use the camera.
uniform mat4 seen;  // from the world to the screen
uniform vec3 eye;   // position of the camera
uniform vec3 ahead; // its direction on the ground {x, z}, and how much standing things lean, 0 to 1

const float USUAL = 0.42, FRONT = 0.90;

// Makes standing things lean away from a steep camera. The ground stays where it is.
vec3 leaned(vec3 at)
{
    if (ahead.z <= 0.0) return at;
    float more = max(0.0, FRONT - USUAL - dot(at.xz - eye.xz, ahead.xy) / eye.y);
    at.xz += ahead.xy * (ahead.z * (USUAL + more) * at.y);
    return at;
}
