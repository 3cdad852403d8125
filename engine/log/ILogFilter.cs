namespace Engine;

/// <summary>Knows what would be thrown away, so that nobody builds a text for it.</summary>
public interface ILogFilter
{
    bool Keeps(LogType type);
}
