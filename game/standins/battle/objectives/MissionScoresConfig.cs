/*
 * Gives missions an authored scores config without any values yet.
 */
namespace Vortane.Core;

public interface IMissionScoresConfig;

public sealed class MissionScoresConfig : ScriptableConfig, IMissionScoresConfig;
