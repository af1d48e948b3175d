/*
 * Handles the player's own settings and the two ways of collecting rewards at the campfire. Both
 * ways find the player's tier, gather the rewards through IdleRules and pass them to Prepare,
 * which adds the bonus and the seed. The finished reply then goes to IdleRules to be booked and
 * after that to the client. Prepare has to come before the booking, or the player would be
 * credited with other amounts than the client shows.
 */
namespace Server;

/// <summary>The player's name and pictures, completed guides, red badges, and the rewards of the campfire.</summary>
internal static class PlayerOperations
{
    /// <summary>Seconds by which the clocks of client and server may differ.</summary>
    private const int Tolerance = 1;

    public static void AddTo(OperationTable table)
    {
        table.AddQuery<RedPointRequest>((session, _) => Answer.With(RedPoints.Compute(session.Account)));

        // Nothing to do: the rankings calculate the player's power themselves.
        table.AddQuery<UpdateUserPowerRequest>((_, _) => Answer.Done);
        table.AddChange<ClickItemRequest>((session, request) => DevelopmentRules.MarkSeen(session.Player, request.Ident));
        table.AddChange<CompletedGuideRequest>((session, request) =>
        {
            var guides = session.Player.GuideProgress;
            // Each guide has a bit of its own, so completing one again changes nothing.
            guides.Flags = RandomUtil.SetBit(guides.Flags, request.Ident);
            return Answer.Done;
        });
        table.AddChange<UpdateUserAttribRequest>(ChoosePictures);
        table.AddChange<RenameRequest>(Rename);
        table.AddChange<HookRewardRequest>(TakeIdleRewards);
        table.AddChange<QuickHookRewardRequest>(TakeQuickRewards);
    }

    private static Answer ChoosePictures(Session session, UpdateUserAttribRequest request)
    {
        // Both pictures are checked before either is set, so a locked frame leaves the avatar as
        // it was.
        if (!IsOwned(AvatarConfigTable.Instance.Get(request.AvatarIdent)) || !IsOwned(AvatarFrameConfigTable.Instance.Get(request.AvatarFrameIdent)))
            return Refusal.Locked;
        var attributes = session.Player.UserAttributes;
        attributes.AvatarId = request.AvatarIdent;
        attributes.AvatarFrameId = request.AvatarFrameIdent;
        return Answer.Done;

        // An id without a row is not owned. A picture with unlock item 0 is open to everyone,
        // others need their item in the package.
        bool IsOwned(AvatarPictureConfig? picture) => picture is not null
            && (picture.UnlockItemId == 0 || session.Player.DevelopmentData.PackageData.GetItemByConfigId(picture.UnlockItemId) is not null);
    }

    private static Answer Rename(Session session, RenameRequest request)
    {
        if (!NameRules.IsValid(request.NickName)) return Refusal.NameBad;
        // The name has to be free among the accounts and among the rivals, which are checked
        // separately.
        return session.Server.Accounts.IsNameFree(request.NickName, session.PlayerId) && !Rivals.IsNameTaken(request.NickName)
            ? NameRules.Rename(session.Player, request.NickName) : Refusal.NameUsed;
    }

    private static Answer TakeIdleRewards(Session session, HookRewardRequest request)
    {
        var seconds = IdleRules.SecondsOf(session.Player);
        // With a minimum of 60 seconds, 59 on the server's clock are enough. The tolerance only
        // opens the door: the rewards are gathered for the 59 seconds, and for no more than the
        // tier's maximum.
        if (IdleRules.TierOf(session.Player) is not { } tier || seconds + Tolerance < tier.MinSeconds) return Refusal.Limit;
        var found = Prepare(session, IdleRules.Gather(session.Player, tier, Math.Min(seconds, tier.MaxSeconds), IdleRules.UsualChest));
        IdleRules.DoTake(session.Player, found);
        return Answer.With(found);
    }

    private static Answer TakeQuickRewards(Session session, QuickHookRewardRequest request)
    {
        var quick = session.Account[ActivityType.DailyQuickHookReward];
        if (!IdleRules.IsQuickPaid(quick) || IdleRules.TierOf(session.Player) is not { } tier) return Refusal.Limit;
        // Counted only after the checks, so a refused request does not advance the task.
        session.Account.Count(TaskConditionType.TCT_Total_QuickHookReward);
        var found = Prepare(session, IdleRules.GatherQuick(session.Player, tier));
        IdleRules.DoTakeQuickRewards(session.Player, quick, found);
        return Answer.With(found);
    }

    /// <summary>Adds 50% to the rewards if the player has a high monthly card, and chooses the seed with which packs among them are rolled.</summary>
    private static HookRewardReply Prepare(Session session, List<Reward> rewards)
    {
        // Half of the number is rounded down: 7 becomes 10, and 1 stays 1.
        if (session.Player.RechargeRecords.IsHighMonthCardActive) rewards.ForEach(reward => reward.Number += reward.Number / 2);
        return new HookRewardReply { Rewards = rewards, RollSeed = PlayerFactory.NewSeed(session.Random) };
    }
}
