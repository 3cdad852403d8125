/*
 * Shows an item as a pooled equipment card in the middle of its holder, with the chance as text.
 * Each layout first returns the previous equipment card, so at most one is held at a time.
 */
namespace Vortane.Core.UI.Screens.Shop;

/// <summary>An item of a case, and how likely it is.</summary>
public sealed class UICaseItemProbabilityCard : UICard<CaseItemProbabilityCardData>
{
    [Authored] private UiRect _cardHolder = null!;
    [Authored] private Text _chanceText = null!;

    private UIEquipmentItemCardPool _equipmentItemCardPool = null!;
    private EquipmentItemFactory _factory = null!;
    private UIEquipmentItemCard? _equipmentItemCard;

    [Inject]
    public void Constructor(UIEquipmentItemCardPool equipmentItemCardPool, EquipmentItemFactory factory) =>
        (_equipmentItemCardPool, _factory) = (equipmentItemCardPool, factory);

    protected override void UpdateLayout()
    {
        ReleaseCard();
        _chanceText.Content = Data.chance.ToChance();
        _equipmentItemCard = _equipmentItemCardPool.Get();
        // The factory creates an item just for display, from the configured id and the rarity of
        // this card.
        _equipmentItemCard.Data = EquipmentItemCardData.From(_factory.Create(Data.config.Id, Data.rarity));
        _equipmentItemCard.SceneObject.SetParent(_cardHolder.SceneObject, keepWorld: false);
        var rect = (UiRect)_equipmentItemCard.Transform;
        rect.AnchorMin = rect.AnchorMax = new Vector2(0.5f);
        rect.AnchoredPosition = Vector2.Zero;
    }

    protected override void WhenDestroyed() => ReleaseCard();

    private void ReleaseCard()
    {
        // The equipment card may already be destroyed, for example together with its parent, and
        // must then not go back to the pool.
        if (_equipmentItemCard is not null && _equipmentItemCard.Exists())
            _equipmentItemCardPool.Release(_equipmentItemCard);
        _equipmentItemCard = null;
    }
}
