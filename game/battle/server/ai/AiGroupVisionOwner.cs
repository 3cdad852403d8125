namespace Vortane.Core;

/// <summary>Whose side an AI group is on.</summary>
public enum AiGroupVisionOwner : byte
{
    Bot = 0,
    Player = 1,
}
