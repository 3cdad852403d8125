/*
 * Shows the count in short notation and hides the text when there is none; a count of 0 is still
 * shown.
 */
namespace Vortane.Core.UI.Cards.Common.Builders;

public sealed class CountableCardBuilder : GenericCardBuilder<ICountableCardData>
{
    [Authored] private Text _countText = null!;

    protected override void Build(ICountableCardData? data)
    {
        _countText.SceneObject.Active = data?.Count is not null;
        if (data?.Count is { } count)
            _countText.Content = count.ToShortNotation();
    }
}
