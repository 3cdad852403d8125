namespace Vortane.Core.Battle.Server.UnitAI;

/// <summary>The reasons for an AI to change its state.</summary>
public enum UnitAIEvents
{
    AttackTargetDetected = 0,
    AttackTargetLost = 1,
    NeedRetreat = 2,
    RetreatCompleted = 3,
}
