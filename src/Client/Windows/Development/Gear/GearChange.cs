namespace Client;

/// <summary>Puts equipment on or takes it off. If the hero is weaker with a new piece, a tip explains that it starts at level 1.</summary>
internal static class GearChange
{
    public static void Wear(List<int> pieces, bool isWorn, Action show)
    {
        var isWeaker = false;
        UIHelper.ChangePlayer(EOpCode.RequestItemEquipedCmd, new ItemEquipedRequest(pieces, isWorn), player =>
        {
            var before = HeroPower.Of(player);
            var refusal = DevelopmentRules.Wear(player, pieces, isWorn);
            isWeaker = isWorn && HeroPower.Of(player) < before;
            return refusal;
        }, () =>
        {
            if (isWeaker) UIHelper.Tip("gear.young");
            AudioPoolManager.Instance.PlaySound(isWorn ? "snd/equip" : "snd/unequip");
            show();
        });
    }
}
