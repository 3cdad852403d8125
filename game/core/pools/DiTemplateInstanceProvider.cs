/*
 * Copies one template component through an ITemplateFactory, for pools whose objects need injected
 * services.
 */
namespace Vortane.Infrastructure;

/// <summary>Makes copies whose components get the services that they ask for.</summary>
public sealed class DiTemplateInstanceProvider<T>(T template, ITemplateFactory templateFactory) : ITemplateInstanceProvider<T>
    where T : SceneComponent
{
    private readonly T _template = template;
    private readonly ITemplateFactory _templateFactory = templateFactory;

    /// <summary>
    /// Resolves the component once, here, so a template without it fails at construction and not at
    /// the first copy.
    /// </summary>
    public DiTemplateInstanceProvider(SceneObject template, ITemplateFactory templateFactory)
        : this(template.Get<T>() ?? throw new ArgumentException($"{template.Name} has no {typeof(T).Name} on its root.", nameof(template)), templateFactory)
    {
    }

    public T Instantiate() => _templateFactory.Instantiate(_template);

    /// <summary>
    /// Removes the whole scene object, not just the component.
    /// </summary>
    public void Destroy(T instance) => instance.SceneObject.Destroy();
}
