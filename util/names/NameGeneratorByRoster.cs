namespace Corestone.Runtime;

/// <summary>
/// Chooses names from a roster and repeats none before all are used. Complete and combined names are equally likely,
/// however many there are of each. If the roster has no names, it returns unique identifiers.
/// </summary>
public sealed class NameGeneratorByRoster : INameGenerator
{
    private readonly bool _isConfigurationValid;
    private readonly List<IInternalNameGenerator> _readyGenerators = [];
    private readonly List<IInternalNameGenerator> _unreadyGenerators = [];

    public NameGeneratorByRoster(INamesRoster namesRoster)
    {
        _isConfigurationValid = namesRoster.PredefinedNamesSet.Count > 0
            || namesRoster.FirstNamesSet.Count > 0
            || namesRoster.SecondNamesSet.Count > 0;
        if (!_isConfigurationValid)
            return;
        if (namesRoster.IsPredefinedNamesEnabled)
            _readyGenerators.Add(new SingleNameGenerator(namesRoster.PredefinedNamesSet));
        if (namesRoster.IsNamesCompositionEnabled)
        {
            _readyGenerators.Add(new CompositeNameGenerator(
                new SingleNameGenerator(namesRoster.FirstNamesSet),
                new SingleNameGenerator(namesRoster.SecondNamesSet)));
        }
    }

    public string Generate()
    {
        // The kinds that are switched on may have no names. Then a second start finds none either.
        for (var starts = 0; _isConfigurationValid && starts < 2; starts++)
        {
            while (_readyGenerators.GetRandom() is { } generator)
            {
                if (generator.TryGenerate(out var name))
                    return name;
                _readyGenerators.Remove(generator);
                _unreadyGenerators.Add(generator);
            }

            StartOver();
        }

        return Guid.NewGuid().ToString();
    }

    private void StartOver()
    {
        _unreadyGenerators.ForEach(generator => generator.Reset());
        _readyGenerators.AddRange(_unreadyGenerators);
        _unreadyGenerators.Clear();
    }
}
