namespace Data;

/// <summary>Kind of a level: a battle mode, a mini-game, the title page or the hub. The client's class with this LevelKind describes it.</summary>
public enum ELevelType
{
    NONE = 0,
    STARTUP = 1,
    LOGIN = 2,
    MAIN = 3,
    PveSurvival = 100,
    PveChallenge = 200,
    PveGold = 300,
    PveGuard = 400,
    PveBoss = 500,
    PveEndless = 600,
    PveWorldBoss = 700,
    PveTower = 800,
    MiniGameValentinesDay = 900,
    TeamBrawl = 1000,
    TeamBounty = 1100,
    MiniGameSpringDay = 1200,
    TeamPeakArena = 1300,
    MiniGameStackTumble = 1400,
    MiniGameBladeToss = 1500,
    TeamCrystal = 1600,
    MiniGameConnect = 1700,
    PveSoloBoss = 1800,
    PveIdleBattle = 1900,
}
