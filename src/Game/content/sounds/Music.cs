using Engine;
namespace Game;
public static class Music { public static readonly SoundClip Clip = new("BGMMain", () => new float[10]); }
