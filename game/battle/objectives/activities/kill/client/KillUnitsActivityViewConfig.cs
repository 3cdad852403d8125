namespace Vortane.Core.Battle.Client.Activity;

public sealed class KillUnitsActivityViewConfig : ActivityViewConfig<UIActivityPanelItem, UIActivityGoal>
{
    /// <summary>While a target has this effect, the panel shows another text.</summary>
    [field: Authored] public UnitEffectConfig? Effect { get; private set; }

    [field: Authored] public ActivityDescription DescriptionByEffect { get; private set; }
}
