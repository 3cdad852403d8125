/*
 * Puts the battle's card panel over the harbour yard and fills it with fixed cards, without a
 * running battle. Show copies the yard and the panel, switches on the reroll and selection parts,
 * and only then hands over the cards. The local Card turns an id into its loaded config.
 */
using Engine;
using Vortane.Core.Features.Cards.Client.UI;
using Vortane.Core.Features.Cards.Shared;

namespace Gallery;

/// <summary>A hero has two cards and is offered three more.</summary>
public sealed class BattleCardsPage : IPage
{
    public string Title => "Cards in battle";

    public void Show(SceneObject stage, UiRect screen)
    {
        var content = stage.World.Content;
        stage.World.Copy(content.LoadNow<SceneObject>("harbour/yard"), stage.Transform);
        Stage.Light(stage, new Vector3(0, 15.5f, -12.5f), 40);
        var panel = stage.World.Copy(content.LoadNow<SceneObject>("battle/hud/cards"), screen).Get<UIBattleCardsPanel>()!;
        panel.RerollPanel.Active = true;
        panel.SelectableCardsView.SetActive(true);
        // ToDictionary throws on a duplicate key, so a config may be listed only once here.
        var used = new[] { Card("packed-lunch"), Card("prickly") }.ToDictionary(card => card, card => new UsedCardData(card, 1, TimeSpan.Zero));
        foreach (var card in used.Values)
            panel.UsedBattleCards.AddCard(card);
        panel.SelectableCardsView.UpdateCards([.. new[] { "roll-and-reload", "gluey-gloves", "deep-breath" }.Select(id => new AvailableCardData(Card(id), 1))], used);

        CardConfig Card(string id) => content.LoadNow<CardConfig>($"configs/cards/{id}");
    }
}
