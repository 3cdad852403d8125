namespace Vortane.Core.Battle.Client.FX;

/// <summary>An icon beside a number that shows what was special about the hit.</summary>
public sealed class DamageIcon
{
    [Authored] public Sprite? Sprite;
    [Authored] public Color Color = Color.White;
}
