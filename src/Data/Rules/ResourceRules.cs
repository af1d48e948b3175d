namespace Data;

/// <summary>
/// Rules for paying prices and giving rewards. The server applies them when it answers a request, and the client when it gets the answer,
/// so that both copies of the player stay the same. The returned strings are refusals, or <see cref="Refusal.None"/> on success.
/// </summary>
public static partial class ResourceRules
{
    public const string NoGold = "res.no_gold", NoGem = "res.no_gem", NoEnergy = "res.no_energy", NoItem = "res.no_item";

    /// <summary>Refusals for unknown kinds of money, prices and rewards.</summary>
    public const string NoMoney = "res.no_money", NoCost = "res.no_cost", NoReward = "res.no_reward";

    public const string UnknownItem = "res.unknown_item", MissingItem = "res.missing_item";

    /// <summary>The sub-type of all rewards with experience: there is only one kind of it, which raises the player's level.</summary>
    public const int PlayerExp = 1;

    public static string CheckAfford(PlayerData player, int mainType, int subType, long number) => (ERewardMainType)mainType switch
    {
        _ when number < 0 => NoCost,
        ERewardMainType.Money => CheckMoney(player, subType, number),
        ERewardMainType.Exp => Refusal.None, // no price asks for experience
        ERewardMainType.Item => CheckItemCount(player, subType, number),
        _ => NoCost,
    };

    /// <summary>Checks whether the player can pay a whole price <paramref name="times"/> times. Parts of the same kind are added up.</summary>
    public static string CheckAfford(PlayerData player, IReadOnlyCollection<GoodsEntry> price, int times = 1)
    {
        foreach (var part in price)
        {
            var same = price.Where(other => (other.MainType, other.SubType) == (part.MainType, part.SubType));
            var number = same.Sum(other => (long)other.Number * times);
            if (CheckAfford(player, part.MainType, part.SubType, number) is not Refusal.None and var missing) return missing;
        }
        return Refusal.None;
    }

    /// <summary>Takes something from the player, or changes nothing when he does not have enough.</summary>
    public static string Consume(PlayerData player, int mainType, int subType, long number)
    {
        if (CheckAfford(player, mainType, subType, number) is not Refusal.None and var missing) return missing;
        return (ERewardMainType)mainType switch
        {
            ERewardMainType.Money => ConsumeMoney(player, subType, number),
            ERewardMainType.Item => ConsumeItem(player, subType, number),
            _ => Refusal.None,
        };
    }

    /// <summary>Takes a whole price <paramref name="times"/> times, or changes nothing when the player cannot pay it.</summary>
    public static string Consume(PlayerData player, IReadOnlyCollection<GoodsEntry> price, int times = 1)
    {
        if (CheckAfford(player, price, times) is not Refusal.None and var missing) return missing;
        foreach (var part in price) Consume(player, part.MainType, part.SubType, (long)part.Number * times);
        return Refusal.None;
    }

    public static string ApplyReward(PlayerData player, int mainType, int subType, int number)
    {
        switch ((ERewardMainType)mainType)
        {
            case ERewardMainType.Money:
                return AddMoney(player, subType, number);
            case ERewardMainType.Exp:
                return AddExp(player, number);
            case ERewardMainType.Item:
                return AddItem(player, subType, number);
            case ERewardMainType.Reward when RollRewardPack(player.UserAttributes.RollSeed, subType, number) is { } pack:
                foreach (var reward in pack) ApplyReward(player, reward);
                return Refusal.None;
            default:
                return NoReward;
        }
    }

    /// <summary>Gives a reward, after <see cref="ConvertOwned"/> has changed it to what the player really gets.</summary>
    public static string ApplyReward(PlayerData player, Reward reward)
    {
        ConvertOwned(player, reward);
        return ApplyReward(player, reward.MainType, reward.SubType, reward.Number);
    }

    /// <summary>Changes a reward to what the player will really get: fragments in place of a hero or pet that he has already.</summary>
    public static Reward ConvertOwned(PlayerData player, Reward reward)
    {
        if (reward.MainType == (int)ERewardMainType.Item && HasUnique(player, reward.SubType)
            && ItemConfigTable.Instance.Get(reward.SubType)!.Merge is { } fragments)
        {
            reward.SubType = fragments.ItemId;
            reward.Number = fragments.Count * reward.Number;
        }
        return reward;
    }

    /// <summary>Gives all goods of a list in its order, and returns what the player has really got.</summary>
    public static List<Reward> ApplyRewards(PlayerData player, IEnumerable<GoodsEntry> goods)
    {
        List<Reward> rewards = [.. goods.Select(part => new Reward(part))];
        ApplyRewards(player, rewards);
        return rewards;
    }

    /// <summary>Gives all rewards of a list in its order. Afterwards the list contains what the player has really got.</summary>
    public static string ApplyRewards(PlayerData player, IEnumerable<Reward> rewards)
    {
        foreach (var reward in rewards) ApplyReward(player, reward);
        return Refusal.None;
    }

    /// <summary>Adds a reward to a list. Rewards of the same kind share one entry.</summary>
    public static void MergeInto(List<Reward> rewards, int mainType, int subType, int number)
    {
        if (rewards.Find(reward => reward.MainType == mainType && reward.SubType == subType) is { } same) same.Number = Sum(same.Number, number);
        else rewards.Add(new Reward(mainType, subType, number));
    }

    public static string CheckMoney(PlayerData player, int subType, long amount) => (EMoneySubType)subType switch
    {
        EMoneySubType.Gold => player.UserAttributes.Gold >= amount ? Refusal.None : NoGold,
        EMoneySubType.Gem => player.UserAttributes.Gem >= amount ? Refusal.None : NoGem,
        EMoneySubType.Energe => player.UserAttributes.Energy >= amount ? Refusal.None : NoEnergy,
        _ => NoMoney,
    };

    public static string ConsumeMoney(PlayerData player, int subType, long amount)
    {
        if (CheckMoney(player, subType, amount) is not Refusal.None and var missing) return missing;
        var user = player.UserAttributes;
        switch ((EMoneySubType)subType)
        {
            case EMoneySubType.Gold:
                user.Gold -= (int)amount;
                break;
            case EMoneySubType.Gem:
                user.Gem -= (int)amount;
                break;
            case EMoneySubType.Energe:
                // Adds the energy that is due, or restarts the clock if the player has the full amount: that time must not count later.
                RegenerateEnergy(player);
                user.Energy -= (int)amount;
                break;
        }
        player.Changed?.Invoke();
        return Refusal.None;
    }

    public static string AddMoney(PlayerData player, int subType, int amount)
    {
        var user = player.UserAttributes;
        switch ((EMoneySubType)subType)
        {
            case EMoneySubType.Gold:
                (user.Gold, user.GoldTotal) = (Sum(user.Gold, amount), Sum(user.GoldTotal, amount));
                break;
            case EMoneySubType.Gem:
                (user.Gem, user.GemTotal) = (Sum(user.Gem, amount), Sum(user.GemTotal, amount));
                break;
            case EMoneySubType.Energe:
                RegenerateEnergy(player);
                // Rewards may exceed the cap.
                user.Energy = Sum(user.Energy, amount);
                break;
        }
        player.Changed?.Invoke();
        return Refusal.None;
    }

    /// <summary>Adds the energy that has regenerated since the last call. True when there was time for some.</summary>
    public static bool RegenerateEnergy(PlayerData player)
    {
        var user = player.UserAttributes;
        var now = TimeHelper.ServerTime;
        var cap = player.RechargeRecords.GetMaxEnergy();
        if (user.Energy >= cap)
        {
            user.EnergyTime = now;
            return false;
        }
        var elapsed = now - user.EnergyTime;
        var interval = GameConstants.EnergyRecoverInterval;
        if (elapsed <= interval) return false;
        if (interval > 0) user.Energy = (int)Math.Min(user.Energy + elapsed / interval, cap);
        // By design, an interval that has only begun is lost.
        user.EnergyTime = now;
        return true;
    }

    /// <summary>Adds experience to the player. Each level that he reaches gives its rewards.</summary>
    public static string AddExp(PlayerData player, int amount)
    {
        var levels = PlayerLevelConfigTable.Instance;
        var user = player.UserAttributes;
        if (levels.Get(user.Level) is not { } level) return Refusal.None;
        if (user.Exp >= level.Exp && levels.Get(user.Level + 1) is null)
        {
            user.Exp = level.Exp;
            return Refusal.None;
        }
        var before = user.Level;
        user.Exp = Sum(user.Exp, amount);
        while (user.Exp >= level.Exp && levels.Get(user.Level + 1) is { } next)
        {
            user.Exp -= level.Exp;
            user.Level++;
            foreach (var goods in next.Rewards) ApplyReward(player, new Reward(goods));
            level = next;
        }
        if (user.Level > before) player.LevelRaised?.Invoke(user.Level, user.Level - before);
        return Refusal.None;
    }

    /// <summary>Raises the rank of the nobility. Its rewards are claimed separately.</summary>
    public static string AddNobilityExp(NobilityData nobility, int amount)
    {
        var levels = NobilityConfigTable.Instance;
        if (levels.Get(nobility.Level) is not { } level) return Refusal.None;
        nobility.Exp = Sum(nobility.Exp, amount);
        while (nobility.Exp >= level.NeedExp && levels.Get(nobility.Level + 1) is { } next)
        {
            nobility.Exp -= level.NeedExp;
            nobility.Level++;
            level = next;
        }
        return Refusal.None;
    }

    private static int Sum(int a, int b) => (int)Math.Clamp((long)a + b, int.MinValue, int.MaxValue);
}
