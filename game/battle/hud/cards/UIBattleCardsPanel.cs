namespace Vortane.Core.Features.Cards.Client.UI;

/// <summary>The cards of the local player's hero, and those on offer.</summary>
public sealed class UIBattleCardsPanel : SceneComponent
{
    [field: Authored] public UISelectableCardsView SelectableCardsView { get; private set; } = null!;

    [field: Authored] public UIUsedBattleCardsView UsedBattleCards { get; private set; } = null!;

    /// <summary>The button that exchanges the offered cards for others.</summary>
    [field: Authored] public SceneObject RerollPanel { get; private set; } = null!;
}
