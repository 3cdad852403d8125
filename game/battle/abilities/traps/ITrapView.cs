namespace Vortane.Core.Battle.Shared.Capturing;

/// <summary>How a trap is seen.</summary>
public interface ITrapView : IAimTargetView, IFxHolder;
