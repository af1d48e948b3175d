namespace Data;

/// <summary>Adds up whole blocks of attributes, applies bonuses to them, and computes a hero's combat power.</summary>
public static class AttributeMath
{
    /// <summary>Number of elements. Their damages, proficiencies and resistances each follow one another in <see cref="EPA"/>.</summary>
    public const int ElementCount = 5;

    public static T Add<T>(T target, AttributeBlock source) where T : AttributeBlock
    {
        var sum = target.Values;
        var added = source.Values;
        for (var i = 0; i < sum.Length; i++) sum[i] += added[i];
        if (target is AttributeSet set && source is AttributeSet row) set.ExpToNextLevel += row.ExpToNextLevel;
        return target;
    }

    /// <summary>Amounts such as health and damage grow by the bonus in per mille. To rates and coefficients the bonus is added.</summary>
    public static T ApplyBonus<T>(T target, AttributeBlock bonus) where T : AttributeBlock
    {
        for (var attribute = AttributeBlock.First; attribute <= AttributeBlock.Last; attribute++)
        {
            if (IsAmount(attribute)) target[attribute] += Share(attribute, target[attribute], bonus[attribute]);
            else target[attribute] += bonus[attribute];
        }
        return target;
    }

    /// <summary>Raises all values above 0 by a ratio in per mille. It changes the block itself, so never pass the shared row of a table.</summary>
    public static T ScalePositive<T>(T row, int ratio) where T : AttributeBlock
    {
        for (var attribute = AttributeBlock.First; attribute <= AttributeBlock.Last; attribute++)
        {
            if (row[attribute] > 0) row[attribute] += Share(attribute, row[attribute], ratio);
        }
        return row;
    }

    public static UnitAttributeBlock CopyToUnitBlock(UnitAttributeBlock block, AttributeSet source)
    {
        block.ExpToNextLevel = source.ExpToNextLevel;
        source.Values.CopyTo(block.Values);
        return block;
    }

    public static UnitAttributeBlock CopyToUnitBlock(UnitAttributeBlock block, UnitLevelConfig source)
    {
        block.RewardValue = source.RewardValue;
        source.Values.CopyTo(block.Values);
        return block;
    }

    /// <summary>A ratio in per mille of a value. Only the attributes up to defence grow large enough to need 64 bits.</summary>
    public static int Share(EPA attribute, int value, int ratio) =>
        attribute <= EPA.Defense ? (int)((long)value * ratio / 1000) : value * ratio / 1000;

    /// <summary>Returns a single number for the strength of a hero. The factors and exponents weigh the attributes against each other.</summary>
    public static int ComputeCombatPower(AttributeSet hero)
    {
        double elements = 0;
        for (var i = 0; i < ElementCount; i++) elements += Pow((FromPerMille(hero[EPA.FireProficient + i]) + 1) * hero[EPA.FireDamage + i], 1.2f);

        var critical = FromPerMille(hero.CriticalProbability);
        var luck = Pow(FromPerMille(hero.CriticalDamage) + 1.5f, 0.5f) * critical + MathF.Max(0, 1 - critical);
        var tempo = Pow(FromPerMille(hero.ReductionBreakCoefficient) + 1, 0.6f) * Pow(FromPerMille(hero.AttackSpeed), 0.3f)
            * Pow(FromPerMille(hero.Hit) + 1, 0.1f);
        var offence = tempo * (luck * (elements / ElementCount + hero.Damage)) * 0.15f;

        var survival = Pow(1 + FromPerMille(hero.Dodge), 0.5f) * Pow(1 + FromPerMille(hero.CriticalResistanceProbability), 0.3f)
            * Pow(1 + FromPerMille(hero.Tenacity), 0.5f) * Pow(1 + FromPerMille(hero.AbsorbCoefficient), 0.5f)
            * Pow(1 + FromPerMille(hero.ReductionCoefficient), 1.5f);
        var bulk = hero.Health * 0.2f + hero.Defense * 0.5f + hero.ElementShield * 2f;
        var resistances = 0f;
        for (var i = 0; i < ElementCount; i++) resistances += FromPerMille(hero[EPA.FireResistance + i]);
        var resistance = Pow(resistances, 0.5f);
        var defence = survival * bulk * (resistance / ElementCount + 1);

        var utility = FromPerMille(hero.RevertHealthCoefficient) * 10 + FromPerMille(hero.RevertExpCoefficient) * 10
            + FromPerMille(hero.CoolDownCoefficient) * 50 + FromPerMille(hero.KnockBackCoefficient) * 100 + FromPerMille(hero.MoveSpeed) * 50
            + hero.PickupRange * 0.01f * 10;
        return (int)(offence + defence + utility);
    }

    private static bool IsAmount(EPA attribute) =>
        attribute is <= EPA.ElementShield or (>= EPA.MoveSpeed and <= EPA.WindDamage);

    private static float FromPerMille(int perMille) => perMille * 0.001f;

    /// <summary>Values below 0, which strong negative buffs can cause, count as 0: a fractional power of them is not a number.</summary>
    private static double Pow(float value, float exponent) => Math.Pow(MathF.Max(value, 0), exponent);
}
