namespace Engine;

public enum PermissionAnswer
{
    Granted,
    Denied,

    /// <summary>The player doesn't want to be asked again.</summary>
    DeniedForGood,
}
