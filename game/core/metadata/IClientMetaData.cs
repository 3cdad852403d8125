namespace Vortane.Infrastructure;

/// <summary>What is known about this installation of the game.</summary>
public interface IClientMetaData
{
    long StartsCount { get; set; }
}
