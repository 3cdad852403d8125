namespace Vortane.Core.Battle.Server.Impact.Affect;

/// <summary>Which of how many times an affect is applied to one target.</summary>
/// <param name="CurrentRepeatNumber">From 0.</param>
public readonly record struct AffectHandlerAdditionalData(int TotalRepeatsNumber, int CurrentRepeatNumber);
