namespace Vortane.Infrastructure;

/// <summary>
/// Copies templates and gives every component of the copy the services that it asks for. A component that is requested
/// has to be on the template's root.
/// </summary>
public interface ITemplateFactory
{
    SceneObject Instantiate(SceneObject template, Transform? parent = null);

    SceneObject Instantiate(SceneObject template, Vector3 position, Quaternion rotation, Transform? parent = null);

    T Instantiate<T>(SceneObject template, Transform? parent = null) where T : class;

    T Instantiate<T>(SceneObject template, Vector3 position, Quaternion rotation, Transform? parent = null) where T : class;

    T Instantiate<T>(T template, Transform? parent = null) where T : SceneComponent;

    T Instantiate<T>(T template, Vector3 position, Quaternion rotation, Transform? parent = null) where T : SceneComponent;
}
