namespace Vortane.Core.UI.Screens.Main;

/// <summary>The kinds of badges.</summary>
public enum NotifierType
{
    All = 0,
    Specific = 1,
}
