/*
 * Turns the configs of heroes, equipment and currencies into card data and shows the first 32 on
 * pooled cards in a grid. NewHeroPage and RewardsPage pick from All by position, so a change to
 * its order changes them too.
 */
using Engine;
using Vortane.Core.UI;
using Vortane.Core.UI.Cards.Common;
using Vortane.Meta.Features.Inventory.Currency;
using Vortane.Meta.Features.Inventory.Equipment;
using Vortane.Meta.Features.Inventory.Hero;
using Vortane.Meta.Features.Rewarding.Config;

namespace Gallery;

/// <summary>Everything that can be owned, on its card.</summary>
public sealed class CardsPage : GamePage
{
    public override string Title => "Cards";

    internal static IEnumerable<RewardCardData> All(World world)
    {
        var factory = world.Container.Resolve<RewardCardDataFactory>();
        IEnumerable<IRewardable> things =
        [
            .. world.Container.Resolve<HeroService>().Configs.Values, .. world.Container.Resolve<EquipmentService>().Configs.Values, .. world.Container.Resolve<CurrencyService>().Configs.Values,
        ];
        // Evaluated lazily: each enumeration asks the factory for new data. The amounts grow
        // quickly to try short and long numbers: 5, 178, 697 and, for the 32nd card, 166,258.
        return things.Select((thing, i) => factory.Create(thing, 5 + i * i * 173));
    }

    protected override void Show(UiRect page)
    {
        page.AddPanel("veil");
        var grid = page.AddRect("Cards").SceneObject.Add<FlexibleGridLayoutGroup>();
        grid.Rect.Stretch(new Insets(64));
        (grid.CellSize, grid.Spacing, grid.ChildAlignment) = (new(180, 216), new(24), Align.MiddleCenter);
        var pool = page.World.Container.Resolve<UIGenericCardPool>();
        foreach (var data in All(page.World).Take(32))
        {
            var card = pool.Get();
            // Set before SetData, so that the card is filled from data that already allows
            // interaction.
            data.Interactable = true;
            card.SetData(data);
            card.SceneObject.SetParent(grid.SceneObject, keepWorld: false);
        }
    }
}
