using Core;

namespace Data;

// The cards that a hero has from the start of every battle, and the draw of further ones.
public static partial class HeroAttributeCalc
{
    /// <summary>The cards that a hero starts with, each as often as it is given. In the idle battle some work only for heroes of their element.</summary>
    public static List<(int CardId, bool NeedsElement)> GetPassiveCards(PlayerData player, int heroId, int level, int star)
    {
        var cards = new List<(int CardId, bool NeedsElement)>();
        void Give(int cardId, bool needsElement = true)
        {
            if (cardId > 0) cards.Add((cardId, needsElement));
        }

        foreach (var skill in SkillConfigTable.Instance.GetAll())
        {
            if (skill.OwnerId == heroId && skill.UnlockLevel <= level) Give(skill.MagicId);
        }
        for (var i = 1; i <= star; i++) Give(RefineAttribConfigTable.Instance.Get(heroId, i)?.MagicId ?? 0, needsElement: false);
        foreach (var item in player.DevelopmentData.PackageData.GetEquippedEquipment())
        {
            foreach (var affix in GetActiveAffixes(item)) Give(affix.MagicId);
        }
        foreach (var talent in player.DevelopmentData.TalentData.Items.Values.Where(talent => talent.Config is not null))
        {
            for (var i = 0; i <= talent.Level; i++) TalentTreeLifeConfigTable.Instance.Get(talent.ConfigId, i)?.MagicIds.ForEach(card => Give(card));
        }
        foreach (var node in player.DevelopmentData.TampleData.Items.Values.Where(node => node.Config is not null))
        {
            for (var i = 0; i <= node.Level; i++) TampleConfigTable.Instance.Get(node.ConfigId, i)?.MagicIds.ForEach(card => Give(card));
        }
        return cards;
    }

    /// <summary>Turns picks into cards. Each further pick of the same card adds a level, up to its highest.</summary>
    public static List<MagicConfig> CombinePicks(IEnumerable<int> picks)
    {
        var cards = new List<MagicConfig>();
        foreach (var id in picks)
        {
            var held = cards.FindIndex(card => card.Id == id);
            var next = MagicConfigTable.Instance.Get(id, held < 0 ? 1 : cards[held].Level + 1);
            if (next is null) continue;
            if (held < 0) cards.Add(next);
            else cards[held] = next;
        }
        return cards;
    }

    /// <summary>Draws up to <paramref name="count"/> cards to choose from: new ones, or the next levels of owned ones.</summary>
    public static List<MagicConfig> PickChallengeMagics(IReadOnlyList<MagicConfig> owned, int count)
    {
        var candidates = new List<MagicConfig>();
        foreach (var card in MagicConfigTable.Instance.GetAll())
        {
            if (!card.IsOffered || candidates.Exists(other => other.Id == card.Id)) continue;
            if (!owned.Any(other => other.Id == card.Id && other.Level >= card.Level)) candidates.Add(card);
        }
        return DrawCards(candidates, count);
    }

    /// <summary>Draws up to <paramref name="count"/> different candidates by their weight, and removes them from the list.</summary>
    public static List<MagicConfig> DrawCards(List<MagicConfig> candidates, int count)
    {
        var drawn = new List<MagicConfig>();
        while (drawn.Count < count && RandomUtil.Pick(candidates, static card => card.Weight) is { } card)
        {
            drawn.Add(card);
            candidates.Remove(card);
        }
        return drawn;
    }

    private static void AddCards(AttributeSet sum, List<(int CardId, bool)> passive)
    {
        var cards = new BattleCardSet();
        var buffs = new Dictionary<int, BuffConfig>();
        int[] ratios = new int[(int)EPA.MAX], values = new int[(int)EPA.MAX];
        foreach (var (cardId, _) in passive)
        {
            foreach (var buff in cards.Upgrade(cardId).Config?.BuffIds ?? []) Give(buff);
        }
        for (var attribute = AttributeBlock.First; attribute <= AttributeBlock.Last; attribute++)
        {
            // By design, cards change the tenacity only in battles.
            if (attribute == EPA.Tenacity) continue;
            sum[attribute] += values[(int)attribute] + AttributeMath.Share(attribute, sum[attribute], ratios[(int)attribute]);
        }

        void Give(int buffId)
        {
            if (BuffConfigTable.Instance.GetFirst(buffId) is not { StackMode: BuffConfig.Restart or BuffConfig.AddSecond } buff) return;
            // As in a battle, a buff that is given again rises to its next level, if there is one.
            if (buff.StackMode == BuffConfig.Restart && buffs.TryGetValue(buffId, out var held))
            {
                buff = BuffConfigTable.Instance.Get(buffId, held.Level + 1) ?? held;
                Change(held, sign: -1);
            }
            buffs[buffId] = buff;
            Change(buff, sign: 1);
        }

        void Change(BuffConfig buff, int sign)
        {
            for (var i = 0; i < buff.Attributes.Length; i++)
            {
                if (buff.Attributes[i] >= EPA.MAX) continue;
                var (ratio, value) = buff.ChangeAt(i);
                ratios[(int)buff.Attributes[i]] += sign * ratio;
                values[(int)buff.Attributes[i]] += sign * value;
            }
        }
    }
}
