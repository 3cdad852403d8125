/*
 * Reports the experience just gained, not the total, to listeners of Received.
 */
namespace Vortane.Core.Services;

public readonly record struct ExpEventData(uint ReceiverId, int Exp);
