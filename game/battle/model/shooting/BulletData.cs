namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>A bullet on its way.</summary>
public sealed class BulletData
{
    public Vector3 Position { get; set; }
    public Vector3 Direction { get; set; }

    /// <summary>How far it still flies.</summary>
    public float Distance { get; set; }

    public IRangeWeapon? RangeWeapon { get; set; }

    /// <summary>What it brings to whom it hits, besides damage.</summary>
    public List<UnitEffectConfig> Effects { get; } = [];
}
