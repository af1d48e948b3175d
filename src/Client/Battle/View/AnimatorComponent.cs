namespace Client;

/// <summary>Shows the unit's actions on its model.</summary>
public sealed class AnimatorComponent : EntityComponent, FrameTickable
{
    /// <summary>Shows one state of the model over another, fading in.</summary>
    public void CrossFade(int state, float seconds, int layer) { }

    public void Tick(float delta) { }
}
