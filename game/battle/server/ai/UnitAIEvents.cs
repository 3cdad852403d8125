namespace Vortane.Core.Battle.Server.UnitAI;

/// <summary>What makes an AI change what it does.</summary>
public enum UnitAIEvents
{
    AttackTargetDetected = 0,
    AttackTargetLost = 1,
    NeedRetreat = 2,
    RetreatCompleted = 3,
}
