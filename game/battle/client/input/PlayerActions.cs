/*
 * Finds the battle's actions in an input map and routes their events to IPlayerActions objects.
 * The actions are looked up once, at construction. When AddCallbacks of the base class takes a new
 * object, it calls Subscribe, which only pairs actions with methods; the base class attaches the
 * handlers and detaches them later.
 */
namespace Vortane.Core.Systems.Input;

/// <summary>The controls of the battle by name.</summary>
public sealed class PlayerActions(InputMap map) : ActionMapView<IPlayerActions>(map)
{
    /// <summary>
    /// The names are keys into the map, which CoreInput loads from VortaneInput.json, so a rename
    /// has to be made in both places.
    /// </summary>
    public InputAction Move { get; } = map["Move"];
    public InputAction Look { get; } = map["Look"];
    public InputAction Reload { get; } = map["Reload"];
    public InputAction Ability { get; } = map["Ability"];
    public InputAction ExtraAbility { get; } = map["ExtraAbility"];
    public InputAction Ultimate { get; } = map["Ultimate"];
    public InputAction Dodge { get; } = map["Dodge"];
    public InputAction Emotion { get; } = map["Emotion"];
    public InputAction MuteSelfVoice { get; } = map["MuteSelfVoice"];
    public InputAction MuteParticipantsVoice { get; } = map["MuteParticipantsVoice"];
    public InputAction Card1 { get; } = map["Card1"];
    public InputAction Card2 { get; } = map["Card2"];
    public InputAction Card3 { get; } = map["Card3"];
    public InputAction RerollCards { get; } = map["RerollCards"];

    /// <summary>
    /// An action without a line here would never reach the object. Each line makes three
    /// subscriptions, one for each phase, so the 14 lines make 42 for one object.
    /// </summary>
    protected override void Subscribe(IPlayerActions instance, Action<InputAction, Action<ActionContext>> subscribe)
    {
        subscribe(Move, instance.OnMove);
        subscribe(Look, instance.OnLook);
        subscribe(Reload, instance.OnReload);
        subscribe(Ability, instance.OnAbility);
        subscribe(ExtraAbility, instance.OnExtraAbility);
        subscribe(Ultimate, instance.OnUltimate);
        subscribe(Dodge, instance.OnDodge);
        subscribe(Emotion, instance.OnEmotion);
        subscribe(MuteSelfVoice, instance.OnMuteSelfVoice);
        subscribe(MuteParticipantsVoice, instance.OnMuteParticipantsVoice);
        subscribe(Card1, instance.OnCard1);
        subscribe(Card2, instance.OnCard2);
        subscribe(Card3, instance.OnCard3);
        subscribe(RerollCards, instance.OnRerollCards);
    }
}
