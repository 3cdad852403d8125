/*
 * Binds the placements alone, without the report keys, for scenes that use this installer.
 */
namespace Vortane.Core.Systems.Client.Analytics;

public sealed class CurrencyPlacementsInstaller : SceneInstaller
{
    [Authored] private CurrencyPlacementsConfig _placementsConfig = null!;

    public override void Install(Container container) => container.Bind<CurrencyPlacements>().ToSelf().WithArgs(_placementsConfig).Single();
}
