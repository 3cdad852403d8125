namespace Engine;

/// <summary>Tells which entries would be thrown away, so that no text is built for them.</summary>
public interface ILogFilter
{
    bool Keeps(LogType type);
}
