namespace Corestone.Runtime;

/// <summary>The headings of groups of fields in an editor.</summary>
public static class Titles
{
    public const string Settings = "Settings";
    public const string References = "References";
    public const string DebugDeps = "Debug Dependencies";
    public const string DebugInfo = "Debug Info";
    public const string DebugControls = "Debug Controls";
}
