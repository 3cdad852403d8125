using Engine;

namespace Corestone.Runtime;

/// <summary>Adds a random number to a text, as in "Bot_007".</summary>
public sealed class NameGeneratorByTemplate(string template) : INameGenerator
{
    private readonly string _template = template;

    public string Generate() => $"{_template}_{World.Current.Random.Range(0, 999):D3}";
}
