/*
 * Supplies a reward of experience; ReceiveExpService counts a negative one as 0.
 */
namespace Vortane.Core.Services;

public interface IExpSource
{
    int ExpReward { get; }
}
