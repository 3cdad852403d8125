namespace Vortane.Core.UI;

public sealed class UIUpgradableLevel : SceneComponent
{
    [Authored] private LocalText _localizationParams = null!;

    public void SetData(int level) => _localizationParams.Set("LEVEL", level.ToString());
}
