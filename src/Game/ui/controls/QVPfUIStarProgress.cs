using System.Numerics;
using Engine;

namespace Game;

/// <summary>A row of stars that fill one after another up to a score such as 3.5.</summary>
public sealed class QVPfUIStarProgress : Component
{
    public Image[] _images = [];

    public void ShowProgress(float ratingScore, float speedPerOneStar)
    {
        StopRoutines();
        StartRoutine(Fill(ratingScore, speedPerOneStar));
    }

    /// <summary>The same for who waits for its end, or wants to hear of each star as it begins to fill.</summary>
    public IEnumerator<Wait> Fill(float ratingScore, float speedPerOneStar, Action<int>? onStar = null)
    {
        foreach (var star in _images) star.Fill = 0;
        for (int i = 0; i < _images.Length && ratingScore > i; i++)
        {
            float target = MathF.Min(ratingScore - i, 1), fill = 0;
            onStar?.Invoke(i);
            while (fill < target)
            {
                fill = speedPerOneStar > 0 ? MathF.Min(fill + Time.Delta / speedPerOneStar, target) : target;
                _images[i].Fill = fill;
                yield return Wait.Frame;
            }
        }
    }

    public Vector3 GetImageItemPosition(int index) =>
        _images.Length == 0 ? Vector3.Zero : _images[Math.Clamp(index, 0, _images.Length - 1)].Object.Rectangle!.Centre;
}
