namespace Vortane.Core.Battle.Server.UnitAI;

/// <summary>What an AI can play.</summary>
public interface IAiUnit;
