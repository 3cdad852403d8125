using System.Numerics;
using Engine;

namespace Gallery;

/// <summary>Every role that a text can have, and outlines and glow over a lively ground.</summary>
public sealed class TypePage : IPage
{
    private static readonly string[] Roles = ["display", "title", "heading", "body", "soft", "small", "label", "button", "number"];

    public string Title => "Type";

    public void Show(SceneObject stage, UiRect screen)
    {
        screen.AddPanel("back");
        var column = screen.AddColumn("m");
        column.Rect.Stretch(new Vector2(0, 0), new Vector2(0.55f, 1), new Insets(96, 80, 40, 80));
        foreach (var role in Roles)
            column.Rect.AddText($"{char.ToUpperInvariant(role[0])}{role[1..]}: Hold the harbour 0123", role);
    }
}
