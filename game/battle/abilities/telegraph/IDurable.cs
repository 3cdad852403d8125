namespace Vortane.Core.Battle.Shared.Affecting;

/// <summary>What takes as long as it is told.</summary>
public interface IDurable
{
    /// <summary>Seconds.</summary>
    float Duration { get; set; }
}
