namespace Client;

/// <summary>Counts what a hero achieves in team modes (kills in a row, score, bounties, crystals), and in all modes what he has collected.</summary>
public sealed class TeamKillRecordComponent : EntityComponent
{
    private const int Crystal = ItemIds.Crystal, MaxStreak = 10;

    public TeamKillRecordComponent()
    {
        Subscribe(EntityEvent.ActionAddKiller, OnKill);
        Subscribe(EntityEvent.ActionAddAssists, OnAssist);
        Subscribe(EntityEvent.ActionOnDead, OnDead);
        Subscribe(EntityEvent.ActionOnRevive, OnRevive);
    }

    /// <summary>Collected amounts by the id of the item.</summary>
    public Dictionary<int, float> Stats { get; } = [];

    /// <summary>Points in the brawl.</summary>
    public int Score { get; private set; }

    /// <summary>Number of heroes that this one has defeated.</summary>
    public int Victories { get; private set; }

    /// <summary>Number of heroes defeated since the last death, at most 10.</summary>
    public int KillStreak { get; private set; }

    /// <summary>Bounty for the hero who defeats this one.</summary>
    public int Bounty { get; private set; } = 1;

    /// <summary>Sum of the bounties of all heroes that this one has defeated.</summary>
    public int BountyGained { get; private set; }

    /// <summary>Number of crystals that the hero carries. He drops them when he dies.</summary>
    public int Crystals { get; private set; }

    /// <summary>Damage that the hero has done to others, in levels that count it.</summary>
    public int Damage { get; set; }

    public override void Detach()
    {
        Stats.Clear();
        Score = 0;
        Victories = 0;
        KillStreak = 0;
        Bounty = 1;
        BountyGained = 0;
        Crystals = 0;
        Damage = 0;
        base.Detach();
    }

    /// <summary>Adds something that the hero has collected.</summary>
    public void AddStat(int itemId, float value)
    {
        if (itemId == Crystal) SetCrystals(Crystals + 1);
        else Stats[itemId] = Stats.GetValueOrDefault(itemId) + value;
    }

    private void OnKill()
    {
        var traits = LevelTraits.Now;
        // Despite its name, GetKiller returns the unit that was killed.
        if (!traits.IsTeam || Owner?.GetKiller() is not { } victim) return;
        if (traits.CountsScore) Score += victim.IsPlayerUnit ? BattleMode.PointsForHero : 1;
        if (victim.KillRecord is not { } victimRecord) return;
        Victories++;
        KillStreak = Math.Min(KillStreak + 1, MaxStreak);
        ReportKill(Owner, victim, KillStreak, isStreakOver: false);
        if (traits.HasBounties)
        {
            BountyGained += victimRecord.Bounty;
            SetBounty(Bounty + 1);
        }
        AddExperience(traits.KillExp);
    }

    private static void ReportKill(BattleEntity winner, BattleEntity loser, int count, bool isStreakOver) => BattleUI.ShowKillStreak?.Invoke(
        new ContinuousKillerData(winner.GetDisplayName(), loser.GetDisplayName(), count, isStreakOver, winner == LocalPlayerManager.Instance.LocalPlayer));

    private void OnAssist() => AddExperience(LevelTraits.Now.AssistExp);

    private void OnDead()
    {
        if (!LevelTraits.Now.IsTeam || Owner is not { } owner) return;
        if (owner.GetLastAttacker()?.CreditedUnit is { IsPlayerUnit: true } winner) ReportKill(winner, owner, KillStreak, isStreakOver: true);
        KillStreak = 0;
        if (Crystals == 0) return;
        for (var i = 0; i < Crystals; i++) CombatRules.SpawnDrop(Crystal, amount: 1, owner.Transform.Position);
        SetCrystals(0);
    }

    private void OnRevive()
    {
        if (LevelTraits.Now.HasBounties) SetBounty(bounty: 1);
    }

    private void AddExperience(int exp)
    {
        if (exp > 0) CombatRules.AddExp(Owner!.ServerIdent, exp, skipDead: true);
    }

    private void SetBounty(int bounty)
    {
        Bounty = bounty;
        Owner?.NameBox?.SetBounty(bounty);
    }

    private void SetCrystals(int count)
    {
        Crystals = count;
        Owner?.NameBox?.SetCrystal(count);
    }
}
