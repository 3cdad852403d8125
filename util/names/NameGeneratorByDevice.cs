using Engine;

namespace Corestone.Runtime;

/// <summary>The device's own name.</summary>
public sealed class NameGeneratorByDevice : INameGenerator
{
    public string Generate() => World.Current.Device.Name;
}
