/*
 * Shows the hero class badge only when both class and rarity are known; a hidden badge keeps its
 * last content.
 */
namespace Vortane.Core.UI.Cards.Common.Builders;

public sealed class HeroClassCardBuilder : GenericCardBuilder<IHeroClassCardData>
{
    [Authored] private UIHeroClass _class = null!;

    protected override void Build(IHeroClassCardData? data)
    {
        var isShown = data is { Class: not null, Rarity: not null };
        _class.SceneObject.Active = isShown;
        if (isShown)
            _class.SetData(data!.Rarity!.Value, data.Class!.Value);
    }
}
