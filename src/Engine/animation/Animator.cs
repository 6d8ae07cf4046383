/*
 * Poses a body from the states of its machine. RunAll evaluates the enabled animators in turn;
 * Evaluate starts from the rest pose taken in OnCreate, lets each layer follow its paths, advance
 * its clock and blend over the layers before it, then writes the joints and changed shape weights.
 * The setters only record numbers and triggers, which wait for the next Evaluate. The arrays
 * values, changed and triggers are indexed by the machine's parameter ids, while layers runs
 * parallel to machine.Layers and is filled by Rebind.
 */
namespace Engine;

/// <summary>Plays the states of a machine on a body. Switching its object off starts it afresh.</summary>
public sealed class Animator : Component
{
    struct Playing
    {
        /// <summary>
        /// Before is -1 when there is nothing to fade from.
        /// </summary>
        public int State, Before;
        /// <summary>
        /// Faded runs from 0, all of the state before, to 1, all of this one.
        /// </summary>
        public float Time, TimeBefore, Faded;
    }

    static readonly List<Animator> all = [];

    static Animator() => Run.OnEnd(all.Clear);

    AnimationMachine machine = new();
    /// <summary>
    /// shown holds the weights last sent to the mesh, so that only differences are sent.
    /// </summary>
    float[] values = [], shown = [];
    // A number that was changed since the last frame, and a trigger that nobody has used yet.
    bool[] changed = [], triggers = [];
    Playing[] layers = [];
    /// <summary>
    /// Null until OnCreate. whole gathers the layers, one and other hold the two sides of a fade,
    /// blended the second clip of a mix.
    /// </summary>
    BodyPose? rest, whole, one, other, blended;

    /// <summary>The joints that the machine's clips know by their place in this list.</summary>
    public SceneObject[] Joints { get; set; } = [];
    /// <summary>Takes the weights of the body's shapes.</summary>
    public MeshRenderer? Shaped { get; set; }
    public float Speed { get; set; } = 1;

    public AnimationMachine Machine
    {
        get => machine;
        set
        {
            machine = value;
            Rebind();
        }
    }

    public void SetInteger(string parameter, int value) => SetFloat(parameter, value);
    /// <summary>
    /// The cast cuts towards zero: 2.9 reads as 2.
    /// </summary>
    public int GetInteger(string parameter) => (int)GetFloat(parameter);

    public float GetFloat(string parameter)
    {
        int id = machine.Id(parameter);
        return id < values.Length ? values[id] : 0;
    }

    public void SetFloat(string parameter, float value)
    {
        int id = Place(parameter);
        // An equal value does not count as a change, so setting the same number every frame starts
        // no path again.
        if (values[id] == value) return;
        values[id] = value;
        changed[id] = true;
    }

    /// <summary>Goes towards the value over about the given time.</summary>
    public void SetFloat(string parameter, float value, float dampSeconds, float seconds)
    {
        float now = GetFloat(parameter);
        // Covers only a share of the distance per call, so it must be called repeatedly: with a
        // share of 0.25, 2 moves to 4 on its way to 10. Without damping it jumps, which also
        // avoids dividing by zero.
        SetFloat(parameter, dampSeconds <= 0 ? value : now + (value - now) * Maths.Damp(1 / dampSeconds, seconds));
    }

    /// <summary>Stays set until a state uses it.</summary>
    public void SetTrigger(string parameter) => SetTrigger(Place(parameter), true);
    public void ResetTrigger(string parameter) => SetTrigger(Place(parameter), false);
    void SetTrigger(int id, bool isSet) => triggers[id] = isSet;

    int Place(string parameter)
    {
        int id = machine.Id(parameter);
        MakeRoom(id);
        return id;
    }

    void MakeRoom(int id)
    {
        // One check serves all three arrays because they grow only here, together; id 4 gives each
        // a length of 5.
        if (id >= values.Length)
        {
            Array.Resize(ref values, id + 1);
            Array.Resize(ref changed, id + 1);
            Array.Resize(ref triggers, id + 1);
        }
    }

    /// <summary>Plays a state from its start, without a fade.</summary>
    public void Play(string state)
    {
        int found = machine.Layers[0].IndexOf(state);
        if (found >= 0) layers[0] = new Playing { State = found, Before = -1, Faded = 1 };
    }

    public string StateOf(int layer = 0) => machine.Layers[layer].States[layers[layer].State].Name;

    /// <summary>The length of a clip at speed 1; 0 when the body does not know it.</summary>
    public float SecondsOf(string clip)
    {
        foreach (var known in machine.Clips)
            if (known.Name == clip) return known.Seconds;
        return 0;
    }

    /// <summary>Everything back to the beginning: idle, all numbers as the machine starts, no trigger set.</summary>
    public void Rebind()
    {
        // Clearing leaves changed false, so the starting values set off no path.
        Array.Clear(values);
        Array.Clear(changed);
        Array.Clear(triggers);
        foreach (int id in machine.StartsAtOne)
        {
            MakeRoom(id);
            values[id] = 1;
        }
        Array.Resize(ref layers, machine.Layers.Count);
        Array.Fill(layers, new Playing { Before = -1, Faded = 1 });
    }

    protected internal override void OnCreate()
    {
        // Joints and Shaped must be set by now: their counts size every pose, and the joints'
        // present placement becomes the rest.
        int shapes = Shaped?.Mesh?.Shapes.Count ?? 0;
        shown = new float[shapes];
        rest = new BodyPose(Joints.Length, shapes);
        for (int i = 0; i < Joints.Length; i++)
            (rest.Positions[i], rest.Turns[i], rest.Scales[i]) = (Joints[i].LocalPosition, Joints[i].LocalRotation, Joints[i].LocalScale);
        (whole, one, other, blended) = (new(Joints.Length, shapes), new(Joints.Length, shapes), new(Joints.Length, shapes), new(Joints.Length, shapes));
    }

    protected internal override void OnEnable() => all.Add(this);

    protected internal override void OnDisable()
    {
        all.Remove(this);
        Rebind();
    }

    internal static void RunAll()
    {
        // The try sits inside the loop so that one failing animator does not stop those after it.
        for (int i = 0; i < all.Count; i++)
            try { all[i].Evaluate(Time.Delta); }
            catch (Exception error) { Log.Caught(error, $"animation of {all[i].Object.Name}"); }
    }

    /// <summary>Moves on by some seconds and poses the body; 0 shows the pose as it stands.</summary>
    public void Evaluate(float seconds)
    {
        if (rest is null) return;
        seconds *= Speed;
        whole!.CopyFrom(rest);
        for (int i = 0; i < layers.Length; i++)
        {
            var layer = machine.Layers[i];
            ref var playing = ref layers[i];
            FollowPaths(layer, ref playing);
            Advance(layer, ref playing, seconds);
            Pose(layer, playing);
        }
        // Cleared after the last layer, so that all layers can answer the same change. A trigger,
        // in contrast, is used up by the first path that takes it.
        Array.Clear(changed);
        for (int i = 0; i < Joints.Length; i++)
        {
            Joints[i].LocalPosition = whole.Positions[i];
            Joints[i].LocalRotation = whole.Turns[i];
            Joints[i].LocalScale = whole.Scales[i];
        }
        for (int i = 0; i < shown.Length; i++)
        {
            // Shapes that no clip moves belong to the game: an animal's age, for example.
            if (shown[i] == whole.Shapes[i]) continue;
            shown[i] = whole.Shapes[i];
            Shaped!.SetWeight(i, shown[i]);
        }
    }

    void FollowPaths(AnimationMachine.Layer layer, ref Playing playing)
    {
        foreach (var path in layer.Paths)
        {
            if (path.Parameter >= values.Length) continue;
            if (path.Value is { } value)
            {
                // Needs a fresh change to exactly this value, and does not restart a state that is
                // already playing. A trigger path does restart it.
                if (!changed[path.Parameter] || values[path.Parameter] != value || playing.State == path.State) continue;
            }
            else if (!triggers[path.Parameter]) continue;
            else triggers[path.Parameter] = false;
            Go(ref playing, path.State);
        }
    }

    /// <summary>
    /// Time and Faded begin at 0. A fade still under way is dropped: only the state just left is
    /// kept to fade from.
    /// </summary>
    static void Go(ref Playing playing, int state) =>
        playing = new Playing { State = state, Before = playing.State, TimeBefore = playing.Time };

    void Advance(AnimationMachine.Layer layer, ref Playing playing, float seconds)
    {
        var state = layer.States[playing.State];
        // A negative SpeedBy means plain time; otherwise the parameter scales it, so 0.1 seconds
        // at value 2 count as 0.2.
        playing.Time += state.SpeedBy < 0 ? seconds : seconds * ValueOf(state.SpeedBy);
        playing.TimeBefore += seconds;
        // The entered state's Fade sets the length: 0.05 seconds of a 0.2 second fade add 0.25.
        playing.Faded = state.Fade <= 0 ? 1 : MathF.Min(playing.Faded + seconds / state.Fade, 1);
        // A finished clip that does not loop goes to Next, or to state 0 if Next is negative.
        // State 0 without a Next stays where it is.
        if (state.Clips.Length > 0 && !state.Loops && playing.Time >= state.Seconds && (state.Next >= 0 || playing.State != 0))
            Go(ref playing, Math.Max(state.Next, 0));
    }

    void Pose(AnimationMachine.Layer layer, in Playing playing)
    {
        Write(layer.States[playing.State], playing.Time, one!);
        if (playing.Faded < 1 && playing.Before >= 0)
        {
            Write(layer.States[playing.Before], playing.TimeBefore, other!);
            // Eases both ends of the fade: 0.25 becomes about 0.16.
            float way = playing.Faded * playing.Faded * (3 - 2 * playing.Faded);
            // The result lands in other, so the two swap and one holds the finished pose without a
            // copy.
            other!.BlendTo(one!, way);
            (one, other) = (other, one);
        }
        // With a mask, BlendTo leaves the shape weights alone.
        whole!.BlendTo(one!, 1, layer.Mask);
    }

    void Write(AnimationMachine.State state, float time, BodyPose into)
    {
        // A state without a clip shows what lies below its layer.
        into.CopyFrom(state.Clips.Length == 0 ? whole! : rest!);
        if (state.Clips.Length == 0) return;
        if (state.BlendBy < 0 || state.Clips.Length == 1)
        {
            state.Clips[0].Clip.Write(into, time);
            return;
        }
        // Picks the two neighbouring clips, relying on At ascending. With clips at 0, 2 and 5, a
        // value of 3 mixes the last two with part 1/3; values outside the range show the end clip
        // alone.
        float value = ValueOf(state.BlendBy);
        int next = 1;
        while (next < state.Clips.Length - 1 && state.Clips[next].At < value) next++;
        var (a, b) = (state.Clips[next - 1], state.Clips[next]);
        a.Clip.Write(into, time);
        float part = Math.Clamp((value - a.At) / (b.At - a.At), 0, 1);
        if (part <= 0) return;
        blended!.CopyFrom(rest!);
        b.Clip.Write(blended, time);
        into.BlendTo(blended, part);
    }

    /// <summary>
    /// A parameter that has no place yet counts as 0.
    /// </summary>
    float ValueOf(int parameter) => parameter < values.Length ? values[parameter] : 0;
}
