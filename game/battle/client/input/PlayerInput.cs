namespace Vortane.Core.Systems.Input;

/// <summary>
/// What the player wants, whatever device he says it with. Everything in a battle listens here and to no key or button.
/// Switched off, as while a menu is open, it lets go of all that was held.
/// </summary>
public sealed class PlayerInput : Component
{
    private readonly Subscriptions _subscriptions = new();
    private CoreInput? _input;
    private bool _isSubscribed;

    [field: Authored] public SceneEvent<Vector2> Move { get; private set; } = new();

    /// <summary>Degrees; X turns the view.</summary>
    [field: Authored] public SceneEvent<Vector2> Look { get; private set; } = new();

    [field: Authored] public SceneEvent Reload { get; private set; } = new();
    [field: Authored] public SceneEvent ExtraAbility { get; private set; } = new();
    [field: Authored] public SceneEvent Ultimate { get; private set; } = new();
    [field: Authored] public SceneEvent Dodge { get; private set; } = new();

    /// <summary>Its place among those that the hero can show.</summary>
    [field: Authored] public SceneEvent<int> Emotion { get; private set; } = new();

    /// <summary>Pressed and let go: that is when it is cast.</summary>
    [field: Authored] public SceneEvent Ability { get; private set; } = new();

    [field: Authored] public SceneEvent AbilityPressed { get; private set; } = new();
    [field: Authored] public SceneEvent AbilityCanceled { get; private set; } = new();
    [field: Authored] public SceneEvent MuteSelfVoice { get; private set; } = new();
    [field: Authored] public SceneEvent MuteParticipantsVoice { get; private set; } = new();
    [field: Authored] public SceneEvent Card1 { get; private set; } = new();
    [field: Authored] public SceneEvent Card2 { get; private set; } = new();
    [field: Authored] public SceneEvent Card3 { get; private set; } = new();
    [field: Authored] public SceneEvent RerollCards { get; private set; } = new();

    public bool IsAbilityPressed { get; private set; }

    /// <summary>Where the player wants to go right now, for whoever could not listen when he said so. None while this is switched off.</summary>
    public Vector2 HeldMove => _isSubscribed ? _input!.Player.Move.Value : Vector2.Zero;

    /// <summary>Gets the way of the mouse in place of the hero, while the player chooses something with it.</summary>
    public Action<Vector2>? LookTaker { get; set; }

    /// <summary>Only a client injects it: a dedicated server has no player.</summary>
    public void ComponentConstructor(CoreInput coreInput)
    {
        _input = coreInput;
        if (!_isSubscribed && SceneObject.ActiveInScene && IsEnabled)
            OnEnabled();
    }

    public void InvokeEmotion(int index) => Emotion.Invoke(index);

    protected override void OnEnabled()
    {
        if (_isSubscribed || _input is null)
            return;
        _isSubscribed = true;
        Subscribe(_input.Player);
        if (HeldMove != Vector2.Zero)
            Move.Invoke(HeldMove);
    }

    protected override void OnDisabled()
    {
        _isSubscribed = false;
        _subscriptions.Dispose();
        if (IsAbilityPressed)
            EndAbilityPress(AbilityCanceled);
        Move.Invoke(Vector2.Zero);
        Look.Invoke(Vector2.Zero);
    }

    private void Subscribe(PlayerActions actions)
    {
        OnCanceled(actions.Move, action => Move.Invoke(action.Value));
        OnPerformed(actions.Move, action => Move.Invoke(action.Value));
        OnPerformed(actions.Look, action => TakeLook(action.Value));
        OnStarted(actions.Reload, Reload.Invoke);
        OnPerformed(actions.Ultimate, _ => Ultimate.Invoke());
        // Whoever is about to be hit presses hard and long: he must not wait for his own finger, and get nothing in the end.
        OnStarted(actions.Dodge, Dodge.Invoke);
        OnPerformed(actions.Emotion, action => Emotion.Invoke((int)action.Value.X));
        OnPerformed(actions.Ability, _ => EndAbilityPress(Ability));
        OnStarted(actions.Ability, BeginAbilityPress);
        OnCanceled(actions.Ability, _ => EndAbilityPress(AbilityCanceled));
        OnPerformed(actions.ExtraAbility, _ => ExtraAbility.Invoke());
        OnPerformed(actions.MuteSelfVoice, _ => MuteSelfVoice.Invoke());
        OnPerformed(actions.MuteParticipantsVoice, _ => MuteParticipantsVoice.Invoke());
        OnPerformed(actions.Card1, _ => Card1.Invoke());
        OnPerformed(actions.Card2, _ => Card2.Invoke());
        OnPerformed(actions.Card3, _ => Card3.Invoke());
        OnPerformed(actions.RerollCards, _ => RerollCards.Invoke());
    }

    private void TakeLook(Vector2 look)
    {
        if (LookTaker is { } taker)
            taker(look);
        else
            Look.Invoke(look);
    }

    private void BeginAbilityPress()
    {
        IsAbilityPressed = true;
        AbilityPressed.Invoke();
    }

    private void EndAbilityPress(SceneEvent outcome)
    {
        IsAbilityPressed = false;
        outcome.Invoke();
    }

    private void OnStarted(InputAction action, Action listener) =>
        _subscriptions.Add<Action<InputAction>>(_ => listener(), on => action.Started += on, off => action.Started -= off);

    private void OnPerformed(InputAction action, Action<InputAction> listener) =>
        _subscriptions.Add(listener, on => action.Performed += on, off => action.Performed -= off);

    private void OnCanceled(InputAction action, Action<InputAction> listener) =>
        _subscriptions.Add(listener, on => action.Canceled += on, off => action.Canceled -= off);
}
