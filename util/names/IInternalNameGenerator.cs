namespace Corestone.Runtime;

/// <summary>Gives each of its names once, then none until it is reset.</summary>
internal interface IInternalNameGenerator
{
    bool TryGenerate([NotNullWhen(true)] out string? name);

    void Reset();
}
