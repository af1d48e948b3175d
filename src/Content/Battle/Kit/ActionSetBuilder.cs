using Data;

namespace Content;

/// <summary>
/// Builds the action set of a unit: first what all units can do, then its own attacks. It can have up to three attacks, and a hero also a main skill; each
/// lasts as long as the animation of the model. A second builder for the same set adds another group of actions, for example the second phase of a boss.
/// </summary>
internal sealed class ActionSetBuilder
{
    /// <summary>Animation layers, from the lowest up. What the unit may do is decided by the topmost layer that plays an action.</summary>
    private const int LegsLayer = 0, ArmsLayer = 1, HitLayer = 2, DizzyLayer = 3, DeathLayer = 4;

    /// <summary>The state without an action, to which a layer returns when its action is over.</summary>
    private const string Empty = "Empty";

    /// <summary>When a dead monster or pet disappears with a pop, as a share of its death.</summary>
    private const float PopTime = 0.9f;

    private readonly BattleBook book;
    private readonly UnitConfig unit;
    private readonly ActionSetConfig set;
    private readonly Dictionary<string, State> animations;
    private ActionClipConfig group = null!;
    private int attacks;

    /// <param name="book">Receives the actions and bullets.</param>
    /// <param name="actionSet">Id of the action set, which is that of its first unit.</param>
    /// <param name="isGiant">Whether weak hits do not interrupt the unit, even if it is neither an elite nor a boss.</param>
    public ActionSetBuilder(BattleBook book, int actionSet, bool isGiant = false)
    {
        this.book = book;
        unit = book.UnitOf(actionSet);
        IsGiant = isGiant || unit.Grade is UnitConfig.Elite or UnitConfig.Boss;
        if (!book.ActionSets.TryGetValue(actionSet, out set!))
            set = book.ActionSets[actionSet] = new ActionSetConfig { Ident = actionSet, Name = unit.Name };
        animations = States.Of(Roster.Find(unit.ModelAsset)).ToDictionary(state => state.Name);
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

    /// <summary>Last part of the addresses of the unit's effects: its element, or for monsters <see cref="Strike.FoeLook"/>.</summary>
    public string Look => unit.UnitType == (int)EUnitType.MONSTER ? Strike.FoeLook : Element.ToString().ToLowerInvariant();

    /// <summary>Whether the unit can walk while it attacks.</summary>
    public bool AttacksWhileMoving { get; init; }

    /// <summary>Whether normal attacks have the unit's element, too. Otherwise only the main skill has it.</summary>
    public bool AttacksWithElement { get; init; }

    /// <summary>Whether this group of actions is for fights against other heroes.</summary>
    public bool IsAmongHeroes => IsHero && group.Ident == Heroes.TeamGroup;

    private bool IsHero => unit.UnitType == (int)EUnitType.PLAYER;

    private bool IsPet => unit.UnitType == (int)EUnitType.PET;

    private bool IsGiant { get; }

    /// <summary>Level of most actions and hits of the unit.</summary>
    private int UsualLevel => IsGiant ? BreakLevels.Strong : BreakLevels.Normal;

    /// <summary>
    /// Time of the blow, as a share of the action. Heroes strike early; all other units strike at the same point of their movement, so that players learn when
    /// to dodge.
    /// </summary>
    private float BlowTime => IsHero ? 0.45f : 0.6f;

    /// <summary>Id of the first bullet in the actions of a unit. Those that heroes use against other heroes have ids of their own.</summary>
    public static int FirstBulletOf(int actionSet, bool isAmongHeroes) => 100 * actionSet + 1 + (isAmongHeroes ? 50 : 0);

    /// <summary>Adds the next normal attack. The moments are added to those that every attack has.</summary>
    public ActionSetBuilder Attack(params IEnumerable<Moment> moments)
    {
        var mustStand = IsHero && !AttacksWhileMoving;
        var may = May.BeHurt | May.Dash | (AttacksWhileMoving ? May.Move : 0);
        var action = Add($"Attack{++attacks}", ArmsLayer, EActionStatus.Attack, may);
        // A hero who wants to walk does not have to wait for the end of the animation.
        if (mustStand) action.Transitions.Add(new ActionTransition { TargetState = Empty, Layer = ArmsLayer, CheckMove = true, Moving = true });
        AddMoments(action, BlowTime, new AttackTraits(EAttackType.Attack, UsualLevel, AttacksWithElement ? Element : EElementType.NONE),
            [
                Moment.Face(), Moment.Permit(EStatusName.CanAttack), .. mustStand ? [Moment.Permit(EStatusName.CanMove)] : Array.Empty<Moment>(),
                .. IsGiant ? [Moment.ActionLevel(BreakLevels.AboveAll), new WarningClearEventParams()] : Array.Empty<Moment>(),
                // Normal attacks do not interrupt those of another hero: otherwise the hero with the longest range would always win.
                .. IsAmongHeroes ? [Moment.ActionLevel(BreakLevels.AboveNormal)] : Array.Empty<Moment>(), .. moments,
            ]);
        return this;
    }

    /// <summary>
    /// Adds the main skill of a hero. All other units are in slow motion until it ends. After its last strike the player can cut it short with a dash.
    /// </summary>
    public ActionSetBuilder Skill(params IEnumerable<Moment> moments)
    {
        const float blow = 0.6f;
        var action = Add("Skill1", ArmsLayer, EActionStatus.Skill, May.BeHurt);
        AddMoments(action, blow, new AttackTraits(EAttackType.Skill, BreakLevels.Strong, Element),
        [
            new FindTargetEventParams { VisibleOnly = true }, Moment.Face(), Moment.ActionLevel(BreakLevels.Strong),
            Moment.Sound($"snd/{Look}-cast").At(0), Moment.Effect($"fx/cast/{Look}").At(0), Moment.Shake(), .. moments,
            Moment.Permit(EStatusName.CanDash).At(moments.Max(moment => moment.Time ?? blow)),
        ]);
        return this;
    }

    /// <summary>Moves the unit along a curve during the attack that was added last, until an enemy is in its way.</summary>
    public ActionSetBuilder Charging(string curve)
    {
        var action = group.Actions[^1];
        action.PositionCurve = true;
        action.PositionCurveName = curve;
        action.CheckCollider = true;
        return this;
    }

    /// <summary>Adds moments to the unit's death.</summary>
    public ActionSetBuilder Dying(params IEnumerable<Moment> moments)
    {
        AddMoments(group.Actions.Find(action => action.StateName == "Death")!, PopTime, new AttackTraits(EAttackType.NONE, BreakLevels.Normal), moments);
        return this;
    }

    /// <summary>Keeps the body where the unit has died, for units that are revived.</summary>
    public ActionSetBuilder KeepBody()
    {
        group.Actions.Find(action => action.StateName == "Death")!.Events.RemoveAll(entry => entry.Kind == EEvent.EventRemoveEntity);
        return this;
    }

    private void BeginGroup()
    {
        var width = unit.Radius * 2;
        var resistance = unit.Grade switch { UnitConfig.Elite => 0.5f, UnitConfig.Boss => 0.9f, UnitConfig.Guarded => 1, _ => 0 };
        group = new ActionClipConfig
        {
            Ident = set.Clips.Count + 1,
            DefaultActionLevel = UsualLevel,
            BodySize = new(width, unit.Height, width),
            BodyCenter = new(0, unit.Height / 2, 0),
            KnockBackResistance = new(resistance, resistance, resistance),
            StunResistance = resistance,
        };
        set.Clips.Add(group);
        AddMoves();
        AddHitReactions();
        AddDeathEvents(Add("Death", DeathLayer, EActionStatus.Idle, May.Nothing));
    }

    /// <summary>Adds the sound of the death. Monsters and pets then disappear with a pop; a hero's body stays, since he may be revived.</summary>
    private void AddDeathEvents(ActionDefinition death)
    {
        var sound = unit.Grade switch
        {
            _ when IsHero => "snd/hero-death",
            UnitConfig.Elite => "snd/elite-death",
            UnitConfig.Boss => "snd/boss-death",
            _ => "snd/death",
        };
        AddEvent(death, 0, new PlaySoundEventParams { SoundName = sound });
        if (IsHero) return;
        AddEvent(death, PopTime, Moment.Effect(IsGiant ? "fx/pop/large" : "fx/pop").Event!);
        AddEvent(death, 1, new RemoveEntityEventParams());
    }

    private void AddMoves()
    {
        if (!animations.ContainsKey("Run"))
        {
            Add("Locomotion", LegsLayer, EActionStatus.Idle, May.BeHurt);
            return;
        }
        var idle = Add("Locomotion", LegsLayer, EActionStatus.Idle, May.Everything);
        var run = Add("Run", LegsLayer, EActionStatus.Idle, May.Everything);
        run.MoveStatus = EMoveStatus.Move;
        idle.Transitions.Add(new ActionTransition { TargetState = "Run", CheckMove = true, Moving = true });
        run.Transitions.Add(new ActionTransition { TargetState = "Locomotion", CheckMove = true });
        if (!IsHero) return;

        foreach (var step in new[] { 0.25f, 0.75f }) AddEvent(run, step, new PlaySoundEventParams { SoundName = "snd/step" });
        var dash = Add("Rush", ArmsLayer, EActionStatus.Roll, May.Nothing);
        dash.StopMotionsOnEnter = true;

        // Turns the hero first, since he is pushed in the direction in which he looks.
        AddEvent(dash, 0, new FaceTargetEventParams { FaceMode = EAIFace.EAIF_DASH });
        AddEvent(dash, 0, new StraightTimeEventParams { Displacement = new(0, 0, 12), DurationMs = 400 }); // 12 units per second
        AddEvent(dash, 0, new PlaySoundEventParams { SoundName = "snd/sprint" });

        // The animation takes longer than the push while the hero's attack speed is low. From here on he can run again, so that he does not stop in between.
        AddEvent(dash, 0.85f, new StatusOnEventParams { Status = EStatusName.CanMove });
    }

    private void AddHitReactions()
    {
        if (IsPet) return;
        Add("LightHit", LegsLayer, EActionStatus.Idle, May.Everything);
        Add("GroundHurt", HitLayer, EActionStatus.Hit_Ground, May.BeHurt);
        Add("Hurt", HitLayer, EActionStatus.Hit_Air, May.BeHurt);
        Add("KnockBack", HitLayer, EActionStatus.Knock_Back, May.BeHurt);
        Add("KnockUp", HitLayer, EActionStatus.Knock_Up, May.BeHurt).HeightStatus = EHeightStatus.LowAir;
        if (animations.ContainsKey("Dizzy")) Add("Dizzy", DizzyLayer, EActionStatus.Buff_Dizzy, May.BeHurt);
    }

    /// <summary>
    /// Adds an action that lasts as long as its animation. If the animation does not loop, its layer returns to the empty state, and the legs to standing.
    /// </summary>
    private ActionDefinition Add(string state, int layer, EActionStatus status, May may)
    {
        if (IsPet) may &= ~May.BeHurt;
        var animation = animations.GetValueOrDefault(state)
            ?? throw new InvalidDataException($"{unit.ModelAsset} has no movement for '{state}': see its {nameof(MovementSet)} in src/Content/Models/Movements.");
        var action = new ActionDefinition
        {
            // Made of the numbers of the set, the group and the action, so that no two actions have the same id.
            StateId = (set.Ident * 10 + group.Ident) * 100 + group.Actions.Count + 1,
            StateName = state,
            Length = animation.Seconds,
            Loop = animation.Length is null,
            ActionStatus = status,
            CanMove = may.HasFlag(May.Move),
            CanRotate = may.HasFlag(May.Turn),
            CanHurt = may.HasFlag(May.BeHurt),
            CanAttack = may.HasFlag(May.Attack),
            CanDash = may.HasFlag(May.Dash),
        };
        if (!action.Loop && layer != DeathLayer)
        {
            action.Transitions.Add(new ActionTransition
            {
                TargetState = layer == LegsLayer ? "Locomotion" : Empty, Layer = layer, MatchAll = true,
                ConnectType = EConnectType.ECT_TIME, ConnectTime = 1,
            });
        }
        // The interrupted attack will not strike any more, so its warning disappears from the ground.
        if (layer is HitLayer or DizzyLayer) AddEvent(action, 0, new WarningClearEventParams());
        group.Actions.Add(action);
        return action;
    }

    private void AddMoments(ActionDefinition action, float blow, AttackTraits attack, IEnumerable<Moment> moments)
    {
        if (IsAmongHeroes) attack = attack with { DamagePercent = Heroes.DamagePercentOf(set.Ident) };
        foreach (var moment in moments)
        {
            if (moment.Strike is { } strike)
            {
                action.BulletEmissions.Add(new BulletEmission
                {
                    BulletIdent = book.Add(strike, FirstBulletOf(set.Ident, IsAmongHeroes), attack), Time = moment.Time ?? blow, RotationOffset = new(0, moment.Yaw, 0),
                });
                continue;
            }
            var actionEvent = moment.Event!;
            SetDuration(actionEvent, (int)(blow * action.Length * 1000));
            AddEvent(action, moment.Time ?? UsualTime(actionEvent, blow), actionEvent);
        }
    }

    /// <summary>Makes warnings on the ground and jumps last until the blow.</summary>
    private static void SetDuration(ActionEventParams actionEvent, int untilBlow)
    {
        if (actionEvent is WarningSphereEventParams disc) disc.WarningDuration = untilBlow;
        if (actionEvent is WarningPieEventParams pie) pie.WarningDuration = untilBlow;
        if (actionEvent is WarningLineEventParams line) line.WarningDuration = untilBlow;
        if (actionEvent is JumpTargetEventParams jump) jump.JumpMillis = untilBlow;
    }

    private static float UsualTime(ActionEventParams actionEvent, float blow) => actionEvent switch
    {
        FindTargetEventParams or FaceTargetEventParams or ActionLevelEventParams or JumpTargetEventParams => 0,
        WarningSphereEventParams or WarningPieEventParams or WarningLineEventParams => 0,

        // The unit can attack or walk again before its animation has ended.
        StatusOnEventParams { Status: EStatusName.CanAttack or EStatusName.CanMove } => 0.6f,
        _ => blow,
    };

    private static void AddEvent(ActionDefinition action, float time, ActionEventParams actionEvent) =>
        action.Events.Add(new ActionEventEntry { Time = time, Kind = actionEvent.EventKind, Params = actionEvent });
}
