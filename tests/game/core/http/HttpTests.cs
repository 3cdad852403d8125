/*
 * Checks how a request object becomes an HTTP call and how the answer comes back. The test class
 * is itself the message handler: Send passes it down through Web, so SendAsync receives the
 * finished request, notes it in _sent and answers with the chosen _status and a fixed JSON body.
 */
using System.Net;

namespace Vortane.Infrastructure.Tests;

public sealed class HttpTests : HttpMessageHandler
{
    private HttpStatusCode _status = HttpStatusCode.OK;
    private string _sent = "";

    /// <summary>
    /// Null values are left out of the query but the question mark remains. The blank at the end is
    /// where SendAsync would put a body.
    /// </summary>
    [Theory]
    [InlineData(2, "a b&c", "GET http://service/items?Page=2&Name=a+b%26c ")]
    [InlineData(null, null, "GET http://service/items? ")]
    public async Task GetCarriesTheRequestInItsAddress(int? page, string? name, string expected)
    {
        await Send(HttpMethod.Get, new Request { Page = page, Name = name });
        Assert.Equal(expected, _sent);
    }

    /// <summary>
    /// The handler sends a count of 3 with either status, so the 0 for NotFound shows that a failed
    /// answer's body isn't used.
    /// </summary>
    [Theory]
    [InlineData(HttpStatusCode.OK, true, 3)]
    [InlineData(HttpStatusCode.NotFound, false, 0)]
    public async Task OtherMethodsCarryJson(HttpStatusCode status, bool isSuccess, int count)
    {
        _status = status;
        var response = await Send(HttpMethod.Post, new Request { Page = 2 });
        // Unlike the query, JSON keeps the null Name.
        Assert.Equal("""POST http://service/items {"Page":2,"Name":null}""", _sent);
        Assert.Equal((isSuccess, status, count), (response.IsSuccess, response.Status, response.Response.Count));
    }

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken token)
    {
        _sent = $"{request.Method} {request.RequestUri} {(request.Content is { } body ? await body.ReadAsStringAsync(token) : "")}";
        return new HttpResponseMessage(_status) { Content = new StringContent("""{"Count":3}""") };
    }

    private Task<IHttpResponse<Answer>> Send(HttpMethod method, Request request) =>
        new Http(new Web(this)).SendAsync<Request, Answer>("http://service/items", request, method, CancellationToken.None);

    private sealed class Request
    {
        public string? Name;

        public int? Page { get; set; }
    }

    private record struct Answer(int Count);
}
