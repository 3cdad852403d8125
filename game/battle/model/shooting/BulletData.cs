namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>A bullet in flight.</summary>
public sealed class BulletData
{
    public Vector3 Position { get; set; }
    public Vector3 Direction { get; set; }

    /// <summary>The distance that it can still fly.</summary>
    public float Distance { get; set; }

    public IRangeWeapon? RangeWeapon { get; set; }

    /// <summary>The effects that it gives to what it hits, besides damage.</summary>
    public List<UnitEffectConfig> Effects { get; } = [];
}
