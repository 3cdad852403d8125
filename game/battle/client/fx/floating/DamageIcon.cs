namespace Vortane.Core.Battle.Client.FX;

/// <summary>Stands beside a number and tells what was special about the hit.</summary>
public sealed class DamageIcon
{
    [Authored] public Sprite? Sprite;
    [Authored] public Color Color = Color.White;
}
