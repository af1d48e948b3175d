/*
 * Defines the requests that a client can send, as sealed records that carry data and no logic of
 * their own. Protocol.Operations finds the type of a request through the MessageAttribute on its
 * EOpCode, and Protocol.Request hands the values to the constructor by reflection. The compiler
 * therefore does not check the number and types of those values: a mismatch only shows as an
 * exception at run time. Requests that derive from ClaimRequest or DrawRequest can be handled
 * through that base type, the others only as RequestMessage. Lists and dictionaries are kept by
 * reference, so changing one after creating the request changes the request too.
 */
namespace Data;

// In the order of their codes in EOpCode, which says what they do. The order of the parameters gives the numbers of the fields in the message: keep it.
// The server does not read every value: it works out the player's Power itself, for example.

public sealed record ShopSellBuyRequest(int Ident) : RequestMessage;
public sealed record ShopSellDataRequest(bool IsRefresh) : RequestMessage;
/// <summary>
/// Two of these with the same health values are still not equal, because record equality compares
/// the dictionary by reference and not by its entries.
/// </summary>
public sealed record IdleBattleFinishRequest(bool IsWin, OrderedDictionary<int, int> HealthDic) : RequestMessage;
public sealed record IdleBattleMagicRequest(int Ident) : RequestMessage;
public sealed record IdleBattleRewardRequest : RequestMessage;
public sealed record IdleBattleNextDayRequest : RequestMessage;
public sealed record IdleBattleUpdateIndexsRequest(List<int> HeroIds) : RequestMessage;
/// <summary>
/// TotalDamage is a long because a sum of hits can pass 2,147,483,647. Protocol.Request also
/// accepts an int for it, since reflection widens int to long, but a long for one of the int
/// parameters finds no constructor.
/// </summary>
public sealed record FinishSpringFestivalLevelRequest(
    int StageIdent, int BattleLevel, OrderedDictionary<int, int> Drops, long TotalDamage, int ReviveCount, int ClientStamp)
    : RequestMessage;
public sealed record RefreshSpringFestivalLuckySpinRequest : RequestMessage;
/// <summary>
/// Derives from RequestMessage and not from DrawRequest: it has a target instead of a type and a
/// count, so code that matches DrawRequest does not see it.
/// </summary>
public sealed record RewardSpringFestivalLuckySpinRequest(int TargetIdent) : RequestMessage;
/// <summary>
/// Ident is passed on to ClaimRequest, whose property holds it. The record declares no second
/// property of that name, so reading it through the base type gives the same value.
/// </summary>
public sealed record RewardSpringFestivalSignChestRequest(int Ident) : ClaimRequest(Ident);
public sealed record RewardSpringFestivalSignRequest(int Ident) : ClaimRequest(Ident);
public sealed record RewardSpringFestivalTaskRequest(int Ident) : ClaimRequest(Ident);
public sealed record SpringFestivalDataRequest : RequestMessage;
public sealed record FinishNewYearLevelRequest(int StageIdent, int Score, int ClientStamp) : RequestMessage;
public sealed record RewardNewYearTaskRequest(int Ident) : ClaimRequest(Ident);
public sealed record RewardNewYearSignRequest(int Ident) : ClaimRequest(Ident);
public sealed record NewYearDataRequest : RequestMessage;
public sealed record FreeItemRequest(int ItemIdent, int Index) : RequestMessage;
/// <summary>
/// The scores of the two games are neighbouring ints, so swapping them compiles and runs but
/// credits the wrong game. AnniversaryActivityData keeps separate totals and best scores for them.
/// </summary>
public sealed record FinishAnniversaryLevelRequest(int StageIdent, int StackTumbleScore, int BladeTossScore, int ClientStamp) : RequestMessage;
public sealed record RewardAnniversaryLuckySpinChestRequest(int Ident) : ClaimRequest(Ident);
/// <summary>
/// Type and Count are stored by DrawRequest. Ten draws with tickets are (0, 10), and a draw for a
/// video is (1, 1), because a video pays for a single draw.
/// </summary>
public sealed record RewardAnniversaryLuckySpinRequest(int Type, int Count) : DrawRequest(Type, Count);
public sealed record RewardAnniversaryTaskRequest(int Ident) : ClaimRequest(Ident);
public sealed record EventDataRequest : RequestMessage;
public sealed record FinishTeamPeakArenaLevelRequest(int StageIdent, bool IsWin, int ClientStamp, int Power) : RequestMessage;
public sealed record IntoTeamPeakArenaLevelRequest(int StageIdent, List<int> HeroIds) : RequestMessage;
public sealed record PeakArenaDataRequest : RequestMessage;
public sealed record FinishSpringDayLevelRequest(int StageIdent, int Score, int ClientStamp) : RequestMessage;
public sealed record RewardSpringDayTaskRequest(int Ident) : ClaimRequest(Ident);
public sealed record RewardSpringDaySignRequest(int Ident) : ClaimRequest(Ident);
public sealed record SpringDayDataRequest : RequestMessage;
public sealed record RuneMergeRequest(int ItemIdent, bool Auto) : RequestMessage;
/// <summary>
/// The equipment comes first and the rune second. Both are ints, so nothing reports it when they
/// are swapped. Equiped is the wanted state, not a toggle: true puts the rune in, false takes it
/// out.
/// </summary>
public sealed record RuneEquipedRequest(int EquipIdent, int RuneIdent, bool Equiped) : RequestMessage;
public sealed record RewardNobilityChestRequest(int Ident) : RequestMessage;
public sealed record RewardNobilityAdRequest : RequestMessage;
/// <summary>
/// Has the same shape as a ClaimRequest but does not derive from it, so code that matches
/// ClaimRequest passes over it.
/// </summary>
public sealed record RewardNobilitySignRequest(int Ident) : RequestMessage;
public sealed record NobilityDataRequest : RequestMessage;
public sealed record FinishValentinesDayLevelRequest(int StageIdent, int SurvivalScore, int ClientStamp) : RequestMessage;
public sealed record ExpressLoveRequest(int TargetIdent) : RequestMessage;
public sealed record RewardValentinesDayLuckySpinChestRequest(int Ident) : ClaimRequest(Ident);
public sealed record RewardValentinesDayLuckySpinRequest(int Type, int Count) : DrawRequest(Type, Count);
public sealed record RewardValentinesDayTaskRequest(int Ident) : ClaimRequest(Ident);
public sealed record ValentinesDayLoveLetterDataRequest : RequestMessage;
public sealed record CatBreakRequest : RequestMessage;
public sealed record CatFeedRequest(int FeedType) : RequestMessage;
/// <summary>
/// Power stands last, after ClientStamp, as in the other requests that have both. A new value
/// belongs after it: inserted earlier, it would shift the positions of all that follow, and with
/// them their field numbers.
/// </summary>
public sealed record FinishPveTowerLevelRequest(
    int StageIdent, int BattleSeconds, bool IsWin, int KillerCount, int EliteKillerCount, int BossKillerCount, int ReviveCount,
    int ClientStamp, int Power)
    : RequestMessage;
public sealed record MagicTowerDataRequest(List<int> MagicIdents) : RequestMessage;
public sealed record SweepTowerDataRequest : RequestMessage;
public sealed record ResetTowerDataRequest : RequestMessage;
public sealed record TowerDataRequest : RequestMessage;
/// <summary>
/// Has the same parameters as the challenge request below. Only the type, and so the operation
/// code, tells the two apart.
/// </summary>
public sealed record FinishChristmasEndlessLevelRequest(
    int StageIdent, bool IsWin, OrderedDictionary<int, int> Drops, int Fraction, int ClientStamp)
    : RequestMessage;
public sealed record FinishChristmasChallengeLevelRequest(
    int StageIdent, bool IsWin, OrderedDictionary<int, int> Drops, int Fraction, int ClientStamp)
    : RequestMessage;
public sealed record RewardChristmasLuckySpinChestRequest(int Ident) : ClaimRequest(Ident);
public sealed record RewardChristmasLuckySpinRequest(int Type, int Count) : DrawRequest(Type, Count);
public sealed record RewardChristmasSignChestRequest(int Ident) : ClaimRequest(Ident);
public sealed record RewardChristmasSignRequest(int Ident) : ClaimRequest(Ident);
public sealed record RewardChristmasTaskRequest(int Ident) : ClaimRequest(Ident);
public sealed record ChristmasDataRequest : RequestMessage;
public sealed record RankSeasonPlayerDataRequest(RankType RankType) : RequestMessage;
public sealed record RankSeasonDataRequest : RequestMessage;
public sealed record ClickRankSeasonRequest : RequestMessage;
/// <summary>
/// Unlike the tower request it has no counts of defeated monsters: TotalDamage takes the fourth
/// place, where the tower has KillerCount.
/// </summary>
public sealed record FinishPveWorldBossLevelRequest(
    int StageIdent, int BattleSeconds, bool IsWin, long TotalDamage, int ReviveCount, int ClientStamp, int Power)
    : RequestMessage;
/// <summary>
/// Locked is the state that the item shall have, not a toggle. EquipExtData.Locked holds it in the
/// bag, where it keeps the item from being decomposed.
/// </summary>
public sealed record LockedItemRequest(int Ident, bool Locked) : RequestMessage;
/// <summary>
/// Protocol declares constants for the last two values, Channel and ClientStamp. Both are ints, so
/// their order has to be watched.
/// </summary>
public sealed record LoginRequest(string Uid, string Token, int Channel, int ClientStamp) : RequestMessage;
/// <summary>
/// Carries the same four values as LoginRequest. It is a type of its own, so a change to one of
/// them does not reach the other.
/// </summary>
public sealed record ReconnectionRequest(string Uid, string Token, int Channel, int ClientStamp) : RequestMessage;
public sealed record UpdateUserAttribRequest(int AvatarIdent, int AvatarFrameIdent) : RequestMessage;
public sealed record RenameRequest(string NickName) : RequestMessage;
public sealed record PlayerDataRequest(int UserId) : RequestMessage;
/// <summary>
/// The one flag holds for all the ids, so putting some items on and taking others off needs two
/// requests.
/// </summary>
public sealed record ItemEquipedRequest(List<int> Ids, bool Equiped) : RequestMessage;
public sealed record UnLockBuildRequest(int Ident) : RequestMessage;
public sealed record BuyItemRequest(int ShopIdent, int BuyType, int BuyCount) : RequestMessage;
public sealed record UpgradeItemRequest(List<int> Ids, bool Auto) : RequestMessage;
public sealed record DecomposeEquipItemRequest(List<int> ItemIdents) : RequestMessage;
public sealed record ChangeHeroRequest(int HeroIdent) : RequestMessage;
public sealed record ClickItemRequest(int Ident) : RequestMessage;
public sealed record MakeItemRequest(int GenIdent, int Num) : RequestMessage;
public sealed record GetMakeItemRequest(int Ident) : RequestMessage;
public sealed record RankDataRequest(RankType RankType, RankLevelType RankLevelType) : RequestMessage;
public sealed record RedPointRequest : RequestMessage;
public sealed record ActivityDataRequest : RequestMessage;
/// <summary>Param is the gift to claim: a day, a chest or a feature. For attempts and quick rewards it is their number, for a world boss his stage.</summary>
public sealed record RewardActivityRequest(ActivityType Ident, int Param, List<int> Params) : RequestMessage;
public sealed record MailBoxRequest : RequestMessage;
public sealed record PickMailRequest(int Ident) : RequestMessage;
public sealed record PickAllMailRequest : RequestMessage;
public sealed record IntoPveLevelRequest(int StageIdent) : RequestMessage;
/// <summary>
/// The longest request, with twelve values from StageIdent to Power. Seven of the last eight are
/// ints apart from the flag before them, so a wrong order among them goes unnoticed; a missing
/// value makes Protocol.Request throw.
/// </summary>
public sealed record FinishPveLevelRequest(
    int StageIdent, int BattleLevel, int BattleSeconds, OrderedDictionary<int, int> Drops, List<int> ExtraIds, bool IsWin, int KillerCount,
    int EliteKillerCount, int BossKillerCount, int ReviveCount, int ClientStamp, int Power)
    : RequestMessage;
public sealed record OrderRequest(string StoreId, string Uid, int Channel, string OrderId, string Extra) : RequestMessage;
/// <summary>
/// Names no order: it has the store, the user and the channel of OrderRequest, without OrderId and
/// Extra.
/// </summary>
public sealed record CheckOrderRequest(string StoreId, string Uid, int Channel) : RequestMessage;
public sealed record CompletedGuideRequest(int Ident) : RequestMessage;
public sealed record RewardChapterChestRequest(int Ident, int SubIdent) : RequestMessage;
public sealed record UpgradeBuildRequest(int Ident) : RequestMessage;
public sealed record InvestBuildRequest(int Ident) : RequestMessage;
public sealed record RestoreBuildRequest(int Ident) : RequestMessage;
public sealed record MergeItemRequest(int ItemIdent, bool Auto) : RequestMessage;
public sealed record UnlockTalentRequest(int TalentIdent, bool Auto) : RequestMessage;
public sealed record GetBuildResourcesRequest(int Ident) : RequestMessage;
public sealed record AchievementRequest : RequestMessage;
public sealed record RewardAchievementRequest(int Ident) : RequestMessage;
public sealed record DailyTaskRequest : RequestMessage;
public sealed record RewardDailyTaskRequest(List<int> Ids) : RequestMessage;
public sealed record HookRewardRequest : RequestMessage;
public sealed record QuickHookRewardRequest : RequestMessage;
public sealed record RewardDailyChestRequest(List<int> Ids) : RequestMessage;
public sealed record WeekTaskRequest : RequestMessage;
public sealed record RewardWeekTaskRequest(List<int> Ids) : RequestMessage;
public sealed record RewardWeekChestRequest(List<int> Ids) : RequestMessage;
public sealed record SpawnShopNPCRequest(int TampleIdent) : RequestMessage;
public sealed record SellShopNpcRequest : RequestMessage;
public sealed record CancelShopNPCRequest(RankType RankType) : RequestMessage;
public sealed record MakeSpeedUpItemRequest(int Ident) : RequestMessage;
public sealed record NPCSpeedUpItemRequest : RequestMessage;
public sealed record UnlockItemRequest(int ItemIdent) : RequestMessage;
public sealed record RefineItemRequest(int Ident) : RequestMessage;
public sealed record IntoTeamLevelRequest(int StageIdent) : RequestMessage;
/// <summary>
/// Here Fraction comes before Drops, while the Christmas requests have it after them. Values cannot
/// be copied from one to the other by position.
/// </summary>
public sealed record FinishTeamLevelRequest(
    int StageIdent, int Rank, int Fraction, OrderedDictionary<int, int> Drops, int ClientStamp, int Power)
    : RequestMessage;
public sealed record ItemEquipedPetRequest(int Ident, bool Equiped) : RequestMessage;
public sealed record TimeCostRequest(int TimeCostType) : RequestMessage;
public sealed record BreakItemRequest(int ItemIdent) : RequestMessage;
public sealed record SevenTaskRequest : RequestMessage;
/// <summary>
/// Indexs belong to the one Day, so tasks of two days need two requests.
/// </summary>
public sealed record RewardSevenTaskRequest(int Day, List<int> Indexs) : RequestMessage;
public sealed record RewardSevenChestRequest(List<int> Ids) : RequestMessage;
public sealed record PassDataRequest : RequestMessage;
public sealed record RewardPassDataRequest(int Season, List<int> Ids) : RequestMessage;
public sealed record FoxFeedRequest(int FeedType) : RequestMessage;
public sealed record FoxBreakRequest : RequestMessage;
/// <summary>
/// SweepType is the number in BattleMode.SweepType, for example 1 for Endless and 5 for Brawl. Map
/// and DifficultMap share 3, so only StageIdent tells these two apart.
/// </summary>
public sealed record SweepRequest(int StageIdent, int SweepType) : RequestMessage;
public sealed record SummerJubileeDataRequest : RequestMessage;
public sealed record RewardSummerJubileeTaskRequest(int Ident) : ClaimRequest(Ident);
public sealed record RewardSummerJubileeSignRequest(int Ident) : ClaimRequest(Ident);
public sealed record RewardSummerJubileeSignChestRequest(int Ident) : ClaimRequest(Ident);
public sealed record RewardSummerJubileeLuckySpinRequest(int Type, int Count) : DrawRequest(Type, Count);
public sealed record RewardSummerJubileeLuckySpinChestRequest(int Ident) : ClaimRequest(Ident);
public sealed record FinishPveGuardLevelRequest(
    int StageIdent, int BattleLevel, OrderedDictionary<int, int> Drops, int KillerCount, int ReviveCount, int ClientStamp)
    : RequestMessage;
public sealed record ShopItemListDataRequest : RequestMessage;
public sealed record GiftCodeRequest(string Code) : RequestMessage;
public sealed record OpenItemRequest(int Ident, int Count) : RequestMessage;
public sealed record RewardAchievementChestRequest(int Ident) : RequestMessage;
/// <summary>
/// Names a kind of item by ConfigId and says how many, whereas DecomposeEquipItemRequest lists
/// single items and needs no count.
/// </summary>
public sealed record DecomposeItemRequest(int ConfigId, int Count) : RequestMessage;
public sealed record PassLevelUpDataRequest : RequestMessage;
public sealed record UpdateUserPowerRequest(int Power) : RequestMessage;
public sealed record HalloweenDataRequest : RequestMessage;
public sealed record RewardHalloweenTaskRequest(int Ident) : ClaimRequest(Ident);
public sealed record RewardHalloweenSignRequest(int Ident) : ClaimRequest(Ident);
public sealed record RewardHalloweenSignChestRequest(int Ident) : ClaimRequest(Ident);
public sealed record RewardHalloweenLuckySpinRequest(int Type, int Count) : DrawRequest(Type, Count);
public sealed record RewardHalloweenLuckySpinChestRequest(int Ident) : ClaimRequest(Ident);
/// <summary>
/// Differs from the guard request by TotalDamage in the fifth place, which moves ReviveCount from
/// fifth to sixth and ClientStamp from sixth to seventh.
/// </summary>
public sealed record FinishPveBossLevelRequest(
    int StageIdent, int BattleLevel, OrderedDictionary<int, int> Drops, int KillerCount, long TotalDamage, int ReviveCount, int ClientStamp)
    : RequestMessage;
/// <summary>
/// Easily confused with RefineItemRequest, which takes only an Ident. The list here makes the
/// constructors differ, so values meant for one do not fit the other.
/// </summary>
public sealed record RefinementItemRequest(int EquipIdent, List<int> Indexs) : RequestMessage;
/// <summary>
/// Activate is the wanted state. Which skin a hero shows does not follow from this request but from
/// the bag, where PackageData.GetWornSkin looks for a skin that is equipped.
/// </summary>
public sealed record ActivateSkinRequest(int Ident, bool Activate) : RequestMessage;
