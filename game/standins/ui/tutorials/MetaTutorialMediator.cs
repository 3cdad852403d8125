namespace Vortane.Core;

/// <summary>No menu tutorial is bound yet.</summary>
public abstract class MetaTutorialMediator
{
    public abstract IEnumerable<string> AllStageIds { get; }
    public abstract void Run();
    public abstract void Stop();
}
