namespace Vortane.Meta.Features.Gacha;

/// <summary>All gachas there are.</summary>
public sealed class GachaRosterConfig : ScriptableConfig
{
    [field: Authored] public GachaConfig[] Gachas { get; init; } = [];
}
