/*
 * Adds no settings of its own to ScriptableConfig.
 */
namespace Vortane.Core;

public sealed class ImpactConfig : ScriptableConfig;
