namespace Content;

public static partial class HeroRecipes
{
    /// <summary>
    /// Fire: a sorcerer in a charred robe and a hood that smoulders along its seams; a burning book floats at the left hand.
    /// Positions are in units from the ground between the feet. The top of the head is at 1.5.
    /// </summary>
    public static Sculpt Cinder(float detail)
    {
        const string skin = "#F3C6A4", charred = "#382644";
        Paint cloth = Paint.Fade(top: "#6A4A5E", bottom: charred), glowingHem = Paint.Fade(top: "#FFE25A", bottom: "#FF5A1E", glow: 0.95f),
            ember = Paint.Light("#FF7A1E", glow: 0.95f), flame = Paint.Light("#FFD84A"), gold = Paint.Metal("#FFB84A"),
            hair = Paint.Grow(root: "#C9B4BE", tip: "#FFF6EE"), bookCover = "#C2381F", bookPages = Paint.Light("#FFE9B0", glow: 0.5f);
        Vector3 hoodTip = Right(0.46f).Up(1.82f).Back(0.52f), book = Left(0.74f).Up(0.84f).Ahead(0.26f);

        var s = new Sculpt(detail).HeroPivots()
            .Legs(trousers: charred, boots: charred, cuffs: charred)
            .Arms(sleeve: cloth, glove: skin, cuff: ember);

        Robe();
        ShoulderCape();
        FaceAndHair();
        Hood();
        PointOfHood();
        FlameOnHood();
        BurningBook();
        return s;

        // The robe reaches from the neck to the knees. From there, a glowing hem widens towards the ground.
        void Robe()
        {
            s.On(Bone.Body)
                .Use(cloth).Lathe([(radius: 0.12f, height: 0.82f), (0.22f, 0.68f), (0.21f, 0.52f), (0.27f, 0.40f), (0.30f, 0.35f), (0.25f, 0.35f)])
                .Use(glowingHem).Lathe([(radius: 0.24f, height: 0.42f), (0.30f, 0.32f), (0.37f, 0.16f), (0.30f, 0.17f)]);

            // Eleven charred rags hang from the robe over the glowing hem. Sine and cosine of the degrees shift their tips irregularly.
            s.Use(charred);
            foreach (var rag in Compass.Spokes(11))
            {
                var tip = new Vector2(0.03f * MathF.Sin(rag.Yaw), -0.13f + 0.04f * MathF.Cos(rag.Yaw));
                s.Plate([new(-0.10f, 0.07f), new(-0.09f, -0.01f), tip, new(0.09f, -0.01f), new(0.10f, 0.07f)], halfThickness: 0.022f,
                    position: rag.At(radius: 0.315f, height: 0.34f), rotation: Turned(back: 18, left: rag.Yaw));
            }
        }

        // The cape covers the shoulders. It has a glowing edge, and a golden clasp on the chest.
        void ShoulderCape()
        {
            s.Use(cloth).Lathe([(radius: 0.14f, height: 0.84f), (0.30f, 0.74f), (0.35f, 0.63f), (0.28f, 0.66f)])
                .Use(ember).Lathe([(radius: 0.29f, height: 0.60f), (0.37f, 0.59f), (0.375f, 0.64f), (0.30f, 0.66f)], steps: 1)
                .Use(gold).Ball(Up(0.74f).Ahead(0.29f), width: 0.12f, height: 0.12f, depth: 0.06f, steps: 4);
        }

        // The hair is white as ash: three locks over the forehead and one at each temple. Their ends are in degrees from the middle of the face.
        void FaceAndHair()
        {
            s.Face(skin, iris: "#F07A1E", brow: "#8A7080", tilt: 4).ClosedEyes(skin);
            s.Use("#E6D8DE").Ball(Body.HairCentre, Body.HairSize * 0.96f);
            s.Use(hair)
                .Strand(from: Left(24).Up(54), to: Left(28).Up(13), width: 0.28f)
                .Strand(from: Right(28).Up(54), to: Right(24).Up(15), width: 0.28f, flick: 0.14f)
                .Strand(from: Right(4).Up(56), to: Left(3).Up(19), width: 0.28f, flick: 0.12f)
                .Strand(from: Left(52).Up(48), to: Left(52), width: 0.28f)
                .Strand(from: Right(54).Up(48), to: Right(50).Down(1), width: 0.28f);
        }

        // The hood is a ball of cloth around the back of the head. Its glowing rim frames the face.
        void Hood()
        {
            s.Use(cloth).Ball(Body.Head.Up(0.085f).Back(0.085f), width: 1.02f, height: 0.94f, depth: 0.92f, steps: 7);
            s.Use(ember).Tube([
                (Right(0.36f).Up(0.82f).Ahead(0.14f), radius: 0.03f), // right cheek
                (Right(0.455f).Up(1.14f).Ahead(0.19f), radius: 0.045f),
                (Right(0.33f).Up(1.44f).Ahead(0.235f), radius: 0.05f),
                (Up(1.565f).Ahead(0.25f), radius: 0.055f), // above the forehead
                (Left(0.33f).Up(1.44f).Ahead(0.235f), radius: 0.05f),
                (Left(0.455f).Up(1.14f).Ahead(0.19f), radius: 0.045f),
                (Left(0.36f).Up(0.82f).Ahead(0.14f), radius: 0.03f), // left cheek
            ], steps: 3);

            // Eight thin seams smoulder on the back and the sides of the hood. Their ends are in degrees, too: Left(180) is the back of the head.
            s.Use(ember, outline: 0.5f);
            void HoodSeam(Vector3 from, Vector3 to) => s.Strand(from, to, width: 0.076f, flick: 0, lift: 1.115f);
            HoodSeam(from: Left(150).Up(50), to: Left(168).Down(14));
            HoodSeam(from: Left(164).Up(18), to: Left(128).Down(8));
            HoodSeam(from: Right(150).Up(52), to: Right(138).Down(4));
            HoodSeam(from: Right(143).Up(24), to: Right(174).Down(18));
            HoodSeam(from: Left(100).Up(50), to: Left(112));
            HoodSeam(from: Right(98).Up(46), to: Right(112).Down(8));
            HoodSeam(from: Left(108).Up(20), to: Left(86).Down(6));
            HoodSeam(from: Right(106).Up(16), to: Right(88).Down(12));
        }

        // The hood ends in a long point, which bends back and to the right. It is on the hair bone, so that it swings.
        void PointOfHood()
        {
            s.On(Bone.Hair, pivot: Up(1.45f).Back(0.18f)).Use(cloth).Tube([
                (Up(1.40f).Back(0.14f), radius: 0.33f),
                (Right(0.03f).Up(1.63f).Back(0.27f), radius: 0.24f),
                (Right(0.20f).Up(1.81f).Back(0.42f), radius: 0.15f),
                (hoodTip, radius: 0.08f),
            ]);

            // Two more seams wind up around it, on opposite sides. They touch its surface at each of these rings, and are thin at both ends.
            (Vector3 Centre, float Radius, float SeamRadius)[] rings =
            [
                (Up(1.46f).Back(0.16f), 0.335f, 0.008f),
                (Right(0.03f).Up(1.63f).Back(0.27f), 0.25f, 0.03f),
                (Right(0.11f).Up(1.74f).Back(0.35f), 0.20f, 0.032f),
                (Right(0.24f).Up(1.82f).Back(0.44f), 0.145f, 0.03f),
                (Right(0.40f).Up(1.83f).Back(0.50f), 0.10f, 0.01f),
            ];
            s.Use(ember, outline: 0.5f);
            WindingSeam(startAngle: 0.3f);
            WindingSeam(startAngle: 3.3f);

            void WindingSeam(float startAngle) => s.Tube(
                [.. rings.Select((ring, i) => (ring.Centre + Around(startAngle + i * 0.75f) * ring.Radius, ring.SeamRadius))], sides: 6, steps: 3);

            // A point on a circle that leans back like the hood. The angle is in radians.
            Vector3 Around(float angle) => new(MathF.Cos(angle), 0.72f * MathF.Sin(angle), 0.68f * MathF.Sin(angle));
        }

        // The tip of the hood burns like a wick: an orange flame with a yellow core.
        void FlameOnHood()
        {
            s.Use(ember).Tube([
                (hoodTip, radius: 0.10f),
                (hoodTip.Right(0.12f).Up(0.12f).Back(0.02f), radius: 0.17f),
                (hoodTip.Right(0.06f).Up(0.34f).Back(0.06f), radius: 0.11f),
                (hoodTip.Right(0.20f).Up(0.60f).Back(0.10f), radius: 0.01f),
            ]);
            s.Use(flame, outline: 0).Tube([
                (hoodTip.Right(0.05f).Up(0.04f).Ahead(0.09f), radius: 0.07f),
                (hoodTip.Right(0.12f).Up(0.14f).Ahead(0.14f), radius: 0.095f),
                (hoodTip.Right(0.08f).Up(0.32f).Ahead(0.05f), radius: 0.01f),
            ], thickness: 0.6f, up: Ahead(1), steps: 5);
        }

        // The book floats beside the left hand. It is open and almost flat: the outer edges of both halves are raised by 14 degrees.
        void BurningBook()
        {
            s.On(Bone.Extra, pivot: Left(0.62f).Up(0.95f).Ahead(0.20f)).BothSides(side =>
            {
                var tilt = Turned(leanRight: side * 14);
                s.Use(bookCover).Ball(book.Left(side * 0.18f), width: 0.40f, height: 0.044f, depth: 0.54f, tilt, box: 1, steps: 3);
                s.Use(bookPages).Ball(book.Left(side * 0.165f).Up(0.045f), width: 0.35f, height: 0.07f, depth: 0.48f, tilt, box: 0.7f, steps: 3);
            });

            // Its pages burn with the same two colours as the hood.
            s.Use(ember).Tube([
                (book.Up(0.04f), radius: 0.14f),
                (book.Left(0.05f).Up(0.24f), radius: 0.17f),
                (book.Right(0.06f).Up(0.46f).Back(0.02f), radius: 0.10f),
                (book.Left(0.06f).Up(0.74f).Back(0.05f), radius: 0.01f),
            ]);
            s.Use(flame, outline: 0).Tube([
                (book.Up(0.06f).Ahead(0.10f), radius: 0.10f),
                (book.Left(0.03f).Up(0.24f).Ahead(0.145f), radius: 0.12f),
                (book.Right(0.04f).Up(0.46f).Ahead(0.05f), radius: 0.01f),
            ], thickness: 0.6f, up: Ahead(1), steps: 5);
        }
    }
}
