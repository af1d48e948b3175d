/*
 * Builds the imp from one large head on the body bone, with limbs and a tail on bones of their
 * own. Build selects a bone and passes the Sculpt to small methods, which add their shapes to
 * whatever bone is current. Fangs, horns, ears, arms and feet are described for the left side and
 * mirrored by BothSides.
 */
using static Content.MonsterParts;

namespace Content;

/// <summary>Imp, a fire devil that is nearly all head: two horns, pointed ears, a wide mouth with fangs, and claws.</summary>
public static class ImpRecipe
{
    private const string DarkRed = "#8E2F2A";

    private static readonly Paint Skin = Paint.Fade(top: "#FF9B3D", bottom: "#D9502A");

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail);
        s.On(Bone.Body, pivot: Up(0.18f));
        Face(s);
        s.BothSides(() =>
        {
            // Fang, Horn and Ear choose no bone and rely on the body bone selected above, so they
            // have to come before Arm and Foot.
            Fang(s);
            Horn(s);
            Ear(s);
            // The pivot is the first point of the arm's tube, so the shoulder stays in place when
            // the arm turns.
            Arm(s.On(Bone.ArmL, pivot: Left(0.30f).Up(0.36f)));
            Foot(s.On(Bone.LegL, pivot: Left(0.13f).Up(0.18f)));
        });
        Tail(s.On(Bone.Tail, pivot: Up(0.2f).Back(0.25f)));
        return s;
    }

    private static void Face(Sculpt s)
    {
        Oval head = new(Up(0.47f), width: 0.76f, height: 0.70f, depth: 0.68f);
        // AngryEyes derives the height of the brow from the oval: 14 degrees plus atan(0.085 * 0.9
        // / 0.35), about 26 degrees.
        s.Use(Skin).Ball(head, box: 0.1f, taper: 0.08f, steps: 6)
            .AngryEyes(head, eyes: Toward(left: 25, up: 14), radius: 0.085f, brow: "#B03A22");
        s.Use(Dark, outline: 0).Spot(head, Toward(down: 14), width: 0.40f, height: 0.15f, thickness: 0.06f); // mouth
    }

    /// <summary>
    /// The head reaches 0.34 ahead, so the fangs, at 0.345 to 0.36, stand just in front of the
    /// mouth.
    /// </summary>
    private static void Fang(Sculpt s) => s.Use("#FFF6E0", outline: 0)
        .Tube([(Left(0.10f).Up(0.42f).Ahead(0.345f), radius: 0.035f), (Left(0.10f).Up(0.33f).Ahead(0.36f), 0.006f)]);

    /// <summary>A horn that grows outwards and bends up.</summary>
    private static void Horn(Sculpt s) => s.Use(Ivory).Tube([
        (Left(0.24f).Up(0.70f), radius: 0.10f),
        (Left(0.42f).Up(0.84f).Ahead(0.02f), 0.075f),
        (Left(0.42f).Up(1.04f).Ahead(0.10f), 0.008f),
    ]);

    /// <summary>
    /// A flat triangle whose tip points up until the lean of 75 degrees lays it outwards.
    /// </summary>
    private static void Ear(Sculpt s) => s.Use(Skin).Plate([new(-0.06f, 0), new(-0.02f, 0.20f), new(0.07f, 0.02f)], halfThickness: 0.03f,
        Left(0.36f).Up(0.48f).Back(0.02f), Turned(leanLeft: 75));

    /// <summary>A short arm with a pale claw.</summary>
    private static void Arm(Sculpt s) => s
        .Use(Skin).Tube([(Left(0.30f).Up(0.36f), radius: 0.065f), (Left(0.42f).Up(0.24f).Ahead(0.10f), 0.085f)])
        .Use(Ivory).Ball(Left(0.44f).Up(0.20f).Ahead(0.17f), width: 0.12f, height: 0.06f, depth: 0.12f);

    private static void Foot(Sculpt s) => s.Use(DarkRed).Ball(Left(0.14f).Up(0.08f).Ahead(0.04f), width: 0.20f, height: 0.17f, depth: 0.28f, steps: 4);

    /// <summary>A thin tail that bends up, with a flat red diamond at its end.</summary>
    private static void Tail(Sculpt s) => s
        .Use(Skin).Tube([
            (Up(0.24f).Back(0.28f), radius: 0.06f),
            (Up(0.20f).Back(0.48f), 0.045f),
            (Up(0.36f).Back(0.62f), 0.03f),
        ], steps: 2)
        .Use(DarkRed).Ball(Up(0.42f).Back(0.64f), width: 0.18f, height: 0.18f, depth: 0.08f, Turned(forward: 20, leanRight: 45), box: 0.6f);
}
