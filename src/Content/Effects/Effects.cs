using System.Text;
using Engine;

namespace Content;

/// <summary>
/// Packs the effects. Each file in Bases is the pattern of an effect. The variants of the effect differ in colours and models, which replace $light, $main,
/// $deep, $body, $mark, $form, $spin and $name in the pattern. In $main80, 80 is the opacity from 00 to FF.
/// </summary>
public static class Effects
{
    /// <param name="Name">Last part of the address, if there is one.</param>
    /// <param name="Tone">Its colours.</param>
    /// <param name="Mark">Name of the <see cref="Engine.Mark"/> that sparks are drawn with, such as a star.</param>
    /// <param name="Body">Name of the model that flies.</param>
    /// <param name="Form">Shape of the stain on the ground, <see cref="Frost"/> or <see cref="Drops"/>. A <see cref="Sweep"/> has an angle instead.</param>
    /// <param name="Spin">Degrees a second that the model turns.</param>
    private sealed record Variant(string Name, EffectTone Tone, string Mark = "star", string Body = "spark", int Form = Drops, int Spin = 0)
    {
        public string Fill(string pattern) => Tone.Fill(pattern).Replace("$mark", Mark).Replace("$body", Body).Replace("$form", $"{Form}")
            .Replace("$spin", $"{Spin}").Replace("$name", Name);
    }

    private const int Frost = 0, Drops = 1;

    /// <summary>The form of a sweep through an angle: emitters take it in 1024ths of a full turn.</summary>
    private static int Sweep(int degrees) => 1024 * degrees / 360;

    private static readonly Variant
        Fire = new("fire", EffectTone.Fire, Mark: "glow", Body: "fireball"), Ice = new("ice", EffectTone.Ice, Body: "shard", Form: Frost),
        Lightning = new("lightning", EffectTone.Lightning, Form: Frost, Spin: 500),
        Poison = new("poison", EffectTone.Poison, Mark: "puff", Body: "drop"),
        Wind = new("wind", EffectTone.Wind, Body: "arrow"), Steel = new("steel", EffectTone.Steel, Body: "bullet"),
        Foe = new("foe", EffectTone.Foe, Mark: "glow", Body: "spit");

    private static readonly Variant[] Elements = [Fire, Ice, Lightning, Poison, Wind];

    /// <summary>The elements, attacks without an element (steel) and monsters (foe).</summary>
    private static readonly Variant[] AllAttackers = [.. Elements, Steel, Foe];

    /// <summary>The colours of fireworks. Each also has a shape of its own in the sky.</summary>
    private static readonly Variant
        Red = new("red", EffectTone.Mythic), Yellow = new("yellow", EffectTone.Gold), Green = new("green", EffectTone.Fine),
        Blue = new("blue", EffectTone.Rare),
        Violet = new("violet", EffectTone.Epic);

    private static readonly Variant[] Colours = [Red, Yellow, Green, Blue, Violet];

    /// <summary>The materials of the wheels at the fair, and of the apples.</summary>
    private static readonly Variant[] FairGoods =
    [
        new("honey", new EffectTone("#FFE9C0", "#DB9A5C", "#8A4E38")), new("sky", EffectTone.Rare),
        new("melon", new EffectTone("#FFC2B0", "#F5405A", "#1F7A44")),
        new("cheese", EffectTone.Gold), new("cake", EffectTone.Divine), new("apple", new EffectTone("#FFF3D0", "#F2503E", "#A81C3A")),
    ];

    /// <summary>All effects: the address, the file in Bases, and the variants. A variant without a name has just the address.</summary>
    private static readonly (string Address, string Base, Variant[] Variants)[] All =
    [
        // In battles.
        ("shot", "shot", AllAttackers),
        ("muzzle", "muzzle", AllAttackers),
        ("hit", "hit", AllAttackers),
        ("wall-hit", "wall-hit", [new("", EffectTone.Dust)]),
        ("cast", "cast", AllAttackers),
        ("slash", "slash", AllAttackers),
        ("crescent", "crescent",
            [Fire with { Body = "crescent-fire" }, Lightning with { Body = "crescent-lightning" }, Wind with { Body = "crescent-wind" }]),
        ("pop", "pop", [new("", EffectTone.Foe)]),
        ("pop", "pop-large", [new("large", EffectTone.Gold)]),
        ("take", "take", [new("1", EffectTone.Gold), new("2", EffectTone.Epic), new("3", EffectTone.Rare)]),
        ("row", "row", [Ice]),
        ("breath", "breath", AllAttackers),
        ("sweep", "sweep", [Foe with { Form = Sweep(degrees: 120) }]),
        ("sweep/wide", "sweep", [Foe with { Form = Sweep(degrees: 155) }]),
        ("ring", "ring", AllAttackers),
        ("reach", "reach", [Poison, Steel]),
        ("pool", "pool", [.. Elements, Steel]),
        ("pool/foe", "pool-foe", [Foe with { Name = "" }]),
        ("ground", "ground", AllAttackers),
        ("blast/fire", "blast-fire", [Fire with { Name = "" }]),
        ("blast/ice", "blast-ice", [Ice with { Name = "" }]),
        ("blast/lightning", "blast-lightning", [Lightning with { Name = "" }]),
        ("blast/poison", "blast-poison", [Poison with { Name = "" }]),
        ("blast/wind", "blast-wind", [Wind with { Name = "" }]),
        ("blast/foe", "blast-foe", [Foe with { Name = "" }]),
        ("trail", "trail", AllAttackers),
        ("beam/line", "beam-line", AllAttackers),
        ("beam/start", "beam-start", AllAttackers),
        ("beam/end", "beam-end", AllAttackers),
        ("burn", "burn", [Fire with { Name = "" }]),
        ("freeze", "freeze", [Ice with { Name = "" }]),
        ("poison", "poison", [Poison with { Name = "" }]),
        ("snow", "snow", [Ice with { Name = "" }]),
        ("hearts", "hearts", [new("", EffectTone.Divine)]),
        ("heartbreak", "heartbreak", [new("", EffectTone.Divine)]),
        ("air", "falling", [new("petals", EffectTone.Petals), new("leaves", EffectTone.Leaves)]),
        ("air", "floating", [new("spores", EffectTone.Ice), new("fireflies", EffectTone.Fine)]),
        ("level-up", "rise", [new("", EffectTone.Gold)]),
        ("revive", "rise", [new("", EffectTone.Wind)]),

        // In Cake Tower.
        ("cake/land", "cake-land", [new("", EffectTone.Dust)]),
        ("cake/perfect", "cake-perfect", [new("", EffectTone.Gold)]),
        ("cake/cheer", "confetti", [new("", EffectTone.Gold)]),

        // New Year's Eve.
        ("firework", "firework-round", [Red]),
        ("firework", "firework-willow", [Yellow]),
        ("firework", "firework-palm", [Green]),
        ("firework", "firework-ring", [Blue]),
        ("firework", "firework-crackle", [Violet]),
        ("firework/grand", "firework-grand", Colours),
        ("firework/trail", "firework-trail", Colours),
        ("firework/pop", "firework-pop", Colours),
        ("firework/touch", "firework-touch", Colours),

        // At the fair.
        ("crumbs", "crumbs", FairGoods),
        ("shatter", "shatter", FairGoods),
        ("clash", "clash", [new("", EffectTone.Steel)]),
        ("confetti", "confetti-shot", [new("", EffectTone.Gold)]),

        // On the brook in spring.
        ("brook/land", "ripple", [new("", EffectTone.Petal)]),
        ("brook/heart", "bloom", [new("", EffectTone.Petal)]),
        ("brook/star", "stardust", [new("", EffectTone.Gold)]),
        ("brook/splash", "splash", [new("", EffectTone.Ice)]),

        // On heroes and goods, by their quality.
        ("aura", "aura",
            [new("2", EffectTone.Rare), new("3", EffectTone.Epic), new("4", EffectTone.Legendary), new("5", EffectTone.Mythic), new("6", EffectTone.Divine)]),
        ("drop", "drop", [new("1", EffectTone.Fine), new("2", EffectTone.Rare), new("3", EffectTone.Epic), new("4", EffectTone.Legendary)]),

        // In windows.
        ("preview", "preview", Elements),
        ("window", "burst",
        [
            new("upgrade", EffectTone.Gold), new("refine", EffectTone.Rare), new("merge", EffectTone.Epic), new("break", EffectTone.Legendary),
            new("reset-temple", EffectTone.Ice),
            new("reset-tower", EffectTone.Epic), new("pass-level", EffectTone.Gold), new("kill", EffectTone.Mythic), new("companion-1", EffectTone.Fine),
            new("companion-2", EffectTone.Rare), new("companion-3", EffectTone.Legendary), new("love", EffectTone.Divine, Mark: "heart"),
        ]),
        ("window", "shine", [new("job-ready", EffectTone.Fine), new("draw-win", EffectTone.Gold)]),
        ("chest", "fountain", [new("1", EffectTone.Rare), new("2", EffectTone.Epic), new("3", EffectTone.Gold)]),
    ];

    public static void Pack(PackOutput output)
    {
        var cells = new Dictionary<string, SceneObject?>();
        // Effects contain models and other effects that are only just being packed, so the reader finds them here.
        var originalFindCell = TemplateReader.FindCell;
        TemplateReader.FindCell = cells.GetValueOrDefault;
        PackAll(output, cells);
        TemplateReader.FindCell = originalFindCell;
    }

    private static void PackAll(PackOutput output, Dictionary<string, SceneObject?> cells)
    {
        foreach (var (name, model) in EffectModels.All)
        {
            var bytes = new ModelWriter(model()).Finish();
            output.AddModel($"model/fx/{name}", bytes);
            cells[$"model/fx/{name}"] = ModelReader.MakeTemplate(name, ModelReader.Read(bytes));
        }
        foreach (var (address, shape, variants) in All)
        {
            var file = Path.Combine(output.Source, "Bases", $"{shape}.xml");
            var text = File.ReadAllText(file);
            foreach (var variant in variants)
            {
                var location = $"fx/{address}{(variant.Name == "" ? "" : "/")}{variant.Name}";
                var filled = variant.Fill(text);
                output.AddTemplate(location, file, Encoding.UTF8.GetBytes(filled));
                (cells[location], var faults) = TemplateReader.Read(file, filled);
                foreach (var fault in faults) output.Fault(location, fault.ToString());
            }
        }
    }
}
