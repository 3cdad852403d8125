namespace Vortane.Core.UI.Hud;

/// <summary>The positions on the screen for numbers and words that float up from objects in the world.</summary>
public interface IFloatingTextsMediator
{
    /// <summary>The parent of the texts.</summary>
    Transform Container { get; }

    /// <param name="targetPosition">In the world; the result is relative to the container.</param>
    Vector3 GetScreenPosition(Vector3 targetPosition);

    /// <summary>A random position near it, so that two texts don't cover each other.</summary>
    Vector3 GetScreenPositionWithRandomOffset(Vector3 targetPosition);
}
