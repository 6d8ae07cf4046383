using Engine;

namespace Game;

/// <summary>Posts a record to an address, when there is one.</summary>
public sealed class RequestManager : Component
{
    public enum e_Platforms { None = 0, Ios = 1, Android = 2 }

    public void SendPost(string uri, string data, Action<bool>? onComplete) { }
}
