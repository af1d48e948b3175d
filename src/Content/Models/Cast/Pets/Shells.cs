namespace Content;

/// <summary>
/// Small pets that carry something round on their back: a volcano, a toadstool, a coat of spines. The bone Cape moves it.
/// Positions are in units from the ground between the feet. For spots on a head or a cap, the same words give degrees from its front.
/// </summary>
public static partial class PetRecipes
{
    private static readonly Vector3 ShellHead = Up(0.36f).Ahead(0.36f), ShellHeadSize = Size(width: 0.45f, height: 0.40f, depth: 0.40f);

    /// <summary>A flat belly on four short legs.</summary>
    private static Sculpt ShellBody(float detail, Paint legs, Paint belly)
    {
        var s = PetPivots(new Sculpt(detail), hipHeight: 0.16f, legOffset: 0.20f)
            .Pivot(Bone.Head, Up(0.22f).Ahead(0.20f)).Pivot(Bone.Tail, Up(0.16f).Back(0.30f)).Pivot(Bone.Cape, Up(0.20f));
        s.On(Bone.Body).Use(belly).Ball(Up(0.18f), width: 0.60f, height: 0.22f, depth: 0.64f, box: 0.1f);
        return s.BothSides(() =>
        {
            s.On(Bone.ArmL).Use(legs).Ball(Left(0.25f).Up(0.09f).Ahead(0.20f), width: 0.19f, height: 0.20f, depth: 0.22f);
            s.On(Bone.LegL).Use(legs).Ball(Left(0.25f).Up(0.09f).Back(0.20f), width: 0.19f, height: 0.20f, depth: 0.22f);
        });
    }

    /// <summary>Fire: a tortoise with a volcano for a shell.</summary>
    public static Sculpt Magma(float detail)
    {
        Paint skin = Paint.Fade(top: "#FFB45A", bottom: "#E8702E"), rock = Paint.Fade(top: "#A8505A", bottom: "#5A2440"), brow = "#C9502E",
            lava = Paint.Light("#FF8A2A"), hottestLava = Paint.Light("#FFE06A");
        var s = ShellBody(detail, legs: skin, belly: "#FFE3B0");

        // The volcano, from its foot up to the rim and down into the crater, where lava glows.
        var volcano = Back(0.03f);
        s.On(Bone.Cape).Use(rock)
            .Lathe([(radius: 0.30f, height: 0.15f), (0.39f, 0.18f), (0.37f, 0.27f), (0.26f, 0.42f), (0.16f, 0.62f), (0.12f, 0.62f), (0.08f, 0.54f)],
                volcano, sides: 14);
        s.Use(lava).Lathe([(radius: 0, height: 0.585f), (0.13f, 0.58f)], volcano, sides: 10, steps: 1);
        s.Use(hottestLava).Ball(volcano.Up(0.585f), width: 0.16f, height: 0.06f, depth: 0.16f, steps: 3);

        // Five streams of lava run down from the rim, each in another direction (in degrees, 0 is ahead) and to another height.
        s.Use(lava);
        LavaStream(yaw: 20, endHeight: 0.32f);
        LavaStream(yaw: 110, endHeight: 0.40f);
        LavaStream(yaw: -70, endHeight: 0.36f);
        LavaStream(yaw: 190, endHeight: 0.28f);
        LavaStream(yaw: -130, endHeight: 0.42f);

        // The head, with a smile and thick brows.
        s.On(Bone.Head).Use(skin).Ball(ShellHead, ShellHeadSize, steps: 6)
            .Smile(ShellHead, ShellHeadSize, eyes: Toward(left: 27, up: 8), eyeSize: 0.056f, mouthDown: 16);
        s.Use(brow).BothSides(() => s.Spot(ShellHead, ShellHeadSize, Toward(left: 27, up: 36), width: 0.13f, height: 0.04f, thickness: 0.06f, roll: 14));

        // A large flame rises from the crater, with a small one on either side.
        s.On(Bone.Cape).Use(Flame).Tube([
            (Up(0.57f).Back(0.03f), radius: 0.075f),
            (Left(0.03f).Up(0.72f).Back(0.04f), radius: 0.10f),
            (Right(0.03f).Up(0.90f).Back(0.08f), radius: 0.006f),
        ], steps: 3);
        s.BothSides(() => s.Tube([
            (Left(0.06f).Up(0.58f).Back(0.03f), radius: 0.045f),
            (Left(0.13f).Up(0.70f).Back(0.04f), radius: 0.055f),
            (Left(0.15f).Up(0.80f).Back(0.08f), radius: 0.006f),
        ], steps: 2));

        // A short tail that points up.
        return s.On(Bone.Tail).Use(skin).Tube([
            (Up(0.16f).Back(0.30f), radius: 0.06f),
            (Up(0.18f).Back(0.42f), radius: 0.045f),
            (Up(0.26f).Back(0.50f), radius: 0.008f),
        ]);

        void LavaStream(float yaw, float endHeight)
        {
            // The volcano is wider further down, and so is the distance of the stream from its axis.
            var drop = 0.60f - endHeight;
            Vector3 At(float radius, float height) => new Spoke(0, yaw).At(radius, height) + volcano;
            s.Tube([
                (At(radius: 0.13f, height: 0.62f), radius: 0.04f),
                (At(radius: 0.20f, height: 0.54f), radius: 0.045f),
                (At(radius: 0.20f + drop * 0.32f, height: endHeight + 0.05f), radius: 0.045f),
                (At(radius: 0.24f + drop * 0.34f, height: endHeight), radius: 0.055f),
            ], thickness: 0.7f, steps: 2);
        }
    }

    /// <summary>Poison: a snail with a toadstool for a shell.</summary>
    public static Sculpt Truffle(float detail)
    {
        Paint skin = Paint.Fade(top: "#C8F56A", bottom: "#6FB030"), sole = "#F4FBC9", stalk = Paint.Fade(top: "#FFF8E0", bottom: "#E8C9A0"), door = "#8A4A36",
            cap = Paint.Fade(top: "#B26AF0", bottom: "#5E2CA8"), capSpots = "#DFFF8A", white = "#FFFFFF", shine = Paint.Light("#FFFFFF");
        var s = PetPivots(new Sculpt(detail), hipHeight: 0.10f, legOffset: 0.16f);

        // The body lies on the ground from the tip of the tail to the chest, then rises to the head.
        s.On(Bone.Body)
            .Use(skin).Tube([
                (Up(0.09f).Back(0.48f), radius: 0.03f),
                (Up(0.10f).Back(0.20f), radius: 0.17f),
                (Up(0.12f).Ahead(0.14f), radius: 0.18f),
                (Up(0.30f).Ahead(0.30f), radius: 0.15f),
            ], sides: 9)
            .Use(sole).Ball(Up(0.05f).Ahead(0.02f), width: 0.40f, height: 0.10f, depth: 0.60f, steps: 4);

        // The head has cheeks and a mouth, but no eyes (size 0): these are on stalks.
        Vector3 head = Up(0.42f).Ahead(0.34f), headSize = Size(width: 0.41f, height: 0.37f, depth: 0.36f);
        s.On(Bone.Head, pivot: Up(0.20f).Ahead(0.22f)).Use(skin).Ball(head, headSize, steps: 5)
            .Smile(head, headSize, eyes: Toward(left: 34, down: 8), eyeSize: 0, mouthDown: 12, cheeksDown: 4);
        s.ForEachSide(side =>
        {
            Vector3 eye = head.Left(side * 0.25f).Up(0.27f).Ahead(0.08f), eyeSize = Size(width: 0.192f, height: 0.192f, depth: 0.176f);
            s.Use(skin).Tube([(head.Left(side * 0.09f).Up(0.12f).Ahead(0.02f), radius: 0.04f), (eye, radius: 0.04f)], sides: 6);
            s.Use(white).Ball(eye, eyeSize, steps: 4);
            // The pupils look a little inwards. The light falls on both eyes from the same side.
            s.Use(Night, outline: 0).Spot(eye, eyeSize, Toward(right: side * 4, up: 12), width: 0.084f, height: 0.104f, thickness: 0.04f);
            s.Use(shine, outline: 0).Spot(eye, eyeSize, Toward(right: side * 4 + 10, up: 26), width: 0.034f, height: 0.036f, thickness: 0.02f, lift: 0.014f);
        });

        // The toadstool: a thick stalk with a door on its left, and a wide cap that leans back.
        Vector3 house = Up(0.30f).Back(0.10f), houseSize = Size(width: 0.40f, height: 0.38f, depth: 0.40f), capCentre = house.Up(0.16f);
        s.On(Bone.Cape, pivot: Up(0.16f).Back(0.04f))
            .Use(stalk).Ball(house, houseSize, taper: 0.08f)
            .Use(door).Spot(house, houseSize, Toward(left: 100), width: 0.12f, height: 0.17f, thickness: 0.06f, steps: 4)
            .Use(cap).Lathe([(radius: 0, height: 0.34f), (0.18f, 0.30f), (0.35f, 0.14f), (0.39f, 0), (0.32f, -0.05f), (0.12f, 0)], capCentre,
                Turned(back: 8), sides: 16);

        // Seven pale spots on the cap.
        s.Use(capSpots, outline: 0);
        CapSpot(Toward(up: 62), diameter: 0.17f);
        CapSpot(Toward(left: 70, up: 34), diameter: 0.15f);
        CapSpot(Toward(right: 60, up: 36), diameter: 0.16f);
        CapSpot(Toward(left: 140, up: 38), diameter: 0.16f);
        CapSpot(Toward(right: 140, up: 34), diameter: 0.14f);
        CapSpot(Toward(left: 10, up: 24), diameter: 0.12f);
        CapSpot(Toward(left: 180, up: 70), diameter: 0.10f);
        return s;

        void CapSpot(Bearing toward, float diameter) => s.Spot(capCentre, Size(width: 0.77f, height: 0.67f, depth: 0.77f), toward,
            width: diameter, height: diameter, thickness: 0.04f, lift: -0.004f);
    }

    /// <summary>Lightning: a hedgehog with spines like bolts of lightning.</summary>
    public static Sculpt Static(float detail)
    {
        Paint fur = Paint.Fade(top: "#FFF0C0", bottom: "#F0B860"), coat = Paint.Fade(top: "#6A5AD8", bottom: "#3A2E8A"),
            yellowSpine = Paint.Grow(root: "#F7A92A", tip: "#FFF27A"), violetSpine = Paint.Grow(root: "#43379E", tip: "#9A8BFF"),
            lightning = Paint.Light("#FFF07A", glow: 0.85f);
        var s = ShellBody(detail, legs: "#F0B860", belly: "#FFF8E0");

        // The back, with three rows of spines: the higher the row, the fewer and longer they are.
        Vector3 back = Up(0.31f).Back(0.06f), backSize = Size(width: 0.64f, height: 0.50f, depth: 0.66f);
        s.On(Bone.Cape).Use(coat).Ball(back, backSize, steps: 5);
        SpineRow(pitch: 8, count: 9, length: 0.24f, shift: 0);
        SpineRow(pitch: 36, count: 7, length: 0.30f, shift: 0.5f);
        SpineRow(pitch: 64, count: 4, length: 0.32f, shift: 0.2f);

        // The head: a smile without a mouth, a pointed snout with a dark nose, and round ears.
        Vector3 face = ShellHead.Down(0.01f).Back(0.03f), faceSize = ShellHeadSize * 1.06f;
        s.On(Bone.Head).Use(fur).Ball(face, faceSize, steps: 6).Smile(face, faceSize, eyes: Toward(left: 30, up: 10), eyeSize: 0.058f, mouthDown: 0);
        s.Use(fur).Tube([(ShellHead.Down(0.05f).Ahead(0.12f), radius: 0.09f), (ShellHead.Down(0.03f).Ahead(0.27f), radius: 0.04f)], steps: 2);
        s.Use(Night).Ball(ShellHead.Down(0.015f).Ahead(0.30f), width: 0.09f, height: 0.08f, depth: 0.08f, steps: 4);
        s.Use(fur).BothSides(() => s.Ball(ShellHead.Left(0.17f).Up(0.15f).Back(0.06f), width: 0.14f, height: 0.15f, depth: 0.08f));

        // A bolt of lightning stands between the ears.
        Vector2[] bolt = [new(0.05f, 0.16f), new(-0.08f, 0), new(-0.01f, 0), new(-0.03f, -0.12f), new(0.09f, 0.04f), new(0.02f, 0.04f)];
        return s.Use(lightning).Plate(bolt, halfThickness: 0.025f, position: ShellHead.Up(0.25f).Back(0.02f), rotation: Turned(back: 30));

        // Pitch is the height of the row on the back, in degrees. Shift moves its spines into the gaps of the row below.
        void SpineRow(int pitch, int count, float length, float shift)
        {
            for (var i = 0; i < count; i++)
            {
                var yaw = 60 + (i + shift * 0.5f) * 240f / (count - 1 + shift); // from 60 to 300 degrees: all around, except over the face
                Vector3 direction = Compass.Direction(yaw, pitch), root = back + direction * backSize * 0.9f, sag = Up(0.02f).Back(0.10f);
                s.Use((i + pitch) % 2 == 0 ? yellowSpine : violetSpine).Tube([
                    (root, radius: 0.075f),
                    (root + direction * (length * 0.55f) + sag * 0.3f, radius: 0.06f),
                    (root + direction * length + sag, radius: 0.006f),
                ], sides: 6, steps: 1);
            }
        }
    }
}
