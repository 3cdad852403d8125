namespace Vortane.Core.Battle.Shared;

/// <summary>How a totem is seen.</summary>
public interface ITotemView : IAimTargetView, IFxHolder;
