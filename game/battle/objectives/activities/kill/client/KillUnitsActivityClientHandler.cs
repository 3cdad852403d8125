namespace Vortane.Core.Battle.Client.Activity;

/// <summary>Shows nothing itself: the marks on the units belong to <see cref="KillUnitsActivityClientUIHandler"/>.</summary>
public sealed class KillUnitsActivityClientHandler(KillUnitsTaskSceneData taskSceneData) : ActivityClientHandler<KillUnitsTaskSceneData>(taskSceneData);
