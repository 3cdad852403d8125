using System.Net;

namespace Vortane.Infrastructure;

public interface IHttpResponse
{
    bool IsSuccess { get; }

    HttpStatusCode Status { get; }
}

public interface IHttpResponse<out TResponse> : IHttpResponse
{
    /// <summary>The default where the status is no success.</summary>
    TResponse? Response { get; }
}
