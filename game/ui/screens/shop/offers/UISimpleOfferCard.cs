namespace Vortane.Core.UI.Screens.Shop;

/// <summary>The card of an offer, which is pressed as a whole.</summary>
public abstract class UISimpleOfferCard<TData> : UICard<TData>
{
    [Authored("button"), Fill(From.Own)] protected Button Button = null!;

    public event Action<UISimpleOfferCard<TData>>? Clicked;

    protected override void WhenStarted() => Button.Clicked.Add(() => Clicked?.Invoke(this));
}
