namespace Engine;

/// <summary>Binds a group of related services. It is injected before it runs.</summary>
public interface IInstaller
{
    void Install(Container container);
}
