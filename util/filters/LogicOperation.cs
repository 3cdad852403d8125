/*
 * Selects how LogicOperationExtensions.Evaluate joins two results; OR is the default.
 */
namespace Corestone.Runtime.ObjectFilter;

public enum LogicOperation
{
    OR = 0,
    AND = 1,
    XOR = 2,
}
