namespace Engine;

/// <summary>
/// A phone that only writes down what it is asked: <c>vibrator.vibrate(100L)</c>. An object from it is the text of
/// the call that gave it, unless <see cref="Answers"/> has something for that text.
/// </summary>
public sealed class TestBridge : IHandheldBridge
{
    public List<string> Calls { get; } = [];

    public Dictionary<string, object?> Answers { get; } = [];

    public object? GetField(string field) => Answer(field);

    public object? Call(object target, string method, params object[] arguments) => CallStatic(target.ToString()!, method, arguments);

    public object? CallStatic(string className, string method, params object[] arguments) =>
        Answer($"{className}.{method}({string.Join(", ", arguments.Select(Write))})");

    private object? Answer(string call)
    {
        Calls.Add(call);
        return Answers.GetValueOrDefault(call, call);
    }

    private static string Write(object argument) => argument switch
    {
        long number => $"{number}L",
        Array list => $"[{string.Join(", ", list.Cast<object>().Select(Write))}]",
        _ => argument.ToString()!,
    };
}
