/*
 * Turns the card data into visible layers and passes clicks on with the card itself as argument.
 * It decides nothing about the selection; the listener reads Data to do that.
 */
namespace Vortane.Core.UI.Screens;

/// <summary>An item that can be selected for a merge. Cards that can't be selected are dimmed.</summary>
public sealed class UIEquipmentItemMergeCard : UIEquipmentCard<EquipmentItemMergeCardData>
{
    [Authored, Fill(From.Own)] private Button _button = null!;
    [Authored] private SceneObject _selectedLayout = null!;
    [Authored] private SceneObject _equippedLayout = null!;
    [Authored] private SceneObject _darkLayout = null!;
    [Authored] private UINotifierView _mergeNotifier = null!;
    [Authored] private SceneObject _maxRarityLayout = null!;

    public event Action<UIEquipmentItemMergeCard>? Clicked;

    protected override void UpdateLayout()
    {
        base.UpdateLayout();
        _selectedLayout.Active = Data.IsSelected;
        _equippedLayout.Active = Data.IsEquipped;
        _maxRarityLayout.Active = Data.IsMaxRarity;
        // Dark for three reasons: finished rarity, already selected, or not selectable now. A
        // selected card is thus dimmed and marked at once, yet its click is still raised, which
        // lets it be deselected.
        _darkLayout.Active = Data.IsMaxRarity || Data.IsSelected || !Data.IsSelectionAvailable;
        if (Data.IsPossibleMerge)
            _mergeNotifier.Show();
        else
            _mergeNotifier.Hide();
    }

    protected override void WhenStarted() => _button.Clicked.Add(() => Clicked?.Invoke(this));
}
