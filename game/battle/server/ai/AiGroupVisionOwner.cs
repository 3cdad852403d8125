namespace Vortane.Core;

/// <summary>The side that an AI group is on.</summary>
public enum AiGroupVisionOwner : byte
{
    Bot = 0,
    Player = 1,
}
