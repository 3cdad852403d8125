namespace Vortane.Meta.Features.Shop;

/// <summary>How a case looks.</summary>
public enum CaseType : byte
{
    Silver = 0,
    Elite = 1,
}
