namespace Data;

/// <summary>The shape of a bullet.</summary>
public enum EHitDefnitionFrame
{
    Cube = 1,
    Sphere = 2,
    Fan = 3,
    Laser = 4,
    Cylinder = 5,
    Ring = 6,
}
