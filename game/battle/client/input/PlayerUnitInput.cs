namespace Vortane.Core.Battle.Client.Unit;

/// <summary>
/// Lets the player control their own unit. Camera and unit always look the same way. Nothing is checked here: the
/// unit's input refuses what is impossible at the moment.
/// </summary>
public sealed class PlayerUnitInput : SceneComponent
{
    /// <summary>Seconds for which a key press is kept that came too early, in the middle of a dodge or a push. A whole dodge takes less.</summary>
    private const double Patience = 0.4;

    private readonly Subscriptions _inputs = new();
    private readonly Subscriptions _units = new();
    private PlayerInput _input = null!;
    private UnitNetwork _unit = null!;
    private BattleCamera _battleCamera = null!;
    private IUIPlayerInputMediator _uiInput = null!;

    /// <summary>The player's last request that the unit could not carry out yet.</summary>
    private Action? _wish;

    private double _wishEnds;

    private UnitNetworkInput UnitInput => _unit.UnitNetworkInput;

    public void Init(BattleCamera battleCamera, PlayerInput input, UnitNetwork unit, IUIPlayerInputMediator uiInput)
    {
        _battleCamera = battleCamera;
        _input = input;
        _unit = unit;
        _uiInput = uiInput;
        var state = unit.UnitNetworkState;
        _units.AddHealth(state, UpdateVisibility);
        _units.Add<Action>(TakeHeldMove, on => state.BehaviourStateChanged += on, off => state.BehaviourStateChanged -= off);
        _units.Add(unit.UnitMovement.RotationSet, UpdateLook);
        _inputs.Add(input.Move, move => UnitInput.Move = move);
        _inputs.Add(input.Look, look => Look(look.X + _battleCamera.YRotation));
        _inputs.Add(input.Reload, () => UnitInput.ExecuteReloading());
        _inputs.Add(input.Ability, () => DoWhenFree(() => UnitInput.ExecuteAbility(0)));
        _inputs.Add(input.ExtraAbility, () => DoWhenFree(() => UnitInput.ExecuteAbility(1)));
        _inputs.Add(input.Ultimate, () => DoWhenFree(() => UnitInput.ExecuteUltimate()));
        _inputs.Add(input.Dodge, () => UnitInput.ExecuteDodge());
        _inputs.Add(input.Emotion, ShowEmotion);
        _inputs.Add(input.Card1, () => UnitInput.SelectCard(0));
        _inputs.Add(input.Card2, () => UnitInput.SelectCard(1));
        _inputs.Add(input.Card3, () => UnitInput.SelectCard(2));
        _inputs.Add(input.RerollCards, () => UnitInput.RerollCards());
        UpdateLook();
        UpdateVisibility();
        TakeHeldMove();
    }

    protected override void Frame()
    {
        if (_wish is not { } wish || _unit.CurrentUnitActionType != UnitActionTypes.None)
            return;
        _wish = null;
        if (World.Clock.Now < _wishEnds)
            wish();
    }

    protected override void WhenDestroyed()
    {
        _inputs.Dispose();
        _units.Dispose();
    }

    private void DoWhenFree(Action wish)
    {
        (_wish, _wishEnds) = (wish, World.Clock.Now + Patience);
        Frame();
    }

    private void UpdateVisibility() => _uiInput.SetActive(!_unit.UnitNetworkState.IsDead);

    /// <summary>
    /// Applies the movement keys that are still held: a unit that is stunned or not there yet has ignored them.
    /// </summary>
    private void TakeHeldMove()
    {
        var held = _input.HeldMove;
        if (!UnitInput.IsStunned && held != Vector2.Zero && held != UnitInput.Move)
            UnitInput.Move = held;
    }

    /// <summary>Called when other code has turned the unit.</summary>
    private void UpdateLook() => Look(UnitInput.YRotation);

    private void Look(float yRotation)
    {
        _battleCamera.YRotation = yRotation;
        UnitInput.YRotation = yRotation;
    }

    private void ShowEmotion(int index)
    {
        if (_unit.UnitEmotionRoster is { } roster && roster.TryGet(index, out var emotion))
            UnitInput.InvokeEmotion(emotion);
    }
}
