namespace Corestone.Runtime;

/// <summary>
/// Makes names from a first and a second part. It ends when all second parts are used; the first parts are repeated.
/// </summary>
internal sealed class CompositeNameGenerator(IInternalNameGenerator generator1, IInternalNameGenerator generator2) : IInternalNameGenerator
{
    private readonly IInternalNameGenerator _generator1 = generator1;
    private readonly IInternalNameGenerator _generator2 = generator2;

    public bool TryGenerate([NotNullWhen(true)] out string? name)
    {
        if (!_generator1.TryGenerate(out var first))
        {
            _generator1.Reset();
            _generator1.TryGenerate(out first);
        }

        name = _generator2.TryGenerate(out var second) ? first + second : null;
        return name is not null;
    }

    public void Reset()
    {
        _generator1.Reset();
        _generator2.Reset();
    }
}
