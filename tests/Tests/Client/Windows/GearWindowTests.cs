using Client;
using Data;
using Engine;
using Xunit;

namespace Tests;

/// <summary>Equipment grows in its windows, and the game's own server agrees.</summary>
public sealed class GearWindowTests : IDisposable
{
    private const int Stone = 2120;

    private readonly ServedHub hub = new();
    private readonly GameScreen game;

    public GearWindowTests() => game = hub.Screen;

    private static PlayerData Player => GameScreen.Player;

    private PlayerData Kept => hub.Server.Accounts.Get(Player.UserId)!.Player;

    public void Dispose() => hub.Dispose();

    [Fact]
    public void A_piece_is_strengthened_as_far_as_the_money_goes()
    {
        var piece = Give(EItemEquipSub.MainWeapon, EItemQuality.WHITE);
        GiveAll(Stone, 3);
        SetGold(50);
        var window = game.Open<EquipUpgradeWnd>(one => one.Bind(piece));
        game.Click<EquipUpgradeWnd>("ButtonUpgrade");
        Assert.Equal((2, 0), (piece.EquipExt.Level, Player.UserAttributes.Gold));
        game.Click<EquipUpgradeWnd>("ButtonUpgrade");
        Assert.Equal((2, true), (piece.EquipExt.Level, Window<ItemAccessWnd>.Exist));

        SetGold(300);
        game.Click<EquipUpgradeWnd>("ButtonAuto");
        Assert.Equal((4, "Level 4 / 60"), (piece.EquipExt.Level, window.Sheet.TextLevel.Text));
        Agree();

        // Nothing is asked at the top.
        piece.EquipExt.Level = 60;
        game.Click<EquipUpgradeWnd>("ButtonUpgrade");
        Assert.Equal("This is its highest level", Window<MessageTipWnd>.Instance!.TextTip.Text);
    }

    [Fact]
    public void Another_piece_makes_way_and_a_locked_one_says_so()
    {
        var (old, piece) = (Give(EItemEquipSub.Hat, EItemQuality.WHITE), Give(EItemEquipSub.Hat, EItemQuality.BLUE));
        var window = game.Open<EquipUpgradeWnd>(one => one.Bind(old));
        game.Click<EquipUpgradeWnd>("ButtonLocked");
        Assert.Equal((true, true, false), (old.EquipExt.Locked, window.ButtonUnlock.Object.Active, window.ButtonLocked.Object.Active));
        game.Click<EquipUpgradeWnd>("ButtonEquiped");
        Assert.Equal((true, false), (old.EquipExt.IsEquipped, Window<EquipUpgradeWnd>.Exist));

        var closed = 0;
        game.Open<EquipUpgradeWnd>(one => one.Bind(piece));
        Window<EquipUpgradeWnd>.OnClose = () => closed++;
        game.Click<EquipUpgradeWnd>("ButtonEquiped");
        Assert.Equal((false, true, 1), (old.EquipExt.IsEquipped, piece.EquipExt.IsEquipped, closed));
        Agree();
    }

    /// <summary>An affix works, and adds to the values, from its own level on.</summary>
    [Theory]
    [InlineData(9, "540", "Attributes from its level +4% (from level 10)")]
    [InlineData(10, "<color=#B6F06A>(+4%)</color>  624", "Attributes from its level +4%")]
    public void Affixes_open_with_the_level(int level, string health, string affix)
    {
        var piece = Give(EItemEquipSub.Hat, EItemQuality.GREEN);
        (piece.EquipExt.Level, piece.EquipExt.Affixes, piece.EquipExt.RefinementId) = (level, [102, 9999, 101], 0);
        var sheet = game.Open<EquipUpgradeWnd>(one => one.Bind(piece)).Sheet;
        Assert.Equal(
            (health, affix, 2, false),
            (Lines(sheet.UIQualityItemBasicAttrib)[0].TextAttribValue.Text, Lines(sheet.UIQualityItemAffixAttrib)[0].TextAttribValue.Text,
                Lines(sheet.UIQualityItemAffixAttrib).Length, sheet.GridAdditionalAttrib.Object.Active));
        Assert.Equal([false, true, true, true], sheet.SocketItems.Select(socket => socket.ImageLock.Object.Active));
    }

    private static UIQualityItem[] Lines(UIQualityItem template) =>
        [.. template.Transform.Parent!.Children.Skip(1).Where(row => row.Object.Active).Select(row => row.Get<UIQualityItem>()!)];

    /// <summary>The same piece for the player and his record.</summary>
    private PackageItemData Give(EItemEquipSub slot, EItemQuality quality)
    {
        var id = ItemConfigTable.Instance.GetAll().First(row => (row.MainType, row.SubType, row.Quality) == ((int)EItemMain.EQUIP, (int)slot, (int)quality)).Id;
        GiveAll(id, 1);
        return Player.DevelopmentData.PackageData.Items.Values.Last();
    }

    private void GiveAll(int item, int count)
    {
        foreach (var player in new[] { Player, Kept }) ResourceRules.AddItem(player, item, count);
    }

    private void SetGold(int gold)
    {
        foreach (var player in new[] { Player, Kept }) player.UserAttributes.Gold = gold;
    }

    private void Agree() => Assert.Equal(GameRun.StateOf(Kept), GameRun.StateOf(Player));
}
