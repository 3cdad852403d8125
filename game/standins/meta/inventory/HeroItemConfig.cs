namespace Vortane.Core;

/// <summary>A hero as the player owns him.</summary>
public sealed class HeroItemConfig : ScriptableConfig
{
    [Authored] private UnitConfig _config = null!;

    public UnitConfig Config => _config;
}
