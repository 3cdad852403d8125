/*
 * Shows a currency's icon and its count, written out in full rather than in short notation.
 */
namespace Vortane.Core.UI.Cards;

public class UICurrencyCard<T> : UICard<T> where T : ICurrencyCardData
{
    [Authored] protected Image Icon = null!;
    [Authored] protected Text CountText = null!;

    protected override void UpdateLayout()
    {
        Icon.Sprite = Data.Icon;
        CountText.Content = Data.Count.ToString();
    }
}
