/*
 * Carries a web call's outcome; the generic class wraps a plain response and adds the parsed body.
 */
using System.Net;

namespace Vortane.Infrastructure;

/// <inheritdoc/>
public class HttpResponse : IHttpResponse
{
    public virtual bool IsSuccess { get; init; }

    public virtual HttpStatusCode Status { get; init; }
}

/// <inheritdoc cref="IHttpResponse{TResponse}"/>
public class HttpResponse<TResponse>(HttpResponse response) : HttpResponse, IHttpResponse<TResponse>
{
    private readonly HttpResponse _response = response;

    /// <summary>
    /// Reads the wrapped response, so a value set in this class's own initializer wouldn't show.
    /// </summary>
    public override bool IsSuccess => _response.IsSuccess;

    public override HttpStatusCode Status => _response.Status;

    public TResponse? Response { get; set; }
}
