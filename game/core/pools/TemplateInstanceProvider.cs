/*
 * Copies one template component into whichever world is current at the time of each copy.
 */
namespace Vortane.Infrastructure;

/// <summary>Makes plain copies: nothing is injected.</summary>
public sealed class TemplateInstanceProvider<T>(T template) : ITemplateInstanceProvider<T> where T : SceneComponent
{
    private readonly T _template = template;

    /// <summary>
    /// Fails at construction when the template lacks the component, before any copy is asked for.
    /// </summary>
    public TemplateInstanceProvider(SceneObject template)
        : this(template.Get<T>() ?? throw new ArgumentException($"{template.Name} has no {typeof(T).Name} on its root.", nameof(template)))
    {
    }

    public T Instantiate() => World.Current.Copy(_template);

    public void Destroy(T instance) => instance.SceneObject.Destroy();
}
