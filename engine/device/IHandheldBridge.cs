namespace Engine;

/// <summary>Calls into the classes of a phone's system. Objects from there are only passed on.</summary>
public interface IHandheldBridge
{
    /// <summary>A static field of the class that shows the program on the phone, such as "currentActivity".</summary>
    object? GetField(string field);

    /// <summary>Numbers arrive with the width that they are given: a long is not an int there.</summary>
    object? Call(object target, string method, params object[] arguments);

    object? CallStatic(string className, string method, params object[] arguments);
}
