/*
 * Receives the events of the battle's actions from PlayerActions, which ties each method to one
 * action. A method is called when its action starts, is performed and is cancelled, so an
 * implementation reads context.Phase to tell these apart.
 */
namespace Vortane.Core.Systems.Input;

/// <summary>Gets every event of the battle's controls.</summary>
public interface IPlayerActions
{
    void OnMove(ActionContext context);
    void OnLook(ActionContext context);
    void OnReload(ActionContext context);
    void OnAbility(ActionContext context);
    void OnExtraAbility(ActionContext context);
    void OnUltimate(ActionContext context);
    void OnDodge(ActionContext context);
    void OnEmotion(ActionContext context);
    void OnMuteSelfVoice(ActionContext context);
    void OnMuteParticipantsVoice(ActionContext context);
    void OnCard1(ActionContext context);
    void OnCard2(ActionContext context);
    void OnCard3(ActionContext context);
    void OnRerollCards(ActionContext context);
}
