namespace Vortane.Core.Features.Pointing;

/// <summary>What a pointer shows. Values that are left out are those of its template.</summary>
public readonly record struct UIPointerData : IUIPointerData
{
    public Sprite? Icon { get; init; }

    /// <summary>Of the frame around the icon.</summary>
    public Color? Color { get; init; }

    /// <summary>Draws attention by pulsing.</summary>
    public bool Pulsation { get; init; }

    public bool HasMessage { get; init; }

    /// <summary>Whether it stays while its target is on the screen.</summary>
    public bool? VisibleInsideViewport { get; init; }
}
