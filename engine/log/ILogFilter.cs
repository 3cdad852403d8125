namespace Engine;

/// <summary>Says which entries would be dropped, so that no text is created for them.</summary>
public interface ILogFilter
{
    bool Keeps(LogType type);
}
