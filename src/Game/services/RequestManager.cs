using System.Collections.Concurrent;
using System.Text;
using Engine;

namespace Game;

/// <summary>Posts a record to an address. Nobody waits for the answer: a dead or slow one is never felt.</summary>
public sealed class RequestManager : Component
{
    static readonly HttpClient _client = new() { Timeout = TimeSpan.FromSeconds(10) };

    readonly ConcurrentQueue<(Action<string?> Tell, string? Answer)> _answers = new();
    Task? _last;

    /// <summary>The answer, or none when the record was not taken, comes with a later frame.</summary>
    public void SendPost(string uri, string data, Action<string?>? onComplete = null) => _last = Task.Run(async () =>
    {
        string? text = null;
        try
        {
            using var answer = await _client.PostAsync(uri, new StringContent(data, Encoding.UTF8, "application/json"));
            if (onComplete is not null && answer.IsSuccessStatusCode) text = await answer.Content.ReadAsStringAsync();
        }
        catch (Exception error) when (error is HttpRequestException or TaskCanceledException or InvalidOperationException or UriFormatException)
        {
            Log.Write($"the play record was not taken: {error.Message}");
        }
        if (onComplete is not null) _answers.Enqueue((onComplete, text));
    });

    // Milliseconds. What is still under way ends with the program.
    protected override void OnApplicationQuit() => _last?.Wait(1000);

    protected override void OnFrame()
    {
        if (_answers.TryDequeue(out var one)) one.Tell(one.Answer);
    }
}
