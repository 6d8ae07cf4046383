using System.Net.Http;
using System.Text;
using Engine;

namespace Game;

/// <summary>Posts a record to an address. Nobody waits for the answer: a dead or slow one is never felt.</summary>
public sealed class RequestManager : Component
{
    static readonly HttpClient _client = new() { Timeout = TimeSpan.FromSeconds(10) };

    public void SendPost(string uri, string data) => _ = Task.Run(async () =>
    {
        try { using var answer = await _client.PostAsync(uri, new StringContent(data, Encoding.UTF8, "application/json")); }
        catch (Exception error) when (error is HttpRequestException or TaskCanceledException or InvalidOperationException or UriFormatException)
        {
            Log.Write($"the play record was not taken: {error.Message}");
        }
    });
}
