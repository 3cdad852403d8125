namespace Vortane.Core.UI.Cards.Common.Builders;

/// <summary>A hero's picture fills its card; pictures of items are in the middle of theirs.</summary>
public sealed class HeroPictureCardBuilder : GenericCardBuilder<RewardCardData>
{
    [Authored] private Image _hero = null!;
    [Authored] private Image _thing = null!;

    protected override void Build(RewardCardData? data)
    {
        var hero = data?.Entity as HeroItemConfig;
        _hero.SceneObject.Active = hero is not null;
        _thing.SceneObject.Active = hero is null;
        if (hero is not null)
            _hero.Sprite = hero.GetLargeIcon();
    }
}
