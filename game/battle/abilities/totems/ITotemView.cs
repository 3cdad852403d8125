namespace Vortane.Core.Battle.Shared;

/// <summary>The view of a totem.</summary>
public interface ITotemView : IAimTargetView, IFxHolder;
