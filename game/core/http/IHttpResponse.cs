using System.Net;

namespace Vortane.Infrastructure;

public interface IHttpResponse
{
    bool IsSuccess { get; }

    HttpStatusCode Status { get; }
}

public interface IHttpResponse<out TResponse> : IHttpResponse
{
    /// <summary>The type's default if the request was not successful.</summary>
    TResponse? Response { get; }
}
