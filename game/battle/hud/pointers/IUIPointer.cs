namespace Vortane.Core.Features.Pointing;

/// <summary>A pointer on the screen that the viewport moves and turns.</summary>
public interface IUIPointer
{
    void SetParent(Transform? parent);

    /// <param name="position">A pixel.</param>
    void SetPositionAndRotation(Vector2 position, Quaternion rotation);

    void SetInsideViewport(bool isInsideViewport);
}
