using Client;
using Data;
using Xunit;
using static Data.EOpCode;

namespace Tests;

/// <summary>The player's name, pictures and codes.</summary>
public sealed class ProfileChangeTests : ChangeTests
{
    private static readonly ChangeCase[] Cases =
    [
        new(RequestRenameCmd, static game =>
        {
            Window<ChangeNameWnd>.OpenAsync();
            game.RunUntil(() => Window<ChangeNameWnd>.Exist, "the names");
            Window<ChangeNameWnd>.Instance!.InputFieldName.Text = "Bea";
        }, static game => game.Click("ButtonFree")),
        new(RequestGiftCodeCmd, static game =>
        {
            Window<GiftCodeWnd>.OpenAsync();
            game.RunUntil(() => Window<GiftCodeWnd>.Exist, "the codes");
            Window<GiftCodeWnd>.Instance!.InputFieldName.Text = "WELCOME";
        }, static game => game.Click("ButtonConfirm")),
    ];

    public static TheoryData<string> Names => NamesOf(Cases);

    [Theory]
    [MemberData(nameof(Names))]
    public void Counts_once_and_is_shown(string change) => Check(Cases, change);
}
