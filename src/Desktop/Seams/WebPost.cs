using System.Net;
using Mewbay.Engine;

namespace Mewbay.Desktop;

/// <summary>Sends forms over the web, sealed unless they stay on this machine. Whoever is silent, slow or talks without end gets no more than a few
/// seconds, and the game never waits.</summary>
sealed class WebPost(ILog log, Action<Action> arrived, TimeSpan? patience = null) : IPost
{
    readonly Lazy<HttpClient> client = new(() =>
        new(new SocketsHttpHandler { AllowAutoRedirect = false, UseCookies = false })
        {
            Timeout = patience ?? TimeSpan.FromSeconds(10),
            MaxResponseContentBufferSize = 1 << 16,
        }
    );

    public void Send(string address, IReadOnlyDictionary<string, string> form, Action<string?> answered) =>
        Task.Run(async () =>
        {
            var reply = await Ask(address, form);
            arrived(() => answered(reply));
        });

    async Task<string?> Ask(string address, IReadOnlyDictionary<string, string> form)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || !(uri.Scheme == "https" || uri is { Scheme: "http", IsLoopback: true }))
        {
            log.Fault($"{address} isn't asked: only https is safe");
            return null;
        }
        try
        {
            using var content = new FormUrlEncodedContent(form);
            using var reply = await client.Value.PostAsync(uri, content);
            // A server in trouble hasn't read the letter, whatever its page says.
            if (reply.StatusCode >= HttpStatusCode.InternalServerError)
                reply.EnsureSuccessStatusCode();
            return await reply.Content.ReadAsStringAsync();
        }
        catch (Exception e) when (e is HttpRequestException or OperationCanceledException or InvalidOperationException)
        {
            log.Say($"{uri.Host} gave no answer: {e.Message}");
            return null;
        }
    }
}
