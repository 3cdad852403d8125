/*
 * Sends a request through the world's web client and wraps the reply. Both SendAsync methods go
 * through SendInternalAsync, which puts the request into the query of a GET or into a JSON body
 * otherwise. The status is copied into the response, and only the generic method reads the reply's
 * text.
 */
using System.Globalization;
using System.Net;
using System.Reflection;
using System.Text;

namespace Vortane.Infrastructure;

/// <inheritdoc/>
public sealed class Http(Web web) : IHttp
{
    private static readonly TimeSpan LongestCall = TimeSpan.FromSeconds(100);

    public async Task<IHttpResponse<TResponse>> SendAsync<TRequest, TResponse>(string requestUri, TRequest request, HttpMethod method, CancellationToken token)
    {
        var reply = await SendInternalAsync(requestUri, request, method, token);
        // The text is parsed only on success, since an error reply needn't have the shape of
        // TResponse.
        return new HttpResponse<TResponse>(CreateResponse(reply))
        {
            Response = reply.IsSuccess ? Json.Read<TResponse>(reply.Text) : default,
        };
    }

    public async Task<IHttpResponse> SendAsync<TRequest>(string requestUri, TRequest request, HttpMethod method, CancellationToken token) =>
        CreateResponse(await SendInternalAsync(requestUri, request, method, token));

    public void Dispose()
    {
        // The web client belongs to the world, so it is not disposed here.
    }

    private static HttpResponse CreateResponse(WebReply reply) => new() { IsSuccess = reply.IsSuccess, Status = reply.Status };

    private async Task<WebReply> SendInternalAsync<TRequest>(string requestUri, TRequest request, HttpMethod method, CancellationToken token)
    {
        using var call = method == HttpMethod.Get
            ? new HttpRequestMessage(method, $"{requestUri}?{CreateUrlQuery(request)}")
            : new HttpRequestMessage(method, requestUri) { Content = new StringContent(Json.Write(request), Encoding.UTF8, "application/json") };
        // Awaited here rather than returned as a task, because the using would otherwise dispose
        // the message while it is still being sent.
        return await web.Send(call, LongestCall, token);
    }

    private static string CreateUrlQuery<TRequest>(TRequest request)
    {
        const BindingFlags flags = BindingFlags.Instance | BindingFlags.Public;
        // Reflection promises no order, so sorting by token keeps the query stable. The members
        // are those of TRequest as declared by the caller; additions of a derived runtime type
        // aren't sent.
        var properties = typeof(TRequest).GetProperties(flags)
            .OrderBy(property => property.MetadataToken)
            .Select(property => (property.Name, Value: property.GetValue(request)));
        var fields = typeof(TRequest).GetFields(flags)
            .OrderBy(field => field.MetadataToken)
            .Select(field => (field.Name, Value: field.GetValue(request)));
        // Properties come before fields and nulls are left out: Name "a b", Filter null and Page 2
        // give "Name=a+b&Page=2". The invariant culture keeps 1.5 from becoming "1,5".
        return string.Join('&', properties.Concat(fields)
            .Where(member => member.Value is not null)
            .Select(member => $"{member.Name}={WebUtility.UrlEncode(Convert.ToString(member.Value, CultureInfo.InvariantCulture))}"));
    }
}
