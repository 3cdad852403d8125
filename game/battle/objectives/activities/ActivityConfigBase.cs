namespace Vortane.Core.Battle;

/// <summary>The common base of activities and their tasks: this is what travels.</summary>
public abstract class ActivityConfigBase : ScriptableConfig;
