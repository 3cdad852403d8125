namespace Vortane.Core.Battle.Server.Impact.Affect;

/// <summary>The number of the current repeat when an affect is applied to one target several times.</summary>
/// <param name="CurrentRepeatNumber">From 0.</param>
public readonly record struct AffectHandlerAdditionalData(int TotalRepeatsNumber, int CurrentRepeatNumber);
