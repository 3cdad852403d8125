namespace Engine;

/// <summary>Where to look, in this order.</summary>
[Flags]
public enum From
{
    Own = 1,
    Children = 2,
    Parents = 4,
}

/// <summary>
/// If content leaves this reference out, it is set to the first matching component. A list gets all of them, unless
/// content sets an empty list.
/// </summary>
/// <param name="inactive">Finds components on inactive objects too.</param>
[AttributeUsage(AttributeTargets.Field)]
public sealed class FillAttribute(From from, bool inactive = false) : Attribute
{
    public From From => from;

    public bool Inactive => inactive;
}
