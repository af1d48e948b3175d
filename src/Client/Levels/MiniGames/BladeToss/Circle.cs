namespace Client;

/// <summary>The turning wheel and all that is on it. Angles are degrees counter-clockwise from its lowest point.</summary>
public sealed class Circle
{
    public const float Radius = 1.45f;

    /// <summary>Number of slices, and of evenly spaced angles at which apples and knives can be from the start.</summary>
    private const int SliceCount = 8, PlaceCount = 12;

    /// <summary>Units from the wheel's middle to that of a slice, and from its rim to an apple.</summary>
    private const float SliceDistance = 0.9f, AppleGap = 0.17f;

    /// <summary>Degrees from the lowest point within which a thrown knife cuts an apple, and within which it hits another knife.</summary>
    private const float AppleReach = 12, KnifeGap = 7;

    /// <summary>Seconds in which a new wheel grows.</summary>
    public const float AppearTime = 0.35f;

    /// <summary>
    /// Reaction to a hit: speed upwards; degrees of tilt, and share of squash, for each unit that the wheel is lifted; and seconds of the flash.
    /// Tilt and flash make the wheel brighter. They are weak, so that it does not flicker when the player throws fast.
    /// </summary>
    private const float Shove = 3.4f, Nod = 25, Squash = 0.45f, FlashTime = 0.15f;

    /// <summary>How quickly the wheel stops and starts, in parts of its speed for each second.</summary>
    private const float Inertia = 2.5f;

    private readonly CircleTemplate template;
    private readonly ModelTemplates templates;
    private readonly SceneObject body;
    private readonly Transform wheel;
    private readonly List<SceneObject> slices = [];
    private readonly List<Knife> knives = [];
    private readonly List<Apple> apples = [];
    private readonly RenderValues renderValues = new();
    private readonly List<ModelRenderer> renderers;
    private Spring lift = new(stiffness: 900, damping: 26);
    private float stepStart, stepTime, age, flash, speed = 1;
    private int stepIndex;

    /// <param name="template">Describes the wheel.</param>
    /// <param name="templates">Supplies the models of its parts.</param>
    /// <param name="stand">Object on which the wheel hangs.</param>
    public Circle(CircleTemplate template, ModelTemplates templates, Transform stand)
    {
        this.template = template;
        this.templates = templates;
        body = new SceneObject("Circle", stand);
        wheel = new SceneObject("Wheel", body.Transform).Transform;
        templates.Take("Light", body.Transform);
        for (var i = 0; i < SliceCount; i++) AddSlice(i);
        AddHub();
        renderers = wheel.Object.GetAll<ModelRenderer>();
        PlaceObjects();
        Update(delta: 0);
    }

    public CircleLook Look => template.Look;

    public int TotalKnife => template.TotalKnife;

    /// <summary>Number of knives that the player has thrown into the wheel.</summary>
    public int Struck { get; private set; }

    public bool IsFull => Struck >= template.TotalKnife;

    /// <summary>Current rotation in degrees.</summary>
    public float Angle { get; private set; }

    /// <summary>Whether the wheel stands still. It takes a moment to stop and to start again.</summary>
    public bool IsHalted { get; set; }

    /// <summary>Returns the position at an angle and a distance from the middle, relative to the wheel.</summary>
    public static Vector3 Rim(float angle, float radius)
    {
        var (sin, cos) = MathF.SinCos(angle * (MathF.PI / 180));
        return new Vector3(sin, -cos, 0) * radius;
    }

    public void Update(float delta)
    {
        speed = Math.Clamp(speed + (IsHalted ? -Inertia : Inertia) * delta, 0, 1);
        ApplyRotation(delta * speed);
        lift.Update(delta);
        age += delta;
        foreach (var knife in knives) knife.Tremble(delta);
        foreach (var apple in apples) apple.Sway(delta);
        wheel.LocalEulerAngles = new Vector3(0, 0, Angle);
        body.Transform.LocalPosition = new Vector3(0, lift.Value, 0);
        body.Transform.LocalEulerAngles = new Vector3(lift.Value * Nod, 0, 0);
        body.Transform.LocalScale = Ease.OutBack.At(MathF.Min(1, age / AppearTime)) * new Vector3(1 + lift.Value * Squash, 1 - lift.Value * Squash, 1);
        if (flash > 0) Flash(MathF.Max(0, flash - delta / FlashTime));
    }

    /// <summary>Returns the knife that is in the way of the next one, or null.</summary>
    public Knife? FindObstacle()
    {
        foreach (var knife in knives)
        {
            if (FromBelow(knife.Angle) < KnifeGap) return knife;
        }
        return null;
    }

    /// <summary>Returns the degrees between the wheel's lowest point and the nearest knife, after a further rotation in degrees.</summary>
    public float DistanceToKnife(float rotation)
    {
        var nearest = 180f;
        foreach (var knife in knives) nearest = MathF.Min(nearest, FromBelow(knife.Angle + rotation));
        return nearest;
    }

    /// <summary>Takes the apple at the lowest point off the wheel and returns it, or null.</summary>
    public Apple? TakeApple()
    {
        foreach (var apple in apples)
        {
            if (FromBelow(apple.Angle) >= AppleReach) continue;
            apples.Remove(apple);
            return apple;
        }
        return null;
    }

    /// <summary>Called when a thrown knife hits the wheel's lowest point.</summary>
    public void OnBladeToss(Knife knife)
    {
        Struck++;
        Put(knife, -Angle);
        lift.Push(Shove);
        Flash(strength: 1);
    }

    /// <summary>Bursts the wheel: its slices and everything on it fly off.</summary>
    public void Burst(Debris debris)
    {
        Flash(strength: 0);
        foreach (var slice in slices) Hurl(debris, slice, power: 7, spin: 300);
        foreach (var knife in knives) Hurl(debris, knife.Model, power: 5, spin: 700);
        foreach (var apple in apples) Hurl(debris, apple.Model, power: 6, spin: 400);
        knives.Clear();
        apples.Clear();
        body.Destroy();
    }

    private static void Hurl(Debris debris, SceneObject item, float power, float spin)
    {
        var random = Rand.Shared;
        var velocity = Num.Direction(item.Transform.Position - item.Transform.Parent!.Position) * power * random.Range(0.6f, 1.2f);
        var axis = new Vector3(random.Range(-1f, 1f), random.Range(-1f, 1f), 1);
        debris.Add(item, velocity + new Vector3(random.Range(-1f, 1f), random.Range(3f, 6f), 0), axis, random.Range(-spin, spin));
    }

    /// <summary>Adds a slice. Its pivot is in its own middle, so that it spins around that when it flies off.</summary>
    private void AddSlice(int index)
    {
        var angle = index * 360f / SliceCount;
        var slice = new SceneObject("Slice", wheel);
        slice.Transform.LocalPosition = Rim(angle, SliceDistance);
        slice.Transform.LocalEulerAngles = new Vector3(0, 0, angle);
        var look = templates.Take(Look.Slices[index % Look.Slices.Length], slice.Transform).Transform;
        look.LocalPosition = new Vector3(0, SliceDistance, 0);
        look.LocalEulerAngles = new Vector3(0, 180, 180);
        slices.Add(slice);
    }

    private void AddHub()
    {
        var hub = templates.Take("Hub", wheel);
        hub.Transform.LocalEulerAngles = new Vector3(0, 180, 0);
        slices.Add(hub);
    }

    /// <summary>Puts apples and knives on the wheel, alternately and evenly spaced.</summary>
    private void PlaceObjects()
    {
        var first = Rand.Shared.Range(0, PlaceCount);
        var total = template.Obstacles + template.Apples;
        var knivesLeft = template.Obstacles;
        var applesLeft = template.Apples;
        for (var i = 0; i < total; i++)
        {
            var angle = (first + i * PlaceCount / total) * 360f / PlaceCount;
            if (applesLeft > 0 && (knivesLeft == 0 || i % 2 == 0))
            {
                applesLeft--;
                apples.Add(new Apple(templates.Take("Apple", wheel), angle, Radius + AppleGap));
            }
            else
            {
                knivesLeft--;
                Put(new Knife(templates.Take("Obstacle", wheel)), angle);
            }
        }
    }

    private void Put(Knife knife, float angle)
    {
        knife.Stick(wheel, angle);
        knives.Add(knife);
    }

    /// <summary>Returns the degrees between the wheel's lowest point and an angle on it.</summary>
    private float FromBelow(float angle) => MathF.Abs(Num.AngleBetween(0, angle + Angle));

    private void ApplyRotation(float delta)
    {
        stepTime += delta;
        while (stepTime >= template.Rotation[stepIndex].Time)
        {
            stepTime -= template.Rotation[stepIndex].Time;
            stepStart = (stepStart + template.Rotation[stepIndex].Z) % 360;
            stepIndex = (stepIndex + 1) % template.Rotation.Length;
        }
        var (time, z, curve) = template.Rotation[stepIndex];
        Angle = stepStart + z * curve.At(stepTime / time);
    }

    private void Flash(float strength)
    {
        flash = strength;
        renderValues[RenderValues.Flash] = new Vector4(1, 0.94f, 0.8f, 1) * (0.35f * flash);
        foreach (var look in renderers) look.Apply(renderValues);
    }
}
