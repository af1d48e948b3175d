namespace Data;

/// <summary>
/// What things cost and what rewards give. The server applies these rules to answer a request, the client to follow it,
/// so both copies of the player stay the same. They answer with the key of a text for the player, or with an empty text when all went well.
/// </summary>
public static partial class ResourceRules
{
    public const string NoGold = "res.no_gold", NoGem = "res.no_gem", NoEnergy = "res.no_energy", NoItem = "res.no_item";

    /// <summary>Refusals for unknown kinds of money, prices and rewards.</summary>
    public const string NoMoney = "res.no_money", NoCost = "res.no_cost", NoReward = "res.no_reward";

    public const string UnknownItem = "res.unknown_item", MissingItem = "res.missing_item";

    public static string CheckAfford(PlayerData player, int mainType, int subType, long number) => (ERewardMainType)mainType switch
    {
        _ when number < 0 => NoCost,
        ERewardMainType.Money => CheckMoney(player, subType, number),
        ERewardMainType.Exp => "",
        ERewardMainType.Item => CheckItemCount(player, subType, number),
        _ => NoCost,
    };

    /// <summary>A whole price, so many times. What it names twice must be there twice.</summary>
    public static string CheckAfford(PlayerData player, IReadOnlyCollection<GoodsEntry> price, int times = 1)
    {
        foreach (var part in price)
        {
            var same = price.Where(other => (other.MainType, other.SubType) == (part.MainType, part.SubType));
            var number = same.Sum(other => (long)other.Number * times);
            if (CheckAfford(player, part.MainType, part.SubType, number) is not "" and var missing) return missing;
        }
        return "";
    }

    /// <summary>Pays, or changes nothing.</summary>
    public static string Consume(PlayerData player, int mainType, int subType, long number)
    {
        if (CheckAfford(player, mainType, subType, number) is not "" and var missing) return missing;
        return (ERewardMainType)mainType switch
        {
            ERewardMainType.Money => ConsumeMoney(player, subType, number),
            ERewardMainType.Item => ConsumeItem(player, subType, number),
            _ => "",
        };
    }

    /// <summary>Pays a whole price, so many times, or changes nothing.</summary>
    public static string Consume(PlayerData player, IReadOnlyCollection<GoodsEntry> price, int times = 1)
    {
        if (CheckAfford(player, price, times) is not "" and var missing) return missing;
        foreach (var part in price) Consume(player, part.MainType, part.SubType, (long)part.Number * times);
        return "";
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
                return "";
            default:
                return NoReward;
        }
    }

    /// <summary>Gives what <see cref="Expect"/> says. The reward tells so from then on.</summary>
    public static string ApplyReward(PlayerData player, Reward reward)
    {
        Expect(player, reward);
        return ApplyReward(player, reward.MainType, reward.SubType, reward.Number);
    }

    /// <summary>A hero or pet who is there already will bring the fragments that would have called him.</summary>
    public static Reward Expect(PlayerData player, Reward reward)
    {
        if (reward.MainType == (int)ERewardMainType.Item && HasUnique(player, reward.SubType) && ItemConfigTable.Instance.Get(reward.SubType)!.Merge is { } fragments)
            (reward.SubType, reward.Number) = (fragments.ItemId, fragments.Count * reward.Number);
        return reward;
    }

    /// <summary>All that a table promises, in its order. Answers with what the player has got.</summary>
    public static List<Reward> ApplyRewards(PlayerData player, IEnumerable<GoodsEntry> goods)
    {
        List<Reward> rewards = [.. goods.Select(one => new Reward(one))];
        ApplyRewards(player, rewards);
        return rewards;
    }

    public static void ApplyRewards(PlayerData player, IEnumerable<Reward> rewards)
    {
        foreach (var reward in rewards) ApplyReward(player, reward);
    }

    /// <summary>Adds to a list in which each kind stands once, in the order in which the kinds came.</summary>
    public static void Gather(List<Reward> rewards, int mainType, int subType, int number)
    {
        if (rewards.Find(reward => reward.MainType == mainType && reward.SubType == subType) is { } same) same.Number = Sum(same.Number, number);
        else rewards.Add(new Reward(mainType, subType, number));
    }

    public static string CheckMoney(PlayerData player, int subType, long amount) => (EMoneySubType)subType switch
    {
        EMoneySubType.Gold => player.UserAttributes.Gold >= amount ? "" : NoGold,
        EMoneySubType.Gem => player.UserAttributes.Gem >= amount ? "" : NoGem,
        EMoneySubType.Energe => player.UserAttributes.Energy >= amount ? "" : NoEnergy,
        _ => NoMoney,
    };

    public static string ConsumeMoney(PlayerData player, int subType, long amount)
    {
        if (CheckMoney(player, subType, amount) is not "" and var missing) return missing;
        var own = player.UserAttributes;
        switch ((EMoneySubType)subType)
        {
            case EMoneySubType.Gold:
                own.Gold -= (int)amount;
                break;
            case EMoneySubType.Gem:
                own.Gem -= (int)amount;
                break;
            case EMoneySubType.Energe:
                // Adds what has regenerated so far before the energy drops below its cap, where nothing regenerates.
                RegenerateEnergy(player);
                own.Energy -= (int)amount;
                break;
        }
        player.Changed?.Invoke();
        return "";
    }

    public static string AddMoney(PlayerData player, int subType, int amount)
    {
        var own = player.UserAttributes;
        switch ((EMoneySubType)subType)
        {
            case EMoneySubType.Gold:
                (own.Gold, own.GoldTotal) = (Sum(own.Gold, amount), Sum(own.GoldTotal, amount));
                break;
            case EMoneySubType.Gem:
                (own.Gem, own.GemTotal) = (Sum(own.Gem, amount), Sum(own.GemTotal, amount));
                break;
            case EMoneySubType.Energe:
                RegenerateEnergy(player);
                // Gifts may go beyond the cap.
                own.Energy = Sum(own.Energy, amount);
                break;
        }
        player.Changed?.Invoke();
        return "";
    }

    /// <summary>Brings the energy that came by itself since the last time. True when there was some.</summary>
    public static bool RegenerateEnergy(PlayerData player)
    {
        var own = player.UserAttributes;
        var now = TimeHelper.ServerTime;
        var cap = player.RechargeRecords.GetMaxEnergy();
        if (own.Energy >= cap)
        {
            own.EnergyTime = now;
            return false;
        }
        var elapsed = now - own.EnergyTime;
        var interval = GameConstants.EnergyRecoverInterval;
        if (elapsed <= interval) return false;
        if (interval > 0) own.Energy = (int)Math.Min(own.Energy + elapsed / interval, cap);
        own.EnergyTime = now;
        return true;
    }

    /// <summary>Every level that is reached gives its rewards.</summary>
    public static string AddExp(PlayerData player, int amount)
    {
        var levels = PlayerLevelConfigTable.Instance;
        var own = player.UserAttributes;
        if (levels.Get(own.Level) is not { } level) return "";
        if (own.Exp >= level.Exp && levels.Get(own.Level + 1) is null)
        {
            own.Exp = level.Exp;
            return "";
        }
        var before = own.Level;
        own.Exp = Sum(own.Exp, amount);
        while (own.Exp >= level.Exp && levels.Get(own.Level + 1) is { } next)
        {
            own.Exp -= level.Exp;
            own.Level++;
            foreach (var goods in next.Rewards) ApplyReward(player, new Reward(goods));
            level = next;
        }
        if (own.Level > before) player.LevelRaised?.Invoke(own.Level);
        return "";
    }

    /// <summary>Gives no rewards by itself: those are claimed.</summary>
    public static string AddNobilityExp(NobilityData nobility, int amount)
    {
        var levels = NobilityConfigTable.Instance;
        if (levels.Get(nobility.Level) is not { } level) return "";
        nobility.Exp = Sum(nobility.Exp, amount);
        while (nobility.Exp >= level.NeedExp && levels.Get(nobility.Level + 1) is { } next)
        {
            nobility.Exp -= level.NeedExp;
            nobility.Level++;
            level = next;
        }
        return "";
    }

    private static int Sum(int a, int b) => (int)Math.Clamp((long)a + b, int.MinValue, int.MaxValue);
}
