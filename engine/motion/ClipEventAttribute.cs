namespace Engine;

/// <summary>Marks a method that the events of clips may call by its name. It takes nothing or one text.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class ClipEventAttribute : Attribute;
