namespace Content;

public static partial class MonsterRecipes
{
    /// <summary>Charger: a woolly ram with two great coiled horns. Positions are in units from the ground between its feet; it is almost 1 unit high.</summary>
    public static Sculpt Ramble(float detail)
    {
        Paint wool = Paint.Fade(top: "#FFF4EC", bottom: "#E79AB4"), skin = Paint.Fade(top: "#8E3A6E", bottom: "#4A1A48"),
            muzzle = Paint.Fade(top: "#C56A92", bottom: "#8A3A6A"), horn = Paint.Grow(root: "#F0703A", tip: "#FFE08A"), hoof = "#F0703A", dark = "#2E1030";
        var s = new Sculpt(detail);

        // The fleece: a large ball, covered with tufts of wool.
        s.On(Bone.Body, pivot: Up(0.28f).Back(0.18f)).Use(wool).Ball(Up(0.48f).Back(0.08f), width: 0.68f, height: 0.58f, depth: 0.80f);
        void Tuft(Vector3 position, float radius) => s.Ball(position, radius, steps: 4);
        Tuft(Up(0.74f).Ahead(0.12f), radius: 0.20f);
        Tuft(Left(0.19f).Up(0.70f).Back(0.08f), radius: 0.19f);
        Tuft(Right(0.20f).Up(0.71f).Back(0.05f), radius: 0.18f);
        Tuft(Left(0.02f).Up(0.76f).Back(0.24f), radius: 0.20f);
        Tuft(Left(0.27f).Up(0.52f).Back(0.26f), radius: 0.19f);
        Tuft(Right(0.27f).Up(0.53f).Back(0.24f), radius: 0.20f);
        Tuft(Left(0.29f).Up(0.50f).Ahead(0.08f), radius: 0.16f);
        Tuft(Right(0.29f).Up(0.50f).Ahead(0.08f), radius: 0.16f);
        Tuft(Left(0.13f).Up(0.60f).Back(0.42f), radius: 0.17f);
        Tuft(Right(0.12f).Up(0.58f).Back(0.43f), radius: 0.18f);

        // The tail: a short woolly stub.
        s.On(Bone.Tail, pivot: Up(0.52f).Back(0.48f)).Ball(Up(0.50f).Back(0.60f), width: 0.20f, height: 0.20f, depth: 0.24f, steps: 3);

        // The head: angry eyes, a muzzle with two nostrils, and a woolly fringe.
        Vector3 head = Up(0.54f).Ahead(0.38f), headSize = Size(width: 0.47f, height: 0.46f, depth: 0.50f);
        s.On(Bone.Head, pivot: Up(0.50f).Ahead(0.20f))
            .Use(skin).Ball(head, headSize, box: 0.1f, taper: 0.16f, steps: 6)
            .AngryEyes(head, headSize, eyes: Left(28).Up(18), radius: 0.078f, brow: dark);
        s.Use(muzzle).Ball(head.Down(0.10f).Ahead(0.17f), width: 0.28f, height: 0.21f, depth: 0.24f, box: 0.15f);
        s.Use(dark, outline: 0).BothSides(() => s.Ball(head.Left(0.05f).Down(0.075f).Ahead(0.285f), width: 0.048f, height: 0.064f, depth: 0.03f, steps: 3));
        s.Use(wool).Ball(head.Up(0.21f).Back(0.02f), width: 0.38f, height: 0.24f, depth: 0.30f, steps: 4)
            .Ball(head.Left(0.03f).Up(0.24f).Ahead(0.09f), width: 0.20f, height: 0.16f, depth: 0.16f, steps: 3);

        s.BothSides(() =>
        {
            // A horn coils from the forehead outwards, down and ahead. Its tip points outwards again.
            s.On(Bone.Head).Use(horn).Tube([
                (head.Left(0.13f).Up(0.16f).Back(0.02f), radius: 0.10f),
                (head.Left(0.32f).Up(0.25f).Back(0.10f), radius: 0.125f),
                (head.Left(0.52f).Up(0.14f).Back(0.16f), radius: 0.12f),
                (head.Left(0.58f).Down(0.08f).Back(0.06f), radius: 0.10f),
                (head.Left(0.54f).Down(0.12f).Ahead(0.14f), radius: 0.08f),
                (head.Left(0.60f).Up(0.02f).Ahead(0.24f), radius: 0.055f),
                (head.Left(0.74f).Up(0.10f).Ahead(0.18f), radius: 0.01f),
            ], steps: 3);

            // The arm bones move the front legs.
            s.On(Bone.ArmL, pivot: Left(0.18f).Up(0.30f).Ahead(0.14f));
            Leg(knee: Left(0.17f).Up(0.32f).Ahead(0.12f), ankle: Left(0.18f).Up(0.12f).Ahead(0.14f), foot: Left(0.18f).Up(0.06f).Ahead(0.155f));
            s.On(Bone.LegL, pivot: Left(0.18f).Up(0.30f).Back(0.28f));
            Leg(knee: Left(0.17f).Up(0.32f).Back(0.30f), ankle: Left(0.18f).Up(0.12f).Back(0.28f), foot: Left(0.18f).Up(0.06f).Back(0.265f));
        });
        return s;

        void Leg(Vector3 knee, Vector3 ankle, Vector3 foot) => s
            .Use(skin).Tube([(knee, radius: 0.085f), (ankle, radius: 0.07f)], steps: 1)
            .Use(hoof).Ball(foot, width: 0.18f, height: 0.13f, depth: 0.21f, box: 0.3f, steps: 3);
    }
}
