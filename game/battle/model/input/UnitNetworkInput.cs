using System.Runtime.CompilerServices;

namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// The one way to steer a unit, for a player's controls and for the server's AI alike. Continuous input (where to go,
/// to look, to aim, whether to shoot) is read from the owner's own copy on the owner's machine, and from the server's
/// copy everywhere else. Single actions are checked where they are requested and again on the server, which alone
/// performs them.
/// <para>While it is switched off, it accepts no input.</para>
/// </summary>
public sealed class UnitNetworkInput : NetComponent
{
    /// <summary>No player turns further, and such large numbers lose their fractions or overflow.</summary>
    private const float MostDegrees = 1e6f;

    /// <summary>Extra seconds for the server's answer, besides the round trip, on an uneven line.</summary>
    private const float AnswerTime = 0.1f;

    /// <summary>
    /// Seconds by which an ability may be ready earlier on the player's machine: on a short line, that one may already have counted
    /// the steps that the server is about to make.
    /// </summary>
    private const double MostAhead = 0.1;

    // The order of these is their order on the wire.
    private readonly SyncVar<Vector3> _aimDirection = new(flows: true);
    private readonly SyncVar<Vector2> _move = new(flows: true);
    private readonly SyncVar<float> _yRotation = new(flows: true);
    private readonly SyncVar<bool> _shootingEnabled = new();

    [Authored, Fill(From.Own)] private UnitNetwork _unitNetwork = null!;

    private Vector3 _localAimDirection;
    private Vector2 _localMove;
    private float _localYRotation;
    private bool _localShootingEnabled;

    /// <summary>The real time by which the server has answered and its shooting has ended.</summary>
    private double _answerAt;

    /// <summary>
    /// On the server: where its player aims from the next step on. Searching for a target takes time, so it is done
    /// only once a step.
    /// </summary>
    private Vector3? _nextAim;

    private readonly EarlyActions _earlyActions = new();

    // Bytes, like the orders of the cards, so that both wrap around at the 256th selection.
    private byte _lastCardSelectionOrder;
    private byte _lastRerolledSelectionOrder;

    public event Action<int>? AbilityExecuting;
    public event Action? UltimateExecuting;
    public event Action? DodgeExecuting;
    public event Action? ReloadExecuting;
    public event Action<int>? CardSelecting;
    public event Action? CardRerolling;

    /// <summary>On the server, when it has accepted a new yaw.</summary>
    public event Action<float>? OnSetYRotation;

    /// <summary>The unit's network identifier, and the emotion that its player wants to show.</summary>
    public event Action<uint, UnitEmotionConfig>? OnEmotion;

    public UnitNetworkState UnitState => _unitNetwork.UnitNetworkState;
    public UnitActionState ActionState => _unitNetwork.UnitActionState;
    public UnitNetworkCards UnitCards => _unitNetwork.UnitNetworkCards;
    public BehaviourState CurrentState => UnitState.BehaviourState;
    public bool IsStunned => CurrentState == BehaviourState.Stun;
    public bool IsDead => UnitState.IsDead;
    public UnitActionTypes CurrentAction => ActionState.CurrentActionType;

    public Vector3 AimDirection => IsLocalPlayer ? _localAimDirection : _aimDirection.Value;

    /// <summary>X to the right, y ahead, relative to the yaw. A captured player moves as the server says.</summary>
    public Vector2 Move
    {
        get => IsLocalPlayer && !UnitState.IsCaptured ? _localMove : _move.Value;
        set
        {
            if (!SwitchedOn)
                return;
            if (IsStunned)
                value = Vector2.Zero;
            _localMove = value;
            if (World.Network.ServerActive)
                _move.Value = value;
            else
                CmdSetMove(value);
        }
    }

    public bool WantsToWalk => !Move.Near(Vector2.Zero);

    /// <summary>Degrees.</summary>
    public float YRotation
    {
        get => IsLocalPlayer ? _localYRotation : _yRotation.Value;
        set
        {
            if (!SwitchedOn)
                return;
            _localYRotation = value;
            if (World.Network.ServerActive)
                TakeYRotation(value);
            else
                CmdSetRotation(value);
        }
    }

    public bool ShootingEnabled => IsLocalPlayer ? _localShootingEnabled : _shootingEnabled.Value;

    /// <summary>
    /// On the player's own client: the player has begun something else, and the server stops shooting as soon as it
    /// hears of it. Shots shown here until then would never have happened.
    /// </summary>
    public bool HasLoweredWeapon => World.Clock.RealNow < _answerAt;

    /// <summary>False shortly before a shot, for weapons that need a steady hand.</summary>
    public bool CanSetAimDirection => SwitchedOn && !_unitNetwork.ShootingLogic.NeedFreeze;

    public bool CanExecuteDodge
    {
        get
        {
            if (!SwitchedOn || IsStunned || IsDead || UnitState.Stamina < DodgeCost)
                return false;
            return CurrentState is BehaviourState.None or BehaviourState.Reload or BehaviourState.MeleeAttack
                || CurrentAction is UnitActionTypes.None or UnitActionTypes.PowerDamage;
        }
    }

    public bool CanMeleeAttack => SwitchedOn && !IsDead && CurrentState == BehaviourState.None && CurrentAction == UnitActionTypes.None;

    public bool CanExecuteReloading => SwitchedOn && _unitNetwork.CanBeginReloading;

    public bool CanSelectCard => UnitCards.HasSelectableCards && _lastCardSelectionOrder == UnitCards.LastCardSelectionOrder;

    public bool CanRerollCards => UnitCards.CanRerollSelectableCards && _lastRerolledSelectionOrder == UnitCards.LastRerolledSelectionOrder;

    /// <summary>The stamina that a dodge takes.</summary>
    public float DodgeCost => TryGetDodge(out var dodge) ? dodge.StaminaCost : 0;

    /// <summary>Null before the unit has its abilities.</summary>
    public UltimateImpactModel? UltimateImpactModel => _unitNetwork.ImpactRoster?.Ultimate;

    private byte CurrentSelectionOrder => (byte)UnitCards.CurrentCardSelectionOrder;

    public bool CanExecuteImpact(IClientImpactModel model) =>
        SwitchedOn && !IsStunned && !IsDead && CurrentAction == UnitActionTypes.None && model.CanExecute;

    public void SetAimDirection(Vector3 aimDirection)
    {
        if (!CanSetAimDirection || aimDirection.Near(AimDirection))
            return;
        _localAimDirection = aimDirection;
        if (World.Network.ServerActive)
            _aimDirection.Value = aimDirection;
        else
            CmdSetAimDirection(aimDirection);
    }

    /// <summary>
    /// On the server, before each step of the shooting: a player on another machine aims at where the target was, so
    /// the aim is moved to where it is now.
    /// </summary>
    public void FollowTarget()
    {
        if (NetObject.Owner is not { IsLocal: false } || !CanSetAimDirection)
            return;
        if (_nextAim is not null || ShootingEnabled)
            _aimDirection.Value = _unitNetwork.AimTargetFinder.FollowTarget(_unitNetwork, _nextAim ?? _aimDirection.Value);
        _nextAim = null;
    }

    /// <summary>On the server, in each step: starts the actions that arrived too early, as soon as the unit is free.</summary>
    public void DoEarlyActions() => _earlyActions.Step();

    public void SetShooting(bool enabled)
    {
        if (!SwitchedOn || enabled == ShootingEnabled)
            return;
        _localShootingEnabled = enabled;
        if (World.Network.ServerActive)
            _shootingEnabled.Value = enabled;
        else
            CmdSetShooting(enabled);
    }

    /// <param name="index">The index in the unit's list of abilities.</param>
    public void ExecuteAbility(int index)
    {
        if (!TryGetAbility(index, out var ability) || !CheckConnected())
            return;
        AbilityExecuting?.Invoke(index);
        if (World.Network.ServerActive)
            ability.Execute();
        else
            CmdExecuteAbility(index);
    }

    public void ExecuteUltimate()
    {
        if (UltimateImpactModel is not { } ultimate || !CanExecuteImpact(ultimate) || !CheckConnected())
            return;
        UltimateExecuting?.Invoke();
        if (World.Network.ServerActive)
        {
            ultimate.Execute();
            UnitState.Energy = 0;
        }
        else
            CmdExecuteUltimate();
    }

    /// <summary>Dodges in the direction of movement, or ahead. On the player's own client it starts at once.</summary>
    public void ExecuteDodge()
    {
        if (!CanExecuteDodge || !CheckConnected())
            return;
        var direction = CalculateDodgeDirByYRotation();
        if (World.Network.ServerActive)
            DodgeOnServer(direction);
        else if (TryGetDodge(out var dodge))
        {
            DodgeExecuting?.Invoke();
            if (CurrentAction == UnitActionTypes.Dodge)
                return;
            // The server continues the reload after the dodge.
            if (CurrentState == BehaviourState.Reload)
                LowerWeapon(dodge.Duration);
            CmdExecuteDodge(direction);
            ActionState.ClientInitAction(dodge, direction);
        }
    }

    public void ExecuteMeleeAttack()
    {
        if (!CanMeleeAttack || !CheckConnected())
            return;
        if (World.Network.ServerActive)
            UnitState.BehaviourState = BehaviourState.MeleeAttack;
        else
            CmdMeleeAttack();
    }

    public void ExecuteReloading()
    {
        if (!CanExecuteReloading || !CheckConnected())
            return;
        ReloadExecuting?.Invoke();
        if (World.Network.ServerActive)
            UnitState.BehaviourState = BehaviourState.Reload;
        else
            CmdExecuteReloading();
    }

    /// <summary>Takes one of the offered cards, once for each offer.</summary>
    public void SelectCard(int index)
    {
        if (!CanSelectCard || !UnitCards.CanSelectCard(index) || !CheckConnected())
            return;
        _lastCardSelectionOrder = CurrentSelectionOrder;
        CardSelecting?.Invoke(index);
        if (World.Network.ServerActive)
            UnitCards.SelectCard(index);
        else
            CmdSelectCard(index);
    }

    /// <summary>Asks for other cards, once for each offer.</summary>
    public void RerollCards()
    {
        // If a card of this offer has just been taken, the server would ignore the request, and no other could follow.
        if (!CanSelectCard || !CanRerollCards || !CheckConnected())
            return;
        _lastRerolledSelectionOrder = CurrentSelectionOrder;
        CardRerolling?.Invoke();
        if (World.Network.ServerActive)
            UnitCards.RerollSelectableCards();
        else
            CmdRerollCards();
    }

    public void InvokeEmotion(UnitEmotionConfig config)
    {
        World.Log.Info($"NetworkInput | EMOTION: local invoke - {config.Name} sender |{NetId}|");
        OnEmotion?.Invoke(NetId, config);
    }

    // ---- requests of the owner's client. NaN or infinite numbers would reach bodies and every other peer.

    [Command]
    public void CmdExecuteAbility(int index)
    {
        if (Relay(index))
            LowerWeapon();
        else
            _earlyActions.DoWhen(() => IsFree() && !IsNearlyReady(index), () => ExecuteAbility(index));
    }

    [Command]
    public void CmdSetAimDirection(Vector3 aimDirection)
    {
        if (!Relay(aimDirection) && float.IsFinite(aimDirection.LengthSquared()))
            _nextAim = aimDirection;
    }

    [Command]
    public void CmdSelectCard(int index)
    {
        if (!Relay(index))
            SelectCard(index);
    }

    [Command]
    public void CmdRerollCards()
    {
        if (!Relay())
            RerollCards();
    }

    [Command]
    public void CmdExecuteDodge(float dirByYRotation)
    {
        if (Relay(dirByYRotation) || !float.IsFinite(dirByYRotation))
            return;
        // A push doesn't hold it up: the dodge ends it.
        _earlyActions.DoWhen(() => CurrentAction != UnitActionTypes.Dodge, () =>
        {
            if (CanExecuteDodge)
                DodgeOnServer(dirByYRotation);
        });
    }

    [Command]
    public void CmdMeleeAttack()
    {
        // Blows don't wait: players' machines ask for them in each step. Nor do they overtake a reload that waits or that an empty
        // magazine needs: on a short line, the next one would begin right at the end of the last.
        if (Relay())
            LowerWeapon();
        else if (_earlyActions.IsEmpty && !_unitNetwork.NeedsReload)
            ExecuteMeleeAttack();
    }

    [Command]
    public void CmdSetMove(Vector2 move)
    {
        if (!Relay(move) && float.IsFinite(move.LengthSquared()))
            _move.Value = move;
    }

    [Command]
    public void CmdExecuteReloading()
    {
        // Reloads also wait for the end of a cast or a blow.
        if (Relay())
            LowerWeapon();
        else
            _earlyActions.DoWhen(() => IsFree() && CurrentState != BehaviourState.MeleeAttack && !_unitNetwork.ImpactState.IsCastingAny, ExecuteReloading);
    }

    [Command]
    public void CmdSetRotation(float rotation)
    {
        if (!Relay(rotation) && Math.Abs(rotation) < MostDegrees)
            TakeYRotation(rotation);
    }

    [Command]
    public void CmdSetShooting(bool enabled)
    {
        if (!Relay(enabled))
            _shootingEnabled.Value = enabled;
    }

    [Command]
    public void CmdExecuteUltimate()
    {
        if (Relay())
            LowerWeapon();
        else
            _earlyActions.DoWhen(IsFree, ExecuteUltimate);
    }

    /// <summary>
    /// A player who comes back to a hero has already selected cards on an earlier copy: the counters go on from there.
    /// </summary>
    protected override void WhenClientStarts()
    {
        if (!IsClientOnly)
            return;
        _lastCardSelectionOrder = (byte)UnitCards.LastCardSelectionOrder;
        _lastRerolledSelectionOrder = (byte)UnitCards.LastRerolledSelectionOrder;
    }

    /// <summary>False, with a warning, when this process is neither server nor client any more.</summary>
    private bool CheckConnected([CallerMemberName] string operation = "") => World.Network.ServerActive || CheckClient(operation);

    /// <param name="after">Seconds from now until the server stops shooting.</param>
    private void LowerWeapon(float after = 0) => _answerAt = World.Clock.RealNow + after + World.Network.Client.RoundTrip + AnswerTime;

    private void TakeYRotation(float rotation)
    {
        _yRotation.Value = rotation;
        OnSetYRotation?.Invoke(rotation);
    }

    /// <summary>Whether the unit neither dodges nor is pushed. The player may not have seen the push yet.</summary>
    private bool IsFree() => CurrentAction == UnitActionTypes.None;

    private bool IsNearlyReady(int index) =>
        _unitNetwork.ImpactRoster?.Abilities.ElementAtOrDefault(index)?.RemainingCooldown.TotalSeconds is > 0 and < MostAhead;

    private void DodgeOnServer(float direction)
    {
        DodgeExecuting?.Invoke();
        _unitNetwork.TryExecuteUnitAction(UnitActionTypes.Dodge, direction);
    }

    private bool TryGetAbility(int index, [NotNullWhen(true)] out AbilityImpactModel? ability)
    {
        ability = _unitNetwork.ImpactRoster?.Abilities.ElementAtOrDefault(index);
        return ability is not null && CanExecuteImpact(ability);
    }

    private bool TryGetDodge([NotNullWhen(true)] out UnitActionConfig? dodge)
    {
        dodge = null;
        return UnitState.UnitConfig?.UnitActionRoster.TryGetAction(UnitActionTypes.Dodge, out dodge) == true;
    }

    /// <summary>A standing unit dodges ahead. Uses the movement that the owner knows before the server has answered.</summary>
    private float CalculateDodgeDirByYRotation() => YRotation - Angles.Signed(Vector2.UnitY, Move);
}
