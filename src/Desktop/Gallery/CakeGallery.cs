using Client;
using Data;
using Engine;

namespace Desktop;

/// <summary>Screenshots of the cake tower game, from the garden up to the stars.</summary>
public static class CakeGallery
{
    private const int Stage = StageIds.CakeTower;

    /// <summary>Time scale while the tower grows to the height that the picture needs.</summary>
    private const float FastForward = 4;

    /// <summary>Distances from the middle at which the layers are dropped in turn: as by a child, always exactly, and so badly that the tower breaks.</summary>
    private static readonly float[] Playful = [0, 0.1f, -0.5f, 0, 0.7f, -0.2f, 0, -0.9f, 0, 0.4f, 0, 0.6f, -0.7f, 0], Perfect = [0],
        Careless = [-0.9f, 1.2f, 1.8f];

    public static IEnumerable<Screenshot> Pages =>
    [
        new("cake-garden", () => Build(layers: 3, Playful)),
        new("cake-cheer", () => Build(layers: 8, Perfect)),
        new("cake-clouds", () => Build(layers: 14, Playful)),
        new("cake-stars", () => Build(layers: 31, Playful)),
        new("film-cake", () => Build(layers: 4, Playful)) { Pictures = 30 },
        new("film-cake-lost", () => Build(layers: 12, Playful, Careless)) { Pictures = 100 },
    ];

    private static IEnumerator<WaitFor?> Build(int layers, float[] offsets, float[]? later = null)
    {
        yield return ContentStore.LoadScene("scene/mini_tower");
        WindowGallery.Prepare();
        CameraManager.Instance.Init();
        LevelContext.Open(Stage, Stage);
        LevelKinds.Create(ELevelType.MiniGameStackTumble);
        yield return null;
        var level = (GameMiniStackTumbleLevel)GameLevel.Instance!;
        level.StartGame();
        var hand = SceneObject.CreateWith<Hand>("Hand");
        hand.Game = level.Game<CakeTower>();
        hand.Offsets = offsets;
        Clock.TimeScale = FastForward;
        while (hand.Game.Layers < layers) yield return null;
        level.SetSpeedUp(false); // ends the fast forward
        hand.Offsets = later ?? offsets;
        for (var frames = 0; frames < 8; frames++) yield return null;
    }

    /// <summary>Drops the layers, and goes on with it while the pictures are taken.</summary>
    private sealed class Hand : Component
    {
        /// <summary>Distance by which a layer may miss its offset.</summary>
        private const float Accuracy = 0.2f;

        public CakeTower Game = null!;
        public float[] Offsets = [];

        protected override void WhenFrame(float delta)
        {
            var isAimed = Game.Aim is { } aim && (Game.Layers == 0 || MathF.Abs(aim - Offsets[Game.Layers % Offsets.Length]) < Accuracy);
            Device.ReportKey(Key.Space, isAimed);
        }
    }
}
