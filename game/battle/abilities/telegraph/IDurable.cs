namespace Vortane.Core.Battle.Shared.Affecting;

/// <summary>Something whose duration can be set.</summary>
public interface IDurable
{
    /// <summary>Seconds.</summary>
    float Duration { get; set; }
}
