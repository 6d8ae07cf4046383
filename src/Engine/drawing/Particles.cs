using System.Numerics;

namespace Engine;

/// <summary>How particles start, move and fade. Pairs are the least and the most; each particle takes a value between.</summary>
public sealed record ParticleSettings
{
    /// <summary>How long new ones appear; a looping system begins again.</summary>
    public float Seconds { get; init; } = 1;
    public bool Loops { get; init; }
    /// <summary>New ones a second.</summary>
    public float Rate { get; init; }
    /// <summary>Many at once, some seconds after the start.</summary>
    public (float At, int Count)[] Bursts { get; init; } = [];
    /// <summary>More than these never live at once.</summary>
    public int Most { get; init; } = 200;

    public (float, float) Life { get; init; } = (0.6f, 1);
    public (float, float) Speed { get; init; } = (1, 2);
    public (float, float) Size { get; init; } = (0.1f, 0.2f);
    /// <summary>Degrees a second.</summary>
    public (float, float) Spin { get; init; }
    /// <summary>They start along the object's upward axis, at most this many degrees beside it.</summary>
    public float Spread { get; init; } = 25;
    /// <summary>They start within this distance of the object.</summary>
    public float Radius { get; init; } = 0.1f;
    /// <summary>Downward, a second each second; negative ones rise like smoke.</summary>
    public float Gravity { get; init; } = 9.81f;
    /// <summary>How fast the air takes their speed away.</summary>
    public float Drag { get; init; }
    /// <summary>They move with their object instead of staying where they were left.</summary>
    public bool StaysWithObject { get; init; }
    /// <summary>They lie on the ground like rings on water instead of facing the eye.</summary>
    public bool LiesFlat { get; init; }
    /// <summary>On the screen they turn their face and their edge to the eye by turns, as falling paper does.</summary>
    public bool Tumbles { get; init; }
    /// <summary>They end where they meet something solid, which the object's components are told.</summary>
    public bool Hits { get; init; }

    /// <summary>Each particle has one of these.</summary>
    public Colour[] Tints { get; init; } = [Colour.White];
    /// <summary>From birth to end, evenly spread: multiplies the tint.</summary>
    public Colour[] Colours { get; init; } = [Colour.White, Colour.White, Colour.Clear];
    /// <summary>From birth to end, evenly spread: multiplies the size.</summary>
    public float[] Sizes { get; init; } = [1];
    public Picture Picture { get; init; } = Dots.Soft;
}

/// <summary>Particles that fly. It knows neither world nor screen, only the place from which new ones come.</summary>
public sealed class Particles(ParticleSettings settings)
{
    internal struct Particle
    {
        public Vector3 Place, Way;
        public float Age, Life, Size, Angle, Spin;
        public Colour Tint;
    }

    readonly Particle[] living = new Particle[settings.Most];
    float time, owed;
    // Bursts up to this moment have appeared.
    float burst;
    uint chance = 0x9e3779b9;

    public ParticleSettings Settings { get; } = settings;
    public int Count { get; private set; }
    /// <summary>New ones still appear.</summary>
    public bool IsEmitting { get; private set; }
    public bool IsPlaying => IsEmitting || Count > 0;

    internal Span<Particle> Living => living.AsSpan(0, Count);

    /// <summary>Begins again; what still flies goes on flying.</summary>
    public void Play() => (IsEmitting, time, owed, burst) = (true, 0, 0, -1);

    public void Stop(bool clear = false)
    {
        IsEmitting = false;
        if (clear) Count = 0;
    }

    public void Step(float seconds, in Matrix4x4 from)
    {
        if (!IsPlaying || seconds <= 0) return;
        Move(seconds);
        if (IsEmitting) Emit(seconds, from);
    }

    void Move(float seconds)
    {
        float kept = MathF.Exp(-Settings.Drag * seconds);
        for (int i = Count - 1; i >= 0; i--)
        {
            ref var one = ref living[i];
            one.Age += seconds;
            if (one.Age >= one.Life)
            {
                Remove(i);
                continue;
            }
            one.Way = (one.Way - new Vector3(0, Settings.Gravity * seconds, 0)) * kept;
            one.Place += one.Way * seconds;
            one.Angle += one.Spin * seconds;
        }
    }

    internal void Remove(int index) => living[index] = living[--Count];

    void Emit(float seconds, in Matrix4x4 from)
    {
        owed += Settings.Rate * (Settings.Loops ? seconds : MathF.Min(seconds, Settings.Seconds - time));
        time += seconds;
        for (; owed >= 1; owed--) Add(from);
        foreach (var (at, count) in Settings.Bursts)
            if (at > burst && at <= time)
                for (int i = 0; i < count; i++) Add(from);
        burst = time;
        if (time < Settings.Seconds) return;
        if (Settings.Loops) (time, burst) = (time % Settings.Seconds, -1);
        else IsEmitting = false;
    }

    void Add(in Matrix4x4 from)
    {
        if (Count == living.Length) return;
        float turn = Next() * MathF.Tau, lean = Maths.ToRadians(Settings.Spread) * MathF.Sqrt(Next()), far = Settings.Radius * MathF.Sqrt(Next());
        var (sin, cos) = MathF.SinCos(turn);
        var side = new Vector3(cos, 0, sin);
        var way = (side * MathF.Sin(lean) + Vector3.UnitY * MathF.Cos(lean)) * Between(Settings.Speed);
        living[Count++] = new Particle
        {
            Place = Settings.StaysWithObject ? side * far : Vector3.Transform(side * far, from),
            Way = Settings.StaysWithObject ? way : Vector3.TransformNormal(way, from),
            Life = Between(Settings.Life),
            Size = Between(Settings.Size),
            Angle = Settings.Spin == default ? 0 : Next() * MathF.Tau,
            Spin = Maths.ToRadians(Between(Settings.Spin)),
            Tint = Settings.Tints[(int)(Next() * Settings.Tints.Length) % Settings.Tints.Length],
        };
    }

    float Between((float Least, float Most) range) => float.Lerp(range.Least, range.Most, Next());

    // Chance of its own: what sparkles may not change what the game draws by lot.
    float Next()
    {
        chance ^= chance << 13;
        chance ^= chance >> 17;
        chance ^= chance << 5;
        return (chance >> 8) / (float)(1 << 24);
    }

    /// <summary>Colour and size at its age.</summary>
    internal (Colour Colour, float Size) LookOf(in Particle one)
    {
        float part = one.Age / one.Life;
        var (colours, sizes) = (Settings.Colours, Settings.Sizes);
        float at = part * (colours.Length - 1);
        int low = Math.Min((int)at, colours.Length - 1), high = Math.Min(low + 1, colours.Length - 1);
        var colour = Colour.From(Colour.Blend(colours[low], colours[high], at - low).Vector * one.Tint.Vector);
        at = part * (sizes.Length - 1);
        (low, high) = (Math.Min((int)at, sizes.Length - 1), Math.Min((int)at + 1, sizes.Length - 1));
        return (colour, one.Size * float.Lerp(sizes[low], sizes[high], at - low));
    }
}
