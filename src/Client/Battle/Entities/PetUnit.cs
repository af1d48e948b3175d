namespace Client;

/// <summary>A pet that follows its owner and fights beside him.</summary>
public sealed class PetUnit : CreatureUnit
{
    public override void Recycle() => ZObjectPool<PetUnit>.Shared.Recycle(this);
}
