using System.Numerics;

namespace Engine;

/// <summary>
/// The light of all lamps round the camera, seen from above: for each spot of the ground its colour and where it comes
/// from. Made anew only when a lamp changes or the camera has walked some way.
/// </summary>
sealed class LampMap
{
    public const int Cells = 256;
    /// <summary>Metres.</summary>
    public const float Cell = 0.5f;
    const float Step = 16;

    readonly Vector4[] light = new Vector4[Cells * Cells], places = new Vector4[Cells * Cells];
    int stamp;

    /// <summary>The corner with the lowest x and z.</summary>
    public Vector2 Origin { get; private set; }
    public ReadOnlySpan<Vector4> Light => light;
    /// <summary>Where the light of a spot comes from, weighted by its strength.</summary>
    public ReadOnlySpan<Vector4> Places => places;

    /// <returns>Whether the map is a new one.</returns>
    public bool Follow(Vector3 eye)
    {
        var middle = new Vector2(MathF.Round(eye.X / Step), MathF.Round(eye.Z / Step)) * Step;
        var now = new HashCode();
        now.Add(middle);
        foreach (var lamp in Lamp.Burning)
        {
            now.Add(lamp.Object.PoseStamp);
            now.Add(MathF.Round(lamp.Power * 64));
            now.Add(lamp.Colour);
            now.Add(lamp.Reach);
        }
        int found = now.ToHashCode();
        if (found == stamp) return false;
        stamp = found;
        Origin = middle - new Vector2(Cells * Cell / 2);
        Array.Clear(light);
        Array.Clear(places);
        foreach (var lamp in Lamp.Burning)
            if (lamp.Power > 0) Add(lamp);
        for (int i = 0; i < places.Length; i++)
            if (places[i].W > 0) places[i] /= places[i].W;
        return true;
    }

    void Add(Lamp lamp)
    {
        var at = lamp.Object.Position;
        var colour = lamp.Colour.Vector * lamp.Colour.Vector * lamp.Power;
        bool isRoom = lamp.Room != Vector3.Zero;
        var reach = isRoom ? new Vector2(lamp.Room.X, lamp.Room.Z) : new Vector2(lamp.Reach);
        var middle = (new Vector2(at.X, at.Z) - Origin) / Cell;
        var (low, high) = (middle - reach / Cell, middle + reach / Cell);
        for (int z = Math.Max((int)MathF.Ceiling(low.Y), 0); z <= Math.Min((int)high.Y, Cells - 1); z++)
            for (int x = Math.Max((int)MathF.Ceiling(low.X), 0); x <= Math.Min((int)high.X, Cells - 1); x++)
            {
                float share = 1;
                if (!isRoom)
                {
                    share = 1 - (new Vector2(x, z) - middle).LengthSquared() * Cell * Cell / (lamp.Reach * lamp.Reach);
                    if (share <= 0) continue;
                    share *= share;
                }
                int spot = z * Cells + x;
                light[spot] += colour * share;
                places[spot] += new Vector4(at, 1) * share * lamp.Power;
            }
    }
}
