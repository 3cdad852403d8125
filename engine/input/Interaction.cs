using System.Globalization;

namespace Engine;

internal enum InteractionKind
{
    /// <summary>Performed with the press.</summary>
    Press,

    /// <summary>Performed with a release that comes soon enough.</summary>
    Tap,

    /// <summary>Performed while it is held for long enough.</summary>
    Hold,
}

/// <summary>How a press becomes an action, as written in "Tap(duration=60)".</summary>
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
