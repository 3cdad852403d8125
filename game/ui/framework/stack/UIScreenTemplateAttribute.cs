/*
 * Ties a screen class to the address from which UIService loads its template. It isn't inherited,
 * so a derived screen class needs its own.
 */
namespace Vortane.Core.UI;

/// <summary>Where the template of a screen class is found.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class UIScreenTemplateAttribute : Attribute
{
    private readonly string _targetClassName;

    public UIScreenTemplateAttribute(string templateAddress, string targetClassName = "")
    {
        TemplateAddress = templateAddress;
        _targetClassName = targetClassName;
        // Runs when the attribute is read by reflection, thus at the first lookup.
        if (string.IsNullOrWhiteSpace(templateAddress))
            throw new ArgumentException($"Invalid template address for {_targetClassName} screen type.");
    }

    public string TemplateAddress { get; }
}
