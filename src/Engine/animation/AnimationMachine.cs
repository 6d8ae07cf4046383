namespace Engine;

/// <summary>
/// The states of a kind of body and what leads to them; shared by all bodies of that kind. The first state of a layer
/// is its idle one, to which one-shots return.
/// </summary>
public sealed class AnimationMachine
{
    internal sealed class State
    {
        public required string Name;
        /// <summary>One clip, or several blended by a number: each is played alone at its own value.</summary>
        public required (float At, AnimationClip Clip)[] Clips;
        internal int BlendBy = -1, SpeedBy = -1, Next = -1;
        internal float Fade = 0.2f;

        internal float Seconds => Clips[0].Clip.Seconds;
        internal bool Loops => Clips[0].Clip.Loops;
    }

    internal readonly record struct Path(int Parameter, int? Value, int State);

    public sealed class Layer(AnimationMachine machine, float[]? mask)
    {
        internal readonly List<State> States = [];
        internal readonly List<Path> Paths = [];
        internal float[]? Mask { get; } = mask;

        /// <summary>A state that plays one clip. The fade is how long the change to it takes.</summary>
        public Layer Play(AnimationClip? clip, string? name = null, float fade = 0.2f)
        {
            // Without a clip the layer lets the ones below it through.
            States.Add(new State { Name = name ?? clip?.Name ?? "None", Clips = clip is null ? [] : [(0, clip)], Fade = fade });
            return this;
        }

        /// <summary>A state that mixes clips by a number, such as standing, walking and running by the speed.</summary>
        public Layer Blend(string name, string parameter, params (float At, AnimationClip Clip)[] clips)
        {
            States.Add(new State { Name = name, Clips = clips, BlendBy = machine.Id(parameter) });
            return this;
        }

        /// <summary>The state added last runs as fast as this number says.</summary>
        public Layer Paced(string speed)
        {
            States[^1].SpeedBy = machine.Id(speed);
            return this;
        }

        /// <summary>The state added last begins when the whole number changes to this value.</summary>
        public Layer When(string parameter, int value)
        {
            Paths.Add(new Path(machine.Id(parameter), value, States.Count - 1));
            return this;
        }

        /// <summary>The state added last begins when the trigger is set, and uses it up.</summary>
        public Layer On(string trigger)
        {
            Paths.Add(new Path(machine.Id(trigger), null, States.Count - 1));
            return this;
        }

        /// <summary>The state added last is followed by the named one instead of the idle one.</summary>
        public Layer Then(string state)
        {
            States[^1].Next = IndexOf(state);
            return this;
        }

        internal int IndexOf(string state) => States.FindIndex(found => found.Name == state);
    }

    readonly Dictionary<string, int> parameters = [];

    public List<Layer> Layers { get; } = [];

    /// <summary>A layer over those before it. The mask says how much of each joint it takes; none is all.</summary>
    public Layer AddLayer(float[]? mask = null)
    {
        var layer = new Layer(this, mask);
        Layers.Add(layer);
        return layer;
    }

    /// <summary>The number of a parameter, for calls that come often.</summary>
    public int Id(string parameter)
    {
        if (!parameters.TryGetValue(parameter, out int id)) parameters[parameter] = id = parameters.Count;
        return id;
    }

    internal List<int> StartsAtOne { get; } = [];

    /// <summary>The number begins with 1; all others begin with 0.</summary>
    public AnimationMachine StartAtOne(string parameter)
    {
        StartsAtOne.Add(Id(parameter));
        return this;
    }

    internal IEnumerable<AnimationClip> Clips => Layers.SelectMany(layer => layer.States).SelectMany(state => state.Clips).Select(clip => clip.Clip);
}
