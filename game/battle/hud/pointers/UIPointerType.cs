namespace Vortane.Core.Features.Pointing;

/// <summary>What a pointer leads to.</summary>
public enum UIPointerType
{
    Default = 0,
    Spawner = 1,
    Ally = 2,
    Totem = 3,
}
