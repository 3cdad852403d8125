namespace Vortane.Core;

/// <summary>Stands for a stage of the lessons; for none with a blank name.</summary>
public interface IStageIdentifier
{
    string StageId { get; }
}
