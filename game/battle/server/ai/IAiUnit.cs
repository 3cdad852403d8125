namespace Vortane.Core.Battle.Server.UnitAI;

/// <summary>A unit that an AI can steer.</summary>
public interface IAiUnit;
