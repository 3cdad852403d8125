namespace Vortane.Core.Battle;

/// <summary>One task of an activity. Each kind has a config of its own.</summary>
public abstract class ActivityTaskConfig : ActivityConfigBase;
