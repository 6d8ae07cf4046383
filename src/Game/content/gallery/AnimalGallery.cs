/*
 * Registers picture scenes for the farm animals and the fish: one with all kinds at four ages, one
 * with fish, and one per kind with its movements. A scene's method first sets the stage, then
 * places its models on a grid. Show makes an animal and fits its body, size and eyes to an age
 * from 0 to 1. Movements are shown as rows of copies, each given its own moment through
 * StandStill.
 */
using System.Numerics;
using Engine;
using Key = Game.QVObjectPoolItemType;

namespace Game;

/// <summary>The farm animals young and grown, and in all their movements, for pictures.</summary>
static class AnimalGallery
{
    /// <summary>
    /// The order matters: the index is part of the scene name and also picks from the small arrays
    /// in Ages and Films, so a new kind needs a value there too. Width scales the spacing.
    /// </summary>
    static readonly (Key Key, float Width)[] kinds =
    [
        (Key.QVPfFarmSourceAnimalChicken, 0.55f), (Key.QVPfFarmSourceAnimalPig, 1.1f),
        (Key.QVPfFarmSourceAnimalCow, 1.6f),
    ];

    public static void Register()
    {
        Scenes.Register("gallery_animals", Ages);
        Scenes.Register("gallery_fish", Fish);
        for (int kind = 0; kind < kinds.Length; kind++)
        {
            // A for loop has one variable for all its rounds. Without this copy every scene would
            // later see the final value, 3, and reach past the end of kinds.
            int index = kind;
            Scenes.Register($"gallery_animal{kind}", () => Films(index));
        }
    }

    /// <summary>From young to grown, three steps a kind; the last one waits to be slaughtered.</summary>
    static void Ages()
    {
        PeopleGallery.Stage(new(0, 1.5f, -4.6f), 13, 60);
        for (int kind = 0; kind < kinds.Length; kind++)
            for (int step = 0; step < 4; step++)
            {
                // Ages are 0, 1/3, 2/3 and 1. Subtracting 1.5 from the step centres the row, so
                // cows stand from -2.76 to 2.76.
                float age = step / 3f, width = kinds[kind].Width;
                var animal = Show(kind, age, new((step - 1.5f) * width * 1.15f, 0, new[] { -1.7f, 0, 2.2f }[kind]), 215);
                if (step == 3) animal.Find("_visualSlaughterIndicator")!.SetActive(true);
            }
    }

    /// <summary>Each fish quiet, then flopping.</summary>
    static void Fish()
    {
        PeopleGallery.Stage(new(0, 0.8f, -1.7f), 24, 50);
        for (int i = 0; i < 5; i++)
            for (int moment = 0; moment < 5; moment++)
            {
                // Adding to the enum value relies on the five fish following one another there,
                // beginning with the mackerel.
                var fish = Exhibit.Of(Key.QVPfFarmProduceFishMackerel + i);
                (fish.Position, fish.LocalEuler) = (new(i * 0.4f - 0.8f, 0, moment * 0.28f - 0.5f), new(0, -60, 0));
                // Moment 0 keeps the state the animator starts in; the others flop, at 0.17 to
                // 0.68.
                if (moment > 0) fish.Get<Animator>()!.Play("Flopping");
                fish.Add<PeopleGallery.StandStill>().At = moment * 0.17f;
            }
    }

    static void Films(int kind)
    {
        float width = kinds[kind].Width;
        // The place grows with the animal's width, as the grid does, so every kind is framed
        // alike.
        PeopleGallery.Stage(new(0, width * 2.6f, -width * 14), 0, 31);
        (string State, float Speed, int Variant)[] rows = [("Move", 0.5f, 0), ("Rest", 0, 0), ("Rest", 0, 1), ("Rest", 0, 2), ("Rest", 0, 3)];
        for (int row = 0; row < rows.Length; row++)
            for (int i = 0; i < 8; i++)
            {
                // Row 0 is the highest and the last row stands at height 0.
                var animal = Show(kind, 1, new((i - 3.5f) * width * 1.2f, (4 - row) * width * 1.15f, 0), 235);
                var animator = animal.Get<Animator>()!;
                animator.SetFloat("Speed", rows[row].Speed);
                animator.SetInteger("IdleVariant", rows[row].Variant);
                animator.Play(rows[row].State);
                // Takes the middle of eight equal slices of the movement's length. A chicken's
                // move of 0.4 gives 0.025 for the first copy and 0.375 for the last.
                animal.Add<PeopleGallery.StandStill>().At = (i + 0.5f) / 8 * (row == 0 ? new[] { 0.4f, 0.533f, 0.74f }[kind] : 6);
            }
    }

    static SceneObject Show(int kind, float age, Vector3 place, float heading)
    {
        var animal = Exhibit.Of(kinds[kind].Key);
        (animal.Position, animal.LocalEuler) = (place, new(0, heading, 0));
        var skin = animal.Find("_skinnedMeshRenderer")!.Get<MeshRenderer>()!;
        // The weight runs against age: 100 for the youngest, 0 for the grown animal.
        skin.SetWeight(0, 100 * (1 - age));
        skin.OverrideAge(age);
        animal.Find("_sizeRoot")!.LocalScale = new(0.45f + 0.55f * age);
        foreach (var (name, side) in new[] { ("_leftEye", "Left"), ("_rightEye", "Right") })
        {
            // The eyes are objects of their own, so they are moved and scaled between the marks
            // for young and grown to stay with the changing head.
            var (eye, young, grown) = (animal.Find(name)!, animal.Find($"_eyeBoneBaby{side}")!, animal.Find($"_eyeBoneAdult{side}")!);
            eye.LocalPosition = Vector3.Lerp(young.LocalPosition, grown.LocalPosition, age);
            eye.LocalScale = Vector3.Lerp(young.LocalScale, grown.LocalScale, age);
        }
        return animal;
    }
}
