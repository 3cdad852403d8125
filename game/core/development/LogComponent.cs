namespace Vortane.Core;

/// <summary>Lets the events of a scene write coloured lines into the log.</summary>
public sealed class LogComponent : Component
{
    [Authored] private Color _defaultColor = new(0.5f, 0.5f, 0.5f);

    [Callable]
    public void Log(string message) => Log(message, _defaultColor);

    public void Log(string message, Color color)
    {
        if (IsEnabled)
            World.Log.Info(message.ColorizeHtml($"#{color.ToHex()[..6]}"));
    }
}
