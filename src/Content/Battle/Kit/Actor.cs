using Data;

namespace Content;

/// <summary>
/// Writes down all that a kind of unit can do: what everybody can, and then the attacks that make it what it is. A unit has up to three
/// attacks, a hero also a main skill; how long they take is said by the clips of its model. Written once more, it gets another phase.
/// </summary>
internal sealed class Actor
{
    /// <summary>Where the numbers of a hero's bullets for fights with other heroes begin, after those for monsters.</summary>
    public const int AmongHeroes = 50;

    /// <summary>Layers of the body, from the legs up: the topmost busy one decides what the unit may do.</summary>
    private const int Legs = 0, Arms = 1, Struck = 2, Dazed = 3, Fallen = 4;

    /// <summary>Nothing: what a layer shows when its action is over.</summary>
    private const string Empty = "Empty";

    private readonly BattleBook book;
    private readonly UnitConfig unit;
    private readonly ActionSetConfig set;
    private readonly Dictionary<string, State> clips;
    private ActionClipConfig group = null!;
    private int attacks;

    /// <param name="book">Where all of it is written.</param>
    /// <param name="actionSet">Of whom.</param>
    /// <param name="isGiant">Common blows do not stop it, whatever its grade.</param>
    public Actor(BattleBook book, int actionSet, bool isGiant = false)
    {
        this.book = book;
        unit = book.UnitOf(actionSet);
        IsGiant = isGiant || unit.Grade is UnitConfig.Elite or UnitConfig.Boss;
        if (!book.ActionSets.TryGetValue(actionSet, out set!))
            set = book.ActionSets[actionSet] = new ActionSetConfig { Ident = actionSet, Name = unit.Name };
        clips = States.Of(Roster.Find(unit.ModelAsset)).ToDictionary(state => state.Name);
        BeginGroup();
    }

    [Flags]
    private enum May
    {
        Nothing = 0,
        Move = 1,
        Turn = 2,

        /// <summary>Be hit, and be chosen as a target.</summary>
        BeHurt = 4,
        Attack = 8,
        Dash = 16,
        Everything = 31,
    }

    public int Id => set.Ident;

    public EElementType Element => (EElementType)unit.Element;

    /// <summary>The last part of the addresses of its effects. All foes have one colour: that of danger.</summary>
    public string Look => unit.UnitType == (int)EUnitType.MONSTER ? "foe" : Element.ToString().ToLowerInvariant();

    /// <summary>Goes on walking while it attacks.</summary>
    public bool AttacksOnTheRun { get; init; }

    /// <summary>Its attacks have its element; else only its main skill does.</summary>
    public bool AttacksWithElement { get; init; }

    /// <summary>This is how a hero fights other heroes.</summary>
    public bool IsAmongHeroes => IsHero && group.Ident == Heroes.TeamGroup;

    private bool IsHero => unit.UnitType == (int)EUnitType.PLAYER;

    private bool IsPet => unit.UnitType == (int)EUnitType.PET;

    private bool IsGiant { get; }

    /// <summary>When a blow falls. Heroes strike fast; the others keep one beat that players learn to read.</summary>
    private float Blow => IsHero ? 0.45f : 0.6f;

    /// <summary>The next of its attacks.</summary>
    public Actor Attack(params IEnumerable<Moment> moments)
    {
        var isRooted = IsHero && !AttacksOnTheRun;
        var may = May.BeHurt | May.Dash | (AttacksOnTheRun ? May.Move : 0);
        var action = Add($"Attack{++attacks}", Arms, EActionStatus.Attack, may);
        // Whoever wants to go does not wait until the arms are back.
        if (isRooted) action.Transitions.Add(new ActionTransition { TargetState = Empty, Layer = Arms, CheckMove = true, Moving = true });
        Fill(action, Blow, new Nature(EAttackType.Attack, IsGiant ? 20 : 10, AttacksWithElement ? Element : EElementType.NONE),
            [
                Moment.Face(), Moment.Permit(EStatusName.CanAttack), .. isRooted ? [Moment.Permit(EStatusName.CanMove)] : Array.Empty<Moment>(),
                .. IsGiant ? [Moment.Firm(30), new WarningClearEventParams()] : Array.Empty<Moment>(),
                // Else whoever shoots farthest would never let another hero strike.
                .. IsAmongHeroes ? [Moment.Firm(15)] : Array.Empty<Moment>(), .. moments,
            ]);
        return this;
    }

    /// <summary>
    /// A hero's main skill. The time of everybody else nearly stands still until it ends. It can be broken off when all of it has struck: it is
    /// long until the next one.
    /// </summary>
    public Actor Skill(params IEnumerable<Moment> moments)
    {
        const float blow = 0.6f;
        var action = Add("Skill1", Arms, EActionStatus.Skill, May.BeHurt);
        Fill(action, blow, new Nature(EAttackType.Skill, 20, Element),
        [
            new FindTargetEventParams { VisibleOnly = true }, Moment.Face(), Moment.Firm(20), Moment.Sound($"snd/{Look}-cast").At(0),
            Moment.Effect($"fx/cast/{Look}").At(0), Moment.Shake(), .. moments,
            Moment.Permit(EStatusName.CanDash).At(moments.Max(moment => moment.Time ?? blow)),
        ]);
        return this;
    }

    /// <summary>Carries the unit along a curve while it attacks, until somebody stands in its way.</summary>
    public Actor Charging(string curve)
    {
        var action = group.Actions[^1];
        (action.PositionCurve, action.PositionCurveName, action.CheckCollider) = (true, curve, true);
        return this;
    }

    /// <summary>What else happens when it falls.</summary>
    public Actor Dying(params IEnumerable<Moment> moments)
    {
        Fill(group.Actions.Find(action => action.StateName == "Death")!, 0.9f, new Nature(EAttackType.NONE, 10), moments);
        return this;
    }

    /// <summary>Its body stays where it fell: somebody will raise it.</summary>
    public Actor Remaining()
    {
        group.Actions.Find(action => action.StateName == "Death")!.Events.RemoveAll(one => one.Kind == EEvent.EventRemoveEntity);
        return this;
    }

    private void BeginGroup()
    {
        var (width, weight) = (unit.Radius * 2, unit.Grade switch { UnitConfig.Elite => 0.5f, UnitConfig.Boss => 0.9f, UnitConfig.Guarded => 1, _ => 0 });
        group = new ActionClipConfig
        {
            Ident = set.Clips.Count + 1,
            DefaultActionLevel = IsGiant ? 20 : 10,
            BodySize = new(width, unit.Height, width),
            BodyCenter = new(0, unit.Height / 2, 0),
            KnockBackResistance = new(weight, weight, weight),
            StunResistance = weight,
        };
        set.Clips.Add(group);
        attacks = 0;
        AddMoves();
        AddBlows();
        AddEnd(Add("Death", Fallen, EActionStatus.Idle, May.Nothing));
    }

    /// <summary>It falls with a sound of its own, and is gone with a pop. A hero stays: he may get up again.</summary>
    private void AddEnd(ActionDefinition death)
    {
        var sound = unit.Grade switch
        {
            _ when IsHero => "snd/hero-death",
            UnitConfig.Elite => "snd/elite-death",
            UnitConfig.Boss => "snd/boss-death",
            _ => "snd/death",
        };
        Happen(death, 0, new PlaySoundEventParams { SoundName = sound });
        if (IsHero) return;
        Happen(death, 0.9f, Moment.Effect(IsGiant ? "fx/pop/large" : "fx/pop").Event!);
        Happen(death, 1, new RemoveEntityEventParams());
    }

    private void AddMoves()
    {
        if (!clips.ContainsKey("Run"))
        {
            Add("Locomotion", Legs, EActionStatus.Idle, May.BeHurt);
            return;
        }
        var stands = Add("Locomotion", Legs, EActionStatus.Idle, May.Everything);
        var runs = Add("Run", Legs, EActionStatus.Idle, May.Everything);
        runs.MoveStatus = EMoveStatus.Move;
        stands.Transitions.Add(new ActionTransition { TargetState = "Run", CheckMove = true, Moving = true });
        runs.Transitions.Add(new ActionTransition { TargetState = "Locomotion", CheckMove = true });
        if (!IsHero) return;

        foreach (var step in new[] { 0.25f, 0.75f }) Happen(runs, step, new PlaySoundEventParams { SoundName = "snd/step" });
        var dash = Add("Rush", Arms, EActionStatus.Roll, May.Nothing);
        dash.StopMotionsOnEnter = true;

        // First the way, then the push along it.
        Happen(dash, 0, new FaceTargetEventParams { FaceMode = EAIFace.EAIF_DASH });
        Happen(dash, 0, new StraightTimeEventParams { Displacement = new(0, 0, 12), DurationMs = 400 });
        Happen(dash, 0, new PlaySoundEventParams { SoundName = "snd/sprint" });

        // The push ends sooner than the dash of a hero who is not yet fast: whoever runs goes on running.
        Happen(dash, 0.85f, new StatusOnEventParams { Status = EStatusName.CanMove });
    }

    private void AddBlows()
    {
        if (IsPet) return;
        Add("LightHit", Legs, EActionStatus.Idle, May.Everything);
        Add("GroundHurt", Struck, EActionStatus.Hit_Ground, May.BeHurt);
        Add("Hurt", Struck, EActionStatus.Hit_Air, May.BeHurt);
        Add("KnockBack", Struck, EActionStatus.Knock_Back, May.BeHurt);
        Add("KnockUp", Struck, EActionStatus.Knock_Up, May.BeHurt).HeightStatus = EHeightStatus.LowAir;
        if (clips.ContainsKey("Dizzy")) Add("Dizzy", Dazed, EActionStatus.Buff_Dizzy, May.BeHurt);
    }

    /// <summary>A state that lasts as long as its clip. One that does not go on for ever leads back to nothing, or to standing.</summary>
    private ActionDefinition Add(string state, int layer, EActionStatus status, May may)
    {
        if (IsPet) may &= ~May.BeHurt;
        var clip = clips[state];
        var action = new ActionDefinition
        {
            // Nobody else has it: sets, groups and states are counted.
            StateId = (set.Ident * 10 + group.Ident) * 100 + group.Actions.Count + 1,
            StateName = state,
            Length = clip.Seconds,
            Loop = clip.Length is null,
            ActionStatus = status,
            CanMove = may.HasFlag(May.Move),
            CanRotate = may.HasFlag(May.Turn),
            CanHurt = may.HasFlag(May.BeHurt),
            CanAttack = may.HasFlag(May.Attack),
            CanDash = may.HasFlag(May.Dash),
        };
        if (!action.Loop && layer != Fallen)
        {
            action.Transitions.Add(new ActionTransition
            {
                TargetState = layer == Legs ? "Locomotion" : Empty, Layer = layer, MatchAll = true,
                ConnectType = EConnectType.ECT_TIME, ConnectTime = 1,
            });
        }
        // Who is stopped does not strike any more: nothing warns of it.
        if (layer is Struck or Dazed) Happen(action, 0, new WarningClearEventParams());
        group.Actions.Add(action);
        return action;
    }

    private void Fill(ActionDefinition action, float blow, Nature nature, IEnumerable<Moment> moments)
    {
        if (IsAmongHeroes) nature = nature with { Might = Heroes.MightOf(set.Ident) };
        foreach (var moment in moments)
        {
            if (moment.Strike is { } strike)
            {
                var range = set.Ident * 100 + (IsAmongHeroes ? AmongHeroes : 0);
                action.BulletEmissions.Add(new BulletEmission
                {
                    BulletIdent = book.Add(strike, range, nature), Time = moment.Time ?? blow, RotationOffset = new(0, moment.Turn, 0),
                });
                continue;
            }
            var what = moment.Event!;
            SetDuration(what, (int)(blow * action.Length * 1000));
            Happen(action, moment.Time ?? UsualTime(what, blow), what);
        }
    }

    /// <summary>Warnings grow, and leaps last, until the blow.</summary>
    private static void SetDuration(ActionEventParams what, int untilBlow)
    {
        if (what is WarningSphereEventParams disc) disc.WarningDuration = untilBlow;
        if (what is WarningPieEventParams pie) pie.WarningDuration = untilBlow;
        if (what is WarningLineEventParams line) line.WarningDuration = untilBlow;
        if (what is JumpTargetEventParams jump) jump.JumpMillis = untilBlow;
    }

    private static float UsualTime(ActionEventParams what, float blow) => what switch
    {
        FindTargetEventParams or FaceTargetEventParams or ActionLevelEventParams or JumpTargetEventParams => 0,
        WarningSphereEventParams or WarningPieEventParams or WarningLineEventParams => 0,

        // The next attack, or the way on, may begin before this one has quite ended.
        StatusOnEventParams { Status: EStatusName.CanAttack or EStatusName.CanMove } => 0.6f,
        _ => blow,
    };

    private static void Happen(ActionDefinition action, float time, ActionEventParams what) =>
        action.Events.Add(new ActionEventEntry { Time = time, Kind = what.EventKind, Params = what });
}
