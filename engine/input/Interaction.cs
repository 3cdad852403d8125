using System.Globalization;

namespace Engine;

internal enum InteractionKind
{
    /// <summary>The action is performed when the button is pressed.</summary>
    Press,

    /// <summary>The action is performed when the button is released within the duration.</summary>
    Tap,

    /// <summary>The action is performed when the button has been held for the duration.</summary>
    Hold,
}

/// <summary>Determines when a press performs an action, as in "Tap(duration=60)".</summary>
internal sealed record Interaction(InteractionKind Kind, float Seconds)
{
    public static Interaction? Parse(string text)
    {
        if (text.Length == 0)
            return null;
        var open = text.IndexOf('(');
        var kind = Enum.Parse<InteractionKind>(open < 0 ? text : text[..open]);
        var seconds = open < 0
            ? kind == InteractionKind.Hold ? 0.4f : 0.2f
            : float.Parse(text[(text.IndexOf('=') + 1)..].TrimEnd(')'), CultureInfo.InvariantCulture);
        return new Interaction(kind, seconds);
    }
}
