namespace Data;

/// <summary>
/// Size of a bullet, with a type for each shape. The type must fit <see cref="BulletConfig.HitFrame"/>. The game uses the height of rings only: cubes, fans,
/// lasers and cylinders hit at any height.
/// </summary>
[ProtoContract]
[ProtoInclude(1, typeof(CubeShapeParams))]
[ProtoInclude(2, typeof(SphereShapeParams))]
[ProtoInclude(3, typeof(FanShapeParams))]
[ProtoInclude(4, typeof(LaserShapeParams))]
[ProtoInclude(5, typeof(CylinderShapeParams))]
[ProtoInclude(6, typeof(RingShapeParams))]
public class HitShapeParams;

[ProtoContract]
public sealed class CubeShapeParams : HitShapeParams
{
    [ProtoMember(1)] public float Width { get; set; }
    [ProtoMember(2)] public float Height { get; set; }
    [ProtoMember(3)] public float Length { get; set; }
}

[ProtoContract]
public sealed class SphereShapeParams : HitShapeParams
{
    [ProtoMember(1)] public float Radius { get; set; }
}

[ProtoContract]
public sealed class FanShapeParams : HitShapeParams
{
    [ProtoMember(1)] public float Radius { get; set; }
    [ProtoMember(2)] public float Height { get; set; }
    /// <summary>The sector in degrees: 0 is straight ahead, 90 on the right.</summary>
    [ProtoMember(3)] public float StartAngle { get; set; }
    [ProtoMember(4)] public float EndAngle { get; set; }
}

[ProtoContract]
public sealed class LaserShapeParams : HitShapeParams
{
    [ProtoMember(1)] public float Width { get; set; }
    [ProtoMember(2)] public float Height { get; set; }
    [ProtoMember(3)] public float Length { get; set; }
}

[ProtoContract]
public sealed class CylinderShapeParams : HitShapeParams
{
    [ProtoMember(1)] public float Radius { get; set; }
    [ProtoMember(2)] public float Height { get; set; }
}

[ProtoContract]
public sealed class RingShapeParams : HitShapeParams
{
    [ProtoMember(1)] public float InnerRadius { get; set; }
    [ProtoMember(2)] public float RingHeight { get; set; }
    [ProtoMember(3)] public float OuterRadius { get; set; }
}
