namespace Client;

/// <summary>Lets the player send a few love letters a day to his favourite heroes. The three heroes with the most letters are shown on a stage.</summary>
public sealed class ValentinesDayVoteWnd() : EventWnd(GameEvents.ValentinesDay)
{
    private const int BestCount = 3;

    public UIElement Root = null!;
    public UIText TextLeft = null!;
    public VoteTopItem[] VoteItemTop = null!;
    public VoteHeroItem VoteItemHero = null!;
    public EffectPlayer Sparks = null!;

    private OrderedDictionary<long, long> letters = [];

    private ValentinesDayActivityData Votes => (ValentinesDayActivityData)Record;

    public override void Init()
    {
        base.Init();
        LoadData<ReturnValentinesDayLoveLetterData>(Root, EOpCode.RequestValentinesDayLoveLetterDataCmd, new ValentinesDayLoveLetterDataRequest(), reply =>
        {
            letters = reply.ValentinesDayLoveLetter;
            ShowBest();
            OnRefresh();
        });
    }

    /// <summary>Lists all heroes. A new letter counts among the player's own at once, and among those of all players when the window opens again.</summary>
    public override void OnRefresh()
    {
        base.OnRefresh();
        TextLeft.Text = LanguageManager.Instance.LanguageFormat("vote.left", Votes.VotesLeft);
        VoteItemHero.Fill(AnimHashes.HeroItemIds.Select(id => ItemConfigTable.Instance.Get(id)).OfType<ItemConfig>(), (cell, hero) =>
        {
            cell.Bind(hero, letters.GetValueOrDefault(hero.Id));
            cell.Vote = Votes.MyVotes.GetValueOrDefault(hero.Id);
        });
    }

    /// <summary>Shows the three heroes with the most letters, which come first in the server's answer.</summary>
    private void ShowBest()
    {
        var best = letters.Where(pair => ItemConfigTable.Instance.Get((int)pair.Key) is not null).Take(BestCount).ToList();
        for (var i = 0; i < VoteItemTop.Length; i++)
        {
            VoteItemTop[i].SetActive(i < best.Count);
            if (i < best.Count) VoteItemTop[i].Bind(ItemConfigTable.Instance.Get((int)best[i].Key)!, best[i].Value);
        }
    }

    private void OnClickButtonVote(VoteHeroItem cell)
    {
        if (Votes.VotesLeft < 1)
        {
            UIHelper.Tip("vote.none");
            return;
        }
        var hero = cell.ItemConfig.Id;
        var votes = Votes;
        ChangePlayer<Reward>(
            EOpCode.RequestExpressLoveCmd, new ExpressLoveRequest(hero),
            (player, thanks) => EventRules.DoSendLetter(player, votes, hero, thanks), thanks =>
            {
                AudioPoolManager.Instance.PlaySound("snd/spring-star");
                UIHelper.ShowRewards([thanks]);
                // The window with the reward covers the hero, so his sparks start when it closes.
                Window<RewardWnd>.OnClose = () =>
                {
                    if (IsDestroyed) return;
                    Sparks.Transform.Position = cell.ImageIcon.Transform.Position;
                    Sparks.Play("fx/window/love");
                };
            });
    }
}
