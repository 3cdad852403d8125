namespace Engine;

/// <summary>Allows events of clips to call this method by its name. It has no parameter or a string.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class ClipEventAttribute : Attribute;
