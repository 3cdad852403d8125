using System.Runtime.CompilerServices;

namespace Vortane.Infrastructure;

/// <summary>Checks the arguments of constructors and public operations.</summary>
public static class ThrowHelper
{
    /// <summary>Throws for null and for the default of a value type, such as 0, false or an empty record.</summary>
    public static void ThrowIfArgumentNullOrDefault<TArg>([NotNull] TArg? arg, string argName = "arg")
    {
        if (arg is null || EqualityComparer<TArg>.Default.Equals(arg, default))
            throw new ArgumentNullException(argName);
    }

    /// <summary>Returns the argument, or throws if it is null. For constructors that pass a part of it to their base.</summary>
    public static TArg Given<TArg>(TArg? arg, [CallerArgumentExpression(nameof(arg))] string argName = "") where TArg : class =>
        arg ?? throw new ArgumentNullException(argName);

    public static void ThrowIfArgumentNotFulfillCondition<TArg>(TArg arg, Func<TArg, bool> condition, string argName = "arg")
    {
        ThrowIfArgumentNullOrDefault(condition, nameof(condition));
        if (!condition(arg))
            throw new ArgumentException($"Argument '{argName}' does not fulfill the condition.");
    }

    /// <summary>For objects that must not be disposed twice.</summary>
    public static void ThrowIfDisposed(bool isDisposed, object owner)
    {
        if (isDisposed)
            throw new ObjectDisposedException(null, $"{owner.GetType().Name} already disposed.");
    }
}
