#version 330
// Beginning of all vertex shaders that use the camera.
uniform mat4 viewProjection; // from the world to the screen
uniform vec3 eye;            // position of the camera
uniform vec3 look;           // direction of the camera along the ground {x, z}, and how much standing things lean, 0 to 1

// Minimum and Front of the C# class "Lean", which explains them.
const float MINIMUM = 0.42, FRONT = 0.90;

// Makes standing things lean away from a steep camera. The ground stays where it is.
vec3 leaned(vec3 position)
{
    if (look.z <= 0.0) return position;
    float extra = max(0.0, FRONT - MINIMUM - dot(position.xz - eye.xz, look.xy) / eye.y);
    position.xz += look.xy * (look.z * (MINIMUM + extra) * position.y);
    return position;
}
