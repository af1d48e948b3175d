/*
 * Checks changes to the profile: a new name, a gift code, another picture and a skipped guide.
 * Each case pairs a request code with a step that prepares the screen and a step that makes the
 * player's move. Names hands the cases to the theory by name, and the theory passes the chosen
 * name back to Check together with the same array.
 */
using Client;
using Data;
using Xunit;
using static Data.EOpCode;

namespace Tests;

/// <summary>The player's name, pictures, codes and guides.</summary>
public sealed class ProfileChangeTests : ChangeTests
{
    private static readonly ChangeCase[] Cases =
    [
        new(RequestRenameCmd, static game =>
        {
            Window<ChangeNameWnd>.OpenAsync();
            // OpenAsync does not give the window at once, so Instance may only be used after this
            // wait.
            game.RunUntil(() => Window<ChangeNameWnd>.Exist, "the names");
            Window<ChangeNameWnd>.Instance!.InputFieldName.Text = "Bea";
        }, static game => game.Click("ButtonFree")),
        new(RequestGiftCodeCmd, static game =>
        {
            Window<GiftCodeWnd>.OpenAsync();
            game.RunUntil(() => Window<GiftCodeWnd>.Exist, "the codes");
            Window<GiftCodeWnd>.Instance!.InputFieldName.Text = "WELCOME";
        }, static game => game.Click("ButtonConfirm")),
        new(RequestUpdateUserAttribCmd, static _ => Window<UserInfoWnd>.OpenAsync(), static game =>
        {
            var cells = Window<UserInfoWnd>.Instance!.UIFlagItemAvatar.ShownCells();
            // A locked picture or the one in use would give ButtonSwitch nothing to change, so the
            // first cell that is neither is tapped.
            GameScreen.Tap(cells.First(static cell => !cell.ImageLock.Object.Active && !cell.ImageFocus.Object.Active).Object);
            game.Click("ButtonSwitch");
        }),
        new(RequestCompletedGuideCmd, static game =>
        {
            GuideManager.Instance.CurrentGuide = GuideConfigTable.Instance.GetFirst(GuideIds.TownHall);
            GuideManager.Instance.ShowGuide(Window<ShopBuildWnd>.Instance!.Transform);
            game.Run(1);
        }, static game => game.Click("ButtonSkip")),
    ];

    public static TheoryData<string> Names => NamesOf(Cases);

    [Theory]
    [MemberData(nameof(Names))]
    public void A_change_counts_once_and_is_shown(string change) => Check(Cases, change);
}
