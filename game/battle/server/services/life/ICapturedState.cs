namespace Vortane.Core.Services;

public interface ICapturedState
{
    /// <summary>Counts: who has been captured twice has to be released twice.</summary>
    bool IsCaptured { get; set; }
}
