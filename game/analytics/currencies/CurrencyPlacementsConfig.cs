namespace Vortane.Core.Systems.Client.Analytics;

/// <summary>The two gachas whose draws are reported separately.</summary>
public sealed class CurrencyPlacementsConfig : Asset
{
    [Authored] public GachaConfig? gachaClassicConfig;
    [Authored] public GachaConfig? gachaSpecialConfig;
}
