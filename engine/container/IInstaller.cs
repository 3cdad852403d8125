namespace Engine;

/// <summary>Binds what belongs together. It is injected itself before it runs.</summary>
public interface IInstaller
{
    void Install(Container container);
}
