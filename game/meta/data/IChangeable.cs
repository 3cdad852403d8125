namespace Vortane.Meta.Features.Common.Service;

/// <summary>A model that notes whether it has changed since it was written.</summary>
public interface IChangeable
{
    bool IsDirty { get; set; }
}
