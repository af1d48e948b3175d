using Client;
using Data;

namespace Tests;

/// <summary>Prepares changes that need gold and items.</summary>
internal static class RichPlayer
{
    /// <summary>Gives the player gold and these items, a hundred of each that can be stacked, and opens a window.</summary>
    public static void Open<T>(int[] items, Action<T>? bind = null) where T : WindowComponent, new()
    {
        GameRun.ChangeBoth(player =>
        {
            player.UserAttributes.Level = 40;
            player.UserAttributes.Gold = 100_000;
            foreach (var item in items) ResourceRules.AddItem(player, item, ItemConfigTable.Instance.Get(item)!.StackLimit == 1 ? 1 : 100);
        });
        Window<T>.OpenAsync(window => bind?.Invoke(window));
    }

    public static PackageItemData Find(int item) => PlayerManager.Instance.GetPackage().GetItemByConfigId(item)!;
}
