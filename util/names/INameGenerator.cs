namespace Corestone.Runtime;

/// <summary>Makes names for display, such as those of ally bots.</summary>
public interface INameGenerator
{
    string Generate();
}
