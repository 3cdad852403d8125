namespace Corestone.Runtime;

/// <summary>Returns each of its names once, and no more until it is reset.</summary>
internal interface IInternalNameGenerator
{
    bool TryGenerate([NotNullWhen(true)] out string? name);

    void Reset();
}
