using Data;

namespace Content;

/// <summary>The skills of heroes, pets and monsters. An id is ten times that of the action set, plus the number of the skill.</summary>
internal static class Skills
{
    /// <summary>Values of <see cref="SkillConfig.SlotGroup"/> for further attacks of elites and bosses, whose behaviour trees use them, too.</summary>
    private const int SecondAttack = 3, ThirdAttack = 4;

    /// <summary>Hero levels that unlock the three levels of a skill.</summary>
    private static readonly int[] HeroLevels = [1, 20, 40];

    /// <summary>Id of a hero's first attack. The ids of two more attacks follow, and then that of the main skill.</summary>
    public static int AttackOf(int hero) => hero * 10;

    public static int MainOf(int hero) => hero * 10 + 3;

    public static void AddTo(TableBook book)
    {
        foreach (var hero in Heroes.All) book.Add(SkillConfigTable.Instance, OfHero(book, hero));

        foreach (var (pet, _) in Pets.All)
            book.Add(SkillConfigTable.Instance, Simple(pet, number: 0, SkillConfig.PetSkill, cooldown: 3000, "skill.pet"));

        foreach (var set in Monsters.ActionSets)
        {
            book.Add(SkillConfigTable.Instance, Simple(set, number: 0, SkillConfig.NormalAttack, Monsters.PauseOf(set)));
            if (Monsters.GradeOf(set) == UnitConfig.Normal) continue;
            book.Add(SkillConfigTable.Instance, Simple(set, number: 1, SecondAttack, cooldown: 4000), Simple(set, number: 2, ThirdAttack, cooldown: 6000));
        }
    }

    /// <summary>Makes three attacks that follow each other, and the main skill.</summary>
    private static IEnumerable<SkillConfig> OfHero(TableBook book, int hero)
    {
        var attack = AttackOf(hero);
        var main = MainOf(hero);
        var style = Heroes.StyleOf(hero);

        // Floe is the only thrower who can walk while attacking, which the text says.
        var text = hero == HeroIds.Floe ? "skill.attack.3.run" : $"skill.attack.{(int)style}";
        for (var level = 1; level <= HeroLevels.Length; level++)
        {
            yield return new SkillConfig
            {
                Id = attack,
                Level = level,
                OwnerId = hero,
                UnlockLevel = HeroLevels[level - 1],
                Name = $"skill.{attack}",
                Desc = level == 1 ? text : book.Texts.Make("skill.attack.more", "attack.more", 5),
                Icon = $"icon/skill/{attack}",
                SlotGroup = SkillConfig.NormalAttack,
                Cooldown = 400,
                NextSkillId = attack + 1,

                // Gunners go on to their second attack only while they have the card that sets enemies on fire.
                ChainCondition = style == FightingStyle.Gunner ? [CardIds.Sparks, 1] : [],
                MagicId = level > 1 ? CardIds.StrongerShots : 0,
                ActionName = "Attack1",
                ShowInDetail = level > 1 ? 1 : 0,
            };
            yield return new SkillConfig
            {
                Id = main,
                Level = level,
                OwnerId = hero,
                UnlockLevel = HeroLevels[level - 1],
                Name = $"skill.{main}",
                Desc = level == 1 ? $"skill.{main}.d" : book.Texts.Make("skill.main.more", "main.more", 10),
                Icon = $"icon/skill/{main}",
                SlotGroup = SkillConfig.MainSkill,

                // Short, since a hero who is called for help casts the skill at once. The call itself has a long cooldown.
                Cooldown = 100,
                MagicId = level > 1 ? CardIds.StrongerSkills : 0,
                ActionName = "Skill1",
                ShowInDetail = level > 1 ? 1 : 0,
            };
        }
        yield return Step(number: 1, cooldown: 400, attack + 2);
        yield return Step(number: 2, cooldown: 800, next: 0);

        // Windows show the last step of a chain, so all steps have the same text.
        SkillConfig Step(int number, int cooldown, int next) => new()
        {
            Id = attack + number,
            Level = 1,
            OwnerId = hero,
            UnlockLevel = 1,
            Name = $"skill.{attack}",
            Desc = text,
            Icon = $"icon/skill/{attack}",
            SlotGroup = SkillConfig.NormalAttack,
            Cooldown = cooldown,
            NextSkillId = next,
            ActionName = $"Attack{number + 1}",
        };
    }

    private static SkillConfig Simple(int owner, int number, int group, int cooldown, string text = "") => new()
    {
        Id = owner * 10 + number,
        Level = 1,
        OwnerId = owner,
        UnlockLevel = 1,
        Name = text,
        Desc = text.Length > 0 ? $"{text}.d" : "",
        SlotGroup = group,
        Cooldown = cooldown,
        ActionName = $"Attack{number + 1}",
    };
}
