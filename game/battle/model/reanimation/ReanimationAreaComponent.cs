namespace Vortane.Core.Battle.Shared.Unit.Reanimation;

/// <summary>The ring round a downed hero in which friends help.</summary>
public sealed class ReanimationAreaComponent : AreaOfInterestComponent
{
    [Authored] private SpriteRenderer?[] _renderers = [];

    /// <summary>Modelled for a radius of 1.</summary>
    [Authored] private Transform?[] _scalingObjects = [];

    protected override void SetRadiusInner(float radius)
    {
        foreach (var renderer in _renderers)
        {
            if (renderer.Exists())
                renderer.DrawSize = new Vector2(2 * radius);
        }

        foreach (var scaled in _scalingObjects)
        {
            if (scaled.Exists())
                scaled.LocalScale *= radius;
        }
    }

    protected override void OnDisabledInner() => LoseAllVisitors();
}
