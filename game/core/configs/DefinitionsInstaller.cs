namespace Vortane.Infrastructure;

/// <summary>Lets every class ask for the configs of a type.</summary>
public sealed class DefinitionsInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<IConfigRepository>().To<ConfigRepository>().Single();
        container.Bind(typeof(IConfigAccessor<>)).To(typeof(ConfigAccessor<>)).Single();
        container.Bind(typeof(IConfigCollection<>)).To(typeof(ConfigCollection<>)).Single();
    }
}
