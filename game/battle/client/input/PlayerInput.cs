namespace Vortane.Core.Systems.Input;

/// <summary>
/// The player's input from any device. Everything in a battle listens to this component, never to a key or button.
/// While it is switched off, such as in an open menu, all held controls count as released.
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

    /// <summary>The index among the emotions that the hero can show.</summary>
    [field: Authored] public SceneEvent<int> Emotion { get; private set; } = new();

    /// <summary>Pressed and released: the ability is cast at that moment.</summary>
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

    /// <summary>
    /// The direction that the player is holding right now, for code that missed the event. Zero while this is switched
    /// off.
    /// </summary>
    public Vector2 HeldMove => _isSubscribed ? _input!.Player.Move.Value : Vector2.Zero;

    /// <summary>Gets the movement of the mouse instead of the hero, while the player chooses something with it.</summary>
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
        // On the press, not on the release: a player who is about to be hit presses hard and long, and would dodge too late.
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
