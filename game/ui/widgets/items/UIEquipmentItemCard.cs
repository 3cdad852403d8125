namespace Vortane.Core.UI.Screens.HeroesMenu.Item;

public class UIEquipmentItemCard : UIEquipmentCard<EquipmentItemCardData>
{
    [Authored, Fill(From.Own)] private Button _button = null!;

    public event Action<UIEquipmentItemCard>? Clicked;

    protected override void WhenStarted() => _button.Clicked.Add(() => Clicked?.Invoke(this));
}
