/*
 * Builds the CardModel of a used card: the stack level selects the effects, and the card's level
 * selects the action within each effect.
 */
namespace Vortane.Core.Features.Cards.Server;

public sealed class CardModelFactory(CardEffectActionFactory actionFactory)
{
    /// <summary>
    /// The effects are passed as delegates because creating a CardEffectModel applies it at once.
    /// CardModel runs them in turn and can undo the earlier ones if a later one throws.
    /// </summary>
    public CardModel Create(UnitNetwork unitNetwork, UsedCardData cardData) => new(
        unitNetwork.World.Log, cardData,
        cardData.Config.GetEffects(cardData.StackLevel).Select(effect => (Func<CardEffectModel>)(() => CreateEffectModel(unitNetwork, effect, cardData))));

    public CardEffectModel CreateEffectModel(UnitNetwork unitNetwork, CardEffectData effectData, UsedCardData cardData) =>
        new(actionFactory.Create(unitNetwork, effectData.GetAction(cardData.Level), cardData.StartTime));
}
