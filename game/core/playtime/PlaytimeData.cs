namespace Vortane.Infrastructure;

/// <summary>The stored record; its members are named as in the records of earlier versions.</summary>
public sealed class PlaytimeData
{
    /// <summary>Seconds.</summary>
    public float playtime;
}
