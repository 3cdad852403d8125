using Engine;

namespace Corestone.Runtime;

/// <summary>The template with a random number behind it, as in "Bot_007".</summary>
public sealed class NameGeneratorByTemplate(string template) : INameGenerator
{
    private readonly string _template = template;

    public string Generate() => $"{_template}_{World.Current.Random.Range(0, 999):D3}";
}
