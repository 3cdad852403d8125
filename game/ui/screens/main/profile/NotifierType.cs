namespace Vortane.Core.UI.Screens.Main;

/// <summary>What a badge speaks for.</summary>
public enum NotifierType
{
    All = 0,
    Specific = 1,
}
