namespace Vortane.Core;

/// <summary>Says in which colours an editor draws the area that an ability reaches.</summary>
public sealed class ImpactAreaDrawer : SceneComponent
{
    public static readonly Color DefaultColor = new(0, 1, 0, 0.2f);

    [Authored] public ImpactConfig? ImpactConfig;

    [Authored]
    private Color[] _colors = [new(0, 1, 1, 0.2f), new(0, 0, 1, 0.2f), new(0, 1, 0, 0.2f), new(1, 0, 1, 0.2f), new(1, 0, 0, 0.2f)];

    /// <summary>One for each effect of the ability, in their order.</summary>
    public IReadOnlyList<Color> Colors => _colors;
}
