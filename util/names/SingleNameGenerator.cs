/*
 * Draws random names from a copy of its collection and removes each from the copy, until Reset
 * copies the collection again.
 */
namespace Corestone.Runtime;

internal sealed class SingleNameGenerator : IInternalNameGenerator
{
    private readonly IReadOnlyCollection<string> _namesSet;
    private List<string> _unusedNames;

    public SingleNameGenerator(IReadOnlyCollection<string> namesSet)
    {
        _namesSet = namesSet;
        Reset();
    }

    public bool TryGenerate([NotNullWhen(true)] out string? name)
    {
        // Null once the list is empty, which ends the names.
        name = _unusedNames.GetRandom();
        return name is not null && _unusedNames.Remove(name);
    }

    [MemberNotNull(nameof(_unusedNames))]
    public void Reset() => _unusedNames = [.. _namesSet];
}
