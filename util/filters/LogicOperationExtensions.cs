/*
 * Joins two results that are already computed; for example, XOR gives false for true and true.
 */
namespace Corestone.Runtime.ObjectFilter;

public static class LogicOperationExtensions
{
    public static bool Evaluate(this LogicOperation op, bool a, bool b) => op switch
    {
        LogicOperation.OR => a || b,
        LogicOperation.AND => a && b,
        LogicOperation.XOR => a != b,
        _ => throw new NotImplementedException($"Evaluation for {nameof(LogicOperation)}.{op} is not implemented."),
    };
}
