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
        if (!IsOwned(AvatarConfigTable.Instance.Get(request.AvatarIdent)) || !IsOwned(AvatarFrameConfigTable.Instance.Get(request.AvatarFrameIdent)))
            return Refusal.Locked;
        var attributes = session.Player.UserAttributes;
        attributes.AvatarId = request.AvatarIdent;
        attributes.AvatarFrameId = request.AvatarFrameIdent;
        return Answer.Done;

        bool IsOwned(AvatarPictureConfig? picture) => picture is not null
            && (picture.UnlockItemId == 0 || session.Player.DevelopmentData.PackageData.GetItemByConfigId(picture.UnlockItemId) is not null);
    }

    private static Answer Rename(Session session, RenameRequest request)
    {
        if (!NameRules.IsValid(request.NickName)) return Refusal.NameBad;
        return session.Server.Accounts.IsNameFree(request.NickName, session.PlayerId) && !Rivals.IsNameTaken(request.NickName)
            ? NameRules.Rename(session.Player, request.NickName) : Refusal.NameUsed;
    }

    private static Answer TakeIdleRewards(Session session, HookRewardRequest request)
    {
        var seconds = IdleRules.SecondsOf(session.Player);
        if (IdleRules.TierOf(session.Player) is not { } tier || seconds + Tolerance < tier.MinSeconds) return Refusal.Limit;
        session.Player.UserAttributes.HookTime = TimeHelper.ServerTime;
        return Give(session, IdleRules.Gather(session.Player, tier, Math.Min(seconds, tier.MaxSeconds), IdleRules.UsualChest));
    }

    private static Answer TakeQuickRewards(Session session, QuickHookRewardRequest request)
    {
        if (!session.Account.IsQuickIdleRewardPaid || IdleRules.TierOf(session.Player) is not { } tier) return Refusal.Limit;
        session.Account.IsQuickIdleRewardPaid = false;
        session.Account.Count(TaskConditionType.TCT_Total_QuickHookReward);
        return Give(session, IdleRules.GatherQuick(session.Player, tier));
    }

    /// <summary>Gives the rewards, with a high monthly card 50% more. Client and server store the new seed first, because packs are rolled with it.</summary>
    private static Answer Give(Session session, List<Reward> rewards)
    {
        if (session.Player.RechargeRecords.IsHighMonthCardActive) rewards.ForEach(reward => reward.Number += reward.Number / 2);
        var seed = session.Player.UserAttributes.RollSeed = PlayerFactory.NewSeed(session.Random);
        ResourceRules.ApplyRewards(session.Player, rewards);
        return Answer.With(new HookRewardReply { Rewards = rewards, RollSeed = seed });
    }
}
