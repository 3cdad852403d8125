namespace Vortane.Core;

/// <summary>An object with the identifier of a stage; a blank one means none.</summary>
public interface IStageIdentifier
{
    string StageId { get; }
}
