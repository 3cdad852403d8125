/*
 * Names the kinds of condition a mission score can have.
 */
namespace Vortane.Core.Battle;

public enum ConditionType : byte
{
    MissionCompleted = 0,
    LeadTimeLessThan = 1,
    PlayerDeathsNumberLessThan = 2,
}
