namespace Corestone.Runtime;

/// <summary>Makes names to show, such as those of computer-controlled allies.</summary>
public interface INameGenerator
{
    string Generate();
}
