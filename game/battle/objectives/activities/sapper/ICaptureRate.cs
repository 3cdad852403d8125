namespace Vortane.Core.Battle.Shared.Activity.Activities.SapperActivity;

/// <summary>Points a second.</summary>
public interface ICaptureRate
{
    float IncreaseRate { get; }

    /// <summary>While nobody is there.</summary>
    float DecreaseRate { get; }
}
