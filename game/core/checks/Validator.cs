namespace Vortane.Infrastructure;

/// <summary>Helpers for checking lists in content. What has been destroyed counts as missing.</summary>
public static class Validator
{
    public static bool HasDuplicateElements<TElement>(IEnumerable<TElement> elements) => HasDuplicateElements(elements.ToArray());

    public static bool HasDuplicateElements<TElement>(TElement[] elements) => elements.Distinct().Count() != elements.Length;

    public static bool HasNullElements<TElement>(IEnumerable<TElement> elements) => elements.Any(element => !element.Exists());

    /// <summary>True when every element is missing, so for an empty list too.</summary>
    public static bool HasNoElements<TElement>(IEnumerable<TElement> elements) => !elements.Any(element => element.Exists());
}
