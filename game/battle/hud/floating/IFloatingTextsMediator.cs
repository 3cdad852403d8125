namespace Vortane.Core.UI.Hud;

/// <summary>Where on the screen numbers and words fly up from things in the world.</summary>
public interface IFloatingTextsMediator
{
    /// <summary>They are made below it.</summary>
    Transform Container { get; }

    /// <param name="targetPosition">In the world; the answer counts within the container.</param>
    Vector3 GetScreenPosition(Vector3 targetPosition);

    /// <summary>A little beside it, so that two texts don't cover each other.</summary>
    Vector3 GetScreenPositionWithRandomOffset(Vector3 targetPosition);
}
