/*
 * Builds the floating fish around one ellipsoid, Fish. Build creates the Sculpt and passes it to
 * the helpers, which add shapes to whichever bone was selected last with On, so the order of calls
 * decides what moves with what. Eyes, lips and spikes are placed from Fish and follow a change of
 * its size or position, though the lips use fixed offsets. The fins and the pivots have
 * coordinates of their own and must be adjusted by hand.
 */
using static Content.MonsterParts;

namespace Content;

/// <summary>Prickle, the bomber of the ice cave: a puffer fish that floats in the air, with spikes on all sides.</summary>
public static class PrickleRecipe
{
    private static readonly Paint Fin = Paint.Grow(root: "#D0449A", tip: "#FFC06A");

    /// <summary>The fish without its spikes and fins.</summary>
    private static readonly Oval Fish = new(Up(0.72f), width: 0.76f, height: 0.70f, depth: 0.74f);

    public static Sculpt Build(float detail)
    {
        var s = new Sculpt(detail);
        // The pivot is the centre of Fish, so the body turns around its own middle.
        s.On(Bone.Body, pivot: Up(0.72f));
        s.Use(Paint.Fade(top: "#A84AD0", bottom: "#FFB0A0")).Ball(Fish, steps: 7);
        s.BothSides(() => Eye(s));
        Mouth(s);
        // Must come before the fins, because they switch to other bones and the spikes belong to
        // the body.
        Spikes(s);

        s.BothSides(() => SideFin(s.On(Bone.ArmL, pivot: Left(0.34f).Up(0.70f).Ahead(0.02f))));
        s.On(Bone.Tail, pivot: Up(0.74f).Back(0.34f)).BothSides(() => TailFin(s));
        return s;
    }

    /// <summary>A large glowing eye with a pupil, and an angry brow above it.</summary>
    private static void Eye(Sculpt s) => s
        .Use(Dark, outline: 0).Spot(Fish, Toward(left: 30, up: 18), width: 0.23f, height: 0.23f, thickness: 0.10f)
        .Use(EyeGlow, outline: 0).Spot(Fish, Toward(left: 30, up: 18), width: 0.188f, height: 0.188f, thickness: 0.09f, lift: 0.022f)
        .Use(Dark, outline: 0).Spot(Fish, Toward(left: 26, up: 18), width: 0.06f, height: 0.096f, thickness: 0.04f, lift: 0.062f)
        .Use("#6E2C9C", outline: 0).Spot(Fish, Toward(left: 31, up: 35), width: 0.25f, height: 0.084f, thickness: 0.12f, roll: 22, lift: 0.02f);

    /// <summary>Round pink lips.</summary>
    private static void Mouth(Sculpt s) => s.Use("#FF6A8C")
        .Add(Solid.Lathe([new(0.035f, -0.03f), new(0.095f, -0.01f), new(0.085f, 0.045f), new(0.03f, 0.03f)], sides: 10, steps: 1),
            Fish.Down(0.06f).Ahead(0.37f), size: Vector3.One, Turned(forward: 84));

    private static void Spikes(Sculpt s)
    {
        // Set once here, since Spike itself chooses no paint.
        s.Use(Paint.Grow(root: "#FF7A9C", tip: "#FFF6E6"));

        // On the upper half.
        s.BothSides(() => Spike(Toward(left: 26, up: 62)));
        s.BothSides(() => Spike(Toward(left: 72, up: 38)));
        s.BothSides(() => Spike(Toward(left: 122, up: 34)));
        // Yaw 180 lies on the middle plane, so this spike needs no mirrored twin.
        Spike(Toward(left: 180, up: 46));
        Spike(Toward(left: 180, up: 84));

        // Around the middle.
        s.BothSides(() => Spike(Toward(left: 84, up: 2)));
        s.BothSides(() => Spike(Toward(left: 150)));

        // On the lower half.
        Spike(Toward(down: 52));
        s.BothSides(() => Spike(Toward(left: 80, down: 42)));
        Spike(Toward(left: 165, down: 40));

        void Spike(Bearing toward)
        {
            var direction = Compass.Direction(toward.Yaw, toward.Pitch);
            // The root sits at 92% of the radii, sunk into the skin to leave no gap. The tip adds
            // 0.20 to each radius: straight left, it runs from about 0.35 to 0.58.
            s.Tube([(Fish + direction * Fish.Radii * 0.92f, radius: 0.075f), (Fish + direction * (Fish.Radii + new Vector3(0.20f)), 0.006f)]);
        }
    }

    /// <summary>
    /// The first point lies inside the body, which hides the fin's root.
    /// </summary>
    private static void SideFin(Sculpt s) => s.Use(Fin).Tube([
        (Left(0.34f).Up(0.66f).Ahead(0.06f), radius: 0.04f),
        (Left(0.50f).Up(0.62f).Ahead(0.04f), 0.10f),
        (Left(0.62f).Up(0.70f), 0.04f),
    ], thickness: 0.35f, up: Ahead(1));

    /// <summary>One half of the tail fin.</summary>
    private static void TailFin(Sculpt s) => s.Use(Fin).Tube([
        (Up(0.74f).Back(0.32f), radius: 0.06f),
        (Left(0.06f).Up(0.78f).Back(0.52f), 0.10f),
        (Left(0.20f).Up(0.84f).Back(0.68f), 0.01f),
    ], thickness: 0.5f, up: Up(1));
}
