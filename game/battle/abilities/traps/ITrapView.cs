namespace Vortane.Core.Battle.Shared.Capturing;

/// <summary>The view of a trap.</summary>
public interface ITrapView : IAimTargetView, IFxHolder;
