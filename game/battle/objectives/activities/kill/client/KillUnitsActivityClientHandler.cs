namespace Vortane.Core.Battle.Client.Activity;

/// <summary>The marks on the units belong to <see cref="KillUnitsActivityClientUIHandler"/>.</summary>
public sealed class KillUnitsActivityClientHandler(KillUnitsTaskSceneData taskSceneData) : ActivityClientHandler<KillUnitsTaskSceneData>(taskSceneData);
