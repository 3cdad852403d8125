namespace Vortane.Core.UI.Tab;

/// <summary>The toggle of a page.</summary>
public class Tab<T> : Toggle<T>;
