namespace Vortane.Core.Services;

public interface ICapturedState
{
    /// <summary>Counted: a unit that was captured twice has to be released twice.</summary>
    bool IsCaptured { get; set; }
}
