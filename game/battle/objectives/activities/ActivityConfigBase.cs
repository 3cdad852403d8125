namespace Vortane.Core.Battle;

/// <summary>The common base of the configs of activities and tasks, which are sent over the network.</summary>
public abstract class ActivityConfigBase : ScriptableConfig;
