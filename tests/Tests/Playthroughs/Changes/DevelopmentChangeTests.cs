/*
 * Tries the changes to heroes, pets, talents and the temple under the troubles of the base class.
 * Nearly every case hands Open the ids of what the change needs, and a callback that binds the
 * window to its hero where one is required. Press then clicks the button that sends the request.
 */
using Client;
using Data;
using Xunit;
using static Data.EOpCode;
using static Tests.RichPlayer;

namespace Tests;

/// <summary>Heroes, pets, talents and the temple.</summary>
public sealed class DevelopmentChangeTests : ChangeTests
{
    /// <summary>
    /// Hero is handed over as owned, NewHero only as fragments, so that there is still something to
    /// unlock.
    /// </summary>
    private const int Hero = HeroIds.Frost, NewHero = HeroIds.Floe, Pet = PetIds.Sleet;

    /// <summary>
    /// Unlocking and upgrading use one command each for heroes and pets; the variants "hero" and
    /// "pet" keep the names apart.
    /// </summary>
    private static readonly ChangeCase[] Cases =
    [
        new(RequestChangeHeroCmd, static _ => Open<HeroSelectWnd>([Hero], static window => window.Bind(Hero)), static game => game.Click("ButtonSelect")),
        new(RequestUnlockItemCmd, static _ => Open<HeroSelectWnd>([ItemIds.Fragment(NewHero)], static window => window.Bind(NewHero)),
            static game => game.Click("ButtonBuy"), "hero"),
        new(RequestUnlockItemCmd, static _ => Open<PetWnd>([ItemIds.Fragment(Pet)]), static game => game.Click("ButtonUnlock"), "pet"),
        new(RequestUpgradeItemCmd, static _ => Open<HeroUpgradeWnd>([Hero, ItemIds.HeroStone], static window => window.Bind(Find(Hero))),
            static game => game.Click("ButtonUpgrade"), "hero"),
        new(RequestUpgradeItemCmd, static _ => Open<PetWnd>([Pet, ItemIds.Fragment(Pet), ItemIds.PetFood]), static game => game.Click("ButtonUpgrade"), "pet"),
        new(RequestRefineItemCmd, static _ => Open<HeroRefineWnd>([Hero, ItemIds.Fragment(Hero), ItemIds.StarStone], static window => window.Bind(Find(Hero))),
            static game => game.Click("ButtonUpgrade")),
        new(RequestActivateSkinCmd, static _ => Open<HeroSkinWnd>([HeroIds.SkinOf(Hero)], static window => window.Bind(Hero)),
            static game => game.Click("ButtonActivate")),
        new(RequestItemEquipedPetCmd, static _ => Open<PetWnd>([Pet]), static game => game.Click("ButtonEquiped")),
        new(RequestUnlockTalentCmd, static _ => Open<TalentTreeLifeWnd>([ItemIds.LeafOfLife]), static game => game.Click("ButtonUnlock")),
        new(RequestSpawnShopNPC, static _ => Open<TampleStatueWnd>([ItemIds.TempleShard]), static game => game.Click("ButtonUnlock")),
        new(RequestSellShopNPC, static _ =>
        {
            // A skill has to be present in the hall before the window is bound to it, otherwise
            // there would be nothing to sell.
            GameRun.ChangeBoth(static player => player.DevelopmentData.TampleData.AddNode(NodeIds.SkillOf(NodeIds.FireHall, 1)));
            Open<TampleSkillWnd>([], static window => window.Bind(NodeIds.FireHall));
        }, static game =>
        {
            // Selling takes two clicks. Both are in Press, so the trouble is armed before the
            // first.
            game.Click("ButtonReset");
            game.Click("ButtonConfirm");
        }),
    ];

    public static TheoryData<string> Names => NamesOf(Cases);

    [Theory]
    [MemberData(nameof(Names))]
    public void A_change_counts_once_and_is_shown(string change) => Check(Cases, change);
}
