namespace Vortane.Infrastructure;

/// <summary>
/// Calls a JSON service on the web. A GET carries the request's public members in its address, any other method
/// carries the request as JSON. Only a broken connection or an unreadable answer throws, not a status.
/// </summary>
public interface IHttp : IDisposable
{
    Task<IHttpResponse<TResponse>> SendAsync<TRequest, TResponse>(string requestUri, TRequest request, HttpMethod method, CancellationToken token);

    Task<IHttpResponse> SendAsync<TRequest>(string requestUri, TRequest request, HttpMethod method, CancellationToken token);
}
