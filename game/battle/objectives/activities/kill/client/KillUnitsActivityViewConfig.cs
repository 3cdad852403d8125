namespace Vortane.Core.Battle.Client.Activity;

public sealed class KillUnitsActivityViewConfig : ActivityViewConfig<UIActivityPanelItem, UIActivityGoal>
{
    /// <summary>While a target has it, the panel says something else.</summary>
    [field: Authored] public UnitEffectConfig? Effect { get; private set; }

    [field: Authored] public ActivityDescription DescriptionByEffect { get; private set; }
}
