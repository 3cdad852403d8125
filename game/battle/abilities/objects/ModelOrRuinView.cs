namespace Vortane.Core.Battle.Shared;

/// <summary>Shows an object while it is whole, and then its destruction.</summary>
public abstract class ModelOrRuinView : SceneComponent
{
    [field: Authored] public SceneObject Model { get; private set; } = null!;

    /// <summary>It plays when it is activated.</summary>
    [field: Authored] public SceneObject DestroyVfx { get; private set; } = null!;

    public void SetActive(bool isWhole)
    {
        Model.Active = isWhole;
        DestroyVfx.Active = !isWhole;
    }
}
