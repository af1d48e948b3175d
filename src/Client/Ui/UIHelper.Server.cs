namespace Client;

// Requests to the server.
public static partial class UIHelper
{
    /// <summary>
    /// Changes the player, on the server and here. Touches are blocked until the answer arrives. If the connection breaks meanwhile, the change is still made
    /// once, and its result is shown when the connection is back.
    /// </summary>
    /// <param name="code">Command of the request.</param>
    /// <param name="request">Data of the request.</param>
    /// <param name="rule">
    /// Makes the same change as the server, with a rule from src/Data/Rules. All that it has to know about the player, it must read from its argument.
    /// </param>
    /// <param name="show">Shows the result. The window that has sent the request may be closed by then.</param>
    /// <param name="rewards">What the player wins, if a table says so. It is shown before <paramref name="show"/> is called.</param>
    /// <param name="refused">Called with the key of the reason after a refusal, instead of showing an error.</param>
    public static void ChangePlayer(
        EOpCode code, RequestMessage request, Func<PlayerData, string> rule, Action? show = null, IEnumerable<GoodsEntry>? rewards = null,
        Action<string>? refused = null)
    {
        List<Reward> won = [];
        ClientNetworkManager.Instance.Changes.Add(new PlayerChange(code, request, (player, _) =>
        {
            won = [.. (rewards ?? []).Select(part => ResourceRules.ConvertOwned(player, new Reward(part)))];
            return rule(player);
        }, () =>
        {
            ShowRewards(won);
            show?.Invoke();
        }, refused ?? ShowReason));
    }

    /// <summary>The same for requests whose answer has a record, which the rule and the windows need.</summary>
    public static void ChangePlayer<T>(
        EOpCode code, RequestMessage request, Func<PlayerData, T, string> rule, Action<T>? show = null, Action<string>? refused = null) where T : class
    {
        T? record = null;
        ClientNetworkManager.Instance.Changes.Add(new PlayerChange(code, request, (player, reply) =>
        {
            // The declared type may be derived from T, or depend on the request.
            var type = Protocol.Operations[code].Reply;
            record = reply.Get(type?.IsAssignableTo(typeof(T)) == true ? type : typeof(T)) as T;
            return record is null ? Refusal.BadRequest : rule(player, record);
        }, () =>
        {
            if (record is not null) show?.Invoke(record);
        }, refused ?? ShowReason));
    }

    /// <summary>
    /// Asks the server for data, or whether something is allowed. Touches are blocked until the answer arrives. A lost request is repeated, and may then be
    /// carried out twice: to change the player, use ChangePlayer.
    /// </summary>
    /// <param name="code">Command of the request.</param>
    /// <param name="request">Data of the request.</param>
    /// <param name="show">Called with the answer. The window that has sent the request may be closed by then.</param>
    /// <param name="refused">Called with the key of the reason after a refusal, instead of showing an error.</param>
    public static void QueryServer(EOpCode code, RequestMessage request, Action<ResponseMessage> show, Action<string>? refused = null)
    {
        ShowRequestIndicator();
        ClientNetworkManager.Instance.SendRequest(code, request, (error, reply) =>
        {
            EndQuery();
            if (error == Refusal.None)
            {
                show(reply);
                WindowManager.RefreshSoon();
            }
            else (refused ?? ShowReason)(error);
        });
    }

    /// <summary>
    /// Lets the player go on when a query was answered. While he also waits for a change, touches stay blocked: another tap could pay a second time.
    /// </summary>
    internal static void EndQuery()
    {
        if (!ClientNetworkManager.Instance.Changes.AreWaiting) HideRequestIndicator();
    }

    /// <summary>Removes the mark of a new item.</summary>
    public static void MarkAsSeen(PackageItemData item)
    {
        if (item.EquipExt.IsNew) ChangePlayer(EOpCode.RequestClickItemCmd, new ClickItemRequest(item.Id), player => DevelopmentRules.MarkSeen(player, item.Id));
    }

    private static void ShowReason(string refusal) => ShowError(refusal);
}
