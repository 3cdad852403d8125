namespace Vortane.Core.Battle.Client.Unit;

/// <summary>
/// Lets the player steer his own unit. Camera and unit always look the same way. What the unit can't do at the moment its
/// input refuses; here nothing is checked.
/// </summary>
public sealed class PlayerUnitInput : SceneComponent
{
    private readonly Subscriptions _inputs = new();
    private readonly Subscriptions _units = new();
    private PlayerInput _input = null!;
    private UnitNetwork _unit = null!;
    private BattleCamera _battleCamera = null!;
    private IUIPlayerInputMediator _uiInput = null!;

    private UnitNetworkInput UnitInput => _unit.UnitNetworkInput;

    public void Init(BattleCamera battleCamera, PlayerInput input, UnitNetwork unit, IUIPlayerInputMediator uiInput)
    {
        (_battleCamera, _input, _unit, _uiInput) = (battleCamera, input, unit, uiInput);
        var state = unit.UnitNetworkState;
        _units.AddHealth(state, UpdateVisibility);
        _units.Add<Action>(TakeHeldMove, on => state.BehaviourStateChanged += on, off => state.BehaviourStateChanged -= off);
        _units.Add(unit.UnitMovement.RotationSet, UpdateLook);
        _inputs.Add(input.Move, move => UnitInput.Move = move);
        _inputs.Add(input.Look, look => Look(look.X + _battleCamera.YRotation));
        _inputs.Add(input.Reload, () => UnitInput.ExecuteReloading());
        _inputs.Add(input.Ability, () => UnitInput.ExecuteAbility(0));
        _inputs.Add(input.ExtraAbility, () => UnitInput.ExecuteAbility(1));
        _inputs.Add(input.Ultimate, () => UnitInput.ExecuteUltimate());
        _inputs.Add(input.Dodge, () => UnitInput.ExecuteDodge());
        _inputs.Add(input.Emotion, ShowEmotion);
        _inputs.Add(input.Card1, () => UnitInput.SelectCard(0));
        _inputs.Add(input.Card2, () => UnitInput.SelectCard(1));
        _inputs.Add(input.Card3, () => UnitInput.SelectCard(2));
        _inputs.Add(input.RerollCards, () => UnitInput.RerollCards());
        UpdateLook();
        UpdateVisibility();
    }

    protected override void WhenDestroyed()
    {
        _inputs.Dispose();
        _units.Dispose();
    }

    private void UpdateVisibility() => _uiInput.SetActive(!_unit.UnitNetworkState.IsDead);

    /// <summary>A stunned unit takes no keys. Those that are still held when it comes round count from then on.</summary>
    private void TakeHeldMove()
    {
        var held = _input.HeldMove;
        if (!UnitInput.IsStunned && held != Vector2.Zero && held != UnitInput.Move)
            UnitInput.Move = held;
    }

    /// <summary>The unit has been turned by somebody else.</summary>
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
